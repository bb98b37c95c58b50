using Content.Pictures;
using SkiaSharp;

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
    Stink,
    Bubbles,
    Stars,
    Bees,
    Snores,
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
    public static (Bone Bone, Spot At) PlaceOf(Trace trace) =>
        trace switch
        {
            Trace.Tears => (Bone.Head, (0, 0.14, 0.13)),
            Trace.Sweat => (Bone.Head, (0, 0.26, 0.08)),
            Trace.EarSteam => (Bone.Head, (0, 0.14, 0)),
            Trace.FireBreath or Trace.Spray or Trace.Snores => (Bone.Head, (0, 0.04, 0.15)),
            Trace.Stars => (Bone.Head, (0, 0.4, 0)),
            Trace.Bees => (Bone.Head, (0, 0.22, 0)),
            Trace.BathCap => (Bone.Head, (0, 0.24, -0.02)),
            Trace.Foam or Trace.Bubbles or Trace.Stink or Trace.Fire => (Bone.Chest, default),
            _ => (Bone.Head, (0, 0.45, 0)),
        };

    public static SceneObject Make(Trace trace, float size, Color? color)
    {
        var whole = new SceneObject(trace.ToString());
        var water = color ?? "7CCBF5";
        var white = color ?? Color.White;
        switch (trace)
        {
            case Trace.Tears:
                Pair(0.06f, pitch: 18, roll: 52, () => Drops(water, rate: 70, speed: 2.1f, spread: 6, life: 0.75f, across: 0.05f));
                break;
            case Trace.Sweat:
                Pair(0.08f, pitch: 10, roll: 45, () => Drops(water, rate: 7, speed: 1.3f, spread: 30, life: 0.45f, across: 0.04f));
                break;
            case Trace.EarSteam:
                Pair(0.12f, pitch: 0, roll: 78, () => Clouds(white, rate: 46, speed: 2.8f, spread: 7, life: 0.6f, 0.04f, 0.3f, drag: 4.5f));
                break;
            case Trace.Steam:
                Emit(Clouds(white.WithAlpha(0.75f), rate: 12, speed: 0.6f, spread: 20, life: 1.4f, 0.1f, 0.45f, area: 0.2f));
                break;
            case Trace.Smoke:
                Emit(Clouds(color ?? "4A4550", rate: 9, speed: 0.4f, spread: 14, life: 1.4f, 0.06f, 0.28f, area: 0.1f));
                break;
            case Trace.Stink:
                Emit(Clouds((color ?? "9CC93C").WithAlpha(0.7f), rate: 10, speed: 0.45f, spread: 60, life: 1.8f, 0.2f, 0.6f, area: 0.4f));
                break;
            case Trace.Fire:
                Emit(Clouds("3E3844", rate: 5, speed: 0.8f, spread: 12, life: 1.3f, 0.1f, 0.4f), at: new(0, 0.35f, 0));
                Emit(Flames("FF7A1E", rate: 44, speed: 0.9f, life: 0.55f, 0.3f, 0.03f, area: 0.26f));
                Emit(Flames("FFE45A", rate: 30, speed: 0.6f, life: 0.4f, 0.2f, 0.02f, area: 0.16f));
                break;
            case Trace.FireBreath:
                Emit(Flames("FF7A1E", rate: 70, speed: 2.8f, life: 0.45f, 0.07f, 0.45f), pitch: 86);
                Emit(Flames("FFE45A", rate: 60, speed: 2.6f, life: 0.32f, 0.05f, 0.22f), pitch: 86);
                break;
            case Trace.Spray:
                Emit(Drops(water, rate: 160, speed: 3.2f, spread: 16, life: 0.5f, across: 0.04f), pitch: 78);
                break;
            case Trace.Bubbles:
                Emit(Floating(bubble, white, rate: 7, speed: 0.28f, life: 2.2f, across: 0.09f, area: 0.6f));
                break;
            case Trace.Snores:
                Emit(Floating(bubble, white, rate: 1.4f, speed: 0.22f, life: 2.4f, across: 0.12f, area: 0), pitch: 25);
                break;
            case Trace.Glints:
                Emit(Floating(star, color ?? "FFF3B0", rate: 4, speed: 0.02f, life: 0.5f, across: 0.09f, area: 0.03f));
                break;
            case Trace.Twinkles:
                Emit(Floating(twinkle, color ?? "FFD84A", rate: 9, speed: 0.16f, life: 0.7f, across: 0.12f, area: 0.3f));
                break;
            case Trace.Stars:
                // Each turns against its ring, and so never shows its edge to who sees the face.
                var ring = Spinning(new SceneObject("Ring").Tipped(12), 220);
                for (var i = 0; i < 5; i++)
                    ring.With(Spinning(GagWords.On(0, 0, 0, i * 72).Ahead(0.28 * size).Facing(0).Put(Solid(Star)), -220));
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
                Emit(Once(16, Clouds(color ?? "EFE4D2", 0, speed: 2.4f, spread: 95, life: 0.8f, 0.16f, 0.42f, drag: 5)));
                break;
            case Trace.Splash:
                Emit(Once(60, Drops(water, 0, speed: 3.2f, spread: 42, life: 0.8f, across: 0.08f)));
                break;
            case Trace.Crumbs:
                Emit(Once(36, Drops(color ?? "7A4A2C", 0, speed: 2.6f, spread: 80, life: 0.7f, across: 0.05f)));
                break;
            case Trace.Sparks or Trace.Pow:
                var sparks = Drops(color ?? "FFD84A", 0, speed: 3, spread: 170, life: 0.45f, across: trace == Trace.Pow ? 0.2f : 0.07f);
                sparks.Picture = star;
                sparks.Gravity = 1;
                sparks.Drag = 4;
                Emit(Once(trace == Trace.Pow ? 9 : 36, sparks));
                break;
            case Trace.Splat:
                var blot = Clouds(color ?? "FFD84A", 0, speed: 0.01f, spread: 0, life: 0.4f, 0.55f, 1.15f);
                blot.Picture = splat;
                blot.EndColor = blot.Color.WithAlpha(0.55f);
                Emit(Once(1, blot));
                Emit(Once(22, Drops(blot.Color, 0, speed: 2.8f, spread: 110, life: 0.7f, across: 0.1f)));
                break;
            case Trace.Blast:
                Emit(Once(24, Clouds(color ?? "4A4550", 0, speed: 3.4f, spread: 170, life: 1.1f, 0.3f, 0.8f, drag: 4.5f)));
                Emit(Once(14, Clouds("FFB02E", 0, speed: 2.6f, spread: 170, life: 0.35f, 0.45f, 0.2f, drag: 4)));
                break;
        }
        return whole;

        void Emit(Particles specks, float pitch = 0, float roll = 0, Vector3 at = default)
        {
            specks.Size *= size;
            specks.EndSize *= size;
            specks.Speed *= size;
            specks.Gravity *= size;
            specks.Area *= size;
            whole.With(
                new SceneObject("Source") { LocalPosition = at * size, LocalAngles = new(pitch, 0, roll) }
                    .Add(specks)
                    .Object
            );
        }

        void Pair(float apart, float pitch, float roll, Func<Particles> make)
        {
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                Emit(make(), pitch, -side * roll, new(side * apart / size, 0, 0));
        }

        SceneObject Solid(Action<MeshBuilder> shape, Color? otherwise = null)
        {
            var solid = GagWords.Prop(shape, default, size);
            var model = solid.Get<Model>()!;
            model.CastsShadow = false;
            if ((color ?? otherwise) is { } tint)
                model.Material = new("Trace")
                {
                    Tint = tint,
                    Roughness = 0.3f,
                    Shine = 0.1f,
                };
            whole.With(solid);
            return solid;
        }

        static SceneObject Spinning(SceneObject thing, float degreesASecond) =>
            thing.Add(new Rotate { rotateAngle = Vector3.UnitY, speed = degreesASecond }).Object;
    }

    // -- kinds of specks

    static Particles Drops(Color color, float rate, float speed, float spread, float life, float across) =>
        new()
        {
            Picture = drop,
            Color = color,
            EndColor = color,
            Rate = rate,
            Speed = speed,
            Spread = spread,
            Life = life,
            Size = across * 0.8f,
            EndSize = across,
            Gravity = 8,
        };

    static Particles Clouds(
        Color color,
        float rate,
        float speed,
        float spread,
        float life,
        float first,
        float last,
        float drag = 0,
        float area = 0
    ) =>
        new()
        {
            Picture = cloud,
            Color = color,
            EndColor = color.WithAlpha(0),
            Rate = rate,
            Speed = speed,
            Spread = spread,
            Life = life,
            Size = first,
            EndSize = last,
            Drag = drag,
            Gravity = -drag * 0.35f,
            Area = new(area, 0, area),
        };

    static Particles Flames(Color color, float rate, float speed, float life, float first, float last, float area = 0)
    {
        var flames = Clouds(color, rate, speed, 10, life, first, last, area: area);
        flames.EndColor = color.Towards("E5301C", 0.6f).WithAlpha(0.6f);
        return flames;
    }

    static Particles Floating(Picture picture, Color color, float rate, float speed, float life, float across, float area)
    {
        var specks = Clouds(color, rate, speed, 30, life, across * 0.4f, across * 1.4f, area: area);
        specks.Picture = picture;
        specks.EndColor = color.WithAlpha(0.6f);
        return specks;
    }

    static Particles Once(int count, Particles specks)
    {
        specks.Burst = count;
        specks.Loops = false;
        specks.Duration = 0.1f;
        return specks;
    }

    // -- their pictures

    static readonly Picture cloud = Drawn(
        "Cloud",
        canvas =>
        {
            ReadOnlySpan<(int X, int Y, int Radius)> lumps =
            [
                (32, 32, 19),
                (19, 28, 13),
                (42, 20, 13),
                (46, 39, 13),
                (26, 45, 13),
                (27, 17, 10),
            ];
            using SKPaint shade = Brush.Soft("D4D2DE", 1.2f),
                light = Brush.Soft(Color.White, 2);
            foreach (var (x, y, radius) in lumps)
                canvas.DrawCircle(x, y, radius, shade);
            foreach (var (x, y, radius) in lumps)
                canvas.DrawCircle(x - 1, y - 2, radius - 4, light);
        }
    );

    static readonly Picture drop = Drawn(
        "Drop",
        canvas =>
        {
            using SKPaint body = Brush.Fill("DCDCDC"),
                light = Brush.Fill(Color.White);
            canvas.DrawCircle(32, 32, 29, body);
            canvas.DrawCircle(27, 27, 18, light);
        }
    );

    static readonly Picture bubble = Drawn(
        "Bubble",
        canvas =>
        {
            using SKPaint skin = Brush.Fill(((Color)"CFEFFF").WithAlpha(0.3f)),
                rim = Brush.Line(Color.White, 3),
                light = Brush.Fill(Color.White);
            canvas.DrawCircle(32, 32, 28, skin);
            canvas.DrawCircle(32, 32, 28, rim);
            canvas.DrawCircle(22, 21, 5, light);
        }
    );

    static readonly Picture star = Drawn(
        "Star",
        canvas =>
        {
            using var path = SKPath.ParseSvgPathData("M32 1L40 22 63 24 45 39 51 61 32 49 13 61 19 39 1 24 24 22Z");
            using var light = Brush.Fill(Color.White);
            canvas.DrawPath(path, light);
        }
    );

    /// With four points, so that nobody takes it for a star to collect.
    static readonly Picture twinkle = Drawn(
        "Twinkle",
        canvas =>
        {
            using var path = SKPath.ParseSvgPathData("M32 1Q36 28 63 32 36 36 32 63 28 36 1 32 28 28 32 1Z");
            using var light = Brush.Fill(Color.White);
            canvas.DrawPath(path, light);
        }
    );

    static readonly Picture splat = new(
        "Trace Splat",
        192,
        192,
        canvas =>
        {
            using SKPaint body = Brush.Fill("E4E4E4"),
                light = Brush.Fill(Color.White);
            for (var i = 0; i < 11; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11);
                var reach = 62 + i * 37 % 24;
                using var ray = Brush.Line("E4E4E4", 9 + i % 3 * 3);
                canvas.DrawLine(96, 96, 96 + sin * reach, 96 + cos * reach, ray);
                canvas.DrawCircle(96 + sin * reach, 96 + cos * reach, 7 + i % 3 * 1.5f, body);
            }
            canvas.DrawCircle(96, 96, 48, body);
            canvas.DrawCircle(93, 92, 38, light);
        }
    );

    static Picture Drawn(string name, Action<SKCanvas> draw) => new($"Trace {name}", 64, 64, draw);

    // -- their shapes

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

    /// <summary>Half a metre across; stretch it for a tub.</summary>
    static void FoamHeap(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "FFFDFB");
        m.Puff(0, 0, 0, 0.5, 0.42, 0.46, 2, 4);
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = Math.SinCos(i * 2.4);
            var rise = 1 - i / 16.0;
            var away = 0.24 * Math.Sqrt(1 - rise * rise);
            m.Ball(sin * away, rise * 0.19, cos * away, m.Between(0.11, 0.19), 3);
        }
    }

    /// <summary>Tall enough for her bun.</summary>
    static void Cap(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Pink);
        (double, double)[] profile = [(0.15, 0), (0.2, 0.06), (0.215, 0.16), (0.2, 0.28), (0.165, 0.38), (0.09, 0.45), (0, 0.47)];
        using (m.Tipped(0, 0, 0, pitch: -10))
        {
            m.Lathe(0, 0, 0, profile, 24, angle => 1 + 0.035 * Math.Cos(angle * 12), exact: true);
            m.Use(Surfaces.Satin, Palette.Ivory);
            for (var i = 0; i < 16; i++)
                m.Ball(Math.Sin(i * Math.Tau / 16) * 0.158, 0, Math.Cos(i * Math.Tau / 16) * 0.158, 0.066, 2);
            for (var i = 0; i < 18; i++)
            {
                var (radius, height) = profile[2 + i % 3];
                using (m.At(0, height, 0, yaw: i * 20))
                    m.Puff(0, 0, radius, 0.05, 0.05, 0.022, 2, 2);
            }
        }
    }

    /// <summary>On brow, cheeks and the tip of the nose.</summary>
    public static void Smudges(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "34343C");
        m.Puff(0.08, 0.075, 0.105, 0.07, 0.06, 0.05, 2, 3);
        m.Puff(-0.085, 0.06, 0.095, 0.06, 0.08, 0.05, 2, 3);
        m.Puff(0.02, 0.27, 0.105, 0.11, 0.05, 0.04, 2, 3);
        m.Ball(0, 0.122, 0.232, 0.05);
    }

    static void Pool(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Color.White);
        m.Lathe(
            0,
            0.012,
            0,
            [(0.5, 0), (0.48, 0.008), (0, 0.009)],
            28,
            angle => 1 + 0.12 * Math.Sin(angle * 3) + 0.07 * Math.Cos(angle * 5),
            exact: true
        );
    }
}
