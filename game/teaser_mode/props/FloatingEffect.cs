/// <summary>Bobs in the air while it waits to be thrown.</summary>
public class FloatingEffect : Component
{
    public float speed = 0.3f;

    /// <summary>The furthest it moves in one step.</summary>
    public float height = 0.15f;

    // Without the time scale the thing would rise for ever while the clock is stopped, because the sine doesn't change then.
    protected override void OnFrame() => Position += new Vector3(0, height * MathF.Sin(speed * Time.Now) * Time.Scale, 0);
}
