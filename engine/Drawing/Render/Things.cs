using System.Numerics;

namespace Engine;

/// <summary>Draws people, items and everything else that can move, in the light of the room that each is in.</summary>
sealed unsafe class Things(StillWorld still)
{
    public readonly BodyShadows BodyShadows = new();
    public readonly Highlights Highlights = new();
    readonly Stamps stamps = new();
    readonly Outlines outlines = new();

    readonly record struct Piece(
        Model Model,
        Matrix4x4 Pose,
        GpuMesh Mesh,
        MeshPart Part,
        Material Material,
        Lighting Light,
        float Distance
    );

    readonly Dictionary<(SurfaceKind, bool IsShiny, bool IsDirty), ShaderProgram> programs = [];
    readonly List<Piece> solid = [],
        clear = [],
        soiled = [];
    readonly Stack<Lighting> spare = [];
    readonly List<Lighting> used = [];

    public void Gather(Camera camera, in Eye eye, Sight sight, float share)
    {
        solid.Clear();
        clear.Clear();
        foreach (var light in used)
        {
            // Some aren't needed again for long, and a room that was left would stay in memory with its whole scene.
            light.LetGo();
            spare.Push(light);
        }
        used.Clear();
        BodyShadows.Begin();
        stamps.Begin();
        outlines.Begin();
        Highlights.Begin();
        foreach (var model in Model.Running)
        {
            if (
                model.IsMerged && (model.Highlight.A <= 0 || camera.Stages > 0)
                || model.Mesh is not { } mesh
                || model.Opacity <= 0
                || (camera.LayerMask & 1 << model.Object.Layer) == 0
            )
                continue;
            var bounds = model.WorldBounds;
            var distance = eye.IsFlat
                ? Vector3.Dot(bounds.Center - eye.Position, eye.Forward)
                : Vector3.Distance(bounds.Center, eye.Position);
            if (
                !model.IsStill && distance - bounds.Size.Length() / 2 > camera.Far
                || eye.IsTiny(bounds, StillWorld.Speck)
                || !eye.Sees(bounds)
                || !sight.Sees(eye, bounds)
            )
                continue;

            if (model.IsMerged)
            {
                Highlights.Add(model, model.Object.ToWorld, GpuMesh.Of(mesh));
                continue;
            }
            var light = spare.TryPop(out var old) ? old : new();
            used.Add(light);
            light.Find(still, sight, bounds);
            var person = camera.FillLight > 0 || camera.Stages > 0 ? model.Object.InParents<Figure>() : null;
            var isPerson = person != null;
            light.Fill = isPerson ? camera.FillLight : 0;
            light.Rim = isPerson ? camera.RimLight : 0;
            light.Key = camera.Stages * (isPerson ? 1 : 0.5f);
            // Who stands behind the scene is as soft as the room.
            const float Elbow = 0.35f;
            var isInPlay = person != null && Vector3.Dot(person.Position - eye.Position, eye.Forward) < camera.SharpUntil + Elbow;
            light.Mark = isInPlay || camera.Stages == 0 ? 0 : ThingMark;
            var pose = model.Object.DrawnPose(share);
            var gpu = (GpuMesh?)null;
            if (model is SkinnedModel { Bones.Length: > 0 } body && mesh.Bones.Length > 0)
            {
                gpu = BentMesh.Of(body, mesh, share);
                if (BodyShadows.Add(body, pose, distance) is { } middle)
                    stamps.AddBody(middle, distance);
            }
            else
            {
                gpu = GpuMesh.Of(mesh);
                stamps.Add(model, pose, distance);
            }
            // In a film nobody looks for anything to use.
            if (model.Highlight.A > 0 && camera.Stages == 0)
                Highlights.Add(model, pose, gpu);
            foreach (var part in model.Parts)
            {
                var material = model.MaterialAt(part.Slot) ?? Material.Plain;
                var isClear =
                    material.Kind is SurfaceKind.Clear or SurfaceKind.Light or SurfaceKind.Painted or SurfaceKind.Liquid
                    || model.Opacity < 1
                    || Opacity(material) < 1;
                (isClear ? clear : solid).Add(new(model, pose, gpu, part, material, light, distance));
                outlines.Add(pose, gpu, part, material);
            }
        }
        // Who stands near hides much of what is behind.
        solid.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        clear.Sort(static (a, b) => b.Distance.CompareTo(a.Distance));
    }

    /// What tells things from people in the fourth channel of a picture. Still things have 0.3 and more.
    const float ThingMark = 0.1f;

