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

    bool wasCovered;

    FadeGroup Group => field ??= Get<FadeGroup>()!;

    protected override void OnWake() => current = this;

    /// <param name="hideDelay">How long the message takes to fade, in hundreds of steps. At 30 steps a second, 1.5 is 5 seconds.</param>
    public void Show(string message, float hideDelay)
    {
        toast_Text.Text = message;
        Group.Alpha = 1;
        alphachange = 1 / hideDelay;
    }

    /// <summary>Hides this message because it is no longer true. Any other message stays.</summary>
    public void Withdraw(string message)
    {
        if (toast_Text.Text == message)
            Hide();
    }

    public void Hide() => Group.Alpha = 0;

    protected override void OnLateFrame()
    {
        // When a page opens, the message that was showing must not cover it.
        if (WidgetLayer.HasModal && !wasCovered)
            Hide();
        wasCovered = WidgetLayer.HasModal;
        Group.Alpha = MathF.Max(0, Group.Alpha - alphachange / 100);
    }
}
