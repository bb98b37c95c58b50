/*
 * Builds a level in which a book is taken from beside a sleeping woman and burnt in the fireplace.
 * Build makes the fire a target with two outcomes: the book brings her to the winning film TheEnd,
 * while the newspaper brings her to the losing film HotNews. Toy makes each squeaky toy together
 * with its own trigger and its own film of failure, and Build switches the triggers off once the
 * book burns. The films take over props that Build has made, such as the burning book and paper,
 * and move them out of the grate into her hands.
 */
using Content.Gags;
using Content.HouseParts;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>She has fallen asleep over a horror story, in a ring of squeaky toys. He takes the book and burns it.</summary>
static partial class BurningBook
{
    /// <summary>
    /// Headings are in degrees, and the fire at 90 and the hearth at 270 face each other: she stops
    /// at the hearth looking into the flames. TheEnd and HotNews both use saved, where she stands
    /// with what she has rescued.
    /// </summary>
    static readonly Spot chair = On("study/armchair").Seat,
        fire = On(0.42, 0.16, 12, 90),
        hearth = On(1.25, 0, 12, 270),
        saved = On(1.7, 0, 11.8, 80);

    /// <summary>
    /// The order matters as well as the places, because Toy uses the index to choose between duck
    /// and pig. Inserting a spot turns each toy after it into the other kind.
    /// </summary>
    static readonly Spot[] toys =
    [
        On(3.75, 0, 10.3, 80),
        On(3.7, 0, 11.05, 100),
        On(2.6, 0, 12.2, 60),
        On(1.75, 0, 12.25, 30),
        On(0.9, 0, 11.1, 40),
        On(4.7, 0, 12.2, 120),
        On(2.9, 0, 13.4, 150),
    ];

