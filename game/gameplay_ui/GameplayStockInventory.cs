/// <summary>The screen on which the player takes bought items into the level.</summary>
public class GameplayStockInventory : Component
{
    /// <summary>Builds its cells.</summary>
    public void Init() { }

    /// <summary>Puts its cells back as they were before a lesson.</summary>
    public void normalizeInventory() { }
}
