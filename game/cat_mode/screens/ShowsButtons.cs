using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>Keeps the buttons up to date while the player controls the cat.</summary>
public class ShowsButtons : Component
{
    float shownAt;

    protected override void OnEnabled()
    {
        shownAt = Time.RealNow;
        OnLateFrame();
    }

    /// The title card is for the beginning, so it doesn't come back after a page.
    protected override void OnDisabled() => UIManager.instance?.tasks.titleCard.Active = false;

    protected override void OnLateFrame()
    {
        Ui.buttons.ShowButtons();
        if (!Ui.IsPlayed)
            shownAt = Time.RealNow;
        // Only a free pointer needs the joystick. The look pad takes a moment to capture the pointer,
        // so the joystick stays hidden for that long.
        if (Time.RealNow - shownAt < 0.2f)
            Ui.buttons.joyStick.Get<FadeGroup>()!.Alpha = 0;
    }
}
