namespace PullTheString;

/// <summary>A piece of lava that has just turned to stone. No two are alike, and each of them hisses.</summary>
sealed class Pebble : Component
{
    protected override void OnWake()
    {
        var drop = Get<Drop>()!;
        drop.Radius = Chance.Between(0.102f, 0.122f);
        drop.Color = Color.White.Towards("B4A4C0", Chance.Value);
        Object.LocalAngles = new(0, 0, Chance.Between(-40f, 40f));
        InParents<Gurgle>()!.Hiss();
    }
}
