namespace Engine;

/// <summary>
/// A drawn face: eyes that look and blink, lids and brows that act, a mouth that speaks.
/// It is drawn again in each step in which a camera sees it.
/// </summary>
public sealed class Face : Component
{
    public FaceShape? Shape;

    /// <summary>The skin of the head, on which lids, brows and mouth are drawn, and the two eyes.</summary>
    public SkinnedModel? Skin,
        LeftEye,
        RightEye;

    FaceDrawing? drawing;
    Speech? speech;
    float talking;

    protected internal override void OnStart() => speech = Own(InParents<Speech>()) ?? Own(Object.Root.InChildren<Speech>());

    /// <summary>
    /// Returns null for speech that belongs to another figure on the same stage, so that nobody moves his lips to somebody else's words.
    /// </summary>
    Speech? Own(Speech? speech) =>
        (speech?.InParents<Figure>() ?? speech?.Object.InChildren<Figure>()) is { } speaker && speaker != InParents<Figure>()
            ? null
            : speech;

    internal void Show(Span<float> pose)
    {
        if (Shape == null || Skin?.Mesh == null)
            return;
        drawing ??= new(Shape, Skin.Mesh, LeftEye?.Mesh ?? new(), RightEye?.Mesh ?? new());
        Speak(pose);
        drawing.Draw(pose);
        Skin.Mesh = drawing.Skin;
        if (LeftEye != null)
            LeftEye.Mesh = drawing.LeftEye;
        if (RightEye != null)
            RightEye.Mesh = drawing.RightEye;
    }

    /// Speech moves the mouth, but its corners, the brows and the lids keep their mood. A
    /// mouth that is wide open, as in a scream, only quivers with it.
    void Speak(Span<float> pose)
    {
        var speaks = speech.Exists() && speech.IsSpeaking;
        talking += ((speaks ? 1 : 0) - talking) * 0.5f;
        if (talking < 0.05f || !speech.Exists())
            return;
        var (sound, opening) = speech.Mouth;
        if (!Shape!.Sounds.TryGetValue(sound, out var mouth))
            return;
        var share = talking * (1 - Math.Clamp((pose[Channels.Mouth + 1] - 0.25f) * 2.5f, 0, 0.7f));
        for (var i = Channels.Mouth; i <= Channels.Tongue; i++)
        {
            if (i == Channels.Mouth + 2)
                continue;
            var opens = i == Channels.Mouth + 1 || i == Channels.Jaw;
            pose[i] += ((opens ? mouth[i] * (0.35f + 0.9f * opening) : mouth[i]) - pose[i]) * share;
        }
    }
}
