/*
 * Builds the firework show round the garden and the models that go with it, from the rocket and
 * its launcher to her sign and the burnt stub. The scene methods join particles, sound, sky and
 * timers into objects, several of which are returned hidden and must be shown by whoever uses
 * them. The fuse, the shells and the climbing rocket all get their particles from Sparks, which
 * sets common values and then lets the caller change them. The faces and bursts in the sky are
 * drawn flat, facing along z, from the strokes, stars and trails of Burning, Spark and Trail.
 * Their angles start at straight up, with the sine as x and the cosine as y.
 */
using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;

namespace Content.Levels;

/// <summary>Models unique to this level: the rocket and its sparks, the face in the sky, and the stub left in her hand.</summary>
static partial class RocketNight
{
    // -- sparks

    /// <summary>The fireworks light the garden up.</summary>
    static SceneObject Glare() =>
        new SceneObject("Glare")
            .Hidden()
            .With(
                new Sky
                {
                    Material = HouseParts.Skies.Night,
                    Daylight = new(0.5f, 0.42f, 0.62f),
                    Sunshine = 0.8f,
                    Fog = "46386E",
                    FogDensity = 0.016f,
                }
            );

    /// <summary>
    /// At 160 sparks a second, each living a quarter of a second, about 40 are alight at once.
    /// </summary>
    static SceneObject Sparkler(Spot at) =>
        Sparks("Fuse", at, "FFD84A", speed: 1.6f, size: 0.05f, life: 0.25f, it => it.Rate = 160).Hidden();

    /// <summary>The neighbours' fireworks over the hedge, each in its own rhythm.</summary>
    static SceneObject Fireworks()
    {
        (Spot At, Color Color, float Every)[] shells =
        [
            ((1, 7, -15), "FF5FA8", 1.9f),
            ((-6, 9, -13), "5FE0FF", 2.3f),
            ((19, 9, -17), "9CFF5A", 2.9f),
            ((-1, 11, -18), "FFC83A", 3.1f),
        ];
        // The four periods share no short common multiple, so the shells rarely go off together:
        // those of 1.9 and 2.3 seconds coincide only every 43.7 seconds.
        return Group("Fireworks", default, [.. shells.Select(shell => Shell(shell.At, shell.Color, shell.Every))]);

        static SceneObject Shell(Spot at, Color color, float every)
        {
            var burst = Sparks(
                "Burst",
                at,
                color,
                speed: 7,
                size: 0.35f,
                life: 1.5f,
                it =>
                {
                    // No steady stream and no loop: one Play throws 90 sparks and is done, and
                    // BurstsAgain starts the next. The sparks live 1.5 seconds, less than the
                    // shortest period, so each burst is out before its shell fires again.
                    it.Rate = 0;
                    it.Burst = 90;
                    it.Drag = 2.4f;
                    it.Loops = false;
                }
            );
            burst.Add(
                new AudioSource
                {
                    Clip = Line("balloon_pop"),
                    InSpace = true,
                    NearDistance = 6,
                }
            );
            // BurstsAgain looks for the particles and the sound on its own object, so it has to
            // sit here beside them.
            return burst.With(new BurstsAgain { Seconds = every });
        }
    }

    /// <summary>A Catherine wheel on its post.</summary>
    static SceneObject Wheel(Spot at, float turnsASecond)
    {
        // The clip makes one full turn in one second. Its ends, 0 and 360 degrees, are the same
        // pose, so the loop has no jump, and the quarter turns between them fix the direction.
        var wheel = Prop(Spokes, (0, 1.5, 0.06))
            .Moving("loop | 0 . turn 0 0 0 | .25 . turn 0 0 90 | .5 . turn 0 0 180 | .75 . turn 0 0 270 | 1 . turn 0 0 360");
        wheel.Get<Model>()!.CastsShadow = false;
        // As one turn takes one second at normal speed, the playback speed is simply the number of
        // turns a second; 0.5 gives a turn every two seconds. The clip player exists only because
        // Moving was called first.
        wheel.Add(new TimelineSpeed { playableDirector = wheel.Get<ClipPlayer>(), playbackSpeed = turnsASecond });
        return Prop(Post, at).With(wheel);
    }

