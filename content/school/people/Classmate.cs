/*
 * Assembles a classmate from two nested objects: a root that walks and can be hit, and under it a
 * model that is animated and holds the props. Build makes both, connects the walking mind with the
 * hit reaction, and then lets GiveProps, GiveMishaps and GiveVoice fill the reaction's fields.
 * Standing, Moving and Lunch are public because the bully and his admirers are made from the same
 * pieces. Moving must come before Lunch and GiveProps, since it creates the "RightHand" mount that
 * they look up by name.
 */
using badStundent;
using Content.Gags;
using Content.People;
using static Content.School.Words;

namespace Content.School;

/// <summary>A classmate, with everything that he can hold and everything that can happen to him.</summary>
static class Classmate
{
    /// <summary>
    /// The rules are read on first use and then kept, so all the models made by Moving share one
    /// set, the bully's and his admirers' included.
    /// </summary>
    static AnimatorRules Rules => field ??= RulesOf("kid");

    /// <summary>
    /// The name picks the text file: "kid" leads to school/people/kid.txt. The clips that the rules
    /// mention are looked up among the cast's moves.
    /// </summary>
    public static AnimatorRules RulesOf(string who) => AnimatorRules.Read(who, Resources.Text($"school/people/{who}.txt"), Cast.Moves.Clip);

    /// <summary>
    /// The spot sets only where he begins; the places are the stops of his day. The result is the
    /// reaction on the model, so its Object is the model, and the root is reached through
    /// kidLocomotion.
    /// </summary>
    public static KidHitReaction Build(SceneObject parent, Pupil pupil, Spot at, List<badStundent.WayPoint> places)
    {
        var root = Standing(parent, pupil.Name, at, InSchool.KidTag, height: 1.18f);
        var model = Moving(pupil).Under(root);
        // The mind sits on the root but drives the model's animator. For running it gets only the
        // stops at a height of exactly 0, so he never flees to a raised place such as the top of
        // the slide. The comparison has no tolerance: a stop at 0.01 would drop out too.
        var mind = root.Add(
            new AiLocomotionKid
            {
                NavAgent = root.Add(new Agent { TurnSpeed = 420 }),
                animator = model.Get<Animator>()!,
                NormalModel = model,
                wayPointsData = places,
                wayPointsDataForRunning = [.. places.Where(place => place.Position.Y == 0).Select(place => place.Object)],
                ragDollRigidBodies = Limp(model, Children.Bones, mass: 48),
            }
        );
        root.Add(new AINavigation { kid = mind });
        // A small trigger in the middle of the body, on the model. It is separate from the capsule
        // on the root, which covers his full height.
        model.Add(
            new SphereCollider
            {
                IsTrigger = true,
                Radius = 0.1f,
                Center = new(0, 0.5f, 0),
            }
        );
        model.Add(new KeepsApart { kid = mind });
        model.Add(PropsOfTasks());
        // Both mounts hang on bones, so whatever is attached to them follows the head or the chest
        // through every clip.
        SceneObject face = Cast.Mount(model, "FaceFront", Bone.Head, new(0, 0.15f, 0.15f)),
            chest = Cast.Mount(model, "Torso", Bone.Chest);
        // The audio source comes from the Foley that Moving has added, and Lunch needs the hand
        // from Moving as well. The reaction must exist before the three methods below, which only
        // fill its fields.
        var kid = model.Add(
            new KidHitReaction
            {
                anim = mind.animator,
                kidLocomotion = mind,
                food = Lunch(model),
                kidAudioSource = model.Get<Foley>()!.source,
            }
        );
        GiveProps(kid, face, chest);
        GiveMishaps(kid, face);
        GiveVoice(kid);
        return kid;
    }

    /// <summary>
    /// Maps the name of a task to the prop that it needs. The keys are spelled like the values of
    /// Enemy_States, so a renamed task must be renamed here too. Task3 and Task6 share the book,
    /// and a task without an entry, such as Task5, gets no prop from this table.
    /// </summary>
    static TaskAnimationPropHandler PropsOfTasks() =>
        new()
        {
            // This task needs a stool, and the food fight leaves none standing.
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
        };

