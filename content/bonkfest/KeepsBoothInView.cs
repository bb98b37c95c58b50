namespace Content.Bonkfest;

/// <summary>Keeps all the holes in view: in a narrow window, the picture shows more above and below instead of less at the sides.</summary>
sealed class KeepsBoothInView : Component
{
    const float View = 32,
        Narrowest = 1.5f;

    protected override void OnFrame() => Get<Camera>()!.FieldOfView = View * MathF.Max(1, Narrowest * Screen.Height / Screen.Width);
}
