namespace Gloomhall_5;

/// <summary>Knows how the boards lie over its window.</summary>
public class PlankManager : Component
{
    public WindowLocked?[] Planks = [];

    /// <summary>Place and size of the boards; named "3" it asks for a third pair.</summary>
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
