/*
 * Tells carried items apart: PickableItem counts Plate, Mug, Glass, Pot and Vase as breakable, and
 * hints Tutorial from the start.
 */
namespace Whiskrun;

// csharpier-ignore
public enum ItemsEnums
{
    None,
    Plate,
    Mug,
    Glass,
    Gift,
    Pot,
    Vase,
    Book,
    Ball,
    UVLight,
    GarageDoorKey,
    Blower,
    NailPuller,
    SleepingPills,
    LaxativePills,
    Crowbar,
    Nails,
    Plank,
    CarFobBattery,
    Screwdriver,
    Charger,
    Hammer,
    Boxes,
    Lamp,
    Tutorial,
    Arcade,
}
