namespace Content.School;

/// <summary>Glides a camera from one point to another while it looks at a third.</summary>
sealed class Dolly : Component
{
    public Vector3 From,
        To,
        At;
    public float Seconds;

    float time;

    /// <summary>The opening shot of a level: a few seconds that show what the level is about.</summary>
    public static Video Opening(Vector3 from, Vector3 to, Vector3 at)
    {
        const float Seconds = 3.5f;
        return new()
        {
            Length = Seconds,
            Stage = () =>
            {
                var stage = new SceneObject("Opening");
                stage
                    .Shot("Camera", from, at, order: 4)
                    .Add(
                        new Dolly
                        {
                            From = from,
                            To = to,
                            At = at,
                            Seconds = Seconds,
                        }
                    );
                return stage.With(new AudioSource { Clip = Clip("level_start"), PlaysOnWake = true });
            },
        };
    }

    protected override void OnFrame()
    {
        time += Time.Delta;
        Position = Vector3.Lerp(From, To, MathF.Sin(MathF.Min(1, time / Seconds) * MathF.PI / 2));
        Rotation = Turn.Towards(At - Position);
    }
}
