/// <summary>She comes to herself after a booster, and looks about her.</summary>
public class ResetAI : Component
{
    protected override void OnWake()
    {
        Reset();
        GameManager.Instance!.boosterController!.isBoosterState = false;
    }

    public void Reset()
    {
        Logger.Log("Anim end");
        var hub = GameManager.Instance!;
        var she = hub.neighbourController!;
        var sight = she.alert!.lineOfSight!;
        var isInView = sight.isPlayerInLineOfSight && sight.canSeePlayer(hub.player);
        sight.ResetMeMethod(0);
        if (isInView)
            she.alert.Alert(hub.player!);
        she.EnemyAnimator!.SetLayerWeight((int)AnimationLayerNames.FaceLayer, 1);
        hub.mhud!.Run(hub.mhud.EnhanceBgSound(0));
        she.boosterCollider.Switch(false);
    }
}
