/// <summary>Flashes over the whole screen when food hits the player.</summary>
public class HurtOverlay : Component
{
    [Required]
    public Image myImage = null!;

    protected override void OnEnabled() =>
        Tween.On(Object).Value(0, 1, Fade, 0.15f).Wait(0.35f).Value(1, 0, Fade, 0.5f).AtEnd(() => Object.Active = false);

    void Fade(float alpha) => myImage.Color = myImage.Color.WithAlpha(alpha);
}
