/*
 * Builds the films in which the teacher is the victim, one for each Template path. The methods
 * share a pattern: make the props and the other players, let Film run a list of timed cues over
 * them, and finish with OfVictim. Cues without By act on her, while the child, the classmate and
 * moving props are named with By or as the first argument. Two paths share Ironed, and TheJury
 * gets its score cards from Card and Judges. Times inside a nested At count from the cue around
 * it, and hands follow the object they reach for until LetsGo.
 */
using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.SchoolFilms.Doubles;
using Looks = Content.School.Looks;

namespace Content.SchoolFilms;

/// <summary>What happens to Dame Vorla when she has been hit.
/// Each film begins when the blow has landed. She stands at the origin and faces along z.</summary>
static class TeacherFilms
{
    /// <summary>The best bit of the cake is in her hair. The player teases her with it, and she snaps it out of his hand.</summary>
    [Template("School/Films/Teacher/CakeAbility")]
    static SceneObject TheBestBit()
    {
        // The child and his stool share x and z, and Seat lifts him onto it, so move them
        // together. The whole and the bitten strawberry are two props that change places at 3.3.
        SceneObject child = TheChild(On(0.64, Seat, 0.05, -15)),
            stool = TallStool(On(0.64, 0, 0.05)),
            strawberry = Prop(Looks.Strawberry, size: 2).Hidden(),
            bitten = Prop(Looks.BittenStrawberry, (0.9, 1.44, 0.3), 2).Tipped(-35, 0).Hidden();
        // An offset from the strawberry's centre, so his hand holds it by the top and leaves the
        // fruit free for her to bite.
        Spot stalk = (0, 0.14, 0);
        // Serves as the camera's aim and as the target for the hand with which she dabs cream on
        // him.
        var hisHead = BoneOf(child, Bone.Head);
        // The flight at 1.2 has no duration, arc or spin, so it simply puts the strawberry in
        // front of her. His left hand keeps reaching for it after she has snapped it up at 2.55,
        // and is pulled along until it lets go at 3.3.
        return Film(
                5,
                At(
                    0,
                    Gets(Looks.Creamed, 1),
                    Hangs(strawberry, Bone.Head, (0.05, 0.44, 0.09)),
                    Plays("caked"),
                    CloseUp().From(-14).Room(1.1)
                ),
                At(0.6, Plays("fume"), Says("vorla_anger"), Shake(1)),
                At(
                    1.2,
                    Show(child, stool),
                    Flies(strawberry, (0.42, 1.9, 0.2), 0, arc: 0, spin: 0),
                    Plays("hit_grips+face:m_sly").By(child),
                    Reaches(Bone.LeftHand, strawberry, 0, stalk).By(child),
                    Medium(hisHead).From(0).Room(0.95),
                    HearChild("giggle"),
                    Plays("shock_still"),
                    LooksAt(strawberry)
                ),
                At(
                    1.5,
                    Moves(strawberry, (0.36, 1.8, 0.3), 0.3),
                    Spins(strawberry, 0, 0, -25, 0.3),
                    Plays("hit_grips+face:m_laugh").By(child),
                    Hear("balloon_pop", 0.5)
                ),
                At(2.4, LooksAway(), Stands(On(-0.14, 0, -0.1, 60)), Plays("hit_snaps"), Hear("whoosh_big", 0.5)),
                At(2.55, Hangs(strawberry, Bone.Head, (0, 0.055, 0.27), pitch: 90), Plays("hit_grips").By(child), Bang("slap", 3)),
                At(
                    3.3,
                    Hide(strawberry),
                    Show(bitten),
                    LetsGo(Bone.LeftHand, 0).By(child),
                    Reaches(Bone.RightHand, bitten, 0, (0, 0.09, 0.03)).By(child),
                    LooksAt(bitten).By(child),
                    Stands(On(0, 0, 0, 10)),
                    Plays("hit_munch"),
                    Hear("eat"),
                    CloseUp(hisHead).From(0).Room(0.85)
                ),
                // She gives him some cream, too.
                At(4.1, Reaches(Bone.RightHand, hisHead, 0.15, (-0.12, 0.05, 0.2)), Plays("hit_points+face:m_smug")),
                At(4.3, Gets(child, Looks.Dollop), Hear("splat", 0.5), Plays("hit_grips+face:m_dizzy").By(child), LooksAtCamera().By(child))
            )
            .OfVictim();
    }

