namespace Content.Screens;

/// <summary>The first time that she comes running, he is told that he can run too. The card goes as soon as he does, or she has lost him.</summary>
sealed class RunLesson : Component
{
    public const string Learnt = "RunTutorialShown";

    bool isShown;

    /// What he saw of a chase before he was caught is over.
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
