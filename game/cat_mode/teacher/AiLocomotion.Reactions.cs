using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>A film of her being hit by a thrown thing.</summary>
public class HitFilm
{
    [Required]
    public Punchline film = null!;

    /// <summary>Models that are given the shape of the thrown thing, and of what it leaves on her head.</summary>
    [Required]
    public Model missile = null!,
        leftovers = null!;

    /// <summary>True if the film shows milk being spilled. It is then used only for things that can hold milk.</summary>
    public bool spillsMilk;
}

/// What the cat does to her. Each prank has a punchline, after which she comes for the cat.
public partial class AiLocomotion
{
    const float Sprint = 3,
        Untouchable = 2;

    /// `HeadStart` is how many seconds she needs at least to reach the cat, so that the player can turn round and run.
    /// After a film he gets `FindsHisFeet` more seconds, because he first has to find out where he is.
    const float HeadStart = 3.5f,
        FindsHisFeet = 4,
        RoomToRun = 3;

    /// She stamps her feet for this many seconds, and then raises her bat.
    const float Stamps = 1.5f;

    /// If the player asks where to run before she sets off, she waits this many seconds longer,
    /// so that he can read the answer, which takes two seconds to appear.
    const float ReadsAnswer = 4;

    [Required]
    public Punchline blames = null!,
        startled = null!,
        scratched = null!,
        scratchedAgain = null!;

    public List<HitFilm> hits = [];

    /// <summary>One film for each power-up, in the order of `AbilityType`.</summary>
    public List<Punchline> abilityFilms = [];

    /// <summary>The marks that the cat's claws leave on her face. Each scratch makes another mark visible.</summary>
    public List<SceneObject> scratchMarks = [];

    public List<SceneObject> wayPointsDataForRunning = [];

    /// <summary>The collider that thrown things hit. It is a little larger than she is.</summary>
    [Required]
    public Collider NormalModel = null!;

    public AudioClip[] AlertClips = [],
        angryClip = [];

    /// <summary>Why she is cross: she was hit or scratched, she only heard her china break, or a power-up hit her.</summary>
    public bool isHitByObjectByPlayer,
        IsScatterOnly,
        hitByAbility;
    public AbilityType hitAbility;

    /// <summary>Places with enough light for a joke and enough room for a camera, one in each room where she is often hit.</summary>
    public List<SceneObject> stages = [];

    /// <summary>Extra seconds before she starts chasing the cat after the next film,
    /// so that the player can read the lesson that tells him to run.</summary>
    public float SecondsToRead { get; set; }

    Punchline? film;
    Vector3? cameFrom;
    float touchableAt;

    /// The earliest time at which she may reach the cat. Null until the film of the prank has decided that.
    float? arrivesAt;
    bool hasAnswered,
        hasBat;

    /// <summary>Seconds for which she still only stamps her feet and catches nobody. 0 once she is after the cat.
    /// The farther away the cat is, the sooner she sets off. If it is hiding, she sets off at once.</summary>
    public float SetsOffIn =>
        TeacherState is not (TeacherState.GetHit or TeacherState.CatPawHit) ? 0
        : arrivesAt is { } time
            ? IsHiding ? 0
                : MathF.Max(0, time - Time.Now - SecondsToReachCat)
        : HeadStart;

    public bool IsPranked => isHitByObjectByPlayer || IsScatterOnly || hitByAbility;

    public bool IsStriking => TeacherState is TeacherState.CaughtPlayer or TeacherState.ChaseDog;

    /// <summary>Makes her forget the last prank, and removes everything that it left on her.</summary>
    void Calm()
    {
        isHitByObjectByPlayer = IsScatterOnly = hitByAbility = false;
        hitAbility = AbilityType.None;
        Temper = 1;
        EndFilm();
    }

    public void EndFilm()
    {
        Traces.Of(Object).Wipe();
        film?.Object.Active = false;
        film = null;
    }

