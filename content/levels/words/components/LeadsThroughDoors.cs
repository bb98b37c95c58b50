using Content.HouseParts;
using static InLevel;

namespace Content.Levels;

/// <summary>While the way to a thing leads through a door, its arrow hangs large before that door: over the thing it would send him into the wall.</summary>
sealed class LeadsThroughDoors : Component
{
    const float EverySeconds = 0.2f,
        Overhead = 1.55f,
        BeforeTheLeaf = 0.35f,
        InTheDoor = 0.6f,
        Beyond = 0.8f,
        Large = 2;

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

    void Lead()
    {
        var door = NextDoor();
        Arrow.targetPos = door ?? thing;
        Arrow.targetBody.LocalScale = new(door == null ? 1 : Large);
    }

    Vector3? NextDoor()
    {
        if (
            Navigation.Nearest(Hub.player!.Position, within: 1) is not { } from
            || Navigation.Nearest(thing, within: 3) is not { } to
            || !Navigation.Path(from, to, way)
        )
            return null;
        for (var corner = 1; corner < way.Count; corner++)
            foreach (var door in Plan.Doors)
                if (Crosses(way[corner - 1], way[corner], door) is { } place)
                    return place;
        return null;
    }

    /// <summary>The place before the door, on the side that he comes from. Who stands in it has it beyond, not behind his back.</summary>
    static Vector3? Crosses(Vector3 from, Vector3 to, DoorPlan door)
    {
        const float Jambs = 0.3f;
        var sill = new Vector3((float)door.X, (int)door.Storey * (float)Plan.StoreyHeight, (float)door.Z);
        var through = Vector3.Transform(Vector3.UnitZ, Turn.Yaw((float)door.Facing));
        float before = Vector3.Dot(from - sill, through),
            after = Vector3.Dot(to - sill, through);
        if (before * after >= 0 || Vector3.Distance(Vector3.Lerp(from, to, before / (before - after)), sill) > door.Width / 2 + Jambs)
            return null;
        var isInIt = Vector3.Distance(Hub.player!.Position, sill) < InTheDoor;
        return sill + through * (MathF.Sign(before) * (isInIt ? -Beyond : BeforeTheLeaf)) + Vector3.UnitY * Overhead;
    }
}
