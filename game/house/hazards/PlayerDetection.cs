/*
 * Contact with the player starts one coroutine, which tests range and line of sight at intervals
 * and calls OnPlayerDetected when both hold. Subclasses override that method to add their own
 * reaction. The flag isDetecting is not cleared here, so a second contact doesn't start a second
 * search.
 */
using static InLevel;

/// <summary>A camera or a watchman. Once the player has come near, it keeps looking for him until it has seen him.</summary>
public class PlayerDetection : Component
{
    public SceneObject? player;
    public int layersToRaycast = Layers.Everything;

    /// <summary>Seconds between looks.</summary>
    public float detectionRatio = 1;
    public float detectionDistance;
    public Vector3 rayPointOffset = new(0, 0.5f, 0);
    public bool isDetecting;
    public SceneEvent? eventOnDetection;

    static SceneObject? Child => Player.Object;

    protected override void OnStart() => player = Child;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER || isDetecting)
            return;
        isDetecting = true;
        Run(DetectPlayer());
    }

    public IEnumerator<Wait> DetectPlayer()
    {
        if (!player.Exists())
            player = Child;
        // The first look comes at once; the wait follows only a failed one.
        while (!SeesHim())
            yield return Wait.Seconds(detectionRatio);
        OnPlayerDetected();
    }

    public virtual void OnPlayerDetected() => eventOnDetection?.Invoke();

    /// <summary>
    /// The ray has to meet the player first: anything nearer on the chosen layers hides him, and a
    /// ray that meets nothing counts as not seeing him.
    /// </summary>
    bool SeesHim() =>
        player.Exists()
        && Vector3.Distance(Position, player.Position) <= detectionDistance
        && Physics.Ray(Position + rayPointOffset, player.Position - Position, detectionDistance, layersToRaycast)?.Object.Tag
            == Constant.TAG.PLAYER;
}