    /// <summary>
    /// The things that burn are made first, since the films of her two visits take them as
    /// arguments. The target comes next, and then the toys and the heartbeat, which are switched
    /// off by its deed.
    /// </summary>
    [Template("Levels/Ep3Lvl6Book")]
    static SceneObject Build()
    {
        // One spot serves both for the book itself and for the arrow that points it out, so the
        // two can't drift apart.
        var arm = chair.Shifted(0.4, 0.7, -0.3);
        var book = Item(BOOK, arm);
        // This appears in the grate once the book is used on the fire. Its flames are marked as
        // shown, so they burn as soon as the group does, and they belong to the group, so they go
        // along when TheEnd hangs it in front of her chest.
        var burning = Group(
            "Burning book",
            fire.Ahead(0.12),
            Prop(OpenBook),
            Effect(Trace.Fire, (-0.17, 0.24, 0.06), 0.6).Shown(),
            Effect(Trace.Fire, (0.2, 0.1, 0.1), 0.55).Shown()
        );
        // Only the book leads to a win. She sets out 2.5 after it catches fire, and TheEnd gets
        // the same burning book that lies in the grate, to let her snatch it out.
        var wakes = SheComes(chair, Enemy_States.SurpriseToSeeFire).SetsOutAfter(2.5).Blindly().Wins(TheEnd(burning));
        // The front page is kept apart from its group because HotNews hides it alone, and shows a
        // page with a hole in its place while the flames at the corners burn on.
        var front = Prop(FrontPage);
        var paper = Group(
            "Burning newspaper",
            fire.Shifted(0, 0.28, 0.06),
            front,
            Effect(Trace.Fire, (-0.23, 0.31, 0.02), 0.45).Shown(),
            Effect(Trace.Fire, (0.23, 0.31, 0.02), 0.4).Shown()
        );
        // At 0.66 of its size the paper fits the grate. HotNews sets it back to 1 at the moment
        // she holds it up to read.
        paper.Tipped(-8, 10).LocalScale = new(0.66f);
        // The newspaper burns just as well, but costs him the level: she comes after the same 2.5,
        // and the film is HotNews with its title and advice.
        var smellsIt = SheComes(chair, Enemy_States.DetectPrankStanding)
            .SetsOutAfter(2.5)
            .Blindly()
            .Loses(HotNews(paper, front), "Hot news!", "She can spare the paper. The book would hurt");
        // One target takes both items. SpoiltBy ties the newspaper to her losing visit and the
        // burning paper, and Wants below ties the book to the winning one.
        var grate = Target("The fire", fire.Up(0.3), size: (0.8, 0.7, 0.4)).SpoiltBy(NEWS_PAPER, smellsIt, paper);
        // The footsteps end in front of the fender, and not in the flames.
        var before = grate.It.footStepTargetTransform = Group("Before the fire", On(1.25, 0.7, 11.7));
        // The deed that stands for the burnt book: it is the goal of the last burning step, and it
        // also switches off the toys' triggers and the heartbeat.
        var burnt = grate.Wants(BOOK, wakes).Then(burning).Sounds("ignite");
        // Select passes the index along with the spot, so the seven toys are numbered 0 to 6: four
        // ducks at the even numbers and three pigs at the odd ones.
        var guards = Group("Toys", default, [.. toys.Select(Toy)]);
        // Hides the objects that carry the fail points and not the toys, which stay on the rug.
        // Without this he could still step on one after the book is burnt, and fail while she is
        // on her way to the winning film. The list is drawn up here, so it holds only toys that
        // are already in the group.
        burnt.Hides([.. guards.AllInChildren<LevelFailPoint>().Select(point => point.Object)]);

        // The footsteps end on the rug, but there the arrow would seem to point at one of the toys, so it hangs above the book.
        var past = Reach("Past the toys", (3.1, 0, 11.75), 1, 1);
        var overBook = arm.Put(new("Above her book"));
        overBook.Add(new FootManagerCallings { footStepTargetTransform = past.Guide });

        // When he is this close to her, he hears his own heart beating.
        var heart = Heard("heartbeat").Hidden();
        // One beat is a short clip, so it has to loop to go on for as long as he stays near her.
        heart.Get<AudioSource>()!.Loop = true;
        var close = Volume("Close to her", (3.2, 1.1, 11.6), new(1.4f, 0.3f, 1.6f));
        // The volume enables the heartbeat when he is in it, which is why the sound was made
        // hidden: otherwise it would beat from the start of the level.
        close.Add(new ManipulateObjectsInTrigger { ObjectsToEnable = [heart] });
        // Both have to go. With only the volume hidden, a heart that was already beating would
        // have nothing left to stop it.
        burnt.Hides(close, heart);

        return Level(
            "Ep3Lvl6Book",
            playerAt: Start.WestGarden,
            herDay: [SitAndSleepOnChair2],
            glimpse: On(3.2, 0.2, 11.3, 60).Around(0.8),
            season: GameSeasonType.Snowy,
            steps:
            [
                // He may come in through the window, too.
                new("Sneak into the study", "the ground floor, at the back of the hall", Reach("The study", (3, 0, 12), 5.6, 5.6))
                {
                    IsOnTheWay = true,
                    LeadsTo = [On(5, 0, 11.4).Put(new("Inside the study door"))],
                },
                new("Step round the toys", "the study, on the rug in front of her chair", past)
                {
                    KnowsPlace = true,
                    IsOnTheWay = true,
                    LeadsTo = [overBook],
                },
                new("Take the book", "the study, on the arm of her chair", book),
                new("Burn it", "the study, in the fireplace", burnt),
                Watches("Watch her wake up", "the study"),
            ],
            parts: [guards, close, before, Item(NEWS_PAPER, On("study/desk").Shifted(-0.3, 0, 0.2))]
        );
    }

