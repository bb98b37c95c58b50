/*
 * Builds one level as a chain of deeds, where a finished deed reveals the object that the next one
 * needs. In Build, the tap reveals the coffee, the filled bowl leads to the sleeping dog, the
 * dog's sleep swaps a fixed drum for one he can take, and the placed drum calls her back to her
 * chair. Once the drum stands there and she dozes, the film from OneBoom wins the level. Build and
 * OneBoom share the chair's spots, so the film plays exactly where the game was played. Van and
 * Mower add movement in the background, though Van's parcels can hit the player.
 */
using Content.Gags;
using Content.HouseParts;
using Content.Puzzles;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He sends her new guard dog to sleep with milky coffee, takes the drum that it guards, and plays it behind her chair.</summary>
static partial class DogAndDrum
{
    /// <summary>Her folding chair, with its foot end towards the water.</summary>
    static readonly Spot chair = On(10.4, 0, 0.35, 180),
        behind = chair.Shifted(-0.85, 0, -1.9),
        afloat = chair.Shifted(0, -0.62, 2.5),
        kennel = On(-8, 0, 20, 90);

    /// <summary>
    /// Objects are made before the deeds that reveal them, because Then and Hides take the objects
    /// themselves. The name passed to Level matches the last part of this template path.
    /// </summary>
    [Template("Levels/Ep14Lvl1Dog")]
    static SceneObject Build()
    {
        var counter = On("kitchen/lowcounter").Shifted(-0.95, 0, 0);
        var coffee = Item<ItemCollectionWithMovingDummy>(COFFECUP, counter.Shifted(0, 0.05, 0.1));
        coffee.LocalScale = new(1.4f);
        // The cup is revealed with a delay of 1 after the tap is used, so there is nothing to take
        // until he has made the coffee.
        var brewed = Tap<Interactable>("Make coffee", counter.Up(0.25))
            .Sounds("boil")
            .Then(Effect(Trace.Steam, counter.Up(0.4), 0.5))
            .Then(1, coffee);

        // This deed must exist before the dog, because GuardDog.At takes its Done object. The drum
        // is hooked to it further down, and the step that tells him to wait ends with it too.
        var asleep = new Deed(new("The dog sleeps"));
        var dog = GuardDog.At(kennel.Ahead(1.6).At, kennel.Yaw, bowl: new(-4.2f, 0, 15.6f), asleep.Done, round: new(-5.4f, 0, 21.2f));
        dog.Child("Dog bowl")!.LocalScale = new(1.5f);
        // Two drums share one place and the scale 1.5: this plain prop is seen while the dog is
        // awake, and the item below replaces it once the dog sleeps. If their spots or scales
        // differed, the drum would visibly jump at the swap.
        var guarded = Prop(DRUM, kennel.Shifted(0.75, 0, 0.75), 1.5);
        var drum = Item<LevelBasedItemCollectionUnParent>(DRUM, kennel.Shifted(0.75, 0, 0.75), it => it.unparent = false);
        drum.LocalScale = new(1.5f);
        asleep.Then(drum).Hides(guarded);
        // The deed is done when the bowl's own placer enables filled.Done, so the bowl needs no
        // target of its own here.
        var filled = new Deed(dog) { Guide = dog.Child("Dog bowl")! };
        var poured = filled.Guide.Get<ItemPlacer>()!.enable_itemBasedObjectsHandling_OnPlacement[0];
        // The two arrays belong together by index, so an entry added to one needs an entry in the
        // other. The existing entries stay in front, which keeps what the bowl already did, and
        // the new one gets the time 0.
        poured.objectsToManipulate = [.. poured.objectsToManipulate, filled.Done];
        poured.manipulationTime = [.. poured.manipulationTime, 0];

        // The seat and the back hang at the same hinge, (0, 0.3, -0.42), which is also where the
        // bars in Legs meet. OneBoom's folding script starts from these values, with the back at
        // -42 and the seat at 0, so change them together or the chair will jerk as it starts to
        // fold.
        SceneObject folding = Group(
                "Folding chair",
                chair,
                Prop(Legs),
                Prop(Back, (0, 0.3, -0.42)).Tipped(-42),
                Prop(Seat, (0, 0.3, -0.42))
            ),
            hat = Prop(SunHat).Hidden(),
            placed = Prop(DRUM, behind.Ahead(0.48), 1.8);
        // She counts as dozing 1 after she arrives at the chair for this nap. Her earlier rest on
        // the same chair in herDay doesn't touch this deed, so the drum can't win the level during
        // that rest alone.
        var dozes = new Deed(new("She dozes"));
        var naps = Does(RelaxingOnPoolChair3)
            .At(chair)
            .Does(Film(600, Plays("drum_dozes"), Hangs(hat, Bone.Head, (0, 0.27, -0.02), pitch: -12)))
            .OnArrival(1, dozes.Done);
        (naps.It.startDialogue, naps.It.navAgentSpeedToStartNavigation) = (Clip("vorla_yawn"), 1.8f);
        // The drum hums when he puts it down. That soon makes her sleepy, wherever she is, so he just has time to hide.
        var comesBack = SheGoesOnTo(naps);
        // The wait of 5 is his time to get from the drum to a hiding place before she sets out.
        comesBack.Get<NextTask>()!.setsOutAfter = 5;
        var drummed = Target("Behind her chair", behind.Shifted(0, 0.3, 0.3), size: (1.8, 0.6, 1))
            .Wants(DRUM)
            .Sounds("gong")
            .Then(placed, comesBack);
        // Both conditions are needed: the drum in place and her dozing. The film gets the same
        // folding chair, hat and drum that were seen in the game, so nothing has to be swapped
        // when it starts.
        AllOf(drummed, dozes).Then(0.7, Won(OneBoom(folding, hat, placed)));

        return Level(
            "Ep14Lvl1Dog",
            playerAt: Start.Street,
            herDay:
            [
                // Her rest gives him time for the coffee; otherwise she would walk in on him as soon as he found the kitchen.
                Does(RelaxingOnPoolChair3).At(chair).Does(Film(1, Plays("drum_dozes"))).For(40),
                // She fetches a snack. Then she lies down, and doesn't get up again.
                Does(Cooking).For(8),
                naps,
            ],
            glimpse: kennel.Shifted(0.3, 0.3, 1.3).Around(0.6),
            steps:
            [
                new("Make coffee", "the kitchen, on the low counter", brewed) { IsOnTheWay = true, IsToFetch = true },
                new("Take the cup", "the kitchen, on the low counter", coffee),
                new("Fill the dog's bowl: warm drinks make it doze", "the side garden, by the old lawn mower", filled)
                {
                    Hint = "It bites anyone who comes near the kennel",
                    HintIsFree = true,
                },
                Watches("Step back till the dog sleeps", "the side garden") with
                {
                    Until = asleep,
                    LeadsTo = [],
                },
                new("Take the drum", "the side garden, at the kennel", drum) { KnowsPlace = true },
                new("Put the drum behind her chair", "the back garden, at the pool", drummed),
                TakesCover,
            ],
            parts:
            [
                Prop(CoffeeMaker, counter),
                guarded,
                folding,
                Van(),
                Mower(),
                HidingPlaces.Bush(On(15.8, 0, 1.6, 90), "in the bush at the pool"),
            ]
        );
    }

