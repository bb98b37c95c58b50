using badStundent;
using static badStundent.InSchool;
using Prefs = PrefManagerVovAvuMode;

namespace Tests;

/// <summary>What the pilot does at school. It uses the keyboard and the mouse, as a player would.</summary>
static class Pupil
{
    /// <summary>Begins a level as a player who has had all the lessons, or level 0 as one who has had none.</summary>
    public static Pilot Attends(int level, int seed = 1)
    {
        var pilot = Pilot.Starts(() => [], seed);
        Enrol(level);
        return pilot.Waits(0.1f).Begins();
    }

    public static Pilot EntersTheMiniGame(bool isTaught = true)
    {
        var pilot = Pilot.Starts(() => []);
        Prefs.IsMiniGameTutorial = !isTaught;
        Scenes.Load(ConstantDivadizediGame.miniGamemode);
        return pilot.Waits(0.7f).Steers(Hub.player);
    }

    public static void Enrol(int level, bool isTaught = true)
    {
        if (Veteran.IsPlaying)
            Prefs.LevelNumber = level;
        else if (level > 0)
        {
            Prefs.LevelNumber = level;
            Prefs.IsTutorialLevel =
                Prefs.isSwipeTutorialShown =
                Prefs.isObjectiveTutorialShown =
                Prefs.isUITutorialShown =
                Prefs.TutorialShown =
                    true;
            Prefs.isInteractionTutorial2nd = Prefs.isInteractionTutorial3rd = Prefs.isInteractionTutorialLast = isTaught;
            Prefs.isScratchTutorialShown = Prefs.isTeacherThrowTutorial = isTaught;
        }
        Scenes.Load(SchoolScenes.School);
    }

    /// <summary>Whether this icon is at the edge of the screen, where it points to something out of his view.</summary>
    public static bool IsAtTheEdge(Picture icon) =>
        World.FindAll<Image>().Any(image => image.Picture == icon && image.Object.Parent?.Name == "Off-screen markers");

    /// <summary>Goes through the opening and whatever page follows it.</summary>
    public static Pilot Begins(this Pilot pilot)
    {
        for (var tries = 0; !Ui.hud.Active; tries++)
        {
            Assert.True(tries < 20, "The level does not begin: " + string.Join(" | ", pilot.Reads));
            pilot.Waits(1).Presses(Key.Enter);
        }
        return pilot.Steers(Hub.player).Waits(0.3f);
    }

    /// <summary>Asks for a hint, and pays for it unless it is free.</summary>
    public static Pilot AsksForHelp(this Pilot pilot, Key hint)
    {
        pilot.Presses(hint).Waits(0.1f);
        return pilot.Reads.Contains("Watch an ad?") ? pilot.Presses("Yes") : pilot;
    }

    /// <summary>Answers whatever stands between the player and the game: a finished task, an offer, her grip.</summary>
    public static Pilot GoesOn(this Pilot pilot)
    {
        for (var tries = 0; !Input.IsCaptured && !IsOver; tries++)
        {
            Assert.True(tries < 120, "The game does not go on: " + string.Join(" | ", pilot.Reads));
            if (Ui.tasks.mainTaskPanel!.Active)
                pilot.Waits(2.5f).Shows().Presses("Continue");
            else if (Ui.reviveScreen!.Active)
                pilot.Presses("Wriggle free");
            else if (Ui.offers.vgpPanelEnabled)
                pilot.Presses("No thanks").Waits(1.5f);
            pilot.Waits(0.4f);
        }
        return pilot;
    }

    /// <summary>Watches for some seconds, and wriggles free if she catches him.</summary>
    public static Pilot LooksOn(this Pilot pilot, int seconds, int everyFrame = 1)
    {
        for (var second = 0; second < seconds && !Ui.tasks.mainTaskPanel!.Active; second++)
        {
            if (Ui.reviveScreen!.Active || Ui.offers.vgpPanelEnabled)
                pilot.GoesOn();
            if (second % everyFrame == 0)
                pilot.Shows();
            pilot.Waits(1);
        }
        return pilot;
    }

    /// <summary>Throws what he holds. The film's sheet of pictures begins with his aim and the flight.</summary>
    public static Pilot LetsFly(this Pilot pilot, Func<bool> until)
    {
        pilot.BeginsFilm().Shows();
        var from = Shoot.Now;
        pilot.Presses(Key.Q).WaitsUntil(until, within: 2);
        Shoot.Current?.Shows((from + Shoot.Now) / 2, Shoot.Now + 2, 2);
        return pilot;
    }

    /// <summary>Watches a film or a close-up to its end.
    /// Fails if anything interrupts it, or if anybody in it is standing inside a table.</summary>
    public static Pilot SeesTheFilmOut(this Pilot pilot, int frames = Shoot.FramesOfEnding)
    {
        var from = Shoot.Now;
        var stood = new Dictionary<Figure, Vector3>();
        Assert.True(IsFilming, "Nothing is filmed");
        pilot.AfterStep = () => Assert.Empty(WhoStandsInFurniture(stood));
        pilot.WaitsUntil(() => !IsFilming || Time.Scale == 0 || Ui.offers.vgpPanelEnabled || Hub.isPlayerCaught, within: 10);
        pilot.AfterStep = null;
        Assert.False(IsFilming, "The film is cut into: " + string.Join(" | ", pilot.Reads));
        Shoot.Current?.Shows(from, Shoot.Now - 6, frames);
        return pilot;
    }

