/// <summary>Makes the view bob with each step, and higher when the person runs.</summary>
public class WalkingSway : Component
{
    [Fresh]
    public bool Sprint;

    float steps;

    protected override void OnFrame()
    {
        steps += Time.Delta * (Sprint ? 4.4f : 2.6f);
        Object.LocalPosition = new(0, MathF.Abs(MathF.Sin(steps * MathF.PI)) * (Sprint ? 0.045f : 0.018f), 0);
    }

    protected override void OnDisabled()
    {
        steps = 0;
        Object.LocalPosition = default;
    }
}
