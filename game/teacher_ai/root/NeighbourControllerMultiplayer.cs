/// <summary>The teacher that the machine plays in a match: she loses a thief without a word.</summary>
public class NeighbourControllerMultiplayer : NeighbourController
{
    public override void OnPlayerEscapeTheRange()
    {
        StandStill();
        animationController.ChangeAnimationState(Enemy_States.Idle);
        wayPointMovement.redowayPointsMovement();
        ForgetTarget();
    }

    public override bool CheckIfPlayerEscapeTheRange()
    {
        if (!NavAgent.IsRunning || isPlayerVisible())
            return false;
        StandStill(1.5f);
        if (target.Exists())
        {
            wayPointMovement.setWaypointAtLastSightening(target.Position);
            NavAgent.Destination = target.Position;
        }
        ForgetTarget();
        return true;
    }
}
