using Content.Pictures;

namespace Content.Gags;

/// <summary>What comes out of her or lies on her, and what flies up once where something happens.</summary>
enum Trace
{
    // These go on until they are hidden.
    Tears,
    Sweat,
    EarSteam,
    Steam,
    Smoke,
    Fire,
    FireBreath,
    Spray,
    Pour,

    /// A bucketful from so high above her bun, which throws it off to all sides but the front.
    Douse,

    /// Half a metre wide, for a cloud or a shower's head.
    Rain,
    Stink,
    Bubbles,
    Stars,
    Bees,
    Snores,
    Sleep,
    Glints,
    Twinkles,
    Foam,
    BathCap,
    Puddle,

    // These happen once.
    Dust,
    Splash,
    Sparks,
    Crumbs,
    Blast,
    Pow,
    Splat,
}

/// <summary>How each trace looks, and where on a body it belongs.</summary>
static class TraceLooks
{
    public static readonly Color Water = "7CCBF5";

    public static (Bone Bone, Spot At) PlaceOf(Trace trace) =>
        trace switch
        {
            Trace.Tears => (Bone.Head, (0, 0.14, 0.13)),
            Trace.Sweat => (Bone.Head, (0, 0.26, 0.08)),
            Trace.EarSteam => (Bone.Head, (0, 0.14, 0)),
            Trace.FireBreath or Trace.Spray or Trace.Snores => (Bone.Head, (0, 0.03, 0.17)),
            Trace.Stars => (Bone.Head, (0, 0.46, 0)),
            Trace.Bees => (Bone.Head, (0, 0.22, 0)),
            Trace.BathCap => (Bone.Head, (0, 0.24, -0.02)),
            Trace.Foam or Trace.Bubbles or Trace.Stink or Trace.Fire => (Bone.Chest, default),
            _ => (Bone.Head, (0, 0.45, 0)),
        };

    /// <summary>The light that some throw around them.</summary>
    static readonly Dictionary<Trace, (Color Color, float Strength, float Seconds)> gleams = new()
    {
        [Trace.Fire] = ("FF8A2A", 1.1f, 0),
        [Trace.FireBreath] = ("FF7A1E", 1.6f, 0),
        [Trace.Blast] = ("FFB04A", 2.5f, 0.7f),
        [Trace.Sparks] = ("FFD84A", 1.2f, 0.4f),
        [Trace.Stink] = ("A6E046", 0.35f, 0),
    };

