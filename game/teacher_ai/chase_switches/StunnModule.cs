/// <summary>Lets her recover from the stun control of the HUD.</summary>
public class StunnModule : Component
{
    public bool isInvisible,
        isStunned;
    public GameManager? gameManager;

    public void Stunned() { }

    public void StartMovement()
    {
        if (GameManager.Instance?.neighbourController is { } she)
        {
            she.stunned = false;
            // The agent and animator are switched on before the route is resumed, so that she can
            // walk and animate as it restarts.
            if (she.NavAgent is { } agent)
                agent.Enabled = true;
            if (she.EnemyAnimator is { } animator)
                animator.Enabled = true;
            she.wayPointMovement?.redowayPointsMovementWithoutWait();
        }
        // Stands outside the check above, so the search starts again even without a
        // neighbourController.
        World.Find<AlertComponent>()?.StartLookingForTarget();
        isStunned = false;
    }
}
