/*
 * Sets the depths of the picture's layers and offers extension methods that build a puzzle from
 * flat pieces, colliders, signs, specks and sounds. Nearly all of them start with Part, which
 * makes a child object at a place and depth relative to its parent, and then add components to it.
 * Visible pieces share one square mesh that is scaled to the picture, while solid ground, triggers
 * and grips are invisible boxes. Sounds starts its clip through WhenShown, which ties calls to the
 * moment an object is enabled.
 */
namespace PullTheString;

/// <summary>How far behind the plane of the puzzle each layer of the picture lies.</summary>
static class Depth
{
    /// <summary>
    /// The camera is at -14 and looks towards larger values, so a smaller number is nearer to the
    /// player. Part uses these as local depths, so they add up if a parent has a depth of its own.
    /// </summary>
    public const float Camera = -14,
        Bubble = -1.3f,
        Pin = -1,
        Wood = -0.9f,
        Wet = -0.8f,
        Worn = -0.7f,
        Thing = -0.6f,
        Liquid = 0.8f,
        Furniture = 1,
        Wallpaper = 2,
        House = 3;
}

/// <summary>Shorthand for adding the flat pieces of a puzzle.</summary>
static class Cutouts
{
    /// <summary>
    /// A square with sides of 1 around its middle, so that an object's scale is its size in the
    /// world. Corner counts from the upper left, as pictures do: (0, 0) becomes the point (-0.5,
    /// 0.5).
    /// </summary>
    public static readonly Mesh Square = MeshBuilder.Later(
        "Cutout",
        static m =>
        {
            m.Use(new());
            m.Quad(Corner(0, 0), Corner(1, 0), Corner(1, 1), Corner(0, 1));
            int Corner(float right, float down) => m.Point(new(right - 0.5f, 0.5f - down, 0), -Vector3.UnitZ, new(right, down));
        }
    );

    public static SceneObject Part(this SceneObject parent, string name, Vector2 at = default, float depth = 0, bool shown = true)
    {
        var part = new SceneObject(name) { LocalPosition = new(at, depth), Active = shown };
        // The position above is meant relative to the parent, so the world pose must not be kept.
        part.SetParent(parent, keepWorldPose: false);
        return part;
    }

    /// <summary>A picture of this width that faces the player.</summary>
    public static Model Cutout(this SceneObject parent, Picture picture, float width, float depth, Vector2 at = default)
    {
        var cutout = parent.Part(picture.Name, at, depth);
        // Keeps the picture's proportions: 200 by 100 at a width of 0.52 becomes 0.26 high. The
        // multiplication by the float comes first, which avoids integer division.
        cutout.LocalScale = new(width, width * picture.Height / picture.Width, 1);
        var paper = new Material(picture.Name)
        {
            Picture = picture,
            Kind = SurfaceKind.Painted,
            TwoSided = true,
        };
        return cutout.Add(
            new Model
            {
                Mesh = Square,
                Material = paper,
                CastsShadow = false,
            }
        );
    }

    /// <summary>Adds something solid to stand on, which also holds liquids.</summary>
    public static SceneObject Solid(this SceneObject parent, string name, Vector2 at, Vector2 size, Vector2? along = null)
    {
        var solid = parent.Part(name, at);
        solid.Layer = PinLayers.Ground;
        solid.LocalRotation = Lying(along ?? Vector2.UnitX);
        // Reaches 0.6 to the front and back of the puzzle's plane, which is where things that
        // should rest on it have to be.
        solid.Add(new BoxCollider { Size = new(size, 1.2f) });
        return solid;
    }

    /// <summary>
    /// The box is as deep as it is wide, centred on the object's own depth.
    /// </summary>
    public static BoxCollider Trigger(this SceneObject on, Vector2 size, Vector2 middle = default) =>
        on.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Size = new(size, size.X),
                Center = new(middle, 0),
            }
        );

    /// <summary>An area that the pointer can take hold of. It floats in front of the puzzle, so that nothing bumps into it.</summary>
    public static void Grip(this SceneObject on, Vector2 size, Vector2 middle = default, float depth = -2) =>
        on.Add(new BoxCollider { Size = new(size, 0.2f), Center = new(middle, depth) });

    /// <summary>
    /// Only the direction counts, not the length: (1, 1) gives 45 degrees and (0, -1) gives -90.
    /// </summary>
    public static Quaternion Lying(Vector2 along) => Turn.Of(0, 0, float.RadiansToDegrees(MathF.Atan2(along.Y, along.X)));

    /// <summary>A sheet for widgets at a place of the puzzle.</summary>
    public static SceneObject Sign(this SceneObject parent, string name, Vector2 at = default)
    {
        var sign = parent.Part(name, at);
        sign.Add(
            new Canvas
            {
                InWorld = true,
                Reference = new(1080, 1920),
                Order = (int)SheetLayer.Markers,
            }
        );
        return sign;
    }

    /// <summary>Specks that fly up once.</summary>
    public static Particles Burst(
        this SceneObject parent,
        Picture? speck,
        Color color,
        int count,
        float size = 0.22f,
        float speed = 3.2f
    ) =>
        parent
            .Part("Burst", depth: Depth.Bubble)
            .Add(
                new Particles
                {
                    Picture = speck,
                    Color = color,
                    EndColor = color.WithAlpha(0.4f),
                    Burst = count,
                    Rate = 0,
                    Loops = false,
                    Size = size,
                    EndSize = size * 0.4f,
                    Speed = speed,
                    Spread = 85,
                    Gravity = 6,
                    Life = 0.8f,
                }
            );

    /// <summary>Specks that keep coming: smoke rises, drips have a speed below 0.</summary>
    public static Particles Stream(
        this SceneObject parent,
        Picture? speck,
        Color color,
        float rate,
        float size,
        float speed,
        float wide = 0.3f
    ) =>
        parent
            .Part("Stream", depth: Depth.Worn)
            .Add(
                new Particles
                {
                    Picture = speck,
                    Color = color,
                    EndColor = color.WithAlpha(0),
                    Rate = rate,
                    Size = size,
                    EndSize = speed > 0 ? size * 1.5f : size,
                    Speed = speed,
                    Spread = 14,
                    Area = new(wide, 0.1f, 0),
                }
            );

    /// <summary>Plays a sound when the object is shown.</summary>
    public static void Sounds(this SceneObject on, string name, bool loops = false)
    {
        var player = on.Add(new PlaySound { source = on.Add<AudioSource>(), clips = [Clip(name)] });
        // The player has a single clip, hence index 0 in both cases.
        on.WhenShown(loops ? Call.To(player, p => p.PlayloopClip(0)) : Call.To(player, p => p.PlayClip(0)));
    }

    /// <summary>
    /// Adds a further component on each call, so several callers can react to the same object.
    /// </summary>
    public static EventOnEnable WhenShown(this SceneObject on, params Call[] calls) =>
        on.Add(new EventOnEnable { eventsOnEnable = new(calls) });
}
