/*
 * Builds a level in which a cat on the sofa draws her under a loose chandelier. Build wires the
 * way there: the ladder opens the route to the roof, the cat is fetched, and the cat on the sofa
 * makes her set out. Her setting out enables the volumes from Slam, which swing the chandelier
 * and, when she reaches the middle of the room, start the film from ItComesDown. Slam, Crown and
 * that film work on the same chandelier object, and the cat on the sofa plays in the film too.
 * HomingCat, Meowing and StepsBack are the level's own components.
 */
using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>Her new chandelier hangs by a thread. He lures her under it by putting a cat on the sofa.</summary>
static partial class Chandelier
{
    /// <summary>
    /// These spots are shared, so moving one moves several things. `below` places the chandelier,
    /// the trigger beneath it and most of the film, while `ladderFoot` is both where the ladder
    /// stands and where a fleeing cat runs to.
    /// </summary>
    static readonly Spot below = On(3, 0, 18.65),
        beforeTheSofa = On(1.7, 0, 20.4),
        cushion = On("living/sofa").Shifted(0, 0.02, 0.12),
        roof = On(-7.2, 2.76, 3.5, 110),
        ladderFoot = On(-3.95, 0, 2.4, 270);

    [Template("Levels/Ep2Lvl5Chandelier")]
    static SceneObject Build()
    {
        var ladder = Item(LADDER, On("drive/ladder").Ahead(0.6).Facing(0));
        // This is a second ladder, already leaning, which is revealed when the carried one is put
        // at the wall. Its flags are turned off for interaction, since it is there to be climbed
        // and not to be taken along.
        var leans = Item(LADDER, ladderFoot).Tipped(-76).Named("Leaning ladder");
        leans.LocalScale = new(1.15f);
        leans.Get<Ladder>()!.isInteractable = false;
        leans.Get<Ladder>()!.keepNotInteractable = true;
        var wall = Target("The shed's wall", ladderFoot.Shifted(0, 1, 0.9), size: (1.2, 2, 0.2));
        // The group is revealed together with the leaning ladder, and being enabled is what makes
        // StepsBack move the player. It stands 1.45 back from the ladder's foot.
        var leant = wall.Wants(LADDER).Then(leans, Group("In front of the ladder", ladderFoot.Ahead(-1.45)).With(new StepsBack()));
        leant.Sounds("put_down");
        // Footprints can't lead onto the roof, so they lead to the ladder until he is up, and the arrow hangs in front of its rungs.
        var rungs = ladderFoot.Shifted(0, 0.7, 0.2).Put(new("Up the ladder"));
        // This deed is done when he enters the volume on top of the shed. The step for the cat
        // names it as First, and shows him the rungs before the cat.
        var up = new Deed(Volume("On the shed", (-6.3, 2.4, 3), new(3.4f, 2, 3))) { Guide = rungs };
        up.Object.Add(new ActionOnPlayerTrigger { ObjectManipulation = new(Call.Switch(up.Done, true)) });

        var cat = Item<HomingCat>(CAT, roof);
        // The agent starts disabled, so it doesn't steer the cat on the roof or in his arms. The
        // two helpers below switch it on for the run and off for the leap.
        var paws = cat.Add(new Agent { Speed = 7, Enabled = false });
        cat.Get<HomingCat>()!.runs = cat.Part("Runs").Hidden().With(new DisableNavMesh { navAgent = paws, isEnable = true });
        cat.Get<HomingCat>()!.leaps = cat.Part("Leaps").Hidden().With(new DisableNavMesh { navAgent = paws });
        cat.LocalScale = new(1.3f);
        // The cat on the sofa is a separate copy, revealed when he puts down the carried one. Its
        // Lure part holds both CatPlaced and Meowing, so turning off that one part ends the
        // calling.
        var guest = Copy("People/Cat", cushion, 1.25);
        var lure = guest.Part("Lure").With(new CatPlaced { Cat = guest }).With(new Meowing { voice = Line("cat_meow") });
        var crown = Crown();
        var scolds = SheComes(beforeTheSofa, Enemy_States.Yelling)
            .SetsOutAfter(3)
            .Says(onHerWay: "vorla_alert")
            .Shows(ItComesDown(crown, guest));
        // The punchline exists only because Shows was called above, so this line must stay after
        // it. The volumes stay hidden until she sets out for the cat. Otherwise her ordinary walks
        // through the living room could set off the trap.
        scolds.It.objectsToEnableOnNavStart.Add(Slam(crown, scolds.It.punchline!.Object, lure).Hidden());
        // This list runs parallel to the one above, so each added object needs its delay at the
        // same index.
        scolds.It.timeForEnableObjectsOnNavStart.Add(0.1f);
        var seated = Target("Her sofa", cushion.Up(0.1), size: (1.7, 0.5, 0.9)).Wants(CAT, scolds).Then(guest).Sounds("put_down");

        return Level(
            "Ep2Lvl5Chandelier",
            playerAt: Start.Drive,
            herDay:
            [
                Does(RelaxingOnPoolChair1).For(8).Blind().Does(Film(8, Plays("drum_dozes"))),
                SitDrinkTeaAndPlaceCup1,
                Does(Cooking).For(20),
                MakeUp1,
            ],
            opening: Film(
                5.2,
                At(0, Wide().From(30)),
                At(1.8, Insert(roof.Up(0.2).Around(0.7)).From(20, above: 8), Hear("cat_meow")),
                At(3.4, Insert(crown).From(70, above: -4).Room(1.2), Hear("creak_floor"))
            ),
            comesLookingAfter: 150,
            steps:
            [
                new("Get a ladder", "the carport", ladder) { IsOnTheWay = true },
                new("Lean it against the shed", "the back garden, left of the shed's door", leant) { IsOnTheWay = true },
                new("Fetch the cat from the shed roof", "the back garden, up the ladder", cat)
                {
                    KnowsPlace = true,
                    First = up,
                    LeadsTo = [rungs, cat],
                },
                new("Put it on the sofa", "the living room, opposite the TV", seated)
                {
                    Hint = "If you let go of the cat, it runs back up",
                    HintIsFree = true,
                },
                TakesCover,
            ],
            parts: [crown]
        );
    }

