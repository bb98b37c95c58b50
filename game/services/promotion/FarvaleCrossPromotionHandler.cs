/// <summary>The large panel that points to another product. The game's clock stands still while it is up.</summary>
public class FarvaleCrossPromotionHandler : Component
{
    protected override void OnEnabled() => Time.Scale = 0;

    protected override void OnDisabled() => Time.Scale = 1;
}
