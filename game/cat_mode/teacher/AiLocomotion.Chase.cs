using static Whiskrun.InCatGame;

namespace Whiskrun;

/// After a prank she comes for the cat with the bat, for a while. If it has hidden, and the dog stands among the shards, the dog gets it.
public partial class AiLocomotion
{
    const float Hurry = 1.05f,
        Reach = 0.85f,
        ReachesUpTo = 1.4f,
        SearchSeconds = 2.967f;

    public float chaseTime = 8;

    [Required]
    public SceneObject baseBallBat = null!;

    public List<SceneObject> spawnPostions = [];
    public AudioClip[] ChaseClips = [];
    public AudioClip? blameClip,
        givesUpClip;

    /// <summary>The share of the chase that is left.</summary>
    public float Temper { get; private set; }

    /// <summary>On the fridge, and behind a wall, the cat is safe.</summary>
    bool PlayerIsInCollider
    {
        get
        {
            var way = Cat.Position - Position;
            if (!Hub.player.Active || way.Y is < -0.5f or > ReachesUpTo || (way with { Y = 0 }).Length() > Reach)
                return false;
            way = Cat.Head.Position - chest.Position;
            return Physics.Ray(chest.Position, way, way.Length(), Layers.Mask("Default")) == null;
        }
    }

    protected override void OnLateFrame() => baseBallBat.Active = TeacherState is TeacherState.ChasePropSound || IsStriking;

    IEnumerator<Wait> TeacherChaseCatOnPropHit()
    {
        for (var left = chaseTime; left > 0; left -= 0.2f)
        {
            Temper = left / chaseTime;
            yield return Wait.Seconds(0.2f);
            if (IsHiding && Dog.isStun && Dog.IsOnItsFeet)
            {
                Begin(TeacherState.ChaseDog, CatchDog());
                yield break;
            }
            if (PlayerIsInCollider && Ui.IsPlayed)
            {
                Begin(TeacherState.CaughtPlayer, PlayerCaughtScenerio());
                yield break;
            }
            GoTo(Cat.Position, Hurry);
            // She loses the trail a step before the box, but waits for a guilty dog to get up.
            if (IsHiding && !Dog.isStun && NavAgent.Remaining < 1.8f)
                break;
        }
        AfterChaseEndingScenerio();
    }

    public void AfterChaseEndingScenerio()
    {
        isHitByObjectByPlayer = IsBreakingItem = hitByAbility = false;
        Begin(TeacherState.Idle);
        animator.Play("LookAround");
        speech.Say(givesUpClip);
        Later(nameof(StartDameVorla), SearchSeconds);
    }

    // -- the bat

    IEnumerator<Wait> PlayerCaughtScenerio()
    {
        Hub.isPlayerCaught = true;
        ConstantCat.showAppOpenAd = false;
        Ui.TurnOffUI();
        speech.Say(Chance.Of(ChaseClips));
        Face(Cat.Position, 0.25f);
        animator.Play("Glare");
        Cat.Watch(face);
        yield return Wait.Seconds(1);
        animator.Play("HitBat");
    }

    IEnumerator<Wait> CatchDog()
    {
        Dog.iscaught = true;
        GoTo(Dog.Position, Hurry * 1.5f);
        while (NavAgent.Remaining > 1.6f)
            yield return Wait.NextFrame;
        Halt();
        // Or her steam would hide her face from the side.
        EndFilm();
        Face(Dog.Position, 0.25f);
        ConstantCat.showAppOpenAd = false;
        Hub.eventCamera.TriggerEventView(Position, Dog.Position);
        animator.Play("Glare");
        speech.Say(blameClip);
        Dog.Plead(Position);
        yield return Wait.Seconds(Hub.eventCamera.transitionTime);
        // The blow is seen from the side on which the flight has found room.
        var side = Turn.PitchYaw(Object.ToLocalPoint(Hub.eventCamera.eventCamera.Position)).Yaw;
        blames.beats.OfType<CutBeat>().Single(cut => cut.shot.framing == Framing.Wide).shot.from = side;
        Show(blames);
    }

    public void EndOfHitAnimation()
    {
        Later(nameof(LevelFailed), TeacherState == TeacherState.ChaseDog ? 5.2f : 2);
        if (TeacherState == TeacherState.ChaseDog)
        {
            Dog.ApplyForcetoRagdoll();
            ThisLevel.Count(TaskKind.BlameDog);
            return;
        }
        Board.HitAudioPlay();
        Ui.caughtOverlay.Active = true;
        Tween.On(Cat.Head).Value(0, -41, roll => Cat.m_MouseLook.Roll = roll, 0.6f, Ease.OutBounce).Do(() => Board.Play(Board.levelFail));
    }

    /// <summary>Play goes on, with her far away.</summary>
    public void LevelFailed()
    {
        ConstantCat.showAppOpenAd = true;
        Hub.levelFailReason = LevelFailCase.CaughtByTeacher;
        if (Hub.isPlayerCaught)
        {
            ScreenFade.instance!.FadeIn();
            Hub.isPlayerCaught = Ui.caughtOverlay.Active = false;
            Cat.Watch(null);
            Cat.m_MouseLook.Pitch = 0;
            Tween.On(Cat.Head).Value(-41, 0, roll => Cat.m_MouseLook.Roll = roll, 0.6f);
            NavAgent.Warp(spawnPostions.MaxBy(place => Vector3.Distance(place.Position, Cat.Position))!.Position);
            if (!ThisLevel.allTasksCompleted)
                Ui.TurnOnUI();
        }
        StartDameVorla();
    }
}
