namespace Content.HouseParts;

/// <summary>Finds things in the finished house, and adds invisible parts to them.</summary>
static class Parts
{
    /// <summary>The object and everything below it.</summary>
    public static IEnumerable<SceneObject> All(SceneObject at) => at.Children.SelectMany(All).Prepend(at);

    public static SceneObject? Below(SceneObject at, string name) => All(at).FirstOrDefault(t => t.Name == name);

    public static SceneObject Find(SceneObject at, string name) =>
        Below(at, name) ?? throw new InvalidOperationException($"{at.Name} has no \"{name}\" any more");

    /// <summary>The number in a name such as "Door7".</summary>
    public static int? Number(string name, string kind) =>
        name.StartsWith(kind) && int.TryParse(name.AsSpan(kind.Length), out var number) ? number : null;

    /// <summary>Makes a part notice anybody who enters this box. The box blocks nobody's view.</summary>
    public static void Volume(SceneObject part, Vector3 center, Vector3 size)
    {
        part.Layer = Layers.IgnoresRays;
        part.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Center = center,
                Size = size,
            }
        );
    }

    /// <summary>Gives a thing an audio source for its sound.</summary>
    public static AudioSource Voice(SceneObject thing, string clip) =>
        thing
            .Part("Voice")
            .Add(
                new AudioSource
                {
                    Clip = Clip(clip),
                    InSpace = true,
                    NearDistance = 2.5f,
                }
            );

    /// <summary>Lets the player point at a thing, without anybody bumping into it.</summary>
    public static SceneObject Touchable(SceneObject thing, Vector3 center, Vector3 size)
    {
        thing.Layer = Layers.Number(Constant.LAYER.INTERACTABLE);
        thing.Add(new BoxCollider { Center = center, Size = size });
        return thing;
    }

    /// <summary>The parts of a thing that swing or slide, in the order of their hinges.</summary>
    public static SceneObject[] Leaves(SceneObject thing, string hinge = "Hinge") =>
        [.. thing.Children.Where(c => c.Name.StartsWith(hinge)).Select(c => c.Child(0))];
}
