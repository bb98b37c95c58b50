using badStundent;
using static badStundent.Enemy_States;
using static Content.School.Items;
using static Content.School.Places;
using Lying = (Content.School.Item Item, Content.School.Spot At);

namespace Content.School;

/// <summary>The first day and the eleven levels: who is where, what lies about, and what is to be done.</summary>
static class Timetable
{
    /// <summary>Degrees, so that the crosshair begins at the height of a classmate.</summary>
    public const float LooksDown = 11;

    /// <summary>A part of the school as a level uses it.</summary>
    /// <param name="Kids">The hub's operation that brings its classmates.</param>
    /// <param name="Duties">Where the teacher stops; she begins at the first.</param>
    sealed record Setting(string Kids, Spot Player, (Spot At, badStundent.Enemy_States Task)[] Duties, Video Opening);

    sealed record Todo(string Says, TaskKind Kind, int Times = 1, Item? Needs = null);

    /// <param name="Confiscated">Lies in the caretaker's cupboard.</param>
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
        classroom = new(nameof(badStundent.GameManager.SpawnGenericKids), new(-3.9f, 5.1f, West),
            [(new(-11.2f, 5.2f, West), Task3), (new(-10.2f, 3.4f, East), Task2), (new(-10, 5.8f, East), Task1), (new(-7.7f, 8.5f, South), Task4)],
            Dolly.Opening(new(-3, 2.6f, 3), new(-6, 1.7f, 5), new(-11, 1.1f, 5.8f))),
        hallway = new(nameof(badStundent.GameManager.SpawnNonCafeKids), new(3.5f, -0.3f, West),
            [(new(-10.5f, 0, East), Task1), (new(1.4f, 0.6f, North), Task5), (new(-10, 5.8f, East), Task4), (new(9.6f, -0.3f, West), Task7)],
            Dolly.Opening(new(6, 2.4f, -0.6f), new(1.5f, 1.4f, -0.4f), new(-6, 0.8f, 0.3f))),
        cafeteria = new(nameof(badStundent.GameManager.SpawnCafeKids), new(3.9f, -4, 205),
            [(new(-4.1f, -4.4f, West), Task6), (new(-2.2f, -3, South), Task2), (new(-2.6f, -7.2f, East), Task1), (new(1.4f, 0.6f, North), Task5)],
            Dolly.Opening(new(-3.6f, 2.7f, -2.8f), new(-1.4f, 1.7f, -4.6f), new(3.5f, 0.7f, -7.6f))),
        playground = new(nameof(badStundent.GameManager.SpawnPlayAreaKids), new(15.6f, 0.2f, East),
            [(new(17.4f, 5.6f, South), Task1), (new(13.4f, 3.4f, East), Task2), (new(25.4f, 2, West), Task7), (new(13.4f, -4.8f, West), Task6)],
            Dolly.Opening(new(27, 4.5f, -6.5f), new(24, 2.4f, -2.5f), new(15, 1.2f, 2))),
        library = new(nameof(badStundent.GameManager.SpawnLibraryKids), new(3.5f, 3.9f, North),
            [(new(7.2f, 4.4f, West), Task4), (new(-1, 6, West), Task3), (new(2.3f, 8.5f, South), Task2), (new(1.4f, 0.6f, North), Task5)],
            Dolly.Opening(new(-0.8f, 2.6f, 2.6f), new(1.6f, 1.6f, 4), new(6, 0.6f, 8)));

    // Where things can lie.
    static Spot Desk(int number) => Desks[number] with { Y = DeskHeight };

    static Spot Art(float along) => ArtTable.Beside(along, 0.1f, up: DeskHeight);

    static Spot Lunch(int table) => Tables[table] with { Y = DeskHeight };

    static Spot Sideboard(float along) => Cutlery.Beside(along, 0.05f, up: DeskHeight);

    static Spot Picnic(float along) => PicnicTable.Beside(along, 0.05f, up: DeskHeight);

    static Spot Reading(int table) => ReadingTables[table] with { Y = DeskHeight };

    static Spot Lending(float along) => Librarian.Beside(along, 0.1f, up: 0.75f);

    // csharpier-ignore
    static readonly Todo
        microwave = new("Put a spoon in the microwave", TaskKind.Microwave, Needs: Spoon),
        ketchup = new("Hit a classmate with ketchup", TaskKind.Ketchup, Needs: Sauce),
        vending = new("Rig the vending machine", TaskKind.Vending, Needs: Tool),
        puddle = new("Throw water for a slip", TaskKind.Puddle, Needs: Water),
        slide = new("Soap the slide", TaskKind.Slide, Needs: Suds),
        horse = new("Glue the rocking horse", TaskKind.Horse, Needs: Paste),
        sandpit = new("Blow up the sandpit", TaskKind.Sandpit, Needs: Banger),
        confetti = new("Overfill the confetti launcher", TaskKind.Confetti, Needs: Snippets),
        plunger = new("Hit a classmate with a plunger", TaskKind.Plunger, Needs: Sucker),
        stink = new("Hit a kid with the chest's bomb", TaskKind.FartBomb, Needs: SmallKey),
        foodFight = new("Hit the bully: food fight!", TaskKind.FoodFight);

    static Todo HitHer(int times) => new("Throw things at Dame Vorla", TaskKind.HitTeacher, times);

    static Todo HitKids(int times) => new("Throw things at classmates", TaskKind.HitKid, times);

