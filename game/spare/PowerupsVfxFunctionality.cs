/// <summary>Moves a power-up's effect back to the origin when its clip asks for it.</summary>
[Spare("A power-up of the flag hunt works on the player who uses it, and its effect moves with him")]
public class PowerupsVfxFunctionality : Component
{
    [Required]
    public SceneObject objectToReassignOriginalPosition = null!;

    public void OriginalPosition() => objectToReassignOriginalPosition.Position = default;
}
