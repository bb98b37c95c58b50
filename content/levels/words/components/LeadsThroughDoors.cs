using Content.HouseParts;
using static InLevel;

namespace Content.Levels;

/// <summary>
/// While a door or a staircase lies on the route to a thing, the thing's arrow hangs there, enlarged.
/// If it hung over the thing itself, it would send the player into a wall.
/// </summary>
sealed class LeadsThroughDoors : Component
{
    const float EverySeconds = 0.2f,
        Overhead = 1.55f,
        BeforeTheLeaf = 0.35f,
        AtTheDoor = 1.2f,
        Beyond = 0.8f,
        Large = 2,
        LifeSize = 2.5f;

    readonly List<Vector3> way = [];

    [Required]
    public TargetArrowHandler Arrow = null!;

    Vector3 thing;

    protected override void OnWake() => thing = Arrow.targetPos;

    protected override void OnEnabled()
    {
        Lead();
        Every(nameof(Lead), EverySeconds, EverySeconds);
    }

    protected override void OnDisabled() => Cancel(nameof(Lead));

    /// Whether he is told to hide or to wait, or has to run, and the arrow isn't over his hiding place.
    bool CallsHimElsewhere
    {
        get
        {
            const float Hair = 0.1f;
            return Hub.neighbourController.isAlert
                ? Adviser.Now.Spot?.thing is not { } refuge || Vector3.Distance(TargetArrowHandler.Over(refuge), thing) > Hair
                : FootstepsGuideManager.instance is { SaysToWait: not null };
        }
    }

    void Lead()
    {
        Arrow.targetBody.Active = !CallsHimElsewhere;
        var before = FindsWay() && !IsInView() ? NextDoorOrStairs() : null;
        Arrow.targetPos = before ?? thing;
        // From across a hall, an arrow of the usual size would be lost on the wallpaper.
        var away = Vector3.Distance(Hub.player!.Position, thing);
        Arrow.targetBody.LocalScale = new(before == null ? Math.Clamp(away / LifeSize, 1, Large) : Large);
    }

    /// The way that the help has chosen for him may lead round her, and the arrow has to agree with the footprints.
    bool FindsWay() =>
        FollowsHisRoute()
        || Navigation.Nearest(Hub.player!.Position, within: 1) is { } from
            && Navigation.Nearest(thing, within: 3) is { } to
            && Navigation.Path(from, to, way);

    bool FollowsHisRoute()
    {
        const float Beside = 3;
        if (Adviser.Now is not { Move: Move.Go, Way: { IsPart: false } route } || Vector3.Distance(route.Goal, thing) > Beside)
            return false;
        route.Rest(way);
        return way.Count > 1;
    }

    /// <summary>True if he can see the thing, perhaps through an open door, and can walk almost straight up to it.</summary>
    bool IsInView()
    {
        const float Far = 9,
            RoundACorner = 1.3f,
            ThingItself = 0.5f;
        if (Camera.Main is not { } eye)
            return false;
        var sight = thing - eye.Position;
        var metres = sight.Length();
        return metres < Far
            && Navigation.Length(way) < metres * RoundACorner
            && Physics.Ray(eye.Position, sight, metres - ThingItself, Layers.Mask(Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR)) == null;
    }

    Vector3? NextDoorOrStairs()
    {
        var walked = 0f;
        for (var corner = 1; corner < way.Count; corner++)
        {
            Vector3 from = way[corner - 1],
                to = way[corner];
            foreach (var door in Plan.Doors)
                if (Crosses(from, to, door) is { } place)
                    return place;
            if (OnStairs(from, to, walked) is { } step)
                return step;
            walked += Vector3.Distance(from, to);
        }
        return null;
    }

    /// <summary>
    /// Where this stretch of the route leaves his floor:
    /// at the foot of the stairs, or ahead of him while he is on them. Null if it doesn't.
    /// </summary>
    Vector3? OnStairs(Vector3 from, Vector3 to, float walked)
    {
        const float Stride = 0.25f,
            Ahead = 2,
            TwoSteps = 0.4f,
            OverTheStep = 0.25f;
        var metres = Vector3.Distance(from, to);
        if (MathF.Abs(to.Y - way[0].Y) < TwoSteps)
            return null;
        for (var along = MathF.Max(0, Ahead - walked); along < metres; along += Stride)
        {
            var between = Vector3.Lerp(from, to, along / metres);
            var step = Navigation.Nearest(between, within: 1) ?? between;
            var climbed = step.Y - way[0].Y;
            // Over stairs that go up, the arrow hangs low. Over stairs that go down, he couldn't see it there, so it hangs higher.
            if (MathF.Abs(climbed) >= TwoSteps)
                return step + Vector3.UnitY * (climbed > 0 ? OverTheStep : Overhead);
        }
        return null;
    }

    /// <summary>
    /// Where the arrow hangs at the door: on his side of it, or, once he is at the door, on the far side,
    /// so that the arrow isn't over his head or behind his back. Null if the route doesn't lead through the door.
    /// </summary>
    static Vector3? Crosses(Vector3 from, Vector3 to, DoorPlan door)
    {
        const float Jambs = 0.3f;
        var sill = new Vector3((float)door.X, (int)door.Storey * (float)Plan.StoreyHeight, (float)door.Z);
        var through = Vector3.Transform(Vector3.UnitZ, Turn.Yaw((float)door.Facing));
        float before = Vector3.Dot(from - sill, through),
            after = Vector3.Dot(to - sill, through);
        if (before * after >= 0 || Vector3.Distance(Vector3.Lerp(from, to, before / (before - after)), sill) > door.Width / 2 + Jambs)
            return null;
        var towards = through * -MathF.Sign(before);
        var isAtIt = Vector3.Distance(Hub.player!.Position, sill) < AtTheDoor;
        return InHisView(sill + towards * (isAtIt ? Beyond : -BeforeTheLeaf));
    }

    /// <summary>Puts the arrow overhead, but lower the nearer he is, so that he never has to look up for it.</summary>
    static Vector3 InHisView(Vector3 place)
    {
        const float BelowHisEyes = 0.85f,
            Rises = 0.2f,
            Lowest = 0.15f;
        var he = Hub.player!.Position;
        var metres = Vector3.Distance(he with { Y = 0 }, place with { Y = 0 });
        return place with { Y = Math.Clamp(he.Y + BelowHisEyes + Rises * metres, place.Y + Lowest, place.Y + Overhead) };
    }
}