    /// <summary>Replaces the house's own chandelier. The origin is at its narrow upper ring.</summary>
    static SceneObject Crown()
    {
        // Flames and Thread must stay children under these names, because ItComesDown looks them
        // up with nameof to put out the lights and to break the thread.
        var crown = Prop(Crystals, below.Up(2.62)).With(Prop(Flames), Prop(Thread)).Named("Grand chandelier");
        crown.LocalScale = new(1, 0.66f, 1);
        crown.Tag = "Chandler";
        crown.Get<Model>()!.CastsShadow = false;
        // The body is fixed and weightless, so the chandelier stays up until the film moves it.
        crown.Add(new Body { IsFixed = true, HasGravity = false });
        crown.Add(new FindAndDisable { objectsToDisableNames = ["ChandelierHook"] });
        return crown;
    }

    /// <summary>She storms in, which sets the chandelier swinging, and heads for the middle of the room to face the cat.</summary>
    static SceneObject Slam(SceneObject crown, SceneObject film, SceneObject lure)
    {
        // The script loops every 1.6: out to one side by 0.4, across to the other by 1.2, and back
        // to rest. It ends as it begins, so the loop has no jump.
        var swings = Film(
            8,
            Hear("creak_floor"),
            Acts(crown, "loop | 0 . turn 0 0 0 | .4 . turn 5 0 4 out | 1.2 . turn -5 0 -4 | 1.6 . turn 0 0 0 in")
        );
        // The volume covers x 0.2 to 5.8 and z 15.2 to 24.8, with `below` and the spot in front of
        // the sofa inside it.
        var room = Volume("She storms in", (3, 0, 20), new(5.6f, 2, 9.6f));
        // The picture of her on the HUD shows the swinging chandelier until she is below it.
        var view = Group("View of the chandelier", below.Shifted(0.6, 1.7, 2.6).Facing(193)).Tipped(-15).Hidden();
        view.Add(
            new Camera
            {
                FieldOfView = 40,
                Target = Screens.GameplayHud.HerPicture,
                Order = 3,
                DrawsEvery = 3,
            }
        );
        // Her entry starts the swinging and the HUD view. It also disables the lure, so the cat
        // stops meowing once it has done its work.
        room.Add(new ActionOnEnemyTrigger { objectsToEnable = [Meanwhile(swings), view], objectToDisable = [lure] });
        // At 0.4 wide, the trigger fires only when she is almost exactly under the chandelier,
        // where the film begins with her standing.
        var middle = Volume("The middle of the room", below, new(0.4f, 2, 0.4f));
        middle.Add(new DisableCamera { CameraReference = view });
        middle.Add(new ActionOnEnemyTrigger { objectsToEnable = [film] });
        // The room needs `middle` as its final point, so this comes after that volume is made.
        room.Add(new HitDameVorla { FinalPoint = middle });
        return Group("Her way in", default, room, view, middle);
    }

