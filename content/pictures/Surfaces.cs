/*
 * Builds the game's materials once, as static fields that the rest of the content reads by name.
 * C# runs static field initialisers from top to bottom, and two fields depend on that: RawWood
 * takes its picture from Wood and Drape from Fabric, so each must stay below the one it borrows
 * from. The pairs share a picture and differ in the other values. Patterned surfaces hand a
 * painting function to Drawn, either a plain method such as Floors.Wood or one built from colours,
 * as Floors.Bricks does. Wallpapers, except Plaster, go through Paper, which gives them a common
 * finish.
 */
namespace Content.Pictures;

/// <summary>
/// The materials for everything in the game. Most are nearly white and take their colour from the mesh,
/// so a few of them are enough for the whole house.
/// </summary>
static class Surfaces
{
    // -- wood
    public static readonly Material Wood =
            new("Wood")
            {
                Picture = Drawn.Pattern("wood", 512, 512, Floors.Wood),
                Tile = 0.8f,
                HasGrain = true,
                Roughness = 0.28f,
                Shine = 0.16f,
            },
        RawWood =
            new("Raw wood")
            {
                Picture = Wood.Picture,
                Tile = 0.8f,
                HasGrain = true,
                Roughness = 0.7f,
                Shine = 0.04f,
            },
        Parquet =
            new("Parquet")
            {
                Picture = Drawn.Pattern("parquet", 1024, 1024, Floors.Parquet),
                Tile = 1.28f,
                Roughness = 0.16f,
                Shine = 0.30f,
            },
        Planks =
            new("Planks")
            {
                Picture = Drawn.Pattern("planks", 512, 512, Floors.Planks),
                Tile = 1.2f,
                Roughness = 0.5f,
                Shine = 0.08f,
            };

    // -- plain materials without a picture, which differ only in how they shine
    public static readonly Material Matt = new("Matt") { Roughness = 0.95f, Shine = 0.02f },
        Satin = new("Satin") { Roughness = 0.4f, Shine = 0.10f },
        Gloss = new("Gloss") { Roughness = 0.13f, Shine = 0.30f },
        /// Cream and icing. Some light shines through them.
        Icing =
            new("Icing")
            {
                Roughness = 0.38f,
                Shine = 0.09f,
                Glow = 0.22f,
            },
        Metal =
            new("Metal")
            {
                Roughness = 0.22f,
                Shine = 0.5f,
                Metal = true,
            },
        Mirror =
            new("Mirror")
            {
                Roughness = 0.02f,
                Shine = 0.95f,
                Metal = true,
            },
        Glow = new("Glow") { Kind = SurfaceKind.Flat, Glow = 1 },
        Glass =
            new("Glass")
            {
                Kind = SurfaceKind.Clear,
                Roughness = 0.03f,
                Shine = 0.5f,
            },
        Water =
            new("Water")
            {
                Kind = SurfaceKind.Clear,
                Roughness = 0.05f,
                Shine = 0.45f,
            },
        Leaf =
            new("Leaf")
            {
                Roughness = 0.5f,
                Shine = 0.06f,
                TwoSided = true,
            };

