/// <summary>Tells the player, once, that his progress can't be saved.</summary>
public class SavingWarning : Component
{
    const float ShownSeconds = 8;

    protected override void OnFrame()
    {
        if (DataFolder.WhyNothingIsSaved is not { } why || Toast.current is not { } toast)
            return;
        Enabled = false;
        Run(Tell(toast, $"Nothing will be saved: {why}."));
    }

    /// <summary>Shows the message again whenever another has replaced it, until the player has had time to read it.</summary>
    static IEnumerator<Wait> Tell(Toast toast, string message)
    {
        for (var read = 0f; read < ShownSeconds; )
        {
            if (!toast.IsShown)
                toast.Show(message, 0.5f);
            if (toast.toast_Text!.Text == message)
            {
                toast.canvasGroup!.Alpha = 1;
                read += Time.RealDelta;
            }
            yield return Wait.NextFrame;
        }
    }
}
