/// <summary>The kinds of items that the player's hand and the devices distinguish.</summary>
// csharpier-ignore
public enum PickableTypes
{
    None, Tutorial, Burger, Book, PaperBall, DiscoBall, Beehive, WaterBottle, Ketchup, Cube, Triangle, Calculator, GeometryBox, Globe,
    ColorBottle, Dustbin, Banana, Plunger, FartBomb, ChalkPowder, MetalUtensil, Screwdriver, Firecracker, Soap, Glue, Confetti, ChestKey,
    NerfGun, ElectricGun, ShrinkGun, ShrinkGunBullet, FreezeGun, FreezeGunBullet, ElectricGunBullet, Cake, Iron, NerfGunBullet, Chair, Desk,
    Laptop, SlapGlove,
}
