/*
 * Sets up the level in which he dusts her towel, and stages both of its endings. Build wires the
 * towel's target: itching powder leads to EndFilm, and talcum powder to OnlyTalc. The endings are
 * made of reels, lists of cues with times, that move actors, props, camera and sounds. Nearly all
 * places derive from a few static spots such as post, rug and tub, so shifting one of those shifts
 * the scenes that use it. Both endings use OutOfTheWay to move him while the picture is dark.
 */
using Content.Gags;
using Content.HouseParts;
using Content.Pictures;
using Content.Puzzles;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He dusts her towel with itching powder. Every door is bolted, but the kitchen window isn't.</summary>
static partial class ItchingPowder
{
    /// <summary>The towel hangs on the west side of a brass post, and she stands beside it.</summary>
    static readonly Spot post = On(4.4, 3.2, 15.95, 200),
        dries = post.Ahead(0.62),
        tub = On("bathroom/bathtub").Floor.Facing(270),
        mat = On(2, 3.2, 16.1, 330),
        rug = On(3.4, 3.2, 15.6, 180),
        besideHer = rug.Shifted(-0.5, 0.72, 0.1).Turned(8),
        crock = On("cellar/workbench").Floor.Shifted(0.45, 0.82, -0.1);

    /// <summary>
    /// The colours of the dust clouds: the first for the itching powder, the other two for the
    /// scenes with talcum and her powder box.
    /// </summary>
    static readonly Color powder = "FF9A3C",
        talc = "EEF1FF",
        blusher = "FFB0CC";

    /// <summary>
    /// Puts the level together. The towel and the post are made once here and handed to both
    /// endings, so the films move and hide the very things that he sees in the bathroom.
    /// </summary>
    [Template("Levels/ItchingPowderLevel")]
    static SceneObject Build()
    {
        // The lid lies 0.08 above the tin in the same jar, and the tin is chained to the taking of
        // the lid, so the lid has to go first.
        var lid = Item(BLENDER_LID, crock.Up(0.1));
        lid.LocalScale = new(2.2f);
        var tin = Item(ITCHPOWDER, crock.Up(0.02));
        var opened = Taken(lid).Then(tin);

        // The dust is a child of the towel, so it stays on it wherever the film takes the towel.
        // It is hidden until the right powder is used.
        SceneObject dust = Prop(Dust).Hidden(),
            towel = Prop(Towel, post.Shifted(0.36, 1.32, 0.05)).With(dust),
            stand = Prop(Post, post);
        // The box is 0.8 high with its centre at 0.4, so it stands on the foot of the post. It
        // keeps to the slim post and leaves the towel beside it free.
        stand.Add(new BoxCollider { Center = new(0, 0.4f, 0), Size = new(0.12f, 0.8f, 0.12f) });
        var target = Target("Her towel", post.Shifted(0.36, 1, 0.05), size: (0.6, 0.8, 0.3));
        // Switches off the target's item placer. Both powders bring it on, so that a second one
        // can't be used after the first.
        var spent = new SceneObject("Nothing more").With(new DisableItemPlacerComponent { ItemPlacerToDisable = target.It });
        target.SpoiltBy(TALCPOWDER, OnlyTalc(towel, stand), Pours(TALCPOWDER, Color.White), spent);
        // The last film waits for 2.5 seconds, which leaves room for the pouring, a film of 1.4
        // seconds.
        var dusted = target.Wants(ITCHPOWDER).Then(dust, spent, Pours(ITCHPOWDER, powder)).Then(2.5, EndFilm(towel, stand));

        return Level(
            "ItchingPowderLevel",
            playerAt: Start.Drive,
            herDay: [Does(DoExercise1).For(50), Does(BrushHair1).For(60), Does(Cooking).For(25), HappyToWatchTv],
            opening: Film(
                5.4,
                At(0, Wide().From(30)),
                At(1.5, Medium().From(15)),
                At(3, Insert(towel).From(20, above: 14).Room(1.5)),
                At(4.2, Show(MeanwhileOutside()))
            ),
            comesLookingAfter: 150,
            steps:
            [
                new("Climb in through the kitchen window", "the drive, at the step below the window", ReachIndoors())
                {
                    IsOnTheWay = true,
                    LeadsTo = [On(17.3, 0, 23.5).Put(new("Below the window"))],
                },
                new("Lift the lid off the jar in the cellar", "the cellar, on the workbench", opened)
                {
                    IsOnTheWay = true,
                    IsToFetch = true,
                },
                new("Take the itching powder", "the cellar, on the workbench", tin),
                new("Dust her towel", "the bathroom, on the brass post", dusted),
                Watches("Watch her take a bath", "the bathroom"),
            ],
            parts: [BoltedDoors(), Prop(Crock, crock), stand, towel, Item(TALCPOWDER, On("bathroom/linen").Aside(0.2))]
        );
    }

