/*
 * Builds the figures of a match as templates, which are made by name. `Person` assembles what a
 * human player needs, from the walker and the network view to the animator and the
 * `ControlsAdapter`; `AsThief` and `TheNeighbour` call it and then add what only their role has.
 * `Follower` gives each of them the camera for the opponent's small picture. The bot takes another
 * path: `HerSelf.Build` makes her around a match-specific controller, and `Bot` then adjusts her
 * senses, route and camera.
 */
using Content.People;
using Content.Teacher;
using Gloomhall_5;
using JoyStickNew;

namespace Content.Match;

/// <summary>Everybody who can take part in a match: the thief, Dame Vorla as played by a person, and the bot.</summary>
static class Rivals
{
    public const string Neighbour = "Neighbour";

    const string Jory = "Thief",
        Welna = "Thief Welna";

    /// <summary>The thieves' templates, by character. The name is sent to the opponent, who then sees the same child.</summary>
    public static readonly string[] Thieves = [Jory, Welna];

    [Template(Network.Templates + Jory)]
    static SceneObject JoryAsThief() => AsThief(0, "People/Jory");

    [Template(Network.Templates + Welna)]
    static SceneObject WelnaAsThief() => AsThief(1, "People/Welna");

    /// <summary>
    /// `character` is the index into `Thieves`, so the object's name agrees with the template it
    /// was made from. A new child needs an entry there and a template method that passes the same
    /// index.
    /// </summary>
    static SceneObject AsThief(int character, string looks)
    {
        var thief = Person(Thieves[character], Constant.TAG.PLAYER, looks, "thief", height: 1.15f, eyes: 1.05f, "steps_run");
        var body = thief.PlayerMesh;
        thief.Object.Add<Intruder>();
        Follower(thief, Constant.TAG.ThiefSecondaryCam, new(0, 1.3f, -1.9f), body.Child("Head")!);

        // This outline is wider than his body, so that a line of sight or a grab meets it first.
        var outline = thief.Object.Part("PlayerTrigger", new(0, 0.65f, 0));
        // The capsule has a radius of 0.36 against the walker's 0.24. Its centre is at 0.65 and
        // its height is 1.4, so it reaches from just below the floor to 1.35, above his 1.15. As a
        // trigger, it does not block his way.
        outline.Tag = Constant.TAG.PlayerTrigger;
        outline.Add(
            new CapsuleCollider
            {
                IsTrigger = true,
                Radius = 0.36f,
                Height = 1.4f,
            }
        );
        thief.intrudorPointForRaycasrFromEnemy = body.Child("Head");

        // The camera hangs half a metre from a rig at his chest, so turning the rig swings the
        // camera around him. It is off until a catch needs it.
        var eye = thief.Object.Part("Catch rig", new(0, 1, 0)).Part("IntruderCamera", new(0, 0, -0.5f));
        eye.Tag = "IntruderCamera";
        thief.catchCamera = eye.Add(
            new Camera
            {
                Enabled = false,
                FieldOfView = 62,
                Order = 4,
            }
        );

        // The box is part of the body from the start, but its model is disabled;
        // `PlayerAnimationEvents` holds the model, so that an animation can show it.
        var box = body.Part("GiftBoxInTheifHand", new(0, 0.5f, 0.3f));
        box.Tag = "GiftBoxInTheifHand";
        body.Add(new PlayerAnimationEvents { GiftBox = box.Add(new Model { Mesh = MatchPlaces.GiftBox, Enabled = false }) });
        body.Add<PlayerAnimationEventsMultiplayer>();
        return thief.Object;
    }

    [Template(Network.Templates + Neighbour)]
    static SceneObject TheNeighbour()
    {
        var she = Person(Neighbour, Constant.TAG.ENEMY, "People/Vorla", "neighbour", height: 1.75f, eyes: 1.6f, "vorla_anger");
        var body = she.PlayerMesh;
        Follower(she, Constant.TAG.NeighbourSecondaryCam, new(0, 1.9f, -2.5f), body.Child("Torso")!);
        // `Person` makes the running sound loop, which suits footsteps. Hers is turned back to
        // play once each time the object is shown.
        she.mAnimController.runAudio.Get<AudioSource>()!.Loop = false;

        var reach = she.Object.Part("Reach", new(0, 0.8f, 0));
        // On this layer, the sphere around her does not get in the way of rays, such as those cast
        // from her own eyes.
        reach.Layer = Layers.IgnoresRays;
        reach.Add(new SphereCollider { IsTrigger = true, Radius = 0.7f });
        reach.Add(new Neighbor { raycastPoint = she.Object.Part("Eyes", new(0, 1.4f, 0)) });

        she.Object.Add(new Speech { Source = she.Object.Part("Voice", new(0, 1.6f, 0)).Add<AudioSource>() });
        HerSelf.AddHeels(body);
        body.Add(new Foley { source = body.Part("Sounds").Add<AudioSource>() });
        body.Add(new AnimationEvents { neighbor = she.Object, cameraForLevelFail = HerSelf.FailCameras(she.Object) });
        return she.Object;
    }

