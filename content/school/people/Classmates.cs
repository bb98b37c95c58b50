/*
 * Defines the stops where classmates spend their day and builds the groups of children that can be
 * loaded as templates. Each room method creates way points under a given parent, and each template
 * method names the rooms and how many children begin there. Group does the common work: it creates
 * a room's stops, spreads the children over those on the ground and has Classmate.Build make each
 * child with all the stops of his room. NonCafe then changes some of its finished children, so it
 * depends on the order in which Group adds them.
 */
using Content.Gags;
using static badStundent.Enemy_States;
using WayPoints = System.Collections.Generic.List<badStundent.WayPoint>;

namespace Content.School;

/// <summary>Where the classmates spend their day, and the groups in which a level adds them.</summary>
static class Classmates
{
    // -- where they spend their day; kid.txt says what each task is

    public static WayPoints InClassroom(SceneObject parent) =>
        [
            // Nobody sits at the middle desk, because anyone there would hide the burger that lies on it in the first level.
            .. Places.Desks.Where((_, i) => i != 4).Select((desk, i) => parent.Stop(Places.ChairOf(desk), i % 3 == 0 ? Task15 : Task1, 14)),
            parent.Stop(Places.Blackboard.Shifted(0.9, 0, 0.5).Turned(180), Task4),
            parent.Stop(On(-7.6, 0, 2.7, 30), Task13),
            .. parent.Chat(On(-3.6, 0, 4.2, 60)),
        ];

    /// <summary>
    /// Stops without a number of seconds get the 8 that Stop uses by default.
    /// </summary>
    static WayPoints InHallway(SceneObject parent) =>
        [
            parent.Stop(On(-7.5, 0, 0.85), Task7),
            parent.Stop(On(6.5, 0, 0.85), Task7),
            parent.Stop(On(-1, 0, -0.85, 180), Task7),
            parent.Stop(On(6.2, 0, -1.42), Task3),
            .. parent.Chat(On(-6, 0, -0.4, 80)),
            .. parent.Chat(On(8.5, 0, 0.3, 100)),
        ];

    /// <summary>
    /// Leaves out every fourth stool, counted across all the tables together: 0, 1 and 2 are taken,
    /// 3 stays free, 4 is taken again. Each seat gets a meal with its own tray.
    /// </summary>
    static WayPoints InCafeteria(SceneObject parent) =>
        [
            .. Places.Tables.SelectMany(Places.StoolsOf).Where((_, i) => i % 4 != 3).Select(stool => parent.Meal(stool)),
            .. parent.Chat(On(4.1, 0, -8.3, 10)),
            .. parent.Chat(On(0.4, 0, -6.3, 100)),
            parent.Stop(On(4.2, 0, -6.1, 120), Task14),
        ];

    static WayPoints InLibrary(SceneObject parent) =>
        [
            .. Places.ReadingTables.SelectMany(Places.StoolsOf).Select(stool => parent.Stop(stool, Task3, 14)),
            parent.Stop(On(-1, 0, 4.6, 100), Task6),
            parent.Stop(On(6.9, 0, 5.6, 250), Task6),
            parent.Stop(On(1.4, 0, 3.4, 20), Task14),
            parent.Stop(On(4.4, 0, 4.6, 200), Task6),
        ];

