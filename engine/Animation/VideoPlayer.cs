namespace Engine;

/// <summary>A short film: a staged scene of fixed length, with its own camera and sounds.</summary>
public sealed class Video : Asset
{
    /// <summary>Builds the scene. Its camera draws the film; a <see cref="ClipPlayer"/> in it does the animation.</summary>
    public required Func<SceneObject> Stage { get; init; }

    public required float Length { get; init; }
}

/// <summary>Shows a film in the whole window or on a picture, and reports when it is over.</summary>
public sealed class VideoPlayer : Component, IPlaysClips
{
    public Video? Clip;

    /// <summary>The resource path of the film, used if <see cref="Clip"/> is null.</summary>
    public string? Address;

    public bool PlaysOnWake = true,
        Loops;
    public float Speed = 1;

    /// <summary>The picture that shows the film; if null, it fills the window.</summary>
    public RenderPicture? Target;

    /// <summary>
    /// Raised at the end, for calls set up by content. Code can use <see cref="Finished"/>, which also passes this player.
    /// </summary>
    public SceneEvent Ended = new();

    public event Action<VideoPlayer>? Finished;

    SceneObject? stage;

    public bool IsPlaying { get; private set; }
    public float At { get; private set; }
    public float Length => Clip?.Length ?? 0;

    public void Play()
    {
        if (Clip == null && Address != null)
            Clip = Resources.Get<Video>(Address);
        if (IsPlaying || Clip == null)
            return;
        IsPlaying = true;
        At = 0;
        stage = Clip.Stage();
        foreach (var camera in stage.AllInChildren<Camera>())
            camera.Target ??= Target;
        stage.SetParent(Object);
    }

    public void Stop()
    {
        IsPlaying = false;
        stage?.Destroy();
        stage = null;
    }

    protected internal override void OnEnabled()
    {
        Animators.Playing.Add(this);
        if (PlaysOnWake)
            Play();
    }

    protected internal override void OnDisabled()
    {
        Animators.Playing.Remove(this);
        Stop();
    }

    void IPlaysClips.Step(float seconds)
    {
        if (!IsPlaying)
            return;
        At += seconds * Speed;
        if (At < Length)
            return;
        Stop();
        if (Loops)
        {
            Play();
            return;
        }
        Ended.Invoke();
        Finished?.Invoke(this);
    }
}
