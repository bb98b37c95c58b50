using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>
/// After a prank, she chases the cat for a while. If the cat is hiding, and the
/// dog was nearby when her china broke, the dog gets the blame.
/// </summary>
public class FieldOfView : Component
{
    public const float Reach = 0.85f;

    const float ReachesUpTo = 1.4f,
        ChaseStep = 0.2f,
        KnockedOver = -41;

    [Required]
    public AiLocomotion locomotion = null!;

    public List<SceneObject> spawnPostions = [];

    [Required]
    public Punchline clobbered = null!;

    /// <summary>Whether she can reach the cat. The cat is safe on top of the fridge and behind walls.</summary>
    public bool PlayerIsInCollider
    {
        get
        {
            var way = Cat.Position - Position;
            if (!Hub.player.Active || way.Y is < -0.5f or > ReachesUpTo || (way with { Y = 0 }).Length() > Reach)
                return false;
            way = Cat.Head.Position - locomotion.chest.Position;
            return Physics.Ray(locomotion.chest.Position, way, way.Length(), Layers.Mask("Default")) == null;
        }
    }

    /// If the cat is hiding, she gives up just before she reaches its box. But if the dog is
    /// stunned, she keeps coming until the dog is on its feet, and then blames it.
    bool HasLostTheTrail => IsHiding && !Dog.isStun && locomotion.NavAgent.Remaining < 1.8f;

    /// <summary>True from the moment she catches the cat until it can move again.</summary>
    public bool HasCat { get; private set; }

    protected override void OnDisabled()
    {
        CancelAll();
        HasCat = false;
    }

    // -- the chase

    /// <summary>Run this as the teacher's routine, so that it ends as soon as she does something else.</summary>
    public IEnumerator<Wait> TeacherChaseCatOnPropHit()
    {
        for (var left = locomotion.chaseTime; left > 0; left -= ChaseStep)
        {
            locomotion.Temper = left / locomotion.chaseTime;
            yield return Wait.Seconds(ChaseStep);
            if (IsHiding && Dog.isStun && Dog.IsOnItsFeet)
            {
                locomotion.CatchDog();
                yield break;
            }
            if (PlayerIsInCollider && Ui.IsPlayed)
            {
                PlayerCaughtScenerio();
                yield break;
            }
            locomotion.ChasePlayerToCaught();
            if (HasLostTheTrail)
                break;
        }
        locomotion.AfterChaseEndingScenerio();
    }

    public void PlayerCaughtScenerio()
    {
        HasCat = true;
        ConstantCat.showAppOpenAd = false;
        TheScreen.Take(this);
        // The cat looks up at once, because otherwise the blow would begin with a view of her skirt.
        Cat.GlanceAt(locomotion.face.Position);
        Cat.Watch(locomotion.face, by: this);
        // Hides the thing in the cat's mouth, which would otherwise block the view of her.
        Picker.handPosition.Active = false;
        // She is about to hit the cat with her bat, and anything that the last prank left on her would get in the way.
        locomotion.EndFilm();
        locomotion.Distracted();
    }

    // -- the blow

    public void EndOfHitAnimation()
    {
        if (locomotion.TeacherState == TeacherState.ChaseDog)
        {
            Later(nameof(LevelFailed), 5.2f);
            Dog.ApplyForcetoRagdoll();
            ThisLevel.Count(TaskKind.BlameDog);
            return;
        }
        Later(nameof(LevelFailed), 2);
        Later(nameof(ShowTheCat), 0.45f);
        Board.HitAudioPlay();
        Ui.caughtOverlay.Active = true;
        RollCat(KnockedOver, Ease.OutBounce).Do(() => Board.Play(Board.levelFail));
    }

    /// <summary>Plays the film that shows the cat itself after the blow. During play, the player sees only through its eyes.</summary>
    public void ShowTheCat()
    {
        // Hides the word "Caught!", because the film has its own caption.
        Ui.caughtOverlay.Active = false;
        locomotion.StandOnStage(clobbered);
        clobbered.PlayOn(locomotion.Object);
    }

    /// <summary>Lets play continue after she has hit the cat, or the dog that took the blame for it.</summary>
    public void LevelFailed()
    {
        ConstantCat.showAppOpenAd = true;
        Hub.levelFailReason = LevelFailCase.CaughtByTeacher;
        if (!HasCat)
        {
            locomotion.StartDameVorla();
            return;
        }
        ScreenFade.instance!.FadeIn();
        HasCat = Ui.caughtOverlay.Active = clobbered.Object.Active = false;
        TheScreen.GiveBack(this);
        Cat.Watch(null, by: this);
        Picker.handPosition.Active = true;
        Cat.m_MouseLook.Pitch = 0;
        Cat.FaceTheRoom();
        RollCat(0, Ease.OutQuad);
        RespawnDameVorla();
    }

    /// <summary>Puts her as far away from the cat as possible.</summary>
    public void RespawnDameVorla()
    {
        locomotion.NavAgent.Warp(spawnPostions.MaxBy(place => Vector3.Distance(place.Position, Cat.Position))!.Position);
        locomotion.StartDameVorla();
    }

    static RunningTween RollCat(float degrees, Ease ease) =>
        Tween.On(Cat.Head).Value(Cat.m_MouseLook.Roll, degrees, roll => Cat.m_MouseLook.Roll = roll, 0.6f, ease);
}
