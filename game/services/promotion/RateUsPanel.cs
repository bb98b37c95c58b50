/// <summary>Asks the player for a mark. Whoever puts it off is asked again another time.</summary>
public class RateUsPanel : Component
{
    /// <summary>What he was about to do when the question came.</summary>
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
