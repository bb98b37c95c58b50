using Content.Gags;
using static Content.Gags.GagWords;
using static Content.SchoolFilms.Doubles;
using Looks = Content.School.Looks;

namespace Content.SchoolFilms;

/// <summary>The films of the food fight and the boss fight, and of what she does to those she catches.</summary>
static class BrawlFilms
{
    /// <summary>The free floor of the cafeteria, with the counter behind it.</summary>
    static readonly Spot lunchFloor = On(-2.6, 0, -6, 90);

    /// <summary>The bully has been hit by something. He hits back, but hits the wrong classmate.</summary>
    [Template("School/Films/FoodFightBegins")]
    static SceneObject FoodFightBegins()
    {
        SceneObject bully = Bully(On(-0.8, 0, 0, 50)),
            odo = Classmate("Odo", On(0.8, 0, 0.2, -50)),
            pizza = Prop(Looks.Pizza, size: 1.7);
        Role hisHead = BoneOf(odo, Bone.Head);
        return Film(
                3.6,
                At(
                    0,
                    Hangs(pizza, Bone.RightHand),
                    Wide(odo).From(-50),
                    Plays("head_hit"),
                    Wears(Trace.Stars),
                    Plays("kid_stand").By(odo),
                    Shake()
                ),
                At(0.6, Plays("throw+face:m_furious"), Says("kid_angry")),
                At(1.2, Plays("thrown+face:m_shout"), Hear("throw"), FliesOnto(pizza, hisHead, 0.5, arc: 0.4, above: 0.3)),
                At(1.7, Hangs(pizza, hisHead, (0, 0.3, 0.08), pitch: 35), Hear("splat"), Shake(), Plays("caked").By(odo)),
                At(2, Plays("child_laugh")),
                At(2.4, Show(Title("Food fight!")), Plays("stand+face:m_furious+arms:cheer").By(odo), Says("kid_angry").By(odo))
            )
            .Starring(bully, lunchFloor);
    }

    /// <summary>The bully is about to blow out the candle on a cake when she pushes the cake in his face.
    /// The next cake, candle and all, lands on her.</summary>
    [Template("School/Films/FoodFightEnds")]
    static SceneObject FoodFightEnds()
    {
        Spot offered = (-0.13, 0.85, 0.36);
        SceneObject she = Dame(On(0.2, 0, 0, -12)),
            bully = Bully(On(-0.5, 0, 0.1, 20)),
            cake = Prop(Looks.Known(ItemName.CAKE), offered, 1.4),
            plate = Prop(Looks.CakeInTheFace, size: 1.1).Hidden(),
            child = Levels.LevelWords.TheChild(On(0.85, Seat, -0.1, -15)),
            stool = TallStool(On(0.85, 0, -0.1)),
            bigger = Prop(Looks.TieredCake, (0.85, 1.78, -0.02), 0.72).Hidden(),
            flame = Prop(Looks.CandleFlame, (0, 0.7, 0)),
            worn = Prop(Looks.InACake, size: 1).Hidden(),
            itsFlame = Prop(Looks.CandleFlame, (0, 0.62, -0.145)),
            smoke = Effect(Trace.Smoke, (0, 0.64, -0.145), 0.7, "E8ECF4");
        bigger.With(flame);
        worn.With(itsFlame, smoke);
        Role hisHead = BoneOf(bully, Bone.Head),
            childsHead = BoneOf(child, Bone.Head);
        return Film(
                7.4,
                At(
                    0,
                    Show(cake),
                    Plays("low_serves"),
                    Reaches(Bone.LeftHand, cake, 0, (0, -0.03, 0)),
                    Plays("stand+face:m_happy").By(bully),
                    LooksAt(cake).By(bully),
                    Says("vorla_hum_1"),
                    CloseUp(hisHead, cake).From(0, above: 4)
                ),
                At(1.4, Plays("low_serves+face:m_smug"), Plays("stand+face:say_u").By(bully)),
                At(2, Moves(cake, (-0.46, 1.16, 0.4), 0.12)),
                At(
                    2.12,
                    Hide(cake),
                    LooksAway().By(bully),
                    Hangs(plate, hisHead, (0, 0.14, 0.16)),
                    Reaches(Bone.LeftHand, plate, 0, (0.15, -0.03, 0.16)),
                    Bang("splat", 6),
                    Burst(Trace.Crumbs, (-0.5, 1.25, 0.4), 1.2, Color.White),
                    Plays("caked").By(bully),
                    Plays("low_serves+face:m_laugh"),
                    Says("vorla_laugh_mean")
                ),
                At(
                    3,
                    LetsGo(Bone.LeftHand),
                    Falls(plate, (-0.5, 0, 0.5), 0.4),
                    Gets(bully, Looks.Creamed, 1.16),
                    Plays("low_laughs"),
                    Show(child, stool, bigger),
                    Plays("hit_lift+face:m_sly").By(child),
                    Reaches(Bone.LeftHand, bigger, 0, (-0.2, -0.01, 0)).By(child),
                    Reaches(Bone.RightHand, bigger, 0, (0.2, -0.01, 0)).By(child),
                    CloseUp(hisHead, childsHead, On(0.85, 2.15, 0).Around(0.12)).From(0, above: 4).Room(0.88)
                ),
                At(
                    3.95,
                    FliesOnto(bigger, Bone.Head, 0.4, arc: 0.25, above: 0.3),
                    LetsGo(Bone.LeftHand).By(child),
                    LetsGo(Bone.RightHand).By(child)
                ),
                At(
                    4.35,
                    Hide(bigger),
                    Hangs(worn, Bone.Head, (0, 0.15, 0.15)),
                    Bang("splat", 8),
                    Burst(Trace.Crumbs, (0.2, 1.6, 0.2), 1.8, Color.White),
                    Plays("low_serves+face:m_shock+arms:caked"),
                    Plays("child_laugh").By(child),
                    HearChild("giggle"),
                    Plays("stand+face:m_laugh").By(bully),
                    CloseUp(hisHead, childsHead, On(0.2, 2.15, 0).Around(0.05)).From(0, above: 4).Room(0.86)
                ),
                // Now the bully gets to blow out a candle after all: the one on her head.
                At(5.4, Plays("stand+face:say_u").By(bully), LooksAt(itsFlame).By(bully)),
                At(6.2, Hide(itsFlame), Show(smoke), Hear("poof", 0.5), Plays("low_serves+face:m_furious+arms:caked"), LooksAtCamera()),
                At(6.7, Plays("stand+face:m_happy").By(bully), LooksAtCamera().By(bully))
            )
            .Starring(she, lunchFloor);
    }

