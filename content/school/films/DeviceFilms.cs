/*
 * Builds six short staged films, one for each of six school devices. A method first lays out
 * camera targets, classmates and props, then hands Film a length and a list of cues timed in
 * seconds from the start. A cue nested in another counts from that outer cue's time. Starring
 * closes the chain: it names the hero, who performs the cues that name nobody else, and passes on
 * the calling method's name as the film's name. Cues are tied together only by matching numbers,
 * so when a walk, throw or slide changes its duration, the cues that wait for its end must move
 * too.
 */
using Content.Gags;
using static Content.Gags.GagWords;
using static Content.SchoolFilms.Doubles;
using Looks = Content.School.Looks;
using Machines = Content.School.Machines;

namespace Content.SchoolFilms;

/// <summary>The punchline of each device, which stands at the origin and faces along z.
/// The real device goes off at the same moment as the one in the film.</summary>
static class DeviceFilms
{
    /// <summary>All the classmates wanted was popcorn. Now they have it, and one of them is wearing it.</summary>
    [Template("School/Films/Microwave")]
    static SceneObject Microwave()
    {
        // These are not objects but points with a radius, which the shots below must keep in the
        // picture. The oven and the bag lie apart, so a shot that names both has to take in the
        // space between them.
        Role oven = On(0, 1.1, 0.42).Around(0.3),
            bag = On(0.14, 1.48, 0.1).Around(0.2);
        // Classmate looks the name up with First, so a name that matches no pupil or admirer
        // throws. Looks.Singed here only sets what the real Odo keeps after the film; the Gets cue
        // at 3 puts the same look on his double. The yaw of 180 turns him towards the device at
        // the origin.
        SceneObject odo = Classmate("Odo", On(0.1, 0, 1.7, 180), Looks.Singed),
            tilda = Classmate("Tilda", On(0.85, 0, 1.2, 215)),
            pim = Classmate("Pim", On(1.3, 0, 1.9, 215)),
            popcorn = Prop(Looks.Popcorn, (-0.08, 0.84, 0.42)).Hidden(),
            door = Prop(Machines.MicrowaveDoor, (0, 0.76, 0.3)).Hidden();
        // The bone of a head serves both as a target for hands and as a subject for the camera.
        // Tilda and Pim reach for hisHead with mirrored offsets, 0.2 and -0.2 in x, because she
        // stands on the positive side of Odo and Pim on the negative side.
        Role hisHead = BoneOf(odo, Bone.Head),
            herHead = BoneOf(tilda, Bone.Head);
        // The walk starts at 1 and takes 0.8, so the hands reach for the oven at 1.8, when he has
        // arrived. At 3 both hands let go in 0 seconds, or they would still be held to the oven
        // while he flies. Odo's flight of 1.2 ends at 4.2 with the landing clip from IsTossed, so
        // his dizzy pose waits until 4.3; any earlier and the landing would replace it. Tilda and
        // Pim are down by 4.1 and 4.3, well before they are placed beside him at 5.5.
        return Film(
                7.4,
                At(0, Insert(oven, bag).From(-30, above: 10).Room(1.2), AllPlay("kid_stare", odo, tilda, pim)),
                At(1, Wide(oven).From(100), Walks((0.1, 0, 0.72), 0.8, "kid_stroll")),
                At(
                    1.8,
                    Plays("kid_curious2"),
                    Reaches(Bone.LeftHand, On(0.34, 0.85, 0.34)),
                    Reaches(Bone.RightHand, On(-0.14, 0.85, 0.34))
                ),
                At(2.1, Medium(oven, bag).From(95)),
                At(2.5, Plays("kid_curious2+face:m_shock"), AllPlay("child_caught", tilda, pim)),
                At(
                    3,
                    Wide(oven, On(0.1, 1.5, 2.3).Around(0.4)).From(100),
                    Shake(5),
                    Flash(seconds: 0.12),
                    LetsGo(Bone.LeftHand, 0),
                    LetsGo(Bone.RightHand, 0)
                ),
                At(3, Flies(door, (-0.9, 0.05, 1.3), 1, arc: 1.3, spin: 450), Gets(odo, Looks.Singed), Show(popcorn)),
                At(3, Burst(Trace.Crumbs, (0, 1.3, 0.7), 2.4, "FFF3C4"), IsTossed(odo, On(0.1, 0, 1.9, 0), 1.2, arc: 0.5)),
                At(3, IsTossed(tilda, On(1, 0, 1.5, -30), 1.1, arc: 0.3), IsTossed(pim, On(1.75, 0, 1.85, -50), 1.3)),
                At(
                    4.3,
                    Medium().From(-8).Room(0.9),
                    Dusted("57505E", 0.5, Stained.Face),
                    Plays("kid_sat+face:m_dizzy"),
                    Wears(Trace.Smoke)
                ),
                // The last of the popcorn comes down late.
                At(4.9, Gets(odo, Looks.PopcornInHair), Burst(Trace.Crumbs, (0.1, 1.4, 1.8), 0.7, "FFF3C4"), Hear("poof"), Shake(2)),
                At(5.5, Stands(On(0.68, 0, 1.72, -40)).By(tilda), Stands(On(-0.5, 0, 1.72, 40)).By(pim)),
                At(
                    5.5,
                    AllPlay("stand+face:m_happy", tilda, pim),
                    Medium(herHead, BoneOf(pim, Bone.Head)).From(0, above: 22).Room(0.88),
                    Hear("eat")
                ),
                At(
                    5.5,
                    Reaches(Bone.LeftHand, hisHead, 0.2, (0.2, 0.34, 0)).By(tilda),
                    Reaches(Bone.RightHand, hisHead, 0.2, (-0.2, 0.34, 0)).By(pim)
                ),
                At(5.9, Takes(tilda, Bone.LeftHand), Takes(pim, Bone.RightHand)),
                At(6, Plays("kid_sat+face:m_stern")),
                // Odo eats some of the popcorn too. It's in his hair, after all.
                At(6.7, Takes(odo, Bone.RightHand), Plays("kid_sat+rightarm:chew+face:say_a"), Hear("microwave_beep")),
                At(6.95, Plays("kid_sat+rightarm:chew+face:m_bliss"))
            )
            .Starring(odo);

        // One handful: the hand first gives up its reach so that the arm is free for the eating
        // clip. The By calls are needed because the kid is usually not the hero, and without them
        // Odo would do the eating. Bone.LeftHand picks the left-handed clip and any other bone
        // gets "hit_eats". A new popcorn prop is made per call, so several children can hold some
        // at once.
        static Cue Takes(SceneObject kid, Bone hand) =>
            At(
                0,
                LetsGo(hand).By(kid),
                Hangs(Prop(Looks.PopcornInHand).Hidden(), BoneOf(kid, hand), (0, 0, 0.07)),
                Plays(hand == Bone.LeftHand ? "hit_eats_left" : "hit_eats").By(kid),
                Hear("eat")
            );
    }

