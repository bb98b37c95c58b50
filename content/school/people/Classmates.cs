using badStundent;
using Content.Gags;
using Content.People;
using static badStundent.Enemy_States;
using static Content.School.Words;
using WayPoints = System.Collections.Generic.List<badStundent.WayPoint>;

namespace Content.School;

/// <summary>The classmates with all that they can hold and suffer, and the groups in which levels bring them in.</summary>
static class Classmates
{
    static AnimatorRules Rules => field ??= RulesOf("kid");

    public static AnimatorRules RulesOf(string who) => AnimatorRules.Read(who, Resources.Text($"school/people/{who}.txt"), Cast.Moves.Clip);

    // -- where they spend their day; kid.txt says what each task is

    public static WayPoints InClassroom(SceneObject parent) =>
        [
            // Whoever sat at the middle desk would hide the first day's burger.
            .. Places.Desks.Where((_, i) => i != 4).Select((desk, i) => parent.Stop(Places.ChairOf(desk), i % 3 == 0 ? Task15 : Task1, 14)),
            parent.Stop(Places.Blackboard.Shifted(0.9, 0, 0.5).Turned(180), Task4),
            parent.Stop(On(-7.6, 0, 2.7, 30), Task13),
            .. parent.Chat(On(-3.6, 0, 4.2, 60)),
        ];

    static WayPoints InHallway(SceneObject parent) =>
        [
            parent.Stop(On(-7.5, 0, 0.85), Task7),
            parent.Stop(On(6.5, 0, 0.85), Task7),
            parent.Stop(On(-1, 0, -0.85, 180), Task7),
            parent.Stop(On(6.2, 0, -1.42), Task3),
            .. parent.Chat(On(-6, 0, -0.4, 80)),
            .. parent.Chat(On(8.5, 0, 0.3, 100)),
        ];

    static WayPoints InCafeteria(SceneObject parent) =>
        [
            .. Places.Tables.SelectMany(Places.StoolsOf).Where((_, i) => i % 4 != 3).Select(stool => parent.Meal(stool)),
            .. parent.Chat(On(4.1, 0, -8.3, 10)),
            .. parent.Chat(On(0.4, 0, -6.3, 100)),
            parent.Stop(On(4.2, 0, -6.1, 120), Task14),
        ];

    static WayPoints InLibrary(SceneObject parent) =>
        [
            .. Places.ReadingTables.SelectMany(Places.StoolsOf).Select(stool => parent.Stop(stool, Task3, 14)),
            parent.Stop(On(-1, 0, 4.6, 100), Task6),
            parent.Stop(On(6.9, 0, 5.6, 250), Task6),
            parent.Stop(On(1.4, 0, 3.4, 20), Task14),
            parent.Stop(On(4.4, 0, 4.6, 200), Task6),
        ];

    public static WayPoints InPlayground(SceneObject parent) =>
        [
            parent.Stop(Places.Sandpit.Shifted(-0.7, 0, 0.3).Turned(110), Task9, 12),
            parent.Stop(Places.Sandpit.Shifted(0.7, 0, -0.4).Turned(300), Task9, 12),
            parent.Stop(Places.Slide.Shifted(0, Places.SlideHeight, 0), Task12, 2),
            parent.Stop(Places.Slide.Shifted(0.05, Places.SlideHeight, 0.05), Task12, 1),
            parent.Stop(Places.Horse, Task10, 10),
            parent.Stop(Places.Duck, Task10, 12),
            parent.Stop(Places.Hopscotch, Task11),
            parent.Stop(Places.Bench, Task3),
            parent.Stop(On(19.4, 0, 0.4, 230), Task18),
            parent.Stop(On(20.2, 0, -2.2, 300), Task13),
            .. parent.Chat(On(18.4, 0, 2.2, 20)),
            .. parent.Chat(On(21.6, 0, 0.8, 140)),
        ];

