/*
 * Covers the open surfaces with rectangles greedily: surfaces are taken in the order of
 * LargestSquaresFirst, and each one that no earlier rectangle covers becomes the seed of a Growth.
 * The owner array, shared by MergeIntoFields, Growth and AddGates, holds the field number of a
 * surface or None, and keeps rectangles from overlapping. AddGates runs only after all fields are
 * laid down, because it reads the owners across each border. The neighbour links and isOpen must
 * be final before any of this starts.
 */
using System.Numerics;

namespace Engine;

/// Merges the free cells into a few large rectangles, and finds the gates between them.
sealed partial class WalkableBaker
{
    WalkableMesh MergeIntoFields()
    {
        // Surfaces don't store their column, so this turns firstOfColumn around. It gives grid
        // positions later: with a width of 200, column 1405 is x = 5, z = 7.
        var columns = new int[heights.Length];
        for (var column = 0; column < width * depth; column++)
        for (var i = firstOfColumn[column]; i < firstOfColumn[column + 1]; i++)
            columns[i] = column;

        var owner = new int[heights.Length];
        Array.Fill(owner, None);
        var fields = new List<WalkableMesh.Field>();
        var corners = new List<int>();
        var levels = new List<short>();
        var growth = new Growth(this, owner);
        foreach (var seed in LargestSquaresFirst())
        {
            if (owner[seed] != None)
                continue;
            var (corner, fieldWidth, fieldDepth) = growth.From(seed);
            // levels.Count is read before the heights of this field are added, so it marks where
            // they start. The gate range stays zero until all owners are known.
            fields.Add(new(columns[corner] % width, columns[corner] / width, fieldWidth, fieldDepth, levels.Count, 0, 0));
            corners.Add(corner);
            // Follows the links instead of calculating indexes, because a column can hold several
            // surfaces or none. The heights go in row by row from the south-west, which is how
            // WalkableMesh.Height looks them up.
            for (var (z, row) = (0, corner); z < fieldDepth; z++, row = north[row])
            for (var (x, at) = (0, row); x < fieldWidth; x++, at = east[at])
            {
                owner[at] = fields.Count - 1;
                levels.Add(WalkableMesh.ToUnits(heights[at]));
            }
        }

        var mesh = new WalkableMesh
        {
            Origin = origin,
            Cell = cell,
            Width = width,
            Depth = depth,
            Heights = [.. levels],
        };
        var gates = new List<WalkableMesh.Gate>();
        for (var i = 0; i < fields.Count; i++)
        {
            // The gates of one field lie next to each other in the list, so a start and a count
            // are enough to find them.
            var first = gates.Count;
            AddGates(mesh, fields[i], corners[i], owner, gates);
            fields[i] = fields[i] with { FirstGate = first, GateCount = gates.Count - first };
        }
        mesh.Fields = [.. fields];
        mesh.Gates = [.. gates];
        mesh.Index();
        return mesh;
    }

    /// <summary>Returns all open surfaces, sorted by the size of the free square that begins at each, the largest first.</summary>
    int[] LargestSquaresFirst()
    {
        var size = new byte[heights.Length];
        var bySize = new int[256 + 1];
        // Surfaces are numbered row by row, so the neighbours to the east and north have higher
        // indexes. Going backwards makes their sizes ready when they are needed.
        for (var i = heights.Length - 1; i >= 0; i--)
        {
            if (!isOpen[i])
                continue;
            var e = east[i];
            var n = north[i];
            var fromEast = e == None ? None : north[e];
            var fromNorth = n == None ? None : east[n];
            // Neighbour sizes of 3, 4 and 3 give 1 + 3 = 4. A closed neighbour has size 0, which
            // leaves 1. Both ways to the diagonal cell must end on the same surface, or the square
            // could mix two storeys. The cap keeps the size within a byte.
            size[i] =
                fromEast == None || fromEast != fromNorth
                    ? (byte)1
                    : (byte)Math.Min(255, 1 + Math.Min(size[e], Math.Min(size[n], size[fromEast])));
            // A counting sort: after the running sum, slot 255 - size holds the first position for
            // that size, and the last slot holds the total. Size 255 is counted in slot 1, so it
            // starts at position 0.
            bySize[255 - size[i] + 1]++;
        }
        for (var i = 1; i < bySize.Length; i++)
            bySize[i] += bySize[i - 1];
        var order = new int[bySize[^1]];
        for (var i = 0; i < heights.Length; i++)
            if (isOpen[i])
                order[bySize[255 - size[i]]++] = i;
        return order;
    }

