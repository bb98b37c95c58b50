using Content.Gags;
using Content.HouseParts;
using Content.Puzzles;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.ShoppingArt;
using static TaskName;

namespace Content.Levels;

/// <summary>Her treadmill throws her off, her phone gives away her password, and her laptop orders toys by the ton.</summary>
static class GenerousShopping
{
    const string Password = "CABBAGE",
        Treadmill = "dressingroom/treadmill";

    /// <summary>Seconds from the last press on the treadmill's panel until she has fallen and is sitting on her mat.</summary>
    const double Fall = 4.4;

    /// <summary>
    /// Seconds from the last press on the treadmill's panel until she is on her feet again, and until he is warned that she soon will be.
    /// He needs this time to search her phone.
    /// </summary>
    const double ComesRound = 40,
        Stirs = 31;

    static readonly Spot belt = Treadmill,
        mat = belt.Floor.Ahead(-1.9),
        laptop = "study/laptop",
        stage = On(3.5, 0, 12.7, 172);

    /// <summary>Where her phone lands, relative to the treadmill: on the rug, on his way out.</summary>
    static readonly Vector3 thrown = new(-2.2f, -0.135f, -0.3f);

    [Template("Levels/Ep11Lvl1Laptop")]
    static SceneObject Build()
    {
        var inHand = Prop(PhoneArt.Lying).Hidden();
        var headphones = Prop(Headphones).Hidden();

        SceneObject onTooFast = new("Too fast"),
            onAnswered = new("Answered"),
            onPaid = new("Paid");
        var panel = Puzzle.Treadmill(onTooFast);
        var phone = Puzzle.Phone(Treadmill, Password, onAnswered, at: thrown).Hidden();
        var shop = Puzzle.Laptop(Password, onPaid);

        var falls = SheComes(belt.Floor, Enemy_States.FallFromTredmill)
            .SetsOutAfter(0)
            .Blindly()
            .Stays(ComesRound, ThrownOff(inHand, headphones, phone.Thing), looksOut: false)
            .OnArrival(Fall, SeesStars(ComesRound - Fall).On(new Punchline { handsBack = true }, "Dazed").Object)
            .OnArrival(Stirs, Remarks("She is coming round. Get out, or hide!", 5));
        // The film fills the screen, because from the treadmill's control panel he would only see her skirt go by.
        falls.It.punchline!.takesScreen = falls.It.punchline.handsBack = true;
        var tooFast = Solved(panel, onTooFast).Then(falls);
        // On her feet again, she stands in a corner and looks all over the room for the culprit. Then she has had enough of sport.
        var looksRound = Does(Enemy_States.LookAround, mat.Facing(45), 5).OnArrival(2, SheGoesOnTo(Does(Cooking).For(1)));
        falls.OnArrival(ComesRound - 0.1, SheGoesOnTo(looksRound));

        // The phone only appears on the rug after her fall.
        var thrownOff = new Deed(panel.Thing);
        // Her fall shows it, but something may interrupt that.
        falls.OnArrival(Fall, thrownOff.Done, phone.Thing);

        var searched = new Deed(phone) { Guide = phone.Thing };
        ((SceneObject)phone).AllInChildren<MobileController>().Single().Hintreveal = searched.Done;

        var call = Courier("Ding dong! Delivery for Dame Vorla!");
        var readsTheBill = SheComes(On(2.6, 0, 13.4, 75), Enemy_States.ReactionForCreditCardPrank)
            .SetsOutAfter(2)
            .Blindly()
            .Wins(Delivery(call, inHand, headphones));
        readsTheBill.It.punchline!.Object.With(call);
        // Once the toys are paid for, the treadmill must not call her away from the bill.
        var paid = Solved(shop, onPaid).Then(readsTheBill).Hides(panel.Thing);

        return Level(
            "Ep11Lvl1Laptop",
            playerAt: Start.WestGarden,
            // Between two runs she cools her face. If he speeds up the treadmill meanwhile, she is called back to it.
            herDay:
            [
                Jogs(40),
                Does(LookIntoMirror1).For(10),
                Jogs(600),
                Does(WatchPortrait1).For(60),
                HappyToWatchTv,
                CallingOnCellPhone,
                SitOnSofa1,
            ],
            glimpse: laptop.Up(0.12).Around(0.25),
            comesLookingAfter: 90,
            // csharpier-ignore
            steps:
            [
                new("Speed up her treadmill", "the dressing room, at the front of the treadmill", tooFast)
                {
                    Hint = "While she jogs, she can't see you",
                    HintIsFree = true,
                    IsOnTheWay = true,
                },
                Watches("Let her run, and keep out of her way", "the dressing room") with
                {
                    Until = thrownOff,
                    LeadsTo = [],
                    IsOnTheWay = true,
                },
                new("Search her phone", "the dressing room, on the rug", searched)
                {
                    KnowsPlace = true,
                    Hint = "On her phone, press More, then Passwords",
                    IsOnTheWay = true,
                },
                new("Answer the questions", "her phone in the dressing room", Solved(phone, onAnswered))
                {
                    Hint = "Plum, cabbages and detention are all she loves",
                    IsOnTheWay = true,
                },
                new("Shop on her laptop", "the study, on the desk", paid)
                {
                    Hint = "Her phone shows the password again",
                    HintIsFree = true,
                },
                Watches("Watch the bill arrive", "the study"),
            ],
            parts: [RunningBelt(panel)]
        );

        Chore Jogs(double seconds) =>
            Does(JoggingOnTredMill1).At(belt.Floor).Blind().Does(InAWorldOfHerOwn(inHand, headphones)).For(seconds);
    }

