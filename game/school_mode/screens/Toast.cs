namespace badStundent;

/// <summary>The school's short messages, which fade away.</summary>
public class Toast : Component
{
    public static Toast? current
    {
        get => field.IfExists();
        private set;
    }

    [Required]
    public Label toast_Text = null!;

    public float alphachange = 0.1f;

    /// <summary>How much of the message's time is left: 1 when it appears, 0 when it has gone.</summary>
    float left;

    bool wasCovered;

    FadeGroup Group => field ??= Get<FadeGroup>()!;

    protected override void OnWake() => current = this;

    /// <param name="hideDelay">How long the message stays, in hundreds of steps. At 30 steps a second, 1.5 is 5 seconds.</param>
    public void Show(string message, float hideDelay)
    {
        toast_Text.Text = message;
        Group.Alpha = left = 1;
        alphachange = 1 / hideDelay;
    }

    /// <summary>Hides this message because it is no longer true. Any other message stays.</summary>
    public void Withdraw(string message)
    {
        if (toast_Text.Text == message)
            Hide();
    }

    public void Hide() => Group.Alpha = left = 0;

    protected override void OnLateFrame()
    {
        // When a page opens, the message that was showing must not cover it.
        if (WidgetLayer.HasModal && !wasCovered)
            Hide();
        wasCovered = WidgetLayer.HasModal;
        // The message can be read until its last quarter, in which it fades.
        left = MathF.Max(0, left - alphachange / 100);
        Group.Alpha = MathF.Min(1, 4 * left);
    }
}
