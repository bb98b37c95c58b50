using Gloomhall_5;

/// <summary>Finds a route on which nothing bites the player or gives him away.
/// It leads round such dangers, or stops in front of one that fills the only route.</summary>
public static class SafeWay
{
    /// How many metres a route stays clear of a danger, because few players keep exactly to a trail.
    /// Each is tried where there is no room for those before it, or where they would lead him a long way round.
    /// In a narrow hall, the trail at least bends early and goes back late, so that he can cut the bends.
    static readonly Vector3[] wideBerths = [new(1.2f), new(0.8f, 0.8f, 1.4f), new(1.4f, 0.8f, 0.8f), new(0.8f)];

    /// `Berth` is enough for the player's own width. `PastACorner` is added where the route turns at a corner.
    const float Berth = 0.35f,
        PastACorner = 0.1f;

    /// How many metres longer a route may be for a wide berth.
    const float Detour = 3;

    const float HalfATrap = 0.3f;

    /// Other dangers within this distance of the first one on the route are avoided too.
    const float MetresAround = 10;

    /// `Box` is `Itself` with the berth around it.
    readonly record struct Peril(Component By, Box Itself, Box Box);

    static readonly List<Peril> perils = [];
    static readonly List<Vector3> leg = [];

    /// <summary>Fills <paramref name="way"/> with the route. Returns false if there is none, or if it is shorter than a step.</summary>
    /// <param name="turns">Receives the corners at which the route goes round something.</param>
    /// <param name="stoppedBy">The danger that the route stops in front of; null if it reaches its goal.</param>
    public static bool Find(
        Vector3 from,
        Vector3 to,
        IReadOnlyList<Hurdle> hurdles,
        List<Vector3> way,
        List<Vector3> turns,
        out Component? stoppedBy
    )
    {
        stoppedBy = null;
        foreach (var berth in wideBerths)
            if (KeepsClear(berth, from, to, hurdles, way, turns))
                return true;
        turns.Clear();
        Look(new(Berth));
        if (!Navigation.Path(LeavesPeril(from), to, way, hurdles))
            return false;
        if (FirstOn(way, butFor: to) is var (_, met))
            LeadRound(Navigation.PointAt(way, met), hurdles, way, turns);
        if (FirstOn(way) is not var (peril, metres))
            return true;
        stoppedBy = peril.By;
        return Navigation.EndAt(way, metres);
    }

    static bool KeepsClear(Vector3 berth, Vector3 from, Vector3 to, IReadOnlyList<Hurdle> hurdles, List<Vector3> way, List<Vector3> turns)
    {
        turns.Clear();
        Look(berth);
        if (!Navigation.Path(from, to, way, hurdles))
            return false;
        var longest = Cost(way, hurdles) + Detour;
        if (FirstOn(way) is var (_, met))
            LeadRound(Navigation.PointAt(way, met), hurdles, way, turns);
        return FirstOn(way) == null && Cost(way, hurdles) < longest;
    }

    static float Cost(List<Vector3> way, IReadOnlyList<Hurdle> hurdles) =>
        Navigation.Length(way) + hurdles.Where(hurdle => hurdle.IsCrossed(way)).Sum(hurdle => hurdle.Cost);

    /// <summary>Whether the danger can no longer bite the player or give him away.</summary>
    public static bool IsOver(Component peril) => !peril.IsRunning || peril is TrapPlacement trap && !Bites(trap);

    /// <summary>Whether somebody who walked straight from one place to the other would come too close to a danger
    /// that the last route leads round. If one of the places is too close itself, he only mustn't come any closer on the way.</summary>
    public static bool IsBetween(Vector3 from, Vector3 to, float berth = Berth)
    {
        const float Hair = 0.05f;
        foreach (var (by, box, _) in perils)
        {
            if (IsOver(by))
                continue;
            var (middle, half) = (box.Center, box.Size / 2);
            var nearest = from + Geometry.NearestToBox(from - middle, to - from, half) * (to - from);
            if (Metres(box, nearest) < MathF.Min(berth, MathF.Min(Metres(box, from), Metres(box, to))) - Hair)
                return true;
        }
        return false;

        static float Metres(Box box, Vector3 place) => Vector3.Distance(Vector3.Clamp(place, box.Min, box.Max), place);
    }

    static bool Bites(TrapPlacement trap) => trap.CanDamage && !trap.IsCarried;

    static void Look(Vector3 berth)
    {
        perils.Clear();
        foreach (var place in World.FindAll<Shunned>())
            Add(place, place.Get<Collider>()!.WorldBounds);
        foreach (var trap in World.FindAll<TrapPlacement>().Where(Bites))
            Add(trap, new(trap.Position - new Vector3(HalfATrap), trap.Position + new Vector3(HalfATrap)));

        void Add(Component by, Box box)
        {
            if (by.IsRunning)
                perils.Add(new(by, box, new(box.Min - berth, box.Max + berth)));
        }
    }

