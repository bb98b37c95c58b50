/// <summary>Lets buttons step a model through its clips, forwards and backwards.</summary>
public class AnimationController : Component
{
    public Animator? animator;

    public void PlayNextIteration() => animator?.Trigger("Next");

    public void PlayPreviousIteration() => animator?.Trigger("Previous");
}
