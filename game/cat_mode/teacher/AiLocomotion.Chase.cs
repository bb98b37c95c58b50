using static Whiskrun.InCatGame;

namespace Whiskrun;

/// How she goes after the cat with the bat, and after the dog with the broom. Her <see cref="FieldOfView"/> decides when.
public partial class AiLocomotion
{
    /// <summary>Her speed while she is after the cat, in metres per second.</summary>
    public const float Hurry = 1.05f;

    const float SearchSeconds = 2.967f;

    public float chaseTime = 8;

    [Required]
    public FieldOfView fieldOfView = null!;

    [Required]
    public SceneObject baseBallBat = null!,
        broom = null!;

    public AudioClip[] ChaseClips = [];
    public AudioClip? blameClip,
        givesUpClip;

    /// <summary>The joke in which she overlooks the box that the cat is hiding in. The film uses a box of its own.</summary>
    [Required]
    public Punchline looksPastTheBox = null!;

    /// <summary>How much of the chase is left, from 1 down to 0.</summary>
    public float Temper { get; set; }

    protected override void OnLateFrame()
    {
        baseBallBat.Active = hasBat || TeacherState is TeacherState.ChasePropSound or TeacherState.CaughtPlayer;
        broom.Active = TeacherState == TeacherState.ChaseDog;
    }

    public void ChasePlayerToCaught() => GoTo(Cat.Position, Hurry);

    public void AfterChaseEndingScenerio()
    {
        isHitByObjectByPlayer = IsScatterOnly = hitByAbility = false;
        Begin(TeacherState.Idle, performSearchingAnimation());
    }

    IEnumerator<Wait> performSearchingAnimation()
    {
        animator.Play("LookAround");
        speech.Say(givesUpClip);
        // She looks straight at the box that the cat is hiding in, and suspects nothing. Nobody sees this joke twice.
        if (IsHiding && !PrefManager.HasLookedPastTheBox)
        {
            PrefManager.HasLookedPastTheBox = true;
            EndFilm();
            Face(Cat.Position, 0);
            TakeTheStage(looksPastTheBox);
            Show(looksPastTheBox);
        }
        for (var left = SearchSeconds; left > 0; left -= Time.Delta)
        {
            // Once the film of the joke is over, puts her back where she stood before it.
            if (!looksPastTheBox.IsPlaying)
                LeaveTheStage();
            yield return Wait.NextFrame;
        }
        StartDameVorla();
    }

    // -- the bat

    /// <summary>She drops everything, and takes a swing at the cat.</summary>
    public void Distracted() => Begin(TeacherState.CaughtPlayer, StrikeCat());

    IEnumerator<Wait> StrikeCat()
    {
        speech.Say(Chance.Of(ChaseClips));
        Face(Cat.Position, 0.25f);
        animator.Play("Glare");
        yield return Wait.Seconds(1);
        animator.Play("HitBat");
    }

    public void CatchDog() => Begin(TeacherState.ChaseDog, ScoldDog());

    IEnumerator<Wait> ScoldDog()
    {
        Dog.iscaught = true;
        GoTo(Dog.Position, Hurry * 1.5f);
        while (NavAgent.Remaining > 1.6f)
            yield return Wait.NextFrame;
        Halt();
        // Ends the last joke's effects; otherwise the steam around her would hide her face from the side.
        EndFilm();
        Face(Dog.Position, 0.25f);
        ConstantCat.showAppOpenAd = false;
        Hub.eventCamera.TriggerEventView(Position, Dog.Position);
        animator.Play("Scold");
        speech.Say(blameClip);
        Dog.Plead(Position);
        yield return Wait.Seconds(Hub.eventCamera.transitionTime);
        // The event camera has just flown to a free place on one side of her, so the film is shot from that side.
        var side = Turn.PitchYaw(Object.ToLocalPoint(Hub.eventCamera.eventCamera.Position)).Yaw;
        blames.beats.OfType<CutBeat>().Single(cut => cut.shot.framing == Framing.Wide).shot.from = side;
        Show(blames);
    }
}
