using Content.Gags;
using Content.People;
using Content.Pictures;
using Whiskrun;
using static Content.CatMode.CatWords;
using static Content.Gags.GagWords;

namespace Content.CatMode;

/// <summary>The cat game's punchlines. She stands at 0, and the cat is ahead of her.</summary>
static class CatFilms
{
    static readonly Spot head = (0, 1.68, 0.15),
        thrownFrom = (0.35, 0.9, 1.3);

    static Cue GoesForTheCat => Event(nameof(AiLocomotion.MovementStartAgain));

    static Cue Grumbles => Event(nameof(AiLocomotion.PlayAngrySound));

    /// <summary>Who did it comes up beside her face to enjoy it.</summary>
    /// <param name="side">1 is her right.</param>
    public static Cue Enjoys(SceneObject cat, int side = 1, string how = "whisk_pleased") =>
        At(
            0,
            Show(cat),
            Stands(Beside(side).Up(-0.3)).By(cat),
            Slides(Beside(side), 0.2).By(cat).Eased(Ease.OutBack),
            Plays(how).By(cat),
            Hear("boing_small", 0.6)
        );

    public static Spot Beside(int side) => On(side * 0.43, 0.9, 0.16, side * -14);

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
        Porch = On(8, 0, 28.8, 0),
        Lawn = On(11.5, 0, 5.6, 90);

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
                // Where was she hit?
                At(2.65, Plays("whisk_has_more+face:m_sly").By(cat), LooksAt(Bone.Head).By(cat)),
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
                At(3.2, LooksAtCamera(), Hear("cat_meow")),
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

    /// <summary>The dog has never been shown so fine a stick, and won't let go of it.</summary>
    /// <remarks>The real dog does its own acting. Only the one that hangs on the bat is a double.</remarks>
    public static Reel Blames()
    {
        Role dog = CatDog.Name,
            dogsHead = new() { path = CatDog.Name, bone = Bone.Head };
        const string Held = "RightHand/Bat";
        var bat = Group("Fetched bat", default, Prop(CatLooks.Bat, (0, -0.04, 0), 0.78)).Hidden();
        var stubborn = Copy("People/Dog", default, 1.4).Hidden();
        Role itsHead = BoneOf(stubborn, Bone.Head);
        Spot inMouth = (0, -0.022, 0.21);
        return Film(
            7.8,
            At(0, Medium().From(40, above: -12).Room(1.15), Plays("whisk_scold")),
            // A stick!
            At(0.9, Medium().By(dog).From(35, above: 12).Room(1.2), Plays("whisk_hopes").By(dog), Hear("dog_bark")),
            At(2, Wide(dog).From(75, above: 0).Room(1.05), Plays("whisk_golf")),
            At(
                2.75,
                Event(nameof(Whiskrun.FieldOfView.EndOfHitAnimation)),
                Hear("squeak_toy"),
                Shake(),
                Grows(Held, 0.01, 0),
                Hangs(bat, dogsHead, inMouth, roll: -90),
                Hear("dog_bark")
            ),
            At(3.1, Plays("whisk_empty_hands"), Hear("slide_whistle")),
            At(4.05, Plays("whisk_fetched").By(dog)),
            At(4.3, Medium(bat).By(dog).From(-28, above: 4).Room(1), Hear("squeak_toy")),
            // Give it back!
            At(
                5.35,
                Show(Light("FFE6C0", (-0.3, 1.9, 1.6), strength: 2, reach: 5)),
                Stands(On(-0.55, 0.6, 0.3, 25)).By(stubborn),
                Show(stubborn),
                Plays("whisk_dangles").By(stubborn),
                Hangs(bat, itsHead, inMouth, roll: -90),
                Plays("whisk_tugs"),
                Reaches(Bone.LeftHand, bat, 0, (0, 0.34, 0.055)),
                Reaches(Bone.RightHand, bat, 0, (0, 0.5, 0.06)),
                Medium(bat, itsHead).From(0, above: 2).Room(0.88),
                Hear("dog_growl")
            ),
            At(5.38, TurnsToCamera(0).By(stubborn)),
            At(6.5, LooksAtCamera(), Plays("whisk_tug+face:whisk_unamused"), Hear("squeak_toy")),
            At(7, Moves(stubborn, (-0.68, 0.56, 0.3), 0.12), Plays("whisk_tug+face:m_shock"), Hear("dog_growl")),
            At(7.78, LooksAway(), LetsGo(Bone.LeftHand, 0), LetsGo(Bone.RightHand, 0), Grows(Held, 1, 0), Hide(stubborn, bat))
        );
    }