    /// <summary>Fades from her bathroom to the drive, where he is locked out.</summary>
    static SceneObject MeanwhileOutside()
    {
        // The cover starts fully transparent, so showing the sheet doesn't darken the picture at
        // once. The darkening is left to the fader, which gets the cover's image. The opening
        // shows this at 4.2 of its 5.4 seconds, so a longer fade would need a longer film.
        var sheet = Sheets.Sheet("Meanwhile, outside", SheetLayer.Effects).Hidden();
        var dark = sheet.Cover("Dark", Tone.Night.WithAlpha(0)).Get<Image>()!;
        return sheet.With(new FadeInOutScreen { fadingImage = dark });
    }

    /// <summary>
    /// Locks five entrances for the player as soon as the object is enabled. The kitchen window
    /// isn't in the list, which leaves it as his way in. A new entrance to the house has to be
    /// added here, or he could walk in through it.
    /// </summary>
    static SceneObject BoltedDoors()
    {
        // Add returns the component rather than its object. The calls below need the component as
        // their target, and the object is reached through it.
        var bolts = new SceneObject("Bolted doors").Add<DoorsManipulator>();
        Door[] entrances = [Door.Back, Door.Front, Door.Side, Door.Terrace, Door.Sliding];
        bolts.Object.Add(
            new EnableDisableInvoke { onEnable = new([.. entrances.Select(door => Call.To(bolts, it => it.LockDoorForPlayer((int)door)))]) }
        );
        return bolts.Object;
    }

    /// <summary>
    /// A short film in which the tin tips over the towel and lets out a puff. It serves both
    /// powders, which differ in the item and the colour.
    /// </summary>
    static SceneObject Pours(ItemName what, Color color)
    {
        // The tin tips from 100 to 160 degrees in the first quarter of a second and stays there,
        // and the toggle comes at 1.25, just before the end. The puff at 0.3 in the film below is
        // timed to follow the tipping, so change them together.
        var look = Prop(what, size: 1.5).Moving("0 . turn 0 0 100 | .25 . turn 0 0 160 back | 1.3 . turn 0 0 160 | 1.25 @ToggleObject");
        look.Add<ItemAnimatorHelper>();
        // The tin hangs at 1.62, above the puff at 1.3, so that the powder seems to fall from it.
        var tin = Group("Tin", post.Shifted(0.36, 1.62, 0.12), look).Hidden();
        return Meanwhile(
            Film(
                1.4,
                At(0, Show(tin), Wobbles(tin, 0.3, 1.2, 5), Hear("spray_puff")),
                At(0.3, Burst(Trace.Dust, post.Shifted(0.36, 1.3, 0.1), 0.5, color))
            )
        );
    }

