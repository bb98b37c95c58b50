using System.Numerics;

namespace Engine;

/// <summary>Draws one face for a pose. The shapes are placed on a head at rest; the head's bone then moves them.</summary>
sealed partial class FaceDrawing(FaceShape shape, Mesh skin, Mesh leftEye, Mesh rightEye)
{
    static readonly Color dark = "1a1018",
        throat = "4a0f1c",
        tooth = "fff4de",
        tongue = "e2566c";

    readonly LivingMesh face = new(skin, shape.Surface),
        left = new(leftEye, shape.Surface),
        right = new(rightEye, shape.Surface);

    /// How far the chin has dropped.
    float drop;

    /// For the eye that is being drawn: how far it is on its way from half shut to shut, and
    /// half its width, height and depth. A shut eyeball sinks behind the skin.
    float closing;
    Vector3 eyeSize;

    public Mesh Skin => face.Mesh!;
    public Mesh LeftEye => left.Mesh!;
    public Mesh RightEye => right.Mesh!;

    public void Draw(ReadOnlySpan<float> pose)
    {
        if (face.Mesh == null)
        {
            // The first drawing decides which side of each triangle faces outwards.
            // In a shut mouth the triangles are flat, so the mouth is open here.
            Span<float> open = stackalloc float[pose.Length];
            pose.CopyTo(open);
            open[Channels.Mouth] = 0;
            open[Channels.Mouth + 1] = 0.6f;
            open[Channels.TongueOut] = 1;
            DrawParts(open);
        }
        DrawParts(pose);
    }

    void DrawParts(ReadOnlySpan<float> pose)
    {
        drop = MathF.Max(pose[Channels.Jaw], 0) * shape.JawDrop;
        face.Begin();
        for (var side = 0; side < 2; side++)
        {
            var ball = side == 0 ? left : right;
            closing = FaceShape.Smooth(0.76f, 0.8f, pose[Channels.Lid + 3 * side]);
            eyeSize = shape.EyeSize * (1 + pose[Channels.Eye]);
            eyeSize.Z *= Mix(1, 0.25f, closing);
            ball.Begin();
            DrawEye(ball, side, pose);
            ball.End();
            DrawLids(side, pose);
            DrawBrow(side, pose);
        }
        DrawMouth(pose);
        DrawLips(pose);
        DrawTongueOut(pose);
        face.End();
        PuffCheeks(pose[Channels.Cheeks]);
    }

    // -- eyes

    static float Sign(int side) => side == 0 ? -1 : 1;

    /// Adds a vertex on the flattened ball of an eye, in the given direction from its centre, and returns its index.
    /// On a shut eye, `proud` is the least distance by which the vertex sticks out of the skin.
    int OnEye(LivingMesh mesh, int side, Vector3 way, float proud = 0)
    {
        var turn = Turn.Yaw(Sign(side) * shape.EyeYaw);
        var point = shape.Eye * new Vector3(Sign(side), 1, 1) + Vector3.Transform(way * eyeSize, turn);
        if (proud > 0)
            point.Z = Mix(point.Z, MathF.Max(point.Z, shape.Surface.Depth(point.X, point.Y) + proud), closing);
        return mesh.Point(point, Vector3.Normalize(Vector3.Transform(way / eyeSize, turn)));
    }

    void DrawEye(LivingMesh ball, int side, ReadOnlySpan<float> pose)
    {
        const int Sides = 16;
        var inwards = shape.EyeYaw * 0.85f + 3 + pose[Channels.Cross] * 24;
        var looks = Turn.Of(-pose[Channels.Gaze + 1] * 32, pose[Channels.Gaze] * 34 - Sign(side) * inwards);
        var pupil = shape.PupilSize * (1 + pose[Channels.Pupil]);
        var iris = MathF.Max(shape.IrisSize * (1 + pose[Channels.Pupil] * 0.45f), pupil + 0.02f);

        // Rings round the line of sight. Where the colour changes, two rings are in the same place.
        var first = -1;
        Ring(0, dark);
        Ring(pupil, dark);
        Ring(pupil, shape.Iris);
        Ring(iris * 0.96f, shape.Iris * 0.8f);
        Ring(iris, shape.Iris.Towards(dark, 0.6f));
        Ring(iris, shape.White);
        Ring(iris + 0.35f, shape.White);
        Ring(1.3f, shape.White);
        Ring(1.75f, shape.White);
        ball.Grid(first, Sides + 1, 9);

        // Catch lights stay on the lamp's side when the eye moves.
        var gloss = pose[Channels.Gloss];
        var shimmer = gloss * 0.018f * MathF.Sin(Time.Now * 19 + side);
        ball.Color = Color.White;
        CatchLight(new(0.16f + shimmer, 0.2f, 0), 0.1f + gloss * 0.07f);
        CatchLight(new(-0.16f + shimmer, -0.13f - gloss * 0.05f, 0), 0.05f + gloss * 0.05f);

        void Ring(float angle, Color color)
        {
            ball.Color = color;
            for (var i = 0; i <= Sides; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / Sides);
                var way = new Vector3(MathF.Sin(angle) * sin, MathF.Sin(angle) * cos, MathF.Cos(angle));
                var point = OnEye(ball, side, Vector3.Transform(way, looks));
                if (first < 0)
                    first = point;
            }
        }

