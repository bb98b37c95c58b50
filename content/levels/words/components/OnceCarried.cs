namespace Content.Levels;

/// <summary>Switches `mark` on as soon as he carries this item, wherever he got it.</summary>
public class OnceCarried : Component
{
    public ItemName item;

    [Required]
    public SceneObject mark = null!;

    /// <summary>True if the mark disappears when he puts the item down. An arrow that shows where it belongs would lead him away from it.</summary>
    public bool goesWithIt;

    protected override void OnFrame()
    {
        var carries = GameManager.Instance!.inventoryManager.HasTaken(item);
        if (carries || goesWithIt)
            mark.Active = carries;
    }
}
