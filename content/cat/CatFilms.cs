/*
 * Describes the films that play when the cat's pranks succeed, and holds what the class's films
 * share: reference points around the teacher, the enlarged cat, recurring events and the stages. A
 * film is a `Reel`, a length with timed beats, and is written as if she stood at the origin; `In`
 * and `Lit` return changed copies of it. A film with guests creates them hidden, brings them on in
 * a beat and hides them in its last one. The films act on the game through events, which name
 * methods of her `AiLocomotion`: one shows the scratches, another sets her moving again. Beat
 * times count from the start of the film, while a beat nested in another counts from that one.
 */
using Content.Gags;
using Content.HouseParts;
using Content.Pictures;
using Whiskrun;
using static Content.Gags.GagWords;

namespace Content.CatMode;

/// <summary>The cat game's punchlines. The teacher stands at the origin, with the cat in front of her.</summary>
static partial class CatFilms
{
    /// <summary>
    /// Fixed points relative to where she stands, with z pointing ahead of her. `head` doesn't
    /// follow her when she bends or moves; whatever has to stay on her is hung on `Bone.Head`
    /// instead. `thrownFrom` lies 1.3 in front of her and below her face, so missiles rise towards
    /// it.
    /// </summary>
    static readonly Spot head = (0, 1.68, 0.15),
        thrownFrom = (0.35, 0.9, 1.3);

    /// <summary>
    /// Films usually fire this some tenths of a second before they end, so that she is already on
    /// her way when the picture returns to the game. The method is called by name, and `nameof`
    /// makes a renaming show up when compiling.
    /// </summary>
    static Cue GoesForTheCat => Event(nameof(AiLocomotion.MovementStartAgain));

    static Cue Grumbles => Event(nameof(AiLocomotion.PlayAngrySound));

    /// <summary>The cat, enlarged so that its face is as big as hers, on a stool that lifts it to her eye level.</summary>
    public static SceneObject Hero()
    {
        // Each call makes a new cat, hidden, with its stool attached, so the two move together and
        // the film has to bring them on. Things that the cat wears at its own scale, such as the
        // halo and the saucepan, are made at the same 1.75. Change them along with it.
        var cat = Copy("People/Cat", default, 1.75).With(Prop(CatLooks.Stool)).Hidden();
        // The copied cat must have a `Figure`, otherwise this fails as soon as a film is created.
        cat.Get<Figure>()!.HeadHeight = 0.24f;
        return cat;
    }

    /// <summary>Adds a lamp, so that people stand out from the wall behind them.</summary>
    public static Reel Lit(this Reel film) =>
        film with
        {
            Beats = [.. At(0, Show(Light("FFE4BC", (0.5, 2, 1.7), strength: 1.9, reach: 5.5))).Beats, .. film.Beats],
        };

    /// <summary>
    /// Leaves the reel it is given untouched and returns a copy. The positions in the beats stay as
    /// they are, relative to the teacher, so the same film can be given to any stage, and a second
    /// call replaces the stage of the first.
    /// </summary>
    public static Reel In(this Reel film, Spot stage) => film with { Stage = stage };

    /// <summary>Stages for the films, each with light, room for a camera, and something to see in the background.</summary>
    public static readonly Spot Hall = On(7.9, 0, 21, 180),
        Salon = On(3, 0, 21.6, 180),
        GuestRoom = On(13, 3.2, 22.4, 270),
        BlueWall = On(13.4, 3.2, 22.6, 90),
        AtTheSink = On(13.9, 0, 22.2, 180),
        AtTheStove = On(14.1, 0, 22.4, 266),
        Lawn = On(11.5, 0, 5.6, 90),
        Meadow = On(-3.5, 0, -7, 90),
        FrontGate = On(8, 0, 35, 180);

    // -- films seen through the cat's own eyes, or in the small inset picture

    public static Reel Startled() =>
        Film(
            1.9,
            At(0, Plays("fright"), Says("vorla_my_china"), Wears(Trace.Sweat)),
            At(1, Plays("whisk_rage"), Wears(Trace.EarSteam)),
            At(1.4, GoesForTheCat)
        );

