/// <summary>The player can't walk or look around while this page is shown, and can't reach his pockets.</summary>
public class TakesControls : Component
{
    public Control what = Control.Legs | Control.Pockets;

    protected override void OnEnabled() => Controls.Take(this, what);
}
