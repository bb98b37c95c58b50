using System.Numerics;

namespace Engine;

/// <summary>
/// The still things of the current scene, room by room, each drawn
/// with few calls and with the light that was traced in advance.
/// </summary>
sealed unsafe class StillWorld
{
    /// Things smaller than this fraction of their distance are left out, because nobody misses
    /// them. The second limit is for rooms that are seen from outdoors.
    public const float Speck = 0.008f;
    const float SpeckBehindGlass = 0.05f;

    const double SettlesEvery = 5;

    readonly SurfacePrograms programs = new();
    readonly List<StillPart> parts = [];
    readonly Dictionary<StillPart, StillBody> bodies = [];

    /// The rooms of the previous level. They are kept, because the next level usually takes place in the same house.
    readonly Dictionary<RoomKeys, StillBody> spare = [];
    double settledAt;
    readonly int[] counts = new int[4096];
    readonly nint[] starts = new nint[4096];

    /// <summary>True in a house or the like, false in a menu.</summary>
    public bool HasRooms => parts.Count > 0;

    /// <summary>Takes over the still things of a scene that is about to begin.</summary>
    public void Take(IReadOnlyList<SceneObject> roots)
    {
        foreach (var body in bodies.Values)
            spare.Add(body.Keys, body);
        bodies.Clear();
        parts.Clear();
        OnCard.NextScene();
        Foresight.SceneIsSet();
        var scene = new StillScene(Scenes.Active, roots);
        parts.AddRange(scene.Parts);
        foreach (var model in parts.SelectMany(p => p.Models))
            model.IsMerged = true;
        // A menu or loading screen has no rooms. It keeps those of the previous level, because the next one probably needs them.
        if (parts.Count == 0)
            return;

        Memory.NextStage();
        if (!Preparation.IsLazy && !scene.IsPrepared)
            Preparation.Wait?.Invoke(scene);
        foreach (var part in parts)
            if (spare.Count > 0 && spare.Remove(part.Keys, out var body))
                (bodies[part] = body).StandFor(part);
        Sightlines.Keep(roots.SelectMany(root => root.AllInChildren<Model>()));
        foreach (var body in spare.Values)
            body.Dispose();
        spare.Clear();
    }

    /// <summary>Runs before each frame.</summary>
    public void NextPicture()
    {
        StillBody.NextPicture();
        if (Time.ExactReal >= settledAt && Time.ExactReal < settledAt + SettlesEvery)
            return;
        settledAt = Time.ExactReal;
        var isAnySettled = false;
        foreach (var body in bodies.Values)
            isAnySettled |= body.Settles();
        if (isAnySettled)
            Memory.CollectBeside();
    }

    /// <summary>Puts the rooms in sight on the graphics card.</summary>
    public void Ready(Sight sight)
    {
        foreach (var part in parts)
            if (!bodies.ContainsKey(part) && sight.Sees(part.Room, out _))
                bodies[part] = new(part);
    }

    /// <summary>Gets all rooms ready at once, so that the game never stutters when a door opens.</summary>
    /// <remarks>The vertices and the light of a house take a hundred megabytes or more. If they weren't cleared
    /// away after each group of rooms, the runtime would let them pile up and keep the memory.</remarks>
    public void ReadyAll()
    {
        const int AtATime = 6;
        var unready = parts
            .Select(part => (Part: part, Body: bodies.GetValueOrDefault(part)))
            .Where(static one => one.Body is not { IsStale: false })
            .ToArray();
        // The open air takes longer than any group of rooms, so it is read alongside all of them.
        foreach (var one in unready)
            if (one.Part.Room == null)
                _ = Task.Run(() => ReadAhead(one));
        var groups = unready.Chunk(AtATime).ToArray();
        var reading = Read(0);
        for (var i = 0; i < groups.Length; i++)
        {
            reading.Wait();
            // The next rooms are read while these go to the graphics card.
            reading = Read(i + 1);
            foreach (var (part, body) in groups[i])
            {
                (body ?? (bodies[part] = new(part))).Light(isFirst: true);
                part.Unload();
            }
        }
        parts.ForEach(static part => part.Unload());
        if (parts.Count > 0)
            Memory.GiveBack();

        Task Read(int group)
        {
            if (group == groups.Length)
                return Task.CompletedTask;
            // Frees what the previous level or group of rooms left behind, which takes up as much memory as this group will need.
            GC.Collect();
            return Task.Run(() => Parallel.ForEach(groups[group], ReadAhead));
        }

        static void ReadAhead((StillPart Part, StillBody? Body) one)
        {
            // A room that is already on the graphics card only needs new light.
            if (one.Body != null)
                _ = one.Part.Light;
            else
                one.Part.ReadAhead();
        }
    }

