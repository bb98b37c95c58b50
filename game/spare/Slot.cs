/// <summary>Remembers whether there is already something in a place that has room for one thing.</summary>
[Spare("Nothing reads what it stores")]
public class Slot : Component
{
    public bool isOccupied;

    public void SetIsOccupied(bool occupied) => isOccupied = occupied;

    public bool GetIsOccupied() => isOccupied;

    public Slot? GetVacantSlot() => isOccupied ? null : this;
}
