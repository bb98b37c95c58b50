/// <summary>Time stands still while its page is shown.</summary>
public class StopsTheClock : Component
{
    /// <summary>In a level alone: elsewhere one may be on its way behind the page.</summary>
    public bool onlyInLevels;

    protected override void OnEnabled()
    {
        if (!onlyInLevels || GameManager.Instance.Exists())
            Time.Hold(this, 0);
    }
}