    /// <summary>The town's fireworks begin with a bang that lights up the sky. She stops to gape, even if she is on his heels.</summary>
    static SceneObject Salute()
    {
        // The slowing sits on a hidden object of its own, which the film shows. It is set to be
        // destroyed after 2 seconds, the same length as the film, so a change to one calls for a
        // change to the other.
        var spellbound = new SceneObject("Spellbound").Hidden().With(new SlowNeighbour());
        spellbound.Add(new DestroyWithDelay { waitToDestroy = 2 });
        var salute = Film(2, Show(spellbound), Hear("explosion", 0.5), Plays("admire")).On(new Punchline { handsBack = true }, "Salute");
        // The first change puts up the lit sky and the second brings the night back after 0.4
        // seconds, so that the bang is only a flash.
        salute.Object.Add(new ChangeSkyBoxDelay { eveningSkybox = litSky });
        salute.Object.Add(new ChangeSkyBoxDelay { eveningSkybox = HouseParts.Skies.Night, delay = 0.4f });
        return salute.Object;
    }

    /// <summary>Fountains of sparks over the town, which is further away than the player can usually see.</summary>
    static SceneObject TownShow()
    {
        // The show stands 85 away and is enlarged by half, so its outermost sparks are a little
        // under 100 from the origin. The far distance of 120 below must stay beyond that, or the
        // camera would cut them off.
        var show = Prop(Fountains, (0, 2, -85), 1.5);
        show.Get<Model>()!.CastsShadow = false;
        // This is the same material that Fountains draws with, which is how the animation reaches
        // the arcs.
        show.Add(new Animate_GH_Fireworks { materialForAnimating = streaks });
        // The camera is named by a string, so renaming it elsewhere would break this without a
        // compile error.
        show.Add(new ChangeCameraFar { cameraNameForChangeFar = "His eyes", newFar = 120 });
        return show;
    }

    /// <summary>One of the neighbours' rockets has gone astray, and whizzes west over the pool.</summary>
    static SceneObject Stray()
    {
        var stray = Group(
            "Stray rocket",
            (9, 3.2, -6),
            Prop(Tube, default, 0.5).With(Effect(Trace.FireBreath, (0, 0.6, 0), 1.2).Tipped(90).Shown()).Tipped(0, 80)
        );
        // Without gravity the rocket keeps its height while it crosses the garden.
        stray.Add(new Body { HasGravity = false });
        stray.Add(new BulletShoot { BulletSpeed = 11 });
        stray.Add(new DestroyWithDelay { waitToDestroy = 3 });
        return stray.Hidden();
    }

    /// <summary>Another rocket climbs from behind the hedge, slows down and goes out.</summary>
    static SceneObject Climber()
    {
        var spark = Sparks("Climbing rocket", (-1.5, 1, -13), "FFD84A", speed: 0.5f, size: 0.25f, life: 0.6f, it => it.Rate = 90);
        spark.Add(new Body { HasGravity = false });
        // The projectile is given a speed but no target here. The target is the empty object made
        // below, 7 higher and a little to the side, which goes in the same group.
        spark.Add(new TargetedProjectile { shotSpeed = 50 });
        spark.Add<AutoDestroy>();
        // Add returns the new component and not the object, hence peak.Object on the next line.
        var peak = Group("Its peak", (-3.5, 8, -14)).Add<ProjectileTarget>();
        return Group("Climber", default, peak.Object, spark).Hidden();
    }

    /// <summary>
    /// Sparks fly in all directions, shrink to half their size and fade to 0.3 of their opacity,
    /// unless fill says otherwise.
    /// </summary>
    static SceneObject Sparks(string name, Spot at, Color color, float speed, float size, float life, Action<Particles> fill)
    {
        var sparks = new Particles
        {
            Kind = SurfaceKind.Light,
            Color = color,
            EndColor = color.WithAlpha(0.3f),
            Speed = speed,
            Spread = 180,
            Size = size,
            EndSize = size * 0.5f,
            Life = life,
            Gravity = 1.5f,
        };
        // The caller's settings come last, so they win over the values above.
        fill(sparks);
        return Group(name, at).With(sparks);
    }

