/*
 * Stages the short comic scenes that follow when a classmate has been hit, with one method for
 * each kind of hit. Each method makes its props and extra cast, hands Film a length in seconds and
 * a list of timed beats, and ends with OfVictim. A call without By falls on the classmate who was
 * hit, while TheChild is the player and Dame is Dame Vorla. The methods share no state and don't
 * call each other. Arguments are worked out while the film is being built, so places and times
 * that belong together are repeated as numbers and must be changed together.
 */
using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.SchoolFilms.Doubles;
using Looks = Content.School.Looks;

namespace Content.SchoolFilms;

/// <summary>What happens to a classmate who has been hit.
/// Each film begins when the blow has landed. He stands at the origin and faces along z.</summary>
static class ClassmateFilms
{
    /// <summary>A beehive has hit a classmate, and he gets the honey. The player steals some, and gets the bees.</summary>
    [Template("School/Films/Classmate/KidBeeHive")]
    static SceneObject TheyKnowAThief()
    {
        // The hive and the swarm serve the whole film and pass from one use to the next: the hive
        // goes from the classmate's head to his chest, and the swarm from him to the child. Only
        // the handful of honey starts hidden. It has no Show of its own, and comes in when it is
        // hung on the child's hand at 2.7.
        SceneObject hive = Prop(Looks.Beehive, size: 1.3),
            swarm = Effect(Trace.Bees, default, 0.9),
            loot = Prop(Looks.HandfulOfHoney).Hidden(),
            child = TheChild(On(0.86, 0, 0.05, -20));
        // Names the child's bone and not a point in space, because he doesn't stay put: he starts
        // at x = 0.86 and moves to 0.74 at 2.1. The first two shots and the flight of the swarm
        // all aim at it.
        var hisHead = BoneOf(child, Bone.Head);
        // The theft is a chain in which each beat needs the one before: the hand reaches the hive
        // at 2.1, holds honey at 2.7 and lets go of the hive at 3.1. The swarm leaves at 3.4 and
        // flies for 0.3, so Wears gives it to the child at 3.7, just as it arrives. A longer
        // flight needs a later Wears. At 4.2 he stands at z = -0.8, behind the classmate, and the
        // close-up names both the hive and that spot to get the two into the picture.
        return Film(
                5.2,
                At(0, Hangs(hive, Bone.Head, (0, 0.02, 0)), Wears(swarm), Plays("bees"), Hear("bees"), Shake(2)),
                At(0, Show(child), Plays("child_laugh").By(child), HearChild("giggle"), Medium(hisHead).From(0).Room(0.9)),
                // He comes out of the hive as the happy owner of a pot of honey.
                At(
                    1.3,
                    Hear("balloon_pop"),
                    Grows(hive, 0.95, 0),
                    Hangs(hive, Bone.Chest, (0.12, -0.14, 0.19)),
                    Plays("hit_hugs"),
                    Reaches(Bone.LeftHand, hive, 0, (-0.12, 0.06, 0.1)),
                    Reaches(Bone.RightHand, hive, 0, (0.1, 0.04, 0.12)),
                    Medium(hisHead).From(0).Room(0.85)
                ),
                At(
                    2.1,
                    Plays("hit_licks"),
                    Hear("eat"),
                    Moves(child, (0.74, 0, 0.12), 0.2),
                    Plays("stand+face:m_sly").By(child),
                    LooksAt(hive).By(child),
                    Reaches(Bone.LeftHand, hive, 0.2, (0.06, 0.27, 0.02)).By(child)
                ),
                At(2.7, Hangs(loot, BoneOf(child, Bone.LeftHand), (0, 0, 0.05)), Hear("glue")),
                At(3.1, LetsGo(Bone.LeftHand).By(child), Plays("hit_lick~").By(child), LooksAway().By(child)),
                At(3.4, FliesOnto(swarm, hisHead, 0.3, arc: 0.2, above: 0.22), Hear("bees")),
                At(3.7, Hide(loot), Wears(swarm, child), Plays("bees").By(child), Bang("boing", 3), HearChild("scream")),
                At(
                    4.2,
                    Gets(child, Looks.Stings),
                    Stands(On(0.6, 0, -0.8, -10)).By(child),
                    Plays("hit_licks2"),
                    CloseUp(hive, On(0.6, 1.2, -0.8).Around(0.15)).From(-10, above: 2),
                    LooksAtCamera(),
                    Hear("eat")
                )
            )
            .OfVictim();
    }