    /// <summary>She lifts the globe for her biggest throw.
    /// A paper ball hits her nose, and the globe lands on her own head. Now she has to wear the dunce's cap.</summary>
    [Template("School/Films/BossBeaten")]
    static SceneObject BossBeaten()
    {
        SceneObject she = Dame(default),
            globe = Prop(Looks.Globe, (0, 2.1, 0), 2),
            ball = Prop(Looks.PaperBall, (0.9, 1.1, 1.8)).Hidden(),
            cap = Prop(StockProps.DuncesCap, size: 0.85).Hidden(),
            stars = Effect(Trace.Stars),
            flag = Prop(Looks.WhiteFlag, (0.55, 0.85, 0.2)).Hidden();
        SceneObject[] kids = [Classmate("Tilda", On(-1.25, 0, 0.1, 15)), Classmate("Basko", On(1.25, 0, 0.1, -15))];
        return Film(
                7.6,
                At(
                    0,
                    Wide(globe).From(12),
                    Plays("school_heave"),
                    Reaches(Bone.LeftHand, globe, 0, (-0.11, 0.13, 0.03)),
                    Reaches(Bone.RightHand, globe, 0, (0.11, 0.13, 0.03)),
                    Says("vorla_laugh_mean"),
                    AllPlay("child_caught", kids)
                ),
                At(1.2, Medium(globe).From(-25), Hear("throw"), FliesOnto(ball, Bone.Head, 0.8, arc: 0.3, spin: 360, above: 0.14)),
                At(
                    1.9,
                    Flies(ball, (0.5, 0, 0.9), 0.9, arc: 0.9),
                    Hear("boing_small"),
                    Burst(Trace.Pow, (0, 1.8, 0.2), 0.5),
                    LetsGo(Bone.LeftHand),
                    LetsGo(Bone.RightHand),
                    Plays("shock_still"),
                    Moves(globe, (0, 2.75, 0), 0.8)
                ),
                At(2.4, Plays("skygaze+face:m_shock"), Hear("fall_whistle")),
                At(2.9, Slides((0, 1.85, 0), 0.2).By(globe)),
                At(
                    3.1,
                    Wide(globe).From(15),
                    Bang("bonk"),
                    Burst(Trace.Pow, (0, 2, 0.1), 1.4),
                    Plays("kid_landed", 0.5),
                    Flies(globe, (0.75, 0, 0.7), 1.2, arc: 0.9),
                    Wears(stars)
                ),
                At(
                    4.5,
                    Stands(On(-0.68, 0, 0, 50)).By(kids[0]),
                    // This child stands in front of the flag, which would otherwise hide his face.
                    Stands(On(1.28, 0, 0.45, -20)).By(kids[1]),
                    Medium(flag, BoneOf(kids[0], Bone.Head), BoneOf(kids[1], Bone.Head)).From(0, above: 8),
                    Hide(stars),
                    Plays("school_gives_up"),
                    Pops(flag),
                    Reaches(Bone.RightHand, flag, 0.1),
                    Wobbles(flag, 0.12, 3, 2),
                    AllPlay("child_cheer", kids),
                    Hear("school_bell")
                ),
                // The child who last wore the cap puts it on her.
                At(
                    5.8,
                    Plays("hit_tops").By(kids[0]),
                    Hangs(cap, Bone.Hair, (0, -0.04, 0), pitch: -6, roll: -5),
                    Reaches(Bone.RightHand, cap, 0.1, (-0.14, 0.2, 0)).By(kids[0]),
                    Hear("boing_small"),
                    Wobbles(cap, 0.15, 0.5)
                ),
                At(
                    6.7,
                    LetsGo(Bone.RightHand).By(kids[0]),
                    AllPlay("child_laugh", kids),
                    Plays("school_flag+face:m_furious"),
                    LooksAtCamera()
                )
            )
            .Starring(she, On(-10.8, 0, 5.05, 90));
    }

