/// <summary>
/// Swaps the first child's clip for the one that DLCHandler returns under the enum member's name,
/// and keeps the old clip on null.
/// </summary>
public enum CinematicType
{
    Start,
    Success,
    Fail,
}

/// <summary>Shows a film from a downloaded chapter.</summary>
public class LoadCinematicFromAssetBundle : Component
{
    public CinematicType cinematicType;

    public void LoadCinematic()
    {
        if (Object.ChildCount > 0 && Object.Child(0).Get<VideoPlayer>() is { } screen)
            screen.Clip = DLCHandler.Instance?.LoadCinematic(cinematicType.ToString()) ?? screen.Clip;
    }
}
