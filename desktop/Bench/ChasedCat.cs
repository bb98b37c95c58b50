using Whiskrun;
using static Whiskrun.InCatGame;

namespace Desktop;

/// <summary>The cat game at its busiest: the dog is about, and the teacher is cross, so a small view of her is drawn too.</summary>
static class ChasedCat
{
    const int DogLevel = 4,
        WarmUp = 300;

    public static void GetThere()
    {
        PrefManager.LevelNumber = DogLevel;
        PrefManager.IsTutorialLevel = ConstantCat.isGameStarted = true;
        Ads.Settings.Fills = false;
        SceneNames.GamePlayCat.Load();
        for (var i = 0; i < WarmUp; i++)
            GameLoop.Step();
        Teacher.NavAgent.Warp(new(4.6f, 0, 23));
        Teacher.HearsCrash();
    }
}