    /// <summary>Moves the start out of any danger that the player is standing in, by the nearest side.</summary>
    static Vector3 LeavesPeril(Vector3 start)
    {
        foreach (var (_, _, box) in perils.Where(peril => peril.Box.Contains(start)))
        {
            var (min, max) = (box.Min - new Vector3(PastACorner), box.Max + new Vector3(PastACorner));
            Vector3[] sides = [start with { X = min.X }, start with { X = max.X }, start with { Z = min.Z }, start with { Z = max.Z }];
            start = Grounds(sides).OrderBy(side => Vector3.Distance(side, start)).FirstOrDefault(start);
        }
        return start;
    }

    /// <summary>Returns the floor at each of the places, leaving out those that have no floor or are dangerous.</summary>
    static IEnumerable<Vector3> Grounds(IEnumerable<Vector3> places) =>
        from place in places
        let ground = Navigation.Nearest(place, 0.5f)
        where ground != null && IsSafe(ground.Value)
        select ground.Value;

    /// <summary>Whether the place is clear of the dangers that the last route leads round.</summary>
    public static bool IsSafe(Vector3 place) => !perils.Exists(peril => peril.Box.Contains(place));

    /// <summary>Returns the first danger on the route, and how many metres along it is; null if there is none.</summary>
    /// <param name="butFor">A danger around this place is ignored, because every route to the place leads into it.</param>
    static (Peril Peril, float Metres)? FirstOn(List<Vector3> way, Vector3? butFor = null)
    {
        (Peril, float Metres)? first = null;
        foreach (var peril in perils)
        {
            var isAtTheGoal = butFor is { } goal && peril.Box.Contains(goal);
            if (!isAtTheGoal && Entry(way, peril.Box) is { } metres && metres < (first?.Metres ?? float.PositiveInfinity))
                first = (peril, metres);
        }
        return first;
    }

    // -- round the dangers

    /// <summary>Replaces the route with the shortest one past the corners of the dangers nearby.
    /// If there is none, the route stays as it is.</summary>
    static void LeadRound(Vector3 at, IReadOnlyList<Hurdle> hurdles, List<Vector3> way, List<Vector3> turns)
    {
        var around = perils.Where(peril => Vector3.Distance(Vector3.Clamp(at, peril.Box.Min, peril.Box.Max), at) < MetresAround);
        Vector3[] places = [way[0], way[^1], .. Grounds(around.SelectMany(peril => Corners(peril.Box, at.Y)))];
        var (metres, before, isDone) = (new float[places.Length], new int[places.Length], new bool[places.Length]);
        Array.Fill(metres, float.PositiveInfinity);
        metres[0] = 0;
        while (true)
        {
            var here = Enumerable.Range(0, places.Length).Where(i => !isDone[i]).MinBy(i => metres[i]);
            if (metres[here] == float.PositiveInfinity)
                return;
            if (here == 1)
                break;
            isDone[here] = true;
            for (var next = 1; next < places.Length; next++)
            {
                if (isDone[next] || metres[here] + Vector3.Distance(places[here], places[next]) >= metres[next])
                    continue;
                if (!Navigation.Path(places[here], places[next], leg, hurdles) || FirstOn(leg, butFor: places[1]) != null)
                    continue;
                var total = metres[here] + Cost(leg, hurdles);
                if (total >= metres[next])
                    continue;
                (metres[next], before[next]) = (total, here);
            }
        }

        way.Clear();
        for (var to = 1; to != 0; to = before[to])
        {
            Navigation.Path(places[before[to]], places[to], leg, hurdles);
            way.InsertRange(0, to == 1 ? leg : leg.SkipLast(1));
            if (to != 1)
                turns.Add(places[to]);
        }
    }

    /// <param name="walksAt">The height at which the player walks. A danger can reach far below it, as a pool does.</param>
    static IEnumerable<Vector3> Corners(Box box, float walksAt)
    {
        var floor = Math.Clamp(walksAt, box.Min.Y + Berth, box.Max.Y - Berth);
        var (min, max) = (box.Min - new Vector3(PastACorner), box.Max + new Vector3(PastACorner));
        return [new(min.X, floor, min.Z), new(max.X, floor, min.Z), new(max.X, floor, max.Z), new(min.X, floor, max.Z)];
    }

    /// <summary>Returns how far along the route, in metres, it enters the box; null if it never does.</summary>
    static float? Entry(List<Vector3> way, Box box)
    {
        var walked = 0f;
        for (var i = 1; i < way.Count; i++)
        {
            Vector3 from = way[i - 1],
                along = way[i] - from;
            if (
                Geometry.LineThroughBox(from - box.Center, along, box.Size / 2, out var enters, out var leaves, out _)
                && enters <= 1
                && leaves >= 0
            )
                return walked + MathF.Max(0, enters) * along.Length();
            walked += along.Length();
        }
        return null;
    }
}