    /// <summary>
    /// Makes one toy with everything that happens when he treads on it. Each call builds its own
    /// child, pram, dummy and film, so a film never depends on props that belong to another toy.
    /// </summary>
    static SceneObject Toy(Spot at, int number)
    {
        // Even numbers give a duck at 2.1 and odd ones a pig at 1.25. The size is kept because the
        // film scales by it: trodden on, a duck is squashed to 0.55 × 2.1 = 1.155 in height, and
        // in the pram it shrinks to 0.6 × 2.1 = 1.26.
        var size = number % 2 == 0 ? 2.1f : 1.25f;
        var toy = number % 2 == 0 ? Prop(Sanitary.Duck.Mesh, at, size) : Prop(Pig, at, size);
        // The child faces her chair from 0.12 behind the middle of the toy, so that the foot comes
        // down on it.
        var child = TheChild(at.Facing(chair).Ahead(-0.12));
        // The film hides her chair, but not the book on its arm, which is left floating in mid-air. The pram is placed in front of it.
        var cot = On(2.2, 0, 11.15, 90);
        var pram = Prop(Pram).Hidden();
        SceneObject dummy = Prop(StockProps.Dummy, size: 1.5).Hidden(),
            tears = Effect(Trace.Tears, default, 0.7);
        var childsHead = BoneOf(child, Bone.Head);
        // The pram hangs on her, and the toy on the pram, so moving her alone rocks all three:
        // from 0.12 behind the cot to 0.04 in front and back, 0.6 each way. The dummy's cues join
        // end to end: it flies from 2.8 to 3, goes on to the child's head until 3.2, and is hung
        // there at that moment.
        var wakesHer = Film(
            3.9,
            At(
                0,
                Stands(chair),
                Plays("book_woken"),
                Show(child),
                Plays("book_treads").By(child),
                Grows(toy, new Vector3(1.35f, 0.55f, 1.35f) * size, 0.12)
            ),
            At(0, Insert(child, toy).From(35, above: 10), Bang("squeak_toy")),
            // She wails like a baby that has just been woken.
            At(0.75, Plays("book_wails"), CloseUp().From(10, above: 2), Wears(tears), Says("vorla_sob")),
            // He has to rock her to sleep again.
            At(
                1.45,
                Hide(tears),
                Hide("Study/Floor lamp", "Study/Armchair", "Study/SideTable", "Study/Cup"),
                Stands(cot),
                Plays("book_rocked"),
                Hangs(dummy, Bone.Head, (0, 0.025, 0.165)),
                Hangs(pram, Actor),
                Hangs(toy, pram, On(-0.06, 0.97, 0.27, -70)),
                Grows(toy, size * 0.6, 0),
                Stands(cot.Ahead(1.16).Turned(210)).By(child),
                Plays("book_rocks").By(child),
                LooksAt(Bone.Head).By(child),
                Insert(cot.Shifted(0, 0.76, 0.36).Facing(0).Around(0.8)).From(0, above: 8),
                Hear("vorla_snore")
            ),
            At(
                1.45,
                Reaches(Bone.RightHand, pram, 0, (-0.13, 0.72, 0.88)).By(child),
                Reaches(Bone.LeftHand, pram, 0, (0.13, 0.72, 0.88)).By(child),
                // She holds on to the blanket in the pram.
                Reaches(Bone.RightHand, pram, 0, (0.2, 0.97, -0.06)),
                Reaches(Bone.LeftHand, pram, 0, (-0.2, 0.97, -0.06))
            ),
            At(1.5, Moves(Actor, cot.Ahead(-0.12), 0.6)),
            At(2.1, Moves(Actor, cot.Ahead(0.04), 0.6)),
            At(2.7, Moves(Actor, cot.Ahead(-0.12), 0.6)),
            // The toy squeaks again, and her dummy lands in the child's mouth.
            At(
                2.8,
                Hear("squeak_toy"),
                Wobbles(toy, 0.25, 0.8, 5),
                Plays("book_starts"),
                Flies(dummy, cot.Ahead(0.5).Up(1.45), 0.2, arc: 0, spin: 0)
            ),
            At(3, FliesOnto(dummy, childsHead, 0.2, arc: 0.1), Plays("book_screams"), Says("vorla_sob")),
            At(
                3.2,
                Hangs(dummy, childsHead, (0, 0.06, 0.2)),
                Plays("book_plugged").By(child),
                LooksAtCamera().By(child),
                Hear("squeak_toy")
            ),
            At(3.5, Plays("book_resigns").By(child), Moves(Actor, cot.Ahead(-0.12), 0.3))
        );

        // The trigger is the same small box for both kinds, whatever the size of the toy, so
        // changing a toy's size doesn't make it harder to pass.
        var squeaks = Volume("Squeak", at, new(0.2f, 0.3f, 0.2f));
        squeaks.Add<Shunned>();
        // Touching it enables the film, which takes the whole screen. The delay of 0.05 belongs to
        // the film by its position in the list.
        squeaks.Add(
            new LevelFailPoint
            {
                objectsToEnable =
                [
                    wakesHer
                        .Stamped("Squeak!", "Toys tell on you. Tiptoe round them")
                        .On(new LevelFilm { takesScreen = true }, "Film")
                        .Object,
                ],
                durationForEnablingObjects = [0.05f],
            }
        );
        // Toy and trigger are siblings. That lets Build hide the trigger and leave the toy, and
        // lets the film carry the toy off to the pram without taking the trigger along.
        return Group("Toy", default, toy, squeaks);
    }

