/// <summary>While this page or film is shown, the player lacks some of his controls: usually he can't walk, look around or reach his pockets.</summary>
public class TakesControls : Component
{
    public Control what = Control.Legs | Control.Pockets;

    protected override void OnEnabled() => Controls.Take(this, what);
}
