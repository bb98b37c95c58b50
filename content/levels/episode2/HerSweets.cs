using Content.Gags;
using Content.HouseParts;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.Searching;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>A room full of sweets, a key that lies somewhere upstairs, and a child who can't stop at one.</summary>
static class HerSweets
{
    const double Upstairs = Plan.StoreyHeight;

    static readonly Spot chocolates = "sweetsroom/chocolates",
        feast = On(14.75, Upstairs, 11.35, 255),
        forlorn = On(14.6, Upstairs, 10.35, 295);

    static readonly (string Name, double Width)[] shelves = [("SweetsShelf", 1.7), ("LongShelf", 2.2), ("LowShelf", 1)];

    [Template("Levels/Ep2Lvl2Sweets")]
    static SceneObject Build()
    {
        var key = Item(GOLDENKEY, "bedroom/bed");
        var opened = LockedRoom(
            Door.SweetsRoom,
            PlacesOf(key, "bedroom/bed", On("dressingroom/makeuptable").Aside(-0.25), On("landing/console").Ahead(0.04))
        );
        // She has ears for that door, wherever she is.
        opened.Then(1, new SceneObject("Who is there").Add(new DialoguePlayer { dialogueToPlay = Line("vorla_ask") }).Object);

        var box = Prop(SweetsArt.BigBox, chocolates.Floor.Up(0.74).Facing(285));
        var last = new SceneObject("The last one") { LocalPosition = chocolates.At }.Add<CoffeeDrink>();
        var padlocks = Padlocks();
        var film = NotOneLeft(box, padlocks)
            .On(new LevelFilm { takesScreen = true, onEnd = new(Call.To(last, l => l.PointerDown())) }, "Film");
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
                new("Find the room key upstairs", "her bedroom, the dressing room or the landing", key)
                {
                    Until = opened,
                    Hint = "On her bed, her make-up table, or beside the clock",
                },
                new("Open the sweets room", "the landing, the last door behind the stairs", opened),
                new("Grab the chocolates", "the sweets room, on the table", grabbed),
            ],
            parts: [Without("Chocolates")]
        );
    }

    /// <summary>They are only for show: she hangs a few on the shelves, now here and now there.</summary>
    static SceneObject Padlocks()
    {
        SceneObject[] all =
        [
            .. shelves.SelectMany(shelf =>
                new[] { -0.35, 0.1 }.Select(up => Prop(SweetsArt.Padlock, On($"sweetsroom/{shelf.Name}").Shifted(0, up, 0.14)).Hidden())
            ),
        ];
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

    /// <summary>One chocolate leads to another. She comes to bare shelves; then he burps, and there is one sweet left.</summary>
    static Reel NotOneLeft(SceneObject box, SceneObject padlocks)
    {
        var child = TheChild(feast);
        var mouth = BoneOf(child, Bone.Head);
        var cheeks = OfTheChild(SweetsArt.JorysCheeks, SweetsArt.WelnasCheeks);
        var belly = OfTheChild(SweetsArt.JorysBelly, SweetsArt.WelnasBelly);
        SceneObject bonbon = Prop(SweetsArt.Bonbon).Hidden(),
            bow = Prop(SweetsArt.Bow).Hidden();
        var empty = Prop(SweetsArt.EmptyBox, chocolates.Floor.Up(0.74).Facing(285)).Hidden();
        var bare = Group(
                "Bare shelves",
                default,
                Prop(SweetsArt.BareShelf, Shelf(0)),
                Prop(SweetsArt.BareLongShelf, Shelf(1)),
                Prop(SweetsArt.BareLowShelf, Shelf(2)),
                Prop(SweetsArt.Litter, On(14.2, Upstairs, 10.8))
            )
            .Hidden();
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
                At(
                    1,
                    Hide(box),
                    Show(empty),
                    Hangs(cheeks, mouth),
                    Pops(cheeks, 1, 1),
                    Hear("eat"),
                    Wide(On("sweetsroom/sweetsshelf").Around(0.7)).By(child).From(20, above: 16)
                ),
                At(1.2, Hangs(belly, BoneOf(child, Bone.Spine)), Pops(belly, 1, 1.4), Hear("slide_whistle")),
                At(2.6, [Show(bare), Hide(padlocks), .. shelves.Select(shelf => Hide($"SweetsRoom/{shelf.Name}"))]),
                At(
                    2.6,
                    Plays("sweets_full").By(child),
                    Medium(belly).By(child).From(10, above: 4),
                    Wobbles(child, 0.1, 1),
                    Hear("whoopee")
                ),
                At(3.6, Stands(forlorn), Plays("sweets_hungry"), Medium(belly, mouth).From(-10, above: 6), Says("vorla_yum")),
                At(4.4, Plays("sweets_robbed"), Bang("sting_seen"), Says("vorla_scream")),
                At(5.1, Wobbles(belly, 0.25, 0.5, 9), Hear("boil"), Wide(belly, mouth).From(-10, above: 10).Room(0.92)),
                At(5.6, Turns(200, 0.1).By(child), Plays("sweets_open").By(child), Grows(cheeks, 0.6, 0.15), Hear("whoopee"), Shake(5)),
                At(5.6, Plays("sweets_blown"), Says("vorla_disgust"), Hear("whoosh_big")),
                .. Enumerable.Range(0, 16).Select(Blown),
                At(6.15, Hangs(bonbon, Bone.Hips), Hangs(bow, Bone.Head, (0, 0.62, 0)), Plays("sweets_wrapped"), Bang("poof", 3)),
                At(6.15, Wobbles(bonbon, 0.25, 0.7), Wobbles(bow, 0.4, 0.9)),
                At(7, Hide(empty, "SweetsRoom/Table")),
                At(7, Medium(bonbon, mouth).From(-16, above: 4), Plays("sweets_hungers").By(child), Hear("slip"), Says("vorla_gasp")),
                At(7.9, Wobbles(Actor, 0.1, 0.7, 9), Hear("boing_small"), HearChild("giggle")),
            ]
        );

        static Spot Shelf(int shelf) => On($"sweetsroom/{shelves[shelf].Name}").Floor.Ahead(-0.2);

        // Off the floor and all over her.
        static Cue Blown(int i) =>
            Prop(i % 2 == 0 ? SweetsArt.LastWrapper : SweetsArt.Toffee, forlorn.Shifted(i % 5 * 0.25 - 0.2, 0.1, i % 4 * 0.2 + 0.3), 1.5)
                .Hidden()
                is var paper
                ? At(
                    5.6 + i * 0.015,
                    FliesOnto(paper, Bone.Chest, 0.35, arc: 0.5, spin: 500, above: i % 6 * 0.12 - 0.4),
                    Hide(paper).After(0.55)
                )
                : new();

        Cue Swallowed(double at, Spot from, Action<MeshBuilder> shape) =>
            Prop(shape, from).Hidden() is var sweet
                ? At(at, FliesOnto(sweet, mouth, 0.5, arc: 0.4, spin: 300, above: 0.05), Hide(sweet).After(0.5))
                : new();
    }
}
