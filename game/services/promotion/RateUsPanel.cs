/// <summary>Asks the player for a mark. Whoever puts it off is asked again another time.</summary>
public class RateUsPanel : Component
{
    public void RateUsButtonPressed()
    {
        HideRateUsPanel();
        PreferenceManager.setHasRated();
        OutsidePages.Open("store");
    }

    public void HideRateUsPanel()
    {
        if (Constant.miniGamesCurrentMode == Constant.MiniGames.MiniGamesMode)
            MediationHandler.Instance?.ShowCrossPromotion();
        else
            MediationHandler.Instance?.CloseCrossPromotion();
        Object.Destroy();
    }
}