    /// <summary>
    /// The clips and delays are written as pairs, the pop with 0.3 and the sizzle with 0.6, so both
    /// lists should keep the same length and order.
    /// </summary>
    static SceneObject Crackle() =>
        new SceneObject("Crackle")
            .Hidden()
            .With(new AudioSource())
            .With(new AudioManager { audioClips = [Line("balloon_pop"), Line("fry")], delay = [0.3f, 0.6f] });

    sealed class BurstsAgain : Component
    {
        public float Seconds;

        /// <summary>
        /// The first burst also waits for one whole period, so shells with different periods are
        /// out of step from the start. Seconds must be set before the component starts, because it
        /// is read only here.
        /// </summary>
        protected override void OnStart() => Every(nameof(Burst), Seconds, Seconds);

        public void Burst()
        {
            // Both lookups expect the component to be there; without it, the burst would end in a
            // null reference.
            Get<Particles>()!.Play();
            Get<AudioSource>()!.Play();
        }
    }

    // -- shapes

    static void Post(MeshBuilder m)
    {
        m.Use(moonlit, Palette.Oak);
        m.Bar((0, 0, 0), (0, 1.56, 0), 0.03);
    }

    /// <summary>Four little rockets, each with its tail of sparks.</summary>
    static void Spokes(MeshBuilder m)
    {
        // Four identical arms stand a quarter turn apart and alternate between red and ivory.
        for (var spoke = 0; spoke < 4; spoke++)
            using (m.Tipped(0, 0, 0, 0, 0, spoke * 90))
            {
                m.Use(moonlit, spoke % 2 == 0 ? Palette.Tomato : Palette.Ivory);
                m.Bar((0, 0, 0), (0, 0.2, 0), 0.015);
                m.Bar((-0.08, 0.2, 0), (0.08, 0.2, 0), 0.035);
                m.Use(Surfaces.Glow, "FFC83A");
                for (var spark = 0; spark < 12; spark++)
                {
                    // The tail curls outwards: from the first spark to the last, the angle grows
                    // from 0.5 to 2.04 radians, the distance from 0.23 to about 0.6 and the size
                    // shrinks from 0.06 to 0.027. The next tail starts a quarter turn on, at 2.07,
                    // so the four together close the circle.
                    var (sin, cos) = Math.SinCos(0.5 + spark * 0.14);
                    var away = 0.23 + spark * 0.035 + m.Between(-0.02, 0.02);
                    m.Ball(sin * away, cos * away, 0, 0.06 - spark * 0.003, 1);
                }
            }
    }

    /// <summary>Arcs of sparks over the town. The texture runs along each arc, from the ground outwards.</summary>
    static void Fountains(MeshBuilder m)
    {
        foreach (var (x, color) in (ReadOnlySpan<(double, Color)>)[(-17, "FF5FA8"), (0, "FFC83A"), (17, "5FE0FF")])
        {
            m.Use(streaks, color);
            // Nine arcs lean from -4 to 4. In C# the remainder keeps the sign of lean, so the
            // width given below runs from 2.2 to 3.8 and differs between neighbouring arcs.
            foreach (var lean in Enumerable.Range(-4, 9))
                m.Sheet(
                    16,
                    1,
                    (u, v) =>
                    {
                        // Flown is 0 on the ground and 1 at the far end, the reverse of u, and so
                        // settles which way the texture runs.
                        var flown = (float)(1 - u);
                        // The arc is highest at about 0.91 of its way and then just begins to
                        // fall. The middle one reaches 44 * 0.91 * 0.5, or 20, and those further
                        // out stay lower by 3 in every 44 for each step of lean.
                        var height = (44 - 3 * Math.Abs(lean)) * flown * (1 - 0.55f * flown);
                        // The strip is 0.5 wide, and the term with v tilts its cross-section
                        // against the lean, so that a slanting arc isn't simply sheared sideways.
                        return new((float)(x + lean * 2 * flown + v * 0.5), (float)(height - v * lean * 0.12), 0);
                    },
                    width: 3 + lean % 3 * 0.4
                );
        }
    }

