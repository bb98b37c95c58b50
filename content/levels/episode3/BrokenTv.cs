/*
 * Builds a level in which the television is broken while the woman who watches it is lured away by
 * a knock. Build wires it up: Knocker makes the knock that calls her, and one target on the screen
 * takes either the hammer or, with gloves, the bottle filled in BottleAndTap. Both ways end in the
 * same deed, which shows the cracked glass, plays Smashed and sends her back, and her return wins
 * with the film OnTheAir. Water without gloves leads to ShortCircuit instead. The target, the
 * props and the films share the static spots, which keeps them aligned.
 */
using Content.Gags;
using Content.HouseParts;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.Searching;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He knocks at the front door, and smashes her television while she looks for whoever knocked.</summary>
static partial class BrokenTv
{
    /// <summary>
    /// The screen is worked out from tv, and static fields are initialised in the order they are
    /// written, so tv has to stay in front of it. Props, sparks and cameras are placed from these
    /// two, and move along when tv is moved.
    /// </summary>
    static readonly Spot tv = On(3, 0, 15.08),
        screen = tv.Shifted(-0.09, 0.79, 0.44),
        sofa = On("living/sofa").Seat,
        sink = On("kitchen/tap").Shifted(0, 0.02, 0.3);

    /// <summary>
    /// The pieces are made in the order in which they need each other: the glass goes into her
    /// winning film, that film into her return, her return into the broken deed, and the deed into
    /// the target and the knocker.
    /// </summary>
    [Template("Levels/Ep3Lvl4Tv")]
    static SceneObject Build()
    {
        var hammer = Item(HAMMER, On("westgarden/bench").Turned(60));
        // The glass stands 0.02 in front of the screen. OnTheAir sets its hollow at 0.005 and the
        // eyes at 0.01, so both lie behind the glass until it flies off.
        var glass = Prop(CrackedScreen, screen.Ahead(0.02));
        // She sets out 2 after the television breaks, and reaching the spot wins the level with
        // OnTheAir. The film gets this very glass, because it has to wobble it and throw it across
        // the room.
        var returns = SheComes(On(4.4, 0, 20.4, 290), Enemy_States.TvBreakReaction).SetsOutAfter(2).Wins(OnTheAir(glass));
        // Whatever breaks the television only has to switch on this deed. The glass, her return
        // and the film of Smashed hang on it once, and needn't be repeated for hammer and water.
        var broken = new Deed(screen.Put(new("Broken TV"))).Then(glass, returns, Meanwhile(Smashed()));
        // Two items work here. The hammer needs nothing else. The water bottle also names GLOVES
        // as what he must wear and ELECTRIC_SHOCK as the state he falls into without them, which
        // is the state that Fells answers below with ShortCircuit.
        var set = Target<ActionBasedItemPlacer>(
            "Her television",
            screen,
            size: (1, 0.7, 0.2),
            placer =>
                placer.dependencyObjects = [
                    new() { primaryDependencyItem = HAMMER, changedStateObjects = [broken.Done] },
                    new()
                    {
                        primaryDependencyItem = WATER_BOTTLE,
                        playerPropDependency = GLOVES,
                        changeInPlayerState = PlayerState.ELECTRIC_SHOCK,
                        changedStateObjects = [broken.Done],
                    },
                ]
        );
        set.Wants(HAMMER).Sounds("glass_break");
        // No bottle of water lies about in the house: the item gets this name only at the tap in
        // BottleAndTap. Without that part, this second way of breaking the set could not be
        // reached.
        set.Wants(WATER_BOTTLE).Then(Effect(Trace.Puddle, tv.Ahead(0.6))).Sounds("stun_gun");
        // Once the set is broken its target goes, so a second item can't be used on it and set off
        // the deed again.
        broken.Hides(set);

        // The knocker is given the broken deed as its end: knocking calls her as often as he likes
        // until the television is smashed, and no longer after that.
        var knocked = Knocker(until: broken);
        // Wherever he can open the glass door: on all the flagstones, a little beside them, and a step into the living room.
        var isRound = Reach("The terrace", (-1.1, 0, 17), 4.2, 6.4).After(knocked);
        // Select calls Does afresh for each of her four chores, where Enumerable.Repeat would put
        // one and the same result in the list four times. The hammer step ends with the broken
        // deed as well, since he may use water and never fetch the hammer. Fells is given her
        // return to stop, so that the shock isn't followed by her winning visit.
        return Level(
            "Ep3Lvl4Tv",
            playerAt: Start.Path,
            herDay: [.. Enumerable.Range(0, 4).Select(_ => Does(WatchingModelCompetitionOnTV).At(sofa))],
            glimpse: screen.Around(0.5),
            season: GameSeasonType.Snowy,
            locks: [Boarded(Window.Living)],
            steps:
            [
                new("Get a hammer", "the side garden, on the bench", hammer) { Until = broken, IsOnTheWay = true },
                new("Knock at the front door", "the porch. The brass cat beside the door is the knocker", knocked) { IsOnTheWay = true },
                new("Run round to the terrace", "the side garden, at the living room's glass door", isRound)
                {
                    IsOnTheWay = true,
                    KnowsPlace = true,
                    LeadsTo = [On(-1, 0, 17).Put(new("In front of the terrace door"))],
                },
                new("Break the TV", "the living room, opposite the sofa", broken) { Again = ("she is on the sofa", "knock again") },
                TakesCover,
            ],
            parts:
            [
                BottleAndTap(),
                Item(GLOVES, On("kitchen/counter").Shifted(0.35, 0, 0.1)),
                Fells(
                    PlayerState.ELECTRIC_SHOCK,
                    ShortCircuit(),
                    "Zapped!",
                    "Water and wires need rubber gloves. So do you",
                    stops: returns
                ),
            ]
        );
    }

