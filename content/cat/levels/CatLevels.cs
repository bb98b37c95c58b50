/*
 * Describes the levels of the cat's game, one method for each, marked with the name of its
 * template. A method lists its tasks with Do, which puts each task's things into a hidden group,
 * and passes them to Level, which joins the groups, the finale from Finales and both starting
 * points into one scene object with a LevelData. Whatever a level needs beyond that is set on the
 * returned LevelData afterwards. The tutorial and the first level also go through Fenced, which
 * adds a walled path for a lesson.
 */
using Content.Gags;
using Content.Pictures;
using Whiskrun;
using static Content.CatMode.CatItems;

namespace Content.CatMode;

static class CatLevels
{
    /// <summary>
    /// Heights of the surfaces that things are put on, used as the y of a spot. If the furniture
    /// changes height, these have to follow.
    /// </summary>
    const double Table = 0.76,
        Counter = 0.88;

    /// <summary>On the coffee table, clear of her tea things.</summary>
    static readonly Spot besideHerTea = (3.22, 0.42, 19.9);

    /// <summary>
    /// What counts for the smashing task in "Tea time". Vases and pots are not in it.
    /// </summary>
    static readonly ItemsEnums[] china = [ItemsEnums.Plate, ItemsEnums.Mug, ItemsEnums.Glass];
    /// <summary>
    /// Takes in each value of the enum, so a newly added kind of item counts for the tasks that hit
    /// the teacher without a change here.
    /// </summary>
    static readonly ItemsEnums[] anything = Enum.GetValues<ItemsEnums>();

    /// <summary>The tutorial: a ball of wool to practise on, and then the first plate to break.</summary>
    [Template("Tutorial")]
    static SceneObject FirstSteps()
    {
        // The same spot has to go to Level and to Fenced, or the cat would start outside its own
        // fence. The ball lies 3 ahead, beyond the trigger that Fenced puts at 2 + 0.3 = 2.3.
        Spot start = On(14.9, 0, 22.9, 270);
        var level = Level(
            "Tutorial",
            "Just one pea",
            Finales.Plate(),
            start,
            On(8, 0, 21, 90),
            Do(TaskKind.Throw, "Throw the ball of wool", 1, [ItemsEnums.Tutorial], FirstBall.At(start.Ahead(3))),
            Do(
                TaskKind.Throw,
                "Smash one of her plates",
                1,
                [ItemsEnums.Plate],
                Plate.At((12.5, Table, 20.3)),
                Plate.At(On(14, Counter, 24.68, 180)),
                Plate.At(On(15.35, 0.93, 22.6, 270))
            )
        );
        level.cutSceneVideo = CatFilms.Opening;
        return Fenced(level, start, length: 2);
    }

    [Template("Level 1")]
    static SceneObject Mugged()
    {
        // All is measured along one line through the pouffe: the cat starts 1.95 before it, and
        // she stands 3.85 from the cat, so 1.9 behind it. With a length of 1.05 the side walls end
        // at 1.55, short of the pouffe and its mug.
        var start = CatHouse.Pouffe.Ahead(-1.95);
        var level = Level(
            "Level 1",
            "Tea time",
            Finales.Mug(),
            start,
            start.Ahead(3.85),
            Do(
                TaskKind.HitTeacher,
                "Throw something at Dame Vorla",
                1,
                anything,
                Mug.At(CatHouse.Pouffe.Up(0.3)),
                Ball.At((2, 0, 17.4)),
                Mug.At((0.45, 0.84, 20))
            ),
            Do(
                TaskKind.Throw,
                "Smash plates, mugs or glasses",
                3,
                china,
                [.. Kitchenware(), Glass.At(besideHerTea), Plate.At(On(3, 0.5, 21.25, 180))]
            )
        );
        return Fenced(level, start, length: 1.05);
    }

