namespace Whiskrun;

/// <summary>The places of the scene between which the cat gets only by a cut: the house, and the attic.</summary>
public class EnvData : Component
{
    public List<EnvInfo> envInfo = [];

    /// <summary>None for a point outdoors.</summary>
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

    /// <summary>The cat's eyes never leave it while the cat is there.</summary>
    public Box cameraBoundary;
}
