/*
 * Sets up a level about finding a key upstairs, opening the sweets room and grabbing a box of
 * chocolates, and stages the film that follows. Build chains the parts: the key belongs to the
 * locked room, the opened room allows the tap, and the tap starts the film. NotOneLeft receives
 * the box and the padlocks from Build because it hides them halfway through. Its cues are timed
 * against each other, so moving one may mean moving its neighbours too.
 */
using Content.Gags;
using Content.HouseParts;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.Searching;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He steals the chocolates from her locked room full of sweets, and can't stop at one.</summary>
static class HerSweets
{
    /// <summary>
    /// Spots given as bare coordinates measure height from the ground floor, so those in this room
    /// have to add the storey themselves.
    /// </summary>
    const double Upstairs = Plan.StoreyHeight;

    static readonly Spot chocolates = "sweetsroom/chocolates",
        feast = On(14.75, Upstairs, 11.35, 255),
        // She stands below floor level here, so that both faces fit into the shot. The floor is out of shot.
        forlorn = On(14.6, Upstairs - 0.4, 10.35, 295);

    /// <summary>
    /// The order matters: NotOneLeft fetches these by number to put the right bare shelf in each
    /// place. The names serve twice, as "sweetsroom/" spots to place things on and as "SweetsRoom/"
    /// objects to hide.
    /// </summary>
    static readonly (string Name, double Width)[] shelves = [("SweetsShelf", 1.7), ("LongShelf", 2.2), ("LowShelf", 1)];

    /// <summary>The sweets that end up stuck to her, and where. Her face stays clear, and lollies hold her bun in place.</summary>
    static readonly (Action<MeshBuilder> Shape, Bone On, double Right, double Up, double Ahead, double Roll)[] stuck =
    [
        (SweetsArt.Lolly, Bone.Head, -0.17, 0.5, 0.02, 52),
        (SweetsArt.Praline, Bone.Chest, -0.1, 0.02, 0.145, 0),
        (SweetsArt.Lolly, Bone.Head, 0.17, 0.5, 0.02, -52),
        (SweetsArt.Lolly, Bone.Head, 0.02, 0.62, -0.03, -4),
        (SweetsArt.Praline, Bone.Chest, 0.1, -0.1, 0.14, 0),
        (SweetsArt.Lolly, Bone.Head, -0.11, 0.6, -0.02, 26),
        (SweetsArt.Toffee, Bone.LeftShoulder, -0.04, 0.075, 0.02, 70),
        (SweetsArt.Lolly, Bone.Head, 0.12, 0.6, -0.02, -28),
    ];

    [Template("Levels/Ep2Lvl2Sweets")]
    static SceneObject Build()
    {
        var key = Item(GOLDENKEY, "bedroom/bed");
        var opened = LockedRoom(
            Door.SweetsRoom,
            PlacesOf(key, "bedroom/bed", On("dressingroom/makeuptable").Aside(-0.25), On("landing/console").Ahead(0.04))
        );
        // Wherever she is, she hears the door of the sweets room opening.
        opened.Then(1, new SceneObject("Who is there").With(new DialoguePlayer { dialogueToPlay = Line("vorla_ask") }));

        var box = Prop(SweetsArt.BigBox, chocolates.Floor.Up(0.74).Facing(285));
        // It lies where the chocolates were. The player doesn't have to tap it, since the end of
        // the film calls its PointerDown.
        var last = new SceneObject("The last one") { LocalPosition = chocolates.At }.Add<CoffeeDrink>();
        var padlocks = Padlocks();
        var film = NotOneLeft(box, padlocks)
            .On(new LevelFilm { takesScreen = true, onEnd = new(Call.To(last, l => l.PointerDown())) }, "Film");
        // The tap waits for the opened room, and what it sets off is the film's own object. That
        // is why the film has to be built first.
        var grabbed = Tap<Interactable>("Grab the chocolates", chocolates).Then(film.Object).After(opened);

        return Level(
            "Ep2Lvl2Sweets",
            playerAt: Start.WestGarden,
            herDay: [Does(HappyToWatchTv).For(80), CallingOnCellPhone],
            comesLookingAfter: 150,
            glimpse: chocolates.Facing(260).Up(0.2).Around(0.6),
            locks: [Locked(Door.Front, doorKeyColor.RED), Locked(Closet.DressingRoom, doorKeyColor.GREEN)],
            steps:
            [
                new("Find the room key upstairs", "the landing, her bedroom or the dressing room", key)
                {
                    // The step is tied to the opened door and not just to the key, so holding the
                    // key without using it doesn't settle it.
                    Until = opened,
                    IsInManyRooms = true,
                    Hint = HintManager.Where,
                },
                new("Open the sweets room", "the landing, the last door behind the stairs", opened),
                new("Grab the chocolates", "the sweets room, on the table", grabbed) { KnowsPlace = true },
            ],
            parts: [Without("Chocolates")]
        );
    }