    public static badStundent.WayPoint Stop(
        this SceneObject parent,
        Spot at,
        badStundent.Enemy_States task = Movement,
        float seconds = 8
    ) => parent.Part(task.ToString(), at).Add(new badStundent.WayPoint { animationOnReach = task, TaskTime = seconds });

    /// <summary>Two places that face each other.</summary>
    static WayPoints Chat(this SceneObject parent, Spot between) =>
        [parent.Stop(between.Ahead(-0.42), Task5, 12), parent.Stop(between.Ahead(0.42).Turned(180), Task17, 12)];

    static badStundent.WayPoint Meal(this SceneObject parent, Spot stool)
    {
        var place = parent.Stop(stool, Task2, 14);
        place.foodTray = Tray(place.Object, new(0, Places.DeskHeight, 0.42f));
        return place;
    }

    static SceneObject Tray(SceneObject parent, Vector3 at)
    {
        var tray = parent.Thing(Looks.Tray, at).Hidden();
        return tray.With(
            new FoodTrayRandomizer
            {
                foodItems =
                [
                    .. Messes.Foods.Select(
                        (food, i) => tray.Thing(food, new((i - 1) * 0.11f, 0.02f, i % 2 * 0.06f - 0.03f), size: 0.6f).Hidden()
                    ),
                ],
            }
        );
    }

    // -- the groups

    [Template("School/GenericKids")]
    static SceneObject Generic() => Group("GenericKids", (InClassroom, 8));

    /// <summary>Seconds; nobody walks about in her lesson by himself.</summary>
    const float KeepsHisSeat = 3600;

    /// <summary>They keep to their desks, and out of the line of fire.</summary>
    [Template("School/SeatedKids")]
    static SceneObject Seated() =>
        Group(
            "SeatedKids",
            (
                parent =>
                    [
                        .. Places
                            .Desks.Where((_, i) => i % 3 != 1)
                            .Select((desk, i) => parent.Stop(Places.ChairOf(desk), i % 3 == 0 ? Task15 : Task1, KeepsHisSeat)),
                    ],
                5
            )
        );

    [Template("School/NonCafeKids")]
    static SceneObject NonCafe()
    {
        var group = Group("NonCafeKids", (InClassroom, 5), (InHallway, 4));
        Quarrelsome(group.AllInChildren<KidHitReaction>()[5]);
        TugOfWar(group, On(-1.6, 0, 0.2, Places.East), group.AllInChildren<AiLocomotionKid>()[^2..]);
        return group;
    }

    [Template("School/CafeKids")]
    static SceneObject Cafe() => Group("CafeKids", (InCafeteria, 7), (InHallway, 2));

    [Template("School/PlayAreaKids")]
    static SceneObject PlayArea() => Group("PlayAreaKids", (InPlayground, 6), (InCafeteria, 1), (InHallway, 2));

    [Template("School/LibraryKids")]
    static SceneObject Library() => Group("LibraryKids", (InLibrary, 5), (InCafeteria, 1), (InPlayground, 3));

    static SceneObject Group(string name, params (Func<SceneObject, WayPoints> Room, int Kids)[] rooms)
    {
        var group = new SceneObject(name);
        var pupils = new Queue<Pupil>(Pupils.Class);
        foreach (var (room, count) in rooms)
        {
            var places = room(group.Part("Places"));
            var starts = places.FindAll(place => place.Position.Y == 0);
            for (var i = 0; i < count; i++)
            {
                var start = starts[i * starts.Count / count].Object;
                Kid(group, pupils.Dequeue(), On(start.Position.X, 0, start.Position.Z, start.Angles.Y), places);
            }
        }
        return group;
    }

    static void Quarrelsome(KidHitReaction kid) =>
        kid.Object.Add(new AiInteraction { kid = kid, boxCollider = kid.Object.Comic(Gags.Trace.Pow, new(0, 0.9f, 0.4f), size: 0.5f) });

