/*
 * Lists the item identities that PickableItem carries as itemName; there, Plate, Mug, Glass, Pot
 * and Vase make an item breakable, while the reactions to a hit go by the object's tag.
 */
namespace badStundent;

/// <summary>What an item is, as tasks tell things apart.</summary>
// csharpier-ignore
public enum ItemsEnums
{
    None, Plate, Mug, Glass, Gift, Pot, Vase, Book, Ball, UVLight, GarageDoorKey, Blower, NailPuller, SleepingPills, LaxativePills, Crowbar,
    Nails, Plank, CarFobBattery, Screwdriver, Charger, Hammer, Boxes, Lamp, Tutorial, DiscoBall, Beehive, WaterBottle, Ketchup, ColorBottle,
    GeometryBox, Banana, Calculator, Plunger, FartBomb, ChalkPowder, MetalUtensil, Firecracker, Soap, Glue, Confetti, ChestKey, NerfGun,
    ElectricGun, ShrinkGun, FreezeGun, Cake, Iron, Chair, Desk, Dustbin, Laptop, SlapGlove,
}