    /// <summary>Dame Vorla has run out of chalk, so she writes with the chalky classmate. He has the sponge, and the last word.</summary>
    [Template("School/Films/Classmate/KidSneeze")]
    static SceneObject HasTheLastWord()
    {
        // Shared by the last two boards, which replace each other in the same place. With two
        // different sizes the writing would jump when the sponge wipes it.
        const double Small = 0.75;
        // Here board is where she writes, between is the nearer place for the finished text, and
        // no is the word NO within that text. The last is 0.34 to the side of between (0.84
        // against 0.5) and a little in front of it, so the wiper passes before the letters. If
        // between moves, no must move by the same amount.
        Spot board = On(0.6, 1.5, -0.42),
            between = On(0.5, 1.66, -0.12),
            no = On(0.84, 1.66, 0);
        // The writing is four ready-made boards, shown one at a time: NO, then NO FU, then NO
        // FUN!, then FUN! alone. The last has three leading spaces in place of "NO ", which keeps
        // its length at seven characters and leaves FUN! where it was. The sponge on his head and
        // the wiper in his hand are two props with the same look: the first is hidden at 2.2 and
        // the second shown at 3.3.
        SceneObject she = Dame(On(-0.75, 0, 0, 20)),
            stub = Prop(Looks.ChalkStub, (-0.42, 1.56, 0.36)),
            sponge = Prop(Looks.ChalkPowder, size: 1.1),
            wiper = Prop(Looks.ChalkPowder, no.Aside(0.16), 0.8).Tipped(90, 0).Hidden(),
            stool = TallStool(On(1.14, 0, 0.1)),
            empty = Prop(School.Boards.Lesson("NO").Mesh, board),
            begun = Prop(School.Boards.Lesson("NO FU").Mesh, board).Hidden(),
            done = Prop(School.Boards.Lesson("NO FUN!").Mesh, between, Small).Hidden(),
            wiped = Prop(School.Boards.Lesson("   FUN!").Mesh, between, Small).Hidden();
        // A fixed circle round her head for the camera, which holds only while she stands at x =
        // -0.75. When she moves to -0.3 at 3.3, that shot brings a circle of its own.
        var hers = On(-0.75, 1.88, 0.05).Around(0.32);
        // At 2.2 the classmate becomes the chalk: he is lifted and tilted, and both her hands
        // reach for his hips, since a bone without an owner is his. She must let go at 3.3, before
        // he is put on the stool, or her arms would still reach for him. His place there repeats
        // the stool's x and z, 1.14 and 0.1, with Seat as the height. The wiper starts at 3.85 and
        // takes 0.35, so it has crossed the word at 4.2, when the wiped board replaces the
        // finished one.
        return Film(
                5.2,
                At(
                    0,
                    Show(stub, empty),
                    Event("ShakesItOff"),
                    Dusted(Looks.Chalk, 0.85),
                    Hangs(sponge, Bone.Head, (0, 0.36, 0)),
                    Slides((0.1, 0, 0), 0),
                    Plays("charred"),
                    Plays("hit_stub").By(she),
                    Reaches(Bone.RightHand, stub, 0).By(she),
                    Says("vorla_hm").By(she),
                    Medium(hers).From(0).Room(0.95)
                ),
                At(1.2, Hide(stub), LetsGo(Bone.RightHand).By(she), LooksAt(Actor).By(she), Plays("plot").By(she), Hear("star")),
                At(1.4, Plays("stand+face:m_scared"), LooksAt(she)),
                At(
                    2.2,
                    Hide(empty, sponge),
                    Show(begun),
                    LooksAway(),
                    Plays("hit_pen"),
                    Slides((-0.5, 0.9, 0.05), 0),
                    Spins(Actor, 0, 0, -52, 0),
                    LooksAway().By(she),
                    Plays("hit_writes").By(she),
                    Reaches(Bone.RightHand, Bone.Hips, 0, (0, 0, 0.08)).By(she),
                    Reaches(Bone.LeftHand, Bone.Hips, 0, (0, -0.2, 0.06)).By(she),
                    Medium(hers, board.Shifted(0.55, 0, 0).Around(0.12)).From(0, above: 2).Room(0.9),
                    Says("vorla_hum_1").By(she),
                    Hear("scribble")
                ),
                At(2.6, Burst(Trace.Dust, (0.4, 1.6, -0.2), 0.3, Looks.Chalk)),
                // She is so proud of her writing that she doesn't see the sponge.
                At(
                    3.3,
                    Hide(begun),
                    Show(done, stool, wiper),
                    LetsGo(Bone.LeftHand, 0).By(she),
                    LetsGo(Bone.RightHand, 0).By(she),
                    Stands(On(-0.3, 0, 0.02, 5)).By(she),
                    Plays("smug").By(she),
                    Stands(On(1.14, Seat, 0.1, -15)),
                    Plays("stand+face:m_sly"),
                    Reaches(Bone.LeftHand, wiper, 0, (0, 0.09, 0.04)),
                    Medium(On(-0.3, 1.88, 0.05).Around(0.3)).From(0, above: 2).Room(0.95)
                ),
                At(3.85, Moves(wiper, no.Aside(-0.08), 0.35), Hear("cloth")),
                At(
                    4.2,
                    Hide(done),
                    Show(wiped),
                    Burst(Trace.Dust, no, 0.35, Looks.Chalk),
                    Moves(wiper, no.Shifted(0.1, 0.16, 0.1), 0.2),
                    Plays("stand+face:m_laugh"),
                    Says("kid_laugh")
                ),
                At(4.45, Plays("shock_still").By(she), Turns(42, 0.15).By(she), Hear("boing_small"), LooksAtCamera())
            )
            .OfVictim();
    }

