/// <summary>One second after this is switched on, turns the teacher's pizza black.</summary>
public class ActiveBurnPizza : Component
{
    public SceneObject? FinePizza,
        BurnedPizza;

    protected override void OnEnabled() => Later(nameof(BurnPizza), 1);

    public void BurnPizza()
    {
        FinePizza.Switch(false);
        BurnedPizza.Switch(true);
    }
}
