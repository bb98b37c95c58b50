using System.Numerics;

namespace Engine;

/// <summary>The still things of the scene that is played, room by room, each drawn with few calls and the light that was traced ahead.</summary>
sealed unsafe class StillWorld
{
    const float ThroughWindows = 0.42f;

    readonly SurfacePrograms programs = new();
    readonly Dictionary<Room, StillBody> bodies = [];
    StillBody? outdoors;
    readonly int[] counts = new int[4096];
    readonly nint[] starts = new nint[4096];

    /// <summary>Merges the still things of a scene that is about to begin.</summary>
    public void Take(IReadOnlyList<SceneObject> roots)
    {
        Clear();
        var lamps = roots.SelectMany(r => r.AllInChildren<Lamp>()).ToList();
        foreach (var (room, light) in StillScene.Of(roots))
        {
            var body = new StillBody(room, light, lamps);
            if (room.Room == null) outdoors = body;
            else bodies[room.Room] = body;
            foreach (var run in room.Runs) run.Model.IsMerged = true;
        }
    }

    void Clear()
    {
        outdoors?.Dispose();
        outdoors = null;
        foreach (var body in bodies.Values) body.Dispose();
        bodies.Clear();
    }

    /// <summary>The light of a room, or of outdoors; nothing where no still things are.</summary>
    public StillBody? In(Room? room) => room == null ? outdoors : bodies.GetValueOrDefault(room);

    /// <summary>From inside, the open air would be a white hole; from outdoors, rooms are dark.</summary>
    public static float Exposure(Room? of, Sight sight) =>
        of != null ? sight.Home?.Exposure ?? of.Exposure * 0.7f
        : sight.Home is { } home ? home.Exposure * ThroughWindows
        : Sky.Current.Exposure;

    /// <summary>Draws what is solid, or what is seen through.</summary>
    public void Draw(Camera camera, in Eye eye, Sight sight, bool isClear)
    {
        foreach (var room in sight.Rooms)
            if (bodies.TryGetValue(room, out var body) && sight.Sees(room, out var part)) Draw(body, camera, eye, eye.Through(part), Exposure(room, sight), isClear);
        if (outdoors != null && sight.Sees(null, out var open)) Draw(outdoors, camera, eye, eye.Through(open), Exposure(null, sight), isClear);
    }

    void Draw(StillBody body, Camera camera, in Eye eye, in Eye part, float exposure, bool isClear)
    {
        body.Light();
        body.Use();
        var runs = body.Room.Runs;
        for (var i = 0; i < runs.Length;)
        {
            var look = runs[i].Look;
            var count = 0;
            var end = -1;
            for (; i < runs.Length && runs[i].Look == look; i++)
            {
                ref readonly var run = ref runs[i];
                if (look.IsClear != isClear || !run.Model.IsMerged || !run.Model.IsRunning || (camera.LayerMask & 1 << run.Model.Object.Layer) == 0 || !part.Sees(run.Bounds)) continue;
                // Neighbours are drawn in one go.
                if (run.Start == end) counts[count - 1] += run.Count;
                else (starts[count], counts[count++]) = (run.Start * sizeof(int), run.Count);
                end = run.Start + run.Count;
                if (count == counts.Length) break;
            }
            if (count == 0) continue;

            var program = programs.For(look, isHazy: body.Room.Room == null);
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
            Textures.Of(look.Picture).Use(0);
            if (look.TwoSided || isClear) Gl.Disable(Gl.CullFaces);
            else Gl.Enable(Gl.CullFaces);
            if (isClear) Gl.BlendFunc(Gl.SourceAlpha, look.Kind == SurfaceKind.Light ? Gl.One : Gl.OneMinusSourceAlpha);
            Gl.DepthMask(isClear ? (byte)0 : (byte)1);
            fixed (int* lengths = counts)
            fixed (nint* places = starts) Gl.MultiDrawElements(Gl.Triangles, lengths, Gl.UnsignedInt, places, count);
        }
        Gl.DepthMask(1);
    }
}

/// <summary>A program for each way a still surface can look, made when first needed.</summary>
sealed class SurfacePrograms
{
    readonly Dictionary<(SurfaceKind Kind, bool IsShiny, bool IsHazy), ShaderProgram> known = [];

    public ShaderProgram For(SurfaceLook look, bool isHazy)
    {
        var key = (look.Kind, look.IsShiny && look.Kind is not (SurfaceKind.Flat or SurfaceKind.Light), isHazy);
        if (known.TryGetValue(key, out var program)) return program;

        List<string> switches = [];
        if (key.Kind == SurfaceKind.CutOut) switches.Add("CUT_OUT");
        if (look.IsClear) switches.Add("CLEAR");
        if (key.Kind is SurfaceKind.Flat or SurfaceKind.Light) switches.Add("FLAT");
        if (key.Item2) switches.Add("SHINY");
        if (isHazy) switches.Add("HAZY");
        return known[key] = new("surface", [.. switches]);
    }
}
