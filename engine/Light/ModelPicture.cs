using System.Numerics;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>
/// Takes a picture of a thing with nothing behind it, for trays, shops and stickers. Each picture is taken once and then saved.
/// </summary>
/// <remarks>
/// The picture is traced ray by ray. That gives soft shadows and needs no window, so the pictures can be made in advance.
/// </remarks>
public static class ModelPicture
{
    const float ViewAngle = 15;

    /// <summary>
    /// A child of this name asks for a close-up: its position is the centre
    /// of the picture, its scale the distance from there to the edge.
    /// </summary>
    public const string Focus = "Focus";

    /// <param name="name">Must be different for each picture.</param>
    /// <param name="thing">Makes the thing that is shown. Its models can be on its child objects.</param>
    /// <param name="pitch">How steeply the picture looks down on the thing. If null, flat
    /// things are seen from above and tall ones from the side.</param>
    public static Picture Of(string name, Func<SceneObject> thing, float? pitch = null, float yaw = 24, int size = 256)
    {
        var kept = $"picture of {name}";
        var shown = new Lazy<Subject>(() => new(thing()));
        return new(
            name,
            size,
            size,
            () =>
                Prepared.Get(
                    kept,
                    Sources(),
                    () => Take(shown.Value, Down(), yaw, size),
                    static (to, pixels) => to.WriteAll(pixels),
                    static from => from.ReadAll<byte>()
                )
        );

        float Down()
        {
            var room = shown.Value.Bounds.Size;
            return pitch ?? float.Lerp(52, 14, Math.Clamp(room.Y / MathF.Max(room.X, room.Z) * 1.7f - 0.2f, 0, 1));
        }

        // To find out what the thing looks like, it has to be built. Each version of the program does that only once.
        string Sources() =>
            Prepared.Get(
                $"likeness of {name}",
                $"{Preparation.Program} {pitch} {yaw} {size}",
                () => $"{shown.Value.Likeness} {Down()} {yaw} {size}{shown.Value.CloseUp}",
                static (to, text) => to.Write(text),
                static from => from.ReadString()
            );
    }

    static byte[] Take(Subject thing, float pitch, float yaw, int size)
    {
        const int Samples = 3;
        var center = thing.CloseUp?.Middle ?? thing.Bounds.Center;
        var radius = thing.Bounds.Size.Length() / 2;
        var turn = Turn.Of(pitch, 180 + yaw);
        Vector3 ahead = Vector3.Transform(Vector3.UnitZ, turn),
            right = Vector3.Transform(Vector3.UnitX, turn),
            up = Vector3.Transform(Vector3.UnitY, turn);
        var half = MathF.Tan(ViewAngle * MathF.PI / 360);
        var eye = center - ahead * ((thing.CloseUp?.Reach ?? thing.WidthFrom(right, up, center) * 1.1f) / half);

        var tree = thing.Tree;
        thing.Unpack();
        var pixels = new byte[size * size * 4];
        Parallel.For(
            0,
            size,
            y =>
            {
                Preparation.GoOn();
                for (var x = 0; x < size; x++)
                {
                    var light = Vector3.Zero;
                    var hits = 0;
                    for (var sample = 0; sample < Samples * Samples; sample++)
                    {
                        float across = (x + (sample % Samples + 0.5f) / Samples) / size * 2 - 1,
                            down = (y + (sample / Samples + 0.5f) / Samples) / size * 2 - 1;
                        var way = Vector3.Normalize(ahead + right * (across * half) - up * (down * half));
                        if (!tree.Nearest(eye, way, 1e4f, out var hit))
                            continue;
                        hits++;
                        light += Look(thing, eye + way * hit.Distance, way, hit, right, up, radius, (uint)((y * size + x) * 16 + sample));
                    }
                    if (hits == 0)
                        continue;
                    var color = Vector3.SquareRoot(Vector3.Clamp(light / hits, Vector3.Zero, Vector3.One)) * 255;
                    var at = (y * size + x) * 4;
                    pixels[at] = (byte)color.X;
                    pixels[at + 1] = (byte)color.Y;
                    pixels[at + 2] = (byte)color.Z;
                    pixels[at + 3] = (byte)(255 * hits / (Samples * Samples));
                }
            }
        );
        return pixels;
    }