    /// <summary>A classmate reaches into the machine for his can, gets pulled in, and ends up for sale himself.
    /// Suvi would rather have the can.</summary>
    [Template("School/Films/VendingMachine")]
    static SceneObject VendingMachine()
    {
        // Camera target for the opening shot, high on the front of the machine. It doesn't move
        // anything.
        var machine = On(0, 1.55, 0.7).Around(0.3);
        // A small target that shares two shots with Suvi's head, at 3 and at 4.2. Pim is in the
        // window by then, and the shots frame this fixed circle instead of his head, so his
        // wobbling and squashing don't disturb the picture.
        var sign = On(0, 1.76, 0.85).Around(0.13);
        // The slot is where Pim's right hand goes at 1.3, nearly half a metre in front of where he
        // stands at z 0.95. The can waits at the other spot, and its fall at 5.1 repeats the same
        // x and z as plain numbers, going from y 0.3 to 0.22. Whoever moves this spot must change
        // those numbers too, or the can will fall at a slant.
        Spot slot = On(0.1, 0.4, 0.5),
            below = On(0.12, 0.3, 0.95);
        // Two cans are needed because Suvi still holds the first when Pim drinks from the second.
        // His has no spot of its own, as it goes straight into his hand at 6.5, while hers is seen
        // dropping first. Neither child is given a look to keep after the film.
        SceneObject pim = Classmate("Pim", On(-0.35, 0, 0.75, 180)),
            suvi = Classmate("Suvi", On(0.95, 0, 1.3, 215)),
            window = Prop(Looks.ShopWindow).Hidden(),
            can = Prop(Looks.Soda, below, 1.1).Hidden(),
            his = Prop(Looks.Soda, size: 1.1).Hidden();
        // Pim is pulled in by two slides: out to z 1.3 from 2.3 to 2.4, then back to z 0.75 from
        // 2.45 to 2.7, while he is squeezed to half his width and depth. At 3 the pane appears and
        // he is put behind it in the same instant as the camera changes, so the jump isn't seen.
        // Grows with 0 seconds sets his size at once; the depth of 0.6 keeps him flat behind the
        // glass, and the scale replaces the earlier squeeze instead of adding to it.
        return Film(
                7.6,
                At(
                    0,
                    Wide(machine).From(125),
                    Plays("kid_easy"),
                    Reaches(Bone.RightHand, On(-0.4, 0.94, 0.44)),
                    Plays("kid_stand").By(suvi)
                ),
                At(0.9, LetsGo(Bone.RightHand), Walks((0.1, 0, 0.95), 0.4, "kid_stroll")),
                At(
                    1.3,
                    Turns(180, 0.1),
                    Plays("kid_peek"),
                    Reaches(Bone.RightHand, slot),
                    Wide(On(0, 0.9, 0.75).Around(0.15)).From(118).Room(1.2)
                ),
                At(1.9, Plays("kid_peek+face:m_shock"), Wobbles(Actor, 0.1, 0.4, 6), Hear("plunger")),
                // The machine takes him instead of his money.
                At(
                    2.3,
                    LetsGo(Bone.RightHand, 0),
                    Plays("kid_flung+face:m_shock"),
                    Spins(Actor, 100, 0, 0, 0.15),
                    Slides((0.1, 0.45, 1.3), 0.1),
                    At(0.15, Slides((0.1, 0.4, 0.75), 0.25), Grows(Actor, new Vector3(0.5f, 1.1f, 0.5f), 0.2))
                ),
                At(2.5, Shake(5), Hear("whoosh_big"), Plays("child_caught").By(suvi)),
                At(
                    3,
                    Show(window),
                    Stands(On(0.12, 0.58, 0.58)),
                    Grows(Actor, new Vector3(0.94f, 0.94f, 0.6f), 0),
                    Plays("hit_pane"),
                    Bang("bonk", 4),
                    Stands(On(0.9, 0, 1.15, -130)).By(suvi),
                    Medium(BoneOf(suvi, Bone.Head), sign).From(-8, above: 4).Room(0.9)
                ),
                At(3.2, Wobbles(window, 0.04, 0.6, 5)),
                At(
                    4.2,
                    Plays("plot").By(suvi),
                    LooksAt(Actor).By(suvi),
                    Medium(BoneOf(suvi, Bone.Head), sign).From(-10, above: 4).Room(0.88)
                ),
                At(4.5, Plays("hit_pane+face:m_happy")),
                At(
                    5.1,
                    Plays("reach+face:m_happy").By(suvi),
                    LooksAway().By(suvi),
                    Show(can),
                    Falls(can, (0.12, 0.22, 0.95), 0.3),
                    Hear("desk_bell")
                ),
                At(
                    5.8,
                    Stands(On(0.84, 0, 1.2, -10)).By(suvi),
                    Hangs(can, BoneOf(suvi, Bone.RightHand), (0, 0, 0.06)),
                    Plays("kid_easy+rightarm:got+face:m_bliss").By(suvi),
                    Plays("hit_pane+face:m_sad"),
                    Hear("pick_up")
                ),
                // Inside the machine, he sits right at the source of the drinks.
                At(6.5, Stands(On(0.72, 0, 1.15, -10)).By(suvi), CloseUp(BoneOf(suvi, Bone.Head)).From(-6, above: -2).Room(0.95)),
                At(
                    6.5,
                    Hangs(his, Bone.RightHand, (0, 0, 0.06)),
                    Plays("hit_pane+rightarm:got+face:m_bliss"),
                    Hear("drink"),
                    LooksAtCamera().By(suvi)
                ),
                At(6.5, Plays("kid_easy+rightarm:got+face:m_shock").By(suvi)),
                At(
                    7.1,
                    Plays("kid_easy+rightarm:got+face:m_suspect").By(suvi),
                    Plays("hit_pane+rightarm:got+face:m_laugh"),
                    Says("kid_laugh")
                )
            )
            .Starring(pim);
    }

