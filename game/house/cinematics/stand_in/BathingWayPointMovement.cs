/// <summary>Moves the teacher's stand-in in the itching-powder film. She goes to one place, and from there into the tub.</summary>
public class BathingWayPointMovement : StandInMovement
{
    public SceneObject? TeacherPositionInTub,
        steamFromMouth;

    /// <summary>Set until she reaches her first stop, from which the film then sends her on to the second.</summary>
    public RedirectToMe? NextTask;
    public ItchingPowderEndCinematic? endCinematic;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.WayPoint || other.Get<RedirectToMe>() is not { } place)
            return;
        Arrive(place, other);
        if (!NextTask.Exists() || !endCinematic.Exists())
            return;
        Run(endCinematic.SetNewDestination(place.timeForDoingTask));
        NextTask = null;
    }

    public void SetTeacherTransformInBathTub()
    {
        if (endCineEnemyNavAgent.Exists())
            endCineEnemyNavAgent.Enabled = false;
        if (TeacherPositionInTub.Exists())
            Object.MoveTo(TeacherPositionInTub.Position, TeacherPositionInTub.Rotation);
    }

    public void EnableSteamFromMouth() => steamFromMouth.Switch(true);
}
