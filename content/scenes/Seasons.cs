/*
 * Describes which objects a season adds to a level and builds those objects. All lists them by
 * name and place, and the Template methods further down make the object for each name. Snow and
 * Rain go through Weather, which joins a sky, falling particles and a sound; the other templates
 * are plain meshes made through Shape. Objects listed at the default place have house coordinates
 * in their meshes, so moving them would shift their parts away from the house.
 */
using Content.HouseParts;
using Content.Pictures;

namespace Content.Scenes;

/// <summary>How the house is dressed for the weather of a level. A season without an entry changes nothing.</summary>
static class Seasons
{
    /// <summary>
    /// A new list is built at each read, so changes to a returned list don't reach later readers.
    /// </summary>
    public static List<GameSeason> All =>
        [
            Season(
                GameSeasonType.Snowy,
                ("Snow", default, 0),
                ("DryGround", default, 0),
                ("Snowman", new(4.4f, 0, 30.4f), 25),
                ("Snowman", new(12.6f, 0, 34.6f), 200),
                ("Fir", new(-3, 0, 29), 0)
            ),
            Season(GameSeasonType.Rainy, ("Puddles", default, 0), ("Rain", default, 0)),
        ];

    /// <summary>
    /// The link is made from the name, so a name in the list above has to agree with the name in a
    /// Template below.
    /// </summary>
    static GameSeason Season(GameSeasonType season, params (string Name, Vector3 At, float Yaw)[] things) =>
        new()
        {
            name = season.ToString(),
            gameSeason = season,
            objectsToSpawn =
            [
                .. things.Select(t => new ObjectToSpawn
                {
                    Name = t.Name,
                    objectLink = $"Seasons\\{t.Name}",
                    position = t.At,
                    eulerAngle = new(0, t.Yaw, 0),
                }),
            ],
        };

    /// <summary>
    /// The mesh is handed over as a recipe, and the recipes here are static lambdas that depend on
    /// nothing outside. Without a solid nothing blocks the way, as with puddles and ground patches.
    /// </summary>
    static SceneObject Shape(string name, Action<MeshBuilder> make, Solid? solid = null)
    {
        var shape = new SceneObject(name);
        shape.Add(new Model { Mesh = MeshBuilder.Later(name, make) });
        if (solid is { } box)
            Site.Block(shape, box);
        return shape;
    }

    // -- winter

    static readonly Color white = "F4F7FF";

    /// <summary>The colour of the daylight, and the strength of the sun, while there is snow.</summary>
    static readonly Vector3 snowlight = new(1.42f, 1.15f, 1.22f);
    /// <summary>
    /// FineDay and Snow have to use the same daylight and sun. If one of them got its own values,
    /// changing the sky for a film would also change the light on the garden.
    /// </summary>
    const float SunInSnow = 0.22f;

    /// <summary>Parts the clouds during a winter film, so that ice, snow and sky have different colours.</summary>
    public static SceneObject FineDay() =>
        new SceneObject("Fine day")
            .Hidden()
            .With(
                new Sky
                {
                    Material = Skies.FineWinter,
                    // Only the sky changes, because relighting the garden would make the film stutter.
                    Daylight = snowlight,
                    Sunshine = SunInSnow,
                    Snow = 1,
                    Exposure = 0.86f,
                }
            );

    [Template("Seasons/Snow")]
    static SceneObject Snow()
    {
        var sky = new Sky
        {
            Material = Skies.Winter,
            Daylight = snowlight,
            Sunshine = SunInSnow,
            Snow = 1,
            Fog = "D5DFF0",
            FogDensity = 0.007f,
        };
        // About 450 * 4 = 1800 flakes are in the air at once, and each travels 4 * 0.9 = 3.6 in
        // its life. A higher rate or a longer life makes more of them to draw.
        var flakes = new Particles
        {
            Rate = 450,
            Life = 4,
            Speed = 0.9f,
            Size = 0.07f,
            EndSize = 0.07f,
            Spread = 25,
            Color = white,
        };
        var weather = Weather("Snow", sky, flakes, "wind");
        // The extra things are given by name, so renaming the parasol or the swim ring in the
        // garden means changing it here too.
        weather.Add(new Leafless { AlsoGone = ["Parasol", "Swim ring"] });
        return weather;
    }

    /// <summary>The bare ground under the carport and the porch, with a little snow blown in at the edges.</summary>
    [Template("Seasons/DryGround")]
    static SceneObject DryGround()
    {
        // Each patch is a separate object, so that it is lit like the ground around it.
        var dry = new SceneObject("Dry ground");
        // With half sizes 2.9 and 4.5 this patch reaches from 17.55 to 23.35 and from 12.5 to
        // 21.5, which lies within the last shelter in Weather. Move both together, or snow falls
        // on dry ground.
        Shape("Below the carport", static m => Patch(m, 20.45, 17, 2.9, 4.5, "B8ADA4")).Under(dry);
        Shape("Below the porch", static m => Patch(m, 8, 25.95, 1.05, 0.62, "C9B9A5")).Under(dry);
        return dry;
    }

