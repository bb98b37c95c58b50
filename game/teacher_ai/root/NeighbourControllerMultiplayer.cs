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

    /// <summary>How long she rages after letting a thief go. During that time she sees nobody, even if he runs into her.</summary>
    const float RageSeconds = 9;

    /// <summary>How long she scolds him before she stamps off, which frees the only door of a room or the stairs.</summary>
    const float ScoldsFor = 1.5f;

    /// <summary>How long his knees shake. He then has several seconds left to run.</summary>
    const float KneesShakeFor = 2;

    /// <summary>What she says when she lets him go.</summary>
    public AudioClip? warning;

    float began;

    bool hasLetHimGo,
        hasLostPatience;

    /// <summary>False while she only gives him a fright, and he can even run into her without being caught.
    /// If he steals one of her gift boxes after a fright, she means it at once.</summary>
    public bool MeansIt => hasLostPatience || hasLetHimGo && Constant.IsGiftBoxAlreadyCollected;

    /// <summary>True while she is so angry that she sees nobody.</summary>
    public bool Rages => alert.lineOfSight.DazedUntil > Time.Now;

    protected override void OnStart()
    {
        base.OnStart();
        began = Time.Now;
    }

    public override void OnPlayerEscapeTheRange()
    {
        hasLostPatience |= Time.Now - began > Patience;
        StandStill();
        animationController.ChangeAnimationState(Enemy_States.Idle);
        wayPointMovement.redowayPointsMovement();
        ForgetTarget();
    }

    /// <summary>She goes to see who is stuck in her glue, unless she would catch him there for good. He would have no chance to get away.</summary>
    public void HearsTrap(Vector3 place)
    {
        if (!MeansIt && Doing < Doing.Chasing)
            wayPointMovement.HurriesTo(place);
    }

    protected override void Catch()
    {
        if (MeansIt)
        {
            base.Catch();
            return;
        }
        hasLetHimGo = true;
        // His knees shake, which slows him down as much as her glue does.
        GameManagerMultiplayer.Instance!.mControlsAdapter!.PlayerStuckInTrap(KneesShakeFor);
        GameManagerMultiplayer.Instance.mUIControllerMultiplayer.TellThief("What a fright! Run while she rages!");
        OnPlayerEscapeTheRange();
        wayPointMovement.CutTaskShort(ScoldsFor);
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
