using System.Numerics;
using System.Text;

namespace Engine;

/// <summary>How a piece of a body is coloured.</summary>
/// <param name="Picture">The piece's position on the picture of the body's material.</param>
public sealed record Coat(Vector2 Picture)
{
    /// <summary>For stripes and patterns: returns the position on the picture for each vertex.</summary>
    public Func<Vector3, Vector2>? Pattern { get; init; }

    /// <summary>
    /// For a pattern that goes all round a piece: the position on the picture at which the pattern meets its own beginning.
    /// </summary>
    public float Wraps { get; init; }

    /// <summary>A colour that is laid over the picture, for red cheeks or patches of fur.</summary>
    public Func<Vector3, Color>? Tone { get; init; }
}

/// <summary>A body in its rest pose: pieces of clay, and bands, buttons and cloth on them, each moved by its bones.</summary>
/// <remarks>The pieces are collected first and then made together, on all cores.</remarks>
public sealed class Sculpture
{
    delegate List<(Bone Bone, float Weight)> Moved(Vector3 at);

    sealed class Piece
    {
        public required string Model;
        public required Func<(Vector3[] Points, Vector3[] Normals, int[] Triangles)> Form;
        public required Coat Coat;
        public required Moved Moved;

        /// Everything that the form depends on, as text. It shows whether a saved form is still up to date.
        public required Func<string> Recipe;

        public Vector3[] Points = [],
            Normals = [];
        public int[] Triangles = [];
        public List<(Bone Bone, float Weight)>[] Bones = [];
    }

    readonly List<Piece> pieces = [];
    readonly List<Clay> shading = [];
    bool isFormed;

    /// <summary>The model that the next pieces belong to.</summary>
    public string Model { get; set; } = "";

    /// <summary>
    /// The darkest shade that a vertex can get. Legs that are close together shade
    /// each other, and would otherwise keep black patches when they move apart.
    /// </summary>
    public float? DarkestShade { get; init; }

    /// <param name="fineness">The smallest detail in metres.</param>
    /// <param name="softness">The distance over which the clay of one bone gives way to the next.</param>
    /// <param name="also">Takes a point and its bones, and returns the corrected bones.</param>
    public Clay Add(
        Clay clay,
        Coat coat,
        double fineness,
        int triangles,
        double softness = 0.02,
        Func<Vector3, List<(Bone, float)>, List<(Bone, float)>>? also = null
    )
    {
        var cell = (float)fineness;
        shading.Add(clay);
        Moved moved = at => clay.BonesAt(at, (float)softness);
        pieces.Add(
            new()
            {
                Model = Model,
                Coat = coat,
                Moved = also == null ? moved : at => also(at, moved(at)),
                Recipe = () => $"{clay.Recipe()} {fineness} {triangles} {softness}",
                Form = () => ClayMesh.Of(clay, cell, triangles),
            }
        );
        return clay;
    }

    /// <summary>Adds something stiff that one bone moves.</summary>
    public void Add(Bone bone, Coat coat, Action<MeshBuilder> build) => Add(coat, build, _ => [(bone, 1)]);

    /// <summary>Adds bands, buttons and seams that lie on clay and move with it.</summary>
    public void AddOn(Clay clay, Coat coat, Action<MeshBuilder> build, double softness = 0.02) =>
        Add(coat, build, at => clay.BonesAt(clay.Onto(at), (float)softness));

    /// <summary>Adds cloth. The function `moved` returns the bones that move each vertex.</summary>
    public void AddCloth(Coat coat, Action<MeshBuilder> build, Func<Vector3, List<(Bone, float)>> moved) =>
        Add(coat, build, new Moved(moved));

    void Add(Coat coat, Action<MeshBuilder> build, Moved moved)
    {
        var built = new Lazy<Mesh>(() =>
        {
            var builder = new MeshBuilder();
            builder.Use(new());
            build(builder);
            return builder.ToMesh("");
        });
        pieces.Add(
            new()
            {
                Model = Model,
                Coat = coat,
                Moved = moved,
                Recipe = () => string.Join(' ', built.Value.Positions),
                Form = () => (built.Value.Positions, built.Value.Normals, built.Value.Triangles),
            }
        );
    }

