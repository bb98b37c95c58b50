/*
 * Holds one short film for the end of each level, as a Reel that CatLevels lights and builds. A
 * film first sets up its props and spots, many of them hidden, and then lists cues by their time
 * in seconds. A cue acts on the teacher unless By names someone else. Breaking is done by
 * swapping: the whole thing is hidden and its pieces are shown in the same cue, and hands that
 * held it are given something new to hold. Many times are sums of an earlier start and its
 * duration, so moving one cue often means moving others.
 */
using Content.Gags;
using static Content.Gags.GagWords;

namespace Content.CatMode;

/// <summary>The films shown when the cat wins a level. The teacher stands at the origin.</summary>
static class Finales
{
    /// <summary>The two halves of her plate still fit together, until the cat touches them.</summary>
    public static Reel Plate()
    {
        // The middle of the plate. The halves, the shards, the sparks and the cat's claw are all
        // measured from here, so the whole business can be moved by changing this one spot.
        Spot held = (-0.03, 1.3, 0.44);
        // One mesh serves for both halves, with the right one turned by 180 degrees. They start
        // 0.16 to either side and end at 0.01, which leaves a hair's breadth between them. The
        // shards wait at the same height for the moment of the break.
        SceneObject left = Prop(CatLooks.HalfPlate, held.Aside(-0.16), 1.25),
            right = Prop(CatLooks.HalfPlate, held.Aside(0.16), 1.25).Tipped(0, 180),
            leftBit = Prop(CatLooks.PlateShard, held.Shifted(-0.13, 0.06, 0), 1.6).Tipped(0, 118).Hidden(),
            rightBit = Prop(CatLooks.PlateShard, held.Shifted(0.13, 0.06, 0), 1.6).Tipped(0, 222).Hidden(),
            cat = CatFilms.Hero();
        Role catsHead = BoneOf(cat, Bone.Head);
        // High enough that the cat's head comes into the same close-up as the plate.
        Spot sits = On(0.56, 0.9, 0.2, -14);
        // The halves move from 0.6 for 0.5 seconds, so they meet at 1.1, when the clink and the
        // sparks come. The claw sets out at 1.7 and arrives at 2, with the second clink. At 2.85
        // the halves give way to the shards, and both of her hands must be told to reach for them
        // in that same cue, since what they held is gone. The last cue at 4 leaves one second to
        // enjoy the cat's face.
        return Film(
                5,
                At(
                    0,
                    Stands(sits).By(cat),
                    Show(cat),
                    Plays("b_sit+face:m_sly").By(cat),
                    LooksAt(left).By(cat),
                    CloseUp(left, right, catsHead).From(4, above: 4).Room(0.84),
                    Plays("whisk_halves"),
                    Reaches(Bone.LeftHand, left, 0, (-0.17, 0, -0.03)),
                    Reaches(Bone.RightHand, right, 0, (-0.17, 0, -0.03)),
                    Hear("vorla_sob")
                ),
                At(0.6, Moves(left, held.Aside(-0.01), 0.5), Moves(right, held.Aside(0.01), 0.5)),
                At(
                    1.1,
                    Hear("glass_clink"),
                    Plays("whisk_halves+face:m_bliss"),
                    Burst(Trace.Sparks, held.Shifted(0, 0.1, 0.1), 0.7),
                    Hear("star")
                ),
                // The cat touches the plate with one claw.
                At(1.7, Plays("whisk_bat").By(cat), Reaches(Bone.LeftHand, held.Shifted(0.17, 0.1, 0.06), 0.3).By(cat)),
                At(2, Hear("glass_clink"), Plays("whisk_halves+face:m_shock")),
                At(
                    2.85,
                    Hide(left, right),
                    Show(leftBit, rightBit),
                    Reaches(Bone.LeftHand, leftBit, 0, (0.03, 0.045, -0.02)),
                    Reaches(Bone.RightHand, rightBit, 0, (-0.03, 0.045, -0.02)),
                    Hear("plate_break"),
                    Shake(4),
                    Shatters(held.Ahead(0.06), CatLooks.PlateShard, falls: 0.7)
                ),
                At(3.1, LetsGo(Bone.LeftHand).By(cat), Plays("b_sit+face:m_shock").By(cat)),
                At(3.7, Plays("whisk_halves+face:whisk_unamused"), LooksAtCamera()),
                // The cat acts as if the plate had always been like that.
                At(4, Plays("whisk_pleased").By(cat), LooksAway().By(cat), Hear("cat_meow"))
            )
            .In(CatFilms.Hall);
    }

