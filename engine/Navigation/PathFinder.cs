/*
 * Searches the mesh for a cheap chain of fields from start to goal, then turns it into corners
 * joined by straight lines. Search leaves in each node how its field was reached; Find reads those
 * nodes backwards from the goal and hands each stretch between links to AddStretch, which picks
 * the turns and lets FollowGround add corners where the slope changes. Find appends to the
 * corners, so the caller empties them first. Hurdles has to be set before Find, and searches can't
 * overlap, because they share the nodes and working lists.
 */
using System.Numerics;

namespace Engine;

/// <summary>Finds the shortest path over a walkable mesh and pulls it tight around the corners.</summary>
sealed class PathFinder(WalkableMesh mesh, IReadOnlyList<WayLink> links)
{
    /// <summary>How many metres the ground can be above or below the straight line between two corners.</summary>
    const float Unevenness = 0.08f;
    const int None = -1;

    struct Node
    {
        /// <summary>
        /// The search that last wrote this node. If it isn't the current one, the other fields are
        /// out of date and the node counts as unreached, which saves clearing the array.
        /// </summary>
        public int Search;
        public bool IsDone;
        /// <summary>
        /// Metres from the start to Entry, with link lengths and hurdle tolls added.
        /// </summary>
        public float Cost;
        public Vector2 Entry;

        // How this field (a rectangle of walkable ground) was reached: from which other field, and through which gate or over which link.
        public int From,
            Gate,
            Link;
    }

    readonly Node[] nodes = new Node[mesh.Fields.Length];
    readonly PriorityQueue<int, float> open = new();
    /// <summary>
    /// These hold the current stretch: gates[i] leads from fields[i] to fields[i + 1], so there is
    /// always one field more than gates.
    /// </summary>
    readonly List<WalkableMesh.Gate> gates = [];
    readonly List<int> fields = [],
        way = [];
    int search;

    /// <summary>The hurdles that the next path avoids if it can.</summary>
    public IReadOnlyList<Hurdle> Hurdles = [];

    /// <summary>False if the last path couldn't reach its goal, and ends as near to it as possible.</summary>
    public bool ReachedGoal { get; private set; }

    /// <summary>Fills the corners with the path between two places on the mesh.</summary>
    /// <param name="linksAt">Filled with the links on the path and the corners at which they begin.</param>
    public void Find(
        int startField,
        Vector3 start,
        int goalField,
        Vector3 goal,
        List<Vector3> corners,
        List<(int Corner, WayLink Link)>? linksAt = null
    )
    {
        var nearest = Search(startField, Flat(start), goalField, goal);
        ReachedGoal = nearest == goalField;
        if (!ReachedGoal)
        {
            // Search returned the reachable field nearest to the goal, so the path ends at the
            // point of that field nearest to it.
            goalField = nearest;
            goal = NearestIn(nearest, goal);
        }

        way.Clear();
        // The start field is left out. If start and goal share a field, the way stays empty and
        // the path is a single stretch.
        for (var at = goalField; at != startField; at = nodes[at].From)
            way.Add(at);
        way.Reverse();

        // Each link ends one stretch on the ground and begins the next.
        corners.Add(start);
        var stretchStart = start;
        Begin(startField);
        foreach (var field in way)
        {
            ref readonly var node = ref nodes[field];
            if (node.Link == None)
            {
                gates.Add(mesh.Gates[node.Gate]);
                fields.Add(field);
                continue;
            }
            var link = links[node.Link];
            // AddStretch ends exactly on the link's start, so the last corner is where the link
            // begins and the next one is where it ends.
            AddStretch(stretchStart, link.Start, corners);
            linksAt?.Add((corners.Count - 1, link));
            corners.Add(link.End);
            stretchStart = link.End;
            Begin(field);
        }
        AddStretch(stretchStart, goal, corners);

        void Begin(int field)
        {
            gates.Clear();
            fields.Clear();
            fields.Add(field);
        }
    }

    static Vector2 Flat(Vector3 v) => new(v.X, v.Z);

    Vector3 NearestIn(int number, Vector3 goal)
    {
        ref readonly var field = ref mesh.Fields[number];
        var flat = Vector2.Clamp(Flat(goal), mesh.Min(in field), mesh.Max(in field));
        return new(flat.X, mesh.HeightAt(number, flat), flat.Y);
    }

    // -- which fields to cross

