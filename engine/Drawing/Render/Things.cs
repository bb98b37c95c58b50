using System.Numerics;

namespace Engine;

/// <summary>Draws people, items and everything else that can move.</summary>
sealed unsafe class Things
{
    readonly record struct Piece(Model Model, GpuMesh Mesh, MeshPart Part, Material Material, float Distance);

    readonly ShaderProgram[] programs = new ShaderProgram[Enum.GetValues<SurfaceKind>().Length];
    readonly List<Piece> solid = [], clear = [];

    public Things()
    {
        programs[(int)SurfaceKind.Solid] = new("thing");
        programs[(int)SurfaceKind.CutOut] = new("thing", "CUT_OUT", "TWO_SIDED");
        programs[(int)SurfaceKind.Clear] = new("thing", "TWO_SIDED");
        programs[(int)SurfaceKind.Light] = new("thing", "FLAT");
        programs[(int)SurfaceKind.Flat] = new("thing", "FLAT");
    }

    public void Gather(Camera camera, in Eye eye, Sight sight, float share)
    {
        solid.Clear();
        clear.Clear();
        foreach (var model in Model.Running)
        {
            if (model.IsMerged || model.Mesh is not { } mesh || model.Opacity <= 0 || (camera.LayerMask & 1 << model.Object.Layer) == 0) continue;
            var bounds = model.WorldBounds;
            var distance = Vector3.Distance(bounds.Center, eye.Position);
            if (!model.IsStill && distance - bounds.Size.Length() / 2 > camera.Far || !eye.Sees(bounds) || !sight.Sees(eye, bounds)) continue;

            var gpu = model is SkinnedModel { Bones.Length: > 0 } body && mesh.Bones.Length > 0 ? BentMesh.Of(body, mesh, share) : GpuMesh.Of(mesh);
            foreach (var part in model.Parts)
            {
                var material = model.MaterialAt(part.Slot) ?? Material.Plain;
                var isClear = material.Kind is SurfaceKind.Clear or SurfaceKind.Light || model.Opacity < 1 || material.Number("_Opacity", 1) < 1;
                (isClear ? clear : solid).Add(new(model, gpu, part, material, distance));
            }
        }
        clear.Sort(static (a, b) => b.Distance.CompareTo(a.Distance));
    }

    public void DrawSolid(in Eye eye, float share) => Draw(solid, eye, share);

    public void DrawClear(in Eye eye, float share)
    {
        Gl.DepthMask(0);
        Draw(clear, eye, share);
        Gl.DepthMask(1);
    }

    void Draw(List<Piece> pieces, in Eye eye, float share)
    {
        ShaderProgram? program = null;
        foreach (var (model, mesh, part, material, _) in pieces)
        {
            var wanted = programs[(int)material.Kind];
            if (program != wanted)
            {
                program = wanted;
                program.Use();
                program.Set("toClip", eye.ToClip);
                program.Set("eye", eye.Position);
                program.Set("exposure", 1.2f);
                program.Set("sunFrom", Vector3.Normalize(new(-0.45f, 0.8f, -0.5f)));
                program.Set("sunColor", new Vector3(1.0f, 0.86f, 0.66f) * 1.1f);
                program.Set("around", openAir);
                program.Set("picture", 0);
            }
            program.Set("toWorld", model.Object.DrawnPose(share));
            program.Set("tint", new Vector4(material.Tint.R, material.Tint.G, material.Tint.B, material.Tint.A));
            program.Set("pictureArea", new Vector4(material.PictureScale, material.PictureOffset.X, material.PictureOffset.Y));
            program.Set("glow", material.Glow);
            program.Set("opacity", model.Opacity * Math.Clamp(material.Number("_Opacity", 1), 0, 1));
            Textures.Of(material.Picture).Use(0);

            if (material.TwoSided || material.Kind == SurfaceKind.CutOut) Gl.Disable(Gl.CullFaces);
            else Gl.Enable(Gl.CullFaces);
            Gl.BlendFunc(Gl.SourceAlpha, material.Kind == SurfaceKind.Light ? Gl.One : Gl.OneMinusSourceAlpha);
            mesh.Draw(part.Start, part.Count);
        }
    }

    static readonly Vector3[] openAir = [new(0.62f, 0.6f, 0.62f), new(0.5f, 0.5f, 0.56f), new(0.74f, 0.8f, 0.92f), new(0.42f, 0.36f, 0.3f), new(0.56f, 0.56f, 0.6f), new(0.54f, 0.54f, 0.58f)];
}