    /// <summary>A classmate is covered in paint. So much paint must be art, so he gets a frame.</summary>
    [Template("School/Films/Classmate/ColorRun")]
    static SceneObject WorkOfArt()
    {
        // The plaque is part of the frame, so its position is counted from the frame and it goes
        // along on every move. The paint called his is a separate prop that stays hidden until the
        // classmate shakes himself, because it has to fly to the child and stay on him.
        SceneObject plaque = Prop(
                School.Boards.Sign("WET PAINT", Pictures.Palette.Sun, 0.62, Pictures.Palette.Ink).Mesh,
                (0, -0.52, 0.09),
                0.9
            ),
            frame = Prop(Looks.GoldFrame, (1.6, 0.98, 0.24), 0.78).With(plaque),
            child = TheChild(On(2.26, 0, 0.12)),
            his = Prop(Looks.Paints[0], (0, 1.2, 0.15), 1.08).With(new RubsOff()).Hidden();
        // Serves the camera at 1, the flight of the paint at 3.45 and its final place at 3.86.
        // Using one bone for the flight and the hanging makes the paint stay where it lands.
        var hisHead = BoneOf(child, Bone.Head);
        // Child and frame are moved by two separate calls, both from 0.9 and for 0.6, so that his
        // hand stays by the edge he holds. Change one time and the frame runs away from him. The
        // paint flies from 3.45 to 3.85 and is hung on him at 3.86, after it has landed. He drops
        // his hold in that same beat, which leaves the frame free to go at 4.1 to x = 0.66, where
        // he stands. The classmate then holds it by the opposite edge, -0.44 instead of 0.44.
        return Film(
                5,
                At(0, Plays("caked+face:m_disgust"), Medium().From(-16).Room(0.9)),
                At(0.8, Show(child, frame), Plays("child_sneak").By(child), Reaches(Bone.LeftHand, frame, 0, (0.44, 0, 0.03)).By(child)),
                At(0.9, Moves(child, (0.66, 0, 0.12), 0.6), Moves(frame, (0.05, 0.98, 0.24), 0.6), LooksAt(child)),
                At(1, Medium(frame, hisHead).From(0, above: 2).Room(0.78), HearChild("giggle")),
                At(1.55, Hear("frame"), Shake(1.5), Plays("shock_still"), Plays("hit_presents").By(child)),
                At(2.2, LooksAway(), Plays("hit_sits_for_it"), Hear("star")),
                At(2.9, Hear("camera"), Flash(seconds: 0.15)),
                // He shakes off the paint. It was still wet, as the plaque said.
                At(3, Plays("kid_shake"), Hear("cloth"), Plays("laugh").By(child)),
                At(
                    3.45,
                    Event("ShakesItOff"),
                    Show(his),
                    FliesOnto(his, hisHead, 0.4, arc: 0.25, above: 0.2),
                    Plays("stand+face:m_laugh"),
                    Plays("stand+face:m_shock").By(child),
                    Hear("whoosh_big", 0.5)
                ),
                At(
                    3.86,
                    Bang("splat", 4),
                    Hangs(his, hisHead, (0, 0.15, 0.15)),
                    LetsGo(Bone.LeftHand, 0).By(child),
                    Plays("caked+face:m_shock").By(child)
                ),
                // Now the player is the work of art.
                At(
                    4.1,
                    Moves(frame, (0.66, 0.98, 0.34), 0.3),
                    Hear("frame"),
                    Plays("hit_presents2"),
                    Reaches(Bone.RightHand, frame, 0.2, (-0.44, 0, 0.03)),
                    Says("kid_laugh"),
                    LooksAtCamera().By(child)
                )
            )
            .OfVictim();
    }