    void React(Punchline reaction, TeacherState state = TeacherState.GetHit)
    {
        EndFilm();
        Begin(state);
        Temper = 1;
        hasAnswered = false;
        if (reaction.takesScreen)
            TakeTheStage(reaction);
        else
            Later(nameof(RotateTowardsPlayer), 0.35f);
        Show(reaction);
    }

    void Show(Punchline next)
    {
        film = next;
        next.PlayOn(Object);
    }

    /// <summary>Moves her to a place where the joke can be filmed. A cut hides
    /// the move. After the joke, she is back where she was.</summary>
    void TakeTheStage(Punchline next)
    {
        cameFrom = Position;
        StandOnStage(next);
    }

    public void StandOnStage(Punchline next)
    {
        if (next.stage is { } place)
        {
            Object.MoveTo(place.at, Turn.Yaw(place.yaw));
            return;
        }
        var room = RoomOf(Object);
        var stage = stages.Find(place => RoomOf(place) == room) ?? stages.MinBy(place => Vector3.Distance(place.Position, Position))!;
        Object.MoveTo(stage.Position, stage.Rotation);

        static Room? RoomOf(SceneObject thing) => Room.At(thing.Position + Vector3.UnitY);
    }

    void LeaveTheStage()
    {
        if (cameFrom is not { } place)
            return;
        cameFrom = null;
        Object.MoveTo(place, Object.Rotation);
    }

    public void RotateTowardsPlayer() => Face(Cat.Position, 0.25f);

    /// <summary>Returns false if she is too cross to feel the hit.</summary>
    public bool HitBy(PickableItem item)
    {
        if (isHitByObjectByPlayer || hitByAbility || IsStriking || Time.Now < touchableAt)
        {
            if (ThisLevel.Current is { kind: TaskKind.HitTeacher })
                Say("Too cross to feel it. Let her calm down!");
            return false;
        }
        Hub.activeAlertSound = true;
        DistractedDameVorlaByPropSound(item);
        CountHit(item.itemName);
        return true;
    }

    public static void CountHit(ItemsEnums item)
    {
        Report("TeacherActivity:GetHit");
        ThisLevel.Count(TaskKind.HitTeacher, item);
    }

    public void DistractedDameVorlaByPropSound(PickableItem item)
    {
        var holdsMilk = item.itemName is ItemsEnums.Mug or ItemsEnums.Glass or ItemsEnums.Plate or ItemsEnums.Vase;
        var hit = Chance.Of(hits.FindAll(way => holdsMilk || !way.spillsMilk));
        hit.missile.Mesh = item.parentRenderer.Mesh;
        hit.leftovers.Mesh = item.leftOnHer;
        isHitByObjectByPlayer = true;
        React(hit.film);
    }

    /// <summary>The level's last joke: she sees what the cat has done.</summary>
    public void Mourn(Punchline finale)
    {
        Calm();
        finale.camera = scratched.camera;
        // Hides the scratches, because this joke has to show her face.
        foreach (var mark in scratchMarks)
            mark.Active = false;
        React(finale);
    }

    /// <summary>Called when her china breaks, which she can hear from anywhere in the house.</summary>
    public void HearsCrash()
    {
        if (!Object.Active || IsPranked || IsStriking || ThisLevel.allTasksCompleted)
            return;
        IsScatterOnly = true;
        React(startled);
    }

    public void Scratched()
    {
        if (hitByAbility || IsStriking || TeacherState == TeacherState.CatPawHit && Ui.IsFilming)
            return;
        isHitByObjectByPlayer = true;
        // If she still has marks from earlier scratches, a different joke plays.
        React(scratchMarks.Exists(mark => mark.Active) ? scratchedAgain : scratched, TeacherState.CatPawHit);
        ThisLevel.Count(TaskKind.ScratchTeacher);
    }

    public void ShowScratch() => scratchMarks.Find(mark => !mark.Active).Switch(true);

