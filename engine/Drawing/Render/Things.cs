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
        float Distance,
        bool IsHeld
    );

    readonly Dictionary<(SurfaceKind, bool IsShiny, bool IsDirty), ShaderProgram> programs = [];
    readonly List<Piece> solid = [],
        clear = [];
    readonly Stack<Lighting> spare = [];
    readonly List<Lighting> used = [];

    /// <summary>
    /// Things attached to the camera and nearer than this, such as hands and what they hold,
    /// are drawn in front of everything else, so they never sink into walls and furniture.
    /// </summary>
    const float ArmsLength = 2;

    /// <summary>Finds the things that the camera sees, and the light that falls on each.</summary>
    public void Gather(Camera camera, in Eye eye, Sight sight, float share)
    {
        LetGo();
        foreach (var model in Model.Running)
        {
            if (!IsFor(camera, model))
                continue;
            var bounds = model.WorldBounds;
            var distance = eye.IsFlat
                ? Vector3.Dot(bounds.Center - eye.Position, eye.Forward)
                : Vector3.Distance(bounds.Center, eye.Position);
            if (
                !model.IsStill && distance - bounds.Size.Length() / 2 > camera.Far
                || eye.IsTiny(bounds, StillWorld.Speck)
                || !eye.Sees(bounds)
            )
                continue;
            var isHeld = distance < ArmsLength && model.Object.IsInside(camera.Object);
            if (!isHeld && !sight.Sees(eye, bounds))
                continue;

            if (model.IsMerged)
                Highlights.Add(model, model.Object.ToWorld, GpuMesh.Of(model.Mesh!));
            else
            {
                // Held things get the light at the eye. Otherwise, hands that reach into a wall would get the light of the next room.
                var lit = isHeld ? new Box(eye.Position - bounds.Size / 2, eye.Position + bounds.Size / 2) : bounds;
                Add(model, LightOn(model, lit, camera, eye, sight), distance, isHeld, share, isStaged: camera.Stages > 0);
            }
        }
        // Near things are drawn first, because they hide much of what is behind them.
        solid.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        clear.Sort(static (a, b) => b.Distance.CompareTo(a.Distance));
    }

    /// <summary>Forgets what was seen last. Otherwise a room would stay in memory with its whole scene.</summary>
    public void LetGo()
    {
        solid.Clear();
        clear.Clear();
        foreach (var light in used)
        {
            // A spare light may lie unused for a long time, and mustn't keep its old room in memory.
            light.LetGo();
            spare.Push(light);
        }
        used.Clear();
        BodyShadows.Begin();
        stamps.Begin();
        outlines.Begin();
        Highlights.Begin();
    }

    /// <summary>Merged things are drawn with their room; only their highlight is drawn here.
    /// Films show no highlights, because nobody can use anything during a film.</summary>
    static bool IsFor(Camera camera, Model model) =>
        (!model.IsMerged || model.Highlight.A > 0 && camera.Stages <= 0)
        && model.Mesh != null
        && model.Opacity > 0
        && (camera.LayerMask & 1 << model.Object.Layer) != 0;

    Lighting LightOn(Model model, in Box bounds, Camera camera, in Eye eye, Sight sight)
    {
        // In films, the picture is sharp up to a certain distance. People up to this many metres beyond it are sharp, too.
        const float Elbow = 0.35f;
        var light = spare.TryPop(out var old) ? old : new();
        used.Add(light);
        light.Find(still, sight, bounds);
        var person = camera.FillLight > 0 || camera.Stages > 0 ? model.Object.InParents<Figure>() : null;
        var isPerson = person != null;
        light.Fill = isPerson ? camera.FillLight : 0;
        light.Rim = isPerson ? camera.RimLight : 0;
        light.Key = camera.Stages * (isPerson ? 1 : 0.5f);
        var isInPlay = person != null && Vector3.Dot(person.Position - eye.Position, eye.Forward) < camera.SharpUntil + Elbow;
        light.Mark = isInPlay || camera.Stages == 0 ? 0 : ThingMark;
        return light;
    }

    /// <summary>Lists the parts of a model, and the shadows that it casts.</summary>
    void Add(Model model, Lighting light, float distance, bool isHeld, float share, bool isStaged)
    {
        var pose = model.Object.DrawnPose(share);
        var mesh = model.Mesh!;
        GpuMesh shape;
        if (model is SkinnedModel { Bones.Length: > 0 } body && mesh.Bones.Length > 0)
        {
            shape = BentMesh.Of(body, mesh, share);
            if (BodyShadows.Add(body, pose, distance) is { } middle)
                stamps.AddBody(middle, distance);
        }
        else
        {
            shape = GpuMesh.Of(mesh);
            stamps.Add(model, pose, distance);
        }
        if (model.Highlight.A > 0 && !isStaged)
            Highlights.Add(model, pose, shape);
        else if (isHeld)
            Highlights.AddBefore(model, pose, shape);
        foreach (var part in model.Parts)
        {
            var material = model.MaterialAt(part.Slot) ?? Material.Plain;
            var isClear = IsClear(material) || model.Opacity < 1 || Opacity(material) < 1;
            (isClear ? clear : solid).Add(new(model, pose, shape, part, material, light, distance, isHeld));
            outlines.Add(pose, shape, part, material);
        }
    }

    /// The alpha value that marks movable things in a picture. People have 0, still things 0.3 or more.
    const float ThingMark = 0.1f;

    /// <param name="isCutOut">True if the things are drawn on a transparent
    /// background, to be shown as a picture among widgets.</param>
    public void DrawSolid(in Eye eye, Sight sight, bool isCutOut = false)
    {
        Draw(solid, eye, sight, isClear: isCutOut);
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

    readonly HashSet<(SurfaceKind, bool IsShiny, bool IsDirty, TextureKind, bool IsClear, bool IsBody)> rehearsed = [];

    /// <summary>
    /// Draws things in sight once more, shrunk to nothing, in every kind of material that the
    /// scene contains or a joke can add, so that the graphics card is ready for each of them.
    /// </summary>
    public void Rehearse(in Eye eye, Sight sight, bool isClear)
    {
        var pieces = new List<Piece>();
        // Each material is drawn on one person and on one thing. Their vertices are stored differently,
        // and the graphics card has to be ready for both.
        // Solid materials are also drawn as see-through ones, because things can fade out.
        foreach (var seen in solid.DistinctBy(static piece => piece.Model is SkinnedModel))
        foreach (var material in ToCome())
        {
            var (kind, isShiny, isDirty) = KeyOf(material);
            if (
                (isClear || !IsClear(material))
                && rehearsed.Add((kind, isShiny, isDirty, TextureKind.Of(material.Picture), isClear, seen.Model is SkinnedModel))
            )
                pieces.Add(seen with { Pose = default, Material = material, IsHeld = false });
        }
        if (isClear)
            Gl.DepthMask(0);
        Draw(pieces, eye, sight, isClear);
        Gl.DepthMask(1);
    }

    /// Films create materials while they run. These stand in for them beforehand, so that the graphics card is ready for every kind.
    static readonly Material[] brought =
    [
        .. from kind in Enum.GetValues<SurfaceKind>()
        from shine in (float[])[0, 0.3f]
        select new Material("Rehearsed") { Kind = kind, Shine = shine },
    ];

    /// <summary>All materials of the scene, shown or hidden, and dirty copies of those that can get dirty.</summary>
    static IEnumerable<Material> ToCome()
    {
        var here = new HashSet<Material>(brought);
        foreach (var model in World.FindAll<Model>(activeOnly: false))
            if (model is { IsMerged: false, Mesh: not null })
                foreach (var part in model.Parts)
                    here.Add(model.MaterialAt(part.Slot) ?? Material.Plain);
        foreach (var material in here)
        {
            yield return material;
            if (material is not { Kind: SurfaceKind.Solid, Dirt: null })
                continue;
            var soiled = material.Own();
            soiled.Dirt = new() { Share = 1 };
            yield return soiled;
        }
    }

    void Draw(List<Piece> pieces, in Eye eye, Sight sight, bool isClear)
    {
        ShaderProgram? program = null;
        Lighting? light = null;
        var isHeld = false;
        foreach (var piece in pieces)
        {
            if (isHeld != piece.IsHeld)
                Gl.DepthRange(0, (isHeld = piece.IsHeld) ? 0.01 : 1);
            var material = piece.Material;
            var wanted = For(material);
            if (program != wanted)
            {
                program = wanted;
                light = null;
                program.Use();
                program.Set("toClip", eye.ToClip);
                program.Set("eye", eye.Position);
                program.Set("picture", 0);
                program.Set("mirror", 2);
            }
            if (light != piece.Light)
            {
                light = piece.Light;
                light.Use(program, sight.Exposure(light.Room), eye);
                program.Set("mark", isClear ? -1 : light.Mark);
            }
            Paint(program, piece);
            // Loading a new picture puts it into slot 0, so that slot is filled last.
            var picture = Textures.Of(material.Picture);
            if (material.Dirt is { } dirt)
                Soil(program, dirt);
            picture.Use(0);

            if (material.TwoSided || material.Kind == SurfaceKind.CutOut)
                Gl.Disable(Gl.CullFaces);
            else
                Gl.Enable(Gl.CullFaces);
            SpeckRenderer.Blend(material.Kind);
            piece.Mesh.Draw(piece.Part.Start, piece.Part.Count);
        }
        if (isHeld)
            Gl.DepthRange(0, 1);
    }

    static void Paint(ShaderProgram program, in Piece piece)
    {
        var material = piece.Material;
        program.Set("toWorld", piece.Pose);
        var tint = new Vector4(material.Tint.R, material.Tint.G, material.Tint.B, material.Tint.A);
        program.Set("tint", Vector4.Lerp(Vector4.One, tint, material.Number("_Blend", 1)));
        program.Set("pictureArea", new Vector4(material.PictureScale, material.PictureOffset.X, material.PictureOffset.Y));
        program.Set("glow", material.Glow);
        program.Set("opacity", piece.Model.Opacity * Opacity(material));
        program.Set(
            "finish",
            new Vector2(material.Roughness, material.Metal ? MathF.Max(material.Shine, 0.4f) : MathF.Min(material.Shine, 0.39f))
        );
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

    static bool IsClear(Material material) =>
        material.Kind is SurfaceKind.Clear or SurfaceKind.Light or SurfaceKind.Painted or SurfaceKind.Liquid;

    static (SurfaceKind Kind, bool IsShiny, bool IsDirty) KeyOf(Material material)
    {
        var isFlat = material.Kind is SurfaceKind.Light or SurfaceKind.Flat;
        return (material.Kind, !isFlat && material.Shine > 0.05f, !isFlat && material.Dirt is { Share: > 0 });
    }

    ShaderProgram For(Material material)
    {
        var key = KeyOf(material);
        if (programs.TryGetValue(key, out var program))
            return program;

        List<string> switches = [];
        if (material.Kind is SurfaceKind.Light or SurfaceKind.Flat)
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
