/*
 * Builds three short slapstick reels with the dog, each as a list of cues timed in seconds from
 * the start of the film. A method first makes its props and doubles, mostly hidden, and then
 * returns a Film whose cues show, hang, move and hide them. Steps without By or a named target
 * fall to the film's actor, who is the woman in Blames and the dog in the other two. Movements
 * last for a given time, so a cue's start plus that time should fit before the cue that relies on
 * it. The last cue comes 0.02 seconds before the end and clears away the props and doubles still
 * in use.
 */
using Content.Gags;
using static Content.Gags.GagWords;

namespace Content.CatMode;

/// <summary>Films in which the dog gets what the cat deserves.</summary>
static partial class CatFilms
{
    /// <summary>The dog is told to sweep up the china.
    /// It falls in love with the broomstick and keeps it, and she is left with the straw.</summary>
    /// <remarks>The level's real dog plays itself. Only the dog that tugs at the broom is a double.</remarks>
    public static Reel Blames()
    {
        // Both roles point by path at the dog already in the level, so nothing is created here.
        // The second narrows it to the head bone, from which the broom hangs.
        Role dog = CatDog.Name,
            dogsHead = new() { path = CatDog.Name, bone = Bone.Head };
        // The broom in her own hand. At 2.75 it shrinks to 0.01 in no time, in the same cue that
        // hangs the fetched broom in the dog's mouth, so the two look like one broom changing
        // owner.
        const string Held = "RightHand/Broom";
        // The prop is shifted inside its group, and hanging places the group's origin. The shift
        // therefore decides which point of the broom sits in the mouth, and her hands reach for
        // heights 0.36 and 0.5 on this same group.
        var broom = Group("Fetched broom", default, Prop(CatLooks.Broom, (0, 0.05, 0), 0.78)).Hidden();
        // Has the broom's scale of 0.78, so that the swap at 6.4, when the broom is hidden and the
        // stick takes its place, doesn't change the size.
        var stick = Group("Won stick", default, Prop(CatLooks.Broomstick, (0, -0.16, 0), 0.78)).Hidden();
        // Its flight is a chain. From 6.4 it flies up for 0.14 seconds, from 6.62 it drops onto
        // her head for 0.16 and arrives at 6.78, and at 6.8 it is hung there so that it follows
        // her.
        var straw = Prop(CatLooks.StrawWig).Hidden();
        // The double appears at 5.35, in the very cue that shrinks the real dog to 0.01 and moves
        // the broom to the double's head. Splitting these steps would show two dogs, or none.
        var stubborn = Copy("People/Dog", default, 1.4).Hidden();
        Role itsHead = BoneOf(stubborn, Bone.Head);
        // Offset from the head bone, shared by the real dog and the double, and by broom and
        // stick. With a roll of -90 the thing lies across the mouth; with a pitch of 90 it points
        // ahead, towards her, for the tug of war.
        Spot inMouth = (0, -0.022, 0.21);
        // The tug works by distance: she stands at x = -0.35 and the double at 1, facing each
        // other. The double is pulled to 0.85 at 5.7 and is back at 1 from 6.12, before the broom
        // breaks at 6.4. The cue at 2.75 also raises EndOfHitAnimation by its bare name, so moving
        // that cue moves the event too.
        return Film(
            7.8,
            At(0, Medium(Held).From(20, above: -2).Room(0.95), Plays("whisk_scold")),
            // The dog mistakes the broom for a stick to play with.
            At(0.9, Medium().By(dog).From(35, above: 12).Room(1.2), Plays("whisk_hopes").By(dog), Hear("dog_bark")),
            At(2, Wide(dog).From(75, above: 0).Room(1.05), Plays("whisk_golf")),
            At(
                2.75,
                Event(nameof(Whiskrun.FieldOfView.EndOfHitAnimation)),
                Hear("put_down"),
                Shake(),
                Grows(Held, 0.01, 0),
                Hangs(broom, dogsHead, inMouth, roll: -90),
                Hear("dog_bark")
            ),
            At(3.1, Plays("whisk_empty_hands"), Hear("slide_whistle")),
            At(4.05, Plays("whisk_fetched").By(dog)),
            At(4.3, Medium(broom).By(dog).From(-28, above: 4).Room(1), Hear("put_down")),
            At(4.85, LooksAtCamera().By(dog), Hear("dog_bark")),
            // She wants her broom back.
            At(
                5.35,
                LooksAway().By(dog),
                Stands(On(-0.35, 0, 0, 90)),
                Stands(On(1, 0.25, 0, -90)).By(stubborn),
                Show(stubborn),
                Stain("DDD0BE").By(stubborn),
                Plays("whisk_dangles").By(stubborn),
                Hangs(broom, itsHead, inMouth, pitch: 90),
                Grows(dog, 0.01, 0), // the dog's double takes over
                Plays("whisk_tugs"),
                Reaches(Bone.LeftHand, broom, 0, (0.05, 0.36, 0)),
                Reaches(Bone.RightHand, broom, 0, (-0.05, 0.5, 0)),
                Medium(broom, itsHead).From(-80, above: 2).Room(1.05),
                Hear("dog_growl")
            ),
            At(5.7, Moves(stubborn, (0.85, 0.3, 0), 0.12), Hear("put_down")),
            At(6, Moves(stubborn, (1, 0.25, 0), 0.12), Hear("dog_growl")),
            // The broom breaks, and each of them gets half.
            At(
                6.4,
                LetsGo(Bone.LeftHand, 0.1),
                LetsGo(Bone.RightHand, 0.1),
                Hide(broom),
                Hangs(stick, itsHead, inMouth, pitch: 90),
                Stands(On(0.9, 0, 0, -90)).By(stubborn),
                Plays("whisk_fetched").By(stubborn),
                Stands((-0.3, 1.2, 0)).By(straw),
                Show(straw),
                Flies(straw, (-0.7, 1.5, 0), 0.14, arc: 0),
                Insert(On(0.05, 1.12, 0).Around(1.14)).From(-5, above: 2),
                Stands(On(-0.45, 0.45, 0, 45)),
                Plays("whisk_on_her_seat"),
                Slides((-0.75, 0, 0), 0.3),
                Bang("bonk", 5),
                Hear("slide_whistle")
            ),
            At(6.62, FliesOnto(straw, Bone.Head, 0.16, arc: 0)),
            // The dog has won a stick, and she a wig of straw.
            At(
                6.8,
                Stands(On(-0.15, 0, 0, -80)),
                LooksAtCamera(),
                Stands(On(0.93, 0, 0.3, -80)).By(stubborn),
                Plays("whisk_prouds").By(stubborn),
                LooksAtCamera().By(stubborn),
                Hangs(stick, itsHead, inMouth, roll: -90),
                Hangs(straw, Bone.Head),
                Insert(On(0.12, 0.71, 0.1).Around(0.88)).From(-25, above: 2),
                Bang("thud_body", 5)
            ),
            At(7.78, LooksAway(), Stands(default), Hide(straw, stick, stubborn))
        );
    }

