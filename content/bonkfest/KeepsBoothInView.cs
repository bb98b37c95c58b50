namespace Content.Bonkfest;

/// <summary>A narrow window shows more above and below, not fewer holes.</summary>
sealed class KeepsBoothInView : Component
{
    const float View = 32,
        Narrowest = 1.5f;

    protected override void OnFrame() => Get<Camera>()!.FieldOfView = View * MathF.Max(1, Narrowest * Screen.Height / Screen.Width);
}
