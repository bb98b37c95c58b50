using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He steals the pictures of the children she bullied, which she keeps in one of four cupboards upstairs.</summary>
static partial class FosterPictures
{
    /// <param name="Junk">What he finds in this cupboard if the pictures that he is after are in another.</param>
    sealed record Hoard(string Room, Spot At, ItemName Junk);

    static readonly Hoard[] hoards =
    [
        new("landing", On(6.1, 3.2, 13.2, 90), SAUCE_PAN),
        new("foster room", On(3.55, 3.2, 9.17), DRESS),
        new("guest room", On(11.4, 3.2, 19.1), DRUM),
        new("dressing room", On(13.2, 3.2, 12.5), FROZEN_SNAKE),
    ];

    static readonly Spot clue = On(9.9, 4.55, 23.4, 270),
        sill = On(4.2, 4.1, 25.3);

    [Template("Levels/Ep1Lvl6Tutorial")]
    static SceneObject Guided() =>
        Build("Ep1Lvl6Tutorial", hoards[1..], Teach.CupboardAndStar(hoards[0].At.Shifted(0, 1, 0.6).At, star: new(7.4f, 3.6f, 10.4f)));

    [Template("Levels/Ep1Lvl6Pictures")]
    static SceneObject Free() => Build("Ep1Lvl6Pictures", hoards);

    /// <param name="possible">The cupboards that can hold the pictures.</param>
    static SceneObject Build(string name, Hoard[] possible, params SceneObject[] lessons)
    {
        Deed found = new(new("Found")),
            taken = new(new("Taken"));
        var gate = ReachTheGate().After(taken);
        var cupboards = hoards.ToDictionary(hoard => hoard, Cupboard);
        var cases = possible.Select(hoard => TheyAreIn(hoard, cupboards[hoard], found, taken, gate)).ToArray();
        taken.ThenHolds(InHand(RIGHT_PHOTO));

        var level = Level(
            name,
            playerAt: Start.Drive,
            // She stays downstairs for a long time, because a new player has lessons to finish upstairs.
            herDay: [Does(SitAndUseLaptop1).For(100), Does(HappyToWatchTv).For(60), Does(CallingOnCellPhone).For(30)],
            comesLookingAfter: 200,
            glimpse: hoards[0].At.Shifted(0, 0.8, 0.4).Around(0.55),
            steps:
            [
                new("Search the cupboards upstairs", string.Join(" or ", possible.Select(hoard => "the " + hoard.Room)), found)
                {
                    Hint = HintManager.Where,
                    IsInManyRooms = true,
                },
                new("Take the pictures", "the cupboard you opened", taken) { KnowsPlace = true },
                new("Carry them to the gate", "the front garden", gate) { KnowsPlace = true },
            ],
            parts:
            [
                .. cupboards.Values.Select(cupboard => cupboard.Opened.Object),
                Pictured(hoards[0].At.Shifted(0, 0.7, 0.4), "One of four"),
                .. lessons,
            ]
        );
        level.With(cases).Add(new RandomGameObject { ObjetsToShuffle = cases });
        Reel.Gather(level);
        return level;
    }

    sealed record Searched(Deed<Chokey> Opened, SceneObject Junk);

    static Searched Cupboard(Hoard hoard)
    {
        var leaf = Prop(Leaf, (0.36, 0.12, 0.43));
        var junk = Prop(hoard.Junk, (0, 0.45, 0.24), hoard.Junk == DRUM ? 0.7 : 1);

        var body = Prop(Carcass, hoard.At).With(leaf, junk);
        body.Add(new BoxCollider { Center = new(0, 0.65f, 0.2f), Size = new(0.78f, 1.3f, 0.4f) });
        var opened = Tap<Chokey>("Open the cupboard", hoard.At.Shifted(0, 1, 0.45), near: 1.1);
        opened.Object.Name = $"Cupboard in the {hoard.Room}";
        opened.It.door = leaf;
        opened.It.chokeySound = body.Add(new AudioSource { Clip = Line("closet_open") });
        opened.Then(Effect(Trace.Dust, hoard.At.Shifted(0, 0.9, 0.4), 0.35));
        return new(opened, junk);
    }

