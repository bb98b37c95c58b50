/*
 * Puts together the child whom the player steers: body, voice, the burger in his hand, the camera
 * rig, and the components for walking, throwing, picking up and slapping. The order of building
 * matters, since later components are handed the animator, hand and camera made before them.
 * Afterwards a level adds one of two aiming aids, dots or a line, and both need the throwing
 * component that the build puts on the child.
 */
using badStundent;
using static Content.School.Words;

namespace Content.School;

/// <summary>The child that the player controls at school, and the camera behind him.</summary>
static class SchoolPlayer
{
    static AnimatorRules Rules => field ??= Classmate.RulesOf("player");

    public static ThirdPersonInput Build(SceneObject parent, Joystick stick, LookPad pad)
    {
        var layer = Layers.Number(Constant.LAYER.PLAYER);
        var child = parent.Part("Player");
        child.Tag = InSchool.PlayerTag;
        child.Layer = layer;
        child.Add(new Walker { Radius = 0.22f });

        // Read once, while building. The value 1 means Welna, and anything else means Jory. The
        // teacher's build uses the same test for the child in her hand, so both have to change
        // together.
        var isGirl = Saved.Character.Value == 1;
        var model = Copy(isGirl ? "People/Welna" : "People/Jory").Under(child);
        var animator = model.Get<Animator>()!;
        animator.Rules = Rules;
        var voice = model.Part("Voice").Add(new AudioSource());
        model.Add(new Foley { source = voice });
        model.Add(
            new PlayerKidReactions
            {
                kidAudioSource = voice,
                slipSound = Clip("slip"),
                dizzySound = Clip(isGirl ? "welna_ouch" : "jory_ouch"),
            }
        );
        var hand = model.Child("RightHand")!;
        // Has to be in the hand before the layer is handed out below, because a model added later
        // would be missed. The throwing component gets this same object.
        var held = hand.Thing(Looks.Burger).With(new HeldUpright()).Hidden();
        // The film cameras leave out this layer, so that the player doesn't stand in the picture.
        model.AllInChildren<Model>().ForEach(part => part.Object.Layer = layer);

        // The rig is a sibling of the child and not part of him, so it doesn't simply turn along
        // with his body.
        var rig = parent.Part("Player camera");
        var eye = rig.Part("Eye");
        eye.Tag = "PlayerCam";
        var camera = eye.Add(new Camera { FieldOfView = 58, Far = 30 });
        rig.Add(
            new ShoulderCamera
            {
                eye = eye,
                walls = Walls,
                behind = new(0.62f, 0.2f, -2.4f),
            }
        );
        rig.Add<CameraRotationChecker>();

        // Crowd is the number of a layer, while Walls is already a mask. The shift turns the
        // number into a mask, so that the two can be joined.
        var people = 1 << Crowd;
        var input = child.Add(
            new ThirdPersonInput
            {
                stick = stick,
                pad = pad,
                animator = animator,
                rig = rig,
            }
        );
        child.Add(
            new ThrowObject
            {
                throwPoint = child.Part("Throw point"),
                animator = animator,
                handObject = held,
                eye = camera,
                throwAngle = 0,
                people = people,
                targets = Walls | people,
            }
        );
        child.Add(
            new ObjectPicker
            {
                playerCamera = camera,
                handPosition = hand,
                hitLayers = Layers.Mask(Constant.LAYER.ITEMS, Constant.LAYER.INTERACTABLE),
                walls = Walls,
            }
        );
        child.Add(new ConeDetection { targetLayer = people });
        // The slap zone lies 0.6 in front of him and 0.3 to one side, and stays hidden until a
        // slap needs it.
        child.Add(
            new OurThirdPersonController
            {
                slapTrigger = child.Part("Slap", new(0.3f, 0, 0.6f)).Zone(radius: 0.7f, height: 0.7f).With(new SlapTrigger()).Hidden(),
            }
        );
        // The caller can reach the child himself through this component's object.
        return input;
    }

    /// <summary>In the levels, dots show where the player's throw would go.</summary>
    public static void AimsWithDots(SceneObject child) =>
        child.Add(
            new DrawProjection
            {
                cannonController = child.Get<ThrowObject>()!,
                playerThrowObject = child.Part("Arc"),
                projectionBall = Template("School/Dot"),
                dots = dots,
                // A throw also ends at something that lies on the table in front of him.
                CollidableLayers = Walls | 1 << Crowd | Layers.Mask(Constant.LAYER.ITEMS),
                timeBetweenPoints = 0.035f,
                numPoints = 46,
                touchRadius = 0.14f,
            }
        );

    /// <summary>In the mini game, a line shows where the player's throw would go.
    /// Its colour tells him whether he is aiming at her.</summary>
    public static Ribbon AimsWithALine(SceneObject child)
    {
        var line = child
            .Part("Arc")
            .Add(
                new Ribbon
                {
                    Width = 0.025f,
                    EndWidth = 0.08f,
                    Color = "FFFFFFB0",
                }
            );
        // An end width of zero makes this ribbon run to a point.
        var head = line.Object.Part("Arrowhead").Add(new Ribbon { EndWidth = 0 });
        // On the player's layer, the line and its head are left out of the film cameras' picture,
        // just as he is. He must have his layer by now.
        line.Object.Layer = head.Object.Layer = child.Layer;
        // 70 points at 0.025 seconds apart follow the throw for about 1.7 seconds. More time
        // between points would reach further, but with a coarser curve.
        child.Add(
            new RumbleyardScripts.DrawProjection
            {
                cannonController = child.Get<ThrowObject>()!,
                lineRenderer = line,
                head = head,
                CollidableLayers = Walls | 1 << Crowd,
                timeBetweenPoints = 0.025f,
                numPoints = 70,
                touchRadius = 0.14f,
                arrowhead = 0.22f,
            }
        );
        // Returned so that the caller can change the colour while he aims.
        return line;
    }

    /// <summary>
    /// The dots' mesh and the projection share this one material, so a change to it shows on the
    /// dots together.
    /// </summary>
    static readonly Material dots = new("Dot") { Kind = SurfaceKind.Flat };

    [Template("School/Dot")]
    static SceneObject Dot()
    {
        var ball = MeshBuilder.Later(
            "Dot",
            m =>
            {
                m.Use(dots);
                m.Ball(0, 0, 0, 0.095, 3);
            }
        );
        // The template is inactive, so a copy stays out of sight until it is switched on. Its
        // layer keeps the dots out of the films too.
        return new SceneObject("Dot") { Layer = Layers.Number(Constant.LAYER.PLAYER), Active = false }.With(
            new Model { Mesh = ball, CastsShadow = false }
        );
    }
}
