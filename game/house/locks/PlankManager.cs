namespace Gloomhall_5;

/// <summary>Says where the boards over its window belong, and lets the window be used once they are gone.</summary>
public class PlankManager : Component
{
    public WindowLocked?[] Planks = [];

    /// <summary>Gives the boards their position and size. If it is named "3", there is a third pair of boards.</summary>
    [Required]
    public SceneObject LockParent = null!;

    public int ActivePlankCount = 3;
    public bool isInteractAlready;

    public void CheckPlankCount()
    {
        if (--ActivePlankCount == 0 && Get<BoxCollider>() is { } window)
            window.Enabled = true;
    }
}
