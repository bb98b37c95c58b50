/// <summary>Marks what a booster placed.</summary>
public class EnableCollider : Component
{
    public float timer = 1;
}