    /// <summary>The pouffe throws the dog back, and the cat is in the way. No hard feelings.</summary>
    public static Reel DogLands()
    {
        // The pouffe's size of 1.35 is repeated in the cue at 0.32, where it springs back after
        // being squashed. Change both together, or it won't return to the size it began with.
        SceneObject pouffe = Prop(CatLooks.Pouffe, size: 1.35).Hidden(),
            cat = Copy("People/Cat", default, 1.25).Hidden();
        // The source is added to the cat while Speech is being set up, so Speech has one of the
        // cat's own from the start.
        cat.Add(new Speech { Source = cat.Add<AudioSource>() });
        // Serves the camera at 1.25, which frames the flattened cat by its head.
        var catsHead = BoneOf(cat, Bone.Head);
        // The cat's seat is also the target of the dog's flight, 0.2 higher. The landing cue
        // repeats x = -0.95 for the dog and the dust, so a new seat means changing those numbers
        // as well.
        Spot sits = On(-0.95, 0, 0.05, 25);
        // The dog starts 0.3 up, on the pouffe, and is thrown at 0.32. Its flight takes 0.6
        // seconds and ends at 0.92, just before the cue at 0.93 flattens the cat and sets the dog
        // down on it. A longer flight would be cut short by that landing.
        return Film(
            2.5,
            At(
                0,
                Show(Light("FFE6C0", (-0.3, 1.5, 1.5), strength: 2.2, reach: 5)),
                Stands(default).By(pouffe),
                Stands(sits).By(cat),
                Show(pouffe, cat),
                Plays("whisk_pleased").By(cat),
                Insert(On(-0.4, 0.55, 0.1).Around(0.72)).From(6, above: 5),
                Stands((0, 0.3, 0)),
                Plays("whisk_pancake"),
                Grows(pouffe, new Vector3(1.7f, 0.6f, 1.7f), 0.08),
                Grows(Actor, new Vector3(1.25f, 0.5f, 1.1f), 0.08),
                Bang("thud_body", 5)
            ),
            At(
                0.32,
                Grows(pouffe, 1.35, 0.2),
                Grows(Actor, 1, 0.1),
                Plays("whisk_soars"),
                Slides(sits.Up(0.2), 0.6, arc: 0.6),
                Hear("boing"),
                Plays("b_sit+face:m_shock").By(cat),
                LooksAt(Actor).By(cat)
            ),
            At(
                0.93,
                Stands(On(-0.95, 0.16, -0.02, 18)),
                Plays("whisk_sat_on").By(cat),
                Grows(cat, new Vector3(1.7f, 0.95f, 1.5f), 0.06),
                LooksAway().By(cat),
                Plays("b_sitdog+face:m_happy"),
                Bang("squeak_toy", 5),
                Burst(Trace.Dust, (-0.95, 0.1, 0.3), 0.7)
            ),
            At(1.25, Medium(catsHead).From(14, above: 4).Room(0.95)),
            // The dog loved the flight, and gives the cat a kiss.
            At(1.75, Plays("whisk_kisses"), Plays("whisk_flat+face:whisk_unamused").By(cat), Hear("dog_bark", 0.6)),
            At(2.48, Stands(default), Hide(pouffe, cat))
        );
    }

