using static InLevel;

/// <summary>Lets her recover from the stun control of the HUD.</summary>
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