    /// <summary>Adds the things that the classmate holds during his tasks, hidden until then.</summary>
    static void GiveProps(KidHitReaction kid, SceneObject face, SceneObject chest)
    {
        // Finds the mount by the name that Moving gave it. If the two names differ, the first prop
        // for the hand fails on null.
        var hand = kid.Object.Child("RightHand")!;
        kid.inHandOpenBook = chest.Thing(Looks.OpenBook, new(0, 0.04f, 0.27f), new(-45, 0, 0)).Hidden();
        // The tray comes from the same builder as the trays on the cafeteria tables, so he carries
        // the same foods that lie there.
        kid.inHandTray = Classmates.Tray(chest, new(0, 0.01f, 0.28f));
        kid.inHandSoda = hand.Thing(Looks.Soda, new(0, -0.05f, 0), size: 0.8f).Hidden();
        kid.inHandChalk = hand.Thing(Looks.ChalkPowder, size: 0.4f).Hidden();
        kid.inHandCrayon = hand.Thing(Looks.Crayon, turn: new(0, 0, -70), size: 0.6f).Hidden();
        kid.inHandCar = [hand.Thing(HouseParts.Toys.Car.Mesh, size: 0.7f).Hidden()];
        kid.playAreaItem = [hand.Thing(Looks.Spade).Hidden()];
        kid.inHandThinkBubble = face.Plume(Effects.Steam, new(0.2f, 0.2f, -0.1f), size: 0.6f, speed: 0.3f);
        kid.inHandThrowableObjects = [hand.Thing(Looks.PaperBall, size: 0.8f).Hidden()];
        kid.paperBall = Template("School/ThrownPaper");
    }

    /// <summary>Adds the props and effects of everything that can happen to the classmate, hidden until his clips need them.</summary>
    static void GiveMishaps(KidHitReaction kid, SceneObject face)
    {
        // A point above and behind the face mount, around which the stars circle.
        Vector3 crown = new(0, 0.26f, -0.15f);
        kid.detected = Culprit(kid.Object);
        kid.cryParticles = face.Comic(Gags.Trace.Tears, size: 0.8f);
        kid.earSmokeFx = Mishaps.Ears(face);
        // This effect hangs on the root, because kidLocomotion sits there. The effects made from
        // kid.Object hang on the model instead.
        kid.discoBallProps = kid.kidLocomotion.Object.Disco(height: 1.9f);
        kid.beeHiveProp = Mishaps.Hive(face);
        kid.waterSplashfx = kid.Object.Comic(Gags.Trace.Splash);
        kid.waterCovering = Mishaps.Soaked(face);
        kid.countingStarsFx = face.Circling(Looks.Stars, crown);
        kid.plungerInFace = Mishaps.Plunger(face, onTop: new(0, 0.17f, -0.12f));
        kid.fartFx = Cast.Mount(kid.Object, "Seat", Bone.Hips).Fart(size: 0.7f);
        kid.fallSmokeFx = kid.Object.Comic(Gags.Trace.Dust, size: 0.7f);
        kid.ketchupFx = face.Spray("FF5A1E");
        kid.mess = Mishaps.Mess(face).With(new badStundent.DisableMeWithDelay { delayBeforeDisable = 25 });
        kid.peel = Mishaps.Peel(face, default);
        // These five fields take looks and not objects in the scene, so nothing is built or hidden
        // for them here.
        kid.peg = Looks.Peg;
        kid.bill = Looks.HeadOfTheBill;
        kid.chalk = Looks.Chalked;
        kid.paints = Looks.Paints;
        kid.paintLeft = Looks.PaintLeft;
        // One splat for each paint, in the order of Looks.PaintColors, so a paint's index also
        // finds its splat.
        kid.paintSplats = [.. Looks.PaintColors.Select(color => face.Comic(Gags.Trace.Splat, new(0, 0.1f, 0.1f), size: 0.7f, color))];
        kid.ketchupSplat = face.Thing(Looks.SauceMoustache).Hidden();
        kid.kidSlapTrigger = Mishaps.FlailingArms(face);
        kid.chalkCloud = face.Sneeze(size: 0.55f);
    }