    /// <summary>Two of them begin with one bag between them, and stay so until one is hit.</summary>
    static void TugOfWar(SceneObject group, Spot between, List<AiLocomotionKid> two)
    {
        foreach (var (i, kid) in two.Index())
        {
            var at = between.Ahead(0).Turned(i * 180).Ahead(-0.42);
            kid.Object.MoveTo(at.At, Turn.Yaw(at.Yaw));
            kid.isBagPackKid = true;
            kid.Enabled = false;
            kid.Object.Add(new BagPackKidSyncer { state = "Task16" });
        }
        two[0].Reaction.inHandBag = two[0]
            .NormalModel.Thing(HouseParts.Clothes.Satchel("Tugged bag", Pictures.Palette.Tomato).Mesh, new(0, 0.45f, 0.42f))
            .Hidden();
        group.Add(new BagPackKidsManager { bagPackKids = [.. two.Select(kid => kid.Reaction)] });
    }

    // -- one of them

    public static KidHitReaction Kid(SceneObject parent, Pupil pupil, Spot at, WayPoints places)
    {
        var root = Standing(parent, pupil.Name, at, InSchool.KidTag, height: 1.18f);
        var model = Moving(pupil).Under(root);
        var animator = model.Get<Animator>()!;
        var mind = root.Add(
            new AiLocomotionKid
            {
                NavAgent = root.Add(new Agent { TurnSpeed = 420 }),
                animator = animator,
                NormalModel = model,
                wayPointsData = places,
                wayPointsDataForRunning = [.. places.Where(place => place.Position.Y == 0).Select(place => place.Object)],
                ragDollRigidBodies = Limp(model, Children.Bones, mass: 48),
            }
        );
        root.Add(new AINavigation { kid = mind });
        model.Add(
            new SphereCollider
            {
                IsTrigger = true,
                Radius = 0.1f,
                Center = new(0, 0.5f, 0),
            }
        );
        model.Add(new KeepsApart { kid = mind });
        model.Add(
            new TaskAnimationPropHandler
            {
                // The food fight leaves no stool standing.
                chairCheck = ["Task2"],
                propToOn = new()
                {
                    ["Task1"] = TaskProp.Crayon,
                    ["Task2"] = TaskProp.Soda,
                    ["Task3"] = TaskProp.Book,
                    ["Task4"] = TaskProp.Chalk,
                    ["Task6"] = TaskProp.Book,
                    ["Task9"] = TaskProp.SandBucket,
                    ["Task13"] = TaskProp.HandToy,
                    ["Task14"] = TaskProp.ThinkBubble,
                    ["Task16"] = TaskProp.Bag,
                },
            }
        );

        var hand = model.Child("RightHand")!;
        var face = Cast.Mount(model, "FaceFront", Bone.Head, new(0, 0.15f, 0.15f));
        var chest = Cast.Mount(model, "Torso", Bone.Chest);
        Vector3 crown = new(0, 0.26f, -0.15f);
        return model.Add(
            new KidHitReaction
            {
                anim = animator,
                kidLocomotion = mind,
                food = Lunch(model),
                kidAudioSource = model.Get<Foley>()!.source,
                inHandOpenBook = chest.Thing(Looks.OpenBook, new(0, 0.04f, 0.27f), new(-45, 0, 0)).Hidden(),
                inHandTray = Tray(chest, new(0, 0.01f, 0.28f)),
                inHandSoda = hand.Thing(Looks.Soda, new(0, -0.05f, 0), size: 0.8f).Hidden(),
                inHandChalk = hand.Thing(Looks.ChalkPowder, size: 0.4f).Hidden(),
                inHandCrayon = hand.Thing(Looks.Crayon, turn: new(0, 0, -70), size: 0.6f).Hidden(),
                inHandCar = [hand.Thing(HouseParts.Toys.Car.Mesh, size: 0.7f).Hidden()],
                playAreaItem = [hand.Thing(Looks.Spade).Hidden()],
                inHandThinkBubble = face.Plume(Effects.Steam, new(0.2f, 0.2f, -0.1f), size: 0.6f, speed: 0.3f),
                inHandThrowableObjects = [hand.Thing(Looks.PaperBall, size: 0.8f).Hidden()],
                paperBall = Template("School/ThrownPaper"),
                detected = Culprit(model),
                cryParticles = face.Comic(Gags.Trace.Tears, size: 0.8f),
                earSmokeFx = Ears(face),
                discoBallProps = root.Disco(height: 1.9f),
                beeHiveProp = Hive(face),
                waterSplashfx = model.Comic(Gags.Trace.Splash),
                waterCovering = Soaked(face),
                countingStarsFx = face.Circling(Looks.Stars, crown),
                plungerInFace = Plunger(face, onTop: new(0, 0.17f, -0.12f)),
                fartFx = Cast.Mount(model, "Seat", Bone.Hips).Fart(size: 0.7f),
                fallSmokeFx = model.Comic(Gags.Trace.Dust, size: 0.7f),
                ketchupFx = face.Spray("FF5A1E"),
                mess = Mess(face).With(new badStundent.DisableMeWithDelay { delayBeforeDisable = 25 }),
                peel = Peel(face, default),
                peg = Looks.Peg,
                sums = Boards.Sum,
                answer = Boards.WrongSum,
                chalk = Looks.Chalked,
                paints = Looks.Paints,
                paintLeft = Looks.PaintLeft,
                paintSplats = [.. Looks.PaintColors.Select(color => face.Comic(Gags.Trace.Splat, new(0, 0.1f, 0.1f), size: 0.7f, color))],
                ketchupSplat = face.Thing(Looks.SauceMoustache).Hidden(),
                kidSlapTrigger = FlailingArms(face),
                chalkCloud = face.Sneeze(size: 0.55f),
                slipSound = Clip("slip"),
                dizzySound = Clip("kid_ouch"),
                screamSound = Clip("kid_scream"),
                ketchupSound = Clip("kid_yuck"),
                countingStarsSound = Clip("kid_count"),
                plungerSound = Clip("plunger"),
                fartSound = Clip("whoopee"),
                fartFallSound = Clip("fall_whistle"),
                laughSound = Clip("kid_laugh"),
                sneezeSound = Clip("kid_sneeze"),
                gibberishSounds = Clips("kid_talk"),
            }
        );
    }

