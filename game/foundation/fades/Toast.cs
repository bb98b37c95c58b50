/// <summary>A short message that fades away.</summary>
public class Toast : Component
{
    public static Toast? current
    {
        get => field.IfExists();
        private set;
    }

    public Label? toast_Text;
    public FadeGroup? canvasGroup;
    public float alphachange = 0.1f;

    Routine? fade;

    /// <summary>True while a message is on the screen.</summary>
    public bool IsShown => canvasGroup is { Alpha: > 0 };

    protected override void OnWake()
    {
        current = this;
        toast_Text = InChildren<Label>();
        canvasGroup = InChildren<FadeGroup>();
    }

    /// <param name="hideDelay">Not in seconds: the message fades over 100 times this many frames, so 1.5 means about five seconds.</param>
    public void Show(string message, float hideDelay)
    {
        if (toast_Text.Exists())
            toast_Text.Text = message;
        if (canvasGroup.Exists())
            canvasGroup.Alpha = 1;
        alphachange = 1 / hideDelay;
        Stop(fade);
        fade = Run(Fade());
    }

    /// <summary>Hides the message because it no longer applies. Does nothing if another message has replaced it.</summary>
    public void Withdraw(string message)
    {
        if (toast_Text?.Text == message)
            Withdraw();
    }

    public void Withdraw() => canvasGroup?.Alpha = 0;

    IEnumerator<Wait> Fade()
    {
        while (canvasGroup is { Alpha: > 0 })
        {
            yield return Wait.EndOfFrame;
            canvasGroup.Alpha -= alphachange / 100;
        }
    }
}
