using Content.HouseParts;

namespace Content.Screens;

/// <summary>
/// Makes a message or a button as clear as glass, but still readable, while it covers her head,
/// an arrow and the thing that it points at, the thing that the button is for,
/// or the sign beside a door that the instruction or its hint names.
/// A new message appears large and solid, and moves to its place after a while, or at once if it covers her.
/// </summary>
sealed class LetsHerBeSeen : Component
{
    const float Glass = 0.55f,
        FadesInSeconds = 0.2f,
        Margin = 40;

    /// Beyond this distance, a message is allowed to cover her.
    const float Metres = 25;

    /// How long a message stays see-through after it last covered something. Otherwise an arrow bobbing behind it would make it flicker.
    const float SecondsAfter = 1.5f;

    /// Metres from an arrow down to the thing over which it bobs.
    const float BelowArrow = 0.45f;

    /// Pixels of the sheet from the tip of a game's own arrow up to the middle of its picture.
    const float AboveTip = 60;

    /// <summary>Returns the arrow to keep clear of in a game that has arrows of its own, or null while it shows none.</summary>
    public Func<SceneObject?>? Arrow;

    /// <summary>Returns the thing that the button is for, or null if there is none.</summary>
    public Func<SceneObject?>? Thing;

    static int Walls => Layers.Mask(Constant.LAYER.ENVIRONMENT);

    float glassUntil;

    List<DoorSign>? signs;

    protected override void OnEnabled() => Every(nameof(Look), 0.1f, 0.1f);

    protected override void OnDisabled() => Cancel(nameof(Look));

    public void Look()
    {
        if (Camera.Main is not { Far: > 1 } eye || GameManager.Instance == null && Arrow == null)
            return;
        var coversHer = GameManager.Instance is { } hub && CoversHer(eye, hub.neighbourController);
        if (IsNew)
        {
            // The last message may have been as clear as glass.
            glassUntil = 0;
            if (coversHer)
                Instruction?.MakeRoom();
        }
        else if (coversHer || CoversAnArrow(eye) || CoversASign(eye))
            glassUntil = Time.RealNow + SecondsAfter;
    }

    Gloomhall_5.InstructionsManager? Instruction => Object.InParents<Gloomhall_5.InstructionsManager>();

    /// <summary>A new message is larger than normal until it moves to its place. The hint below an instruction is as new as that.</summary>
    bool IsNew => (Instruction?.instructionsText.Object ?? Object).LocalScale.X > 1.01f;

    bool CoversHer(Camera eye, NeighbourController her)
    {
        const float Brow = 0.2f;
        if (her is not { face: { } face } || !Covers(eye, face.Position) && !Covers(eye, face.Position + Brow * Vector3.UnitY))
            return false;
        var way = face.Position - eye.Position;
        return way.Length() < Metres && Physics.Ray(eye.Position, way, way.Length() - 1.2f, Walls) == null;
    }

    bool CoversAnArrow(Camera eye)
    {
        foreach (var arrow in TargetArrowHandler.Running)
            if (CoversArrow(eye, arrow.targetBody))
                return true;
        return Thing?.Invoke() is { } thing && Covers(eye, thing.Position)
            || Arrow?.Invoke() is { } own && (CoversArrow(eye, own) || Covers(eye, own.Position, AboveTip));
    }

    bool CoversASign(Camera eye)
    {
        // Beyond this distance he couldn't read the sign anyway.
        const float Readable = 14;
        if (Instruction is not { } says)
            return false;
        foreach (var sign in signs ??= World.FindAll<DoorSign>())
        {
            if (!says.hintText.Text.Contains(sign.Room) && !says.instructionsText.Text.Contains(sign.Room))
                continue;
            var way = sign.FarEnd - eye.Position;
            if (
                way.Length() < Readable
                && (Covers(eye, sign.NearEnd) || Covers(eye, sign.FarEnd))
                && Physics.Ray(eye.Position, way, way.Length(), Walls) == null
            )
                return true;
        }
        return false;
    }

    bool CoversArrow(Camera eye, SceneObject arrow) =>
        Covers(eye, arrow.Position) || Covers(eye, arrow.Position - BelowArrow * Vector3.UnitY);

    bool Covers(Camera eye, Vector3 place, float above = 0)
    {
        var seen = eye.ToScreen(place);
        if (seen.Z <= 0)
            return false;
        var away = Object.InParents<Canvas>()!.FromPixel(new(seen.X, seen.Y)) + new Vector3(0, above, 0) - Object.Position;
        var half = Get<Rect>()!.SizeDelta / 2 * Object.WorldScale.X + new Vector2(Margin);
        return MathF.Abs(away.X) < half.X && MathF.Abs(away.Y) < half.Y;
    }

    protected override void OnFrame()
    {
        var fade = Get<FadeGroup>()!;
        var step = Time.RealDelta / FadesInSeconds;
        fade.Alpha = Math.Clamp(fade.Alpha + (Time.RealNow < glassUntil ? -step : step), Glass, 1);
    }
}
