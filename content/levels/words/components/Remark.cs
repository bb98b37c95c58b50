namespace Content.Levels;

/// <summary>Tells the player in a short message why something did not work, each time it is switched on.</summary>
public class Remark : Component
{
    public string says = "";
    public float seconds = 1.4f;

    protected override void OnEnabled() => Toast.current?.Show(says, seconds);
}
