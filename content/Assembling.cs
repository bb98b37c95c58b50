namespace Content;

/// <summary>The words with which all content puts things together.</summary>
static class Assembling
{
    /// <summary>The signs of the left and the right of something.</summary>
    public static ReadOnlySpan<double> BothSides => [-1, 1];

    /// <summary>A copy of a template, such as "People/Vorla" or "Items/EGG".</summary>
    public static SceneObject Copy(string path) =>
        (Resources.Get<SceneObject>(path) ?? throw new ArgumentException($"There is no template \"{path}\"")).Copy();

    /// <summary>A new, empty child at a place of its parent.</summary>
    public static SceneObject Part(this SceneObject parent, string name, Vector3 at = default, float yaw = 0)
    {
        var part = new SceneObject(name) { LocalPosition = at, LocalRotation = Turn.Yaw(yaw) };
        part.SetParent(parent, keepWorldPose: false);
        return part;
    }

    public static SceneObject Under(this SceneObject part, SceneObject parent)
    {
        part.SetParent(parent, keepWorldPose: false);
        return part;
    }

    public static SceneObject With(this SceneObject whole, params SceneObject[] parts)
    {
        foreach (var part in parts)
            part.SetParent(whole, keepWorldPose: false);
        return whole;
    }

    public static SceneObject With(this SceneObject thing, Component component)
    {
        thing.Add(component);
        return thing;
    }

    public static SceneObject Hidden(this SceneObject thing)
    {
        thing.Active = false;
        return thing;
    }

    public static SceneObject Shown(this SceneObject thing)
    {
        thing.Active = true;
        return thing;
    }

    public static SceneObject Named(this SceneObject thing, string name)
    {
        thing.Name = name;
        return thing;
    }
}
