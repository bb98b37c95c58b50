namespace PullTheString;

/// <summary>The needle of the bonus meter after a solved pin puzzle, which swings from one end to the other in a second.</summary>
sealed class Swings : Component
{
    protected override void OnFrame() => Object.LocalAngles = new(0, 0, 90 * MathF.Cos(Time.RealNow * MathF.PI));
}