    /// <summary>
    /// One way the level can go: the pictures that he is after are in this cupboard, the clue points to it, and she finds it empty.
    /// </summary>
    static SceneObject TheyAreIn(Hoard hoard, Searched cupboard, Deed found, Deed taken, Deed gate)
    {
        var pile = Prop(Photos, hoard.At.Shifted(0, 0.46, 0.26), 0.55);
        var takes = Tap<ToolCollection>("Take the pictures", hoard.At.Shifted(0, 0.65, 0.45), tool => tool.mObject = pile, near: 1.5);
        takes.Then(taken.Done);
        // The button waits a moment; otherwise the press that opens the door would take the pictures before he has seen them.
        var inside = Group("The pictures", default, pile, takes.Object.Hidden()).Hidden();
        inside.Add<CollectAbleObjects>();
        inside.Add(new EnableObjectAfterDelay { ObjectsToEnable = [found.Done, takes], timeToEnable = [0, 0.5f] });
        cupboard.Opened.It.pics = inside;

        var end = Won(TheGetaway(hoard));
        gate.Then(end);
        var here = cupboard.Opened.Object.Position;
        var whole = Group($"In the {hoard.Room}", default, Clue(hoard), end, Leads(found), Leads(taken)).Hidden();
        whole.Add(
            new EnableDisableInvoke
            {
                onEnable = new(Call.Set(cupboard.Opened.It, chokey => chokey.targetChokey, true), Call.Switch(cupboard.Junk, false)),
            }
        );
        return whole;

        // The footsteps lead to the cupboard that has the pictures.
        SceneObject Leads(Deed deed) => new SceneObject("Way") { LocalPosition = here }.With(new Fetches { Thing = deed.Guide });
    }

    /// <summary>A child's drawing of a question mark. A close look shows him in which room to find the pictures that he is after.</summary>
    static SceneObject Clue(Hoard hoard)
    {
        var right = Prop(rooms[Array.IndexOf(hoards, hoard)]).Hidden();
        var wrong = Prop(Riddle);
        var picture = Group("Telling picture", clue, right, wrong);
        picture.Layer = Layers.Number(Constant.LAYER.INTERACTABLE);
        picture.Add(
            new LevelBasePictureCapture
            {
                rightPicture = right,
                wrongPicture = wrong,
                objectCollider = picture.Add(new BoxCollider { Size = new(0.75f, 0.6f, 0.1f) }),
            }
        );
        return picture;
    }

    /// <summary>
    /// He is already outdoors with the pictures. She looks for them, and out jumps a cap on a spring:
    /// the one that the children in the pictures had to wear.
    /// </summary>
    static Reel TheGetaway(Hoard hoard)
    {
        SceneObject child = TheChild(On(8, 0, 38.7)),
            photos = Prop(Photos, default, 0.7).Hidden(),
            note = Prop(Note, hoard.At.Shifted(0, 1.02, 0.09)).Hidden(),
            spring = Prop(Spring, hoard.At.Shifted(0, 0.46, 0.3)).Tipped(38).Hidden(),
            cap = Prop(StockProps.DuncesCap, hoard.At.Shifted(0, 0.46, 0.3), 0.6).Hidden(),
            hers = Prop(OneOfHer, size: 0.82).Hidden();
        // She stands on the side away from the cupboard's open door.
        var before = hoard.At.Shifted(-0.8, 0, 0.5).Facing(hoard.At.Shifted(0.5, 0, 1.6));
        return Film(
            8.6,
            At(0, Show(new SceneObject("He is on stage").Hidden().Add<HidePlayer>().Object, child), Stands(before), Hear("gate")),
            At(0, Event(nameof(DoorManual.OpenDoorManually)).By(Door.Gate.InHouse()), Hangs(photos, child, (0, 0.42, 0.22))),
            At(0, Reaches(Bone.RightHand, photos, 0, (0.52, 0.2, 0.05)), Reaches(Bone.LeftHand, photos, 0, (-0.52, 0.2, 0.05))).By(child),
            At(0, Walks(On(8, 0, 40), 0.8, "pictures_run")).By(child),
            At(0, Insert(On(8, 0.8, 39.2).Around(0.9)).From(14, above: 6)),
            At(0.9, Plays("pictures_cheer").By(child), Medium(photos).From(0, above: 4).By(child), Hear("kid_laugh")),
            At(2, Show(note, cap), Plays("pictures_gone"), Medium(note, cap).From(-35, above: 6), Says("vorla_gasp")),
            At(2.5, Wobbles(cap, 0.15, 0.5, 8)),
            At(3, Pops(spring), Hear("spring"), Grows(cap, 1, 0.3), FliesOnto(cap, Bone.Head, 0.55, arc: 0.7, above: 0.3)),
            At(
                3.55,
                Hangs(cap, Bone.Head, (0, 0.27, -0.03), pitch: -8),
                Wobbles(cap, 0.25, 0.7),
                Hear("bonk"),
                Shake(4),
                Wobbles(spring, 0.3, 1.4)
            ),
            At(4.4, Stain("ffc6b8", Stained.Face, 0.5), Hear("slide_whistle")),
            At(5.1, Stands(sill.Floor.Ahead(0.02)), Plays("pictures_fist"), Medium(cap).From(0, above: -20)),
            At(
                5.1,
                Acts(
                    "Window5",
                    "0 Hinge/Leaf turn 0 0 0 | 0 Hinge2/Leaf turn 0 0 0 | .2 Hinge/Leaf turn 0 -150 0 back | .2 Hinge2/Leaf turn 0 150 0 back"
                )
            ),
            At(5.2, Bang("door_slam"), Says("vorla_shout_leave"), Wears(Trace.EarSteam)),
            // Now she has her own picture taken in the cap.
            At(6.6, Hear("camera"), Flash(Color.White, 0.2), Plays("pictures_snapped"), CloseUp(cap).From(0, above: -20).Room(0.92)),
            At(7, Says("vorla_sob")),
            At(7.4, Hide(photos), Hangs(hers, child, (0, 0.14, 0.25)), Grows(Actor, 0.01, 0)),
            At(7.4, Reaches(Bone.RightHand, hers, 0, (0.32, 0.36, 0.05)), Reaches(Bone.LeftHand, hers, 0, (-0.32, 0.36, 0.05))).By(child),
            At(
                7.4,
                Plays("pictures_proud").By(child),
                Medium(hers).From(0, above: 4).By(child),
                Hear("kid_laugh"),
                Hear("gift_fanfare", 0.6)
            )
        );
    }