    /// <summary>The classmate holds a flower to his nose against the smell, and even the flower wilts.</summary>
    [Template("School/Films/Classmate/FartBomb")]
    static SceneObject EvenTheFlower()
    {
        // Wilting is a change of props, not an animation: the fresh flower is hidden at 3 and the
        // wilted one is hung in its place. Neither has a Show, since they come in when they are
        // hung on his head.
        SceneObject flower = Prop(Looks.Flower).Hidden(),
            wilted = Prop(Looks.WiltedFlower).Hidden(),
            smell = Effect(Trace.Stink, (-0.42, 0.75, -0.3), 0.6);
        // Both flowers hang from this one offset, counted from the head bone, so the change can't
        // be seen as a jump. The type is written out because var would make this a plain tuple and
        // not a Spot.
        Spot beforeHisNose = (0.21, -0.06, 0.2);
        // Go by the times and not by the order of the list: the smell at 2.7 is written below the
        // wilting at 3, but comes before it and is its cause. The hand reaches for a certain prop,
        // so it needs a second Reaches when the flower is replaced. The 0 makes it take hold at
        // once, with the same offset as before.
        return Film(
                5,
                LiftsOff(0.8, "caked+face:m_disgust"),
                At(0.3, Burst(Trace.Dust, (0, 0.35, 0.1), 1.1, "A6D046")),
                At(
                    1.7,
                    CloseUp(flower).From(-34, above: 2).Room(1.05),
                    Plays("hit_sniffs"),
                    Hangs(flower, Bone.Head, beforeHisNose),
                    Pops(flower)
                ),
                At(1.7, Reaches(Bone.RightHand, flower, 0, (0, -0.07, 0)), Hear("star")),
                At(3, Hide(flower), Hangs(wilted, Bone.Head, beforeHisNose), Reaches(Bone.RightHand, wilted, 0, (0, -0.07, 0))),
                At(2.7, Show(smell), Hear("whoopee", 0.6)),
                At(3, Hear("fall_whistle"), Plays("hit_sniffs2")),
                At(3.9, Stain("B0F0C4", Stained.Face, 0.4), Plays("hit_sniffs3"), LooksAtCamera(), Hear("boing_small"))
            )
            .OfVictim();
    }