    /// <summary>The last film. While the picture is dark, he is moved out of the way. Then she comes to dry herself.</summary>
    static SceneObject EndFilm(SceneObject towel, SceneObject stand)
    {
        // The rash and the marks are made here because they outlive a single reel: the first reel
        // hangs them on her, and the second one hides the marks when she dives.
        var rash = Prop(Rash).Hidden();
        SceneObject[] marks = [ZigZags(), ZigZags()];
        // Both reels are made before the film, because its two stops last as long as the reels do.
        // Lengthening a reel therefore lengthens its stop as well.
        var itches = AllOfHerItches(towel, stand, rash, marks).On(new Punchline { takesScreen = true }, "She itches");
        var dives = IntoTheTub(itches.Object, marks).On(new Punchline { takesScreen = true }, "She dives");
        var film = StandIn.Bathes(
            new(5.4f, 3.2f, 15.3f),
            new(dries.At, dries.Yaw, Enemy_States.IchingVeryBadly, itches.seconds, SeenFrom: new(2.4f, 4.6f, 14.5f))
            {
                Shows = [itches.Object],
                Pace = 0.9f,
            },
            new(mat.At, mat.Yaw, Enemy_States.TakeBath, dives.seconds, SeenFrom: new(1, 4.8f, 14.4f))
            {
                Walks = Enemy_States.ItchingWalk,
                Pace = 3.4f,
                Shows = [dives.Object],
            },
            tub.At
        );
        // The reels get their actor afterwards, since her body exists only once the film has been
        // made. Without this line their cues would have nobody to act on.
        itches.actor = dives.actor = film.Body.Parent;
        // The scratching sound that the first reel calls for by its event, at 2.9 and again at 4
        // seconds.
        film.Body.Add(new CinematicSounds { workingAudio = film.Body.Part("Scratching").Add(new AudioSource { Clip = Line("scratch") }) });
        var away = OutOfTheWay();
        SceneObject whole = film;
        // A film of no length that changes her clothes at once. It takes the actor from the first
        // reel, so it must come after the line that sets it.
        var changes = Film(0, Dress(People.Vorla.Bathing)).On(new Punchline { actor = itches.actor }, "She changes").Object;
        // Both are hidden until the picture is dark, so neither his jump to another place nor her
        // change of clothes is seen. The film must have a FadedEndCinematic for this.
        whole.With(away, changes).Get<FadedEndCinematic>()!.enableObjectsDuringFading.AddRange([away, changes]);
        return whole;
    }

    /// <summary>
    /// Makes a hidden group that sets the player's position to a mark. The mark is looked up as the
    /// first child, so nothing may be put in front of it. A new group is made for each ending.
    /// </summary>
    static SceneObject OutOfTheWay()
    {
        var away = Group("Out of the way", default, Group("His mark", (3, 3.25, 11)).Hidden()).Hidden();
        return away.With(new SetPlayerPosition { Point = away.Child(0) });
    }

