/*
 * Builds a level that is a chain of codes: portraits give the digits of a safe, the safe yields a
 * memory stick and brings out a note, and the note gives the numbers for a dial that opens the way
 * to a computer. Build creates the deeds first, hands their Done methods to the puzzles, and then
 * hangs the consequences on those deeds. Smaller helpers add a camera, a hiding place, a bomb and
 * a fuse box. Four Reel methods stage one victory and three defeats. The films measure most
 * positions from the computer and hide some lab objects by name, so names matter here.
 */
using Content.Gags;
using Content.HouseParts;
using Content.Puzzles;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.Searching;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>
/// He finds the code of her safe on four portraits, takes a memory stick out of the safe, and feeds it to the computer in her lab.
/// </summary>
static class HerSafe
{
    /// <summary>
    /// Looked takes one character of Code for each portrait, so Code needs at least as many
    /// characters as there are portraits, or the indexing throws. The hints and the note quote
    /// these same constants, which keeps them in step with the locks.
    /// </summary>
    const string Code = "4719",
        Combination = "38162";

    /// <summary>
    /// Height of the cellar floor, one storey below zero. Spots in the cellar given by coordinates
    /// use it as their y, and the bomb's bench adds 0.94 to it.
    /// </summary>
    const double Cellar = -Plan.StoreyHeight;

    /// <summary>
    /// The order of the rows is the order of the digits: the hall shows 4, the living room 7, the
    /// dining room 1 and the landing 9. The map and the first step's text are made from the same
    /// rows, so they follow a reordering. A fifth row would also need a fifth digit in Code and
    /// another phrase in Left.
    /// </summary>
    static readonly (string Room, string Place, Vector2 Size)[] portraits =
    [
        ("the hall", "hall/portrait", new(0.72f, 0.9f)),
        ("the living room", "living/portrait", new(0.78f, 0.98f)),
        ("the dining room", "dining/vorla", new(0.62f, 0.78f)),
        ("the landing", "landing/portrait", new(0.94f, 1.18f)),
    ];

    /// <summary>
    /// Static initializers run in textual order, so computer must stay ahead of the spots derived
    /// from it. At the keys she is turned 180 degrees to face the screen, while thrownBack keeps
    /// the computer's own heading, with her back to it.
    /// </summary>
    static readonly Spot computer = "lab/cage",
        atTheKeys = computer.Shifted(0.25, 0, 1.45).Turned(180),
        thrownBack = computer.Shifted(0.75, 0, 1.5),
        watched = On(13.3, Cellar, 17.75);

