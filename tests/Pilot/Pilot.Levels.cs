namespace Tests;

/// How the pilot comes into a level.
public sealed partial class Pilot
{
    /// <summary>A fresh game that has just left the objective screen of this level: <c>Pilot.Plays("Ep3Lvl5Moustache")</c>.</summary>
    /// <param name="template">One variation of a level.</param>
    public static Pilot Plays(string template, int seed = 1)
    {
        var pilot = Starts("Menu", seed);
        if (!template.EndsWith("Tutorial"))
            KnowsTheHelps();
        var (episode, level) = Find(template);
        var record = EpisodeMetaManager.instance!.GetSpecificLevelMeta(episode, level)!;
        // No other variation can be drawn, and the guided one only if it is asked for.
        record.isTutorialLevel &= record.levelNames[0] == template;
        record.levelNames = [template];
        Constant.currentEpisode = episode;
        Constant.CurrLevel = level;
        SceneNames.LoadingScene.Load();
        return pilot.Presses("Sneak in", within: 30);
    }

    /// <summary>No lesson about boosters, footsteps or drinks comes between a script and its level.</summary>
    static void KnowsTheHelps()
    {
        PreferenceManager.BoosterTutorialShown();
        PreferenceManager.FootstepsTutotialShown = true;
        PreferenceManager.IsEnergyTutorialPlayed = true;
    }

    static (int Episode, int Level) Find(string template)
    {
        foreach (var episode in EpisodeMetaManager.instance!.allEpisodes)
            for (var level = 0; level < episode.epLevels.Count; level++)
                if (episode.epLevels[level].levelNames.Contains(template))
                    return (episode.epNum, level + 1);
        throw new ArgumentException($"No level is built from \"{template}\"");
    }
}