    /// <summary>
    /// The short form of `Scratched`, with no guest and no cut. The scratches appear at once,
    /// because there is no cloud of dust to hide their arrival. She rages from 0.9 and is sent off
    /// at 1.4, half a second before the end, just as in `Startled`.
    /// </summary>
    public static Reel ScratchedAgain() =>
        Film(
            1.9,
            At(
                0,
                Plays("whisk_clawed"),
                Says("vorla_scream"),
                Event(nameof(AiLocomotion.ShowScratch)),
                Burst(Trace.Pow, (0, 0.6, 0.3), 0.5)
            ),
            At(0.9, Plays("whisk_rage"), Wears(Trace.EarSteam)),
            At(1.4, GoesForTheCat)
        );

    // -- films with cuts

    /// <summary>She is hit on the head. The cat and the dog accuse each other, and the cat puts on a halo.</summary>
    public static Reel Bonked(SceneObject missile, SceneObject leftovers)
    {
        // The halo has the cat's scale of 1.75, as it is worn by the cat. The dog is enlarged
        // less, to 1.45, and gets a stool of its own.
        SceneObject cat = Hero(),
            dog = Copy("People/Dog", default, 1.45).With(Prop(CatLooks.Stool)).Hidden(),
            halo = Prop(CatLooks.Halo, size: 1.75).Hidden();
        // Both heads are needed as targets: the cat's paw points at the dog's head, the teacher
        // looks from one to the other, and the camera frames the two together.
        Role catsHead = BoneOf(cat, Bone.Head),
            dogsHead = BoneOf(dog, Bone.Head);
        // The blow falls at `PickableItem.FilmedFlight`, but the flight itself is given as 0.35
        // seconds, so a change of that constant moves the blow and not the flight. The later beats
        // have fixed times, the first of them 0.95, and the blow has to come before it. The caller
        // supplies `missile` and `leftovers`: the first is hidden on impact, and the second is
        // hung on her head and not taken off by the film. The halo first sits straight and at 2.7
        // slips by 38 degrees, which gives the cat away.
        return Film(
            3.5,
            At(
                0,
                Stands(thrownFrom).By(missile),
                Medium().From(35).Room(1.05),
                Plays("stand+face:m_happy"),
                Flies(missile, head.Shifted(0, 0.1, 0.1), 0.35, arc: 0.15, spin: 200)
            ),
            At(
                PickableItem.FilmedFlight,
                Hide(missile),
                Hear("bonk"),
                Shake(6),
                Plays("whisk_bonked"),
                Burst(Trace.Pow, head.Up(0.3), 0.8),
                Hangs(leftovers, Bone.Head),
                Event(nameof(AiLocomotion.ActivePrankSound))
            ),
            At(
                0.95,
                Stands(On(0.46, 0.86, 0.2, -8)).By(dog),
                Stands(On(0.99, 0.86, 0.2, -6)).By(cat),
                Show(cat, dog),
                Plays("whisk_tells").By(cat),
                Reaches(Bone.LeftHand, dogsHead, 0, (0.13, -0.04, 0.04)).By(cat),
                Plays("whisk_accused").By(dog),
                CloseUp(catsHead, dogsHead, On(0.3, 2.28, 0).Around(0.05)).From(8, above: 2).Room(0.84),
                Plays("whisk_demands"),
                LooksAt(dogsHead),
                Hear("cat_meow")
            ),
            At(1.5, Plays("whisk_accuses").By(dog), LooksAt(catsHead), Hear("dog_bark")),
            // The cat puts on a halo: who, me?
            At(
                2,
                LetsGo(Bone.LeftHand, 0.1).By(cat),
                Hangs(halo, catsHead),
                Pops(halo, 1.75, 0.15),
                Plays("whisk_prays").By(cat),
                Plays("smug+face:m_admire"),
                Hear("star")
            ),
            At(2.4, Plays("whisk_accused").By(dog), LooksAt(halo).By(dog)),
            At(2.7, Hangs(halo, catsHead, (0.03, -0.01, 0), roll: -38), Hear("boing_small")),
            At(
                2.95,
                Plays("whisk_demands"),
                Plays("b_sit+face:m_scared").By(cat),
                LooksAtCamera().By(cat),
                Plays("whisk_accused+face:m_happy").By(dog),
                LooksAtCamera().By(dog)
            ),
            At(3, GoesForTheCat),
            At(3.48, LooksAway(), Hide(cat, dog, halo))
        );
    }

