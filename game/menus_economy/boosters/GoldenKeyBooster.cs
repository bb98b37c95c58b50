using Gloomhall_5;
using static InLevel;

/// <summary>The golden key flies into his pocket, wherever it lies.</summary>
public class GoldenKeyBooster : Booster
{
    protected override void Begin()
    {
        Say("The golden key is yours!");
        if (Hub.inventoryManager.IsItemInInventory(ItemName.GOLDENKEY))
            return;
        // Most levels hide none; then one appears before his eyes.
        var goldenKey =
            World.FindAll<ItemCollection>().Find(item => item.itemName == ItemName.GOLDENKEY)
            ?? Resources
                .Get<SceneObject>($"ItemsToSpawn/{ItemName.GOLDENKEY}")!
                .Clone(position: Hub.playerCam!.Position + Hub.playerCam.Forward)
                .Get<ItemCollection>()!;
        goldenKey.OnInteraction();
    }
}
