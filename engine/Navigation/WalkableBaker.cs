/*
 * Builds the walking grid in stages, each changing arrays that the next one reads, so Bake must
 * call them in its order. A surface is an index into heights, ceilings, isOpen and the four link
 * arrays, and firstOfColumn tells which indexes belong to a column. FindSurfaces fixes this
 * numbering, JoinNeighbours sets the links, and the two stages after it only clear isOpen. Links
 * can therefore lead to closed surfaces, and code that follows them has to check isOpen itself.
 * Loops run in parallel over bands or rows that write to separate elements.
 */
using System.Numerics;

namespace Engine;

/// <summary>Works out where people can walk among solid things.</summary>
/// <remarks>
/// The ground plan is cut into fine cells. Each upright column of cells knows the surfaces on which
/// somebody can stand, and surfaces of neighbouring columns are joined if a person can step across. Surfaces
/// too near to a wall or an edge are removed, and the rest is merged into few large rectangles.
/// </remarks>
sealed partial class WalkableBaker
{
    /// <summary>Increase this after changing how meshes are made, so that saved ones are made again.</summary>
    public const int Version = 1;

    /// <summary>
    /// CellSize is the finest grid used; the constructor picks larger cells for large scenes.
    /// Lengths are in metres and the slope is in degrees.
    /// </summary>
    const float CellSize = 0.1f,
        BodyHeight = 1.6f,
        BodyRadius = 0.3f,
        StepHeight = 0.3f,
        SlopeLimit = 50;

    /// <summary>In square metres. Smaller areas are left out as the tops of furniture, unless a ladder or the like leads there.</summary>
    const float SmallestIsland = 4;
    /// <summary>
    /// MostCells limits the grid roughly, since width and depth are rounded up afterwards. None
    /// can't be 0, because 0 is a valid index of a surface, a field or a fill.
    /// </summary>
    const int MostCells = 1_500_000,
        RowsPerBand = 8,
        None = -1;

    readonly Hull[] solids;
    readonly float cell;
    /// <summary>
    /// The Y of this vector is a Z in the world, as the ground plan has only two axes.
    /// </summary>
    readonly Vector2 origin;
    readonly int width,
        depth;

    // The surfaces of all columns, row by row, starting in the south-west.
    readonly int[] firstOfColumn;
    /// <summary>
    /// Height of the ground and of the lowest thing above it, one entry for each surface;
    /// float.MaxValue means that nothing is above.
    /// </summary>
    float[] heights = [],
        ceilings = [];
    /// <summary>
    /// The surface one step away in each direction, or None.
    /// </summary>
    int[] north = [],
        east = [],
        south = [],
        west = [];
    /// <summary>
    /// Whether a surface still counts as walkable. Closed surfaces keep their index and links, so
    /// nothing has to be renumbered.
    /// </summary>
    bool[] isOpen = [];

    WalkableBaker(Hull[] solids)
    {
        this.solids = solids;
        var bounds = solids[0].Bounds;
        foreach (var solid in solids)
            bounds = new(Vector3.Min(bounds.Min, solid.Bounds.Min), Vector3.Max(bounds.Max, solid.Bounds.Max));
        // Up to 15,000 square metres the cells stay at 0.1 m. A scene of 200 by 300 m gets
        // sqrt(60,000 / 1,500,000) = 0.2 m.
        cell = MathF.Max(CellSize, MathF.Sqrt(bounds.Size.X * bounds.Size.Z / MostCells));

        // The grid begins at a multiple of the cell size, so that walls at round numbers end where cells do.
        origin = new(MathF.Floor(bounds.Min.X / cell) * cell, MathF.Floor(bounds.Min.Z / cell) * cell);
        width = (int)MathF.Ceiling((bounds.Max.X - origin.X) / cell);
        depth = (int)MathF.Ceiling((bounds.Max.Z - origin.Y) / cell);
        // The extra entry holds the end of the last column, so that a loop from one entry to the
        // next works for all columns.
        firstOfColumn = new int[width * depth + 1];
    }