    /// <summary>
    /// She turns a page that isn't there, sniffs, and snatches the book from the fire. All she has left is its last words.
    /// </summary>
    static Reel TheEnd(SceneObject burning)
    {
        // The candle is a flame that waits unplaced until it is hung above her head at 6.7, where
        // it sets her hair alight. At 7.6 the frizz takes its place.
        SceneObject scrap = Prop(LastPage, size: 1.3).Hidden(),
            ash = Prop(Ash, saved.Ahead(0.5)).Hidden(),
            candle = Effect(Trace.Fire, default, 0.8),
            frizz = Prop(Frizz).Hidden();
        // Such a small fire shouldn't turn the whole room red.
        candle.Get<Gleam>()!.Strength = 0.3f;
        // Times are matched by hand: she walks for 0.35 from 3.5 and turns at 3.85, just as she
        // arrives. At 5.6 her hands let go of the book, and at 5.62 they reach for the scrap, so
        // the new grip comes after the release. Changing one of these numbers means changing its
        // partner.
        return Film(
            8.6,
            At(0, Plays("book_misses"), Medium().From(15, above: 6), Says("vorla_yawn")),
            At(0.9, Hear("page")),
            At(1.4, Says("vorla_hm")),
            At(1.9, Insert(burning).From(32, above: 14).Room(1.6), Hear("fire")),
            At(2.8, Plays("fright"), Wide(burning).From(60, above: 6), Bang("spring"), Event("ShoutInFear")),
            At(3.5, Walks(hearth, 0.35, "chase")),
            At(3.85, Turns(270, 0.1), Plays("bend_both")),
            At(
                4.15,
                Stands(saved),
                Plays("book_juggles"),
                Hangs(burning, Bone.Chest, (0, -0.34, 0.42)),
                Medium(burning).From(-12, above: 4)
            ),
            At(4.15, Reaches(Bone.RightHand, burning, 0, (0.24, 0.1, -0.02)), Reaches(Bone.LeftHand, burning, 0, (-0.24, 0.1, -0.02))),
            At(4.15, Says("vorla_pain"), Wobbles(burning, 0.2, 1.3, 5), Hear("ignite")),
            At(
                5.6,
                LetsGo(Bone.RightHand),
                LetsGo(Bone.LeftHand),
                Hide(burning),
                Bang("poof"),
                Burst(Trace.Crumbs, saved.Shifted(0, 1.3, 0.5), 1, "55505A"),
                Pops(ash, seconds: 0.7)
            ),
            At(
                5.6,
                Plays("book_is_over"),
                Hangs(scrap, Bone.Chest, (0, 0.16, 0.48)),
                CloseUp(scrap).From(-14, above: 4).Room(0.95),
                Burst(Trace.Dust, saved.Shifted(0, 0.9, 0.5), 0.6, "5A5560")
            ),
            At(5.62, Reaches(Bone.RightHand, scrap, 0, (0.25, -0.03, 0.02)), Reaches(Bone.LeftHand, scrap, 0, (-0.25, -0.03, 0.02))),
            At(6.6, CloseUp(scrap, saved.Up(2.3).Around(0.1)).From(-12, above: 2).Room(0.85), Hear("vorla_sob")),
            At(6.7, Hangs(candle, Bone.Head, (0, 0.5, -0.06)), Hear("match"), Plays("book_smells_hair")),
            At(
                7.6,
                Plays("book_gives_up"),
                Hide(candle),
                Bang("poof", 3),
                Hangs(frizz, Bone.Hair),
                Wears(Trace.Smoke),
                Dusted("3E3742", 0.42, Stained.Face)
            ),
            At(7.6, Burst(Trace.Dust, saved.Shifted(0, 2.2, 0), 0.7, "5A5560"), LooksAtCamera()),
            At(7.6, CloseUp(saved.Shifted(0, 1.22, 0.45).Around(0.1)).From(-22, above: -2).Room(0.72))
        );
    }

