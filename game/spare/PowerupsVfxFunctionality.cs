/// <summary>Puts a power-up's effect back at the origin when its clip asks for it.</summary>
[Spare("A power-up of the flag hunt works on who uses it, and its effect goes with him")]
public class PowerupsVfxFunctionality : Component
{
    [Required]
    public SceneObject objectToReassignOriginalPosition = null!;

    public void OriginalPosition() => objectToReassignOriginalPosition.Position = default;
}
