/// <summary>A flip book made of objects, one for each picture, for waiting screens.</summary>
[Spare("Waiting is shown by Waiting, ChangeImagesAnimation and CanvasSpriteSeq")]
public class PlayGIF : Component
{
    public SceneObject?[] gifSprites = [];

    /// <summary>The index of the next picture.</summary>
    public int count;

    protected override void OnEnabled() => Run(Flip());

    IEnumerator<Wait> Flip()
    {
        for (count = 0; gifSprites.Length > 0; count = (count + 1) % gifSprites.Length)
        {
            Show(count == 0 ? gifSprites.Length - 1 : count - 1, false);
            Show(count, true);
            yield return Wait.Seconds(0.05f);
        }
    }

    void Show(int frame, bool on)
    {
        if (gifSprites[frame] is { } shown && shown.Exists())
            shown.Active = on;
    }
}
