/*
 * Builds a level in which the player finds a key under the doormat, opens the shed, puts on
 * gloves, takes a lizard out of a crate and hides it in a cookbook. Build makes the items, taps
 * and films, links them, and hands them to Level as ordered steps and loose parts. Objects must
 * exist before the calls that take them: Mat needs the key, Bitten the gloves, and
 * ThePageLooksBack the book, page and tail. Biter starts the Bitten film when the lizard is taken
 * without gloves, while ThePageLooksBack is the winning film. Both films make their own lizard
 * with the Lizard method and leave the collectable one alone.
 */
using Content.Gags;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He takes a lizard from the shed, and hides it between two recipes in her cookbook.</summary>
static partial class ThingInTheBook
{
    /// <summary>The lectern faces the spot where she stands to read.</summary>
    static readonly Spot lectern = On(13.3, 0, 22.75),
        reader = lectern.Ahead(0.68).Turned(180),
        crate = On(-7.9, 0, 3.6, 90),
        doormat = "frontgarden/doormat";

    [Template("Levels/Ep2Lvl3Lizard")]
    static SceneObject Build()
    {
        // The key starts hidden because the mat lies over it. Mat passes it to the tap component
        // that lifts the mat.
        var key = Item(GOLDENKEY, doormat.Up(0.04).Turned(60)).Hidden();
        var shed = LockedRoom(Door.Shed);
        // The stool in the parts list stands at the same offset from the crate and is 0.7 high, so
        // at 0.72 the gloves lie just on top of it. Move both together.
        var gloves = Item(GLOVES, crate.Shifted(-0.85, 0.72, 0.1));
        // At 0.64 the lizard sits just above the crate's filling, which ends at 0.63, and below
        // the lid at 0.7.
        var lizard = Item<Biter>(
            LIZARD,
            crate.Up(0.64).Turned(60),
            thing =>
            {
                // The player state here is the one that Backfires gets below, so keep the two the
                // same.
                thing.dependencyObject = new() { dependancyToCollect = GLOVES, changePlayerState = PlayerState.LIZZARDBITTEN };
                thing.Bite = Backfires(
                    PlayerState.LIZZARDBITTEN,
                    after: 2.5,
                    Bitten(gloves),
                    "Chomp!",
                    "Gloves on first. It skipped lunch"
                );
            }
        );
        lizard.LocalScale = new(1.6f);

        // Page and tail are children of the book, so they tilt with it and fly off with it in the
        // film. The tilt of 24 and the height of 1.04 fit the lectern's desk, which has the same
        // tilt at 0.99. The page's 0.05 keeps it clear of the paper below, whose top is at 0.042.
        SceneObject page = Prop(Page, (0, 0.05, 0)),
            tail = Prop(Tail, (0.2, 0.05, -0.16)).Hidden(),
            book = Prop(Book, lectern.Up(1.04)).Tipped(24).With(page, tail);
        var cookBook = Target<LizardPlaceInBook>("Her cookbook", lectern.Up(1.05), size: (0.8, 0.45, 0.6));
        // This starts switched off. Its PreviousAngle of 8 is also the angle from which the film
        // turns the page, so a change to one needs the same change to the other.
        cookBook.It.Object.Add(
            new AnimationOfObject
            {
                Enabled = false,
                ObjectToAnimate = page,
                AnimationAngle = new(0, 0, 60),
                PreviousAngle = new(0, 0, 8),
            }
        );
        // The chain runs backwards here: her visit is defined first, because the cookbook target
        // takes it as what follows once the lizard is put in. The hidden tail then appears between
        // the pages, until the film swaps it for a whole lizard.
        var reads = SheComes(reader, Enemy_States.ReactionOnSpiderAttack).SetsOutAfter(3).Wins(ThePageLooksBack(book, page, tail));
        var hidden = cookBook.Wants(LIZARD, reads).Then(tail).Sounds("page");
        var (mat, lifted) = Mat(key);
        var stand = Prop(Lectern, lectern);
        // Reaches from the floor to 0.8 and is 0.2 wide, so it covers the post but stops short of
        // the desk at 0.99.
        stand.Add(new BoxCollider { Center = new(0, 0.4f, 0), Size = new(0.2f, 0.8f, 0.2f) });

        // The steps follow the order in which things unlock: the mat uncovers the key, the key
        // opens the shed, and the shed holds gloves and crate. The lizard is both a step and an
        // argument of Crate, which brings it out after the lid opens.
        return Level(
            "Ep2Lvl3Lizard",
            playerAt: Start.Street,
            herDay: [Does(Cooking).For(6), SmellMeal, Does(HappyToWatchTv).For(60), Does(SitAndReadBook1).For(90), SitAndUseLaptop1],
            glimpse: book,
            comesLookingAfter: 150,
            steps:
            [
                new("Look under the mat", "the porch, at the front door", lifted) { IsOnTheWay = true, KnowsPlace = true },
                new("Take the key", "the porch, where the mat was", key) { Until = shed, KnowsPlace = true },
                new("Open the shed", "the back garden, behind the side garden", shed),
                new("Put on gloves", "the shed, beside the crate", gloves) { IsOnTheWay = true, KnowsPlace = true },
                new("Take the thing", "the shed, in the crate with the air holes", lizard) { KnowsPlace = true },
                new("Hide it in her cookbook", "the kitchen, on the bookstand", hidden),
                TakesCover,
            ],
            parts: [mat, Crate(lizard), book, stand, Prop(Stool, crate.Shifted(-0.85, 0, 0.1))]
        );
    }

