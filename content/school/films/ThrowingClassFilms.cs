/*
 * Builds six short comic scenes, one for each way the teacher can be hit, each carrying its own
 * template path. A film method first places its props, mostly hidden, around a few named spots,
 * then returns a list of timed cues that show, move and swap those props while characters play
 * clips. Cues act on the teacher unless they name a prop or end in By, which hands them to someone
 * else. The class has no fields and no film calls another, so each can be changed alone. Within a
 * film, though, props, spots and cue times depend on one another and must be changed together.
 */
using Content.Gags;
using Content.HouseParts;
using Content.Levels;
using Content.Teaser;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.School.Places;
using static Content.SchoolFilms.Doubles;
using Looks = Content.School.Looks;

namespace Content.SchoolFilms;

/// <summary>What happens to Dame Vorla when she is hit in the throwing class.
/// These films are short, because the player can't throw again until they end.</summary>
static class ThrowingClassFilms
{
    /// <summary>She likes the cake in her face. When the player brings the next one, she is ready for it.</summary>
    [Template("School/Films/Teacher/CakeHit")]
    static SceneObject SecondHelping()
    {
        // The whole cake, the bitten cake and the crumbs are all placed from this one spot, so the
        // swap at 3.3 happens on the same place. Move the cake here and nowhere else.
        Spot served = (0.74, 1.09, 0.42);
        // The resting places of fork and spoon are written again in the cue at 3.45, which brings
        // both back after the bite. Change them in both places, or the cutlery ends up somewhere
        // else. Cake and bitten cake also share the size 1.3, so that only the missing bite shows
        // when one replaces the other.
        SceneObject steam = Effect(Trace.EarSteam),
            napkin = Prop(AirRaid.Napkin).Hidden(),
            fork = Prop(Looks.Fork, (-0.38, 1.36, 0.3)).Hidden(),
            spoon = Prop(JelloBath.Spoon, (0.32, 1.4, 0.3), 1.3).Tipped(-90, 0).Hidden(),
            child = TheChild(On(0.91, Seat, 0.1, -32)),
            stool = TallStool(On(0.91, 0, 0.1)),
            cake = Prop(ItemName.CAKE, served, 1.3).Hidden(),
            bitten = Prop(Items.FoodLooks.BittenCake, served.Turned(-75), 1.3).Hidden();
        // The camera frames this bone together with the cake, so the picture is tied to the
        // child's head and not to a fixed height.
        var hisHead = BoneOf(child, Bone.Head);
        // The child's hands reach for the cake at -0.2 and 0.2, one on each side. From 2.3 her own
        // hands reach for fork and spoon, so at 2.75 it is the cutlery that is moved out of the
        // way of the bite. The turn of 50 and the small slide made there are undone at 3.45 by
        // Turns(0) and Slides(default); without these she would stay leaning over the cake.
        return Film(
                4,
                At(0, Gets(Looks.Creamed, 1), Plays("fume"), Wears(steam), Says("vorla_anger"), Shake(1), CloseUp().From(-14).Room(1.1)),
                At(0.9, Hide(steam), Plays("taste"), Hear("eat")),
                At(1.3, Plays("yum"), Says("vorla_yum")),
                At(
                    1.9,
                    Show(child, stool, cake),
                    Plays("hit_tray+face:m_sly").By(child),
                    Reaches(Bone.LeftHand, cake, 0, (-0.2, 0.01, 0), turns: true).By(child),
                    Reaches(Bone.RightHand, cake, 0, (0.2, 0.01, 0), turns: true).By(child),
                    Plays("stand+face:m_shock"),
                    LooksAt(cake),
                    Medium(hisHead, cake).From(0).Room(0.82),
                    HearChild("giggle")
                ),
                At(
                    2.3,
                    Hangs(napkin, Bone.Chest),
                    Show(fork, spoon),
                    Reaches(Bone.LeftHand, fork, 0),
                    Reaches(Bone.RightHand, spoon, 0),
                    LooksAway(),
                    Plays("hit_grips+face:school_snap"),
                    Hear("boing_small"),
                    Plays("hit_tray+face:m_shock").By(child)
                ),
                // With a mouth like hers, she needs no fork.
                At(
                    2.75,
                    Turns(50, 0.1),
                    Slides((0.06, 0, 0.04), 0.1),
                    Plays("hit_bites"),
                    Moves(fork, (-0.2, 1.55, 0.3), 0.1),
                    Moves(spoon, (-0.05, 1.6, -0.2), 0.1)
                ),
                At(
                    3.3,
                    Hide(cake),
                    Show(bitten),
                    Burst(Trace.Crumbs, served.Shifted(-0.15, 0.1, 0.1), 0.5, "A8683C"),
                    Hear("eat"),
                    Shake(1)
                ),
                At(
                    3.45,
                    Turns(0, 0.12),
                    Slides(default, 0.12),
                    Plays("hit_munches"),
                    Moves(fork, (-0.38, 1.36, 0.3), 0.12),
                    Moves(spoon, (0.32, 1.4, 0.3), 0.12),
                    LooksAt(bitten).By(child)
                )
            )
            .OfVictim();
    }

