/// <summary>A short staged scene. When switched on, it plays its beats on an actor and the objects around it,
/// and cuts between views of them.</summary>
/// <remarks>Positions in beats are relative to this object, so that a punchline can be moved to where its actor is.</remarks>
public class Punchline : Component
{
    /// <summary>The volume of everything but speech, which has its own audio source. Modes with a volume slider set this.</summary>
    public static float Loudness = 1;

    /// <summary>The punchline's beats, in chronological order.</summary>
    public List<Beat> beats = [];

    public float seconds;

    /// <summary>The character or object that the punchline happens to.
    /// If this is null, the punchline uses the object that is tagged `actorTag` when it begins.</summary>
    public SceneObject? actor;

    public string actorTag = Constant.TAG.ENEMY;

    /// <summary>A place that suits the punchline better than the actor's own.
    /// The code that plays the punchline brings the actor there.</summary>
    public Role? stage;

    /// <summary>The camera that shows the cuts. If this is null, the actor's own camera is used.
    /// If the actor has none, a punchline that takes the screen creates one.</summary>
    public Viewfinder? camera;

    /// <summary>If true, switches the camera on. Otherwise the cuts are visible only while something else has switched it on.</summary>
    public bool takesScreen;

    /// <summary>If true, the actor finally goes back to what it was doing before, and the camera is switched off.
    /// Otherwise the last frame stays on the screen.</summary>
    public bool handsBack;

    public SceneEvent onEnd = new();

    /// <summary>Seconds since the punchline began.</summary>
    public float Now { get; private set; }

    public bool IsPlaying { get; private set; }
    public SceneObject Actor { get; private set; } = null!;

    int next;

    /// <summary>The original sizes of everything that the punchline has resized, apart from objects that came with it.</summary>
    readonly Dictionary<SceneObject, Vector3> borrowedSizes = [];

    /// <summary>Plays the punchline on an actor, wherever the actor is.
    /// Positions in beats are then relative to the actor's feet, with +z ahead.</summary>
    public void PlayOn(SceneObject who)
    {
        Object.Active = false;
        actor = who;
        Object.MoveTo(who.Position, who.Rotation);
        Object.Active = true;
    }

    protected override void OnEnabled()
    {
        if ((actor ?? World.WithTag(actorTag)) is not { } who)
        {
            Log.Error($"{this} has no actor: nothing in the scene has the tag \"{actorTag}\"");
            return;
        }
        Actor = who;
        camera ??= who.AllInChildren<Viewfinder>().Find(own => own.isForPunchlines) ?? (takesScreen ? Viewfinder.Make(Object) : null);
        SetStage();
        if (takesScreen)
            camera!.Object.Active = true;
        Traces.Of(who).Playing = this;
        Now = 0;
        next = 0;
        IsPlaying = true;
        if (!IsHeld)
            PlayBeats();
    }

    /// <summary>Whether the punchline's clock is stopped.</summary>
    protected virtual bool IsHeld => false;

    /// <summary>Called before the first beat.</summary>
    protected virtual void SetStage() { }

    protected override void OnFrame()
    {
        if (!IsPlaying || IsHeld)
            return;
        Now += Time.Delta;
        PlayBeats();
        if (Now < seconds)
            return;
        IsPlaying = false;
        if (handsBack)
            HandBack();
        onEnd.Invoke();
    }

    void PlayBeats()
    {
        while (IsPlaying && next < beats.Count && beats[next].time <= Now + 1e-4f)
            beats[next++].Play(this);
    }

    /// <summary>Stops the punchline because something else needs the actor. No further beats are played.</summary>
    public void Interrupt()
    {
        if (!IsPlaying)
            return;
        IsPlaying = false;
        StopAll();
        HandBack();
    }

    /// <summary>Ends the punchline at once, as if it had been watched to its end.</summary>
    public void Skip()
    {
        if (!IsPlaying)
            return;
        Interrupt();
        onEnd.Invoke();
    }

    protected override void OnDisabled() => Interrupt();

    void HandBack()
    {
        GiveSizesBack();
        if (Actor.Exists())
        {
            Actor.InChildren<Animator>()?.Resume();
            Actor.InChildren<Figure>()?.LetsGo();
        }
        if (takesScreen && camera.Exists())
            camera.Object.Active = false;
    }

    public void GiveSizesBack()
    {
        foreach (var (thing, size) in borrowedSizes)
            if (thing.Exists())
                thing.LocalScale = size;
        borrowedSizes.Clear();
    }

    /// <summary>The camera, or null while it is off.</summary>
    public Viewfinder? Lens => camera is { IsRunning: true } ? camera : null;

    /// <summary>Calls <paramref name="show"/> in each step for some seconds, with the fraction of the time that has passed.</summary>
    public void During(float length, Action<float> show) => Run(Passing(length, show));

    /// <summary>Like <see cref="During"/>, but for a change of size, which ends at once when the original size is restored.</summary>
    public void Resize(Role who, float length, Action<SceneObject, float> show)
    {
        var thing = who.Find(Actor);
        var isBorrowed = who.thing == null;
        if (isBorrowed)
            borrowedSizes.TryAdd(thing, thing.LocalScale);
        During(
            length,
            share =>
            {
                if (!isBorrowed || borrowedSizes.ContainsKey(thing))
                    show(thing, share);
            }
        );
    }

    static IEnumerator<Wait> Passing(float length, Action<float> show)
    {
        for (var passed = 0f; passed < length; passed += Time.Delta)
        {
            show(passed / length);
            yield return Wait.NextFrame;
        }
        show(1);
    }
}