    /// <summary>She scolds the cat. It flees onto the chandelier, and that is one cat too many. She looks up.</summary>
    static Reel ItComesDown(SceneObject crown, SceneObject cat)
    {
        // Props that appear later are made hidden here and shown by the film at their moment.
        // `slowly` slows the time to 0.4 for as long as it is shown, from the break of the thread
        // to the crash.
        SceneObject flames = crown.Child(nameof(Flames))!,
            thread = crown.Child(nameof(Thread))!,
            stars = Effect(Trace.Stars),
            wick = Prop(OneFlame, (0, 0.16, 0)).Hidden(),
            candle = Prop(LooseCandle, below.Up(2.9), 1.3).With(wick).Hidden(),
            slowly = new SceneObject("Slowly").Hidden().With(new TimesDillation { targetTimeScale = 0.4f }),
            rays = Prop(Rays, below.Up(2.9)).Hidden(),
            end = Volume("Under the chandelier", below, new(2, 2, 2)).Hidden();
        // The volume surrounds the place where she stands, so it stays hidden until the film shows
        // it as its last act, at 8.
        end.Add<End>();
        // The perch is out at the side of the chandelier and below its upper ring, which hangs at
        // 2.62. That is why the cat's landing tilts it.
        Spot perch = below.Shifted(0.42, 2.33, 0.38),
            table = On("living/coffeetable").Shifted(0.42, 0.01, -0.03);
        // The times are tied together. The cat leaps at 1.85 for 0.65, so the chandelier tilts at
        // 2.5. It falls from 2.62 to 1.02 between 3.7 and 4.1, and the crash follows at 4.12. The
        // candle drops from 5.7 for 0.3 and is caught from 6.05, and the rays fly from 6.75 for
        // 0.2 before they are fixed to her head at 6.96. Each later step expects the earlier
        // movement to be over.
        return Film(
            8,
            At(0, Stands(below), Plays("chandelier_scolds"), Medium(cat).From(62, above: 4).Room(0.9), Says("vorla_scold")),
            At(0.9, CloseUp().From(15, above: 10).Room(1.5).By(cat), Plays("chandelier_cat_sees").By(cat), Hear("cat_hiss")),
            At(
                1.85,
                Slides(perch, 0.65, arc: 0.2).By(cat),
                Plays("b_pounce").By(cat),
                Hear("cat_yowl"),
                Medium(crown).From(10, above: -2).Room(1.05)
            ),
            At(2.5, Plays("cat_idle").By(cat), Turns(-25, 0.15).By(cat), Grows(cat, 1.05, 0.15)),
            At(2.5, Acts(crown, "0 . turn 0 0 0 | .2 . turn 3 0 -9 back"), Hear("glass_clink"), Hear("creak_floor"), Says("vorla_hm")),
            At(2.7, Burst(Trace.Crumbs, below.Up(2.9), 0.6, Palette.Ivory), Hear("creak_floor")),
            // The chandelier hangs by a thread.
            At(2.8, CloseUp(below.Up(2.72).Around(0.2)).From(15, above: -2).By(cat), Wobbles(thread, 0.1, 0.8, 9), Hear("spring", 0.4)),
            At(3.7, Acts(crown, "0 . turn 0 0 0"), Hide(thread), Hear("spring"), Show(slowly), Wide(crown).From(5, above: 6)),
            At(
                3.7,
                Calls(Call.Set(crown.Get<Body>()!, body => body.HasGravity, true)),
                Slides(below.Up(1.02), 0.4).By(crown).Eased(Ease.InQuad)
            ),
            At(3.7, Grows(crown, 1, 0.4), Plays("cat_fright").By(cat), Slides(table, 1, arc: 0.7).By(cat)),
            At(4.12, Hide(slowly, flames), Bang("crash_dishes", 7), Hear("gong"), Says("vorla_pain"), Sticks(crown, Bone.Hips)),
            At(
                4.12,
                Burst(Trace.Sparks, below.Up(0.8), 1.5, "CFF0FF"),
                Burst(Trace.Dust, below.Up(0.1), 1.2),
                Burst(Trace.Pow, below.Up(1.3), 1.6)
            ),
            At(4.12, Show(Prop(Shards, below).Hidden()), Wobbles(Actor, 0.2, 0.9)),
            At(
                4.7,
                Wears(stars),
                Says("vorla_dizzy"),
                Hear("glass_clink"),
                Plays("cat_idle").By(cat),
                Medium(crown, cat).From(-20, above: 8)
            ),
            At(5.7, Flies(candle, below.Shifted(0.46, 1.72, 0.3), 0.3, arc: 0, spin: 0).Eased(Ease.InQuad)),
            // She catches a candle, and wishes that she hadn't.
            At(6.05, Reaches(Bone.RightHand, candle, 0.1, (0, 0.03, 0)), Hear("bonk"), LooksAt(candle)),
            At(6.4, Hide(stars), CloseUp(candle).From(-35).Room(1.3), Pops(wick), Hear("ignite"), LooksAtCamera()),
            // With the rays on her head and a candle in her hand, she looks like the Statue of Liberty.
            At(6.75, FliesOnto(rays, Bone.Head, 0.2, arc: 0, above: 0.25).Eased(Ease.InQuad)),
            At(6.96, Hangs(rays, Bone.Head, (0, 0.24, 0.03), pitch: -8), Wobbles(rays, 0.2, 0.5), Hear("glass_clink")),
            At(
                7.3,
                Hide("Living/CoffeeTable", "Living/TeaSet", "Living/Newspaper", cat),
                Medium(candle).From(-26, above: -14).Room(1.2),
                Show(flames, Light("FFB040", below.Shifted(0, 1.2, 0.6), 0.3, 1.4)),
                Hear("light_switch"),
                Hear("desk_bell")
            ),
            At(7.4, Plays("chandelier_lit")),
            At(8, Show(end))
        );
    }

