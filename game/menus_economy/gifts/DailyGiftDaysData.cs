/// <summary>One day of the gift calendar.</summary>
public class DailyGiftDaysData : Component
{
    /// <summary>Only one of these is shown: the gift can be claimed now, is still far off, has been claimed, or can be had early.</summary>
    [Required]
    public SceneObject selected = null!,
        locked = null!,
        claimed = null!,
        tomorrow = null!;

    /// <summary>Glows while the day's gift is being opened.</summary>
    [Required]
    public SceneObject fadeEffect = null!;

    /// <summary>The picture that flies out of the day when its gift is opened.</summary>
    [Required]
    public MoveTweenNew reward = null!;

    public void Show(SceneObject state)
    {
        foreach (var each in (ReadOnlySpan<SceneObject>)[selected, locked, claimed, tomorrow])
            each.Active = each == state;
    }
}