    /// <summary>She hits the player with the globe, and gives him a geography lesson.</summary>
    [Template("School/Films/BossWins")]
    static SceneObject BossWins()
    {
        Spot his = On(2.4, Seat, 0.2, -10),
            hers = On(1.5, 0, 0, 12);
        SceneObject she = Dame(On(-0.5, 0, -0.1)),
            child = Levels.LevelWords.TheChild(On(0.35, 0, 1)),
            globe = Prop(Looks.Globe, (-0.5, 2.2, -0.1), 2),
            stool = TallStool(his.Floor),
            world = Prop(Looks.GlobeOnAHead).Hidden(),
            pointer = Prop(Looks.Pointer, hers.Shifted(0.32, 1.25, 0.3)).Tipped(0, -60).Hidden(),
            stars = Effect(Trace.Stars, default, 0.7);
        Role head = BoneOf(child, Bone.Head),
            hips = BoneOf(child, Bone.Hips);
        var theWorld = his.Up(1.15).Around(0.34);
        return Film(
                6.8,
                At(0, Show(child), Wide(head, hips, globe).From(-4, above: 4), Plays("school_heave"), Plays("child_wave").By(child)),
                At(0.4, HearChild("giggle")),
                At(1.5, Plays("thrown+face:m_shout"), Hear("throw"), FliesOnto(globe, head, 0.4, arc: 0.3, spin: 200, above: 0.2)),
                At(
                    1.9,
                    Hide(globe),
                    Hangs(world, head),
                    Spins(world, 0, 140, 0, 0),
                    Hear("bonk"),
                    Shake(5),
                    Burst(Trace.Pow, (0.35, 1.2, 1), 1.2),
                    IsTossed(child, On(0.5, 0, 0.75, 4), 0.5, arc: 0.3),
                    HearChild("ouch")
                ),
                At(2.4, Spins(world, 0, 220, 0, 0.7), Hear("boing_small"), CloseUp(On(0.5, 0.6, 0.75).Around(0.4)).From(-4)),
                At(2.4, Plays("child_laugh"), Says("vorla_laugh_mean")),
                At(
                    3.4,
                    Show(stool, pointer),
                    // They stand beside the blackboard, not in front of it. The rules written there would distract from their heads.
                    Stands(his).By(child),
                    Plays("hit_stiff").By(child),
                    Stands(hers),
                    Plays("smug"),
                    Reaches(Bone.RightHand, pointer, 0),
                    Medium(theWorld).From(0, above: 4).Room(0.95),
                    Hear("desk_bell")
                ),
                At(3.9, Plays("stand+face:m_shout"), Says("vorla_scold"), Hear("knock")),
                // She shows him that the world turns.
                At(4.7, Hide(pointer), Plays("stand+face:m_happy"), Reaches(Bone.RightHand, his.Shifted(-0.3, 1.1, 0.1), 0.1)),
                At(4.9, Spins(world, 0, 720, 0, 0.7), Hear("whoosh_big", 0.5), Plays("charred").By(child)),
                At(5.6, Wears(stars, child), Plays("dazed").By(child), Says("vorla_laugh_mean"), Plays("stand+face:m_laugh")),
                At(
                    6.1,
                    Hide(stars),
                    Plays("stand+face:m_disgust").By(child),
                    LooksAt(she).By(child),
                    Hear("squeak_toy"),
                    Plays("stand+face:m_shock")
                )
            )
            .Starring(she, On(-10.8, 0, 5.05, 90));
    }