    static void Tube(MeshBuilder m)
    {
        for (var band = 0; band < 5; band++)
        {
            m.Use(moonlit, band % 2 == 0 ? Palette.Tomato : Palette.Ivory);
            // Each band is a cup with a floor and an open top, which the next band covers. Five
            // bands of 0.25 from 0.7 upwards end at 1.95, and there the cone closes the last.
            m.Lathe(0, 0.7 + band * 0.25, 0, [(0, 0), (0.21, 0), (0.21, 0.25)], 20, exact: true);
        }
        using (m.At(0, 1.95, 0))
            Cone(m);
        for (var fin = 0; fin < 3; fin++)
            using (m.At(0, 0, 0, yaw: 60 + fin * 120))
                m.Plate([(0.18, 0.72), (0.42, 0.42), (0.42, 0.78), (0.18, 1.1)], -0.015, 0.015, hasBack: true);
    }

    static void Cone(MeshBuilder m)
    {
        for (var band = 0; band < 4; band++)
        {
            // The radius falls evenly from 0.27 to 0 over the height of 0.5, so the bands begin at
            // 0.27, 0.2025, 0.135 and 0.0675. Each takes its upper radius from high, which is the
            // lower radius of the next, and they meet exactly.
            double low = band * 0.125,
                high = low + 0.125;
            m.Use(moonlit, band % 2 == 0 ? Palette.Sun : Palette.Orange);
            // Only the lowest band gets a floor, because the base is wider than the tube and shows
            // from below. For the others the first point equals the second and adds nothing.
            m.Lathe(
                0,
                low,
                0,
                [(band == 0 ? 0 : 0.27 * (1 - low / 0.5), 0), (0.27 * (1 - low / 0.5), 0), (0.27 * (1 - high / 0.5), 0.125)],
                24,
                exact: true
            );
        }
        m.Use(moonlit, Palette.Teal);
        m.Tube(Curve.Ring(0, 0.01, 0, 0.27, 24), 0.018, closed: true);
        m.Ball(0, 0.5, 0, 0.07, 3);
    }

    /// <summary>The rocket's handle and fuse.</summary>
    static void Handle(MeshBuilder m)
    {
        m.Use(moonlit, Palette.Steel);
        // Handle and fuse are given in the rocket's own coordinates. The handle's ends at 0.18 are
        // sunk into the tube, and the fuse starts at 0.7, the underside of the lowest band.
        m.Tube(Curve.Through(3, (0.18, 1.1, 0.06), (0.3, 1.14, 0.1), (0.3, 1.36, 0.1), (0.18, 1.4, 0.06)), 0.02);
        m.Use(moonlit, Palette.Honey);
        m.Tube(Curve.Through(4, (0, 0.7, 0), (0.08, 0.5, 0.1), (0.22, 0.48, 0.24), (0.32, 0.62, 0.3)), 0.014);
    }

    static void Ribbon(MeshBuilder m)
    {
        m.Use(moonlit, Palette.Teal);
        // The ring is centred 0.22 behind the origin with a radius of 0.215, so the origin is on
        // its front edge and not in its middle.
        m.Tube(Curve.Ring(0, 0, -0.22, 0.215, 20), 0.025, closed: true);
    }

    static void Smear(MeshBuilder m)
    {
        m.Use(moonlit, "C8F03C");
        m.Puff(-0.02, 0, 0, 0.17, 0.3, 0.17, 2, 4);
        foreach (
            var (x, z, length) in (ReadOnlySpan<(double, double, double)>)[(0.03, 0.03, 0.3), (-0.05, 0.06, 0.42), (-0.12, 0.06, 0.24)]
        )
        {
            // Each drip hangs from the origin's height down to its own length and ends in a drop.
            m.Bar((x, 0, z), (x, -length, z), 0.016);
            m.Ball(x, -length, z, 0.06, 2);
        }
    }

    static void Launcher(MeshBuilder m)
    {
        m.Use(moonlit, Palette.Oak);
        m.Box(0, 0, 0, 0.6, 0.08, 0.6, 0.015);
        m.Bar((0, 0, -0.23), (0, 1.5, -0.23), 0.025);
        // This peg ends at 0.7, the height of the rocket's underside when both models stand on the
        // same origin.
        m.Bar((0, 0, 0), (0, 0.7, 0), 0.025);
    }