    /// Everything that the meshes are made from: all shapes, and how they are coloured and moved at a sample of points.
    string Recipe()
    {
        const int Version = 1; // raise it when the same clay would become a different mesh
        var recipe = new StringBuilder().Append(Version).Append(DarkestShade);
        var random = new Random(1);
        var places = Enumerable
            .Range(0, 60)
            .Select(_ => new Vector3(random.NextSingle() - 0.5f, random.NextSingle() * 2.2f, random.NextSingle() - 0.5f) * 0.9f)
            .ToArray();
        foreach (var piece in pieces)
        {
            recipe.AppendLine(piece.Model).AppendLine(piece.Recipe()).Append(piece.Coat.Picture).Append(piece.Coat.Wraps);
            foreach (var place in places)
                recipe.Append(piece.Coat.Pattern?.Invoke(place)).Append(piece.Coat.Tone?.Invoke(place));
            foreach (var (bone, weight) in piece.Moved(places[0]))
                recipe.Append(bone).Append(weight);
        }
        return recipe.ToString();
    }

    /// <summary>Adds clay that only casts shade, such as eyeballs.</summary>
    public void Shade(Clay clay) => shading.Add(clay);

    /// <summary>The mesh of one model. It is made when it is first needed, or read if it was saved before.</summary>
    public static Mesh Later(string name, Lazy<Sculpture> sculpture, string model = "") =>
        new(
            name,
            mesh =>
            {
                var made = Prepared.Get(name, sculpture.Value.Recipe(), () => sculpture.Value.MeshOf(model), MeshFile.Write, MeshFile.Read);
                mesh.Positions = made.Positions;
                mesh.Normals = made.Normals;
                mesh.Uv = made.Uv;
                mesh.Colors = made.Colors;
                mesh.Shade = made.Shade;
                mesh.Bones = made.Bones;
                mesh.Triangles = made.Triangles;
                mesh.Parts = made.Parts;
            }
        );

    Mesh MeshOf(string model)
    {
        Form();
        var positions = new List<Vector3>();
        var normals = new List<Vector3>();
        var uv = new List<Vector2>();
        var colors = new List<Color>();
        var bones = new List<BoneWeights>();
        var triangles = new List<int>();
        foreach (var piece in pieces.Where(p => p.Model == model))
        {
            var first = positions.Count;
            positions.AddRange(piece.Points);
            normals.AddRange(piece.Normals);
            foreach (var point in piece.Points)
            {
                uv.Add(piece.Coat.Pattern?.Invoke(point) ?? piece.Coat.Picture);
                colors.Add(piece.Coat.Tone?.Invoke(point) ?? Color.White);
            }
            bones.AddRange(piece.Bones.Select(BoneShares.Of));
            triangles.AddRange(piece.Triangles.Select(t => t + first));
            if (piece.Coat.Wraps > 0)
                CutSeam(first, piece.Triangles.Length, piece.Coat.Wraps);
        }
        return new()
        {
            Positions = [.. positions],
            Normals = [.. normals],
            Uv = [.. uv],
            Colors = [.. colors],
            Bones = [.. bones],
            Shade = Shades(positions, normals),
            Triangles = [.. triangles],
            Parts = [new(0, 0, triangles.Count)],
        };

        // Duplicates the vertices where a pattern meets its beginning; otherwise the last triangles would show the whole pattern backwards.
        void CutSeam(int first, int count, float wraps)
        {
            var twins = new Dictionary<int, int>();
            for (var t = triangles.Count - count; t < triangles.Count; t += 3)
            {
                var farthest = MathF.Max(uv[triangles[t]].X, MathF.Max(uv[triangles[t + 1]].X, uv[triangles[t + 2]].X));
                for (var i = t; i < t + 3; i++)
                {
                    var point = triangles[i];
                    if (farthest - uv[point].X <= wraps / 2)
                        continue;
                    if (!twins.TryGetValue(point, out var twin))
                    {
                        twins[point] = twin = positions.Count;
                        positions.Add(positions[point]);
                        normals.Add(normals[point]);
                        uv.Add(uv[point] + new Vector2(wraps, 0));
                        colors.Add(colors[point]);
                        bones.Add(bones[point]);
                    }
                    triangles[i] = twin;
                }
            }
        }
    }

