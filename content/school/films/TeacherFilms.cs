using badStundent;
using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.SchoolFilms.Doubles;
using Looks = Content.School.Looks;

namespace Content.SchoolFilms;

/// <summary>What becomes of her who was hit; each begins where the blow has landed. She stands at 0 and looks along z.</summary>
static class TeacherFilms
{
    static SceneObject TallStool(Spot at) => Prop(School.Furniture.Stool(Pictures.Palette.Tomato).Mesh, at, 1.9).Hidden();

    /// <summary>How high one stands on it.</summary>
    const double Seat = 0.6;

    /// <summary>It would be a pity about the cake.</summary>
    [Template("School/Films/Teacher/CakeAbility")]
    static SceneObject AGuestForCake()
    {
        SceneObject child = TheChild(On(0.62, Seat, 0.05, -30)),
            stool = TallStool(On(0.62, 0, 0.05)),
            his = Prop(Looks.Strawberry, (0.12, 1.93, 0.12)).Hidden(),
            hers = Prop(Looks.Strawberry, (0.36, 1.2, 0.3), 1.25).Hidden();
        var hisHead = BoneOf(child, Bone.Head);
        return Film(
                5,
                At(0, Gets(Looks.Creamed, 1), Plays("caked"), CloseUp().From(-14).Room(1.1)),
                At(0.8, Plays("fume"), Says("vorla_anger"), Shake(1)),
                At(1.4, Show(child, stool, his), Plays("child_sneak").By(child), Medium(hisHead).From(0).Room(0.85), HearChild("giggle")),
                At(1.4, Plays("shock_still"), Reaches(Bone.LeftHand, his, 0.3).By(child)),
                At(2, Moves(his, (0.56, 1.58, 0.24), 0.5), Hear("balloon_pop", 0.5), LooksAt(his)),
                At(2.6, Hide(his), LetsGo(Bone.LeftHand).By(child), Plays("hit_enjoys").By(child), Hear("eat"), LooksAway()),
                At(3, Plays("shout"), Says("vorla_scold"), Shake(2)),
                At(3.4, Show(hers), Reaches(Bone.LeftHand, hers, 0.1).By(child), Plays("stand+face:m_sly").By(child)),
                At(3.5, FliesOnto(hers, Bone.Head, 0.25, arc: 0, above: 0.03)),
                At(3.76, Hangs(hers, Bone.Head, (0, 0.03, 0.14)), Bang("squeak_toy", 2), Plays("hit_plugged"), LooksAtCamera()),
                At(4.3, LetsGo(Bone.LeftHand).By(child), Plays("child_laugh").By(child), HearChild("giggle"))
            )
            .OfVictim();
    }

    /// <summary>A mouth full of fire, and somebody has his birthday.</summary>
    [Template("School/Films/Teacher/BurgerAbility")]
    static SceneObject LightsTheCandles()
    {
        Spot table = On(0, 1.28, 0.98);
        SceneObject burger = Prop(Looks.Burger, size: 1.1),
            steam = Effect(Trace.EarSteam),
            fire = Effect(Trace.FireBreath, default, 0.9),
            child = TheChild(On(0, Seat, 1.42, 180)),
            stool = TallStool(On(0, 0, 1.42)),
            flames = Prop(Looks.CandleFlames, (0, 0.16, 0)).Hidden(),
            cake = Group("Birthday cake", table, Prop(ItemName.CAKE, size: 1.3), Prop(Looks.Candles, (0, 0.16, 0)), flames).Hidden();
        var hisHead = BoneOf(child, Bone.Head);
        return Film(
                6,
                At(0, Hangs(burger, Bone.RightHand, (0, -0.02, 0.08)), Plays("hit_bites"), Medium(burger).From(24).Room(0.9)),
                At(1.4, Hide(burger), Plays("shock_still"), CloseUp().From(10).Room(1.1), Wears(steam), Stain("FF9478", Stained.Face, 0.8)),
                At(2.4, Hide(steam), Wears(fire), Plays("hit_breathes_fire"), Says("vorla_scream"), Hear("ignite"), Shake(4)),
                At(2.4, Show(child, stool, cake), Plays("hit_holds_cake").By(child)),
                At(
                    2.4,
                    Reaches(Bone.LeftHand, cake, 0, (0.2, 0.02, 0.17)).By(child),
                    Reaches(Bone.RightHand, cake, 0, (-0.2, 0.02, 0.17)).By(child)
                ),
                At(2.4, Medium(hisHead, cake).From(90, above: 2).Room(0.85)),
                At(3.3, Show(flames), Hear("star")),
                At(3.9, Hide(fire), Plays("charred"), Stain(Color.White, Stained.Face, 0.5), Wears(Trace.Smoke), Hear("poof")),
                At(4.2, Turns(125, 0.3).By(child), Plays("hit_holds_cake2").By(child), LooksAtCamera().By(child), HearChild("cheer")),
                At(
                    4.9,
                    Turns(35, 0.3),
                    Plays("hit_moved"),
                    LooksAt(cake),
                    Says("vorla_yum"),
                    Medium(hisHead, cake).From(70, above: 2).Room(0.8)
                )
            )
            .OfVictim();
    }