    /// <summary>
    /// Each arrival carries its own film. The red stick leads to Wins, while the blue stick and the
    /// dial's alarm lead to Loses. The bomb needs no visit from her and brings its defeat through
    /// Backfires.
    /// </summary>
    [Template("Levels/Ep1Lvl11Safe")]
    static SceneObject Build()
    {
        var virus = Item(VIRUS_USB, On("study/safe").Shifted(-0.05, 0, 0.04));
        // These deeds exist before their puzzles because each puzzle takes a Done callback when it
        // is made. Several listeners can then share one deed: opened brings out the note, removes
        // the glints at the portraits and completes a step.
        Deed opened = new(new("Safe opened")),
            read = new(new("Note read")),
            dialled = new(new("Cage opened")),
            alarm = new(new("Alarm"));
        // The note is hung on opened, so it follows the safe. Reading it only completes a step;
        // nothing here makes the dial wait for it.
        var note = Puzzle.Note(
            "study/desk",
            "The dial in my lab. Do not forget it again!",
            large: Combination,
            read: read.Done,
            at: new(-0.45f, 0, -0.2f),
            says: "Her note"
        );
        var safe = Puzzle.Safe(Code, virus, opened.Done);
        opened.Then(note);
        var cage = Puzzle.Dial(Combination, dialled.Done, alarm.Done);
        alarm.Then(
            SheComes(computer.Shifted(0.9, 0, 2).Turned(160), Enemy_States.DetectPrankStanding)
                .Runs()
                .Blindly()
                .Loses(RingsTheAlarm(cage), "Jailbird!", "Two wrong guesses ring her bell. The note on her desk guesses better")
        );

        // Both sticks use this one slot, and the winning film also frames it, so the stick he
        // plugged in stays in the shot.
        var slot = computer.Shifted(0.46, 0.72, 0.74);
        SceneObject stick = Prop(VIRUS_USB, slot, 1.6),
            sums = Prop(USB, slot, 2.6);
        // The port accepts either stick. The blue one goes through SpoiltBy, which shows its own
        // prop and sends her in for the losing film; the red one is what the port wants.
        var port = Target("Her computer", computer.Shifted(0, 0.95, 0.7), size: (1.1, 0.6, 0.4))
            .SpoiltBy(
                USB,
                SheComes(computer.Shifted(0.2, 0, 1.55).Turned(180), Enemy_States.DetectPrankStanding)
                    .Blindly()
                    .Loses(EatsHim(cage), "Swallowed!", "The blue stick holds nothing but homework. Mischief is red"),
                sums
            );
        // Setting out after 2 gives the blinking prompt time to be seen before she arrives.
        var comes = SheComes(computer.Shifted(0.4, 0, 2.3).Turned(180), Enemy_States.HugeCurrentShock)
            .Blindly()
            .SetsOutAfter(2)
            .Wins(ItBites(cage, slot));
        var fed = port.Wants(VIRUS_USB, comes).Then(stick, Standby()).Sounds("computer_error");
        // The port comes after the dial, so neither stick can be used before the cage is opened.
        dialled.Then(port);

        var card = Reach("Her key card", On(7.6, Cellar, 16.3), 0.8, 0.8);
        // This must be a finished array, not a lazy query. It is read twice, for AllOf and for the
        // parts, and each run of Looked builds a new portrait puzzle.
        Deed[] looked = [.. portraits.Select((portrait, i) => Looked(portrait.Place, portrait.Size, i, opened))];

        // The steps describe the route, while parts adds objects that the steps don't carry
        // themselves. For the portraits, Root climbs from the used interactable to the top of its
        // puzzle, so that the whole portrait is included and not just the magnifying glass's spot.
        return Level(
            "Ep1Lvl11Safe",
            playerAt: Start.Drive,
            herDay: [Does(SitAndUseLaptop1).For(2), Does(Cooking).For(100), Does(SitDrinkTeaAndPlaceCup1).For(150)],
            glimpse: computer.Shifted(0, 1.1, 0.6).Around(0.9),
            comesLookingAfter: 240,
            steps:
            [
                new("Search her four portraits", string.Join(", ", portraits.Select(p => p.Room)), AllOf(looked))
                {
                    // The phrases in Left run from one remaining portrait to three, the counts
                    // possible once the first has been searched.
                    IsOnTheWay = true,
                    IsInManyRooms = true,
                    Left = ["Search one more portrait", "Search two more portraits", "Search three more portraits"],
                },
                new("Open the safe", "the study, behind the picture of the school", opened)
                {
                    Hint = $"Her portraits say {Code}",
                    HintIsFree = true,
                    LeadsTo = [safe.Thing],
                },
                new("Take the red memory stick", "the study, in the safe", virus),
                new("Read the note on her desk", "the study", read) { IsOnTheWay = true, LeadsTo = [note.Thing] },
                new("Turn the dial in her lab", "the lab", dialled)
                {
                    IsInManyRooms = true,
                    NeedsFirst = ("Its key card is on the cellar floor", card),
                    Hint = $"Her note says {Combination}. Avoid the red light",
                    HintIsFree = true,
                    First = card,
                    LeadsTo = [card.Guide, cage.Thing],
                },
                new("Feed her computer", "the lab", fed),
                Watches("Watch her computer bite", "the lab"),
            ],
            parts:
            [
                safe,
                cage,
                card,
                .. looked.Select(picture => picture.Object.Root),
                Puzzle.Map(
                    "hall/console",
                    "Her four portraits",
                    [.. portraits.Select((p, i) => $"Digit {i + 1}: {p.Room}")],
                    at: new(-0.2f, 0, 0)
                ),
                Item(USB, On("study/desk").Shifted(-0.2, 0, -0.25)),
                CameraEye(),
                Hideout(),
                Bomb(cage),
                FuseBox(),
                Item(SCREWDRIVER, On("cellar/workbench").Aside(0.6)),
            ]
        );
    }