    /// <summary>What a point looks like under a warm lamp from the upper left and a soft
    /// sky, with the shade that parts cast on each other.</summary>
    static Vector3 Look(Subject thing, Vector3 at, Vector3 way, RayTree.Hit hit, Vector3 right, Vector3 up, float radius, uint seed)
    {
        const int Rays = 6;
        var (normal, color, shine) = thing.At(hit);
        if (Vector3.Dot(normal, way) > 0)
            normal = -normal;
        at += normal * (radius * 0.002f);
        var lamp = Vector3.Normalize(up * 0.9f - right * 0.7f - way * 0.8f);

        var facing = Math.Clamp((Vector3.Dot(normal, lamp) + 0.22f) / 1.22f, 0, 1);
        if (thing.Tree.IsBlocked(at, lamp, radius * 4))
            facing *= 0.25f;
        var open = 0;
        var (aside, ahead) = Noise.Beside(normal);
        for (var i = 0u; i < Rays; i++)
        {
            float share = Noise.Of(seed * 7 + i),
                angle = Noise.Of(seed * 13 + i + 99) * MathF.Tau,
                width = MathF.Sqrt(share);
            if (
                !thing.Tree.IsBlocked(
                    at,
                    aside * (width * MathF.Cos(angle)) + ahead * (width * MathF.Sin(angle)) + normal * MathF.Sqrt(1 - share),
                    radius * 0.6f
                )
            )
                open++;
        }
        var sky = Vector3.Lerp(new(0.42f, 0.30f, 0.27f), new(0.62f, 0.60f, 0.66f), normal.Y / 2 + 0.5f);
        var soft = sky * Vector3.Lerp(new(0.45f, 0.25f, 0.28f), Vector3.One, open / (float)Rays);
        var light = color * (soft + new Vector3(1.35f, 1.12f, 0.85f) * facing);

        var glance = MathF.Max(0, Vector3.Dot(Vector3.Reflect(way, normal), lamp));
        light += new Vector3(MathF.Pow(glance, 40) * shine * 1.4f + MathF.Pow(1 + Vector3.Dot(normal, way), 3) * 0.12f);
        light = light * (Vector3.One + light / 2.9f) / (Vector3.One + light * 0.62f);
        return Vector3.Max(Vector3.Lerp(new(Vector3.Dot(light, new(0.30f, 0.55f, 0.15f))), light, 1.15f), Vector3.Zero);
    }

    /// <summary>All the triangles of a thing, and what they look like.</summary>
    sealed class Subject
    {
        readonly List<Vector3> corners = [],
            normals = [];
        readonly List<Vector2> places = [];
        readonly List<Color> colors = [];
        readonly List<Material> materials = [];
        readonly Lazy<RayTree> tree;

        public Subject(SceneObject thing)
        {
            Matrix4x4.Invert(thing.ToWorld, out var back);
            foreach (var model in thing.AllInChildren<Model>())
            {
                if (model.Mesh is not { } mesh)
                    continue;
                var placed = model.Object.ToWorld * back;
                var bones = (model as SkinnedModel)?.Bones ?? [];
                foreach (var part in model.Parts)
                {
                    var material = model.MaterialAt(part.Slot) ?? Material.Plain;
                    for (var i = part.Start; i < part.Start + part.Count; i++)
                    {
                        var point = mesh.Triangles[i];
                        var pose = bones.Length > 0 && point < mesh.Bones.Length ? Bent(bones, mesh.Bones[point]) * placed : placed;
                        corners.Add(Vector3.Transform(mesh.Positions[point], pose));
                        normals.Add(
                            Vector3.Normalize(
                                Vector3.TransformNormal(point < mesh.Normals.Length ? mesh.Normals[point] : Vector3.UnitY, pose)
                            )
                        );
                        places.Add(point < mesh.Uv.Length ? mesh.Uv[point] * material.PictureScale + material.PictureOffset : default);
                        colors.Add(point < mesh.Colors.Length ? mesh.Colors[point] : Color.White);
                        if (i % 3 == 0)
                            materials.Add(material);
                    }
                }
            }
            Bounds = Box.Around([.. corners]);
            tree = new(() => new([.. corners], []));
            if (thing.Child(Focus) is { } focus)
                CloseUp = (focus.LocalPosition, focus.LocalScale.X);

            static Matrix4x4 Bent(Matrix4x4[] bones, BoneWeights on) =>
                bones[on.Bone0] * on.Weights.X
                + bones[on.Bone1] * on.Weights.Y
                + bones[on.Bone2] * on.Weights.Z
                + bones[on.Bone3] * on.Weights.W;
        }

