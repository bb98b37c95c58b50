/// <summary>The player looked around as he was told, and may walk again.</summary>
public class ActionAfterRotateTutorial : ActionOnBecameVisible
{
    [Fresh]
    public bool logSent;

    public override void PerformAction()
    {
        if (!logSent)
            Constant.LogDesignEvent("RotateTutorial:End");
        logSent = true;
        base.PerformAction();
        gameManager?.mhud.HideRotateTutorialScreen();
        gameManager?.playerController?.ResumePlayerMovement();
    }
}