    /// <summary>She dries her neck, twitches once, twitches again, and then rubs her back against the post like a bear.</summary>
    static Reel AllOfHerItches(SceneObject towel, SceneObject stand, SceneObject rash, SceneObject[] marks)
    {
        // Cues go by their times and not by their place in the list: the turn at 3.9 stands before
        // cues at 2.9. Her right hand lets go before Dries ties both hands to the towel, and both
        // let go when it flies off, or they would reach after it. The rocking of the post starts
        // and ends at a yaw of 200, the one that the spot post has, so it is left as it stood. If
        // that yaw changes, the string must follow.
        return Film(
            5.6,
            At(0, Stands(dries), Medium(towel).From(15), Plays("itch_begins"), Reaches(Bone.RightHand, towel, 0.3, (0, -0.1, 0.05))),
            At(0.45, LetsGo(Bone.RightHand), Dries(towel), Hear("cloth"), Says("vorla_hum_2")),
            At(0.8, Burst(Trace.Dust, dries.Up(1.45), 0.55, powder), Wobbles(towel, 0.15, 1)),
            At(1.3, Burst(Trace.Dust, dries.Up(1.45), 0.55, powder)),
            At(1.8, CloseUp().From(10).Room(1.2), Hear("boing_small"), Says("vorla_hm")),
            At(
                2.1,
                Hangs(rash, Bone.Head),
                Bumps(Bone.LeftArm, -1),
                Bumps(Bone.LeftForearm, -1),
                Bumps(Bone.RightArm, 1),
                Bumps(Bone.RightForearm, 1),
                Hear("ui_pop"),
                Stain("FFC8B4", Stained.Face, 0.3)
            ),
            At(
                2.9,
                Medium(Bone.Hips).From(10, above: 2).Room(1.15),
                Bang("spring"),
                Says("vorla_scream"),
                Event(nameof(CinematicSounds.WorkingSound))
            ),
            At(2.9, LetsGo(Bone.LeftHand), LetsGo(Bone.RightHand), Flies(towel, dries.Shifted(-1, 0.06, -0.1), 0.35, 0.4, spin: 270)),
            At(2.95, TurnsToCamera(0.15)),
            At(3.9, Turns(dries.Yaw, 0.1)),
            At(2.9, Hangs(marks[0], Bone.LeftHand), Hangs(marks[1], Bone.RightHand), Wears(Trace.Sweat)),
            At(
                4,
                Slides(post.Ahead(0.2), 0.2),
                Wide(stand).From(50, above: 2).Room(0.95),
                Event(nameof(CinematicSounds.WorkingSound)),
                Says("vorla_pain")
            ),
            At(
                4.2,
                Acts(
                    stand,
                    "0 . turn 0 200 0 | .2 . turn -9 200 0 | .4 . turn 0 200 0 | .6 . turn -9 200 0 | .8 . turn 0 200 0 | 1 . turn -9 200 0 | 1.3 . turn 0 200 0"
                )
            ),
            At(4.6, Burst(Trace.Dust, post.Up(1.2), 0.6, powder), Hear("squeak_shoe")),
            At(5.5, Plays("itch_walk", 2))
        );
    }

    /// <summary>She holds the towel with both hands, up to her chin.</summary>
    static Cue Dries(SceneObject towel) =>
        At(
            0,
            Hangs(towel, Bone.Chest, (0, 0.3, 0.17)),
            Reaches(Bone.LeftHand, towel, 0.2, (-0.2, -0.05, 0.06)),
            Reaches(Bone.RightHand, towel, 0.2, (0.2, -0.05, 0.06))
        );

    /// <summary>
    /// Hangs a new rash on one part of an arm. Just the sign of side counts: below zero the prop is
    /// turned by 180 degrees for the left arm, otherwise it stays as it is.
    /// </summary>
    static Cue Bumps(Bone arm, int side) => Hangs(Prop(ArmRash).Hidden(), arm, On(0, 0, 0, side < 0 ? 180 : 0));

    /// <summary>
    /// Makes a new object at each call, because her two hands need one each. It spins fast around
    /// all three axes, so the marks seem to flicker around the hand.
    /// </summary>
    static SceneObject ZigZags()
    {
        var marks = Prop(ScratchMarks).Hidden();
        marks.Add(new Rotate { rotateAngle = Vector3.One, speed = 500 });
        return marks;
    }

