using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>Keeps the buttons up to date while the cat is played.</summary>
public class ShowsButtons : Component
{
    protected override void OnEnabled() => Ui.ShowButtons();

    protected override void OnLateFrame() => Ui.ShowButtons();
}
