/// <summary>Slows the game's time while it is switched on.</summary>
public class SlowMotion : Component
{
    public float slowmotion;

    protected override void OnEnabled() => Time.Hold(this, slowmotion);
}