    static void Patch(MeshBuilder m, double x, double z, double halfWidth, double halfDepth, Color color)
    {
        m.Use(Surfaces.Matt, color);
        // The profile is a nearly flat disc of radius 1, and Edge stretches it to the real size.
        // It lies slightly above zero height, so that it doesn't flicker against a floor there.
        m.Lathe(x, 0.012, z, [(1, 0), (0, 0.001)], 64, Edge, exact: true);

        // Gives the outline's distance from the centre. The sixth powers make a rectangle with
        // rounded corners, and the sine makes its edge uneven by a factor from 0.94 to 1, so the
        // patch never grows past its half sizes. Below the carport, angle 0 gives 0.97 * 2.9 =
        // 2.81.
        double Edge(double angle) =>
            (0.97 + 0.03 * Math.Sin(angle * 13))
            / Math.Pow(Math.Pow(Math.Cos(angle) / halfWidth, 6) + Math.Pow(Math.Sin(angle) / halfDepth, 6), 1 / 6.0);
    }

    [Template("Seasons/Snowman")]
    static SceneObject Snowman() =>
        Shape(
            "Snowman",
            static m =>
            {
                // Use sets the surface and colour for the shapes that follow, up to the next Use,
                // so the order of these steps matters.
                m.Use(Surfaces.Matt, white);
                // The balls sink into each other so that no gap shows: the lowest ends at about
                // 0.76, and the middle one begins at about 0.69.
                foreach (var (y, size) in (ReadOnlySpan<(double, double)>)[(0.36, 0.86), (0.98, 0.62), (1.42, 0.42)])
                    m.Puff(0, y, 0, size, size * 0.94, size, 2.1, 5);
                m.Use(Surfaces.Gloss, Palette.Soot);
                foreach (var x in (ReadOnlySpan<double>)[-0.07, 0.07])
                    m.Ball(x, 1.48, 0.185, 0.04, 2);
                // The upper and lower buttons sit about 0.014 further back than the middle one, to
                // follow the curve of the belly.
                foreach (var y in (ReadOnlySpan<double>)[0.88, 1.0, 1.12])
                    m.Ball(0, y, 0.305 - Math.Abs(y - 1) * 0.12, 0.05, 2);
                m.Use(Surfaces.Matt, Palette.Orange);
                // A lathe shape grows upwards, so it is tipped by 90 degrees to make the nose
                // point forward. The using block ends the tipping, and the scarf and the hat stand
                // upright again.
                using (m.Tipped(0, 1.41, 0.18, pitch: 90))
                    m.Lathe(0, 0, 0, [(0.035, 0), (0, 0.22)], 8);
                m.Use(Surfaces.Fabric, Palette.Tomato);
                m.Lathe(0, 1.20, 0, [(0.17, 0), (0.215, 0.03), (0.20, 0.08), (0.15, 0.09)], 16);
                // The snowman wears her old hat.
                m.Use(Surfaces.Satin, Palette.Plum);
                m.Lathe(0, 1.57, 0, [(0.26, 0), (0.26, 0.02), (0.16, 0.03), (0.15, 0.24), (0, 0.25)], 16);
                m.Use(Surfaces.RawWood, Palette.Bark);
                foreach (var side in BothSides)
                    m.Bar((side * 0.28, 1.05, 0), (side * 0.72, 1.32, 0.06), 0.016, 5);
            },
            new Solid(0.8, 1.6, 0.8)
        );

    /// <summary>
    /// The solid is just 0.5 wide while the lowest branches reach about 1.25 from the middle, so
    /// the tree blocks at its trunk and not at the tips of its branches.
    /// </summary>
    [Template("Seasons/Fir")]
    static SceneObject Fir() =>
        Shape(
            "Fir",
            static m =>
            {
                m.Use(Surfaces.RawWood, Palette.Bark);
                m.Lathe(0, 0, 0, [(0.16, 0), (0.12, 0.7)], 9);
                for (var i = 0; i < 4; i++)
                {
                    // Tiers rise by 0.72 and shrink by 0.27: the first is at 0.5 and 1.25 wide,
                    // the last at 2.66 and 0.44. A tier is 1.15 high, so it reaches into the next
                    // one and hides the trunk.
                    double y = 0.5 + i * 0.72,
                        wide = 1.25 - i * 0.27;
                    m.Use(Surfaces.Foliage, Palette.HedgeBody * 0.8f);
                    m.Lathe(0, y, 0, [(0.1, 0.12), (wide, 0), (wide * 0.45, 0.62), (0.06, 1.15)], 14, a => 1 + 0.07 * Math.Cos(a * 7 + i));
                    m.Use(Surfaces.Matt, white);
                    // The snow uses the same wave as the branches, including the shift by i, so
                    // its bumps lie on theirs. It starts at 0.8 of the width, which leaves a green
                    // rim.
                    m.Lathe(
                        0,
                        y + 0.05,
                        0,
                        [(wide * 0.80, 0.13), (wide * 0.46, 0.62), (0.06, 1.17)],
                        14,
                        a => 1 + 0.07 * Math.Cos(a * 7 + i)
                    );
                }
            },
            new Solid(0.5, 3, 0.5)
        );

