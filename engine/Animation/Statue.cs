/*
 * Poses a copy of a person and bakes its skinned meshes into plain models whose points already
 * stand where the pose puts them. Of solves the skeleton into one matrix per bone, and Bent
 * applies these to the points and normals.
 */
using System.Numerics;

namespace Engine;

/// <summary>A body fixed in one pose, face and all, as plain models: for taking its picture without playing it.</summary>
public static class Statue
{
    /// <param name="person">A template with a <see cref="Figure"/>; it stays as it is.</param>
    public static SceneObject Of(SceneObject person, Pose pose)
    {
        var body = person.Copy();
        var figure = body.Get<Figure>()!;
        var values = pose.Values.ToArray();
        figure.Face?.Show(values);
        var joints = new Joints(figure.Skeleton!);
        figure.Skeleton!.Solve(values, joints);
        var bones = new Matrix4x4[(int)Bone.Count];
        joints.WriteSkin(bones);

        var statue = new SceneObject(person.Name);
        foreach (var model in body.AllInChildren<SkinnedModel>())
            statue.Add(new Model { Mesh = Bent(model.Mesh!, bones), Materials = model.Materials });
        return statue;
    }

    static Mesh Bent(Mesh mesh, Matrix4x4[] bones)
    {
        // Weights are used as they are, so they must add up to 1: a sum of 0.9 draws the point
        // towards the origin. Bones needs an entry at the index of each position and normal.
        var poses = Array.ConvertAll(
            mesh.Bones,
            own =>
                bones[own.Bone0] * own.Weights.X
                + bones[own.Bone1] * own.Weights.Y
                + bones[own.Bone2] * own.Weights.Z
                + bones[own.Bone3] * own.Weights.W
        );
        // The points keep their number and order, so the old triangles and parts still fit.
        return new()
        {
            Positions = [.. mesh.Positions.Select((point, i) => Vector3.Transform(point, poses[i]))],
            Normals = [.. mesh.Normals.Select((normal, i) => Vector3.TransformNormal(normal, poses[i]))],
            Uv = mesh.Uv,
            Colors = mesh.Colors,
            Triangles = mesh.Triangles,
            Parts = mesh.Parts,
            Materials = mesh.Materials,
        };
    }
}