    /// <summary>Replaces the house's own doormat, because nothing can be hidden under that one.</summary>
    static (SceneObject Whole, Deed Lifted) Mat(SceneObject key)
    {
        // `KeyBeneathDoorMat` moves the mat to x = 3 in its parent. The parent is placed so that the mat ends up beside the door.
        const double Porch = 5.9;
        // The mat is shifted back by 5.9 because its parent, Porch, stands 5.9 forward, so that it
        // starts at the doormat. Moving it to x = 3 in that parent then puts it at 5.9 + 3 = 8.9.
        var mat = Prop(BulgingMat, doormat.Shifted(-Porch, 0.02, 0));
        var lifted = Tap<KeyBeneathDoorMat>(
            "Look under the mat",
            doormat.Up(0.4),
            it =>
            {
                it.mObject = mat;
                it.key = key;
            },
            near: 1.7
        );
        // The tap stays outside the Porch group because it is placed from the doormat without the
        // shift back. Inside the group it would land 5.9 too far along x.
        var whole = Group(
            "Her hiding place",
            default,
            Group("Porch", (Porch, 0, 0), mat),
            lifted.Sounds("mat").Then(Effect(Trace.Glints, doormat.Up(0.1), 2))
        );
        // The house's mat is looked up by its object name, so this text must match that name.
        // Without it, two mats would lie in the same place.
        whole.Add(new FindAndDisable { objectsToDisableNames = ["DoorMat"] });
        return (whole, lifted);
    }

    static SceneObject Crate(SceneObject lizard)
    {
        // The lid's origin is its hinge, at the top back edge of the crate. Its mesh runs forward
        // from there, so the turn of -100 about x swings it up and a little past upright.
        var lid = Prop(Lid, (0, 0.7, -0.3));
        var opened = Tap<InteractableAsDoor>(
            "Open the crate",
            crate.Up(0.7),
            it =>
            {
                it.door = [lid];
                it.doorOpenValue = [new(-100, 0, 0)];
                it.openDoorSound = Line("closet_open");
            }
        );
        var box = Prop(Box, crate).With(lid);
        // The collider ends at 0.6, which leaves the lizard at 0.64 and the tap at 0.7 above it.
        box.Add(new BoxCollider { Center = new(0, 0.3f, 0), Size = new(0.8f, 0.6f, 0.6f) });
        return Group("Crate", default, box, opened.Then(0.3, lizard).Sounds("cat_hiss"));
    }

    /// <summary>
    /// Keys are parted by bars: a time, the path of a child, what changes, and its values. The
    /// paths follow the nesting made in Lizard, with the tongue under the head. A drawn-in tongue
    /// has the size .01, as it does when Lizard makes it. Bites twists the head to suit the
    /// sideways body in the bite, and Looks sets it straight again.
    /// </summary>
    const string Licks =
            "0 Head/Tongue size .01 .01 .01 | .15 Head/Tongue size 1 1 1 out | .8 Head/Tongue size 1 1 1.1 | 1 Head/Tongue size .01 .01 .01",
        Looks = "0 Head turn 0 0 0 | 0 Head/Tongue size .01 .01 .01",
        Bites = "0 Head turn 19 74 30 | 0 Head/Tongue size .01 .01 .01",
        Snatches =
            "0 Head/Tongue size .01 .01 .01 | .1 Head/Tongue size 1.3 1.3 1.3 out | .16 Head/Tongue size 1.3 1.3 1.3 | .3 Head/Tongue size .01 .01 .01";