    /// <summary>Puts the player in front of the ladder that he has just leaned against the shed, and lets him look at it.
    /// Otherwise, it could shut him in between itself and the wall.</summary>
    sealed class StepsBack : Component
    {
        protected override void OnEnabled()
        {
            var he = GameManager.Instance!.playerController!;
            // The move keeps his rotation. The line below turns the camera to the group's forward
            // direction, towards the ladder.
            he.Object.MoveTo(Position, he.Rotation);
            he.cameraFollowExample.LookAlong(Object.Forward);
        }
    }

    /// <summary>While the cat sits on the sofa, its meowing calls her.</summary>
    sealed class Meowing : Component
    {
        const float Pause = 3.5f;

        public AudioClip? voice;

        /// <summary>
        /// It starts at 0, so the first call already makes the cat meow.
        /// </summary>
        float silentFor;

        /// <summary>
        /// The event belongs to the class CatPlaced and not to one cat, so OnDisabled has to
        /// unsubscribe. Otherwise this would still meow after Slam has turned off the lure.
        /// </summary>
        protected override void OnEnabled() => CatPlaced.CatPlace += Sits;

        protected override void OnDisabled() => CatPlaced.CatPlace -= Sits;

        void Sits()
        {
            // Time is counted only while the event is raised, and the sum is right only if that
            // happens once per frame. After a meow, 3.5 runs down to 0 before the next one.
            silentFor -= Time.Delta;
            if (silentFor > 0)
                return;
            silentFor = Pause;
            Sound.Play(voice!);
        }
    }

