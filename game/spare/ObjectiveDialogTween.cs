/// <summary>A panel whose animation starts again every ten seconds.</summary>
[Spare("LoadingScreen types its text itself")]
public class ObjectiveDialogTween : Component
{
    const float Every10Seconds = 10;

    public Animator? animator;

    protected override void OnStart()
    {
        animator = Get<Animator>();
        Run(Repeat());
    }

    IEnumerator<Wait> Repeat()
    {
        while (animator.Exists())
        {
            yield return Wait.Seconds(Every10Seconds);
            animator.Speed = 1;
            animator.Restart();
        }
    }

    /// <summary>Makes its object pop up once more after ten seconds.</summary>
    public void TweenPlayWithDelay() => Later(nameof(playAnim), Every10Seconds);

    public void playAnim() => Get<ScaleTween>()?.AdjustScale();
}
