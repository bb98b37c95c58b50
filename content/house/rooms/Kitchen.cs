/*
 * Fits out the kitchen, working around the walls first, then the table in the middle and the
 * ceiling. Most things are placed once and forgotten, but the tap and the fan are built as a
 * parent with separate leaves, so that their parts are objects of their own. The parent must exist
 * before a leaf can be hung on it. Heights of worktops come from KitchenUnits.Top, while those of
 * the stove, shelves and table are written out and must be kept in step by hand.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>A kitchen in which everything has its hook, its jar and its hour.</summary>
static class Kitchen
{
    public static readonly Decor Decor = new(CreamFlowers, Checker)
    {
        Dado = Dado.Tiles,
        DadoHeight = 1.04,
        Sun = new(30, 205),
        Exposure = 1.75f,
        Echo = 0.75f,
    };

    public static void Furnish(Site room)
    {
        room.Against(Compass.East, Tables.Step, 23.5);

        // The counter is below the window that faces the street.
        room.Against(Compass.North, KitchenUnits.Counter("Counter", 4.9, sink: 0.3), 13.3);
        // The tap belongs over the sink: 13.0 is the counter's middle, 13.3, less its sink offset
        // of 0.3. Change one and the other must follow.
        var tap = room.Against(Compass.North, KitchenUnits.Tap, 13.0, KitchenUnits.Top, "Tap", away: 0.05);
        tap.Tag = "TapWater";
        Site.Leaf(tap, "Handles", KitchenUnits.TapHandles.Mesh, 0, 0, 0.005);
        // The water starts switched off. It is the parent of the returned object that is made
        // inactive, so whatever turns the water on must activate that parent and not the leaf.
        Site.Leaf(tap, "Water", KitchenUnits.Water.Mesh, 0, 0, 0.17).Parent!.Active = false;
        room.Against(Compass.North, Kitchenware.Bread, 14.6, KitchenUnits.Top, away: 0.34);
        room.Against(Compass.North, Kitchenware.Jars("Jars", 4), 11.45, KitchenUnits.Top, away: 0.2);
        room.Against(Compass.North, Kitchenware.Scale, 12.1, KitchenUnits.Top, away: 0.26);
        room.Against(Compass.North, Hangings.Valance("Valance", 2.2, 2.42), 13);
        room.Against(Compass.East, Hangings.Valance("East valance", 1.1, 2.42), 23.5);
        room.Against(Compass.North, Shelves.Board("PreserveShelf", 1.0, 0.18, Oak), 10.95, 1.62);
        // 0.09 is half the shelf's depth of 0.18, which puts the jars in the middle of the board.
        room.Against(Compass.North, Kitchenware.Jam, 10.95, 1.62, away: 0.09);
        room.Against(Compass.North, Shelves.Board("TeaShelf", 1.0, 0.18, Oak), 15.05, 1.62);
        room.Against(Compass.North, Kitchenware.Jars("Tea", 4), 15.05, 1.62, away: 0.09);

        room.Against(Compass.East, KitchenUnits.Stove, 22.27, name: "Stove");
        // Mark takes x, y, z and then the turn, unlike Put, where y comes after the turn. The knob
        // is 0.68 in from the east wall, level with the stove's middle at 22.27, and faces west
        // into the room.
        room.Mark("OvenKnob", Plan.Kitchen.InnerEast - 0.68, 0.79, 22.27, 270);
        // Pot and kettle stand 0.21 to either side of the stove's middle, the pot towards the
        // front and the kettle nearer the wall.
        room.Against(Compass.East, Kitchenware.Pot, 22.06, 0.94, away: 0.46);
        room.Against(Compass.East, Kitchenware.Kettle, 22.48, 0.94, away: 0.20);
        room.Against(Compass.East, Kitchenware.Pans, 22.27, 1.92);
        room.Against(Compass.East, Hangings.Framed("Calendar", Paintings.Calendar, 0.34, 0.48, Oak), 19.7, 1.62);
        room.Against(Compass.East, Shelves.Board("SpiceShelf", 1.1, 0.18, Oak), 18.75, 1.55);
        room.Against(Compass.East, Kitchenware.Jars("Spices", 5), 18.9, 1.55, away: 0.09);
        room.Against(Compass.East, Kitchenware.Bin, 18.2, away: 0.22);

        KitchenUnits.Fridge(room, Compass.West, 22.25, "Fridge").Tag = "Fridge";
        room.Against(Compass.West, Shelves.Rack("Shelf", 1.0, 1.75, 0.36, 4, Oak), 23.4);
        for (var row = 0; row < 4; row++)
        {
            // The height 1.75 and the 4 shelves must match the rack built above, or the jars will
            // not rest on its boards. Even rows get jars, odd rows jam.
            var y = Shelves.RackHeight(1.75, 4, row);
            if (row % 2 == 0)
                room.Against(Compass.West, Kitchenware.Jars($"Row {row}", 5), 23.45, y, away: 0.18);
            else
                room.Against(Compass.West, Kitchenware.Jam, 23.6, y, away: 0.18);
        }
        room.Against(Compass.West, KitchenUnits.Dresser, 19.2, name: "Dresser");

        room.Against(Compass.South, KitchenUnits.Counter("LowCounter", 2.2), 14.1);
        KitchenUnits.WallCupboard(room, Compass.South, 13.6, 1.38, "Cabin");
        KitchenUnits.WallCupboard(room, Compass.South, 14.5, 1.38, "Cabin2");
        room.Against(Compass.South, Kitchenware.Fruit, 14.7, KitchenUnits.Top, away: 0.3);
        room.Against(Compass.South, Hangings.Framed("Cabbage", Paintings.Cabbage, 0.56, 0.46, Oak), 12.75, 1.85);

        room.Put(Rugs.Oval("Rug", 2.9, 2.5, Plum, Gold), 12, 20);
        room.Put(Tables.Four("Table", 1.5, 0.86, 0.75, Oak), 12, 20);
        // The cloth is 0.04 larger than the table both ways, so it hangs over by 0.02 at each
        // edge. It lies 0.002 above the top at 0.75, since two surfaces at the same height would
        // flicker, and the dishes at 0.76 clear it.
        room.Put(Hangings.Tablecloth("Tablecloth", 1.54, 0.90), 12, 20, y: 0.752);
        room.Put(China.Cereal, 12.42, 20.1, 200, 0.76);
        room.Put(China.Bowl, 12.05, 19.88, 0, 0.76, "CerealBowl");
        room.Put(China.Setting, 11.6, 19.80, 180, 0.76);
        Site.Round(room.Put(Seats.Chair("Chair", Mustard), 11.75, 20.66, 180));
        Site.Round(room.Put(Seats.Chair("Chair", Mustard), 11.72, 19.30, 12));

        room.Put(Kitchenware.FanRod, 12.6, 21.6, y: Plan.Ceiling);
        // The motor is a part of its own 0.32 below the ceiling, under the rod at the same x and
        // z, and carries the blades as a leaf. The cast is needed because the vector holds floats.
        var fan = room.Object.Part("FanMotor", new(12.6f, (float)Plan.Ceiling - 0.32f, 21.6f));
        Site.Leaf(fan, "Axle", Kitchenware.FanBlades.Mesh, 0, 0, 0).Get<Model>()!.CastsShadow = false;
        room.Put(Lamps.Bowl, 12, 20, y: Plan.Ceiling);
        room.Put(Lamps.Bowl, 14, 23, y: Plan.Ceiling);
    }
}
