// Places at which a level takes a turn when the teacher comes to them.

/// <summary>She gets into her car and drives off, and comes back on foot.</summary>
public class CarScript : Component
{
    public bool move;
    public SceneObject? enemy, tire1, tire2, tire3, tire4;
    public AudioSource? carSound;
    public SceneObject? neighborObj, neighbor;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY) return;
        // Kept because DisableState needs this reference to bring her back after she has been
        // switched off.
        enemy = other.Object;
        enemy.Active = false;
        move = true;
        carSound?.Play();
        // 10000 degrees in 10 seconds is 1000 degrees per second, or nearly 28 turns in all.
        foreach (var tire in new[] { tire1, tire2, tire3, tire4 })
            if (tire.Exists()) Tween.Rotate(tire, new(10000, 0, 0), new() { Time = 10, Local = true });
        Later(nameof(DisableState), 20);
    }

    protected override void OnFrame()
    {
        // The car moves against its own up axis at 4 units per second, whatever the frame rate.
        // Over the 20 seconds until DisableState that makes about 80 units.
        if (move) Position -= Object.Up * (4 * Time.Delta);
    }

    public void DisableState()
    {
        move = false;
        // She must be active again before her agent and her route get their orders below.
        if (enemy.Exists()) enemy.Active = true;
        // Her own position as the destination drops the old goal, so that she starts from where
        // she stands when the route is taken up again.
        if (neighborObj?.Get<Agent>() is { } agent) agent.Destination = neighborObj.Position;
        neighborObj?.Get<WayPointMovement>()?.redowayPointsMovementWithoutWait();
        neighbor?.Get<AlertComponent>()?.StartLookingForTarget();
        // The car itself goes last, after everything that this method has to hand over.
        Object.Active = false;
    }
}

/// <summary>The blanket lands on her.</summary>
public class BlanketTrigger : Component
{
    public static event Action? OnReachedAtRoom;

    public HUD? mHud;

    protected override void OnStart() => mHud = LevelEnd.Hud;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY) return;
        OnReachedAtRoom?.Invoke();
        // Listeners hear of it at once; the win screen follows 5 seconds later.
        Later(nameof(levelWinSituation), 5);
    }

    public void levelWinSituation() => mHud?.ShowLevelWin();
}

/// <summary>She tastes what he mixed.</summary>
public class AngryAnimation : Component
{
    public static event Action? shoutAnimation;

    public SceneObject? camToOff;
    public HUD? mHud;

    protected override void OnStart() => mHud = LevelEnd.Hud;

    protected override void ContactBegan(Collider other)
    {
        // GhostPaperPlacement enables this component along her route once certain pranks are set;
        // a contact counts only while it is running.
        if (!IsRunning || other.Tag != Constant.TAG.ENEMY) return;
        // Level 5 needs a mixed bottle. If she comes before it is mixed, nothing happens, and a
        // later contact is tested afresh.
        if (Constant.CurrLevel == 5 && World.Find<BottleMixing>() is { mixed: true })
        {
            shoutAnimation?.Invoke();
            if (other.Get<NeighbourController>()?.secondaryCamera is { } camera) camera.Active = true;
            if (camToOff.Exists()) camToOff.Active = false;
            // A narrower field of view brings her closer in the picture.
            if (other.Get<WayPointMovement>()?.SecondaryCamera?.InChildren<Camera>() is { } lens) lens.FieldOfView = 30;
            Later(nameof(LevelComplete), 5);
        }
        // Level 3 asks for no mixture: her contact alone leads to the win.
        if (Constant.CurrLevel == 3) Later(nameof(LevelComplete), 5);
    }

    public void LevelComplete() => mHud?.ShowLevelWin();
}

/// <summary>Her shampoo was not what it seemed: she runs to the mirror.</summary>
public class ChangeHairColorClass : Component
{
    public static event Action? ChangeColor;

    public HUD? mHud;
    public SceneObject? target, camForHairChangeView;
    public AudioSource? dameVorlaDialogue;

    protected override void OnStart() => mHud = LevelEnd.Hud;

    protected override void ContactBegan(Collider other)
    {
        // Until the bottle is mixed, her contact changes nothing, and she goes on with her route.
        if (other.Tag != Constant.TAG.ENEMY || World.Find<BottleMixing>() is not { mixed: true }) return;
        if (other.Get<WayPointMovement>() is { } route)
        {
            // The route is shut down before the routine starts, so that it no longer steers her
            // when she is sent to the mirror.
            route.Deactivate();
            route.Enabled = false;
        }
        ChangeColor?.Invoke();
        dameVorlaDialogue?.Play();
        Run(Disable2ndaryCamForTime(other.Object));
    }

