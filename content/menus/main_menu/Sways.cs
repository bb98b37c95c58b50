/*
 * Rocks its object about the z axis, following real time.
 */
namespace Content.Menus;

sealed class Sways : Component
{
    public float Degrees = 2.2f,
        Seconds = 5;

    protected override void OnFrame() => Object.LocalAngles = new(0, 0, Degrees * MathF.Sin(Time.RealNow * MathF.Tau / Seconds));
}
