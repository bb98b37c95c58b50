/// <summary>Flies a picture across the screen after a while, each time it is switched on.</summary>
public class ImageAnimation : Component
{
    public Vector2 finalPosition;
    public float time,
        Delay;
    public Ease easeType;

    protected override void OnEnabled() => Run(Fly());

    IEnumerator<Wait> Fly()
    {
        yield return Wait.Seconds(Delay);
        if (Get<Rect>() is not { } rect)
            yield break;
        Tween.Value(
            Object,
            rect.AnchoredPosition,
            finalPosition,
            to => MoveUiElement(to.X, to.Y),
            new()
            {
                Time = time,
                Ease = easeType,
                ThenCall = (this, nameof(GoToNextScreen)),
            }
        );
    }

    public void MoveUiElement(float x, float y) => Get<Rect>()!.AnchoredPosition = new(x, y);

    /// <summary>Called when the picture has arrived. Does nothing.</summary>
    public void GoToNextScreen() { }
}
