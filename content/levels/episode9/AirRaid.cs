using Content.Gags;
using Content.Pictures;
using Content.Puzzles;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static TaskName;

namespace Content.Levels;

/// <summary>She lies in the sun, and the drone in the shed has a basket full of eggs.</summary>
static class AirRaid
{
    /// <summary>Each note has one half of the code. The wrong way round, they send the drone after its pilot.</summary>
    const string FirstHalf = "RGB",
        SecondHalf = "YG";

    const string Begins = "Confiscated: one egg drone, now in the shed. Its code BEGINS like this:",
        Ends = "The drone's code ENDS like this. Never put these two first, or it eggs its own pilot!";

    const double FallSeconds = 0.4,
        LiftsOff = 2,
        FlightSeconds = 3;

    static readonly Spot chair = On(7, 0, 1.5, 180),
        overHer = On(6.5, 1.8, 1.25, 200),
        beforeTheShed = On(-3.4, 0, 2.6, 110);

    static readonly Color yolk = "FFB414",
        shell = "FFF1DA",
        sunlit = Color.White * 1.55f;

    [Template("Levels/Ep9Lvl1")]
    static SceneObject Build()
    {
        var first = DeedAt("First note", "kitchen/table");
        var second = DeedAt("Second note", "hall/console");
        var programmed = DeedAt("The code", "shed/chest");
        var shades = Prop(Sunglasses).Hidden();
        var raid = EggsFromAbove(shades);
        var basks = SheComes(chair, Enemy_States.CakeHitOnFaceReaction).SetsOutAfter(LiftsOff + FlightSeconds - 0.4).Blindly().Wins(raid);
        // The chapter's postcard follows; the end of the level cuts it off before it shrinks away.
        basks.OnArrival(raid.Seconds, new SceneObject("Postcard")).It.hasGenericEndCinematics = true;
        basks.It.waitToCompleteLevel += Services.ChapterFilms.Length - 0.4f;
        var remote = Item<AutomaticeCollectorLevelBaseItem>(ItemName.TV_REMOTE, "shed/chest", it => it.isMjolnir = false);
        var flight = AcrossTheGarden();
        programmed.Then(basks, remote).Then(LiftsOff, flight);
        basks.OnArrival(0, new SceneObject("Over her").Add(new EnableDisableInvoke { onEnable = new(Call.Switch(flight, false)) }).Object);
        var backfires = new Deed(new("The wrong way round")).Then(Fizzes(On("shed/chest").Up(0.5), until: EggsThePilot()));

        var greeting = FirstPostcard();
        return Level(
            "Ep9Lvl1",
            playerAt: Start.Drive,
            herDay: [Does(RelaxingOnPoolChair3).Does(Film(1, PutsOn(shades), Plays("raid_basks")))],
            opening: Film(
                4.4,
                At(0, PutsOn(shades), Plays("raid_basks"), Wide().From(-35, above: 14)),
                At(1.5, Medium().From(-15, above: 18)),
                At(3, Insert(On("shed/chest").Up(0.15).Facing(130).Around(0.35)).Room(1.3)),
                At(4.3, Hide(greeting))
            ),
            steps:
            [
                new("Find the colour notes", "the kitchen, on the table", first) { IsOnTheWay = true },
                new("Find the other colour note", "the hall, on the small table", second) { IsOnTheWay = true },
                new("Programme the drone", "the shed in the back garden", programmed) { Hint = "Red, green, blue, then yellow, green" },
                new("Look up", "the sky over the pool"),
            ],
            parts:
            [
                Note(first, "kitchen/table", "A colour note", Begins, FirstHalf, at: new(0, 0, 0.2f)),
                Note(second, "hall/console", "A torn colour note", Ends, SecondHalf),
                Puzzle.Drone("shed/chest", FirstHalf + SecondHalf, trap: SecondHalf + FirstHalf, programmed.Done, backfires.Done),
            ]
        );
    }

    /// <summary>From the chapter's file, beside the opening shot. It holds him until it is switched off, so skipping must do that too.</summary>
    static SceneObject FirstPostcard()
    {
        var postcard = Group("First postcard", default, new SceneObject("Screen").Hidden().Add<VideoPlayer>().Object);
        postcard.Add<PlayCinematicOnLevelStart>();
        postcard.Add<StartCinematicOpenAppAdHandler>();
        postcard.Add<DisableMeOnSkipCinematic>();
        return postcard;
    }

    /// <summary>A puzzle sets its mark; the footsteps lead to this place until then.</summary>
    static Deed DeedAt(string name, Spot at)
    {
        var deed = new Deed(at.Put(new(name)));
        deed.Done.Add(new FootManagerCallings { onEnable = true });
        return deed;
    }

    /// <summary>Its words appear as he first reads it, and go on doing so if he puts it away too soon.</summary>
    static SceneObject Note(Deed read, string on, string says, string text, string colours, Vector3 at = default)
    {
        SceneObject note = Puzzle.Note(on, text, colours: colours, read: read.Done, at: at, says: says);
        var words = note.AllInChildren<Label>().Single(label => label.Text == text);
        words.Text = "";
        read.Then(
            new SceneObject("Typing")
                .Add(
                    new TextTyper
                    {
                        te = words,
                        TextToType = text,
                        typeWait = 0.01f,
                    }
                )
                .Object
        );
        return note;
    }

