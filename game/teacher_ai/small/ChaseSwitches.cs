// Small things that levels hang on what they switch on and off, to change how the teacher behaves meanwhile.

/// <summary>She stands still while this is on.</summary>
public class SlowNeighbour : Component
{
    public float NeighbourSpeed = 0.1f;

    protected override void OnEnabled() => GameManager.Instance?.wayPointMovement?.SetNeighbourMoveSpeed(NeighbourSpeed);
    protected override void OnDisabled() => GameManager.Instance?.wayPointMovement?.RevertNeighbourMoveSpeed();
}

/// <summary>Ends a chase that he could not have shaken off.</summary>
public class DisableContinuousChaseOfNeighbour : Component
{
    protected override void OnEnabled() => GameManager.Instance?.neighbourController?.StopContinuousChase();
}

/// <summary>Shows or hides her body.</summary>
public class ToggleTeacherBody : Component
{
    public bool state;

    protected override void OnEnabled()
    {
        if (GameManager.Instance?.wayPointMovement?.body is { } body) body.Active = state;
    }
}

public class EnableBoxColliderTeacher : Component
{
    public Collider? m_Collider;

    protected override void OnEnabled()
    {
        m_Collider = Get<Collider>();
        if (m_Collider != null) m_Collider.Enabled = true;
    }
}

/// <summary>Her chase ends, and this comes to where she is.</summary>
public class LevelDetectOnEnable : Component
{
    protected override void OnEnabled()
    {
        if (GameManager.Instance?.neighbourController is not { } she) return;
        she.StopContinuousChase();
        Position = she.Position;
    }
}

/// <summary>She halts while this is on.</summary>
public class stoprobbers : Component
{
    /// <summary>She goes on when it is switched off.</summary>
    public bool EnableRobbersOnDisableObject;

    protected override void OnEnabled() => Halt(true);

    protected override void OnDisabled()
    {
        if (EnableRobbersOnDisableObject) Halt(false);
    }

    static void Halt(bool on)
    {
        if (GameManager.Instance is not { wayPointMovement.navAgent: { } agent } hub) return;
        if (hub.neighbourController is { isAlert: true }) agent.Enabled = !on;
        else agent.Speed = on ? 0 : 1;
    }
}

/// <summary>Lets her recover from the stun control of the HUD.</summary>
public class StunnModule : Component
{
    public bool isInvisible, isStunned;
    public GameManager? gameManager;

    public void Stunned() { }

    public void StartMovement()
    {
        if (GameManager.Instance?.neighbourController is { } she)
        {
            she.stunned = false;
            if (she.NavAgent is { } agent) agent.Enabled = true;
            if (she.EnemyAnimator is { } animator) animator.Enabled = true;
            she.wayPointMovement?.redowayPointsMovementWithoutWait();
        }
        World.Find<AlertComponent>()?.StartLookingForTarget();
        isStunned = false;
    }
}

// Levels carry these; they hold settings, and nothing comes of them.

public class EnableDetection : Component
{
    public bool isAlert;
    public WayPointMovement? CineCam;

    public void BindEvent()
    {
        CineCam = World.WithTag(Constant.TAG.ENEMY)?.Get<WayPointMovement>();
        if (CineCam != null) CineCam.OnWayPointReached += EnableNeighborDetection;
    }

    public void EnableNeighborDetection() { }
}

public class DisableDetection : Component
{
    public bool isAlert;
    public WayPointMovement? CineCam;

    public void BindEvent()
    {
        CineCam = World.WithTag(Constant.TAG.ENEMY)?.Get<WayPointMovement>();
        if (CineCam != null) CineCam.OnWayPointReached += DisableNeighborDetection;
    }

    protected override void OnDisabled()
    {
        if (CineCam.Exists()) CineCam.OnWayPointReached -= DisableNeighborDetection;
    }

    public void DisableNeighborDetection() { }
}

public class DummyTeacher : Component;

public class DetectionSound : Component
{
    public float distance = 7;
    public SceneObject? target;
    public AudioSource? enemyDetection;
    public bool foundPlayer;
    public static bool hidePlayer;
    public float interval = 0.2f;
    public AlertComponent? alert;

    protected override void OnStart()
    {
        target = World.WithTag(Constant.TAG.PLAYER);
        alert = World.Find<AlertComponent>();
    }
}

public class NeighborChase : Component
{
    public float distance = 6.5f;
    public SceneObject? target;
    public AudioSource? enemyChase;
    public bool foundPlayer;
    public static bool hidePlayer;
    public float interval = 0.2f;
    public AlertComponent? alert;
}
