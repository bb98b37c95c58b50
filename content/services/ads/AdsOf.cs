namespace Content;

/// <summary>Whose ad managers a scene carries: <c>Lasting.Things(AdsOf.Cat)</c>.</summary>
enum AdsOf
{
    /// <summary>The facade and the greeting ad. The teaser, the hammer game and the match use these too.</summary>
    MainGame,

    /// <summary>Also the ads of the loading screen and of the chapter offer.</summary>
    Menu,

    /// <summary>Also the ad of the loading screen.</summary>
    LevelSelection,

    /// <summary>The facade without a greeting ad, so that the cat game's splash can release its ads.</summary>
    CatSplash,
    Cat,
    School,
    Pin,
}