    /// <summary>She licks a finger and turns a page. Below it, the lizard looks up at her, jumps into her face, and stays there.</summary>
    static Reel ThePageLooksBack(SceneObject book, SceneObject page, SceneObject tail)
    {
        // Hidden until the page has turned far enough to uncover it. The glasses go on child 0,
        // which is the head, so they follow its movements.
        var lizard = Lizard(lectern.Shifted(0.06, 1.15, -0.06)).Tipped(8).Hidden();
        var reads = Prop(StockProps.HerGlasses).Hidden();
        lizard.Child(0).With(reads);
        const string Blinks = "0 Head size 1 1 1 | .12 Head size 1.35 1.35 1.35 back";
        const string Clings = "0 Head turn -80 -90 0 | 0 Head size 1.3 1.3 1.3 | 0 Head/Tongue size .01 .01 .01";
        // The times matter here, not the order of the list: 1.6 is written before 1.35. The page
        // turns from 1.35 to 1.75, and tail and lizard are swapped halfway, at 1.55, while it
        // stands up. The book's flight of 0.9 from 3.45 ends with the thud at 4.35. The tongue
        // shoots out at 6.75 and is at full length from 6.85 to 6.91, so the glasses appear on the
        // lizard at 6.9. Shift such groups as a whole.
        return Film(
            8,
            At(0, Medium(book).From(55, above: 16), Plays("lizard_reads"), Says("vorla_hum_3")),
            At(1.05, Reaches(Bone.RightHand, page, 0.25, beside: (0.24, 0.02, 0.18))),
            At(1.6, LetsGo(Bone.RightHand)),
            At(1.35, Acts(page, "0 . turn 0 0 8 | .4 . turn 0 0 172"), Hear("page")),
            At(1.55, Hide(tail), Show(lizard), Insert(lizard).From(48, above: 22).Room(1.25), Wobbles(lizard, 0.3, 0.5)),
            At(1.9, Acts(lizard, Blinks), Hear("squeak_toy")),
            At(2.45, CloseUp(lizard).From(78, above: 2), Says("vorla_hm")),
            At(3.26, FliesOnto(lizard, Bone.Head, 0.1, arc: 0.1, spin: -80, above: 0.12), Hear("boing_small")),
            At(3.38, Hangs(lizard, Bone.Head, On(-0.02, 0.35, 0.12, 90), pitch: -12, roll: 90), Acts(lizard, Clings), Bang("slap", 6)),
            At(
                3.38,
                Slides(reader.Ahead(-0.45), 0.4),
                Burst(Trace.Pow, reader.Up(1.7)),
                Says("vorla_scream_long"),
                Medium().From(10).Room(1.2)
            ),
            At(3.45, Flies(book, lectern.Shifted(-1.2, 0.03, 0.3), 0.9, arc: 1.3, spin: 336)),
            At(4.35, Hear("thud_body"), Wide().From(-15, above: 4).Room(0.95), Wears(Trace.Sweat)),
            At(5.2, Medium().From(25).Room(1.2), Wobbles(lizard, 0.3, 0.8, 5), Hear("glue"), Says("vorla_fear_2")),
            At(5.9, CloseUp().From(8, above: 4)),
            At(6.1, Plays("lizard_lives_here"), LooksAtCamera(), Hear("vorla_hm")),
            // The lizard snatches her glasses, because it can't read the recipes without them.
            At(6.75, Acts(lizard, Snatches), Hear("squeak_shoe")),
            At(6.9, Show(reads), Plays("lizard_robbed"), Hear("plunger"), Wobbles(lizard, 0.08, 0.5, 4), Says("vorla_hm"))
        );
    }