    /// <summary>The pouffe throws it back, and the cat is in the way. No hard feelings.</summary>
    public static Reel DogLands()
    {
        SceneObject pouffe = Prop(CatLooks.Pouffe, size: 1.35).Hidden(),
            cat = Copy("People/Cat", default, 1.25).Hidden();
        cat.Add(new Speech { Source = cat.Add<AudioSource>() });
        var catsHead = BoneOf(cat, Bone.Head);
        Spot sits = On(-0.95, 0, 0.05, 25);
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
            // It was a lovely flight.
            At(1.75, Plays("whisk_kisses"), Plays("whisk_flat+face:whisk_unamused").By(cat), Hear("dog_bark", 0.6)),
            At(2.48, Stands(default), Hide(pouffe, cat))
        );
    }

    /// <summary>Head over heels into the air, down on its seat, wound up in wool. Which makes good reins.</summary>
    public static Reel DogIsBowled()
    {
        var cat = Copy("People/Cat", default, 1.3).Hidden();
        var reins = Prop(CatLooks.Reins).Hidden();
        var stars = Effect(Trace.Stars, size: 0.7);
        Spot saddle = On(0, 0.27, -0.14);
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
            // Up it goes.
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
            // Off into the sunset.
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

    /// <summary>It seems to have missed her. It has only gone high, and one of the two has seen the forecast.</summary>
    public static Reel Soaked()
    {
        var balloon = Prop(PowerUps.Balloon.Look, default, 1.9).Hidden();
        var gush = Effect(Trace.Douse, (0, 2.5, 0));
        var drips = Effect(Trace.Tears, default, 0.5);
        Spot above = (-0.05, 2.28, 0.1),
            sits = On(-0.74, 0.9, 0.2, 14),
            grip = On(-0.99, 1.42, 0.4);
        SceneObject cat = Hero(),
            folded = Prop(School.Looks.FoldedUmbrella, size: 0.75).Hidden(),
            umbrella = Prop(School.Looks.Umbrella, size: 0.75).Hidden();
        var catsHead = BoneOf(cat, Bone.Head);
        return Film(
                5.6,
                At(
                    0,
                    Stands(thrownFrom).By(balloon),
                    Slides(above, 0.45, arc: 0.2).By(balloon).Eased(Ease.OutCubic),
                    Stands(sits).By(cat),
                    Show(cat),
                    Plays("b_sit+face:m_sly").By(cat),
                    Medium(above.Up(0.1).Around(0.42), catsHead).From(4, above: -4).Room(0.95),
                    Plays("smug")
                ),
                At(0.5, Wobbles(balloon, 0.2, 1, 3), Plays("skygaze+face:m_shock"), Says("vorla_gasp"), Hear("squeak_toy", 0.5)),
                At(
                    0.85,
                    Stands(grip.Facing(0)).By(folded),
                    Show(folded),
                    Plays("whisk_grill+face:m_sly").By(cat),
                    Reaches(Bone.LeftHand, folded, 0.1).By(cat)
                ),
                At(
                    1.35,
                    Hide(folded),
                    Stands(grip).By(umbrella),
                    Pops(umbrella, 0.75, 0.15),
                    Reaches(Bone.LeftHand, umbrella, 0).By(cat),
                    Plays("whisk_grills").By(cat),
                    Hear("poof", 0.6)
                ),
                At(
                    1.9,
                    Hide(balloon),
                    Hear("splash_big"),
                    Hear("balloon_pop"),
                    Shake(5),
                    Burst(Trace.Splash, (0, 2.1, 0), 0.8),
                    Plays("whisk_duck"),
                    Show(gush),
                    Drenched(0.9)
                ),
                At(
                    2.9,
                    Hide(gush),
                    CloseUp(umbrella, catsHead).From(4).Room(0.9),
                    Plays("whisk_shivers"),
                    Hangs(drips, Bone.Head, (0, 0.3, 0)),
                    Says("vorla_brr"),
                    Hear("purr")
                ),
                // Would she like it now?
                At(
                    3.9,
                    LetsGo(Bone.LeftHand, 0).By(cat),
                    Stands(sits.Shifted(0.1, 0, 0)).By(cat),
                    Stands((-0.36, 1.48, 0.36)).By(umbrella),
                    Spins(umbrella, 0, 0, -20, 0),
                    Reaches(Bone.RightHand, umbrella, 0).By(cat),
                    CloseUp(umbrella, catsHead).From(4).Room(0.9),
                    Plays("whisk_drenched+face:whisk_unamused"),
                    Hear("cat_meow")
                ),
                At(4.1, Plays("whisk_pleased").By(cat)),
                At(4.6, LooksAtCamera(), LooksAtCamera().By(cat)),
                At(5.1, GoesForTheCat),
                At(5.58, LooksAway(), Hide(drips, cat, umbrella))
            )
            .In(Hall);
    }

    /// <summary>It is so good that she keeps it. But who laughs gets a piece, too.</summary>
    public static Reel Caked()
    {
        SceneObject cake = Prop(PowerUps.Cake.Look, default, 1.2).Hidden(),
            cream = Prop(CatLooks.CreamOnFace, default, 1.08).Hidden(),
            catsCream = Prop(CatLooks.CreamOnMuzzle).Hidden();
        var cat = Hero();
        var catsHead = BoneOf(cat, Bone.Head);
        Spot held = (0.05, 1.24, 0.44),
            sits = On(-0.6, 0.9, 0.2, 12);
        return Film(
                6,
                At(
                    0,
                    Medium(head.Ahead(0.5)).From(58),
                    Plays("stand+face:m_happy"),
                    Stands(thrownFrom).By(cake),
                    Grows(cake, 1.2, 0),
                    Slides(head.Ahead(0.2), 0.65, arc: 0.2).By(cake),
                    Spins(cake, -90, 0, 0, 0.65)
                ),
                At(0.35, Plays("shock_still"), Says("vorla_gasp")),
                At(
                    0.72,
                    Hangs(cake, Bone.Head, (0, 0.12, 0.28), pitch: -90),
                    Grows(cake, new Vector3(1.35f, 0.85f, 1.35f), 0.1),
                    Bang("splat", 5),
                    Plays("caked"),
                    Burst(Trace.Crumbs, head, 1.2, Palette.Ivory),
                    Hangs(cream, Bone.Head, (0, 0.14, 0.15))
                ),
                // What is left of it slides into her hands.
                At(
                    1.5,
                    Flies(cake, held, 0.3, arc: 0, spin: 0),
                    Plays("whisk_serves"),
                    Reaches(Bone.RightHand, cake, 0.3, (0.17, 0.02, 0)),
                    Reaches(Bone.LeftHand, cake, 0.3, (-0.17, 0.02, 0)),
                    Hear("slide_whistle", 0.5)
                ),
                At(1.82, Stands(held).By(cake), Grows(cake, 1, 0.1), CloseUp(cake).From(6).Room(1.05)),
                At(2.2, Plays("whisk_serves+face:m_bliss"), Says("vorla_yum")),
                At(2.6, Stands(sits.Up(-0.3)).By(cat), CloseUp(cake, catsHead).From(3).Room(0.95), Plays("whisk_pleased").By(cat)),
                At(2.6, Slides(sits, 0.2).By(cat).Eased(Ease.OutBack), Hear("cat_meow")),
                At(3.4, Plays("whisk_serves+face:m_sly"), LooksAt(catsHead)),
                At(
                    4,
                    LetsGo(Bone.RightHand),
                    Slides((-0.6, 1.5, 0.6), 0.2).By(cake).Eased(Ease.InQuad),
                    Spins(cake, -90, 0, 0, 0.2),
                    Plays("whisk_serves+face:m_laugh")
                ),
                At(
                    4.2,
                    Bang("splat", 5),
                    Burst(Trace.Crumbs, (-0.6, 1.5, 0.5), 1.2, Palette.Pink),
                    Hangs(catsCream, catsHead),
                    Plays("b_sit+face:m_shock").By(cat)
                ),
                At(4.6, Hide(cake), CloseUp(catsHead).From(3).Room(0.95), LetsGo(Bone.LeftHand), Plays("smug"), Hear("splat", 0.4)),
                At(5, Plays("whisk_licks").By(cat), LooksAtCamera(), Grumbles, Hear("purr")),
                At(5.6, GoesForTheCat),
                At(5.98, LooksAway(), Hide(cat))
            )
            .In(Porch);
    }

    /// <summary>She catches it, and eats it. Then she runs, for as long as the game lets her.</summary>
    public static Reel Spiced()
    {
        var burger = Prop(PowerUps.Burger.Look, default, 0.8).Hidden();
        var steam = Effect(Trace.EarSteam);
        var cat = Hero();
        var ham = Prop(CatLooks.HamOnAStick, size: 0.9).Hidden();
        Spot grills = On(-0.48, 1.1, 1, 58);
        return Film(
            5.4,
            At(
                0,
                Stands(thrownFrom).By(burger),
                Medium().From(30),
                Plays("got+face:m_happy"),
                FliesOnto(burger, Bone.RightHand, 0.45, arc: 0.4)
            ),
            At(0.52, Hangs(burger, Bone.RightHand, (0, 0, 0.09)), Hear("pick_up"), Says("vorla_yum")),
            At(1.1, Plays("chew+face:say_a")),
            At(1.5, Hide(burger), Hear("eat"), Burst(Trace.Crumbs, head.Up(-0.1), 0.6), Plays("whisk_munch")),
            At(2.3, CloseUp().From(8), Plays("shock_still"), Stain("ffb8a4", Stained.Face, 0.8), Hear("boil"), Wears(Trace.Sweat)),
            At(2.9, Wears(steam), Hear("slide_whistle")),
            At(
                3.3,
                Hide(steam),
                CloseUp(On(-0.25, 1.5, 0.7).Around(0.4)).From(50),
                // Or all the kitchen would be red.
                Show(Light("CFE4FF", (0.4, 2, 1.4), strength: 1.2, reach: 4)),
                Hear("ignite"),
                Shake(5),
                Plays("whisk_blazes"),
                Wears(Trace.FireBreath, 0.52),
                Says("vorla_scream_long")
            ),
            // Not a fire to be wasted.
            At(
                3.35,
                Show(cat),
                Stands(grills.Up(-0.3)).By(cat),
                Slides(grills, 0.2).By(cat).Eased(Ease.OutBack),
                Plays("whisk_grills").By(cat),
                TurnsToCamera(0).By(cat),
                Hangs(ham, BoneOf(cat, Bone.RightHand), roll: -55),
                Reaches(Bone.LeftHand, ham, 0, (0, -0.09, 0)).By(cat),
                Hear("boing_small")
            ),
            At(3.9, Hear("fry"), Stain("a8683c", seconds: 0.7).By(ham)),
            // Done.
            At(
                4.7,
                Hangs(ham, BoneOf(cat, Bone.Head), (0.02, -0.34, 0.17), roll: 12),
                Reaches(Bone.LeftHand, ham, 0.1, (-0.2, 0.4, 0.04)).By(cat),
                Reaches(Bone.RightHand, ham, 0.1, (0.2, 0.4, 0.04)).By(cat),
                Plays("whisk_munches").By(cat),
                Hear("eat"),
                LooksAt(ham)
            ),
            At(5.38, LooksAway(), Hide(cat, ham), Event(nameof(AiLocomotion.GetRandomWaypointForBurgerEndRun)))
        );
    }

    /// <summary>It smooths out every wrinkle, and the rest of her. Then the wind comes up, and somebody has a piece of string.</summary>
    public static Reel Ironed()
    {
        var iron = Prop(PowerUps.Iron.Look, default, 1.3).Hidden();
        var steam = Effect(Trace.Steam);
        SceneObject line = Prop(CatLooks.KiteString).Hidden(),
            tail = Prop(CatLooks.KiteTail).Hidden();
        var cat = Hero();
        var catsHead = BoneOf(cat, Bone.Head);
        Spot flies = (-0.8, 1.2, 0),
            paw = (0.8, 1.26, 0.34);
        return Film(
                5.4,
                At(
                    0,
                    Stands(thrownFrom).By(iron),
                    Medium(head.Ahead(0.5)).From(40),
                    Plays("smug"),
                    Flies(iron, head.Ahead(0.1), 0.53, arc: 0.25, spin: 450)
                ),
                At(0.3, Plays("shock_still")),
                At(
                    0.6,
                    Bang("gong", 6),
                    Hangs(iron, Bone.Head, On(0, 0.13, 0.16, 180), pitch: -90),
                    Plays("whisk_flattened"),
                    Burst(Trace.Pow, head, 0.9),
                    Hangs(steam, Bone.Head, (0, 0.2, 0.2)),
                    Hear("fry")
                ),
                // Down to the hem.
                At(1.1, Medium(head.Ahead(0.5)).From(-89), Flies(iron, (0, 0.95, 0.24), 0.8, arc: 0, spin: 0), Hear("slide_whistle")),
                At(1.2, Grows(Actor, new Vector3(1.4f, 1, 0.08f), 0.4), Plays("whisk_sheet")),
                // As flat as this she is from the front, too.
                At(1.9, Hide(iron, steam), Turns(-80, 0.3), Hear("cloth")),
                At(2.5, Slides((0, 1.4, 0), 0.3).Eased(Ease.InQuad), Hear("whoosh_big")),
                At(
                    2.85,
                    Stands(flies),
                    Spins(Actor, 0, 0, -48, 0),
                    Plays("whisk_kite"),
                    Show(line, tail, cat),
                    Stands(On(1.02, 0.62, 0.1, -12)).By(cat),
                    Plays("whisk_flies_her").By(cat),
                    Reaches(Bone.RightHand, paw, 0).By(cat),
                    LooksAt(Bone.Head).By(cat),
                    CloseUp(catsHead, Bone.LeftHand, On(-1.36, 1.12, 0).Around(0.12)).From(0, above: -6).Room(0.95),
                    Show(Light("FFE8C8", (0.5, 1.9, 1.5), strength: 2, reach: 5))
                ),
                At(2.85, [.. Enumerable.Range(0, 9).Select(i => At(i * 0.28, Spins(Actor, i % 2 == 0 ? 12 : -12, 0, 0, 0.28)))]),
                At(4, Plays("whisk_kite+face:whisk_unamused"), LooksAtCamera()),
                At(4.4, LooksAtCamera().By(cat), Hear("cat_meow")),
                At(5.36, LooksAway(), Grows(Actor, 1, 0), Stands(default), Hide(line, tail, cat)),
                At(5.38, GoesForTheCat)
            )
            .In(Lawn);
    }

    // -- around the play

    public static SceneObject CostumeChange(SceneObject parent, Viewfinder lens)
    {
        var she = CatTeacher.Figure();
        var film = Film(
            4.95,
            At(0, Wide().From(10).Room(1.12), Plays("nails"), Hear("snare_roll")),
            At(0.9, Plays("cheer+legs:stand"), Spins(Actor, 0, 1080, 0, 1.1).Eased(Ease.InCubic), Hear("whoosh_big")),
            At(1.6, Burst(Trace.Dust, (0, 0.6, 0.2), 1.8, Color.White), Burst(Trace.Dust, (0, 1.5, 0.2), 1.8, Palette.Pink)),
            At(
                1.95,
                Bang("poof"),
                Event(nameof(ConstumeChange.ChangeCostume)),
                Burst(Trace.Sparks, (0, 1.3, 0.2), 2),
                Hear("gift_fanfare")
            ),
            At(2.6, Event(nameof(ConstumeChange.PlayAudio))),
            At(3.5, Medium().From(-15).Room(1.3))
        );
        she.Add(
            new ConstumeChange
            {
                wardrobe = she.Get<CharacterCostumeHandler>()!,
                TeacherAnimator = she.Get<Animator>()!,
                props = she.Get<CostumeProps>()!,
                CurrentCharacterSource = she.Add(new Speech { Source = she.Add<AudioSource>() }),
            }
        );
        var plays = film.Build("Film", takesScreen: true);
        plays.actor = she;
        plays.camera = lens;
        var change = Group("Costume change", default, she, plays.Object.Shown()).Hidden();
        return change.Under(parent);
    }

    /// <summary>Why it all began.</summary>
    public static readonly Video Opening = new() { Length = 11.5f, Stage = Dinner };

    static SceneObject Dinner()
    {
        Spot stands = On(13.2, 0, 23.5, 180),
            dogsBowl = (13.85, 0, 22.3),
            catsBowl = (12.55, 0, 22.3);
        SceneObject she = Copy("People/Vorla", stands),
            dog = Copy("People/Dog", dogsBowl.Shifted(0.25, 0, 0.55).Facing(205), 1.15),
            cat = Copy("People/Cat", catsBowl.Shifted(-0.1, 0, 0.36).Facing(170), 1.25),
            ham = Prop(CatLooks.Ham),
            pea = Prop(CatLooks.Pea).Hidden();
        she.Add(new Speech { Source = she.Add<AudioSource>() });
        cat.Get<Figure>()!.HeadHeight = dog.Get<Figure>()!.HeadHeight = 0.24f;
        she.Add(new Foley { source = she.Get<AudioSource>()! });
        var film = Film(
                11.5,
                At(
                    0,
                    Wide(dog, cat).From(0, above: 4).Room(1.15),
                    Plays("whisk_holds+face:m_happy"),
                    Hangs(ham, Bone.RightHand, On(0, 0.22, -0.06), roll: 90),
                    Says("vorla_dinner"),
                    Plays("dog_beg").By(dog),
                    Plays("b_sit+face:m_happy").By(cat)
                ),
                At(1.7, Plays("reach+face:m_happy"), Flies(ham, dogsBowl.Up(0.05), 0.6, spin: 360)),
                At(2.37, Stands(dogsBowl.Up(0.04)).By(ham)),
                At(
                    2.4,
                    Medium(ham).By(dog).From(-10, above: 8).Room(1.05),
                    Hear("splat"),
                    Hear("dog_bark"),
                    Plays("dog_idle").By(dog),
                    Burst(Trace.Sparks, dogsBowl.Up(0.2), 0.7)
                ),
                At(
                    3.9,
                    Medium().From(20, above: -12).Room(1.15),
                    Plays("got+face:m_sly"),
                    Hangs(pea, Bone.RightHand, (0, 0.06, 0.08)),
                    Says("vorla_laugh_mean")
                ),
                At(
                    5.2,
                    Medium(catsBowl.Around(0.18)).By(cat).From(10, above: 18).Room(1.2),
                    Stands(catsBowl.Up(0.9)).By(pea),
                    Falls(pea, catsBowl.Up(0.025), 0.8),
                    Hear("fall_whistle")
                ),
                At(5.6, Hear("glass_clink"), Plays("b_sit+face:m_shock").By(cat)),
                At(
                    7.2,
                    CloseUp().By(cat).From(0, above: 2).Room(1.2),
                    LooksAtCamera().By(cat),
                    Plays("b_sit+face:m_furious").By(cat),
                    Bang("thunder", 2),
                    Hear("cat_hiss")
                ),
                At(9.3, Plays("b_sit+face:m_sly").By(cat), Hear("cat_meow"), Hear("level_start"))
            )
            .Build("Dinner", takesScreen: true);
        film.actor = she;
        return Group("Opening", default, she, Prop(CatLooks.Bowl, dogsBowl), Prop(CatLooks.Bowl, catsBowl), film.Object.Shown());
    }
}