    [Template("Level 2")]
    static SceneObject Birthday()
    {
        // Six balloons for a goal of three, so the cat need not reach the hard ones. Both tasks
        // pass an empty list of items, as neither is about throwing a certain thing.
        var level = Level(
            "Level 2",
            "Party pooper",
            Finales.Birthday(),
            On(2.8, 0, 16.7),
            On(2.8, 0, 17.75, 180),
            Do(TaskKind.ScratchTeacher, "Scratch Dame Vorla", 2, []),
            Do(
                TaskKind.BurstBalloon,
                "Burst her balloons with claws or her hair dryer",
                3,
                [],
                Balloon((1.6, 0, 20.6), 0.7, Palette.Orange),
                Balloon((3.3, 0.5, 21.4), 0.95, Palette.Sun),
                Balloon((7.6, 0, 23.5), 1.75, Palette.Teal),
                Balloon((12, Table, 20.2), 0.8, Palette.Pink),
                Balloon((4.4, 0, 19), 2.5, Palette.Lime),
                Balloon((13, Table, 15.9), 0.8, Palette.SkyBlue),
                Blower.At(besideHerTea)
            )
        );
        // There is no fence in this level, so its lesson is a single volume hung on the cat's
        // starting point. That point is made by Level, which therefore has to run first.
        level.collidersForTutorial = level.playerSpawnPoint.Volume("Before her", default, 1, 1, 1).Hidden();
        level.collidersForTutorial.Add<TutorialBehaviour>();
        return level.Object;
    }

    [Template("Level 3")]
    static SceneObject TopSecret()
    {
        // The route to the top of the fridge, marked with paw prints.
        SceneObject[] way =
        [
            .. new Spot[]
            {
                On(11.9, 0, 23.4, -20),
                On(11.75, 0, 23.9, -20),
                On(11.2, Counter, 24.7, 240),
                On(10.27, 1.7, 23.1, 180),
            }.Select(at => Prop(CatLooks.Track, at.Up(0.012))),
        ];
        // Hinted has to come before the next line, which fetches the HintMark and relies on it
        // being there.
        var summit = On(10.4, 1.8, 22.25).Put(new("Summit")).Hinted(0.1);
        // Three jumps, from 0 to 0.88, to 1.7 and to 1.8. The first goes from way[0] to way[2],
        // because way[1] is only a second print on the floor. Adding or removing a print shifts
        // these indices.
        summit.Get<HintMark>()!.climb =
        [
            new()
            {
                from = way[0],
                to = way[2],
                says = "Jump onto the counter!",
            },
            new()
            {
                from = way[2],
                to = way[3],
                says = "Jump onto the shelf!",
            },
            new()
            {
                from = way[3],
                to = summit,
                says = "Jump onto the fridge!",
            },
        ];
        return Level(
            "Level 3",
            "Top secret",
            Finales.Valentine(),
            On(14.6, 0, 21.6, 290),
            On(3, 0, 18),
            Do(TaskKind.ClimbFridge, "Climb the fridge: counter, shelf, top", 1, [], [.. way, summit]),
            Do(TaskKind.Throw, "Find and throw her secret books: washing, study, attic", 3, [ItemsEnums.Book], Secrets.Books())
        ).Object;
    }

    [Template("Level 4")]
    static SceneObject BadDog()
    {
        var level = Level(
            "Level 4",
            "Bad dog!",
            Finales.Vase(),
            On(2.4, 0, 16.6, 20),
            On(8, 0, 22, 180),
            Do(
                TaskKind.BlameDog,
                "Smash china beside the dog, then hide in a box",
                1,
                [],
                Mug.At(besideHerTea),
                Plate.At(On(3, 0.5, 21.25, 180)),
                Pot.At((6.4, 0, 21.2)),
                Pot.At((1, 0, 19.4))
            ),
            Do(
                TaskKind.Throw,
                "Smash her best vases",
                2,
                [ItemsEnums.Vase],
                Vase.At((0.42, 0.84, 20)),
                Vase.At((6.3, 0.78, 22.4)),
                Vase.At((13, Table, 15.95))
            )
        );
        level.isDogLevel = true;
        level.sideQuestTaskDogPick = new() { sideQuestTaskDescription = "Scratch the dog, then throw it" };
        level.sideQuestTasksDogAnnoy = new() { sideQuestTaskDescription = "Hit the dog with things", needed = 2 };
        // The two balls belong to no task, so they stay out of the groups that Do hides.
        return level.Object.With(Ball.At((2, 0, 17.9)), Ball.At((7.5, 0, 18.6)));
    }