    public void ActivateAbility(AbilityType ability)
    {
        if (abilityFilms.ElementAtOrDefault((int)ability - 1) is not { } reaction)
        {
            Logger.LogWarning("Unknown ability type.");
            return;
        }
        hitByAbility = true;
        hitAbility = ability;
        React(reaction);
    }

    // -- called by the punchlines

    public void ActivePrankSound()
    {
        if (Hub.activeAlertSound)
            speech.Say(Chance.Of(AlertClips));
        Hub.activeAlertSound = false;
    }

    public void PlayAngrySound() => speech.Say(Chance.Of(angryClip));

    public void MovementStartAgain()
    {
        arrivesAt = Time.Now + SecondsToRead + HeadStart + (film is { takesScreen: true } ? FindsHisFeet : 0);
        SecondsToRead = 0;
    }

    bool MaySetOff => arrivesAt != null && SetsOffIn == 0 && film is not { IsPlaying: true };

    float SecondsToReachCat => MathF.Max(0, Vector3.Distance(Cat.Position, Position) - FieldOfView.Reach) / Hurry;

    /// <summary>Makes her set off after the cat a little later, so that a player who has asked where to run can read the answer.
    /// Does so only once for each prank.</summary>
    public void LetReadAnswer()
    {
        if (hasAnswered || SetsOffIn == 0)
            return;
        hasAnswered = true;
        if (arrivesAt == null)
            SecondsToRead = ReadsAnswer;
        else
            arrivesAt += ReadsAnswer;
    }

    /// <summary>Makes her stamp her feet and then raise her bat, before the chase begins.</summary>
    public void Stamp()
    {
        if (TeacherState is not (TeacherState.GetHit or TeacherState.CatPawHit))
            return;
        animator.Play("Fume");
        Later(nameof(RaiseBat), Stamps);
    }

    void RaiseBat()
    {
        hasBat = true;
        animator.Play("Glare");
    }

    /// <summary>Called when a film is over and the player controls the cat again. She is in front of him, stamping her feet.</summary>
    public void Fume()
    {
        if (TeacherState == TeacherState.BurgerRun)
            return;
        LeaveTheStage();
        ReelBack();
        Face(Cat.Position, 0);
        Stamp();
        Cat.GlanceAt(chest.Position);
    }

    /// <summary>
    /// Moves her away from a cat at her feet, as if the blow or the claws had thrown her back, but to where she can still see the cat.
    /// </summary>
    void ReelBack()
    {
        var way = (Position - Cat.Position) with { Y = 0 };
        if (way.Length() >= RoomToRun)
            return;
        way *= RoomToRun / way.Length();
        var cat = Cat.Position with { Y = Position.Y };
        foreach (var aside in (ReadOnlySpan<float>)[0, 25, -25, 50, -50, 75, -75, 100, -100])
            if (
                Navigation.Nearest(cat + Vector3.Transform(way, Turn.Yaw(aside)), 0.3f) is { } place
                && Physics.Ray(Cat.Head.Position, place + Vector3.UnitY - Cat.Head.Position, RoomToRun, Layers.Mask("Default")) == null
            )
            {
                NavAgent.Warp(place);
                return;
            }
    }

    public void AnimateOnHit()
    {
        touchableAt = Time.Now + Untouchable;
        if (ThisLevel.allTasksCompleted)
            Begin(TeacherState.Idle);
        else
            Begin(TeacherState.ChasePropSound, fieldOfView.TeacherChaseCatOnPropHit());
    }

    public void GetRandomWaypointForBurgerEndRun() => Begin(TeacherState.BurgerRun, BurgerRun());

    IEnumerator<Wait> BurgerRun()
    {
        for (var left = 6f; left > 0; left -= Time.Delta)
        {
            if (NavAgent.IsStopped || NavAgent.Remaining < 1)
                GoTo(Chance.Of(wayPointsDataForRunning).Position, Sprint);
            yield return Wait.NextFrame;
        }
        EndFilm();
        AnimateOnHit();
    }
}
