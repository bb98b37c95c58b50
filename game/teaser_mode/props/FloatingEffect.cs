/// <summary>Makes the chosen prop bob in the air until the player throws it at the teacher.</summary>
public class FloatingEffect : Component
{
    public float speed = 0.3f;

    /// <summary>The furthest it moves in one step.</summary>
    public float height = 0.15f;

    // Multiplied by the time scale, because the sine doesn't change while the clock is stopped, and the thing would rise for ever.
    protected override void OnFrame() => Position += new Vector3(0, height * MathF.Sin(speed * Time.Now) * Time.Scale, 0);
}
