using Content.Gags;
using Whiskrun;
using static Content.Gags.GagWords;

namespace Content.CatMode;

/// <summary>The cat game's punchlines. She stands at 0, and the cat is ahead of her.</summary>
static partial class CatFilms
{
    static readonly Spot head = (0, 1.68, 0.15),
        thrownFrom = (0.35, 0.9, 1.3);

    static Cue GoesForTheCat => Event(nameof(AiLocomotion.MovementStartAgain));

    static Cue Grumbles => Event(nameof(AiLocomotion.PlayAngrySound));

    /// <summary>The cat as large as her face, on a stool that brings it up there.</summary>
    public static SceneObject Hero()
    {
        var cat = Copy("People/Cat", default, 1.75).With(Prop(CatLooks.Stool)).Hidden();
        cat.Get<Figure>()!.HeadHeight = 0.24f;
        return cat;
    }

    /// <summary>With a lamp of its own, so that nobody sinks into the wall.</summary>
    public static Reel Lit(this Reel film) =>
        film with
        {
            Beats = [.. At(0, Show(Light("FFE4BC", (0.5, 2, 1.7), strength: 1.9, reach: 5.5))).Beats, .. film.Beats],
        };

    public static Reel In(this Reel film, Spot stage) => film with { Stage = stage };

    /// <summary>Stages with light, room for a camera, and something to see behind whoever stands there.</summary>
    public static readonly Spot Study = On(3, 0, 12.2, 90),
        Hall = On(7.9, 0, 21, 180),
        Salon = On(3, 0, 21.6, 180),
        Bedroom = On(2.5, 3.2, 19.7, 90),
        GuestRoom = On(13, 3.2, 22.4, 270),
        Lawn = On(11.5, 0, 5.6, 90),
        Meadow = On(-3.5, 0, -7, 90);

    // -- seen with the cat's own eyes, or in the small picture

    public static Reel Startled() =>
        Film(
            1.9,
            At(0, Plays("fright"), Says("vorla_my_china"), Wears(Trace.Sweat)),
            At(1, Plays("whisk_rage"), Wears(Trace.EarSteam)),
            At(1.4, GoesForTheCat)
        );

    // -- with cuts

