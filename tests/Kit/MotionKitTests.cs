/*
 * Checks where things and cameras end up after a given time, in small scenes built from nothing. A
 * row's setup places the component with its target, floor, wall or camera, Check lets time run,
 * and a probe reads a position, a direction or a speed. Helpers such as Hat and Dragged also pass
 * some time themselves, so that contact or input has been noticed before sampling starts.
 */
namespace Tests;

/// <summary>Components that move things and cameras.</summary>
public class MotionKitTests : KitTests
{
    /// <summary>
    /// Several rows come in pairs that mark a limit. With offsetForMovement 3, a target 2 away is
    /// reached but one 4 away leaves the mover at the origin. Likewise "0,270,0" turns a thing,
    /// while "0,90", with one number too few, leaves it as it was.
    /// </summary>
    [Theory, MemberData(nameof(Things)), MemberData(nameof(Cameras))]
    public void A_component_moves_things_to_where_they_should_be(Trial trial) => Check(trial);

    // csharpier-ignore
    public static TheoryData<Trial> Things => new()
    {
        Row(() => Then(On(new AssignPosition { ObjectToFollow = Thing(at: V(1, 2, 3), tag: "Cake").Tag }), _ => World.WithTag("Cake")!.Position = default), Place, (0.2, V(1, 2, 3))),
        Row(() => On(new YAxisBillboard { target = Thing(at: V(3, 5, 0)) }), Facing, (0.1, V(1, 0, 0))),
        Row(() => On(new YAxisBillboard { target = Thing(at: V(0, 5, 0)) }), Facing, (0.1, V(0, 0, 1))),
        Row(() => { Eye().Object.Angles = V(90, 0, 0); return On(new BillboardSprite()); }, Facing, (0.1, V(0, -1, 0))),
        Row(() => Then(On(new UtiltiyScript()), c => c.AddExtraRotation("0,270,0")), Facing, (0, V(-1, 0, 0))),
        Row(() => Then(On(new UtiltiyScript()), c => c.AddExtraRotation("0,90")), Facing, (0, V(0, 0, 1))),
        Row(() => Then(On(new UtiltiyScript(), new SphereCollider(), Floating()), c => c.AddVerticalForce(100)), Speed, (0, V(0, 2, 0))),
        Row(() => On(new AddForceOnMouseTrap { ForceDirection = Thing(at: V(5, 0, 0)), DelayToThrow = 1 }, new SphereCollider(), new Body { IsFixed = true }),
            c => (MathF.Round(c.Get<Body>()!.Velocity.X), c.Position.Y < 0), (0.9, (0f, false)), (1.2, (4f, true))),
        Row(() => Then(On(new PositionTowardsObject { target = Thing(at: V(2, 0, 0)), offsetForMovement = 3 }), c => c.Run(c.Movement())), Place, (2, V(2, 0, 0))),
        Row(() => Then(On(new PositionTowardsObject { target = Thing(at: V(4, 0, 0)), offsetForMovement = 3 }), c => c.Run(c.Movement())), Place, (2, V(0, 0, 0))),
        Row(() => On(new SawImplementation { to = V(1, 0, 0), easing = Ease.Linear }), c => c.Object.Active ? c.Position.X : "gone", (0.5, 0.5), (1.5, 0.5), (2.1, "gone")),
        Row(() => { Thing(at: V(0, 3, 4)).Add<ProjectileTarget>(); return Under(Thing(), new TargetedProjectile(), new SphereCollider(), Floating()); }, Place, (3, V(0, 3, 4))),
        Row(() => Hat(worn: true), Place, (0.1, V(0, 0.3, 0))),
        Row(() => Then(Hat(worn: true), _ => new HUD().ThrowObject()), c => c.IsDestroyed ? "gone" : c.Position.Z > 1, (1, true), (2.2, "gone")),
        Row(() => Then(Hat(worn: false), _ => new HUD().ThrowObject()), Place, (2.2, V(0, 0, 0))),
        // He pushes the crate for as long as he keeps walking into it.
        Row(Shoving, _ => World.WithName("Crate")!.Position.Z > 2.5f, (0.2, false), (3, true)),
    };

