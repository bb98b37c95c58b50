using static badStundent.InSchool;

namespace badStundent;

/// <summary>An item to throw. Its target decides what happens, whether it breaks, and which task counts the hit.</summary>
public partial class PickableItem : Component
{
    public ItemsEnums itemName;

    [Required]
    public PickableItemNew pickableItemNew = null!;

    /// <summary>The pieces that the item breaks into, if it can break.</summary>
    public List<SceneObject> shards = [];

    public float scatterForce = 1;
    public bool isThrownByPlayer,
        isBreakItem,
        isAbility;

    /// <summary>True until the throw has counted for a task.</summary>
    public bool checkTask;

    /// <summary>The person whom green dots have promised to hit. The throw then counts for nobody else,
    /// even if it brushes somebody on the way.</summary>
    public SceneObject? meantFor;

    /// <summary>True if the player aimed at the teacher. A classmate who is in the way then starts no food fight.</summary>
    public bool isForHer;

    public bool IsWhole { get; private set; } = true;

    bool IsBreakable => itemName is ItemsEnums.Plate or ItemsEnums.Mug or ItemsEnums.Glass or ItemsEnums.Pot or ItemsEnums.Vase;

    protected override void OnStart() => pickableItemNew.Withdraw();

    public void PickUpItem(SceneObject hand)
    {
        if (
            pickableItemNew.itemType == PickableTypes.MetalUtensil
            && PrefManagerVovAvuMode.isInteractionTutorial2nd
            && !PrefManagerVovAvuMode.isInteractionTutorial3rd
        )
        {
            Report("InteractionTutorial:Step3:End", "InteractionTutorial:Step4:Start");
            Ui.lessons.TutorialObjective(true, "Go back to the microwave.");
            PrefManagerVovAvuMode.isInteractionTutorial3rd = true;
            ThisLevel.objectsForTutorial.Switch(false);
        }
        Report("GamePlay:PlayerActivity:CollectItem");
        if (!PrefManagerVovAvuMode.isSwipeTutorialShown)
            Ui.controls.pickBtn.Get<ScaleAnim>()!.Enabled = true;
        ThisLevel.arrow.Switch(false);
        LieStill();
        Get<Body>()!.IsFixed = true;
        Position = hand.Position;
    }

    /// <summary>Makes the item forget its last throw.</summary>
    public void LieStill()
    {
        isThrownByPlayer = isBreakItem = checkTask = false;
        meantFor = null;
        isForHer = false;
        Cancel(nameof(Disable));
        Cancel(nameof(ReturnToPos));
        Cancel(nameof(HasLanded));
    }

    public void DropItem()
    {
        Report("GamePlay:PlayerActivity:ThrowItem");
        Ui.lessons.EndThrowLessons();
        isThrownByPlayer = isBreakItem = checkTask = true;
        pickableItemNew.WasThrown();
        Later(nameof(HasLanded), 3);
    }

    /// <summary>An item that has landed no longer counts as thrown, because somebody who stumbles over it hasn't been hit by it.</summary>
    void HasLanded() => isThrownByPlayer = checkTask = false;

    protected override void Collided(Collision collision)
    {
        var other = collision.Other;
        if (other.Tag == PlayerTag || !isThrownByPlayer && !checkTask)
            return;
        var kid = KidOf(other);
        if (meantFor != null && other.Object != meantFor && (kid != null || other.Tag is TeacherTag or BullyTag))
            return;
        if (kid != null && AnybodyStartsTheFight && !isForHer)
        {
            ThisLevel.bully!.OnHitReaction();
            return;
        }
        if (kid is { kidLocomotion.isBagPackKid: true })
            BagPackKidsManager.instance!.DisableOtherKid(kid);

        // Read now, because a reaction may send the item back to its place, and it then forgets the throw.
        var (wasThrown, counts, breaks) = (isThrownByPlayer, checkTask, isBreakItem && IsBreakable);
        isThrownByPlayer &=
            pickableItemNew.itemType is PickableTypes.WaterBottle or PickableTypes.GeometryBox && other.Tag is not (KidTag or TeacherTag);
        if (wasThrown)
            React(other, kid, collision.Point);
        if (breaks)
            Break();
        if (
            counts
            && !ThisLevel.allTasksCompleted
            && (other.Tag == TeacherTag || kid != null)
            && ThisLevel.Count(kid == null ? TaskKind.HitTeacher : TaskKind.HitKid)
        )
        {
            checkTask = false;
            // Something that bounced off the furniture first has counted too, so whoever is hit has to notice it.
            if (!wasThrown)
                React(other, kid, collision.Point);
        }
    }

    /// <summary>In the first level with a food fight, a throw at any classmate starts it.</summary>
    static bool AnybodyStartsTheFight => PrefManagerVovAvuMode.LevelNumber == 3 && ThisLevel.bully is { IsRunning: true };

    // -- breaking

    void Break()
    {
        isBreakItem = IsWhole = false;
        Board.PLayBreakSound();
        ScatterItem();
        if (ThisLevel.allTasksCompleted || Teacher.IsBreakingItem)
            return;
        Teacher.IsBreakingItem = true;
        if (!Teacher.isHitByObjectByPlayer)
            Teacher.DistractedDameVorlaByPropSound(false, false);
    }

    void ScatterItem()
    {
        foreach (var shard in shards)
        {
            shard.Detach();
            shard.Active = true;
            shard.Get<Body>()!.Velocity = (Chance.InSphere(1.6f) + Vector3.UnitY * 1.5f) * scatterForce;
            shard.Get<Body>()!.Spin = Chance.InSphere(12);
        }
        Object.Active = false;
    }

    public void ReturnToPos() => pickableItemNew.ReturnToPos();

    public void Disable() => pickableItemNew.PutAway();

    public void ChangeTask() => Hub.ChangeTask();
}
