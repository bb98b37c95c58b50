namespace Content.Levels;

/// <summary>A short message that tells the player why something did not work. It appears each time this is switched on.</summary>
public class Remark : Component
{
    public string says = "";
    public float seconds = 4.5f;

    /// <summary>True if the message goes as soon as this is switched off.</summary>
    public bool goesWithThis;

    /// <summary>True if the message urges him on. It isn't said while the help tells him to wait or to hide.</summary>
    public bool urges;

    protected override void OnEnabled()
    {
        if (!urges || FootstepsGuideManager.instance?.SaysToWait == null)
            Economy.Say(says, seconds);
    }

    protected override void OnDisabled()
    {
        if (goesWithThis)
            Toast.current?.Withdraw(says);
    }
}
