namespace Gloomhall_5;

/// <summary>Knows how the boards are placed over its window.</summary>
public class PlankManager : Component
{
    public WindowLocked?[] Planks = [];

    /// <summary>The position and size of the boards. If this object is named "3", there is a third pair of boards.</summary>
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
