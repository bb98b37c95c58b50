/// <summary>Shows or hides the things that go with the teacher's costume.</summary>
public class RandomItemEnable : Component
{
    public SceneObject?[] objects = [];
    public bool Enable;
    public int index;

    protected override void OnStart()
    {
        index = RandomCostumeSelector.Costume;
        for (var i = 0; i < objects.Length; i++)
            if (objects[i] is { } item)
                item.Active = i == index == Enable;
    }
}