    /// <summary>Another film for a hit on the head. This time the mug was full of milk, and the cat licks it off her face.
    /// She wants to thank the cat with a kiss, and that is where it draws the line.</summary>
    public static Reel Milked(SceneObject missile, SceneObject leftovers)
    {
        // `sits` is the cat's place beside her, to which it returns after the first lick. `paw` is
        // where the mug starts, up beside her head, so it has less than half a unit to go before
        // it hits her.
        Spot sits = On(-0.62, 0.95, 0.16, 30),
            paw = (-0.56, 2.02, 0.42);
        // The milk on her face is two props because it is licked off in two goes: the moustache
        // goes at 1.7 and the cheek at 2.85. The tongue is one prop, which `Licks` hangs up anew
        // for either side. The heart is placed here already, over the spot where the cat sits at
        // the end, and pops up without being moved.
        SceneObject cat = Hero(),
            spilt = Prop(CatLooks.SpiltMilk).Hidden(),
            moustache = Prop(CatLooks.MilkMoustache).Hidden(),
            cheek = Prop(CatLooks.MilkOnCheek).Hidden(),
            tongue = Prop(CatLooks.Tongue, size: 0.68).Hidden(),
            heart = Prop(CatLooks.Heart, On(0.4, 1.99, 0.3)).Hidden();
        // Also used by `Licks` below, which hangs the tongue on this head and points the camera at
        // it.
        var catsHead = BoneOf(cat, Bone.Head);
        // The mug's slide, its tipping and the splash all take their time from
        // `PickableItem.FilmedFlight`, so they stay in step if it changes. The milk hangs on the
        // mug and travels with it. `Licks` turns the cat by 58 degrees towards her, so at 1.7 it
        // needs a `Turns` back to the 30 of `sits` as well as a slide. The tongue's strokes begin
        // 0.15 after each lick and take 0.2 each. In the first lick they start at 1.1, 1.3 and
        // 1.5, and hiding the tongue at 1.7 ends them. The second has time for one, from 2.65 to
        // 2.85.
        return Film(
            3.5,
            At(
                0,
                Show(cat),
                Stands(sits).By(cat),
                Plays("whisk_poke").By(cat),
                Plays("stand+face:m_happy"),
                CloseUp(catsHead).From(-6, above: 2).Room(0.95),
                Stands(paw).By(missile),
                Spins(missile, 0, 0, -70, 0),
                Hangs(spilt, missile, (0, 0.2, 0)),
                Slides(head.Shifted(-0.1, 0.16, 0.2), PickableItem.FilmedFlight, arc: 0.08).By(missile).Eased(Ease.InQuad),
                Spins(missile, 0, 0, -60, PickableItem.FilmedFlight)
            ),
            At(
                PickableItem.FilmedFlight,
                Hide(missile, spilt),
                Bang("splat", 6),
                Hear("bonk"),
                Plays("caked"),
                Burst(Trace.Crumbs, head.Shifted(0, 0.1, 0.1), 1.2, CatLooks.Milk),
                Hangs(leftovers, Bone.Head),
                Hangs(moustache, Bone.Head),
                Hangs(cheek, Bone.Head),
                Plays("b_sit+face:m_shock").By(cat),
                Event(nameof(AiLocomotion.ActivePrankSound))
            ),
            At(0.75, Plays("whisk_demands"), LooksAt(catsHead), Plays("b_sit+face:m_admire").By(cat)),
            At(0.95, LooksAway(), Plays("whisk_licked"), Plays("whisk_lick").By(cat), Licks(-1)),
            At(
                1.7,
                Hide(tongue, moustache),
                Slides(sits, 0.12).By(cat),
                Turns(sits.Yaw, 0.12).By(cat),
                Plays("b_sit+face:m_bliss").By(cat),
                Plays("whisk_melts"),
                Hear("purr")
            ),
            // She offers the other cheek.
            At(2.15, Plays("whisk_other_cheek"), Reaches(Bone.RightHand, Bone.Head, 0.12, (0.22, 0.045, 0.1))),
            At(2.5, LetsGo(Bone.RightHand, 0.1), Plays("whisk_melts~"), Plays("whisk_lick~").By(cat), Licks(1)),
            // Now she wants to kiss the cat.
            At(
                2.85,
                Hide(cheek, tongue),
                Plays("whisk_kisses_back"),
                Stands(On(0.5, 0.96, 0.12, -4)).By(cat),
                Plays("b_sit+face:m_shock").By(cat),
                LooksAtCamera().By(cat),
                Pops(heart),
                Hear("squeak_toy")
            ),
            At(3, GoesForTheCat),
            At(
                3.05,
                Plays("b_sit+face:m_stern").By(cat),
                Slides((0.475, 0.98, 0.12), 0.1).By(cat),
                Reaches(Bone.LeftHand, Bone.Head, 0.1, (0, 0.06, 0.14)).By(cat)
            ),
            At(3.48, LetsGo(Bone.LeftHand).By(cat), LooksAway().By(cat), Hide(cat, heart))
        );

        // The cat licks her left cheek if `side` is -1, and her right one if it is 1.
        Cue Licks(int side) =>
            At(
                0,
                Stands(On(side * 0.7, 0.96, 0.1, side * -58)).By(cat),
                Slides(On(side * 0.4, 0.96, 0.1), 0.12).By(cat),
                CloseUp(catsHead).From(side * 6, above: 2).Room(0.86),
                Hangs(tongue, catsHead, (0, 0.005, 0.085), pitch: 20, roll: side * 30),
                Hear("drink"),
                At(0.15, [.. Enumerable.Range(0, 4).Select(i => At(i * 0.2, Spins(tongue, i % 2 == 0 ? -12 : 12, 0, 0, 0.2)))])
            );
    }

