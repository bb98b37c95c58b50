/// <summary>Picks one of an actor's clips by number.</summary>
public class ChangeAnimationParameters : Component
{
    public int animatorValue;

    [Required]
    public Animator animatorParameter = null!;

    protected override void OnEnabled() => animatorParameter.Set("Val", animatorValue);
}