    /// <summary>The still things of a room, or of the outdoors, with their light; null if there are none.</summary>
    public StillBody? In(Room? room)
    {
        foreach (var part in parts)
            if (part.Room == room)
                return bodies.GetValueOrDefault(part);
        return null;
    }

    /// <summary>Draws the solid surfaces, or those that can be seen through.</summary>
    /// <param name="size">The size of the picture in pixels.</param>
    public void Draw(Camera camera, in Eye eye, Sight sight, Vector2 size, bool isClear)
    {
        Gl.Enable(Gl.ScissorTest);
        // The room around the eye comes first, because it hides much of the rest, which then costs nothing.
        foreach (var (part, body) in bodies)
            if (part.Room == sight.Home)
                DrawSeen(part, body, eye);
        foreach (var (part, body) in bodies)
            if (part.Room != sight.Home)
                DrawSeen(part, body, eye);
        Gl.Disable(Gl.ScissorTest);

        void DrawSeen(StillPart part, StillBody body, in Eye eye)
        {
            if (sight.Sees(part.Room, out var seen))
                Draw(body, camera, eye, sight, seen, size, isClear);
        }
    }

    readonly HashSet<(ShaderProgram, TextureKind Picture, bool HasEvenWidth, bool HasEvenHeight)> rehearsed = [];

    /// <summary>Draws one triangle of each kind of surface, shrunk to nothing, so that the graphics card is ready for all kinds.</summary>
    public void Rehearse(in Eye eye, bool isClear)
    {
        foreach (var body in bodies.Values)
        {
            body.Use();
            foreach (ref readonly var run in body.Runs.AsSpan())
            {
                if (run.Look.IsClear != isClear)
                    continue;
                var program = programs.For(run.Look, isHazy: body.Room == null);
                var (isWidthEven, isHeightEven) = body.HasEvenMap;
                if (!rehearsed.Add((program, TextureKind.Of(run.Look.Picture), isWidthEven, isHeightEven)))
                    continue;
                Use(run.Look, body, eye, 1, isClear);
                program.Set("toClip", default(Matrix4x4));
                Gl.DrawElements(Gl.Triangles, 3, Gl.UnsignedInt, run.Start * sizeof(int));
            }
        }
        Gl.DepthMask(1);
    }

