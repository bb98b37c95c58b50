/// <summary>Lets its object live on when scenes change.</summary>
public class GDPROnLoad : Component
{
    protected override void OnStart() => Scenes.Keep(Object);
}
