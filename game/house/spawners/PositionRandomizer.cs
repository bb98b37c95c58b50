/// <summary>Shuffles the positions of its children each time it is shown.</summary>
public class PositionRandomizer : Component
{
    [Fresh]
    public List<SceneObject> childObjects = [];

    [Fresh]
    public List<Vector3> positions = [];

    protected override void OnEnabled()
    {
        childObjects = [.. Object.Children];
        positions = childObjects.ConvertAll(child => child.LocalPosition);
        RandomizePositions();
    }

    public void RandomizePositions()
    {
        // Only the places are shuffled while childObjects keeps its order, so pairing the two
        // lists gives each child one place, and no place is lost or used twice.
        Chance.Shuffle(positions);
        foreach (var (child, place) in childObjects.Zip(positions))
            child.LocalPosition = place;
    }
}
