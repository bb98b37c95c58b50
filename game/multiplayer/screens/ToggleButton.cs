/// <summary>A possible place for a trap on the neighbour's plan, chosen or not.</summary>
public class ToggleButton : Component
{
    public int id;
    public bool state;

    [Required]
    public SceneObject enableState = null!,
        disableState = null!;

    [Required]
    public TrapSelect mTrapSelect = null!;

    public void onTap()
    {
        if (!state && mTrapSelect.counter >= mTrapSelect.maxTrap)
            return;
        mTrapSelect.HideHand = true;
        state = !state;
        enableState.Active = state;
        disableState.Active = !state;
        mTrapSelect.onTrapSelected(id, state);
    }
}