    /// <summary>
    /// Makes one portrait's digit puzzle and returns the deed of using its magnifying glass. The
    /// opened deed is passed in so that the hints can end with the safe's opening.
    /// </summary>
    static Deed Looked(string portrait, Vector2 size, int i, Deed opened)
    {
        // The index starts at 0 but the digit's number starts at 1, as on the map. For i = 2, the
        // dining room, the puzzle gets number 3 and the character 1.
        var glass = Puzzle.Magnifier(portrait, i + 1, Code[i], size);
        // When he stands right in front of the portrait, a glint beside the tiny digit shows where to hold the magnifying glass.
        var glint = Effect(Trace.Glints, new Spot(glass.Thing.Child("Digit")!.Position, On(portrait).Yaw).Shifted(0, 0.1, 0.04), 0.9);
        // The zone's centre is 0.9 in front of the portrait and it is 1.4 deep, so it reaches from
        // 0.2 to 1.6. Its layer keeps this collider from catching rays meant for the portrait.
        var before = Group("Before the portrait", On(portrait).Floor.Ahead(0.9));
        before.Layer = Layers.IgnoresRays;
        before.Add(new BoxCollider { Size = new(1.4f, 0.02f, 1.4f) });
        before.Add(new PlayerDetector { magnifyingGlassPlacer = glint });
        // Once the safe is open the digits have served their purpose, so the detector goes along
        // with the glint it controls.
        opened.Hides(before, glint);
        return Used(glass.Thing.Get<EnvironmentInteractable>()!);
    }

    // -- the lab's camera, hiding place, bomb and fuse box

    static SceneObject CameraEye()
    {
        // The eye is aimed at a marker on the floor directly below it, which makes the lens point
        // straight down the beam.
        var eye = Prop(SafeGagArt.Camera, watched.Up(2.7));
        eye.Add(new LookToTarget { target = Group("Watched", watched) });
        // The group hangs at 2.7, so the light is lowered by 2.7 to start from the floor. The
        // volume is centred at -1.7 and is 2 high: it spans -2.7 to -0.7, or from the floor to a
        // height of 2.
        var beam = Group("Red light", watched.Up(2.7), Prop(SafeGagArt.Beam, (0, -2.7, 0)));
        Parts.Volume(beam, new(0, -1.7f, 0), new(0.6f, 2, 0.6f));
        var lostHim = new SceneObject("Lost him").Hidden();
        lostHim.Add<DisableContinuousChaseOfNeighbour>();
        var advice = Remarks("Her camera has seen you! Hide in the big box.", seconds: 5);
        var siren = beam.Add(new AudioSource { Clip = Line("trap_alarm") });
        // The advice is switched off and then on because switching on an object that is already
        // active changes nothing. With the pair, a second detection shows the remark afresh.
        beam.Add(
            new SecurityCamera
            {
                lostHim = lostHim,
                detectionDistance = 3,
                rayPointOffset = default,
                detectionRatio = 0.1f,
                eventOnDetection = new(Call.To(siren, s => s.Play()), Call.Switch(advice, false), Call.Switch(advice, true)),
            }
        );
        // The four films hide this group by the name "Security". Rename it there as well, or the
        // camera will stand in their shots.
        return Group("Security", default, eye, beam);
    }

    /// <summary>The box that her computer came in. He can hide in it.</summary>
    static SceneObject Hideout()
    {
        // The box stands about 1 away from the watched spot, so the hiding place is close when the
        // siren starts. The films refer to it as "BoxWithEyeholes".
        var box = Prop(SafeGagArt.BoxWithEyeholes, On(13.95, Cellar, 18.5, 180));
        box.Add(new BoxCollider { Center = new(0, 0.55f, 0), Size = new(0.85f, 1.1f, 0.7f) });
        // The collider is 0.7 deep, so its front is at 0.35. The peephole at 0.42 and the exit at
        // 0.95 both lie beyond it, which keeps the view and the returning player out of the solid
        // box.
        HidingPlaces.Add(
            box,
            "in the box",
            reach: new(new(-0.9f, 0, 0), new(0.9f, 2, 1.1f)),
            peeps: new(0, 0.85f, 0.42f),
            exit: new(-0.45f, 0, 0.95f)
        );
        return box;
    }

    /// <summary>
    /// An optional trap that the steps don't mention. The cage is passed through only so that the
    /// film can hide it.
    /// </summary>
    static SceneObject Bomb(SceneObject cage)
    {
        var bench = On(12.2, Cellar + 0.94, 13.95);
        var bomb = Prop(SafeGagArt.Bomb, bench);
        var twice = Backfires(
            PlayerState.ELECTRICBOMBEXPLODE,
            after: 2.9,
            PressesItAgain(cage),
            "Blown up!",
            "Red buttons are red for a reason. Both times"
        );
        // Pressing hides the bomb on the bench, since he holds another in the film.
        var pressed = Tap<ControlTerminal>("Press the red button", bench.Up(0.2), near: 1.3).Hides(bomb);
        // The button's own object is hidden as well, so that the press can't be repeated while the
        // explosion is pending.
        return pressed.Then(twice).Hides(pressed.Object);
    }

