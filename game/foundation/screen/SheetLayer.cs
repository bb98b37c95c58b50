/// <summary>The layers of the screen, from the bottom to the top. Within a layer, whatever was added later is on top.</summary>
public enum SheetLayer
{
    /// Arrows that point at things in the world.
    Markers = -1,

    /// A scene's own screen, such as the HUD or a menu. Inside another sheet,
    /// a sheet of this layer isn't brought forward, but drawn in order with the things around it.
    Screen = 0,

    /// Shown above the screen during play: a level's own button, egg on the lens, a pointing hand.
    Overlay = 100,

    /// Offers that open by themselves: a revive, a booster.
    Offer = 200,
    Pause = 300,

    /// Pages that a button opens.
    Dialog = 400,

    /// Questions that a dialog asks: "are you sure?", "too few coins".
    Question = 450,
    Objective = 500,

    /// Above all pages and dialogs, because the store can be opened from nearly all of them.
    Store = 520,
    OverStore = 540,

    /// Flying coins, confetti, flashes and fades. Players press whatever is behind them.
    Effects = 580,

    /// Covers everything while the next scene loads.
    Curtain = 600,

    /// Messages and questions from the program itself.
    Notice = 800,
    Toast = 900,

    /// Things from outside the game, which pause it: an ad, the consent form, a web page.
    Outside = 1000,
}
