/*
 * Builds the level in which the player makes her dance with a potion and puts her cat into her bed
 * while the dance lasts. The music switches the dancing deed on and off. Laying the cat on the bed
 * leads either to RunsOff, which undoes the laying so that he can try again, or to the tucked
 * deed, which sends her to bed and into the film from TheQuiltGrowls. LooseBoard adds a squeaking
 * plank on the way, which falls silent once the cat is tucked in.
 */
using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.Searching;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He puts her cat into her bed. It only stays there while she dances, so he makes her dance.</summary>
static partial class CatInHerBed
{
    /// <summary>The middle of the quilt, facing the foot of the bed.</summary>
    static readonly Spot bed = On("bedroom/bed").Shifted(-0.1, -0.01, -0.05),
        itsBasket = On(3.28, 3.2, 23.3, 95),
        plank = On(7.6, 3.2, 19.4, 10);

    [Template("Levels/Ep1Lvl13Booster")]
    static SceneObject Build()
    {
        var purrs = Heard("purr").Hidden();
        var cat = Item<DependencyBasedItemCollectionExtended>(
            CAT,
            On("living/sofa").Shifted(0, 0.03, 0.12),
            held =>
            {
                // The gloves are the condition here. When it is met, the purring is switched on
                // with no delay. The two lists go in pairs, an object and its time.
                held.dependencyObject.dependancyToCollect = GLOVES;
                held.objectsToEnableOnDependencyMet = [purrs];
                held.timeForObjectsToEnableOnDependencyMet = [0];
            }
        );

        var onTheTable = On("kitchen/table").Shifted(0.55, 0.01, -0.2);
        var flask = Prop(Potion, onTheTable, 1.3);
        var uncorked = Tap<Interactable>("Uncork the dancing potion", onTheTable.Up(0.25), near: WhereHeSeesItAll);
        // This deed is done by the dance and not by the tap. The music below switches it on when
        // she begins and off when she stops, so it can be done and undone again and again.
        var dancing = new Deed(uncorked.Object) { Guide = uncorked.Done };
        var booster = uncorked.Done.Add<DancingGasBooster>();
        uncorked.Calls(Call.To(booster, b => b.EnableBooster()));
        // The end of the dance has to take this back: it switches off the tap's Done, shows the
        // flask and enables the tap's collider. Whatever else the tap is made to change must be
        // undone there too, or the next dance starts from a wrong state.
        uncorked.Hides(flask);
        // When the dance is over, the flask of dancing potion is full again, so that he can make her dance once more.
        var music = new SceneObject("The music").Add(
            new WhileSheDances
            {
                onBegin = new(Call.Switch(dancing.Done, true)),
                onEnd = new(
                    Call.Switch(dancing.Done, false),
                    Call.Switch(uncorked.Done, false),
                    Call.Switch(flask, true),
                    Call.Set(uncorked.It.objCol!, reach => reach.Enabled, true)
                ),
            }
        );

        var herBed = Target("Her bed", bed.Up(0.05), size: (1.7, 0.3, 1.6));
        // Laid only says that the cat was put on the bed. Tucked, below, says that it stays there,
        // and that is the deed the level's step waits for.
        var laid = herBed.Wants(CAT);
        // The trail of footsteps leads to the bed until the cat stays there.
        var tucked = new Deed(herBed.It.Object);
        tucked.Done.Add(new FootManagerCallings { onEnable = true });
        var runsOff = RunsOff(laid);
        // The 0.1 seconds decide between the two outcomes. If the condition below holds, tucked is
        // marked at 0 and hides the group around runsOff, so what is switched on at 0.1 stays
        // hidden inside it. If not, the group is still there, and the cat runs off.
        laid.Then(0.1, runsOff);
        laid.Done.Add(new ConditionBasedObjectsManipulation { ObjectsToEnable = [tucked.Done], timeToEnable = [0] });

        // The hidden tail must remain the lump's first child, since the film shows it by Child(0).
        // The last bars start as soon as the cat is tucked in, and stop the music after 4 seconds.
        SceneObject lump = Prop(Lump, bed.Shifted(0.45, -0.02, 0.3).Turned(-60)).With(Prop(TailOfTheLump).Hidden()),
            peeper = Copy("People/Cat", bed.Shifted(0.38, 0, 0.34).Turned(-60), 1.5),
            board = LooseBoard(),
            basket = Prop(Basket, itsBasket),
            lastBars = Meanwhile(Film(4.1, Plays("bed_cat_lurks").By(peeper), At(4, Calls(Call.To(music, m => m.StopTheMusic())))));
        var tired = SheComes(On(4, 3.2, 22.9, -10), Enemy_States.KickCat).Blindly().Says(onHerWay: "vorla_yawn");
        tucked.Then(lump, peeper, lastBars, tired.Wins(TheQuiltGrowls(lump, peeper, basket))).Sounds("purr");
        // Takes away what could still spoil the ending: the cat's flight, the music that would
        // undo the dancing deed, and the board's first child, which is the volume that squeaks.
        // The plank itself stays in view.
        tucked.Hides(Group("Unless it is tucked in", default, runsOff), music.Object, board.Child(0));
        // Comes a moment after the music has been hidden, so the dancing deed ends up done,
        // whatever the hiding does to it.
        tucked.Then(0.1, dancing.Done);

        return Level(
            "Ep1Lvl13Booster",
            playerAt: Start.WestGarden,
            herDay: [Does(BrushHair1).For(12), Does(MakeUp1).For(260), Does(DoExercise1).For(120)],
            comesLookingAfter: 260,
            opening: Film(
                4.8,
                At(0, Medium().From(65)),
                At(1.6, Insert(cat).Room(2)),
                At(3.2, Insert(basket, bed.Around(0.6)).From(10, above: 10))
            ),
            steps:
            [
                new("Pick up the cat", "the living room, on the sofa", cat),
                new("Make her dance", "the kitchen. Uncork the potion on the table", dancing),
                new("Put the cat into her bed before she stops", "her bedroom", tucked)
                {
                    KnowsPlace = true,
                    Hint = "Step round the loose board on the landing: its squeak ends her dance",
                    HintIsFree = true,
                },
                Watches("Watch her go to bed", "her bedroom"),
            ],
            parts: [flask, board, music.Object, basket, Without("CatBasket", "Slippers"), Pictured(bed, "Her bed", 1)]
        );
    }

