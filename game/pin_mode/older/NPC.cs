/*
 * Runs a roar, then a charge to destinationPoint. Two conditions must meet before he charges:
 * action(false) sets canAttack, and RoarAnimEnd reports that the roar is over. On arrival he stops
 * and the timed object switches are scheduled. Reaction cuts the charge short and completes the
 * level.
 */
namespace PullTheString;

/// <summary>The gorilla in the older levels. He roars when he lands, and charges as soon as he is allowed to.</summary>
public class NPC : Character
{
    public enum NPCtype
    {
        Gorilla,
    }

    public NPCtype npc;
    public bool canAttack,
        isRoarAnimnEnd;
    public float stopDistance = 0.7f;
    public SceneObject? onGroundParticle;

    protected override void OnFrame()
    {
        if (isCharacterOnground)
            playRoarAnim();
        // Zero speed doubles as the mark of a finished charge. Without that test, the switches
        // below would be scheduled again in each frame after arrival.
        if (!canAttack || npc != NPCtype.Gorilla || !isRoarAnimnEnd || movSpeed == 0)
            return;
        // With stopDistance at 0.7, he still runs at a distance of 0.8 and stops at exactly 0.7.
        var hasArrived = this.DistanceTo(destinationPoint!) <= stopDistance;
        anim.Set("isRun", !hasArrived);
        if (!hasArrived)
        {
            this.WalkAhead(movSpeed);
            return;
        }
        movSpeed = 0;
        this.SwitchInTime(objectsToEnable, objectsEnableTime, true);
        this.SwitchInTime(objectsToDisable, objectsDisableTime, false);
    }

    public override void action(bool state)
    {
        // True makes him cheer, while false sets him charging to the left.
        if (state)
            anim.Set(winAnimStateBool, true);
        else if (npc == NPCtype.Gorilla)
        {
            this.Face(right: false);
            canAttack = true;
        }
    }

    public override void Reaction()
    {
        canAttack = false;
        movSpeed = 0;
        Flags.isLevelCompleted = true;
    }

    public override void PlayWinAnimation() { }

    /// <summary>The gorilla cheers when the children lose.</summary>
    public override void playLooseAnimations() => anim.Set(winAnimStateBool, true);

    public void playRoarAnim() => anim.Set("isActionPlayed", true);

    public void RoarAnimEnd() => isRoarAnimnEnd = true;

    public void EnableHitParticle() => onGroundParticle.Switch(true);

    public void DisableHitParticle() => onGroundParticle.Switch(false);
}