    /// <summary>After the fight she needs a cup of tea, but her last mug breaks. The cat lends her its bowl.</summary>
    public static Reel Mug()
    {
        // The first spot is for drinking from the mug, the second for the bowl, which is held a
        // little lower and further from her face.
        Spot lips = (0.02, 1.4, 0.28),
            held = (0, 1.33, 0.43);
        // Mug and handle share one spot, so that at 0.7 the handle appears just where the mug was
        // and her hand hardly moves. The cup has no spot, because it is hung on the cat's head and
        // takes its place from there.
        SceneObject cat = CatFilms.Hero(),
            mug = Prop(CatLooks.Mug, lips, 1.3),
            handle = Prop(CatLooks.MugHandle, lips, 1.5).Hidden(),
            cup = Prop(CatLooks.Mug).Hidden(),
            bowl = Prop(CatLooks.CatsBowl, held, 0.95).Hidden();
        var catsHead = BoneOf(cat, Bone.Head);
        // Her right hand goes from mug to handle to bowl, and each change comes in the cue that
        // hides the old thing. The cat and its cup come in at 1.7 with a growing time of 0, so
        // they have their size at once and nobody sees them swell. From then on the close-ups
        // frame the cup as well as what she holds.
        return Film(
            5.2,
            At(
                0,
                CloseUp(mug).From(12).Room(1.05),
                Plays("whisk_holds+face:m_bliss"),
                Reaches(Bone.RightHand, mug, 0, (0.16, 0.1, -0.02)),
                Hear("vorla_hum_2")
            ),
            At(
                0.7,
                Hide(mug),
                Show(handle),
                Reaches(Bone.RightHand, handle, 0, (0.17, 0.1, -0.02)),
                Hear("mug_break"),
                Shake(5),
                Burst(Trace.Splash, lips.Up(-0.1), 0.3, "B98548"),
                Shatters(lips, CatLooks.MugShard, falls: 0.6),
                Plays("whisk_holds+face:m_shock")
            ),
            At(1.1, Moves(handle, (0.2, 1.32, 0.36), 0.3), LooksAt(handle)),
            At(
                1.7,
                Stands(On(-0.58, 0.94, 0.24, 14)).By(cat),
                Grows(cat, 2, 0),
                Show(cat),
                Plays("whisk_sips").By(cat),
                Hear("boing_small", 0.6),
                Hangs(cup, catsHead, On(0, -0.17, 0.2, 200)),
                Grows(cup, 0.52, 0),
                Reaches(Bone.LeftHand, cup, 0, (0.1, 0.08, 0)).By(cat),
                Reaches(Bone.RightHand, cup, 0, (-0.1, 0.08, 0)).By(cat),
                CloseUp(handle, catsHead, cup).From(4).Room(0.68)
            ),
            At(2.2, LooksAt(catsHead), Plays("whisk_holds+face:m_furious"), Hear("drink")),
            // She drinks from the cat's bowl.
            At(
                3.1,
                Hide(handle),
                LetsGo(Bone.RightHand, 0),
                Stands(held).By(bowl),
                Plays("whisk_laps"),
                LooksAway(),
                Reaches(Bone.RightHand, bowl, 0, (0.15, -0.03, 0)),
                Reaches(Bone.LeftHand, bowl, 0, (-0.15, -0.03, 0)),
                CloseUp(bowl, catsHead, cup).From(4).Room(0.68),
                Hear("drink")
            ),
            At(
                4.2,
                Plays("whisk_lapped"),
                LooksAtCamera(),
                LooksAtCamera().By(cat),
                Plays("whisk_sips+face:m_happy").By(cat),
                Hear("glass_clink")
            )
        );
    }

