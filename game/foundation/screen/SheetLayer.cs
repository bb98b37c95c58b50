/// <summary>What lies over what on the screen, the lowest first. Within a layer, what was added later lies on top.</summary>
public enum SheetLayer
{
    /// Arrows that point at things in the world.
    Markers = -1,

    /// A scene's own screen: the HUD, a menu. Inside another sheet it stays where it stands.
    Screen = 0,

    /// Over the screen, but no reason to stop: a level's own button, egg on the lens, a pointing hand.
    Overlay = 100,

    /// What the game offers by itself: a revive, a booster.
    Offer = 200,
    Pause = 300,

    /// What a button opens.
    Dialog = 400,

    /// What a dialog opens: "are you sure?", "too few coins".
    Question = 450,
    Objective = 500,

    /// Can be reached from nearly everywhere.
    Store = 520,
    OverStore = 540,

    /// Flying coins, confetti.
    Effects = 580,

    /// Covers all while the next scene loads.
    Curtain = 600,

    /// What the program itself has to say or ask.
    Notice = 800,
    Toast = 900,

    /// What comes from outside the game and halts it: an ad, the consent form, a page.
    Outside = 1000,
}
