/// <summary>Picks one of an actor's clips by number.</summary>
public class ChangeAnimationParameters : Component
{
    public int animatorValue;
    public Animator? animatorParameter;

    protected override void OnEnabled() => animatorParameter?.Set("Val", animatorValue);
}
