namespace badStundent;

/// <summary>Lets a scene's events choose how a figure moves.</summary>
[Spare("She sets her own state, by one set of rules")]
public class EnemyAnimationController : Component
{
    [Required]
    public Animator animator = null!;

    /// <summary>The body, which can face a different direction from its parent.</summary>
    public SceneObject? Obj;

    public void ChangeAnimationState(int newState, float animationSpeed)
    {
        animator.Speed = animationSpeed;
        animator.Set("Anim", newState);
    }

    public void ChangeAnimationController(AnimatorRules controller) => animator.Rules = controller;

    public void restetRotations() => Tween.Rotate(Obj!, Vector3.Zero, new() { Time = 1, Local = true });
}