    /// <summary>Returns a deed that is done when the puzzle switches on this outcome.</summary>
    static Deed Solved(Puzzle puzzle, SceneObject outcome)
    {
        var deed = new Deed(puzzle) { Guide = puzzle.Thing };
        outcome.Add(new EnableDisableInvoke { onEnable = new(Call.Switch(deed.Done, true)) });
        return deed;
    }

    static readonly AnimatorRules paces = AnimatorRules.Read(
        "Belt of her treadmill",
        """
        whole Val
        trigger Next
        on:Next Jolt = jolt
        Val=1 Trot = run, 1.6
        Val=2 Gallop = run, 2.4
        Val=3 Rocket = run, 3.5
        Stroll = run
        """,
        name =>
            PartsClip.Read(
                name,
                name == "run" ? "loop | 0 Slats at 0 0 0 | .25 Slats at 0 0 -.24 lin" : "0 Slats at 0 0 0 | .2 Slats at 0 0 -.24 back"
            )
    );

    /// <summary>The belt of her treadmill jolts at each press, and then runs at the speed shown on the panel.</summary>
    static SceneObject RunningBelt(SceneObject panel)
    {
        var running = Group("Belt", belt, Prop(Slats));
        var animator = running.Add(new Animator { Rules = paces });
        var gears = running.Add(new AnimationController { animator = animator });
        foreach (var (i, faster) in panel.AllInChildren<Button>().Where(button => button.Name == "Faster").Index())
        {
            var pace = new SceneObject($"Pace {i + 1}").Hidden();
            pace.Add(new ChangeAnimationParameters { animatorParameter = animator, animatorValue = i + 1 });
            running.With(pace);
            faster.OnClick.Add(Call.To(gears, g => g.PlayNextIteration()));
            faster.OnClick.Add(Call.Switch(pace, true));
        }
        return running;
    }

    /// <summary>The words that somebody calls in from the door, typed along the bottom of the picture.</summary>
    static SceneObject Courier(string calls)
    {
        var sheet = Sheets.Sheet("Courier", SheetLayer.Overlay).Hidden();
        var words = sheet.Strip("Call", 0, -440, 1100, 110).Keeps(0, -1).Text("", 54, 0, 0, 1020, 100);
        var typist = words.Object.Add(new TypeWritterEffect { TimeForExecution = 0.4f });
        words.Object.Add(new EnableDisableInvoke { onEnable = new(Call.To(typist, t => t.SetText(calls))) });
        return sheet;
    }

    static Cue Kit(SceneObject phone, SceneObject headphones) =>
        At(0, Hangs(headphones, Bone.Head), Hangs(phone, Bone.RightHand, (0, -0.1, 0.03), pitch: 90));

    static Reel InAWorldOfHerOwn(SceneObject phone, SceneObject headphones) => Film(1, Plays("shop_jog"), Kit(phone, headphones));

