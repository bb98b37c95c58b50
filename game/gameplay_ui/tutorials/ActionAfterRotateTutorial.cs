/// <summary>Lets the player walk again as soon as he has looked around as instructed.</summary>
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