    /// <summary>
    /// Gives the reaction its sounds by name. The last field takes a whole set of clips, the others
    /// take one each.
    /// </summary>
    static void GiveVoice(KidHitReaction kid)
    {
        kid.slipSound = Clip("slip");
        kid.dizzySound = Clip("kid_ouch");
        kid.screamSound = Clip("kid_scream");
        kid.ketchupSound = Clip("kid_yuck");
        kid.countingStarsSound = Clip("kid_count");
        kid.plungerSound = Clip("plunger");
        kid.fartSound = Clip("whoopee");
        kid.fartFallSound = Clip("fall_whistle");
        kid.laughSound = Clip("kid_laugh");
        kid.sneezeSound = Clip("kid_sneeze");
        kid.gibberishSounds = Clips("kid_talk");
    }

    /// <summary>Builds somebody to throw things at. The caller adds the figure.</summary>
    public static SceneObject Standing(SceneObject parent, string name, Spot at, string tag, float height)
    {
        var root = parent.Part(name, at);
        root.Tag = tag;
        root.Layer = Crowd;
        // The centre lies at half the height, so the capsule stands on the root's origin. A height
        // of 1.18 puts the centre at 0.59 and the top at 1.18.
        root.Add(
            new CapsuleCollider
            {
                Center = new(0, height / 2, 0),
                Radius = 0.27f,
                Height = height,
            }
        );
        return root.With(new Body { IsFixed = true }).With(new HidesAtTheCamera());
    }

    /// <summary>
    /// Makes a figure that can move, hold things and speak, but has no collider and no mind. Foley
    /// and Speech share one voice, so his noises and his words come from the same source.
    /// </summary>
    public static SceneObject Moving(Pupil pupil)
    {
        var model = pupil.Figure();
        model.Get<Animator>()!.Rules = Rules;
        Cast.Mount(model, "RightHand", Bone.RightHand);
        var voice = model.Voice();
        return model.With(new Foley { source = voice }).With(new Speech { Source = voice });
    }

    /// <summary>
    /// Gives the model a body for each limb, so that he can collapse. The limbs go on a layer of
    /// their own, apart from the crowd layer of the root, and the caller gets them as a list.
    /// </summary>
    public static List<Body> Limp(SceneObject model, Skeleton bones, float mass)
    {
        var limbs = Ragdoll.Give(model, bones, mass);
        limbs.ForEach(limb => limb.Object.Layer = Loose);
        return limbs;
    }

    /// <summary>
    /// The foods in the hand and the foods that fly are listed in the same order, so one index fits
    /// both. Each food needs a template named "School/Thrown" plus its own name. The model must
    /// already have its "RightHand" mount.
    /// </summary>
    public static FoodThrower Lunch(SceneObject model) =>
        model.Add(
            new FoodThrower
            {
                throwPoint = model.Part("Throw point", new(0.15f, 1, 0.3f)),
                inHandFoodItems = [.. Messes.Foods.Select(food => model.Child("RightHand")!.Thing(food, size: 0.8f).Hidden())],
                throwFoodItems = [.. Messes.Foods.Select(food => Template("School/Thrown" + food.Name))],
            }
        );

    /// <summary>The mark over a classmate who has just thrown something at the teacher.</summary>
    static SceneObject Culprit(SceneObject model)
    {
        var mark = Effects.Marker("Culprit", SchoolPictures.Alert, 70).Under(model).Hidden();
        // Set after the mark has joined the model, so it is measured from his feet: 1.35 is just
        // above the 1.18 of his capsule.
        mark.LocalPosition = new(0, 1.35f, 0);
        return mark;
    }
}