    /// <summary>For a while her legs keep up with the treadmill. Then it throws her off.</summary>
    static Reel ThrownOff(SceneObject inHand, SceneObject headphones, SceneObject onTheRug)
    {
        var sweat = Effect(Trace.Sweat);
        // An empty panel, because a panel makes him stand still until it shuts and gives him back his controls.
        var watching = new SceneObject("He watches").Hidden();
        watching.Add<LevelBasedUI>();
        watching.Add(new ManipulateObjectsOnEnable { ObjectsToDisable = [watching], timeToDisable = [(float)Fall + 0.1f] });
        return Film(
            Fall,
            At(0, Kit(inHand, headphones), Plays("shop_sprint"), Wears(sweat), Says("vorla_scream_long"), Hear("steps_run")),
            At(0, Show(watching), Wide(belt.Around(0.5)).From(-60, above: 8)),
            At(1.9, Wide(mat.Up(0.5).Around(0.6)).From(-70, above: 10)),
            At(2, Plays("shop_thrown"), Slides(mat, 0.6), Hide(sweat), Hear("slide_whistle")),
            At(
                2,
                Flies(inHand, onTheRug.Position, 1, arc: 0.8, spin: 720),
                Flies(headphones, mat.Shifted(-1.2, 0.07, -0.4), 0.9, spin: 440)
            ),
            At(2.6, Bang("thud_body"), Burst(Trace.Dust, mat.Up(0.1)), Says("vorla_dizzy")),
            At(3, Hide(inHand), Show(onTheRug), Hear("drop"), Show(Effect(Trace.Glints, onTheRug.Position, 0.5))),
            At(3.2, Medium(new Spot(onTheRug.Position).Around(0.2)).From(-35, above: 8))
        );
    }

    static Reel SeesStars(double seconds)
    {
        var stars = Effect(Trace.Stars);
        return Film(
            seconds,
            // While she is dazed she counts as asleep, so nothing thrown at her makes her get up and go back to the treadmill.
            At(0, Wears(stars), Event("EnableSleepingState")),
            At(0.1, Plays("shop_floored")),
            At(seconds - 1.5, Hide(stars), Plays("dazed"), Says("vorla_mutter"), Event("DisableSleepingState"))
        );
    }

    /// <summary>The bill is longer than she is. Then the bell rings, and everything on it arrives at once, including one duck.</summary>
    static Reel Delivery(SceneObject call, SceneObject phone, SceneObject headphones)
    {
        var screen = Prop(PaidScreen, laptop).Hidden();
        var slip = Prop(Slip, laptop.Shifted(0.1, 0.02, 0.1)).Hidden();
        var hands = stage.Shifted(0, 1.42, 0.53);
        var bill = Prop(HangingBill, hands).Hidden();
        var runner = Prop(LyingBill, hands.Floor).Hidden();
        var roll = Prop(Roll, hands.Up(-0.3)).Hidden();
        var sits = stage.Shifted(0, 0.3, -1.3);
        var duck = Prop(OneDuck, sits.Up(2.5), 1.4).Hidden();
        return Film(
            8,
            At(0, Hide(phone, headphones), Show(screen, slip), Hear("chat"), Says("vorla_hum_2")),
            At(0, Medium(screen).From(40, above: 10), Walks(On(3.6, 0, 13.75), 0.8, "stroll")),
            At(0.8, Insert(screen).From(8, above: 16).Room(1.15), Grows(slip, new Vector3(1, 1, 2.2f), 0.6), Hear("typing"), Hear("coins")),
            At(1.6, Stands(stage), Plays("shop_bill"), Hide(slip), Grows(bill, new Vector3(1, 0.22f, 1), 0), Show(roll)),
            At(1.6, Wide().From(10, above: 4), Says("vorla_hm")),
            // She holds the bill by its edges.
            At(1.6, Reaches(Bone.RightHand, bill, 0, (0.18, -0.07, 0)), Reaches(Bone.LeftHand, bill, 0, (-0.18, -0.07, 0))),
            At(1.9, Grows(bill, 1, 0.35).Eased(Ease.InQuad), Slides(hands.Floor.Up(0.06), 0.35).By(roll).Eased(Ease.InQuad), Hear("zip")),
            At(2.25, Grows(runner, new Vector3(1, 1, 0.01f), 0), Grows(runner, 1, 0.9).Eased(Ease.Linear), Hear("page")),
            At(2.25, Flies(roll, hands.Floor.Shifted(0, 0.06, BillOnTheFloor), 0.9, arc: 0, spin: 1080)),
            At(3, Medium(hands.Up(-0.35).Around(0.3)).From(8, above: 4), Says("vorla_gasp")),
            At(3.6, Hear("doorbell"), Show(call)),
            At(4.2, Medium(stage.Up(0.8).Around(0.6)).From(-8, above: 8), Hear("whoosh_big"), Says("vorla_scream")),
            Avalanche().After(4.2),
            At(
                4.6,
                LetsGo(Bone.RightHand),
                LetsGo(Bone.LeftHand),
                Plays("shop_buried"),
                Hide(bill),
                Bang("thud_body"),
                Burst(Trace.Dust, stage.Shifted(0, 0.1, 0.9), 0.8)
            ),
            At(5.5, CloseUp().From(0, above: 6).Room(1.3), Hide(call), Says("vorla_dizzy")),
            // The last item on the bill is a duck. The bill didn't say how large.
            At(6, Plays("shop_looks_up"), Hear("fall_whistle")),
            At(
                6.4,
                Show(duck),
                Slides(sits, 0.2).By(duck).Eased(Ease.InQuad),
                CloseUp(sits.Shifted(0, 1.6, 0.4).Around(0.45)).From(2, above: -2).Room(0.94)
            ),
            At(6.6, Bang("thud_body", 6), Hear("squeak_toy"), Wobbles(duck, 0.3, 0.8), Plays("shop_ducked")),
            // The duck likes her.
            At(7.35, Spins(duck, 14, 0, 0, 0.2), Hear("squeak_toy"), LooksAtCamera(), Plays("shop_kissed"), Says("vorla_disgust"))
        );
    }

