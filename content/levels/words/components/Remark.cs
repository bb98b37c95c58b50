namespace Content.Levels;

/// <summary>A short message that tells the player why something did not work. It appears each time this is switched on.</summary>
public class Remark : Component
{
    public string says = "";
    public float seconds = 1.4f;

    /// <summary>True if the message goes as soon as this is switched off.</summary>
    public bool goesWithThis;

    protected override void OnEnabled() => Toast.current?.Show(says, seconds);

    protected override void OnDisabled()
    {
        if (goesWithThis)
            Toast.current?.Withdraw(says);
    }
}
