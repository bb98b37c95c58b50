using Content;
using Xunit.Sdk;

namespace Tests;

/// How the pilot gets into a level of the main game, what he does only there, and how it ends.
public sealed partial class Pilot
{
    // csharpier-ignore
    static readonly Dictionary<string, Vector3> outdoors = new(StringComparer.OrdinalIgnoreCase)
    {
        ["street"]      = new(8, 0, 41),
        ["front path"]  = new(8, 0, 30),
        ["drive"]       = new(20, 0, 31),
        ["side path"]   = new(17.5f, 0, 21),
        ["west garden"] = new(-6, 0, 17),
        ["back garden"] = new(-2, 0, 7),
    };

    GameManager Hub => GameManager.Instance ?? throw Fails("The level is over, or none has begun");

    /// <summary>A fresh game that has just left the objective screen of this level: <c>Pilot.Plays("Ep3Lvl5Moustache")</c>.</summary>
    /// <param name="template">One variation of a level.</param>
    /// <param name="remembers">Writes what earlier plays have left in the saved data.</param>
    public static Pilot Plays(string template, int seed = 1, Action? remembers = null)
    {
        var pilot = Starts("Menu", seed);
        remembers?.Invoke();
        pilot.KnowsTheHelps(butDrinks: template.EndsWith("Tutorial"));
        Choose(template);
        pilot.Presses("Sneak in", within: 30).BeginsFilm();
        Shoot.Current?.Opens();
        return pilot;
    }

    /// <summary>Starts a level from the menu, as if this variation of it had been picked at random.</summary>
    internal static void Choose(string template)
    {
        var (episode, level) = Find(template);
        var record = EpisodeMetaManager.instance!.GetSpecificLevelMeta(episode, level)!;
        // Leaves only this variation to pick from, and gives guidance only if this is the guided one.
        record.isTutorialLevel &= record.levelNames[0] == template;
        record.levelNames = [template];
        Constant.currentEpisode = episode;
        Constant.CurrLevel = level;
        SceneNames.LoadingScene.Load();
    }

    /// <summary>Skips the lessons about boosters, footsteps, drinks, running and hiding, which would disturb a script.</summary>
    internal Pilot KnowsTheHelps(bool butDrinks = false)
    {
        PreferenceManager.BoosterTutorialShown();
        PreferenceManager.FootstepsTutotialShown = true;
        PreferenceManager.IsEnergyTutorialPlayed = !butDrinks;
        if (!butDrinks)
            PreferenceManager.SetGivenTutorialPerformed(Gloomhall_5.TutorialType.REVEAL_HINT_TUTORIAL);
        PreferenceManager.SetFunctionPerformed("RunTutorialShown", 1);
        PreferenceManager.SetFunctionPerformed("HidingTutorialShown", 1);
        PreferenceManager.SetFunctionPerformed("HidingFromHerShown", 1);
        Saved.Told("TrapTutorialShown").IsOn = true;
        return this;
    }

    static (int Episode, int Level) Find(string template)
    {
        foreach (var episode in EpisodeMetaManager.instance!.allEpisodes)
            for (var level = 0; level < episode.epLevels.Count; level++)
                if (episode.epLevels[level].levelNames.Contains(template))
                    return (episode.epNum, level + 1);
        throw new ArgumentException($"\"{template}\" is in no chapter of content/episodes/Chapters.cs");
    }

    static Vector3? PlaceCalled(string name) =>
        outdoors.TryGetValue(name, out var place) ? place
        : House.Spots.Contains(name.ToLowerInvariant()) ? House.Spot(name).Position
        : null;

    /// <summary>The position of a thing or of a named place.</summary>
    Vector3 PlaceOf(string name) => Named(name) is { } thing ? Middle(thing) : PlaceCalled(name) ?? throw Misses(name);

    XunitException Misses(string name)
    {
        var things = World.FindAll<Component>().Select(part => part.Object.Name.Replace("(Clone)", ""));
        return Fails(
            $"There is no \"{name}\" here; the names most like it are {WrongName.Like(name, [.. things, .. outdoors.Keys, .. House.Spots])}"
        );
    }