    /// <summary>She dives into the tub head first. When she comes up, her rubber ducks fall in, and catch the itch from her.</summary>
    static Reel IntoTheTub(SceneObject before, SceneObject[] marks)
    {
        // The array matters. The ducks are used in three places below, and a lazy query would make
        // new ones each time, so the ducks that get the rash wouldn't be those that fell. They
        // start in a row 0.2 apart, turned 25 degrees further from one to the next.
        var ducks = Enumerable
            .Range(0, 5)
            .Select(i => Prop(Sanitary.Duck.Mesh, tub.Shifted(0.5, 1.5, 0.5 - i * 0.2).Facing(180 + i * 25), 1.7).Hidden())
            .ToArray();
        // The splash at 0.45 meets the end of her slide of 0.5. Times inside a cue count from that
        // cue: the ducks fall from 2.2 on, 0.12 apart, so the last one starts at 2.68 and lands at
        // 3.18. Its rash comes at 2.95 + 0.32 = 3.27. The rashes follow each other faster than the
        // falls, so a later or slower fall would soon let a duck itch in the air. Even ducks land
        // at -0.12 and odd ones at 0.12, in two rows.
        return Film(
            3.8,
            At(
                0,
                Hide([before, .. marks]),
                Stands(mat),
                Wide(tub.Up(0.5).Around(0.7)).From(-150, above: 10),
                Plays("itch_dives"),
                Slides(tub, 0.5, arc: 0.5),
                Turns(270, 0.5)
            ),
            At(0.45, Bang("splash_big", 6), Burst(Trace.Splash, tub.Up(0.6), 1), Insert(tub.Up(0.95).Around(0.8)).From(-80, above: 10)),
            At(1.5, Show([.. new[] { 0.42, 0.2, -0.02 }.Select(ahead => (Role)Effect(Trace.Foam, tub.Shifted(0, 0.68, ahead), 1))])),
            At(1.7, Hear("splash"), Burst(Trace.Splash, tub.Up(0.6), 0.7), Says("vorla_yum"), Medium().From(-45, above: 14).Room(1.2)),
            At(
                2.2,
                [
                    .. ducks.Select(
                        (duck, i) =>
                            At(i * 0.12, Falls(duck, tub.Shifted(i % 2 * 0.24 - 0.12, 0.8, 0.55 - i * 0.14), 0.5), Hear("squeak_toy", 0.5))
                    ),
                ]
            ),
            At(2.8, Medium(ducks[2]).From(-22, above: 12)),
            At(
                2.95,
                [
                    .. ducks.Select(
                        (duck, i) =>
                            At(i * 0.08, Hangs(Prop(DuckRash, size: 1.7).Hidden(), duck), Wobbles(duck, 0.2, 0.6, 7), Hear("ui_pop", 0.6))
                    ),
                ]
            ),
            At(2.9, LooksAtCamera(), Hear("scratch"), Says("vorla_sob"))
        );
    }

    /// <summary>The spoilt prank: the powder is only talc, and she knows whom to thank for it.</summary>
    static Answer OnlyTalc(SceneObject towel, SceneObject stand)
    {
        // Made outside the function below, which then puts it under the point that she comes to
        // and gives its transparent cover to that point for the fade.
        var sheet = Sheets.Sheet("Fade", SheetLayer.Effects);

        return SheComes<RedirectEnemyToMeUpdated>(
                dries,
                Enemy_States.DetectPrankStanding,
                point =>
                {
                    sheet.SetParent(point.Object);
                    point.fadingImage = sheet.Cover("Dark", Tone.Night.WithAlpha(0)).Get<Image>()!;
                    // He is moved while the picture is dark. The reels show a child of their own
                    // beside her, so the player mustn't stand in the way.
                    point.enableObjectsDuringFading = [OutOfTheWay()];
                    point.positionOnRedirectStart = Group("On the landing", On(7.4, 3.2, 17.5, 200));
                }
            )
            .Blindly()
            .Loses(
                ItTicklesHim(towel, stand).Then(HerPowderPuff()),
                "Only talcum!",
                "You make a lovely powder puff. The itchy stuff is in the cellar"
            );
    }

