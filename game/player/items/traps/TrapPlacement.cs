using static InLevel;

namespace Gloomhall_5;

/// <summary>A bear trap: set down, it bites the next foot, whosever it is.</summary>
public class TrapPlacement : ItemCollection
{
    /// <summary>Notices the teacher once the trap is set.</summary>
    public SceneObject? DameVorlaDetection;

    public Vector3 desiredEulerAngle = new(-90, 0, 0);

    /// <summary>The two jaws.</summary>
    public SceneObject? bearTrapRightSaw,
        bearTrapLeftSaw;

    /// <summary>It is set.</summary>
    public bool CanDamage = true;

    /// <summary>Set down on something, it takes <see cref="explicitScale"/>.</summary>
    public bool UseExpliScale;

    public Vector3 explicitScale = Vector3.One;

    /// Metres from which a trap that he laid himself no longer spares him.
    const float AStepAway = 1.1f;

    /// <summary>He has just laid it, and may walk off over it.</summary>
    public bool sparesHim;

    /// <summary>She laid it, and he has never had it.</summary>
    public bool isHers;

    protected override void OnFrame()
    {
        if (sparesHim && Hub.player is { } he && Vector3.Distance(he.Position, Position) > AStepAway)
            sparesHim = false;
    }

    public override void OnInteraction()
    {
        base.OnInteraction();
        CanDamage = false;

        // Picked up at once, it must not be set in the hands.
        Cancel(nameof(EnableDamage));
        Cancel(nameof(EnableEnemyDetection));
    }

    public override void DropItem(bool isOnlyExcluding)
    {
        Object.Angles = desiredEulerAngle;
        base.DropItem(isOnlyExcluding);
        // One from his bag was never picked up.
        CanDamage = isHers = false;
        sparesHim = true;
        Later(nameof(EnableDamage), 1);
        Later(nameof(EnableEnemyDetection), 0.5f);
    }

    public override void ApplyObjectOnPoint(Vector3 point, float time, Vector3 eulerAngles, bool FollowRotation)
    {
        base.ApplyObjectOnPoint(point, time, eulerAngles, FollowRotation);
        Object.Angles = desiredEulerAngle;
        if (UseExpliScale)
            Object.LocalScale = explicitScale;
        Later(nameof(EnableDamage), 1);
        Later(nameof(EnableEnemyDetection), time + 0.5f);
    }

    public void EnableDamage() => CanDamage = true;

    public void EnableEnemyDetection()
    {
        DameVorlaDetection.Switch(true);
    }

    /// <summary>It snaps shut. To others it lies there; he has it on his foot.</summary>
    public void MarkBearTrapUsed()
    {
        foreach (var look in Object.AllInChildren<Model>())
            look.Object.Layer = Layers.Number(Constant.LAYER.PLAYERNOTVISIBLELAYER);
        if (bearTrapRightSaw.Exists())
            bearTrapRightSaw.LocalAngles = new(0, -90, 0);
        if (bearTrapLeftSaw.Exists())
            bearTrapLeftSaw.LocalAngles = new(0, 90, 0);
        Later(nameof(Disable), 2);
        isInteractable = CanDamage = false;
    }

    /// <summary>He has shaken it off, and can think again.</summary>
    public void Disable()
    {
        if (isHers)
            Economy.Say("She laid a bear trap! Take the next one with E.");
        Object.Destroy();
    }
}
