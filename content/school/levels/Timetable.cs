using badStundent;
using Content.Gags;
using static badStundent.Enemy_States;
using static Content.School.Items;
using static Content.School.Places;
using Lying = (Content.School.Item Item, Content.Gags.Spot At);

namespace Content.School;

/// <summary>The first day and the eleven levels: who is where, what can be found, and what has to be done.</summary>
static class Timetable
{
    /// <summary>How many degrees the player looks down at first, so that the crosshair is level with the classmates.</summary>
    public const float LooksDown = 11;

    /// <summary>A part of the school, with its people and the opening shot of its levels.</summary>
    /// <param name="Kids">The name of the `GameManager` method that brings in the classmates.</param>
    /// <param name="Duties">The places where the teacher stops. She begins at the first.</param>
    sealed record Setting(string Kids, Spot Player, (Spot At, badStundent.Enemy_States Task)[] Duties, Video Opening);

    /// <summary>
    /// `Times` is how often it must be done. `Needs` is the item that the hint points to; null
    /// means that the task gets no hint of its own. Records compare by value, and `Build` relies on
    /// that when it looks for the food fight.
    /// </summary>
    sealed record Todo(string Says, TaskKind Kind, int Times = 1, Item? Needs = null);

    /// <param name="Confiscated">The item in the caretaker's cupboard.</param>
    sealed record Level(
        string Title,
        Setting Setting,
        Todo[] Todos,
        Lying[] Things,
        Item Confiscated,
        Spot? Player = null,
        Spot? Teacher = null
    );

    // csharpier-ignore
    static readonly Setting
        classroom = new(nameof(badStundent.GameManager.SpawnGenericKids), On(-3.9, 0, 5.1, West),
            [(On(-11.2, 0, 5.2, West), Task3), (On(-10.2, 0, 3.4, East), Task2), (On(-10, 0, 5.8, East), Task1), (On(-7.7, 0, 8.5, South), Task4)],
            Dolly.Opening(new(-3, 2.6f, 3), new(-6, 1.7f, 5), new(-11, 1.1f, 5.8f))),
        hallway = new(nameof(badStundent.GameManager.SpawnNonCafeKids), On(3.5, 0, -0.3, West),
            [(On(-10.5, 0, 0, East), Task1), (On(1.4, 0, 0.6, North), Task5), (On(-10, 0, 5.8, East), Task4), (On(9.6, 0, -0.3, West), Task7)],
            Dolly.Opening(new(6, 2.4f, -0.6f), new(1.5f, 1.4f, -0.4f), new(-6, 0.8f, 0.3f))),
        cafeteria = new(nameof(badStundent.GameManager.SpawnCafeKids), On(3.9, 0, -4, 205),
            [(On(-4.1, 0, -4.4, West), Task6), (On(-2.2, 0, -3, South), Task2), (On(-2.6, 0, -7.2, East), Task1), (On(1.4, 0, 0.6, North), Task5)],
            Dolly.Opening(new(-3.6f, 2.7f, -2.8f), new(-1.4f, 1.7f, -4.6f), new(3.5f, 0.7f, -7.6f))),
        playground = new(nameof(badStundent.GameManager.SpawnPlayAreaKids), On(15.6, 0, 0.2, East),
            [(On(17.4, 0, 5.6, South), Task1), (On(13.4, 0, 3.4, East), Task2), (On(25.4, 0, 2, West), Task7), (On(13.4, 0, -4.8, West), Task6)],
            Dolly.Opening(new(27, 4.5f, -6.5f), new(24, 2.4f, -2.5f), new(15, 1.2f, 2))),
        library = new(nameof(badStundent.GameManager.SpawnLibraryKids), On(3.5, 0, 3.9, North),
            [(On(7.2, 0, 4.4, West), Task4), (On(-1, 0, 6, West), Task3), (On(2.3, 0, 8.5, South), Task2), (On(1.4, 0, 0.6, North), Task5)],
            Dolly.Opening(new(-0.8f, 2.6f, 2.6f), new(1.6f, 1.6f, 4), new(6, 0.6f, 8)));