    /// <summary>
    /// Makes the door knocker and hands it back as a deed, so that Build can use it both as a step
    /// and as the condition for running round to the terrace. The argument is the deed that ends
    /// its effect on her.
    /// </summary>
    static Deed Knocker(Deed until)
    {
        var answers = SheComes(On(8, 0, 28, 20), Enemy_States.LookAround).SetsOutAfter(2).Says("vorla_ask", "vorla_mutter").Stays(45);
        var knock = new SceneObject("Knock");
        knock.Add(new AudioSource { Clip = Line("knock") });
        // DoorKnock goes on to NextPoint after the sound, and EachTime starts her walk to the door
        // anew with each knock until the given deed is done.
        knock.Add(new DoorKnock { NextPoint = EachTime(until, answers) });
        // `DoorKnock` switches its parent's parent off again after a second, so that the next knock can switch it on.
        var knocking = Group("Knocking", default, Group("Ring", default, knock)).Hidden();
        var knocker = HouseThing<EnvironmentInteractable>("The knocker", "frontgarden/knocker", size: 0.1);
        // The two lists belong together by position: each object to enable has its delay at the
        // same index, here 0 for both. An object added to one list needs a number in the other.
        knocker.It.objectsToEnable = [knocker.Done, knocking];
        knocker.It.objectsEnableTime = [0, 0];
        return knocker;
    }

    /// <summary>Once he has filled the bottle at the tap, it counts as a different item.</summary>
    static SceneObject BottleAndTap()
    {
        // The filled bottle is no separate item. It is this same one with the water attached to
        // it, so what he carries changes its name and its tooltip while it stays in his hand.
        var bottle = Item(EMPTY_BOTTLE, On("kitchen/counter").Shifted(0.6, 0, 0.1));
        // There is no check for null here: an item without an ItemCollection would fail on the
        // next line, while the level is being built.
        var carried = bottle.Get<ItemCollection>()!;
        carried.isPlaceableItem = carried.isRemovableApplier = carried.isReusable = true;
        var water = Prop(WATER_BOTTLE, default, 1.03);
        // Both changes happen when the water is enabled: the item takes the name WATER_BOTTLE,
        // which is what the television asks for, and its tooltip becomes "Bottle of water".
        // Enabling the water is therefore what fills the bottle.
        water.Add(new ChangeItemName { itemNameToAssign = WATER_BOTTLE });
        water.Add(new EventPatcher { eventsToDispatchOnEnable = new(Call.Set(carried, c => c.toolTipTex, "Bottle of water")) });
        bottle.With(water);
        var tap = Target("Under the tap", sink, size: (0.5, 0.06, 0.4));
        // The tap must not use up the bottle, or he would have nothing left to carry to the
        // television.
        tap.It.usesUp = false;
        // The water follows 0.6 after he uses the bottle, which leaves time for the pouring sound
        // to begin.
        tap.Wants(EMPTY_BOTTLE).Then(0.6, water).Sounds("pour");
        return Group("Water", default, bottle, tap);
    }