    /// <summary>She puts up a sign to warn people of the wet floor, and slips on it herself.</summary>
    [Template("School/Films/Classmate/WaterSlip")]
    static SceneObject WetFloor()
    {
        // The sign's final place on the floor, and the point where she holds it, counted from the
        // sign itself. She carries the sign to 0.3 above planted and then lets it fall to planted,
        // so moving this one spot moves both steps.
        Spot planted = On(0.62, 0, 0.46, 8),
            handle = (0, 0.55, 0);
        // The sign starts at a height of 0.3, the same as the end of the carry, so it travels
        // level beside her. She and the sign are hidden until 1.1, when the classmate is already
        // sitting in the puddle.
        SceneObject puddle = Prop(Looks.Puddle, (0.4, 0.004, 0.1), 1.75),
            sign = Prop(Looks.WetFloorSign, On(1.5, 0.3, 0.4, 8)).Hidden(),
            she = Dame(On(1.9, 0, 0, -90)).Hidden();
        // Her walk ends at x = 1 at 3.1 (2.6 + 0.5), exactly when she slips, and both slides, the
        // splash and the camera use that same x. The sign goes up for 0.7 and is out of the way at
        // 3.8, when she drops for 0.15 and lands at 3.95. It comes back at 4.5 and takes 0.2, so
        // it is hung on her at 4.7. The flight ends 0.28 above her head and the hanging starts
        // from 0.28, so the sign doesn't jump.
        return Film(
                6,
                At(0, Show(puddle)),
                SitsDownHard("splash_big", Burst(Trace.Splash, (0, 0.05, -0.35), 1.1)),
                At(
                    1.1,
                    Show(she, sign),
                    Plays("hit_puddle+face:m_sad"),
                    LooksAt(she),
                    Walks(On(1.15, 0, 0), 0.6).By(she),
                    Moves(sign, planted.Up(0.3), 0.6),
                    Reaches(Bone.LeftHand, sign, 0, handle).By(she),
                    Wide(On(1.15, 1.9, 0).Around(0.35), sign).From(0, above: 6).Room(0.85)
                ),
                At(
                    1.75,
                    Turns(-35, 0.2).By(she),
                    Plays("low_warns").By(she),
                    Falls(sign, planted, 0.25),
                    Hear("thud_body", 0.5),
                    Says("vorla_scold").By(she),
                    Medium(On(1.1, 1.75, 0.1).Around(0.3), sign).From(0, above: 6).Room(0.9)
                ),
                At(2.6, LetsGo(Bone.LeftHand).By(she), Walks(On(1, 0, 0), 0.5, "march").By(she), Plays("hit_puddle+face:m_scared")),
                At(
                    3.1,
                    Plays("k_hang").By(she),
                    Slides((1, -0.1, 0), 0.35).By(she).Eased(Ease.OutQuad),
                    Flies(sign, (-0.9, 2.2, 0.2), 0.7, arc: 0.2),
                    Hear("slip"),
                    Says("vorla_scream").By(she),
                    Plays("hit_puddle+face:m_shock"),
                    Wide(On(1, 1.3, 0).Around(0.6)).From(0, above: 6).Room(0.85)
                ),
                At(3.8, Slides((1, 0, 0), 0.15).By(she).Eased(Ease.InQuad)),
                At(3.95, Plays("kid_landed").By(she), Bang("splash_big", 6), Burst(Trace.Splash, (1, 0.05, -0.55), 1.4)),
                // She has lost her hat in the fall, so that the sign has room on her head.
                At(
                    4.5,
                    Hide([.. Costumes.HatsOf(she)]),
                    Stands(On(0.8, 0, 0, -22)).By(she),
                    LooksAway(),
                    CloseUp(On(0.8, 1.3, 0).Around(0.38)).From(0, above: 8).Room(0.8)
                ),
                At(4.5, FliesOnto(sign, BoneOf(she, Bone.Head), 0.2, arc: 0, above: 0.28)),
                At(
                    4.7,
                    Hangs(sign, BoneOf(she, Bone.Head), (0, 0.28, 0), pitch: -6),
                    Grows(sign, new Vector3(1, 0.9f, 1.5f), 0),
                    Bang("bonk", 3),
                    Plays("kid_sat+face:m_shock").By(she),
                    Plays("hit_puddle+face:m_laugh"),
                    Says("kid_laugh")
                ),
                At(
                    5.3,
                    Plays("kid_sat+face:m_furious").By(she),
                    LooksAtCamera().By(she),
                    Says("vorla_anger").By(she),
                    Spins(sign, 0, 0, -16, 0.2),
                    Plays("hit_puddle+face:m_smug"),
                    LooksAtCamera()
                )
            )
            .OfVictim();
    }