    // csharpier-ignore
    public static TheoryData<Trial> Cameras => new()
    {
        Row(() => On(new CameraMovement { player = Thing(), relCameraPos = V(0, 3, -4), smooth = 5 }), Place, (2, V(0, 3, -4))),
        Row(() => { Wall(V(0, 1.5, -1.8), V(4, 0.1, 1.4)); return On(new CameraMovement { player = Thing(), relCameraPos = V(0, 3, -4), smooth = 5 }); }, Place, (2, V(0, 3.75, -2))),
        Row(() => On(new CameraOrbit { target = Thing() }), Place, (0.1, V(0, 1.7, -10))),
        Row(() => Dragged(On(new CameraOrbit { target = Thing() }), 450, 0), Place, (0.1, V(-10, 1.7, 0))),
        Row(() => Dragged(On(new CameraOrbit { target = Thing() }), 0, 600), c => c.Object.Angles.X, (0.1, 80)),
        Row(() => Dragged(On(new MouseLook2()), 360, 0), Facing, (0.1, V(1, 0, 0))),
        Row(() => Dragged(On(new MouseLook2 { axes = MouseLook2.Axes.PitchOnly }), 360, 400), Facing, (0.1, V(0, -0.866, 0.5))),
        Row(() => Dragged(On(new MouseLook2 { axes = MouseLook2.Axes.YawOnly }), 360, 400), Facing, (0.1, V(1, 0, 0))),
        Row(() => { Eye(); return On(new HeadBobbing { bobbingFreq = 0.5f, bobbingRatio = 1 }); }, _ => Camera.Main!.Position.Y, (1.1, 1), (2, 0), (3.1, 1)),
        Row(() => Culling(V(0, 0, 5)), IsShown, (0.1, true)),
        Row(() => Culling(V(0, 0, -5)), IsShown, (0.1, false)),
        Row(() => Then(Culling(V(0, 0, -5)), c => c.mainCamera!.Object.Angles = V(0, 180, 0)), IsShown, (0, false), (0.1, true)),
        Row(() => { Wall(V(0, 0, 2), V(4, 4, 0.1)); return Culling(V(0, 0, 5)); }, IsShown, (0.1, false)),
    };

    static object Place(Component of) => of.Position;

    /// <summary>
    /// An unturned object faces (0, 0, 1). A billboard target straight overhead offers no level
    /// direction, so that row expects this value unchanged.
    /// </summary>
    static object Facing(Component of) => of.Object.Forward;

    static object Speed(Component of) => of.Get<Body>()!.Velocity;

    /// <summary>
    /// Culling puts a single object in the list, so the first entry is the whole result.
    /// </summary>
    static object IsShown(FrustumCulling culling) => culling.objectsToCull[0]!.Active;

    /// <summary>
    /// Rows call this before adding a component that works with the main camera, which is found by
    /// this tag.
    /// </summary>
    static Camera Eye() => Thing(tag: "MainCamera").Add<Camera>();

    /// <summary>
    /// In the CameraMovement row the slab crosses the line from (0, 3, -4) to the player, which
    /// passes (0, 1.5, -2). The camera must settle at (0, 3.75, -2) instead, a steeper view that
    /// clears the slab.
    /// </summary>
    static void Wall(Vector3 at, Vector3 size) => Thing(at: at).Add(new BoxCollider { Size = size });

    static FrustumCulling Culling(Vector3 at)
    {
        // The camera stays at the origin facing positive Z, so an object at Z 5 is in view and one
        // at -5 is behind it.
        Eye();
        var mesh = new Mesh { Positions = [new(-0.5f), new(0.5f)] };
        // The object has no collider and cannot hide itself, while a wall on whatever layer counts
        // as a blocker.
        return On(
            new FrustumCulling { objectsToCull = [Thing(at: at).Add(new Model { Mesh = mesh }).Object], wallLayer = Layers.Everything }
        );
    }

    /// <summary>
    /// The component must exist already, so that it sees the press as well as the movement. For
    /// MouseLook2, 360 to the right gives 90 degrees; 400 down would be 100 at that rate, but the
    /// row expects a limit of 60.
    /// </summary>
    static T Dragged<T>(T component, float right, float down)
    {
        Input.Feed(InputKind.PointerTo, new Vector2(100));
        // Time passes between the steps so that the starting point and the press reach separate
        // frames and the jump to 100 is not taken as part of the drag.
        Pass(0.1f);
        Input.Feed(InputKind.PointerDown);
        Pass(0.1f);
        Input.Feed(InputKind.PointerTo, new Vector2(100 + right, 100 + down));
        return component;
    }

    static PickObject Hat(bool worn)
    {
        // The head and the spot 0.3 above it must be there before the hat, which is expected to
        // move to that spot.
        if (worn)
            Thing(at: V(0, 0.3, 0)).SetParent(Visitor("Head"));
        // The push starts disabled, so a hat that gets past Z 1 must have been thrown. An unworn
        // hat has to stay put.
        var hat = On(new PickObject(), Zone(), new Body { IsFixed = true }, new SteadyPush { Force = V(0, 0, 10), Enabled = false });
        // Gives the hat time to be put on before a row calls ThrowObject.
        Pass(0.2f);
        return hat;
    }

    static MoveAbleObjects Shoving()
    {
        // One unit high and centred at -0.5, so its top lies at height 0.
        Thing(at: V(0, -0.5, 0)).Add(new BoxCollider { Size = V(20, 1, 20) });
        var crate = Thing(at: V(0, 0.5, 1.5), name: "Crate");
        crate.Add<BoxCollider>();
        // Keeping its rotation makes the crate slide when pushed instead of tipping over.
        crate.Add(new Body { Mass = 4, KeepsRotation = true });
        return On(new MoveAbleObjects(), new Walker(), new Strolling());
    }

    sealed class Strolling : Component
    {
        /// <summary>
        /// One unit forward per second at whatever frame rate, with a downward part that holds him
        /// to the floor.
        /// </summary>
        protected override void OnFrame() => Get<Walker>()!.Move(new Vector3(0, -1, 1) * Time.Delta);
    }
}
