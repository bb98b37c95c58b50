namespace Whiskrun;

/// <summary>The parts of the scene between which the cat can only get by a cut: the house and the attic.</summary>
public class EnvData : Component
{
    public List<EnvInfo> envInfo = [];

    /// <summary>Null for a point outdoors.</summary>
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
