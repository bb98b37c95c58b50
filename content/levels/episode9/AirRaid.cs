using Content.Gags;
using Content.HouseParts;
using Content.Puzzles;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static TaskName;

namespace Content.Levels;

/// <summary>He programs a drone to drop a basket full of eggs on her while she lies in the sun.</summary>
static partial class AirRaid
{
    /// <summary>The halves of the code, one on each note. In the wrong order, they make the drone attack its pilot.</summary>
    const string FirstHalf = "RGB",
        SecondHalf = "YG";

    const string Begins = "Confiscated: one egg drone, now in the shed. Its code BEGINS like this:",
        Ends = "The drone's code ENDS like this. Never put these two first, or it eggs its own pilot!";

    const double FallSeconds = 0.4,
        LiftsOff = 2,
        FlightSeconds = 3;

    /// How often she goes in to smell her meal. He has to get into the shed in the meantime, because she sees its door from her chair.
    const int Meals = 20;

    /// Her chair by the pool, out of the shadows of the house and the parasol.
    static readonly Spot chair = On(4.4, 0, 0.7, 300),
        overHer = chair.Shifted(-0.45, 1.8, 0.25).Turned(20),
        beforeTheShed = On(-3.4, 0, 2.6, 110),
        poolside = On(3, 0, 0.25, 352);

    static readonly Color yolk = "FFB414",
        shell = "FFF1DA";

    [Template("Levels/Ep9Lvl1")]
    static SceneObject Build()
    {
        var first = DeedAt("First note", "kitchen/table");
        var second = DeedAt("Second note", "hall/console");
        var programmed = DeedAt("The code", "shed/chest");
        var shades = Prop(Sunglasses).Hidden();
        var raid = EggsFromAbove(shades);
        var basks = SheComes(chair, Enemy_States.CakeHitOnFaceReaction).SetsOutAfter(LiftsOff + FlightSeconds - 0.4).Blindly().Wins(raid);
        // After the film comes a moving postcard, which is downloaded with the chapter. The level ends just before the card shrinks away.
        basks.OnArrival(raid.Seconds, new SceneObject("Postcard")).It.hasGenericEndCinematics = true;
        basks.It.waitToCompleteLevel += Services.ChapterFilms.Length - 0.4f;
        var remote = Item<AutomaticeCollectorLevelBaseItem>(
            ItemName.TV_REMOTE,
            "shed/chest",
            it =>
            {
                it.isMjolnir = false;
                it.isDroppable = false;
            }
        );
        var flight = AcrossTheGarden();
        programmed.Then(basks, remote).Then(LiftsOff, flight);
        basks.OnArrival(0, new SceneObject("Over her").With(new EnableDisableInvoke { onEnable = new(Call.Switch(flight, false)) }));
        var backfires = new Deed(new("The wrong way round")).Then(Fizzes(On("shed/chest").Up(0.5), until: EggsThePilot()));

        Chore Basks(double seconds) => Does(RelaxingOnPoolChair3).At(chair).Does(Film(1, PutsOn(shades), Plays("raid_basks"))).For(seconds);

        var greeting = FirstPostcard();
        return Level(
            "Ep9Lvl1",
            playerAt: Start.Drive,
            herDay: [Basks(30), .. Enumerable.Range(0, Meals).SelectMany(_ => new[] { Does(SmellMeal).For(10), Basks(15) })],
            comesLookingAfter: Task.Endless,
            opening: Film(
                4.4,
                At(0, PutsOn(shades), Plays("raid_basks"), Wide().From(-35, above: 14)),
                At(1.5, Medium().From(-15, above: 18)),
                At(3, Insert(On("shed/chest").Up(0.15).Facing(130).Around(0.35)).Room(1.3)),
                At(4.3, Hide(greeting))
            ),
            steps:
            [
                new("Find the first colour note", "the kitchen, on the table", first) { IsOnTheWay = true },
                new("Find the other colour note", "the hall, below the mirror", second) { IsOnTheWay = true },
                new("Program the drone", "the shed in the back garden, on the crate", programmed)
                {
                    Hint = "Red, green, blue, then yellow, green",
                    HintIsFree = true,
                },
                Watches("Watch the sky", "the back garden, by the pool"),
            ],
            parts:
            [
                Prop(Pool.Lounger.Mesh, chair),
                Note(first, "kitchen/table", "A colour note", Begins, FirstHalf, at: new(0, 0, 0.2f)),
                Note(second, "hall/console", "A torn colour note", Ends, SecondHalf),
                Puzzle.Drone("shed/chest", FirstHalf + SecondHalf, trap: SecondHalf + FirstHalf, programmed.Done, backfires.Done),
            ]
        );
    }

