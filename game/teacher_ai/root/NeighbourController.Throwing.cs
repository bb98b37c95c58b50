/*
 * Plays her throws in two stages: one call stops her and starts the animation, and ThrowItemNow
 * releases the object when her hand opens. The isThrowingEgg flag, set when a chase ends in the
 * front garden, decides between egg and item. The item travels in hitItem from the first stage to
 * the second.
 */
using static InLevel;

/// The teacher throws back what hit her, and throws an egg after a player who got away.
public partial class NeighbourController
{
    const float ThrowSpeed = 20;

    public void ThrowBackItem(ThrowableItemType type, float resumeMovementTime)
    {
        Sprint(false);
        animationController.ChangeAnimationState(Enemy_States.ThrowBackItem, 1, Enemy_Face_States.AngryFace);
        if (Hub.neighbor.Get<Body>() is { } body)
            body.Velocity = Vector3.Zero;
        // Also clears isThrowingEgg, so the coming release throws the item even if an egg was due.
        StandStill();
        wayPointMovement.ResumeAfter(resumeMovementTime);
        alert.lineOfSight.ResetMeMethod(resumeMovementTime);
        Watch(null);
        hitItem = throwItemsList.GetThrowableItem(type);
    }

    /// <summary>Called when her hand lets go of the thing.</summary>
    public void ThrowItemNow()
    {
        if (isThrowingEgg)
            Later(nameof(throwEgg), 0.25f);
        else
            ThrowItem();
        // Cleared at once, since the delayed throwEgg doesn't read it and the next release must
        // default to the item.
        isThrowingEgg = false;
    }

    void ThrowItem()
    {
        animationController.ChangeAnimationState(Enemy_States.Idle, 1, Enemy_Face_States.AngryFace);
        // Must precede the push, which sends the item along her forward direction at ThrowSpeed.
        FaceThePlayer();
        if (hitItem.Exists())
        {
            hitItem.Detach();
            if (hitItem.Get<Body>() is { } thrown)
            {
                thrown.IsFixed = false;
                thrown.Push(Object.Forward * ThrowSpeed, PushKind.Speed);
            }
            hitItem.Destroy(5);
        }
        Later(nameof(SetNeighborFaceLayer), 1);
    }

    public void throwEgg()
    {
        FaceThePlayer();
        Logger.Log("Throw egg");
        eggSplat.Clone();
        Run(animationController.ChangeLayerWeights(AnimationLayerNames.FaceLayer, 1, 1));
        animationController.ChangeAnimationState(Enemy_States.Idle, 1, Enemy_Face_States.AngryFace);
    }

    public void SetNeighborFaceLayer() => EnemyAnimator.SetLayerWeight((int)AnimationLayerNames.FaceLayer, 1);

    void FaceThePlayer()
    {
        if (Hub.player is { } player)
            Object.LookAt(player.Position);
    }
}