    /// <summary>Returns the goal, or the reachable field nearest to it.</summary>
    int Search(int start, Vector2 from, int goal, Vector3 goalPlace)
    {
        search++;
        open.Clear();
        var to = Flat(goalPlace);
        Reach(start, 0, from, None, None, None);
        while (open.TryDequeue(out var current, out _))
        {
            if (current == goal)
                return goal;
            // A field is queued again when a cheaper way to it turns up. The dearer entry stays in
            // the queue and is skipped here.
            if (nodes[current].IsDone)
                continue;
            nodes[current].IsDone = true;
            var cost = nodes[current].Cost;
            var entry = nodes[current].Entry;

            ref readonly var field = ref mesh.Fields[current];
            for (var i = field.FirstGate; i < field.FirstGate + field.GateCount; i++)
            {
                ref readonly var gate = ref mesh.Gates[i];
                var through = BestThrough(in gate, entry, to);
                // The goal field is never expanded, so the toll for the last leg inside it is
                // added on the step that enters it.
                var toll = Toll(current, entry, through) + (gate.To == goal ? Toll(goal, through, to) : 0);
                Reach(gate.To, cost + Vector2.Distance(entry, through) + toll, through, current, i, None);
            }
            for (var i = 0; i < links.Count; i++)
                if (links[i].StartField == current && links[i].EndField >= 0)
                    Reach(
                        links[i].EndField,
                        cost + Vector2.Distance(entry, Flat(links[i].Start)) + links[i].Length,
                        Flat(links[i].End),
                        current,
                        None,
                        i
                    );
        }

        // The goal can't be reached. Nodes stamped with this search are the reachable fields, and
        // the one with the point nearest to the goal, height included, wins.
        var nearest = start;
        var least = float.MaxValue;
        for (var i = 0; i < nodes.Length; i++)
            if (
                nodes[i].Search == search
                && Vector3.DistanceSquared(NearestIn(i, goalPlace), goalPlace) is var distance
                && distance < least
            )
            {
                nearest = i;
                least = distance;
            }
        return nearest;

        void Reach(int field, float cost, Vector2 entry, int by, int gate, int link)
        {
            ref var node = ref nodes[field];
            if (node.Search == search && (node.IsDone || node.Cost <= cost))
                return;
            node = new()
            {
                Search = search,
                Cost = cost,
                Entry = entry,
                From = by,
                Gate = gate,
                Link = link,
            };
            open.Enqueue(field, cost + Vector2.Distance(entry, to));
        }
    }

    float Toll(int field, Vector2 from, Vector2 to)
    {
        // The same door may be a hurdle for several reasons.
        var highest = 0f;
        // The highest toll counts, not the sum: crossing hurdles of 200 and 50 costs 200.
        for (var i = 0; i < Hurdles.Count; i++)
            if (Hurdles[i].Cost > highest && Hurdles[i].IsCrossed(from, to, mesh.HeightAt(field, to)))
                highest = Hurdles[i].Cost;
        return highest;
    }

    /// <summary>Returns the point at which the shortest path between two points crosses a gate.</summary>
    static Vector2 BestThrough(in WalkableMesh.Gate gate, Vector2 from, Vector2 to)
    {
        Vector2 min = Vector2.Min(gate.Left, gate.Right),
            max = Vector2.Max(gate.Left, gate.Right);
        var isUpright = min.X == max.X;
        float before = isUpright ? MathF.Abs(from.X - min.X) : MathF.Abs(from.Y - min.Y);
        float behind = isUpright ? MathF.Abs(to.X - min.X) : MathF.Abs(to.Y - min.Y);
        // Gates run along X or Z, so the crossing divides the line by its distances from the gate.
        // From 1 m before to 3 m behind, it lies a quarter of the way along; the clamp then keeps
        // it within the gate's ends. If both points are on the gate's line, the half avoids
        // dividing zero by zero.
        var share = before + behind < 1e-6f ? 0.5f : before / (before + behind);
        return Vector2.Clamp(Vector2.Lerp(from, to, share), min, max);
    }

    // -- pulling the path tight

