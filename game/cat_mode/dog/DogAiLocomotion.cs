using static Whiskrun.InCatGame;

namespace Whiskrun;

// csharpier-ignore
public enum DogTasks
{
    PlayBall,
    SideRoll,
    WaggTail,
}

public enum DogState
{
    Normal,
    Stun,
}

/// <summary>A place on the dog's round, and what it does there.</summary>
public class TaskToPerform
{
    [Required]
    public SceneObject taskPosition = null!;
    public float taskTime = 6;
    public DogTasks AnimAtPosition;
    public AudioClip? AnimationAudioClip;
}

/// <summary>Her dog: it does its rounds, freezes when china breaks near it, and can be bowled over, flipped, carried and thrown.</summary>
public class DogAiLocomotion : Component
{
    const float StunSeconds = 25,
        Earshot = 2.2f;

    public float dogSpeed = 1.7f;
    public List<TaskToPerform> tasks = [];
    public int currentTask;

    [Required]
    public Agent NavAgent = null!;

    [Required]
    public Animator dogAnimator = null!;

    [Required]
    public PickableItem item = null!;

    [Required]
    public DogRagdollManager dogRagdoll = null!;

    /// <summary>The sounds of the dog's activities, of its paws, its bark, and its whining while it is down.</summary>
    [Required]
    public AudioSource dogAIAudioSource = null!,
        dogWalkAudioSource = null!,
        dogBarkAudioSource = null!,
        dogRagdollAudioSource = null!;

    /// <summary>
    /// The dog's effects: stars while it is down and can be picked up, sweat
    /// while it is stunned, a puff as it gets up, and a flash as it is hit.
    /// </summary>
    [Required]
    public SceneObject DizzyVFX = null!,
        StunVFX = null!,
        SmokeExplosionVFX = null!,
        bonkVFX = null!;

    /// <summary>What is left on the dog's head by whatever hit it, until it shakes itself.</summary>
    [Required]
    public Model leftovers = null!;

    /// <summary>The film of the dog landing after a throw.</summary>
    [Required]
    public Punchline landing = null!;

    /// <summary>The film of the dog being bowled over, and of its reaction.</summary>
    [Required]
    public Punchline bowling = null!;

    public AudioClip? dogRagDollAudio,
        dogThrowAudio,
        blowAudio;

    /// <summary>True while she is on her way to the dog.</summary>
    public bool iscaught;
    public bool isPicked;

    float stunEndsAt = -1,
        barksAt;
    Vector3 lastGround;

    /// After one fright, the dog doesn't bark again in this level.
    bool hasLostItsBark;

    public bool isStun => Time.Now < stunEndsAt;
    public DogState dogstate => isStun ? DogState.Stun : DogState.Normal;
    public bool IsOnItsFeet => Object.Active && NavAgent.Enabled;

    protected override void OnWake() => leftovers.Mesh = null;

    protected override void OnEnabled()
    {
        if (!isPicked)
            StartDog();
    }

    protected override void OnFrame()
    {
        dogAnimator.Set("Speed", NavAgent.Velocity.Length());
        dogWalkAudioSource.Volume = Time.Delta > 0 && NavAgent.Velocity.Length() > 1 ? SoundManager.SoundVolume : 0;
        StunVFX.Active = isStun && IsOnItsFeet && !iscaught;
        if (Time.Now < barksAt)
            return;
        if (barksAt > 0 && IsOnItsFeet && !hasLostItsBark && Ui.IsPlayed)
            dogBarkAudioSource.Play();
        barksAt = Time.Now + Chance.Between(5f, 7f);
    }

    public void StartDog() => Begin(Round());

    void Begin(IEnumerator<Wait>? steps)
    {
        StopAll();
        NavAgent.ClearPath();
        dogAnimator.Set("Speed", 0);
        dogRagdollAudioSource.Stop();
        if (steps != null)
            Run(steps);
    }

