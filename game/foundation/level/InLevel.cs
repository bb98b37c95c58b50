/// <summary>What every part of a running level reaches for. The same house serves the career, the flag hunt and the match.</summary>
/// <remarks>What also works in menus, or waits for a level to load, asks <see cref="GameManager.Instance"/> whether there is one.</remarks>
public static class InLevel
{
    public static GameManager Hub => GameManager.Instance!;

    /// <summary>The child of the career and the flag hunt. A match brings its own people, so what also runs there asks the hub.</summary>
    public static PlayerController Player => Hub.playerController!;
}