        void CatchLight(Vector3 shift, float size)
        {
            var middle = Vector3.Normalize(Vector3.Transform(Vector3.UnitZ, looks) * 0.9f + shift);
            var across = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, middle));
            var up = Vector3.Cross(middle, across);
            var center = OnEye(ball, side, middle * 1.015f);
            for (var i = 0; i <= 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
                OnEye(ball, side, Vector3.Normalize(middle + (across * cos + up * sin) * size) * 1.012f);
            }
            ball.Fan(center, center + 1, 8);
        }
    }

    // -- lids: shells that turn about the line through the corners of the eye

    void DrawLids(int eye, ReadOnlySpan<float> pose)
    {
        var lid = pose.Slice(Channels.Lid + 3 * eye, 3);
        float shut = Mix(lid[0], 1, closing),
            tilt = lid[1],
            lower = lid[2];
        // With a raised lower lid the lids meet higher up, and the eye laughs.
        var meeting = Mix(-24, 26, Math.Clamp(lower, 0, 1));
        // Shut lids meet in a curve: it sags in sleep, bends up where a smile
        // or a full mouth pushes the cheeks up, and is short and tight in pain.
        var squeeze = FaceShape.Smooth(0.25f, 0.5f, lower);
        var smile = pose[Channels.Mouth + 2];
        var full = Math.Clamp(pose[Channels.Cheeks] * 2, 0, 1);
        var laugh = MathF.Max(full, squeeze * FaceShape.Smooth(0, 0.4f, smile));
        var pain = squeeze * FaceShape.Smooth(0, -0.3f, smile) * (1 - full);
        var bow = Mix(Mix(-32, 44, laugh), -2, pain);
        // The lashes of a shut eye form one bold line with thin ends.
        var bold = Mix(0.24f, 0.34f, laugh) * closing;
        for (var i = 0; i < 2; i++)
            Lid(upper: i == 0);

        void Lid(bool upper)
        {
            const int Width = 13,
                Rows = 5;
            var shell = upper ? 1.085f : 1.065f;
            var first = -1;
            face.Color = upper ? shape.Lid : shape.Lid.Towards(shape.Skin, 0.8f);
            for (var row = 0; row < Rows; row++)
                Row(row, MathF.Sqrt(row / (Rows - 1f)), shell, 0);

            // The rim of the lid: lashes on the upper lid, a fold of skin on the lower one.
            face.Color = upper ? shape.Lash : shape.Skin * 0.86f;
            Row(Rows, 1, -1, 0);
            Row(Rows + 1, 1, -1, upper ? -0.075f : 0.03f);
            Row(Rows + 2, 1, 0.985f, upper ? -0.06f : 0.03f);
            face.Grid(first, Width, Rows + 3);

            void Row(int row, float share, float radius, float turn)
            {
                var isLash = upper && row >= Rows;
                var half = isLash ? Mix(88, Mix(74, 58, pain), closing) : 88;
                for (var i = 0; i < Width; i++)
                {
                    var side = Mix(-1, 1, i / (Width - 1f));
                    var (sin, cos) = MathF.SinCos(side * half * MathF.PI / 180);
                    var up = Mix(upper ? 155 : -150, Edge(sin, cos, upper), share) * MathF.PI / 180 + turn;
                    if (row > Rows && upper)
                        up -= bold * (1 - side * side * side * side);
                    var reach = radius > 0 ? radius : shell + (upper ? shape.Lashes * cos : 0.01f);
                    var way = new Vector3(sin, cos * MathF.Sin(up), cos * MathF.Cos(up)) * reach;
                    var proud =
                        !upper || way.Z < 0 || closing == 0 ? 0
                        : isLash ? 0.0065f + 0.005f * full
                        : 0.004f;
                    var point = OnEye(face, eye, way, proud);
                    if (first < 0)
                        first = point;
                }
            }
        }

        // How high the lid's rim is, in degrees, at a point between the corners of the eye.
        float Edge(float across, float middle, bool upper)
        {
            var slant = tilt * 32 * across * Sign(eye);
            var meets = Mix(meeting, bow * middle + slant * pain, closing);
            var above = Mix(shape.LidOpen, meets, Math.Clamp(shut, -0.6f, 1)) + slant * (1 - closing);
            var below =
                Mix(-62, meets, MathF.Max(Math.Clamp(lower, -0.3f, 1), FaceShape.Smooth(0.75f, 1, shut))) + slant * 0.25f * (1 - closing);
            return upper ? MathF.Max(above, MathF.Min(below, meets)) : MathF.Min(below, above);
        }
    }

    // -- drawn on the skin

    /// Returns a point on the skin, which moves down with the chin.
    Vector3 OnSkin(float x, float y, float lift, out Vector3 normal)
    {
        const float Step = 0.006f;
        var surface = shape.Surface;
        var rest = y;
        for (var i = 0; i < 3; i++)
            rest = y + shape.JawShare(new(x, rest, surface.Depth(x, rest))) * drop;
        normal = Vector3.Normalize(
            new(
                surface.Depth(x - Step, rest) - surface.Depth(x + Step, rest),
                surface.Depth(x, rest - Step) - surface.Depth(x, rest + Step),
                2 * Step
            )
        );
        return new Vector3(x, y, surface.Depth(x, rest)) + normal * lift;
    }

    void DrawBrow(int side, ReadOnlySpan<float> pose)
    {
        const int Length = 8,
            Sides = 6;
        var sign = Sign(side);
        var brow = pose.Slice(Channels.Brow + 3 * side, 3);
        Span<Vector3> line = stackalloc Vector3[Length],
            normals = stackalloc Vector3[Length];
        for (var i = 0; i < Length; i++)
        {
            var t = i / (Length - 1f);
            var raise = Mix(brow[0], brow[1], t);
            // Raised brows would soon reach the hair, so brows move up less than they move down.
            if (raise > 0)
                raise *= 0.72f;
            var height =
                shape.Eye.Y
                + shape.BrowHeight
                + raise * shape.BrowTravel
                + (shape.BrowBow + brow[2] * shape.BrowTravel) * 4 * t * (1 - t)
                - shape.BrowBow * 1.2f * t * t;
            // Angry brows also draw together.
            var together = MathF.Max(0, -brow[0]) * 0.006f * (1 - t);
            line[i] = OnSkin(sign * (shape.BrowFrom + t * shape.BrowLength - together), height, shape.BrowLift, out normals[i]);
        }

        face.Color = shape.Brow;
        var first = -1;
        for (var i = 0; i < Length; i++)
        {
            var t = i / (Length - 1f);
            var along = Vector3.Normalize(line[Math.Min(Length - 1, i + 1)] - line[Math.Max(0, i - 1)]);
            var across = Vector3.Normalize(Vector3.Cross(normals[i], along));
            var thick =
                shape.BrowThickness
                * (
                    i == 0 ? 0.54f
                    : t < 0.15f ? 0.8f
                    : Mix(1.05f, 0.35f, MathF.Max(0, (t - 0.2f) / 0.8f))
                );
            for (var j = 0; j <= Sides; j++)
            {
                var (sin, cos) = MathF.SinCos(j * MathF.Tau / Sides);
                var point = face.Point(
                    line[i] + (across * cos + normals[i] * sin * 0.65f) * thick,
                    Vector3.Normalize(across * cos * 0.65f + normals[i] * sin)
                );
                if (first < 0)
                    first = point;
            }
        }
        face.Grid(first, Sides + 1, Length);
        for (var end = 0; end < 2; end++)
        {
            int at = end == 0 ? 0 : Length - 1,
                inner = end == 0 ? 1 : Length - 2;
            var tip = face.Point(line[at] + (line[at] - line[inner]) * 0.12f, Vector3.Normalize(line[at] - line[inner]));
            face.Fan(tip, first + at * (Sides + 1), Sides);
        }
    }

    float puffed;

    void PuffCheeks(float amount)
    {
        if (amount == puffed || shape.CheekSize == 0)
            return;
        puffed = amount;
        var mesh = face.Mesh!;
        for (var i = 0; i < skin.Positions.Length; i++)
        {
            var at = skin.Positions[i];
            var cheek = shape.Cheek with { X = MathF.CopySign(shape.Cheek.X, at.X) };
            var off = at - cheek;
            var near = 1 - off.LengthSquared() / (shape.CheekSize * shape.CheekSize);
            if (near <= 0)
                continue;
            // The cheeks puff out less near the centre of the face. Otherwise they would pull the skin apart under the nose.
            var beside = MathF.Min(1, MathF.Abs(at.X / cheek.X) * 1.6f);
            mesh.Positions[i] =
                at + Vector3.Normalize(cheek with { Y = 0 }) * (amount * shape.CheekSize * 0.3f * near * near * (3 - 2 * near) * beside);
            mesh.Normals[i] = Vector3.Normalize(skin.Normals[i] + off * (amount * near * (1 - near) * 3.6f * beside / shape.CheekSize));
        }
    }

    static float Mix(float from, float to, float share) => from + (to - from) * share;
}
