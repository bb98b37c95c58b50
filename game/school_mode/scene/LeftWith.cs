namespace badStundent;

/// <summary>On a double in a device's film: what the prank leaves on his head. The classmate himself still wears it after the film.</summary>
public class LeftWith : Component
{
    [Required]
    public Mesh look = null!;
}