    /// <summary>The player has been caught, and has to wear the dunce's cap. As soon as she looks away, it is on her own head.</summary>
    [Template("School/Films/Detention")]
    static SceneObject Detention()
    {
        SceneObject she = Dame(On(0.36, 0, 0.05, -20)),
            child = Levels.LevelWords.TheChild(On(-0.4, Seat, 0.1, 20)),
            stool = TallStool(On(-0.4, 0, 0.1)),
            cap = Prop(StockProps.DuncesCap, size: 0.8);
        Role head = BoneOf(child, Bone.Head);
        return Film(
                2.4,
                At(0, Show(child, stool), Plays("school_sulk").By(child), Plays("shout"), Says("vorla_scold")),
                At(
                    0,
                    Hangs(cap, head, (0, 0.24, -0.02), pitch: -6),
                    Medium(head, On(-0.42, 2.5, 0.1).Around(0.06)).From(0, above: 0).Room(0.9)
                ),
                At(0.5, Plays("smug"), Turns(75, 0.2)),
                At(
                    0.55,
                    Plays("stand+face:m_sly").By(child),
                    Reaches(Bone.RightHand, cap, 0.05, (0, 0.03, 0.06)).By(child),
                    FliesOnto(cap, Bone.Hair, 0.4, arc: 0.25, above: -0.02),
                    // The cap is flattened, because a tall one would push their faces to the bottom of the picture.
                    Grows(cap, new Vector3(1.2f, 0.84f, 1.2f), 0.3),
                    Hear("whoosh_big", 0.4)
                ),
                At(
                    0.97,
                    LetsGo(Bone.RightHand, 0).By(child),
                    Hangs(cap, Bone.Hair, (0, -0.04, 0), pitch: -6, roll: 6),
                    Turns(-5, 0),
                    CloseUp(head).From(0, above: 0).Room(0.97),
                    Hear("boing_small"),
                    Plays("smug+face:m_shock"),
                    Plays("school_snicker").By(child),
                    HearChild("giggle")
                ),
                At(1.4, Plays("smug+face:m_furious"), LooksAtCamera(), LooksAtCamera().By(child)),
                // The cap is a little too large for her.
                At(
                    1.7,
                    Grows(cap, new Vector3(1.5f, 0.95f, 1.5f), 0),
                    Hangs(cap, Bone.Hair, (0, -0.17, 0.01), pitch: -6, roll: 3),
                    Hear("boing_small", 0.6)
                )
            )
            // The two face the blackboard. If it were behind them, its words would compete with the dunce's cap.
            .Starring(she, On(-9.65, 0, 5.9, -90));
    }