    /// <summary>Tilda pats her sandcastle, and it blows up.
    /// The sand comes down on three children, who make an even larger castle.</summary>
    [Template("School/Films/Sandpit")]
    static SceneObject Sandpit()
    {
        // Camera target for the shots up to the blast. The shot at 3 adds a second circle at a
        // height of 2.2, so that there is room above the castle for the children and the crown to
        // fly.
        var castle = On(0.1, 0.7, 0.5).Around(0.25);
        // The crown is the castle that flies off: it starts low and hidden, is shown at 3 and has
        // risen to 3.4 by 4.2, before LandsOnHisHead takes hold of it at 4.85. The wall stays
        // hidden until 6.5. All three children keep the sanded look after the film.
        SceneObject tilda = Classmate("Tilda", On(-0.72, 0, 0, 70), Looks.Sanded),
            basko = Classmate("Basko", On(1.05, 0, -0.1, -50), Looks.Sanded),
            rollo = Classmate("Rollo", On(0.45, 0, -0.95, -15), Looks.Sanded),
            crown = Prop(Machines.Castle, (0, 0.3, 0.3), 0.42).Hidden(),
            wall = Prop(Looks.SandWall, (0, 0, 0.85)).Hidden();
        // The three burial places. The same spot goes to the flight, the heap and, for the boys,
        // the rise, which is what keeps body and sand together. Rollo starts on the right at x
        // 0.45 but dives into the left one, so the two boys are not simply sent to the nearest
        // place.
        Spot hers = On(0, 0, 0.6),
            left = On(-0.85, 0, -0.25),
            right = On(0.85, 0, -0.25);
        // The throw and both dives begin at 3 and last 1.3, ending at 4.3. The heaps pop up at
        // 4.2, just before that, so that the sand is there when the bodies arrive. Tilda's buried
        // pose comes at 4.35, since IsTossed plays its landing clip at 4.3 and would otherwise
        // replace it. The crown takes 0.56 to settle, so it hits her head at 5.41. At 6.5 the boys
        // move in beside her, and the large wall pops up in front of them at z 0.85.
        return Film(
                7.8,
                At(
                    0,
                    Insert(castle).From(10, above: 15).Room(2.2),
                    Plays("kid_peek"),
                    AllPlay("child_cheer", basko, rollo),
                    Reaches(Bone.RightHand, On(-0.38, 0.36, 0.28))
                ),
                At(1, Wide(castle, BoneOf(basko, Bone.Head), BoneOf(rollo, Bone.Head)).From(-55)),
                At(2, Wide(castle).From(-45), Plays("kid_peek+face:m_shock"), AllPlay("child_caught", basko, rollo)),
                At(
                    3,
                    Wide(castle, On(0, 2.2, 0).Around(0.4)).From(-65).Room(0.86),
                    Shake(5),
                    Flash(seconds: 0.12),
                    LetsGo(Bone.RightHand, 0)
                ),
                At(3, IsTossed(tilda, hers, 1.3, arc: 1.5), Dives(basko, right), Dives(rollo, left)),
                At(3, Show(crown), Slides((0, 3.4, 0.4), 1.2).By(crown).Eased(Ease.OutQuad), Spins(crown, 0, 200, 0, 1.2)),
                At(4.2, Buries(hers), Buries(left), Buries(right)),
                // Tilda is buried up to her arms.
                At(4.35, Stands(hers.Up(-0.12)), Plays("caked+face:m_dizzy")),
                At(4.4, Wide(left.Up(0.85).Around(0.25), right.Up(0.85).Around(0.25)).From(0, above: 8)),
                At(4.85, LandsOnHisHead(crown, "bonk", above: 0.25)),
                At(5, Medium(On(0, 1.15, 0.6).Around(0.2)).From(8).Room(1.1)),
                At(5.3, Plays("caked+face:m_happy"), Says("kid_laugh")),
                // Each head that was buried in the sand now wears a tower.
                At(5.8, Rises(basko, right), Rises(rollo, left)),
                At(5.8, Medium(BoneOf(basko, Bone.Head), BoneOf(rollo, Bone.Head)).From(0, above: 6)),
                At(6.5, Stands(On(0.52, -0.1, 0.4, -6)).By(basko), Stands(On(-0.52, -0.1, 0.4, 6)).By(rollo)),
                At(6.5, Pops(wall), Hear("poof"), AllPlay("caked+face:m_shock", basko, rollo)),
                At(6.5, Medium(BoneOf(basko, Bone.Head), BoneOf(rollo, Bone.Head), On(0, 0.5, 0.85).Around(0.15)).From(0, above: 4)),
                At(7.1, Plays("stand+arms:cheer+face:m_laugh"), AllPlay("stand+arms:cheer+face:m_happy", basko, rollo), LooksAtCamera())
            )
            .Starring(tilda);

        // The half turn about z puts him upside down, so his feet end up at the top. That is why
        // the slide aims 0.95 above the spot: the body hangs down from there, with its head in the
        // sand. The turn takes 1.2 and the flight 1.3, so he is fully over before he goes in. By
        // covers the whole cue, which makes Actor mean this child and not Tilda.
        static Cue Dives(SceneObject kid, Spot into) =>
            At(0, Plays("school_kick"), Slides(into.Up(0.95), 1.3, arc: 1.5), Spins(Actor, 0, 0, 180, 1.2)).By(kid);

        // Sinks him 0.12 into the ground with the "caked" clip, the same depth and clip as Tilda
        // at 4.35, so the three sit alike. It must get the spot he dived into, or he would come up
        // beside his heap. The tower is made anew per call and hangs 0.27 above the head bone.
        static Cue Rises(SceneObject kid, Spot at) =>
            At(
                0,
                Stands(at.Up(-0.12)).By(kid),
                Plays("caked+face:m_dizzy").By(kid),
                Hangs(Prop(Looks.SandTower).Hidden(), BoneOf(kid, Bone.Head), (0, 0.27, 0)),
                Burst(Trace.Crumbs, at.Up(0.9), 1, Machines.WetSand),
                Hear("plunger")
            );

        // Makes its own heap per call and keeps no reference to it, so no later cue can hide one:
        // the heaps stay until the film ends.
        static Cue Buries(Spot at) => At(0, Pops(Prop(Looks.SandHeap, at).Hidden()), Burst(Trace.Crumbs, at.Up(0.3), 1, Machines.WetSand));
    }

