namespace Content.Scenes;

/// <summary>How the house is dressed for the weather of a level. Without an entry a season changes nothing.</summary>
static class Seasons
{
    /// <param name="parts">The scene's roots, whose models may take other materials.</param>
    public static List<GameSeason> Of(SceneObject[] parts) => [];
}
