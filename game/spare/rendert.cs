public class NestList
{
    public List<SceneObject> objs = [];
}

/// <summary>Counts what a running scene draws and sorts it into groups, when a developer sets <see cref="exect"/>.</summary>
[Spare("It is a tool for developers")]
public class rendert : Component
{
    const int MostInGroup = 200;

    /// <summary>Set to true to count once.</summary>
    public bool exect;

    /// <summary>The things that stand still, and those that can move.</summary>
    public List<NestList> S = [],
        NS = [];

    /// <summary>All the things that were counted, whether they stand still or can move.</summary>
    public List<SceneObject> s = [];

    public float staticCount,
        nonStaticCount;

    protected override void OnFrame()
    {
        if (!exect)
            return;
        exect = false;
        var models = World.FindAll<Model>(activeOnly: false).ToLookup(m => m.IsStill, m => m.Object);
        s = [.. models[true], .. models[false]];
        staticCount = models[true].Count();
        nonStaticCount = models[false].Count();
        S = Groups(models[true]);
        NS = Groups(models[false]);
    }

    static List<NestList> Groups(IEnumerable<SceneObject> objects) =>
        [.. objects.Chunk(MostInGroup).Select(g => new NestList { objs = [.. g] })];
}
