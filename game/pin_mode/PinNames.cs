namespace PullTheString;

/// <summary>The tags by which objects in a puzzle recognise each other.</summary>
public static class PinTags
{
    public const string Ground = "Ground",
        Player = "Player",
        Animal = "NPC",
        Water = "water",
        Lava = "lava",
        Stone = "stone",
        Fire = "Fire",
        Coin = "Coin",
        Ported = "prankItems",
        Paint = "Metaball_liquid";
}

public static class PinLayers
{
    /// <summary>The layer of things that an <see cref="ObjectCollector"/> collects.</summary>
    public const int Collected = 8;

    /// <summary>The layer of things that set off a <see cref="GeneralItemsTrigger"/>.</summary>
    public const int GeneralItems = 13;

    public static int Coins => Layers.Number("Coins");
    public static int Ground => Layers.Number(Constant.LAYER.ENVIRONMENT);
}