    /// <summary>He has the remote in his hands and no thumb for walking; the view follows the drone from the shed to the pool.</summary>
    static SceneObject AcrossTheGarden()
    {
        var drone = Bomber(beforeTheShed.Up(1.6)).Shown();
        var view = Group("Drone view", On(-4.6, 2.3, 0.4, 25)).Tipped(14);
        view.Add(new Camera { Order = 5, LayerMask = ~Layers.Mask(Constant.LAYER.PLAYERVISIBLELAYER) });
        view.Add(
            new CameraMovement
            {
                player = drone,
                relCameraPos = new(-1.7f, 0.7f, -1.1f),
                smooth = 5,
            }
        );
        var flies = Film(FlightSeconds, Moves(drone, overHer.Shifted(1.3, 0.25, 0.5), FlightSeconds), Hear("slide_whistle"));
        return Group("Across the garden", default, drone, view, Meanwhile(flies).Shown()).Add<LevelBaseJoyStick>().Object;
    }

    /// <summary>Sparks, then smoke: something is wrong with the drone.</summary>
    static SceneObject Fizzes(Spot at, SceneObject until) =>
        new SceneObject("Fizzing")
            .Add(new DelayEventCallAfterPlayButtonPress { callTime = 1.2f, eventToCall = new(Call.Switch(until, true)) })
            .Object.Add(
                new ScientistCinematic
                {
                    wait1 = 0.1f,
                    wait2 = 0.3f,
                    particalEffect1 = Effect(Trace.Sparks, at, 0.6),
                    particalEffect2 = Effect(Trace.Smoke, at),
                }
            )
            .Object;

    static Cue PutsOn(SceneObject shades) => Hangs(shades, Bone.Glasses);

    /// <summary>A shadow, a look over the sunglasses, the whole basket; and one more when she opens her mouth to shout.</summary>
    static Reel EggsFromAbove(SceneObject shades)
    {
        var drone = Bomber(overHer.Shifted(1.3, 0.25, 0.5));
        // Rid of its last egg, it shoots up.
        var lightened = drone.Add(new UtiltiyScript { rb = drone.Add(new Body { HasGravity = false }) });
        var last = Prop(Egg, overHer.Up(0.05), 1.25).Hidden();
        var face = chair.Shifted(0, 1.15, -0.55);
        return Film(
            8,
            At(
                0,
                Stands(chair),
                Plays("raid"),
                Stain(sunlit),
                PutsOn(shades),
                Show(drone),
                Moves(drone, overHer, 1.2),
                Says("vorla_hum_1")
            ),
            At(0, Wide(overHer.Up(0.25).Around(0.5)).From(-48, above: 8)),
            At(0.8, Stain(sunlit * 0.75f, seconds: 0.4)),
            At(1.45, CloseUp().From(20, above: 4).Room(1.1), Says("vorla_hm")),
            At(2.4, Medium(overHer.Up(0.2).Around(0.45)).From(-50, above: 6), Hear("fall_whistle"), Wobbles(drone, 0.12, 1.6, 6)),
            Drops(2.45, Bone.Head, (0.02, 0.285, 0.118), pitch: 56, size: 1),
            At(2.85, Bang("splat"), Stain(sunlit), Says("vorla_scream"), Burst(Trace.Splash, face.Up(0.25), 0.6, yolk)),
            At(2.85, Flies(shades, chair.Shifted(0.8, 0.06, 0.2), 0.7, arc: 0.9)),
            Drops(2.65, Bone.Chest, (0.04, 0.03, 0.11), pitch: 85, size: 1.1),
            Drops(2.85, Bone.Head, (0, 0.545, -0.07), pitch: 14, size: 1.25),
            Drops(3.05, Bone.Hips, (-0.04, 0.02, 0.2), pitch: 50, size: 1.3),
            Drops(3.25, Bone.LeftShoulder, (-0.09, 0.06, 0.03), pitch: 30, size: 0.9),
            Drops(3.45, Bone.RightShoulder, (0.09, 0.06, 0.03), pitch: 30, size: 0.9),
            Misses(2.6, chair.Shifted(-0.65, 0.03, -0.25)),
            Misses(2.95, chair.Shifted(-0.6, 0.03, 0.3)),
            Misses(3.3, chair.Shifted(0.58, 0.03, -0.1)),
            At(3.45, Burst(Trace.Splash, face.Up(-0.5), 0.5, yolk)),
            At(4.3, Wide().From(-20, above: 20).Room(1.1), Hear("drip"), Says("vorla_disgust")),
            At(5.3, Medium(overHer.Up(0.15).Around(0.25)).From(-50, above: 6), Says("vorla_gasp")),
            At(5.45, Wobbles(drone, 0.2, 0.4, 7), Hear("slide_whistle")),
            At(5.45, FliesOnto(last, Bone.Jaw, 0.8, arc: 0.12, spin: 200, above: 0.03).Eased(Ease.InQuad)),
            At(6.3, Hangs(last, Bone.Head, (0, 0.018, 0.122), pitch: 96), Bang("plunger", 2), Hear("boing_small")),
            At(6.4, Calls(Call.To(lightened, it => it.AddVerticalForce(200))), CloseUp().From(-20, above: 4).Room(1.05)),
            At(7.1, LooksAtCamera(), Boils(), Hear("boil"))
        );

        Cue Drops(double second, Bone on, Spot at, double pitch, double size) => EggOn(second, overHer, on, at, pitch, size);
    }