    /// <summary>She learns from the first balloon. So does he.</summary>
    [Template("School/Films/Teacher/BalloonAbility")]
    static SceneObject NotFromAbove()
    {
        SceneObject first = Prop(Looks.Balloon, (0, 3, 0), 1.8),
            second = Prop(Looks.Balloon, (0, 3.6, 0.1), 1.8).Hidden(),
            third = Prop(Looks.Balloon, size: 1.5).Hidden(),
            umbrella = Prop(Looks.Umbrella, (0.3, 1.33, 0.16)).Tipped(0, 14).Hidden(),
            puddle = Prop(Looks.Puddle, (0, 0.008, 0), 1.2).Hidden(),
            child = TheChild(On(-0.8, Seat, 0.15, 15)),
            stool = TallStool(On(-0.8, 0, 0.15));
        return Film(
                5.4,
                At(
                    0,
                    Plays("skygaze+face:m_shock"),
                    Wide(On(0, 2.2, 0).Around(0.2)).From(-14).Room(0.9),
                    FliesOnto(first, Bone.Hair, 0.4, arc: 0, above: 0.1)
                ),
                At(
                    0.42,
                    Hide(first),
                    Bang("balloon_pop"),
                    Burst(Trace.Splash, (0, 1.95, 0), 1),
                    Splashed(TraceLooks.Water, 0.45),
                    Show(puddle)
                ),
                At(0.42, Plays("school_wet"), Says("vorla_brr")),
                At(1.5, Plays("hit_umbrella"), Reaches(Bone.RightHand, umbrella, 0.1), Pops(umbrella, 1, 0.3), Hear("cloth")),
                At(1.5, Medium(On(0.05, 2.15, 0.1).Around(0.2)).From(-6, above: 0).Room(0.9)),
                At(2.1, FliesOnto(second, umbrella, 0.4, arc: 0, above: 0.95)),
                At(2.5, Hear("boing"), Wobbles(umbrella, 0.1, 0.5), Flies(second, (3.4, 0.2, 0), 0.9, arc: 0.7), Says("vorla_laugh_mean")),
                At(2.6, Plays("hit_umbrella2")),
                // It comes from the side, where an umbrella has nothing.
                At(
                    2.9,
                    Show(child, stool),
                    Plays("throw+face:m_sly").By(child),
                    Hangs(third, BoneOf(child, Bone.RightHand), (0, 0.05, 0.05))
                ),
                At(2.9, Medium(BoneOf(child, Bone.Head), On(0.1, 2.25, 0.1).Around(0.15)).From(2).Room(0.82), HearChild("giggle")),
                At(3.6, Plays("thrown+face:m_laugh").By(child), FliesOnto(third, Bone.Head, 0.2, arc: 0.1, above: 0.15), Hear("throw")),
                At(
                    3.82,
                    Hide(third),
                    Bang("balloon_pop", 6),
                    Burst(Trace.Splash, (0, 1.65, 0.2), 1),
                    Splashed(TraceLooks.Water, 0.75),
                    Plays("hit_umbrella3"),
                    Spins(umbrella, 0, 0, -14, 0.4),
                    Wears(Trace.Sweat)
                ),
                At(4.3, Turns(20, 0.2).By(child), Plays("child_laugh").By(child), HearChild("giggle")),
                At(4.6, LooksAtCamera())
            )
            .OfVictim();
    }

