/// <summary>The teacher that the machine plays in a match: she shows herself before she strikes, and loses a thief without a word.</summary>
public class NeighbourControllerMultiplayer : NeighbourController
{
    /// <summary>Seconds of a match after which she means it, if they have met by then.</summary>
    const float Patience = 56;

    /// <summary>So long she rages before whom she lets off, and sees red.</summary>
    const float RageSeconds = 5;

    /// <summary>What he hears then.</summary>
    public AudioClip? warning;

    float began;

    bool IsPatient => Time.Now - began <= Patience;

    /// <summary>Until then she only gives him a fright, and he may even run into her.</summary>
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

    /// <summary>She looks who is stuck in her glue. Later on he would have no chance to get away from it.</summary>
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
        // His knees shake: he gets away no faster than out of her glue.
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
