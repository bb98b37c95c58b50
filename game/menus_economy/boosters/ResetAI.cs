/*
 * On waking, this resets the teacher's sight and animation, and only then clears `isBoosterState`,
 * on which EnableTeacherChase waits before it sends her after the player.
 */
using static InLevel;

/// <summary>Brings the teacher to her senses after a booster, and makes her look around.</summary>
public class ResetAI : Component
{
    protected override void OnWake()
    {
        Reset();
        Hub.boosterController!.isBoosterState = false;
    }

    public void Reset()
    {
        Logger.Log("Anim end");
        var she = Hub.neighbourController;
        var sight = she.alert.lineOfSight;
        // Read before the sight is reset, so the alert below depends on what she saw until then.
        var isInView = sight.isPlayerInLineOfSight && sight.canSeePlayer(Hub.player);
        sight.ResetMeMethod(0);
        if (isInView)
            she.alert.Alert(Hub.player!);
        she.EnemyAnimator.SetLayerWeight((int)AnimationLayerNames.FaceLayer, 1);
        Hub.mhud.Run(Hub.mhud.EnhanceBgSound(0));
        she.boosterCollider.Switch(false);
    }
}
