using System.Numerics;

namespace Engine;

/// <summary>The still things of the scene that is played, room by room, each drawn with few calls and the light that was traced ahead.</summary>
sealed unsafe class StillWorld
{
    readonly Dictionary<SurfaceKind, (ShaderProgram Dull, ShaderProgram Shiny)> programs = new()
    {
        [SurfaceKind.Solid] = (new("surface"), new("surface", "SHINY")),
        [SurfaceKind.CutOut] = (new("surface", "CUT_OUT"), new("surface", "CUT_OUT", "SHINY")),
        [SurfaceKind.Flat] = (new("surface", "FLAT"), new("surface", "FLAT")),
    };

    readonly Dictionary<Room, StillBody> bodies = [];
    StillBody? outdoors;
    readonly int[] counts = new int[4096];
    readonly nint[] starts = new nint[4096];

    /// <summary>Merges the still things of a scene that is about to begin.</summary>
    public void Take(IReadOnlyList<SceneObject> roots)
    {
        Clear();
        var rooms = StillScene.Of(roots);
        foreach (var (room, light) in rooms)
        {
            var body = new StillBody(room, light);
            body.Light([.. light.Layers.Select(_ => Vector3.One)]);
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

    public void Draw(Camera camera, in Eye eye, Sight sight)
    {
        foreach (var room in sight.Rooms)
            if (bodies.TryGetValue(room, out var body) && sight.Sees(room, out var part)) Draw(body, camera, eye, eye.Through(part), sight.Home?.Exposure ?? 1.2f);
        if (outdoors != null && sight.Sees(null, out var open)) Draw(outdoors, camera, eye, eye.Through(open), sight.Home is { } home ? home.Exposure * 0.42f : Sky.Current.Exposure);
    }

    void Draw(StillBody body, Camera camera, in Eye eye, in Eye part, float exposure)
    {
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
                if (!run.Model.IsMerged || !run.Model.IsRunning || (camera.LayerMask & 1 << run.Model.Object.Layer) == 0 || !part.Sees(run.Bounds)) continue;
                // Neighbours are drawn in one go.
                if (run.Start == end) counts[count - 1] += run.Count;
                else (starts[count], counts[count++]) = (run.Start * sizeof(int), run.Count);
                end = run.Start + run.Count;
                if (count == counts.Length) break;
            }
            if (count == 0 || !programs.TryGetValue(look.Kind, out var pair)) continue;

            var program = look.IsShiny ? pair.Shiny : pair.Dull;
            program.Use();
            program.Set("toClip", eye.ToClip);
            program.Set("pictureArea", new Vector4(look.PictureScale, look.PictureOffset.X, look.PictureOffset.Y));
            program.Set("exposure", exposure);
            program.Set("picture", 0);
            program.Set("lightMap", 1);
            Textures.Of(look.Picture).Use(0);
            if (look.TwoSided) Gl.Disable(Gl.CullFaces);
            else Gl.Enable(Gl.CullFaces);
            fixed (int* lengths = counts)
            fixed (nint* places = starts) Gl.MultiDrawElements(Gl.Triangles, lengths, Gl.UnsignedInt, places, count);
        }
    }
}
