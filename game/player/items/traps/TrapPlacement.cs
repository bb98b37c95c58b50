using static InLevel;

namespace Gloomhall_5;

/// <summary>A bear trap. Once it has been put down, it bites the next foot, no matter whose.</summary>
public class TrapPlacement : ItemCollection
{
    /// <summary>The part that notices the teacher once the trap is set.</summary>
    public SceneObject? DameVorlaDetection;

    public Vector3 desiredEulerAngle = new(-90, 0, 0);

    /// <summary>The two jaws.</summary>
    public SceneObject? bearTrapRightSaw,
        bearTrapLeftSaw;

    /// <summary>True while the trap is set.</summary>
    public bool CanDamage = true;

    /// <summary>If true, the trap gets <see cref="explicitScale"/> when it is put down on something.</summary>
    public bool UseExpliScale;

    public Vector3 explicitScale = Vector3.One;

    /// How far the player must step away before his own trap can bite him, in metres.
    const float AStepAway = 1.1f;

    /// <summary>True while the player, who has just set the trap, can still step over it unharmed.</summary>
    public bool sparesHim;

    /// <summary>True if the teacher set the trap and the player has never carried it.</summary>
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

        // If the player picks up the trap at once, it must not snap in his hands.
        Cancel(nameof(EnableDamage));
        Cancel(nameof(EnableEnemyDetection));
    }

    public override void DropItem(bool isOnlyExcluding)
    {
        Object.Angles = desiredEulerAngle;
        base.DropItem(isOnlyExcluding);
        // Picking up a trap makes it harmless. One from the player's bag was never picked up, so that is done here, too.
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

    /// <summary>Makes the trap snap shut. The player sees it on his foot, everybody else on the ground.</summary>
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

    /// <summary>Called once the player has shaken the trap off his foot.</summary>
    public void Disable()
    {
        if (isHers)
            Economy.Say("She laid a bear trap! Take the next one with E.");
        Object.Destroy();
    }
}