    /// <summary>Rollo comes down the slide like a bowling ball, and the others are the pins.
    /// The last pin is left standing, until a soap bubble touches it.</summary>
    [Template("School/Films/SoapSlide")]
    static SceneObject SoapSlide()
    {
        // Rollo goes from top to foot in one second, easing in so that he gathers speed, and drops
        // 1.45 on the way. The end spot is used for his landing and again for the foam, and its
        // yaw of -80 is the way he faces when he sits.
        Spot top = On(0, 1.5, -2.3),
            foot = On(0, 0.05, 0.9),
            end = On(0.1, 0, 2, -80);
        // The three pins stand in a staggered row at z 2, 2.5 and 3.05 and look back at the slide.
        // Odo is last, which is why he is the one left standing. The bubble waits hidden, drifts
        // from 4.4 to 5.5 until it is level with him, and bursts at 5.6. All four get the lathered
        // look twice: here for after the film, and through Lathers during it.
        SceneObject rollo = Classmate("Rollo", top, Looks.Lathered),
            basko = Classmate("Basko", On(0.2, 0, 2, 200), Looks.Lathered),
            tilda = Classmate("Tilda", On(-0.2, 0, 2.5, 190), Looks.Lathered),
            odo = Classmate("Odo", On(0.05, 0, 3.05, 190), Looks.Lathered),
            bubble = Prop(Looks.SoapBubble, On(-0.3, 1.5, 2.2, -90)).Hidden();
        // Odo is the farthest pin, so a shot that holds both his head and the foot of the slide
        // holds the whole row.
        var hisHead = BoneOf(odo, Bone.Head);
        // Rollo reaches the foot at 2 and the pins 0.2 later, which sets the crash at 2.2. The
        // flights last 1, 1.1 and 1.2, so the foam follows at 3.2, 3.3 and 3.4, one splash per
        // landing. Odo's flight of 0.35 from 5.6 matches his foam at 5.95 in the same way. His
        // sways turn him by 16, -30, 26, -20, 14 and -6 degrees, which leaves him leaning at 16,
        // -14, 12, -8, 6 and 0. A changed angle must keep that sum at 0, or he won't end upright.
        return Film(
                7,
                At(0, Wide(On(0, 1.3, -0.8).Around(0.3)).From(-40), Plays("kid_slide"), AllPlay("child_cheer", basko, tilda, odo)),
                At(
                    1,
                    Wide(foot.Up(0.5).Around(0.3), hisHead).From(-75, above: 4),
                    Slides(foot, 1).Eased(Ease.InCubic),
                    Wears(Trace.Bubbles, 1.5),
                    AllPlay("child_caught", basko, tilda),
                    Plays("hit_holds_still").By(odo)
                ),
                At(1.7, Plays("kid_whee+face:m_shock")),
                At(2, Slides((0, 0.3, 1.7), 0.2)),
                At(2.2, Shake(5), Hear("crash_dishes"), Burst(Trace.Pow, (0, 0.8, 2), 1.5)),
                At(2.2, Wide(On(0.1, 1.7, 2.1).Around(0.4), On(0.1, 0.8, 3.9).Around(0.4)).From(-80, above: 4)),
                At(
                    2.2,
                    IsTossed(rollo, end, 1, arc: 0.4),
                    IsTossed(basko, On(0.5, 0, 2.56, -90), 1.1, arc: 1),
                    IsTossed(tilda, On(0.1, 0, 3.9, -100), 1.2, arc: 1.3)
                ),
                At(2.2, Sways(0.1, 16), Sways(0.3, -30), Sways(0.55, 26), Sways(0.8, -20), Sways(1.05, 14), Sways(1.3, -6)),
                At(3.2, Lathers(rollo, end), At(0.1, Lathers(basko, On(0.5, 0, 2.56))), At(0.2, Lathers(tilda, On(0.1, 0, 3.9)))),
                At(
                    3.6,
                    Turns(-90, 0.2).By(odo),
                    Plays("hit_phew").By(odo),
                    Medium(On(0.05, 1.2, 3.05).Around(0.28), BoneOf(tilda, Bone.Head)).From(-10, above: 3).Room(0.95)
                ),
                At(4.3, Plays("child_laugh").By(odo), Says("kid_laugh").By(odo)),
                At(4.4, Show(bubble), Moves(bubble, (-0.3, 0.94, 3.05), 1.1).Eased(Ease.InOutSine)),
                At(5.1, Plays("stand+face:m_shock").By(odo)),
                At(
                    5.6,
                    Hide(bubble),
                    Hear("balloon_pop"),
                    Burst(Trace.Splash, (-0.2, 1.1, 3.05), 0.6, Color.White),
                    IsTossed(odo, On(0, 0, 3.05, -90), 0.35, arc: 0.2)
                ),
                At(5.95, Lathers(odo, On(0, 0, 3.05)), Shake(3), AllPlay("kid_sat+arms:cheer+face:m_laugh", rollo, basko, tilda)),
                // The foam suits Odo, too.
                At(6.55, Plays("kid_sat+arms:cheer+face:m_laugh").By(odo), LooksAtCamera().By(odo), Says("kid_laugh").By(odo))
            )
            .Starring(rollo);

        // Odo sways like the last bowling pin.
        Cue Sways(double after, double degrees) => At(after, Spins(odo, 0, 0, degrees, 0.2).Eased(Ease.InOutSine));

        // The splash appears at the given spot, not wherever the child happens to be, so callers
        // must pass the place where IsTossed lets him land. Only the position matters here, so the
        // yaw can be left out.
        static Cue Lathers(SceneObject kid, Spot at) =>
            At(0, Gets(kid, Looks.Lathered), Splashed("F4FBFF", 0.4, Stained.Clothes).By(kid), Burst(Trace.Splash, at, 0.8, Color.White));
    }