    /// <summary>The dog flies head over heels, and lands on its bottom, tangled up in wool. The wool makes good reins.</summary>
    public static Reel DogIsBowled()
    {
        // Enters at 1.15 beside the dog and pounces for 0.3 seconds, so it reaches the saddle at
        // 1.45. At 1.47 it is hung on the dog, and from then on it is carried along.
        var cat = Copy("People/Cat", default, 1.3).Hidden();
        // Hung on the dog and not on the cat. The cat's hands reach for two points on the reins,
        // 0.07 to either side, which ties the rider's grip to the dog's movement.
        var reins = Prop(CatLooks.Reins).Hidden();
        // Worn from 0.68 and hidden at 1.15 when the cat arrives, which is why the last cue
        // doesn't list them.
        var stars = Effect(Trace.Stars, size: 0.7);
        // Used in two ways: first as a place on the stage where the pounce ends, then as an offset
        // from the dog. Both mean the same point because the dog has come to rest at the origin by
        // then. If it landed elsewhere, the cat would jump sideways at 1.47.
        Spot saddle = On(0, 0.27, -0.14);
        // The slide and the somersault both take 0.65 seconds and so finish before the landing at
        // 0.68. The spin of -360 is one whole turn, which leaves the dog facing as it did at the
        // start.
        return Film(
            3.5,
            At(
                0,
                Insert(On(0, 0.55, 0.1).Around(0.62)).From(24, above: 4),
                Plays("whisk_flail"),
                Bang("boing", 5),
                Burst(Trace.Pow, (0, 0.4, 0.45), 0.8),
                Slides((0, 0, 0), 0.65, arc: 0.55),
                Spins(Actor, -360, 0, 0, 0.65)
            ),
            At(
                0.68,
                Medium().From(18, above: 6).Room(1.2),
                Plays("whisk_woozy"),
                Bang("thud_body", 3),
                Burst(Trace.Dust, default, 0.5),
                Wears(stars),
                Hear("dizzy", 0.6)
            ),
            // The cat jumps onto the dog's back.
            At(
                1.15,
                Hide(stars),
                Plays("whisk_ridden"),
                Stands(On(0.5, 0, -0.3)).By(cat),
                Show(cat),
                Plays("b_pounce").By(cat),
                Slides(saddle, 0.3, arc: 0.35).By(cat),
                Insert(On(0, 0.5, 0.08).Around(0.55)).From(48, above: 7),
                Hear("cat_meow")
            ),
            At(
                1.47,
                Hangs(cat, Actor, saddle),
                Hangs(reins, Actor),
                Plays("whisk_rides").By(cat),
                Reaches(Bone.LeftHand, reins, 0, (-0.07, 0.6, 0.08)).By(cat),
                Reaches(Bone.RightHand, reins, 0, (0.07, 0.6, 0.08)).By(cat),
                Plays("whisk_ridden+face:m_shock"),
                Hear("bonk", 0.6)
            ),
            // They ride off into the sunset.
            At(
                2,
                Insert(On(0, 0.46, 0.08).Around(0.47)).From(36, above: 4),
                Show(Light("FFD9A0", (0.9, 1.1, 1.4), strength: 2, reach: 4)),
                Plays("whisk_trots"),
                Plays("whisk_rodeo").By(cat),
                LooksAtCamera().By(cat),
                Hear("cat_meow")
            ),
            At(3.48, Hide(reins, cat))
        );
    }
}