    public IEnumerator<Wait> Disable2ndaryCamForTime(SceneObject she)
    {
        // The route was disabled by the contact, but it is still needed here to reach its camera.
        // The scene then runs in steps: the target appears at once, she runs after 2 seconds, and
        // the full-screen view follows at 3.5 seconds.
        var route = she.Get<WayPointMovement>();
        Show(target, true);
        Show(she.Get<NeighbourController>()?.secondaryCamera, false);
        yield return Wait.Seconds(2);
        if (route?.SecondaryCamera is { } rig)
        {
            (rig.LocalAngles, rig.LocalPosition) = (new(8.84f, 180, 0), new(0, -0.39f, -0.58f));
            if (rig.InChildren<Camera>() is { } lens) lens.Far = 25;
        }
        // Needs both an agent and a target; without either, her speed and destination stay
        // unchanged but the scene goes on.
        if (she.Get<Agent>() is { } agent && target != null) (agent.Speed, agent.Destination) = (5, target.Position);
        she.Get<EnemyAnimationController>()?.OnAlert();
        yield return Wait.Seconds(1.5f);
        route?.ActionForFullScreenCinematics(true);
        Show(camForHairChangeView, true);
    }

    static void Show(SceneObject? what, bool on)
    {
        if (what.Exists()) what.Active = on;
    }
}

/// <summary>Tells, as long as the cat is there, that it is.</summary>
public class CatPlaced : Component
{
    public static event Action? CatPlace;

    public SceneObject? Cat;

    protected override void OnFrame()
    {
        // Raised in every frame while the cat is visible, not just once, so listeners must cope
        // with repeated calls.
        if (Cat is { ActiveInScene: true }) CatPlace?.Invoke();
    }
}

/// <summary>She stumbles, and her picture grows while she does.</summary>
public class ActionAtAHurdle : Component
{
    public GameManager? gameManager;
    public bool ShouldCameraFull, ShouldCameraHalf;
    public Vector3 ReachPointCameraPosition, ReachPointCameraRotation;
    public float navAgentSpeedOnHurdle, WaitForEnableNavMesh;
    public Collider? objCol;
    public Vector4 SecCamSizeBefore;

    SceneObject? Rig => gameManager?.wayPointMovement?.SecondaryCamera;
    /// <summary>
    /// Looked up at each use through the rig's first child. It is null if any link is missing, and
    /// then the picture is left alone while her pace still changes.
    /// </summary>
    Camera? Lens => Rig is { ChildCount: > 0 } rig ? rig.Child(0).Get<Camera>() : null;

    protected override void OnStart()
    {
        gameManager = World.Find<GameManager>();
        // Saved at the start, before any stumble enlarges the picture, because EnableNavMesh
        // restores this value.
        SecCamSizeBefore = Lens?.Viewport ?? default;
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY) return;
        // This collider stays off afterwards; EnableNavMesh does not switch it on again.
        if (objCol.Exists()) objCol.Enabled = false;
        if (Lens is { } lens)
        {
            // If both flags are set, the full picture wins. The smaller one takes 0.7 of the width
            // and of the height, so 49 percent of the screen.
            if (ShouldCameraFull) lens.Viewport = new(0, 0, 1, 1);
            else if (ShouldCameraHalf) lens.Viewport = new(0, 0, 0.7f, 0.7f);
        }
        SetPace(navAgentSpeedOnHurdle);
        SetSecondaryCameraAngle(ReachPointCameraRotation, ReachPointCameraPosition);
        Later(nameof(EnableNavMesh), WaitForEnableNavMesh);
    }

    public void SetSecondaryCameraAngle(Vector3 angles, Vector3 position)
    {
        if (Rig is { } rig) (rig.LocalPosition, rig.LocalAngles) = (position, angles);
    }

    public void EnableNavMesh()
    {
        // She always goes on at 1.5, whatever her pace was before the hurdle. The camera's
        // position and angles are not put back here, only its viewport.
        SetPace(1.5f);
        if (Lens is { } lens) lens.Viewport = SecCamSizeBefore;
    }

    void SetPace(float metresPerSecond)
    {
        if (gameManager?.wayPointMovement?.navAgent is { } agent) agent.Speed = metresPerSecond;
    }
}

/// <summary>She waits while the player studies the map.</summary>
public class EasterEggMapManipulation : Component
{
    static readonly Color red = new(1, 0, 0), green = new(0, 1, 0);

    /// <summary>
    /// She is slowed to a crawl rather than stopped. OnDisabled must follow to give her the usual
    /// speed back.
    /// </summary>
    protected override void OnEnabled() => GameManager.Instance?.wayPointMovement?.SetNeighbourMoveSpeed(0.1f);
    protected override void OnDisabled() => GameManager.Instance?.wayPointMovement?.RevertNeighbourMoveSpeed();
    /// <summary>
    /// Anything that isn't exactly red turns red, so a white image goes to red first, then to
    /// green, then back to red.
    /// </summary>
    public void Button1(Image image) => image.Color = image.Color == red ? green : red;
}
