namespace Content;

/// <summary>Says which ad managers a scene has: <c>Lasting.Things(AdsOf.Cat)</c>.</summary>
enum AdsOf
{
    /// <summary>
    /// The facade for showing ads, and the ad that greets players who come back to the game.
    /// The teaser, the hammer game and the online match use these too.
    /// </summary>
    MainGame,

    /// <summary>What the main game has, plus the ads of the loading screen and of the offer to unlock a chapter.</summary>
    Menu,

    /// <summary>What the main game has, plus the ad of the loading screen.</summary>
    LevelSelection,

    /// <summary>The facade for showing ads, and the ad of the loading screen.</summary>
    CatSplash,
    Cat,
    School,
    Pin,
}
