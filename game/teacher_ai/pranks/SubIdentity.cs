/// <summary>
/// Gives RedirectPointsManager its numbers for places, from NONE as 0 to J as 10.
/// </summary>
public enum SubIdentity
{
    NONE,
    A,
    B,
    C,
    D,
    E,
    F,
    G,
    H,
    I,
    J,
}
