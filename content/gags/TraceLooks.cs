namespace Content.Gags;

/// <summary>Effects that come out of her, lie on her, or fly up once where something happens.</summary>
enum Trace
{
    // These effects last until they are hidden.
    Tears,
    Sweat,
    EarSteam,
    Steam,
    Smoke,
    Fire,
    FireBreath,
    Spray,
    Pour,

    /// A bucket of water from high above. Her bun throws the water off on all sides except the front.
    Douse,

    /// Only the water that splashes off her bun, without the stream that falls on it.
    Bell,

    /// Rain half a metre wide, from a cloud or a shower head.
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

    // These effects play once.
    Dust,
    Splash,
    Sparks,
    Crumbs,
    Blast,
    Pow,
    Splat,
}

/// <summary>How each trace looks, and where on a body it belongs.</summary>
static partial class TraceLooks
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

    /// <summary>Traces that light up their surroundings.</summary>
    static readonly Dictionary<Trace, (Color Color, float Strength, float Seconds)> gleams = new()
    {
        [Trace.Fire] = ("FF8A2A", 1.1f, 0),
        [Trace.FireBreath] = ("FF7A1E", 1.6f, 0),
        [Trace.Blast] = ("FFB04A", 2.5f, 0.7f),
        [Trace.Sparks] = ("FFD84A", 1.2f, 0.4f),
        [Trace.Stink] = ("A6E046", 0.35f, 0),
    };

    /// <summary>Builds each trace, a comic effect such as tears or fire. Longer ones have a method of the same name below.</summary>
    static readonly Dictionary<Trace, Action<TraceParts>> looks = new()
    {
        [Trace.Tears] = Tears,
        [Trace.Sweat] = t =>
            t.Pair(0.13f, pitch: 0, roll: 42, () => Specks.Drops(t.Water, rate: 3, speed: 1.4f, spread: 24, life: 0.5f, across: 0.055f)),
        [Trace.EarSteam] = t =>
            t.Pair(
                0.14f,
                pitch: 0,
                roll: 74,
                () => Specks.Puffs(t.White, rate: 11, speed: 2.6f, spread: 5, life: 0.75f, 0.07f, 0.3f, drag: 4.5f)
            ),
        [Trace.Steam] = t => t.Emit(Specks.Puffs(t.White, rate: 3.5f, speed: 0.5f, spread: 14, life: 1.5f, 0.12f, 0.3f, area: 0.24f)),
        [Trace.Smoke] = t =>
            t.Emit(Specks.Puffs(t.Tint ?? "5A5664", rate: 3, speed: 0.45f, spread: 12, life: 1.5f, 0.1f, 0.24f, area: 0.1f)),
        [Trace.Stink] = t =>
            t.Emit(Specks.Puffs(t.Tint ?? "A6D046", rate: 4, speed: 0.45f, spread: 50, life: 1.7f, 0.16f, 0.36f, area: 0.6f)),
        [Trace.Fire] = Fire,
        [Trace.FireBreath] = FireBreath,
        [Trace.Spray] = Spray,
        [Trace.Pour] = Pour,
        [Trace.Douse] = Douse,
        [Trace.Bell] = t => Bell(t, 0),
        [Trace.Rain] = Rain,
        [Trace.Bubbles] = t =>
            t.Emit(Specks.Floating(Specks.Bubble, t.White, rate: 4, speed: 0.28f, life: 2.2f, across: 0.12f, area: 0.6f)),
        [Trace.Snores] = t =>
            t.Emit(Specks.Floating(Specks.Bubble, t.White, rate: 1.2f, speed: 0.22f, life: 2.4f, across: 0.14f, area: 0), pitch: 25),
        [Trace.Sleep] = Sleep,
        [Trace.Glints] = t =>
            t.Emit(Specks.Floating(Specks.Star, t.Tint ?? "FFF3B0", rate: 4, speed: 0.02f, life: 0.5f, across: 0.09f, area: 0.03f)),
        [Trace.Twinkles] = t =>
            t.Emit(Specks.Floating(Specks.Twinkle, t.Tint ?? "FFD84A", rate: 7, speed: 0.16f, life: 0.7f, across: 0.13f, area: 0.3f)),
        [Trace.Stars] = Stars,
        [Trace.Bees] = Bees,
        [Trace.Foam] = t => t.Solid(FoamHeap, glow: FoamGlow),
        [Trace.BathCap] = t => t.Solid(Cap),
        [Trace.Puddle] = t => t.Solid(Pool, t.Water),
        [Trace.Dust] = t =>
            t.Emit(Specks.Once(8, Specks.Puffs(t.Tint ?? "EFE4D2", 0, speed: 2.5f, spread: 95, life: 0.75f, 0.2f, 0.36f, drag: 5))),
        [Trace.Splash] = Splash,
        [Trace.Crumbs] = Crumbs,
        [Trace.Sparks] = t => t.Emit(Specks.Sparks(t.Tint ?? "FFD84A", 18, speed: 3.2f, across: 0.075f)),
        [Trace.Pow] = Pow,
        [Trace.Splat] = Splat,
        [Trace.Blast] = Blast,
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
        looks[trace](new(whole, size, color));
        return whole;
    }

    static void Tears(TraceParts t)
    {
        // Tears start at the outer corners of her eyes, clear of her cheeks.
        t.Pair(
            0.085f,
            pitch: 12,
            roll: 27,
            // Fat drops, because a stream would look as if it came from a hose.
            () =>
            {
                var drops = Specks.Drops(t.Water, rate: 9, speed: 1.75f, spread: 11, life: 0.85f, across: 0.085f);
                drops.Stretch = 0.1f;
                return drops;
            }
        );
    }

    static void Fire(TraceParts t)
    {
        t.Emit(Specks.Puffs("4E4858", rate: 2.5f, speed: 0.8f, spread: 12, life: 1.3f, 0.12f, 0.34f), at: new(0, 0.4f, 0));
        t.Emit(Specks.Flames("FF7A1E", rate: 16, speed: 0.9f, life: 0.55f, 0.34f, 0.14f, area: 0.26f));
        t.Emit(Specks.Flames("FFC23A", rate: 8, speed: 0.6f, life: 0.45f, 0.2f, 0.08f, area: 0.16f));
    }

    static void FireBreath(TraceParts t)
    {
        t.Emit(Specks.Flames("FF7A1E", rate: 26, speed: 2.8f, life: 0.45f, 0.1f, 0.42f), pitch: 86);
        t.Emit(Specks.Flames("FFC23A", rate: 18, speed: 2.6f, life: 0.32f, 0.06f, 0.24f), pitch: 86);
    }

    static void Spray(TraceParts t)
    {
        // A short gush that breaks up into a fan of drops.
        var gush = Specks.Jet(t.Water, speed: 3.2f, spread: 5, life: 0.55f, across: 0.1f);
        (gush.Size, gush.EndSize, gush.Holds) = (0.07f, 0.22f, 0.55f);
        t.Emit(gush, pitch: 78);
        t.Emit(Specks.Drops(t.Water, rate: 34, speed: 3.4f, spread: 14, life: 0.6f, across: 0.045f), pitch: 78);
    }

    static void Pour(TraceParts t)
    {
        // The liquid falls over an edge as one broad band between two thinner ones.
        var band = Specks.Jet(t.Water, speed: 0.5f, spread: 6, life: 0.65f, across: 0.16f);
        band.Holds = 0.8f;
        t.Emit(band, pitch: 95);
        foreach (var side in BothSides)
            t.Emit(
                Specks.Jet(t.Water, speed: 0.65f, spread: 10, life: 0.65f, across: 0.06f),
                pitch: 95,
                roll: side * 16,
                at: new(side * 0.07f, 0, 0)
            );
    }

    static void Douse(TraceParts t)
    {
        const float Bun = -0.42f;
        var fall = Specks.Jet(t.Water, speed: 0.6f, spread: 4, life: 0.25f, across: 0.24f);
        fall.Holds = 1;
        t.Emit(fall, pitch: 180);
        Bell(t, Bun);
    }

    static void Bell(TraceParts t, float up)
    {
        foreach (var yaw in (ReadOnlySpan<int>)[55, 100, 150, 205, 255, 305])
            t.Emit(Specks.Jet(t.Water, speed: 1.5f, spread: 4, life: 0.75f, across: 0.12f), pitch: 58, at: new(0, up, 0), yaw: yaw);
    }

    static void Rain(TraceParts t)
    {
        var rain = Specks.Drops(t.Water, rate: 60, speed: 2.2f, spread: 5, life: 0.6f, across: 0.045f);
        rain.Area = new(0.5f, 0, 0.34f);
        t.Emit(rain, pitch: 180);
    }

    static void Sleep(TraceParts t)
    {
        // The letters are particles, because flat models would look like lines from the side.
        var letters = Specks.Floating(Specks.Zed, Color.White, rate: 1.5f, speed: 0.3f, life: 1.9f, across: 0.17f, area: 0);
        (letters.Upright, letters.Spread) = (1, 12);
        t.Emit(letters, roll: 20);
    }

    static void Stars(TraceParts t)
    {
        // Each star turns the opposite way to the ring, so that it is never edge-on when she is seen from the front.
        var ring = Spinning(new SceneObject("Ring").Tipped(-10), 220);
        for (var i = 0; i < 5; i++)
            ring.With(Spinning(On(0, 0, 0, i * 72).Ahead(0.28 * t.Size).Facing(0).Put(t.Solid(Star)), -220));
        t.Whole.With(ring);
    }

    static void Bees(TraceParts t)
    {
        Spinning(t.Solid(Swarm).Tipped(18), 330);
        Spinning(t.Solid(Swarm).Tipped(-24), -250);
    }

    static void Splash(TraceParts t)
    {
        t.Emit(Specks.Tongues(t.Water, 9, speed: 5, spread: 44, life: 0.75f, across: 0.15f));
        t.Emit(Specks.Once(10, Specks.Drops(t.Water, 0, speed: 3.4f, spread: 55, life: 0.85f, across: 0.07f)));
    }

    static void Crumbs(TraceParts t)
    {
        var crumbs = Specks.Drops(t.Tint ?? "7A4A2C", 0, speed: 2.6f, spread: 80, life: 0.7f, across: 0.055f);
        crumbs.Stretch = 0.08f;
        t.Emit(Specks.Once(18, crumbs));
    }

    static void Pow(TraceParts t)
    {
        var stars = Specks.Floating(Specks.Star, t.Tint ?? "FFD84A", 0, speed: 3, life: 0.45f, across: 0.17f, area: 0);
        (stars.Spread, stars.Drag) = (170, 4);
        t.Emit(Specks.Once(7, stars));
    }

    static void Splat(TraceParts t)
    {
        // The drops fly outwards, so that the victim can be seen at once. Dirt that sticks is added separately.
        t.Emit(Specks.Tongues(t.Tint ?? "FFD84A", 10, speed: 3.6f, spread: 120, life: 0.6f, across: 0.17f));
        t.Emit(Specks.Once(8, Specks.Drops(t.Tint ?? "FFD84A", 0, speed: 3.4f, spread: 120, life: 0.75f, across: 0.09f)));
    }

    static void Blast(TraceParts t)
    {
        t.Emit(Specks.Once(12, Specks.Puffs(t.Tint ?? "5A5664", 0, speed: 3.6f, spread: 170, life: 1, 0.4f, 0.75f, drag: 4.5f)));
        t.Emit(Specks.Once(9, Specks.Flames("FFB02E", 0, speed: 2.8f, life: 0.4f, 0.6f, 0.3f)));
    }

    static SceneObject Spinning(SceneObject thing, float degreesASecond) =>
        thing.With(new Rotate { rotateAngle = Vector3.UnitY, speed = degreesASecond });
}