    /// <summary>After her balloons, the cat bursts her bubble of chewing gum too, and ends up with her party hat and the gum.</summary>
    public static Reel Birthday()
    {
        // How far she and the cat are turned towards the camera, in degrees.
        const double Turned = 24;
        // Both turn by the same 24 degrees: she by Turns(Turned, 0), and the cat by facing 156
        // instead of 180. At 3.2 she turns back to 0 and the cat moves to her side, so this spot
        // holds only for the first half.
        Spot opposite = On(0.06, 0.9, 1.2, 180 - Turned);
        var hat = Prop(CatLooks.PartyHat);
        // One bubble plays twice. It hangs from her head until it pops at 2.3, and from the cat's
        // at 3.2.
        var balloon = Group("Bubble", default, Prop(CatLooks.Bubble));
        // The pin hangs from the cat's left hand and so follows its reach without a cue of its
        // own. It is put away at 3.2, when that hand has already let go.
        SceneObject cat = CatFilms.Hero(),
            pin = Prop(CatLooks.Pin).Hidden();
        var catsHead = BoneOf(cat, Bone.Head);
        // A point near the front of the bubble. The paw aims 0.2 ahead of it, and the burst comes
        // 0.2 behind it, inside the gum.
        Spot skin = (0.26, 1.53, 0.66);
        // Leaves room for her ears, in case she is dressed as a bunny.
        var earTips = On(0, 2.5, 0).Around(0.05);
        // Her bubble grows in steps to 0.5, 0.8 and 1.4. The paw reaches out at 1.6 for half a
        // second, so it is in place before the pop at 2.3. The hat flies from 2.3 to 2.8, and at
        // 2.82 it is hung on the cat's head so that it moves with it from then on. At 3.2 the
        // bubble must be set to 0.3 with no growing time, or it would come back as large as it
        // popped.
        return Film(
                5,
                At(
                    0,
                    Hangs(hat, Bone.Head, (-0.09, 0.3, 0.06), pitch: 15, roll: 35),
                    Show(cat),
                    Stands(opposite).By(cat),
                    Hangs(pin, BoneOf(cat, Bone.LeftHand), (0, 0, 0.04), pitch: 80),
                    Plays("whisk_pins").By(cat),
                    CloseUp(balloon, catsHead, earTips).From(70, above: 2).Room(0.96),
                    Turns(Turned, 0),
                    Plays("whisk_blows"),
                    Hangs(balloon, Bone.Head, (0, 0.015, 0.175)),
                    Grows(balloon, 0.5, 0),
                    Hear("whoosh", 0.6)
                ),
                At(0.5, Grows(balloon, 0.8, 0.3), Hear("squeak_toy", 0.5)),
                At(1, Grows(balloon, 1.4, 0.3), Hear("squeak_toy", 0.7)),
                At(1.6, Plays("whisk_blows+face:m_shock"), Reaches(Bone.LeftHand, skin.Ahead(0.2), 0.5).By(cat), Hear("sting_seen", 0.5)),
                At(
                    2.3,
                    Hide(balloon),
                    Hear("balloon_pop"),
                    Bang("bonk", 6),
                    Burst(Trace.Pow, skin.Ahead(-0.2), 1),
                    Burst(Trace.Crumbs, skin.Ahead(-0.2), 1.3, "FF5CA8"),
                    Plays("whisk_popped"),
                    FliesOnto(hat, catsHead, 0.5, arc: 0.4, spin: 360, above: 0.2)
                ),
                At(2.45, LetsGo(Bone.LeftHand).By(cat), Plays("b_sit+face:m_happy").By(cat)),
                At(2.82, Hangs(hat, catsHead, (0, 0.12, 0.01)), Grows(hat, 0.8, 0)),
                At(
                    3.2,
                    Hide(pin),
                    Turns(0, 0),
                    Stands(On(0.52, 1, 0.2, 62)).By(cat),
                    Plays("whisk_chews").By(cat),
                    Hangs(balloon, catsHead, (0, -0.085, 0.155)),
                    Grows(balloon, 0.3, 0),
                    CloseUp(hat, catsHead, On(1, 1.4, 0.3).Around(0.2), earTips).From(4).Room(0.88),
                    Plays("whisk_popped"),
                    LooksAt(balloon),
                    Hear("cat_meow")
                ),
                At(3.6, Grows(balloon, 0.65, 0.3), Hear("squeak_toy", 0.5)),
                At(4.1, Grows(balloon, 0.95, 0.3), Plays("whisk_popped+face:whisk_unamused"), LooksAtCamera(), Hear("squeak_toy", 0.7))
            )
            .In(CatFilms.Salon);
    }

