/// <summary>Asks the player to rate the game. If he puts it off, he is asked again another time.</summary>
public class RateUsPanel : Component
{
    /// <summary>Continues with whatever the player was about to do when the question came up.</summary>
    public Action? Closed { get; set; }

    public void RateUsButtonPressed()
    {
        PreferenceManager.setHasRated();
        OutsidePages.Open("store");
        HideRateUsPanel();
    }

    public void HideRateUsPanel()
    {
        MediationHandler.Instance?.CloseCrossPromotion();
        Object.Destroy();
        Closed?.Invoke();
    }
}
