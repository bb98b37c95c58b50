/// <summary>Blinks between two pictures while it is switched on.</summary>
public class Blink : Component
{
    public Picture? One,
        two;

    /// <summary>Seconds for each picture.</summary>
    public float speed = 0.2f;

    protected override void OnEnabled() => Run(Change());

    /// Without this, switching the component off and on again would leave two blinking loops running.
    protected override void OnDisabled() => StopAll();

    IEnumerator<Wait> Change()
    {
        while (true)
        {
            yield return Wait.Seconds(speed);
            Show(two);
            yield return Wait.Seconds(speed);
            Show(One);
        }
    }

    void Show(Picture? picture)
    {
        if (Get<Image>() is { } image)
            image.Picture = picture;
        else if (Get<Model>() is { } sprite)
            sprite.OwnMaterial().Picture = picture;
    }
}