    // -- pockets

    /// <summary>Takes an item from his pocket into his hand.</summary>
    public Pilot Chooses(ItemName item)
    {
        var pockets = Hub.inventoryManager;
        WaitsUntil(() => pockets.IsItemInInventory(item), 3, $"{item} in a pocket");
        if (pockets.currentItem?.itemName != item)
            Presses(Key.D1 + Array.FindIndex(pockets.inventoryItems, i => i.Exists() && i.itemName == item));
        return WaitsUntil(() => pockets.currentItem?.itemName == item, 3, $"{item} in his hand");
    }

    /// <summary>Drops what he holds, or throws it where he looks.</summary>
    public Pilot Drops() => Presses("Drop").Waits(seconds: 1);

    public Pilot ThrowsAt(string name) => ThrowsAt(Finds(name));

    /// <summary>Throws what he holds at a thing, without walking up to it first.</summary>
    public Pilot ThrowsAt(SceneObject thing) => LooksAt(thing).Drops();

    // -- hiding

    /// <summary>Goes into the nearest hiding place, or the one nearest to a room or named place.</summary>
    public Pilot TakesCover(string? near = null)
    {
        var spot = HidingSpot.Nearest(near == null ? Feet : PlaceOf(near)) ?? throw Fails("There is no hiding place here");
        return TakesCoverIn(spot);
    }

    /// <summary>Walks up to a hiding place, looks at it and presses the key.</summary>
    public Pilot TakesCoverIn(HidingSpot spot)
    {
        WalksTo(spot.spawnPoint.Position).LooksAt(spot.thing!);
        return WaitsUntil(() => Hand.InReach().Exists(b => b.Key == Key.E && Hand.TextOn(b) == "Hide"), 2, "the chance to hide")
            .Presses(Key.E);
    }

    public Pilot ComesOut() => Presses("Come out").Waits(0.2f);

    // -- the end

    /// <summary>Waits for the end screen of a won level. If `tools/film` films the script, it shows the punchline, too.</summary>
    public Pilot Wins(float within = 120) => Ends(isWon: true, within);

    /// <summary>Waits for the end screen of a lost level.</summary>
    public Pilot Loses(float within = 120) => Ends(isWon: false, within);

    Pilot Ends(bool isWon, float within)
    {
        var begun = Shoot.Now;
        var (stagedFrom, stagedTo) = (0, 0);
        WaitsUntil(
            () =>
            {
                if (Shoot.Current != null && IsStaged)
                {
                    if (Shoot.Now - stagedTo > Time.StepsPerSecond)
                        stagedFrom = Shoot.Now;
                    stagedTo = Shoot.Now;
                }
                return SceneNames.LevelCompleteFail.IsActive();
            },
            within,
            "the end of the level"
        );

        // The punchline is what a camera other than his own showed last. If there is none, the film shows the last seconds.
        var second = Time.StepsPerSecond;
        if (stagedTo > 0 && Shoot.Now - stagedTo < 8 * second)
            Shoot.Current?.Shows(Math.Max(stagedFrom, stagedTo - 14 * second), stagedTo, Shoot.FramesOfEnding);
        else
            Shoot.Current?.Shows(Math.Max(begun - 2 * second, Shoot.Now - 7 * second), Shoot.Now - 1, Shoot.FramesOfEnding);
        return Constant.IS_LEVEL_COMPLETE == isWon ? this : throw Fails($"The level was {(isWon ? "lost" : "won")}");
    }

    static bool IsStaged =>
        World.FindAll<Camera>().Where(c => c is { IsRunning: true, Target: null, Far: > 1, Viewport: { Z: 1, W: 1 } }).MaxBy(c => c.Order)
            is { } top
        && top.InParents<PlayerController>() == null
        && top != HideSystem.instance?.currentHidingSpot?.hidingCamera;
}
