/// <summary>Stops time while its page is shown.</summary>
public class StopsTheClock : Component
{
    /// <summary>If true, time stops only during a level. Elsewhere it has to keep
    /// running, because a level may be loading behind the page.</summary>
    public bool onlyInLevels;

    protected override void OnEnabled()
    {
        if (!onlyInLevels || GameManager.Instance.Exists())
            Time.Hold(this, 0);
    }
}