    void Draw(StillBody body, Camera camera, in Eye eye, Sight sight, Vector4 seen, Vector2 size, bool isClear)
    {
        var isOutdoors = body.Room == null;
        var exposure = sight.Exposure(body.Room);
        body.Light();
        body.Use();
        // A room behind a doorway or window is drawn only in the part of the picture that the opening covers.
        var corner = new Vector2(MathF.Floor((seen.X + 1) / 2 * size.X), MathF.Floor((seen.Y + 1) / 2 * size.Y));
        Gl.Scissor(
            (int)corner.X,
            (int)corner.Y,
            (int)MathF.Ceiling((seen.Z + 1) / 2 * size.X - corner.X),
            (int)MathF.Ceiling((seen.W + 1) / 2 * size.Y - corner.Y)
        );
        var runs = body.Runs;
        var part = eye.Through(seen);
        var least = sight.Home == null && !isOutdoors ? SpeckBehindGlass : Speck;
        for (var i = 0; i < runs.Length; )
        {
            var look = runs[i].Look;
            var count = 0;
            var end = -1;
            for (; i < runs.Length && runs[i].Look == look; i++)
            {
                ref readonly var run = ref runs[i];
                if (
                    look.IsClear != isClear
                    || !run.Model.IsMerged
                    || !run.Model.IsRunning
                    || (camera.LayerMask & 1 << run.Model.Object.Layer) == 0
                    || !part.Sees(run.Bounds)
                    || eye.IsTiny(run.Bounds, least)
                    || isOutdoors && sight.IsHidden(eye, run.Bounds)
                )
                    continue;
                // Neighbouring runs of triangles are drawn in one go.
                if (run.Start == end)
                    counts[count - 1] += run.Count;
                else
                {
                    starts[count] = run.Start * sizeof(int);
                    counts[count++] = run.Count;
                }
                end = run.Start + run.Count;
                if (count == counts.Length)
                    break;
            }
            if (count == 0)
                continue;

            Use(look, body, eye, exposure, isClear);
            fixed (int* lengths = counts)
            fixed (nint* places = starts)
                Gl.MultiDrawElements(Gl.Triangles, lengths, Gl.UnsignedInt, places, count);
        }
        Gl.DepthMask(1);
    }

    void Use(SurfaceLook look, StillBody body, in Eye eye, float exposure, bool isClear)
    {
        var program = programs.For(look, isHazy: body.Room == null);
        program.Use();
        program.Set("toClip", eye.ToClip);
        program.Set("eye", eye.Position);
        program.Set("pictureArea", new Vector4(look.PictureScale, look.PictureOffset.X, look.PictureOffset.Y));
        program.Set("exposure", exposure);
        program.Set("picture", 0);
        program.Set("lightMap", 1);
        program.Set("mirror", 2);
        program.Set("roomLeast", body.Space.Min);
        program.Set("roomMost", body.Space.Max);
        program.Set("fog", Sky.Current.FogLight * exposure);
        program.Set("fogDensity", Sky.Current.FogDensity);
        program.Set("snow", Sky.Current.Snow);
        program.Set("wetness", Sky.Current.Wetness);
        Textures.Of(look.Picture).Use(0);
        if (look.TwoSided || isClear)
            Gl.Disable(Gl.CullFaces);
        else
            Gl.Enable(Gl.CullFaces);
        if (isClear)
            Gl.BlendFunc(Gl.SourceAlpha, look.Kind == SurfaceKind.Light ? Gl.One : Gl.OneMinusSourceAlpha);
        Gl.DepthMask(isClear ? (byte)0 : (byte)1);
    }
}

/// <summary>A shader program for each kind of still surface, made when first needed.</summary>
sealed class SurfacePrograms
{
    readonly Dictionary<(SurfaceKind Kind, bool IsShiny, bool IsHazy, bool IsWeathered), ShaderProgram> known = [];

    static (SurfaceKind Kind, bool IsShiny, bool IsHazy, bool IsWeathered) KeyOf(SurfaceLook look, bool isHazy) =>
        (
            look.Kind,
            look.IsShiny && look.Kind is not (SurfaceKind.Flat or SurfaceKind.Light),
            isHazy,
            isHazy && look.Kind == SurfaceKind.Solid && Sky.Current.Snow + Sky.Current.Wetness > 0
        );

    public ShaderProgram For(SurfaceLook look, bool isHazy)
    {
        var key = KeyOf(look, isHazy);
        if (known.TryGetValue(key, out var program))
            return program;

        List<string> switches = [];
        if (key.Kind == SurfaceKind.CutOut)
            switches.Add("CUT_OUT");
        if (look.IsClear)
            switches.Add("CLEAR");
        if (key.Kind is SurfaceKind.Flat or SurfaceKind.Light)
            switches.Add("FLAT");
        if (key.IsShiny)
            switches.Add("SHINY");
        if (isHazy)
            switches.Add("HAZY");
        if (key.IsWeathered)
            switches.Add("WEATHERED");
        return known[key] = new("surface", [.. switches]);
    }
}