    /// <summary>She slaps a label on the player. It sticks just as well to her.</summary>
    [Template("School/Films/TooClose")]
    static SceneObject TooClose()
    {
        SceneObject she = Dame(On(-0.3, 0, 0, 12)),
            child = Levels.LevelWords.TheChild(On(0.34, Seat, 0.1, -15)),
            stool = TallStool(On(0.34, 0, 0.1)),
            label = Prop(School.Boards.Sign("SILLY", Pictures.Palette.Sun, 0.62, Pictures.Palette.Tomato).Mesh, (-0.74, 1.72, 0.3), 0.6);
        Role head = BoneOf(child, Bone.Head);
        return Film(
                2.1,
                At(
                    0,
                    Show(child, stool, label),
                    Plays("stand+face:m_laugh").By(child),
                    Plays("stand+face:m_sly"),
                    Reaches(Bone.LeftHand, label, 0, (0, -0.24, 0)),
                    Medium(head).From(0, above: 2).Room(0.95)
                ),
                // Her hand stays at the label's edge, so that his face can be seen.
                At(0.18, FliesOnto(label, head, 0.1, arc: 0, above: 0.36), Reaches(Bone.LeftHand, label, 0.08, (-0.36, 0, 0))),
                At(0.28, Hangs(label, head, onHis, pitch: -10, roll: 5), Bang("slap", 6), Plays("hit_clapped").By(child)),
                At(0.46, LetsGo(Bone.LeftHand, 0.1), Plays("laugh"), Says("vorla_laugh_mean"), Plays("stand+face:m_suspect").By(child)),
                // He takes the label off, holds it up, and gives it back.
                At(0.7, Reaches(Bone.LeftHand, label, 0.08, (-0.36, 0, 0)).By(child), Plays("stand+face:m_sly").By(child)),
                At(0.78, Moves(label, (0.12, 1.86, 0.36), 0.14), Reaches(Bone.LeftHand, label, 0.1, (0, -0.24, 0)).By(child)),
                At(
                    1.12,
                    FliesOnto(label, Bone.Head, 0.1, arc: 0.05, above: 0.24),
                    Reaches(Bone.LeftHand, label, 0.1, (0.36, 0, 0)).By(child)
                ),
                At(
                    1.22,
                    Hangs(label, Bone.Head, onHers, pitch: -10, roll: -6),
                    Bang("slap", 5),
                    Plays("shock_still"),
                    Plays("child_laugh").By(child),
                    HearChild("giggle")
                ),
                At(1.36, LetsGo(Bone.LeftHand, 0.1).By(child)),
                At(1.5, Plays("hit_cross+face:m_furious"), LooksAtCamera(), LooksAtCamera().By(child)),
                // She wants to know what the label says.
                At(
                    1.75,
                    Plays("hit_cross+face:m_sad"),
                    Reaches(Bone.RightHand, label, 0.12, (0.36, -0.05, 0)),
                    Reaches(Bone.LeftHand, label, 0.12, (-0.36, -0.05, 0)),
                    Hear("boing_small", 0.5)
                )
            )
            // They have their backs to the class, because the words on the blackboard would compete with the label.
            .Starring(she, On(-9.65, 0, 5.9, -90));
    }

    /// <summary>In the film above, the label sticks to these places on his forehead and on hers, without covering the eyes.</summary>
    static readonly Spot onHis = (0, 0.36, 0.24),
        onHers = (0, 0.37, 0.14);

    /// <summary>She has mustard all over her. The player did it, and hands the bottle to the bully just in time.</summary>
    [Template("School/Films/WrongOne")]
    static SceneObject WrongOne()
    {
        SceneObject she = Dame(On(-0.3, 0, 0)),
            bully = Bully(On(0.42, 0, 0.15, 30)),
            child = Levels.LevelWords.TheChild(On(1.12, 0, 0.2, -40)),
            bottle = Prop(Looks.MustardBottle, size: 1.3).Hidden();
        Role hisHead = BoneOf(bully, Bone.Head),
            head = BoneOf(child, Bone.Head);
        return Film(
                // The film lasts as long as she holds the classmate by the collar in the game, so he is free again when it ends.
                3.6,
                At(
                    0,
                    Show(child),
                    Plays("caked+face:m_disgust"),
                    Plays("kid_easy").By(bully),
                    Plays("stand+leftarm:got~+face:m_sly").By(child),
                    Hangs(bottle, BoneOf(child, Bone.LeftHand), (0, -0.15, -0.03)),
                    Medium(hisHead, head).From(0).Room(0.95)
                ),
                // The mustard comes a moment after the start, because her clothes aren't chosen until the first frame.
                At(0.015, Splashed("FFC81E", 0.8, Stained.Clothes), Splashed("FFC81E", 0.6, Stained.Face)),
                At(
                    0.5,
                    FliesOnto(bottle, BoneOf(bully, Bone.RightHand), 0.2, arc: 0.1),
                    Plays("kid_easy+rightarm:got+face:m_happy").By(bully)
                ),
                At(0.72, Hangs(bottle, BoneOf(bully, Bone.RightHand), (0, -0.15, -0.03)), Hear("pick_up"), Plays("hit_innocent").By(child)),
                At(1.1, Plays("stand+face:m_furious"), LooksAt(bottle), Says("vorla_scold")),
                At(1.5, Plays("school_mohawk"), Hear("whoosh_big"), LooksAway()),
                // She lifts him by his hair, since there is plenty of it.
                At(1.6, Slides((0.46, 0.36, 0.1), 0.2), Turns(-10, 0.2), Plays("school_dangle+rightarm:got"), LooksAtCamera()).By(bully),
                At(1.6, Says("kid_ouch").By(bully), Shake(2), Reaches(Bone.RightHand, hisHead, 0.15, (-0.01, 0.35, 0.2))),
                At(2.5, Turns(0, 0.2).By(child), Plays("school_bye").By(child), LooksAtCamera().By(child), HearChild("giggle"))
            )
            .Starring(she, lunchFloor);
    }
}
