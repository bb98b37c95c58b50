namespace badStundent;

/// <summary>Holds what a prank leaves on the head of a double in its film.
/// After the film, the classmate himself still wears it.</summary>
public class LeftWith : Component
{
    [Required]
    public Mesh look = null!;
}
