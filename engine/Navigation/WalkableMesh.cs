using System.Numerics;

namespace Engine;

/// <summary>
/// The ground of a scene that can be walked on: rectangles aligned with the axes, joined where somebody can step from one to the next.
/// </summary>
public sealed class WalkableMesh : Asset
{
    /// <summary>A rectangle measured in cells; X and Z are those of its south-western cell.</summary>
    internal readonly record struct Field(int X, int Z, int Width, int Depth, int FirstHeight, int FirstGate, int GateCount);

    /// <summary>A side that two fields share. On the way to the other field, <see cref="Left"/> is on the left.</summary>
    internal readonly record struct Gate(int To, Vector2 Left, Vector2 Right);

    const float HeightUnit = 0.002f;
    const int CellsPerBucket = 16;

    internal Vector2 Origin;
    internal float Cell = 0.1f;
    internal int Width,
        Depth;
    internal Field[] Fields = [];
    internal Gate[] Gates = [];
    internal short[] Heights = [];

    // Which fields reach into each square of the ground plan.
    int[] bucketStart = [],
        bucketFields = [];
    bool[] isLevel = [];

    public bool IsEmpty => Fields.Length == 0;

    /// <summary>The corners of each rectangle on the ground, in order around it, for drawing the mesh.</summary>
    public IEnumerable<Vector3[]> Outlines =>
        Enumerable
            .Range(0, Fields.Length)
            .Select(number =>
            {
                Vector2 min = Min(in Fields[number]),
                    max = Max(in Fields[number]);
                Vector2[] corners = [min, new(max.X, min.Y), max, new(min.X, max.Y)];
                return Array.ConvertAll(corners, corner => new Vector3(corner.X, HeightAt(number, corner), corner.Y));
            });

    internal static short ToUnits(float height) => (short)Math.Clamp(MathF.Round(height / HeightUnit), short.MinValue, short.MaxValue);

    /// <summary>
    /// The south-western corner of a cell. All corners are computed here, so that corners in a line have exactly the same coordinate.
    /// </summary>
    internal Vector2 CornerOf(int x, int z) => Origin + new Vector2(x, z) * Cell;

    internal Vector2 Min(in Field field) => CornerOf(field.X, field.Z);

    internal Vector2 Max(in Field field) => CornerOf(field.X + field.Width, field.Z + field.Depth);

    /// <summary>Returns the height of the ground at a place, blended between the cells around it.</summary>
    internal float HeightAt(int fieldNumber, Vector2 place)
    {
        ref readonly var field = ref Fields[fieldNumber];
        var at = (place - Origin) / Cell - new Vector2(field.X + 0.5f, field.Z + 0.5f);
        var x = Math.Clamp(at.X, 0, field.Width - 1);
        var z = Math.Clamp(at.Y, 0, field.Depth - 1);
        int x0 = (int)x,
            z0 = (int)z,
            x1 = Math.Min(x0 + 1, field.Width - 1),
            z1 = Math.Min(z0 + 1, field.Depth - 1);
        float south = float.Lerp(Height(in field, x0, z0), Height(in field, x1, z0), x - x0);
        float north = float.Lerp(Height(in field, x0, z1), Height(in field, x1, z1), x - x0);
        return float.Lerp(south, north, z - z0) * HeightUnit;
    }

    short Height(in Field field, int x, int z) => Heights[field.FirstHeight + z * field.Width + x];

    /// <summary>
    /// Returns the number of the field (a rectangle of ground) nearest to a point, and the nearest spot in that field;
    /// -1 if there is no field within reach. A spot below the point counts as nearer than one above it.
    /// </summary>
    internal int Nearest(Vector3 point, float within, out Vector3 place)
    {
        place = point;
        var least = float.MaxValue;
        var found = -1;
        var flat = new Vector2(point.X, point.Z);
        var size = Cell * CellsPerBucket;
        int across = BucketsAcross,
            along = BucketsAlong;
        var from = (flat - new Vector2(within) - Origin) / size;
        var to = (flat + new Vector2(within) - Origin) / size;
        for (var z = Math.Max(0, (int)from.Y); z <= Math.Min(along - 1, (int)MathF.Floor(to.Y)); z++)
        for (var x = Math.Max(0, (int)from.X); x <= Math.Min(across - 1, (int)MathF.Floor(to.X)); x++)
        for (var i = bucketStart[z * across + x]; i < bucketStart[z * across + x + 1]; i++)
        {
            var number = bucketFields[i];
            ref readonly var field = ref Fields[number];
            var near = Vector2.Clamp(flat, Min(in field), Max(in field));
            var aside = Vector2.DistanceSquared(flat, near);
            if (aside > within * within || aside >= least)
                continue;
            var height = HeightAt(number, near);
            var up = height - point.Y;
            var farness = aside + up * up * (up > 0 ? 4 : 1);
            if (aside + up * up > within * within || farness >= least)
                continue;
            least = farness;
            found = number;
            place = new(near.X, height, near.Y);
        }
        return found;
    }

    int BucketsAcross => Width / CellsPerBucket + 1;
    int BucketsAlong => Depth / CellsPerBucket + 1;

    /// <summary>True if the whole field has the same height, within two centimetres.</summary>
    internal bool IsLevel(int field) => isLevel[field];

    internal void Index()
    {
        isLevel = Array.ConvertAll(
            Fields,
            field =>
            {
                var own = Heights.AsSpan(field.FirstHeight, field.Width * field.Depth);
                var bump = ToUnits(0.02f);
                return !own.ContainsAnyExceptInRange((short)(own[0] - bump), (short)(own[0] + bump));
            }
        );

        int across = BucketsAcross,
            along = BucketsAlong;
        bucketStart = new int[across * along + 1];
        for (var pass = 0; pass < 2; pass++)
        {
            for (var number = 0; number < Fields.Length; number++)
            {
                var field = Fields[number];
                for (var z = field.Z / CellsPerBucket; z <= (field.Z + field.Depth - 1) / CellsPerBucket; z++)
                for (var x = field.X / CellsPerBucket; x <= (field.X + field.Width - 1) / CellsPerBucket; x++)
                {
                    ref var start = ref bucketStart[z * across + x];
                    if (pass == 0)
                        start++;
                    else
                        bucketFields[--start] = number;
                }
            }
            if (pass == 1)
                break;
            for (var i = 1; i < bucketStart.Length; i++)
                bucketStart[i] += bucketStart[i - 1];
            bucketFields = new int[bucketStart[^1]];
        }
    }

    // -- saved between runs

    internal static void Write(BinaryWriter writer, WalkableMesh mesh)
    {
        writer.Write(mesh.Origin.X);
        writer.Write(mesh.Origin.Y);
        writer.Write(mesh.Cell);
        writer.Write(mesh.Width);
        writer.Write(mesh.Depth);
        writer.WriteAll(mesh.Fields);
        writer.WriteAll(mesh.Gates);
        writer.WriteAll(mesh.Heights);
    }

    internal static WalkableMesh Read(BinaryReader reader)
    {
        var mesh = new WalkableMesh
        {
            Origin = new(reader.ReadSingle(), reader.ReadSingle()),
            Cell = reader.ReadSingle(),
            Width = reader.ReadInt32(),
            Depth = reader.ReadInt32(),
            Fields = reader.ReadAll<Field>(),
            Gates = reader.ReadAll<Gate>(),
            Heights = reader.ReadAll<short>(),
        };
        mesh.Index();
        return mesh;
    }
}