    /// <summary>The player laughs, and gets some ketchup too: there is enough left in the bottle.</summary>
    [Template("School/Films/Classmate/KetchupReaction")]
    static SceneObject EnoughForTwo()
    {
        // The jet doesn't hang on the bottle but has a fixed place: its x of 0.59 is about halfway
        // between the raised bottle at 0.26 and the child at 0.94. If either of them moves, the
        // jet has to be placed again. Its colour is repeated in the splat at 3.3, and the two
        // should stay the same.
        SceneObject bottle = Prop(Looks.Ketchup, (0.24, 0.7, 0.3), 1.15),
            jet = Effect(Trace.Spray, On(0.59, 1, 0.28, 112), 0.36, "F23A16"),
            child = TheChild(On(0.94, 0, 0.05, -25));
        // The reaction shots at 0.9 and 4.2 name this bone together with the bottle, so both the
        // face and what hits it are in the picture.
        var hisHead = BoneOf(child, Bone.Head);
        // He takes the bottle at 0 and there is no LetsGo, so his hand stays with it as it rises
        // and tips from 2 to 2.3. The child looks at it from 2.5 and has time to be afraid before
        // the jet at 3.1. His moustache follows 0.2 later, under cover of the splat. It is the
        // same look that the classmate gets at 0, but here the child is named as the one who gets
        // it.
        return Film(
                5,
                At(
                    0,
                    Gets(Looks.SauceMoustache),
                    Show(bottle),
                    Reaches(Bone.RightHand, bottle, 0, (-0.065, 0.1, 0.02)),
                    Plays("caked+rightarm:hit_bottle+face:m_disgust")
                ),
                At(0, Medium(bottle).From(-12).Room(0.9)),
                At(0.9, Show(child), Plays("child_laugh").By(child), HearChild("giggle"), Plays("hit_bottle+face:m_sad")),
                At(0.9, Medium(hisHead, bottle).From(0).Room(0.9)),
                At(
                    2,
                    Plays("hit_bottle+face:m_sly"),
                    Moves(bottle, (0.26, 0.87, 0.3), 0.3),
                    Spins(bottle, 0, 0, -72, 0.3),
                    Hear("boing_small")
                ),
                At(2.5, Plays("stand+face:m_scared").By(child), LooksAt(bottle).By(child)),
                At(3.1, Show(jet), Bang("splat", 4), Plays("hit_bottle+face:m_laugh"), Plays("caked+face:m_shock").By(child)),
                At(3.3, Gets(child, Looks.SauceMoustache), Burst(Trace.Splat, On(0.72, 1.25, 0.25), 0.5, "F23A16")),
                At(3.95, Hide(jet), Plays("charred+face:m_suspect").By(child), LooksAway().By(child)),
                At(4.2, Says("kid_laugh"), LooksAtCamera().By(child), Medium(hisHead, bottle).From(-13, above: -6).Room(0.95))
            )
            .OfVictim();
    }