    /// <summary>
    /// She saves her newspaper and reads on until the fire burns through it.
    /// Her face in the hole makes a fine portrait, with horns of fire. Then the paper hangs round her neck like a ruff.
    /// </summary>
    static Reel HotNews(SceneObject paper, SceneObject front)
    {
        // The same place as in TheEnd, but turned to 40, and she and the crumbs of the paper both
        // go by this spot.
        var reads = saved.Facing(40);
        var holed = Prop(HoledPage).Hidden();
        // The page is held right in front of her face, and would otherwise throw its shadow on the
        // face that is meant to show through the hole.
        holed.Get<Model>()!.CastsShadow = false;
        // They sit almost exactly on the two flames that Build gave the paper, 0.24 from the
        // middle against 0.23, but are larger: 0.7 and 0.65 against 0.45 and 0.4. When they are
        // shown at 5, the small flames seem to shoot up into horns.
        SceneObject[] horns = [Effect(Trace.Fire, (-0.24, 0.32, 0.02), 0.7), Effect(Trace.Fire, (0.24, 0.32, 0.02), 0.65)];
        // This changes the paper that Build passed in, while the level is being built and not when
        // the film runs. As parts of the paper, the page and the horns follow it to her head and
        // then down round her neck.
        paper.With([holed, .. horns]);
        // From 2.5 the paper hangs on her head bone, with her hands reaching for its edges. At
        // 5.75 they let go before it drops to her neck, or her arms would be pulled along with it.
        return Film(
            6.8,
            At(0, Stands(chair), Plays("book_smells_smoke"), Medium().From(15, above: 6), Says("vorla_hm")),
            At(1, Insert(front).From(15, above: 10).Room(1.4), Hear("fire")),
            At(1.8, Plays("fright"), Wide(front).From(60, above: 6), Bang("spring"), Says("vorla_gasp")),
            At(2.5, Stands(reads), Grows(paper, 1, 0), Plays("book_reads_news"), Hangs(paper, Bone.Head, (0, 0.19, 0.3)), Hear("page")),
            At(2.5, Reaches(Bone.RightHand, paper, 0, (0.37, -0.2, 0)), Reaches(Bone.LeftHand, paper, 0, (-0.37, -0.2, 0))),
            At(2.5, Medium(front).From(15, above: 2).Room(1.1), Says("vorla_hum_2")),
            At(3.5, Hide(front), Show(holed), Bang("ignite"), Burst(Trace.Crumbs, reads.Shifted(0, 1.45, 0.4), 0.5, "55505A")),
            At(3.5, Medium(holed).From(0, above: 0)),
            At(4.4, CloseUp(holed).From(0, above: 0), Hear("snare_roll")),
            // Her temper fans the flames.
            At(5, Show(horns[0], horns[1]), Bang("ignite", 2), Says("vorla_anger"), LooksAtCamera()),
            At(
                5.75,
                LetsGo(Bone.RightHand),
                LetsGo(Bone.LeftHand),
                Plays("book_ruff"),
                Hangs(paper, Bone.Head, (0, -0.13, 0.02), pitch: -66),
                Wobbles(paper, 0.12, 0.5, 5),
                Dusted("3E3742", 0.5, Stained.Face),
                Bang("poof", 2),
                Medium(paper).From(0, above: 6)
            )
        );
    }
}
