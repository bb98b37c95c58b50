/// <summary>A second after it comes on, her pizza is black.</summary>
public class ActiveBurnPizza : Component
{
    public SceneObject? FinePizza,
        BurnedPizza;

    protected override void OnEnabled() => Later(nameof(BurnPizza), 1);

    public void BurnPizza()
    {
        if (FinePizza.Exists())
            FinePizza.Active = false;
        if (BurnedPizza.Exists())
            BurnedPizza.Active = true;
    }
}