    /// <summary>She has slipped on the water from a bottle. She is wet anyway, so she may as well have a bath.</summary>
    [Template("School/Films/Teacher/WaterSlip")]
    static SceneObject BathTime()
    {
        // This is where the duck's swim ends. Its start is derived from it by a shift of -1.1 in
        // z, and the camera at 1.3 frames it too, so moving this spot moves the whole swim.
        Spot swims = On(0.65, 0.02, 0.42, -60);
        // The foam is hidden and shown as one group, so the film needs to name only the group. No
        // cue names the two bubble effects inside it, which is why they are marked as shown here.
        // The two Fizz layers mix many small bubbles (60 at 0.06) with a few big ones (16 at
        // 0.13).
        SceneObject puddle = Prop(Looks.Puddle, (0, 0.004, 0.1), 1.6),
            duck = Prop(Sanitary.Duck.Mesh, swims.Shifted(0, 0, -1.1), 3).Hidden(),
            itsCap = Effect(Trace.BathCap, (0, 0.14, 0.025), 0.19),
            foam = Group(
                    "Foam",
                    default,
                    Prop(Looks.BathFoam),
                    Fizz(60, 0.06f),
                    Fizz(16, 0.13f),
                    Effect(Trace.Bubbles, (0, 0.5, 0.2)).Shown(),
                    Effect(Trace.Bubbles, (-0.3, 0.4, 0.5)).Shown()
                )
                .Hidden();
        // Joined to the duck, the cap swims along although the film moves only the duck, and its
        // small offset counts from the duck. It still has its own Show cue at 3.4, much later than
        // the duck's at 1.3.
        duck.With(itsCap);
        // The duck sets off at 1.3 and swims for 0.6, so it arrives at 1.9, just when her face
        // changes to shock. Change one of these numbers and the other cue has to follow. From 1.1
        // on, each of her clips starts with kid_sat and varies only face, arms or head, which
        // keeps her seated in the puddle to the end.
        return Film(
                4,
                At(0, Show(puddle)),
                SitsDownHard("splash_big", Burst(Trace.Crumbs, (0, 0.05, -0.35), 1.6, "8FDCFF"), Drenched(1)),
                At(0.45, Medium(On(0, 0.2, 0.4).Around(0.2)).From(14)),
                At(1.1, Plays("kid_sat+face:m_sad"), Says("vorla_brr")),
                At(
                    1.3,
                    Show(duck),
                    Moves(duck, swims, 0.6),
                    Hear("squeak_toy"),
                    LooksAt(duck),
                    Medium(swims.Up(0.25).Around(0.2)).From(10, above: 5).Room(0.9)
                ),
                At(1.9, Plays("kid_sat+face:m_shock")),
                At(
                    2.6,
                    Pops(foam),
                    Show(foam),
                    LooksAway(),
                    Wears(Trace.BathCap),
                    Plays("kid_sat+arms:hit_moved+head:hit_moved+face:m_bliss"),
                    Hear("splash"),
                    Says("vorla_hum_2")
                ),
                At(
                    3.4,
                    Show(itsCap),
                    Hear("squeak_toy"),
                    Reaches(Bone.RightHand, itsCap, 0.15, (0, 0.1, 0)),
                    Plays("kid_sat+head:stand+face:m_happy"),
                    LooksAtCamera()
                )
            )
            .OfVictim();
    }

