/// <summary>Cycles through its pictures, one every 0.8 s, starting with the second.</summary>
public class ChangeImagesAnimation : Component
{
    public List<Picture?> spritesForAnimation = [];

    Image? myImage;

    /// <summary>
    /// Looked up before OnEnabled starts the loop that uses it.
    /// </summary>
    protected override void OnWake() => myImage = Get<Image>();

    protected override void OnEnabled() => Run(Change());

    IEnumerator<Wait> Change()
    {
        // Leaving early also protects the remainder below from dividing by 0.
        if (spritesForAnimation.Count == 0)
            yield break;
        // With three pictures the order is 1, 2, 0, 1. With a single one, 1 % 1 is 0, so the index
        // stays valid.
        for (var next = 1 % spritesForAnimation.Count; ; next = (next + 1) % spritesForAnimation.Count)
        {
            if (myImage.Exists())
                myImage.Picture = spritesForAnimation[next];
            yield return Wait.Seconds(0.8f);
        }
    }
}
