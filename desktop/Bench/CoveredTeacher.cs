namespace Desktop;

/// <summary>The teaser mode with everything on the teacher that can stick to her, and the hammer game in the thick of a round.</summary>
static class CoveredTeacher
{
    public static void InHerChair()
    {
        PreferenceManager.SetTeaserModeFirstEntry(0);
        SceneNames.GamePlayTeaserMode.Load();
        Pass(seconds: 4);
        var her = World.Find<TeaserAnimationEvents>()!;
        var berries = her.berrysOnFace.Concat(her.berrysOnBody).SelectMany(spot => spot.Children);
        foreach (
            var stain in (SceneObject[])[her.brokenEggOnFace, her.Cake, her.HoneyBees, .. her.eggsOnBody, .. her.cakesOnBody, .. berries]
        )
            stain.Active = true;
        TeaserModeHealth.health = 1;
    }

    public static void AtTheBooth()
    {
        SceneNames.Bonkfest.Load();
        Pass(seconds: 1);
        MiniGameControllers.instance!.Play();
        Pass(seconds: 20);
    }

    static void Pass(int seconds)
    {
        for (var i = 0; i < seconds * Time.StepsPerSecond; i++)
            GameLoop.Step();
    }
}