    /// <summary>He takes the lizard in his bare hand, and it bites. So he puts on gloves, but there are other places to bite.</summary>
    static Reel Bitten(SceneObject onTheStool)
    {
        // The film has four scenes, cut at 1.1, 2.1, 3.1 and 4.1. Entries that share a cut's time
        // set up pose, props and camera together, so move them together.
        var stands = crate.Ahead(1.2).Facing(90);
        var child = TheChild(stands);
        SceneObject lizard = Lizard(default).Hidden(),
            jaws = Prop(Jaws).Hidden(),
            right = Prop(Glove).Hidden(),
            left = Prop(Glove).Hidden(),
            pulled = Prop(PulledNose).Hidden(),
            nose = Prop(SoreNose).Hidden();
        // The jaws hang under the head, so they follow it through each bite. The film shows them
        // at 1.1 and 3.1 and hides them in the scene after.
        lizard.Child(0).With(jaws);
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        // Licks would hold the tongue out until 0.6 + 0.8 = 1.4, but Bites draws it in at 1.1. At
        // 2.1 the gloves vanish from the stool as two copies pop onto his hands. At 3.1 the lizard
        // hangs from the pulled nose, not from the child, and so travels with it as it stretches.
        return Film(
            5,
            At(0, Show(child), Plays("lizard_strokes").By(child), Hangs(lizard, child, On(0.26, 0.7, 0.3, 215))),
            At(0, Reaches(Bone.RightHand, lizard, 0, (0, -0.03, 0)).By(child)),
            At(0, CloseUp(lizard, hair).From(12, above: 2).By(child), Hear("squeak_toy")),
            At(0.6, Acts(lizard, Licks)),
            At(1.1, LetsGo(Bone.RightHand, 0).By(child), Plays("lizard_bitten").By(child), Show(jaws)),
            At(1.1, Hangs(lizard, child, On(0.52, 0.75, 0.19, -90), pitch: -75, roll: -70), Acts(lizard, Bites)),
            At(1.1, Medium(lizard).From(8).Room(0.95).By(child), Bang("mouse_trap"), Hear("kid_ouch"), Wobbles(lizard, 0.12, 0.9, 7)),
            // The lizard can't bite through rubber.
            At(2.1, Hide(onTheStool, jaws), Acts(lizard, Looks), Plays("lizard_gloved").By(child), Hear("boing_small")),
            At(2.1, Hangs(right, BoneOf(child, Bone.RightHand), (0, 0, 0.06), roll: 90), Pops(right, 1, 0.3)),
            At(2.1, Hangs(left, BoneOf(child, Bone.LeftHand), (0, 0, 0.06), roll: -90), Pops(left, 1, 0.3)),
            At(2.1, Hangs(lizard, child, On(0.3, 0.74, 0.3, 215)), Reaches(Bone.RightHand, lizard, 0, (0, -0.05, 0)).By(child)),
            At(2.1, CloseUp(lizard, hair, left).From(8, above: 2).By(child)),
            // The lizard bites his nose instead of the rubber gloves.
            At(3.1, LetsGo(Bone.RightHand, 0).By(child), Plays("lizard_nosed").By(child)),
            At(3.1, Hangs(pulled, head, On(0, 0.115, 0.15, 62), pitch: 14), Hangs(lizard, pulled, On(0, -0.08, 0.56, 180)), Show(jaws)),
            At(
                3.1,
                Reaches(Bone.RightHand, lizard, 0, (0, -0.03, -0.02)).By(child),
                CloseUp(lizard, hair, left).From(0, above: 2).By(child)
            ),
            At(3.1, Bang("mouse_trap"), Hear("kid_ouch"), Grows(pulled, new Vector3(1, 1, 1.2f), 0.8)),
            At(4.1, LetsGo(Bone.RightHand, 0).By(child), Hide(jaws, pulled), Hangs(nose, head, (0, 0.13, 0.19)), Pops(nose)),
            At(4.1, Hangs(lizard, head, On(0, 0.36, -0.05, 20)), Grows(lizard, 1, 0), Plays("lizard_clowns").By(child), Hear("boing")),
            At(4.1, CloseUp(lizard, hair, nose).From(4, above: 2).By(child)),
            At(4.55, Acts(lizard, Licks), LooksAtCamera().By(child), Hear("squeak_toy", 0.6))
        );
    }

    /// <summary>If he takes the lizard without gloves, a film shows what happens to him.</summary>
    sealed class Biter : DependancyBasedItemCollection
    {
        /// <summary>
        /// Set by the setup code in Build, which gives it the Bitten film.
        /// </summary>
        [Required]
        public SceneObject Bite = null!;

        /// <summary>
        /// The collectable lizard goes out of sight before the film comes on, so that it is not
        /// seen next to the film's own lizard.
        /// </summary>
        public override void OnDependencyNotMet()
        {
            Object.Active = false;
            Bite.Active = true;
        }
    }

    // -- shapes

    static SceneObject Lizard(Spot at)
    {
        // The head must stay the first child, because both films reach it as child 0 to attach
        // glasses or jaws.
        var tongue = Prop(Tongue, (0, -0.012, 0.08), 0.01);
        return Prop(Trunk, at).Named("Lizard").With(Prop(Head, (0, 0.075, 0.19)).With(tongue));
    }
}
