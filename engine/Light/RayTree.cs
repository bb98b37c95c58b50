/*
 * Finds which triangle a ray hits first, or whether it hits one at all within a given length. The
 * constructor boxes each triangle; then AddNode cuts the run of triangles with Split into up to
 * eight smaller runs and calls itself until a run fits into a leaf. IsBlocked and Nearest both go
 * through Find, which walks down from node 0, tests eight boxes at once and hands each leaf it
 * reaches to HitLeaf. A search writes only to its own stack and its result, so threads can share a
 * finished tree.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>Triangles sorted into boxes within boxes, eight at a time, so that a ray finds what it hits in a microsecond.</summary>
sealed class RayTree
{
    /// <summary>
    /// Tied to Vector256, which holds eight floats; it cannot change without changing the vector
    /// types too.
    /// </summary>
    const int Wide = 8;

    [InlineArray(Wide)]
    struct Eight
    {
        int first;
    }

    /// <summary>Near and far sides of eight boxes: least x, y, z, then greatest x, y, z.</summary>
    [InlineArray(6)]
    struct Sides
    {
        Vector256<float> first;
    }

    struct Node
    {
        public Sides Boxes;

        /// <summary>For each child, the index of its node, or for a leaf, the complement (~) of the leaf's index.</summary>
        public Eight Children;
    }

    /// <summary>
    /// Up to eight triangles, each kept as one corner and the two edges that start there. Lane i of
    /// each vector belongs to Triangles[i].
    /// </summary>
    struct Leaf
    {
        public Vector256<float> X,
            Y,
            Z,
            EdgeX,
            EdgeY,
            EdgeZ,
            OtherX,
            OtherY,
            OtherZ;
        public Eight Triangles;
    }

    readonly Vector3[] corners;
    readonly byte[] cover;
    /// <summary>
    /// Triangle numbers in the order of the tree. Each run in AddNode, AddLeaf and Split is a range
    /// of this array, while boxes and corners stay in the order of the triangle numbers.
    /// </summary>
    readonly int[] order;
    readonly Box[] boxes;
    readonly List<Node> growing = [];
    readonly List<Leaf> growingLeaves = [];
    readonly Node[] nodes;
    readonly Leaf[] leaves;

    /// <param name="corners">Three for each triangle.</param>
    /// <param name="cover">How many of the rays each triangle stops: 255 means all of them. Empty if every triangle stops all.</param>
    public RayTree(Vector3[] corners, byte[] cover)
    {
        this.corners = corners;
        this.cover = cover;
        var count = corners.Length / 3;
        order = new int[count];
        boxes = new Box[count];
        for (var i = 0; i < count; i++)
        {
            order[i] = i;
            boxes[i] = Box.Around(corners.AsSpan(i * 3, 3));
        }
        // The first call takes index 0 for the root, which is where Find starts. Without triangles
        // there is no node at all, and Find returns early.
        if (count > 0)
            AddNode(0, count);
        nodes = [.. growing];
        leaves = [.. growingLeaves];
        // Leaves hold their own copies of the corners, so what served the building can be let go.
        // Only cover stays, because Stops reads it during a search.
        growing = [];
        growingLeaves = [];
        boxes = [];
        order = [];
        this.corners = [];
    }

    /// <summary>
    /// U is the weight of the triangle's second corner and V that of the third; the first gets 1 -
    /// U - V. Distance counts in lengths of the ray's direction.
    /// </summary>
    public readonly record struct Hit(int Triangle, float Distance, float U, float V);

    public bool IsBlocked(Vector3 from, Vector3 direction, float length) => Find(from, direction, length, anyWillDo: true, out _);

    public bool Nearest(Vector3 from, Vector3 direction, float length, out Hit hit) =>
        Find(from, direction, length, anyWillDo: false, out hit);

    /// <summary>
    /// The stack memory is not cleared first. That works because entries are read only below count,
    /// and those have been written.
    /// </summary>
    [SkipLocalsInit]
    bool Find(Vector3 from, Vector3 direction, float length, bool anyWillDo, out Hit hit)
    {
        // The length starts as the distance to beat, so hits beyond it are refused just like hits
        // behind a nearer triangle. Triangle stays -1 if nothing is hit.
        hit = new(-1, length, 0, 0);
        if (nodes.Length == 0)
            return false;

        var inverse = new Vector3(Inverse(direction.X), Inverse(direction.Y), Inverse(direction.Z));
        // A ray going towards greater x enters a box through its least x, side 0, and leaves
        // through side 3; otherwise the two swap. The far sides below follow as 3 - nearX, 5 -
        // nearY and 7 - nearZ.
        int nearX = inverse.X >= 0 ? 0 : 3,
            nearY = inverse.Y >= 0 ? 1 : 4,
            nearZ = inverse.Z >= 0 ? 2 : 5;
        Vector256<float> fromX = Vector256.Create(from.X),
            fromY = Vector256.Create(from.Y),
            fromZ = Vector256.Create(from.Z),
            inverseX = Vector256.Create(inverse.X),
            inverseY = Vector256.Create(inverse.Y),
            inverseZ = Vector256.Create(inverse.Z);

        // Opening a node takes one entry off and puts up to eight on. With every child met, 22
        // levels of nodes need 1 + 22 * 7 = 155 entries.
        Span<int> waiting = stackalloc int[160];
        Span<float> distances = stackalloc float[160];
        var count = 1;
        waiting[0] = 0;
        distances[0] = 0;
        while (count > 0)
        {
            count--;
            // A nearer hit may have been found since this box was put on the stack.
            if (distances[count] > hit.Distance)
                continue;
            var at = waiting[count];
            // Leaf 0 is stored as -1 and leaf 5 as -6, so the sign alone tells leaves from nodes.
            if (at < 0)
            {
                if (HitLeaf(ref leaves[~at], from, direction, ref hit) && anyWillDo)
                    return true;
                continue;
            }

            ref var node = ref nodes[at];
            // A box is entered when the ray has passed the near side on all three axes, hence the
            // greatest of the three distances. The zero is for rays that start inside the box.
            var enters = Vector256.Max(
                Vector256.Max((node.Boxes[nearX] - fromX) * inverseX, (node.Boxes[nearY] - fromY) * inverseY),
                Vector256.Max((node.Boxes[nearZ] - fromZ) * inverseZ, Vector256<float>.Zero)
            );
            // The ray is out as soon as it passes one far side, hence the least. Capping it at the
            // best hit so far drops boxes that lie wholly behind that hit.
            var leavesAt = Vector256.Min(
                Vector256.Min((node.Boxes[3 - nearX] - fromX) * inverseX, (node.Boxes[5 - nearY] - fromY) * inverseY),
                Vector256.Min((node.Boxes[7 - nearZ] - fromZ) * inverseZ, Vector256.Create(hit.Distance))
            );
            var first = count;
            for (var met = Vector256.LessThanOrEqual(enters, leavesAt).ExtractMostSignificantBits(); met != 0; met &= met - 1)
            {
                var child = BitOperations.TrailingZeroCount(met);
                var distance = enters.GetElement(child);
                // The nearest box is looked at first.
                var place = count++;
                // Keeps this node's children sorted with the nearest on top: if 2 is waiting and 5
                // arrives, 2 moves up and is taken first. When any hit will do, the sorting is not
                // worth its time.
                if (!anyWillDo)
                    for (; place > first && distances[place - 1] < distance; place--)
                    {
                        distances[place] = distances[place - 1];
                        waiting[place] = waiting[place - 1];
                    }
                distances[place] = distance;
                waiting[place] = node.Children[child];
            }
        }
        return hit.Triangle >= 0;
    }

    /// <summary>
    /// Keeps the result finite for a ray that runs along an axis. Dividing by zero would give
    /// infinity, and infinity times a zero offset is not a number, which fails every comparison.
    /// </summary>
    static float Inverse(float part) => 1 / (MathF.Abs(part) < 1e-9f ? 1e-9f : part);

    /// <summary>
    /// Solves from + direction * distance = corner + edge * u + other * v for eight triangles at
    /// once, the Möller–Trumbore way. The sign of the scale is not checked, so triangles are hit
    /// from both sides.
    /// </summary>
    bool HitLeaf(ref Leaf leaf, Vector3 from, Vector3 direction, ref Hit hit)
    {
        Vector256<float> x = Vector256.Create(direction.X),
            y = Vector256.Create(direction.Y),
            z = Vector256.Create(direction.Z);
        var px = y * leaf.OtherZ - z * leaf.OtherY;
        var py = z * leaf.OtherX - x * leaf.OtherZ;
        var pz = x * leaf.OtherY - y * leaf.OtherX;
        var scale = Vector256<float>.One / (leaf.EdgeX * px + leaf.EdgeY * py + leaf.EdgeZ * pz);
        Vector256<float> tx = Vector256.Create(from.X) - leaf.X,
            ty = Vector256.Create(from.Y) - leaf.Y,
            tz = Vector256.Create(from.Z) - leaf.Z;
        var u = (tx * px + ty * py + tz * pz) * scale;
        var qx = ty * leaf.EdgeZ - tz * leaf.EdgeY;
        var qy = tz * leaf.EdgeX - tx * leaf.EdgeZ;
        var qz = tx * leaf.EdgeY - ty * leaf.EdgeX;
        var v = (x * qx + y * qy + z * qz) * scale;
        var distance = (leaf.OtherX * qx + leaf.OtherY * qy + leaf.OtherZ * qz) * scale;

        // Unused lanes are all zero, which makes scale infinite and u not a number, so they fail
        // here. The least distance keeps a ray from hitting the surface it starts on.
        var inside =
            Vector256.GreaterThanOrEqual(u, Vector256<float>.Zero)
            & Vector256.GreaterThanOrEqual(v, Vector256<float>.Zero)
            & Vector256.LessThanOrEqual(u + v, Vector256<float>.One)
            & Vector256.GreaterThan(distance, Vector256.Create(1e-4f))
            & Vector256.LessThan(distance, Vector256.Create(hit.Distance));
        var isHit = false;
        for (var met = inside.ExtractMostSignificantBits(); met != 0; met &= met - 1)
        {
            var index = BitOperations.TrailingZeroCount(met);
            var triangle = leaf.Triangles[index];
            // The mask was made with the distance from before this loop, and an earlier lane may
            // have brought a nearer hit since.
            if (distance.GetElement(index) >= hit.Distance || !Stops(triangle, direction))
                continue;
            hit = new(triangle, distance.GetElement(index), u.GetElement(index), v.GetElement(index));
            isHit = true;
        }
        return isHit;
    }

    // Lace and leaves let some of the rays through. The direction of a ray decides whether it passes.
    bool Stops(int triangle, Vector3 direction)
    {
        if (cover.Length == 0 || cover[triangle] == 255)
            return true;
        // The same direction and triangle always give the same answer, so repeated searches agree.
        // A cover of 128 stops the ray when the mixed byte is 0 to 127; a cover of 0 stops none.
        var mixed =
            (uint)BitConverter.SingleToInt32Bits(direction.X) * 0x9E3779B1u
            ^ (uint)BitConverter.SingleToInt32Bits(direction.Z) * 0x85EBCA77u
            ^ (uint)triangle * 0xC2B2AE3Du;
        return (mixed >> 16 & 255) < cover[triangle];
    }

    // -- building the tree

    int AddNode(int start, int end)
    {
        // Starts with the whole run and keeps cutting the one with the largest surface until there
        // are eight, or until each fits into a leaf. Twenty triangles, for example, may end up as
        // three or four runs.
        Span<(int Start, int End)> runs = stackalloc (int, int)[Wide];
        runs[0] = (start, end);
        var count = 1;
        while (count < Wide)
        {
            var widest = -1;
            var most = 0f;
            for (var i = 0; i < count; i++)
            {
                if (runs[i].End - runs[i].Start <= Wide)
                    continue;
                // The small addition lets a run whose box has no area still beat the starting
                // value of 0, so that it gets split too.
                var area = Area(Around(runs[i].Start, runs[i].End)) + 1e-9f;
                if (area > most)
                {
                    widest = i;
                    most = area;
                }
            }
            if (widest < 0)
                break;
            var (from, to) = runs[widest];
            var middle = Split(from, to);
            runs[widest] = (from, middle);
            runs[count++] = (middle, to);
        }

        var index = growing.Count;
        // Holds the place before the children are added, so that a parent comes before them. The
        // node is a struct and the list keeps a copy, so it is stored again once it is filled.
        growing.Add(default);
        var node = new Node();
        Span<float> sides = stackalloc float[Wide * 6];
        for (var i = 0; i < Wide; i++)
        {
            // A missing child gets a box turned inside out: a ray would enter it far ahead and
            // leave it far behind, so Find never meets it.
            var box = i < count ? Around(runs[i].Start, runs[i].End) : new(new(1e30f), new(-1e30f));
            for (var axis = 0; axis < 3; axis++)
            {
                // A flat triangle can have a box without thickness; the margin keeps rounding from
                // making rays miss it.
                sides[axis * Wide + i] = box.Min[axis] - 1e-5f;
                sides[(axis + 3) * Wide + i] = box.Max[axis] + 1e-5f;
            }
            if (i >= count)
                continue;
            var (from, to) = runs[i];
            node.Children[i] = to - from <= Wide ? ~AddLeaf(from, to) : AddNode(from, to);
        }
        for (var side = 0; side < 6; side++)
            node.Boxes[side] = Vector256.Create<float>(sides[(side * Wide)..]);
        growing[index] = node;
        return index;
    }

    int AddLeaf(int start, int end)
    {
        // Nine rows of eight: the corner's x, y and z, then those of each edge. The run must hold
        // no more than eight triangles, and lanes left over must be zero for HitLeaf to refuse
        // them.
        Span<float> parts = stackalloc float[Wide * 9];
        parts.Clear();
        var leaf = new Leaf();
        for (var i = 0; i < end - start; i++)
        {
            var triangle = order[start + i];
            var corner = corners[triangle * 3];
            Vector3 edge = corners[triangle * 3 + 1] - corner,
                other = corners[triangle * 3 + 2] - corner;
            for (var axis = 0; axis < 3; axis++)
            {
                parts[axis * Wide + i] = corner[axis];
                parts[(axis + 3) * Wide + i] = edge[axis];
                parts[(axis + 6) * Wide + i] = other[axis];
            }
            leaf.Triangles[i] = triangle;
        }
        leaf.X = Part(parts, 0);
        leaf.Y = Part(parts, 1);
        leaf.Z = Part(parts, 2);
        leaf.EdgeX = Part(parts, 3);
        leaf.EdgeY = Part(parts, 4);
        leaf.EdgeZ = Part(parts, 5);
        leaf.OtherX = Part(parts, 6);
        leaf.OtherY = Part(parts, 7);
        leaf.OtherZ = Part(parts, 8);
        growingLeaves.Add(leaf);
        return growingLeaves.Count - 1;

        static Vector256<float> Part(Span<float> parts, int index) => Vector256.Create<float>(parts[(index * Wide)..]);
    }

    /// <summary>
    /// Sorts a run of triangles into two compact groups, one after the other, and returns where the second group begins.
    /// </summary>
    int Split(int start, int end)
    {
        const int Slots = 16;
        Vector3 least = new(float.MaxValue),
            most = new(float.MinValue);
        // The slots are laid out over the centres, not the whole boxes, so the outermost centres
        // fall into the first and the last slot.
        for (var i = start; i < end; i++)
        {
            var center = boxes[order[i]].Center;
            least = Vector3.Min(least, center);
            most = Vector3.Max(most, center);
        }

        var best = float.MaxValue;
        int bestAxis = -1,
            bestSlot = 0;
        Span<Box> slots = stackalloc Box[Slots];
        Span<int> counts = stackalloc int[Slots];
        Span<float> after = stackalloc float[Slots];
        for (var axis = 0; axis < 3; axis++)
        {
            var width = most[axis] - least[axis];
            if (width < 1e-6f)
                continue;
            slots.Fill(new(new(float.MaxValue), new(float.MinValue)));
            counts.Clear();
            for (var i = start; i < end; i++)
            {
                var box = boxes[order[i]];
                var slot = Slot(box, axis, least[axis], width);
                slots[slot] = Both(slots[slot], box);
                counts[slot]++;
            }
            var grown = slots[Slots - 1];
            var held = counts[Slots - 1];
            after[Slots - 1] = Area(grown) * held;
            // Going backwards, after[slot] becomes the cost of all triangles from that slot to the
            // last. The forward pass then needs only one look at each cut.
            for (var slot = Slots - 2; slot > 0; slot--)
            {
                grown = Both(grown, slots[slot]);
                held += counts[slot];
                after[slot] = Area(grown) * held;
            }
            grown = slots[0];
            held = counts[0];
            for (var slot = 0; slot < Slots - 1; slot++)
            {
                if (slot > 0)
                {
                    grown = Both(grown, slots[slot]);
                    held += counts[slot];
                }
                if (held == 0 || held == end - start)
                    continue;
                // Area stands for how likely a ray is to meet a group, and the count for the work
                // it then causes. Areas 2 and 5 with 3 and 10 triangles cost 2 * 3 + 5 * 10 = 56.
                var cost = Area(grown) * held + after[slot + 1];
                if (cost < best)
                {
                    best = cost;
                    bestAxis = axis;
                    bestSlot = slot;
                }
            }
        }
        // All centres lie in practically one spot, so no cut is better than another and the run is
        // simply halved.
        if (bestAxis < 0)
            return (start + end) / 2;

        var middle = start;
        // Swaps the triangles up to the best slot to the front. Only this range of order changes,
        // so the other runs stay valid.
        for (var i = start; i < end; i++)
        {
            if (Slot(boxes[order[i]], bestAxis, least[bestAxis], most[bestAxis] - least[bestAxis]) > bestSlot)
                continue;
            (order[i], order[middle]) = (order[middle], order[i]);
            middle++;
        }
        // Neither group may be empty: Around needs at least one triangle, and AddNode relies on
        // runs getting shorter to come to an end.
        return middle == start || middle == end ? (start + end) / 2 : middle;

        // With centres from 2 to 10, a centre at 5 gets 3 / 8 * 16 = slot 6. The one at 10 would
        // get 16 and is held at 15.
        static int Slot(Box box, int axis, float from, float width) =>
            Math.Min((int)((box.Center[axis] - from) / width * Slots), Slots - 1);
    }

    Box Around(int start, int end)
    {
        var box = boxes[order[start]];
        for (var i = start + 1; i < end; i++)
            box = Both(box, boxes[order[i]]);
        return box;
    }

    static Box Both(Box a, Box b) => new(Vector3.Min(a.Min, b.Min), Vector3.Max(a.Max, b.Max));

    /// <summary>
    /// Half the surface of the box, which is enough for comparing. Empty slots have boxes turned
    /// inside out; without the clamp, two negative sides would multiply to a positive area.
    /// </summary>
    static float Area(Box box)
    {
        var size = Vector3.Max(box.Size, Vector3.Zero);
        return size.X * size.Y + size.Y * size.Z + size.Z * size.X;
    }
}