    public static SceneObject Make(Trace trace, float size, Color? color)
    {
        var whole = new SceneObject(trace.ToString());
        if (gleams.TryGetValue(trace, out var gleam))
            whole.Add(
                new Gleam
                {
                    Colors = [color ?? gleam.Color],
                    Strength = gleam.Strength,
                    Reach = 2.2f + size,
                    Seconds = gleam.Seconds,
                }
            );
        var water = color ?? Water;
        var white = color ?? Color.White;
        switch (trace)
        {
            case Trace.Tears:
                // From the outer corners of her eyes, clear of her cheeks.
                Pair(
                    0.085f,
                    pitch: 12,
                    roll: 27,
                    // Fat drops: a stream would look like a hose.
                    () =>
                    {
                        var drops = Specks.Drops(water, rate: 9, speed: 1.75f, spread: 11, life: 0.85f, across: 0.085f);
                        drops.Stretch = 0.1f;
                        return drops;
                    }
                );
                break;
            case Trace.Sweat:
                Pair(0.13f, pitch: 0, roll: 42, () => Specks.Drops(water, rate: 3, speed: 1.4f, spread: 24, life: 0.5f, across: 0.055f));
                break;
            case Trace.EarSteam:
                Pair(
                    0.14f,
                    pitch: 0,
                    roll: 74,
                    () => Specks.Puffs(white, rate: 11, speed: 2.6f, spread: 5, life: 0.75f, 0.07f, 0.3f, drag: 4.5f)
                );
                break;
            case Trace.Steam:
                Emit(Specks.Puffs(white, rate: 3.5f, speed: 0.5f, spread: 14, life: 1.5f, 0.12f, 0.3f, area: 0.24f));
                break;
            case Trace.Smoke:
                Emit(Specks.Puffs(color ?? "5A5664", rate: 3, speed: 0.45f, spread: 12, life: 1.5f, 0.1f, 0.24f, area: 0.1f));
                break;
            case Trace.Stink:
                Emit(Specks.Puffs(color ?? "A6D046", rate: 4, speed: 0.45f, spread: 50, life: 1.7f, 0.16f, 0.36f, area: 0.6f));
                break;
            case Trace.Fire:
                Emit(Specks.Puffs("4E4858", rate: 2.5f, speed: 0.8f, spread: 12, life: 1.3f, 0.12f, 0.34f), at: new(0, 0.4f, 0));
                Emit(Specks.Flames("FF7A1E", rate: 16, speed: 0.9f, life: 0.55f, 0.34f, 0.14f, area: 0.26f));
                Emit(Specks.Flames("FFC23A", rate: 8, speed: 0.6f, life: 0.45f, 0.2f, 0.08f, area: 0.16f));
                break;
            case Trace.FireBreath:
                Emit(Specks.Flames("FF7A1E", rate: 26, speed: 2.8f, life: 0.45f, 0.1f, 0.42f), pitch: 86);
                Emit(Specks.Flames("FFC23A", rate: 18, speed: 2.6f, life: 0.32f, 0.06f, 0.24f), pitch: 86);
                break;
            case Trace.Spray:
                // A short gush that comes apart into a fan of drops.
                var gush = Specks.Jet(water, speed: 3.2f, spread: 5, life: 0.55f, across: 0.1f);
                (gush.Size, gush.EndSize, gush.Holds) = (0.07f, 0.22f, 0.55f);
                Emit(gush, pitch: 78);
                Emit(Specks.Drops(water, rate: 34, speed: 3.4f, spread: 14, life: 0.6f, across: 0.045f), pitch: 78);
                break;
            case Trace.Pour:
                // It falls over an edge as one broad band between two thinner ones.
                var band = Specks.Jet(water, speed: 0.5f, spread: 6, life: 0.65f, across: 0.16f);
                band.Holds = 0.8f;
                Emit(band, pitch: 95);
                foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                    Emit(
                        Specks.Jet(water, speed: 0.65f, spread: 10, life: 0.65f, across: 0.06f),
                        pitch: 95,
                        roll: side * 16,
                        at: new(side * 0.07f, 0, 0)
                    );
                break;
            case Trace.Douse:
                const float Bun = -0.42f;
                var fall = Specks.Jet(water, speed: 0.6f, spread: 4, life: 0.25f, across: 0.24f);
                fall.Holds = 1;
                Emit(fall, pitch: 180);
                foreach (var yaw in (ReadOnlySpan<int>)[55, 100, 150, 205, 255, 305])
                    Emit(Specks.Jet(water, speed: 1.5f, spread: 4, life: 0.75f, across: 0.12f), pitch: 58, at: new(0, Bun, 0), yaw: yaw);
                break;
            case Trace.Rain:
                var rain = Specks.Drops(water, rate: 60, speed: 2.2f, spread: 5, life: 0.6f, across: 0.045f);
                rain.Area = new(0.5f, 0, 0.34f);
                Emit(rain, pitch: 180);
                break;
            case Trace.Bubbles:
                Emit(Specks.Floating(Specks.Bubble, white, rate: 4, speed: 0.28f, life: 2.2f, across: 0.12f, area: 0.6f));
                break;
            case Trace.Snores:
                Emit(Specks.Floating(Specks.Bubble, white, rate: 1.2f, speed: 0.22f, life: 2.4f, across: 0.14f, area: 0), pitch: 25);
                break;
            case Trace.Sleep:
                // Particles, since letters of flat wood are lines from the side.
                var letters = Specks.Floating(Specks.Zed, Color.White, rate: 1.5f, speed: 0.3f, life: 1.9f, across: 0.17f, area: 0);
                (letters.Upright, letters.Spread) = (1, 12);
                Emit(letters, roll: 20);
                break;
            case Trace.Glints:
                Emit(Specks.Floating(Specks.Star, color ?? "FFF3B0", rate: 4, speed: 0.02f, life: 0.5f, across: 0.09f, area: 0.03f));
                break;
            case Trace.Twinkles:
                Emit(Specks.Floating(Specks.Twinkle, color ?? "FFD84A", rate: 7, speed: 0.16f, life: 0.7f, across: 0.13f, area: 0.3f));
                break;
            case Trace.Stars:
                // Each turns against its ring, and so never shows its edge to who sees the face.
                var ring = Spinning(new SceneObject("Ring").Tipped(-10), 220);
                for (var i = 0; i < 5; i++)
                    ring.With(Spinning(On(0, 0, 0, i * 72).Ahead(0.28 * size).Facing(0).Put(Solid(Star)), -220));
                whole.With(ring);
                break;
            case Trace.Bees:
                Spinning(Solid(Swarm).Tipped(18), 330);
                Spinning(Solid(Swarm).Tipped(-24), -250);
                break;
            case Trace.Foam:
                Solid(FoamHeap);
                break;
            case Trace.BathCap:
                Solid(Cap);
                break;
            case Trace.Puddle:
                Solid(Pool, water);
                break;
            case Trace.Dust:
                Emit(Specks.Once(8, Specks.Puffs(color ?? "EFE4D2", 0, speed: 2.5f, spread: 95, life: 0.75f, 0.2f, 0.36f, drag: 5)));
                break;
            case Trace.Splash:
                Emit(Specks.Tongues(water, 9, speed: 5, spread: 44, life: 0.75f, across: 0.15f));
                Emit(Specks.Once(10, Specks.Drops(water, 0, speed: 3.4f, spread: 55, life: 0.85f, across: 0.07f)));
                break;
            case Trace.Crumbs:
                var crumbs = Specks.Drops(color ?? "7A4A2C", 0, speed: 2.6f, spread: 80, life: 0.7f, across: 0.055f);
                crumbs.Stretch = 0.08f;
                Emit(Specks.Once(18, crumbs));
                break;
            case Trace.Sparks:
                Emit(Specks.Sparks(color ?? "FFD84A", 18, speed: 3.2f, across: 0.075f));
                break;
            case Trace.Pow:
                var stars = Specks.Floating(Specks.Star, color ?? "FFD84A", 0, speed: 3, life: 0.45f, across: 0.17f, area: 0);
                (stars.Spread, stars.Drag) = (170, 4);
                Emit(Specks.Once(7, stars));
                break;
            case Trace.Splat:
                // Outwards, so that what was hit is to be seen at once; what sticks is a matter of dirt.
                Emit(Specks.Tongues(color ?? "FFD84A", 10, speed: 3.6f, spread: 120, life: 0.6f, across: 0.17f));
                Emit(Specks.Once(8, Specks.Drops(color ?? "FFD84A", 0, speed: 3.4f, spread: 120, life: 0.75f, across: 0.09f)));
                break;
            case Trace.Blast:
                Emit(Specks.Once(12, Specks.Puffs(color ?? "5A5664", 0, speed: 3.6f, spread: 170, life: 1, 0.4f, 0.75f, drag: 4.5f)));
                Emit(Specks.Once(9, Specks.Flames("FFB02E", 0, speed: 2.8f, life: 0.4f, 0.6f, 0.3f)));
                break;
        }
        return whole;

        void Emit(Particles specks, float pitch = 0, float roll = 0, Vector3 at = default, float yaw = 0)
        {
            specks.Size *= size;
            specks.EndSize *= size;
            specks.Speed *= size;
            specks.Gravity *= size;
            specks.Area *= size;
            whole.With(new SceneObject("Source") { LocalPosition = at * size, LocalAngles = new(pitch, yaw, roll) }.With(specks));
        }

        void Pair(float apart, float pitch, float roll, Func<Particles> make)
        {
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                Emit(make(), pitch, -side * roll, new(side * apart / size, 0, 0));
        }

        SceneObject Solid(Action<MeshBuilder> shape, Color? otherwise = null)
        {
            var solid = Prop(shape, default, size);
            var model = solid.Get<Model>()!;
            model.CastsShadow = false;
            if ((color ?? otherwise) is { } tint)
                model.Material = new("Trace")
                {
                    Tint = tint,
                    Glow = trace == Trace.Foam ? froth.Glow : 0,
                    Roughness = 0.3f,
                    Shine = 0.1f,
                };
            whole.With(solid);
            return solid;
        }

        static SceneObject Spinning(SceneObject thing, float degreesASecond) =>
            thing.With(new Rotate { rotateAngle = Vector3.UnitY, speed = degreesASecond });
    }