    /// <summary>Clear bubbles that swell up on the slope of the foam, and burst.</summary>
    static SceneObject Fizz(float rate, float across)
    {
        // Rate times life gives the number alive at once: about 96 for a rate of 60, about 26 for
        // 16. Each drifts only 0.02 * 1.6 = 0.032 before it bursts, so the bubbles seem to sit on
        // the foam.
        var bubbles = Specks.Floating(Specks.Bubble, "B4E0FF", rate, speed: 0.02f, life: 1.6f, across, area: 0);
        // Replaces the area of 0 passed above, because a single number can't describe a wide, thin
        // sheet: 0.85 by 0.75, but only 0.05 thick.
        bubbles.Area = new(0.85f, 0.05f, 0.75f);
        // The tilt of 24 is set on the holder, so the flat sheet of bubbles leans with it and
        // follows the slope. Position and tilt count from the foam group that Fizz is put into.
        return new SceneObject("Fizz") { LocalPosition = new(-0.08f, 0.32f, 0.78f), LocalAngles = new(24, 0, 0) }.With(bubbles);
    }

    /// <summary>Her present is a glove that slaps her left and right. She slaps it back.</summary>
    [Template("School/Films/Teacher/Dreads")]
    static SceneObject TitForTat()
    {
        // The stool takes x and z from the present, and both springs start just above it. The
        // second glove's start, the stars and the burst at 2.8 are all shifted from the other
        // spot: the glove starts at x 0.6 + 0.5 = 1.1 and comes in to 0.6.
        Spot present = (0.68, Seat, 0.3),
            waits = (0.6, 1.42, 0.12);
        // Two gloves share the work. No cue moves the first; its motion is left to SlappingGlove,
        // so check a new hasHovered against the slaps at 0.5 and 0.81. The second is a group moved
        // by cues, in which the whole glove is swapped for the struck one while the group keeps
        // its place. Each glove has its own spring, which must be shown and hidden along with it.
        SceneObject stool = TallStool(On(present.At.X, 0, present.At.Z)),
            box = Prop(BirthdayArt.Box, present, 1.2).Hidden(),
            slaps = Prop(School.Arsenal.Glove).With(new School.SlappingGlove { hasHovered = 0.55f }).Hidden(),
            whole = Prop(School.Arsenal.Glove),
            struck = Prop(School.Arsenal.StruckGlove).Hidden(),
            stars = Effect(Trace.Stars, waits.Shifted(0.32, 0.6, 0), 1),
            glove = Group("Glove", waits.Shifted(0.5, 0, 0), whole, struck).Hidden(),
            slapsOn = SpringTo(slaps),
            spring = SpringTo(glove);
        // The size is set on the group and not on its parts, so the whole and the struck glove are
        // scaled alike and the swap at 3.4 causes no jump in size.
        glove.LocalScale = new(1.8f);
        // The first glove and its spring go in the same cue that brings the second pair, so there
        // is no moment with both. Her hand takes 0.08 from 2.7 to reach the glove and is there at
        // 2.78, just before the slap at 2.8. At 3.4 she lets go before the glove spins, or her
        // hand would be drawn along.
        return Film(
                4,
                At(0, Plays("shock_still"), CloseUp().From(-8).Room(1.15)),
                // The glove is shown only once the camera is in place. Otherwise the camera would move aside for something this big.
                At(0.05, Show(slaps, slapsOn, box, stool)),
                At(0.5, Plays("school_smacked"), Bang("slap", 3), Says("vorla_scream")),
                At(0.81, Plays("school_smacked~"), Bang("slap", 3), Gets(Looks.HandPrint, 1)),
                At(1.15, Plays("fume+head:thrown"), Says("vorla_anger")),
                At(1.8, Hide(slaps, slapsOn), Show(glove, spring), Moves(glove, waits, 0.3), Plays("throw"), Medium(glove).From(0)),
                At(2.7, Plays("caked+face:m_shout"), Reaches(Bone.RightHand, glove, 0.08, (0, 0.13, 0.08))),
                At(2.8, Bang("slap", 5), Burst(Trace.Pow, waits.Shifted(0, 0.24, 0.1), 0.6), Wobbles(glove, 0.15, 0.8)),
                At(
                    3.4,
                    LetsGo(Bone.RightHand),
                    Hide(whole),
                    Show(struck, stars),
                    Plays("hit_gloats"),
                    Spins(glove, 0, 0, -32, 0.2),
                    LooksAtCamera()
                )
            )
            .OfVictim();

        // The near end stays fixed 0.1 above the present, while the far end is tied to the glove
        // passed in. The spring starts hidden, so the film has to show it with its glove.
        SceneObject SpringTo(SceneObject thrown) =>
            Prop(Looks.Spring, present.Up(0.1)).With(new StretchesTo { end = thrown, length = 0.6f }).Hidden();
    }

