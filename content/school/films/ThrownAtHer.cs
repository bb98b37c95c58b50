/*
 * Builds three four-second films as templates, each of which shows her answer to one kind of hit.
 * Each method first makes its props, most of them hidden, and then hands `Film` a row of cues in
 * order of time that show, move and hide those props. The locals are the only link between the two
 * halves: a spot or prop named once is used again by several cues, so moving it moves the picture,
 * the reach and the burst together. `OfVictim` closes each chain, and the films share nothing but
 * their length.
 */
using Content.Gags;
using Content.HouseParts;
using Content.Levels;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.SchoolFilms.Doubles;
using Looks = Content.School.Looks;

namespace Content.SchoolFilms;

/// <summary>Short ones, as the next throw waits: four seconds from the blow to what she makes of it. She stands at 0 and looks along z.</summary>
static class ThrownAtHer
{
    /// <summary>
    /// The length of all three films. Their last cues start at 3.4, which leaves 0.6 seconds for
    /// the closing look at the camera; shortening this eats into that beat first.
    /// </summary>
    const double Short = 4;

    /// <summary>It is a good cake. When he comes with the next, she is ready for it.</summary>
    [Template("School/Films/Teacher/CakeHit")]
    static SceneObject SecondHelping()
    {
        // The cake, the empty plate and the burst of crumbs all use this spot, so the swap at 3.4
        // happens in place.
        Spot served = (0.72, 1.16, 0.42);
        // The boy and the stool stand on the same x and z, 0.8 and 0.1, and he is raised to
        // `Seat`; move one and the other has to follow. The steam is the one prop of hers that is
        // not hidden here, because she wears it from the first cue until 0.9.
        SceneObject steam = Effect(Trace.EarSteam),
            napkin = Prop(AirRaid.Napkin).Hidden(),
            fork = Prop(Looks.Fork, (-0.38, 1.36, 0.3)).Hidden(),
            spoon = Prop(JelloBath.Spoon, (0.32, 1.4, 0.3), 1.3).Tipped(-90, 0).Hidden(),
            child = TheChild(On(0.8, Seat, 0.1, -20)),
            stool = TallStool(On(0.8, 0, 0.1)),
            cake = Prop(ItemName.CAKE, served, 1.3).Hidden(),
            plate = Prop(Looks.Plate, served, 1.7).Hidden();
        // Looked up ahead of the film, because the shot at 1.9 is framed between his head and the
        // cake.
        var hisHead = BoneOf(child, Bone.Head);
        // At 1.9 the boy's hands take the cake 0.2 to either side of its middle, while hers stay
        // free until they go to fork and spoon at 2.6. The two cues at 3.4 run together: one swaps
        // cake for plate behind the crumbs, the other has her chewing already.
        return Film(
                Short,
                At(0, Gets(Looks.Creamed, 1), Plays("fume"), Wears(steam), Says("vorla_anger"), Shake(1), CloseUp().From(-14).Room(1.1)),
                At(0.9, Hide(steam), Plays("taste"), Hear("eat")),
                At(1.3, Plays("yum"), Says("vorla_yum")),
                At(
                    1.9,
                    Show(child, stool, cake),
                    Plays("hit_tray+face:m_sly").By(child),
                    Reaches(Bone.LeftHand, cake, 0, (-0.2, 0.02, 0)).By(child),
                    Reaches(Bone.RightHand, cake, 0, (0.2, 0.02, 0)).By(child),
                    Plays("stand+face:m_shock"),
                    LooksAt(cake),
                    Medium(hisHead, cake).From(0).Room(0.82),
                    HearChild("giggle")
                ),
                At(
                    2.6,
                    Hangs(napkin, Bone.Chest),
                    Show(fork, spoon),
                    Reaches(Bone.LeftHand, fork, 0),
                    Reaches(Bone.RightHand, spoon, 0),
                    LooksAway(),
                    Plays("hit_grips+face:school_snap"),
                    Hear("boing_small"),
                    Plays("hit_tray+face:m_shock").By(child)
                ),
                // So fast that he has seen nothing of it.
                At(3.4, Hide(cake), Show(plate), Burst(Trace.Crumbs, served, 0.8, "A8683C"), Hear("eat"), Shake(1)),
                At(3.4, Plays("hit_grips+face:raid_chew"), LooksAtCamera().By(child))
            )
            .OfVictim();
    }

