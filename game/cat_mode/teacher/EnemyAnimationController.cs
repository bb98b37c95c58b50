namespace Whiskrun;

/// <summary>Lets a scene event choose how a body moves, and turn it straight again.</summary>
public class EnemyAnimationController : Component
{
    [Required]
    public Animator animator = null!;

    /// <summary>The body, which may stand turned within what carries it.</summary>
    [Required]
    public SceneObject Obj = null!;

    public void ChangeAnimationState(Enemy_States state, float speed)
    {
        animator.Speed = speed;
        animator.Set("Anim", (int)state);
    }

    public void ChangeAnimationController(AnimatorRules rules) => animator.Rules = rules;

    public void restetRotations() => Tween.Rotate(Obj, Vector3.Zero, new() { Time = 1, Local = true });
}