    /// <summary>She has to sneeze all that chalk out again, right at the child who is laughing. But it tickles him, too.</summary>
    [Template("School/Films/Teacher/Sneeze")]
    static SceneObject BlessYou()
    {
        // The powder gets no place here, because the cue at 0 hangs it on her head. Child and
        // stool share x 0.72 and z 0.14, so move both together.
        SceneObject sponge = Prop(Looks.ChalkPowder, size: 1.1),
            child = TheChild(On(0.72, Seat, 0.14, -25)),
            stool = TallStool(On(0.72, 0, 0.14));
        // The camera, the flight of the powder and its resting place all use this bone, so the
        // powder still lands on him if he moves.
        var hisHead = BoneOf(child, Bone.Head);
        // The powder leaves her at 2 and flies for 0.25, so the cue at 2.25 takes over as it
        // lands. Both use a height of 0.36 above his head; if time or height differed, the powder
        // would jump. That same cue takes the chalk off her with an amount of 0 and puts it on the
        // child. Her turn of 40 towards him starts at 1.1 and is over by 1.4, well before the
        // sneeze.
        return Film(
                4,
                At(
                    0,
                    Show(child, stool),
                    Hangs(sponge, Bone.Head, (0, 0.5, 0)),
                    Plays("charred"),
                    Plays("child_laugh").By(child),
                    HearChild("giggle"),
                    Medium(hisHead).From(0, above: 2).Room(0.92)
                ),
                // The chalk comes a moment after the start, because her clothes aren't chosen until the first frame.
                At(0.05, Dusted(Looks.Chalk, Looks.AllOver)),
                At(1.1, Plays("sneeze1"), Turns(40, 0.3), Says("vorla_gasp"), Plays("stand+face:m_scared").By(child)),
                At(
                    2,
                    Plays("school_achoo"),
                    Bang("poof", 5),
                    Says("vorla_scream"),
                    FliesOnto(sponge, hisHead, 0.25, arc: 0.2, above: 0.36),
                    Plays("school_struck").By(child),
                    Burst(Trace.Dust, (0.3, 1.75, 0.4), 1.2, Looks.Chalk),
                    Burst(Trace.Dust, (0.62, 1.6, 0.45), 1.5, Looks.Chalk)
                ),
                At(2.25, Dusted(Looks.Chalk, 0), Dusted(Looks.Chalk, Looks.AllOver).By(child), Hangs(sponge, hisHead, (0, 0.36, 0))),
                At(2.7, Plays("charred").By(child), Turns(20, 0.2), Plays("laugh"), Says("vorla_laugh")),
                At(3.4, Turns(-45, 0.2).By(child), Plays("hit_tickled").By(child), Plays("hit_cowers"), Says("vorla_gasp"))
            )
            .OfVictim();
    }