    /// <param name="isCutOut">They will stand alone among widgets.</param>
    public void DrawSolid(in Eye eye, Sight sight, bool isCutOut = false)
    {
        Draw(solid, eye, sight, isClear: isCutOut);
        ForeseeDirt(eye, sight);
        if (!isCutOut)
            Gl.ColorMask(1, 1, 1, 0);
        outlines.Draw(eye);
    }

    public void DrawStamps(in Eye eye) => stamps.Draw(eye);

    public void DrawClear(in Eye eye, Sight sight)
    {
        Gl.DepthMask(0);
        Draw(clear, eye, sight, isClear: true);
        Gl.DepthMask(1);
    }

    /// <summary>The card takes longer than a picture to ready itself for dirt. So that the first hit doesn't wait for it, it draws a dirty twin without any size as soon as it knows a clean surface.</summary>
    void ForeseeDirt(in Eye eye, Sight sight)
    {
        if (soiled.Count == 0)
            return;
        Draw(soiled, eye, sight, isClear: false);
        soiled.Clear();
    }

    void Draw(List<Piece> pieces, in Eye eye, Sight sight, bool isClear)
    {
        ShaderProgram? program = null;
        Lighting? light = null;
        foreach (var piece in pieces)
        {
            var model = piece.Model;
            var material = piece.Material;
            var known = programs.Count;
            var wanted = For(material);
            if (programs.Count > known && material is { Dirt: null, Kind: SurfaceKind.Solid })
            {
                var twin = material.Own();
                twin.Dirt = new() { Share = 1 };
                soiled.Add(piece with { Pose = default, Material = twin });
            }
            if (program != wanted)
            {
                program = wanted;
                light = null;
                program.Use();
                program.Set("toClip", eye.ToClip);
                program.Set("watcher", eye.Position);
                program.Set("eye", eye.Position);
                program.Set("picture", 0);
                program.Set("mirror", 2);
            }
            if (light != piece.Light)
            {
                light = piece.Light;
                light.Use(program, StillWorld.Exposure(light.Room, sight), eye);
                program.Set("mark", isClear ? -1 : light.Mark);
            }
            program.Set("toWorld", piece.Pose);
            var tint = new Vector4(material.Tint.R, material.Tint.G, material.Tint.B, material.Tint.A);
            program.Set("tint", Vector4.Lerp(Vector4.One, tint, material.Number("_Blend", 1)));
            program.Set("pictureArea", new Vector4(material.PictureScale, material.PictureOffset.X, material.PictureOffset.Y));
            program.Set("glow", material.Glow);
            program.Set("opacity", model.Opacity * Opacity(material));
            program.Set(
                "finish",
                new Vector2(material.Roughness, material.Metal ? MathF.Max(material.Shine, 0.4f) : MathF.Min(material.Shine, 0.39f))
            );
            // A new picture takes the place of whatever is in use while it is loaded, so the first place is filled last.
            var picture = Textures.Of(material.Picture);
            if (material.Dirt is { } dirt)
                Soil(program, dirt);
            picture.Use(0);

            if (material.TwoSided || material.Kind == SurfaceKind.CutOut)
                Gl.Disable(Gl.CullFaces);
            else
                Gl.Enable(Gl.CullFaces);
            Specks.Blend(material.Kind);
            piece.Mesh.Draw(piece.Part.Start, piece.Part.Count);
        }
    }

    static void Soil(ShaderProgram program, Dirt dirt)
    {
        Textures.Of(Dirt.Patterns).Use(3);
        program.Set("dirt", 3);
        program.Set(
            "kind",
            dirt.Kind switch
            {
                Clinging.Dust => Vector3.UnitY,
                Clinging.Frost => Vector3.UnitZ,
                _ => Vector3.UnitX,
            }
        );
        program.Set("wet", dirt.Kind == Clinging.Water ? 1f : 0);
        program.Set("dirtColor", new Vector4(dirt.Color.R, dirt.Color.G, dirt.Color.B, dirt.Share));
    }

    static float Opacity(Material material) => Math.Clamp(material.Number("_Opacity", 1) * material.Number("_Scan", 1), 0, 1);

