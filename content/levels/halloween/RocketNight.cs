/*
 * Builds the rocket level and both of its outcomes. Build creates the rocket, its launcher and one
 * target around them, which accepts either of two items: glue leads to her walk and the LiftOff
 * film, matches lead straight to the TooEarly film. Both films are made while the level is being
 * built, and they move and hide the same rocket and launcher. Nearly everything in the garden is
 * placed relative to pad, which must stay declared ahead of the spots computed from it, because
 * static fields are initialised in order. Components added in Rocket and Signpost change the scene
 * when the level returns.
 */
using Content.Gags;
using Content.Pictures;
using SkiaSharp;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He puts glue on the handle of her firework rocket, so that she takes off with it.</summary>
static partial class RocketNight
{
    /// <summary>She stands to the rocket's right, with the pool and the open sky behind her.</summary>
    static readonly Spot pad = On(12.2, 0, 2.2),
        beside = pad.Shifted(0.62, 0, 0.12),
        inTheSky = pad.Shifted(-3.6, 5.6, -13);

    /// <summary>
    /// Where the handle is held, measured from the rocket's own origin. The smear is a child of the
    /// rocket and uses it as it stands, as do the hands that reach for the rocket. Smearing adds it
    /// to pad instead: 12.2 + 0.3, 1.25 and 2.2 + 0.1 give (12.5, 1.25, 2.3) in the garden.
    /// </summary>
    static readonly Vector3 grip = new(0.3f, 1.25f, 0.1f);

    /// <summary>The later chapter in which this level returns, with three more rockets strapped to hers.</summary>
    const int Second = 18;

    /// <summary>The material of her rocket and of the things around it. It glows a little, because no lamp lights the lawn.</summary>
    static readonly Material moonlit = new("Moonlit paper") { Roughness = 0.6f, Glow = 0.2f },
        secondPaper = new("Second rocket") { Tint = "E080FF", Glow = 0.3f };

    /// <summary>
    /// The lit sky borrows the ordinary night sky's picture, so the two differ in glow and not in
    /// their stars. The dashes of the running sparks keep clear of the picture's edges: even with
    /// rounded ends they lie within 4 to 118 of 128 across and 4 to 28 of 32 down. That way no dash
    /// is cut where the picture repeats.
    /// </summary>
    static readonly Material litSky = new("Night sky, lit up") { Picture = HouseParts.Skies.Night.Picture, Glow = 1.5f },
        streaks =
            new("Running sparks")
            {
                Kind = SurfaceKind.Light,
                TwoSided = true,
                Glow = 1,
                Picture = new(
                    "Running sparks",
                    128,
                    32,
                    canvas => new Sketch(canvas).Line("M8 16H52M70 8H86M78 24H92M106 15H114", Color.White, 8)
                )
                {
                    Repeats = true,
                },
            };

    /// <summary>A point of light with its halo, and the trail that it leaves.</summary>
    static readonly Material star = Shining(
            "Star of a rocket",
            canvas =>
            {
                using SKPaint halo = new();
                // The radius of 62 ends two pixels short of the picture's edge, so the halo fades
                // out before the square can cut it off. The bright core is small: opacity is down
                // to 80 of 255 at about 10 pixels from the centre (0.16 × 62), and to 20 at about
                // 26.
                halo.Shade(
                    SKShader.CreateRadialGradient(
                        new(64, 64),
                        62,
                        [SKColors.White, SKColors.White.WithAlpha(80), SKColors.White.WithAlpha(20), SKColors.Transparent],
                        [0, 0.16f, 0.42f, 1],
                        SKShaderTileMode.Clamp
                    )
                );
                // The rectangle covers the corners too, which lie about 90 pixels from the centre.
                // Clamping gives them the last colour of the gradient, which is transparent.
                canvas.DrawRect(0, 0, 128, 128, halo);
            }
        ),
        trail = Shining(
            "Trail of a rocket",
            canvas =>
            {
                var fading = Brush.Fill(Color.White);
                // The trail fades from its head at the top to nothing at the bottom. It is still
                // at 190 of 255 about 38 pixels down (0.3 × 128), so most of the fading happens in
                // the narrow tail.
                fading.Shade(
                    SKShader.CreateLinearGradient(
                        new(0, 0),
                        new(0, 128),
                        [SKColors.White, SKColors.White.WithAlpha(190), SKColors.Transparent],
                        [0, 0.3f, 1],
                        SKShaderTileMode.Clamp
                    )
                );
                // A rounded head, about a quarter of the picture wide, tapers to a point at the
                // middle of the bottom edge. The point is reached just where the gradient becomes
                // transparent, so the tail has no visible end.
                canvas.Svg(fading, "M64 0C84 0 84 22 76 50L64 128L52 50C44 22 44 0 64 0Z");
            }
        );

