/*
 * Turns the house into its Halloween version, both as a template and, through Alone, as a scene of
 * its own. Build starts from the finished house and adds everything beneath it: the night sky and
 * bare trees, the garden by way of Outdoors, the indoor pumpkins, and webs and lamp colours by way
 * of Haunt. The tables at the top hold positions, while the pieces and the mesh at the bottom hold
 * shapes. Graves gives the places of the graves to Outdoors and to levels alike, so moving one
 * there moves it for both.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>The house on the night of Halloween: moon and fog, pumpkins along the path, three graves, cobwebs and purple lamps.</summary>
/// <remarks>Everything added indoors counts as movable, so the rooms keep the light that was traced for the daytime.</remarks>
static class Halloween
{
    /// <summary>The pumpkins outdoors. Pumpkins with a size above 1 light up their surroundings.</summary>
    // csharpier-ignore
    static readonly (double X, double Z, double Yaw, double Size)[] pumpkins =
    [
        (6.4, 36.9, 10, 1.3), (9.6, 36.2, -15, 0.9), (9.55, 33.6, -25, 1.2), (6.45, 30.4, 25, 1.2), (9.55, 29.4, -20, 0.8),
        (6.65, 28.1, 20, 0.9), (10.5, 26.9, -10, 1.5), (5.4, 26.7, 15, 1.1), (6.1, 38.7, 0, 1.4), (9.9, 38.7, 0, 1),
        (16.7, 19.6, 90, 1.3), (17.0, 27.5, 30, 1.2), (-0.7, 15.2, 270, 1.3), (-0.8, 23.2, 290, 1.1), (-4.4, 2.6, 90, 1.2),
        (6.6, 8.3, 180, 1.3), (9.4, 8.3, 180, 0.9), (1.0, 8.4, 170, 1.05), (13.2, 0.4, 200, 1.3), (15.3, -4.4, 280, 1.1),
    ];

    /// <summary>The pumpkins indoors, in corners and on furniture that levels leave alone.</summary>
    // csharpier-ignore
    static readonly (string Room, double X, double Y, double Z, double Yaw, double Size)[] indoors =
    [
        ("Hall", 6.4, 0, 18.2, 70, 1), ("Hall", 9.6, 0, 19.9, 280, 0.9), ("Hall", 6.4, 0, 14.1, 110, 0.8), ("Hall", 9.6, 0, 9.6, 315, 1.2),
        ("Living", 0.5, 0, 15.6, 45, 1.1), ("Living", 3.3, 1.09, 15.32, 0, 0.55), ("Study", 0.55, 0, 10.7, 70, 0.9),
        ("Kitchen", 11.0, 0, 24.1, 150, 1), ("Dining", 10.5, 0, 12.9, 45, 1.1), ("Landing", 6.4, 0, 17.2, 90, 1),
        ("Landing", 9.55, 0, 23.6, 250, 1.1), ("Bedroom", 3.75, 0, 24.8, 180, 0.9), ("Cellar", 2.66, 0.98, 14.2, 160, 0.9),
    ];

    /// <summary>The house by night, without anybody in it.</summary>
    [Scene("HouseByNight")]
    static IEnumerable<SceneObject> Alone() => [Build()];

    [Template("HouseHalloween")]
    static SceneObject Build()
    {
        var house = House.Build();
        var night = house.Part("Night");
        night.Add(
            new Sky
            {
                Daylight = new(0.115f, 0.15f, 0.36f),
                Sunshine = 0.8f,
                Fog = "46386E",
                FogDensity = 0.016f,
            }
        );
        night.Add(new ChangeSkybox { eveningSkybox = Skies.Night });
        night.Add(new Leafless { AlsoGone = ["Parasol"] });

        // The empty part becomes the root of the garden's site, so what Outdoors puts there ends
        // up beneath "Halloween". The names in Graves count on that.
        Outdoors(new(house.Part("Halloween"), []));
        // Each room name in the table must match a child of the house exactly. These pumpkins get
        // no solid, whatever their size, so they can't block anyone's way.
        foreach (var (room, x, y, z, yaw, size) in indoors)
            Site.Loose(new Site(house.Child(room)!, []).Put(Pumpkin(size, isSolid: false), x, z, yaw, y));
        // Night and Halloween are children of the house by now, but have no Room, so they are
        // passed over. Haunt relies on this check and reads Room without one of its own.
        foreach (var room in house.Children.Where(c => c.Get<Room>() != null && c.Name != Plan.CellarStairs.Name).ToList())
            Haunt(room);
        return house;
    }

    /// <summary>Where the graves are. They have names in the daytime house, too, so that levels can always ask for them.</summary>
    public static IEnumerable<(string Name, Place Place)> Graves =>
        Enumerable.Range(0, 3).Select(i => ($"halloween/grave{i + 1}", new Place(new(i * 2, 0, 7.95f), 180)));

    static void Outdoors(Site garden)
    {
        foreach (var (x, z, yaw, size) in pumpkins)
        {
            // A size of exactly 1 counts as small: that pumpkin gets neither a solid nor a light.
            garden.Put(Pumpkin(size, isSolid: size > 1), x, z, yaw).Get<Model>()!.CastsShadow = false;
            // The face is carved on the pumpkin's +Z side, so this finds the spot 0.75 in front of
            // it. The pumpkin at (6.1, 38.7) with yaw 0 and size 1.4 gets its light at (6.1,
            // 39.45), with a strength of 0.9 * 1.4 = 1.26.
            var ahead = Vector3.Transform(Vector3.UnitZ, Turn.Yaw((float)yaw)) * 0.75f;
            if (size > 1)
                garden.Light("Pumpkins", x + ahead.X, 0.6, z + ahead.Z, "FF8A2A", 0.9 * size);
        }
        // The x positions 0, 2 and 4 turn the graves to 174, 180 and 186 degrees, so that they
        // don't stand in a stiff row; Graves itself still says 180. The last six letters of
        // "halloween/grave1" are "grave1", which with the parent part gives the full path again. A
        // two-digit number would break this cut.
        foreach (var (name, (at, yaw)) in Graves)
            garden.Put(Grave, at.X, at.Z, yaw + at.X * 3 - 6, name: name[^6..]);
        garden.Light("Pumpkins", 2, 1.4, 5.4, "7CFF8A", 1.6);
        garden.Light("Pumpkins", 8, 2.1, 27.6, "C070FF", 3);
        garden.Light("Pumpkins", 20, 2.2, 20, "C070FF", 3);
        foreach (var (x, yaw) in (ReadOnlySpan<(double, double)>)[(7.02, 0), (8.98, 180)])
            garden.Put(Lumber.Cobweb, x, 26.7, yaw, 2.46).LocalScale = new(0.8f);

        // The bats hang from one turning part, so a single Rotate carries them all around.
        var roost = garden.Object.Part("Bats", new(8, 7.2f, 29));
        roost.Add(new Rotate { rotateAngle = Vector3.UnitY, speed = -45 });
        roost.Add(new DisableOnPerformance { performanceThreshold = [DevicePerformance.Low] });
        for (var i = 0; i < 5; i++)
        {
            // "Round" sets the bat's direction from the centre and "Bat" its distance, so the bat
            // circles instead of spinning on the spot. The distances run 2, 2.6, 3.2, 2, 2.6 and
            // the heights rise from 5.7 to 7.7, which keeps the bats from following one another on
            // one track.
            var bat = roost.Part("Round", yaw: i * 77).Part("Bat", new(2 + i % 3 * 0.6f, i * 0.5f - 1.5f, 0));
            foreach (var side in (ReadOnlySpan<float>)[0, 180])
            {
                // The mesh has one wing, reaching towards +X, so the second is the same mesh
                // turned by 180 degrees. The pace differs from bat to bat, from 3 to 3.8, so that
                // they don't flap in step.
                var wing = bat.Part("Wing", yaw: side);
                wing.Add(new Model { Mesh = Wing, CastsShadow = false });
                wing.Add(
                    new Stirring
                    {
                        Moves = wing,
                        Turn = new(0, 0, 50),
                        Pace = 3 + i * 0.2f,
                    }
                );
            }
        }
    }

    /// <summary>Webs in the upper corners, and purple glass in the lamps that hang from the ceiling.</summary>
    static void Haunt(SceneObject room)
    {
        var (least, most) = room.Get<Room>()!.Space;
        // Lamps that flicker keep their own colour. Of the others, those above OverHead turn
        // purple, and those at that height or lower get a warm tint instead.
        foreach (var lamp in room.AllInChildren<Lamp>().Where(l => l.Flicker == 0))
            lamp.Shade = lamp.Object.LocalPosition.Y > Site.OverHead ? new(0.95f, 0.85f, 4.2f) : new(1.5f, 1.2f, 0.9f);

        // Two webs in each corner, one along each wall, clear of the cornice.
        const float Away = 0.1f;
        var site = new Site(room, []);
        // toX and toZ point from the corner into the room, which gives both the direction of the
        // gap and the turn of the web.
        foreach (
            var (x, z, toX, toZ) in (ReadOnlySpan<(float, float, int, int)>)
                [(least.X, least.Z, 1, 1), (least.X, most.Z, 1, -1), (most.X, least.Z, -1, 1), (most.X, most.Z, -1, -1)]
        )
        {
            // In the corner (least.X, most.Z), with toX 1 and toZ -1, this web sits at z = most.Z
            // - 0.1 with yaw 0, and the next one at x = least.X + 0.1 with yaw 90.
            site.Put(Lumber.Cobweb, x, z + toZ * Away, toX > 0 ? 0 : 180, most.Y - 0.05).LocalScale = new(1.3f);
            site.Put(Lumber.Cobweb, x + toX * Away, z, toZ > 0 ? 270 : 90, most.Y - 0.05).LocalScale = new(1.1f);
        }
    }

    static Piece Pumpkin(double size, bool isSolid) =>
        new(
            $"Pumpkin {size}",
            m =>
            {
                // Stays in force to the end of the lambda, so all the measurements below are those
                // of a pumpkin of size 1. The solid is made outside it and has to multiply by size
                // itself.
                using var scaled = m.At(0, 0, 0, scale: size);
                m.Use(Satin, Orange);
                // The outline ends at 0.33, below its highest point of 0.36, which leaves a hollow
                // for the stem. The cosine swells and shrinks the radius between 0.93 and 1.01,
                // eight times around, and so makes the ribs.
                m.Lathe(
                    0,
                    0,
                    0,
                    Curve.Soft(2, (0.08, 0), (0.21, 0.06), (0.25, 0.18), (0.21, 0.31), (0.10, 0.36), (0, 0.33)),
                    24,
                    static a => 0.97 + 0.04 * Math.Cos(a * 8)
                );
                m.Use(Matt, Moss);
                m.Tube(Curve.Through(2, (0, 0.32, 0), (0.01, 0.41, 0), (0.05, 0.45, 0)), 0.024, 5);
                m.Use(Glow, "FFD84A");
                foreach (var side in BothSides)
                {
                    using (m.At(0, 0, 0, yaw: side * 22))
                    using (m.Tipped(0, 0.2, 0.256, pitch: -16))
                        m.Plate([(-0.05, 0), (0.05, 0), (side * 0.025, 0.08)], -0.02, 0.002, 0);
                    // The teeth stand at 7, 21 and 35 degrees to each side, so the gap across the
                    // middle is 14 degrees like the others. Their heights of 0.11, 0.118 and 0.142
                    // bend the mouth up into a grin.
                    for (var tooth = 0; tooth < 3; tooth++)
                        using (m.At(0, 0, 0, yaw: side * (7 + tooth * 14)))
                        using (m.Tipped(0, 0.11 + tooth * tooth * 0.008, 0.25, pitch: 14))
                            m.Plate(
                                [(-0.031, -0.012), (0, -0.042), (0.031, -0.012), (0.031, 0.03), (0, 0.008), (-0.031, 0.03)],
                                -0.02,
                                0.002,
                                0
                            );
                }
            }
        )
        {
            Solids = isSolid ? [new(0.4 * size, 0.34 * size, 0.4 * size)] : [],
        };

    static readonly Material Epitaph = new("Epitaph")
    {
        Roughness = 0.9f,
        Picture = Drawn.Single(
            "epitaph",
            128,
            128,
            static (u, v) =>
            {
                // The background is the same colour as the stone in Grave, so that the edge of the
                // picture doesn't show. Change both together. Each Write then adds its letters to
                // the ink of this one point.
                var ink = new Ink("C4BFD0");
                Lettering.Write(ref ink, (u, v), "RIP", (0.5, 0.12), 0.32, "3B2F4A", weight: 0.11, centered: true);
                Lettering.Write(ref ink, (u, v), "FUN", (0.5, 0.60), 0.22, "3B2F4A", weight: 0.11, centered: true);
                return ink;
            }
        ),
    };

    /// <summary>The mound lies in front of its stone, and is low enough to walk over.</summary>
    static readonly Piece Grave = new(
        "Grave",
        static m =>
        {
            m.Use(Soil);
            m.Puff(0, 0, 0.05, 0.8, 0.3, 1.3, 2.6, 4);
            using var leaning = m.Tipped(0, -0.03, -0.7, pitch: -6, roll: 4);
            m.Use(Matt, "C4BFD0");
            m.Plate(
                [(-0.33, 0), (0.33, 0), (0.33, 0.72), (0.27, 0.88), (0.14, 0.98), (-0.14, 0.98), (-0.27, 0.88), (-0.33, 0.72)],
                -0.07,
                0.07,
                0.02,
                hasBack: true
            );
            m.Use(Epitaph);
            // Lies 0.002 in front of the stone's face at 0.07, because two surfaces at the same
            // depth would flicker. It is drawn while the stone's tilt is still in force, and so
            // leans with it.
            m.Picture(0, 0.58, 0.072, 0.5, 0.5, new(0, 0, 1, 1));
        }
    )
    {
        // Covers the stone, as wide as its outline from -0.33 to 0.33, and leaves out the mound.
        Solids = [new(0.66, 0.95, 0.16, -0.72)],
    };

    static readonly Mesh Wing = MeshBuilder.Later(
        "Bat wing",
        static m =>
        {
            // Half of the body is not enough here: each wing brings the whole body, and the two
            // copies lie in the same place.
            m.Use(Matt, "1A1024");
            m.Puff(0, 0, 0, 0.14, 0.14, 0.26, 2, 2);
            using (m.Tipped(0, 0, 0, pitch: 90))
                m.Plate(
                    [(0, -0.1), (0.2, -0.17), (0.3, -0.07), (0.5, 0), (0.3, 0.07), (0.2, 0.17), (0, 0.1)],
                    -0.01,
                    0.01,
                    0,
                    hasBack: true
                );
        }
    );
}
