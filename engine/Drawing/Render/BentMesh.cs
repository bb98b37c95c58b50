/*
 * Bends a skinned body's vertices on the processor and sends them to the graphics card. Of finds
 * the model's own BentMesh, which blends the bones of the last two steps, moves the vertices in
 * parallel runs and uploads the result. The runs read their input from fields, so one instance can
 * only bend one frame at a time.
 */
using System.Numerics;

namespace Engine;

/// <summary>The vertices of one body on the graphics card, moved by its bones for each frame.</summary>
sealed class BentMesh : IDisposable
{
    const int Run = 1024;

    static readonly OnCard<SkinnedModel, BentMesh> known = new(static _ => new());

    readonly Matrix4x4[] bones = new Matrix4x4[(int)Bone.Count];
    Mesh? mesh;
    GpuMesh? gpu;
    /// <summary>
    /// Holds two entries for each vertex: its place at i * 2 and its normal right after it.
    /// </summary>
    Vector3[] placesAndNormals = [],
        positions = [],
        normals = [];
    BoneWeights[] weights = [];
    Action<int>? bendRun;

    /// <param name="share">Where the frame lies between the previous step (0) and the latest one (1).</param>
    public static GpuMesh Of(SkinnedModel model, Mesh mesh, float share) => known.Of(model).Bend(model, mesh, share);

    GpuMesh Bend(SkinnedModel model, Mesh now, float share)
    {
        // Buffers belong to one mesh, so a model that changes its mesh gets new ones.
        if (mesh != now)
        {
            gpu?.Dispose();
            mesh = now;
            gpu = new(now, bends: true);
        }
        if (placesAndNormals.Length != now.Positions.Length * 2)
            placesAndNormals = new Vector3[now.Positions.Length * 2];

        Matrix4x4[] to = model.Bones,
            from = model.EarlierBones;
        for (var i = 0; i < to.Length; i++)
            bones[i] = Matrix4x4.Lerp(from[i], to[i], share);
        positions = now.Positions;
        normals = now.Normals;
        weights = now.Bones;
        // Rounds up, so 2500 vertices make 3 runs, the last one shorter. Parallel.For returns only
        // when all runs are done, so the upload below is complete.
        Parallel.For(0, (positions.Length + Run - 1) / Run, bendRun ??= BendRun);
        gpu!.Place(placesAndNormals);
        return gpu;
    }

    public void Dispose() => gpu?.Dispose();

    void BendRun(int run)
    {
        for (var i = run * Run; i < Math.Min((run + 1) * Run, positions.Length); i++)
        {
            ref readonly var own = ref weights[i];
            // The first bone always counts; the others are skipped at zero weight, which saves
            // matrix work.
            var by = bones[own.Bone0] * own.Weights.X;
            if (own.Weights.Y > 0)
                by += bones[own.Bone1] * own.Weights.Y;
            if (own.Weights.Z > 0)
                by += bones[own.Bone2] * own.Weights.Z;
            if (own.Weights.W > 0)
                by += bones[own.Bone3] * own.Weights.W;
            placesAndNormals[i * 2] = Vector3.Transform(positions[i], by);
            // Normals are turned but not shifted, and aren't brought back to length 1 here.
            placesAndNormals[i * 2 + 1] = Vector3.TransformNormal(normals[i], by);
        }
    }
}
