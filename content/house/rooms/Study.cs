/*
 * Furnishes the study around two centres: the fireplace on the west wall and the safe on the north
 * wall. Furnish places the pieces by hand, so whatever stands on a table or the mantel repeats
 * that surface's position and height. It leaves the safe to its own method, which hangs a picture
 * on a hinge in front of it, using the two meshes at the end of the class.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>A fire, a deep chair, and a safe behind the picture that hangs a little too far from the wall.</summary>
static class Study
{
    /// <summary>
    /// The bare stretch of the west wall runs from 11.1 to 12.9, so its middle is 12, where Furnish
    /// puts the fireplace. Move the two together.
    /// </summary>
    public static readonly Decor Decor = new(GreenCrests, Parquet)
    {
        Sun = new(27, 108),
        Exposure = 1.9f,
        Echo = 0.35f,
        Wood = DarkWalnut,
        Bare = [(Compass.West, 11.1, 12.9)],
    };

    public static void Furnish(Site room)
    {
        var fireplace = room.Against(Compass.West, Hearth.Fireplace, 12, name: "Fireplace");
        Site.Leaf(fireplace, "Fire", Hearth.Flames.Mesh, 0, 0, 0);
        // The flicker matters beyond its look: LightSwitches gathers only lamps with a flicker of
        // 0, so the room's switch leaves this fire burning.
        room.Light("Fire", 0.66, 0.42, 12, "FF7A2E", 0.8, flicker: 0.3);
        room.Against(Compass.West, Hangings.Gilded("General", Paintings.General, 0.62, 0.78), 12, 1.80);
        room.Against(Compass.West, Ornaments.MantelClock, 12, 1.225, away: 0.22);
        // The candlesticks stand 0.62 to either side of the fireplace's middle at 12, at the same
        // height as the clock.
        room.Against(Compass.West, Ornaments.Candlestick, 12.62, 1.225, away: 0.2);
        room.Against(Compass.West, Ornaments.Candlestick, 11.38, 1.225, away: 0.2);

        room.Put(Rugs.Oval("Rug", 2.6, 2.0, Wine, Gold), 2.3, 12.0);
        room.Put(Seats.Armchair("Armchair", Wine, Gold), 2, 10.5, 325);
        room.Put(Tables.Side, 2.85, 10.25);
        room.Put(China.CupAndSaucer, 2.80, 10.30, 40, 0.577);
        room.Put(Lamps.Standing, 1.05, 9.6);

        // The desk covers x 3.775 to 5.225 and z 14.15 to 14.85. The laptop, lamp and papers must
        // stay within that, and their 0.75 must match the desk's height.
        room.Put(Tables.Four("Desk", 1.45, 0.70, 0.75, DarkWalnut), 4.5, 14.5);
        room.Put(Machines.Laptop, 4.5, 14.52, 180, 0.75, "Laptop");
        room.Put(Lamps.Table, 5.05, 14.62, y: 0.75);
        room.Put(Ornaments.Papers, 3.98, 14.45, 170, 0.75);
        room.Put(Seats.Chair("DeskChair", Wine), 4.5, 13.62);

        Safe(room, 2.95, 1.0);
        room.Against(Compass.North, Shelves.Bookcase("Bookcase", 1.5), 1.35);
        room.Against(Compass.South, Shelves.Bookcase("Tall bookcase", 1.35, 2.30), 4.1);
        room.Put(Ornaments.Globe, 5.35, 9.6);
        room.Against(Compass.East, Hangings.Framed("Diploma", Paintings.Diploma, 0.56, 0.40), 12.4, 1.66);
        room.Against(Compass.East, Hangings.Gilded("Apple", Paintings.Apple, 0.55, 0.66), 13.6, 1.72);
        room.Against(Compass.North, Hangings.Gilded("Ship", Paintings.Ship, 1.0, 0.75), 4.6, 1.85);
        room.Against(Compass.South, Hangings.InOval("Uncle", Paintings.Uncle, 0.42, 0.52), 2.2, 1.8);
        foreach (var z in (ReadOnlySpan<double>)[11.3, 12.7])
            room.Against(Compass.West, Lamps.Sconce, z, 1.85);
        room.Against(Compass.West, Tables.Step, 13.9);
        room.Against(Compass.West, Hangings.Curtains("Curtains", 1.2, 2.52, 0.06, Moss, Gold), 13.9);
        room.Put(Lamps.Bowl, 3, 12, y: Plan.Ceiling);
    }

    /// <summary>The safe. Her picture hangs in front of it, on hinges.</summary>
    static void Safe(Site room, double x, double y)
    {
        const double Half = 0.40;
        var safe = room.Against(Compass.North, Ornaments.Safe, x, y, "Safe");
        // The door's hinge is half a width from the safe's middle, on the same side as the
        // picture's hinge below, so both open the same way.
        var door = Site.Leaf(safe, "SafeDoor", Ornaments.SafeDoor.Mesh, Ornaments.SafeWidth / 2, 0, Ornaments.SafeDepth);
        room.Mark("SafeDoor", x, y, door.Position.Z, 180);

        var canvas = Hangings.Gilded("SafePicture", Paintings.SchoolAtDusk, 0.64, 0.46);
        // The picture hangs 0.04 in front of the safe's depth, and its middle is 0.2 above the
        // safe's origin. The hinge below repeats both numbers, so that it sits exactly at the
        // picture's edge.
        var picture = Site.Loose(room.Against(Compass.North, canvas, x, y + 0.2, away: Ornaments.SafeDepth + 0.04));
        var hinge = safe.Part("SafePicture", new((float)Half, 0.2f, (float)Ornaments.SafeDepth + 0.04f));
        // The brass hinges belong to the safe and not to the turning part, so they stay on the
        // wall while the picture swings.
        safe.Part("Hinges", hinge.LocalPosition).Add(new Model { Mesh = Hinges });
        // The turning part already bears the name "SafePicture", so the canvas takes another one
        // before it goes under it.
        picture.Name = "Canvas";
        picture.SetParent(hinge);
        picture.Part("Back").Add(new Model { Mesh = Backing });
        // Measured from the hinge, the picture's middle is at -0.40; a width of 0.80 therefore
        // reaches from -0.80 to 0, the hinge itself.
        Site.Block(hinge, new(-Half, -0.31, 0.03, Half * 2, 0.62, 0.06));
        hinge.Layer = Layers.Number(Constant.LAYER.INTERACTABLE);
        hinge.Add(
            new Gloomhall_5.InteractWithPictures
            {
                toolTipTex = "Picture",
                PictureRotationValue = new(0, 100, 0),
                Sound = hinge.Add(new AudioSource { Clip = Clip("frame") }),
            }
        );
    }

    static readonly Mesh Hinges = MeshBuilder.Later(
        "Hinges of a picture",
        static m =>
        {
            m.Use(Metal, Brass);
            foreach (var y in (ReadOnlySpan<double>)[-0.2, 0.2])
            {
                // The bar runs back from the picture's plane by the same depth plus 0.04 that the
                // hinge stands out, so it ends at the wall.
                m.Bar((0, y, -Ornaments.SafeDepth - 0.04), (0, y, 0), 0.012, 6);
                m.Bar((0, y - 0.04, 0), (0, y + 0.04, 0), 0.02, 7);
            }
        }
    );

    static readonly Mesh Backing = MeshBuilder.Later(
        "Back of a picture",
        static m =>
        {
            m.Use(RawWood, Pine);
            // The size equals the clickable block of the hinge: twice Half wide and 0.62 high. It
            // starts at -0.31 so that its middle is the canvas's middle.
            m.Box(0, -0.31, 0, 0.80, 0.62, 0.016, 0.004);
        }
    );
}