    // csharpier-ignore
    static readonly Level[] levels =
    [
        new("Lunch in class", classroom, [new("Throw the burger", TaskKind.Throw, Needs: FirstBurger)], [(FirstBurger, Desk(4))], Textbook, Player: new(-4.1f, 5.05f, West),
            Teacher: new(-10.9f, 5.2f, East)),
        new("Hot lunch", cafeteria, [microwave, ketchup],
            [(Spoon, Sideboard(-0.4f)), (Sauce, Lunch(2)), (CreamCake, Lunch(0)), (FireBurger, Lunch(1)), (Balloon, Sideboard(0.5f)), (Dish, Art(0))], FlatIron),
        new("Break time", playground, [slide, horse], [(Suds, Picnic(-0.5f)), (Paste, Picnic(0.5f)), (Peel, Bench.Beside(1.2f, 0.4f)), (Bin, new(13, 1.9f))], Paint,
            Teacher: new(16.8f, 0.2f, East)),
        new("Food fight!", cafeteria, [HitHer(1), foodFight], [(Burger, Lunch(2) with { Z = -4.85f }), (Dish, Lunch(0)), (Burger, Lunch(1)), (Textbook, Sideboard(0))], Water,
            Player: new(4, -4.05f, West), Teacher: new(0.9f, -3.45f, West)),
        new("Shaken, not stirred", cafeteria, [vending, puddle], [(Water, Lunch(2)), (Water, Sideboard(0)), (Sums, Lunch(0)), (Bin, new(-2, -2.2f))], Tool),
        new("Big bangs", playground, [sandpit, confetti], [(Snippets, Picnic(-0.4f)), (Paint, Picnic(0.5f)), (Globe, Bench.Beside(1.2f, 0.4f)), (CreamCake, Art(0)), (FireBurger, Lunch(1))], Banger),
        new("Silence, please", library, [plunger, stink, HitKids(2)], [(Sucker, Lending(0)), (Textbook, Reading(0)), (Globe, Reading(1)), (Sponge, Lending(-0.6f))], SmallKey),
        new("Seconds, anyone?", cafeteria, [ketchup, vending, microwave], [(Sauce, Lunch(0)), (Tool, Art(0)), (Peel, Lunch(1)), (PencilBox, Lunch(2)), (CreamCake, Sideboard(0))], Spoon),
        new("Hallway rules", hallway, [new("Scratch classmates", TaskKind.ScratchKid, 3), new("Smash her two vases", TaskKind.Throw, 2, Urn), HitHer(2)],
            [(Urn, TrophyShelf.Beside(-0.6f, 0, up: CounterHeight)), (Urn, NatureShelf.Beside(0.6f, 0, up: CounterHeight)), (Sponge, Desk(0)), (PaperBall, Desk(6)), (SetSquare, Art(-0.8f)), (Cube, Art(0)), (PencilBox, Art(0.8f)), (Bin, new(2.4f, -1.35f))], FlatIron),
        new("Sports day", playground, [horse, sandpit, slide], [(Banger, Art(0)), (Suds, Sideboard(0)), (Balloon, Picnic(0.5f)), (Peel, Picnic(-0.5f))], Paste),
        new("Overdue", library, [stink, new("Scratch Dame Vorla", TaskKind.ScratchTeacher, 2), puddle], [(SmallKey, Art(0)), (Water, Reading(0)), (Sums, Reading(1)), (Sucker, Lending(0))], FireBurger),
        new("Last day of term", cafeteria, [HitKids(3), HitHer(2), foodFight], [(Burger, Lunch(2)), (Paint, Lunch(0)), (Sucker, Lunch(1)), (Peel, Sideboard(-0.4f)), (Sponge, Sideboard(0.4f))], CreamCake),
    ];

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> All() =>
        levels.Select((level, number) => (SchoolDay.PathOf(number), (Func<object?>)(() => Build(level, number))));

    static SceneObject Build(Level level, int number)
    {
        var root = new SceneObject($"Level{number}");
        var setting = level.Setting;
        var round = root.Part("Her round");
        foreach (var (at, task) in setting.Duties)
            round.Duty(at, task, seconds: 9);
        var things = level.Things.Select(lying => lying.Item.At(root, lying.At)).ToList();
        Devices.Cupboard(root, level.Confiscated);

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
        data.playerSpawnPoint.LocalAngles += new Vector3(LooksDown, 0, 0);
        if (setting == classroom || setting == hallway)
            foreach (var x in (float[])[-3.8f, 3.8f])
                Devices.LockedDoors(root, new(x, -1.75f));
        if (level.Todos.Contains(foodFight))
        {
            data.bully = Classmates.Bully(root);
            data.waterPuddleParent = Spills(root);
        }

        // The two first levels point at what their lesson is about.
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
        todo.Kind.IsOn(task) = true;
        todo.Kind.Needed(task) = todo.Times;
        if (todo.Needs is not { } item)
            return task;

        task.shouldUseCustomizedHint = true;
        task.hintPickableType = item.Kind;
        task.thrownItemName = [item.Name];
        return task;
    }

    static SceneObject ArrowOver(PickableItemNew item, SceneObject level)
    {
        var arrow = Effects.Marker("Arrow", SchoolPictures.Arrow, 120).Under(level);
        arrow.Position = item.Position + Vector3.UnitY * 0.3f;
        return arrow;
    }

    static SceneObject Spills(SceneObject level)
    {
        var spills = level.Part("Spills").Hidden();
        return spills.With(
            new WaterPuddleFoodFight
            {
                noOfWaterPuddle = 4,
                waterPuddle = [Words.Template("Puddle")],
                waterPuddlePoint =
                [
                    .. new Spot[] { new(-2.4f, -4.4f), new(0.4f, -6.8f), new(4, -8.6f), new(-2.8f, -7.8f), new(1, -3.6f) }.Select(at =>
                        spills.Part("Place", at)
                    ),
                ],
            }
        );
    }
}
