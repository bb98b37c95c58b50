/// <summary>Switches some of its objects on by chance. The same one may be drawn again, so fewer may appear.</summary>
public class EnableRandomObject : Component
{
    public SceneObject[] AllObjects = [];
    public int NoOfObjectsToEnable = 1;

    /// <summary>The one drawn last.</summary>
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

/// <summary>Draws one.</summary>
public class EnableRandomObjects : EnableRandomObject;
