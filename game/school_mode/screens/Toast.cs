namespace badStundent;

/// <summary>The school's short message, which fades away.</summary>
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

    /// <param name="hideDelay">Not in seconds: the message is gone after a hundred times as many steps, so 1.5 means five seconds.</param>
    public void Show(string message, float hideDelay)
    {
        toast_Text.Text = message;
        Group.Alpha = 1;
        alphachange = 1 / hideDelay;
    }

    /// <summary>Hides this message if it is no longer true. Another message stays.</summary>
    public void Withdraw(string message)
    {
        if (toast_Text.Text == message)
            Hide();
    }

    /// <summary>Called when a film begins, because nothing should cover it.</summary>
    public void Hide() => Group.Alpha = 0;

    protected override void OnLateFrame()
    {
        // A message from before a page came up must not cover the page.
        if (WidgetLayer.HasModal && !wasCovered)
            Hide();
        wasCovered = WidgetLayer.HasModal;
        Group.Alpha = MathF.Max(0, Group.Alpha - alphachange / 100);
    }
}