    // -- props

    static readonly Action<MeshBuilder>[] rooms = [OnTheLanding, InTheFosterRoom, InTheGuestRoom, InTheDressingRoom];

    /// <summary>
    /// All the pictures on one sheet of four columns and three rows: three children, and the "HA HA!" that he leaves for her;
    /// the names of the four rooms; a question mark, her "KEEP OUT!" sign and her portrait.
    /// </summary>
    static readonly Picture sheet = new(
        "Foster pictures",
        1024,
        768,
        canvas =>
        {
            canvas.Clear(Palette.Ivory.ToSkia());
            var sketch = new Sketch(canvas, 4);
            foreach (
                var (i, (ground, skin, shirt)) in new (Color, Color, Color)[]
                {
                    ("BFE6F7", "FFD9BD", Palette.Tomato),
                    ("FFD3E4", "B87A4E", Palette.Teal),
                    ("D9F0B4", "F0BE94", Palette.Plum),
                }.Index()
            )
            {
                var x = 128 + i * 256;
                sketch
                    .Shape($"M{x - 116} 12h232v232h-232z", ground)
                    .Shape($"M{x - 62} 244q62 -80 124 0z", shirt)
                    .Oval(x, 158, 54, 50, skin)
                    .Shape($"M{x - 44} 122L{x + 6} 16L{x + 44} 122z", Palette.Sun)
                    .Write("D", x + 2, 76, 36, Palette.Tomato)
                    .Line($"M{x - 20} 152h1M{x + 20} 152h1", Palette.Ink, 13)
                    .Line($"M{x - 18} 190q18 -20 36 0", Palette.Ink, 5)
                    .Line($"M{x - 28} 168v14M{x + 28} 168v14", Palette.SkyBlue, 9);
            }
            sketch
                .Oval(896, 96, 74, 74, Palette.Sun)
                .Shape("M876 120v36q20 26 40 0v-36z", Palette.Pink)
                .Line("M850 110q46 26 92 0M856 72h26M922 66v14", Palette.Ink, 9)
                .Write("HA HA!", 896, 196, 36, Palette.Tomato);
            foreach (var (i, hoard) in hoards.Index())
            foreach (var (line, word) in $"PSST! {hoard.Room.ToUpperInvariant()}".Split(' ').Index())
                sketch.Write(word, 128 + i * 256, 300 + line * 66, 30, line == 0 ? Palette.Tomato : Palette.Ink);
            sketch
                .Write("?", 128, 560, 156, Palette.Tomato)
                .Write("KEEP", 384, 566, 60, Palette.Plum)
                .Write("OUT!", 384, 656, 60, Palette.Plum);
            // Her portrait, in the same style as those of the children.
            sketch
                .Shape("M524 524h232v232h-232z", "D9C4F0")
                .Shape("M570 756q70 -60 140 0z", Palette.Teal)
                .Oval(640, 642, 58, 48, "7A3B62")
                .Oval(640, 670, 45, 66, "FFE0C8")
                .Shape("M594 622L648 520L688 622z", Palette.Sun)
                .Write("D", 643, 590, 30, Palette.Tomato)
                .Line("M601 660a18 16 0 1 0 36 0a18 16 0 1 0 -36 0M643 660a18 16 0 1 0 36 0a18 16 0 1 0 -36 0M637 658h6", Palette.Tomato, 6)
                .Line("M619 661h1M661 661h1", Palette.Ink, 11)
                .Line("M624 716q16 -18 32 0", Palette.Ink, 5)
                .Line("M612 684v14M668 684v14M610 708v6M670 708v6", Palette.SkyBlue, 9);
        }
    );

    static readonly Material paper = new("Foster pictures") { Picture = sheet, Glow = 0.15f };
}