    /// <summary>The cat's scratches make her look like a cat herself, so it falls in love with her.</summary>
    public static Reel Scratched()
    {
        // The ears are hung on her at 0.85, when the dust covers her head, and are first seen
        // clearly after the cut at 1.5.
        SceneObject cat = Hero(),
            ears = Prop(CatLooks.HairInEars).Hidden(),
            heart = Prop(CatLooks.Heart).Hidden();
        // The camera frames this head and her eyes seek it. In the cat's own cues a bare
        // `Bone.Head` still means the teacher's, which is how its paw finds her face at 0.3.
        var catsHead = BoneOf(cat, Bone.Head);
        // Where the cat sits after the fight. Its place before the fight and the heart above its
        // head are worked out from this point: the heart, for example, appears at (-0.4, 1.94,
        // 0.3). Moving it therefore moves them too.
        Spot sits = On(-0.5, 0.96, 0.2, 14);
        // The cat slides into the dust from 0.7 to 0.82 and is hidden at 0.85. In that same beat
        // `ShowScratch` fires and the ears are hung on her, so both changes happen out of sight. A
        // second cloud at 1 keeps her covered until the cut at 1.5, where the cat is shown again
        // at its seat. The paw lets go of her face before the slide, or the arm would go on
        // reaching for it.
        return Film(
                4.3,
                At(
                    0,
                    Show(cat),
                    Stands(sits.Shifted(-0.05, 0.2, -0.05).Turned(42)).By(cat),
                    Plays("whisk_claw").By(cat),
                    Plays("smug"),
                    CloseUp(catsHead).From(-6, above: 2).Room(0.9),
                    Hear("cat_meow")
                ),
                At(
                    0.3,
                    Reaches(Bone.RightHand, Bone.Head, 0.1, (-0.1, 0.06, 0.13)).By(cat),
                    Plays("shock_still"),
                    Hear("scratch"),
                    Shake(),
                    Says("vorla_scream")
                ),
                // Nobody has ever seen what goes on inside the cloud of dust.
                At(
                    0.7,
                    LetsGo(Bone.RightHand, 0).By(cat),
                    Slides(On(-0.1, 1.35, 0.25), 0.12).By(cat),
                    Plays("whisk_clawed"),
                    Hear("cat_attack"),
                    Burst(Trace.Dust, head.Shifted(-0.14, 0, 0.25), 1),
                    Burst(Trace.Pow, head.Shifted(-0.14, 0, 0.2), 0.6)
                ),
                At(0.85, Hide(cat), Hear("scratch"), Shake(5), Event(nameof(AiLocomotion.ShowScratch)), Hangs(ears, Bone.Head)),
                At(1, Burst(Trace.Dust, head.Shifted(-0.16, 0.1, 0.25), 1), Hear("scratch")),
                At(1.2, Shake(5), Hear("scratch")),
                At(
                    1.5,
                    Show(cat),
                    Stands(sits).By(cat),
                    Plays("b_sit+face:m_shock").By(cat),
                    Plays("whisk_dishevelled"),
                    CloseUp(ears, catsHead).From(-8, above: 2).Room(0.86),
                    Hear("boing_small")
                ),
                At(2.35, Plays("whisk_adores").By(cat), Stands(sits.Shifted(0.1, 0.98, 0.1)).By(heart), Pops(heart, 1.1), Hear("purr")),
                At(2.6, Plays("whisk_dishevelled+face:whisk_unamused"), LooksAt(catsHead)),
                At(3.2, LooksAtCamera()),
                At(3.5, Plays("whisk_meows"), Hear("cat_meow")),
                At(3.8, GoesForTheCat),
                At(4.28, LooksAway(), Hide(cat, ears, heart))
            )
            .In(GuestRoom);
    }

