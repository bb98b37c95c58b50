using Content.Gags;
using Content.Pictures;

namespace Content.School;

/// <summary>Puffs, sparks and sprays. Each is hidden until something shows it.</summary>
static class Effects
{
    public static readonly Color Smoke = "5A5664",
        Dust = "F2E4C8",
        Water = TraceLooks.Water,
        Flame = "FFB02E",
        Steam = Color.White;

    static readonly Picture snippet = new(
        "snippet",
        16,
        16,
        canvas => canvas.DrawRect(2, 5, 12, 6, new() { Color = Color.White.ToSkia() })
    );

    /// <summary>A comic effect, such as tears, fire or stars. The levels in the house use the same ones.</summary>
    public static SceneObject Comic(this SceneObject parent, Trace trace, Vector3 at = default, float size = 1, Color? color = null)
    {
        var effect = Gags.GagWords.Effect(trace, default, size, color).Under(parent);
        effect.LocalPosition = at;
        return effect;
    }

    /// <summary>Chalk that is sneezed out in front of a face.</summary>
    public static SceneObject Sneeze(this SceneObject face, float size)
    {
        var dust = face.Comic(Trace.Dust, new(0, -0.12f, 0.35f), size, Looks.Chalk);
        dust.InChildren<Particles>()!.Area = new Vector3(0.4f, 0.25f, 0.5f) * size;
        return dust;
    }

    /// <summary>Green clouds that shoot out of somebody's bottom and hang about.</summary>
    public static SceneObject Fart(this SceneObject hips, float size)
    {
        var gas = hips.Comic(Trace.Stink, new(0, -0.1f, -0.15f), size);
        var clouds = gas.InChildren<Particles>()!;
        clouds.Color = "86C21E";
        clouds.Rate = 11;
        clouds.Speed = 3.2f * size;
        clouds.Drag = 3.5f;
        clouds.Spread = 28;
        clouds.Life = 1.1f;
        clouds.Area = default;
        gas.LocalAngles = new(-115, 0, 0);
        var lingers = hips.Comic(Trace.Stink, new(0, 0, -0.15f), size, "86C21E");
        lingers.InChildren<Particles>()!.Rate = 5;
        lingers.InChildren<Particles>()!.Area = new(size, 0, size * 0.4f);
        return hips.Together("Fart", default, all => [gas.Under(all), lingers.Under(all)]);
    }

    /// <summary>The mirror ball on its chain, with its beams.</summary>
    public static SceneObject Disco(this SceneObject dancer, float height)
    {
        var ball = dancer.Circling(Looks.DiscoBall, new(0, height - 0.22f, 0));
        ball.LocalScale = new(1.5f);
        ball.Get<Spins>()!.DegreesPerSecond = 70;
        ball.Add(new Gleam { Colors = Palette.Toys, Strength = 1.4f });
        ball.Thing(Looks.Beams, new(0, 0.15f, 0)).Get<Model>()!.CastsShadow = false;
        return ball;
    }

    /// <summary>A soft cloud that puffs out all at once.</summary>
    public static SceneObject Puff(this SceneObject parent, Color color, Vector3 at = default, float size = 1, float life = 0.9f) =>
        parent.Emit("Puff", at, Specks.Once(8, Specks.Puffs(color, 0, 1.6f * size, 110, life, 0.3f * size, 0.55f * size, drag: 2.5f)));

    /// <summary>Drops or crumbs that fly up and fall, all at once.</summary>
    public static SceneObject Spray(
        this SceneObject parent,
        Color color,
        Vector3 at = default,
        float speed = 3,
        int count = 8,
        float size = 0.09f
    ) => parent.Emit("Spray", at, Specks.Tongues(color, count, speed, 65, speed / 4, size));

    /// <summary>A cloud that keeps billowing for as long as it is shown.</summary>
    public static SceneObject Plume(
        this SceneObject parent,
        Color color,
        Vector3 at = default,
        float size = 1,
        float speed = 0.7f,
        float spread = 20
    ) => parent.Emit("Plume", at, Specks.Puffs(color, 6, speed, spread, 0.9f, 0.14f * size, 0.32f * size));

    public static SceneObject Fountain(
        this SceneObject parent,
        Color color,
        Vector3 at = default,
        float speed = 1.8f,
        float size = 0.05f
    ) => parent.Emit("Fountain", at, Specks.Jet(color, speed, 20, 0.6f, size));

