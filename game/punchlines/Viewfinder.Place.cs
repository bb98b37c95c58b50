/// Finds the camera position with the best view of the subject.
public partial class Viewfinder
{
    const float Reach = 7,
        LooksEvery = 0.2f,
        LooksOnTheWayEvery = 0.07f,
        StaysFor = 0.5f;

    /// <summary>A deviation from the requested view, and its cost.</summary>
    readonly record struct Choice(float Aside, float Higher, float Distance, float Cost);

    static readonly Choice[] choices =
    [
        .. (
            from aside in Enumerable.Range(-11, 24).Select(i => i * 15f)
            from higher in new[] { 0f, 14, 30, -10 }
            from distance in new[] { 1, 0.78f, 0.6f, 0.45f }
            select new Choice(aside, higher, distance, MathF.Abs(aside) / 60 + MathF.Abs(higher) / 35 + (1 - distance) * (1 - distance) * 4)
        ).OrderBy(choice => choice.Cost),
    ];

    /// <summary>Sample positions just inside the edge of the view. The edge itself is at 1.</summary>
    static readonly Vector2[] edgePoints =
    [
        .. from y in new[] { -0.96f, 0.96f }
        from x in new[] { -0.96f, -0.8f, -0.65f, -0.4f, 0.4f, 0.65f, 0.8f, 0.96f }
        select new Vector2(x, y),
        .. from x in new[] { -0.96f, 0.96f } from y in new[] { -0.5f, 0, 0.5f } select new Vector2(x, y),
    ];

    /// <summary>Sample positions between two people who face each other, where the action of the shot takes place.</summary>
    static readonly Vector2[] midPoints =
    [
        .. from y in new[] { -0.75f, -0.45f, -0.15f, 0.15f, 0.45f }
        from x in new[] { -0.45f, -0.22f, 0, 0.22f, 0.45f }
        select new Vector2(x, y),
    ];

    /// <summary>Sample positions on the side of a sphere that faces the camera.</summary>
    static readonly Vector3[] facePoints =
    [
        new(0, 0, -0.6f),
        new(0.7f, 0, -0.4f),
        new(-0.7f, 0, -0.4f),
        new(0, 0.7f, -0.4f),
        new(0, -0.6f, -0.4f),
    ];

    readonly Sightlines sight = new(),
        inHands = new();

    /// Spheres that roughly fill all bodies nearby, because bodies also block the view.
    readonly List<Ball> trunk = [];

    bool isPlaced,
        holdsThings;
    Vector3 gatheredAt,
        fromMiddle;
    float lookedAt,
        placedAt;
    int timesHidden;

    /// The cost of filming people from their other side.
    /// It rises after the first cut, because by then they have turned to the side that was chosen.
    float changeOfSides;
    Predicate<Model>? ignores,
        ignoresButHeld;

    void FindPlace()
    {
        var middle = Middle();
        LookAround(middle);
        var facing = shot!.framing != Framing.Things || things.Count == 0 ? body.Angles.Y : FacingOf(things[0].Role, things[0].Object);
        var least = float.MaxValue;
        TryAround(middle, facing + shot.from, IsMirrored ? changeOfSides : 0, ref least);
        if (shot.fromEitherSide)
            IsMirrored = TryAround(middle, facing - shot.from, IsMirrored ? 0 : changeOfSides, ref least);
        fromMiddle = place - middle;
        placedAt = Time.Now;
        aim = middle;
        (aim, view) = Frame();
        (aim, view) = Frame();
        isPlaced = true;
        timesHidden = 0;
        lookedAt = Time.Now;
    }

    /// <summary>Looks for the best camera position in roughly this direction.
    /// Keeps it and returns true if it is better than the best so far.</summary>
    bool TryAround(Vector3 middle, float yaw, float extra, ref float least)
    {
        var isBetter = false;
        foreach (var choice in choices)
        {
            if (choice.Cost + extra >= least)
                break;
            var away = Vector3.Transform(Vector3.UnitZ, Turn.Of(-shot!.above - choice.Higher, yaw + choice.Aside));
            var at = middle + away * Distance(middle, away) * choice.Distance;
            var cost = choice.Cost + extra;
            cost += Flaws(at, least - cost);
            if (cost < least)
                cost += Clutter(at, middle, Slope(UsualView) / choice.Distance);
            if (cost < least && shot.fromEitherSide)
                cost += Screened(at, middle, Slope(UsualView) / choice.Distance);
            if (cost >= least)
                continue;
            least = cost;
            place = at;
            isBetter = true;
        }
        return isBetter;
    }

    float FacingOf(Role role, SceneObject? thing) => thing?.Angles.Y ?? stage.Angles.Y + role.yaw;