    // Places where things can be found.
    static Spot Desk(int number) => Desks[number].Up(DeskHeight);

    /// <summary>
    /// Here and in the helpers like it, `along` is measured from the table's own spot, so 0 is its
    /// middle and things on one table need different values: "Hallway rules" uses -0.8, 0 and 0.8
    /// for three things.
    /// </summary>
    static Spot Art(float along) => ArtTable.Shifted(along, DeskHeight, 0.1);

    /// <summary>
    /// The number picks an entry of `Tables`, so it must exist there; the levels use 0 to 2.
    /// </summary>
    static Spot Lunch(int table) => Tables[table].Up(DeskHeight);

    /// <summary>
    /// Two things share this in some levels, at -0.4 and 0.4 or 0.5, which keeps them apart.
    /// </summary>
    static Spot Sideboard(float along) => Cutlery.Shifted(along, DeskHeight, 0.05);

    static Spot Picnic(float along) => PicnicTable.Shifted(along, DeskHeight, 0.05);

    /// <summary>
    /// Counts through `ReadingTables`, not `Tables`: the same number means another table than in
    /// `Lunch`.
    /// </summary>
    static Spot Reading(int table) => ReadingTables[table].Up(DeskHeight);

    /// <summary>
    /// Measured from the librarian's spot and with a height of its own, 0.75, so a change of
    /// `DeskHeight` does not move these things.
    /// </summary>
    static Spot Lending(float along) => Librarian.Shifted(along, 0.75, 0.1);

    // csharpier-ignore
    static readonly Todo
        microwave = new("Put a spoon in the microwave", TaskKind.Microwave, Needs: Spoon),
        ketchup = new("Hit a classmate with ketchup", TaskKind.Ketchup, Needs: Sauce),
        vending = new("Rig the vending machine", TaskKind.Vending, Needs: Tool),
        puddle = new("Make someone slip on water", TaskKind.Puddle, Needs: Water),
        slide = new("Soap the slide", TaskKind.Slide, Needs: Suds),
        horse = new("Glue the rocking horse", TaskKind.Horse, Needs: Paste),
        sandpit = new("Blow up the sandpit", TaskKind.Sandpit, Needs: Banger),
        confetti = new("Overfill the confetti launcher", TaskKind.Confetti, Needs: Snippets),
        plunger = new("Hit a classmate with a plunger", TaskKind.Plunger, Needs: Sucker),
        stink = new("Hit a kid with the fart bomb", TaskKind.FartBomb, Needs: SmallKey),
        foodFight = new("Hit the bully: food fight!", TaskKind.FoodFight);

    static Todo HitHer(int times) => new("Throw things at Dame Vorla", TaskKind.HitTeacher, times);

    static Todo HitKids(int times) => new("Throw things at classmates", TaskKind.HitKid, times);

