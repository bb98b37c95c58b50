/*
 * Builds a level in which a pill in her drink sends the woman at the table to sleep, so that the
 * boy can take the key from her neck. Build chains the scene objects: mixing the pill calls her,
 * her arrival plays OneSip, that film hands over to Sleep, and Sleep holds the key he taps. The
 * tap plays Stolen and completes the level, while salt in the drink leads to SheSeasonsHim
 * instead. If the sleep runs out first, a reset switches the used steps off and the drink on
 * again. The films place people and props by spots measured from her chair.
 */
using Content.Gags;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He mixes a sleeping pill into her drink, and takes the key from her necklace while she sleeps.</summary>
static partial class NecklaceKey
{
    /// <summary>
    /// Seconds that the sleep film runs. Build works out her stay as 45 + 8 and the wake-up as 45 +
    /// 7.9, and both additions have to cover the 7 seconds of OneSip that come first. If OneSip
    /// gets longer, raise both, or the reset cuts into her sleep.
    /// </summary>
    const double Sleeps = 45;

    /// <summary>Her chair, with the window behind it.</summary>
    static readonly Spot chair = On(13.78, 0, 15.1, 270).Seat,
        saucer = chair.Shifted(0.32, 0.765, 0),
        lunch = chair.Shifted(-0.05, 0.765, 0.28),
        sniffs = chair.Shifted(1.05, 0, -0.72).Facing(saucer);

    /// <summary>A bone of the teacher herself, for a film in which she isn't the actor.</summary>
    static Role Her(Bone bone) => new() { path = "Neighbor", bone = bone };