    /// <summary>The rider is glued on, and can't get off even when the horse bucks.
    /// The classmate who laughs loudest gives the horse a pat, and can't get away either.</summary>
    [Template("School/Films/RockingHorse")]
    static SceneObject RockingHorse()
    {
        // The horse sits inside a group so that one movement can carry everything stuck to it. Pim
        // joins the group at 1.2 and Odo at 7.32; from then on they rock and tumble along without
        // cues of their own. The pot stands outside it and stays on the ground until it is hidden
        // at 4.9.
        SceneObject horse = Prop(HouseParts.Toys.Horse.Mesh).With(Prop(Machines.Glue)),
            pot = Prop(Looks.Known(ItemName.GLUE), On(0.3, 0, -0.9, 50), 2),
            pim = Classmate("Pim", On(-0.3, 0, -1)),
            odo = Classmate("Odo", On(-1.6, 0, -0.8, 65)),
            both = Group("Horse and rider", default, horse);
        // A place on the horse, measured from the group and not from the ground. The tumble leaves
        // the group at z 0.15, so when Odo reaches for this spot at 4.9 it really lies at z -0.05.
        var rump = On(0.07, 0.515, -0.2, -22);
        // Each palm is a child of its strings, 0.31 behind their start, and marks where the hand
        // holds on. Stretching the strings along z moves it as well: at a scale of 0.1 it is 0.031
        // away, at 1.32 about 0.41. Odo's hand reaches for the palm and so follows the glue
        // without further cues. The second set is turned and tipped for the pose he has once he
        // sits on the horse.
        SceneObject palm = Group("Palm", (0, 0, -0.31)),
            lastPalm = Group("Palm", (0, 0, -0.31)),
            strings = Prop(Looks.GlueStrings, rump).With(palm).Hidden(),
            last = Prop(Looks.GlueStrings, rump.Facing(-62)).Tipped(44).With(lastPalm).Hidden();
        // The strings must belong to the group, since their spot is given in its coordinates and
        // they have to rock along with the horse.
        both.With(strings, last);
        // The order counts: AllPlay speeds the clip up by 0.11 per place, so Tilda plays at 1, Odo
        // at 1.11 and Suvi at 1.22, and they don't move in step. Odo also keeps a variable of his
        // own because the later cues single him out.
        SceneObject[] others = [Classmate("Tilda", On(-2, 0, 0.4, 100)), odo, Classmate("Suvi", On(-1, 0, -2.1, 40))];
        // The bucking swings wider each time and is back at 0 degrees by 3.5, so the somersault at
        // 3.55 starts level. It is one full turn in 1.1 seconds, which brings the horse down
        // upright at 4.65, together with the thud and the dust. The glue stretches from 5.9 to
        // 6.7, exactly as long as Odo steps back, so hand and strings stay together. It snaps at
        // 7.1, his hop ends at 7.3, and only then does Sticks tie him to the group at 7.32.
        return Film(
                7.8,
                At(0, Wide(horse, pot).From(45, above: 14), Plays("kid_easy"), AllPlay("kid_stand", others), Show(both)),
                At(0.8, Plays("kid_astride2"), Slides((0, 0, 0), 0.4, arc: 0.25)),
                At(
                    1.2,
                    Hear("splat"),
                    Sticks(Actor, both),
                    Burst(Trace.Crumbs, (0, 0.6, 0), 0.6, Color.White),
                    Plays("kid_astride+face:m_shock"),
                    LooksAtCamera(),
                    Wide(horse).From(45)
                ),
                At(1.9, Hear("rocking_horse"), Moves(both, (0, 0.16, 0), 0.6), Plays("kid_stuck"), AllPlay("child_laugh", others)),
                At(
                    1.9,
                    Acts(
                        both,
                        "0 . turn 0 0 0 | .2 . turn 14 0 0 | .45 . turn -18 0 0 | .7 . turn 22 0 0 | .95 . turn -26 0 0 | 1.2 . turn 30 0 0 | 1.45 . turn -34 0 0 | 1.6 . turn 0 0 0"
                    )
                ),
                At(3.55, Insert(On(0, 1.9, 0.1).Around(0.5), On(0, 0.5, 0).Around(0.4)).From(50, above: 5), Shake(), LooksAway()),
                At(3.55, Slides((0, 0, 0.15), 1.1, arc: 1.5).By(both), Spins(both, -360, 0, 0, 1.1).Eased(Ease.Linear)),
                At(
                    4.65,
                    Bang("thud_body"),
                    Burst(Trace.Dust, (0, 0, 0.15)),
                    Plays("kid_astride+face:m_dizzy"),
                    LooksAtCamera(),
                    Wobbles(both)
                ),
                At(
                    4.9,
                    Hide(pot),
                    Stands(On(0.25, 0, -0.38, 5)).By(odo),
                    Plays("stand+face:m_laugh").By(odo),
                    Reaches(Bone.RightHand, both, 0.2, rump).By(odo),
                    LooksAtCamera().By(odo),
                    Medium(BoneOf(odo, Bone.Head), On(0, 0.72, 0.42).Around(0.26)).From(48, above: 4).Room(0.88)
                ),
                At(5.1, Hear("slap")),
                // The glue stretches, up to a point.
                At(
                    5.9,
                    Hear("glue"),
                    Grows(strings, new Vector3(1, 1, 0.1f), 0),
                    Grows(strings, new Vector3(1, 1, 1.32f), 0.8),
                    Reaches(Bone.RightHand, palm, 0.1).By(odo),
                    Moves(odo, (0.31, 0, -0.75), 0.8),
                    Plays("hit_pull+face:m_shock").By(odo)
                ),
                At(6.4, Plays("kid_astride+face:m_laugh"), Says("kid_laugh")),
                At(
                    7.1,
                    Hide(strings),
                    LetsGo(Bone.RightHand, 0).By(odo),
                    Plays("kid_astride+face:m_shock").By(odo),
                    Slides((0.04, 0.1, -0.3), 0.2, arc: 0.25).By(odo),
                    Turns(0, 0.2).By(odo),
                    Hear("boing")
                ),
                At(7.32, Sticks(odo, both), Bang("splat", 3), Plays("hit_glued").By(odo), Plays("hit_glued2"), Hear("rocking_horse")),
                At(7.32, Grows(last, new Vector3(1, 1, 1.5f), 0), Reaches(Bone.RightHand, lastPalm, 0).By(odo)),
                At(7.32, CloseUp(BoneOf(odo, Bone.Head), On(0, 0.78, 0.36).Around(0.18)).From(48, above: 4).Room(0.9)),
                At(7.32, Acts(both, "0 . turn 0 0 0 | .3 . turn -14 0 0 | .6 . turn 10 0 0"), LooksAtCamera(), LooksAtCamera().By(odo))
            )
            .Starring(pim);
    }