    // csharpier-ignore
    static readonly Level[] levels =
    [
        new("Lunch in class", classroom, [new("Throw the burger", TaskKind.Throw, Needs: FirstBurger)], [(FirstBurger, Desk(4))], Textbook, Player: On(-4.1, 0, 5.05, West),
            Teacher: On(-10.9, 0, 5.2, East)),
        new("Hot lunch", cafeteria, [microwave, ketchup],
            [(Spoon, Sideboard(-0.4f)), (Sauce, Lunch(2)), (CreamCake, Lunch(0)), (FireBurger, Lunch(1)), (Balloon, Sideboard(0.5f)), (Dish, Art(0))], FlatIron),
        new("Break time", playground, [slide, horse], [(Suds, Picnic(-0.5f)), (Paste, Picnic(0.5f)), (Peel, Bench.Shifted(1.2, 0, 0.4)), (Bin, On(13, 0, 1.9))], Paint,
            Teacher: On(16.8, 0, 0.2, East)),
        new("Food fight!", cafeteria, [HitHer(1), foodFight], [(Burger, On(2.5, DeskHeight, -4.85, 45)), (Dish, Lunch(0)), (Burger, Lunch(1)), (Textbook, Sideboard(0))], Water,
            Player: On(4, 0, -4.05, West), Teacher: On(0.9, 0, -3.45, West)),
        new("Shaken, not stirred", cafeteria, [vending, puddle], [(Water, Lunch(2)), (Water, Sideboard(0)), (Sums, Lunch(0)), (Bin, On(-2, 0, -2.2))], Tool),
        new("Big bangs", playground, [sandpit, confetti], [(Snippets, Picnic(-0.4f)), (Paint, Picnic(0.5f)), (Globe, Bench.Shifted(1.2, 0, 0.4)), (CreamCake, Art(0)), (FireBurger, Lunch(1))], Banger),
        new("Silence, please", library, [plunger, stink, HitKids(2)], [(Sucker, Lending(0)), (Textbook, Reading(0)), (Globe, Reading(1)), (Sponge, Lending(-0.6f))], SmallKey),
        new("Seconds, anyone?", cafeteria, [ketchup, vending, microwave], [(Sauce, Lunch(0)), (Tool, Art(0)), (Peel, Lunch(1)), (PencilBox, Lunch(2)), (CreamCake, Sideboard(0))], Spoon),
        new("Hallway rules", hallway, [new("Scratch classmates", TaskKind.ScratchKid, 3), new("Smash her two vases", TaskKind.Throw, 2, Urn), HitHer(2)],
            [(Urn, TrophyShelf.Shifted(-0.6, CounterHeight, 0)), (Urn, NatureShelf.Shifted(0.6, CounterHeight, 0)), (Sponge, Desk(0)), (PaperBall, Desk(6)), (SetSquare, Art(-0.8f)), (Cube, Art(0)), (PencilBox, Art(0.8f)), (Bin, On(2.4, 0, -1.35))], FlatIron),
        new("Sports day", playground, [horse, sandpit, slide], [(Banger, Art(0)), (Suds, Sideboard(0)), (Balloon, Picnic(0.5f)), (Peel, Picnic(-0.5f))], Paste),
        new("Overdue", library, [stink, new("Scratch Dame Vorla", TaskKind.ScratchTeacher, 2), puddle], [(SmallKey, Art(0)), (Water, Reading(0)), (Sums, Reading(1)), (Sucker, Lending(0))], FireBurger),
        new("Last day of term", cafeteria, [HitKids(3), HitHer(2), foodFight], [(Burger, Lunch(2)), (Paint, Lunch(0)), (Sucker, Lunch(1)), (Peel, Sideboard(-0.4f)), (Sponge, Sideboard(0.4f))], CreamCake),
    ];

    /// <summary>
    /// The number is the row's index from 0, so moving a row changes its path and also which levels
    /// get the arrow. The cast is needed because value tuples do not convert along with their
    /// parts: without it the lambda would count as a function that returns a `SceneObject`, and the
    /// sequence would not fit the return type.
    /// </summary>
    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> All() =>
        levels.Select((level, number) => (SchoolDay.PathOf(number), (Func<object?>)(() => Build(level, number))));

