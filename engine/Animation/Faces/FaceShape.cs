using System.Numerics;

namespace Engine;

/// <summary>The measurements and colours of a drawn face. Lengths are in metres, measured on the resting head.</summary>
public sealed class FaceShape : Asset
{
    /// <summary>True if the face shows expressions the way children do.</summary>
    public bool IsYoung { get; init; }

    // Eyes: the centre of the right eyeball and half its size, how far the eyes are turned
    // outwards, in degrees, and the sizes of pupil and iris as angles from the line of sight.
    public required Vector3 Eye { get; init; }
    public required Vector3 EyeSize { get; init; }
    public float EyeYaw { get; init; } = 14;
    public float PupilSize { get; init; } = 0.33f;
    public float IrisSize { get; init; } = 0.62f;

    /// <summary>How far the upper lid is open at rest, in degrees, and how far its lashes stand out.</summary>
    public float LidOpen { get; init; } = 52;
    public float Lashes { get; init; } = 0.05f;

    // Brows: their height above the eye, their distance from the middle of the face, their length and
    // thickness, how far they stick out, how far they can move up and down, and how much they are curved.
    public float BrowHeight { get; init; }
    public float BrowFrom { get; init; }
    public float BrowLength { get; init; }
    public float BrowThickness { get; init; }
    public float BrowLift { get; init; } = 0.01f;
    public float BrowTravel { get; init; } = 0.035f;
    public float BrowBow { get; init; } = 0.012f;

    // Mouth: its centre, half its width at rest, the limit of that half in a broad grin (for narrow muzzles),
    // how far the mouth opens, the thickness of the lips, and how far the chin drops.
    public required Vector3 Mouth { get; init; }
    public float MouthWidth { get; init; } = 0.045f;
    public float MouthWidest { get; init; } = 1;
    public float MouthHeight { get; init; } = 0.09f;
    public float LipThickness { get; init; } = 0.005f;
    public float JawDrop { get; init; } = 0.05f;

    /// <summary>How softly the chin blends into the cheeks, and how far back the chin reaches.</summary>
    public float JawSoftness { get; init; } = 0.05f;
    public float JawBack { get; init; }

    /// <summary>
    /// The centre of the right cheek, and the radius of the skin that bulges when the cheek is puffed out.
    /// With a size of 0 the cheeks never bulge.
    /// </summary>
    public Vector3 Cheek { get; init; }
    public float CheekSize { get; init; }

    public Color White { get; init; } = "fffaf0";
    public Color Iris { get; init; } = "5a8f5a";
    public Color Skin { get; init; } = "f2c6a4";
    public Color Lid { get; init; } = "e8b898";
    public Color Lash { get; init; } = "3a2230";
    public Color Brow { get; init; } = "3a2230";
    public Color Lip { get; init; } = "a8323e";

    /// <summary>The surface on which brows and mouth are drawn: the head without its nose.</summary>
    public required FaceSurface Surface { get; init; }

    /// <summary>The mouth's pose for each sound of speech: a, e, o, u, f, and _ for closed lips.</summary>
    public IReadOnlyDictionary<char, Pose> Sounds { get; init; } = new Dictionary<char, Pose>();

    /// <summary>How far a point of the skin follows the chin down, from 0 to 1.</summary>
    public float JawShare(Vector3 point) =>
        Smooth(Mouth.Y + 0.004f, Mouth.Y - JawSoftness, point.Y) * Smooth(JawBack - 0.05f, JawBack + 0.04f, point.Z);

    internal static float Smooth(float from, float to, float x) => Eases.Smooth((x - from) / (to - from));
}

/// <summary>A depth map of a face: how far forward the skin is at each point.</summary>
public sealed class FaceSurface
{
    const int Columns = 48,
        Rows = 72;

    readonly Vector2 corner,
        size;
    readonly Lazy<float[]> depth;

    /// <param name="distance">Returns how far a point is from the skin; negative inside the head.</param>
    /// <param name="front">A z coordinate in front of the whole face.</param>
    public FaceSurface(Vector2 middle, Vector2 half, float front, Func<Vector3, float> distance)
    {
        corner = middle - half;
        size = half * 2;
        depth = new(() => Measure(front, distance));
    }

    /// <summary>Measures the skin on another thread; otherwise the game would stutter when a face is first seen.</summary>
    internal void Foresee() => Task.Run(() => depth.Value);

    float[] Measure(float front, Func<Vector3, float> distance)
    {
        var table = new float[Columns * Rows];
        Parallel.For(
            0,
            Rows,
            row =>
            {
                for (var column = 0; column < Columns; column++)
                {
                    var at = new Vector3(corner.X + size.X * column / (Columns - 1), corner.Y + size.Y * row / (Rows - 1), front);
                    for (var i = 0; i < 60 && at.Z > front - 0.5f; i++)
                    {
                        var left = distance(at);
                        if (left < 0.0004f)
                            break;
                        at.Z -= MathF.Max(left * 0.9f, 0.0004f);
                    }
                    table[row * Columns + column] = MathF.Max(at.Z, front - 0.5f);
                }
            }
        );
        return table;
    }

    /// <summary>Where a point of the head lies on a picture that covers the whole face.</summary>
    public Vector2 OnPicture(Vector3 at) => new((at.X - corner.X) / size.X, 1 - (at.Y - corner.Y) / size.Y);

    public float Depth(float x, float y)
    {
        var column = Math.Clamp((x - corner.X) / size.X * (Columns - 1), 0, Columns - 1.001f);
        var row = Math.Clamp((y - corner.Y) / size.Y * (Rows - 1), 0, Rows - 1.001f);
        var at = (int)row * Columns + (int)column;
        column -= (int)column;
        row -= (int)row;
        var table = depth.Value;
        var low = table[at] + (table[at + 1] - table[at]) * column;
        var high = table[at + Columns] + (table[at + Columns + 1] - table[at + Columns]) * column;
        return low + (high - low) * row;
    }
}
