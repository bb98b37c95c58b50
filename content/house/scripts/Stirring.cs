namespace Content.HouseParts;

/// <summary>Makes a thing sway, hop and give off notes or drops while its sound lasts. It settles when the sound is over.</summary>
sealed class Stirring : Component
{
    /// <summary>The sound that the thing moves to; if null, the thing never stops moving.</summary>
    public AudioSource? While;
    public SceneObject? Moves;
    public Particles? Gives;

    /// <summary>How far the thing turns to each side, in degrees.</summary>
    public Vector3 Turn;

    /// <summary>How far the thing hops up and sways sideways, in metres.</summary>
    public float Hop,
        Aside;

    /// <summary>Swings per second.</summary>
    public float Pace = 1;

    const float SettlesIn = 0.3f;

    Vector3 place;
    Quaternion pose;
    float strength;
    bool wasHeard;

    protected override void OnStart()
    {
        place = Moves?.LocalPosition ?? default;
        pose = Moves?.LocalRotation ?? default;
    }

    protected override void OnFrame()
    {
        var isHeard = While is null or { IsPlaying: true };
        if (isHeard && !wasHeard)
            Gives?.Play();
        else if (wasHeard && !isHeard)
            Gives?.Stop();
        wasHeard = isHeard;

        if (!Moves.Exists() || !isHeard && strength == 0)
            return;
        strength = Math.Clamp(strength + (isHeard ? 1 : -1) * Time.Delta / SettlesIn, 0, 1);
        var swing = MathF.Sin(Time.Now * Pace * MathF.Tau) * strength;
        Moves.LocalRotation = pose * Engine.Turn.Of(Turn.X * swing, Turn.Y * swing, Turn.Z * swing);
        Moves.LocalPosition = place + new Vector3(Aside * swing, Hop * MathF.Abs(swing), 0);
    }
}