    /// <summary>A blown fuse sends her off to another place, and she forgets about him.</summary>
    static SceneObject FuseBox()
    {
        var box = On("lab/fusebox");
        // This short film raises the event by name and neither wins nor loses, so play goes on
        // afterwards. The Punchline component is what the film is put on.
        var blown = Film(1, Event("RespawnNeighbour"), Burst(Trace.Sparks, box), Hear("stun_gun")).On(new Punchline(), "Blown fuse");
        var target = Target("Fuse box", box, size: (0.5, 0.6, 0.2));
        // The screwdriver it wants lies on the cellar workbench, added among the level's parts.
        target.Wants(SCREWDRIVER).Then(blown.Object);
        return target;
    }

    static SceneObject Standby()
    {
        // The prompt is a prop on the computer that swaps between two looks, lit and dark. It is
        // brought on by feeding the red stick, so it shows that the computer is waiting for a key.
        var screen = Prop(SafeGagArt.Prompt, computer);
        screen.Add(
            new Blink
            {
                One = SafeGagArt.PressAnyKey,
                two = SafeGagArt.Dark,
                speed = 0.5f,
            }
        );
        screen.Add<Blinking>();
        return screen;
    }

    // -- films

    /// <summary>
    /// She presses one key, and the child on her screen holds out a hand.
    /// Too late she learns that there's a joy buzzer in its palm. But he is no monster: he lends her a comb.
    /// </summary>
    static Reel ItBites(SceneObject cage, Spot slot)
    {
        var grin = OfTheChild(SafeGagArt.JorysGrin, SafeGagArt.WelnasGrin, computer);
        var screen = computer.Shifted(-0.2, 1.01, 0.66);
        var keys = computer.Shifted(0.2, 0.76, 0.84);
        var combed = computer.Shifted(0.36, 1.25, 1.6);
        SceneObject greeting = Prop(SafeGagArt.Greeting, computer).Hidden(),
            hand = Prop(SafeGagArt.HandWithABuzzer, screen.Shifted(-0.12, -0.21, 0).Turned(22)).Tipped(8).Hidden(),
            bolts = Prop(SafeGagArt.Bolts, thrownBack).Hidden(),
            bones = Prop(SafeGagArt.Skeleton, thrownBack).Hidden(),
            frizz = Prop(SafeGagArt.HerFrizz).Hidden(),
            comb = Prop(SafeGagArt.HandWithAComb, computer.Shifted(0.05, 0.06, 0)).Hidden(),
            thumb = Prop(SafeGagArt.HandWithItsThumbUp, computer.Shifted(-0.1, -0.04, -0.2)).Hidden(),
            stuck = Prop(SafeGagArt.Comb).Hidden();
        // Shows her skeleton in place of her body for the given time. She is shrunk to a hundredth
        // and then restored, and the inner cue's time counts from the start of the flicker:
        // Flicker(3.9, 0.8) ends at 4.7. Flickers must not overlap, or the end of one would hide
        // the bones of the next.
        Cue Flicker(double at, double seconds) =>
            At(at, Show(bones), Grows(Actor, 0.01, 0), Hear("stun_gun"), At(seconds, Hide(bones), Grows(Actor, 1, 0)));
        // Her hand must let go before she is moved, or it would still be reaching for its old
        // target. The child's hand starts almost flat, at 0.05 of its depth, and swells out of the
        // screen in 0.12. The last flicker ends at 5.35, just before the singed pose at 5.4. At
        // 8.75 the comb is exchanged for a second one hung on her head, which frees the child's
        // hand for the thumbs-up.
        return Film(
            9.4,
            At(
                0,
                Hide(cage, "Security", "BoxWithEyeholes"),
                Wide(screen, slot).From(-75, above: 6),
                Walks(atTheKeys, 0.8, "stroll"),
                Says("vorla_hum_2")
            ),
            At(0.8, Plays("safe_types"), Reaches(Bone.RightHand, keys, 0.2)),
            At(1.05, Hear("keypad")),
            At(1.1, Show(grin, greeting), Hear("kid_laugh"), Plays("safe_greets")),
            // She steps back, out of the shot.
            At(
                1.1,
                LetsGo(Bone.RightHand, 0),
                Stands(atTheKeys.Ahead(-1.8)),
                Insert(screen.Shifted(0.05, -0.08, 0.25).Around(0.44)).From(-30, above: 8)
            ),
            At(1.35, Show(hand), Grows(hand, new Vector3(1, 1, 0.05f), 0), Grows(hand, 1.4, 0.12), Hear("boing_small")),
            At(1.5, Wobbles(hand, 0.06, 0.8, 3)),
            At(2.6, Stands(atTheKeys), Medium(screen).From(-76, above: 8), Says("vorla_yum")),
            At(2.6, Reaches(Bone.RightHand, hand, 0.25, (0.03, 0, 0.5)), Plays("safe_shakes")),
            At(3, Hear("lamp_buzz"), Burst(Trace.Sparks, screen.Ahead(0.5), 1.2, "8FE8FF"), Wobbles(hand, 0.1, 0.4, 10)),
            At(3.4, LetsGo(Bone.RightHand, 0), Stands(thrownBack), Plays("safe_zapped"), Show(bolts), Wobbles(bolts, 0.08, 2, 11)),
            At(
                3.4,
                Hide(greeting, hand),
                Insert(thrownBack.Up(1.34).Around(1.24), screen).From(8, above: 0),
                Bang("stun_gun", 6),
                Says("vorla_scream_long")
            ),
            Flicker(3.55, 0.2),
            Flicker(3.9, 0.8),
            Flicker(4.85, 0.15),
            Flicker(5.15, 0.2),
            At(5.4, Hide(bolts), Bang("explosion"), Plays("safe_done"), Singed(), Hangs(frizz, Bone.Head, (0, 0.34, -0.06)), Pops(frizz)),
            At(5.4, Medium().From(-14, above: 0)),
            At(6, Says("vorla_dizzy")),
            // She stands so low that her face is beside his.
            At(6.9, Stands(thrownBack.Shifted(0.12, -0.5, 0)), Plays("safe_combed")),
            At(6.9, CloseUp(combed.Around(0.25), screen.Up(-0.12).Around(0.2)).From(-38, above: 2).Room(0.95)),
            At(7.1, Show(comb), Grows(comb, new Vector3(1, 1, 0.05f), 0), Grows(comb, 1, 0.2), Hear("boing_small"), Says("vorla_hm")),
            At(7.4, Wobbles(frizz, 0.1, 0.5), Hear("kid_laugh")),
            At(7.8, Moves(comb, computer.Shifted(0.05, -0.1, 0), 0.5), Hear("scratch")),
            // The comb gets stuck in her hair, so he leaves it there and gives her a thumbs-up.
            At(8.75, Hide(comb), Show(thumb), Hangs(stuck, Bone.Head, (-0.38, 0.06, 0.06), roll: -24), Wobbles(stuck, 0.12, 0.6)),
            At(8.75, Bang("boing_small", 2), Wobbles(frizz, 0.1, 0.5), LooksAtCamera(), Says("vorla_sob"))
        );
    }