    static void Crate(MeshBuilder m)
    {
        m.Use(moonlit, Palette.Walnut);
        // The dark box fills the crate behind the planks. They are 0.145 high and 0.165 apart, so
        // it shows as a gap of 0.02 between them.
        m.Box(0, 0.01, 0, 0.46, 0.46, 0.36, 0);
        m.Use(moonlit, Palette.Honey);
        for (var plank = 0; plank < 3; plank++)
            m.Box(0, plank * 0.165, 0, 0.5, 0.145, 0.4, 0.012);
        m.Use(moonlit, Palette.Oak);
        foreach (var side in BothSides)
        foreach (var end in BothSides)
            m.Box(side * 0.235, 0, end * 0.185, 0.07, 0.49, 0.07, 0.012);
        m.Bar((-0.2, 0.06, 0.215), (0.2, 0.43, 0.215), 0.022, 6);
        // A picture of the rocket that the crate held.
        m.Use(moonlit, Palette.Tomato);
        // The picture lies at 0.235, in front of the planks at 0.2 and the corner posts at 0.22,
        // so neither covers it.
        m.Plate([(-0.05, 0.14), (0.05, 0.14), (0.05, 0.3), (0, 0.39), (-0.05, 0.3)], 0.235, 0.245, 0.002);
    }

    static readonly Material detention = StockProps.Written(
            "detention",
            // An I needs less space than the other letters, so it is placed by hand.
            board =>
                board
                    .Write("DETENT", 193, 52, 54, "E0281E")
                    .Write("I", 364, 52, 54, "E0281E")
                    .Write("ON", 427, 52, 54, "E0281E")
                    .Write("NOW!", 256, 155, 110, "3A2A5C")
        ),
        allYear = StockProps.Written(
            "detention, overleaf",
            board => board.Write("ALL", 256, 35, 105, "E0281E").Write("YEAR!", 256, 175, 105, "E0281E")
        );

    /// <summary>The board of her sign, with writing on both sides.</summary>
    static void Board(MeshBuilder m)
    {
        m.Use(moonlit, Palette.Honey);
        // A box stands on its y, so starting half its height below zero puts the origin in the
        // middle of the board.
        m.Box(0, -0.255, 0, 0.8, 0.51, 0.03, 0.012);
        foreach (var (face, yaw) in (ReadOnlySpan<(Material, double)>)[(detention, 0), (allYear, 180)])
            using (m.At(0, 0, 0, yaw: yaw))
            {
                m.Use(face);
                // Each text lies 0.002 in front of the wood, whose face is at 0.015; on the same
                // plane the two would flicker. The second one is turned by 180 degrees to read
                // correctly from behind.
                m.Picture(0, 0, 0.017, 0.74, 0.45, new(0, 0, 1, 1));
            }
    }

    static void Stick(MeshBuilder m)
    {
        m.Use(moonlit, Palette.Honey);
        m.Bar((0, -0.12, 0), (0, 0.11, 0), 0.022);
    }

    /// <summary>The burnt tail of the rocket, fins and all, which is still glued to her hand.</summary>
    static void Stub(MeshBuilder m)
    {
        // The scope has no block, so the scale of 0.52 holds to the end of the method. All numbers
        // below are sizes before shrinking.
        using var _ = m.At(0, 0, 0, scale: 0.52);
        m.Use(moonlit, "C8F03C");
        m.Puff(0, 0, -0.11, 0.26, 0.24, 0.2, 2, 5);
        // The drips of glue swell from 0.8 to 1.8 of their thickness, so the weight hangs at the
        // bottom.
        foreach (var (x, length) in (ReadOnlySpan<(double, double)>)[(-0.06, 0.2), (0.05, 0.28)])
            m.Tube(Curve.Line((x, -0.05, -0.18), (x, -0.05 - length, -0.18)), 0.022, 8, swell: along => 0.8 + along * along);
        for (var band = 0; band < 3; band++)
        {
            m.Use(moonlit, band % 2 == 0 ? Palette.Tomato : Palette.Ivory);
            m.Lathe(0, band * 0.14 - 0.24, 0, [(band == 0 ? 0 : 0.15, 0), (0.15, 0), (0.15, 0.14)], 20, exact: true);
        }
        m.Use(moonlit, "4A3A50");
        // The burnt end has a raised rim and sinks towards the middle, which closes the top band.
        m.Lathe(0, 0.17, 0, [(0.15, 0), (0.155, 0.03), (0.11, 0.01), (0, 0)], 20, exact: true);
        // Seven shreds stand round the rim. Their tilt goes through 24, 36 and 48 degrees and
        // their length grows with it, so the edge looks torn. The 360.0 keeps the division from
        // being cut to whole degrees.
        for (var shred = 0; shred < 7; shred++)
            using (m.Tipped(0, 0, 0, yaw: shred * 360.0 / 7))
            using (m.Tipped(0, 0.19, 0.145, pitch: 24 + shred % 3 * 12))
                m.Plate([(-0.06, -0.02), (0.06, -0.02), (0.01 * (shred % 2), 0.09 + shred % 3 * 0.04)], -0.008, 0.008, hasBack: true);
        m.Use(moonlit, Palette.Teal);
        for (var fin = 0; fin < 3; fin++)
            using (m.At(0, 0, 0, yaw: 60 + fin * 120))
                m.Plate([(0.13, -0.22), (0.33, -0.4), (0.33, -0.16), (0.13, 0.06)], -0.015, 0.015, hasBack: true);
    }

