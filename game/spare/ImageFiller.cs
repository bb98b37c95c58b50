/// <summary>Fills a bar or ring when switched on, and calls an event when it is full.</summary>
[Spare("Waiting is shown by Waiting, ChangeImagesAnimation and CanvasSpriteSeq")]
public class ImageFiller : Component
{
    public Image? targetImage;
    public float fillDuration = 1;
    public SceneEvent onFillComplete = new();

    protected override void OnEnabled() => Run(Fill());

    IEnumerator<Wait> Fill()
    {
        if ((targetImage ?? Get<Image>()) is not { } image)
            yield break;
        image.FillAmount = 0;
        for (var passed = 0f; passed < fillDuration; )
        {
            yield return Wait.NextFrame;
            passed += Time.Delta;
            image.FillAmount = passed / fillDuration;
        }
        image.FillAmount = 1;
        onFillComplete.Invoke();
    }
}
