/*
 * Creates the objects for the game's lasting services, depending on the scene in which the game
 * starts.
 */
namespace Content.Services;

/// <summary>The services that live as long as the game.</summary>
static class Always
{
    public static IEnumerable<SceneObject> Things()
    {
        var services = new SceneObject("Services");
        services.Add<GDPROnLoad>();
        ChapterFiles.AddHandler(services);
        services.Add<LocalNotificationManager>();
        services.Add<LeaderBoardManager>();
        services.Add<MyScore>();
        services.Add<CCPABackButtonHandler>();
        if (Launch.FirstScene.IsActive())
            return [services];
        // Without the first scene nobody has made the privacy gates, so they are added here with
        // their questions switched off.
        services.Add<ServicesAlreadyStarted>();
        return [services, .. Privacy.Gates(asks: false)];
    }
}
