namespace Content.Pictures;

/// <summary>
/// The colours of the house. Dame Vorla's colours are deep and quiet;
/// the children's are pure, and never more than a few spots of them are in sight.
/// </summary>
static class Palette
{
    // -- Dame Vorla's things
    public static readonly Color Plum = "6A3B72",
        DarkPlum = "47264F",
        Lilac = "B39ABB",
        Cupboard = "A48DB0",
        Shutter = "7E4F8A",
        Mustard = "D89B2C",
        Gold = "E9BE62",
        Gilt = "C9923A",
        Walnut = "8F5836",
        DarkWalnut = "6E4030",
        Oak = "B9803F",
        Honey = "E0A868",
        Pine = "C99556",
        Cream = "F5EAD2",
        Ivory = "FBF4E4",
        Porcelain = "FBF6EC",
        OldLace = "E9D3A0",
        Brass = "D7A544",
        Copper = "C87A4A",
        Iron = "3B3840",
        Steel = "C9CDD6",
        Soot = "2A2226",
        Bottle = "5C8F8A",
        Moss = "5E6B4E",
        Wine = "7B3B4A",
        Ink = "2F2A34";

    // -- outdoors
    public static readonly Color Facade = "F8E2B6",
        Timber = "6A4258",
        RoofTile = "806A8C",
        Sandstone = "D9C4A0",
        Terracotta = "B5603F",
        Lawn = "8DBB52",
        HedgeBody = "6F9A48",
        Bark = "7A5A48";

    // -- the children's things, and everything that can be picked up
    public static readonly Color Tomato = "E5503C",
        Teal = "2BB5B0",
        SkyBlue = "5DB9EC",
        Sun = "FFCF3A",
        Lime = "8CC63F",
        Orange = "F2762B",
        Pink = "F78FB3";

    // -- the people and the cat. Only Dame Vorla's glasses, hair ring and brooch are red
    public static readonly Color HerSkin = "F6D3B8",
        HerBlush = "F0907C",
        HerHair = "563149",
        HerRed = "DA4A3A",
        JorysSkin = "F9D2B2",
        JorysHair = "DF7A32",
        WelnasSkin = "C08358",
        WelnasHair = "4A2C2C",
        CatsFur = "7F7196",
        CatsStripes = "5F5178";

    public static readonly Color[] Leaves = ["5E8C3C", "6E9C44", "4F7C38", "7CA84C"],
        Books = [Plum, "8A5A3A", "7B3B3B", "4F6B5B", "39506B", Mustard, "5A3A52", "B9A27A", "6B2F3F", "3F5A4A"],
        Toys = [Tomato, Sun, SkyBlue, Lime, Teal];
}
