/// <summary>Changes what Pudrick is doing as soon as this is switched on.</summary>
public class ChangePudrickAnimation : Component
{
    [Required]
    public PudrickAnimationController pudrickController = null!;

    public Pudrick_Enemy_States newState;

    protected override void OnEnabled() => SetPudrickAnimationState(newState);

    public void SetPudrickAnimationState(Pudrick_Enemy_States state) => pudrickController.ChangeAnimationState(state, 1);
}
