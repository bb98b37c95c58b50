using System.Numerics;

namespace Engine;

/// <summary>All still things of one room (or of the outdoors) as one body of triangles, sorted by how they are drawn.</summary>
sealed class StillRoom
{
    /// <summary>
    /// The triangles of one model that share a look; <paramref name="Index"/> is the model's index
    /// in the room's list, <paramref name="Start"/> and <paramref name="Count"/> count corners.
    /// </summary>
    public readonly record struct Run(SurfaceLook Look, Model Model, int Index, int Start, int Count, Box Bounds);

    /// <summary>The room, or null for the outdoors.</summary>
    public readonly Room? Room;

    public readonly StillPoint[] Points;
    public readonly int[] Triangles;
    public readonly Run[] Runs;
    public readonly Patch[] Patches;
    public readonly int MapWidth,
        MapHeight;

    public Box Bounds => Box.Around([.. Runs.Select(run => run.Bounds.Min), .. Runs.Select(run => run.Bounds.Max)]);

    /// <summary>The room with its walls. Things that reach into this box can cast shadows into the room.</summary>
    public Box? Reach => Room == null ? null : ReachOf(Room);

    public static Box ReachOf(Room room) => new(room.WorldSpace.Min - new Vector3(0.7f), room.WorldSpace.Max + new Vector3(0.7f));

    /// <param name="poses">Where the models are.</param>
    /// <param name="near">The light on things outside this box can be coarse.</param>
    public StillRoom(Room? room, Model[] models, Matrix4x4[] poses, Box near)
    {
        Room = room;
        var cutters = new SurfaceCutter[models.Length];
        Parallel.For(0, models.Length, i => cutters[i] = Cut(models[i], poses[i], room != null, near));

        var patches = new List<Patch>();
        var firstPatch = new int[models.Length];
        for (var i = 0; i < models.Length; i++)
        {
            firstPatch[i] = patches.Count;
            patches.AddRange(cutters[i].Patches);
        }
        Patches = [.. patches];
        (MapWidth, MapHeight) = Pack(Patches);

        var points = new List<StillPoint>(cutters.Sum(c => c.Pieces.Sum(p => p.Points.Length)));
        var triangles = new List<int>(cutters.Sum(c => c.Pieces.Sum(p => p.Triangles.Length)));
        var runs = new List<Run>();
        foreach (var (piece, model, corners) in InDrawingOrder(cutters))
        {
            var start = triangles.Count;
            var places = new Dictionary<int, int>();
            Vector3 least = new(float.MaxValue),
                most = new(float.MinValue);
            foreach (var corner in corners)
            {
                if (!places.TryGetValue(corner, out var place))
                {
                    places[corner] = place = points.Count;
                    var point = piece.Points[corner];
                    if (point.Patch >= 0)
                    {
                        point.Patch += firstPatch[model];
                        point.MapPlace += new Vector2(Patches[point.Patch].Left, Patches[point.Patch].Top);
                    }
                    least = Vector3.Min(least, point.Position);
                    most = Vector3.Max(most, point.Position);
                    points.Add(point);
                }
                triangles.Add(place);
            }
            if (triangles.Count > start)
                runs.Add(new(piece.Look, models[model], model, start, triangles.Count - start, new(least, most)));
        }
        Points = [.. points];
        Triangles = [.. triangles];
        Runs = [.. runs];
    }

    static SurfaceCutter Cut(Model model, Matrix4x4 pose, bool isIndoors, Box near)
    {
        var cutter = new SurfaceCutter(pose, isIndoors, near);
        foreach (var part in model.Parts)
            cutter.Cut(model.Mesh!, part, model.MaterialAt(part.Slot) ?? Material.Plain);
        return cutter;
    }

    /// <summary>The pieces of all models, sorted by look, each with the corners of its triangles.</summary>
    static IEnumerable<(SurfaceCutter.Piece Piece, int Model, int[] Corners)> InDrawingOrder(SurfaceCutter[] cutters)
    {
        // `GroupBy` keeps the looks in the order of their first pieces.
        return cutters
            .SelectMany((cutter, model) => cutter.Pieces.Select(piece => (Piece: piece, Model: model)))
            .OrderBy(p => Rank(p.Piece.Look))
            .ThenBy(p => Nearness(p.Piece))
            .GroupBy(p => p.Piece.Look)
            .SelectMany(look => look)
            .SelectMany(p => Split(p.Piece).Select(corners => (p.Piece, p.Model, corners)));
    }