    /// <summary>
    /// Plays alongside her return for both ways of breaking the set. It also does the bookkeeping:
    /// the set is told by name that it can no longer be used, and TV_BREAK goes to the manager's
    /// completed tasks. Using nameof makes the compiler notice when one of these methods is
    /// renamed.
    /// </summary>
    static Reel Smashed() =>
        Film(
            1,
            Hide("TV/Tube"),
            Event(nameof(InteractWithTV.ToggleIneractable), false).By("Living/TV"),
            Burst(Trace.Sparks, screen.Ahead(0.1)),
            Event(nameof(PlayerTaskManager.AddToCompletedTasks), PlayerTaskName.TV_BREAK).By("Manager")
        );

    /// <summary>
    /// Two eyes look out of the broken television, and then a rubber duck on a spring bops her on the nose.
    /// She goes in after the duck, gets stuck in the set, and is on the air herself.
    /// </summary>
    static Reel OnTheAir(SceneObject glass)
    {
        // She kneels facing the screen, and the duck below is turned to face this spot, so the
        // spring shoots straight at her.
        var kneels = screen.Floor.Shifted(-0.7, 0, 0.55).Facing(screen);
        // These wait hidden until a cue brings them in. The bird has a variable of its own, apart
        // from the duck's group, because at 8.5 its head turns alone while the whole spring
        // wobbles.
        SceneObject remote = Prop(Remote).Hidden(),
            hollow = Prop(Hollow, screen.Ahead(0.005)).Hidden(),
            eyes = Prop(EyesInTheDark, screen.Shifted(0.05, -0.04, 0.01)).Hidden(),
            bird = Prop(Sanitary.Duck.Mesh, (0, -0.12, 0.42), 1.9),
            duck = Group("Duck on a spring", screen.Facing(kneels), Prop(Spring), bird).Hidden(),
            set = Prop(HollowSet).Hidden();
        // Cues without By are hers. At 2.9 the eyes blink: they are squashed to 0.08 of their
        // height in 0.06, and open again 0.12 after the blink began. At 6.2 the house's own
        // television is hidden in the same moment as the hollow one is hung on her head, so there
        // are never two to be seen.
        return Film(
            9.2,
            At(0, Stands(sofa), Plays("tv_clicks"), Hangs(remote, Bone.RightHand), Medium(remote).From(-35, above: 14)),
            At(0.3, Hear("light_switch"), Says("vorla_hm")),
            At(0.9, Hear("light_switch")),
            At(1.2, Hear("light_switch")),
            At(1.4, Insert(screen.Up(0.1).Around(0.62)).From(15, above: 8), Hear("lamp_buzz"), Wobbles(glass, 0.1, 0.5, 8)),
            At(1.9, Show(hollow), Bang("explosion", 5), Burst(Trace.Sparks, screen.Ahead(0.2), 1.4)),
            At(
                1.9,
                Flies(glass, tv.Shifted(0.5, 0.05, 1.3), 0.6, arc: 0.35, spin: -80),
                Burst(Trace.Dust, screen.Ahead(0.1), 0.6, "4A4550")
            ),
            At(2.4, Hear("glass_break"), Pops(eyes, seconds: 0.15), Hear("squeak_toy", 0.5)),
            At(2.9, Grows(eyes, new Vector3(1, 0.08f, 1), 0.06), At(0.12, Grows(eyes, 1, 0.06))),
            At(3.3, Hide(remote), Stands(kneels), Plays("tv_peers"), Medium(screen.Around(0.3)).From(-70, above: 6), Says("vorla_ask")),
            At(4.5, Hide(eyes), Show(duck), Grows(duck, new Vector3(0.6f, 0.6f, 0.05f), 0), Grows(duck, 1, 0.1), Hear("spring")),
            At(
                4.58,
                Plays("tv_bopped"),
                Bang("squeak_toy", 5),
                Burst(Trace.Pow, screen.Shifted(0, 0.2, 0.5), 0.7),
                Wobbles(duck, 0.2, 1.2, 4)
            ),
            At(5.5, Says("vorla_anger"), Hear("squeak_toy", 0.6)),
            At(6, Grows(duck, new Vector3(0.6f, 0.6f, 0.05f), 0.1), Hear("boing_small"), Slides(kneels.Ahead(0.3), 0.15)),
            At(6.2, Hide(duck, hollow, "Living/TV"), Stands(sofa), Plays("tv_stuck"), Hangs(set, Bone.Head, (0, 0.12, 0))),
            At(6.2, Reaches(Bone.RightHand, set, 0, (0.48, -0.1, 0.19)), Reaches(Bone.LeftHand, set, 0, (-0.37, -0.1, 0.19))),
            At(6.2, Medium(set).From(-14, above: 2), Bang("crash_dishes", 6), Burst(Trace.Dust, sofa.Shifted(0, 1.4, 0.2), 0.5)),
            At(7.3, LetsGo(Bone.RightHand, 0), LetsGo(Bone.LeftHand, 0), Plays("tv_watches"), Hear("thud_body")),
            At(7.6, CloseUp(set).From(0, above: 2), Hear("lamp_buzz")),
            At(7.8, Hangs(duck, set, (0.2, -0.12, -0.06), pitch: -8), Pops(duck, 0.8, 0.2), Hear("spring"), Hear("squeak_toy")),
            At(8.5, Spins(bird, 0, -75, 0, 0.12), Hear("squeak_toy"), Says("vorla_disgust"), Wobbles(duck, 0.2, 0.7, 4))
        );
    }