    /// <summary>These padlocks are only for show. She hangs a few on the shelves, in different places each time.</summary>
    static SceneObject Padlocks()
    {
        // Three shelves at two heights, -0.35 and 0.1, make six padlocks, all hidden at first. The
        // limits 2 and 5 given to DoorLocks have to fit this number, so check them when a shelf is
        // added or removed.
        SceneObject[] all =
        [
            .. shelves.SelectMany(shelf =>
                new[] { -0.35, 0.1 }.Select(up => Prop(SweetsArt.Padlock, On($"sweetsroom/{shelf.Name}").Shifted(0, up, 0.14)).Hidden())
            ),
        ];
        // The group lets the film clear away all padlocks with one Hide, whichever of them happen
        // to be showing.
        var padlocks = Group("Padlocks", default, all);
        padlocks.Add(
            new DoorLocks
            {
                doorLocks = [.. all],
                minlockedDoor = 2,
                maxlockedDoor = 5,
            }
        );
        return padlocks;
    }

    /// <summary>
    /// One chocolate leads to another. She comes back to bare shelves. When she pokes his bulging cheeks,
    /// all her sweets come flying back at her.
    /// Before she can shout, he pops his last lolly into her mouth.
    /// </summary>
    static Reel NotOneLeft(SceneObject box, SceneObject padlocks)
    {
        var child = TheChild(feast);
        var mouth = BoneOf(child, Bone.Head);
        var cheeks = OfTheChild(SweetsArt.JorysCheeks, SweetsArt.WelnasCheeks);
        // This has the same spot, height and facing as the full box in Build. The film swaps the
        // two at 1 second, and any difference would show as a jump.
        var empty = Prop(SweetsArt.EmptyBox, chocolates.Floor.Up(0.74).Facing(285)).Hidden();
        // Hidden and shown as one. At 2.5 it appears in the same cue that hides the padlocks and
        // the full shelves, so the room is stripped at a stroke.
        var bare = Group(
                "Bare shelves",
                default,
                Prop(SweetsArt.BareShelf, Shelf(0)),
                Prop(SweetsArt.BareLongShelf, Shelf(1)),
                Prop(SweetsArt.BareLowShelf, Shelf(2)),
                Prop(SweetsArt.Litter, On(14.2, Upstairs, 10.8))
            )
            .Hidden();
        // Sweets set off 0.07 seconds apart, from 0.3 to 2.33. The first ten come out of the box,
        // the last of them at 0.93, just before the box is swapped for the empty one at 1. The
        // others leave the shelf from scattered places: i = 10 gives 0.3 across and 0.4 up, i = 11
        // gives -0.5 and 0.7. The query is lazy and makes its props when the film's list spreads
        // it, so going through it again would make thirty more.
        var stream = Enumerable
            .Range(0, 30)
            .Select(i =>
                Swallowed(
                    0.3 + i * 0.07,
                    i < 10 ? chocolates : On("sweetsroom/sweetsshelf").Shifted(i * 7 % 15 * 0.1 - 0.7, i % 4 * 0.3 - 0.2, 0.2),
                    i < 10 ? SweetsArt.Praline
                        : i % 2 == 0 ? SweetsArt.Toffee
                        : SweetsArt.Lolly
                )
            );
        // One prop for each entry of stuck, in the same order, since Lands pairs them by index.
        // They share one starting point, so they seem to come from a single mouth.
        SceneObject[] spat = [.. stuck.Select(sweet => Prop(sweet.Shape, On(14.72, Upstairs + 0.9, 11.05), 1.15).Hidden())];
        // The lolly goes into his left hand at 6.95. At 7.65 it vanishes in the very cue that
        // gives her full cheeks, and that swap is what puts it in her mouth.
        SceneObject lastLolly = Prop(SweetsArt.Lolly, size: 1.5).Hidden(),
            herCheeks = Prop(SweetsArt.VorlasCheeks).Hidden();
        // Cues act on her unless By(child) hands them to him. His cheeks go on at 1 and swell
        // further at 5.4, just before the first sweet flies out at 5.42. They must be gone by 6.3,
        // when he laughs.
        return Film(
            8.4,
            [
                At(
                    0,
                    Stands(On(10.6, Upstairs, 11.2, 90)),
                    Hide("SweetsRoom/Lollies"),
                    Show(child),
                    Plays("sweets_gobbles").By(child),
                    Wide(box).By(child).From(25, above: 14),
                    Hear("eat")
                ),
                .. stream,
                At(1, Hide(box), Show(empty), Hangs(cheeks, mouth), Pops(cheeks, 1.12, 1.4), Hear("eat")),
                At(1, Medium().By(child).From(14, above: 6).Room(1.5)),
                At(2.5, [Show(bare), Hide(padlocks), .. shelves.Select(shelf => Hide($"SweetsRoom/{shelf.Name}"))]),
                At(2.5, Hide(empty, "SweetsRoom/Table"), Plays("sweets_full").By(child)),
                At(2.5, Stands(forlorn), Plays("sweets_hungry"), Medium(mouth).From(-10, above: 6), Says("vorla_yum")),
                At(3.2, Plays("sweets_robbed"), Bang("sting_seen", 2), Says("vorla_scream")),
                // She notices how fat his cheeks have grown.
                At(4.3, Plays("sweets_pokes"), LooksAt(mouth), Says("vorla_hm"), Medium(mouth).From(-4, above: 2).Room(0.95)),
                At(4.75, Reaches(Bone.RightHand, mouth, 0.2, (-0.27, 0.07, 0.08)), Wobbles(cheeks, 0.12, 0.6, 8)),
                At(5, Hear("squeak_toy")),
                At(5.3, LetsGo(Bone.RightHand), LooksAway(), Turns(345, 0.12), Turns(190, 0.12).By(child)),
                At(5.4, Plays("sweets_spits").By(child), Grows(cheeks, 0.35, 0.5), Bang("whoopee", 5), Hear("spray")),
                At(5.45, Plays("sweets_blown"), Says("vorla_disgust"), Hear("whoosh_big")),
                .. stuck.Select((sweet, i) => Lands(spat[i], sweet, i)),
                At(
                    6.3,
                    Turns(285, 0.2),
                    Plays("sweets_studded"),
                    Hear("glue"),
                    CloseUp(mouth).From(4, above: 4),
                    Splashed("F79AC8", 0.34, Stained.Clothes)
                ),
                At(6.3, Hide(cheeks), Turns(265, 0.2).By(child), Plays("child_laugh").By(child), HearChild("giggle")),
                // She takes a deep breath to shout at him, but he still has one lolly left.
                At(6.95, Plays("sweets_shouts"), LooksAt(mouth), Says("vorla_anger")),
                At(6.95, Plays("sweets_offers").By(child), Hangs(lastLolly, BoneOf(child, Bone.LeftHand), (0, 0.14, 0.05))),
                At(6.95, Slides(On(14.72, Upstairs, 10.92), 0.3).By(child)),
                At(7, Reaches(Bone.LeftHand, Bone.Head, 0.35, (0.02, -0.06, 0.3)).By(child)),
                At(7.65, Hide(lastLolly), Hangs(herCheeks, Bone.Head), Pops(herCheeks, 1.05, 0.2), Bang("balloon_pop", 3)),
                At(7.65, LetsGo(Bone.LeftHand, 0.2).By(child), Plays("child_laugh").By(child), HearChild("giggle")),
                At(7.65, LooksAtCamera(), Plays("sweets_stuffed"), Wobbles(herCheeks, 0.12, 0.8), CloseUp(mouth).From(4, above: 3)),
            ]
        );

        // The bare shelves are modelled from the floor up, so the spot drops to the floor and then
        // moves 0.2 back from the front.
        static Spot Shelf(int shelf) => On($"sweetsroom/{shelves[shelf].Name}").Floor.Ahead(-0.2);

        // A sweet flies out of his mouth, and stays stuck to her.
        static Cue Lands(
            SceneObject stays,
            (Action<MeshBuilder> Shape, Bone On, double Right, double Up, double Ahead, double Roll) sweet,
            int i
        ) =>
            At(
                5.42 + i * 0.035,
                FliesOnto(stays, sweet.On, 0.2, arc: 0.15, spin: 500, above: sweet.Up),
                Hangs(stays, sweet.On, (sweet.Right, sweet.Up, sweet.Ahead), roll: sweet.Roll).After(0.25)
            );

        // Hiding the sweet after 0.5 matches the length of its flight, so it disappears on
        // reaching his mouth. Change both numbers together, or it hovers at his face or vanishes
        // in the air.
        Cue Swallowed(double at, Spot from, Action<MeshBuilder> shape)
        {
            var sweet = Prop(shape, from).Hidden();
            return At(at, FliesOnto(sweet, mouth, 0.5, arc: 0.4, spin: 300, above: 0.05), Hide(sweet).After(0.5));
        }
    }
}