    /// <summary>Grows a rectangle from one cell as far as free cells go, a whole side at a time.</summary>
    sealed class Growth(WalkableBaker baker, int[] owner)
    {
        // The cells along each side of the rectangle, from west to east or from south to north.
        List<int> northSide = [],
            eastSide = [],
            southSide = [],
            westSide = [],
            next = [];

        public (int Corner, int Width, int Depth) From(int seed)
        {
            foreach (var side in (ReadOnlySpan<List<int>>)[northSide, eastSide, southSide, westSide])
            {
                side.Clear();
                side.Add(seed);
            }
            bool grew;
            do
            {
                grew = false;
                // A side that moves replaces its list, and its two new end cells must also join
                // the adjoining sides. A first step north from the seed leaves northSide with one
                // cell and gives westSide and eastSide two. Cells gained in the south or west go
                // in at index 0 to keep the order.
                if (Grow(ref northSide, baker.north, baker.east))
                {
                    westSide.Add(northSide[0]);
                    eastSide.Add(northSide[^1]);
                    grew = true;
                }
                if (Grow(ref southSide, baker.south, baker.east))
                {
                    westSide.Insert(0, southSide[0]);
                    eastSide.Insert(0, southSide[^1]);
                    grew = true;
                }
                if (Grow(ref eastSide, baker.east, baker.north))
                {
                    southSide.Add(eastSide[0]);
                    northSide.Add(eastSide[^1]);
                    grew = true;
                }
                if (Grow(ref westSide, baker.west, baker.north))
                {
                    southSide.Insert(0, westSide[0]);
                    northSide.Insert(0, westSide[^1]);
                    grew = true;
                }
            } while (grew);
            return (southSide[0], southSide.Count, westSide.Count);
        }

        /// <summary>
        /// Moves a side one row outwards, or leaves it untouched if a single cell of the new row is
        /// missing, closed or taken. The lists are swapped on success, so that the old one is
        /// reused as the buffer.
        /// </summary>
        bool Grow(ref List<int> side, int[] outwards, int[] along)
        {
            next.Clear();
            foreach (var at in side)
            {
                var beyond = outwards[at];
                if (beyond == None || !baker.isOpen[beyond] || owner[beyond] != None)
                    return false;
                // The new cells must also be linked to each other, since a wall or a drop can
                // separate two cells that are both reachable from the side.
                if (next.Count > 0 && along[next[^1]] != beyond)
                    return false;
                next.Add(beyond);
            }
            (side, next) = (next, side);
            return true;
        }
    }

    void AddGates(WalkableMesh mesh, WalkableMesh.Field field, int corner, int[] owner, List<WalkableMesh.Gate> gates)
    {
        int northWest = corner,
            southEast = corner;
        for (var i = 1; i < field.Depth; i++)
            northWest = north[northWest];
        for (var i = 1; i < field.Width; i++)
            southEast = east[southEast];

        // If you leave the field to the north, the west end of that side is on your left. The other three sides follow from that.
        AddSide(northWest, east, north, field.Width, i => mesh.CornerOf(field.X + i, field.Z + field.Depth), startIsLeft: true);
        AddSide(southEast, north, east, field.Depth, i => mesh.CornerOf(field.X + field.Width, field.Z + i), startIsLeft: false);
        AddSide(corner, east, south, field.Width, i => mesh.CornerOf(field.X + i, field.Z), startIsLeft: false);
        AddSide(corner, north, west, field.Depth, i => mesh.CornerOf(field.X, field.Z + i), startIsLeft: true);

        // Walks along one side and adds a gate for each unbroken run of cells with the same owner
        // beyond. Owners 4, 4, None, 7 give a gate to 4 from corner 0 to 2 and a gate to 7 from
        // corner 3 to 4.
        void AddSide(int at, int[] along, int[] outwards, int length, Func<int, Vector2> place, bool startIsLeft)
        {
            var to = None;
            var from = 0;
            for (var i = 0; i <= length; i++)
            {
                // The extra round at i == length counts as None, which closes a run that reaches
                // the end of the side.
                var beyond = i == length ? None : outwards[at];
                var next = beyond == None ? None : owner[beyond];
                if (next != to)
                {
                    if (to != None)
                        gates.Add(startIsLeft ? new(to, place(from), place(i)) : new(to, place(i), place(from)));
                    to = next;
                    from = i;
                }
                if (i + 1 < length)
                    at = along[at];
            }
        }
    }
}