    // Cuts up large pieces, so that only the part of a long wall that is in sight is drawn.
    static IEnumerable<int[]> Split(SurfaceCutter.Piece piece)
    {
        const int Few = 300 * 3;
        const float Cell = 3;
        if (piece.Triangles.Length <= Few)
            return [piece.Triangles];
        return piece
            .Triangles.Chunk(3)
            .GroupBy(t => Place(piece.Points[t[0]].Position + piece.Points[t[1]].Position + piece.Points[t[2]].Position))
            .Select(static g => g.SelectMany(static t => t).ToArray());

        static (int, int, int) Place(Vector3 sum) =>
            ((int)MathF.Floor(sum.X / 3 / Cell), (int)MathF.Floor(sum.Y / 3 / Cell), (int)MathF.Floor(sum.Z / 3 / Cell));
    }

    // Solid things come first, and small ones before large ones, because what they hide needn't be painted.
    static int Rank(SurfaceLook look) =>
        look.IsClear ? 2
        : look.Kind == SurfaceKind.Flat ? 1
        : 0;

    static float Nearness(SurfaceCutter.Piece piece) => piece.Triangles.Length == 0 ? 0 : -piece.Triangles.Length / Spread(piece);

    static float Spread(SurfaceCutter.Piece piece)
    {
        Vector3 least = new(float.MaxValue),
            most = new(float.MinValue);
        foreach (var corner in piece.Triangles)
        {
            least = Vector3.Min(least, piece.Points[corner].Position);
            most = Vector3.Max(most, piece.Points[corner].Position);
        }
        return (most - least).LengthSquared() + 0.01f;
    }

    /// <summary>Reads what <see cref="Write"/> wrote.</summary>
    public StillRoom(Room? room, Model[] models, BinaryReader from)
    {
        Room = room;
        MapWidth = from.ReadInt32();
        MapHeight = from.ReadInt32();
        Points = from.ReadAll<StillPoint>();
        Triangles = from.ReadAll<int>();
        Patches = from.ReadAll<Patch>();
        var looks = new SurfaceLook[from.ReadInt32()];
        // The pictures found below outlive this scene and hold on to this list, so the list mustn't contain the scene's models.
        var surfaces = Array.ConvertAll(models, model => (model.Materials, Mesh: model.Mesh!));
        var pictures = surfaces.SelectMany(each => each.Materials.Concat(each.Mesh.Materials)).Select(m => m?.Picture).OfType<Picture>();
        for (var i = 0; i < looks.Length; i++)
            looks[i] = SurfaceLook.Read(from, pictures);
        Runs = new Run[from.ReadInt32()];
        for (var i = 0; i < Runs.Length; i++)
        {
            var look = from.ReadInt32();
            var index = from.ReadInt32();
            Runs[i] = new(looks[look], models[index], index, from.ReadInt32(), from.ReadInt32(), from.ReadAll<Box>()[0]);
        }
    }

    public void Write(BinaryWriter to)
    {
        to.Write(MapWidth);
        to.Write(MapHeight);
        to.WriteAll(Points);
        to.WriteAll(Triangles);
        to.WriteAll(Patches);
        var looks = Runs.Select(r => r.Look).Distinct().ToList();
        to.Write(looks.Count);
        foreach (var look in looks)
            look.Write(to);
        to.Write(Runs.Length);
        foreach (var run in Runs)
        {
            to.Write(looks.IndexOf(run.Look));
            to.Write(run.Index);
            to.Write(run.Start);
            to.Write(run.Count);
            to.WriteAll([run.Bounds]);
        }
    }

    /// <summary>Gives each patch its position on the light map, in rows of similar height.</summary>
    static (int Width, int Height) Pack(Patch[] patches)
    {
        const int Width = 1024;
        int left = 0,
            top = 0,
            row = 0;
        foreach (var i in Enumerable.Range(0, patches.Length).OrderByDescending(i => patches[i].Height))
        {
            if (left + patches[i].Width > Width)
            {
                top += row;
                left = 0;
                row = 0;
            }
            patches[i].Left = left;
            patches[i].Top = top;
            left += patches[i].Width;
            row = Math.Max(row, patches[i].Height);
        }
        // The last texel stays white. Things that store their light at their vertices use it.
        return (Width, top + row + 1);
    }
}
