/*
 * Lays out the back garden round a sunken pool. Build draws the basin and the water, adds solid
 * blocks for the floor and the steps, and then places plants, furniture and marks. GetsWet adds
 * the volume that notices what falls in, together with two hidden splashes that it hands to
 * PoolWater. Everything about the pool is measured from Water, Depth and Surface, with the ground
 * at height 0, while most of the garden has fixed coordinates that don't follow if the pool moves.
 */
using Content.Gags;
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>The back garden round the pool, where she lies in the sun and nobody may splash.</summary>
static class Pool
{
    public static readonly Area Water = new(2, -8, 12, -1);
    /// <summary>
    /// Depth counts down from the ground and Surface is a height, hence the signs. The water itself
    /// is 1.4 - 0.16 = 1.24 deep.
    /// </summary>
    const double Depth = 1.4,
        Surface = -0.16;

    public static void Build(Site garden)
    {
        garden.Build("Pool", Basin);
        garden.Build(
            "Water",
            static m =>
            {
                m.Use(Surfaces.Water, "8FD3E2B0");
                m.Floor(Water.West, Water.South, Water.East, Water.North, Surface);
            }
        );
        GetsWet(garden.Object);
        garden.Block(Water.West, -Depth - 0.3, Water.South, Water.East, -Depth, Water.North);
        // Solid steps that repeat the ones drawn in Basin, so change both together. The highest,
        // against the north wall, ends at -1.4 + 5 * 0.235 = -0.225, and each further one is 0.235
        // lower.
        for (var i = 0; i < 5; i++)
            garden.Block(
                Water.West,
                -Depth,
                Water.North - 0.36 * (i + 1),
                Water.West + 1.8,
                -Depth + (5 - i) * 0.235,
                Water.North - 0.36 * i
            );

        garden.Put(Lounger, 7, 1.5, 180, name: "PoolChair");
        garden.Put(Parasol, 8.2, 1.9);
        garden.Put(Tables.Side, 6.05, 1.7);
        garden.Put(China.Glass, 6.05, 1.7, y: 0.577);
        garden.Put(Board, 7, -8.4);
        // The ring's tube reaches from -0.06 to 0.16 in its own axes, so here from -0.24 to -0.02.
        // It floats with its lower part under the surface at -0.16.
        garden.Put(Ring, 9.6, -5.4, y: Surface - 0.02);
        Greenery.Tree(garden, "Old tree", 6.2, 4.6, 19.5, 3.5);
        garden.Put(Greenery.Topiary("Figure", isCone: false), 5.0, 8.2);
        garden.Put(Greenery.Topiary("Figure", isCone: false), 11.0, 8.2);
        foreach (var x in (ReadOnlySpan<double>)[1.9, 4.3])
            garden.Put(ClimbingRoses.Of("Roses", 1.5, 2.6), x, Plan.South - Plan.OuterWall / 2, 180);
        garden.Put(Greenery.Bush("South bush", 1.4), -1.5, -9.6, 180);
        garden.Put(Greenery.Bush("East bush", 1.3), 22.4, -2.0, 90);
        garden.Put(Greenery.Hedge("South hedge", 34, 1.7), 7, -11.6);
        garden.Put(Greenery.Hedge("West hedge", 20, 1.7), -9.6, -2, 90);
        garden.Put(Greenery.Hedge("East hedge", 23, 1.7), 23.6, 0, 90);
        garden.Build("Way to the pool", Way);
        garden.Put(Greenery.Tulips("Tulips", 3.6), 13.8, Plan.South - Plan.OuterWall / 2, 180);
        garden.Put(GardenTools.Croquet, -4.6, -5.6);
        garden.Put(FrontGarden.Sign, -1.4, -3.2, 30);
        garden.Put(GardenTools.RoundBed, 15.6, 5.4);
        garden.Put(GardenTools.RoundBed, 1.4, 4.6);
        garden.Put(GardenTools.Wheelbarrow, -3.4, 5.2, 60);
        garden.Mark("launcher", 14, 0, 3, 180);
        garden.Mark("goblin", 0, 0, -4, 90);
    }

