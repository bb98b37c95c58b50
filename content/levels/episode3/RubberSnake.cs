/*
 * Builds a level in which a rubber snake and a blanket must both be put on one target on her sofa.
 * `Build` makes a deed for each item and a third, `ready`, for the pair. Until `ready`, the snake
 * alone shows as `bare` and the blanket alone as `flat`, and an uncovered snake can be found and
 * thrown out, which `Bare` arranges by undoing the deed. Once `ready` is done, those go, the lumpy
 * blanket appears, and she comes to sit down and plays the film from `MoreAndMore`.
 */
using Content.Gags;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He hides a rubber snake under a blanket on her sofa. It is longer than she thinks.</summary>
static partial class RubberSnake
{
    /// <summary>
    /// The trap lies 0.58 to the side of the sofa's middle, and she sits at `sofa.Seat`. Both are
    /// measured from one anchor, so her reach for the snake stays right if the sofa moves.
    /// </summary>
    static readonly Spot sofa = "living/sofa",
        cushion = sofa.Shifted(0.58, 0.01, 0.04);

    [Template("Levels/Ep3Lvl2Snake")]
    static SceneObject Build()
    {
        // It lies on the side from which he comes. Further in, he would look at the bed, and hide under it.
        var cover = Item(SOFA_COVER, On("guestroom/bed").Aside(-0.42));
        // The film hides the tail by its path, "Lumpy blanket/Tail", when the longer snake takes
        // its place. Neither name may change here without that string.
        SceneObject flat = Prop(FlatBlanket, cushion),
            lumpy = Group("Lumpy blanket", cushion, Prop(LumpyBlanket), Prop(Tail).Named("Tail"));
        var ready = new Deed(cushion.Put(new("Covered snake"))).Then(lumpy);
        var seat = Target<ActionBasedItemPlacer>(
            "Her sofa",
            cushion,
            size: (0.7, 0.3, 0.7),
            placer =>
            {
                // Only the pair switches on `ready.Done`. One item alone does no more than its own
                // deed, `laid` or `covered`.
                placer.dependencyObjects =
                [
                    new()
                    {
                        primaryDependencyItem = FROZEN_SNAKE,
                        secondaryDependencyItems = SOFA_COVER,
                        changedStateObjects = [ready.Done],
                    },
                ];
            }
        );
        var laid = seat.Wants(FROZEN_SNAKE);
        var covered = seat.Wants(SOFA_COVER).Sounds("cloth");
        var snake = Item(FROZEN_SNAKE, On("dressingroom/makeuptable").Aside(-0.35));
        // Made after `laid`, because the discovery of the snake has to take that deed back.
        var bare = Bare(seat, laid);
        laid.Then(bare);
        covered.Then(flat);

        // If he leaves the snake uncovered for too long, she comes and finds it.
        var wantsToSit = SheGoesOnTo(SitOnSofa1);
        // The delay of 40 is his time to cover the snake. If he does it sooner, the group that
        // `ready` hides below holds `wantsToSit`, so she doesn't come even when the delay runs out
        // later.
        laid.Then(40, wantsToSit);

        // The level ends five seconds after she sits down.
        var finish = AroundHer(sofa.Seat, new Finish { reached = lumpy });
        // Her arrival switches on this box, which finds her and switches on `finish` 4.5 seconds
        // later. So `finish` has to be made first, and both boxes lie round the seat.
        var sat = AroundHer(sofa.Seat, new EnableObjectOnTrigger { ObjectToEnable = finish, WaitToEnableObject = 4.5f });
        var sits = SheComes(On(4.4, 0, 20.4, 290), Enemy_States.ReactionOnSpiderAttack).OnArrival(0, sat).Shows(MoreAndMore(lumpy));
        // Ends all that belongs to the unfinished trap in one go: the target, her wish to sit, the
        // bare snake with its box for noticing it, and the flat blanket. Otherwise the flat
        // blanket would lie in the lumpy one, and she could still throw out the snake.
        ready.Then(sits).Hides(seat, Group("Until both are there", default, wantsToSit, bare, flat));

        // The snake in `parts` is the spare for when she has thrown out the first. The steps lead
        // him only to the first one.
        return Level(
            "Ep3Lvl2Snake",
            playerAt: Start.WestGarden,
            herDay: [Does(Cooking).For(45), Does(SitDrinkTeaAndPlaceCup1).For(15), Cooking],
            comesLookingAfter: 150,
            glimpse: sofa.Around(0.7),
            season: GameSeasonType.Snowy,
            steps:
            [
                new("Find the rubber snake", "the dressing room, on her make-up table", snake),
                new("Find a blanket", "the guest room, on the bed", cover) { Until = covered },
                new("Put the snake on the sofa", "the living room, opposite the TV", laid),
                new("Cover it", "the living room", ready),
                TakesCover,
            ],
            parts: [Item(FROZEN_SNAKE, "fosterroom/jorysbed")]
        );
    }

