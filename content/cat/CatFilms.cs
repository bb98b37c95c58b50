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
    public static SceneObject Hero() => LargeCat().With(Prop(CatLooks.Stool));

    static SceneObject LargeCat()
    {
        var cat = Copy("People/Cat", default, 1.75).Hidden();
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
    public static readonly Spot Hall = On(7.9, 0, 21, 180),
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

    /// <summary>Who was it? The dog, says the cat. The cat, says the dog. One of them has a halo.</summary>
    public static Reel Bonked(SceneObject missile, SceneObject leftovers)
    {
        SceneObject cat = Hero(),
            dog = Copy("People/Dog", default, 1.45).With(Prop(CatLooks.Stool)).Hidden(),
            halo = Prop(CatLooks.Halo, size: 1.75).Hidden();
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
                    CloseUp(catsHead, dogsHead, On(0.3, 2.28, 0).Around(0.05)).From(8, above: 2).Room(0.84),
                    Plays("whisk_demands"),
                    LooksAt(dogsHead),
                    Hear("cat_meow")
                ),
                At(1.5, Plays("whisk_accuses").By(dog), LooksAt(catsHead), Hear("dog_bark")),
                // Who, me?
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
            )
            .In(Meadow);
    }

    /// <summary>The other way to take a hit: it spins her like a bobbin, and somebody has wool. So much wool!</summary>
    public static Reel Spun(SceneObject missile, SceneObject leftovers)
    {
        const double Thick = 4.2;
        Spot sits = On(1, 0.9, 0.1, -30);
        SceneObject cat = LargeCat(),
            stool = Prop(CatLooks.Stool, sits, 1.75).Hidden(),
            yarn = Prop(CatLooks.Yarn).Hidden(),
            thread = Prop(CatLooks.Thread).Hidden(),
            wool = Group("Wool round her", default, Prop(CatLooks.Yarn, (0, -0.11, 0))).Hidden();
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
                    0.6,
                    Stands(sits).By(cat),
                    Stands((0.86, 1.16, 0.48)).By(yarn),
                    Show(cat, stool, yarn, thread),
                    Plays("whisk_grill+face:m_shock").By(cat),
                    Reaches(Bone.LeftHand, yarn, 0, (-0.1, 0.1, 0)).By(cat),
                    Reaches(Bone.RightHand, yarn, 0, (0.1, 0.1, 0)).By(cat),
                    Insert(On(0.4, 1.46, 0.1).Around(0.92)).From(4, above: 3),
                    Hangs(wool, Actor, (0, 0.95, 0)),
                    Grows(wool, 1.2, 0),
                    Grows(wool, Thick, 0.75).Eased(Ease.InSine),
                    Grows(yarn, 1.6, 0),
                    Grows(yarn, 0.4, 0.75),
                    Hear("slide_whistle")
                ),
                At(
                    1.36,
                    Turns(0, 0),
                    Hide(yarn, thread),
                    LetsGo(Bone.LeftHand, 0).By(cat),
                    LetsGo(Bone.RightHand, 0).By(cat),
                    Plays("b_sit+face:m_shock").By(cat),
                    LooksAt(wool).By(cat),
                    Plays("whisk_wound")
                ),
                // It has waited for this all its life.
                At(1.7, Plays("cat_wiggles").By(cat)),
                At(
                    2.05,
                    Hide(stool),
                    Stands((-0.95, 0.47, 0)),
                    Spins(Actor, 0, 0, -90, 0),
                    Plays("whisk_wound"),
                    Stands(On(-0.02, 0.3, -0.42)).By(cat),
                    Grows(cat, 2.4, 0),
                    Plays("whisk_adores").By(cat),
                    Reaches(Bone.LeftHand, On(-0.22, 0.84, 0.14).Around(0.1), 0).By(cat),
                    Reaches(Bone.RightHand, On(0.18, 0.84, 0.14).Around(0.1), 0).By(cat),
                    LooksAway().By(cat),
                    Insert(On(0.03, 0.79, 0).Around(0.82)).From(0, above: 3),
                    Bang("thud_body", 5),
                    Hear("cat_meow")
                ),
                At(
                    2.65,
                    Plays("whisk_wound+face:whisk_unamused"),
                    LooksAtCamera(),
                    Plays("whisk_pleased").By(cat),
                    LooksAtCamera().By(cat)
                ),
                At(3, GoesForTheCat),
                At(3.48, LooksAway(), Stands(default), Hide(cat, wool), Grows(cat, 1.75, 0))
            )
            .In(Lawn);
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

    /// <summary>What it wears under the bat, and under that. The blow comes back.</summary>
    public static Reel Clobbered()
    {
        SceneObject cat = Hero(),
            pan = Prop(CatLooks.Saucepan, size: 1.75).Hidden(),
            under = Prop(CatLooks.Saucepan, size: 0.95).Hidden();
        Spot grip = On(0.52, 1.84, 0.34),
            sits = On(1, 0.9, 0.22, -14);
        // She holds one that turns about its grip.
        const string Held = "RightHand/Bat";
        var bat = Group("Bat that struck", grip, Prop(CatLooks.Bat, size: 0.76).Tipped(0, -87)).Hidden();
        var catsHead = BoneOf(cat, Bone.Head);
        var stars = Effect(Trace.Stars);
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
                // Who is there?
                At(
                    0.8,
                    Plays("whisk_tips_hat").By(cat),
                    Reaches(Bone.RightHand, pan, 0.12, (-0.12, 0.01, -0.05)).By(cat),
                    Hear("cat_meow")
                ),
                // It was cold under there.
                At(
                    0.85,
                    Hangs(under, catsHead, (0, 0.08, 0), roll: -6),
                    Hangs(pan, catsHead, On(0.09, 0.17, 0.02, 180), pitch: 10, roll: -24)
                ),
                At(1.53, LetsGo(Bone.RightHand), Grows(Held, 1, 0), Hide(cat, bat, stars))
            )
            .Stamped("Clang!", "A saucepan helps. A cardboard box helps more.")
            .In(Hall);
    }

    /// <summary>She looks for it everywhere, and has to sit down on some box. Which goes home.</summary>
    public static Reel LooksPastTheBox()
    {
        const double Up = 0.16;
        // A cat crouches in it, with its head out of the hole.
        Spot stands = On(0.1, 0, 0.1, 14),
            inside = stands.Shifted(0, -0.22, 0.14),
            sits = On(-0.14, 0.06, 0.32, -24);
        var box = Prop(CatLooks.WornBox, stands, 1.08).Hidden();
        var cat = LargeCat();
        return Film(
                2.95,
                At(
                    0,
                    Show(box, cat),
                    Stands(stands).By(box),
                    Stands(inside).By(cat),
                    Plays("b_stand+face:m_scared").By(cat),
                    Stands(On(-0.5, 0, -0.1, -24)),
                    Plays("whisk_looks_out"),
                    Reaches(Bone.RightHand, Bone.Head, 0, (0.13, 0.2, 0.15)),
                    Insert(On(-0.1, 1.02, 0.1).Around(1.1)).From(6, above: 4)
                ),
                At(0.4, Turns(30, 0.3)),
                At(
                    0.85,
                    Stands(sits),
                    Plays("whisk_sulks"),
                    Reaches(Bone.RightHand, Bone.Head, 0, (0.05, -0.06, 0.11)),
                    Reaches(Bone.LeftHand, Bone.Head, 0, (-0.05, -0.06, 0.11)),
                    Bang("thud_body"),
                    Insert(On(0.1, 0.95, 0.1).Around(1.01)).From(6, above: 4),
                    Plays("b_stand+face:m_shock").By(cat)
                ),
                At(
                    1.45,
                    Hear("boing_small"),
                    LetsGo(Bone.RightHand),
                    LetsGo(Bone.LeftHand),
                    Plays("whisk_rides_off"),
                    Plays("whisk_sneaks_off").By(cat),
                    Carries(0, 0.2)
                ),
                At(1.65, Carries(0.25, 1.25)),
                At(
                    2.1,
                    Plays("whisk_clings"),
                    Reaches(Bone.RightHand, box, 0.1, (0.3, 0.53, 0.2)),
                    Reaches(Bone.LeftHand, box, 0.1, (-0.3, 0.53, 0.1)),
                    Insert(On(0.28, 0.9, 0.1).Around(0.9)).From(6, above: 4),
                    LooksAtCamera().By(cat),
                    Plays("whisk_sneak+face:m_laugh").By(cat),
                    Hear("cat_meow")
                ),
                At(2.9, LetsGo(Bone.RightHand), LetsGo(Bone.LeftHand), LooksAway(), Stands(default), Plays("idle"), Hide(box, cat))
            )
            .In(GuestRoom.Ahead(-0.7));

        Cue Carries(double aside, double seconds) =>
            At(
                0,
                Slides(stands.Shifted(aside, Up, 0), seconds).By(box),
                Slides(inside.Shifted(aside, Up, 0), seconds).By(cat),
                Slides(On(sits.At.X + aside, sits.At.Y + Up, sits.At.Z), seconds)
            );
    }
}
