/// <summary>Changes the teacher's pace where she stumbles, and enlarges her picture on the HUD meanwhile.</summary>
public class ActionAtAHurdle : Component
{
    public GameManager? gameManager;
    public bool ShouldCameraFull,
        ShouldCameraHalf;
    /// <summary>
    /// Both are local to the camera rig's parent, since SetSecondaryCameraAngle writes them to
    /// LocalPosition and LocalAngles.
    /// </summary>
    public Vector3 ReachPointCameraPosition,
        ReachPointCameraRotation;
    public float navAgentSpeedOnHurdle,
        WaitForEnableNavMesh;
    public Collider? objCol;
    public Vector4 SecCamSizeBefore;

    SceneObject? Rig => gameManager?.wayPointMovement.SecondaryCamera;
    /// <summary>
    /// The camera is looked up afresh at each use, as the first child of the rig. Without a
    /// manager, a rig or a child it is null, and the callers then leave the view alone.
    /// </summary>
    Camera? Lens => Rig is { ChildCount: > 0 } rig ? rig.Child(0).Get<Camera>() : null;

    protected override void OnStart()
    {
        // This has to come before the next line, because Lens reaches the camera through
        // gameManager.
        gameManager = World.Find<GameManager>();
        SecCamSizeBefore = Lens?.Viewport ?? default;
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY)
            return;
        // Nothing in this class switches objCol on again after the first stumble.
        if (objCol.Exists())
            objCol.Enabled = false;
        if (Lens is { } lens)
        {
            // Full screen wins if both flags are set. With neither, the viewport stays as it is,
            // and only her pace and the camera's angle change.
            if (ShouldCameraFull)
                lens.Viewport = new(0, 0, 1, 1);
            else if (ShouldCameraHalf)
                lens.Viewport = new(0, 0, 0.7f, 0.7f);
        }
        SetPace(navAgentSpeedOnHurdle);
        SetSecondaryCameraAngle(ReachPointCameraRotation, ReachPointCameraPosition);
        Later(nameof(EnableNavMesh), WaitForEnableNavMesh);
    }

    public void SetSecondaryCameraAngle(Vector3 angles, Vector3 position)
    {
        if (Rig is { } rig)
        {
            rig.LocalPosition = position;
            rig.LocalAngles = angles;
        }
    }

    public void EnableNavMesh()
    {
        // Her pace becomes 1.5 whatever it was before the hurdle. The viewport returns to the size
        // noted in OnStart, but the rig keeps the position and angles of the hurdle.
        SetPace(1.5f);
        if (Lens is { } lens)
            lens.Viewport = SecCamSizeBefore;
    }

    void SetPace(float metresPerSecond) => gameManager?.wayPointMovement.navAgent.Speed = metresPerSecond;
}