    static void HerFaceInSparks(MeshBuilder m)
    {
        FaceInSparks(m, winks: false);
        // The outline repeats its first point at the end, because Burning draws an open line and
        // would otherwise leave a gap.
        Burning(m, "FF4FA0", 0.13, (0, -1.2), (0.42, -1.55), (0.34, -2.1), (0, -2.3), (-0.34, -2.1), (-0.42, -1.55), (0, -1.2));
    }

    /// <summary>The face in the sky winks, and puts out its tongue.</summary>
    static void ItMocksHer(MeshBuilder m)
    {
        FaceInSparks(m, winks: true);
        Burning(m, "FF4FA0", 0.13, (0.8, -1.2), (0.4, -1.45), (0, -1.52), (-0.4, -1.45), (-0.8, -1.2));
        // The tongue is left open at the top, where its two ends meet the line of the mouth.
        Burning(m, "FF2E5E", 0.13, (0.36, -1.5), (0.42, -2.3), (0, -2.62), (-0.42, -2.3), (-0.36, -1.5));
        m.Use(Surfaces.Glow, "FF8FB8");
        m.Puff(0, -1.95, -0.05, 0.7, 1.1, 0.06, 2.6, 5);
    }

    /// <summary>Bun, pencils, glasses and nose in burning lines, with sparks flying from them.</summary>
    static void FaceInSparks(MeshBuilder m, bool winks)
    {
        // These stay strings, which turn into a Color where they are passed on.
        const string Gold = "FFC01E",
            Violet = "C84CFF";
        Burning(
            m,
            Gold,
            0.13,
            (0, 1.35),
            (1.05, 1.05),
            (1.42, 0),
            (1.05, -1.5),
            (0, -2.8),
            (-1.05, -1.5),
            (-1.42, 0),
            (-1.05, 1.05),
            (0, 1.35)
        );
        Burning(m, Violet, 0.14, (0, 1.45), (1.05, 1.7), (1.2, 2.4), (0.5, 3.05), (-0.6, 3), (-1.2, 2.4), (-0.95, 1.7), (0, 1.45));
        Burning(m, Violet, 0.1, (0.7, 2.1), (0.1, 1.85), (-0.6, 2.15), (-0.3, 2.6), (0.25, 2.5));
        Burning(m, Gold, 0.1, (0.05, -0.1), (-0.22, -0.85), (0.1, -0.95));
        foreach (var side in BothSides)
        {
            // The glasses are centred here. Eleven points at steps of 36 degrees make the oval,
            // the last falling on the first to close it.
            var x = side * 0.68;
            Burning(
                m,
                "FF2E1E",
                0.12,
                [.. Enumerable.Range(0, 11).Select(i => (x + Math.Sin(i * 0.2 * Math.PI) * 0.56, 0.05 + Math.Cos(i * 0.2 * Math.PI) * 0.5))]
            );
            // When she winks, the outer end of the brow on the positive side drops from 1 to 0.8,
            // level with the closed eye below it.
            Burning(m, Violet, 0.12, (side * 0.25, 0.72), (side * 1.1, winks && side > 0 ? 0.8 : 1));
            Burning(m, "3FD8FF", 0.1, (side * 1.25, 2.6), (side * 2, 3.05));
            if (winks && side > 0)
            {
                Burning(m, "6CFF6A", 0.11, (x - 0.3, 0.05), (x, -0.12), (x + 0.3, 0.05));
                // The closed eye is only a curved line, so the white and the pupil are skipped for
                // this side.
                continue;
            }
            m.Use(Surfaces.Glow, Color.White);
            m.Puff(x, 0.05, 0, 0.62, 0.62, 0.08, 2, 4);
            m.Use(Surfaces.Glow, "2FB84A");
            m.Puff(x, 0.05, 0.05, 0.3, 0.3, 0.06, 2, 4);
        }
        // The sparks fly outwards, where there is room for them.
        for (var i = 0; i < 26; i++)
        {
            // The half step keeps any trail from pointing straight up, where the bun is. The first
            // one leaves at about 6.9 degrees.
            var (sin, cos) = Math.SinCos((i + 0.5) * Math.Tau / 26);
            // The start points lie on a tall oval round the face, narrower near the top. The stars
            // follow a little further out, at 1.12 and 1.1 times the distance.
            double x = sin * (cos > 0.6 ? 1.5 : 1.75),
                y = 0.1 + cos * 3.1;
            Trail(m, i % 2 == 0 ? Gold : Violet, x, y, (i + 0.5) * 360 / 26, m.Between(0.7, 1.5));
            Spark(m, i % 2 == 0 ? Gold : Violet, x * 1.12, y * 1.1, 0.5);
        }
    }