    /// <summary>The music is over, she isn't, and there is a jury.</summary>
    [Template("School/Films/Teacher/Dance")]
    static SceneObject TheJury()
    {
        SceneObject ball = MirrorBall((0, 2.35, -0.8)),
            floor = Prop(Looks.DanceFloor, (0, 0.006, 0)),
            child = TheChild(On(0.78, 0, 0.2, -12)),
            tilda = Classmate("Tilda", On(-0.78, 0, 0.2, 12)).Hidden(),
            ten = Card("10", (1.02, 1, 0.38)),
            nine = Card("9", (-0.54, 1, 0.42));
        return Film(
                5.4,
                At(0, Show(ball, floor), Plays("dance"), Wide(ball).From(10).Room(0.85)),
                At(1.5, Medium().From(-10).Room(0.9), Says("vorla_laugh")),
                At(2.6, Plays("dance2+face:m_shock"), Hide(ball), Hear("computer_error"), Shake(1)),
                At(3.1, Show(child, tilda), Judges(child, ten), Judges(tilda, nine), Hear("desk_bell")),
                At(3.1, Medium(BoneOf(child, Bone.Head), BoneOf(tilda, Bone.Head), ten, nine).From(0, above: 2).Room(0.85)),
                At(4.3, Plays("hit_bows"), Hear("star"), LooksAtCamera())
            )
            .OfVictim();
    }

    /// <summary>Nobody has done it.</summary>
    [Template("School/Films/Teacher/FartBomb")]
    static SceneObject WhoWasThat()
    {
        SceneObject child = TheChild(On(0.7, 0, 0.15, -10)),
            tilda = Classmate("Tilda", On(-0.7, 0, 0.15, 10)).Hidden();
        Role hisHead = BoneOf(child, Bone.Head),
            herHead = BoneOf(tilda, Bone.Head);
        return Film(
                5.2,
                LiftsOff(0.9, "school_uh_oh"),
                At(
                    1.7,
                    Show(child, tilda),
                    Plays("stink").By(child),
                    Plays("stink").By(tilda),
                    Medium(hisHead, herHead).From(0).Room(0.85)
                ),
                At(2.6, Plays("hit_innocent"), Says("vorla_hum_2")),
                At(3.5, Plays("hit_blames"), Reaches(Bone.RightHand, On(0.47, 1.28, 0.3), 0.15), Says("vorla_detention"), Shake(2)),
                At(3.7, Plays("hit_blames_back").By(child), HearChild("giggle")),
                At(3.9, Plays("hit_blames").By(tilda), Hear("boing_small")),
                At(4.5, LooksAtCamera(), LooksAtCamera().By(child), LooksAtCamera().By(tilda))
            )
            .OfVictim();
    }

    /// <summary>So long, so red and with so much sauce: something is missing.</summary>
    [Template("School/Films/Teacher/HotSauce")]
    static SceneObject HotDog()
    {
        SceneObject left = Prop(Looks.Bun, (-1.5, 0, -0.04)).Hidden(),
            right = Prop(Looks.Bun, (1.5, 0, -0.04)).Hidden(),
            mustard = Prop(Looks.Mustard, (0, 0, 0.27)).Hidden(),
            child = TheChild(On(0.82, 0, 0.2, -20)),
            fork = Prop(Looks.Fork, (0.5, 1, 0.45)).Hidden();
        return Film(
                5,
                At(0, Gets(Looks.Sauce, 1), Plays("caked+face:m_disgust"), CloseUp().From(-14).Room(1.1)),
                At(1, Plays("taste"), Says("vorla_yum")),
                At(1.7, Show(left, right), Plays("hit_sausage"), Wide().From(0, above: 2).Room(0.8), Hear("fall_whistle")),
                At(1.9, Moves(left, (-0.2, 0, -0.04), 0.35), Moves(right, (0.2, 0, -0.04), 0.35)),
                At(2.25, Bang("thud_body", 5), Wobbles(left, 0.1, 0.6), Wobbles(right, 0.1, 0.6), Plays("hit_sausage2")),
                At(2.8, Show(mustard), Grows(mustard, new Vector3(1, 0.01f, 1), 0), Grows(mustard, 1, 0.5), Hear("glue")),
                At(
                    3.5,
                    Show(child),
                    Plays("hit_hungry").By(child),
                    Reaches(Bone.RightHand, fork, 0).By(child),
                    Show(fork),
                    HearChild("giggle")
                ),
                At(3.5, Medium(BoneOf(child, Bone.Head), fork).From(0, above: 2).Room(0.88)),
                At(4.3, Plays("hit_sausage3"), LooksAt(child), Says("vorla_gasp"))
            )
            .OfVictim();
    }

