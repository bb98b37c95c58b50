using System.Runtime.CompilerServices;

namespace Tests;

/// How the pilot gets through the menus.
public sealed partial class Pilot
{
    /// <summary>The main menu of a player who has been there before, with nothing over it.</summary>
    /// <param name="remembers">Writes what earlier plays have left in the saved data.</param>
    public static Pilot InTheMenu(Action? remembers = null)
    {
        var pilot = Starts("Menu");
        PreferenceManager.SetIsGamePlayedFirstTime(0);
        PreferenceManager.SetIsPrivacyPolicyShown(1);
        remembers?.Invoke();
        return pilot.Restarts("Menu").Waits(seconds: 0.5f).BeginsFilm();
    }

    /// <summary>Opens the career's page from wherever he is, as if he had read the story.</summary>
    public Pilot OpensTheCareer()
    {
        PreferenceManager.SetIsGamePlayedFirstTime(0);
        SceneNames.LevelSelectionScreen.Load();
        return Waits(steps: 3).WaitsUntil(() => !Hand.IsTooEarly);
    }

    /// <summary>Starts a level of the first chapter from the career's page, as if it were unlocked.</summary>
    public Pilot Picks(string level)
    {
        var number = EpisodeMetaManager.instance!.GetLevels(1)!.FindIndex(l => l.name == level) + 1;
        PreferenceManager.setLevelLockingIndexEP(1, Math.Max(number, PreferenceManager.getLevelLockingIndexEP(1)));
        return OpensTheCareer().Presses(level);
    }

    /// <summary>Turns the pages of the story and chooses who sneaks in, which begins the first level.</summary>
    public Pilot ReadsTheStory(string sneaksIn = "Jory")
    {
        WaitsUntil(() => Hand.Find("Next") != null, 30, "the story");
        while (Hand.Find("Next") != null)
            Presses("Next");
        return Presses("Let's go!").Presses(sneaksIn);
    }

    /// <summary>Shows the end screen of a level of the current chapter, as if he had just won it.</summary>
    public Pilot HasWon(int level)
    {
        Constant.CurrLevel = level;
        LevelReward.Earn();
        Constant.IS_LEVEL_COMPLETE = true;
        SceneNames.LevelCompleteFail.Load();
        return this;
    }

    /// <summary>Kills the game without a pause or a quit, a second after its last change, and starts it again.</summary>
    public Pilot IsKilled(string? scene = null)
    {
        Preferences.Save();
        var file = Path.Combine(DataFolder.Path!, "preferences.txt");
        var onDisk = File.ReadAllBytes(file);
        Session.End();
        File.WriteAllBytes(file, onDisk);
        return Restarts(scene);
    }

    /// <summary>Presses a button without adding a picture to the sheet that `tools/film` writes.</summary>
    public Pilot Quietly(string button)
    {
        WaitsUntil(() => Hand.Find(button) != null, Patience, $"the button \"{button}\"");
        Hand.Press(button);
        return Waits(steps: 4);
    }

    /// <summary>Presses one of these buttons if he can, and otherwise Escape and Enter in turn, until he has arrived.</summary>
    public Pilot PressesOnUntil(Func<bool> hasArrived, string[] buttons, [CallerArgumentExpression(nameof(hasArrived))] string where = "")
    {
        for (var press = 0; press < 40 && !hasArrived(); press++)
        {
            if (Array.Find(buttons, button => Hand.Find(button) != null) is { } found)
                Hand.Press(found);
            else
                Hand.Press(press % 2 == 0 ? Key.Escape : Key.Enter);
            for (var tenth = 0; tenth < 25 && !hasArrived(); tenth++)
                Waits(0.1f);
        }
        return WaitsUntil(hasArrived, within: 1, where);
    }

    public Pilot WaitsForAnAd() => WaitsUntil(() => Economy.IsAdReady);
}