    /// <summary>
    /// One boom of the drum: the chair snaps shut on her and tips into the pool, and she comes up through it. The dog fetches her hat.
    /// </summary>
    static Reel OneBoom(SceneObject folding, SceneObject hat, SceneObject drum)
    {
        // The hat lands on `lawn` and the dog runs to `post`, just beside it, so that the dog can
        // sniff at the hat before it jumps onto its head.
        Spot lawn = chair.Shifted(-1.25, 0.05, 0.95),
            post = lawn.Shifted(0.1, 0, 0.1);
        SceneObject child = TheChild(behind),
            dog = Copy("People/Dog", chair.Shifted(-3.4, 0, -0.4), 1.4).Hidden(),
            stick = Prop(Beater).Hidden();
        // The bursts come from just above the drum, which Build puts 0.48 ahead of `behind`.
        var boom = behind.Shifted(0, 0.55, 0.45);
        // Many times depend on each other. The chair folds from 2.75 for 0.1, so the snap and her
        // pain come at 2.85, and from then on the chair sticks to her and flies along. Her leap
        // starts at 4.1 and takes 0.68, so the splash at 4.75 covers her landing. The hat flies
        // from 6.4 for 0.4 and is fixed to the dog's head at 6.82. If you change one duration,
        // move what follows it.
        return Film(
            8.6,
            At(
                0,
                Stands(chair),
                Plays("drum_dozes"),
                Hangs(hat, Bone.Head, (0, 0.27, -0.02), pitch: -12),
                Show(child),
                Plays("drum_booms").By(child)
            ),
            At(
                0,
                Hangs(stick, BoneOf(child, Bone.RightHand), (0, 0, 0.06)),
                Wide(child, drum).From(-62, above: 10).Room(0.92),
                Says("vorla_snore")
            ),
            At(0.9, Medium(child, drum).From(-50, above: 4).Room(0.9), Hear("snare_roll")),
            At(1.7, Bang("guard_boom", 8), Hear("gong"), Wobbles(drum, 0.45, 1), Burst(Trace.Pow, boom, 1.6), Burst(Trace.Dust, boom)),
            At(1.9, Wide(drum, folding).From(-65, above: 6), Plays("drum_folds"), Says("vorla_scream"), Flies(hat, lawn, 1.5, arc: 1.6)),
            At(
                2.75,
                Acts(
                    folding,
                    "0 Back turn -42 0 0 | 0 Seat turn 0 0 0 | .1 Back turn -12 0 0 | .1 Seat turn -58 0 0 | 0 Seat at 0 .3 -.42 | .1 Seat at 0 .22 -.3"
                )
            ),
            At(
                2.85,
                Bang("bear_trap", 6),
                Burst(Trace.Pow, chair.Up(0.9)),
                Sticks(folding, Actor),
                Wobbles(Actor, 0.15, 0.6),
                Says("vorla_pain")
            ),
            At(3.1, Medium(folding).From(-55, above: 8)),
            At(3.7, Slides(chair.Ahead(0.8), 0.35, arc: 0.25), Hear("boing_small"), Wide(afloat.Up(0.5).Around(0.5)).From(-65, above: 10)),
            At(4.1, Slides(afloat, 0.68, arc: 1), Hear("slide_whistle"), Turns(175, 0.65)),
            At(
                4.75,
                Burst(Trace.Dust, afloat.Up(0.9), 1.5, "DFF4FF"),
                Bang("splash_big", 6),
                Burst(Trace.Splash, afloat.Up(0.5), 1.9),
                Show(Prop(Sleepwalker.Ripples, afloat.Shifted(0, 0.475, 0), 1.5).Hidden())
            ),
            At(
                4.85,
                Hide(folding),
                Hangs(Prop(Seat).Hidden(), Bone.Chest, (0, 0.17, -0.5), pitch: 6),
                Plays("drum_collared"),
                Stands(afloat.Up(-0.9).Facing(170))
            ),
            At(4.9, Slides(afloat.Up(-0.45), 0.4).Eased(Ease.OutBack), Wears(Trace.Sweat, 1.2), Hide(child)),
            At(5.4, Show(dog), Walks(post, 0.7, "dog_run").By(dog), Hear("dog_bark"), Medium(hat).From(0, above: 16).Room(1.3)),
            At(6.1, Plays("dog_sniff").By(dog), Turns(190).By(dog)),
            At(
                6.4,
                FliesOnto(hat, BoneOf(dog, Bone.Head), 0.4, arc: 0.6, spin: 360, above: 0.15),
                Grows(hat, 0.75),
                Plays("dog_idle").By(dog)
            ),
            At(
                6.82,
                Hangs(hat, BoneOf(dog, Bone.Head), (0, 0.11, -0.01), pitch: -12),
                Hear("boing_small"),
                Wide().From(0, above: 8).By(dog)
            ),
            At(7.5, Medium(dog, hat).From(5, above: 14).Room(1.15), Wears(Trace.EarSteam, 0.8), Says("vorla_anger"), Hear("dog_bark"))
        );
    }