    /// <summary>
    /// The bomb whose button he pressed goes off in his hands. But there is a bigger button, and her computer asks him not to press it.
    /// </summary>
    static Reel PressesItAgain(SceneObject cage)
    {
        // The two explosions. Cues are tied to these names, so a blast moves together with its
        // sounds and poses; the cues between them have fixed times and must be checked by hand.
        const double First = 0.6,
            Again = 2.9;
        var button = computer.Shifted(0.2, 0.765, 0.87);
        // The frizz is chosen to suit the child being played, and one prop serves both blasts: it
        // grows to 0.42 at the first and 0.85 at the second.
        SceneObject child = TheChild(thrownBack.Shifted(0.1, 0, -0.2).Turned(-10)),
            bomb = Prop(SafeGagArt.Bomb, size: 1.1).Hidden(),
            bigger = Prop(SafeGagArt.BigRedButton, button).Hidden(),
            frizz = OfTheChild(SafeGagArt.JorysFrizz, SafeGagArt.WelnasFrizz),
            asked = Prop(SafeGagArt.DontPress, computer).Hidden(),
            told = Prop(SafeGagArt.ToldYou, computer).Hidden();
        var screen = computer.Shifted(-0.2, 1.01, 0.66).Around(0.34);
        // Cues marked By(child) act on the child, as she leaves at the start. His hand hovers 0.3
        // above the button from 1.9, then drops at 1.9 + 0.75 = 2.65 and takes 0.15, so it arrives
        // at 2.8, just before the second blast at 2.9. The button is then squashed to half its
        // height, and the screen's request changes to its reproach.
        return Film(
            5.4,
            At(0, SheLeaves, Hide(cage, "Security", "BoxWithEyeholes"), Show(child, bigger, asked), Plays("safe_presses").By(child)),
            At(0, Hangs(bomb, BoneOf(child, Bone.Chest), (0, -0.16, 0.3)), CloseUp(bomb, screen).From(-10, above: 4).By(child)),
            At(
                0,
                Reaches(Bone.LeftHand, bomb, 0, (-0.16, 0.12, 0)).By(child),
                Reaches(Bone.RightHand, bomb, 0.4, (0.02, 0.38, 0)).By(child)
            ),
            At(First, Hide(bomb), LetsGo(Bone.LeftHand, 0).By(child), LetsGo(Bone.RightHand, 0).By(child)),
            At(First, Bang("explosion", 7), Burst(Trace.Blast, thrownBack.Shifted(0.1, 0.5, 0.2), 0.32), HearChild("scream")),
            At(First, Plays("safe_singed").By(child), Dusted("B9BECB", 0.5, Stained.Clothes).By(child)),
            At(First, Hangs(frizz, BoneOf(child, Bone.Head), (0, 0.24, -0.03)), Grows(frizz, 0.42, 0)),
            At(1.6, Plays("safe_tempted").By(child), LooksAt(bigger).By(child), Hear("snare_roll")),
            At(1.9, Stands(computer.Shifted(0.68, 0, 1.1).Turned(-22)).By(child)),
            At(1.9, CloseUp(button.Up(0.1).Around(0.12), screen).From(20, above: 4).By(child)),
            At(
                1.9,
                Reaches(Bone.LeftHand, button.Up(0.3), 0.2).By(child),
                At(0.75, Reaches(Bone.LeftHand, button.Up(0.17), 0.15).By(child))
            ),
            At(Again, Hear("keypad"), Bang("explosion", 9), Burst(Trace.Blast, thrownBack.Shifted(0.25, 0.5, 0), 0.4)),
            At(Again, Hide(asked), Show(told), LooksAway().By(child), LetsGo(Bone.LeftHand, 0).By(child), Plays("safe_told").By(child)),
            At(Again, Grows(bigger, new Vector3(1.1f, 0.5f, 1.1f), 0.1), Dusted("8E8A9A", 0.7, Stained.Clothes).By(child)),
            At(Again, Stands(computer.Shifted(0.6, 0, 1.15).Turned(-8)).By(child)),
            At(Again, Grows(frizz, 0.85, 0.2), CloseUp(screen).From(-4, above: 0).Room(1.02).By(child), HearChild("ouch")),
            // The bomb also flashed on the player's own screen; that flash ends here.
            At(Again + 0.2, Hide("Bomb flash")),
            At(Again + 0.3, Wobbles(frizz, 0.15, 0.8), Hear("desk_bell")),
            // He can't resist the bigger button.
            At(4.5, Plays("safe_again").By(child), Hear("snare_roll", 0.6)),
            At(4.85, Reaches(Bone.LeftHand, button.Up(0.22), 0.25).By(child), LooksAt(bigger).By(child))
        );
    }

