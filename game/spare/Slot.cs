/// <summary>A place for one thing.</summary>
[Spare("It notes down what nobody reads")]
public class Slot : Component
{
    public bool isOccupied;

    public void SetIsOccupied(bool occupied) => isOccupied = occupied;

    public bool GetIsOccupied() => isOccupied;

    /// <summary>This place, if it is free.</summary>
    public Slot? GetVacantSlot() => isOccupied ? null : this;
}
