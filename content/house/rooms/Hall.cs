using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Where visitors are inspected by the family portraits, beside a gong and a clock that is always right.</summary>
static class Hall
{
    public static readonly Decor Decor = new(GoldSprigs, Parquet)
    {
        Sun = new(21, 155),
        SunStrength = 0.8f,
        Exposure = 1.9f,
        Bare = [(Compass.East, Plan.Stairs.South - 0.05, Plan.Stairs.North + 0.2)],
    };

    public static void Furnish(Site hall)
    {
        Staircase.Build(hall);
        hall.Put(Rugs.Long("Runner", 1.06, 14.2), 7.36, 17.1);

        // The west wall, from the back door to the front.
        hall.Against(Compass.West, Plants.Fern, 9.55, away: 0.24);
        var gong = hall.Against(Compass.West, Clocks.GongStand, 13.1);
        Site.Leaf(gong, "Hook", Clocks.GongDisc.Mesh, 0, 0.70, 0.17);
        hall.Against(Compass.West, Hangings.Gilded("Portrait", Paintings.Vorla, 0.72, 0.90), 15, 1.78);
        var clock = hall.Against(Compass.West, Clocks.Tall, 17.2);
        Site.Leaf(clock, "Pivot", Clocks.Pendulum.Mesh, 0, 1.54, 0.10);
        Site.Leaf(clock, "Hours", Clocks.HourHand.Mesh, 0, 1.81, 0.295);
        Site.Leaf(clock, "Minutes", Clocks.MinuteHand.Mesh, 0, 1.81, 0.300);
        Site.Loose(hall.Against(Compass.West, Hangings.Gilded("General", Paintings.General, 0.44, 0.55), 18.55, 1.72));
        hall.Against(Compass.West, Tables.Console("PhoneTable"), 23.4);
        Site.Loose(hall.Against(Compass.West, Ornaments.Phone, 23.3, 0.78, away: 0.18));
        hall.Against(Compass.West, Hangings.Framed("Rules", Paintings.Rules, 0.40, 0.57), 23.4, 1.62);
        hall.Against(Compass.West, Seats.Chair("Chair", Plum), 24.5, away: 0.26);
        // The stand is turned and placed so that a player in the front doorway sees its yellow coat, in which he finds a pin.
        hall.Put(Clothes.CoatStand, 6.6, 22, 160);
        hall.FillGap(6.1, 22.3, 6.5, 22.8);

        // The east wall.
        hall.Against(Compass.East, Hangings.Framed("Sampler", Paintings.Sampler, 0.50, 0.42), 11.95, 1.62);
        Site.Loose(hall.Against(Compass.East, Hangings.Gilded("HousePicture", Paintings.School, 0.82, 0.59), 19.05, 1.70));
        hall.Against(Compass.East, Tables.Console("Console", 0.86, 0.32), 23.1);
        // The mirror leans forward, so that it shows the floor instead of the lamps.
        hall.Against(Compass.East, Hangings.Mirror("Mirror", 0.48, 1.05), 23.1, 1.18).LocalRotation *= Turn.Of(7, 0);
        hall.Against(Compass.East, Ornaments.Flowers("Flowers", Plum, Gold, Lilac, Ivory), 23.35, 0.78, away: 0.16);
        hall.Against(Compass.East, Clothes.Umbrellas, 22.36, away: 0.15);
        hall.Put(Clothes.Boots, 9.45, 24.3, 250);
        hall.Put(Clothes.Satchel("Satchel", Tomato), 9.62, 24.75, 235);

        // Portraits of her ancestors, one above the other all the way up the stairs.
        Ancestor(Paintings.Aunt, 12.85);
        Ancestor(Paintings.Uncle, 13.55);
        Ancestor(Paintings.LittleVorla, 14.25);

        DoorSigns.Hang(hall, Compass.West, Plan.Study, door: 11);
        DoorSigns.Hang(hall, Compass.West, Plan.Living, door: 20, north: false);
        DoorSigns.Hang(hall, Compass.East, Plan.Grading, door: 10.8, north: false);
        DoorSigns.Hang(hall, Compass.East, Plan.Kitchen, door: 21, north: false);

        foreach (var z in (ReadOnlySpan<double>)[22.4, 17.0, 11.4])
            hall.Put(Lamps.Lantern, 7.36, z, y: Plan.Ceiling);

        void Ancestor(Vector4 part, double z) =>
            hall.Against(Compass.East, Hangings.Gilded("Ancestor", part, 0.40, 0.50), z, (z - Plan.Stairs.South) * 0.6 + 1.58);
    }
}
