using static Content.People.Forms;

namespace Content.People;

/// <summary>What a head needs for a drawn face to fit it.</summary>
static class Faces
{
    /// <summary>Skin for a face. Its picture is projected from the front, so that soot, rashes and cake can be painted on.</summary>
    public static Coat Coat(this FaceShape face, Func<Vector3, Color> tone) =>
        new(default) { Pattern = face.Surface.OnPicture, Tone = tone };

    /// <summary>Makes the chin go down when the mouth opens.</summary>
    public static List<(Bone, float)> WithChin(this FaceShape face, Vector3 at, List<(Bone Bone, float Weight)> moved)
    {
        if (moved is not [(Bone.Head, _)] || face.JawShare(at) is not (> 0.01f and var share))
            return moved;
        return [(Bone.Head, 1 - share), (Bone.Jaw, share)];
    }

    public static Clay Eyeballs(this FaceShape face)
    {
        var balls = new Clay(0.001);
        Both((_, sign) => balls.Ball(face.Eye * V(sign, 1, 1), face.EyeSize * 0.97f));
        return balls;
    }

    /// <summary>A domed button that faces +z.</summary>
    public static void Button(this MeshBuilder mesh, Vector3 at, double radius)
    {
        using (mesh.Tipped(at.X, at.Y, at.Z, pitch: 90))
            mesh.Lathe(
                0,
                0,
                0,
                [
                    (radius * 0.9, -radius * 0.3),
                    (radius, 0),
                    (radius * 0.92, radius * 0.25),
                    (radius * 0.6, radius * 0.5),
                    (0, radius * 0.55),
                ],
                9
            );
    }
}
