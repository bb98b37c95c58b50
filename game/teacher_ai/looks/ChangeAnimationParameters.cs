/// <summary>When shown, picks one of an object's clips by number, such as a faster one for the belt of the teacher's treadmill.</summary>
public class ChangeAnimationParameters : Component
{
    public int animatorValue;

    [Required]
    public Animator animatorParameter = null!;

    protected override void OnEnabled() => animatorParameter.Set("Val", animatorValue);
}
