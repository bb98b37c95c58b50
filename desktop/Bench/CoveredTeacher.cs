using System.Diagnostics;

namespace Desktop;

/// <summary>Times the teaser with all that can stick to her on her, and the booth in the thick of a round.</summary>
static class CoveredTeacher
{
    const int Pictures = 60;

    public static double? InHerChair() =>
        Picture(() =>
        {
            PreferenceManager.SetTeaserModeFirstEntry(0);
            SceneNames.GamePlayTeaserMode.Load();
            Pass(seconds: 4);
            var her = World.Find<TeaserAnimationEvents>()!;
            var berries = her.berrysOnFace.Concat(her.berrysOnBody).SelectMany(spot => spot.Children);
            foreach (
                var stain in (SceneObject[])
                    [her.brokenEggOnFace, her.Cake, her.HoneyBees, .. her.eggsOnBody, .. her.cakesOnBody, .. berries]
            )
                stain.Active = true;
            TeaserModeHealth.health = 1;
        });

    public static double? AtTheBooth() =>
        Picture(() =>
        {
            SceneNames.Bonkfest.Load();
            Pass(seconds: 1);
            MiniGameControllers.instance!.Play();
            Pass(seconds: 20);
        });

    /// <summary>The mean of the second round; the first warms the program up.</summary>
    static double? Picture(Action stage)
    {
        try
        {
            Launch.Begin();
            using var window = GameWindow.Open("bench", 1280, 720, isHidden: true);
            stage();
            var clock = new Stopwatch();
            for (var i = -Pictures; i < Pictures; i++)
            {
                if (i == 0)
                    clock.Reset();
                GameLoop.Step();
                clock.Start();
                window.Draw();
                clock.Stop();
            }
            return clock.Elapsed.TotalMilliseconds / Pictures;
        }
        catch (NoWindowException)
        {
            return null;
        }
    }

    static void Pass(int seconds)
    {
        for (var i = 0; i < seconds * Time.StepsPerSecond; i++)
            GameLoop.Step();
    }
}
