/*
 * Fits out the living room around the line from the sofa to the television, both at x 3, with
 * further groups along the walls. Most pieces are placed in one call, but the television and the
 * chandelier are built in steps, from a parent to a leaf, so that the picture tube and the hanging
 * lamp are separate objects. The chandelier also needs its light tied to it, which can be done
 * only once the lamp exists.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>The couch in front of the television, a piano that nobody may touch, and a curtain deep enough to stand behind.</summary>
static class LivingRoom
{
    public static readonly Decor Decor = new(LilacThistles, Parquet)
    {
        Sun = new(28, 152),
        Exposure = 1.85f,
        Echo = 0.4f,
    };

    public static void Furnish(Site room)
    {
        room.Put(Rugs.Large, 3, 19.0);
        room.Put(Seats.Sofa, 3, 21.5, 180);
        room.Put(Tables.Four("CoffeeTable", 1.05, 0.56, 0.42, Walnut, hasShelf: true), 3, 19.75);
        // 0.42 is the height of the coffee table, so tea set and magazine rest on its top.
        room.Put(China.TeaSet, 2.85, 19.75, 20, 0.42);
        room.Put(Ornaments.Magazine, 3.32, 19.66, 70, 0.42);

        var tv = room.Against(Compass.South, Machines.Tv, 3);
        // All offsets are 0: the picture shares the television's own origin, so its mesh must
        // already be shaped to fit there.
        Site.Leaf(tv, "Tube", Machines.TvPicture.Mesh, 0, 0, 0);
        room.Against(Compass.South, Shelves.Bookcase("Bookcase", 1.15), 4.75);
        room.Against(Compass.South, Plants.Aspidistra, 1.55, away: 0.28);
        room.Against(Compass.South, Hangings.Gilded("School", Paintings.School, 0.82, 0.59), 3, 1.98);

        room.Against(Compass.West, Machines.Piano, 24, name: "Piano");
        room.Put(Seats.Stool, 1.18, 24, 90);
        // 1.215 is the top of the piano. The metronome and the flowers stand 0.5 to either side of
        // its middle at 24.
        Site.Loose(room.Against(Compass.West, Ornaments.Metronome, 24.5, 1.215, away: 0.16));
        room.Against(Compass.West, Ornaments.Flowers("Flowers", Lilac, Mustard, Ivory), 23.5, 1.215, away: 0.16);
        room.Against(Compass.West, Hangings.InOval("Uncle", Paintings.Uncle, 0.42, 0.52), 19.9, 1.72);
        room.Against(Compass.West, Cupboards.Drawers("Sideboard", 1.2, 0.84, 0.42, 3, Walnut), 19.9);
        room.Against(Compass.West, Ornaments.MantelClock, 19.7, 0.84, away: 0.2);
        room.Against(Compass.West, Ornaments.Candlestick, 20.25, 0.84, away: 0.18);
        // The sideboard is 1.2 wide around 19.9 and starts at 19.3, which leaves this candlestick
        // only 0.05 from the end.
        room.Against(Compass.West, Ornaments.Candlestick, 19.35, 0.84, away: 0.18);

        room.Against(Compass.West, Tables.Step, 22);
        room.Against(Compass.East, Cupboards.Drawers("RadioTable", 0.72, 0.70, 0.40, 2, Walnut), 24);
        Site.Loose(room.Against(Compass.East, Machines.Radio, 24, 0.70, away: 0.20));
        room.Against(Compass.East, Hangings.Gilded("Portrait", Paintings.Vorla, 0.78, 0.98), 22.2, 1.72);
        room.Against(Compass.East, Hangings.Gilded("Cabbage", Paintings.Cabbage, 0.60, 0.49), 17.2, 1.66);
        room.Put(Seats.Armchair("Armchair", Mustard, Plum), 4.95, 17.5, 300);
        room.Put(Tables.Side, 5.45, 16.55);
        room.Put(Lamps.Standing, 5.55, 18.5);
        // Takes up the floor behind the armchair, between the side table and the standing lamp: x
        // 5.4 to 5.9, z 16.9 to 17.6.
        room.FillGap(5.4, 16.9, 5.9, 17.6);
        room.Put(Toys.Blocks, 1.75, 18.3, 20);
        room.Put(Toys.Bear, 4.32, 21.3, 165);

        // The hook is fixed at the ceiling and the lamp hangs from it as a leaf with no offset, so
        // turning the hook swings the lamp about its upper end.
        var chandelier = room.Object.Part("ChandelierHook", new(3, (float)Plan.Ceiling, 19));
        var crown = Site.Leaf(chandelier, "Chain", Lamps.Chandelier.Mesh, 0, 0, 0);
        crown.Tag = "Chandler";
        crown.Get<Model>()!.CastsShadow = false;
        // The light is 0.55 below the ceiling, straight under the hook. LampGlass.Of receives both
        // lamp and light, so it has to come after the leaf is made.
        LampGlass.Of(crown, room.Light("Chandelier", 3, Plan.Ceiling - 0.55, 19, "FFBE6E", 1.6));

        room.Against(Compass.North, Hangings.Curtains("Curtains", 2.2, 2.52, 0.06, Mustard, Plum), 3);
        // The negative distance puts the net 0.12 behind the face of the wall, in the window
        // opening and clear of the curtains in front.
        room.Against(Compass.North, Hangings.Net("Net", 2.1, 0.55), 3, 0.93, away: -0.12);
        room.Against(Compass.West, Hangings.Curtains("West curtains", 1.2, 2.52, 0.06, Mustard, Plum), 22);
        room.Against(Compass.West, Hangings.Curtains("Terrace curtains", 1.6, 2.56, 0.06, Mustard, Plum), 17);
        // Placed freely in the north-east corner, facing south into the room, so its position does
        // not follow a wall.
        room.Put(Hangings.Niche, 5.55, 24.9, 180, name: "CurtainNiche");
    }
}