    /// <summary>
    /// The pieces are made in the order in which they need each other: drinks before mixed, because
    /// the pill sets her going, and film before key, because the key reads its waiting time from
    /// the film. Steps start when their objects are switched on, so the reset near the end must
    /// switch them off before they can happen again.
    /// </summary>
    [Template("Levels/Ep4Lvl3Necklace")]
    static SceneObject Build()
    {
        var necklace = Necklace();
        // The tag goes only on the necklace she wears during play. Stolen calls Necklace again for
        // the one in its film, and that one stays untagged.
        necklace.Tag = "Necklace";
        var cup = Prop(Teacup, saucer);
        var potion = Prop(Potion);
        // The potion and its bubbles belong to the cup, so OneSip only has to move and tilt the
        // cup to take them along, until it hides the potion once she has drunk.
        cup.With(potion.With(Effect(Trace.Bubbles, (0, 0.16, 0), 0.25, "D9A8FF").Shown()));

        var pills = Item(SLEEPING_PILLS, On("bathroom/linen").Aside(0.26));
        pills.LocalScale *= 1.5f;
        // The drink is offered afresh each time she wakes, so the pills he has found must serve
        // for more than one mixing.
        pills.Get<ItemCollection>()!.isReusable = true;
        pills.Get<ItemCollection>()!.reusabilityCount = 3;

        var drinks = SheComes(chair, Enemy_States.DrinkTeaDizzyAndSleep).SetsOutAfter(3).Stays(Sleeps + 8, looksOut: false);
        // One salt object serves three calls: SpoiltBy gets it for the spoilt drink, SheFindsOut
        // as the thing she notices, and SheSeasonsHim to hide it, because she holds a shaker of
        // her own there.
        var salt = Prop(SALT, saucer.Up(0.12), 1.3);
        var drink = Target("Her drink", saucer.Up(0.12), size: (1.4, 0.7, 1.5))
            .SpoiltBy(
                SALT,
                SheFindsOut(
                    sniffs,
                    salt,
                    advice: "Salt wakes everybody up. What makes her sleepy is in the bathroom",
                    ends: SheSeasonsHim(salt)
                ),
                salt
            );
        // The pill does two things at once: it sets off drinks, which brings her to the chair, and
        // it makes the potion appear in the cup.
        var mixed = drink.Wants(SLEEPING_PILLS, drinks).Then(potion).Sounds("pour");
        // One pill is enough, so he can't put another into her drink.
        mixed.Hides(0.3, drink);

        // This is the salt he can pick up, not the prop above that stands at her drink. It goes to
        // Stolen so that the film can clear it from the table.
        var shaker = Item(SALT, On("dining/table").Shifted(0.4, 0.005, -0.97));
        var film = Stolen(shaker);
        var key = Tap<NecklaceCollection>(
            "Take the key",
            chair.Up(0.9),
            take =>
            {
                take.showLevelComplete = true;
                // The film starts 0.6 seconds after the tap and lasts 5.2, so the level counts as
                // complete after 5.8 seconds, just when the film ends. The 0.6 here must stay
                // equal to the one in key.Then below.
                take.waitForLevelComplete = film.Seconds + 0.6f;
            },
            near: 1.7
        );
        var asleep = new Deed(Group("She sleeps", chair));
        // The tap target for the key starts hidden and is handed to the sleep film, so he can take
        // the key only while she sleeps. Don't add it to the level on its own.
        asleep.Done.With(Sleep(key.Object.Hidden()));
        drinks.CutsAwayTo(OneSip(cup, potion, asleep), Call.Switch(asleep.Done, true));
        // The necklace she wears is hidden here because Stolen hangs its own copy at the same
        // place on her chest; otherwise both would be seen.
        key.Then(0.6, film.On(new LevelFilm { takesScreen = true, mark = drinks }, "Film").Object).Hides(necklace);

        // When she wakes, everything starts again with another drink.
        var wakes = new SceneObject("She wakes");
        // What one round has switched on. The drink isn't in the list, because mixed hides it and
        // the reset has to bring it back. The object wakes switches itself off too, so that it can
        // be switched on again in the next round.
        SceneObject[] over = [asleep.Done, mixed.Done, drinks, wakes];
        wakes.Add(
            new DelayedEventCall
            {
                callTime = 0.5f,
                eventToCall = new([Call.Switch(drink, true), .. over.Select(thing => Call.Switch(thing, false))]),
            }
        );
        // From her arrival, 7 seconds of sip and 45 of sleep end at 52. This comes at 52.9, just
        // before her stay of 53 is up, and the delay of 0.5 puts the reset at 53.4, when she has
        // finished.
        drinks.OnArrival(Sleeps + 7.9, wakes);

        // The necklace isn't placed among the parts like the cup. A one-second film that runs
        // meanwhile hangs it on her chest, and it needs Her to find the bone, because she isn't
        // the actor of that film.
        return Level(
            "Ep4Lvl3Necklace",
            playerAt: Start.BackGarden,
            herDay: [Does(Enemy_States.Sit, chair, 6), Does(HappyToWatchTv).For(20), SitAndUseLaptop1, Cooking],
            comesLookingAfter: 150,
            opening: Film(4.4, At(0, Wide(cup).From(30, above: 14)), At(2, CloseUp(necklace).From(5), Hear("keys_jingle"))),
            locks: [Boarded(Window.Kitchen)],
            steps:
            [
                new("Find the sleeping pills", "the bathroom, below the cabinet", pills),
                new("Mix one into her drink", "the dining room, on the table", mixed),
                WaitsInHiding("Wait till she sleeps", asleep),
                new("Take the key from her necklace", "the dining room", key),
            ],
            parts:
            [
                cup,
                Prop(Tablecloth, On("dining/table")),
                Prop(Lunch, lunch),
                shaker,
                Pictured(saucer, "Her drink", 0.4f),
                Meanwhile(Film(1, Hangs(necklace, Her(Bone.Chest), aroundHerNeck))).Shown(),
            ]
        );
    }

