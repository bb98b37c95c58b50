/// <summary>Slows the game's time while it is switched on; afterwards time runs as usual.</summary>
public class SlowMotion : Component
{
    public float slowmotion;

    protected override void OnEnabled() => Time.Scale = slowmotion;

    protected override void OnDisabled() => Time.Scale = 1;
}