    /// <summary>Her valentine is the cat. The cat's is a fish.</summary>
    public static Reel Valentine()
    {
        // The cat's valentine is held at a heading of 172 degrees, with its back to us, while hers
        // is at 8. The half turn at 2.7 brings it to 352, which is -8, and shows the fish. The
        // grip is 0.13 below the middle of a valentine, on the stick, and serves for both.
        Spot sits = On(-0.45, 1.06, 0.24, 8),
            shown = On(-0.82, 1.38, 0.38, 172),
            grip = On(0, -0.13, 0);
        // The whole heart and its two halves are in one group, so they follow her hand together
        // and the swap at 4.6 needs no new reach. The cat's valentine starts 0.4 below its spot,
        // ready to slide up into view.
        SceneObject heart = Prop(CatLooks.CatInAHeart),
            left = Prop(CatLooks.LeftOfABrokenHeart).Hidden(),
            right = Prop(CatLooks.RightOfABrokenHeart).Hidden(),
            hers = Group("Her valentine", On(0.4, 1.4, 0.34, 8), Prop(CatLooks.ValentineStick), heart, left, right).Tipped(0, -10),
            cats = Group("The cat's valentine", shown.Up(-0.4), Prop(CatLooks.ValentineStick), Prop(CatLooks.FishInAHeart))
                .Tipped(0, -17)
                .Hidden(),
            kiss = Prop(CatLooks.Heart, On(-0.66, 1.98, 0.4)).Hidden(),
            cat = CatFilms.Hero();
        // Only a fixed area for the camera to keep in the picture, not her real hand. Its height
        // follows from her valentine at 1.4 less the grip of 0.13, which is 1.27, so it has to
        // change along with them.
        Role catsHead = BoneOf(cat, Bone.Head),
            hand = On(0.38, 1.27, 0.34).Around(0.07);
        // The cat pops up from 0.3 below its seat, and OutBack makes it overshoot. The half turn
        // ends at 2.9, and she has until 3.15 to read the valentine before her face falls. At 4.6
        // the halves tip 14 and 20 degrees in opposite ways, so that the crack opens. The close-up
        // widens from cue to cue, as first the cat and then its valentine have to fit in.
        return Film(
                6.2,
                At(
                    0,
                    CloseUp(heart, hand).From(12, above: -12).Room(0.86),
                    Plays("whisk_smitten"),
                    Reaches(Bone.RightHand, hers, 0, grip, turns: true),
                    Reaches(Bone.LeftHand, Bone.Chest, 0, (0.02, 0.06, 0.14)),
                    LooksAtCamera(),
                    Says("vorla_hum_1")
                ),
                At(0.35, LooksAt(heart)),
                // The cat recognises itself on her valentine.
                At(
                    1,
                    CloseUp(heart, hand, catsHead).From(6, above: -12).Room(0.86),
                    Show(cat),
                    Stands(sits.Up(-0.3)).By(cat),
                    Slides(sits, 0.2).By(cat).Eased(Ease.OutBack),
                    Plays("b_sit+face:m_shock").By(cat),
                    LooksAt(heart).By(cat),
                    Hear("boing_small", 0.6)
                ),
                At(1.4, Plays("whisk_hopes_so"), LooksAway(), Stain("ffd0c8", Stained.Face, 0.5)),
                // The cat has a valentine, too! Who is it for?
                At(
                    1.75,
                    Show(cats),
                    Slides(shown, 0.2).By(cats).Eased(Ease.OutBack),
                    CloseUp(heart, On(0.6, 1.43, 0.34).Around(0.13), catsHead, shown.Shifted(0.07, 0.2, 0).Around(0.26))
                        .From(0, above: -12)
                        .Room(0.79),
                    Plays("whisk_show").By(cat),
                    Reaches(Bone.LeftHand, cats, 0.1, grip).By(cat),
                    LooksAt(Bone.Head).By(cat),
                    Hear("page")
                ),
                At(2.7, Spins(cats, 0, 180, 0, 0.2), Hear("whoosh", 0.5)),
                At(3.15, Plays("whisk_jilted"), Stain(Color.White, Stained.Face, 0.3), Hear("sting_seen")),
                At(3.85, Plays("whisk_snuggles").By(cat), LooksAway().By(cat), LooksAtCamera(), Hear("purr")),
                At(4.6, Hide(heart), Show(left, right), Bang("ice_crack", 4), Spins(left, 0, 0, 14, 0.3), Spins(right, 0, 0, -20, 0.3)),
                At(5.15, Plays("whisk_heartbroken"), Wears(Trace.Tears, 0.9), Says("vorla_sob")),
                At(5.35, Pops(kiss, 1.2), Hear("squeak_toy", 0.5))
            )
            .In(CatFilms.Meadow);
    }

