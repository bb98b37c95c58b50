using Content.People;

namespace Content.Pictures;

/// <summary>Pictures of the people, taken from their own models: faces for buttons, whole figures for pages.</summary>
static class Snapshots
{
    static readonly List<Picture> all = [];

    public static readonly Picture HerGlare = Face("Vorla", "m_furious", 0.36f, 512, lift: 0.12f),
        CatsFace = Face("Cat", "b_sit", 0.15f, 256);

    /// <summary>Pictures of the boy and the girl, by character number.</summary>
    public static readonly Picture[] Faces = [Face("Jory", "m_happy", 0.29f, 256, 0.04f), Face("Welna", "m_happy", 0.29f, 256, 0.04f)],
        Cheering = [Whole("Jory", "cheer", -14), Whole("Welna", "cheer", 14)],
        Sneaking = [Whole("Jory", "sneak", 52), Whole("Welna", "sneak", 52)],
        Scared = [Whole("Jory", "fidget~", -24), Whole("Welna", "fidget~", -24)],
        Laughing = [Whole("Jory", "point", 24), Whole("Welna", "point", 24)];

    public static readonly Picture Shouting = Whole("Vorla", "shout~", 26),
        Looming = Whole("Vorla", "pounce", 48),
        Stalking = Whole("Vorla", "pounce", -72),
        Suspecting = Whole("Vorla", "suspect", 34),
        Gloating = Whole("Vorla", "laugh", 20),
        Scolding = Whole("Vorla", "shout", -26),
        Peering = Whole("Vorla", "suspect~", -34),
        Frightened = Whole("Vorla", "fright", -16);

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Table() =>
        all.Select(picture => ($"Snapshots/{picture.Name}", (Func<object?>)(() => picture)));

    /// <summary>A picture of a figure for one use only. The caller registers it, so that it is made in advance.</summary>
    /// <param name="decks">Dresses the figure up for this picture, for example in a tutu.</param>
    public static Picture Of(string who, string pose, int size, float yaw, Action<SceneObject>? decks = null) =>
        ModelPicture.Of($"{who} {pose} {size}{decks?.Method.Name}", () => Posed(who, pose, out _, decks), 4, yaw, size);

    static Picture Whole(string who, string pose, float yaw) => Take($"{who} {pose} {yaw}", () => Posed(who, pose, out _), yaw, 560);

    /// <param name="reach">Metres from the centre of the face to the picture's edge.</param>
    static Picture Face(string who, string pose, float reach, int size, float lift = 0) =>
        Take(
            $"face of {who}",
            () =>
            {
                var person = Posed(who, pose.StartsWith("m_") ? "stand+face:" + pose : pose, out var face);
                person.Part(ModelPicture.Focus, face + new Vector3(0, lift, 0)).LocalScale = new(reach);
                return person;
            },
            8,
            size
        );

    static Picture Take(string name, Func<SceneObject> person, float yaw, int size)
    {
        all.Add(ModelPicture.Of(name, person, 4, yaw, size));
        return all[^1];
    }

    static SceneObject Posed(string who, string pose, out Vector3 face, Action<SceneObject>? decks = null)
    {
        var person = Copy("People/" + who);
        decks?.Invoke(person);
        face = person.Get<Figure>()!.Strike(Cast.Moves.Pose(pose));
        return person;
    }
}