    IEnumerator<Wait> Round()
    {
        if (dogstate == DogState.Stun)
            dogAnimator.Play("Guilty");
        while (isStun || iscaught)
        {
            yield return Wait.NextFrame;
            iscaught &= Teacher.TeacherState == TeacherState.ChaseDog;
        }
        while (true)
        {
            dogAnimator.Play("Movement");
            yield return Wait.Seconds(2);
            var task = tasks[currentTask];
            NavAgent.Speed = dogSpeed;
            NavAgent.Destination = task.taskPosition.Position;
            while (NavAgent.Remaining > 0.05f)
                yield return Wait.NextFrame;
            yield return Wait.Seconds(0.2f);
            dogAnimator.Play(task.AnimAtPosition.ToString());
            dogAIAudioSource.PlayOnce(task.AnimationAudioClip);
            yield return Wait.Seconds(task.taskTime);
            currentTask = (currentTask + 1) % tasks.Count;
        }
    }

    // -- taking the blame

    public void HearsCrash(Vector3 at)
    {
        if (Object.Active && Vector3.Distance(at, Position) < Earshot)
            StunDogMethod();
    }

    public void StunDogMethod()
    {
        stunEndsAt = Time.Now + StunSeconds;
        hasLostItsBark = true;
        if (ThisLevel.Current is { kind: TaskKind.BlameDog })
            Guide.ShowInstruction("It wasn't me! ... Hide in a box, and she'll blame me.");
        if (IsOnItsFeet && !iscaught)
            StartDog();
    }

    public void Plead(Vector3 to)
    {
        Traces.Of(Object).Wipe();
        badStundent.InSchool.Face(Object, to, 0.6f);
        dogAnimator.Play("Beg");
        Whine();
    }

    /// <summary>The dog grabs her broom in its mouth, somersaults through the air, and sulks where it was sitting.</summary>
    public void ApplyForcetoRagdoll()
    {
        iscaught = false;
        stunEndsAt = -1;
        Board.Play(blowAudio);
        EnableRagdoll(5);
        Run(Somersault());
    }

    IEnumerator<Wait> Somersault()
    {
        const float Seconds = 1.1f,
            Height = 1.5f;
        var (place, turn) = (Position, Rotation);
        dogAnimator.Play("Flail");
        for (var share = 0f; share < 1; share += Time.Delta / Seconds)
        {
            Object.MoveTo(place + Vector3.UnitY * (Height * 4 * share * (1 - share)), turn * Turn.Of(-360 * share, 0));
            yield return Wait.NextFrame;
        }
        Object.MoveTo(place, turn);
        dogAnimator.Play("Sulk");
        Board.PlayAt(item.knockSound, place);
    }

    // -- being knocked off its feet

    public void KnockOver(PickableItem by)
    {
        if (iscaught)
            return;
        Report("DogActivity:GetHit");
        ThisLevel.sideQuestTasksDogAnnoy?.Count();
        bonkVFX.Active = false;
        bonkVFX.Active = true;
        leftovers.Mesh = by.leftOnDog ?? by.leftOnHer;
        by.body.Velocity = Cat.Object.Right * 4.5f + Vector3.UnitY;
        if (MayBeWatched)
        {
            EnableRagdoll(bowling.seconds + 3);
            Shows(bowling);
            Run(SitsUp(after: bowling.seconds, "Sulk"));
        }
        else
        {
            Tumble(Cat.Object.Forward * 0.5f + Vector3.UnitY * 2.2f, getsUpAfter: 4);
            Run(SitsUp(after: 0.45f));
        }
    }

    /// Whether to play a film of the dog. A cat that is being chased can't stop to watch one.
    static bool MayBeWatched => Ui.IsPlayed && !Teacher.IsPranked;

    void Shows(Punchline film)
    {
        PutOnTheFloor();
        FaceTheCat();
        film.camera!.Object.MoveTo(Cat.Head.Position, Cat.Head.Rotation);
        film.PlayOn(Object);
    }

    public void Flip()
    {
        if (!IsOnItsFeet || iscaught)
            return;
        Guide.ShowInstruction("Now you can pick up the dog!");
        EnableRagdoll(8);
        Run(WhinesOnAndOn());
        ShowDown(true);
        dogAnimator.Play("UpsideDown");
        // The dog skids away and turns, so that its face can be seen.
        var to = Navigation.Nearest(Position + Cat.Object.Forward * 0.85f, 1) ?? Position;
        Tween.On(Object).Move(to, 0.3f).With().Rotate(new(0, Turn.Positive(Turn.PitchYaw(Cat.Object.Forward).Yaw + 145), 0), 0.3f);
    }