    /// <summary>The remains of her best vase are safe on a high pillar. Next to a cat.</summary>
    public static Reel Vase()
    {
        // Each spot is taken from the one before: the middle of the pillar, the place where the
        // neck of the vase seems safe, and the brink 0.15 further on. None of the shifts changes
        // the height, which the landing spot below depends on.
        Spot top = On(0.5, CatLooks.PillarHeight, 0.16, -8),
            safe = top.Shifted(-0.1, 0, 0.1),
            edge = safe.Shifted(-0.15, 0, 0.03);
        var stand = Prop(CatLooks.Pillar, top.Floor);
        // This cat is there from the start, so it isn't hidden and the film has no cue to show it.
        var cat = Copy("People/Cat", top.Shifted(0.14, 0, -0.04), 1.5);
        var neck = Prop(CatLooks.VaseNeck, safe, 0.8);
        // The brink is at the pillar's height, so taking that height off again gives exactly 0.
        // The fall, the ruin, the insert and the burst all use this spot and therefore agree.
        var floor = edge.Shifted(-0.12, -CatLooks.PillarHeight, 0.5);
        // Each piece has a shadow of its own, so that none of them seems to float.
        var ruin = Group(
                "Ruin",
                floor,
                Prop(CatLooks.BrokenVase, size: 1.1),
                Prop(CatLooks.LyingVaseShard, On(0.3, 0, 0.11, 40), 1.4),
                Prop(CatLooks.LyingVaseShard, On(-0.29, 0, 0.14, 200), 1.2),
                Prop(CatLooks.LyingVaseShard, On(0.08, 0, 0.3, 130), 1.1),
                Prop(CatLooks.LyingVaseShard, On(-0.13, 0, 0.3, 10), 1.3)
            )
            .Hidden();
        var catsHead = BoneOf(cat, Bone.Head);
        // The neck slides from 1.3 to 1.65 and then waits on the brink while she forbids it. It
        // falls from 3.2 for 0.55 seconds and lands at 3.75, the moment it is swapped for the
        // ruin. The picture cuts to the floor at 3.55, so the last 0.2 seconds of the fall are
        // seen there. The pillar is hidden for that insert and has to be shown again at 4.6, when
        // the camera returns to the cat.
        return Film(
                6,
                At(
                    0,
                    Show(stand),
                    CloseUp(On(0.2, 1.2, 0.66).Around(0.04), catsHead).From(4).Room(0.86),
                    Plays("stand+face:m_happy"),
                    Says("vorla_hum_1"),
                    LooksAt(neck)
                ),
                At(0, Plays("b_sit+face:m_sly").By(cat), Hear("purr")),
                At(0.9, Plays("whisk_shoves").By(cat), Reaches(Bone.LeftHand, neck, 0.25, (0.15, 0.25, 0.12)).By(cat)),
                At(1.3, Moves(neck, edge, 0.35), Hear("glass_clink"), Plays("stand+face:m_shock"), Says("vorla_gasp")),
                // She warns the cat: don't you dare!
                At(2, Plays("whisk_forbids"), LooksAt(catsHead), LooksAtCamera().By(cat)),
                At(2.9, Hear("sting_seen", 0.5), LooksAt(neck).By(cat)),
                At(3.2, Flies(neck, floor, 0.55, arc: 0.05, spin: 100), Hear("fall_whistle"), Plays("stand+face:m_shock")),
                At(3.35, LetsGo(Bone.LeftHand).By(cat), LooksAway().By(cat)),
                At(3.55, Hide(stand), Insert(floor.Up(0.1).Around(0.36)).From(10, above: 14)),
                At(3.75, Hide(neck), Show(ruin), Bang("crash_dishes", 5), Burst(Trace.Pow, floor.Up(0.25), 0.6)),
                At(4.6, Show(stand), CloseUp(catsHead).From(34, above: -3).Room(0.94), Plays("whisk_bawl"), Says("vorla_my_china")),
                At(4.6, Plays("whisk_pleased").By(cat), Hear("cat_meow")),
                // The cat acts innocent: it would never do that.
                At(5.2, Plays("whisk_unamused"), LooksAtCamera(), LooksAway().By(cat), Plays("cat_washes").By(cat))
            )
            .In(CatFilms.Salon);
    }

