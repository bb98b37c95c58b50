using Content.Gags;
using Content.HouseParts;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>The key hangs round her neck, and only a very sound sleep would part her from it.</summary>
static class NecklaceKey
{
    const double Sleeps = 45;

    static readonly Spot chair = On("dining/herchair").Seat,
        saucer = On("dining/table").Shifted(-0.38, 0.005, -0.32).Facing(90),
        tart = On("dining/table").Shifted(-0.1, 0.005, 0.05).Facing(90);

    static readonly Color blueberry = "9C8CF0";

    static readonly Spot sniffs = On(11.9, 0, 13.95).Facing(saucer);

    /// <summary>Her own bones, for what stays on her whatever she does.</summary>
    static Role Her(Bone bone) => new() { path = "Neighbor", bone = bone };

    [Template("Levels/Ep4Lvl3Necklace")]
    static SceneObject Build()
    {
        var necklace = Group("Necklace", default, Prop(Chain), Prop(Key, (0, -0.1, 0.14)));
        necklace.Tag = "Necklace";
        var cup = Prop(Teacup, saucer);
        var potion = Prop(Potion);
        cup.With(potion.With(Effect(Trace.Bubbles, (0, 0.16, 0), 0.25, "D9A8FF").Shown()));

        var pills = Item(SLEEPING_PILLS, On("bathroom/linen").Aside(0.26));
        pills.LocalScale *= 1.5f;
        pills.Get<ItemCollection>()!.isReusable = true;
        pills.Get<ItemCollection>()!.reusabilityCount = 3;

        var drinks = SheComes(chair, Enemy_States.DrinkTeaDizzyAndSleep).SetsOutAfter(3).Stays(Sleeps + 8, looksOut: false);
        var salt = Prop(SALT, saucer.Up(0.12), 1.3);
        var drink = Target("Her drink", saucer.Up(0.12), size: (1.4, 0.7, 1.5))
            .SpoiltBy(
                SALT,
                SheFindsOut(
                    sniffs,
                    salt,
                    advice: "Salt wakes everybody up. What makes sleepy is in the bathroom",
                    ends: SheSeasonsHim(salt)
                ),
                salt
            );
        var mixed = drink.Wants(SLEEPING_PILLS, drinks).Then(potion).Sounds("pour");

        var film = Stolen();
        var key = Tap<NecklaceCollection>(
            "Take the key",
            chair.Up(0.9),
            take =>
            {
                take.showLevelComplete = true;
                take.waitForLevelComplete = film.Seconds + 0.6f;
            },
            near: 1.7
        );
        var asleep = new Deed(Group("She sleeps", chair));
        asleep.Hides(drink).Done.With(Sleep(key.Object.Hidden()));
        drinks.CutsAwayTo(OneSip(cup, potion, asleep), Call.Switch(asleep.Done, true));
        key.Then(0.6, film.On(new LevelFilm { takesScreen = true, mark = drinks }, "Film").Object).Hides(necklace);

        // She wakes, and there is always another cup.
        var wakes = new SceneObject("She wakes");
        SceneObject[] over = [asleep.Done, mixed.Done, drinks, wakes];
        wakes.Add(
            new DelayedEventCall
            {
                callTime = 0.5f,
                eventToCall = new([Call.Switch(drink, true), .. over.Select(thing => Call.Switch(thing, false))]),
            }
        );
        drinks.OnArrival(Sleeps + 7.9, wakes);

        return Level(
            "Ep4Lvl3Necklace",
            playerAt: Start.BackGarden,
            herDay: [Does(Enemy_States.Sit, chair, 6), Does(HappyToWatchTv).For(20), SitAndReadBook1, Cooking],
            opening: Film(4.4, At(0, Wide(cup).From(30, above: 14)), At(2, CloseUp(necklace).From(5), Hear("keys_jingle"))),
            locks: [Boarded(Window.Kitchen)],
            steps:
            [
                new("Find the sleeping potion", "the bathroom, below the cabinet", pills),
                new("Mix it into her drink", "the dining room", mixed) { Hint = "Salt would only wake her up" },
                new("Wait till she sleeps", "any room but the dining room", asleep),
                new("Take the key from her necklace", "the dining room", key) { Hint = "She won't sleep for ever" },
            ],
            parts:
            [
                cup,
                Prop(Tart, tart),
                Item(SALT, On("dining/table").Shifted(0.4, 0.005, 1.03)),
                Pictured(saucer, "Her drink", 0.4f),
                Meanwhile(Film(1, Hangs(necklace, Her(Bone.Chest), (0, 0.17, 0.01)))).Shown(),
            ]
        );
    }