    /// <summary>It would be a pity about the honey, too.</summary>
    [Template("School/Films/Teacher/BeeHive")]
    static SceneObject FreshHoney()
    {
        SceneObject hive = Prop(Looks.Beehive, size: 1.5),
            swarm = Effect(Trace.Bees),
            sign = Prop(School.Boards.Sign("FRESH HONEY", Pictures.Palette.Sun, 0.66, Pictures.Palette.Ink).Mesh, (0, 1.12, 0.26), 0.9)
                .With(Prop(Looks.Cord))
                .Hidden(),
            child = TheChild(On(0.66, Seat, 0.1, -25)),
            stool = TallStool(On(0.66, 0, 0.1)),
            jar = Prop(Looks.HoneyJar, (0.3, 1.38, 0.26)).Hidden(),
            drip = Effect(Trace.Pour, (0.24, 1.72, 0.16), 0.5, "FFB52E");
        return Film(
                5.2,
                At(
                    0,
                    Hangs(hive, Bone.Head, (0, 0.2, -0.02)),
                    Wears(swarm),
                    Plays("bees"),
                    Medium().From(-10).Room(0.9),
                    Says("vorla_scream")
                ),
                At(0, Hear("bees")),
                At(1.5, Gets(Looks.Stings, 1), Plays("hit_stung"), Splashed("FFB52E", 0.3, Stained.Clothes), Shake()),
                At(
                    2.1,
                    Show(child, stool, jar),
                    Plays("stand+face:m_sly").By(child),
                    Reaches(Bone.LeftHand, jar, 0, (0.07, 0.05, 0)).By(child)
                ),
                At(2.1, Medium(BoneOf(child, Bone.Head)).From(0).Room(0.85), Show(drip), Hear("glue"), LooksAt(child)),
                At(3.1, Pops(sign), Hear("frame"), Plays("charred+face:m_suspect"), HearChild("giggle")),
                At(4, Hide(drip), Plays("laugh").By(child), LooksAtCamera(), Hear("coins"))
            )
            .OfVictim();
    }

    [Template("School/Films/Teacher/IronAbility")]
    static SceneObject ShortByPower() => Pressed(nameof(ShortByPower));

    [Template("School/Films/Teacher/IronHit")]
    static SceneObject ShortByHit() => Pressed(nameof(ShortByHit));

    /// <summary>For once somebody looks down on her.</summary>
    static SceneObject Pressed(string name)
    {
        Vector3 pressed = new(1.3f, 0.42f, 1.3f);
        SceneObject iron = Prop(Looks.FlatIron, On(0, 3.3, 0, 70), 2.4),
            child = TheChild(On(0.66, 0, 0.1, -25));
        var hisHead = On(0.66, 1.12, 0.1).Around(0.27);
        return Film(
                5,
                At(
                    0,
                    Show(iron),
                    Plays("skygaze+face:m_shock"),
                    Wide(On(0, 2.3, 0).Around(0.3)).From(0, above: 2).Room(0.8),
                    Hear("fall_whistle")
                ),
                At(0.2, Moves(iron, (0, 1.98, 0), 0.3)),
                At(0.5, Moves(iron, (0, 0.87, 0), 0.15), Grows(Actor, pressed, 0.15), Bang("gong", 6), Plays("shock_still")),
                At(0.5, Burst(Trace.Dust, default), Burst(Trace.Pow, (0, 1, 0.2))),
                At(1.2, Wide(iron).From(0, above: 2).Room(0.85)),
                At(1.6, Flies(iron, (-0.9, 0, -0.2), 0.5, arc: 0.4, spin: 0), Hear("bonk"), Wobbles(Actor, 0.1, 0.8), Plays("hit_short")),
                At(
                    2.4,
                    Show(child),
                    Plays("hit_measures").By(child),
                    Medium(hisHead).From(0, above: 2).Room(0.9),
                    Plays("stand+face:m_suspect")
                ),
                At(
                    3.3,
                    Plays("child_laugh").By(child),
                    Reaches(Bone.LeftHand, Bone.Hair, 0.2, (0, 0.12, 0)).By(child),
                    HearChild("giggle"),
                    Plays("stand+face:m_shock")
                ),
                At(3.6, Hear("squeak_toy"), Wobbles(Actor, 0.12, 0.6, 3)),
                At(4.2, Hear("squeak_toy"), Wobbles(Actor, 0.12, 0.6, 3), Plays("stand+face:m_furious"), Wears(Trace.EarSteam, 0.7))
            )
            .OfVictim(name);
    }

    static Cue Judges(SceneObject kid, SceneObject card) =>
        At(0, Plays("stand+face:m_happy").By(kid), Reaches(Bone.RightHand, card, 0).By(kid), Pops(card));

    static SceneObject Card(string points, Spot at) =>
        Group(
                "Card",
                at,
                Prop(Looks.Stick),
                Prop(School.Boards.Sign(points, Pictures.Palette.Ivory, 0.36, Pictures.Palette.Tomato).Mesh, (0, 0.36, 0))
            )
            .Hidden();
}