    /// <summary>The talc doesn't itch, and she purrs in a white cloud. But the cloud drifts, and tickles his nose.</summary>
    static Reel ItTicklesHim(SceneObject towel, SceneObject stand)
    {
        // The mirror and the shade form a plain setting for the close shot. The film hides the
        // post, the towel and other things in the bathroom, and the prop cuddled takes the place
        // of the towel in her arms.
        SceneObject child = TheChild(besideHer),
            mirror = Prop(LitMirror, On(1.9, 5.4, Plan.Bathroom.InnerNorth - 0.02, 180)).Hidden(),
            shade = Prop(Shade, rug.Ahead(-1)).Hidden(),
            cuddled = Prop(Cuddled).Hidden(),
            finger = new("Finger");
        // The finger is an empty object that hangs on the child's head, so his hand keeps to his
        // face while the head moves. Her own hands reach for fixed points near the rug. The three
        // clouds go from 0.3 over 0.05 to -0.3, towards the child, who stands at -0.5. At the end
        // the child is hidden, because the next reel brings one of its own to the same spot.
        return Film(
            2.2,
            At(
                0,
                Hide(stand, towel, "Bathroom/Bloomers", "Bathroom/Bathrobe", "Bathroom/TowelStand"),
                Hide("Bathroom/Bathing beauty", "Bathroom/Eye chart", "Bathroom/ShampooShelf", "Bathroom/Shampoo"),
                Show(mirror, shade),
                Dress(bathrobe.Cloth),
                Stands(rug)
            ),
            At(
                0,
                Plays("itch_cuddles"),
                Says("vorla_hum_2"),
                Hear("cloth"),
                Hangs(cuddled, Actor, On(0.25, 1.7, 0.04), roll: -6),
                Reaches(Bone.LeftHand, rug.Shifted(0.14, 1.42, 0.27).Turned(70).Put(new("Left")), 0, turns: true),
                Reaches(Bone.RightHand, rug.Shifted(0.38, 1.54, 0.09).Turned(-45).Put(new("Right")), 0, turns: true)
            ),
            At(0, Show(child), Plays("itch_tickles").By(child), BothFaces(rug.Shifted(0.4, 1.75, 0.2).Around(0.1))),
            At(0.1, Says("vorla_yum"), Hangs(finger, BoneOf(child, Bone.Head), On(-0.078, 0.1, 0.2, 90))),
            At(0.45, Reaches(Bone.LeftHand, finger, 0.15, turns: true).By(child), Hear("squeak_toy", 0.4)),
            At(0.05, Cloud(talc, 0.3, 1.75)),
            At(0.7, Cloud(talc, 0.05, 1.95)),
            At(1.3, Cloud(talc, -0.3, 2)),
            At(2.2, Hide(child, cuddled))
        );
    }

    /// <summary>
    /// Frames her head, at 1.86 above the rug, together with his, which is at 0.72 + 0.98 = 1.7.
    /// More targets widen the shot. With none given, the two faces alone set it.
    /// </summary>
    static Cue BothFaces(params Role[] more) =>
        Insert([rug.Up(1.86).Around(0.35), besideHer.Up(0.98).Around(0.38), .. more]).From(0, above: 2);

    /// <summary>Powder hangs in the air behind the two of them, where it doesn't hide their faces, and thins out.</summary>
    static Cue Cloud(Color color, double aside, double up, double size = 1)
    {
        // Size scales the two measures of the puffs but not their number, so a large cloud is also
        // a thinner one.
        var grains = Specks.Once(3, Specks.Puffs(color, 0, 0.6f, 70, 1.7f, 0.4f * (float)size, 0.8f * (float)size, drag: 1.5f, area: 0.2f));
        grains.Swells = false;
        // The end colour is the same one without any alpha, so the cloud turns transparent without
        // changing its tint.
        grains.EndColor = color.WithAlpha(0);
        var cloud = rug.Shifted(aside, up, -0.5).Put(new("Powder")).With(grains).Hidden();
        // Hidden first and then shown, so that the cloud starts afresh at its cue even if it was
        // still on.
        return At(0, Hide(cloud), Show(cloud));
    }

