/// <summary>
/// The teacher when the computer plays her in a match: she gives the thief
/// a fright before she catches him, and says nothing when she loses him.
/// </summary>
public class NeighbourControllerMultiplayer : NeighbourController
{
    /// <summary>
    /// For this many seconds of a match, a catch only gives him a fright. After that he gets away once more, and then a catch is real.
    /// </summary>
    const float Patience = 56;

    /// <summary>How long she rages after letting a thief go. During that time she sees nobody.</summary>
    const float RageSeconds = 5;

    /// <summary>What she says when she lets him go.</summary>
    public AudioClip? warning;

    float began;

    bool IsPatient => Time.Now - began <= Patience;

    /// <summary>False while she only gives him a fright, and he can even run into her without being caught.</summary>
    public bool MeansIt { get; private set; }

    protected override void OnStart()
    {
        base.OnStart();
        began = Time.Now;
    }

    public override void OnPlayerEscapeTheRange()
    {
        MeansIt |= !IsPatient;
        StandStill();
        animationController.ChangeAnimationState(Enemy_States.Idle);
        wayPointMovement.redowayPointsMovement();
        ForgetTarget();
    }

    /// <summary>She goes to see who is stuck in her glue, but only early in the match. Later he would have no chance to get away.</summary>
    public void HearsTrap(Vector3 place)
    {
        if (IsPatient && Doing < Doing.Chasing)
            wayPointMovement.HurriesTo(place);
    }

    protected override void Catch()
    {
        if (MeansIt)
        {
            base.Catch();
            return;
        }
        // His knees shake, which slows him down as much as her glue does.
        GameManagerMultiplayer.Instance!.PlayerHitTrap();
        GameManagerMultiplayer.Instance.mUIControllerMultiplayer.TellThief("What a fright! Your knees shake.");
        OnPlayerEscapeTheRange();
        animationController.ChangeAnimationState(Enemy_States.BellReaction, 1, Enemy_Face_States.AngryFace);
        lipSyncReference.Say(warning);
        alert.lineOfSight.DazedUntil = Time.Now + RageSeconds;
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