    /// <summary>If he lays the cat on the bed while she isn't dancing, it runs back to the sofa, and he can try again.</summary>
    static SceneObject RunsOff(Deed laid)
    {
        var cat = Copy("People/Cat", bed, 1.25).Hidden();
        // Each move starts as the last one ends: the leap from 0.4 lasts until 0.75, and the walk
        // from there until 1.45. The cat is hidden at 1.5, before the film ends at 1.6.
        var film = Film(
            1.6,
            At(0, Stands(bed).By(cat), Plays("cat_fright").By(cat), Hear("cat_hiss")),
            At(0.4, Slides(On(3.2, 3.2, 22.2), 0.35, arc: 0.4).By(cat), Plays("cat_run").By(cat)),
            At(0.75, Walks(On(5.9, 3.2, 21), 0.7, null).By(cat)),
            At(1.5, Hide(cat))
        );
        var runs = Meanwhile(film);
        runs.Add(new Remark { says = "The cat only stays while she dances!" });
        // Undoes the laying and switches off this object, so that the next try can switch both on
        // again. It relies on a Punchline being there after Meanwhile; without one, this line
        // throws while the level is being built.
        runs.Get<Punchline>()!.onEnd = new(Call.Switch(laid.Done, false), Call.Switch(runs, false));
        return runs;
    }