    /// <summary>Shows whatever is left on a head.</summary>
    public static SceneObject Mess(SceneObject face) => face.Thing(Looks.Singed, size: 1.08f).With(new Coats()).Hidden();

    /// <summary>The body at which things can be thrown.</summary>
    public static SceneObject Standing(SceneObject parent, string name, Spot at, string tag, float height)
    {
        var root = parent.Part(name, at);
        root.Tag = tag;
        root.Layer = Crowd;
        root.Add(
            new CapsuleCollider
            {
                Center = new(0, height / 2, 0),
                Radius = 0.27f,
                Height = height,
            }
        );
        return root.With(new Body { IsFixed = true }).With(new FadesAtTheCamera());
    }

    static SceneObject Moving(Pupil pupil)
    {
        var model = pupil.Figure();
        model.Get<Animator>()!.Rules = Rules;
        Cast.Mount(model, "RightHand", Bone.RightHand);
        var voice = model.Voice();
        return model.With(new Foley { source = voice }).With(new Speech { Source = voice });
    }

    public static List<Body> Limp(SceneObject model, Skeleton bones, float mass)
    {
        var limbs = Ragdoll.Give(model, bones, mass);
        limbs.ForEach(limb => limb.Object.Layer = Loose);
        return limbs;
    }

    static FoodThrower Lunch(SceneObject model) =>
        model.Add(
            new FoodThrower
            {
                throwPoint = model.Part("Throw point", new(0.15f, 1, 0.3f)),
                inHandFoodItems = [.. Messes.Foods.Select(food => model.Child("RightHand")!.Thing(food, size: 0.8f).Hidden())],
                throwFoodItems = [.. Messes.Foods.Select(food => Template("School/Thrown" + food.Name))],
            }
        );