    /// <summary>
    /// Makes a two-sided material of light from a drawing. The canvas is 128 by 128, and the
    /// callbacks for the star and the trail use coordinates in that square, so a change of size
    /// here means redrawing both.
    /// </summary>
    static Material Shining(string name, Action<SKCanvas> draw) =>
        new(name)
        {
            Kind = SurfaceKind.Light,
            TwoSided = true,
            Glow = 1,
            Picture = new(
                name,
                128,
                128,
                canvas =>
                {
                    // Whatever the callback leaves unpainted must stay see-through. The trail
                    // covers only a narrow strip, and the rest of its square would otherwise
                    // depend on what the canvas held before.
                    canvas.Clear(SKColors.Transparent);
                    draw(canvas);
                }
            ),
        };

    [Template("Levels/Ep12Lvl1Rocket")]
    static SceneObject Build()
    {
        var glue = Item(GLUE, On("study/desk").Shifted(-0.3, 0.02, -0.2));
        // Smearing shows its bottle at 1.5 as well, so the glue keeps its size between the desk
        // and the handle. Change both together.
        glue.LocalScale = new(1.5f);
        // The smear belongs to the rocket, so it travels and disappears with it. It stays hidden
        // until the glue is used.
        SceneObject smear = Prop(Smear, grip).Hidden(),
            rocket = Rocket().With(smear),
            stand = Prop(Launcher, pad);
        // Nothing here starts by itself: she sets out only when the glue deed triggers this. She
        // comes to a spot 1.2 to the side of the rocket, which leaves room for the short walk that
        // opens LiftOff.
        var lights = SheComes(beside.Aside(1.2).Facing(270), Enemy_States.LitARocketAndFly).SetsOutAfter(3).Wins(LiftOff(rocket, stand));
        // So slim that the launcher keeps his eyes outside it: a player who looks at it from within sees nothing to use.
        var target = Target("Her rocket", pad.Up(1.1), size: (0.6, 1.6, 0.6));
        // Created before the deeds because both of them hide it, whichever item he uses.
        var arrow = Signpost();
        // The smear, the rubbing bottle, her noises and her approach all start at once. The salute
        // and the town's show follow half a second later.
        var glued = target
            .Wants(GLUE)
            .Then(smear, Smearing(), Overheard(), lights)
            .Then(0.5, Salute(), TownShow())
            .Hides(arrow)
            .Sounds("glue");
        // The same target also accepts matches. Once the glue is on, its placer is switched off,
        // so that he can't set off the failing ending while she is on her way.
        glued.Done.Add(new DisableItemPlacerComponent { ItemPlacerToDisable = target.It });
        // The losing branch, open only until the glue has been used. The 5.1 seconds coincide with
        // the cue in TooEarly where she starts to scold and the camera closes in on her sign, so
        // keep the two in step.
        target
            .Wants(MATCH_BOX)
            .Then(
                Backfires(
                    PlayerState.EXPLOSION,
                    after: 5.1,
                    TooEarly(rocket, stand),
                    "Flight for two!",
                    "Glue her to it first, and she flies alone"
                )
            )
            .Hides(arrow);

        // A solid post, 0.3 square, from the ground up to 1. The target around it is 0.6 wide, so
        // this collider is what holds the player off; a smaller one would let him get closer to
        // the inside of the target.
        stand.Add(new BoxCollider { Center = new(0, 0.5f, 0), Size = new(0.3f, 1, 0.3f) });

        // Her day alternates between one spot in the garden and the kitchen, and its last entry
        // has no length. The matches lie on the crate because they share its offset from pad and
        // are raised by 0.5, so move the two together. They are a part and not a step, since using
        // them loses the level.
        return Level(
            "Ep12Lvl1Rocket",
            playerAt: Start.Path,
            herDay:
            [
                Does(SeeFireworks1).At(On(5.2, 0, 3.4, 200)).For(30),
                Does(Cooking).For(30),
                Does(SeeFireworks1).At(On(5.2, 0, 3.4, 200)).For(15),
                Does(Cooking).For(30),
                Does(SeeFireworks1).At(On(5.2, 0, 3.4, 200)),
            ],
            opening: Film(
                4.4,
                At(0, Medium().From(40, above: 14).Room(1.3)),
                At(1.6, Wide().From(165, above: -4).Room(1.5), Show(Stray(), Climber())),
                At(3, Insert(rocket).From(20, above: 4).Room(1.1))
            ),
            steps:
            [
                new("Find strong glue", "the study, on the desk", glue),
                new("Glue her rocket", "the back garden, beside the pool", glued),
                TakesCover,
            ],
            parts:
            [
                stand,
                rocket,
                Fireworks(),
                Wheel(On(3, 0, -0.6), 1.1f),
                Wheel(On(7.6, 0, -0.6), 0.7f),
                Prop(Crate, pad.Shifted(-1.2, 0, 0.5)),
                Item(MATCH_BOX, pad.Shifted(-1.2, 0.5, 0.5)),
                arrow,
            ]
        );
    }

