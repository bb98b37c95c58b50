using Content.HouseParts;
using Content.Pictures;

namespace Content.Scenes;

/// <summary>How the house is dressed for the weather of a level. Without an entry a season changes nothing.</summary>
static class Seasons
{
    public static List<GameSeason> All =>
        [
            Season(
                GameSeasonType.Snowy,
                ("Snow", default, 0),
                ("SnowFall", new(7, 9, 32), 0),
                ("SnowFall", new(7, 9, -1), 0),
                ("Snowman", new(4.4f, 0, 30.4f), 25),
                ("Snowman", new(12.6f, 0, 34.6f), 200),
                ("Fir", new(-3, 0, 29), 0)
            ),
            Season(GameSeasonType.Rainy, ("Puddles", default, 0), ("RainFall", new(7, 9, 32), 0), ("RainFall", new(7, 9, -1), 0)),
        ];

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

    static SceneObject Shape(string name, Action<MeshBuilder> make, Solid? solid = null)
    {
        var shape = new SceneObject(name);
        shape.Add(new Model { Mesh = MeshBuilder.Later(name, make) });
        if (solid is { } box)
            Site.Block(shape, box);
        return shape;
    }

    // -- winter

    static readonly Color white = "F4F7FF",
        trodden = "D6DEEE";

    // The blades of the lawn make a fine crust. Flat as on a grey day: light for moving things would leave it dull.
    static readonly Material snow = new("Snow")
    {
        Picture = Surfaces.Grass.Picture,
        Tile = 2.3f,
        Kind = SurfaceKind.Flat,
    };

    /// <summary>Piece by piece, since each takes its light from where it lies.</summary>
    [Template("Seasons/Snow")]
    static SceneObject Snow()
    {
        const float Height = 0.018f,
            Front = 25.5f,
            Back = 8.8f;
        var cover = new SceneObject("Snow");
        Add("West lawn", -10, Front, 6.9f, 38);
        Add("Path", 7.1f, Front, 8.9f, 38, trodden);
        Add("East lawn", 9.1f, Front, 16.1f, 38);
        Add("West garden", -10, Back, -0.2f, Front);
        Add("Terrace", -10, 6.1f, 24, Back);
        Add("Beside the shed", -4.9f, 0, 24, 6.1f);
        Add("Behind the shed", -10, 0, -4.9f, 1.9f);
        Add("West of the pool", -10, -8, 1.6f, 0);
        Add("East of the pool", 12.4f, -8, 15.9f, 0);
        Add("South of the pool", -10, -12, 24, -8.4f);
        foreach (var isNorth in (ReadOnlySpan<bool>)[true, false])
            Put(
                Shape(
                    isNorth ? "North roof" : "South roof",
                    m =>
                    {
                        m.Use(snow, white);
                        Facade.OnRoof(m, isNorth, 0.11, 0.2);
                    }
                )
            );
        return cover;

        void Add(string name, float west, float south, float east, float north, Color? color = null) =>
            Put(
                Shape(
                    "Snow " + name,
                    m =>
                    {
                        m.Use(snow, color ?? white);
                        m.Floor(west, south, east, north, Height);
                    }
                )
            );

        void Put(SceneObject piece)
        {
            piece.SetParent(cover, keepWorldPose: false);
            piece.Get<Model>()!.CastsShadow = false;
        }
    }

    [Template("Seasons/Snowman")]
    static SceneObject Snowman() =>
        Shape(
            "Snowman",
            static m =>
            {
                m.Use(Surfaces.Matt, white);
                foreach (var (y, size) in (ReadOnlySpan<(double, double)>)[(0.36, 0.86), (0.98, 0.62), (1.42, 0.42)])
                    m.Puff(0, y, 0, size, size * 0.94, size, 2.1, 5);
                m.Use(Surfaces.Gloss, Palette.Soot);
                foreach (var x in (ReadOnlySpan<double>)[-0.07, 0.07])
                    m.Ball(x, 1.48, 0.185, 0.04, 2);
                foreach (var y in (ReadOnlySpan<double>)[0.88, 1.0, 1.12])
                    m.Ball(0, y, 0.305 - Math.Abs(y - 1) * 0.12, 0.05, 2);
                m.Use(Surfaces.Matt, Palette.Orange);
                using (m.Tipped(0, 1.41, 0.18, pitch: 90))
                    m.Lathe(0, 0, 0, [(0.035, 0), (0, 0.22)], 8);
                m.Use(Surfaces.Fabric, Palette.Tomato);
                m.Lathe(0, 1.20, 0, [(0.17, 0), (0.215, 0.03), (0.20, 0.08), (0.15, 0.09)], 16);
                // Her old hat.
                m.Use(Surfaces.Satin, Palette.Plum);
                m.Lathe(0, 1.57, 0, [(0.26, 0), (0.26, 0.02), (0.16, 0.03), (0.15, 0.24), (0, 0.25)], 16);
                m.Use(Surfaces.RawWood, Palette.Bark);
                foreach (var side in (ReadOnlySpan<double>)[-1, 1])
                    m.Bar((side * 0.28, 1.05, 0), (side * 0.72, 1.32, 0.06), 0.016, 5);
            },
            new Solid(0.8, 1.6, 0.8)
        );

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
                    double y = 0.5 + i * 0.72,
                        wide = 1.25 - i * 0.27;
                    m.Use(Surfaces.Foliage, Palette.HedgeBody * 0.8f);
                    m.Lathe(0, y, 0, [(0.1, 0.12), (wide, 0), (wide * 0.45, 0.62), (0.06, 1.15)], 14, a => 1 + 0.07 * Math.Cos(a * 7 + i));
                    m.Use(Surfaces.Matt, white);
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

    [Template("Seasons/SnowFall")]
    static SceneObject SnowFall() =>
        Falling(
            "Snow falls",
            static p =>
            {
                p.Rate = 260;
                p.Life = 8;
                p.Speed = 1.1f;
                p.Size = 0.07f;
                p.EndSize = 0.07f;
                p.Spread = 14;
                p.Color = white;
            }
        );

    // -- rain

    [Template("Seasons/Puddles")]
    static SceneObject Puddles() =>
        Shape(
            "Puddles",
            static m =>
            {
                m.Use(Surfaces.Water, new Color(0.62f, 0.70f, 0.80f, 0.45f));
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

    [Template("Seasons/RainFall")]
    static SceneObject RainFall() =>
        Falling(
            "Rain falls",
            static p =>
            {
                p.Rate = 500;
                p.Life = 1.1f;
                p.Speed = 8.5f;
                p.Size = 0.035f;
                p.EndSize = 0.035f;
                p.Spread = 1;
                p.Color = new(0.80f, 0.87f, 0.96f, 0.7f);
            }
        );

    /// <summary>Over the gardens before and behind the house; never inside.</summary>
    static SceneObject Falling(string name, Action<Particles> fill)
    {
        var cloud = new SceneObject(name);
        // Particles rise from their object, so it hangs upside down.
        var source = new SceneObject("Source") { LocalRotation = Turn.Of(180, 0) };
        source.SetParent(cloud, keepWorldPose: false);
        source.Add<Particles>(p =>
        {
            p.Area = new(30, 0.2f, 12);
            p.Gravity = 0;
            fill(p);
            p.EndColor = p.Color;
        });
        cloud.Add(new SceneOptimizer { objectsToDisableForLowEndDevices = [source] });
        return cloud;
    }
}
