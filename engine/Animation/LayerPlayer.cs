namespace Engine;

/// <summary>Plays the states of one layer, one at a time, for an animator or a clip player.</summary>
sealed class LayerPlayer(Component player, AnimatorLayer layer) : IHearsClips
{
    Playhead clip,
        script;
    SceneObject?[] parts = [];
    bool held;
    int entry;

    // The pose shown now, and the pose shown when the state began. Both are created only once the body is drawn.
    float[]? shown,
        before;
    float blended;

    public readonly AnimatorLayer Layer = layer;
    public float Weight = layer.Weight;

    /// <summary>The state that the parameters ask for.</summary>
    public AnimatorState? Choice;

    public AnimatorState? State { get; private set; }
    public float Time { get; private set; }

    /// <summary>True if the state was started by a trigger or by name, and has an end that it hasn't reached yet.</summary>
    public bool MustEnd => held && State != null && Ends && !IsDone;

    /// <summary>
    /// True if a state started by a trigger or by name has ended, so that it now gives way to the one that the parameters ask for.
    /// </summary>
    public bool IsOver => held && State != null && Ends && IsDone && Choice != null;

    public bool IsDone => State!.Script is { Length: > 0 } ? script.Ended : clip.Ended;
    bool Ends => State!.Script is { Length: > 0 } own ? own.LoopsFrom == null : State.Clip is { Loops: false };

    public void Clear()
    {
        State = Choice = null;
        held = false;
        entry++;
    }

    public void Begin(AnimatorState? state, bool held)
    {
        State = state;
        this.held = held;
        Time = 0;
        clip = script = default;
        parts = state?.Clip is PartsClip moved ? moved.Bind(player.Object) : [];
        entry++;

        if (shown == null)
            return;
        before ??= new float[shown.Length];
        shown.CopyTo(before, 0);
        blended = 0;
    }

    public void Advance(float seconds)
    {
        if (State is not { } state)
            return;
        var now = entry;
        blended += seconds;
        seconds *= state.Speed;
        Time += seconds;
        if (state.Clip != null)
            clip.Advance(state.Clip.Script, seconds, this);
        if (now == entry && state.Script != null)
            script.Advance(state.Script, seconds, this);
        if (now == entry && state.Clip is PartsClip moved)
            moved.Apply(parts, clip.At);
    }

    bool IHearsClips.Raise(ClipEvent happened)
    {
        var now = entry;
        happened.Raise(player);
        return now == entry && player.IsRunning;
    }

    /// <summary>Lays this layer's pose over the pose of the layers below it.</summary>
    public void Pose(Span<float> pose, AnimatorState? state, bool young)
    {
        if (state == null)
            return;
        shown ??= new float[pose.Length];
        if (state.Clip is PoseClip poses)
            poses.Sample(clip.At, clip.Looped, shown, young);
        else
            pose.CopyTo(shown);

        if (before != null && blended < state.BlendIn)
        {
            var share = Eases.At(Ease.InOutSine, blended / state.BlendIn);
            for (var i = 0; i < shown.Length; i++)
                shown[i] = before[i] + (shown[i] - before[i]) * share;
        }
        if (Weight <= 0)
            return;
        for (var i = 0; i < pose.Length; i++)
            if (Layer.Mask[i])
                pose[i] += (shown[i] - pose[i]) * Weight;
    }
}