    /// <summary>
    /// When the level returns in a later chapter, the rocket is purple, and has three smaller ones strapped to it instead of the ribbon.
    /// </summary>
    static SceneObject Rocket()
    {
        // The boosters stand 65 degrees apart, each moved 0.33 outwards along its own heading.
        // They take up the arc from 170 to 300 degrees and leave the other 230 free. They start
        // hidden, and the first component below switches them on.
        SceneObject tube = Prop(Tube),
            ribbon = Prop(Ribbon, (0, 1.62, 0.22)),
            boosters = Group(
                    "Boosters",
                    default,
                    [.. new[] { 170, 235, 300 }.Select(yaw => Prop(Tube, On(0, 0.25, 0, yaw).Ahead(0.33), 0.55))]
                )
                .Hidden();
        var rocket = Group("Rocket", pad, tube, Prop(Handle), ribbon, boosters);
        // This component, the two after it and the one in Signpost each test for the same chapter
        // and level. If the level moves, change all four, or the rocket will mix its two looks.
        rocket.Add(
            new EventsInLevel
            {
                levels = [new() { currentEpisode = Second, currentLevel = 2 }],
                sceneEvent = new(Call.Switch(boosters, true)),
            }
        );
        // Only the main tube is listed, so the boosters keep the material that their own model
        // has.
        rocket.Add(
            new MaterialChange
            {
                epNum = Second,
                lvlNum = 2,
                ObjToChangeMat = [tube.Get<Model>()],
                materialToApply = [secondPaper],
            }
        );
        ribbon.Add(new DisableMe { epNum = Second, levelNum = 2 });
        return rocket;
    }

    /// <summary>
    /// An arrow that shows the way to the rocket. When the level returns in a later chapter, he knows the way,
    /// so the arrow disappears after a while.
    /// </summary>
    static SceneObject Signpost()
    {
        // The arrow appears once he has the glue; any earlier, it would lead him away from the glue.
        var here = Pointer(pad.Up(2.6).At);
        var arrow = Group("Signpost", default, here);
        // The components sit on the outer group, and this one names the inner pointer as its mark,
        // so the pointer can be switched without touching the group. The deeds in Build hide the
        // whole group.
        arrow.Add(
            new OnceCarried
            {
                item = GLUE,
                mark = here,
                goesWithIt = true,
            }
        );
        arrow.Add(
            new DisableMeEnable
            {
                epNum = Second,
                levelNum = 2,
                waitTime = 10,
            }
        );
        return arrow;
    }

    /// <summary>For a moment, the glue bottle rubs up and down the handle.</summary>
    static SceneObject Smearing()
    {
        // The bottle starts 0.15 above the grip, at 1.25 + 0.15 = 1.4, and goes down by 0.3 to
        // 1.1. The rubbing is therefore centred on the height of the grip, and follows it if grip
        // changes.
        var top = pad.Shifted(grip.X + 0.2, grip.Y + 0.15, grip.Z + 0.15);
        var bottle = Prop(GLUE, top, 1.5).Tipped(0, 130);
        // Each stroke takes a quarter of a second and then reverses, so the bottle goes down and
        // up again twice a second.
        bottle.Add(
            new SawImplementation
            {
                to = top.Up(-0.3).At,
                duration = 0.25f,
                Looptype = LoopKind.PingPong,
                easing = Ease.InOutSine,
            }
        );
        return bottle;
    }

