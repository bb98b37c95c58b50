/// <summary>Keeps track of the objects and stains that punchlines have left on a body, until they are wiped off.</summary>
public class Traces : Component
{
    /// <summary>The punchline that was last played on the body.</summary>
    [Fresh]
    public Punchline? Playing;

    readonly Dictionary<SceneObject, SceneObject?> homes = [];
    readonly Dictionary<Model, List<Material?>> clean = [];

    public static Traces Of(SceneObject actor)
    {
        var body = actor.InChildren<Figure>()?.Object ?? actor;
        return body.Get<Traces>() ?? body.Add<Traces>();
    }

    public bool IsClean => homes.Count == 0 && clean.Count == 0;

    public void Hang(SceneObject thing, SceneObject on)
    {
        homes.TryAdd(thing, thing.Parent);
        thing.SetParent(on);
    }

    /// <summary>Detaches an object from this body. The object stays where it is.</summary>
    public void LetGo(SceneObject thing)
    {
        if (homes.Remove(thing, out var home))
            thing.SetParent(home.Exists() ? home : null);
    }

    /// <summary>Gives a model its own copies of its materials, which can be stained, and remembers the clean ones.</summary>
    public List<Material> Redress(Model model, Material? instead)
    {
        clean.TryAdd(model, model.Materials);
        var slots = model is SkinnedModel ? model.Materials.Count : model.Mesh!.Materials.Length;
        List<Material> own = [.. Enumerable.Range(0, slots).Select(slot => (instead ?? model.MaterialAt(slot) ?? new()).Own())];
        model.Materials = [.. own];
        return own;
    }

    /// <summary>Destroys everything that punchlines with this body have attached, even to somebody else.</summary>
    protected override void OnDestroyed()
    {
        foreach (var thing in homes.Keys.Where(thing => thing.Exists()))
            thing.Destroy();
    }

    /// <summary>Ends the punchline, and removes everything that it and earlier ones have left on the body.</summary>
    public void Wipe()
    {
        if (Playing.Exists())
        {
            Playing.Interrupt();
            // If the punchline ended on a lasting image, the things that it has grown or shrunk still have their new sizes.
            Playing.GiveSizesBack();
            Get<Figure>()?.LetsGo();
        }
        Playing = null;
        if (IsClean)
            return;
        foreach (var thing in homes.Keys.Where(thing => thing.Exists()).ToList())
        {
            thing.Active = false;
            LetGo(thing);
        }
        foreach (var (model, materials) in clean)
            model.Materials = materials;
        homes.Clear();
        clean.Clear();
    }
}