    /// <summary>The darts sticking to her make good pegs, so the player hangs up his things. She takes them for a walk.</summary>
    [Template("School/Films/Teacher/Darted")]
    static SceneObject CoatStand()
    {
        // The umbrella is two props, folded and open, swapped at 2.8. The darts start as an empty
        // holder, which is filled below before the film uses it.
        SceneObject darts = new("Darts"),
            bag = Prop(Clothes.Satchel("His bag", Pictures.Palette.SkyBlue).Mesh, (0.42, 1.35, 0.35), 0.9).Hidden(),
            umbrella = Prop(Looks.FoldedUmbrella, size: 0.8).Hidden(),
            open = Prop(Looks.Umbrella, (-0.42, 1.5, 0.2), 0.8).Tipped(0, 14).Hidden(),
            hat = Prop(Finery.Hats[1].Mesh).Hidden(),
            child = TheChild(On(0.74, Seat, 0.1, -25)),
            stool = TallStool(On(0.74, 0, 0.1));
        // The darts are switched on here because no cue shows them: the film only hangs them on
        // her head at 0 and hides them at 2.8.
        Looks.Darts(darts).Active = true;
        // Both medium shots frame this head. The second adds an area near the open umbrella, so
        // that the picture has room for her as well as the child.
        var hisHead = BoneOf(child, Bone.Head);
        // Bag, umbrella and hat hang from her head bone and so follow her head. When the darts
        // vanish at 2.8 the bag has lost its peg and is hung on her left hand instead, while her
        // right hand takes the open umbrella. At 3.4 she and the umbrella move for the same 0.6 by
        // nearly the same amount, -0.12 and -0.14 in x and 0.1 in z, so it stays in her grip.
        return Film(
                4,
                At(0, Hangs(darts, Bone.Head, (0, 0.15, 0.15)), Plays("caked+face:m_dizzy"), CloseUp().From(0).Room(1.1)),
                At(
                    0.9,
                    Show(child, stool, bag),
                    Plays("stand+face:m_sly").By(child),
                    Reaches(Bone.RightHand, bag, 0, (0.16, 0.1, 0)).By(child),
                    Plays("stand+face:m_suspect"),
                    Medium(hisHead).From(0, above: 2).Room(0.92)
                ),
                At(1.2, Hangs(bag, Bone.Head, (0.29, -0.23, 0.2)), Wobbles(bag, 0.1, 0.6), Hear("cloth"), Shake(1)),
                At(1.65, LetsGo(Bone.RightHand).By(child), Show(umbrella), Hangs(umbrella, Bone.Head, (-0.29, -0.1, 0.2), roll: 180)),
                At(1.65, Wobbles(umbrella, 0.1, 0.5), Hear("frame")),
                At(2, Show(hat), Hangs(hat, Bone.Head, (0, 0.46, -0.02)), Pops(hat, 1.1), Hear("boing_small")),
                At(2, Plays("fume"), Plays("laugh").By(child), HearChild("giggle")),
                // Now she has everything she needs for a walk.
                At(
                    2.8,
                    Hide(umbrella, darts),
                    Show(open),
                    Pops(open, 0.8),
                    Reaches(Bone.RightHand, open, 0.1),
                    Medium(hisHead, On(-0.5, 2.1, 0.2).Around(0.35)).From(0, above: 2).Room(0.95),
                    Hangs(bag, Bone.LeftHand, (0, -0.3, 0.06)),
                    Plays("smug"),
                    Says("vorla_laugh"),
                    Hear("balloon_pop"),
                    Plays("fright").By(child)
                ),
                At(
                    3.4,
                    Turns(-25, 0.2),
                    Plays("child_walk"),
                    Slides((-0.12, 0, 0.1), 0.6),
                    Moves(open, (-0.56, 1.5, 0.3), 0.6),
                    LooksAtCamera(),
                    Says("vorla_hum_2"),
                    Plays("kid_wail").By(child)
                )
            )
            .OfVictim();
    }