    /// <summary>
    /// A short film that looks like a moving postcard, shown beside the opening shot.
    /// The player can't move until the postcard is switched off, so skipping the opening must switch it off too.
    /// </summary>
    static SceneObject FirstPostcard()
    {
        var postcard = Group("First postcard", default, new SceneObject("Screen").Hidden().With(new VideoPlayer()));
        postcard.Add<PlayCinematicOnLevelStart>();
        postcard.Add<StartCinematicOpenAppAdHandler>();
        postcard.Add<DisableMeOnSkipCinematic>();
        return postcard;
    }

    /// <summary>A deed that a puzzle completes by switching on `Done`. Until then, the footsteps lead to this place.</summary>
    static Deed DeedAt(string name, Spot at)
    {
        var deed = new Deed(at.Put(new(name)));
        deed.Done.Add(new FootManagerCallings { onEnable = true });
        return deed;
    }

    /// <summary>A note that types out its words when he first reads it. It keeps typing even if he puts it away too soon.</summary>
    static SceneObject Note(Deed read, string on, string says, string text, string colours, Vector3 at = default)
    {
        SceneObject note = Puzzle.Note(on, text, colours: colours, read: read.Done, at: at, says: says);
        var words = note.AllInChildren<Label>().Single(label => label.Text == text);
        words.Text = "";
        read.Then(
            new SceneObject("Typing").With(
                new TextTyper
                {
                    te = words,
                    TextToType = text,
                    typeWait = 0.01f,
                }
            )
        );
        return note;
    }