    /// <summary>A sip; her eyes roll; the tart breaks her fall.</summary>
    static Reel OneSip(SceneObject cup, SceneObject potion, Deed asleep)
    {
        var stars = Effect(Trace.Stars);
        return Film(
            7,
            At(0, Hide(asleep.Done, "Dining/Candelabra", "Dining/Flowers", "Dining/Glass", "Dining/Place5"), Show(Daylight()), Papered()),
            At(0, Plays("necklace_sip"), Insert(cup).From(30, above: 30).Room(1.8)),
            At(0.6, Reaches(Bone.RightHand, cup, 0.4, beside: (0.14, 0.08, 0))),
            At(
                1,
                Medium(cup, tart.Around(0.2)).From(-15, above: 10),
                Moves(cup, chair.Shifted(0, 1.1, -0.2), 0.6),
                Spins(cup, -35, 0, 0, 0.8)
            ),
            At(1.6, Hear("drink")),
            At(2.4, Hide(potion), Moves(cup, saucer, 0.5), Spins(cup, 35, 0, 0, 0.4), Says("vorla_yum")),
            At(3, LetsGo(Bone.RightHand), Hear("glass_clink"), Wears(stars), Says("vorla_dizzy"), Hear("dizzy")),
            At(4.6, Hear("fall_whistle")),
            At(
                5.25,
                Hide(stars),
                Bang("splat"),
                Grows("Tart", new Vector3(1.2f, 0.65f, 1.2f), 0.1),
                Burst(Trace.Splash, tart.Up(0.15), 0.7, blueberry),
                Creamed()
            )
        );
    }