    /// <param name="landings">Where ladders and the like end. The ground there is kept, however small it is.</param>
    public static WalkableMesh Bake(Hull[] solids, Vector3[] landings)
    {
        // The constructor starts its bounds from the first solid, so it needs at least one.
        if (solids.Length == 0)
            return new();
        var baker = new WalkableBaker(solids);
        // Islands are measured after the margins along walls are gone, so only usable ground
        // counts. Steps are evened out after joining, because the step limit and the landings are
        // compared with the true heights.
        baker.FindSurfaces();
        baker.JoinNeighbours();
        baker.KeepAwayFromWalls();
        baker.DropSmallIslands(landings);
        baker.EvenOutSteps();
        return baker.MergeIntoFields();
    }

    // -- surfaces

    readonly record struct Fill(float Low, float High, bool IsFlat, int Next);

    readonly record struct Surface(int Column, float Height, float Ceiling);

    void FindSurfaces()
    {
        // Rounds up, so a depth of 20 gives three bands: rows 0 to 7, 8 to 15 and 16 to 19.
        var bands = new List<Surface>[(depth + RowsPerBand - 1) / RowsPerBand];
        // Each band fills its own slot and the slots are read in order afterwards, so the
        // numbering doesn't depend on which thread ends first.
        Parallel.For(0, bands.Length, band => bands[band] = SurfacesOf(band * RowsPerBand, Math.Min(depth, (band + 1) * RowsPerBand)));

        var count = bands.Sum(b => b.Count);
        heights = new float[count];
        ceilings = new float[count];
        var at = 0;
        foreach (var band in bands)
        foreach (var surface in band)
        {
            heights[at] = surface.Height;
            ceilings[at] = surface.Ceiling;
            // The last surface of a column leaves the end of that column here, which is also the
            // start of the next.
            firstOfColumn[surface.Column + 1] = ++at;
        }
        // Columns without surfaces still hold 0 and take over the end of the column before. Counts
        // of 2, 0 and 1 give 0, 2, 0, 3 at first, then 0, 2, 2, 3.
        for (var i = 1; i < firstOfColumn.Length; i++)
            firstOfColumn[i] = Math.Max(firstOfColumn[i], firstOfColumn[i - 1]);
    }