    /// <summary>She has no daily routine here: she roams the thief's floor and the garden, and looks round at each stop.</summary>
    [Template("Match/Bot")]
    static SceneObject Bot()
    {
        // Both are created here rather than inside `Build`, so that this method keeps hold of them
        // and can set their match values afterwards.
        var alert = new BotAlertComponent();
        var mind = new NeighbourControllerMultiplayer { warning = Clip("vorla_shout_leave") };
        var she = HerSelf.Build(mind, alert);
        // With these delays, a thief who runs at once gets away, as in the main game.
        mind.gaspsFor = 1.6f;
        mind.grabsAfter = 2.4f;
        she.Name = "Bot";
        alert.lineOfSight.botAlertComponent = alert;
        // Her route has this single point, which is used for each stop. Its collider starts
        // disabled, and the layer keeps it away from rays.
        var point = she.Part("Wander point");
        point.Tag = Constant.TAG.WayPoint;
        point.Layer = Layers.IgnoresRays;
        point.Add(new BoxCollider { IsTrigger = true, Enabled = false });
        she.Get<Agent>()!.Acceleration = 3;
        var route = she.Get<WayPointMovement>()!;
        route.isGhost = true;
        // With these values, a new player wins about half of his matches.
        route.maxDistanceFromPLayer = 25;
        route.passesHimAt = 9;
        route.onlyWaysOut = [MatchPlaces.HeadOfTheStairs, MatchPlaces.FootOfTheCellarStairs];
        route.wayPointsData =
        [
            point.Add(new WayPoint { animationOnReachNavigationPoint = Enemy_States.LookAround, timeForDoingTask = 12 }),
        ];
        var small = she.Get<NeighbourController>()!.secondaryCamera;
        // The tag is the same one that `TheNeighbour` gives to her follower camera, so code that
        // looks for it by tag finds it whether a person or the bot plays her. As there, the camera
        // starts disabled.
        small.Tag = Constant.TAG.NeighbourSecondaryCam;
        small.Get<Camera>()!.Enabled = false;
        small.Get<Camera>()!.DrawsEvery = 3;
        return she;
    }

    /// <summary>
    /// Builds the part that both roles share and returns its `ControlsAdapter`, through which the
    /// callers reach the body and the animation controller. `height` sets the walker: at 1.15 its
    /// centre is at 0.575, so the feet stand at the object's origin.
    /// </summary>
    static ControlsAdapter Person(string name, string tag, string looks, string rules, float height, float eyes, string running)
    {
        var person = new SceneObject(name) { Tag = tag };
        person.Add<NetworkView>();
        person.Add<PoseSync>();
        person.Add(
            new Walker
            {
                Height = height,
                Radius = 0.24f,
                Center = new(0, height / 2, 0),
            }
        );
        person.Add(new Body { IsFixed = true });

        var body = Copy(looks).Under(person);
        var animator = body.Get<Animator>()!;
        animator.Rules = AnimatorRules.Read(name, Resources.Text($"match/{rules}.txt"), Cast.Moves.Clip);

        // The sound plays on waking and its object is hidden, so showing the object starts the
        // sound and no call to play it is needed.
        var heard = person.Part("Running").Hidden();
        heard.Add(
            new AudioSource
            {
                Clip = Clip(running),
                Loop = true,
                PlaysOnWake = true,
                InSpace = true,
            }
        );
        var shown = person.Add(new AnimController { mAnimator = animator, runAudio = heard });
        // The inner `Add` calls run first, so the player and the view are already on the person
        // when the adapter joins them. All of them share the one `shown`.
        return person.Add(
            new ControlsAdapter
            {
                player = person.Add(
                    new Controller3DExampleMultiplayer
                    {
                        mAnimController = shown,
                        movementSpeed = 2,
                        ROTATE_SPEED = 10,
                    }
                ),
                view = person.Add(new InteractionWithViewMultiplayer { layerContainingObjects = ~Layers.Mask(Constant.LAYER.SOUNDRANGE) }),
                mAnimController = shown,
                PlayerMesh = body,
                eyeHeight = eyes,
            }
        );
    }

    /// <summary>The camera that shows this person to the opponent, in the HUD's small picture.</summary>
    static void Follower(ControlsAdapter person, string tag, Vector3 at, SceneObject subject)
    {
        var eye = person.Object.Part(tag, at);
        eye.Tag = tag;
        eye.LocalAngles = new(12, 0, 0);
        // The camera is disabled until someone wants the small picture, and then draws only every
        // third time, which keeps a second view of the house cheap.
        eye.Add(
            new Camera
            {
                Enabled = false,
                FieldOfView = 52,
                Far = 25,
                Subject = subject,
                HiddenBy = Layers.Mask(Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR),
                DrawsEvery = 3,
            }
        );
        eye.Add<FindsRoom>();
    }
}