    /// <summary>A sip; her eyes roll; her forehead hits the table, and the sausages hop.</summary>
    static Reel OneSip(SceneObject cup, SceneObject potion, Deed asleep)
    {
        var stars = Effect(Trace.Stars);
        // The cup must end as it began, because the scene can play again: it rises at second 1, is
        // back on the saucer at 2.9, and its turns of -35 and 35 cancel out. The first cue
        // switches asleep.Done off, so her sleep can't start before the call that follows this
        // film.
        return Film(
            7,
            At(0, Hide(asleep.Done, "Dining/Candelabra", "Dining/Flowers", "Dining/Glass", "Dining/Place2"), Show(Daylight())),
            At(0, Plays("necklace_sip"), Insert(cup).From(30, above: 30).Room(1.8)),
            At(0.6, Reaches(Bone.RightHand, cup, 0.4, beside: (0.14, 0.08, 0))),
            At(
                1,
                Medium(cup, lunch.Around(0.2)).From(-15, above: 10),
                Moves(cup, chair.Shifted(0, 1.1, -0.2), 0.6),
                Spins(cup, -35, 0, 0, 0.8)
            ),
            At(1.6, Hear("drink")),
            At(2.4, Hide(potion), Moves(cup, saucer, 0.5), Spins(cup, 35, 0, 0, 0.4), Says("vorla_yum")),
            At(3, LetsGo(Bone.RightHand), Hear("glass_clink"), Wears(stars), Says("vorla_dizzy"), Hear("dizzy")),
            At(4.6, Hear("fall_whistle")),
            At(
                5.25,
                Hide(stars),
                Bang("thud_body"),
                HandsOnTheTable(),
                Slides(lunch, 0.35, arc: 0.25).By("Lunch"),
                Hear("crash_dishes", 0.4)
            ),
            At(6, Says("vorla_snore"))
        );
    }