    /// <summary>
    /// Wrong guesses at the dial set off its alarm, and he ends up singing in a birdcage.
    /// She dangles the key just out of his reach.
    /// </summary>
    static Reel RingsTheAlarm(SceneObject cage)
    {
        var dial = computer.Shifted(0.25, 0, 1.5);
        // The key stays at this point and isn't hung on her hand. Her hand reaches 0.14 above it
        // and his stops 0.2 to the side and 0.14 below, so all three must be moved together.
        var dangles = thrownBack.Shifted(0.52, 1.2, 0.62);
        // The birdcage starts 2.7 above the spot where the child will stand, ready to drop. The
        // beak, crest and wings stay hidden until they are hung on the child's own bones.
        SceneObject child = TheChild(dial.Turned(200)),
            jail = Prop(SafeGagArt.Birdcage, thrownBack.Up(2.7)).Hidden(),
            beak = Prop(SafeGagArt.Beak).Hidden(),
            crest = Prop(SafeGagArt.Crest).Hidden(),
            wings = Prop(SafeGagArt.Wings).Hidden(),
            key = Prop(GOLDENKEY, dangles, 1.2).Tipped(90).Hidden(),
            siren = Light("FF4A30", thrownBack.Shifted(0, 2.2, 0.8), 1.3, 4);
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        // She is shrunk to 0.01 from the start and restored at 3, when she takes her place by the
        // cage. The child is put under the birdcage at 1.3; it drops at 1.8 and takes 0.25, so the
        // crash belongs at 2.05. The three notes start at 4.4, 4.75 and 5.1, and the last stops
        // rising at 5.5, within the film's 6.
        return Film(
            6,
            // She isn't in the first shot, because she is still on the stairs.
            At(0, Grows(Actor, 0.01, 0), Show(child), Hide("BoxWithEyeholes"), Plays("safe_dials").By(child), Hear("keypad")),
            At(0, Medium(computer.Shifted(0, 1.05, 1).Around(0.3)).From(-100, above: 6).OrMirrored().By(child)),
            At(0.7, Show(siren), Hear("alarm_clock"), Plays("safe_rings").By(child), LooksAtCamera().By(child)),
            At(1.3, Hide(cage, "Security"), Stands(thrownBack.Turned(-6)).By(child), Plays("safe_caught").By(child), Hear("fall_whistle")),
            At(1.3, Wide(thrownBack.Up(1.6).Around(0.15)).From(0, above: 2).By(child)),
            At(1.8, Show(jail), Slides(thrownBack, 0.25).By(jail).Eased(Ease.InQuad)),
            At(2.05, Bang("crash_dishes", 6), Burst(Trace.Dust, thrownBack), Hear("kid_ouch"), Plays("safe_caged").By(child)),
            At(
                3,
                Hide(siren),
                Hangs(beak, head),
                Hangs(crest, hair, (0, 0.02, 0.02)),
                Hangs(wings, BoneOf(child, Bone.Chest)),
                Grows(Actor, 1, 0),
                Stands(thrownBack.Shifted(1.02, 0, 0.12).Turned(-24)),
                Plays("safe_dangles"),
                Show(key),
                Reaches(Bone.LeftHand, dangles.Up(0.14), 0),
                Plays("safe_begs").By(child),
                Reaches(Bone.RightHand, dangles.Shifted(-0.2, -0.14, -0.04), 0.3).By(child),
                Reaches(Bone.LeftHand, jail, 0.1, (-0.16, 0.85, 0.48)).By(child)
            ),
            At(
                3,
                CloseUp(head, hair, key, thrownBack.Up(1.8).Around(0.1)).From(12, above: 3),
                Says("vorla_laugh_mean"),
                Hear("keys_jingle")
            ),
            At(3.3, Wobbles(key, 0.16, 2.6, 3)),
            // He sings for her, in the hope that she will let him out.
            At(4.4, LooksAtCamera().By(child), Wobbles(wings, 0.15, 1.6, 4)),
            At(4.4, [.. Enumerable.Range(0, 3).Select(i => Sings(i).After(i * 0.35))])
        );

        // Each call makes its own note, so that several can be in the air at once. They end at
        // 0.24, 0.41 and 0.58 to the side, and the middle one rises 0.16 higher than its
        // neighbours.
        Cue Sings(int i)
        {
            var note = Prop(SafeGagArt.Song, thrownBack.Shifted(0, 1.05, 0.4), 0.75).Hidden();
            return At(
                0,
                Show(note),
                Moves(note, thrownBack.Shifted(0.24 + i * 0.17, 1.5 + i % 2 * 0.16, 0.5), 0.4),
                Hear("squeak_toy", 0.6)
            );
        }
    }