    // -- cloth
    public static readonly Material Fabric =
            new("Fabric")
            {
                Picture = Drawn.Pattern("weave", 128, 128, Fabrics.Weave),
                Tile = 0.10f,
                Roughness = 0.8f,
                Shine = 0.12f,
            },
        Drape =
            new("Drape")
            {
                Picture = Fabric.Picture,
                Tile = 0.10f,
                Roughness = 0.85f,
                Shine = 0.10f,
                TwoSided = true,
            },
        Carpet =
            new("Carpet")
            {
                Picture = Drawn.Pattern("pile", 256, 256, Fabrics.Pile),
                Tile = 0.5f,
                Roughness = 1,
                Shine = 0.02f,
            },
        Gingham =
            new("Gingham")
            {
                Picture = Drawn.Pattern("gingham", 256, 256, Fabrics.Gingham),
                Tile = 0.24f,
                Roughness = 0.9f,
                Shine = 0.03f,
                TwoSided = true,
            },
        Quilt =
            new("Quilt")
            {
                Picture = Drawn.Pattern("quilt", 512, 512, Fabrics.Quilt("6B4275", "A987B0", "DDAE4E", "F0E3C6")),
                Tile = 0.5f,
                Roughness = 0.9f,
                Shine = 0.04f,
            },
        ChildQuilt =
            new("Child's quilt")
            {
                Picture = Drawn.Pattern("child quilt", 512, 512, Fabrics.Quilt("5DA9C8", "F0D9A0", "F7EBD0", "D9705E")),
                Tile = 0.6f,
                Roughness = 0.9f,
                Shine = 0.04f,
            },
        Runner =
            new("Runner")
            {
                Picture = Drawn.Pattern("runner", 512, 512, Fabrics.Runner),
                Roughness = 1,
                Shine = 0.02f,
            },
        Rug =
            new("Rug")
            {
                Picture = Drawn.Single("rug", 1024, 768, Fabrics.Rug),
                Roughness = 1,
                Shine = 0.02f,
            },
        Doily =
            new("Doily")
            {
                Picture = Drawn.Single("doily", 512, 512, Fabrics.Doily, samples: 3),
                Kind = SurfaceKind.CutOut,
                Roughness = 0.9f,
                TwoSided = true,
            },
        Lace =
            new("Lace")
            {
                Picture = Drawn.Pattern("lace", 512, 512, Fabrics.Lace),
                Kind = SurfaceKind.Clear,
                Tile = 0.4f,
                Roughness = 0.9f,
                TwoSided = true,
            };

    // -- walls
    public static readonly Material LilacThistles = Paper(
            "lilac thistles",
            512,
            768,
            Wallpapers.Thistles(Palette.Lilac, "9A7CA6", "D6B36A"),
            0.52f
        ),
        RoseThistles = Paper("rose thistles", 512, 768, Wallpapers.Thistles("C9A3B0", "AF8098", "E0C080"), 0.52f),
        GoldSprigs = Paper("gold sprigs", 512, 512, Wallpapers.Sprigs("E0C88C", "CDAB5E", "8A5E8C", "EBD9A6"), 0.36f),
        LilacSprigs = Paper("lilac sprigs", 512, 512, Wallpapers.Sprigs("D3C0D6", "BFA6C6", Palette.Gilt, "E9DDEA"), 0.36f),
        CreamFlowers = Paper("cream flowers", 512, 512, Wallpapers.Flowers("F3E7CC", "D9A441", "B48DBB"), 0.5f),
        BlueFlowers = Paper("blue flowers", 512, 512, Wallpapers.Flowers("D5DEDC", "6E93A8", "C98A9A"), 0.5f),
        GreenCrests = Paper("green crests", 512, 512, Wallpapers.Crests("7E8C70", "66765C", "D6B36A"), 0.5f),
        OchreCrests = Paper("ochre crests", 512, 512, Wallpapers.Crests("D9B878", "C49C58", "F3DFA8"), 0.5f),
        Sums = Paper("sums", 1024, 1024, Wallpapers.Sums, 1.6f),
        SweetStripes = Paper("sweet stripes", 512, 512, Wallpapers.Sweets, 0.8f),
        Plaster =
            new("Plaster")
            {
                Picture = Drawn.Pattern("plaster", 512, 512, Floors.Rough(0.10, 5), samples: 1),
                Tile = 2,
                Roughness = 0.95f,
                Shine = 0.02f,
            };

