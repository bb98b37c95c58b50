/// <summary>Switches on some of its objects at random. It may pick the same one twice, so fewer may appear.</summary>
public class EnableRandomObject : Component
{
    public SceneObject[] AllObjects = [];
    public int NoOfObjectsToEnable = 1;

    /// <summary>The index of the last object picked.</summary>
    public int index;

    protected override void OnStart()
    {
        for (var i = 0; i < NoOfObjectsToEnable && AllObjects.Length > 0; i++)
        {
            index = Chance.Between(0, AllObjects.Length);
            AllObjects[index].Active = true;
        }
    }
}

/// <summary>Does the same as <see cref="EnableRandomObject"/>; some levels use this name.</summary>
public class EnableRandomObjects : EnableRandomObject;
