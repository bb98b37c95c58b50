using Content.Gags;
using Content.People;

namespace Content.Teaser;

/// <summary>Shorthand for building the teaser's Dame Vorla, its props and the hammer game's booth.</summary>
static class Stagecraft
{
    public static AudioClip Line(string name) => Clip("teaser_" + name);

    public static AudioClip[] Lines(params string[] names) => [.. names.Select(Line)];

    /// <summary>Animates the thing's parts with these keyframes each time it is shown.</summary>
    public static SceneObject Acting(this SceneObject thing, string keys)
    {
        thing.Add(new ClipPlayer { Clips = [PartsClip.Read(thing.Name, keys)], PlayOnStart = thing.Name });
        return thing;
    }

    public static SceneObject Thing(Mesh mesh, string name, Spot at = default, double size = 1) => Prop(mesh, at, size).Named(name);

    /// <summary>A shape that is modelled on her rest pose, and is squashed and stretched with her skin. Hidden at first.</summary>
    public static SceneObject Worn(SceneObject her, Action<MeshBuilder> shape, Bone bone = Bone.Head)
    {
        var worn = her.Part(shape.Method.Name).Hidden();
        worn.Add(new SkinnedModel { Mesh = Stains.On(bone, shape), CastsShadow = false });
        return worn;
    }

    /// <summary>An effect that is visible whenever the thing that it hangs on is.</summary>
    public static SceneObject Giving(Trace trace, Spot at = default, double size = 1, Color? color = null) =>
        GagWords.Effect(trace, at, size, color).Shown();

    // -- things that are shown during one movement and disappear when it ends

    public static SceneObject Passing(this Stagehand stagehand, SceneObject on, SceneObject thing)
    {
        on.With(thing.Hidden());
        stagehand.passing.Add(thing);
        return thing;
    }

    public static SceneObject OnBone(this Stagehand stagehand, string name, Bone bone, Vector3 at, params SceneObject[] parts) =>
        stagehand.Passing(Cast.Mount(stagehand.Object, name + " mount", bone, at), Group(name, default, parts));

    public static SceneObject OnHead(this Stagehand stagehand, string name, Vector3 at, params SceneObject[] parts) =>
        stagehand.OnBone(name, Bone.Head, at, parts);
}
