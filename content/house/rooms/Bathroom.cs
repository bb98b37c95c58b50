/*
 * Furnishes the bathroom from ready-made pieces and sets its walls, floor, light and echo in
 * Decor. Against places a piece by its wall, its position along that wall and, if needed, its
 * height and distance from it; Put takes a free place in the plan. Things that stand on others
 * repeat the height of what carries them, so such numbers must change together.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>A slipper bath, a shower, a mirror that steams, and one rubber duck too many.</summary>
static class Bathroom
{
    public static readonly Decor Decor = new(GoldSprigs, Octagons)
    {
        Dado = Dado.Tiles,
        DadoHeight = 1.25,
        Sun = new(29, 78),
        Exposure = 1.8f,
        Echo = 0.9f,
    };

    public static void Furnish(Site room)
    {
        var tub = room.Put(Sanitary.Tub, 1.5, 17.2, 180);
        // The water is attached to the tub and placed in the tub's own coordinates, so the tub
        // must be put down first. The duck below floats at the same 0.50.
        Site.Leaf(tub, "Surface", Sanitary.TubWater.Mesh, 0, 0.50, 0, pitch: -90);
        room.FillGap(0.15, 16.8, 0.65, 17.9);
        room.Put(Sanitary.Duck, 1.92, 17.2, 60, 0.50);
        room.Put(Rugs.Oval("Mat", 1.1, 0.62, Mustard, Ivory), 1.5, 16.35);

        room.Against(Compass.North, Sanitary.Shower, 5.2);
        room.Against(Compass.North, Shelves.Board("ShampooShelf", 0.62, 0.16, Oak), 4.05, 1.25);
        room.Against(Compass.North, Sanitary.Bottles, 4.05, 1.25, "Shampoo");
        room.Against(Compass.North, Hangings.Framed("Eye chart", Paintings.EyeChart, 0.36, 0.52), 3.05, 1.75);

        room.Against(Compass.West, Sanitary.Basin, 14, name: "Washbasin");
        room.Against(Compass.West, Hangings.Mirror("Mirror", 0.56, 0.92), 14, 1.12, away: 0.035);
        room.Against(Compass.West, Hangings.Valance("Valance", 1.1, 2.42), 15.5);
        room.Against(Compass.South, Sanitary.Toilet, 1.5);
        room.Against(Compass.South, Sanitary.Towels, 3.2, 1.30, "Towel");
        KitchenUnits.WallCupboard(room, Compass.South, 4.2, 1.35, "Cabin");
        room.Against(Compass.South, Cupboards.Drawers("Linen", 0.80, 0.80, 0.36, 3, Ivory), 4.2);
        // The drawers are 0.80 high and 0.36 deep, so this duck sits on top, halfway between wall
        // and front edge.
        room.Against(Compass.South, Sanitary.Duck, 4.05, 0.80, away: 0.18);
        room.Against(Compass.East, Plants.Fern, 14.45, away: 0.28);

        room.Put(Rugs.Oval("Rug", 2.5, 1.9, Lilac, Ivory), 3.6, 15.3);
        room.Put(Laundry.Line(4.8), 3.0, 15.5, 90);
        room.Put(Laundry.TowelStand, 3.05, 17.6, 180);
        room.Put(Laundry.Basket, 2.35, 13.45, 20);
        room.Put(Laundry.Scales, 0.62, 13.38, 20);
        room.Put(Seats.Stool, 0.45, 16.35);
        room.Put(Finery.Screen(BlueFlowers), 5.35, 13.55, 320);
        // This corner is blocked, because a player who jumped over the folding screen into it would never get out.
        room.Block(5.35, 0, 13, 6, Plan.Ceiling, 13.55);
        room.Against(Compass.East, Finery.Gown("Bathrobe", Pink, Ivory), 16.55);
        room.Against(Compass.North, Shelves.Board("DuckShelf", 1.5, 0.18, Oak), 1.5, 1.42);
        // Seven ducks from x 0.9 to 2.1 fit on the board, which reaches from 0.75 to 2.25. The
        // 0.09 is half its depth, and the sixth duck is turned to face the other way.
        for (var i = 0; i < 7; i++)
            room.Put(Sanitary.Duck, 0.9 + i * 0.2, Plan.Bathroom.InnerNorth - 0.09, i == 5 ? 20 : 200, 1.42, "Spare duck");
        room.Against(Compass.North, Hangings.Gilded("Bathing beauty", Paintings.Aunt, 0.44, 0.55), 1.5, 2.1);
        room.Against(Compass.South, Hangings.Framed("Sampler", Paintings.Sampler, 0.56, 0.47), 3.2, 1.9);
        room.Against(Compass.West, Hangings.InOval("Cat", Paintings.Cat, 0.44, 0.44), 17.0, 1.8);
        // Both lamps are 0.55 from the middle of the washbasin at 14, clear of the mirror.
        foreach (var z in (ReadOnlySpan<double>)[13.45, 14.55])
            room.Against(Compass.West, Lamps.Sconce, z, 1.75);
        room.Put(Lamps.Bowl, 3.7, 15.5, y: Plan.Ceiling);
    }
}