    // -- rain

    [Template("Seasons/Puddles")]
    static SceneObject Puddles() =>
        Shape(
            "Puddles",
            static m =>
            {
                m.Use(Surfaces.Water, new Color(0.62f, 0.70f, 0.80f, 0.45f));
                // The position also goes into the waves of the outline, so puddles differ in shape
                // without further numbers. The waves add at most 0.19, so the one of size 1.4
                // stays within 1.67 of its centre.
                foreach (
                    var (x, z, size) in (ReadOnlySpan<(double, double, double)>)
                        [
                            (7.6, 28.2, 0.8),
                            (8.4, 31.3, 0.6),
                            (7.7, 35.4, 0.9),
                            (18.2, 29, 1.4),
                            (20.6, 24.5, 1.1),
                            (5.6, 7.2, 0.7),
                            (10, 6.8, 0.9),
                        ]
                )
                    m.Lathe(
                        x,
                        0.016,
                        z,
                        [(size, 0), (0, 0.001)],
                        22,
                        a => 1 + 0.12 * Math.Sin(a * 2 + x) + 0.07 * Math.Cos(a * 5 + z),
                        exact: true
                    );
            }
        );

    [Template("Seasons/Rain")]
    static SceneObject Rain()
    {
        var sky = new Sky
        {
            Material = Skies.Rainy,
            Daylight = new(1.05f, 0.95f, 1.1f),
            Sunshine = 0.08f,
            Wetness = 1,
            Fog = "A3B0C4",
            FogDensity = 0.007f,
        };
        // Drops live briefly but fall fast: 0.6 * 8 = 4.8 each, with about 1900 * 0.6 = 1140 in
        // the air at once.
        var drops = new Particles
        {
            Rate = 1900,
            Life = 0.6f,
            Speed = 8,
            Size = 0.016f,
            EndSize = 0.016f,
            Upright = 28,
            Spread = 2,
            Color = new(0.86f, 0.92f, 1, 0.6f),
        };
        return Weather("Rain", sky, drops, "rain");
    }

    /// <summary>
    /// Finishes the particles that the caller passes in: it sets their area, end colour and
    /// shelters, so values given for these by Snow or Rain would be overwritten.
    /// </summary>
    static SceneObject Weather(string name, Sky sky, Particles falling, string sound)
    {
        var weather = new SceneObject(name);
        weather.Add(sky);

        // Particles rise from their object, so the cloud is upside down to make the rain fall.
        var cloud = weather.Part("Cloud");
        cloud.LocalRotation = Turn.Of(180, 0);
        falling.Area = new(18, 9, 18);
        // The end colour equals the start colour, so flakes and drops don't change colour on their
        // way down.
        falling.EndColor = falling.Color;
        falling.Shelters =
        [
            Roofed(Plan.West, Plan.South, Plan.East, Plan.North, 7),
            Roofed(Plan.Shed),
            Roofed(Plan.Sauna),
            Roofed(17.4, 12.4, 23.55, 21.6, 2.9),
        ];
        var heard = weather.Add(
            new AudioSource
            {
                Clip = Clip(sound),
                Loop = true,
                PlaysOnWake = true,
            }
        );
        // The particles join the cloud here, and FallsAround gets that same component together
        // with the sound. The cloud is a separate child, so it can turn or move without the sky
        // and the sound.
        weather.Add(new FallsAround { Cloud = cloud.Add(falling), Heard = heard });
        // Only the cloud is listed, so a weak device can lose the falling particles and still keep
        // the sky, the fog and the sound.
        weather.Add(new SceneOptimizer { objectsToDisableForLowEndDevices = [cloud] });
        return weather;
    }

    /// <summary>
    /// Adds 0.3 to the room's height for the roof. The other overload takes its height as the final
    /// top.
    /// </summary>
    static Box Roofed(RoomPlan room) => Roofed(room.West, room.South, room.East, room.North, room.Height + 0.3);

    /// <summary>
    /// Widens the box by 0.3 on each side and starts it at -20, far below the floor. The last
    /// shelter above, from 17.4 to 23.55, becomes 17.1 to 23.85 with its top at 2.9.
    /// </summary>
    static Box Roofed(double west, double south, double east, double north, double height) =>
        new(new((float)west - 0.3f, -20, (float)south - 0.3f), new((float)east + 0.3f, (float)height, (float)north + 0.3f));
}