    static void GetsWet(SceneObject garden)
    {
        // The area that makes a splash begins at this height, so that a player on the highest step doesn't splash yet.
        const float Top = -0.3f;
        var water = garden.Part("In the water", On((Water.West + Water.East) / 2, Surface, (Water.South + Water.North) / 2));
        var size = new Vector3((float)(Water.East - Water.West), (float)Depth + Top, (float)(Water.North - Water.South));
        // The part sits at the surface, so the box's centre is given relative to that: -0.3 + 0.16
        // - 0.55 = -0.69. The box then spans the heights from -0.3 down to the floor at -1.4.
        Parts.Volume(water, new(0, Top - (float)Surface - size.Y / 2, 0), size);
        // Two splashes are made in advance, a big one for a body and a smaller one for a thing.
        // The bubbles hang under the big one only, so they come with it.
        SceneObject body = Splash("splash_big", drops: 90, speed: 4.6f),
            thing = Splash("splash", drops: 40, speed: 3.4f);
        // Bubbles for a player whose head is under water.
        body.Part("Bubbles", new(0, -0.7f, 0))
            .Add(Specks.Once(40, Specks.Floating(Specks.Bubble, Color.White, 0, speed: 0.5f, life: 1.4f, across: 0.1f, area: 0.9f)));
        water.Add(new PoolWater { splashOfBody = body, splashOfThing = thing });

        SceneObject Splash(string sound, int drops, float speed)
        {
            var up = Specks.Once(drops, Specks.Drops("C9EEFF", 0, speed, spread: 42, life: 1.1f, across: 0.13f));
            // Drops vanish where they fall back into the water.
            up.Shelters = [Below];
            // Hidden until it is needed. The voice plays when the splash wakes, so the sound needs
            // no call of its own.
            var splash = new SceneObject("Splash").With(up).Under(water).Hidden();
            Parts.Voice(splash, sound).PlaysOnWake = true;
            return splash;
        }
    }

    /// <summary>
    /// The space filled by water, from the floor to the surface, as its lowest and highest corners.
    /// </summary>
    static Box Below =>
        new(new((float)Water.West, -(float)Depth, (float)Water.South), new((float)Water.East, (float)Surface, (float)Water.North));

