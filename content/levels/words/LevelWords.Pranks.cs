using Content.Gags;
using Gloomhall_5;

namespace Content.Levels;

/// Things to carry, what they are used on, and how she responds.
static partial class LevelWords
{
    /// <summary>An item to carry. It disappears when he uses it, so the level itself has to show it in its new place.</summary>
    public static SceneObject Item(ItemName name, Spot on)
    {
        var item = Copy($"ItemsToSpawn/{name}", on);
        var carried = item.Get<ItemCollection>()!;
        carried.isPlaceableItem = false;
        // Otherwise, nothing else could be used on the target after this item, although it may need a second one.
        carried.isCoveringItem = carried.isPlacerVisibilityBlocker = false;
        // A trap doesn't bite the player who picks it up. He sets it when he puts it down.
        if (carried is TrapPlacement trap)
            trap.CanDamage = false;
        return item;
    }

    /// <summary>An item with its own kind of <see cref="ItemCollection"/>, which takes over all the settings of the usual one.</summary>
    public static SceneObject Item<T>(ItemName name, Spot on, Action<T>? fill = null)
        where T : ItemCollection, new()
    {
        var item = Item(name, on);
        var usual = item.Get<ItemCollection>()!;
        var special = new T();
        foreach (var field in CopyPlan.Of(usual.GetType()).Fields.Where(field => field.DeclaringType!.IsInstanceOfType(special)))
            field.SetValue(special, field.GetValue(usual));
        usual.Destroy();
        item.Add(special);
        fill?.Invoke(special);
        return item;
    }

    /// <summary>A deed that is done by taking this item.</summary>
    public static Deed Taken(SceneObject item)
    {
        var carried = item.Get<ItemCollection>()!;
        var deed = new Deed(item) { Guide = item };
        carried.objectsToEnable = [.. carried.objectsToEnable, deed.Done];
        carried.objectsEnableTime = [.. carried.objectsEnableTime, 0];
        return deed;
    }

    /// <summary>Something on which a prank is played. `says` is its name, and the text that the player reads.</summary>
    /// <param name="size">The size of the box that he has to look at. It must stick out of the furniture.</param>
    public static Target Target(string says, Spot at, Spot size) => Target<LevelBasedItemPlacer>(says, at, size);

    public static Target Target<T>(string says, Spot at, Spot size, Action<T>? fill = null)
        where T : LevelBasedItemPlacer, new()
    {
        // Things on this layer can be looked at, and walked through.
        var target = at.Put(new(says) { Layer = Layers.Number(Constant.LAYER.ITEMS) });
        var inside = new SceneObject("Point");
        var placer = target
            .With(inside)
            .Add(
                new T
                {
                    toolTipTex = says,
                    usesUp = true,
                    objectCollider = target.Add(new BoxCollider { Size = size.At }),
                    placementPoints = [new() { point = inside }],
                }
            );
        fill?.Invoke(placer);
        return new(placer);
    }

    /// <summary>
    /// Calls her away from her day. Add what happens when she arrives: he wins the level, loses it, or she only stays a while.
    /// </summary>
    /// <param name="at">Where she stands on the floor, facing what she looks at when her film begins.</param>
    public static Answer SheComes(Spot at, Enemy_States does) => SheComes<RedirectToMe>(at, does);

    public static Answer SheComes<T>(Spot at, Enemy_States does, Action<T>? fill = null)
        where T : RedirectToMe, new()
    {
        var place = at.Put(Volume(does.ToString(), default, new(0.4f, 1.6f, 0.4f))).Hidden();
        var point = place.Add(
            new T
            {
                waitTimeBeforeAction = 1,
                longestWalk = 13,
                animationOnStartNavigation = Enemy_States.Walk,
                navAgentSpeedToStartNavigation = 1.6f,
                navigationStartCameraAngle = new(8, 200, 0),
                navigationStartCameraPosition = new(0, 1.6f, -2.3f),
                navigationEndCameraAngle = new(7, 205, 0),
                navigationEndCameraPosition = new(0, 1.55f, -2.1f),
                animationOnReachNavigationPoint = does,
                shouldDetectOnStartNavigation = true,
            }
        );
        fill?.Invoke(point);
        return new(point);
    }

