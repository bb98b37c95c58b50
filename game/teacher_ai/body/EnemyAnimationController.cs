/// <summary>The only way to move the teacher's body, face and hands. The last call wins.</summary>
public class EnemyAnimationController : Component
{
    /// <summary>Names of the short reactions in her animator.</summary>
    public static class Triggers
    {
        public static string Angry = "Angry",
            Pain = "Pain",
            Fear = "Fear",
            Shock = "Shock";
    }

    [Required]
    public Animator animator = null!;

    [Required]
    public WayPointMovement Neighbor = null!;

    /// <summary>Her body, which can turn independently of her root object.</summary>
    [Required]
    public SceneObject Obj = null!;

    protected override void OnEnabled()
    {
        Neighbor.OnWayPointReached += OnStop;
    }

    protected override void OnDisabled()
    {
        Neighbor.OnWayPointReached -= OnStop;
    }

    /// <param name="speed">Speed of everything her body does until the next call; at 0 she freezes.</param>
    public void ChangeAnimationState(
        Enemy_States state,
        float speed = 1,
        Enemy_Face_States face = Enemy_Face_States.IdleFace,
        Enemy_Hold_Item_WithTwoHands twoHands = Enemy_Hold_Item_WithTwoHands.OneItem
    )
    {
        animator.Speed = speed;
        animator.Set("State", (int)state);
        ChangeFaceAnimation(face);
        ChangeHoldItemsTwoHandsStatus(twoHands);
    }

    public void ChangeFaceAnimation(Enemy_Face_States face) => animator.Set("FaceState", (int)face);

    public void ChangeHoldItemsTwoHandsStatus(Enemy_Hold_Item_WithTwoHands state) => animator.Set("HoldItemTwoHandsState", (int)state);

    /// <summary>Sets a layer's weight after a while. The caller runs it, so it stops when the caller's other routines do.</summary>
    public IEnumerator<Wait> ChangeLayerWeights(AnimationLayerNames layer, float weight, float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        animator.SetLayerWeight((int)layer, weight);
    }

    public void OnMoveStart(Enemy_States state)
    {
        ChangeAnimationState(state);
        resetRotations();
    }

    /// <summary>Turns her body back to face the way she is going.</summary>
    public void resetRotations() => TurnBodyBack(1);

    public void OnAlert()
    {
        ChangeAnimationState(Enemy_States.Run);
        TurnBodyBack(0.3f);
    }

    public void ChangeHairColor() => TurnBodyBack(0.3f);

    public void VandalizeEnemyRun()
    {
        Neighbor.navAgent.Speed = 2.5f;
        Neighbor.SecondaryCamera.LocalAngles = new(0, 270, 0);
    }

    void TurnBodyBack(float seconds) => Tween.Rotate(Obj, Vector3.Zero, new() { Time = seconds, Local = true });

    /// <summary>Called when she arrives at the place of a task.</summary>
    void OnStop()
    {
        if (CentralVariables.GAME_TYPE == CentralVariables.gType.single)
            ChangeAnimationState(Neighbor.nextTask?.animationOnReachNavigationPoint ?? Enemy_States.Idle);
        else if (CentralVariables.GAME_TYPE == CentralVariables.gType.multi)
            ChangeAnimationState(Enemy_States.Idle);
    }

    // Her clips call these, so they must exist, but they do nothing.
    public void ItemThrowLeftEvent() { }

    public void ItemThrowRightEvent() { }

    public void OnPinPinch() { }

    public void OnAnimalTrap() { }

    public void MouseTrapAnimation() { }

    public void FearShout() { }

    public void OnReached() { }

    public void Redirect() { }
}
