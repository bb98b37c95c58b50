/*
 * Gives the tests short commands for the cat, which chain on a Pilot and wait until each deed has
 * had its effect. Plays starts a game and loads a level through MovesIn, which must write the
 * saved settings before it loads the scene. The deeds build on each other: most walk with Follows,
 * turn with AimsAt and then press a key. A deed that doesn't succeed in time is left to the
 * pilot's waits to report.
 */
using Whiskrun;
using static Whiskrun.InCatGame;

namespace Tests;

/// <summary>Plays the cat with keys and mouse.</summary>
static class Kitten
{
    /// <summary>Starts a fresh game in a level; 0 is a new player's first level.</summary>
    public static Pilot Plays(int level, bool isTaught = true, int seed = 1, Action? saved = null)
    {
        var pilot = Pilot.Starts(() => [], seed);
        // Comes after the fresh start, which could otherwise undo it, and before the level loads
        // and reads it.
        saved?.Invoke();
        MovesIn(level, isTaught);
        pilot.WaitsUntil(() => LevelManager.Instance?.currentLevel != null);
        // A new player's first level opens with a film, so the pilot is handed over at once and
        // the caller decides how long to watch.
        return level == 0 && !isTaught ? pilot : pilot.WaitsUntil(() => Ui.IsPlayed).Waits(1.5f);
    }

    public static void MovesIn(int level, bool isTaught)
    {
        PrefManager.LevelNumber = level;
        PrefManager.IsTutorialLevel = ConstantCat.isGameStarted = level > 0;
        PrefManager.FirstGameLaunch = false;
        // A veteran keeps the lessons that the game itself remembers.
        if (!Veteran.IsPlaying)
            RemembersLessons(level, isTaught);
        SceneNames.GamePlayCat.Load();
    }

    static void RemembersLessons(int level, bool isTaught)
    {
        // These four count as learnt on any level above 0. With level 2 and isTaught false they
        // are true, while the three below are false and will still be taught.
        PrefManager.isSwipeTutorialShown =
            PrefManager.TutorialShown =
            PrefManager.isUITutorialShown =
            PrefManager.isObjectiveTutorialShown =
                isTaught || level > 0;
        PrefManager.isHintTutorialShown = PrefManager.isTeacherThrowTutorial = PrefManager.isScratchTutorialShown = isTaught;
    }

    static float WayTo(SceneObject thing) => Vector3.Distance(Cat.Position, thing.Position);

    /// <summary>
    /// Clear sight means that the ray to the point hits nothing on the Default layer.
    /// </summary>
    static bool Sees(Vector3 point) =>
        Physics.Ray(Cat.Head.Position, point - Cat.Head.Position, Vector3.Distance(point, Cat.Head.Position), Layers.Mask("Default"))
        == null;

    /// <summary>
    /// Gives null if there is no such thing in the world, in spite of the return type; Fetches
    /// waits for that to change.
    /// </summary>
    public static PickableItem Nearest(params ItemsEnums[] kinds) =>
        World.FindAll<PickableItem>().Where(item => kinds.Contains(item.itemName)).MinBy(item => WayTo(item.Object))!;

    /// <summary>
    /// Nearest is asked again after the wait, so it is the thing found then that is fetched.
    /// </summary>
    public static Pilot Fetches(this Pilot pilot, params ItemsEnums[] kinds) =>
        pilot.WaitsUntil(() => Nearest(kinds) != null).Fetches(Nearest(kinds));

    public static Pilot Fetches(this Pilot pilot, PickableItem item)
    {
        // One approach may fail because a film cuts in or something else is offered, so the walk
        // is tried up to five times.
        for (var tries = 0; tries < 5 && !Picker.m_Pick; tries++)
        {
            pilot.WaitsUntil(() => Ui.IsPlayed).Follows(item.Object, () => IsNear() || !Ui.IsPlayed);
            // A thing far back on a table can be seen only from on top of it.
            if (!Sees(item.Position + Vector3.UnitY * (item.parentColliders.WorldBounds.Size.Y + 0.1f)))
                pilot.JumpsAt(item.Position, () => Cat.m_Jumping);
            // Aims at the middle of the colliders, since the position of a thing may lie at its
            // foot or edge.
            pilot.AimsAt(() => item.parentColliders.WorldBounds.Center).Waits(0.1f);
            if (Picker.Offered == item)
                pilot.Presses(item.isAbility ? Key.V : Key.E).Waits(0.3f);
        }
        return pilot.WaitsUntil(() => Picker.pickedItem == item, 3);

        // Looks at a point one metre above the thing, so that the edge of a table doesn't count as
        // being in the way.
        bool IsNear() => WayTo(item.Object) < 1.3f && Sees(item.Position with { Y = item.Position.Y + 1 });
    }

