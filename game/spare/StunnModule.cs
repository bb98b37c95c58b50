/*
 * Ends a stun on the level's teacher: StartMovement clears her flag, switches her agent and
 * animator back on, and then restarts her route and her search for a target. Stunned is empty.
 */
using static InLevel;

/// <summary>Lets the teacher recover after the HUD's button has stunned her.</summary>
[Spare("A taser is thrown like any other thing, and she comes round by herself")]
public class StunnModule : Component
{
    public bool isInvisible,
        isStunned;
    public GameManager? gameManager;

    public void Stunned() { }

    public void StartMovement()
    {
        var she = Hub.neighbourController;
        she.stunned = false;
        she.NavAgent.Enabled = true;
        she.EnemyAnimator.Enabled = true;
        she.wayPointMovement.redowayPointsMovementWithoutWait();
        World.Find<AlertComponent>()?.StartLookingForTarget();
        isStunned = false;
    }
}