    void LookAround(Vector3 middle)
    {
        sight.GlassHides = shunsGlass;
        sight.Gather(middle, Reach, Camera.LayerMask, ignores ??= IsWorn);
        holdsThings = figure != null && bones[Bone.LeftHand].ChildCount + bones[Bone.RightHand].ChildCount > 0;
        if (holdsThings)
            inHands.Gather(middle, Reach, Camera.LayerMask, ignoresButHeld ??= IsNotHeld);
        gatheredAt = middle;
        trunk.Clear();
        foreach (var other in World.FindAll<Figure>())
            if (other.Get<SkinnedModel>() is { Enabled: true } skin && (Camera.LayerMask >> skin.Object.Layer & 1) != 0)
                if (Vector3.Distance(other.Position, middle) < Reach)
                    NoteTrunk(other);
    }

    /// <summary>Adds a few spheres that roughly fill a body, because bodies also block the view.</summary>
    void NoteTrunk(Figure of)
    {
        var size = of.HeadHeight * of.Object.WorldScale.Y;
        Vector3 hips = Role.Mount(of, Bone.Hips).Position,
            feet = (Role.Mount(of, Bone.LeftFoot).Position + Role.Mount(of, Bone.RightFoot).Position) / 2;
        var head = Role.Mount(of, Bone.Head);
        trunk.Add(new(Role.Mount(of, Bone.Chest).Position, size * 0.25f, Of: of.Object));
        trunk.Add(new(hips, size * 0.33f, Of: of.Object));
        trunk.Add(new((hips + feet) / 2, size * 0.36f, Of: of.Object));
        trunk.Add(new(head.Position + head.Up * size * 0.25f, size * 0.28f, Of: of.Object));
    }

    bool IsWorn(Model model) => figure != null && model.Object.IsInside(figure.Object);

    /// <summary>Returns whether a model isn't in her hands. Of the things that she carries, only those in her hands
    /// can hide her face, because whatever hangs on her head or clothes is part of her look.</summary>
    bool IsNotHeld(Model model) => !model.Object.IsInside(bones[Bone.LeftHand]) && !model.Object.IsInside(bones[Bone.RightHand]);

    /// <summary>Returns the fraction of her face that is hidden by smoke, or by something in her own hand.</summary>
    float Veiled(Vector3 from)
    {
        var face = balls[0];
        var turn = Turn.Towards(face.At - from);
        var veiled = 0;
        foreach (var point in facePoints)
        {
            var to = face.At + Vector3.Transform(point, turn) * face.Radius;
            if (sight.IsVeiled(from, to) || holdsThings && !inHands.IsFree(from, to))
                veiled++;
        }
        return veiled / (float)facePoints.Length;
    }