    /// <summary>Wet she is anyway, so she makes a bath of it.</summary>
    [Template("School/Films/Teacher/WaterSlip")]
    static SceneObject BathTime()
    {
        // Where the duck comes to rest. It starts 1.1 away from here, and the camera aims here
        // too, not at the moving duck, so that the duck swims into a steady picture.
        Spot swims = On(0.56, 0.02, 0.42, -60);
        // The effects in the foam are marked as shown inside a hidden group, so that the single
        // `Show(foam)` at 2.6 brings up both heaps and the bubbles at once.
        SceneObject puddle = Prop(Looks.Puddle, (0, 0.004, 0.1), 1.6),
            duck = Prop(Sanitary.Duck.Mesh, swims.Shifted(0, 0, -1.1), 3).Hidden(),
            itsCap = Effect(Trace.BathCap, (0, 0.14, 0.025), 0.19),
            foam = Group(
                    "Foam",
                    default,
                    Effect(Trace.Foam, (0.1, 0.14, 0.46), 1.2).Shown(),
                    Effect(Trace.Foam, (-0.28, 0.12, 0.42), 1.2).Shown()
                )
                .With(Effect(Trace.Bubbles, (0, 0.5, 0.2)).Shown())
                .Hidden();
        // The cap hangs on the duck, so its small offset counts from the duck and it comes along
        // when the duck moves.
        duck.With(itsCap);
        // After the fall each new pose begins with "kid_sat" and changes only arms, head or face,
        // which keeps her on the floor. The duck sets off at 1.3 and takes 0.6, so it arrives at
        // 1.9, just as her face turns to shock.
        return Film(
                Short,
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

    /// <summary>Left, right; and back.</summary>
    [Template("School/Films/Teacher/Dreads")]
    static SceneObject TitForTat()
    {
        // There are two gloves: the first carries the `SlappingGlove` component and plays the
        // attacker until 1.8, the second is a plain group that can be moved, wobbled and spun,
        // with the print and stars kept back for 3.4.
        SceneObject slaps = Prop(School.Arsenal.Glove).With(new School.SlappingGlove { hasHovered = 0.5f }).Hidden(),
            print = Prop(Looks.HerHandPrint, (0, 0.16, 0.035)).Hidden(),
            stars = Effect(Trace.Stars, (0, 0.42, 0), 0.7),
            glove = Group("Glove", (1.1, 1.3, 0.1), Prop(School.Arsenal.Glove), print, stars).Hidden();
        // The scale is on the whole group, so print and stars grow and shift with the glove: the
        // print at 0.16 ends up 0.288 above the group's origin.
        glove.LocalScale = new(1.8f);
        // The glove reaches x 0.54 at 2.1, well before her hand goes for it at 2.7, and the burst
        // at 2.8 uses the same x, so change these together. `LetsGo` has to come with the laugh,
        // or her right hand would still be reaching for the glove.
        return Film(
                Short,
                At(0, Show(slaps), Plays("shock_still"), CloseUp().From(-8).Room(1.15)),
                At(0.5, Plays("school_smacked"), Bang("slap", 3), Says("vorla_scream")),
                At(0.81, Plays("school_smacked~"), Bang("slap", 3), Gets(Looks.HandPrint, 1)),
                At(1.15, Plays("fume"), Says("vorla_anger")),
                At(1.8, Hide(slaps), Show(glove), Moves(glove, (0.54, 1.3, 0.1), 0.3), Plays("throw"), Medium(glove).From(0)),
                At(2.7, Plays("caked+face:m_shout"), Reaches(Bone.RightHand, glove, 0.08, (0, 0.3, 0.1))),
                At(2.8, Bang("slap", 5), Burst(Trace.Pow, (0.54, 1.62, 0.2), 0.6), Wobbles(glove, 0.15, 0.8)),
                At(
                    3.4,
                    LetsGo(Bone.RightHand),
                    Show(print, stars),
                    Plays("laugh+face:m_laugh"),
                    Spins(glove, 0, 0, -35, 0.2),
                    LooksAtCamera()
                )
            )
            .OfVictim();
    }
}
