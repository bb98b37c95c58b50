using Gloomhall_5;
using static InLevel;

/// <summary>The arrow that bobs over the target of the footsteps.</summary>
public class TargetArrowHandler : Component
{
    const float Step = 0.05f;

    /// How many metres from his eyes the arrow disappears: earlier once he is aiming at something, since he has found it then.
    const float TooNear = 0.7f,
        TooNearToAim = 1.5f;

    /// <summary>All arrows that are on the screen now.</summary>
    public static readonly List<TargetArrowHandler> Running = [];

    /// <summary>Shows the target close up for a moment.</summary>
    public Camera? viewPort;

    /// <summary>The arrow itself.</summary>
    [Required]
    public SceneObject targetBody = null!;

    public Vector3 targetPos;
    public Quaternion targetRotation = Quaternion.Identity;

    /// <summary>X and Z move the arrow off the target; Y is how high it bobs.</summary>
    public Vector3 offset;

    protected override void OnEnabled()
    {
        Running.Add(this);
        Run(Bob());
    }

    protected override void OnDisabled() => Running.Remove(this);

    protected override void OnFrame()
    {
        var isShown = !IsInHisWay;
        foreach (var model in Look)
            model.Enabled = isShown;
    }

    List<Model> Look => field ??= targetBody.AllInChildren<Model>();

    /// True if the arrow would only hide from him what he wants to see: the thing in front of him, or the teacher while he hides.
    bool IsInHisWay =>
        HideSystem.instance is { isHidden: true }
        || Camera.Main is { } eye && Vector3.Distance(eye.Position, targetBody.Position) < (IsAiming ? TooNearToAim : TooNear);

    static bool IsAiming => Hub.playerController?.interactionWithView.Use is not (null or Use.Nothing);

    IEnumerator<Wait> Bob()
    {
        for (var t = 0f; ; t = (t + Step) % 2)
        {
            targetBody.Position = targetPos + offset with { Y = MathF.Min(t, 2 - t) * offset.Y + Lift };
            targetBody.Rotation = targetRotation;
            yield return Wait.Seconds(Step);
        }
    }

    /// How much higher the arrow hangs so that what he carries in both hands doesn't hide it.
    /// On another storey it stays where it is; otherwise it would stick out of the floor that he stands on.
    float Lift
    {
        get
        {
            const float AFewSteps = 1;
            return
                AboveHisHands.AreFull
                && FootstepsGuideManager.instance?.FloorBelow(targetPos) is { } floor
                && MathF.Abs(floor.Y - InLevel.Player.Position.Y) < AFewSteps
                ? MathF.Max(0, AboveHisHands.LowestOver(targetPos) - targetPos.Y)
                : 0;
        }
    }

    public void SetTarget(SceneObject target)
    {
        targetPos = Over(target);
        Later(nameof(disableViewPort), 2.5f);
        Object.Active = true;
        Run(TakeAnchor());
    }

    /// <summary>Hangs the arrow above a thing, which it would otherwise cover, and above or in front of a hiding place.</summary>
    public static Vector3 Over(SceneObject target)
    {
        const float Gap = 0.3f,
            Highest = 0.8f,
            Long = 1.5f,
            TallerThanHim = 1.8f;
        var top = 0f;
        var middle = target.Position;
        foreach (var model in target.AllInChildren<Model>())
        {
            var bounds = model.WorldBounds;
            top = MathF.Max(top, bounds.Max.Y - target.Position.Y);
            // The position of a long thing, such as a ladder, is at one of its ends.
            if (MathF.Max(bounds.Size.X, bounds.Size.Z) > Long)
                middle = bounds.Center with { Y = middle.Y };
        }
        var spot = HidingSpot.At(target);
        if (spot != null && top > TallerThanHim)
            return Vector3.Lerp(target.Position, spot.spawnPoint.Position, 0.85f) + new Vector3(0, 1.3f, 0);
        return middle + new Vector3(0, (spot != null ? top : MathF.Min(top, Highest)) + Gap, 0);
    }

    /// <summary>Moves the arrow to the exact place that the level has set for it, if any.</summary>
    IEnumerator<Wait> TakeAnchor()
    {
        yield return Wait.Seconds(0.3f);
        var anchors = Hub.levelSpawner.currentLevelObject?.footstepsTargetItemsPosition;
        if (
            FootstepsGuideManager.instance is not { } guide
            || anchors?.ElementAtOrDefault(guide.footstepCounter) is not { } anchor
            || !anchor.Exists()
        )
            yield break;
        targetPos = anchor.Position;
        targetRotation = anchor.Rotation;
    }

    public void disableArrow() => Object.Active = false;

    public void disableViewPort() => viewPort?.Object.Switch(false);
}
