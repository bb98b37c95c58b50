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

    protected override void OnLateFrame()
    {
        Ui.buttons.ShowButtons();
        if (!Ui.IsPlayed)
            shownAt = Time.RealNow;
        // The stick is only for a free pointer. It stays hidden at first, because the look pad takes a moment to recapture the pointer.
        if (Time.RealNow - shownAt < 0.2f)
            Ui.buttons.joyStick.Get<FadeGroup>()!.Alpha = 0;
    }
}