    /// <summary>The cat wears two saucepans on its head, one under the other, so her bat bounces back and hits her.</summary>
    public static Reel Clobbered()
    {
        // The outer saucepan has the cat's scale of 1.75. The inner one is much smaller, 0.95, so
        // that it stays out of sight until the outer one is lifted.
        SceneObject cat = Hero(),
            pan = Prop(CatLooks.Saucepan, size: 1.75).Hidden(),
            under = Prop(CatLooks.Saucepan, size: 0.95).Hidden();
        // `grip` is both the place of the bat and the point it turns about, and her right hand
        // reaches for it. The cat sits at x = 1, beyond the grip, so the bat lies between the two
        // of them.
        Spot grip = On(0.52, 1.84, 0.34),
            sits = On(1, 0.9, 0.22, -14);
        // The film hides the bat in her hand and shows this one, which turns about its grip.
        const string Held = "RightHand/Bat";
        // The group's origin is the grip and the bat is tipped over inside it. Turning the group
        // therefore swings the bat about her hand; turning the prop itself would go about the
        // model's own origin.
        var bat = Group("Bat that struck", grip, Prop(CatLooks.Bat, size: 0.76).Tipped(0, -87)).Hidden();
        // Both saucepans hang on this head, so they stay on while the cat turns to the camera.
        var catsHead = BoneOf(cat, Bone.Head);
        // Kept in a variable so that the last beat can take the stars away again.
        var stars = Effect(Trace.Stars);
        // The film opens at the moment the bat hits the saucepan, without any swing before it. The
        // bat swings back through 152 degrees from 0.3 to 0.44, and the bonk follows at 0.46. The
        // outer saucepan is hung anew at 0.85, higher and tilted, in the same beat that adds the
        // inner one, so the second is revealed as the first lifts. The paw reaches for the
        // saucepan itself, with an offset, and so goes along with it. There is no `GoesForTheCat`
        // here: the film ends with the caption given to `Stamped`.
        return Film(
                1.55,
                At(
                    0,
                    Grows(Held, 0.01, 0),
                    Show(cat, bat),
                    Stands(sits).By(cat),
                    Plays("b_sit+face:m_sly").By(cat),
                    Hangs(pan, catsHead, On(0, 0.066, 0, 180), roll: 4),
                    Stands(grip).By(bat),
                    Plays("whisk_holds+face:m_laugh"),
                    Reaches(Bone.RightHand, bat, 0),
                    CloseUp(pan, catsHead, On(1.3, 1.3, 0.2).Around(0.04)).From(6).Room(0.92),
                    Bang("gong", 6),
                    Burst(Trace.Pow, (0.95, 1.82, 0.4), 0.5),
                    Wobbles(pan, 0.12, 0.5, 9)
                ),
                At(0.3, Spins(bat, 0, 0, 152, 0.14).Eased(Ease.Linear), Plays("whisk_holds+face:m_shock")),
                At(0.46, Bang("bonk", 5), Plays("whisk_holds+face:m_pain"), Burst(Trace.Pow, head.Up(0.3), 0.6)),
                At(
                    0.6,
                    Spins(bat, 0, 0, -72, 0.15),
                    Slides(grip.Shifted(0.02, -0.36, 0.02), 0.15).By(bat),
                    Plays("whisk_sees_stars"),
                    Wears(stars)
                ),
                // The cat raises the saucepan like a hat.
                At(
                    0.8,
                    Plays("whisk_tips_hat").By(cat),
                    Reaches(Bone.RightHand, pan, 0.12, (-0.12, 0.01, -0.05)).By(cat),
                    Hear("cat_meow")
                ),
                // The cat is wearing a second saucepan under the first.
                At(
                    0.85,
                    Hangs(under, catsHead, (0, 0.08, 0), roll: -6),
                    Hangs(pan, catsHead, On(0.09, 0.17, 0.02, 180), pitch: 10, roll: -24)
                ),
                At(1.25, Plays("whisk_tips+face:m_laugh").By(cat), LooksAtCamera().By(cat)),
                At(1.53, LetsGo(Bone.RightHand), Hide(cat, bat, stars))
            )
            .Stamped("Clang!", "A saucepan helps. A cardboard box helps more.")
            .In(Hall);
    }

