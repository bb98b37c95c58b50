/// <summary>Tells the player, once, that his progress can't be kept.</summary>
public class SavingWarning : Component
{
    const float ShownSeconds = 8;

    protected override void OnFrame()
    {
        if (DataFolder.WhyNothingIsSaved is not { } why || Toast.current is not { } toast)
            return;
        Enabled = false;
        toast.Show($"Nothing will be saved: {why}.", 0.5f);
        Run(KeepFromFading(toast.canvasGroup!));
    }

    static IEnumerator<Wait> KeepFromFading(FadeGroup band)
    {
        for (var until = Time.RealNow + ShownSeconds; Time.RealNow < until; band.Alpha = 1)
            yield return Wait.NextFrame;
    }
}
