using static InLevel;

namespace Content.Screens;

/// <summary>
/// Keeps a few steps ahead of the player on the trail of footprints. While he sees none of the next prints,
/// because he is looking elsewhere or a bush hides them, its mark shows where to turn.
/// Where the trail leads round a corner or a trap, or through a door, the mark waits there until he can go straight on.
/// </summary>
sealed class AheadOnTheTrail : Component
{
    const int Ahead = 3;

    /// How many metres the straight way to the mark stays clear of a danger.
    const float ClearOfDanger = 0.5f;

    readonly List<Vector3> way = [];

    protected override void OnFrame()
    {
        var guide = FootstepsGuideManager.instance!;
        var steps = guide.footStepsAll;
        var marker = Get<OffscreenMarker>()!;
        var wasHidden = marker.IsHidden;
        var next = guide.Reached;
        // Hidden in a chase, when the marks at the edge of the screen only show where she is.
        marker.IsHidden = steps.ElementAtOrDefault(next) is not { Active: true } || Hub.neighbourController.isAlert;
        if (marker.IsHidden)
            return;
        marker.IsHidden = IsSeen(steps[next].Position);
        while (next < guide.Reached + Ahead && next + 1 < steps.Count && steps[next + 1].Active)
            marker.IsHidden |= IsSeen(steps[++next].Position);
        var above = Above(steps[next].Position);
        var isNearTheEnd = next < guide.Reached + Ahead && !guide.isCoroutineRunning;
        if (isNearTheEnd && guide.TargetArrowHandler_ is { Object.Active: true } arrow && IsOpen(arrow.targetPos))
            above = arrow.targetPos;
        var isInSight = IsOpen(above);
        if (!isInSight)
            above = FurthestInSight(steps, guide.Reached, next);
        // Near the end of the trail, the arrow above the target shows the way, unless he is looking elsewhere
        // or something is in between.
        marker.IsHidden |= isNearTheEnd && Camera.Main!.Sees(new(above - new Vector3(0, 0.6f, 0), above)) && isInSight;
        // It glides to its next place, but not through a wall.
        var glides = Vector3.Lerp(Position, above, MathF.Min(1, 6 * Time.Delta));
        Position = !wasHidden && IsOpen(glides) ? glides : above;
    }

    static bool IsSeen(Vector3 print) =>
        Camera.Main!.Sees(new(print, print)) && HitOnTheWayTo(print, ~Layers.Mask(Constant.LAYER.PLAYER, Constant.LAYER.TEACHER)) == null;

    /// <summary>Where the mark hovers when it shows the way to this place on the floor. Right in front of the player
    /// it is higher; otherwise he would have to look down to see it.</summary>
    static Vector3 Above(Vector3 floor)
    {
        const float OverTheFloor = 0.6f,
            Near = 1.5f,
            BelowHisEyes = 0.1f;
        var eye = Camera.Main!.Position;
        var metres = Vector3.Distance(eye with { Y = 0 }, floor with { Y = 0 });
        return floor with { Y = float.Lerp(eye.Y - BelowHisEyes, floor.Y + OverTheFloor, MathF.Min(1, metres / Near)) };
    }

    /// <summary>Follows the trail from the step that the player has reached, up to the first wall, shut door or danger in his way.
    /// If he has strayed into another room, the way back to the trail comes first.</summary>
    Vector3 FurthestInSight(List<SceneObject> steps, int reached, int last)
    {
        const int Halvings = 3;
        if (IsOpen(Above(steps[reached].Position)) || !Navigation.Path(Hub.player!.Position, steps[reached].Position, way))
        {
            way.Clear();
            way.Add(steps[reached].Position);
        }
        for (var i = reached + 1; i <= last; i++)
            way.Add(steps[i].Position);
        var seen = Above(way[0]);
        for (var i = 1; i < way.Count; i++)
        {
            var next = Above(way[i]);
            if (IsOpen(next))
            {
                seen = next;
                continue;
            }
            if (ShutDoor(way[i - 1], way[i], next) is { } door)
                return InFrontOf(door, next.Y);
            for (var half = 0; half < Halvings; half++)
            {
                var middle = Vector3.Lerp(seen, next, 0.5f);
                if (IsOpen(middle))
                    seen = middle;
                else
                    next = middle;
            }
            break;
        }
        return seen;
    }

    /// <summary>Returns the shut door that hides the next footprint, if the trail leads through it.</summary>
    static DoorManual? ShutDoor(Vector3 last, Vector3 next, Vector3 above)
    {
        const float HalfADoorway = 1;
        return
            HitOnTheWayTo(above, Layers.Mask(Constant.LAYER.DOOR))?.Object.InParents<DoorManual>() is { } door
            && Vector3.Distance(door.Position, Geometry.NearestOfSegment(door.Position, last, next)) < HalfADoorway
            ? door
            : null;
    }

    static Vector3 InFrontOf(DoorManual door, float height)
    {
        const float ClearOfTheLeaf = 0.35f;
        var middle = door.Position with { Y = height };
        return middle + Vector3.Normalize((Camera.Main!.Position - middle) with { Y = 0 }) * ClearOfTheLeaf;
    }

    /// <summary>Whether neither a wall nor a shut door is between the player and the place, nor a danger such as a bear trap.</summary>
    static bool IsOpen(Vector3 place)
    {
        var feet = Hub.player!.Position;
        return HitOnTheWayTo(place, Layers.Mask(Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR)) == null
            && !SafeWay.IsBetween(feet, place with { Y = feet.Y }, ClearOfDanger);
    }

    static RayHit? HitOnTheWayTo(Vector3 place, int layers)
    {
        var eye = Camera.Main!.Position;
        return Physics.Ray(eye, place - eye, Vector3.Distance(eye, place), layers);
    }
}