        public (Vector3 Middle, float Reach)? CloseUp { get; }
        public Box Bounds { get; }
        public RayTree Tree => tree.Value;

        /// <summary>A hash of the thing's shape and colours.</summary>
        public string Likeness
        {
            get
            {
                using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
                hash.AppendData(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(corners)));
                hash.AppendData(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(colors)));
                // The paint on the thing, read at the corners and at the centre of each triangle.
                for (var i = 0; i < materials.Count; i++)
                {
                    if (materials[i].Picture is not { } picture)
                        continue;
                    var a = places[i * 3];
                    var b = places[i * 3 + 1];
                    var c = places[i * 3 + 2];
                    ReadOnlySpan<Vector3> seen =
                    [
                        Painted(picture, a),
                        Painted(picture, b),
                        Painted(picture, c),
                        Painted(picture, (a + b + c) / 3),
                    ];
                    hash.AppendData(MemoryMarshal.AsBytes(seen));
                }
                foreach (var material in materials.Distinct())
                    hash.AppendData(Encoding.UTF8.GetBytes($"{material.Name} {material.Tint} {material.Picture?.Name}"));
                return Convert.ToHexString(hash.GetHashAndReset());
            }
        }

        /// <summary>Makes the pictures on the thing one after another, each with all
        /// cores; otherwise they would wait for each other.</summary>
        public void Unpack()
        {
            foreach (var material in materials.Distinct())
                _ = material.Picture?.Pixels;
        }

        /// <summary>How far the thing reaches from the centre of the picture.</summary>
        public float WidthFrom(Vector3 right, Vector3 up, Vector3 center)
        {
            var most = 0.001f;
            foreach (var corner in corners)
                most = MathF.Max(
                    most,
                    MathF.Max(MathF.Abs(Vector3.Dot(corner - center, right)), MathF.Abs(Vector3.Dot(corner - center, up)))
                );
            return most;
        }

        public (Vector3 Normal, Vector3 Color, float Shine) At(RayTree.Hit hit)
        {
            int a = hit.Triangle * 3,
                b = a + 1,
                c = a + 2;
            var rest = 1 - hit.U - hit.V;
            var material = materials[hit.Triangle];
            var paint = colors[a] * rest;
            paint = new(
                paint.R + colors[b].R * hit.U + colors[c].R * hit.V,
                paint.G + colors[b].G * hit.U + colors[c].G * hit.V,
                paint.B + colors[b].B * hit.U + colors[c].B * hit.V
            );
            var color = new Vector3(paint.R * material.Tint.R, paint.G * material.Tint.G, paint.B * material.Tint.B);
            if (material.Picture is { } picture)
                color *= Painted(picture, places[a] * rest + places[b] * hit.U + places[c] * hit.V);
            return (
                Vector3.Normalize(normals[a] * rest + normals[b] * hit.U + normals[c] * hit.V),
                color * color,
                material.Shine + (1 - material.Roughness) * 0.4f
            );
        }

        static Vector3 Painted(Picture picture, Vector2 place)
        {
            int x = (int)((place.X - MathF.Floor(place.X)) * picture.Width),
                y = (int)((place.Y - MathF.Floor(place.Y)) * picture.Height);
            var at = (Math.Min(y, picture.Height - 1) * picture.Width + Math.Min(x, picture.Width - 1)) * 4;
            return new Vector3(picture.Pixels[at], picture.Pixels[at + 1], picture.Pixels[at + 2]) / 255;
        }
    }
}
