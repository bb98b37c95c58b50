/// <summary>The screen on which the player takes bought items into the level.</summary>
public class GameplayStockInventory : Component
{
    /// <summary>Builds its cells.</summary>
    public void Init() { }
}
