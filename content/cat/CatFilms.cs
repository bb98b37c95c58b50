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

    /// <summary>Who did it comes up beside her face to enjoy it. What it stands on is below the picture.</summary>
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

    public static SceneObject Hero() => Copy("People/Cat", default, 1.75).Hidden();

    // -- seen with the cat's own eyes, or in the small picture

    public static Reel Startled() =>
        Film(
            1.9,
            At(0, Plays("fright"), Says("vorla_my_china"), Wears(Trace.Sweat)),
            At(1, Plays("whisk_rage"), Wears(Trace.EarSteam)),
            At(1.4, GoesForTheCat)
        );

    // -- with cuts

    /// <summary>Stars go round her head. The cat takes one for a medal: that was a good throw.</summary>
    public static Reel Bonked(SceneObject missile, SceneObject leftovers)
    {
        SceneObject cat = Hero(),
            stars = Effect(Trace.Stars),
            star = Prop(stars.InChildren<Model>()!.Mesh!, size: 1.5).Hidden();
        var catsHead = BoneOf(cat, Bone.Head);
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
            At(0.95, CloseUp(leftovers, catsHead).From(8), Plays("whisk_reels"), Wears(stars), Hear("boing_small")),
            At(0.95, Stands(Beside(1)).By(cat)),
            At(1.3, Enjoys(cat, how: "whisk_bats")),
            At(1.75, Stands(head.Shifted(0.2, 0.18, 0.15)).By(star), FliesOnto(star, catsHead, 0.3, arc: 0.2), Hear("star")),
            At(
                2.07,
                Hangs(star, catsHead, (0, -0.105, 0.11)),
                Grows(star, 0.55, 0),
                Hide(stars),
                Hear("desk_bell"),
                Plays("whisk_pleased").By(cat)
            ),
            At(2.4, Plays("whisk_unamused"), LooksAtCamera().By(cat), Hear("purr")),
            At(2.9, LooksAt(catsHead), Grumbles),
            At(3, GoesForTheCat),
            At(3.48, LooksAway(), Hide(cat, star))
        );
    }

    /// <summary>The other way to take a hit: it spins her like a top. Such a toy one gives another push, and watches till one's own head spins.</summary>
    public static Reel Spun(SceneObject missile, SceneObject leftovers)
    {
        var cat = Hero();
        var catsHead = BoneOf(cat, Bone.Head);
        return Film(
            3.5,
            At(
                0,
                Stands(thrownFrom).By(missile),
                Medium().From(-30).Room(1.2),
                Plays("smug"),
                Flies(missile, head.Shifted(0.08, 0, 0.1), 0.35, arc: 0.15, spin: 200)
            ),
            At(
                PickableItem.FilmedFlight,
                Hide(missile),
                Hear("bonk"),
                Hear("whoosh_big"),
                Shake(6),
                Plays("whisk_windmill+legs:stand"),
                Spins(Actor, 0, -720, 0, 0.7).Eased(Ease.OutCubic),
                Burst(Trace.Pow, head.Up(0.1), 0.8),
                Hangs(leftovers, Bone.Head),
                Event(nameof(AiLocomotion.ActivePrankSound))
            ),
            At(1.1, Stands(Beside(-1)).By(cat), CloseUp(leftovers, catsHead).From(-6), Plays("whisk_reels"), Hear("boing_small")),
            At(1.3, Enjoys(cat, -1, "whisk_bats2")),
            At(1.7, Spins(Actor, 0, 1080, 0, 0.9).Eased(Ease.OutCubic), Plays("whisk_top"), Hear("whoosh_big"), Hear("slide_whistle", 0.6)),
            At(2, Plays("whisk_pleased").By(cat), Hear("cat_meow")),
            At(2.5, Plays("whisk_reel"), Wears(Trace.Stars), Says("vorla_dizzy")),
            At(2.5, Plays("whisk_seeing_stars").By(cat), Hangs(Effect(Trace.Stars), catsHead, (0, 0.16, 0)), Hear("boing_small")),
            At(2.95, Grumbles),
            At(3, GoesForTheCat),
            At(3.48, LooksAway(), Hide(cat))
        );
    }

    public static Reel Scratched()
    {
        var cat = Copy("People/Cat", default, 1.1).Hidden();
        // Or, hanging on her, it would move its lips with hers.
        cat.Add(new Speech { Source = cat.Add<AudioSource>() });
        Spot floor = On(0.1, 0, 0.8, 180);
        return Film(
            4.3,
            At(
                0,
                Show(cat),
                Stands(floor).By(cat),
                Plays("cat_wiggles").By(cat),
                Plays("stand+face:m_suspect"),
                LooksAt(cat),
                Wide(cat).From(55, above: 0)
            ),
            At(0.3, Plays("b_pounce").By(cat), Slides((0, 1.35, 0.42), 0.28, arc: 0.1).By(cat), Plays("shock_still"), LooksAway()),
            At(
                0.65,
                Hangs(cat, Bone.Head, On(0, 0.08, 0.06, 180), pitch: -66),
                Plays("whisk_claws").By(cat),
                Plays("whisk_clawed"),
                Medium().From(70)
            ),
            At(0.65, Hear("scratch"), Shake(), Says("vorla_scream"), Hear("cat_attack"), Burst(Trace.Dust, head, 0.35)),
            At(1.05, Hear("scratch"), Shake(), Burst(Trace.Crumbs, head, 0.7, Palette.Ivory)),
            At(1.45, Hear("scratch"), Shake(), Event(nameof(AiLocomotion.ShowScratch))),
            At(
                1.85,
                Hangs(cat, Bone.Head, (0, 0.49, -0.09)),
                Grows(cat, 1.45, 0),
                Plays("cat_washes").By(cat),
                Plays("whisk_reel"),
                CloseUp(cat).From(10),
                Says("vorla_dizzy"),
                Hear("purr")
            ),
            // What a soft bun.
            At(2.5, Plays("whisk_kneads").By(cat), Plays("whisk_unamused"), Hear("purr")),
            At(3.2, Plays("b_loaf~").By(cat), Hangs(cat, Bone.Head, On(-0.03, 0.25, 0.12, 90)), LooksAtCamera(), CloseUp(cat).From(6)),
            At(3.2, Hangs(Effect(Trace.Sleep), BoneOf(cat, Bone.Head), (0.05, 0.1, 0))),
            At(3.8, GoesForTheCat),
            At(4.28, Hide(cat))
        );
    }

    /// <summary>What the bat has left of the cat. It puts on a helmet, a little late.</summary>
    public static Reel Clobbered()
    {
        SceneObject cat = Copy("People/Cat", default, 1.1).Hidden(),
            bump = Prop(CatLooks.Bump).Hidden(),
            helmet = Prop(ItemName.SAUCE_PAN, size: 1.15).Hidden();
        Spot sits = On(0.25, 0, 0.95, 6);
        var head = BoneOf(cat, Bone.Head);
        return Film(
            1.5,
            At(
                0,
                Show(cat),
                Stands(sits).By(cat),
                Plays("whisk_seeing_stars").By(cat),
                CloseUp(sits.Up(0.56).Around(0.06), sits.Up(-0.04).Around(0.06)).By(cat).From(-8, above: 6).Room(0.74)
            ),
            At(0.1, Hangs(bump, head, (0, 0.13, -0.02)), Pops(bump, 1, 0.3), Hear("slide_whistle", 0.6)),
            At(
                0.6,
                Hide(bump),
                Hangs(helmet, head, On(0, 0.2, 0, 90), pitch: 180),
                Pops(helmet, 1.15, 0.2),
                Hear("gong", 0.6),
                Plays("whisk_patient").By(cat),
                LooksAtCamera().By(cat)
            ),
            At(1.48, Hide(cat))
        );
    }

    /// <summary>She looks for it everywhere, also into its box, which won't let go of her.</summary>
    public static Reel LooksPastTheBox()
    {
        Spot stands = On(0.12, 0, -0.62, 180),
            // She has turned her back on where she stood.
            laughs = On(-0.62, 0.9, -0.1, 194);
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
                Grows(cat, 1.1, 0),
                Turns(180, 0),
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

    /// <summary>Only the cuts and her part: the dog is the real one, and does its own acting.</summary>
    public static Reel Blames()
    {
        Role dog = CatDog.Name,
            dogsHead = new() { path = CatDog.Name, bone = Bone.Head };
        Spot between = (0, 0, 0.9);
        var bowl = Prop(CatLooks.Bowl).Hidden();
        var cat = Copy("People/Cat", default, 1.2).Hidden();
        cat.Add(new Speech { Source = cat.Add<AudioSource>() });
        return Film(
            7.8,
            At(0, Stands(between).By(bowl), Medium().From(40, above: -12).Room(1.15), Plays("whisk_scold")),
            At(0.9, Medium().By(dog).From(35, above: 12).Room(1.2), Hear("dog_whine")),
            At(2, Wide(dog).From(75, above: 0).Room(1.05), Plays("whisk_golf")),
            At(
                2.75,
                Event(nameof(Whiskrun.FieldOfView.EndOfHitAnimation)),
                Hear("squeak_toy"),
                Shake(),
                Burst(Trace.Pow, between.Up(0.15), 0.6),
                Flies(bowl, (0, 2.4, 1.2), 0.6, arc: 0.2, spin: 540),
                Hear("slide_whistle")
            ),
            At(3.6, FliesOnto(bowl, dogsHead, 0.55, arc: 0.15, above: 0.25)),
            At(4.22, Hangs(bowl, dogsHead, (0, 0.17, 0), pitch: 170, roll: 14), Hear("bonk")),
            At(4.5, Medium(bowl).By(dog).From(30, above: 6).Room(1.25), Hear("dog_whine")),
            At(
                6,
                Show(cat),
                Hangs(cat, dog, On(-0.5, 0, 0.1, 20)),
                Plays("b_sit+face:m_sly").By(cat),
                CloseUp(bowl, BoneOf(cat, Bone.Head)).By(dog).From(25, above: 6),
                Hear("purr")
            ),
            At(6.5, LooksAtCamera().By(cat)),
            At(6.9, Plays("whisk_pleased").By(cat), Hear("cat_meow")),
            At(7.78, Hide(cat))
        );
    }

    /// <summary>Flat as a mat; and the lampshade that it met on the way up comes down after it, to stay as a collar.</summary>
    public static Reel DogLands()
    {
        var shade = Prop(CatLooks.Lampshade).Hidden();
        return Film(
            2.5,
            At(
                0,
                Insert(On(0, 0.15, 0.25).Around(0.5)).From(14, above: 20),
                Plays("whisk_pancake"),
                Grows(Actor, new Vector3(1.6f, 0.22f, 1.3f), 0.1),
                Bang("splat", 6),
                Burst(Trace.Pow, (0, 0.2, 0.45), 0.6)
            ),
            At(0.65, Grows(Actor, 1, 0.15), Plays("whisk_looks_up"), Hear("boing")),
            At(
                0.75,
                Insert(On(0, 0.62, 0.25).Around(0.56)).From(18, above: 4),
                Stands((0, 1.1, 0.25)).By(shade),
                FliesOnto(shade, Bone.Head, 0.6, arc: 0.1, above: 0.14),
                Hear("fall_whistle")
            ),
            At(
                1.4,
                Hangs(shade, Bone.Head, (0, -0.02, -0.05), pitch: 62),
                Plays("whisk_woozy"),
                Wobbles(shade, 0.25, 0.6),
                Hear("bonk"),
                Shake()
            ),
            At(1.65, Medium(shade).From(12, above: 12).Room(1.05), Plays("whisk_offended"), Hear("dog_growl"))
        );
    }

    /// <summary>Head over heels into the air, down on its seat, round like a top; and then it lets the cat know what it thinks.</summary>
    public static Reel DogIsBowled()
    {
        var wool = Prop(CatItems.Ball.Look, size: 1.5).Hidden();
        var cat = Copy("People/Cat", default, 1.4).Hidden();
        var stars = Effect(Trace.Stars, size: 0.7);
        Spot sits = On(0.42, 0.12, 0.3, -14);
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
                Medium().From(18, above: 6).Room(1.3),
                Plays("whisk_woozy"),
                Bang("thud_body", 3),
                Burst(Trace.Dust, default, 0.7),
                Spins(Actor, 0, 1080, 0, 0.9).Eased(Ease.OutCubic),
                Hear("slide_whistle", 0.6)
            ),
            At(1.6, Wears(stars), Hear("dizzy", 0.6)),
            At(2.1, CloseUp(On(0, 0.95, 0.2).Around(0.1)).From(6, above: 2).Room(1.05), Plays("whisk_looks_up"), Hear("fall_whistle")),
            // The ball went up, too: a bobble for its scarf.
            At(2.1, Stands((0, 1.9, 0.2)).By(wool), FliesOnto(wool, Bone.Head, 0.4, arc: 0, above: 0.22)),
            At(2.52, Hide(stars), Hangs(wool, Bone.Head, (0, 0.15, 0)), Bang("bonk", 3), Plays("whisk_offended"), Wobbles(wool, 0.25, 0.6)),
            At(
                2.7,
                Show(cat),
                Stands(sits.Up(-0.4)).By(cat),
                Slides(sits, 0.2).By(cat).Eased(Ease.OutBack),
                Plays("whisk_pleased").By(cat),
                CloseUp(wool, BoneOf(cat, Bone.Head)).From(4, above: 2),
                Hear("cat_meow")
            ),
            At(3, LooksAtCamera(), LooksAtCamera().By(cat), Hear("dog_growl")),
            At(3.48, Hide(wool, cat))
        );
    }

    /// <summary>It seems to have missed her. It has only gone high.</summary>
    public static Reel Soaked()
    {
        var balloon = Prop(PowerUps.Balloon.Look, default, 1.7).Hidden();
        var gush = Effect(Trace.Douse, (0, 2.5, 0));
        var fish = Prop(CatLooks.Goldfish).Hidden();
        var drips = Effect(Trace.Tears, default, 0.5);
        Spot above = (0, 2.35, 0.05);
        var cat = Hero();
        var catsHead = BoneOf(cat, Bone.Head);
        return Film(
            5.6,
            At(
                0,
                Stands(thrownFrom).By(balloon),
                Slides(above, 0.5, arc: 0.2).By(balloon).Eased(Ease.OutCubic),
                Medium(above.Up(0.2)).From(25, above: -4),
                Plays("smug")
            ),
            At(0.5, Wobbles(balloon, 0.2, 0.7), Plays("skygaze+face:m_shock"), Says("vorla_gasp")),
            At(1.1, Slides((0, 1.95, 0), 0.12).By(balloon)),
            At(
                1.25,
                Hide(balloon),
                Hear("splash_big"),
                Hear("balloon_pop"),
                Shake(5),
                Burst(Trace.Splash, (0, 1.9, 0), 0.8),
                Plays("whisk_duck")
            ),
            At(1.25, Show(gush), Drenched(0.65)),
            At(1.6, Wide().From(20)),
            At(
                2.2,
                Hide(gush),
                Burst(Trace.Splash, default),
                Burst(Trace.Puddle, default, 1.4),
                Plays("whisk_shivers"),
                Hangs(drips, Bone.Head, (0, 0.3, 0)),
                Says("vorla_brr")
            ),
            // It lived in the balloon, and comes down last. Somebody has waited for it.
            At(
                3,
                Stands(Beside(1)).By(cat),
                CloseUp(catsHead, head.Up(0.5).Around(0.1)).From(4),
                Plays("skygaze+face:m_shock"),
                Hear("fall_whistle"),
                Stands((0.05, 2.7, 0.15)).By(fish),
                FliesOnto(fish, Bone.Head, 0.6, arc: 0, above: 0.5)
            ),
            At(3.62, Hangs(fish, Bone.Head, (0, 0.5, 0), roll: 12), Plays("whisk_drenched+face:m_shock"), Hear("squeak_toy")),
            At(3.65, Wobbles(fish, 0.25, 0.7, 5), Enjoys(cat, how: "whisk_bats")),
            At(4.3, FliesOnto(fish, catsHead, 0.3, arc: 0.25, spin: 360)),
            At(4.62, Hangs(fish, catsHead, On(-0.05, -0.075, 0.15, 55)), Grows(fish, 0.8, 0), Hear("eat"), Plays("whisk_pleased").By(cat)),
            At(4.9, Plays("whisk_drenched+face:whisk_unamused"), LooksAt(catsHead), LooksAtCamera().By(cat), Hear("purr")),
            At(4.9, Wobbles(fish, 0.2, 0.6, 6), Hear("squeak_toy", 0.5)),
            At(5.1, GoesForTheCat),
            At(5.58, LooksAway(), Hide(cat, fish))
        );
    }

    /// <summary>It is so good that she opens her mouth for more. The cat has more.</summary>
    public static Reel Caked()
    {
        SceneObject cake = Prop(PowerUps.Cake.Look, default, 1.2).Hidden(),
            more = Prop(PowerUps.Cake.Look, default, 1.2).Hidden();
        var cream = Prop(Splats.WhippedOnFace, default, 1.08).Hidden();
        var cherry = Prop(CatLooks.Cherry, default, 1.2).Hidden();
        var cat = Hero();
        return Film(
            6,
            At(0, Medium(head.Ahead(0.5)).From(68), Plays("stand+face:m_happy"), Comes(cake)),
            At(0.35, Plays("shock_still"), Says("vorla_gasp")),
            At(0.72, Hits(cake)),
            At(0.75, Hangs(cream, Bone.Head, (0, 0.14, 0.15))),
            At(1.3, Slides((0, 0.3, 0.45), 0.45).By(cake).Eased(Ease.InCubic), Hear("slide_whistle")),
            At(1.75, Hide(cake), Hear("splat", 0.5), CloseUp().From(12).Room(1.3)),
            At(2.15, Plays("taste"), Hear("eat")),
            At(2.7, Plays("yum"), Says("vorla_yum")),
            At(3.2, Medium(head.Ahead(0.6)).From(62), Plays("skygaze+face:m_yawn"), Comes(more)),
            At(3.92, Hits(more)),
            At(
                4.5,
                Hide(more),
                Hear("splat", 0.5),
                Hangs(cherry, Bone.Head, (0.02, 0.31, 0.15)),
                Stands(Beside(1)).By(cat),
                CloseUp(BoneOf(cat, Bone.Head)).From(6),
                Plays("yum+face:m_bliss"),
                Says("vorla_yum")
            ),
            // It wants some, too.
            At(4.6, Enjoys(cat, how: "whisk_licks")),
            At(4.8, Plays("stand+face:m_bliss"), Slides(Beside(1).Shifted(-0.07, 0, 0.03), 0.25).By(cat)),
            At(5.3, Plays("whisk_unamused"), LooksAtCamera(), Grumbles, Hear("purr")),
            At(5.6, GoesForTheCat),
            At(5.98, LooksAway(), Hide(cat))
        );

        static Cue Comes(SceneObject cake) =>
            At(
                0,
                Stands(thrownFrom).By(cake),
                Grows(cake, 1.2, 0),
                Slides(head.Ahead(0.2), 0.65, arc: 0.2).By(cake),
                Spins(cake, -90, 0, 0, 0.65)
            );

        static Cue Hits(SceneObject cake) =>
            At(
                0,
                Hangs(cake, Bone.Head, (0, 0.12, 0.28), pitch: -90),
                Grows(cake, new Vector3(1.35f, 0.85f, 1.35f), 0.1),
                Bang("splat", 5),
                Plays("caked"),
                Burst(Trace.Crumbs, head, 1.2, Palette.Ivory),
                Burst(Trace.Crumbs, head, 1.5, Palette.Pink)
            );
    }

    /// <summary>She catches it, and eats it. Then she runs, for as long as the game lets her.</summary>
    public static Reel Spiced()
    {
        var burger = Prop(PowerUps.Burger.Look, default, 0.8).Hidden();
        var steam = Effect(Trace.EarSteam);
        var cat = Hero();
        var ham = Prop(CatLooks.HamOnAStick, size: 0.9).Hidden();
        Spot grills = On(-0.48, 1.1, 1, 58),
            inFire = On(-0.05, 1.25, 0.58, 40);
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
            At(2.3, CloseUp().From(8), Plays("shock_still"), Stain("ff7a60", Stained.Face, 0.8), Hear("boil"), Wears(Trace.Sweat)),
            At(2.9, Wears(steam), Hear("slide_whistle")),
            At(
                3.3,
                Hide(steam),
                Stands(grills).By(cat),
                Stands(inFire).By(ham),
                CloseUp(On(-0.25, 1.5, 0.7).Around(0.4)).From(55),
                Hear("ignite"),
                Shake(5),
                Plays("whisk_blazes"),
                Wears(Trace.FireBreath, 0.42),
                Says("vorla_scream_long")
            ),
            // Not a fire to be wasted.
            At(
                3.8,
                Show(cat),
                Stands(grills.Up(-0.3)).By(cat),
                Slides(grills, 0.2).By(cat).Eased(Ease.OutBack),
                Plays("whisk_grills").By(cat),
                TurnsToCamera(0).By(cat),
                Hear("boing_small")
            ),
            At(3.8, Hangs(ham, BoneOf(cat, Bone.RightHand), roll: -55)),
            At(4.1, Hear("fry"), Stain("a8683c", seconds: 0.8).By(ham)),
            At(4.7, LooksAtCamera().By(cat), Hear("purr")),
            At(5.35, Hide(cat, ham), Event(nameof(AiLocomotion.GetRandomWaypointForBurgerEndRun)))
        );
    }

    /// <summary>It has smoothed her wrinkles, and she can't see enough of herself. She isn't the only one.</summary>
    public static Reel Ironed()
    {
        var iron = Prop(PowerUps.Iron.Look, default, 1.15).Hidden();
        var steam = Effect(Trace.Steam);
        var mirror = Prop(Teaser.PropLooks.Mirror, default, 1.15).With(Prop(PowerUps.Iron.Look, On(0, 0.305, 0.045, 90), 0.28)).Hidden();
        var cat = Hero();
        Spot held = On(0.42, 1.3, 0.4, -40);
        return Film(
            5.4,
            At(
                0,
                Stands(thrownFrom).By(iron),
                Medium(head.Ahead(0.5)).From(55),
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
            At(1, CloseUp().From(50).Room(1.1)),
            At(1.6, Hide(steam), FliesOnto(iron, Bone.Hair, 0.3, arc: 0.25, above: 0.22), Hear("boing"), Plays("shock_still")),
            At(1.92, Hangs(iron, Bone.Hair, On(0, 0.2, 0, 90), roll: 6), Hear("put_down")),
            At(
                2.1,
                Stands(held).By(mirror),
                Reaches(Bone.RightHand, held, 0.1),
                Plays("stand+arms:tz_primps+face:m_admire"),
                LooksAt(mirror),
                CloseUp(iron, mirror).From(10).Room(1.05),
                Burst(Trace.Sparks, head, 0.8),
                Hear("star"),
                Says("vorla_hum_1")
            ),
            At(2.8, Plays("stand+arms:tz_primps+face:m_bliss"), Wobbles(iron, 0.12, 0.6)),
            // There is room for two in it.
            At(
                3.3,
                Stands(Beside(-1)).By(cat),
                CloseUp(iron, mirror, BoneOf(cat, Bone.Head)).From(0).Room(0.88),
                Enjoys(cat, -1, "cat_washes"),
                LooksAt(mirror).By(cat)
            ),
            At(4.2, Plays("stand+arms:tz_primps+face:m_shock"), Hear("sting_seen"), Says("vorla_gasp")),
            At(4.6, Plays("whisk_pleased").By(cat), LooksAtCamera().By(cat), LooksAt(BoneOf(cat, Bone.Head)), Hear("cat_meow")),
            At(5.1, GoesForTheCat),
            At(5.38, LooksAway(), LetsGo(Bone.RightHand), Hide(iron, mirror, cat))
        );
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