    /// <summary>
    /// The memory stick holds nothing but homework, which bites. He waves a white flag, gets a mark for it, and is eaten.
    /// </summary>
    static Reel EatsHim(SceneObject cage)
    {
        // The beats of the film in order. Several cues add small offsets to them, such as Marked -
        // 0.4 for raising the pencil, so leave room between neighbours when retiming.
        const double Opens = 0.95,
            Shuts = 1.75,
            SheSees = 2.6,
            GivesUp = 3.5,
            Marked = 4.7,
            Sinks = 6.2,
            Gulps = 7.05;
        var screen = computer.Shifted(-0.2, 0.8, 0.62);
        // The last shot shows no floor, so she can stand lower to bring their faces close together.
        Spot bites = computer.Shifted(0.8, 0, 1.9),
            his = computer.Shifted(-0.1, 0.35, 1.9),
            hers = his.Shifted(1.18, -0.68, 0).Turned(-14),
            waved = his.Shifted(0.3, 0.86, 0.02);
        // The mark is a child of the flag but hidden on its own, so the flag can rise blank and
        // get its mark later. The cover is a separate prop on its hinge, which lets it open and
        // shut while the back and pages keep still.
        SceneObject child = TheChild(computer.Shifted(0.82, 0, 1.35)),
            board = Prop(SafeGagArt.Blackboard, computer.Shifted(0.3, 0, 1)).Hidden(),
            cover = Prop(SafeGagArt.Cover, SafeGagArt.Hinge),
            pages = Prop(SafeGagArt.Pages),
            book = Group("Homework", screen.Turned(-20), Prop(SafeGagArt.BackOfTheBook), pages, cover).Tipped(6, -10).Hidden(),
            mark = Prop(SafeGagArt.Mark).Hidden(),
            flag = Prop(SafeGagArt.WhiteFlag, waved.Up(-0.5)).With(mark).Hidden(),
            red = Prop(SafeGagArt.RedPencil, waved.Shifted(0.4, 0.36, 0.12)).Tipped(0, 60).Hidden();
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        // The cover turns by -155 and later by 155, which cancel out, so both must change
        // together. It shuts from 1.75 to 1.83, the moment the pages return and the bite sounds.
        // From SheSees the child and the book share one spot, so lowering him by 0.14 and then
        // 0.45 sinks him into the book. The flag is its own prop, not part of the child, and goes
        // on waving after he is hidden at 7.2, right up to the end at 7.8.
        return Film(
            7.8,
            At(0, SheLeaves, Hide(cage, "Security", "BoxWithEyeholes", "Lab/Table", "Lab/Still", "Lab/Rubber mat"), Show(child, book)),
            At(0, Medium(screen.Shifted(0, 0.25, 0.4).Around(0.42)).From(-4, above: 4).By(child), Plays("safe_pleased").By(child)),
            At(0, Grows(book, 0.2, 0), Grows(book, 0.75, 0.9), Moves(book, screen.Shifted(0.1, -0.06, 0.4), 0.9), Bang("boing_small", 1)),
            // From here on a blackboard hides the crowded lab.
            At(Opens, Show(board), Stands(bites).By(child), Plays("safe_sees").By(child), Hear("page")),
            At(Opens, Stands(bites).By(book), Grows(book, 1, 0), Hide(pages), Spins(cover, 0, -155, 0, 0)),
            At(Opens, Medium(bites.Up(0.1).Around(0.1), bites.Shifted(-1.25, 0.42, 0.8).Around(0.14)).From(-6, above: 4).By(child)),
            At(Shuts, Spins(cover, 0, 155, 0, 0.08)),
            At(
                Shuts + 0.08,
                Show(pages),
                Bang("door_slam", 6),
                CloseUp(head, hair, bites.Up(0.52).Around(0.3)).From(12, above: 5).By(child),
                Plays("safe_bitten").By(child),
                Reaches(Bone.LeftHand, book, 0, (-0.28, 0.85, 0.14)).By(child),
                Reaches(Bone.RightHand, book, 0, (0.28, 0.85, 0.14)).By(child),
                HearChild("ouch")
            ),
            At(SheSees, Stands(hers), Plays("safe_delighted"), Says("vorla_yum"), Stands(his).By(child), Stands(his.Turned(-16)).By(book)),
            At(
                SheSees,
                CloseUp(
                        his.Shifted(-0.05, 1.14, 0).Around(0.24),
                        waved.Shifted(0.3, 0.38, 0).Around(0.2),
                        his.Shifted(-0.3, 0.62, 0.4).Around(0.1)
                    )
                    .From(14, above: 7)
            ),
            At(
                GivesUp,
                Pops(flag, seconds: 0.2),
                Moves(flag, waved, 0.2),
                Reaches(Bone.RightHand, flag, 0, (0.035, 0.07, 0.015)).By(child),
                Hear("squeak_toy", 0.6)
            ),
            At(GivesUp, Plays("safe_hopes").By(child), Plays("safe_touched")),
            At(GivesUp + 0.3, Wobbles(flag, 0.1, 0.7, 3)),
            At(Marked - 0.4, Show(red), Reaches(Bone.LeftHand, red, 0.2), Plays("safe_marks")),
            At(Marked, Show(mark), Hear("scribble"), Plays("safe_marked").By(child)),
            At(Sinks, Moves(child, his.Up(-0.14), 0.3), Hear("slide_whistle", 0.5)),
            At(Sinks, Hide(red), LetsGo(Bone.LeftHand), Plays("safe_misses_him")),
            At(Gulps, Moves(child, his.Up(-0.45), 0.12), LetsGo(Bone.LeftHand).By(child), LetsGo(Bone.RightHand).By(child)),
            At(Gulps, Grows(book, new Vector3(1.05f, 0.92f, 1.25f), 0.12), At(0.12, Grows(book, 1, 0.3)), Hear("drink"), LooksAtCamera()),
            // From inside the book, he still waves his white flag.
            At(Gulps + 0.15, Hide(child), Wobbles(flag, 0.1, 0.6, 3))
        );
    }
}
