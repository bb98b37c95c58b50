namespace Whiskrun;

/// <summary>The house and the attic. The cat can't walk from one to the other, so the picture cuts between them.</summary>
public class EnvData : Component
{
    public List<EnvInfo> envInfo = [];

    /// <summary>Returns the part of the house that a point is in, or null for a point outdoors.</summary>
    public EnvInfo? PlaceOf(Vector3 point)
    {
        foreach (var place in envInfo)
            if (place.cameraBoundary.Contains(point))
                return place;
        return null;
    }
}

public class EnvInfo
{
    public string name = "";

    /// <summary>The bounds of the house or the attic. The camera stays inside them while the cat is there.</summary>
    public Box cameraBoundary;
}
