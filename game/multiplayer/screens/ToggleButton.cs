/// <summary>A button on the neighbour's plan of the house. It selects a place for a trap, or clears it again.</summary>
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
