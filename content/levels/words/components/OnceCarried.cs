namespace Content.Levels;

/// <summary>Switches `mark` on as soon as he carries this item, wherever he got it.</summary>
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