    public static Pilot Throws(this Pilot pilot) => pilot.WaitsUntil(() => Ui.IsPlayed).Presses(Key.Q).WaitsUntil(() => !Picker.m_Pick, 1);

    public static Pilot Smashes(this Pilot pilot)
    {
        // Kept before the throw, because the hand is empty afterwards and the wait below needs the
        // thing.
        var item = Picker.pickedItem!;
        // Tries twelve directions, 30 degrees apart, and takes the one with the longest free way.
        // No hit within nine metres counts as 9.
        var ahead = Enumerable
            .Range(0, 12)
            .Select(hour => Vector3.Transform(Vector3.UnitZ, Turn.Yaw(hour * 30)))
            .MaxBy(way => Physics.SphereSweep(Cat.Head.Position, 0.15f, way, 9, Layers.Mask("Default"))?.Distance ?? 9);
        return pilot
            .WaitsUntil(() => Ui.IsPlayed)
            .AimsAt(() => Cat.Head.Position + ahead - Vector3.UnitY * 0.5f)
            .Throws()
            .WaitsUntil(() => item.broken || item.IsDestroyed, 4)
            .Waits(0.2f);
    }

    /// <summary>
    /// The or belongs to the pattern, so play must be on in either state.
    /// </summary>
    public static Pilot WaitsTillSheIsCalm(this Pilot pilot) =>
        pilot.WaitsUntil(() => Teacher.TeacherState is TeacherState.Walk or TeacherState.performTask && Ui.IsPlayed, 30);

    public static Pilot PeltsHer(this Pilot pilot) =>
        pilot
            .Follows(Hub.teacher, () => WayTo(Hub.teacher) < 1.9f && Sees(Teacher.Position + Vector3.UnitY * 0.4f))
            .AimsAt(() => Teacher.chest.Position)
            .Throws()
            .WaitsUntil(() => Teacher.isHitByObjectByPlayer || Teacher.hitByAbility, 2);

    public static Pilot Scratches(this Pilot pilot, SceneObject thing) =>
        pilot
            .Follows(thing, () => ((thing.Position - Cat.Position) with { Y = 0 }).Length() < 0.85f)
            .AimsAt(() => thing.Position + Vector3.UnitY * 0.2f)
            .Presses(Key.F)
            .Waits(0.1f);

    public static Pilot SlipsIntoABox(this Pilot pilot)
    {
        // Walks to the spot where the cat comes out, since the box itself may be closed to
        // walking.
        var exit = World.FindAll<HidingSpot>().MinBy(spot => WayTo(spot.Object))!.spawnPoint;
        return pilot.Follows(exit, () => Hub.hiding.hideButton!.IsRunning).Presses("Hide").WaitsUntil(() => IsHiding, 1);
    }

    public static Pilot UsesPlace(this Pilot pilot, string says) => pilot.GoesToPlace(says).Presses(says);

    public static Pilot GoesToPlace(this Pilot pilot, string says)
    {
        pilot.WaitsUntil(() => Zone() != null && Ui.IsPlayed);
        // Fixed once found, so that the cat doesn't turn to another place with the same words on
        // the way.
        var zone = Zone()!;
        pilot.Follows(zone.Object, () => Ui.buttons.placeText.Text == says && Ui.buttons.placeButton.Active);
        return pilot.AimsAt(() => zone.Position + Vector3.UnitY * 0.8f);

        TouchZone? Zone() => World.FindAll<TouchZone>().Where(zone => zone.says == says).MinBy(zone => WayTo(zone.Object));
    }

    /// <summary>Watches the last joke, then closes the costume page to get to the coins.
    /// If the script is being filmed, the film ends with the joke.</summary>
    public static Pilot Collects(this Pilot pilot)
    {
        pilot.WaitsUntil(() => ThisLevel.allTasksCompleted);
        var finale = ThisLevel.finale;
        // Stops half a second before the end: a finale of 6 seconds is watched for 5.5, in 9
        // frames.
        pilot.WaitsUntil(() => finale.IsPlaying).Watches(finale.seconds - 0.5f, frames: (int)(finale.seconds * 1.5f)).EndsFilm();
        // Either button shows that the costume page is up; before that, Escape would not close it.
        pilot.WaitsUntil(() => Hand.Find("Continue") != null || Hand.Find("Claim") != null, 20);
        return pilot.Presses(Key.Escape).Sees("Coins").Waits(1.5f);
    }
}
