/// <summary>A flat picture in the world, such as a ghost, that fades in slowly when switched on, and fades out quickly.</summary>
public class ImageFader : Component
{
    public Model? spriteRenderer;
    public float fadeDuration = 10;

    protected override void OnEnabled()
    {
        spriteRenderer ??= Get<Model>();
        if (spriteRenderer.Exists())
            FadeTo(0, 1, fadeDuration);
    }

    protected override void OnDisabled()
    {
        if (spriteRenderer.Exists())
            FadeTo(spriteRenderer.Opacity, 0, 1);
    }

    void FadeTo(float from, float to, float seconds)
    {
        var sprite = spriteRenderer!;
        sprite.Opacity = from;
        Tween.Value(sprite.Object, from, to, alpha => sprite.Opacity = alpha, new() { Time = seconds, Ease = Ease.Linear });
    }
}
