namespace Content.Screens;

/// <summary>
/// The first time that the teacher runs after the player, a card tells him that he can run, too.
/// The card goes as soon as he runs, or when she has lost him.
/// </summary>
sealed class RunLesson : Component
{
    public const string Learnt = "RunTutorialShown";

    bool isShown;

    /// If she caught him while this was switched off, the chase is over, and the card that tells him to run must go at once.
    protected override void OnEnabled() => OnFrame();

    protected override void OnFrame()
    {
        if (GameManager.Instance is not { mhud: { } hud, neighbourController: { } her })
            return;
        if (isShown && !her.isAlert)
            hud.HideRunTutorial();
        if (isShown || Time.Scale != 1 || !her.isAlert || PreferenceManager.GetFunctionStatus(Learnt) != 0)
            return;
        isShown = true;
        PreferenceManager.SetFunctionPerformed(Learnt, 1);
        hud.hideStunGunTutorial();
    }
}