    /// <summary>
    /// The two stops on the slide are raised. Group never lets a child begin there, and
    /// Classmate.Build keeps them out of the places to run to, but he can still visit them during
    /// his day. They last only 1 or 2 seconds, while the others take 8 or more.
    /// </summary>
    public static WayPoints InPlayground(SceneObject parent) =>
        [
            parent.Stop(Places.Sandpit.Shifted(-0.7, 0, 0.3).Turned(110), Task9, 12),
            parent.Stop(Places.Sandpit.Shifted(0.7, 0, -0.4).Turned(300), Task9, 12),
            parent.Stop(Places.Slide.Shifted(0, Places.SlideHeight, 0), Task12, 2),
            parent.Stop(Places.Slide.Shifted(0.05, Places.SlideHeight, 0.05), Task12, 1),
            parent.Stop(Places.Horse, Task10, 10),
            parent.Stop(Places.Duck, Task10, 12),
            parent.Stop(Places.Hopscotch, Task11),
            parent.Stop(Places.Bench, Task3),
            parent.Stop(On(19.4, 0, 0.4, 230), Task18),
            parent.Stop(On(20.2, 0, -2.2, 300), Task13),
            .. parent.Chat(On(18.4, 0, 2.2, 20)),
            .. parent.Chat(On(21.6, 0, 0.8, 140)),
        ];

    /// <summary>
    /// Makes a part named after the task and puts the way point on it. The spot also gives the
    /// direction in which the child faces there.
    /// </summary>
    public static badStundent.WayPoint Stop(
        this SceneObject parent,
        Spot at,
        badStundent.Enemy_States task = Movement,
        float seconds = 8
    ) => parent.Part(task.ToString(), at).Add(new badStundent.WayPoint { animationOnReach = task, TaskTime = seconds });

    /// <summary>Two positions at which classmates face each other for a chat.</summary>
    static WayPoints Chat(this SceneObject parent, Spot between) =>
        [parent.Stop(between.Ahead(-0.42), Task5, 12), parent.Stop(between.Ahead(0.42).Turned(180), Task17, 12)];

    /// <summary>
    /// A stop for eating that owns a hidden tray, at desk height and 0.42 in front of the stool.
    /// The way point keeps the tray, so whoever sits there can find the right one.
    /// </summary>
    static badStundent.WayPoint Meal(this SceneObject parent, Spot stool)
    {
        var place = parent.Stop(stool, Task2, 14);
        place.foodTray = Tray(place.Object, new(0, Places.DeskHeight, 0.42f));
        return place;
    }

    /// <summary>
    /// Lays the foods in a row, 0.11 apart, alternating between back and front: the first at
    /// (-0.11, -0.03), the second at (0, 0.03), the third at (0.11, -0.03). They all start hidden,
    /// as does the tray, so showing the tray alone shows no food.
    /// </summary>
    public static SceneObject Tray(SceneObject parent, Vector3 at)
    {
        var tray = parent.Thing(Looks.Tray, at).Hidden();
        return tray.With(
            new FoodTrayRandomizer
            {
                foodItems =
                [
                    .. Messes.Foods.Select(
                        (food, i) => tray.Thing(food, new((i - 1) * 0.11f, 0.02f, i % 2 * 0.06f - 0.03f), size: 0.6f).Hidden()
                    ),
                ],
            }
        );
    }

    // -- groups of classmates

    [Template("School/GenericKids")]
    static SceneObject Generic() => Group("GenericKids", (InClassroom, 8));

    /// <summary>How many seconds a classmate stays at his desk: longer than a lesson, so that nobody gets up by himself.</summary>
    const float KeepsHisSeat = 3600;

    /// <summary>The class of the mini game. They keep to their desks, and out of the line of fire.</summary>
    [Template("School/SeatedKids")]
    static SceneObject Seated() =>
        Group(
            "SeatedKids",
            (
                parent =>
                    [
                        .. Places
                            .Desks.Where((_, i) => i % 3 != 1)
                            .Select((desk, i) => parent.Stop(Places.ChairOf(desk), i % 3 == 0 ? Task15 : Task1, KeepsHisSeat)),
                    ],
                5
            )
        );

    [Template("School/NonCafeKids")]
    static SceneObject NonCafe()
    {
        // Five children start in the classroom and four in the hallway. Index 5 below is therefore
        // meant to be the first child of the hallway, and the last two are from there as well.
        // Changing these numbers changes who quarrels and who tugs.
        var group = Group("NonCafeKids", (InClassroom, 5), (InHallway, 4));
        Quarrelsome(group.AllInChildren<KidHitReaction>()[5]);
        TugOfWar(group, On(-1.6, 0, 0.2, Places.East), group.AllInChildren<AiLocomotionKid>()[^2..]);
        return group;
    }

