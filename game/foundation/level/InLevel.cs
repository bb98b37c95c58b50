/// <summary>Shortcuts to things that every part of a running level needs.
/// The career, the flag hunt and matches all take place in the same house.</summary>
public static class InLevel
{
    public static GameManager Hub => GameManager.Instance!;

    /// <summary>The player in the career and the flag hunt. Matches have
    /// other players, so code that also runs there uses <see cref="Hub"/> instead.</summary>
    public static PlayerController Player => Hub.playerController!;
}