    /// <summary>The shrink ray has made her too small to be feared.
    /// The mouse has always wanted a doll, and she a good night's sleep.</summary>
    [Template("School/Films/Teacher/Shrunk")]
    static SceneObject GoodNight()
    {
        // Her size once shrunk. It is applied with a duration of 0, so she is small from the start
        // and doesn't shrink on screen. In the mouse's arms she gets 0.22 * 1.25 = 0.275.
        const double Small = 0.22;
        // The sleeping mouse, two camera areas and the last reach of her hand are derived from
        // this spot. The waking mouse, the snores and her own places have separate numbers, so
        // they must be moved by hand if this changes.
        Spot middle = (0, DeskHeight, 0.05);
        // The mouse is two props, one sitting and one cuddling, swapped at 3.6. Whatever lies on
        // the table gets its height from DeskHeight, so a new table height carries through.
        SceneObject table = Prop(School.Furniture.RoundTable(Pictures.Palette.Sun).Mesh),
            child = TheChild(On(0.5, 0, -0.62, -10)),
            mouse = Prop(PropLooks.SittingRat, On(-0.8, DeskHeight, 0, 30), 1.9).Hidden(),
            sleeper = Prop(PropLooks.CuddlingRat, middle.Shifted(0.08, 0, 0), 2.1).Hidden(),
            snores = Effect(Trace.Sleep, (-0.06, DeskHeight + 0.34, 0.2), 0.45),
            pim = Classmate("Pim", On(-1.22, 0, -0.75, 25));
        // The type is written out because one declaration holds both a bone and an area, and the
        // camera takes either. The area lies 0.25 above the table top and reaches 0.36 around,
        // enough for the tiny figures.
        Role hisHead = BoneOf(child, Bone.Head),
            all = middle.Up(0.25).Around(0.36);
        // This film is given 5.4 where the others have 4, as its last cue comes only at 4.6. At
        // 2.6 and 3.6 she is put in her new place and tilted with a duration of 0, so that she
        // fits the mouse's new pose at once. At 4.6 her slide and the reach of her hand both take
        // 0.3 and end together. The child is hidden in that cue, and Pim moves in from x -1.22 to
        // -0.72 for the closing picture.
        return Film(
                5.4,
                At(
                    0,
                    Show(table, child, pim),
                    Plays("kid_easy").By(pim),
                    LooksAt(Actor).By(pim),
                    Grows(Actor, Small, 0),
                    Stands(On(0.2, DeskHeight, 0.2, 30)),
                    Plays("rant"),
                    Says("vorla_scold"),
                    Plays("stand+face:m_laugh").By(child),
                    HearChild("giggle"),
                    Medium(hisHead, all).From(0, above: 4).Room(0.95)
                ),
                At(1.4, Show(mouse), Slides((-0.13, DeskHeight, 0.05), 0.4, arc: 0.1).By(mouse), Hear("mouse")),
                At(1.7, Turns(-30, 0.2), Plays("shock_still"), LooksAt(mouse)),
                // The mouse takes her in its arms.
                At(
                    2.6,
                    LooksAway(),
                    Moves(mouse, (-0.12, DeskHeight, 0), 0.2),
                    Stands(On(0.07, DeskHeight + 0.04, 0.2)),
                    Spins(Actor, 0, 0, -24, 0),
                    Plays("school_dangle"),
                    Plays("hit_moved").By(child),
                    Says("vorla_scream"),
                    Hear("squeak_toy")
                ),
                At(
                    3.6,
                    Hide(mouse),
                    Show(sleeper, snores),
                    Grows(Actor, Small * 1.25, 0),
                    Stands(On(-0.3, DeskHeight + 0.01, 0.26)),
                    Spins(Actor, 0, 0, -80, 0),
                    Plays("school_cuddled"),
                    Plays("necklace_hushes").By(child)
                ),
                At(
                    4.6,
                    Plays("school_cuddles"),
                    Reaches(Bone.LeftHand, middle.Shifted(-0.045, 0.145, 0.295), 0.3),
                    Slides(On(-0.315, DeskHeight + 0.01, 0.26), 0.3),
                    Hear("vorla_snore"),
                    Hide(child),
                    Stands(On(-0.72, 0, -0.78, 15)).By(pim),
                    Plays("low_has+face:kid_easy").By(pim),
                    Medium(middle.Shifted(-0.02, 0.21, 0.3).Around(0.25)).From(0, above: 4).Room(0.92)
                )
            )
            .OfVictim();
    }
}
