namespace Engine;

/// <summary>Plays clips by name on a thing or a body: a door that swings, a dog, a whole staged scene. Asking for the one that plays already doesn't start it anew.</summary>
public sealed class ClipPlayer : Component, IPlaysClips, IHearsClips
{
    public List<Clip> Clips = [];

    /// <summary>Played each time the object is switched on.</summary>
    public string? PlayOnStart;

    public float Speed = 1;

    /// <summary>What happens when a clip that doesn't loop has ended.</summary>
    public SceneEvent Ended = new();

    Clip? current;
    Playhead head;
    SceneObject?[] parts = [];

    public bool IsPlaying => current != null;
    public string Playing => current?.Name ?? "";

    public void Play(string clip)
    {
        if (current?.Name == clip) return;
        if (Find(clip) is not { } found) return;
        current = found;
        head = default;
        parts = found is PartsClip moved ? moved.Bind(Object) : [];
    }

    public void Stop() => current = null;

    public float Length(string clip) => Find(clip)?.Length ?? 0;

    Clip? Find(string clip)
    {
        foreach (var each in Clips)
            if (each.Name == clip) return each;
        Log.Once($"{this} has no clip \"{clip}\"");
        return null;
    }

    protected internal override void OnEnabled()
    {
        Animators.Playing.Add(this);
        if (PlayOnStart != null) Play(PlayOnStart);
    }

    protected internal override void OnDisabled()
    {
        Animators.Playing.Remove(this);
        if (!Object.ActiveInScene) Stop();
    }

    void IPlaysClips.Step(float seconds)
    {
        if (current is not { } clip) return;
        head.Advance(clip.Script, seconds * Speed, this);
        if (current != clip) return;
        if (clip is PartsClip moved) moved.Apply(parts, head.At);
        if (!head.Ended) return;
        current = null;
        Ended.Invoke();
    }

    bool IHearsClips.Raise(ClipEvent happened)
    {
        var playing = current;
        happened.Raise(this);
        return current == playing && IsRunning;
    }
}