    static SceneObject LooseBoard()
    {
        var board = Prop(Plank, plank);
        var step = Volume("Squeaky board", default, new(0.9f, 0.5f, 0.3f));
        var squeak = Meanwhile(Film(0.6, Hear("creak_floor"), Hear("squeak_toy"), Wobbles(board, 0.6, 0.5)));
        // Switches itself off after 0.7 seconds, when its film of 0.6 is over, so the next step on
        // the board can switch it on again.
        squeak.Add(new ManipulateObjectOnEnable { ObjectsToDisable = [squeak], timeToDisable = [0.7f] });
        squeak.Add(new Remark { says = "Squeak! No dance outlasts that board." });
        step.Add(
            new ActionsOnPlayerInteraction
            {
                enableRedirectDuringBooster = true,
                objectsToEnable = [squeak],
                timeForEnableObjects = [0],
            }
        );
        // The volume has to be the plank's first child, because Build silences the board by hiding
        // Child(0).
        return board.With(step.With(new Shunned()));
    }

    /// <summary>
    /// She falls into bed, kicks the growling lump under her quilt, and gets into a fight with the cat. Each ends up in the other's bed.
    /// </summary>
    static Reel TheQuiltGrowls(SceneObject lump, SceneObject peeper, SceneObject basket)
    {
        string[] noises = ["slap", "scratch", "bonk", "cat_hiss"];
        Spot pillow = On(2.2, 3.2, 24.15, 180),
            middle = bed.Shifted(0, 0.75, 0),
            lords = On(2.8, 3.8, 23.74, 84);
        var inside = itsBasket.Facing(74);
        // Gone and back are only switches: showing one brings in a component that turns her body
        // off or on. The film shows gone at 3.8 and back at 5.2, and without the second she would
        // stay unseen.
        SceneObject cat = Copy("People/Cat", default, 1.35).Hidden(),
            cloud = Prop(Brawl, middle).Hidden(),
            duvet = Prop(Duvet, "bedroom/bed").Hidden(),
            covers = Prop(Covers, lords).Hidden(),
            blanket = Prop(Blanket, inside).Hidden(),
            ears = Prop(Ruffled).Hidden(),
            feathers = Prop(Feathers, itsBasket.Ahead(0.3)).Hidden(),
            gone = new SceneObject("In the cloud").Hidden().With(new ToggleTeacherBody { state = false }),
            back = new SceneObject("Out of the cloud").Hidden().With(new ToggleTeacherBody { state = true });
        // The cues are grouped by shot and not by time, so 0.7 stands after 1.4; go by the numbers
        // when moving one. The cat's size jumps to 2.3 in 0 seconds at 5.2, in the same cue that
        // cuts to a new view, so nobody sees it grow.
        return Film(
            8.6,
            At(
                0,
                Stands(On(4.2, 3.2, 21, 0)),
                Insert(basket, BoneOf(peeper, Bone.Head)).From(10, above: 10),
                Plays("yawn1"),
                Says("vorla_yawn")
            ),
            At(
                0.95,
                Stands(On(3.3, 3.2, 24.4, 200)),
                Medium(lump).From(-8, above: 16),
                Plays("bed_falls_in"),
                Slides(pillow, 0.45, arc: 0.45),
                Turns(180, 0.4)
            ),
            At(1.4, Medium(lump).From(-28, above: 16).Room(0.92), Hear("boing"), Wobbles(Actor, 0.06, 0.5)),
            // The cat lies head down, tail up.
            At(0.7, Moves(peeper, bed.Shifted(0.45, -0.4, 0.3), 0.25), Show(lump.Child(0))),
            At(2.2, Moves(peeper, bed.Shifted(0.38, 0.06, 0.34), 0.2)),
            At(2, Wobbles(lump, 0.25, 0.9, 6), Hear("dog_growl")),
            At(2.4, Says("vorla_hm")),
            At(
                3.1,
                Hear("bonk"),
                Hide(lump, peeper),
                Stands(bed.Shifted(0.38, 0, 0.35).Turned(180)).By(cat),
                Plays("cat_fright").By(cat),
                Hear("cat_yowl")
            ),
            At(
                3.1,
                Medium(cat).From(-62, above: 16),
                Slides(bed.Shifted(0.38, 0.6, 0.35), 0.3).By(cat).Eased(Ease.OutQuad),
                Says("vorla_scream")
            ),
            At(3.6, FliesOnto(cat, Bone.Head, 0.2, arc: 0.1), Plays("b_pounce").By(cat)),
            At(
                3.8,
                Show(gone),
                Hide(cat),
                Pops(cloud, seconds: 0.12),
                Insert(middle.Aside(-0.3).Around(1)).From(-25, above: 6),
                Bang("cat_attack", 6)
            ),
            At(3.8, [.. Enumerable.Range(0, 6).Select(Blow)]),
            At(4.9, Slides(itsBasket.Up(0.9), 0.3, arc: 0.3).By(cloud)),
            // She is thrown out of the cloud of dust, and lands in the cat's basket, which is free.
            At(
                5.2,
                Hide(cloud),
                Show(back, feathers, duvet),
                Stands(inside),
                Slides(itsBasket, 0.34, arc: 0.22),
                Hangs(ears, Bone.Head),
                Plays("bed_plops"),
                Stands(lords).By(cat),
                Grows(cat, 2.3, 0),
                Plays("bed_cat_reigns").By(cat),
                LooksAt(Bone.Head).By(cat),
                Wide(BoneOf(cat, Bone.Head)).From(0, above: 6).Room(1.08),
                Hear("whoosh")
            ),
            // The cat's own blanket leaps up under her, and comes down on her.
            At(5.36, Grows(blanket, new Vector3(1.1f, 0.5f, 1.1f), 0), Show(blanket), Grows(blanket, 1, 0.2)),
            At(5.36, Hear("thud_body"), Hear("squeak_toy"), Shake(), Wobbles(basket, 0.25, 0.6), Burst(Trace.Dust, itsBasket.Up(0.1), 0.8)),
            At(5.8, Says("vorla_dizzy")),
            // The cat shows whose bed it is now.
            At(
                6.15,
                Hide(feathers),
                Show(covers),
                Stands(lords.Up(-0.36)).By(cat),
                Plays("bed_envies"),
                Reaches(Bone.LeftHand, inside.Shifted(-0.15, 0.6, 0.02), 0),
                Reaches(Bone.RightHand, inside.Shifted(0.15, 0.6, 0.02), 0),
                LooksAway().By(cat),
                Reaches(Bone.LeftHand, lords.Shifted(-0.2, 0.27, 0.26), 0).By(cat),
                CloseUp(BoneOf(cat, Bone.Head)).From(-28, above: 6),
                Hear("purr")
            ),
            At(
                7.15,
                Plays("bed_gives_in"),
                Plays("bed_cat_lifts_paw").By(cat),
                CloseUp(BoneOf(cat, Bone.Head), inside.Shifted(0, 0.37, 0.85).Around(0.04)).From(-28, above: 6),
                Says("vorla_hm")
            ),
            // The cat strokes her hair. Good girl!
            At(
                7.75,
                Reaches(Bone.RightHand, Bone.Hair, 0.25, (-0.08, 0.08, 0.1)).By(cat),
                Plays("bed_cat_strokes").By(cat),
                CloseUp(BoneOf(cat, Bone.Head), inside.Shifted(0, 0.62, 0.22).Around(0.04)).From(-28, above: 6)
            ),
            At(8, Plays("bed_purrs"), Hear("purr"))
        );

        // One of six blows, timed from the 3.8 of the cue around it. Blow 4 comes at 3.8 + 0.8 =
        // 4.6, puts its burst in the middle, since 4 % 3 * 0.5 - 0.5 = 0, and plays noise 4 % 4 =
        // 0, the slap. Each spin lasts 0.1, so that of blow 5 ends at 4.9, just as the cloud
        // slides off to the basket.
        Cue Blow(int i) =>
            At(
                i * 0.2,
                Spins(cloud, 0, 0, i % 2 == 0 ? 40 : -40, 0.1),
                Wobbles(cloud, 0.12, 0.19, 5),
                Burst(
                    i % 2 == 0 ? Trace.Pow : Trace.Crumbs,
                    middle.Shifted(i % 3 * 0.5 - 0.5, 0.3, 0.5),
                    1.2,
                    i % 2 == 0 ? Palette.Sun : Color.White
                ),
                Hear(noises[i % noises.Length]),
                Shake()
            );
    }
}
