namespace Content;

/// <summary>Says which ad managers a scene has: <c>Lasting.Things(AdsOf.Cat)</c>.</summary>
enum AdsOf
{
    /// <summary>
    /// The facade for showing ads, and the ad that greets players who come back to the game.
    /// The teaser, the hammer game and the online match use these too.
    /// </summary>
    MainGame,

    /// <summary>The main game's ad managers, plus those for the loading screen and for the offer to unlock a chapter.</summary>
    Menu,

    /// <summary>The main game's ad managers, plus the one for the loading screen.</summary>
    LevelSelection,

    /// <summary>The facade for showing ads, and the ad of the loading screen.</summary>
    CatSplash,
    Cat,
    School,
    Pin,
}