    /// <summary>After three hits she sways. A tap with one claw knocks her over.</summary>
    public static Reel KnockOut()
    {
        // Cat and stool have the same size and stand on the same spot, so the cat seems to sit on
        // it in front of her.
        SceneObject cat = Copy("People/Cat", default, 1.75).Hidden(),
            stool = Prop(CatLooks.Stool, size: 1.75).Hidden(),
            flag = Prop(CatLooks.WhiteFlag).Hidden();
        cat.Get<Figure>()!.HeadHeight = 0.24f;
        var stars = Effect(Trace.Stars);
        // The first two spots are for her standing up: the cat's seat, and the nose it taps. The
        // other two lie behind her at z = -1.1 and -1.62, where her body is once she has fallen on
        // her back. The cat wins on top of her, and the flag goes up beside it.
        Spot opposite = On(0, 1.06, 0.82, 180),
            nose = (0, 1.79, 0.32),
            ring = On(0, 0.12, -1.1, 90),
            raised = On(-0.3, 0.5, -1.62, 90);
        Role catsHead = BoneOf(cat, Bone.Head);
        // She falls in two parts, 40 degrees by 2.7 and 48 more from 2.8 to 3.1, which makes 88
        // and ends with the thud. The cat leaps at 3.4 and lands 0.35 seconds later, when Stands
        // sets it down on her. The cue for 3.7 is listed before that for 3.4: the number decides,
        // not the order. The flag turns by 16, -32 and 26 degrees, so it leans 16 one way, 16 the
        // other, then 10 back, and each turn ends before the next begins.
        return Film(
                6,
                At(
                    0,
                    Stands(opposite).By(cat),
                    Stands(opposite).By(stool),
                    Show(cat, stool),
                    Plays("b_sit+face:m_sly").By(cat),
                    CloseUp(catsHead).From(82, above: 2).Room(0.95),
                    Plays("whisk_reels"),
                    Wears(stars),
                    Hear("dizzy")
                ),
                At(1, Plays("whisk_pokes").By(cat), Reaches(Bone.RightHand, nose, 0.4).By(cat), Hear("slide_whistle", 0.6)),
                At(1.2, Plays("stand+face:m_dizzy")),
                At(1.5, Plays("stand+face:m_shock"), Hear("squeak_toy"), Wobbles(Bone.Head, 0.06, 0.4)),
                // Timber! She topples over like a tree.
                At(
                    2.2,
                    LetsGo(Bone.RightHand).By(cat),
                    Plays("whisk_plank"),
                    Wide(cat).From(90, above: 3).Room(0.95),
                    Spins(Actor, -40, 0, 0, 0.5).Eased(Ease.InOutSine)
                ),
                At(2.8, Spins(Actor, -48, 0, 0, 0.3).Eased(Ease.InQuad), Hear("fall_whistle")),
                At(3.1, Bang("thud_body", 8), Burst(Trace.Dust, (0, 0.1, -1.3), 1.2), Plays("whisk_floored")),
                At(3.7, LooksAtCamera()),
                At(3.4, Plays("b_pounce").By(cat), Slides(ring.Up(0.05), 0.35, arc: 0.5).By(cat), Hear("cat_meow")),
                At(
                    3.75,
                    Stands(ring).By(cat),
                    Grows(cat, 1.5, 0),
                    Plays("whisk_wins").By(cat),
                    Bang("squeak_toy", 3),
                    CloseUp(Bone.Head).By(cat).From(24, above: 9).Room(0.95),
                    Hear("gift_fanfare")
                ),
                // She gives up.
                At(
                    4.5,
                    Stands(raised.Up(-0.35)).By(flag),
                    Show(flag),
                    Moves(flag, raised, 0.3),
                    Reaches(Bone.LeftHand, flag, 0.2, (-0.028, 0, 0)),
                    Hear("boing_small")
                ),
                At(4.8, Spins(flag, 0, 0, 16, 0.25), LooksAt(flag).By(cat)),
                At(5.1, Spins(flag, 0, 0, -32, 0.3)),
                At(5.45, Spins(flag, 0, 0, 26, 0.3), LooksAway().By(cat), Plays("cat_washes").By(cat), Hear("purr"))
            )
            .In(CatFilms.GuestRoom);
    }