    [Template("Level 5")]
    static SceneObject HighScore()
    {
        // The arcade task gets a bare, hinted object at Arcade.Place, not another machine. The
        // second task offers nine things to throw: five from Kitchenware and four more.
        var level = Level(
            "Level 5",
            "High score",
            Finales.KnockOut(),
            On(7, 0, 22.6, 140),
            On(13.5, 0, 22),
            Do(TaskKind.PlayArcade, "Play the arcade machine in the hall", 1, [], Arcade.Place.Put(new("Machine")).Hinted(1.75)),
            Do(
                TaskKind.HitTeacher,
                "Hit Dame Vorla every time she calms down",
                3,
                anything,
                [.. Kitchenware(), Ball.At((7.5, 0, 18.6)), Ball.At((2, 0, 17.9)), Pot.At((6.4, 0, 21.2)), Mug.At(besideHerTea)]
            )
        );
        return level.Object;
    }

    /// <summary>
    /// Runs anew at each call, so "Tea time" and "High score" don't share one array of scene
    /// objects, which could have only one parent.
    /// </summary>
    static SceneObject[] Kitchenware() =>
        [
            Plate.At((12.5, Table, 20.3)),
            Mug.At((11.45, Table, 20.25)),
            Glass.At((14, Counter, 24.7)),
            Mug.At((15.2, Counter, 24.72)),
            Glass.At((13.1, Table, 15.98)),
        ];

    // -- shorthand for building the levels

    static Tasks Do(TaskKind kind, string says, int times, ItemsEnums[] with, params SceneObject[] things) =>
        new()
        {
            kind = kind,
            taskDescription = says,
            needed = times,
            thrownItemName = [.. with],
            taskRelatedItems = Group(says, default, things).Hidden(),
        };

    /// <summary>
    /// Takes the tasks from Do, which has filled in taskRelatedItems; the ! depends on that. It
    /// returns the LevelData and not the scene object, so that callers can set more fields and then
    /// take its Object.
    /// </summary>
    static Whiskrun.LevelData Level(string name, string title, Reel finale, Spot cat, Spot she, params Tasks[] tasks)
    {
        var level = Group(name, default, [.. tasks.Select(task => task.taskRelatedItems!)]);
        var film = finale.Lit().Build("Finale", takesScreen: true, handsBack: false);
        film.Object.Under(level);
        return level.Add(
            new Whiskrun.LevelData
            {
                title = title,
                finale = film,
                playerSpawnPoint = level.Part("Cat's start", cat.Up(0.02)),
                teacherSpawnPoint = level.Part("Her start", she),
                tasks = [.. tasks],
            }
        );
    }

    /// <summary>A lesson's route: straight ahead between invisible walls, along a trail of paw prints.</summary>
    static SceneObject Fenced(Whiskrun.LevelData level, Spot start, double length)
    {
        // The walls hang under the starting spot, so their z runs along the cat's way. With a
        // length of 2 they are 3 long around z = 1, from -0.5 to 2.5, and enclose both the wall
        // behind the cat and the trigger at the end. The path between them is 0.44 wide.
        var fence = level.collidersForTutorial = level.Object.Part("Fence", start).Hidden();
        fence.Add<Passable>();
        foreach (var side in (double[])[-0.27, 0.27])
            HouseParts.Site.Block(fence, new(side, 0, length / 2, 0.1, 0.3, length + 1));
        HouseParts.Site.Block(fence, new(0, 0, -0.3, 0.6, 0.3, 0.1));
        fence.Volume("End of the way", (0, 0, length + 0.3), 0.6, 1, 0.3).Add<TutorialBehaviour>();
        // Range takes a start and a count, not an end. A length of 2 gives (int)7.14 = 7 prints,
        // numbered 2 to 8, from 0.56 to 2.24, just short of the trigger's middle at 2.3. Odd and
        // even numbers fall 0.07 to either side, like steps.
        var prints = Enumerable.Range(2, (int)(length / 0.28)).Select(i => Prop(CatLooks.Track, (i % 2 * 0.14 - 0.07, 0.012, i * 0.28)));
        level.arrow = Group("Paw prints", start, [.. prints]).Hidden().Under(level.Object);
        return level.Object;
    }
}
