using Content.Gags;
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
        saucer = On(12.62, 0.765, 14.68, 90),
        tart = On(12.9, 0.765, 15.05, 90);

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
        var drink = Target("Her drink", saucer.Up(0.12), size: (1.4, 0.7, 1.5)).SpoiltBy(SALT, On(11.9, 0, 13.95).Facing(saucer));
        var mixed = drink.Wants(SLEEPING_PILLS, drinks).Then(potion).Sounds("pour");

        var film = Stolen();
        var key = Tap<NecklaceCollection>(
            "Take the key",
            chair.Shifted(0, 0.9, -0.2),
            take =>
            {
                take.showLevelComplete = true;
                take.waitForLevelComplete = film.Seconds + 0.6f;
            },
            near: 1.4
        );
        var asleep = new Deed(Group("She sleeps", chair));
        asleep.Then(key).Hides(drink);
        var sleep = Sleep();
        asleep.Done.With(sleep);
        drinks.CutsAwayTo(OneSip(cup, potion), Call.Switch(asleep.Done, true));
        key.Then(0.6, film.On(new LevelFilm { takesScreen = true, mark = drinks }, "Film").Object).Hides(asleep.Done, necklace);

        // She wakes, and there is always another cup.
        var wakes = new SceneObject("She wakes");
        SceneObject[] over = [key, asleep.Done, mixed.Done, drinks, wakes];
        wakes.Add(
            new DelayedEventCall
            {
                callTime = 0.5f,
                eventToCall = new([Call.Switch(drink, true), .. over.Select(thing => Call.Switch(thing, false))]),
            }
        );
        drinks.OnArrival(Sleeps + 7.9, wakes);
        drinks.It.objectsToDisableOnNavStart.AddRange([key, asleep.Done]);
        drinks.It.timeForDisableObjectsOnNavStart.AddRange([0, 0]);

        return Level(
            "Ep4Lvl3Necklace",
            playerAt: Start.BackGarden,
            herDay: [Does(Enemy_States.Sit, chair, 6), HappyToWatchTv, SitAndReadBook1, Cooking],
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
                Item(SALT, On(13.1, 0.765, 15.98)),
                Pictured(saucer, "Her drink", 0.4f),
                Meanwhile(Film(1, Hangs(necklace, Her(Bone.Chest), (0, 0.17, 0.01)))).Shown(),
            ]
        );
    }

    /// <summary>A sip; her eyes roll; the tart breaks her fall.</summary>
    static Reel OneSip(SceneObject cup, SceneObject potion) =>
        Film(
            6.4,
            At(0, Plays("necklace_sip"), Medium(cup).From(35, above: 12), Reaches(Bone.RightHand, cup, 0.5, beside: (0.12, 0.08, 0))),
            At(0.6, Moves(cup, chair.Shifted(0, 1.08, -0.17), 0.6), Spins(cup, -35, 0, 0, 0.8)),
            At(1.2, Hear("drink")),
            At(2, Hide(potion), Moves(cup, saucer, 0.5), Spins(cup, 35, 0, 0, 0.4), Says("vorla_yum")),
            At(2.6, LetsGo(Bone.RightHand), Hear("glass_clink"), CloseUp().From(5), Says("vorla_dizzy"), Hear("dizzy")),
            At(4.2, Medium(tart.Around(0.3)).From(-55, above: 16), Hear("fall_whistle")),
            At(4.85, Bang("splat"), Burst(Trace.Splash, tart.Up(0.15), 0.7, Palette.Ivory))
        );

    /// <summary>Switched on, she lies and snores, and neither speaks nor stirs.</summary>
    static SceneObject Sleep()
    {
        var sleep = Film(Sleeps, Plays("necklace_sleeps"), Wears(Trace.Snores)).On(new Punchline(), "Sleep").Object.Shown();
        sleep.Add<DameVorlaVoiceManipulation>();
        sleep.Add(new stoprobbers());
        return sleep.With(
            new SceneObject("Snore")
                .Add(
                    new AudioSource
                    {
                        Clip = Line("vorla_snore"),
                        PlaysOnWake = true,
                        Loop = true,
                    }
                )
                .Object
        );
    }

    /// <summary>The key slides off while the bubble swells. It bursts; she sits up, all cream, sees nothing, and drops again.</summary>
    static Reel Stolen()
    {
        var child = TheChild(On(12.75, 0, 16.5, 180));
        var key = Prop(Key, chair.Shifted(-0.18, 1.02, 0.05), 1.5).Hidden();
        var bubble = Prop(Bubble).Hidden();
        var cream = Prop(Cream).Hidden();
        var aloft = On(12.55, 1.75, 16.4);
        return Film(
            7,
            At(0, Plays("necklace_sleeps"), Hangs(cream, Bone.Head), Hangs(bubble, Bone.Head, (0, 0.08, 0.2)), Show(key)),
            At(0, Medium(key).From(-60, above: 18), Says("vorla_snore"), Grows(bubble, 0.4, 0), Grows(bubble, 1.2, 0.9)),
            At(0.5, Moves(key, On(12.7, 1.05, 15.6), 1.2), Hear("keys_jingle")),
            At(1, Grows(bubble, 0.5, 0.7)),
            At(1.8, Show(child), Plays("child_cheer").By(child), Flies(key, aloft, 0.5), Hear("star")),
            At(1.8, Medium(BoneOf(child, Bone.Head), aloft.Around(0.2)).From(10, above: 12), Turns(110, 0).By(child)),
            At(
                2.3,
                Hangs(key, BoneOf(child, Bone.RightHand), (0, 0.42, 0.04)),
                Grows(bubble, 2.6, 1.2).Eased(Ease.InOutSine),
                Says("vorla_snore")
            ),
            At(3.6, Hide(bubble), Bang("balloon_pop"), Plays("necklace_jolt"), Plays("child_caught").By(child), Says("vorla_hm")),
            At(5.4, Hear("splat"), Shake(), Burst(Trace.Splash, tart.Up(0.15), 0.6, Palette.Ivory), Plays("child_laugh").By(child)),
            At(5.9, Pops(bubble, 1.2, 0.9), Says("vorla_snore"))
        );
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
        m.Use(Surfaces.Gloss, Palette.Teal);
        m.Lathe(0, 0, 0, [(0, 0), (0.055, 0), (0.05, 0.02), (0.09, 0.07), (0.105, 0.16), (0.095, 0.16), (0.085, 0.1)]);
        m.Tube(Curve.Through(4, (0.095, 0.14, 0), (0.155, 0.13, 0), (0.145, 0.07, 0), (0.08, 0.055, 0)), 0.013);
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
        m.Use(Surfaces.Satin, Color.White);
        m.Puff(0, 0.08, 0, 0.38, 0.1, 0.38, 2, 4);
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 10);
            m.Use(Surfaces.Satin, i % 2 == 0 ? Palette.Pink : Color.White);
            m.Ball(sin * 0.17, 0.1, cos * 0.17, 0.08);
        }
    }

    /// <summary>On her cheeks, chin and brow.</summary>
    static void Cream(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Color.White);
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 11);
            m.Ball(sin * 0.095, 0.12 + cos * 0.155, 0.1, m.Between(0.075, 0.11));
        }
        m.Use(Surfaces.Satin, Palette.Pink);
        m.Ball(0.02, 0.3, 0.14, 0.07);
    }

    static readonly Material soap = new("Snore bubble")
    {
        Kind = SurfaceKind.Clear,
        Tint = ((Color)"8FD8FF").WithAlpha(0.55f),
        Roughness = 0.1f,
        Shine = 0.3f,
        Glow = 0.3f,
    };

    static void Bubble(MeshBuilder m)
    {
        m.Use(soap);
        m.Ball(0, -0.06, 0.06, 0.18, 6);
        m.Use(Surfaces.Glow, Color.White);
        m.Ball(0.04, -0.02, 0.12, 0.025, 2);
    }
}