    /// <summary>He has put salt in her drink, so she salts him, too, and serves him with an apple in his mouth.</summary>
    static Reel SheSeasonsHim(SceneObject found)
    {
        Spot lies = On(13, 0.8, 14.6),
            serves = On(13.47, 0, 13.38, 318);
        SceneObject child = TheChild(lies),
            platter = Prop(Platter, lies).Hidden(),
            salt = Prop(SALT, size: 1.9).Hidden(),
            falls = new("Salt"),
            apple = Prop(Apple).Hidden();
        // The grains have an object of their own, hung on her and not on the shaker, so the
        // shaker's roll and wobble don't throw them about. They start at height 1.47, which is
        // 0.15 below the shaker.
        falls.Add(Specks.Drops(Color.White, rate: 70, speed: 0.5f, spread: 24, life: 0.5f, across: 0.035f));
        // The last of these is no bone but a ball of space 1.66 above the place where she stands.
        // It keeps her head in the picture along with the child on the platter.
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair),
            bun = serves.Up(1.66).Around(0.2);
        // The first cue frees her right hand and her eyes from earlier films before the hand
        // reaches for the shaker. The apple stays hidden until 1.6, when it's hung at his head and
        // pops up.
        return Film(
            4.6,
            At(
                0,
                Hide("Dining/Candelabra", "Dining/Flowers", "Lunch", "Teacup", found),
                LetsGo(Bone.RightHand, 0),
                LooksAway(),
                Stain(Color.White, Stained.Face)
            ),
            At(0, Stands(serves), Plays("necklace_seasons"), Show(child, platter), Plays("necklace_served").By(child)),
            // She can't turn at second 0, because she is still turning towards the camera after the previous film.
            At(0.05, Turns(serves.Yaw, 0)),
            At(0, Hangs(salt, Actor, On(0.5, 1.62, 0.4), roll: 155), Hangs(falls.Hidden(), Actor, (0.53, 1.47, 0.44))),
            At(0, Reaches(Bone.RightHand, salt, 0, (0, 0.1, 0)), Wobbles(salt, 0.2, 4, 5)),
            At(
                0,
                Medium(hair, salt, lies.Around(0.3), bun).From(-42, above: 6).Room(0.94).By(child),
                Says("vorla_hum_2"),
                HearChild("ouch")
            ),
            At(0.2, Dusted(Color.White, 0.4).By(child)),
            At(
                1.6,
                Hangs(apple, head, (0, 0.035, 0.175)),
                Pops(apple, 0.7, 0.2),
                Bang("squeak_toy", 1.5),
                Plays("necklace_stuffed").By(child)
            ),
            At(2.6, LooksAtCamera().By(child)),
            At(3.3, Plays("necklace_tasty"), Hide(falls), Says("vorla_yum"))
        );
    }

    /// <summary>
    /// Everything about her sleep belongs to one film, even his chance to take the key, so that anything that wakes her stops all of it.
    /// </summary>
    static SceneObject Sleep(SceneObject key)
    {
        var slumber = Effect(Trace.Sleep);
        // These components sit on the slumber effect, so they belong to the sleep film like the
        // snoring does, and end with it.
        slumber.Add<DameVorlaVoiceManipulation>();
        slumber.Add<stoprobbers>();
        slumber.Loops("vorla_snore");
        var film = Film(
            Sleeps,
            Plays("necklace_sleeps"),
            Event("EnableSleepingState"),
            Wears(Trace.Snores),
            Hangs(slumber, Actor, (-0.25, 1.3, 0.3)),
            Hangs(key, Actor, (0, 0.9, 0))
        );
        // The film is shown from the start but lies under asleep.Done, so it begins as soon as
        // that object is switched on.
        return film.On(new Punchline(), "Sleep").Object.Shown();
    }

    /// <summary>He swaps her necklace for sausages. She and the cat eat the same one from both ends, and meet in the middle.</summary>
    static Reel Stolen(SceneObject shaker)
    {
        // The cat starts 0.86 to her side and ends at 0.57. Its slide at 2.2 takes 0.6 seconds and
        // stops a little aside of the second spot, where the cue at 2.9 then stands it for the
        // kiss.
        Spot shares = chair.Shifted(0.86, 0.765, 0.15).Turned(-60),
            kissed = chair.Shifted(0.57, 0.765, 0.08).Turned(5);
        // The sausage is fixed to her head, and its far end is an empty object fixed to the cat's
        // head. StretchesTo spans the two, so it shortens by itself as the cat slides closer, and
        // needs no cue of its own.
        SceneObject child = TheChild(chair.Shifted(-0.45, 0.48, -0.34).Turned(20)),
            cat = Copy("People/Cat", shares, 1.4).Hidden(),
            loot = Necklace().Hidden(),
            garland = Prop(Garland, chair.Shifted(-0.82, 1.48, -0.1)).Hidden(),
            pearls = Prop(Pearls).Hidden(),
            itsEnd = new("Its end"),
            treat = Prop(Treat).With(new StretchesTo { end = itsEnd, length = 0.4f }).Hidden(),
            love = Prop(StockProps.Heart, chair.Shifted(0.6, 1.66, 0)).Hidden(),
            loveReturned = Prop(StockProps.Heart, chair.Shifted(0.78, 1.56, 0)).Hidden(),
            zzz = Effect(Trace.Sleep, chair.Shifted(0.3, 1.7, 0));
        Role hisHead = BoneOf(child, Bone.Head),
            hisHair = BoneOf(child, Bone.Hair),
            itsHead = BoneOf(cat, Bone.Head);
        // Strings here stand for roles found by their path, and the range from 1 to 6 gives
        // Dining/Place1 to Dining/Place6. The garland in his hand and the pearls at her neck are
        // two props for the same sausages, swapped at 1.1. Build reads the length of 5.2 for the
        // key's waiting time, so it can change freely.
        return Film(
            5.2,
            At(
                0,
                Plays("necklace_sleeps"),
                HandsOnTheTable(),
                Hide(
                    "Dining/HerChair",
                    "Dining/Chair1",
                    "Dining/Chair3",
                    "Dining/Candelabra",
                    "Dining/Flowers",
                    "Dining/Glass",
                    "Lunch",
                    "Teacup",
                    shaker
                ),
                Hide([.. Enumerable.Range(1, 6).Select(place => (Role)$"Dining/Place{place}")]),
                Show(Daylight(), child, garland, zzz),
                Hangs(loot, Bone.Chest, aroundHerNeck),
                Plays("necklace_pinches").By(child),
                Reaches(Bone.RightHand, loot, 0, (-0.07, 0, 0.05)).By(child),
                Reaches(Bone.LeftHand, garland, 0).By(child),
                Medium(hisHead, hisHair, garland).From(-8, above: 6),
                Says("vorla_snore")
            ),
            // Off comes the necklace, and on go the sausages.
            At(0.45, Moves(loot, chair.Shifted(-0.16, 1.4, 0.12), 0.4), Hear("keys_jingle")),
            At(
                1.1,
                LetsGo(Bone.RightHand).By(child),
                LetsGo(Bone.LeftHand).By(child),
                Plays("necklace_won").By(child),
                Hangs(loot, BoneOf(child, Bone.Chest), (0, 0.12, 0)),
                Hide(garland),
                Hangs(pearls, Bone.Chest, aroundHerNeck),
                Pops(pearls),
                Bang("star", 1)
            ),
            // She tastes the sausages in her sleep. The cat has smelled them, too.
            At(
                1.7,
                Hide(zzz),
                Stands(shares).By(cat),
                Plays("necklace_nibbles").By(cat),
                Plays("necklace_munches"),
                Hangs(itsEnd, itsHead, (0, -0.01, 0.125)),
                Hangs(treat, Bone.Head, (0, 0.035, 0.12)),
                Hear("eat"),
                CloseUp(itsHead, hisHead, hisHair).From(6, above: 3).Room(0.92)
            ),
            At(2.2, Moves(cat, kissed.Aside(0.12), 0.6)),
            At(
                2.9,
                Hide(treat),
                Plays("necklace_smacks"),
                Plays("necklace_smacked").By(cat),
                Stands(kissed).By(cat),
                Plays("necklace_sees").By(child),
                Pops(love, 0.5),
                Bang("squeak_toy", 2),
                CloseUp(itsHead, hisHead, hisHair).From(26, above: 3).Room(0.92)
            ),
            At(
                4.1,
                CloseUp(itsHead, hisHead, hisHair, chair.Shifted(0.1, 0.95, 0.15).Around(0.06)).From(26, above: 3).Room(0.9),
                LooksAtCamera().By(child),
                LooksAtCamera().By(cat),
                Plays("necklace_hushes").By(child),
                Reaches(Bone.RightHand, hisHead, 0.15, (0.01, -0.02, 0.15)).By(child)
            ),
            At(4.1, Reaches(Bone.RightHand, BoneOf(cat, Bone.Chest), 0.25, (0, -0.05, -0.16)), Says("vorla_yum")),
            // The cat falls for her, too.
            At(4.65, LooksAway().By(cat), Plays("necklace_purrs").By(cat), Pops(loveReturned, 0.35), Hear("purr"))
        );
    }

    /// <summary>
    /// Its 0 counts from the cue that holds it, so her hands come down at 5.25 in OneSip and at
    /// once in Stolen. The height of 0.79 is just above the 0.765 at which the saucer and the lunch
    /// stand.
    /// </summary>
    static Cue HandsOnTheTable() =>
        At(0, Reaches(Bone.LeftHand, chair.Shifted(-0.28, 0.79, 0.08), 0.1), Reaches(Bone.RightHand, chair.Shifted(0.3, 0.79, 0.08), 0.1));

    /// <summary>Where the necklace hangs, measured from her chest.</summary>
    static readonly Spot aroundHerNeck = (0, 0.17, 0.01);

    /// <summary>
    /// Each call makes a new necklace. It has no place of its own, because the films hang it on a
    /// chest or move it.
    /// </summary>
    static SceneObject Necklace() => Group("Necklace", default, Prop(Chain), Prop(Key, (0, -0.1, 0.14)));

    static SceneObject Daylight() => Light("E8F4FF", chair.Shifted(0, 1.6, 0), 2, 3);
}