    /// <summary>If she finds the snake uncovered, she throws it away, and he must bring another.</summary>
    static SceneObject Bare(Target seat, Deed laid)
    {
        var snake = Prop(FROZEN_SNAKE, cushion, 1.5);
        var thrownOut = new SceneObject("Thrown out").Hidden();
        // Undoes the laying of the snake: the target forgets its items, and the deed is open
        // again. The relay switches itself off last, so that the next discovery can switch it on
        // once more.
        Call[] undone = [Call.To(seat.It, s => s.ForgetItems()), Call.Switch(laid.Done, false), Call.Switch(thrownOut, false)];
        thrownOut.Add(new EventPatcher { eventsToDispatchOnEnable = new(undone) });
        var seen = Volume("Notice", default, new(0.6f));
        // The box gets the target's own layer, so it must be read from `seat` and not set to a
        // fixed value here.
        seen.Layer = seat.It.Object.Layer;
        seen.Tag = Constant.TAG.ItemObservingPoint;
        // Each list of objects goes by index with its list of times. The reset comes at 0.3 and
        // the snake goes at 0.5. Keep this order, because this component sits inside the snake and
        // goes off with it.
        seen.Add(
            new EnemyObserveableItem
            {
                itemName = FROZEN_SNAKE,
                itemType = ItemType.EATABLE,
                waitTimeOnEncounterWithMe = 3.5f,
                animationOnStartNavigation = Enemy_States.Walk,
                animationOnReachPointAndDodgeItem = Enemy_States.Walk,
                navAgentSpeedOnReachPointAndEncounterItem = 0,
                animationOnReachPointAndEncounterItem = Enemy_States.GetAngryAndThrowFireE,
                startDialogue = Line("vorla_hm"),
                endDialogueOnEncounter = Line("vorla_disgust"),
                objectsToEnableOnEndAndEncounter = [thrownOut],
                timeForEnableObjectsOnEndAndEncounter = [0.3f],
                objectsToDisableOnEndAndEncounter = [snake],
                timeForDisableObjectsOnEndAndEncounter = [0.5f],
                navigationStartCameraAngle = new(8, 200, 0),
                navigationStartCameraPosition = new(0, 1.6f, -2.3f),
                cameraAngleOnNavEndAndEncounterItem = new(6, 200, 0),
                cameraPositionOnNavEndAndEncounterItem = new(0, 1.5f, -2.2f),
            }
        );
        // As a part of the snake, the box is there only while the uncovered snake is.
        return snake.With(seen);
    }

