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

    static Cue Rages => At(0, Plays("whisk_rage"), Wears(Trace.EarSteam), Event(nameof(AiLocomotion.PlayAngrySound)));

    // -- seen with the cat's own eyes, or in the small picture

    public static Reel Startled() =>
        Film(
            1.9,
            At(0, Plays("fright"), Says("vorla_my_china"), Wears(Trace.Sweat)),
            At(1, Plays("whisk_rage"), Wears(Trace.EarSteam)),
            At(1.4, GoesForTheCat)
        );

    // -- with cuts

    public static Reel Bonked(SceneObject missile, SceneObject leftovers) =>
        Film(
            3,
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
            At(0.95, CloseUp(leftovers).From(18).Room(1.05), Plays("whisk_reels"), Wears(Trace.Stars), Hear("boing_small")),
            At(1.65, Plays("whisk_unamused")),
            At(2.2, Medium(leftovers).From(15).Room(1.05), Rages),
            At(2.5, GoesForTheCat)
        );

    /// <summary>The other way to take a hit: it spins her like a top.</summary>
    public static Reel Spun(SceneObject missile, SceneObject leftovers) =>
        Film(
            3,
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
                Spins(Actor, 0, -720, 0, 0.8).Eased(Ease.OutCubic),
                Burst(Trace.Pow, head.Up(0.1), 0.8),
                Hangs(leftovers, Bone.Head),
                Event(nameof(AiLocomotion.ActivePrankSound))
            ),
            At(1.25, CloseUp(leftovers).From(-15).Room(1.1), Plays("whisk_reels"), Wears(Trace.Stars), Hear("boing_small")),
            At(2.2, Medium().From(-15).Room(1.15), Plays("whisk_scold"), Event(nameof(AiLocomotion.PlayAngrySound))),
            At(2.5, GoesForTheCat)
        );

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
                Hangs(cat, Bone.Head, (0, 0.51, -0.07)),
                Plays("cat_washes").By(cat),
                Plays("whisk_reel"),
                CloseUp(cat).From(10),
                Says("vorla_dizzy"),
                Hear("purr")
            ),
            At(2.7, Plays("whisk_reel+face:m_furious")),
            At(
                3.3,
                Medium().From(20).Room(1.3),
                Rages,
                Plays("b_fright").By(cat),
                Slides(floor.Ahead(-0.3), 0.55, arc: 0.5).By(cat),
                Hear("cat_yowl")
            ),
            At(3.8, GoesForTheCat),
            At(3.95, Hide(cat))
        );
    }

    /// <summary>What the bat has left of the cat, while she enjoys it. She goes on with what she does.</summary>
    public static Reel Clobbered()
    {
        SceneObject cat = Copy("People/Cat", default, 1.1).Hidden(),
            bump = Prop(CatLooks.Bump).Hidden();
        Spot sits = On(0.25, 0, 0.95, 6);
        var head = BoneOf(cat, Bone.Head);
        return Film(
            1.5,
            At(
                0,
                Show(cat),
                Stands(sits).By(cat),
                Plays("whisk_seeing_stars").By(cat),
                CloseUp(sits.Up(0.75).Around(0.1), sits.Up(-0.2).Around(0.1)).By(cat).From(-20, above: 8).Room(0.78)
            ),
            At(0.15, Hangs(bump, head, (0, 0.13, -0.02)), Pops(bump, 1, 0.5), Hear("slide_whistle", 0.6)),
            At(0.6, Hear("boing_small"), Wobbles(bump, 0.2, 0.8, 5)),
            At(1.48, Hide(cat))
        );
    }

    /// <summary>She looks for it everywhere but in the box that has feet.</summary>
    public static Reel LooksPastTheBox()
    {
        Spot stands = On(0.95, 0, 0.85, 180),
            nearer = On(0.62, 0, -0.3, 180),
            lifted = nearer.Up(0.17);
        var box = Prop(CatLooks.CardboardBox, stands).Hidden();
        var cat = Copy("People/Cat", stands, 1.3).Hidden();
        Role beside = nearer.Up(0.35).Around(0.4);
        return Film(
            2.95,
            At(
                0,
                Show(box, cat),
                Stands(stands.Up(0.17)).By(box),
                Stands(stands).By(cat),
                Turns(180, 0),
                Plays("whisk_peeks"),
                Medium(beside).From(5, above: 4).Room(0.95).OrMirrored()
            ),
            At(0.1, Plays("cat_walk", 1.6).By(cat), Slides(lifted, 1.1).By(box), Slides(nearer, 1.1).By(cat), Hear("cat_paws")),
            At(1, Plays("whisk_peeks2")),
            At(1.25, LooksAt(box), Plays("b_loaf").By(cat), Slides(nearer, 0.08).By(box), Hear("thud_body", 0.5)),
            At(2, LooksAway(), Plays("whisk_peeks+face:m_stern"), Slides(lifted, 0.12).By(box), Plays("b_sit+face:m_laugh").By(cat)),
            At(2, TurnsToCamera(0.15).By(box), TurnsToCamera(0.15).By(cat)),
            At(2.1, LooksAtCamera().By(cat), Hear("purr")),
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
        var cat = Copy("People/Cat", default, 1.1).Hidden();
        Spot behindHer = On(-0.1, 0, -0.55, 185);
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
                6.2,
                Show(cat),
                Stands(behindHer).By(cat),
                Plays("b_sit+face:m_sly").By(cat),
                CloseUp().By(cat).From(0, above: 6).Room(1.2),
                Hear("purr")
            ),
            At(6.8, Plays("b_sit+face:m_laugh").By(cat), Hear("cat_meow")),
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
        var wool = Prop(CatItems.Ball.Look, size: 1.1).Hidden();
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
            At(1.6, Wears(Trace.Stars, 0.7), Hear("dizzy", 0.6)),
            At(2.1, CloseUp(On(0, 0.95, 0.2).Around(0.1)).From(6, above: 2).Room(1.05), Plays("whisk_looks_up"), Hear("fall_whistle")),
            // The ball went up, too.
            At(2.1, Stands((0, 1.9, 0.2)).By(wool), FliesOnto(wool, Bone.Head, 0.45, arc: 0, above: 0.22)),
            At(2.57, Hangs(wool, Bone.Head, (0, 0.2, 0)), Bang("bonk", 3), Plays("whisk_offended"), Wobbles(wool, 0.25, 0.6)),
            At(2.95, LooksAtCamera(), Hear("dog_growl")),
            At(3.48, Hide(wool))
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
            At(
                3.1,
                CloseUp().From(-14).Room(1.1),
                Plays("skygaze+face:m_shock"),
                Hear("fall_whistle"),
                Stands((0.1, 2.5, 0.15)).By(fish),
                FliesOnto(fish, Bone.Head, 0.7, arc: 0, above: 0.12)
            ),
            // It lived in the balloon, and comes down last.
            At(3.87, Plays("whisk_drenched+face:m_shock"), Hangs(fish, Bone.Head, (0.2, 0.04, 0.04), roll: 75), Hear("squeak_toy")),
            At(4, Wobbles(fish, 0.25, 1.5, 5)),
            At(5.1, GoesForTheCat)
        );
    }

    /// <summary>It is so good that she opens her mouth for more. The cat has more.</summary>
    public static Reel Caked()
    {
        SceneObject cake = Prop(PowerUps.Cake.Look, default, 1.2).Hidden(),
            more = Prop(PowerUps.Cake.Look, default, 1.2).Hidden();
        var cream = Prop(Splats.WhippedOnFace, default, 1.08).Hidden();
        var cherry = Prop(CatLooks.Cherry, default, 1.2).Hidden();
        return Film(
            5.8,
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
                4.55,
                Hide(more),
                Hear("splat", 0.5),
                Hangs(cherry, Bone.Head, (0.02, 0.31, 0.15)),
                CloseUp().From(12).Room(1.15),
                Plays("yum+face:m_bliss"),
                Says("vorla_yum")
            ),
            At(5.25, Rages),
            At(5.6, GoesForTheCat)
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
                Burst(Trace.Splash, head, 0.7, Palette.Pink)
            );
    }

    /// <summary>She catches it, and eats it. Then she runs, for as long as the game lets her.</summary>
    public static Reel Spiced()
    {
        var burger = Prop(PowerUps.Burger.Look, default, 0.8).Hidden();
        var steam = Effect(Trace.EarSteam);
        return Film(
            5,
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
                3.4,
                Medium(head.Ahead(0.7)).From(80).Room(1).OrMirrored(),
                Hide(steam),
                Hear("ignite"),
                Shake(5),
                Plays("whisk_burns"),
                Wears(Trace.FireBreath, 0.75),
                Says("vorla_scream_long")
            ),
            At(4.95, Event(nameof(AiLocomotion.GetRandomWaypointForBurgerEndRun)))
        );
    }

    /// <summary>It has smoothed her wrinkles, and she can't see enough of herself. Nor does she see where the iron is now.</summary>
    public static Reel Ironed()
    {
        var iron = Prop(PowerUps.Iron.Look, default, 1.15).Hidden();
        var steam = Effect(Trace.Steam);
        var mirror = Prop(Teaser.PropLooks.LookingGlass, default, 1.15).Hidden();
        Spot toe = On(0.1, 0.07, 0.47, 90),
            falling = toe.Shifted(0, 0.55, 0.18),
            held = On(0.42, 1.3, 0.4, -40);
        return Film(
            6.2,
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
            At(3.4, Slides(falling, 0.3).By(iron).Eased(Ease.InSine), Hear("fall_whistle"), Plays("stand+arms:tz_primps+face:m_suspect")),
            At(
                3.7,
                Hide(mirror),
                LooksAway(),
                LetsGo(Bone.RightHand),
                Reaches(Bone.RightFoot, On(0.1, 0.03, 0.42), 0),
                Insert(toe.Up(0.15).Around(0.34)).From(-25, above: 8),
                Stands(falling).By(iron),
                Slides(toe, 0.25).By(iron)
            ),
            At(3.95, Bang("bonk", 6), Burst(Trace.Pow, toe, 0.7), Wobbles(iron, 0.25, 0.5)),
            At(
                4.5,
                LetsGo(Bone.RightFoot),
                Plays("kid_sat+face:m_cry"),
                Says("vorla_bear_trap"),
                Wears(Trace.Tears),
                Slides(toe.Shifted(0.42, -0.07, 0.1), 0.2, arc: 0.15).By(iron)
            ),
            At(4.75, Medium(iron).From(15).Room(0.95)),
            At(5.9, Hide(iron), GoesForTheCat)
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