    void Form()
    {
        lock (pieces)
        {
            if (isFormed)
                return;
            Parallel.ForEach(
                pieces,
                piece =>
                {
                    (piece.Points, piece.Normals, piece.Triangles) = piece.Form();
                    piece.Bones = Array.ConvertAll(piece.Points, at => piece.Moved(at));
                }
            );
            isFormed = true;
        }
    }

    /// Finds how much soft light reaches each vertex: looks for clay along its normal, first close by and then farther away.
    float[] Shades(List<Vector3> points, List<Vector3> normals)
    {
        ReadOnlyMemory<(float Distance, float Weight)> looks = new[] { (0.012f, 1f), (0.03f, 0.8f), (0.06f, 0.6f), (0.11f, 0.45f) };
        var boxes = shading.ConvertAll(static c => (Clay: c, c.Box));
        var shades = new float[points.Count];
        Parallel.For(
            0,
            points.Count,
            i =>
            {
                var dark = 0f;
                foreach (var (distance, weight) in looks.Span)
                {
                    var at = points[i] + normals[i] * distance;
                    var free = distance;
                    foreach (var (clay, box) in boxes)
                    {
                        var off = Vector3.Max(Vector3.Max(box.Min - at, at - box.Max), Vector3.Zero);
                        if (off.LengthSquared() < distance * distance)
                            free = MathF.Min(free, clay.Distance(at));
                    }
                    dark += weight * Math.Clamp((distance - free) / distance, 0, 1.3f);
                }
                shades[i] = Math.Clamp(1 - dark * 0.42f, DarkestShade ?? 0.12f, 1);
            }
        );
        return shades;
    }
}

/// <summary>Keeps joints from getting thinner when they bend: the skin that two bones share
/// is moved by a helper bone, which turns half as far.</summary>
static class BoneShares
{
    static readonly (Bone Upper, Bone Lower, Bone Helper)[] joints =
    [
        (Bone.Chest, Bone.Neck, Bone.NeckBend),
        .. Enumerable
            .Range(0, 2)
            .SelectMany(side =>
                new[]
                {
                    (Bone.Chest, Bone.LeftArm + side, Bone.LeftShoulderBend + side),
                    (Bone.LeftArm + side, Bone.LeftForearm + side, Bone.LeftElbowBend + side),
                    (Bone.Hips, Bone.LeftThigh + side, Bone.LeftHipBend + side),
                    (Bone.LeftThigh + side, Bone.LeftShin + side, Bone.LeftKneeBend + side),
                }
            ),
    ];

    /// <summary>The four strongest bones of a vertex, with weights that add up to 1.</summary>
    public static BoneWeights Of(List<(Bone Bone, float Weight)> moved)
    {
        var weights = moved.OrderByDescending(static m => m.Weight).Take(4).ToDictionary(static m => m.Bone, static m => m.Weight);
        foreach (var (upper, lower, helper) in joints)
        {
            if (!weights.TryGetValue(upper, out var one) || !weights.TryGetValue(lower, out var two))
                continue;
            var shared = MathF.Min(one, two);
            weights[upper] = one - shared;
            weights[lower] = two - shared;
            weights[helper] = 2 * shared;
        }
        var strongest = weights.Where(static w => w.Value > 0).OrderByDescending(static w => w.Value).Take(4).ToArray();
        var sum = strongest.Sum(static w => w.Value);
        return new(Number(0), Number(1), Number(2), Number(3), new Vector4(Share(0), Share(1), Share(2), Share(3)));

        byte Number(int i) => i < strongest.Length ? (byte)strongest[i].Key : (byte)0;
        float Share(int i) => i < strongest.Length ? strongest[i].Value / sum : 0;
    }
}
