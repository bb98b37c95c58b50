using Gloomhall_5;
using static InLevel;

/// <summary>Makes the golden key fly into the player's pocket, wherever the key is.</summary>
public class GoldenKeyBooster : Booster
{
    protected override void Begin()
    {
        Say("The golden key is yours!");
        if (Hub.inventoryManager.IsItemInInventory(ItemName.GOLDENKEY))
            return;
        // Most levels have no golden key. In those levels, one appears in front of the player.
        var goldenKey =
            World.FindAll<ItemCollection>().Find(item => item.itemName == ItemName.GOLDENKEY)
            ?? Resources
                .Get<SceneObject>($"ItemsToSpawn/{ItemName.GOLDENKEY}")!
                .Clone(position: Hub.playerCam!.Position + Hub.playerCam.Forward)
                .Get<ItemCollection>()!;
        goldenKey.OnInteraction();
    }
}
