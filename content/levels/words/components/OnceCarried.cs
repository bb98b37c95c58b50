namespace Content.Levels;

/// <summary>An item from his pockets does as well as the level's own tool: as soon as he carries one, the tool counts as found.</summary>
public class OnceCarried : Component
{
    public ItemName item;

    [Required]
    public SceneObject mark = null!;

    protected override void OnFrame()
    {
        if (GameManager.Instance!.inventoryManager.HasTaken(item))
            mark.Active = true;
    }
}