    /// <summary>Lists people in the film who are standing inside furniture. Those who are still flying can pass over a table.</summary>
    static IEnumerable<string> WhoStandsInFurniture(Dictionary<Figure, Vector3> stood)
    {
        const float Hips = 0.3f;
        var touched = new Collider[1];
        foreach (var kid in SchoolFilm.Current?.Object.AllInChildren<Figure>(activeOnly: true) ?? [])
        {
            var isStill = stood.TryGetValue(kid, out var before) && before == kid.Position;
            stood[kid] = kid.Position;
            if (isStill && Physics.InSphere(kid.Position + Vector3.UnitY * Hips, 0.1f, touched, Thrower.targets & ~Thrower.people) > 0)
                yield return $"{kid.Object.Name} at {kid.Position:0.0} in {touched[0].Object.Path}";
        }
    }

    public static Pilot Awaits(this Pilot pilot, Func<bool> holds, int seconds)
    {
        for (var left = seconds * 4; !holds(); left--)
        {
            Assert.True(left > 0, "Waited in vain: " + string.Join(" | ", pilot.Reads));
            pilot.Waits(0.25f);
            if (Ui.reviveScreen!.Active || Ui.offers.vgpPanelEnabled)
                pilot.GoesOn();
        }
        return pilot;
    }

    public static bool IsOver => ThisLevel.allTasksCompleted && !Ui.hud.Active;

    /// <summary>Puts an item into his hand, from whichever level has one.</summary>
    public static void Hands(string item)
    {
        var lying = World.FindAll<PickableItemNew>().Find(each => each.says == item);
        for (var level = 1; lying == null; level++)
            lying = Resources
                .Get<SceneObject>(SchoolDay.PathOf(level))!
                .AllInChildren<PickableItemNew>()
                .Concat(Hub.libraryPrefab.AllInChildren<PickableItemNew>())
                .FirstOrDefault(each => each.says == item)
                ?.Thing.Clone(ThisLevel.Object)
                .InChildren<PickableItemNew>();
        lying.isLockedAway = false;
        lying.PickItem();
    }

    public static PickableItemNew Nearest(Func<PickableItemNew, bool> wanted) =>
        World.FindAll<PickableItemNew>().Where(wanted).MinBy(item => Vector3.Distance(item.Position, Hub.player.Position))!;

    public static Pilot Fetches(this Pilot pilot, PickableTypes kind) => pilot.Fetches(item => item.itemType == kind);

    public static Pilot Fetches(this Pilot pilot, Func<PickableItemNew, bool> wanted)
    {
        if (Thrower.IsHolding && wanted(Thrower.pickableItemNew!))
            return pilot;
        pilot.Awaits(() => Nearest(wanted) != null, seconds: 30);
        var item = Nearest(wanted);
        if (item.isLockedAway)
            pilot.Works(
                World
                    .FindAll<Offering>()
                    .Where(o => o is ChestOpener or badStundent.InteractableItem)
                    .MinBy(o => Vector3.Distance(o.Position, item.Position))!
            );
        if (Thrower.IsHolding)
            pilot.GoesOn().Presses(Key.Q);
        pilot.Works(item);
        Assert.True(Thrower.IsHolding, $"{item.says} is not in his hand");
        return pilot;
    }

    /// <summary>Goes up to something until it is offered, and presses the key.</summary>
    public static Pilot Works(this Pilot pilot, Offering thing)
    {
        for (var tries = 0; !Input.IsCaptured || Ui.controls.offerText.Text != thing.says; tries++)
        {
            Assert.True(
                tries < 120,
                $"{thing.says} at {thing.Position:0.0} is not offered at {Hub.player.Position:0.0}, but \"{Ui.controls.offerText.Text}\""
            );
            pilot.Nears(thing.Position);
        }
        var costsAnAd = thing is PickableItemNew { itemType: PickableTypes.DiscoBall or PickableTypes.Beehive };
        pilot.Shows().Presses(costsAnAd ? Key.V : Key.E);
        return costsAnAd ? pilot.Presses("Yes").Waits(0.5f) : pilot.Waits(0.5f);
    }

    /// <summary>Walks only a few steps towards a place, because anything may interrupt a walk.</summary>
    public static Pilot Nears(this Pilot pilot, Vector3 place)
    {
        var way = new List<Vector3>();
        pilot.GoesOn();
        Assert.True(
            Navigation.Path(Navigation.Nearest(Hub.player.Position, 2)!.Value, Navigation.Nearest(place with { Y = 0 }, 2.5f)!.Value, way),
            $"No way leads to {place:0.0}"
        );
        return pilot.StepsTowards(way.Skip(1).Where(corner => Flat(corner) > 0.3f).DefaultIfEmpty(place).First(), seconds: 0.25f);
    }

    public static float Flat(Vector3 place) => Vector3.Distance(place with { Y = 0 }, Hub.player.Position with { Y = 0 });

    /// <summary>Goes up to the victim, whoever that is at the moment, and puts the crosshair on him.</summary>
    public static Pilot Faces(this Pilot pilot, Func<SceneObject> victim, float within)
    {
        for (var tries = 0; !IsOver; tries++)
        {
            Assert.True(tries < 300, $"{victim().Name} is never in reach");
            if (Flat(victim().Position) < within && pilot.GoesOn().Aims(victim(), upAndDown: true) && Flat(victim().Position) < within)
                break;
            pilot.Nears(victim().Position);
        }
        return pilot;
    }

    public static SceneObject Classmate() =>
        Hub.AIKids.Where(kid => kid.Get<AiLocomotionKid>()!.IsFree).DefaultIfEmpty(Hub.AIKids[0]).MinBy(kid => Flat(kid.Position))!;

    public static Pilot ThrowsAt(this Pilot pilot, Func<SceneObject> victim) => pilot.Faces(victim, within: 2.6f).Presses(Key.Q);
}