    /// <summary>Returns how far from the centre the camera must be for the usual view to show everything.</summary>
    float Distance(Vector3 middle, Vector3 away)
    {
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, away));
        var up = Vector3.Cross(away, right);
        var slope = Slope(UsualView) / (Margin * shot!.room);
        var distance = 0.7f;
        foreach (var ball in balls)
        {
            var way = ball.At - middle;
            var half = MathF.Max(
                (MathF.Abs(Vector3.Dot(way, right)) + ball.Radius) / Aspect,
                MathF.Abs(Vector3.Dot(way, up)) + ball.Radius
            );
            distance = MathF.Max(distance, half / slope + Vector3.Dot(way, away));
        }
        return distance;
    }

    /// <summary>Adds up the flaws of the view from a position. Stops as soon as they reach <paramref name="enough"/>.</summary>
    float Flaws(Vector3 at, float enough)
    {
        const float Cramped = 5,
            ElbowRoom = 0.16f,
            Veil = 1.3f,
            Wisp = 0.3f;
        var flaws = 0f;
        // A shot that asks for her front must not show the back of her head, however she lies or turns her head.
        if (figure != null && shot!.framing != Framing.Things && MathF.Abs(shot.from) <= 60)
            flaws += 4 * MathF.Max(0, 0.03f - Vector3.Dot(bones[Bone.Head].Forward, Vector3.Normalize(at - balls[0].At)));
        if (figure != null && shot!.framing != Framing.Things)
            // Avoiding smoke is worth a step aside, but not a view of her back.
            // Wisps don't matter, and a cloud all round her looks the same from anywhere.
            flaws += Veil * MathF.Max(0, Veiled(at) - Wisp);
        foreach (var ball in trunk)
            if (Vector3.Distance(at, ball.At) < ball.Radius + 0.35f)
                flaws += Cramped;
        foreach (var ball in balls)
            if (ball.Weight > 0 && flaws < enough)
                flaws += ball.Weight * Hidden(at, ball);
        for (var i = 0; i < 3 && flaws < enough; i++)
        {
            var axis = default(Vector3);
            axis[i] = ElbowRoom;
            if (!sight.IsFree(at - axis, at + axis))
                flaws += Cramped;
        }
        // A door post or a lamp right in front of the lens fills half the view.
        var ahead = Turn.Towards(balls[0].At - at);
        for (var i = 0; i < 6 && flaws < enough; i++)
        {
            var ray = new Vector3((i % 3 - 1) * 0.4f, i / 3 * 0.36f - 0.18f, 1) * MathF.Min(1.2f, Vector3.Distance(at, balls[0].At) * 0.5f);
            if (!sight.IsFree(at, at + Vector3.Transform(ray, ahead)))
                flaws += 0.45f;
        }
        return flaws;
    }

    /// <summary>Returns the cost of things in front of her, such as a chair's post or the tip of a leaf.
    /// They look huge at the edge of the view, even if they hide nothing important.</summary>
    float Clutter(Vector3 at, Vector3 middle, float slope)
    {
        // Clutter can't cost more than `Most`, because in a narrow room every view has some, and seeing her matters more.
        const float Most = 1.5f,
            Near = 0.45f,
            Far = 0.8f;
        var ahead = Turn.Towards(middle - at);
        var distance = Vector3.Distance(at, middle);
        var clutter = 0f;
        foreach (var point in edgePoints)
        {
            var ray = Vector3.Transform(new Vector3(point.X * WholeAspect * slope, point.Y * slope, 1), ahead) * distance;
            if (!sight.IsFree(at, at + ray * Near))
                clutter += 0.3f;
            else if (!sight.IsFree(at + ray * Near, at + ray * Far))
                clutter += 0.2f;
        }
        return MathF.Min(clutter, Most);
    }

    /// <summary>Returns the cost of anything that hides the space between two people. Even if both heads are visible,
    /// a bush can hide what the two do to each other.</summary>
    float Screened(Vector3 at, Vector3 middle, float slope)
    {
        const float Worst = 8;
        var ahead = Turn.Towards(middle - at);
        var forward = Vector3.Normalize(middle - at);
        // Looks no further than the people, because anything may stand behind them.
        var far = 0f;
        foreach (var ball in balls)
            if (ball.Weight > 0)
                far = MathF.Max(far, Vector3.Dot(ball.At - at, forward) - ball.Radius);
        var screened = 0;
        foreach (var point in midPoints)
            if (!sight.IsFree(at, at + Vector3.Transform(new Vector3(point.X * WholeAspect * slope, point.Y * slope, 1), ahead) * far))
                screened++;
        return Worst * screened / midPoints.Length;
    }

    /// <summary>Returns the fraction of a sphere that can't be seen from a position.</summary>
    float Hidden(Vector3 from, Ball ball)
    {
        var turn = Turn.Towards(ball.At - from);
        var hidden = 0;
        foreach (var point in facePoints)
        {
            var to = ball.At + Vector3.Transform(point, turn) * ball.Radius;
            if (!sight.IsFree(from, to, ball.Of) || IsBehindBody(from, to, ball.Of))
                hidden++;
        }
        return hidden / (float)facePoints.Length;
    }

    bool IsBehindBody(Vector3 from, Vector3 to, SceneObject? but)
    {
        var way = to - from;
        var own = (but?.Get<OnBone>() != null ? but.InParents<Figure>() : but?.InChildren<Figure>())?.Object;
        foreach (var ball in trunk)
        {
            var share = Vector3.Dot(ball.At - from, way) / way.LengthSquared();

            if (ball.Of != own && share is > 0 and < 1 && Vector3.Distance(from + way * share, ball.At) < ball.Radius)
                return true;
        }
        return false;
    }

    bool GotHidden()
    {
        if (shot!.framing == Framing.Things || Time.Now - lookedAt < (shot.travels ? LooksOnTheWayEvery : LooksEvery))
            return false;
        lookedAt = Time.Now;
        // Anyone who walks through a doorway is behind the wall within two steps,
        // so the camera needs a new position as soon as the wall begins to hide him.
        if (shot.travels)
            return !KeepsUp() || Time.Now - placedAt > StaysFor && Hidden(place, balls[0]) > 0.3f;
        timesHidden = Hidden(place, balls[0]) > 0.5f || Vector3.Distance(place, balls[0].At) < 0.45f ? timesHidden + 1 : 0;
        // Asks for a new position only once: if none is better, looking again would only make the view jump.
        return timesHidden == 2;
    }

    /// <summary>Updates the surroundings of a camera that moves along with what it shows.
    /// Returns false if a wall has held the camera back.</summary>
    bool KeepsUp()
    {
        var middle = Middle();
        if (Vector3.Distance(middle, gatheredAt) > 1)
            LookAround(middle);
        else
            sight.Refresh();
        return Vector3.Distance(place, middle + fromMiddle) < 0.9f;
    }
}
