namespace Content.People;

/// <summary>Shorthand for modelling people.</summary>
static class Forms
{
    public static Vector3 V(double x, double y, double z) => new((float)x, (float)y, (float)z);

    /// <summary>Calls <paramref name="side"/> with an index and a sign: (0, -1) for the left, (1, 1) for the right.</summary>
    public static void Both(Action<int, int> side)
    {
        side(0, -1);
        side(1, 1);
    }

    public static float Smooth(double from, double to, double x) => (float)Pictures.Shape.Rise(from, to, x);

    public static double Mix(double from, double to, double share) => from + (to - from) * share;

    /// <summary>Points along a curve; <paramref name="at"/> is called with numbers from 0 to 1.</summary>
    public static Vector3[] Line(int steps, Func<double, Vector3> at) =>
        [.. Enumerable.Range(0, steps + 1).Select(i => at(i / (double)steps))];

    /// <summary>A ring at right angles to a direction.</summary>
    public static Vector3[] RingAcross(Vector3 middle, Vector3 axis, double radius, int steps = 14)
    {
        axis = Vector3.Normalize(axis);
        var one = Vector3.Normalize(Vector3.Cross(axis, MathF.Abs(axis.Z) < 0.9f ? Vector3.UnitZ : Vector3.UnitX));
        var two = Vector3.Cross(axis, one);
        return
        [
            .. Enumerable
                .Range(0, steps)
                .Select(i =>
                    middle + ((one * MathF.Cos(i * MathF.Tau / steps)) + (two * MathF.Sin(i * MathF.Tau / steps))) * (float)radius
                ),
        ];
    }

    /// <summary>A ball surrounded by many small ones, for curls and wool.</summary>
    public static Clay Pompom(Clay clay, Vector3 middle, double core, double reach, double curl, int curls)
    {
        clay.Ball(middle, core);
        for (var i = 0; i < curls; i++)
        {
            var up = 1 - (i + 0.5) * 2 / curls;
            var (sin, cos) = Math.SinCos(i * 2.4);
            var out_ = Math.Sqrt(Math.Max(0, 1 - up * up));
            clay.Ball(middle + V(cos * out_, up, sin * out_) * (float)reach, curl);
        }
        return clay;
    }

    /// <summary>Several shapes, each moved by its own bone.</summary>
    public static Mesh MovedBy(string name, (Bone Bone, Action<MeshBuilder> Shape)[] pieces) =>
        new(
            name,
            mesh =>
            {
                var builder = new MeshBuilder();
                List<BoneWeights> bones = [];
                foreach (var (bone, shape) in pieces)
                {
                    shape(builder);
                    bones.AddRange(Enumerable.Repeat(new BoneWeights((byte)bone, 0, 0, 0, Vector4.UnitX), builder.Corners - bones.Count));
                }
                builder.FillInto(mesh);
                mesh.Bones = [.. bones];
            }
        );

    /// <summary>Adds a drop that runs down, fat at its end.</summary>
    public static Clay Drips(this Clay soft, Vector3 from, double length, double thick)
    {
        var end = from - Vector3.UnitY * (float)length;
        return soft.Cone(from, end, thick * 1.3, thick * 0.7, melt: thick * 1.5).Ball(end, thick, melt: thick);
    }

    /// <summary>
    /// Adds a coloured spot that fades out. Its colour is strongest up to the distance <paramref name="full"/>,
    /// and gone beyond <paramref name="end"/>.
    /// </summary>
    public static Color Spot(this Color under, Color color, double strength, Vector3 at, Vector3 middle, double full, double end) =>
        under.Towards(color, (float)strength * Smooth(end, full, Vector3.Distance(at, middle)));
}