    /// <summary>
    /// Collects what the solids fill in each column of the band, then looks for tops with enough
    /// headroom. The fills of all columns share one list, and each points to the previous fill of
    /// its column; last holds where each chain begins.
    /// </summary>
    List<Surface> SurfacesOf(int fromRow, int toRow)
    {
        var flattest = MathF.Cos(SlopeLimit * MathF.PI / 180);
        var last = new int[(toRow - fromRow) * width];
        Array.Fill(last, None);
        var fills = new List<Fill>(last.Length * 2);
        foreach (var solid in solids)
        {
            var min = solid.Bounds.Min;
            var max = solid.Bounds.Max;
            // The range has a cell to spare on either side and is cut off at the band and the
            // grid. Fills then decides for each cell.
            var x1 = Math.Min(width - 1, (int)((max.X - origin.X) / cell) + 1);
            var z1 = Math.Min(toRow - 1, (int)((max.Z - origin.Y) / cell) + 1);
            for (var z = Math.Max(fromRow, (int)((min.Z - origin.Y) / cell) - 1); z <= z1; z++)
            for (var x = Math.Max(0, (int)((min.X - origin.X) / cell) - 1); x <= x1; x++)
            {
                if (
                    !solid.Fills(origin + new Vector2(x + 0.5f, z + 0.5f) * cell, cell, flattest, out var low, out var high, out var isFlat)
                )
                    continue;
                // Puts the new fill at the head of its column's chain: it points to the old head,
                // then takes its place.
                ref var column = ref last[(z - fromRow) * width + x];
                fills.Add(new(low, high, isFlat, column));
                column = fills.Count - 1;
            }
        }

        var surfaces = new List<Surface>(last.Length + last.Length / 2);
        var stack = new List<Fill>();
        for (var column = 0; column < last.Length; column++)
        {
            stack.Clear();
            for (var i = last[column]; i != None; i = fills[i].Next)
                stack.Add(fills[i]);
            // Going from low to high means that only later entries can lie above a top, and that
            // the surfaces of a column come out in ascending order.
            stack.Sort(static (a, b) => a.High.CompareTo(b.High));
            for (var i = 0; i < stack.Count; i++)
            {
                var top = stack[i].High;
                if (!stack[i].IsFlat)
                    continue;
                var ceiling = float.MaxValue;
                // A solid that begins below this top and ends above it buries the top, so its
                // ceiling is the top itself and the headroom is 0. With a floor at 0 and a table
                // top from 0.7 to 0.75, the floor has 0.7 m and is left out. Tops within a
                // millimetre count as equal, not as above.
                for (var above = i + 1; above < stack.Count; above++)
                    if (stack[above].High > top + 0.001f)
                        ceiling = MathF.Min(ceiling, MathF.Max(stack[above].Low, top));
                if (ceiling - top < BodyHeight)
                    continue;
                if (i + 1 < stack.Count && stack[i + 1].IsFlat && stack[i + 1].High <= top + 0.001f)
                    continue; // two solids end at this height, and only the last one counts
                surfaces.Add(new(fromRow * width + column, top, ceiling));
            }
        }
        return surfaces;
    }

    // -- what can be reached from where

    void JoinNeighbours()
    {
        var count = heights.Length;
        north = new int[count];
        east = new int[count];
        south = new int[count];
        west = new int[count];
        isOpen = new bool[count];
        foreach (var side in (int[][])[north, east, south, west])
            Array.Fill(side, None);
        // A row writes the east, west and north links of its own surfaces and the south links of
        // the row beyond, which no other row writes. That is why no lock is needed.
        Parallel.For(
            0,
            depth,
            z =>
            {
                for (var x = 0; x < width; x++)
                {
                    var column = z * width + x;
                    for (var i = firstOfColumn[column]; i < firstOfColumn[column + 1]; i++)
                    {
                        isOpen[i] = true;
                        // Looking east and north is enough, since each find also sets the link
                        // back. The check on x keeps the last cell of a row from joining the first
                        // of the next.
                        if (x + 1 < width && Beside(i, column + 1) is var e and not None)
                        {
                            east[i] = e;
                            west[e] = i;
                        }
                        if (z + 1 < depth && Beside(i, column + width) is var n and not None)
                        {
                            north[i] = n;
                            south[n] = i;
                        }
                    }
                }
            }
        );
    }

    /// <summary>
    /// Finds the surface in a neighbouring column that a person can step onto, or None. The
    /// headroom must be shared by both: floors at 0 and 0.3 under ceilings at 1.8 and 3 leave only
    /// 1.5 m, so they aren't joined.
    /// </summary>
    int Beside(int surface, int column)
    {
        for (var i = firstOfColumn[column]; i < firstOfColumn[column + 1]; i++)
            if (
                MathF.Abs(heights[i] - heights[surface]) <= StepHeight + 0.01f
                && MathF.Min(ceilings[i], ceilings[surface]) - MathF.Max(heights[i], heights[surface]) >= BodyHeight
            )
                return i;
        return None;
    }

