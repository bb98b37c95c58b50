using System.Numerics;

namespace Engine;

/// <summary>Ways over the walkable mesh of the active scene.</summary>
public static class Navigation
{
    /// <summary>Fills <paramref name="corners"/> with the way, both ends included; false and empty when there is none.</summary>
    public static bool Path(Vector3 from, Vector3 to, List<Vector3> corners) => throw new NotImplementedException();

    /// <summary>The walkable point next to this one, if there is one within reach.</summary>
    public static Vector3? Nearest(Vector3 point, float within) => throw new NotImplementedException();

    public static float Length(IReadOnlyList<Vector3> corners)
    {
        var length = 0f;
        for (var i = 1; i < corners.Count; i++) length += Vector3.Distance(corners[i - 1], corners[i]);
        return length;
    }
}

/// <summary>Marks solid things that the walkable mesh is baked without: doors that she opens, things that come and go.</summary>
public sealed class Passable : Component;
