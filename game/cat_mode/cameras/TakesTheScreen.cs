using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>For the cameras of the cat game's films: while one is on, the buttons are hidden and the cat can't move.</summary>
public class TakesTheScreen : Component
{
    protected override void OnEnabled()
    {
        TheScreen.Take(this, isFilm: true);
        Ui.toast.Hide();
    }
}
