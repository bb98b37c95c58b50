/// <summary>Shortcuts to what every part of a running level needs.
/// The same house serves the career, the flag hunt and the match.</summary>
/// <remarks>Code that also runs in menus, or before a level has loaded, checks <see cref="GameManager.Instance"/> for null.</remarks>
public static class InLevel
{
    public static GameManager Hub => GameManager.Instance!;

    /// <summary>The player in the career and the flag hunt.
    /// Matches have other players, so code that also runs in matches asks the hub instead.</summary>
    public static PlayerController Player => Hub.playerController!;
}