    /// <summary>If he lets go of this cat anywhere but on the sofa, it bolts to the shed and leaps onto the roof again.</summary>
    sealed class HomingCat : LevelBasedItemCollection
    {
        /// <summary>
        /// This limits the run if the way is blocked. When the time is up, the cat leaps from
        /// wherever it has got to.
        /// </summary>
        const float LongestRun = 6;

        /// <summary>`runs` makes the cat run to the shed by itself; `leaps` makes it jump onto the roof.</summary>
        [Required]
        public SceneObject runs = null!,
            leaps = null!;

        /// <summary>
        /// With isOnlyExcluding set, only the base class acts and the cat stays calm. Any other
        /// drop makes it flee.
        /// </summary>
        public override void DropItem(bool isOnlyExcluding)
        {
            base.DropItem(isOnlyExcluding);
            if (isOnlyExcluding)
                return;
            // He can't pick it up again during the wait of 0.5 or on the run.
            isInteractable = false;
            Sound.Play(Line("cat_yowl")!);
            Later(nameof(Bolt), 0.5f);
        }

        /// <summary>
        /// Later calls a method by its name, so this small step starts the routine for it.
        /// </summary>
        public void Bolt() => Run(RunHome());

        /// <summary>
        /// The routine has two phases, the run and the leap, and each switches off the other's
        /// helper before it switches on its own.
        /// </summary>
        IEnumerator<Wait> RunHome()
        {
            Toggle_RB(false);
            (leaps.Active, runs.Active) = (false, true);
            // The check comes after `runs` is switched on, because that enables the agent. If
            // there is no agent, or it isn't on the mesh, the run is skipped and the cat leaps
            // straight away.
            if (Get<Agent>() is { IsOnMesh: true } paws)
            {
                paws.Destination = ladderFoot.At;
                // The wait ends when 6 have passed, when the path is lost, or when 0.5 or less
                // remains. It yields once per frame, so the game goes on meanwhile.
                for (var until = Time.Now + LongestRun; Time.Now < until && paws.HasPath && paws.Remaining > 0.5f; )
                    yield return Wait.NextFrame;
            }
            (runs.Active, leaps.Active) = (false, true);
            // By now `leaps` has replaced `runs`, so the agent no longer pulls the cat along the
            // ground. The tween and the delay before Disable are both 0.8, so change them
            // together, or the cat is disabled in mid-air or lingers on the roof.
            Tween.Move(Object, roof.At, new() { Time = 0.8f });
            Later(nameof(Disable), 0.8f);
        }
    }

    /// <summary>
    /// Divides a full turn into equal steps, starting at sine 0 and cosine 1. For a count of 4, the
    /// pairs are about (0, 1), (1, 0), (0, -1) and (-1, 0). A count of 0 gives nothing, and a
    /// negative one throws. It is separate from the Around that is called on spots above.
    /// </summary>
    static IEnumerable<(double Sin, double Cos)> Around(int count) =>
        Enumerable.Range(0, count).Select(i => Math.SinCos(i * Math.Tau / count));
}