    // -- stone and fired clay
    public static readonly Material WallTiles =
            new("Wall tiles")
            {
                Picture = Drawn.Pattern("wall tiles", 256, 256, Floors.WallTiles),
                Tile = 0.30f,
                Roughness = 0.12f,
                Shine = 0.22f,
            },
        Checker =
            new("Checker")
            {
                Picture = Drawn.Pattern("checker", 512, 512, Floors.Checker("6E4A72", "F1E4C8")),
                Tile = 0.9f,
                Roughness = 0.10f,
                Shine = 0.34f,
            },
        LabTiles =
            new("Lab tiles")
            {
                Picture = Drawn.Pattern("lab tiles", 512, 512, Floors.Checker("7FA39C", "DCE6DC")),
                Tile = 0.8f,
                Roughness = 0.15f,
                Shine = 0.28f,
            },
        Octagons =
            new("Octagons")
            {
                Picture = Drawn.Pattern("octagons", 512, 512, Floors.Octagons),
                Tile = 0.6f,
                Roughness = 0.08f,
                Shine = 0.34f,
            },
        Brick =
            new("Brick")
            {
                Picture = Drawn.Pattern("brick", 512, 512, Floors.Bricks("B5694A", "D08A5E", "D9C6A6")),
                Tile = 0.72f,
                Roughness = 0.9f,
                Shine = 0.03f,
            },
        PaleBrick =
            new("Pale brick")
            {
                Picture = Drawn.Pattern("pale brick", 512, 512, Floors.Bricks("C9BBA6", "DACFBC", "A89C8C")),
                Tile = 0.72f,
                Roughness = 0.95f,
                Shine = 0.02f,
            },
        WhiteBrick =
            new("White brick")
            {
                Picture = Drawn.Pattern("white brick", 512, 512, Floors.Bricks("E4EEF2", "F4FAFC", "BFD2D8")),
                Tile = 0.72f,
                Roughness = 0.8f,
                Shine = 0.05f,
            },
        Flags =
            new("Flags")
            {
                Picture = Drawn.Pattern("flags", 512, 512, Floors.Flags("D8C7A8", "B9A48C", "77804F")),
                Tile = 1.5f,
                Roughness = 0.7f,
                Shine = 0.06f,
            },
        CellarFlags =
            new("Cellar flags")
            {
                Picture = Drawn.Pattern("cellar flags", 512, 512, Floors.Flags("A79C98", "8A7F80", "564E52")),
                Tile = 1.5f,
                Roughness = 0.6f,
                Shine = 0.08f,
            },
        RoofTiles =
            new("Roof tiles")
            {
                Picture = Drawn.Pattern("roof tiles", 512, 512, Grounds.RoofTiles),
                Tile = 1.8f,
                Roughness = 0.45f,
                Shine = 0.10f,
            };

    // -- outdoors
    public static readonly Material Grass =
            new("Grass")
            {
                Picture = Drawn.Pattern("grass", 1024, 1024, Grounds.Grass, samples: 1),
                Tile = 1.6f,
                Roughness = 1,
                Shine = 0.02f,
            },
        Soil =
            new("Soil")
            {
                Picture = Drawn.Pattern("soil", 256, 256, Grounds.Soil),
                Tile = 0.6f,
                Roughness = 1,
                Shine = 0.01f,
            },
        Gravel =
            new("Gravel")
            {
                Picture = Drawn.Pattern("gravel", 512, 512, Grounds.Gravel),
                Tile = 1.2f,
                Roughness = 1,
                Shine = 0.02f,
            },
        Cobbles =
            new("Cobbles")
            {
                Picture = Drawn.Pattern("cobbles", 512, 512, Grounds.Cobbles),
                Tile = 1.4f,
                Roughness = 1,
                Shine = 0.02f,
                Glow = 0.1f,
            },
        Foliage =
            new("Foliage")
            {
                Picture = Drawn.Pattern("foliage", 256, 256, Grounds.Foliage),
                Tile = 0.5f,
                Roughness = 0.8f,
                Shine = 0.05f,
            };

    /// <summary>
    /// Gives a printed wallpaper the same dull finish as its neighbours, so a change to the
    /// roughness or shine here alters every paper at once. The name serves both the material and
    /// its picture. The painting function gets u and v from 0 to 1 whatever the pixel size, so
    /// width and height have to match the proportions it assumes: Thistles counts 1.5 units down
    /// for 1 across and is therefore drawn at 512 by 768, while the other papers are square. Being
    /// a method, it can be called from the field initialisers above regardless of their order.
    /// </summary>
    static Material Paper(string name, int width, int height, Drawn.Function paint, float tile) =>
        new(name)
        {
            Picture = Drawn.Pattern(name, width, height, paint),
            Tile = tile,
            Roughness = 0.9f,
            Shine = 0.02f,
        };
}
