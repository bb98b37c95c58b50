/// <summary>Turns the teacher's pizza black one second after it is switched on.</summary>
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