    /// <summary>So he likes to season things. He is served with an apple, and lightly salted.</summary>
    static Reel SheSeasonsHim(SceneObject found)
    {
        Spot lies = On(13, 0.8, 14.6),
            serves = On(13.17, 0, 13.54, 318);
        SceneObject child = TheChild(lies),
            platter = Prop(Platter, lies).Hidden(),
            salt = Prop(SALT, size: 1.9).Hidden(),
            falls = new("Salt"),
            apple = Prop(Apple).Hidden();
        falls.Add(Specks.Drops(Color.White, rate: 70, speed: 0.5f, spread: 24, life: 0.5f, across: 0.035f));
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair),
            bun = serves.Up(1.46).Around(0.2);
        return Film(
            4.6,
            At(
                0,
                Hide("Dining/Candelabra", "Dining/Flowers", "Tart", "Teacup", found),
                LetsGo(Bone.RightHand, 0),
                LooksAway(),
                Stain(Color.White, Stained.Face)
            ),
            At(0, Stands(serves), Plays("necklace_seasons"), Show(child, platter), Plays("necklace_served").By(child)),
            // Her turn to the camera has just ended.
            At(0.05, Turns(serves.Yaw, 0)),
            At(0, Hangs(salt, Actor, On(0.36, 1.55, 0.46), roll: 155), Hangs(falls.Hidden(), Actor, (0.39, 1.4, 0.5))),
            At(0, Reaches(Bone.RightHand, salt, 0, (0, 0.1, 0)), Wobbles(salt, 0.2, 4, 5)),
            At(
                0,
                Medium(hair, salt, lies.Around(0.3), bun).From(-42, above: 6).Room(0.94).By(child),
                Says("vorla_hum_2"),
                HearChild("ouch")
            ),
            At(0.2, Dusted(Color.White, 0.4).By(child)),
            At(
                1.6,
                Hangs(apple, head, (0, 0.043, 0.185)),
                Pops(apple, 0.85, 0.2),
                Bang("squeak_toy", 1.5),
                Plays("necklace_stuffed").By(child)
            ),
            At(2.6, LooksAtCamera().By(child)),
            At(3.3, Plays("necklace_tasty"), Hide(falls), Says("vorla_yum"))
        );
    }

    static void Platter(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, "D8DCE8");
        using (m.Stretched(0.62, 1, 1.15))
            m.Lathe(0, -0.035, 0, Curve.Soft(3, (0.4, 0), (0.52, 0.03), (0.54, 0.04), (0.4, 0.02), (0, 0.015)), 40);
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 16);
            m.Use(Surfaces.Satin, i % 2 == 0 ? "7CC84A" : "5BAA3A");
            using (m.At(sin * 0.26, 0, cos * 0.5, yaw: i * 22.5))
            using (m.Tipped(0, 0, 0, pitch: -24))
                m.Puff(0, 0.02, 0.02, 0.2, 0.03, 0.16, 2, 4);
        }
    }

    /// <summary>What a roast has in its mouth.</summary>
    static void Apple(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "9BD62E");
        m.Lathe(0, -0.05, 0, Curve.Soft(4, (0, 0.006), (0.035, 0), (0.064, 0.05), (0.05, 0.098), (0, 0.088)), 24);
        m.Use(Surfaces.Matt, Palette.Walnut);
        m.Bar((0, 0.03, 0), (0.008, 0.065, 0), 0.006);
        m.Use(Surfaces.Satin, "3E8F3A");
        m.Puff(0.03, 0.06, 0, 0.05, 0.012, 0.026, 2, 3);
    }

    /// <summary>All of her sleep hangs on her, the chance to take the key too, so that whatever wakes her ends it.</summary>
    static SceneObject Sleep(SceneObject key)
    {
        var slumber = Effect(Trace.Sleep);
        slumber.Add<DameVorlaVoiceManipulation>();
        slumber.Add<stoprobbers>();
        slumber.Loops("vorla_snore");
        var film = Film(
            Sleeps,
            Plays("necklace_sleeps"),
            Event("EnableSleepingState"),
            Wears(Trace.Snores),
            Hangs(slumber, Actor, (-0.25, 1.3, 0.3)),
            Hangs(key, Actor, (0, 0.9, 0))
        );
        return film.On(new Punchline(), "Sleep").Object.Shown();
    }

    /// <summary>He slides the key off her. Her snoring sucks him in, and then it blows him into her portrait.</summary>
    static Reel Stolen()
    {
        // On the chair beside hers.
        var child = TheChild(On(12.3, 0.48, 15.7, 100));
        Spot pulled = On(12.62, 1.3, 15.42),
            aloft = On(12.5, 1.75, 16.12),
            mouth = On(12.86, 1.1, 15.06),
            hovers = On(12.25, 0.78, 16.05, 125),
            hangs = On(Plan.Dining.InnerWest + 0.05, 1.64, 15.42, 90),
            framed = On(Plan.Dining.InnerWest, 1.64, 15.3),
            stuck = hangs.Shifted(-0.25, -1.32, 0);
        SceneObject key = Prop(Key, On(12.62, 1.2, 15.32, 90), 1.5).Hidden(),
            hole = Prop(Hole).Hidden(),
            portrait = Prop(herPortrait.Mesh, hangs, 1.4).With(hole).Hidden(),
            breath = Prop(Breath, mouth.Shifted(0, 0, 0.25)).Hidden(),
            zzz = Effect(Trace.Sleep, On(12.8, 1.35, 14.5, 90));
        Role hisHead = BoneOf(child, Bone.Head),
            hisHair = BoneOf(child, Bone.Hair),
            hisChest = BoneOf(child, Bone.Chest);
        return Film(
            5.2,
            At(0, Plays("necklace_sleeps")),
            At(
                0,
                Show(key, portrait, child),
                Creamed(),
                Hide(
                    "Dining/Candelabra",
                    "Dining/Flowers",
                    "Dining/Glass",
                    "Dining/Cabbage",
                    "Dining/Sconce",
                    "Dining/Sconce2",
                    "Dining/Aunt",
                    "Teacup"
                ),
                Hide([.. Enumerable.Range(1, 6).Select(place => (Role)$"Dining/Place{place}")]),
                // Her head has pressed it flat.
                Grows("Tart", new Vector3(1.15f, 0.7f, 1.15f), 0),
                Show(Daylight()),
                Papered(),
                Medium(key, hisHead, hisHair).From(-20, above: 8),
                Says("vorla_snore")
            ),
            At(0, Plays("necklace_pinches").By(child), Reaches(Bone.RightHand, key, 0, beside: (0, -0.01, 0)).By(child)),
            // On the table, one on each side of the tart.
            At(0, Reaches(Bone.LeftHand, On(12.86, 0.8, 15.4), 0.1), Reaches(Bone.RightHand, On(12.86, 0.8, 14.68), 0.1)),
            At(0.3, Moves(key, pulled, 0.6), Hear("keys_jingle")),
            At(1, LetsGo(Bone.RightHand).By(child), Plays("necklace_won").By(child), Moves(key, aloft, 0.3), Bang("star", 1)),
            At(1, Reaches(Bone.LeftHand, key, 0.15, beside: (0, -0.02, -0.02)).By(child)),
            // She breathes in.
            At(
                1.6,
                Insert(mouth.Shifted(0, -0.05, -0.15).Around(0.4), hovers.Up(0.45).Around(0.2), framed.Around(0.8))
                    .From(-2, above: 1)
                    .Room(0.84),
                Plays("necklace_snores"),
                Says("vorla_snore"),
                Hear("wind"),
                Show(breath),
                Moves(breath, mouth, 0.9),
                Stands(hovers).By(child),
                Plays("necklace_sucked").By(child),
                Hangs(key, hisChest, (-0.2, 0.5, 0.1))
            ),
            // And out.
            At(2.5, Hear("slide_whistle"), Plays("necklace_blown").By(child), Turns(90, 0.2).By(child)),
            At(2.55, Slides(stuck, 0.55).By(child), Moves(breath, mouth, 0.4)),
            At(2.7, Grows(child, 1.6, 0.3)),
            At(
                3.1,
                Hide(breath),
                Show(hole),
                Bang("thud_body", 3),
                Plays("necklace_framed").By(child),
                Hangs(key, hisChest, (-0.42, 0.5, 0.1), pitch: -25),
                Reaches(Bone.LeftHand, key, 0.1, beside: (0, -0.02, -0.02)).By(child),
                Sticks(child, portrait)
            ),
            At(3.6, Show(zzz), Says("vorla_snore")),
            // With every breath it swings.
            At(
                4.3,
                Show(breath),
                Grows(breath, 0.7, 0),
                Moves(breath, mouth.Shifted(0, 0, -0.2), 0),
                Moves(breath, mouth.Shifted(0, 0, -0.08), 0.5)
            ),
            At(4.3, Spins(portrait, 0, 0, 14, 0.25)),
            At(4.85, Hide(breath), Spins(portrait, 0, 0, -26, 0.3), Hear("creak_floor"))
        );
    }

    static readonly Piece herPortrait = Hangings.Gilded("Her portrait", Paintings.Vorla, 0.9, 1.1);

    /// <summary>What is left of her portrait when somebody has gone through it.</summary>
    static void Hole(MeshBuilder m)
    {
        using (m.Tipped(-0.07, -0.14, 0.016, pitch: 90))
        {
            m.Use(Surfaces.Matt, "FFF3DC");
            m.Lathe(0, 0, 0, [(0.33, 0), (0.3, 0.03), (0, 0.03)], 44, angle => 1 + 0.16 * Math.Cos(angle * 11), exact: true);
            m.Use(Surfaces.Matt, "4A3A78");
            m.Lathe(0, 0.031, 0, [(0.27, 0), (0, 0.001)], 44, angle => 1 + 0.12 * Math.Cos(angle * 11), exact: true);
        }
    }

    static readonly Material air = new("Her breath")
    {
        Kind = SurfaceKind.Clear,
        Roughness = 1,
        Shine = 0,
        Glow = 0.8f,
        TwoSided = true,
    };

    /// <summary>Thin streaks that fan out from her mouth, which is the origin, and are only seen from the side. Some end in a curl.</summary>
    static void Breath(MeshBuilder m)
    {
        ReadOnlySpan<(double Rise, double From, double Length, double Curl)> streaks =
        [
            (0.85, 0.2, 0.6, 0),
            (0.7, 0.08, 0.9, 0.1),
            (0.52, 0.25, 0.75, 0),
            (0.36, 0.08, 1.05, 0.08),
            (0.18, 0.25, 0.7, 0),
            (0.02, 0.1, 0.9, -0.09),
            (-0.14, 0.25, 0.5, 0),
        ];
        foreach (var (rise, from, length, curl) in streaks)
        {
            List<(double, double, double)> way = [];
            for (var i = 0; i <= 4; i++)
            {
                var z = from + length * i / 4;
                way.Add((-0.5 * z, rise * z + 0.035 * Math.Sin(i * 1.7 + rise * 9), z));
            }
            var (x, y, end) = way[^1];
            if (curl != 0)
                way.AddRange([
                    (x, y + curl * 0.5, end + Math.Abs(curl) * 1.1),
                    (x, y + curl * 1.5, end + Math.Abs(curl) * 0.7),
                    (x, y + curl * 1.6, end - Math.Abs(curl) * 0.2),
                    (x, y + curl * 0.9, end - Math.Abs(curl) * 0.1),
                ]);
            Streak(m, Curve.Through(8, [.. way]), 0.024f);
        }
    }

    /// <summary>It fades towards both ends and both edges.</summary>
    static void Streak(MeshBuilder m, Vector3[] way, float width)
    {
        Span<int> before = stackalloc int[3],
            now = stackalloc int[3];
        for (var i = 0; i < way.Length; i++)
        {
            var along = way[Math.Min(i + 1, way.Length - 1)] - way[Math.Max(i - 1, 0)];
            var across = Vector3.Normalize(Vector3.Cross(along, Vector3.UnitX));
            var full = MathF.Sin(MathF.PI * i / (way.Length - 1));
            for (var side = 0; side < 3; side++)
            {
                m.Use(air, Color.White.WithAlpha(side == 1 ? 0.85f * full : 0));
                now[side] = m.Point(way[i] + across * (side - 1) * width * (0.3f + 0.7f * full), Vector3.UnitX);
            }
            for (var side = 0; i > 0 && side < 2; side++)
                m.Quad(before[side], before[side + 1], now[side + 1], now[side]);
            now.CopyTo(before);
        }
    }

    /// <summary>The tart leaves its mark on her and on the table.</summary>
    static Cue Creamed() => At(0, Hangs(Prop(CreamOnHer).Hidden(), Her(Bone.Head)), Show(Prop(CreamOnTable, tart).Hidden()));

    static void CreamOnHer(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Color.White);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            m.Puff(side * 0.068, 0.065, 0.1, 0.06, 0.05, 0.04, 2, 3);
            m.Puff(side * 0.07, 0.035, 0.09, 0.035, 0.035, 0.035, 2, 3);
        }
        m.Puff(0.01, -0.065, 0.105, 0.065, 0.04, 0.05, 2, 3);
        m.Use(Surfaces.Satin, blueberry);
        m.Puff(0.075, 0.09, 0.095, 0.03, 0.03, 0.03, 2, 3);
    }

    static void CreamOnTable(MeshBuilder m)
    {
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = Math.SinCos(i * 2.4);
            var away = 0.3 + i % 3 * 0.05;
            m.Use(Surfaces.Satin, i % 2 == 0 ? blueberry : Color.White);
            m.Puff(sin * away, 0.003, cos * away, 0.05 + i % 4 * 0.015, 0.02, 0.05 + i % 3 * 0.015, 2, 3);
        }
    }

    static SceneObject Daylight() => Light("E8F4FF", On(12.6, 1.6, 15.2), 2, 3);

    /// <summary>Before her ochre walls, hair and key would be one mustard: here they are papered in rose.</summary>
    static Cue Papered() =>
        Show(
            Prop(RosePaper, On(Plan.Dining.InnerWest + 0.006, 0.93, 15, 90)).Hidden(),
            Prop(RosePaper, On(13, 0.93, Plan.Dining.InnerSouth + 0.006)).Hidden()
        );

    static void RosePaper(MeshBuilder m)
    {
        m.Use(Surfaces.RoseThistles);
        m.Box(0, 0, 0, 6, 1.8, 0.004, 0);
    }

    static void Chain(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Sun);
        foreach (
            var bead in Curve.Closed(
                5,
                (0, 0.03, -0.06),
                (0.07, 0.02, 0),
                (0.06, -0.04, 0.1),
                (0, -0.09, 0.135),
                (-0.06, -0.04, 0.1),
                (-0.07, 0.02, 0)
            )
        )
            m.Ball(bead.X, bead.Y, bead.Z, 0.026, 2);
    }

    /// <summary>It hangs from its bow.</summary>
    static void Key(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Sun);
        using (m.Tipped(0, -0.04, 0, pitch: 90))
            m.Tube(Curve.Ring(0, 0, 0, 0.042, 14), 0.014, closed: true);
        m.Bar((0, -0.08, 0), (0, -0.25, 0), 0.014);
        foreach (var y in (ReadOnlySpan<double>)[-0.245, -0.2])
            m.Box(0.035, y, 0, 0.06, 0.026, 0.02);
    }

    static void Teacup(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Porcelain);
        m.Lathe(0, 0, 0, [(0, 0), (0.055, 0), (0.05, 0.02), (0.09, 0.07), (0.105, 0.16), (0.095, 0.16), (0.085, 0.1)]);
        m.Tube(Curve.Through(4, (0.095, 0.14, 0), (0.155, 0.13, 0), (0.145, 0.07, 0), (0.08, 0.055, 0)), 0.013);
        m.Use(Surfaces.Gloss, Palette.Tomato);
        m.Lathe(0, 0.1, 0, [(0.098, 0), (0.104, 0.03)]);
        m.Use(Surfaces.Gloss, Palette.Walnut);
        m.Lathe(0, 0.135, 0, [(0.095, 0), (0, 0.001)]);
    }

    static void Potion(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "B561F0");
        for (var i = 0; i < 7; i++)
            m.Ball(Math.Sin(i) * 0.05, 0.15 + i % 3 * 0.012, Math.Cos(i) * 0.05, 0.085);
    }

    static void Tart(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Honey);
        m.Lathe(0, 0, 0, [(0.18, 0), (0.22, 0.07), (0, 0.07)], 40, angle => 1 + 0.03 * Math.Cos(angle * 20), exact: true);
        m.Use(Surfaces.Satin, blueberry);
        m.Puff(0, 0.08, 0, 0.38, 0.1, 0.38, 2, 4);
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 10);
            m.Use(Surfaces.Satin, i % 2 == 0 ? Palette.Pink : Color.White);
            m.Ball(sin * 0.17, 0.1, cos * 0.17, 0.08);
        }
    }
}
