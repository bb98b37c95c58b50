/*
 * Leads the player through the lesson by one hint at a time. Begin logs a step and shows its hint,
 * the matching action ends in Complete, which hides it, and the next step follows at once or after
 * a delay. The slap is recognised in OnFrame, while the other actions come in through public
 * methods. HitOnChalkButton has to run before HitChalkOnFaceButton, which throws the chalk it
 * placed.
 */
using static Constant;

/// <summary>The five steps of the lesson on the first visit: hit her belly, hit her face, slap her, take the chalk, throw it.</summary>
public class TeaserModeTutorial : Component
{
    const float ChalkForce = 300;

    [Required]
    public SceneObject HitOnBellyTutorial = null!,
        HitOnFaceTutorial = null!,
        SlapOnFaceTutorial = null!,
        HitOnChalkTutorial = null!,
        HitChalkOnFace = null!;

    public float DelayToStartHitOnFace,
        DelayToStartSlapOnFace,
        DelayToStartHitOnChalk;

    [Required]
    public TeaserModeUIController teaserModeUIController = null!;

    [Required]
    public TeaserAnimationController teaserAnimationController = null!;

    readonly Flick flick = new();
    /// <summary>
    /// Set only between taking the chalk and throwing it, so that End can remove a chalk that was
    /// never thrown.
    /// </summary>
    SceneObject? chalkObj;

    protected override void OnStart() => Begin("HitOnBelly", HitOnBellyTutorial);

    public void HitOnBelly()
    {
        teaserAnimationController.PlayPunch(TAG.BODY);
        Complete("HitOnBelly", HitOnBellyTutorial);
        Later(nameof(EnableHitOnFaceTutorial), DelayToStartHitOnFace);
    }

    public void EnableHitOnFaceTutorial() => Begin("HitOnFace", HitOnFaceTutorial);

    public void HitOnFace()
    {
        teaserAnimationController.PlayPunch(TAG.FACE);
        Complete("HitOnFace", HitOnFaceTutorial);
        Later(nameof(EnableSlapOnFaceTutorial), DelayToStartSlapOnFace);
    }

    public void EnableSlapOnFaceTutorial() => Begin("SlapOnFace", SlapOnFaceTutorial);

    protected override void OnFrame()
    {
        // The hint doubles as the state of this step: once Complete has hidden it, no second slap
        // counts.
        if (!SlapOnFaceTutorial.Active || Time.Scale == 0)
            return;
        if (Input.PointerPressed && DragAndTouch.UnderPointer() is { } hit)
            flick.Arm(hit.Object.Tag);
        if (Input.IsPointerDown)
            TeaserModeUIController.timeForCheckNoInput = 0;
        if (flick.Follow() is not { } slap)
            return;
        teaserAnimationController.PlaySlap(slap, damage: 0);
        Complete("SlapOnFace", SlapOnFaceTutorial);
        Later(nameof(EnableHitOnChalkTutorial), DelayToStartHitOnChalk);
    }

    public void EnableHitOnChalkTutorial() => Begin("SelectChalk", HitOnChalkTutorial);

    public void HitOnChalkButton()
    {
        // The chalk is cloned without becoming the bar's chosen prop, so ClearSelection won't
        // remove it and this class has to.
        chalkObj = teaserModeUIController.PlaceObject(0);
        SoundManager.instance?.PlaySingle(teaserModeUIController.objectSelectSounds[0], 1);
        Complete("SelectChalk", HitOnChalkTutorial);
        Begin("HitChalkOnFace", HitChalkOnFace);
    }

    public void HitChalkOnFaceButton()
    {
        chalkObj!.Get<ChalkAction>()!.Throw(Engine.World.WithTag(TAG.FACE)!.Position, ChalkForce);
        chalkObj.Destroy(afterSeconds: 1);
        // Forgotten before End runs, which would otherwise destroy the chalk at once instead of
        // leaving it its second.
        chalkObj = null;
        Complete("HitChalkOnFace", HitChalkOnFace);
        End();
    }

    /// <summary>Called after the last step, or as soon as the player chooses a prop or opens the store by himself.</summary>
    public void End()
    {
        chalkObj?.Destroy();
        teaserModeUIController.fortuneWheel.CheckFortuneWheelInTeaserMode();
        // The visit is timed only while episodes 1 to 3 all have a level index of 2 or less;
        // indices 2, 3 and 1 give no time limit.
        if (Enumerable.Range(1, 3).All(episode => PreferenceManager.getLevelLockingIndexEP(episode) <= 2))
            teaserModeUIController.StartTimeOutRoutine();
        Object.Active = false;
    }

    static void Begin(string step, SceneObject hint)
    {
        LogDesignEvent($"TeaserMode:Tutorial:{step}:Start");
        hint.Active = true;
    }

    static void Complete(string step, SceneObject hint)
    {
        TeaserModeUIController.timeForCheckNoInput = 0;
        LogDesignEvent($"TeaserMode:Tutorial:{step}:Complete");
        hint.Active = false;
    }
}
