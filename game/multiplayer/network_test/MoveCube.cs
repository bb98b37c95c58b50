/// <summary>Moves a cube to the marker after two seconds. For network tests by developers.</summary>
public class MoveCube : Component
{
    public float smoothing = 1;

    [Fresh]
    public SceneObject? target;

    protected override void OnStart() => Later(nameof(wait), 2);

    /// <summary>
    /// Without a marker the cube is its own target, so the glide ends at once.
    /// </summary>
    public void wait() => Run(Glide(target = World.WithTag("Respawn") ?? Object));

    IEnumerator<Wait> Glide(SceneObject to)
    {
        while (Vector3.Distance(Position, to.Position) > 0.05f)
        {
            // Covers a share of the remaining distance, 2% in a frame of 0.02 seconds at
            // `smoothing` 1, so the loop accepts 0.05 as arrival.
            Position = Vector3.Lerp(Position, to.Position, MathF.Min(1, smoothing * Time.Delta));
            yield return Wait.NextFrame;
        }
        CommonMethods.Log("Reached the target.");
        yield return Wait.Seconds(3);
        CommonMethods.Log("MyCoroutine is now finished.");
    }
}