    public void Carried()
    {
        isPicked = true;
        leftovers.Mesh = null;
        Traces.Of(Object).Wipe();
        Tween.Stop(Object);
        Guide.HideInstruction();
        Begin(null);
        dogRagdoll.DeactivateRagdoll();
        ShowDown(false);
        dogAnimator.Play("Dangle");
    }

    public void Thrown(Vector3 direction)
    {
        isPicked = false;
        ThisLevel.sideQuestTaskDogPick?.Count();
        Tumble(Vector3.Normalize(direction + Vector3.UnitY * 0.45f) * Chance.Between(5f, 7f), getsUpAfter: 3.2f);
        Run(Teacher.IsPranked ? SitsUp(after: 1) : ComesDown());
    }

    IEnumerator<Wait> ComesDown()
    {
        yield return Wait.Seconds(0.65f);
        if (MayBeWatched)
            Shows(landing);
        else
            Run(SitsUp(after: 0.35f));
    }

    /// <summary>Makes the dog sit up soon, because it would look hurt if it stayed on the floor.</summary>
    IEnumerator<Wait> SitsUp(float after, string does = "Woozy")
    {
        yield return Wait.Seconds(after);
        PutOnTheFloor();
        FaceTheCat();
        dogAnimator.Play(does);
        ShowDown(true);
    }

    void FaceTheCat() => Object.Rotation = Turn.Yaw(Turn.PitchYaw(Cat.Position - Position).Yaw);

    void Tumble(Vector3 speed, float getsUpAfter)
    {
        EnableRagdoll(getsUpAfter);
        dogAnimator.Play("Flail");
        dogRagdollAudioSource.PlayOnce(dogThrowAudio);
        item.Hold(false);
        dogRagdoll.Fling(speed, Object.Forward * 6);
    }

    public void EnableRagdoll(float getsUpAfter)
    {
        if (NavAgent.Enabled)
            lastGround = Position;
        Tween.Stop(Object);
        Begin(GetsUp(getsUpAfter));
        NavAgent.Enabled = false;
        ShowDown(false);
        Whine();
    }

    void Whine() => dogRagdollAudioSource.PlayOnce(dogRagDollAudio);

    IEnumerator<Wait> WhinesOnAndOn()
    {
        while (true)
        {
            yield return Wait.Seconds(1.3f);
            Whine();
        }
    }

    /// <summary>Shows, with stars and an outline, that the dog is down and can be picked up.</summary>
    void ShowDown(bool isDown)
    {
        DizzyVFX.Active = isDown;
        item.IsHinted = isDown;
    }

    IEnumerator<Wait> GetsUp(float after)
    {
        yield return Wait.RealSeconds(after);
        EnableMainModel();
    }

    /// <summary>Puts the dog back on its feet in a puff. It shakes itself before carrying on.</summary>
    public void EnableMainModel() => Begin(ShakesItself());

    IEnumerator<Wait> ShakesItself()
    {
        PutOnTheFloor();
        NavAgent.Enabled = true;
        ShowDown(false);
        leftovers.Mesh = null;
        Puff();
        dogAnimator.Play("DogTransition");
        yield return Wait.Seconds(1);
        StartDog();
    }

    void Puff()
    {
        DisableSmokeVFX();
        SmokeExplosionVFX.Active = true;
        Board.PlayAt(Board.poofSound, Position);
        Later(nameof(DisableSmokeVFX), 2);
    }

    public void DisableSmokeVFX()
    {
        Cancel(nameof(DisableSmokeVFX));
        SmokeExplosionVFX.Active = false;
    }

    void PutOnTheFloor()
    {
        dogRagdoll.DeactivateRagdoll();
        item.Land();
        item.Hold(true);
        item.parentColliders.Enabled = true;
        // Takes the dog down from furniture, and back to its first place if it can't walk there from here.
        var ground = Navigation.Nearest(Position, 2.2f) ?? lastGround;
        if (!Navigation.Path(ground, tasks[0].taskPosition.Position, []))
            ground = tasks[0].taskPosition.Position;
        Object.MoveTo(ground, Turn.Yaw(Turn.PitchYaw(Object.Forward).Yaw));
    }
}
