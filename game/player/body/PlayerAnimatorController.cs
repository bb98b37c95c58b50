/// <summary>Tells the animator of the player's body what he is doing,
/// and converts each value to the type that its parameter needs.</summary>
public class PlayerAnimatorController
{
    public List<AnimatorParameterType> animationsType = [];
    public SceneObject? energyDrinkCan,
        items;

    static readonly string[] names = Enum.GetNames<AnimationType>();

    Animator? animator;

    public void Init(Animator? animator) => this.animator = animator;

    public void PlayAnimationType(AnimationType type, bool on) => PlayAnimationType(type, on ? 1f : 0f);

    public void PlayAnimationType(AnimationType type, float value)
    {
        if (!animator.Exists())
            return;
        var name = names[(int)type];
        switch (KindOf(type))
        {
            case ParameterType.FLOAT:
                animator.Set(name, value);
                break;
            case ParameterType.BOOL:
                animator.Set(name, value == 1);
                break;
            case ParameterType.TRIGGER:
                animator.Trigger(name);
                break;
            default:
                animator.Set(name, MathF.Truncate(MathF.Abs(value)));
                break;
        }
    }

    ParameterType KindOf(AnimationType type)
    {
        foreach (var entry in animationsType)
            if (entry.animationType == type)
                return entry.parameterType;
        return ParameterType.INT;
    }

    public void ResetSpeed()
    {
        if (animator.Exists())
            animator.Set(nameof(AnimationType.FORWARD), 0);
    }

    /// <summary>0 shows the can in his hand; any other value shows the items that he carries.</summary>
    public void SwitchBetweenDrinkAndItems(int which)
    {
        energyDrinkCan.Switch(which == 0);
        items.Switch(which != 0);
    }
}