    /// <summary>She looks for the cat everywhere but above her, where it is waiting with a box.
    /// A box with somebody in it is a parcel, and goes by post.</summary>
    public static Reel LooksPastTheBox()
    {
        // `licks` is where the stamp is held, in front of the cat's mouth. `slot` is on the front
        // of the post box once that stands around her. The flag is made there, and the camera
        // keeps the point in view before the flag comes out, so the picture already has room for
        // it.
        Spot sits = On(0.78, 1.15, 0, -14),
            licks = (0.67, 1.585, 0.36),
            slot = On(-0.27, 0.77, 0.42, 180);
        // The parcel starts at the cat's paws, up beside her head. The post box first stands at x
        // = 0.86, under the cat, and in the beat at 1.32 it jumps to x = 0, where she drops into
        // it. The cap is made at 1.6, for the enlarged cat's head.
        SceneObject parcel = Prop(CatLooks.Parcel, (0.13, 1.96, 0)).Hidden(),
            stamp = Prop(CatLooks.Stamp, size: 0.58).Hidden(),
            tongue = Prop(CatLooks.Tongue).Hidden(),
            cap = Prop(CatLooks.PostmansCap, size: 1.6).Hidden(),
            postBox = Prop(CatLooks.PostBox, (0.86, 0, -0.06)).Hidden(),
            flag = Prop(CatLooks.WhiteFlag, slot, 0.85).Hidden(),
            cat = Hero();
        // The cap and the tongue hang here. The parcel hangs on the teacher's head instead, and
        // the stamp on the parcel, so both of them sink with her into the post box.
        var catsHead = BoneOf(cat, Bone.Head);
        // The parcel drops from 0.28 to 0.38 and is then hung on her head. At 1.32 a cut covers
        // the move of box, cat and teacher. She starts 0.1 above the ground and slides to -0.4 in
        // 0.28 seconds, which ends at 1.6 with the bonk. The flag waves by turning -18, 20 and -6
        // degrees after its first tilt of -22. Two beats share the time 2.9: the first lets go of
        // flag and cap, the second hides them, so no hand is left reaching for something that is
        // gone.
        return Film(
                2.95,
                At(
                    0,
                    Show(cat, postBox, parcel),
                    Stands(sits).By(cat),
                    Hangs(cap, catsHead, (0, 0.1, 0)),
                    Plays("whisk_looks_out"),
                    Plays("b_sit+face:m_sly").By(cat),
                    Reaches(Bone.LeftHand, parcel, 0, (0.42, -0.14, 0.1)).By(cat),
                    Reaches(Bone.RightHand, parcel, 0, (0.39, -0.28, 0.12)).By(cat),
                    CloseUp(parcel, catsHead).From(4, above: 0).Room(0.9)
                ),
                At(
                    0.28,
                    FliesOnto(parcel, Bone.Head, 0.1, arc: 0),
                    LetsGo(Bone.LeftHand).By(cat),
                    LetsGo(Bone.RightHand).By(cat),
                    Plays("whisk_pleased").By(cat)
                ),
                At(0.38, Hangs(parcel, Bone.Head), Bang("bonk", 3), Wobbles(parcel, 0.1, 0.4), Plays("stand+face:m_shock")),
                At(
                    0.64,
                    Stands(licks).By(stamp),
                    Show(stamp),
                    CloseUp(parcel, catsHead).From(-33, above: 0),
                    Reaches(Bone.LeftHand, stamp, 0, (0.09, -0.16, 0)).By(cat),
                    Plays("whisk_lick").By(cat),
                    Hangs(tongue, catsHead, (0, 0.005, 0.09), pitch: 25, roll: 180),
                    Plays("whisk_eyes_stamp"),
                    Hear("drink")
                ),
                At(0.94, Hide(tongue), Slides((0.3, 1.5, 0.3), 0.1).By(stamp)),
                At(
                    1.04,
                    Hangs(stamp, parcel, (0.295, 0.02, 0.16), roll: -8),
                    Bang("splat", 4),
                    Wobbles(parcel, 0.1, 0.4),
                    Plays("stand+face:m_pain"),
                    Plays("b_sit+face:m_sly").By(cat)
                ),
                // Into the post box she goes.
                At(
                    1.32,
                    LetsGo(Bone.LeftHand, 0).By(cat),
                    Stands(On(0.74, 0.72, 0.22, -10)).By(cat),
                    Stands(On(0, 0, -0.06)).By(postBox),
                    Stands((0, 0.1, 0)),
                    Slides((0, -0.4, 0), 0.28).Eased(Ease.InQuad),
                    Plays("stand+face:m_shock"),
                    CloseUp(parcel, catsHead, slot.Around(0.05)).From(4, above: 0).Room(0.8),
                    Reaches(Bone.LeftHand, parcel, 0, (0.41, -0.24, 0.1)).By(cat),
                    Hear("slide_whistle", 0.5)
                ),
                At(1.6, Bang("bonk", 5), Wobbles(postBox, 0.05, 0.4), Plays("stand+face:m_pain"), Plays("whisk_pleased").By(cat)),
                At(1.85, LetsGo(Bone.LeftHand).By(cat)),
                At(
                    1.95,
                    CloseUp(parcel, catsHead, slot.Around(0.05)).From(2, above: 0).Room(0.8),
                    Show(flag),
                    Pops(flag, 0.85, 0.1),
                    Spins(flag, 0, 0, -22, 0),
                    Reaches(Bone.LeftHand, flag, 0, (0.028, 0, 0)),
                    Plays("whisk_surrenders+face:m_sad"),
                    Hear("boing_small")
                ),
                At(2.1, Spins(flag, 0, 0, -18, 0.2)),
                At(
                    2.25,
                    Spins(flag, 0, 0, 20, 0.2),
                    Plays("b_sit+face:m_laugh").By(cat),
                    Reaches(Bone.RightHand, cap, 0.12, (0.12, 0.04, 0.17)).By(cat),
                    LooksAtCamera().By(cat),
                    Hear("cat_meow")
                ),
                At(2.5, Spins(flag, 0, 0, -6, 0.2), Plays("whisk_surrenders")),
                At(2.9, LetsGo(Bone.LeftHand, 0), LetsGo(Bone.RightHand, 0).By(cat), LooksAway()),
                At(2.9, Hide(parcel, cat, cap, stamp, postBox, flag))
            )
            .In(FrontGate);
    }
}