    /// <summary>The tiled pool itself, with steps in one corner, a stone rim and a ladder.</summary>
    static void Basin(MeshBuilder m)
    {
        double x = (Water.West + Water.East) / 2,
            z = (Water.South + Water.North) / 2,
            wide = Water.East - Water.West,
            deep = Water.North - Water.South;
        m.Use(WallTiles, "B8E2EA");
        m.Floor(Water.West, Water.South, Water.East, Water.North, -Depth);
        // Each entry is the middle of one side, the turn that makes its wall face the water, and
        // its length. The wall is then drawn evenly to both sides of that middle.
        foreach (
            var (atX, atZ, yaw, length) in (ReadOnlySpan<(double, double, double, double)>)
                [(x, Water.South, 0, wide), (x, Water.North, 180, wide), (Water.West, z, 90, deep), (Water.East, z, 270, deep)]
        )
            using (m.At(atX, 0, atZ, yaw))
                m.Wall(-length / 2, length / 2, -Depth, 0, []);
        // Steps out of the water.
        for (var i = 0; i < 5; i++)
            m.Box(
                Water.West + 0.9,
                -Depth,
                Water.North - 0.18 - i * 0.36,
                1.8,
                (5 - i) * 0.235,
                0.36,
                0.02,
                Faces.Bottom | Faces.Front | Faces.Left
            );
        m.Use(Matt, Sandstone);
        // The long rows of the rim run on by 0.32 at either end and so fill the corners. Thirteen
        // stones share 10 + 0.64, about 0.82 each, less a gap of 0.012.
        for (var i = 0; i < 13; i++)
            foreach (var edge in (ReadOnlySpan<double>)[Water.South - 0.16, Water.North + 0.16])
                m.Box(
                    Water.West - 0.32 + (i + 0.5) * (wide + 0.64) / 13,
                    0,
                    edge,
                    (wide + 0.64) / 13 - 0.012,
                    0.05,
                    0.36,
                    0.018,
                    Faces.Bottom
                );
        // These rows stop at the pool's corners, which the long rows already cover. The stones
        // overhang the water by 0.02, which hides the top edge of the tiles.
        for (var i = 0; i < 9; i++)
            foreach (var edge in (ReadOnlySpan<double>)[Water.West - 0.16, Water.East + 0.16])
                m.Box(edge, 0, Water.South + (i + 0.5) * deep / 9, 0.36, 0.05, deep / 9 - 0.012, 0.018, Faces.Bottom);
        m.Use(Metal, Steel);
        // Two rails, 0.44 apart. Each rises beside the pool, bends over the rim and goes down just
        // inside the wall to -0.9, which is 0.5 above the floor.
        foreach (var side in (ReadOnlySpan<double>)[-0.22, 0.22])
            m.Tube(
                Curve.Through(
                    4,
                    (Water.East + 0.35, 0.04, -4 + side),
                    (Water.East + 0.35, 0.72, -4 + side),
                    (Water.East - 0.02, 0.80, -4 + side),
                    (Water.East - 0.08, -0.9, -4 + side)
                ),
                0.022,
                7
            );
    }

    /// <summary>A paved strip from the terrace to the water, and stones in the grass from there to the sauna.</summary>
    static void Way(MeshBuilder m)
    {
        const double West = 9.5,
            East = 10.9;
        m.Use(Flags);
        // Begins at 0.34, the outer edge of the rim, whose stones are 0.36 wide round a line at
        // 0.16.
        m.Floor(West, Water.North + 0.34, East, 5.6, 0.012);
        m.Use(Matt, Sandstone);
        for (var i = 0; i < 9; i++)
        {
            // Runs from 0 to 1 over the nine stones, from (13.0, 0.3) to (15.2, -5.6). Every other
            // stone is shifted by 0.12, so the row isn't straight.
            var share = i / 8.0;
            var size = m.Between(0.24, 0.31);
            // The last argument varies the radius by up to 8 percent round the stone. Adding i
            // gives each stone another outline, and the whole number 3 lets the outline close on
            // itself.
            m.Lathe(
                13.0 + share * 2.2 + 0.12 * (i % 2),
                0,
                0.3 - share * 5.9,
                [(size, 0), (size - 0.02, 0.016), (0, 0.018)],
                9,
                a => 1 + 0.08 * Math.Sin(a * 3 + i)
            );
        }
    }

    public static readonly Piece Lounger = new(
        "Lounger",
        m =>
        {
            m.Use(Wood, Honey);
            foreach (var x in (ReadOnlySpan<double>)[-0.33, 0.33])
            {
                m.Box(x, 0.30, 0.18, 0.05, 0.06, 1.36, 0.010);
                foreach (var z in (ReadOnlySpan<double>)[-0.40, 0.78])
                    m.Box(x, 0, z, 0.05, 0.30, 0.06, 0.008, Faces.Bottom);
            }
            m.Use(Fabric, Mustard);
            m.Puff(0, 0.40, 0.22, 0.66, 0.10, 1.26, 7, 4);
            // The back is built upright from its hinge at the seat's rear edge and then leaned as
            // one, so cushion, crest and pillow keep their places on it.
            using (m.Tipped(0, 0.40, -0.40, pitch: -48))
            {
                m.Puff(0, 0.36, 0.02, 0.66, 0.78, 0.10, 7, 4);
                m.Use(Wood, Honey);
                m.Crest(0, 0.74, 0.60, 0.12, 0.04, -0.05, hasBack: true);
                m.Use(Fabric, Plum);
                m.Puff(0, 0.60, 0.09, 0.40, 0.18, 0.10, 3, 4);
            }
        }
    )
    {
        Solids = [new(0.72, 0.45, 1.5, 0.15)],
        Top = (0, 0.46, 0.3),
    };