    /// <summary>The dog has done it. The cat saw everything, and would throw the next one, too.</summary>
    public static Reel Bonked(SceneObject missile, SceneObject leftovers)
    {
        SceneObject cat = Hero(),
            dog = Copy("People/Dog", default, 1.45).With(Prop(CatLooks.Stool)).Hidden();
        Role catsHead = BoneOf(cat, Bone.Head),
            dogsHead = BoneOf(dog, Bone.Head);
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
                    CloseUp(leftovers, catsHead, dogsHead).From(8, above: 2).Room(0.84),
                    Plays("whisk_demands"),
                    LooksAt(dogsHead),
                    Hear("cat_meow")
                ),
                At(
                    2,
                    Plays("whisk_has_more").By(cat),
                    Hangs(missile, BoneOf(cat, Bone.RightHand), (0, 0.02, 0.05)),
                    LooksAtCamera().By(cat),
                    Hear("boing_small")
                ),
                // Now it is the dog's.
                At(2.75, Hangs(missile, dogsHead, (0, 0.105, -0.02), roll: 6), Wobbles(missile, 0.12, 0.4, 7), Hear("boing_small")),
                At(2.75, Plays("whisk_tells").By(cat), LooksAt(Bone.Head).By(cat)),
                At(3, GoesForTheCat),
                At(3.48, LooksAway(), Hide(cat, dog, missile))
            )
            .In(Study);
    }

    /// <summary>The other way to take a hit: it spins her like a drill, so she screws herself into the lawn. Not quite all the way.</summary>
    public static Reel Spun(SceneObject missile, SceneObject leftovers)
    {
        var cat = Copy("People/Cat", default, 1.5).Hidden();
        cat.Get<Figure>()!.HeadHeight = 0.24f;
        var hole = Prop(CatLooks.DrilledHole).Hidden();
        var catsHead = BoneOf(cat, Bone.Head);
        return Film(
                3.5,
                At(
                    0,
                    Stands(thrownFrom).By(missile),
                    Medium().From(-24).Room(1.1),
                    Plays("smug"),
                    Flies(missile, head.Shifted(0.08, 0, 0.1), 0.35, arc: 0.15, spin: 200)
                ),
                At(
                    PickableItem.FilmedFlight,
                    Hide(missile),
                    Hear("bonk"),
                    Hear("whoosh_big"),
                    Shake(6),
                    Plays("whisk_top"),
                    Spins(Actor, 0, -1800, 0, 1).Eased(Ease.OutQuad),
                    Burst(Trace.Pow, head.Up(0.1), 0.8),
                    Hangs(leftovers, Bone.Head),
                    Event(nameof(AiLocomotion.ActivePrankSound))
                ),
                At(
                    0.55,
                    Stands(On(0.62, 0, 0.12, -18)).By(cat),
                    Show(cat, hole),
                    Plays("b_sit+face:m_shock").By(cat),
                    LooksAt(Bone.Head).By(cat),
                    Insert(On(0.25, 0.85, 0.1).Around(0.9)).From(4, above: 5),
                    Slides((0, -0.98, 0), 0.65).Eased(Ease.InOutSine),
                    Burst(Trace.Crumbs, (0, 0.1, 0.2), 1.4, "7A4A2C"),
                    Burst(Trace.Dust, (0, 0, 0.1), 0.8),
                    Hear("ice_crack")
                ),
                At(0.9, Burst(Trace.Crumbs, (0, 0.1, 0.2), 1.6, "7A4A2C")),
                At(
                    1.36,
                    Turns(0, 0),
                    CloseUp(leftovers, catsHead).From(4, above: 5).Room(0.92),
                    Plays("whisk_screwed_in"),
                    Reaches(Bone.LeftHand, On(-0.42, 0.04, 0.2).Around(0.1), 0.1),
                    Reaches(Bone.RightHand, On(0.34, 0.04, 0.3).Around(0.1), 0.1)
                ),
                // One could still trip over her.
                At(1.85, Plays("whisk_taps").By(cat), Plays("whisk_screwed_in+face:m_furious"), LooksAt(catsHead)),
                At(2.2, Taps(-1.18)),
                At(2.7, Taps(-1.36), LetsGo(Bone.LeftHand, 0), LetsGo(Bone.RightHand, 0), Plays("whisk_planted"), LooksAway()),
                At(2.9, Plays("whisk_pleased").By(cat), LooksAtCamera().By(cat), Hear("cat_meow")),
                At(3, GoesForTheCat),
                At(3.48, LooksAway(), LetsGo(Bone.LeftHand), LetsGo(Bone.RightHand), Stands(default), Hide(cat, hole))
            )
            .In(Lawn);

        Cue Taps(double deep) => At(0, Slides((0, deep, 0), 0.08), Bang("bonk", 4), Burst(Trace.Pow, (0, 1.75 + deep, 0.25), 0.4));
    }

    /// <summary>When the cat has done with her, she looks like one of its own. It falls in love.</summary>
    public static Reel Scratched()
    {
        SceneObject cat = Hero(),
            ears = Prop(CatLooks.HairInEars).Hidden(),
            heart = Prop(CatLooks.Heart).Hidden();
        var catsHead = BoneOf(cat, Bone.Head);
        Spot sits = On(-0.5, 0.96, 0.2, 14);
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
                // What happens in there, nobody has ever seen.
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

    /// <summary>What it wears under the bat. The blow comes back.</summary>
    public static Reel Clobbered()
    {
        SceneObject cat = Hero(),
            pan = Prop(CatLooks.Saucepan, size: 1.75).Hidden();
        Spot grip = On(0.52, 1.84, 0.34),
            sits = On(1, 0.9, 0.22, -14);
        // She holds one that turns about its grip.
        const string Held = "RightHand/Bat";
        var bat = Group("Bat that struck", grip, Prop(CatLooks.Bat, size: 0.76).Tipped(0, -87)).Hidden();
        var catsHead = BoneOf(cat, Bone.Head);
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
                // Who is there?
                At(
                    0.8,
                    Plays("whisk_holds+face:m_shock"),
                    Plays("whisk_tips_hat").By(cat),
                    Reaches(Bone.RightHand, pan, 0.12, (-0.12, 0.01, -0.05)).By(cat),
                    Hear("cat_meow")
                ),
                At(0.85, Hangs(pan, catsHead, On(0, 0.085, -0.01, 180), pitch: 16, roll: -8)),
                At(1.53, LetsGo(Bone.RightHand), Grows(Held, 1, 0), Hide(cat, bat))
            )
            .Stamped("Clang!", "A saucepan helps. A cardboard box helps more.")
            .In(Hall);
    }

    /// <summary>She looks for it everywhere, also into its box, which won't let go of her.</summary>
    public static Reel LooksPastTheBox()
    {
        Spot stands = On(-0.12, 0, 0.62),
            laughs = On(0.62, 0.9, 0.12, -14);
        var box = Prop(CatLooks.CardboardBox, stands).Hidden();
        var cat = Hero();
        var catsHead = BoneOf(cat, Bone.Head);
        return Film(
            2.95,
            At(
                0,
                Show(box, cat),
                Stands(stands).By(box),
                Stands(stands).By(cat),
                Grows(cat, 0.86, 0),
                Plays("whisk_peeks"),
                Plays("b_sit+face:m_scared").By(cat),
                Medium(stands.Up(0.3).Around(0.35)).From(24, above: 4).Room(0.95)
            ),
            At(0.1, LooksAt(box)),
            At(0.8, FliesOnto(box, Bone.Head, 0.3, arc: 0.2), Plays("whisk_duck"), Hear("whoosh")),
            At(1.12, Hangs(box, Bone.Head, (0, -0.19, 0)), Bang("bonk", 3), Wobbles(box, 0.12, 0.5), LooksAway()),
            At(1.3, Grows(cat, 1.75, 0), CloseUp(box, catsHead).From(6), Plays("whisk_boxed")),
            At(1.3, Stands(laughs.Up(-0.3)).By(cat), Slides(laughs, 0.2).By(cat).Eased(Ease.OutBack)),
            At(1.3, Plays("whisk_pleased").By(cat), Hear("cat_meow")),
            At(2.1, LooksAtCamera(), LooksAtCamera().By(cat), Hear("purr")),
            At(2.9, LooksAway(), Hide(box, cat))
        );
    }
}