    void AddStretch(Vector3 start, Vector3 goal, List<Vector3> corners)
    {
        var before = corners.Count;
        Vector2 apex = Flat(start),
            left = apex,
            right = apex,
            end = Flat(goal);
        int apexAt = 0,
            leftAt = 0,
            rightAt = 0;
        // Left and right bound the directions in which a straight line from the apex passes the
        // gates so far. The round after the last gate treats the end as a gate without width.
        for (var i = 0; i <= gates.Count; i++)
        {
            var (nextLeft, nextRight) = i < gates.Count ? (gates[i].Left, gates[i].Right) : (end, end);
            if (Polygon.Side(apex, right, nextRight) >= 0)
            {
                // A side moves only if that narrows the opening. If it would pass the other side,
                // the path has to bend at that other side's corner.
                if (apex == right || Polygon.Side(apex, left, nextRight) < 0)
                {
                    right = nextRight;
                    rightAt = i;
                }
                else
                {
                    Turn(left, leftAt);
                    // The scan resumes with the gate after the new apex, since the later gates
                    // have to be judged from there.
                    i = apexAt;
                    continue;
                }
            }
            if (Polygon.Side(apex, left, nextLeft) <= 0)
            {
                if (apex == left || Polygon.Side(apex, right, nextLeft) > 0)
                {
                    left = nextLeft;
                    leftAt = i;
                }
                else
                {
                    Turn(right, rightAt);
                    i = apexAt;
                }
            }
        }
        FollowGround(apex, apexAt, end, gates.Count, corners);
        // Pieces under 1 cm add nothing, so the goal may still be missing. Otherwise it replaces
        // the last corner, so that the stretch ends exactly on it.
        if (corners.Count == before)
            corners.Add(goal);
        else
            corners[^1] = goal;

        void Turn(Vector2 corner, int at)
        {
            FollowGround(apex, apexAt, corner, at, corners);
            apex = corner;
            apexAt = at;
            left = apex;
            leftAt = at;
            right = apex;
            rightAt = at;
        }
    }

    /// <summary>Adds the end of a straight piece, and before it the places where the ground begins to rise or fall.</summary>
    void FollowGround(Vector2 from, int fromGate, Vector2 to, int toGate, List<Vector3> corners)
    {
        var length = Vector2.Distance(from, to);
        if (length < 0.01f)
            return;
        var direction = (to - from) / length;
        // Slopes are measured from the last corner, so the caller must already have added the
        // start.
        var anchor = corners[^1];
        var anchorAt = 0f;
        var gentlest = float.MinValue;
        var steepest = float.MaxValue;
        var last = (At: 0f, Place: anchor);

        var at = 0f;
        for (var i = fromGate; i <= toGate; i++)
        {
            var field = fields[i];
            var until = i < toGate ? MathF.Max(at, Crossing(gates[i])) : length;
            // Level fields need one sample at their far end. Others get one at least every 0.3 m:
            // 1 m takes four, 0.25 m apart.
            var steps = mesh.IsLevel(field) ? 1 : Math.Max(1, (int)MathF.Ceiling((until - at) / 0.3f));
            for (var step = 1; step <= steps; step++)
                Look(field, at + (until - at) * step / steps);
            at = until;
        }
        corners.Add(last.Place);

        float Crossing(in WalkableMesh.Gate gate)
        {
            var isUpright = gate.Left.X == gate.Right.X;
            var (speed, way) = isUpright ? (direction.X, gate.Left.X - from.X) : (direction.Y, gate.Left.Y - from.Y);
            // A line that runs along the gate has no single crossing, so the current distance is
            // kept.
            return MathF.Abs(speed) < 1e-4f ? at : Math.Clamp(way / speed, 0, length);
        }

        void Look(int field, float now)
        {
            if (now - last.At < 1e-3f && now < length)
                return;
            var flat = from + direction * now;
            var place = new Vector3(flat.X, mesh.HeightAt(field, flat), flat.Y);
            var slope = (place.Y - anchor.Y) / MathF.Max(now - anchorAt, 1e-3f);
            // The two limits enclose the slopes that pass within Unevenness of each sample since
            // the anchor. With the anchor at height 0 and level ground at 1 m, they are -0.08 and
            // 0.08. A height of 0.3 at 2 m gives slope 0.15, so the sample at 1 m becomes a corner
            // and the new anchor.
            if (slope < gentlest || slope > steepest)
            {
                corners.Add(last.Place);
                anchor = last.Place;
                anchorAt = last.At;
                gentlest = float.MinValue;
                steepest = float.MaxValue;
            }
            var ahead = MathF.Max(now - anchorAt, 1e-3f);
            gentlest = MathF.Max(gentlest, (place.Y - Unevenness - anchor.Y) / ahead);
            steepest = MathF.Min(steepest, (place.Y + Unevenness - anchor.Y) / ahead);
            last = (now, place);
        }
    }
}