    void KeepAwayFromWalls()
    {
        // Cells of 0.1 m give 3. The small deduction stops a rounding error in the division from
        // raising that to 4.
        var reach = (int)MathF.Ceiling(BodyRadius / cell - 0.01f);
        // The second round starts from what the first left open, so the margin also reaches
        // diagonally around corners. With a reach of 3, a strip 6 cells wide vanishes and one of 7
        // keeps its middle row.
        foreach (var (forth, back) in new[] { (east, west), (north, south) })
        {
            // Reads must come from a copy: cells closed during the same round would otherwise
            // count as walls and widen the margin.
            var before = (bool[])isOpen.Clone();
            Parallel.For(
                0,
                depth,
                z =>
                {
                    for (var i = firstOfColumn[z * width]; i < firstOfColumn[(z + 1) * width]; i++)
                        isOpen[i] = before[i] && HasRoom(i, forth) && HasRoom(i, back);
                }
            );

            bool HasRoom(int at, int[] side)
            {
                for (var i = 0; i < reach; i++)
                {
                    at = side[at];
                    if (at == None || !before[at])
                        return false;
                }
                return true;
            }
        }
    }

    /// <summary>
    /// Closes connected areas that are too small, except the largest one and those that contain a
    /// landing. The largest stays even if it is below the limit.
    /// </summary>
    void DropSmallIslands(Vector3[] landings)
    {
        var reached = landings.SelectMany(SurfacesAt).ToHashSet();
        var seen = new bool[heights.Length];
        var island = new List<int>();
        List<int> largest = [],
            small = [];
        for (var start = 0; start < heights.Length; start++)
        {
            if (!isOpen[start] || seen[start])
                continue;
            island.Clear();
            island.Add(start);
            seen[start] = true;
            // The list is also the queue: Visit appends to it while the loop runs, so the loop
            // ends when the whole island is found.
            for (var i = 0; i < island.Count; i++)
            {
                Visit(north[island[i]]);
                Visit(east[island[i]]);
                Visit(south[island[i]]);
                Visit(west[island[i]]);
            }
            // The former largest is judged only when a larger island replaces it. The first time
            // it is empty, and dropping it does nothing.
            if (island.Count > largest.Count)
            {
                Drop(largest);
                largest = [.. island];
            }
            else
                Drop(island);
        }
        foreach (var i in small)
            isOpen[i] = false;

        void Visit(int next)
        {
            if (next == None || seen[next] || !isOpen[next])
                return;
            seen[next] = true;
            island.Add(next);
        }

        // With cells of 0.1 m, 300 cells are 3 square metres and go, while 500 cells are 5 and
        // stay.
        void Drop(List<int> cells)
        {
            if (cells.Count * cell * cell < SmallestIsland && !reached.Overlaps(cells))
                small.AddRange(cells);
        }
    }

    /// <summary>
    /// A place outside the grid is moved to the nearest column at its border. The height has to
    /// match within half a metre, which tells storeys apart.
    /// </summary>
    IEnumerable<int> SurfacesAt(Vector3 place)
    {
        var x = Math.Clamp((int)((place.X - origin.X) / cell), 0, width - 1);
        var z = Math.Clamp((int)((place.Z - origin.Y) / cell), 0, depth - 1);
        for (var i = firstOfColumn[z * width + x]; i < firstOfColumn[z * width + x + 1]; i++)
            if (MathF.Abs(heights[i] - place.Y) < 0.5f)
                yield return i;
    }

    /// <summary>Turns stairs into a ramp, so that nobody hops along them.</summary>
    void EvenOutSteps()
    {
        // Each round averages a surface with its two neighbours on one axis, and one that lacks
        // either neighbour keeps its height. Heights of 0, 0, 0.3, 0.3 become 0, 0.1, 0.2, 0.3.
        // Repeating both axes spreads a step over more cells.
        foreach (var (forth, back) in new[] { (east, west), (north, south), (east, west), (north, south) })
        {
            var before = (float[])heights.Clone();
            Parallel.For(
                0,
                depth,
                z =>
                {
                    for (var i = firstOfColumn[z * width]; i < firstOfColumn[(z + 1) * width]; i++)
                        if (forth[i] != None && back[i] != None)
                            heights[i] = (before[i] + before[forth[i]] + before[back[i]]) / 3;
                }
            );
        }
    }
}