    /// <summary>The view follows the drone from the shed to the pool, while he stands still.</summary>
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
        return Group("Across the garden", default, drone, view, Meanwhile(flies).Shown()).With(new TakesControls { what = Control.Screen });
    }

    /// <summary>Sparks, then smoke: something is wrong with the drone.</summary>
    static SceneObject Fizzes(Spot at, SceneObject until) =>
        new SceneObject("Fizzing")
            .With(new DelayEventCallAfterPlayButtonPress { callTime = 1.2f, eventToCall = new(Call.Switch(until, true)) })
            .With(
                new ScientistCinematic
                {
                    wait1 = 0.1f,
                    wait2 = 0.3f,
                    particalEffect1 = Effect(Trace.Sparks, at, 0.6),
                    particalEffect2 = Effect(Trace.Smoke, at),
                }
            );

    static Cue PutsOn(SceneObject shades) => Hangs(shades, Bone.Glasses);

    /// <summary>
    /// A shadow falls on her, she looks up over her sunglasses, and gets an egg in each eye. The rest of the basket follows.
    /// The last egg comes late, and hatches in her bun.
    /// </summary>
    static Reel EggsFromAbove(SceneObject shades)
    {
        var drone = Bomber(overHer.Shifted(-1.3, 0.25, 0.5));
        // Without its last egg, the drone shoots up.
        var lightened = drone.Add(new UtiltiyScript { rb = drone.Add(new Body { HasGravity = false }) });
        SceneObject last = Prop(Egg, overHer.Up(0.05), 2).Hidden(),
            chick = Prop(Chick).Hidden();
        var face = chair.Shifted(0, 1.15, -0.45);
        Role air = overHer.Up(0.2).Around(0.45);
        return Film(
            9,
            At(0, Stands(chair), Plays("raid"), PutsOn(shades), Show(drone), Moves(drone, overHer, 1.2), Says("vorla_hum_1")),
            At(0, Wide(air).From(40, above: 8)),
            At(0.8, Stain(Color.White * 0.8f, seconds: 0.4)),
            At(1.6, CloseUp().From(14, above: 2), Says("vorla_hm")),
            At(2.05, Hear("fall_whistle")),
            Drops(2.15, Bone.Glasses, (0.058, 0.002, 0.05), pitch: 82, size: 0.68),
            At(2.55, Bang("splat", 6), Stain(Color.White), Says("vorla_scream"), Bursts(face)),
            At(2.55, Flies(shades, chair.Shifted(-1, 0.06, -0.9), 0.7, arc: 0.9)),
            Drops(2.45, Bone.Glasses, (-0.058, 0.002, 0.05), pitch: 82, size: 0.68),
            At(2.87, Bang("splat", 6), Bursts(face)),
            At(3.6, Medium(air).From(30, above: 4).Room(0.88), Wobbles(drone, 0.12, 1.2, 6)),
            Drops(3.4, Bone.Chest, (0.04, 0.03, 0.11), pitch: 85, size: 1.1),
            Drops(3.7, Bone.Hips, (-0.04, 0.02, 0.2), pitch: 50, size: 1.3),
            Drops(4.05, Bone.LeftShoulder, (-0.09, 0.06, 0.03), pitch: 30, size: 0.9),
            Drops(4.5, Bone.RightShoulder, (0.09, 0.06, 0.03), pitch: 30, size: 0.9),
            Misses(3.55, chair.Shifted(-0.65, 0.03, -0.25)),
            Misses(3.9, chair.Shifted(0.6, 0.03, 0.3)),
            Misses(4.4, chair.Shifted(0.58, 0.03, -0.1)),
            At(4.4, Says("vorla_disgust")),
            At(5.1, Medium(air).From(12, above: 2), Says("vorla_gasp")),
            At(5.5, Wobbles(drone, 0.2, 0.4, 7), Hear("slide_whistle")),
            At(5.5, FliesOnto(last, Bone.Hair, 0.6, arc: 0.12, spin: 360, above: 0.24).Eased(Ease.InQuad)),
            At(6.1, Hangs(last, Bone.Hair, (0, 0.29, -0.03)), Wobbles(last, 0.3, 0.5, 5), Hear("plunger"), Hear("boing_small")),
            At(6.2, Calls(Call.To(lightened, it => it.AddVerticalForce(200))), CloseUp(last).From(10, above: 0).Room(0.94)),
            At(6.8, Wobbles(last, 0.3, 0.5, 6), Hear("glass_clink", 0.6)),
            At(7.3, CloseUp(chick).From(-6, above: 12).Room(0.6)),
            At(
                7.3,
                Hide(last),
                Hangs(chick, Bone.Hair, (0, 0.25, -0.02), pitch: 22),
                Pops(chick, 1.8),
                Hear("egg_splat"),
                Hear("raid_peep")
            ),
            At(7.3, Burst(Trace.Crumbs, face.Up(0.75), 0.7, shell)),
            At(7.9, LooksAtCamera(), Wobbles(chick, 0.2, 0.5, 4)),
            At(8.3, Hear("raid_peep"), Wobbles(chick, 0.2, 0.5, 4))
        );

        Cue Drops(double second, Bone on, Spot at, double pitch, double size) => EggOn(second, overHer, on, at, pitch, size);
    }

    /// <summary>The drone finds him by the pool, and mistakes him for her.</summary>
    static SceneObject EggsThePilot()
    {
        var child = TheChild(poolside);
        var above = poolside.Shifted(0, 1.6, 0.15);
        var drone = Bomber(above.Shifted(0.9, 0.1, 0));
        var head = BoneOf(child, Bone.Head);
        SceneObject salt = Prop(ItemName.SALT, size: 1.1).Hidden(),
            breakfast = Prop(BrokenEgg, size: 1.3).Hidden(),
            fork = Prop(StockProps.Fork, poolside.Shifted(-0.94, 0.82, 0.24), 1.1).Tipped(0, 12).Hidden();
        var fails = new SceneObject("Egged").Hidden().With(new PlayerStateChange { state = PlayerState.LEVELFAIL });
        var film = Film(
            5.5,
            [
                At(0, Show(child, drone), Plays("child_cheer").By(child), Moves(drone, above, 0.9)),
                At(0, Insert(poolside.Up(0.72).Around(0.6), above.Up(0.2).Around(0.3)).From(-14, above: 6).Room(0.8)),
                At(1, Plays("raid_pilot").By(child), Hear("fall_whistle"), Wobbles(drone, 0.12, 1.2, 6)),
                EggOn(1.3, above, head, (0, 0.33, 0.12), pitch: 40, breakfast),
                At(1.7, Bang("splat"), Bursts(poolside.Up(1.3))),
                EggOn(1.6, above, BoneOf(child, Bone.Chest), (0.02, 0, 0.14), pitch: 85, size: 1),
                EggOn(1.9, above, head, (-0.085, 0.07, 0.145), pitch: 85, size: 0.55),
                Misses(1.5, poolside.Shifted(0.45, 0.03, 0.3), above),
                Misses(1.8, poolside.Shifted(-0.4, 0.03, 0.4), above),
                At(2.3, CloseUp(head, poolside.Up(0.46).Around(0.12)).By(child).From(10, above: 6), Says("vorla_laugh_mean")),
                At(3, Show(fails)),
                // He decides that the egg only needs salt.
                At(
                    3.2,
                    Plays("raid_salts").By(child),
                    Hangs(salt, BoneOf(child, Bone.Chest), (0.24, 0.19, 0.25), roll: 122),
                    Hear("pick_up")
                ),
                At(3.2, Reaches(Bone.RightHand, salt, 0.15, (0, 0.05, 0.05)).By(child), Wobbles(salt, 0.15, 1.6, 5)),
                .. new[] { 3.4, 3.65, 3.9, 4.15 }.Select(second =>
                    At(second, Hear("scratch", 0.4), Burst(Trace.Crumbs, poolside.Shifted(0.04, 0.66, 0.28), 0.24, Color.White))
                ),
                // She has smelled the egg, and joins him for breakfast.
                At(4, Stands(poolside.Shifted(-0.58, 0, -0.12)), Plays("raid_breakfasts"), Show(fork)),
                At(4, Hangs(Prop(Napkin).Hidden(), Bone.Chest), Reaches(Bone.LeftHand, fork, 0, (0, 0.03, 0)), Says("vorla_yum")),
                At(4, Hear("boing_small"), Hide(drone)),
                At(
                    4,
                    CloseUp(head, poolside.Shifted(-0.58, 1.72, -0.12).Around(0.08), fork, poolside.Up(0.62).Around(0.12))
                        .By(child)
                        .From(6, above: 4)
                        .Room(1)
                ),
                At(4.4, Hangs(breakfast, fork, (0, 0.31, 0.03), pitch: 82), Wobbles(breakfast, 0.3, 0.5), Hear("plunger")),
                At(4.4, Plays("raid_helps_herself"), Plays("raid_is_breakfast").By(child)),
                At(5, Hide(breakfast), Plays("raid_chews"), Hear("eat"), Plays("raid_is_robbed").By(child)),
            ]
        );
        return film.Stamped("Wrong code!", "Breakfast for one. First the note that BEGINS, then the other")
            .On(new LevelFilm { takesScreen = true }, "Film")
            .Object;
    }

    static SceneObject Bomber(Spot at)
    {
        var drone = at.Put(DroneArt.Drone(isFlying: true)).Hidden();
        drone.LocalScale = new(1.7f);
        return drone;
    }

    /// <summary>An egg falls onto somebody, and ends up sunny side up.</summary>
    static Cue EggOn(double second, Spot from, Role on, Spot at, double pitch, double size) =>
        EggOn(second, from, on, at, pitch, Prop(BrokenEgg, size: size).Hidden());

    static Cue EggOn(double second, Spot from, Role on, Spot at, double pitch, SceneObject splat)
    {
        var egg = Prop(Egg, from, 1.2).Hidden();
        return At(
            second,
            FliesOnto(egg, on, FallSeconds, arc: 0.1, spin: 160, above: at.At.Y),
            At(FallSeconds + 0.02, Hide(egg), Hangs(splat, on, at, pitch), Wobbles(splat, 0.3, 0.5), Hear("egg_splat"))
        );
    }

    /// <summary>Bits of shell and drops of yolk, but nothing in front of the face.</summary>
    static Cue Bursts(Spot at) => At(0, Burst(Trace.Crumbs, at, 1, shell), Burst(Trace.Crumbs, at, 1.3, yolk));

    static Cue Misses(double second, Spot ground, Spot? from = null)
    {
        var egg = Prop(Egg, from ?? overHer, 1.2).Hidden();
        var splat = Prop(BrokenEgg, ground.Up(0.04), 1.7).Hidden();
        return At(second, Flies(egg, ground, 0.55, arc: 0.4), At(0.57, Hide(egg), Show(splat), Hear("egg_splat", 0.6)));
    }
}
