/// <summary>Shows its pictures in random order.</summary>
public class ShuffleSprites : Component
{
    public float waitTime = 1;
    public Image? myImage;
    public List<Picture?> sprites = [];

    protected override void OnEnabled() => Run(Shuffle());

    IEnumerator<Wait> Shuffle()
    {
        // An empty list ends the loop, and filling it later doesn't restart it; OnEnabled does.
        while (sprites.Count > 0)
        {
            // Waits first, so the picture already shown stays for one full interval.
            yield return Wait.Seconds(waitTime);
            if (myImage.Exists())
                myImage.Picture = Chance.Of(sprites);
        }
    }
}