    /// <summary>Pulled hard enough, the plunger comes off one nose, and lands on another.</summary>
    [Template("School/Films/Classmate/PlungerHit")]
    static SceneObject FindsAnotherNose()
    {
        // All three are in one line along z: the classmate at 0, the child at 0.62 and Dame Vorla
        // at 1.3, the last two turned by 180 to face him. Each stool shares the x and z of the one
        // who sits on it. The child starts at Seat height, while the classmate is lifted there by
        // the Slides at 0.
        SceneObject plunger = Prop(Looks.Plunger).Hidden(),
            child = TheChild(On(0, Seat, 0.62, 180)),
            his = TallStool(On(0, 0, 0.62)),
            stool = TallStool(default),
            she = Dame(On(0, 0, 1.3, 180)).Hidden();
        // The child's head, not that of the classmate who was hit. The opening shot and the one at
        // 1.5 use it.
        Role hisHead = BoneOf(child, Bone.Head);
        // A fixed circle at the height of her head, for the shot in which she first appears. It
        // repeats her z of 1.3 and has to follow if she is placed elsewhere.
        var herHead = On(0, 1.85, 1.3).Around(0.3);
        // The camera looks from the side, at 80 and then 85, because from the front the three
        // would hide one another. At 1.5 the child lets go with no delay, or his hands would
        // follow the plunger through the air. It flies for 0.33, until 1.83, and is hung on her
        // nose at 1.87. At 2.9 the classmate turns to 80 and the child to 95, which brings both
        // faces towards the camera.
        return Film(
                5,
                At(
                    0,
                    Show(child, his, stool),
                    Slides((0, Seat, 0), 0),
                    Hangs(plunger, Bone.Head, (0, 0.15, 0.15), pitch: 90),
                    Plays("hit_pulled")
                ),
                At(0, Plays("hit_pulls").By(child), Medium(hisHead).From(80, above: 4).Room(0.9)),
                At(
                    0,
                    Reaches(Bone.LeftHand, plunger, 0, (0.02, 0.42, 0)).By(child),
                    Reaches(Bone.RightHand, plunger, 0, (-0.02, 0.32, 0)).By(child)
                ),
                At(0.6, Hear("plunger"), Wobbles(Actor, 0.08, 1, 5)),
                At(
                    1.5,
                    LetsGo(Bone.LeftHand, 0).By(child),
                    LetsGo(Bone.RightHand, 0).By(child),
                    Show(she),
                    Plays("stand+face:m_stern").By(she)
                ),
                At(1.5, Hear("balloon_pop"), Shake(4), Plays("caked+face:m_dizzy"), Gets(Looks.SuckerRing), Plays("caked").By(child)),
                At(1.5, Flies(plunger, (0, 1.66, 1), 0.33, arc: 0.35, spin: 180), Medium(herHead, hisHead).From(85, above: 2).Room(0.81)),
                At(
                    1.87,
                    Hangs(plunger, BoneOf(she, Bone.Head), (0, 0.075, 0.185), pitch: 90),
                    Bang("plunger", 5),
                    Plays("hit_plunged").By(she)
                ),
                // She wants to know who did that.
                At(2.9, Turns(166, 0.3).By(she), Turns(80, 0.3), Turns(95, 0.3).By(child), LooksAtCamera().By(child)),
                At(2.9, Plays("stand+face:m_laugh"), Plays("stand+face:m_scared").By(child), Hear("boing_small")),
                At(4, Plays("hit_plunge2").By(she), Wobbles(plunger, 0.15, 0.8, 6), Hear("boing"), Says("kid_laugh"))
            )
            .OfVictim();
    }

    /// <summary>A classmate gets a crown of pencils. Dame Vorla thinks that it would suit her better.</summary>
    [Template("School/Films/Classmate/PencilSlip")]
    static SceneObject CrownOfPencils()
    {
        // The pencils on the floor and the crown are separate props. The crown is hidden until he
        // has sat down hard, and that same prop later goes to Dame Vorla, so it is never on two
        // heads at once.
        SceneObject pencils = Prop(Looks.Pencils, (0, 0.006, 0.1), 0.9),
            crown = Prop(Looks.PencilsInHair, size: 1.08).Hidden(),
            she = Dame(On(0.48, 0, -0.15, -50)).Hidden();
        // Her head is at 1.54 here, well below the 1.85 or so of the films in which she stands
        // upright, since she plays the low_ poses from the moment she appears.
        var herHead = On(0.46, 1.54, -0.15).Around(0.31);
        // The crown travels in two flights that join: up off his head from 2.7 to 3.2, then onto
        // her hair from 3.2 to 3.45. Hangs follows at 3.46, because before that it would cut the
        // flight short. Her hand reaches for the crown from 2.4 and lets go only at 3.46, so it
        // seems to carry what really flies by itself.
        return Film(
                5,
                At(0, Show(pencils)),
                SitsDownHard("crash_dishes", Hangs(crown, Bone.Head, (0, 0.15, 0.15)), Burst(Trace.Pow, (0, 1, 0.3))),
                At(1.1, Medium().From(-8).Room(0.9), Plays("kid_sat+face:m_dizzy")),
                At(1.8, Plays("stand+face:m_happy"), Show(she), Plays("low_wants").By(she), Says("vorla_hm").By(she)),
                At(1.8, CloseUp(herHead).From(0).Room(0.95), Turns(15)),
                // She lifts the crown off his head with great care.
                At(2.4, Reaches(Bone.LeftHand, crown, 0.2, (0, 0.3, -0.1)).By(she)),
                At(2.7, Flies(crown, (0.24, 1.45, 0.15), 0.5, arc: 0, spin: 0), Plays("shock_still"), LooksAt(crown)),
                At(3.2, FliesOnto(crown, BoneOf(she, Bone.Hair), 0.25, arc: 0.1), Hear("whoosh_big", 0.4)),
                At(
                    3.46,
                    LetsGo(Bone.LeftHand).By(she),
                    Hangs(crown, BoneOf(she, Bone.Hair), (0, 0.12, 0.17)),
                    Grows(crown, 0.95, 0.15),
                    Hear("star"),
                    Turns(0).By(she),
                    Plays("low_has").By(she),
                    Says("vorla_yum").By(she)
                ),
                At(4.2, Plays("low_vain").By(she), LooksAtCamera().By(she), Plays("hit_sulks"), LooksAtCamera(), Hear("boing_small"))
            )
            .OfVictim();
    }

