namespace badStundent;

/// <summary>In the film of a prank, doubles stand in for the classmates. This holds what the prank leaves
/// on a double's head, so that the classmate himself still wears it after the film.</summary>
public class LeftWith : Component
{
    [Required]
    public Mesh look = null!;
}