    /// <summary>The drone waits for him at the shed's door.</summary>
    static SceneObject EggsThePilot()
    {
        var child = TheChild(beforeTheShed);
        var above = beforeTheShed.Shifted(0, 1.95, 0.15);
        var drone = Bomber(above.Shifted(0.9, 0.1, 0));
        var head = BoneOf(child, Bone.Head);
        var fails = new SceneObject("Egged").Hidden().Add(new PlayerStateChange { state = PlayerState.LEVELFAIL }).Object;
        var film = Film(
            5.5,
            At(0, Show(child, drone), Plays("child_cheer").By(child), Moves(drone, above, 0.9)),
            At(0, Insert(beforeTheShed.Up(0.7).Around(0.6), above.Up(0.2).Around(0.45)).From(10, above: 6).Room(1.08)),
            At(1, Plays("raid_pilot").By(child), Hear("fall_whistle"), Wobbles(drone, 0.12, 1.2, 6)),
            EggOn(1.3, above, head, (0, 0.33, 0.12), pitch: 40, size: 1.3),
            At(1.7, Bang("splat"), Burst(Trace.Splash, beforeTheShed.Up(1.3), 0.8, yolk)),
            EggOn(1.6, above, BoneOf(child, Bone.Chest), (0.02, 0, 0.14), pitch: 85, size: 1),
            EggOn(1.9, above, head, (-0.085, 0.07, 0.145), pitch: 85, size: 0.55),
            Misses(1.5, beforeTheShed.Shifted(0.45, 0.03, 0.3), above),
            Misses(1.8, beforeTheShed.Shifted(-0.4, 0.03, 0.4), above),
            At(3, Medium().By(child).From(10, above: 6), Says("vorla_laugh_mean"), Show(fails)),
            At(3.6, Wears(Trace.Tears, 0.7, body: child))
        );
        return film.Stamped("Wrong code!").On(new LevelFilm { takesScreen = true }, "Film").Object;
    }

    static SceneObject Bomber(Spot at)
    {
        var drone = at.Put(DroneArt.Drone(isFlying: true)).Hidden();
        drone.LocalScale = new(1.7f);
        return drone;
    }

    /// <summary>An egg falls onto somebody, and stays there sunny side up.</summary>
    static Cue EggOn(double second, Spot from, Role on, Spot at, double pitch, double size)
    {
        var egg = Prop(Egg, from, 1.2).Hidden();
        var splat = Prop(BrokenEgg, size: size).Hidden();
        return At(
            second,
            FliesOnto(egg, on, FallSeconds, arc: 0.1, spin: 160, above: at.At.Y),
            At(FallSeconds + 0.02, Hide(egg), Hangs(splat, on, at, pitch), Wobbles(splat, 0.3, 0.5), Hear("egg_splat"))
        );
    }

    static Cue Misses(double second, Spot ground, Spot? from = null)
    {
        var egg = Prop(Egg, from ?? overHer, 1.2).Hidden();
        var splat = Prop(BrokenEgg, ground.Up(0.04), 1.7).Hidden();
        return At(second, Flies(egg, ground, 0.55, arc: 0.4), At(0.57, Hide(egg), Show(splat), Hear("egg_splat", 0.6)));
    }

    static void Egg(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, shell);
        m.Lathe(0, -0.05, 0, [(0, 0), (0.022, 0.006), (0.036, 0.024), (0.04, 0.044), (0.034, 0.072), (0.018, 0.097), (0, 0.104)], 14);
    }

    /// <summary>Its rim droops, so that it lies close to whatever is round.</summary>
    static void BrokenEgg(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Color.White);
        (double, double)[] white = [(0, -0.01), (0.085, -0.035), (0.095, -0.028), (0.08, -0.006), (0.045, 0.01), (0, 0.014)];
        m.Lathe(0, 0, 0, white, 30, angle => 1 + 0.13 * Math.Sin(angle * 5) + 0.08 * Math.Sin(angle * 2), exact: true);
        m.Use(Surfaces.Gloss, yolk);
        m.Puff(0, 0.016, 0.005, 0.08, 0.05, 0.08, 2, 4);
        m.Puff(0.012, 0.002, 0.06, 0.026, 0.022, 0.08, 2, 3);
    }

    /// <summary>Dark lenses that clip onto her own glasses.</summary>
    static void Sunglasses(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Ink);
        foreach (var side in BothSides)
            using (m.At(side * 0.056, 0.01, 0.036, side * 12))
                m.Puff(0, 0, 0, 0.102, 0.098, 0.014, 2.4, 4);
    }
}
