/// <summary>What the player could see from where he is, if he looked there.</summary>
public static class HisSight
{
    /// <summary>Returns whether the player is in the same room as the thing,
    /// or only a few steps away with nothing but glass in between.</summary>
    public static bool Reaches(SceneObject thing)
    {
        const float FewSteps = 6,
            InsideFurniture = 0.4f,
            ThickestPane = 0.1f;
        if (Camera.Main is not { } eye)
            return false;
        var middle = WantedThing.MiddleOf(thing);
        if (Room.At(eye.Position) is { } room && (Room.At(middle) ?? room) == room && room.IsBeside(middle))
            return true;
        var (from, away) = (eye.Position, Vector3.Distance(eye.Position, middle));
        if (away > FewSteps)
            return false;
        var way = (middle - from) / away;
        var notPeople = ~Layers.Mask(Constant.LAYER.PLAYER, Constant.LAYER.TEACHER);
        while (Physics.Ray(from, way, Vector3.Distance(from, middle), notPeople) is { } hit)
        {
            if (
                hit.Object.IsInside(thing)
                || Vector3.Distance(thing.Get<Collider>()?.Nearest(hit.Point) ?? middle, hit.Point) < InsideFurniture
            )
                return true;
            // In an opening without a solid door (`Leaf`), the ray has hit glass, and he can see through it.
            if (hit.Object.InParents<Opening>() is not { Leaf: null })
                return false;
            from = hit.Point + way * ThickestPane;
        }
        return true;
    }
}
