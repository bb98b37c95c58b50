namespace Engine;

/// <summary>Plays clips by name on a thing or a body, such as a door, a dog or a whole staged scene.
/// Asking for the clip that is already playing doesn't start it again.</summary>
public sealed class ClipPlayer : Component, IPlaysClips, IPosesFigure
{
    public List<Clip> Clips = [];

    /// <summary>The clip that plays each time the object is switched on.</summary>
    public string? PlayOnStart;

    public float Speed = 1;

    /// <summary>Raised when a clip that doesn't loop has ended.</summary>
    public SceneEvent Ended = new();

    readonly AnimatorLayer layer = new("Clips", "all", 1);
    LayerPlayer? player;
    Figure? figure;

    LayerPlayer Player => player ??= new(this, layer);

    public bool IsPlaying { get; private set; }
    public string Playing => IsPlaying ? Player.State!.Name : "";

    public void Play(string clip)
    {
        if (Playing == clip || Find(clip) is not { } found)
            return;
        Player.Begin(
            layer.Find(clip)
                ?? layer.Add(
                    new()
                    {
                        Name = clip,
                        Clip = found,
                        BlendIn = 0.18f,
                    }
                ),
            held: false
        );
        IsPlaying = true;
    }

    public void Stop() => IsPlaying = false;

    Clip? Find(string clip)
    {
        foreach (var each in Clips)
            if (each.Name == clip)
                return each;
        Log.Once($"{this} has no clip \"{clip}\"");
        return null;
    }

    protected internal override void OnWake() => figure = Get<Figure>();

    protected internal override void OnEnabled()
    {
        Animators.Playing.Add(this);
        if (PlayOnStart != null)
            Play(PlayOnStart);
    }

    protected internal override void OnDisabled()
    {
        Animators.Playing.Remove(this);
        if (!Object.ActiveInScene)
            Stop();
    }

    void IPlaysClips.Step(float seconds)
    {
        if (IsPlaying)
        {
            Player.Advance(seconds * Speed);
            if (IsPlaying && Player.IsDone)
            {
                Stop();
                Ended.Invoke();
            }
        }
        figure?.Step();
    }

    void IPosesFigure.Pose(Span<float> pose, bool young) => Player.Pose(pose, Player.State, young);
}