    /// <summary>The sparks of a fuse, or of a short circuit.</summary>
    public static SceneObject Sparkling(this SceneObject parent, Color color, Vector3 at = default, float speed = 1.8f)
    {
        var sparks = Specks.Sparks(color, 0, speed, 0.05f);
        (sparks.Rate, sparks.Loops, sparks.Spread) = (22, true, 50);
        return parent.Emit("Sparkling", at, sparks);
    }

    /// <summary>Twinkles that say: something here is worth a look.</summary>
    public static SceneObject Twinkling(this SceneObject parent, Vector3 at = default, float size = 1, float wide = 0.3f) =>
        parent.Emit("Twinkling", at, Specks.Floating(Specks.Twinkle, "FFE07A", 6, 0.4f, 0.9f, 0.2f * size, wide));

    /// <summary>A lot of water that bursts over somebody and splashes in all directions.</summary>
    public static SceneObject Gush(this SceneObject parent, Vector3 at) =>
        parent.Together(
            "Gush",
            at,
            all => [all.Spray(Water, speed: 4, count: 12, size: 0.12f), all.Spray("C4ECFF", speed: 2.6f, count: 8, size: 0.08f)]
        );

    /// <summary>Drops that fall from a wet head.</summary>
    public static SceneObject Drips(this SceneObject head) => head.Emit("Drips", new(0, -0.05f, -0.15f), Dripping());

    static Particles Dripping()
    {
        var drops = Specks.Drops(Water, 8, 0.05f, 180, 0.6f, 0.035f);
        drops.Area = new(0.34f, 0.1f, 0.34f);
        return drops;
    }

    public static SceneObject Confetti(this SceneObject parent, Vector3 at, float size = 1)
    {
        var all = parent.Part("Confetti", at).Hidden();
        foreach (var color in Palette.Toys)
            all.Emit(
                "Snippets",
                default,
                new()
                {
                    Picture = snippet,
                    Burst = (int)(60 * size),
                    Rate = 60 * size,
                    Duration = 0.6f,
                    Loops = false,
                    Color = color,
                    EndColor = color,
                    Size = 0.11f * size,
                    EndSize = 0.06f * size,
                    Speed = 2.2f + color.G * 1.6f,
                    Spread = (45 + color.B * 20) * size,
                    Gravity = 2,
                    Life = 1.5f,
                }
            ).Active = true;
        return all;
    }

    public static SceneObject Explosion(this SceneObject parent, Vector3 at = default, float size = 1) =>
        parent.Together(
            "Explosion",
            at,
            all =>
                [
                    all.Puff(Smoke, size: 1.3f * size, life: 1.1f),
                    all.Puff(Flame, size: 1.9f * size, life: 0.4f),
                    all.Spray("FFE07A", speed: 5 * size),
                ]
        );

    /// <summary>Several effects that are shown as one.</summary>
    public static SceneObject Together(this SceneObject parent, string name, Vector3 at, Func<SceneObject, SceneObject[]> parts)
    {
        var all = parent.Part(name, at).Hidden();
        foreach (var part in parts(all))
            part.Active = true;
        return all;
    }

    public static SceneObject Circling(this SceneObject parent, Mesh mesh, Vector3 at) =>
        parent.Thing(mesh, at).With(new Spins { StaysLevel = true }).Hidden();

    /// <summary>A picture that hangs in the world and can be seen through walls.</summary>
    public static SceneObject Marker(string name, Picture picture, float size)
    {
        var marker = new SceneObject(name);
        marker.Add(new Canvas { InWorld = true, Order = (int)SheetLayer.Markers });
        marker.Show("Picture", picture, 0, size / 2, size, size).Object.Add<Pops>();
        return marker;
    }

    /// <summary>An arrow that shows the player something. Films leave it out of the picture, like the player himself.</summary>
    public static SceneObject Arrow(float size, string name = "Arrow")
    {
        var arrow = Marker(name, SchoolPictures.Arrow, size);
        arrow.Layer = Layers.Number(Constant.LAYER.PLAYER);
        return arrow;
    }

    static SceneObject Emit(this SceneObject parent, string name, Vector3 at, Particles particles) =>
        parent.Part(name, at).With(particles).Hidden();
}