    /// <summary>Suvi looks down the barrel to see what is ticking, and comes out with new hair.
    /// The others all want some, too, but the greediest only gets the smoke.</summary>
    [Template("School/Films/ConfettiLauncher")]
    static SceneObject ConfettiLauncher()
    {
        // Camera target from the ground up to 1.1. The shot at 2.6 adds a circle out at z 2.3, so
        // that Suvi stays in view as she is thrown back.
        var cannon = On(0, 0.55, 0).Around(0.55);
        // The looks to keep match what the film hands out: wigs for Suvi and Basko, soot for Odo.
        // The blast at 2.6 has no confetti prop of its own here; this one belongs to the second
        // bang at 5.4, which would otherwise have nothing to fire.
        SceneObject suvi = Classmate("Suvi", On(0, 0, 1.7, 180), Looks.PartyWig),
            odo = Classmate("Odo", On(1, 0, 0.9, 215), Looks.Singed),
            basko = Classmate("Basko", On(1.3, 0, 1.6, 215), Looks.PartyWig),
            second = School.Effects.Confetti(Group("Second charge", On(0, 0.9, 0.5)), default, size: 0.8f);
        // Suvi lands here, and the last group is measured from it: Odo takes the middle at (-0.5,
        // 0, 2.1), with Suvi at x 0.2 and Basko at x -1.2, both slightly behind him. Moving this
        // spot moves the whole group.
        Spot hers = On(-0.5, 0, 2);
        // Suvi's flight of 0.8 ends at 3.4, so her seated pose at 3.5 comes after the landing
        // clip. The boys never fly: the second bang is at 5.4, and at 5.8 new places, wig, soot
        // and smoke all arrive together with a change of shot, which hides the jump. Soot, smoke
        // and clips for the boys must name them, because a cue without a body goes to Suvi.
        return Film(
                7.4,
                At(0, Wide(cannon).From(80), Walks((0, 0, 0.92), 0.9, "kid_stroll"), AllPlay("kid_stare", odo, basko)),
                At(
                    0.9,
                    Plays("kid_curious2"),
                    Reaches(Bone.LeftHand, On(0.24, 0.82, 0.48)),
                    Reaches(Bone.RightHand, On(-0.24, 0.82, 0.48))
                ),
                At(1.4, Medium(On(0, 0.85, 0.3).Around(0.3)).From(85).Room(1.3)),
                At(2.1, Plays("kid_curious2+face:m_shock")),
                At(
                    2.6,
                    Wide(cannon, On(0, 1.4, 2.3).Around(0.4)).From(90),
                    Shake(5),
                    Flash(seconds: 0.12),
                    LetsGo(Bone.LeftHand, 0),
                    LetsGo(Bone.RightHand, 0)
                ),
                At(2.6, Gets(Looks.PartyWig), IsTossed(suvi, hers, 0.8, arc: 0.5)),
                At(2.6, AllPlay("child_caught", odo, basko)),
                At(3.5, Stands(hers), Plays("kid_sat+face:m_dizzy"), CloseUp().From(-12).Room(1.1)),
                At(4.1, Stands(hers), Plays("vain"), Says("kid_laugh"), Hear("star")),
                // The others come to look into the cannon.
                At(
                    4.7,
                    Stands(On(0.08, 0, 0.84, 180)).By(odo),
                    Stands(On(0.3, 0, 1.5, 200)).By(basko),
                    Plays("kid_nosy").By(odo),
                    Plays("kid_ready").By(basko),
                    Wide(cannon).From(70)
                ),
                At(5.4, Show(second), Bang("balloon_pop", 5)),
                At(
                    5.8,
                    Stands(hers.Shifted(0.7, 0, -0.15)),
                    Stands(hers.Shifted(0, 0, 0.1)).By(odo),
                    Stands(hers.Shifted(-0.7, 0, -0.15)).By(basko),
                    Gets(odo, Looks.Singed),
                    Gets(basko, Looks.PartyWig),
                    Dusted("57505E", 0.45, Stained.Face).By(odo),
                    Wears(Trace.Smoke, body: odo),
                    Plays("vain"),
                    Plays("charred").By(odo),
                    Plays("vain").By(basko),
                    Medium(BoneOf(odo, Bone.Head), BoneOf(basko, Bone.Head)).From(2, above: 2).Room(0.95),
                    Hear("star")
                ),
                At(
                    6.6,
                    Plays("child_laugh"),
                    Plays("child_laugh").By(basko),
                    Plays("hit_sulks").By(odo),
                    LooksAtCamera().By(odo),
                    Says("kid_laugh")
                )
            )
            .Starring(suvi);
    }
}