    [Template("School/CafeKids")]
    static SceneObject Cafe() => Group("CafeKids", (InCafeteria, 7), (InHallway, 2));

    [Template("School/PlayAreaKids")]
    static SceneObject PlayArea() => Group("PlayAreaKids", (InPlayground, 6), (InCafeteria, 1), (InHallway, 2));

    [Template("School/LibraryKids")]
    static SceneObject Library() => Group("LibraryKids", (InLibrary, 5), (InCafeteria, 1), (InPlayground, 3));

    /// <summary>
    /// Each group starts again from the first pupil and takes one for each child, so nobody appears
    /// twice within a group. The counts together must not exceed Pupils.Class, because an empty
    /// queue throws; the largest groups here have nine children.
    /// </summary>
    static SceneObject Group(string name, params (Func<SceneObject, WayPoints> Room, int Kids)[] rooms)
    {
        var group = new SceneObject(name);
        var pupils = new Queue<Pupil>(Pupils.Class);
        foreach (var (room, count) in rooms)
        {
            var places = room(group.Part("Places"));
            // Only stops on the ground can be a start. A room with children needs at least one, or
            // the index below fails.
            var starts = places.FindAll(place => place.Position.Y == 0);
            for (var i = 0; i < count; i++)
            {
                // Spreads the children evenly over the starts by integer division. The hallway has
                // 8 stops, so 4 children begin at 0, 2, 4 and 6, and 2 children at 0 and 4. With
                // more children than starts, some indices repeat and two children would begin in
                // the same place.
                var start = starts[i * starts.Count / count].Object;
                // Takes the start's position and direction, but passes on the full list of places,
                // raised ones included.
                Classmate.Build(group, pupils.Dequeue(), On(start.Position.X, 0, start.Position.Z, start.Angles.Y), places);
            }
        }
        return group;
    }

    /// <summary>
    /// Lets this classmate pick quarrels. The field called boxCollider receives the comic effect of
    /// a blow, which hangs in front of his chest.
    /// </summary>
    static void Quarrelsome(KidHitReaction kid) =>
        kid.Object.Add(new AiInteraction { kid = kid, boxCollider = kid.Object.Comic(Gags.Trace.Pow, new(0, 0.9f, 0.4f), size: 0.5f) });

    /// <summary>Makes two classmates tug at one bag from the start, until one of them is hit.</summary>
    static void TugOfWar(SceneObject group, Spot between, List<AiLocomotionKid> two)
    {
        foreach (var (i, kid) in two.Index())
        {
            // Both begin from the same point; the second is turned by 180 degrees before each
            // steps back by 0.42. They end up face to face, 0.84 apart.
            var at = between.Ahead(0).Turned(i * 180).Ahead(-0.42);
            kid.Object.MoveTo(at.At, Turn.Yaw(at.Yaw));
            kid.isBagPackKid = true;
            // With his mind switched off he doesn't walk away to his stops, and the syncer holds
            // him in the tugging state instead.
            kid.Enabled = false;
            kid.Object.Add(new BagPackKidSyncer { state = "Task16" });
        }
        // There is one bag for the two of them, so only the first child gets it, 0.42 in front of
        // him and thus halfway between them.
        two[0].Reaction.inHandBag = two[0]
            .NormalModel.Thing(HouseParts.Clothes.Satchel("Tugged bag", Pictures.Palette.Tomato).Mesh, new(0, 0.45f, 0.42f))
            .Hidden();
        // The manager on the group knows both reactions, so what happens to one child can end the
        // game for the other.
        group.Add(new BagPackKidsManager { bagPackKids = [.. two.Select(kid => kid.Reaction)] });
    }
}
