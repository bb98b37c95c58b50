/// <summary>Puts a power-up's effect back at the origin when its clip asks for it.</summary>
public class PowerupsVfxFunctionality : Component
{
    [Required]
    public SceneObject objectToReassignOriginalPosition = null!;

    public void OriginalPosition() => objectToReassignOriginalPosition.Position = default;
}
