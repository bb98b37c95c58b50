namespace Content.Screens;

/// <summary>In a narrow window the camera of the end screens sees more above and below, so that nobody at the sides is cut off.</summary>
sealed class KeepsWidth : Component
{
    float view;

    protected override void OnStart() => view = Get<Camera>()!.FieldOfView;

    protected override void OnFrame()
    {
        var narrower = MathF.Max(1, 16f / 9 * Screen.Height / Screen.Width);
        Get<Camera>()!.FieldOfView = float.RadiansToDegrees(2 * MathF.Atan(MathF.Tan(view * MathF.PI / 360) * narrower));
    }
}