    // -- their shapes

    /// <summary>Soft and smooth: light goes a little way into it. Not quite white, or a bright room would burn its shape out.</summary>
    static readonly Material froth = new("Froth")
    {
        Roughness = 0.6f,
        Shine = 0.05f,
        Glow = 0.06f,
    };

    /// <summary>Foam where light reaches it, and in its creases.</summary>
    public static Color Froth(double shade)
    {
        var dark = (float)Math.Clamp(shade, 0, 1);
        return new(0.9f - 0.34f * dark, 0.92f - 0.26f * dark, 0.96f - 0.14f * dark);
    }

    static void Star(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Sun);
        var outline = Enumerable
            .Range(0, 10)
            .Select(i =>
                (i % 2 == 0 ? 0.062 : 0.028) is var reach
                    ? (Math.Sin(-i * Math.PI / 5) * reach, Math.Cos(i * Math.PI / 5) * reach)
                    : default
            )
            .ToArray();
        m.Plate(outline, -0.012, 0.012, 0.004, hasBack: true);
    }

    static void Swarm(MeshBuilder m)
    {
        for (var i = 0; i < 9; i++)
            using (m.At(0, m.Between(-0.2, 0.3), 0, yaw: i * 40))
            {
                var away = m.Between(0.28, 0.48);
                m.Use(Surfaces.Satin, Palette.Sun);
                m.Puff(0, 0, away, 0.07, 0.042, 0.042, 2, 2);
                m.Use(Surfaces.Satin, Palette.Ink);
                m.Puff(0, 0, away, 0.018, 0.047, 0.047, 2, 2);
                m.Ball(0.034, 0, away, 0.03, 2);
                m.Use(Surfaces.Satin, Color.White);
                m.Puff(0, 0.03, away, 0.03, 0.012, 0.08, 2, 2);
            }
    }

    /// <summary>Half a metre across; stretch it for a tub. Lobes of whipped foam that melt into each other, and a few bubbles on them.</summary>
    static void FoamHeap(MeshBuilder m)
    {
        const double Soft = 0.018;
        (Vector3 At, double Radius)[] lobes =
        [
            (new(0, 0.02f, 0), 0.2),
            .. Enumerable
                .Range(0, 9)
                .Select(i => (new Vector3((float)Math.Sin(i * 2.4), -0.12f, (float)Math.Cos(i * 2.4)) * 0.155f, 0.085 + i % 3 * 0.022)),
            (new(0.09f, 0.13f, 0.05f), 0.105),
            (new(-0.1f, 0.11f, 0.07f), 0.09),
            (new(0.01f, 0.13f, -0.1f), 0.1),
            (new(-0.02f, 0.215f, 0.01f), 0.075),
        ];
        m.Use(froth);
        m.Sheet(
            56,
            36,
            (u, v) => Way(u, v) * (float)Reach(Way(u, v)),
            flipped: true,
            closed: true,
            paint: (u, v) => Froth(Crease(Way(u, v)) * 0.9 + Math.Max(0, -Way(u, v).Y) * 0.5)
        );
        m.Use(Surfaces.Gloss, "DDF4FF");
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = Math.SinCos(i * 1.9 + 0.4);
            var way = Vector3.Normalize(new((float)sin, 0.35f + i % 3 * 0.4f, (float)cos));
            var at = way * (float)Reach(way);
            m.Ball(at.X, at.Y, at.Z, 0.03 + i % 3 * 0.014, 3);
        }

        static Vector3 Way(double round, double down)
        {
            var (sin, cos) = Math.SinCos(round * Math.Tau);
            var (around, up) = Math.SinCos(down * Math.PI);
            return new((float)(sin * around), (float)up, (float)(cos * around));
        }

        // How far out the outermost lobe is that way; where two meet, the crease is rounded.
        double Reach(Vector3 way) => Soft * Math.Log(Lobes(way).Sum);

        // 0 on a lobe, and most where several meet.
        double Crease(Vector3 way) => Lobes(way) is var (sum, highest) ? Math.Log(sum / highest) : 0;

        (double Sum, double Highest) Lobes(Vector3 way)
        {
            double sum = 0,
                highest = 0;
            foreach (var (at, radius) in lobes)
            {
                double along = Vector3.Dot(at, way),
                    aside = radius * radius - at.LengthSquared() + along * along;
                if (aside <= 0)
                    continue;
                var lobe = Math.Exp((along + Math.Sqrt(aside)) / Soft);
                sum += lobe;
                highest = Math.Max(highest, lobe);
            }
            return (sum, highest);
        }
    }

    /// <summary>Tall enough for her bun.</summary>
    static void Cap(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Pink);
        (double, double)[] profile = [(0.15, 0), (0.2, 0.06), (0.222, 0.16), (0.222, 0.28), (0.19, 0.39), (0.1, 0.47), (0, 0.49)];
        using (m.Tipped(0, 0, 0, pitch: -10))
        {
            m.Lathe(0, 0, 0, Curve.Soft(4, profile), 72, angle => 1 + 0.02 * Math.Cos(angle * 12), exact: true);
            m.Use(Surfaces.Satin, Palette.Ivory);
            for (var i = 0; i < 16; i++)
                m.Ball(Math.Sin(i * Math.Tau / 16) * 0.158, 0, Math.Cos(i * Math.Tau / 16) * 0.158, 0.066, 3);
            for (var i = 0; i < 18; i++)
            {
                var (radius, height) = profile[2 + i % 3];
                using (m.At(0, height, 0, yaw: i * 20))
                    m.Puff(0, 0, radius, 0.05, 0.05, 0.022, 2, 4);
            }
        }
    }

    /// <summary>A flat puddle with a thick rim, and drops beside it.</summary>
    static void Pool(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Color.White);
        m.Lathe(
            0,
            0.002,
            0,
            [(0.5, 0), (0.495, 0.014), (0.465, 0.02), (0.43, 0.012), (0, 0.009)],
            40,
            angle => 1 + 0.13 * Math.Sin(angle * 3) + 0.08 * Math.Cos(angle * 5 + 1) + 0.04 * Math.Sin(angle * 9),
            exact: true
        );
        for (var i = 0; i < 5; i++)
            m.Puff(
                Math.Sin(i * 1.4) * (0.6 + i % 2 * 0.08),
                0.008,
                Math.Cos(i * 1.4) * (0.62 + i % 3 * 0.05),
                0.05 + i % 3 * 0.025,
                0.02,
                0.045 + i % 3 * 0.02,
                2,
                3
            );
    }
}