    /// <summary>China breaks into a few pieces that are large enough to be seen.</summary>
    static Cue Shatters(Spot at, Action<MeshBuilder> china, double falls) =>
        At(
            0,
            [
                .. Enumerable
                    .Range(0, 5)
                    .Select(i =>
                    {
                        // The pieces are made along with the film and stay hidden until the china
                        // breaks. Their sizes run 0.9, 1.2, 1.5, 0.9, 1.2, so neighbours differ.
                        var piece = Prop(china, size: 0.9 + i % 3 * 0.3).Hidden();
                        // Spreads the five from -0.32 to 0.32 sideways, by turns 0.1 and 0.3 to
                        // the front. The drop counts from the breaking point, not from the floor:
                        // a plate at 1.3 that falls 0.7 ends at 0.6, still in the air.
                        var lands = at.Shifted(i * 0.16 - 0.32, -falls, i % 2 * 0.2 + 0.1);
                        // These times count from the cue that Shatters is put into. For the plate,
                        // which breaks at 2.85, the pieces fly until 3.35 and vanish at 3.37, just
                        // after landing, so they don't hang there. The starting turn and the spin
                        // grow with i, so that no two pieces tumble alike.
                        return At(
                            0,
                            Stands(at.Turned(i * 75)).By(piece),
                            Flies(piece, lands, 0.5, arc: 0.35, spin: 250 + i * 70),
                            At(0.52, Hide(piece))
                        );
                    }),
            ]
        );
}