    /// <summary>A bear trap that he has set for a prank. It bites like any other, and is then set again.</summary>
    public static SceneObject ArmedTrap(Spot at, bool bitesHim = true, double size = 1)
    {
        var trap = Item(ItemName.BEAR_TRAP, at);
        trap.LocalScale = new((float)size);
        var set = trap.Get<TrapPlacement>()!;
        set.isInteractable = false;
        set.CanDamage = bitesHim;
        set.sparesHim = true;
        set.DameVorlaDetection!.Active = true;
        var spare = trap.Copy().Hidden();
        var armed = Group("Armed trap", default, trap, spare);
        armed.Add(
            new SpareItem
            {
                item = set,
                spare = spare,
                neededUntil = [spare],
                waitsTillSheIsGone = true,
            }
        );
        return armed;
    }

    /// <summary>
    /// Springs the prank on her as soon as she walks into it, even in a chase or before she is called.
    /// Switch it on once the prank is complete.
    /// </summary>
    /// <param name="at">On the floor, where the wire or the trap is.</param>
    /// <param name="gets">The answer whose film begins at once. It also calls her if she doesn't come by herself.</param>
    public static SceneObject WalksInto(Spot at, Spot size, Answer gets)
    {
        var prank = Volume("Set prank", at, size.At);
        prank.Add(new SetPrank { answer = gets.It });
        return prank;
    }

    /// <summary>A deed that is done once all these deeds are done, in any order: <c>AllOf(trap, cat).Then(answer)</c>.</summary>
    public static Deed AllOf(params Deed[] deeds)
    {
        var all = new Deed(new("All of them")) { Parts = deeds };
        // Each deed switches on one of several nested objects, so the innermost one only becomes active when all are done.
        var inside = all.Object;
        foreach (var deed in deeds)
        {
            var gate = new SceneObject($"After {deed.Object.Name}");
            inside.With(gate);
            deed.Then(inside = gate);
        }
        inside.Add(new ManipulateObjectsOnEnable { ObjectsToEnable = [all.Done], timeToEnable = [0] });
        return all;
    }

    // -- endings without calling her

    /// <summary>When switched on, plays the last film wherever she is, and wins the level.</summary>
    public static SceneObject Won(Reel film)
    {
        // He wins by touching this volume. It covers the whole grounds, so that he touches it wherever he watches from.
        var win = Volume("Won", (8, -4, 15), new(80, 16, 80)).Hidden();
        win.Add<LevelWin>();
        return film.On(new LevelFilm { takesScreen = true, onEnd = new(Call.Switch(win, true)) }, "Film").Object;
    }

    public static SceneObject Lost(Reel film, string news = "Prank failed!", string advice = "")
    {
        var lost = new SceneObject("Lost").Hidden();
        lost.Add<LevelFailOnEnable>();
        return film.Stamped(news, advice).On(new LevelFilm { takesScreen = true, onEnd = new(Call.Switch(lost, true)) }, "Film").Object;
    }

    /// <summary>
    /// Plays the film without its camera cuts while the game goes on, for example when the cat bolts or a lid flies open.
    /// Switch the returned object on to start the film.
    /// </summary>
    public static SceneObject Meanwhile(Reel film)
    {
        var played = film.On(new Punchline(), "Meanwhile");
        played.actor = played.Object;
        return played.Object;
    }

    /// <summary>For a film: the boy or the girl, whichever the player has chosen. The returned object holds both.</summary>
    public static SceneObject TheChild(Spot at)
    {
        var child = Group("The child", at, Copy("People/Jory"), Copy("People/Welna"));
        child.Add<ChosenChild>();
        return child.Hidden();
    }
}
