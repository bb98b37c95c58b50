/// <summary>Who or what a beat is about: the actor, one of the actor's bones, an object, or just a place.</summary>
public class Role
{
    /// <summary>An object that came with the punchline.</summary>
    public SceneObject? thing;

    /// <summary>An object of the scene, given by the end of its path, such as "Bathroom/Duck".
    /// With neither an object nor a path, the role is the actor.</summary>
    public string path = "";

    /// <summary>A bone of that object's body; <see cref="Bone.Count"/> means none.</summary>
    public Bone bone = Bone.Count;

    /// <summary>The radius in metres of a place around <see cref="at"/>, which faces <see cref="yaw"/>.
    /// 0 if the role isn't a place.</summary>
    public float radius;

    public Vector3 at;
    public float yaw;

    public bool IsPlace => radius > 0;
    public bool IsActor => thing == null && path == "" && bone == Bone.Count && !IsPlace;

    public static implicit operator Role(SceneObject thing) => new() { thing = thing };

    public static implicit operator Role(string path) => new() { path = path };

    public static implicit operator Role(Bone bone) => new() { bone = bone };

    /// <summary>Returns the role's current object. Not for places, which have none.</summary>
    public SceneObject Find(SceneObject actor)
    {
        var found = thing ?? (path == "" ? actor : InScene());
        if (bone == Bone.Count)
            return found;
        return Mount(found.InChildren<Figure>() ?? throw new InvalidOperationException($"{found.Path} has no bones"), bone);
    }

    /// <summary>Returns the object on a bone, and makes sure that it has a child.
    /// Bones without one aren't moved while nobody is looking.</summary>
    public static SceneObject Mount(Figure figure, Bone bone)
    {
        var mount = figure.BoneObject(bone.ToString())!;
        if (mount.ChildCount == 0)
            new SceneObject("Watched").SetParent(mount, keepWorldPose: false);
        return mount;
    }

    SceneObject InScene()
    {
        var names = path.Split('/');
        return World.Roots.Select(root => Search(root, names)).FirstOrDefault(found => found != null)
            ?? throw new InvalidOperationException(
                $"A punchline asks for \"{path}\", but nothing in the scene has a path that ends with it"
            );
    }

    static SceneObject? Search(SceneObject at, string[] names)
    {
        var up = at;
        var left = names.Length;
        for (; left > 0 && up != null && up.Name.Equals(names[left - 1], StringComparison.OrdinalIgnoreCase); left--)
            up = up.Parent;
        return left == 0 ? at : at.Children.Select(child => Search(child, names)).FirstOrDefault(found => found != null);
    }
}