    static readonly Piece Parasol = new(
        "Parasol",
        m =>
        {
            m.Use(Matt, Sandstone);
            m.Lathe(0, 0, 0, [(0.26, 0), (0.25, 0.07), (0.05, 0.10)], 14);
            m.Use(Wood, Honey);
            m.Bar((0, 0.08, 0), (0, 2.44, 0), 0.022, 7);
            // Ten panels, each a tenth of the circle. The colour goes by even and odd, so the
            // number has to stay even, or two panels of one colour would meet.
            for (var i = 0; i < 10; i++)
            {
                m.Use(Drape, i % 2 == 0 ? Mustard : Ivory);
                var begin = i * Math.Tau / 10;
                m.Sheet(
                    1,
                    4,
                    (u, v) =>
                    {
                        var (s, c) = Math.SinCos(begin + u * Math.Tau / 10);
                        // v runs from the tip to the hem. The square makes the cloth fall faster
                        // further out: it is at 2.42 at the tip, 2.285 halfway and 1.94 at the
                        // hem, 1.35 from the pole.
                        return new((float)(c * v * 1.35), (float)(2.42 - 0.42 * v * v - 0.06 * v), (float)(s * v * 1.35));
                    },
                    0.8,
                    1.4,
                    flipped: true
                );
            }
            m.Use(Metal, Brass);
            m.Lathe(0, 2.40, 0, [(0.03, 0), (0.05, 0.03), (0, 0.14)], 8);
        }
    )
    {
        // Only the pole is solid, so one can walk under the cloth.
        Solids = [new(0.12, 2, 0.12)],
    };

    static readonly Piece Board = new(
        "Springboard",
        m =>
        {
            m.Use(Satin, Ivory);
            // Placed at z = -8.4, the board reaches from -9.1 to -6.7, so 1.3 of it is over the
            // water, while its legs stand on land.
            m.Box(0, 0.44, 0.5, 0.46, 0.05, 2.4, 0.014);
            m.Use(Metal, Steel);
            foreach (var x in (ReadOnlySpan<double>)[-0.20, 0.20])
            foreach (var z in (ReadOnlySpan<double>)[-0.55, 0.05])
                m.Bar((x, 0, z), (x, 0.45, z), 0.022, 7);
            m.Use(Satin, Tomato);
            // The stripe starts at 0.491, just above the board's top at 0.44 + 0.05 = 0.49, so the
            // two don't flicker.
            m.Box(0, 0.491, 1.55, 0.46, 0.003, 0.16, 0, Faces.Bottom);
        }
    )
    {
        // Ends at 0.40 + 0.09 = 0.49, level with the board's top, so feet rest on what is seen.
        Solids = [new(0, 0.40, 0.5, 0.46, 0.09, 2.4)],
    };

    static readonly Piece Ring = new(
        "Swim ring",
        m =>
        {
            for (var i = 0; i < 8; i++)
            {
                m.Use(Gloss, i % 2 == 0 ? Tomato : Ivory);
                var arc = new Vector3[5];
                // Five points make four pieces of an eighth of the circle. The last, at j = 4, is
                // the first of the next arc, so the colours meet without a gap, and the ends need
                // no caps.
                for (var j = 0; j < 5; j++)
                {
                    var (s, c) = Math.SinCos((i + j / 4.0) * Math.Tau / 8);
                    arc[j] = new((float)(c * 0.34), 0.05f, (float)(s * 0.34));
                }
                m.Tube(arc, 0.11, 9, capped: false);
            }
        }
    );
}