    /// <summary>A classmate has slipped on a banana peel, and Dame Vorla comes to see what the noise is. There is a second peel.</summary>
    [Template("School/Films/Classmate/BananaSlip")]
    static SceneObject TwoPeels()
    {
        // This is the second peel, the one on the floor. It lies at x = 0.6, beside the end of her
        // walk at 0.62, so that she steps on it. The classmate gets his own peel when he lands.
        SceneObject peel = Prop(Looks.PeelOnTheFloor, (0.6, 0.006, 0.15), 1.3),
            she = Dame(On(1.2, 0, 0.1, -90)).Hidden();
        // Her walk takes 0.6 from 1.1, so the slip at 1.7 meets her at the peel. She goes up to
        // 0.5, hangs there, and drops from 2.3 for 0.2. The inner At(0.2) has the length of that
        // drop, so the landing falls at 2.5 and the two numbers must stay equal. The flying peel
        // is hidden at 2.5 too, and another one is made on the spot and hung on her head, which
        // looks like the same peel coming down.
        return Film(
                5,
                SitsDownHard("thud_body", Gets(Looks.Peel), Burst(Trace.Dust, default, 0.6)),
                At(1.1, Show(she, peel), Walks((0.62, 0, 0.1), 0.6, "march").By(she), Says("vorla_scold").By(she), LooksAt(she)),
                At(1.1, Wide(On(0.8, 1.85, 0.1).Around(0.35), On(0.9, 0.3, 0.1).Around(0.3)).From(0).Room(0.85)),
                At(
                    1.7,
                    Hear("slip"),
                    Plays("k_hang").By(she),
                    Slides((0.66, 0.5, 0), 0.3).By(she),
                    Flies(peel, (0.66, 2.3, 0), 0.4, arc: 0.3)
                ),
                At(2.1, Says("vorla_scream").By(she), Turns(-8, 0.3).By(she)),
                At(
                    2.3,
                    Slides((0.66, 0, 0), 0.2).By(she),
                    At(0.2, Plays("kid_landed").By(she), Bang("thud_body", 6), Burst(Trace.Dust, (0.66, 0, 0)))
                ),
                At(
                    2.5,
                    Hide(peel),
                    Hangs(Prop(Looks.Peel, size: 1.2).Hidden(), BoneOf(she, Bone.Head), (0, 0.27, 0.14)),
                    CloseUp(On(0.66, 1.2, 0).Around(0.35)).From(0).Room(1),
                    LooksAway(),
                    Turns(20),
                    Plays("kid_sat+face:m_shock")
                ),
                At(3.3, Plays("kid_sat+face:m_laugh"), Says("kid_laugh")),
                At(
                    4.1,
                    Plays("kid_sat+face:m_scared"),
                    Plays("kid_sat+face:m_furious").By(she),
                    Says("vorla_anger").By(she),
                    LooksAtCamera()
                )
            )
            .OfVictim();
    }
}