    /// <summary>
    /// She pulls out more and more of the snake, until its head rears up to look at her, and the rest wraps her up.
    /// Then she pulls out its plug, and the snake takes off with her. Only after the flight does she read its label.
    /// </summary>
    static Reel MoreAndMore(SceneObject lumpy)
    {
        // She sits in `seat` at the beginning and after the flight. `onTop` is where she struggles
        // from 4.3 on and where the flight starts.
        Spot seat = sofa.Seat,
            onTop = sofa.Shifted(0, -0.03, 0.08);
        // Each piece is one stage of the same snake: pulled out, rearing, coiled round her, and
        // limp. The cue that brings in a stage also hides the one before, so two never show
        // together. `spent` needs no cue of its own, because it is part of `limp`.
        SceneObject length = Prop(Length, cushion.Shifted(-0.04, 0.05, -0.02)).Hidden(),
            rearing = Group(
                    "Rearing",
                    cushion.Shifted(0.05, 0, 0.1).Turned(-65),
                    Prop(Neck),
                    Prop(Head, (0, 0.8, 0.02)),
                    Prop(Tag, On(0.02, 0.27, 0.12, 60), 0.5)
                )
                .Hidden(),
            coils = Prop(Coils).Hidden(),
            head = Prop(Head).Hidden(),
            plug = Prop(Plug).Hidden(),
            tongue = Prop(Tongue).Hidden(),
            label = Prop(Label).Hidden(),
            jet = Effect(Trace.Steam, default, 1.1),
            spent = Prop(SpentHead, On(0.34, 0.4, 0.16, 66), 1.25).Tipped(24),
            limp = Group("Limp snake", default, Prop(Limp), spent).Hidden();
        // All the air comes out of the end that had the plug.
        var air = jet.Child(0).Get<Particles>()!;
        (air.Rate, air.Speed, air.Life) = (26, 3.4f, 0.5f);
        // The snake gets longer by scale alone: 0.1 at once, 0.5 by 2.15, and 1.16 by 2.75, before
        // `rearing` replaces it at 3.1. From 4.3 on, coils, head and plug hang on her chest, so
        // they go wherever she does. The jet hangs at -0.74 to the side, where the plug was, so
        // that the air seems to come out of the hole. The flight's last leg starts at 7.4 and
        // takes 0.38, so it is over at 7.78, just before the cut at 7.85 puts her back in her
        // seat.
        return Film(
            9.5,
            At(
                0,
                Stands(seat),
                Plays("snake_pulls"),
                Insert(cushion.Shifted(-0.25, 0.45, 0).Around(0.85)).From(10, above: 10),
                Says("vorla_hum_1")
            ),
            At(0.45, Hear("squeak_toy"), Wobbles(lumpy, 0.4, 0.6)),
            At(1.2, Medium(cushion.Up(0.1).Around(0.25)).From(12, above: 4), Says("vorla_hm")),
            At(
                1.8,
                Hide("Lumpy blanket/Tail"),
                Grows(length, new Vector3(1, 0.1f, 1), 0),
                Grows(length, new Vector3(1, 0.5f, 1), 0.35),
                Hear("squeak_shoe")
            ),
            At(2.4, Grows(length, new Vector3(1, 1.16f, 1), 0.35), Hear("squeak_shoe")),
            At(3.1, Hide(length), Pops(rearing, seconds: 0.3), Hear("boing"), Hear("cat_hiss"), Medium(rearing).From(4, above: 4)),
            At(3.1, Reaches(Bone.RightHand, rearing, 0.15, (0, 0.45, -0.1))),
            At(
                4.3,
                LetsGo(Bone.RightHand, 0),
                Hide(rearing),
                Hangs(coils, Bone.Chest),
                Hangs(head, Bone.Chest, On(0.56, 0.62, 0.3, -80)),
                Hangs(plug, Bone.Chest, (-0.74, 0.56, 0.2)),
                Grows(plug, 1.7, 0),
                Bang("spring", 5)
            ),
            At(
                4.3,
                Slides(onTop, 0.35, arc: 0.15),
                Plays("snake_wrestles"),
                Says("vorla_scream_long"),
                Flies(lumpy, sofa.Floor.Shifted(1.5, 0.03, 0.7))
            ),
            At(4.3, Wide(head).From(-12, above: 0), Burst(Trace.Pow, cushion.Up(0.6))),
            At(4.7, Squeezes(0.35), Stain("E8A0C8", Stained.Face, 0.5)),
            At(5.2, Medium(head, coils, plug).From(6, above: 0), Squeezes(0.35)),
            At(5.6, Squeezes(0.35), LooksAt(plug)),
            // The thing in her fist turns out to be the snake's plug.
            At(6.1, Hear("plunger"), Flies(plug, sofa.Shifted(-0.6, 1.9, 0.6), 0.3, arc: 0.2)),
            At(6.2, Hear("slide_whistle"), Hear("whoosh_big"), Says("vorla_scream"), Plays("snake_rides")),
            At(6.2, Wide(head).From(0, above: 2), Leaves(0, onTop), Hangs(jet, Bone.Chest, (-0.74, 0.5, 0.2), pitch: -20, roll: 115)),
            Goes(6.2, sofa.Shifted(0.55, 0.2, 0.3), roll: 32),
            Goes(6.6, sofa.Shifted(-0.5, 0.1, 0.35), roll: -46),
            Goes(7, sofa.Shifted(0.5, 0.25, 0.4), roll: 44),
            Goes(7.4, sofa.Shifted(0.1, 0.05, 0.4), roll: -30),
            At(7.85, Hide(coils, head, jet), Stands(seat), Plays("snake_limp"), Stain(Color.White, Stained.Face)),
            At(7.85, Hangs(limp, Bone.Chest), Hangs(tongue, Bone.Head, (0, 0.012, 0.128)), Medium().From(8, above: 2).Room(0.9)),
            At(7.85, Bang("thud_body", 5), Hear("squeak_toy"), Wobbles(limp, 0.12, 0.6)),
            At(8.4, Hide(tongue), Hangs(label, Bone.Chest, (-0.36, 0.3, 0.3), roll: -5), Pops(label, 1, 0.25)),
            At(8.4, Reaches(Bone.LeftHand, label, 0.15, (-0.12, -0.1, -0.04))),
            At(8.4, Plays("snake_reads"), LooksAt(label), Hear("boing_small"), CloseUp(label, spent).From(0, above: 2)),
            // The snake still has some air left.
            At(8.95, LooksAway(), Plays("snake_blown"), Hear("whoopee"), Wobbles(limp, 0.1, 0.5, 9)),
            At(8.95, Burst(Trace.Dust, seat.Shifted(0.78, 1.12, 0.25), 0.22, Color.White))
        );

        // Times inside a cue count from its start, so this can begin with 0 and be put into any
        // beat. With 0.35, the coils shrink to 0.88 in 0.175 seconds and widen again in another
        // 0.175, which fits into the 0.4 between the last two squeezes. The height stays at 1, so
        // they tighten round her without getting shorter.
        Cue Squeezes(double seconds) =>
            At(
                0,
                Grows(coils, new Vector3(0.88f, 1, 0.88f), seconds / 2),
                At(seconds / 2, Grows(coils, 1, seconds / 2)),
                Hear("squeak_shoe")
            );

        // A puff of dust half a metre above the given spot. The launch uses it at once, and each
        // leg of the flight 0.1 seconds after its start, at the place she is heading for. The legs
        // begin 0.4 apart and slide for 0.38, so one is over before the next begins.
        Cue Leaves(double second, Spot from) => At(second, Burst(Trace.Dust, from.Up(0.5), 0.55, Color.White));

        // The snake flies about like a loose balloon, with her on board.
        Cue Goes(double second, Spot to, double roll) => At(second, Slides(to, 0.38), Spins(Actor, 0, 0, roll, 0.38), Leaves(0.1, to));
    }
}