    /// <summary>Parcels and toys fly in from the door, the lowest ones first. They leave a hole for her head.</summary>
    static Cue Avalanche()
    {
        // csharpier-ignore
        (SceneObject Thing, double Right, double Up, double Ahead, double Yaw)[] heap =
        [
            (Prop(Carton, size: 0.6), 0, 0, -0.55, 4),
            (Prop(RedGift, size: 0.55), 0.55, 0, 0.05, 18),
            (Prop(Carton, size: 0.55), -0.55, 0, 0.05, -14),
            (Prop(Carton, size: 0.62), 0.02, 0, 0.45, 6),
            (Prop(BlueGift, size: 0.42), -0.58, 0, 0.66, 24),
            (Prop(Carton, size: 0.4), 0.62, 0, 0.68, -20),
            (Prop(Carton, size: 0.6), 0.66, 0, -0.55, -8),
            (Prop(GreenGift, size: 0.6), -0.66, 0, -0.55, 10),
            (Prop(Carton, size: 0.45), -1.1, 0, 0.1, 30),
            (Prop(BlueGift, size: 0.45), 1.12, 0, 0.1, -25),
            (Prop(Carton, size: 0.5), 0.58, 0.48, -0.5, 15),
            (Prop(RedGift, size: 0.5), -0.58, 0.48, -0.5, -18),
            (Prop(GreenGift, size: 0.36), 0.5, 0.44, 0.08, -12),
            (Prop(Carton, size: 0.36), -0.5, 0.44, 0.08, 20),
            (Prop(Toys.Horse.Mesh, size: 0.6), -0.7, 0.88, -0.45, 60),
            (Prop(Toys.Car.Mesh, size: 1.5), 0.6, 0.88, -0.5, 35),
            (Prop(Toys.Bear.Mesh), -1.1, 0.36, 0.1, 20),
            (Prop(Toys.Bear.Mesh), 0.66, 0.3, 0.68, -15),
        ];
        var door = On(5.7, 1.5, 11.2, stage.Yaw);
        return At(
            0,
            [
                .. heap.Select(
                    (each, i) =>
                        At(
                            i * 0.055,
                            Flies(
                                door.Turned(each.Yaw).Put(each.Thing).Hidden(),
                                stage.Shifted(each.Right, each.Up, each.Ahead),
                                0.42,
                                // The higher arc takes a parcel over her head, not through it.
                                arc: each.Right > 0 ? 1.5 : 0.7
                            ),
                            Hear(i % 2 == 0 ? "drop" : "bonk", 0.5).After(0.42)
                        )
                ),
            ]
        );
    }
}