    static void Burning(MeshBuilder m, Color color, double thick, params (double X, double Y)[] way)
    {
        m.Use(Surfaces.Glow, color);
        // The tube is smoothed through the points, but stars are set only on the points that were
        // passed in, so their spacing depends on the caller.
        m.Tube(Curve.Through(4, [.. way.Select(at => (at.X, at.Y, 0.0))]), thick, 8);
        foreach (var (x, y) in way)
            Spark(m, color, x, y, 0.8);
    }

    /// <summary>
    /// A spark is a flat star with a small ball in its centre, a quarter of its size and slightly
    /// paler, so that it has a bright core.
    /// </summary>
    static void Spark(MeshBuilder m, Color color, double x, double y, double size)
    {
        m.Use(star, color);
        m.Picture(x, y, 0, size, size, new(0, 0, 1, 1));
        m.Use(Surfaces.Glow, color.Towards(Color.White, 0.15f));
        m.Ball(x, y, 0, size * 0.26, 2);
    }

    /// <summary>A trail of sparks that is brightest at its far end.</summary>
    static void Trail(MeshBuilder m, Color color, double x, double y, double degrees, double length)
    {
        m.Use(trail, color);
        // The degrees count clockwise from straight up, as the sine and cosine of the callers do,
        // while a roll counts the other way; hence the minus.
        using (m.Tipped(x, y, 0, roll: -degrees))
            m.Picture(0, length / 2, -0.02, 0.34, length, new(0, 0, 1, 1));
    }

    /// <summary>Four fireworks, bursting side by side.</summary>
    static void Blooms(MeshBuilder m)
    {
        foreach (
            var (x, y, size, color) in (ReadOnlySpan<(double, double, double, Color)>)
                [(-4.6, 1.4, 2, "FF5FA8"), (4.4, 2.6, 1.7, "5FE0FF"), (3.4, -2.2, 1.3, "FFC83A"), (-3.2, -2.6, 1.2, "9CFF5A")]
        )
        {
            for (var ray = 0; ray < 22; ray++)
            {
                var (sin, cos) = Math.SinCos(ray * Math.Tau / 22);
                // Every second ray has only 0.66 of the reach, which gives an inner and an outer
                // ring. The value is drawn once and kept, so that the trail and its star agree.
                var reach = size * (ray % 2 == 0 ? 1 : 0.66) * m.Between(0.9, 1.05);
                // The trail begins at 0.2 of the reach and is 0.8 of it long, so it ends exactly
                // at the star. Dividing by 22.0 keeps the fraction: ray 1 points to 16.36 degrees,
                // not 16.
                Trail(m, color, x + sin * reach * 0.2, y + cos * reach * 0.2, ray * 360 / 22.0, reach * 0.8);
                Spark(m, color, x + sin * reach, y + cos * reach, 0.5);
            }
            Spark(m, color, x, y, size);
        }
    }
}