    // -- in the background

    /// <summary>A delivery van stops for a moment, and throws its parcels onto the drive.</summary>
    static SceneObject Van()
    {
        // The van starts at x -50 and stops near x 19.5, so at speed 6 it needs about 11.6 to get
        // there. The stop volume must lie on its line, z 44.8.
        var van = Prop(VanBody, On(-50, -0.04, 44.8, 90)).Named("Van");
        van.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Center = new(0, 1, 0),
                Size = new(1, 1, 0.4f),
            }
        );
        van.Add(new Body { IsFixed = true });
        van.Add(
            new AudioSource
            {
                InSpace = true,
                Loop = true,
                NearDistance = 4,
            }
        );
        van.Add(
            new ObjectMovementStraight
            {
                movementSpeed = 6,
                movementSound = Line("car_idle"),
                interWait = 6.5f,
            }
        );
        // The lifetime covers the whole trip: about 11.6 to arrive and 6.5 of waiting leave about
        // 12 to drive out of sight. A longer wait or a slower van needs a larger number.
        van.Add(new AutoDestroy { destroyTime = 30 });
        var stop = Volume("StopPoint", (19.5, 0, 44.8), new(0.4f, 2, 2));
        var stopped = new Deed(stop).Sounds("car_horn");
        // The deed hangs on the stop volume being disabled, not on its being touched.
        stop.Add(new ManipulateObjectsOnDisable { ObjectsToEnable = [stopped.Done] });
        // The number sets both the delay and the landing place. Parcels come 1, 2, 3, 4 and 5
        // after the stop, which fits into the van's wait of 6.5, and their fallback goals lie side
        // by side from x 17.6 to 21.6.
        for (var number = 0; number < 5; number++)
        {
            var parcel = Prop(BOXCARTON, (19.5, 2.5, 43.6), 0.9);
            parcel.Layer = Layers.Number(Constant.LAYER.INTERACTABLE);
            parcel.Add(new BoxCollider { Center = new(0, 0.18f, 0), Size = new(0.4f, 0.36f, 0.4f) });
            parcel.Add<Body>();
            // The body is added before this component because OnStart needs it. The inner Add runs
            // first, so Hurts is already set when Tossed joins the parcel.
            parcel.Add(new Tossed { Otherwise = new(17.6f + number, 0, 34.5f), Hurts = parcel.Add<CheckHitPlayer>() });
            stopped.Then(1 + number, parcel);
        }
        return Group("Parcel service", default, van, stop);
    }

    /// <summary>A parcel that is thrown at him if he is near. It only hurts while it is in the air.</summary>
    sealed class Tossed : Component
    {
        /// <summary>
        /// The throw is worked out from Flight and Gravity, so the parcel meets its goal only if
        /// the world's gravity is also 9.81.
        /// </summary>
        const float Flight = 1.3f,
            Range = 12,
            Gravity = 9.81f;

        public Vector3 Otherwise;

        [Required]
        public CheckHitPlayer Hurts = null!;

        /// <summary>
        /// He is looked up once, when the parcel starts, so each parcel aims at where he is then,
        /// and he can still step out of its way.
        /// </summary>
        protected override void OnStart()
        {
            var him = GameManager.Instance!.player!.Position;
            var goal = (Vector3.Distance(him, Position) < Range ? him : Otherwise) with { Y = 0.6f };
            // Distance divided by time gives the steady speed, and half of gravity times the
            // flight makes up for the fall. From (19.5, 2.5, 43.6) to (17.6, 0.6, 34.5) in 1.3
            // that is about (-1.5, 4.9, -7).
            Get<Body>()!.Velocity = (goal - Position) / Flight + new Vector3(0, Gravity * Flight / 2, 0);
            Get<Body>()!.Spin = new(4, 1, 2);
            // 2 is longer than Flight, so the hit check outlasts the planned arc by 0.7. Landed
            // removes that check and leaves the parcel lying there.
            Later(nameof(Landed), 2);
        }

        public void Landed() => Hurts.Destroy();
    }

    /// <summary>A robot that does its rounds on the back lawn.</summary>
    static SceneObject Mower()
    {
        // The corners go round a rectangle of 2.6 by 10 in order. If two neighbours were swapped,
        // the robot would cut across the lawn diagonally.
        Spot[] corners = [(-2, 0, 2), (0.6, 0, 2), (0.6, 0, -8), (-2, 0, -8)];
        var round = Group("Its round", default, [.. corners.Select(at => Group("Corner", at).With(new LinearWaypoints()))]);
        var robot = Prop(Robot);
        // The circuit collects its waypoints from the children of `round`, so the corners must be
        // in the group before this runs.
        robot.Add(
            new WayPointMovementLinear
            {
                wayPoints = round.Add(new LinearWaypointsCircuit { wayPoints = round.AllInChildren<LinearWaypoints>() }),
                movementSpeed = 0.7f,
                rotationSpeed = 4,
                stoppingDistance = 0.1f,
                movementRoutineAccuracy = 1,
            }
        );
        return Group("Robot mower", default, round, robot);
    }
}
