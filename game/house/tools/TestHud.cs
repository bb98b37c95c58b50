/// <summary>The button that appears once a pin is in the right place on the couch. It can have a ring that empties.</summary>
public class TestHud : Component
{
    public SceneObject? interactionBtn;
    public Image? filledImage;
    public float amount;

    public void ShowInteractionBtn() => interactionBtn.Switch(true);

    public void HideInteractionBtn() => interactionBtn.Switch(false);

    public void ImageFilling() => Run(Empty());

    IEnumerator<Wait> Empty()
    {
        while (filledImage.Exists() && filledImage.FillAmount > 0.001f)
        {
            filledImage.FillAmount -= 0.01f;
            yield return Wait.Seconds(0.01f);
        }
    }
}