    /// <summary>He hears her in the dark, rattling her matches and laughing.</summary>
    static SceneObject Overheard()
    {
        var heard = new SceneObject("Overheard");
        // Each sound has a source of its own on this object, so the laugh needn't replace the
        // matches. The sources are added while the component is being filled in, so they exist
        // before it joins the object. The field named reload holds the sound of the matches.
        heard.Add(
            new ArmyCinematic
            {
                wait1 = 0.8f,
                wait2 = 0.7f,
                wait4_ = 3,
                reload = heard.Add(new AudioSource { Clip = Line("match") }),
                Laugh = heard.Add(new AudioSource { Clip = Line("vorla_laugh") }),
            }
        );
        return heard;
    }

    /// <summary>She lights the fuse, but can't let go of the rocket; she looks at the camera; lift-off.</summary>
    static Reel LiftOff(SceneObject rocket, SceneObject stand)
    {
        // The jeering figure is placed relative to her landing spot, so the last shots stay
        // together if she lands elsewhere.
        Spot lands = beside,
            besideHer = lands.Shifted(-1.24, 1.62, -1.2);
        // The face and the mocking figure are two models that swap at 8.15. The swap works because
        // the film has by then moved the face to the same spot and shrunk it to the same 0.24 at
        // which the other is made.
        SceneObject fuse = Sparkler(pad.Shifted(0.32, 0.62, 0.3)),
            exhaust = Effect(Trace.FireBreath, (0, 0.6, 0), 2.2).Tipped(90),
            stub = Prop(Stub).With(Effect(Trace.Smoke, (0, 0.2, 0), 0.5, "B9B2C8").Shown()).Hidden(),
            face = Prop(HerFaceInSparks, inTheSky).Hidden(),
            mocking = Prop(ItMocksHer, besideHer, 0.24).Hidden(),
            blooms = Prop(Blooms, beside.Shifted(-1.6, 8.6, -7).Facing(12)).Hidden();
        // As a child of the rocket, the flame follows it up. TooEarly adds a flame of its own to
        // the same rocket, and each film shows only the one that it made.
        rocket.With(exhaust);
        exhaust.Get<Gleam>()!.Strength = 0.4f;
        // The film must call this animator in order: the sky swells at 3.6, bursts at 5.15 and
        // settles from 5.6. Its object has to be shown first, which the opening cue does.
        var sky = Glare().Add<SkyboxAnimator>();
        // From 3.55 the rocket is stuck to her, so the later cues move only her and the rocket
        // comes along. At 5.15 the rocket is hidden, and she waits 30 above the ground, out of the
        // picture, while the face fills the sky. At 6.2 she is put 2.6 above her landing spot and
        // falls for 0.6 seconds, which brings her down exactly on the thud at 6.8. Move those
        // times together.
        return Film(
            9,
            At(0, Show(sky.Object), Wide(rocket).From(70, above: 4), Walks(beside, 0.8, "stroll"), Says("vorla_hum_1")),
            At(0.8, Turns(0, 0.2), Plays("rocket_lights"), Reaches(Bone.LeftHand, rocket, 0.25, grip)),
            At(1.05, Hear("glue"), Medium(fuse).From(-8).Room(1.2), Reaches(Bone.RightHand, fuse, 0.3, (0.05, 0.12, 0))),
            At(1.45, Show(fuse), Hear("match"), Hear("fuse")),
            At(1.7, LetsGo(Bone.RightHand)),
            At(
                1.9,
                Slides(beside.Aside(0.25), 0.2),
                Wide(rocket).From(5, above: 2).Room(0.95),
                Says("vorla_pain"),
                Hear("spring"),
                Wobbles(rocket, 0.05, 1)
            ),
            At(2.8, Slides(beside, 0.15), CloseUp().From(0), LooksAtCamera(), Says("vorla_gasp")),
            At(3.55, Hide(fuse), Show(exhaust), Bang("rocket", 6), Burst(Trace.Dust, pad.Up(0.2), 2)),
            At(3.55, Wide(rocket).From(10, above: -6).Room(1.2), Says("vorla_scream_long"), Sticks(rocket, Actor)),
            At(3.6, Slides(beside.Shifted(0, 4.4, -0.5), 1.3), Calls(Call.To(sky, s => s.StartEmbiggen()))),
            At(4.2, Wide(rocket).From(15, above: -22).Travels(), Pops(blooms, 1.2, 0.4)),
            At(4.95, Hide(blooms), Slides(inTheSky.Up(-1), 0.15), Insert(inTheSky.Up(0.2).Around(3.3)).From(0, above: -8)),
            At(
                5.15,
                Hide(rocket, stand),
                LetsGo(Bone.LeftHand),
                Stands(lands.Up(30)),
                Pops(face, 1, 0.35),
                Bang("explosion", 5),
                Show(Crackle()),
                Calls(Call.To(sky, s => s.StartBoomPow()))
            ),
            At(5.6, Calls(Call.To(sky, s => s.StartSettling()))),
            // The glue holds longer than the rocket.
            At(6.2, Stands(lands.Up(2.6)), Plays("rocket_drops"), Hangs(stub, Bone.LeftHand, (0, -0.06, 0.03)), Hear("fall_whistle")),
            At(6.2, Dusted("B9BECB", 0.62, Stained.Clothes), Wears(Trace.Smoke)),
            At(6.2, Slides(lands.Shifted(-2.1, 2.2, -4), 0).By(face), Grows(face, 0.44, 0)),
            At(6.2, Insert(lands.Up(1.25).Around(1.25)).From(0, above: 0), Slides(lands, 0.6).Eased(Ease.InQuad)),
            At(6.8, Bang("thud_body"), Burst(Trace.Dust, lands, 0.9), Plays("rocket_lands"), Says("vorla_dizzy")),
            // The face in the sky puts out its tongue at her.
            At(7.5, Slides(besideHer, 0).By(face), Grows(face, 0.24, 0), Plays("rocket_is_left"), CloseUp(face).From(0, above: -10)),
            At(8.15, Hide(face), Show(mocking), Wobbles(mocking, 0.08, 0.8, 3), Hear("whoopee", 0.7)),
            At(8.2, Plays("rocket_rages"), Says("vorla_scream"))
        );
    }