    /// <summary>Tells who has just thrown something at the teacher.</summary>
    static SceneObject Culprit(SceneObject model)
    {
        var mark = Effects.Marker("Culprit", SchoolPictures.Alert, 70).Under(model).Hidden();
        mark.LocalPosition = new(0, 1.35f, 0);
        return mark;
    }

    public static SceneObject Ears(SceneObject face) =>
        face.Together(
            "Steam",
            new(0, 0, -0.15f),
            ears =>
                [
                    .. new[] { -1, 1 }.Select(side =>
                    {
                        var jet = ears.Plume(Effects.Steam, new(side * 0.16f, 0, 0), size: 0.7f, speed: 0.9f, spread: 8);
                        jet.LocalAngles = new(0, 0, side * -60);
                        return jet;
                    }),
                ]
        );

    /// <summary>First under the foot, then up in the air, and in the end on the head.</summary>
    public static SceneObject Peel(SceneObject face, Vector3 at) =>
        face.Thing(Looks.Peel, at)
            .With(
                new ComesFrom
                {
                    Start = new(0, -0.04f, 0.35f),
                    Waits = 0.3f,
                    Seconds = 1,
                    Arc = 1.2f,
                }
            )
            .Hidden();

    public static SceneObject Plunger(SceneObject face, Vector3 onTop) =>
        face.Thing(Looks.Plunger, new(0, -0.02f, -0.01f), new(90, 0, 0))
            .With(new Grabbed { OnTop = onTop, Ring = face.Thing(Looks.SuckerRing).Hidden() })
            .Hidden();

    /// <summary>Wet through, and dripping.</summary>
    public static SceneObject Soaked(SceneObject face) =>
        face.Together("Soaked", default, all => [all.Thing(Looks.WaterGoo).With(new Coats()), all.Drips()]);

    /// <summary>Blind with ketchup, he bowls over whomever he runs into.</summary>
    public static SceneObject FlailingArms(SceneObject face) =>
        face.Part("Flailing arms").Zone(radius: 0.35f, height: -0.5f).With(new KetchupSlapReactions()).Hidden();

    /// <summary>It sits on the head like a hat, with its bees around it.</summary>
    public static SceneObject Hive(SceneObject face) =>
        face.Together(
            "Hive",
            new(0, 0.07f, -0.15f),
            hive =>
                [
                    hive.Thing(Looks.Beehive, size: 1.3f),
                    hive.Circling(Looks.Bees, new(0, 0.1f, 0)),
                    hive.Thing(Looks.Stings, new(0, -0.07f, 0.15f)),
                ]
        );

    // -- the bully and his admirers

    public static readonly Vector3 BullysSize = new(1.45f, 1.28f, 1.45f);

    public static BullyHitReaction Bully(SceneObject parent)
    {
        var court = parent.Part("Bully's court");
        var root = Standing(court, "Bully", Places.Bully, InSchool.BullyTag, height: 1.55f);
        var model = Moving(Pupils.Bully).Under(root);
        model.LocalScale = BullysSize;
        model.Add(new BagPackKidSyncer { state = "Boast" });
        var door = court.Part("Way out", On(-3.8, 0, 0));
        var girls = Pupils.Admirers.Select(
            (pupil, i) =>
            {
                var girl = Moving(pupil).Under(court);
                var at = Places.Bully.Shifted(i * 1.7 - 0.85, 0, 0.3).Turned(70 - i * 140);
                girl.MoveTo(at.At, Turn.Yaw(at.Yaw));
                girl.Add(new Agent { Speed = 2.6f });
                girl.Add(new BagPackKidSyncer { state = "Adore" });
                var hearts = girl.Plume("FF6FAE", new(0, 1.25f, 0), size: 0.45f, speed: 0.35f, spread: 50);
                return girl.With(new BullyGirlHandler { runPoint = door, heartTrail = hearts });
            }
        );
        return model.Add(
            new BullyHitReaction
            {
                anim = model.Get<Animator>()!,
                food = Lunch(model),
                kids = [.. girls],
            }
        );
    }
}