    /// <summary>
    /// Puts everything under one root and returns it. The order matters in two places: the things
    /// must lie there before an arrow can be set above one, and the player's start must exist
    /// before it is tilted.
    /// </summary>
    static SceneObject Build(Level level, int number)
    {
        var root = new SceneObject($"Level{number}");
        var setting = level.Setting;
        var round = root.Part("Her round");
        // Each duty becomes a stop of nine seconds, in the order of the table. The first one is
        // also where she starts, unless the level says otherwise.
        foreach (var (at, task) in setting.Duties)
            round.Duty(at, task, seconds: 9);
        // `ToList` is needed for more than the index: `Select` is lazy, and laying a thing down
        // happens inside it, so without the list nothing would be laid here. The first entry is
        // the one that gets the arrow in levels 0 and 1, so the burger and the spoon must stay
        // first in their rows.
        var things = level.Things.Select(lying => lying.Item.At(root, lying.At)).ToList();
        Devices.Cupboard(root, level.Confiscated);

        // A level's own start points win over those of its setting. In "Food fight!" she starts at
        // x 0.9 and not at the cafeteria's first duty, x -4.1, though her round stays the same.
        var data = root.Add(
            new badStundent.LevelData
            {
                title = level.Title,
                tip = TipFor(level),
                playerSpawnPoint = root.Part("Player's start", level.Player ?? setting.Player),
                teacherSpawnPoint = root.Part("Her start", level.Teacher ?? setting.Duties[0].At),
                teacherRound = round,
                spawnKids = setting.Kids,
                cutSceneVideo = setting.Opening,
                tasks = [.. level.Todos.Select(TaskOf)],
            }
        );
        // Added to the angles, not set, so that the direction from the spot is kept and only the
        // tilt changes.
        data.playerSpawnPoint.LocalAngles += new Vector3(LooksDown, 0, 0);
        // Only levels set in the classroom or the hallway get these two pairs of doors, at x -3.8
        // and 3.8.
        if (setting == classroom || setting == hallway)
            foreach (var x in (float[])[-3.8f, 3.8f])
                Devices.LockedDoors(root, On(x, 0, -1.75));
        if (level.Todos.Contains(foodFight))
        {
            data.bully = Bully.Build(root);
            data.waterPuddleParent = Spills(root);
        }

        // In the first two levels, an arrow points at the thing that the lesson is about.
        if (number == 0)
            data.arrow = ArrowOver(things[0], root);
        else if (number == 1)
            data.objectsForTutorial = ArrowOver(things[0], root).Hidden();
        return root;
    }

    static string? TipFor(Level level) =>
        level.Todos.Any(todo => todo.Needs == level.Confiscated)
            ? $"Psst! The {level.Confiscated.Says.ToLowerInvariant()} is in the green cupboard in the hallway."
            : null;

    static Tasks TaskOf(Todo todo)
    {
        var task = new Tasks { taskDescription = todo.Says };
        // `IsOn` and `Needed` hand back references into the task, so these lines write to the flag
        // and the counter that belong to the kind. "Scratch classmates" turns on its flag and sets
        // its counter to 3.
        todo.Kind.IsOn(task) = true;
        todo.Kind.Needed(task) = todo.Times;
        // Without an item the hint fields keep their defaults; otherwise `item` is the value that
        // is not null.
        if (todo.Needs is not { } item)
            return task;

        // The hint gets both the item's kind and its name; the name goes into a list of one.
        task.shouldUseCustomizedHint = true;
        task.hintPickableType = item.Kind;
        task.thrownItemName = [item.Name];
        return task;
    }

    static SceneObject ArrowOver(PickableItemNew item, SceneObject level)
    {
        var arrow = Effects.Arrow(120).Under(level);
        // Reads the item's position once, so the item must be in its place by now. The arrow hangs
        // under the level and not under the item, 0.3 above it.
        arrow.Position = item.Position + Vector3.UnitY * 0.3f;
        return arrow;
    }

    static SceneObject Spills(SceneObject level)
    {
        // The hidden parent is made first because the places become its children, and it is also
        // what `Build` stores as `waterPuddleParent`. There are five places for a count of four;
        // keep at least as many places as puddles if each is to have its own.
        var spills = level.Part("Spills").Hidden();
        return spills.With(
            new WaterPuddleFoodFight
            {
                noOfWaterPuddle = 4,
                waterPuddle = [Template("School/Puddle")],
                waterPuddlePoint =
                [
                    .. new Spot[] { On(-2.4, 0, -4.4), On(0.4, 0, -6.8), On(4, 0, -8.6), On(-2.8, 0, -7.8), On(1, 0, -3.6) }.Select(at =>
                        spills.Part("Place", at)
                    ),
                ],
            }
        );
    }
}