    /// <summary>
    /// He pours water into the television without wearing gloves, and gets an electric shock. The last of the current lights a bulb.
    /// </summary>
    static Reel ShortCircuit()
    {
        // The child, the current and both lights are placed from this one spot beside the set, so
        // they have to be moved together by changing it here.
        var stands = tv.Floor.Shifted(0.75, 0, 1.05).Turned(-8);
        SceneObject child = TheChild(stands),
            bolts = Prop(Current, stands).Hidden(),
            flicker = Light("8FE8FF", stands.Shifted(0, 1, 0.9), 1.6, 3),
            bottle = Prop(WATER_BOTTLE, size: 1.7).Hidden(),
            bulb = Prop(Bulb, size: 1.5).Hidden(),
            shine = Light("FFD070", stands.Shifted(0.3, 1.1, 0.6), 2, 3);
        // The child is the actor here, hence By(child) on the poses and reaches. The current runs
        // from 0 to 0.7, then the bulb glows until it bursts at 1.35. Soot is laid on in two
        // steps, 0.42 with the current and 0.85 with the burst, and the film ends at 3.
        return Film(
            3,
            At(0, Show(child, bolts, flicker), Plays("tv_wired").By(child), HairOnEnd(child), Wobbles(bolts, 0.12, 0.9, 12)),
            // He holds the bottle by its neck.
            At(0, Hangs(bottle, child, (-0.47, 0.5, 0.2), roll: 12), Reaches(Bone.LeftHand, bottle, 0, (0, 0.2, 0)).By(child)),
            At(0, Medium(screen.Around(0.3)).From(4, above: 2).By(child), Bang("stun_gun", 6), HearChild("scream")),
            At(
                0.7,
                Hide(bolts, flicker, bottle),
                LetsGo(Bone.LeftHand, 0).By(child),
                Dusted("3E3742", 0.42).By(child),
                Wears(Trace.Smoke, 0.8, body: child),
                Hangs(bulb, child, (0.36, 0.92, 0.16)),
                Reaches(Bone.RightHand, bulb, 0, (0, -0.02, 0)).By(child),
                Show(shine),
                CloseUp(BoneOf(child, Bone.Hair), bulb).From(6, above: 2).By(child),
                Hear("light_switch"),
                Hear("lamp_buzz")
            ),
            At(1.2, Wobbles(bulb, 0.15, 0.2, 12), Hear("lamp_buzz")),
            At(
                1.35,
                Hide(bulb, shine),
                LetsGo(Bone.RightHand).By(child),
                Bang("glass_break", 4),
                Burst(Trace.Sparks, stands.Shifted(0.36, 1.05, 0.16)),
                Burst(Trace.Dust, stands.Shifted(0.36, 1.05, 0.16), 0.6, "5A5560"),
                Dusted("3E3742", 0.85, Stained.Face).By(child),
                LooksAtCamera().By(child)
            )
        );
    }

    /// <summary>
    /// Takes one of two sets of spikes to suit the child, and hangs it on the head bone so that it
    /// follows the pose. ShortCircuit has no cue that removes it, so the hair stands up to the end.
    /// </summary>
    static Cue HairOnEnd(SceneObject child) => Hangs(OfTheChild(JorysSpikes, WelnasSpikes), BoneOf(child, Bone.Head), (0, 0.2, -0.02));
}
