namespace Content.Teaser;

/// <summary>Moves the camera in on her face for a joke and back out for the next click, and makes it flinch at a blow.</summary>
sealed class Cameraman : Component
{
    /// <summary>How far the camera is behind this object.</summary>
    public const float Behind = 1.62f;

    /// <param name="Height">The height that the camera looks at.</param>
    /// <param name="Distance">How far the camera is from her chair.</param>
    /// <param name="Down">How far the camera looks down.</param>
    /// <param name="Aside">How far the camera is moved to its right.
    /// That leaves room on the left for something she reacts to. If negative, there is room on the right.</param>
    /// <param name="Round">How many degrees the camera has gone round her.</param>
    readonly record struct View(float Height, float Distance, float Down, float Aside = 0, float Round = 0)
    {
        public View Towards(View other, float share) =>
            new(
                float.Lerp(Height, other.Height, share),
                float.Lerp(Distance, other.Distance, share),
                float.Lerp(Down, other.Down, share),
                float.Lerp(Aside, other.Aside, share),
                float.Lerp(Round, other.Round, share)
            );
    }

    static readonly Dictionary<string, View> views = new()
    {
        ["Whole"] = new(0.98f, 2.2f, 12),
        ["Upper"] = new(1.33f, 1.5f, 5),
        ["Face"] = new(1.5f, 1.13f, 3),
        ["Bust"] = new(1.4f, 1.2f, 4, -0.06f, -8),
        ["Listed"] = new(1.53f, 1.34f, 2, -0.07f, -6),
        ["Hat"] = new(1.55f, 1.14f, 2, 0, 8),
        ["Plated"] = new(1.5f, 1.16f, 3, -0.05f, -14),
        ["Blown"] = new(1.5f, 1.4f, 2),
        ["Tall"] = new(1.58f, 1.4f, 3),
        ["Standing"] = new(1.32f, 3.05f, 6),
        // This is for the calmer of her two dances. For the wilder one, `BoomBoxAction` moves the camera further back.
        ["Dance"] = new(1.2f, 1.4f, 5),
        ["Caught"] = new(1.84f, 1.9f, 0),
        ["CaughtDancing"] = new(1.84f, 0.5f, 0),
        ["Snapshot"] = new(1.78f, 0.5f, 0, -0.3f),
        ["Mirror"] = new(1.53f, 1.22f, 3, -0.11f, -9),
        ["Score"] = new(1.46f, 1.25f, 3, -0.27f),
        ["Shocked"] = new(1.42f, 1.62f, 0, 0, 9),
        ["Skull"] = new(1.55f, 1.3f, -3, 0, -12),
        ["Offer"] = new(1.5f, 1.5f, 3, 0.08f, -8),
        ["Reading"] = new(1.45f, 1.52f, 4, 0.04f, 17),
        ["Bucket"] = new(1.84f, 1.95f, 0, 0.06f),
        ["Lolly"] = new(1.45f, 1.28f, 2, 0.15f, -10),
        ["Guest"] = new(1.55f, 1.24f, 3, -0.12f, -8),
        ["Glass"] = new(1.6f, 1.85f, 0),
        ["High"] = new(1.66f, 1.72f, 2),
        ["Crown"] = new(1.7f, 1.36f, 1, -0.05f, -12),
        ["Low"] = new(0.86f, 2.45f, 15),
        ["Seated"] = new(1.08f, 2, 4),
        ["Floor"] = new(0.68f, 2.35f, 16),
        ["Tower"] = new(1.75f, 3.3f, 0),
        ["Ceiling"] = new(2.85f, 1.6f, -5, 0, -14),
        ["Hanging"] = new(2.15f, 2.8f, 0, 0, -14),
        ["Slate"] = new(1.27f, 1.6f, 3, 0.03f, 8),
        ["Snack"] = new(1.12f, 1.5f, -6, 0.01f),
        ["Present"] = new(1.24f, 1.66f, 4),
        ["Punched"] = new(1.2f, 1.5f, 4, 0, 6),
        ["Prize"] = new(1.4f, 1.3f, 3, 0.14f, -4),
    };

    View wanted = views["Whole"],
        view = views["Whole"];
    float jolt;

    public void Frame(string name) => wanted = views[name];

    public void Jolt(float degrees) => jolt = degrees;

    protected override void OnWake() => OnLateFrame();

    protected override void OnLateFrame()
    {
        view = view.Towards(wanted, MathF.Min(1, Time.Delta * 7));
        jolt *= 1 - MathF.Min(1, Time.Delta * 8);
        Rotation = Turn.Of(view.Down + jolt * 0.4f * MathF.Sin(Time.Now * 55), view.Round, jolt * MathF.Sin(Time.Now * 41));
        Position = new Vector3(view.Aside, view.Height, 0) - Object.Forward * (view.Distance - Behind);
        LightHer();
    }

    /// <summary>While she is reacting to something, the room behind her chair gets dark and blurred.</summary>
    void LightHer()
    {
        const float Chair = 0.3f;
        var eye = Object.InChildren<Camera>()!;
        eye.Stages = float.Lerp(
            eye.Stages,
            TeaserModeUIController.isItemApplying || wanted == views["Glass"] ? 0.9f : 0,
            MathF.Min(1, Time.Delta * 4)
        );
        if (eye.Stages < 0.02f)
            eye.Stages = 0;
        // The camera's own position is part of the distance to her, because a prop can move the camera further back.
        eye.Focus = eye.SharpUntil = view.Distance + Chair - Behind - eye.Object.LocalPosition.Z;
        eye.RimLight = eye.Stages * 2;
    }
}