    /// <summary>How she climbs from the tail of the flying rocket to the seat behind him.</summary>
    const string ClimbsUp =
        "0 Pillion at -.5 -.7 -.14 | .7 Pillion at -.5 -.6 -.14 io | .95 Pillion at -.4 .15 -.14 out | 1.15 Pillion at .2 -.2 -.14 io";

    /// <summary>He escapes from detention on the rocket, waving goodbye. But she is sitting right behind him.</summary>
    static Reel TooEarly(SceneObject rocket, SceneObject stand)
    {
        Spot overTheTown = (7, 8.4, -9);
        // The flight is played by a second set: child and rocket are hidden at 2.2, and the ride,
        // with its own tube and rider, replaces them. The rider and the jet are already shown
        // inside the hidden ride, so they appear with it. ClimbsUp finds the pillion by its name,
        // so the two strings must match. The board is separate from its stick so that it can turn
        // alone.
        SceneObject child = TheChild(beside.Aside(0.1)),
            rider = TheChild((0, 0, 0.5)).Shown(),
            pillion = new("Pillion"),
            board = Prop(Board, (0, 0.355, 0)),
            sign = Prop(Stick).With(board).Hidden(),
            fuse = Sparkler(pad.Shifted(0.32, 0.62, 0.3)),
            exhaust = Effect(Trace.FireBreath, (0, 0.6, 0), 2.2).Tipped(90),
            jet = Effect(Trace.FireBreath, On(0, 0, -1.15, 180), 1.8).Shown(),
            tube = Prop(Tube, (0, 0, -2), 1.4).Tipped(90),
            ride = Group("Ride", overTheTown, tube, rider, pillion, jet).Tipped(-12).Hidden(),
            sky = Prop(Blooms, overTheTown.Facing(85).Ahead(-7).Up(0.6)).Hidden();
        // These follow the rider's bones as he moves, so the camera and the hands can aim at them
        // throughout the ride.
        Role hisHead = BoneOf(rider, Bone.Head),
            hisHair = BoneOf(rider, Bone.Hair);
        rocket.With(exhaust);
        // At full strength, the flames would turn the whole sky red.
        exhaust.Get<Gleam>()!.Strength = jet.Get<Gleam>()!.Strength = 0.3f;
        // Here she and the child are both stuck to the rocket, so moving the rocket lifts all
        // three, the reverse of LiftOff. Its climb would last until 2.25, but the cut comes at
        // 2.2, while it is still moving. Her left hand must let go of the sign at that cut,
        // because the sign is then hung from her chest and held in her right. ClimbsUp ends 1.15
        // seconds later, at 3.35, before the close-up at 3.9 needs her in her seat.
        return Film(
            7.6,
            At(0, Show(child, fuse, Glare()), Plays("rocket_dares").By(child), Wide(rocket).From(0, above: 4).By(child)),
            At(0, Reaches(Bone.LeftHand, rocket, 0, grip).By(child), Hear("match"), Hear("fuse")),
            At(0, Stands(pad.Shifted(-2.25, 0, -0.5).Facing(90)), Walks(pad.Shifted(-0.75, 0, -0.1), 1.25, "run"), Says("vorla_scream")),
            At(0, Hangs(sign, Actor, On(-0.2, 1.6, -0.2, -90)), Reaches(Bone.LeftHand, sign, 0, turns: true)),
            At(
                1.3,
                Hide(fuse),
                Show(exhaust),
                Bang("rocket", 6),
                Burst(Trace.Dust, pad.Up(0.2), 2),
                Plays("rocket_drags").By(child),
                Stands(beside.Shifted(0.02, 0.28, 0)).By(child),
                Stands(pad.Shifted(-0.84, 0, -0.1).Facing(90)),
                Plays("rocket_clings"),
                Insert(pad.Up(1.9).Around(1.7)).From(0, above: 2),
                Sticks(child, rocket),
                Sticks(Actor, rocket)
            ),
            At(1.45, Slides(pad.Up(6), 0.8).By(rocket).Eased(Ease.InQuad)),
            At(2.2, Hide(child, rocket, stand, "Fireworks"), Show(ride), Plays("rocket_rides").By(rider), Hear("whoosh_big")),
            At(2.2, Slides(overTheTown.Shifted(0, 0.2, 0.3), 5).By(ride).Eased(Ease.OutQuad), Wobbles(ride, 0.03, 5.4, 6)),
            At(2.2, Hangs(Actor, pillion, On(0, 0, 0, 30)), Plays("rocket_escorts"), LooksAt(hisHead), Acts(ride, ClimbsUp)),
            At(
                2.2,
                LetsGo(Bone.LeftHand, 0),
                Hangs(sign, Bone.Chest, On(0.58, 0, -0.1, 32)),
                Reaches(Bone.RightHand, sign, 0, turns: true)
            ),
            At(2.2, CloseUp(tube, hisHair).From(50, above: 0), Pops(sky, 1, 0.4), Hear("explosion", 0.4), HearChild("giggle")),
            At(2.75, Hear("slide_whistle", 0.5)),
            At(3.9, CloseUp(hisHead, hisHair, sign).From(40, above: 0), Says("vorla_hm")),
            At(3.9, Reaches(Bone.LeftHand, BoneOf(rider, Bone.RightArm), 0.2, (0.02, 0.03, -0.03))),
            At(4.4, Plays("rocket_finds_her").By(rider), HearChild("scream")),
            At(5.1, CloseUp(hisHair, sign, overTheTown.Shifted(0, 0.2, 1.5).Around(0.1)).From(28, above: 0), Plays("rocket_scolds")),
            // She turns her sign round, to show what is on the back.
            At(6, Spins(board, 0, 180, 0, 0.25), Hear("page")),
            At(6.7, LooksAtCamera().By(rider), Hear("boing_small")),
            At(6.7, Reaches(Bone.LeftHand, hisHead, 0.2, (-0.19, 0.1, 0.06)).By(rider)),
            At(6.7, Reaches(Bone.RightHand, hisHead, 0.2, (0.19, 0.1, 0.06)).By(rider))
        );
    }
}