    /// <summary>
    /// His sneeze turns both of them white, and gives him a head like a powder puff.
    /// So she dips him into her powder, and dabs her cheek with him.
    /// </summary>
    static Reel HerPowderPuff()
    {
        // The later cues count from these two, so moving Dips moves the whole second half. The
        // length of the film, 4.3, doesn't follow: the last cue comes at 2.5 + 1.35 = 3.85, and a
        // later one needs a longer film.
        const double Dips = 1.5,
            Dabs = Dips + 1;
        // Hold is an empty object that hangs on the child, and her left hand reaches for it. So
        // her hand goes along as he is dipped and lifted, without a path of its own.
        SceneObject child = TheChild(besideHer),
            puff = Prop(Puff).Hidden(),
            body = Prop(SoftBody).Hidden(),
            table = Prop(Table).Hidden(),
            box = Prop(PowderBox).Hidden(),
            dab = Prop(Dab).Hidden(),
            hold = new("Hold");
        // Where his feet are while she dips him into the powder, and while she dabs her cheek with him.
        Spot dipped = rug.Shifted(-0.55, 1.3, 0.4),
            near = rug.Shifted(-0.38, 1.08, 0.1),
            away = near.Aside(-0.03);
        // The child starts 0.16 above the powder and drops into it at 1.6 within 0.12, so the poof
        // at 1.7 comes as he lands. At 2.2 he is put beside her face and moves in over 0.25, which
        // ends just before the dab at 2.5. He grows from 0.6 to 0.75 on the way, and hold is hung
        // anew because his pose has changed. The table and the box are hidden at the same cue, as
        // the camera goes to her face.
        return Film(
            4.3,
            At(0, LetsGo(Bone.LeftHand, 0), LetsGo(Bone.RightHand, 0), Show(child), Plays("itch_sneezes").By(child), BothFaces()),
            At(0, Hear("kid_sneeze"), Bang("poof"), Cloud(talc, -0.3, 1.75, 1.5), Cloud(talc, 0.35, 1.75, 1.5)),
            At(0, Dress(powdered), Dusted(talc, 0.9).By(child), Plays("itch_turns_white")),
            At(0.6, Hangs(puff, BoneOf(child, Bone.Head)), Pops(puff, 1, 0.3), Hear("boing_small"), Plays("itch_fluffy").By(child)),
            At(1, Says("vorla_hm")),
            At(
                Dips,
                Hangs(table, Actor, (-0.4, 1.32, 0.55)),
                Hangs(box, Actor, (-0.55, 1.32, 0.4)),
                Plays("itch_dip"),
                Says("vorla_hum_3"),
                Hangs(body, child, (0, 0.54, 0)),
                Stands(dipped.Up(0.16)).By(child),
                Grows(child, 0.6, 0),
                Plays("itch_handle+face:m_shock").By(child),
                Hangs(hold, child, (0.1, 0.56, -0.1)),
                Reaches(Bone.LeftHand, hold, 0),
                Insert(rug.Shifted(-0.4, 1.71, 0.5).Around(0.4)).From(0, above: 3)
            ),
            At(Dips + 0.1, Moves(child, dipped, 0.12)),
            At(Dips + 0.2, Hear("poof"), Wobbles(puff, 0.1, 0.3), Cloud(blusher, -0.5, 1.7)),
            At(
                Dips + 0.7,
                Hide(table, box),
                Stands(near.Shifted(-0.2, 0, 0)).By(child),
                Moves(child, near, 0.25),
                Grows(child, 0.75, 0.25),
                Plays("itch_dab"),
                Plays("itch_handle").By(child),
                Hangs(hold, child, On(0, 0.36, 0.2, 90)),
                Insert(rug.Up(1.9).Around(0.34), near.Up(0.68).Around(0.24)).From(0, above: 2)
            ),
            At(Dabs, Hangs(dab, Bone.Head), Hear("poof", 0.3), Wobbles(puff, 0.1, 0.3), Cloud(blusher, -0.3, 2, 0.6)),
            At(Dabs + 0.7, Moves(child, away, 0.15), Plays("itch_preens"), Plays("itch_sneezes_again").By(child)),
            At(Dabs + 1.3, Hear("squeak_toy"), Wobbles(puff, 0.08, 0.4), Cloud(blusher, -0.7, 1.8, 1.3)),
            At(Dabs + 1.35, Plays("itch_startled"), Says("vorla_gasp"))
        );
    }
}