    /// <summary>The chilli burger makes her breathe fire, and it happens to be somebody's birthday.</summary>
    [Template("School/Films/Teacher/BurgerAbility")]
    static SceneObject LightsTheCandles()
    {
        // The cake's place between the two: she stands at z = 0 and he at 1.42, turned by 180 to
        // face her.
        Spot table = On(0, 1.28, 0.98);
        // The flames are part of the cake but hidden on their own, so the cake can come in at 2.4
        // with its candles unlit and have them lit at 2.9. Candles and flames need the same offset
        // of 0.16 to fit each other.
        SceneObject burger = Prop(Looks.Burger, size: 1.1),
            steam = Effect(Trace.EarSteam),
            fire = Effect(Trace.FireBreath, default, 0.9),
            child = TheChild(On(0, Seat, 1.42, 180)),
            stool = TallStool(On(0, 0, 1.42)),
            flames = Prop(Looks.CandleFlames, (0, 0.16, 0)).Hidden(),
            cake = Group("Birthday cake", table, Prop(ItemName.CAKE, size: 1.3), Prop(Looks.Candles, (0, 0.16, 0)), flames).Hidden();
        // Framed together with the cake in both side views, so that the shot holds him and the
        // candles.
        var hisHead = BoneOf(child, Bone.Head);
        // Steam, fire and smoke take turns on her face, and each is hidden as the next begins. His
        // left hand takes the positive x side of the cake because he faces against z; on her, who
        // faces along z, the left is negative x.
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
                At(2.4, Medium(hisHead, cake).From(80, above: -4).Room(0.78)),
                At(2.9, Show(flames), Hear("star"), Turns(150, 0.2).By(child), Plays("hit_holds_cake2").By(child)),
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

    /// <summary>She catches the second water balloon. The player has come prepared for rain.</summary>
    [Template("School/Films/Teacher/BalloonAbility")]
    static SceneObject RainIsExpected()
    {
        // Just above her head. The balloon leaves at 1.3 and gets here at 1.65, while her hands,
        // which set out at 1.6, close on it at 1.7.
        Spot catches = (0, 2.12, 0.1);
        // The umbrella is two props, folded and open, that are swapped at 3.3 while the child's
        // hand changes its target from one to the other.
        SceneObject second = Prop(Looks.Balloon, (-0.7, 1.7, 0.35), 2.3).Hidden(),
            folded = Prop(Looks.FoldedUmbrella, (-0.64, 1.55, 0.16)).Tipped(0, -32).Hidden(),
            open = Prop(Looks.Umbrella, (-0.68, 1.42, 0.22), 0.9).Tipped(0, 16).Hidden(),
            child = TheChild(On(-1, Seat, 0.1, 20)),
            stool = TallStool(On(-1, 0, 0.1)),
            drips = Effect(Trace.Sweat);
        // Shared by both bursts, so that the first and the second balloon hold the same water.
        Color water = "8FDCFF";
        // Each shot pairs his head with a circle above or beside her, which keeps the balloon or
        // the umbrella in the picture.
        var hisHead = BoneOf(child, Bone.Head);
        // The nested bursts come later than the bangs: 0.2 + 0.45 is 0.65, and 3.3 + 0.42 is 3.72.
        // Her hands let go in the cue that hides the balloon, as they would otherwise stay up
        // around nothing. The size 0.9 in Pops repeats the size the open umbrella was made with,
        // so change both.
        return Film(
                5.4,
                At(
                    0,
                    Show(child, stool),
                    Plays("child_laugh").By(child),
                    HearChild("giggle"),
                    Plays("skygaze+face:m_shock"),
                    Medium(hisHead, On(0, 2.3, 0).Around(0.15)).From(0).Room(0.95)
                ),
                At(
                    0.2,
                    Bang("balloon_pop"),
                    At(0.45, Burst(Trace.Crumbs, (0, 2, 0.1), 1.7, water)),
                    Drenched(1),
                    Plays("school_wet"),
                    Wears(drips),
                    Says("vorla_brr")
                ),
                At(1.2, Show(second), Plays("thrown+face:m_sly").By(child)),
                At(1.3, Flies(second, catches, 0.35, arc: 0.3, spin: 0), Hear("throw")),
                At(
                    1.6,
                    Plays("hit_lifts"),
                    Reaches(Bone.LeftHand, second, 0.1, (-0.115, 0.1, 0)),
                    Reaches(Bone.RightHand, second, 0.1, (0.115, 0.1, 0)),
                    Says("vorla_laugh_mean"),
                    Medium(hisHead, On(0, 2.4, 0.1).Around(0.25)).From(0).Room(0.85),
                    Plays("stand+face:m_scared").By(child)
                ),
                At(2.5, Show(folded), Plays("stand+face:m_sly").By(child), Reaches(Bone.RightHand, folded, 0).By(child), Hear("cloth")),
                At(
                    3.3,
                    Hide(second, folded),
                    Show(open),
                    Pops(open, 0.9, 0.2),
                    Reaches(Bone.RightHand, open, 0).By(child),
                    LetsGo(Bone.LeftHand),
                    LetsGo(Bone.RightHand),
                    Bang("balloon_pop", 6),
                    // The water flies in drops, because a jet would seem to come out of her ears.
                    At(0.42, Burst(Trace.Crumbs, (0, 2.1, 0.1), 2, water)),
                    Drenched(1),
                    Plays("school_wet"),
                    Says("vorla_scream")
                ),
                At(3.4, Plays("stand+face:m_laugh").By(child), HearChild("giggle")),
                At(3.5, Medium(hisHead, On(-0.85, 2.2, 0.2).Around(0.2)).From(0, above: 4).Room(0.95)),
                At(
                    4.5,
                    Plays("school_wet+face:m_furious"),
                    LooksAtCamera(),
                    Moves(open, (-0.54, 1.5, 0.22), 0.3),
                    Plays("stand+face:m_happy").By(child)
                )
            )
            .OfVictim();
    }

    /// <summary>The jury gives her dance a 1 and a 0. How good that is depends on how you put them together.</summary>
    [Template("School/Films/Teacher/Dance")]
    static SceneObject TheJury()
    {
        // The height of both cards at the start and after they have been pushed together, so that
        // they move level and the two digits line up.
        const double High = 1;
        // The 1 is on the positive x side, which is on the left for a camera that faces her. That
        // is why the pair reads as 10 and not as 01 when the cards meet.
        SceneObject ball = MirrorBall((-0.62, 2.05, -0.5)),
            floor = Prop(Looks.DanceFloor, (0, 0.006, 0)),
            child = TheChild(On(0.78, 0, 0.2, -12)),
            tilda = Classmate("Tilda", On(-0.78, 0, 0.2, 12)).Hidden(),
            one = Card("1", (0.56, High, 0.4)),
            none = Card("0", (-0.56, High, 0.4));
        // Both heads are roles on bones, so the shots still frame the judges after they have moved
        // towards the middle.
        Role hisHead = BoneOf(child, Bone.Head),
            herHead = BoneOf(tilda, Bone.Head);
        // She takes hold at 3.5 and has both cards by 3.65, before they move at 3.7. In 0.3 the
        // cards go from 0.56 to 0.13 on either side and the judges from 0.78 to 0.42, so they meet
        // at 4, when the slap sounds. The judges let go only then, since their hands have to
        // travel with the cards. Her reach of 0.34 above a card's origin is about the height of
        // its sign.
        return Film(
                5.7,
                At(0, Show(ball, floor), Plays("dance"), Says("vorla_laugh"), Wide(On(-0.62, 2.05, -0.5).Around(0.25)).From(6).Room(0.9)),
                At(1.7, Show(child, tilda), Judges(child, one, Bone.LeftHand), Judges(tilda, none, Bone.RightHand), Hear("desk_bell")),
                At(1.7, Plays("hit_moved+face:m_happy"), Medium(hisHead, herHead, one, none).From(0, above: 2).Room(0.85)),
                At(2.6, Plays("hit_marked"), Hear("computer_error"), Shake(2)),
                // Side by side, the 1 and the 0 make a 10.
                At(
                    3.5,
                    Reaches(Bone.RightHand, one, 0.15, (0.13, 0.34, 0)),
                    Reaches(Bone.LeftHand, none, 0.15, (-0.13, 0.34, 0)),
                    Plays("stand+face:m_sly")
                ),
                At(
                    3.7,
                    Moves(one, (0.13, High, 0.5), 0.3),
                    Moves(none, (-0.13, High, 0.5), 0.3),
                    Moves(child, (0.42, 0, 0.3), 0.3),
                    Moves(tilda, (-0.42, 0, 0.3), 0.3)
                ),
                At(
                    4,
                    Bang("slap", 3),
                    Plays("stand+face:m_laugh"),
                    Says("vorla_laugh"),
                    LetsGo(Bone.LeftHand).By(child),
                    LetsGo(Bone.RightHand).By(tilda),
                    Stands(On(0.56, 0, 0.3, -25)).By(child),
                    Stands(On(-0.5, 0, 0.34, 15)).By(tilda),
                    AllPlay("hit_huh", child, tilda),
                    Moves(ball, (-1.3, 1.95, -0.5), 0),
                    Medium(hisHead, herHead).From(6, above: 5).Room(0.92)
                ),
                At(
                    4.7,
                    LooksAtCamera(),
                    Hear("star"),
                    Plays("stand+face:m_happy"),
                    LooksAtCamera().By(child),
                    AllPlay("stand+face:m_dizzy", child, tilda)
                )
            )
            .OfVictim();
    }

    /// <summary>She takes the fart bomb for a new perfume, and finds it lovely. The player doesn't.</summary>
    [Template("School/Films/Teacher/FartBomb")]
    static SceneObject NewPerfume()
    {
        // One colour for each puff, so that the smell can be followed from the bomb to the player.
        Color gas = "A6D046";
        // The bomb is a free prop that her hand follows, so moving the bomb also moves her arm to
        // her ears and out to the child.
        SceneObject bomb = Prop(Looks.FartBomb, (0.16, 1.5, 0.3), 1.2),
            child = TheChild(On(0.8, Seat, 0.1, -30)),
            stool = TallStool(On(0.8, 0, 0.1));
        // Used for the one shot that brings him in; the shot of his fall aims at a fixed spot
        // instead, because his head goes out of sight.
        var hisHead = BoneOf(child, Bone.Head);
        // The puffs are placed by hand near the bomb, so if a Moves changes, the bursts after it
        // need new positions. In the fall he turns by 180 while he slides to a height of 1.32.
        // That height belongs to his feet, so they stay up at the camera's aim of 1.4 and the rest
        // of him hangs below. Both end at 4.4, when the kicking pose starts.
        return Film(
                5.2,
                At(
                    0,
                    Show(bomb),
                    Plays("hit_scents"),
                    Reaches(Bone.RightHand, bomb, 0, (0.02, 0.04, 0)),
                    At(0.55, Burst(Trace.Dust, (0.12, 1.84, 0.36), 0.4, gas)),
                    CloseUp(bomb).From(-20).Room(1.1),
                    Hear("whoopee", 0.5)
                ),
                // She dabs it behind her ears, like any other perfume.
                At(
                    1.4,
                    Show(child, stool),
                    Plays("stand+face:m_shock").By(child),
                    Plays("hit_dabs"),
                    Moves(bomb, (0.2, 1.56, 0.16), 0.25),
                    Medium(hisHead).From(0, above: 4).Room(0.95),
                    Says("vorla_yum")
                ),
                At(1.7, Burst(Trace.Dust, (0.26, 1.76, 0.2), 0.45, gas), Hear("whoopee", 0.4)),
                At(2.4, Plays("hit_nose").By(child), LooksAt(child), Plays("hit_offer"), Moves(bomb, (0.4, 1.46, 0.34), 0.3)),
                At(3.3, Bang("whoopee", 3), Burst(Trace.Dust, (0.6, 1.52, 0.4), 0.7, gas), Stain("B0F0C4", Stained.Face, 0.4).By(child)),
                At(3.6, Plays("hit_plank").By(child), Burst(Trace.Dust, (0.64, 1.62, 0.44), 0.6, gas)),
                At(
                    4.1,
                    // The player falls head over heels, and only his feet can be seen above the stool.
                    Spins(child, -180, 0, 0, 0.3).Eased(Ease.InQuad),
                    Slides((0.74, 1.32, 0.05), 0.3).By(child),
                    Medium(On(0.74, 1.4, 0.05).Around(0.1)).From(0, above: 4).Room(0.95),
                    Hear("fall_whistle", 0.6),
                    LooksAway(),
                    Plays("hit_dabs"),
                    Moves(bomb, (0.34, 1.5, 0.16), 0.25)
                ),
                At(4.4, Plays("hit_heels").By(child), Hear("thud_body"), Shake(2), Burst(Trace.Dust, (0.36, 1.74, 0.2), 0.4, gas))
            )
            .OfVictim();
    }

    /// <summary>The banana peel is on her head, and the banana rings. She takes the call, but it isn't for her.</summary>
    [Template("School/Films/Teacher/BananaSlip")]
    static SceneObject WrongNumber()
    {
        // Neither prop is moved around the scene by cues of its own position for long: both end up
        // hung on her head bone, so the three places below are offsets from her head and turn with
        // it.
        SceneObject peel = Prop(Looks.Peel, (0, 1.9, 0)),
            banana = Prop(Looks.Banana, (0.3, 2.2, 0.3), 1.5).Hidden();
        // The banana's positions: beside her face, at her ear, and held out to the player who threw the peel.
        Spot rings = (0.32, 0.02, 0.26),
            atHerEar = On(0.2, 0.05, 0.08, 40),
            heldOut = (0.24, -0.08, 0.5);
        // She is put 0.5 up in no time and falls from 0.05 to 0.45, speeding up, so the thud and
        // the dust come as she lands. The peel reaches her hair at 0.8 and is hung on her head at
        // 0.82, and the banana arrives in her hand at 1.65, just as it rings. Her right hand is
        // aimed at the banana once and follows it to her ear and out to the player.
        return Film(
                5.8,
                At(0, Show(peel), Plays("k_hang"), Slides((0, 0.5, 0), 0), Wide().From(25, above: 2).Room(0.9), Says("vorla_scream")),
                At(0.05, Slides(default, 0.4).Eased(Ease.InQuad)),
                At(0.45, Plays("hit_sits"), Bang("thud_body", 6), Burst(Trace.Dust, default, 0.8), Wide().From(14, above: 2).Room(0.8)),
                At(0.55, FliesOnto(peel, Bone.Hair, 0.25, arc: 0.1), At(0.27, Hangs(peel, Bone.Head, (0, 0.42, 0.11)), Hear("splat", 0.5))),
                At(1.4, Show(banana), FliesOnto(banana, Bone.RightHand, 0.25, arc: 0.2)),
                At(
                    1.65,
                    Plays("hit_rung_up"),
                    Hangs(banana, Bone.Head, rings, roll: 70),
                    Reaches(Bone.RightHand, banana, 0),
                    CloseUp(banana).From(-8, above: 2).Room(1.1),
                    Hear("phone_ring"),
                    Wobbles(banana, 0.25, 0.9, 9)
                ),
                At(2.7, Plays("hit_calls"), Hangs(banana, Bone.Head, atHerEar, roll: 70), Hear("pick_up"), Says("vorla_phone")),
                // The banana is her telephone. The call is for the player, so she holds it out to him.
                At(
                    4.7,
                    Plays("hit_passes_on"),
                    Hangs(banana, Bone.Head, heldOut, roll: 70),
                    CloseUp(banana).From(-8, above: 2),
                    LooksAtCamera(),
                    Hear("boing_small")
                )
            )
            .OfVictim();
    }

    /// <summary>She is long, red and covered in sauce, so only one thing is missing: the bun.</summary>
    [Template("School/Films/Teacher/HotSauce")]
    static SceneObject HotDog()
    {
        // The halves of the bun wait 1.5 to either side, and the mustard lies 0.27 in front of
        // her, where it stays clear of the sausage around her.
        SceneObject left = Prop(Looks.Bun, (-1.5, 0, -0.1)).Hidden(),
            right = Prop(Looks.Bun, (1.5, 0, -0.1)).Hidden(),
            sausage = Prop(Looks.Sausage).Hidden(),
            mustard = Prop(Looks.Mustard, (0, 0, 0.27)).Hidden(),
            child = TheChild(On(0.92, Seat, 0.1, -20)),
            stool = TallStool(On(0.92, 0, 0.1)),
            fork = Prop(Looks.Fork, (0.58, 1.6, 0.4), 1.3).Hidden();
        // The halves close in from 1.6 to 1.9, when the thud comes and the sausage appears. The
        // mustard is first pressed to a hundredth of its height and then grows to full size in
        // 0.5. In the leap she, the sausage and the mustard make the same slide of 0.3 in 0.15
        // with the same easing, or they would come apart; the mustard's target repeats its depth
        // of 0.27 so that it doesn't sink into her.
        return Film(
                5,
                At(0, Gets(Looks.Sauce, 1), Plays("caked+face:m_disgust"), CloseUp().From(-14).Room(1.1)),
                At(1.2, Show(left, right), Plays("hit_sausage"), Wide().From(0, above: 2).Room(0.85), Hear("fall_whistle")),
                At(1.6, Moves(left, (-0.22, 0, -0.1), 0.3), Moves(right, (0.22, 0, -0.1), 0.3)),
                At(
                    1.9,
                    Bang("thud_body", 5),
                    Show(sausage),
                    Wobbles(left, 0.1, 0.6),
                    Wobbles(right, 0.1, 0.6),
                    Wobbles(sausage, 0.1, 0.6),
                    Plays("hit_sausage2")
                ),
                At(2.3, Show(mustard), Grows(mustard, new Vector3(1, 0.01f, 1), 0), Grows(mustard, 1, 0.5), Hear("glue")),
                At(
                    3.3,
                    Show(child, stool, fork),
                    Plays("hit_hungry").By(child),
                    Reaches(Bone.LeftHand, fork, 0).By(child),
                    HearChild("giggle"),
                    Medium(BoneOf(child, Bone.Head), fork).From(0, above: 2).Room(0.95)
                ),
                At(3.9, Moves(fork, (0.6, 1.2, 0.42), 0.2), Spins(fork, 0, 0, 58, 0.2)),
                At(4.1, Medium(BoneOf(child, Bone.Head)).From(-16, above: -5).Room(0.92)),
                // The sausage is pricked, and leaps out of its bun.
                At(
                    4.25,
                    Bang("boing", 4),
                    Plays("hit_pricked"),
                    Says("vorla_scream"),
                    Slides((0, 0.3, 0), 0.15).Eased(Ease.OutBack),
                    Slides((0, 0.3, 0), 0.15).By(sausage).Eased(Ease.OutBack),
                    Slides((0, 0.3, 0.27), 0.15).By(mustard).Eased(Ease.OutBack),
                    Plays("stand+face:m_laugh").By(child),
                    HearChild("giggle")
                )
            )
            .OfVictim();
    }

    /// <summary>She wears a beehive, and the player sells the honey that drips out of it.</summary>
    [Template("School/Films/Teacher/BeeHive")]
    static SceneObject FreshHoney()
    {
        // The drip starts at x = 0.24 and a height of 1.72, above the jar at 0.3 and 1.38. The jar
        // stands free and the child's left hand, the one nearer to her, only reaches for it, so
        // jar and drip have to be moved together.
        SceneObject hive = Prop(Looks.Beehive, size: 1.58),
            swarm = Effect(Trace.Bees),
            sign = Prop(School.Boards.Sign("FRESH HONEY", Pictures.Palette.Sun, 0.66, Pictures.Palette.Ink).Mesh, (0, 1.12, 0.26), 0.9)
                .With(Prop(Looks.Cord))
                .Hidden(),
            child = TheChild(On(0.66, Seat, 0.1, -25)),
            stool = TallStool(On(0.66, 0, 0.1)),
            jar = Prop(Looks.HoneyJar, (0.3, 1.38, 0.26)).Hidden(),
            drip = Effect(Trace.Pour, (0.24, 1.72, 0.16), 0.5, "FFB52E");
        // The camera aims at the top of the hive, which is taller than most things worn on a head.
        var itsTop = On(0, 2.42, 0).Around(0.03);
        // The hive and the swarm are hung on her head separately, with the bees 0.56 up and so
        // around the upper part of the hive. The drip runs from 2.1 to 4, and the sign pops up
        // between the two, once the jar has been seen filling.
        return Film(
                5.2,
                At(
                    0,
                    Hangs(hive, Bone.Head, (0, 0.245, -0.02)),
                    Hangs(swarm, Bone.Head, (0, 0.56, 0)),
                    Plays("bees"),
                    Medium(itsTop).From(-10).Room(0.84),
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
                At(2.1, Medium(BoneOf(child, Bone.Head), itsTop).From(0).Room(0.82), Show(drip), Hear("glue"), LooksAt(child)),
                At(3.1, Pops(sign), Hear("frame"), Plays("charred+face:m_suspect"), HearChild("giggle")),
                At(4, Hide(drip), Plays("laugh").By(child), LooksAtCamera(), Hear("coins"))
            )
            .OfVictim();
    }

    /// <summary>
    /// Passes its own name on, because two films come out of Ironed and each needs a name of its
    /// own.
    /// </summary>
    [Template("School/Films/Teacher/IronAbility")]
    static SceneObject IronedByPower() => Ironed(nameof(IronedByPower));

    /// <summary>
    /// The same film for another hit. A change in Ironed reaches both.
    /// </summary>
    [Template("School/Films/Teacher/IronHit")]
    static SceneObject IronedByHit() => Ironed(nameof(IronedByHit));

    /// <summary>The player irons her jacket while she is still in it. Being so flat, she makes a fine picture.
    /// All it lacks is a moustache.</summary>
    static SceneObject Ironed(string name)
    {
        // The height of the ironing board. Her lying body, the iron, the steam and the camera's
        // aims are measured from it, so they rise and sink with the board.
        const double Board = 0.62;
        // A quarter wider, as tall as before, and only 4 percent of her depth. No later cue undoes
        // it, which is why she is still flat when she stands in the frame.
        Vector3 flat = new(1.25f, 1, 0.04f);
        // These positions are close enough together to fit between the walls of the hallway.
        Spot picture = (0.2, 1.7, 0),
            lip = picture.Shifted(0, -0.03, 0.03),
            beside = On(-0.6, Seat, 0.24, 25);
        // The stool takes the child's later place and goes down by Seat to reach the floor, while
        // he starts behind the board on his own spot. Wall and frame share the picture's place,
        // and brush and moustache are set from lip, so moving the picture moves these four.
        SceneObject board = Prop(Looks.IroningBoard, (0, Board, 0)),
            iron = Prop(Looks.FlatIron, On(0.64, Board + 0.29, -0.1, 90), 1.25),
            child = TheChild(On(0.26, 0.08, -0.34)),
            stool = TallStool(beside.Up(-Seat)),
            wall = Prop(Looks.PictureWall, picture).Hidden(),
            frame = Prop(Looks.GoldFrame, picture, 1.3).Tipped(0, 9).Hidden(),
            brush = Prop(Looks.InkBrush, lip.Shifted(0.12, 0, 0.02), 1.3).Tipped(30, 78).Hidden(),
            moustache = Prop(Looks.InkMoustache, lip, 1.1).Hidden();
        // An offset on the iron, so his hand rides along when the iron moves.
        Vector3 handle = new(0, 0.19f, -0.025f);
        // She lies on her back after the turn of -90, so her depth points upwards. As she is
        // flattened she also slides from 0.12 to 0.02 above the board, or she would float over it.
        // The iron and the child move for the same 0.8 to keep his hand within reach. The
        // moustache grows during the 0.5 in which the brush sweeps from 0.12 to -0.14. When she
        // leans out at 4.1 the moustache is moved forward too, because it hangs in the scene and
        // not on her face.
        return Film(
                5,
                At(
                    0,
                    Show(board, iron, child),
                    Stands(On(0.95, Board + 0.12, 0, 90)),
                    Spins(Actor, -90, 0, 0, 0),
                    Plays("hit_ironed"),
                    Plays("stand+face:m_sly").By(child),
                    Reaches(Bone.RightHand, iron, 0, new(handle)).By(child),
                    Insert(On(0, 1.1, -0.38).Around(0.3), On(-1.02, Board, 0).Around(0.28), On(0.8, Board, 0).Around(0.25))
                        .From(0, above: 20)
                        .Room(0.95)
                ),
                // She is flat wherever the iron has been.
                At(0.9, Hear("spray_puff"), Plays("hit_ironed+face:m_scared")),
                At(
                    1.1,
                    Moves(iron, (-0.22, Board + 0.03, -0.1), 0.8),
                    Moves(child, (-0.4, 0.08, -0.34), 0.8),
                    Grows(Actor, flat, 0.6),
                    Slides((0.95, Board + 0.02, 0), 0.6),
                    Says("vorla_scream"),
                    At(0.2, Burst(Trace.Dust, (0.2, Board + 0.1, 0.1), 0.5, Color.White)),
                    At(0.6, Burst(Trace.Dust, (-0.1, Board + 0.1, 0.1), 0.5, Color.White))
                ),
                At(
                    2.4,
                    Hide(board, iron),
                    Show(wall, frame, stool),
                    Grows(frame, new Vector3(1.12f, 1.3f, 1.3f), 0),
                    Stands(On(picture.At.X, -0.015, -0.04)),
                    Plays("hit_portrait"),
                    Stands(beside).By(child),
                    Plays("stand+face:m_happy").By(child),
                    Reaches(Bone.RightHand, frame, 0, (-0.42, 0.02, 0.06)).By(child),
                    Medium(BoneOf(child, Bone.Head), frame).From(0).Room(0.78)
                ),
                At(2.8, Spins(frame, 0, 0, -9, 0.2), Hear("frame")),
                At(3.1, Show(brush), Reaches(Bone.RightHand, brush, 0.1, (0, 0.26, 0)).By(child)),
                At(3.1, Show(moustache), Pops(moustache, 1.1, 0.5), Moves(brush, lip.Shifted(-0.14, 0, 0.02), 0.5), HearChild("giggle")),
                At(3.6, Plays("hit_portrait+face:m_suspect"), Plays("hit_grips+face:m_laugh").By(child)),
                // She may be flat, but she can still reach out of the picture and pull his ear.
                At(
                    4.1,
                    Slides((picture.At.X, 0, 0.11), 0),
                    Moves(moustache, lip.Shifted(0, 0.015, 0.13), 0),
                    LetsGo(Bone.RightHand).By(child),
                    Flies(brush, (-0.3, 0, 0.9), 0.4),
                    Stands(On(-0.7, Seat, 0.07, 10)).By(child),
                    Plays("hit_out_of_frame"),
                    Says("vorla_anger"),
                    Bang("boing", 2),
                    Plays("hit_ear").By(child),
                    CloseUp(BoneOf(child, Bone.Head), On(0.7, 1.7, 0.1).Around(0.05)).From(0).Room(1.02)
                )
            )
            .OfVictim(name);
    }

    /// <summary>
    /// Gives one judge a card. The group starts at 0, so it runs at the time of the cue it is put
    /// in, and Pops is what brings the hidden card into view. The caller picks the hand nearer the
    /// middle: left for the child on the positive side, right for Tilda.
    /// </summary>
    static Cue Judges(SceneObject kid, SceneObject card, Bone hand) =>
        At(0, Plays("stand+face:m_happy").By(kid), Reaches(hand, card, 0).By(kid), Pops(card));

    /// <summary>
    /// A card whose origin is on the stick, where the judge's hand goes, with the sign 0.36 above
    /// it. Stick and sign are one group, so a single Moves carries both. It stays hidden until
    /// Judges pops it up.
    /// </summary>
    static SceneObject Card(string points, Spot at) =>
        Group(
                "Card",
                at,
                Prop(Looks.Stick),
                Prop(School.Boards.Sign(points, Pictures.Palette.Ivory, 0.22, Pictures.Palette.Tomato).Mesh, (0, 0.36, 0))
            )
            .Hidden();
}