    ShaderProgram For(Material material)
    {
        var isFlat = material.Kind is SurfaceKind.Light or SurfaceKind.Flat;
        var key = (material.Kind, IsShiny: !isFlat && material.Shine > 0.05f, IsDirty: !isFlat && material.Dirt is { Share: > 0 });
        if (programs.TryGetValue(key, out var program))
            return program;

        List<string> switches = [];
        if (isFlat)
            switches.Add("FLAT");
        if (material.Kind == SurfaceKind.CutOut)
            switches.Add("CUT_OUT");
        if (material.Kind is SurfaceKind.CutOut or SurfaceKind.Clear)
            switches.Add("TWO_SIDED");
        if (material.Kind is SurfaceKind.Painted or SurfaceKind.Liquid)
            switches.Add(material.Kind == SurfaceKind.Liquid ? "LIQUID" : "PAINTED");
        if (key.IsShiny)
            switches.Add("SHINY");
        if (key.IsDirty)
            switches.Add("DIRTY");
        return programs[key] = new("thing", [.. switches]);
    }
}

/// <summary>The light that falls on one thing, taken at its foot and at its top.</summary>
sealed class Lighting
{
    static readonly Vector3[] openAir =
    [
        new(0.62f, 0.6f, 0.62f),
        new(0.5f, 0.5f, 0.56f),
        new(0.74f, 0.8f, 0.92f),
        new(0.42f, 0.36f, 0.3f),
        new(0.56f, 0.56f, 0.6f),
        new(0.54f, 0.54f, 0.58f),
    ];

    readonly Vector3[] below = new Vector3[6],
        above = new Vector3[6];
    StillBody? body;
    Vector4 reach;

    public Room? Room { get; private set; }

    /// <summary>How bright it is to be at least.</summary>
    public float Fill;

    /// <summary>Light from behind.</summary>
    public float Rim;

    /// <summary>From 0 to 1: a lamp beside the camera models it, with a warm and a cool side.</summary>
    public float Key;

    /// <summary>What is left in the fourth channel of the picture.</summary>
    public float Mark;

    public void Find(StillWorld still, Sight sight, in Box around)
    {
        Room = sight.RoomOf(around, out var low);
        body = still.In(Room);
        var high = low;
        low.Y = float.Lerp(around.Min.Y, around.Max.Y, 0.15f);
        high.Y = float.Lerp(around.Min.Y, around.Max.Y, 0.85f);
        reach = new(low.Y, high.Y, 1, 1);
        if (body != null)
        {
            reach.Z = body.At(low, below);
            reach.W = body.At(high, above);
        }
        else
        {
            openAir.CopyTo(below, 0);
            openAir.CopyTo(above, 0);
        }
        if (Gleam.Running.Count == 0)
            return;
        var exposure = StillWorld.Exposure(Room, sight);
        Gleam.AddTo(below, low, exposure);
        Gleam.AddTo(above, high, exposure);
    }

    public void LetGo() => (Room, body) = (null, null);

    public void Use(ShaderProgram program, float exposure, in Eye eye)
    {
        var sky = Sky.Current;
        program.Set("below", below);
        program.Set("above", above);
        program.Set("reach", reach);
        program.Set("exposure", exposure);
        program.Set("sunFrom", Room?.SunFrom ?? sky.SunFrom);
        // Skin and cloth in the full sun of a room would be white.
        var sun = Room is { } home ? sky.SunIndoors * (home.SunStrength * 0.22f) : sky.SunColor * 0.45f;
        sun *= sky.Daylight * sky.Sunshine;
        program.Set("sunColor", sun);
        var around = (above[0] + above[1] + above[4] + above[5]) / 4 + sun * reach.W * 0.4f;
        program.Set("fill", MathF.Max(0, Fill / exposure - Vector3.Dot(around, new(0.3f, 0.5f, 0.2f))));
        program.Set("rimLight", Rim / exposure);
        program.Set("keyLight", Key);
        if (Key > 0)
            program.Set("keyFrom", KeyFrom(eye, Room?.SunFrom ?? sky.SunFrom));
        var space = body?.Space ?? new Box(new(-100), new(100));
        program.Set("roomLeast", space.Min);
        program.Set("roomMost", space.Max);
        if (body != null)
            body.UseMirror();
        else
            Textures.Haze.Use(2);
    }

    /// <summary>From above, and from the sun's side of the picture.</summary>
    static Vector3 KeyFrom(in Eye eye, Vector3 sunFrom)
    {
        var right = Vector3.Normalize(eye.Across);
        var side = Math.Clamp(Vector3.Dot(sunFrom, right) * 3, -1, 1);
        return Vector3.Normalize(right * (side * 0.75f) + Vector3.UnitY * 0.6f - eye.Forward * 0.55f);
    }
}
