using System.Numerics;

namespace Engine;

/// <summary>The still things of a scene, sorted into rooms.</summary>
sealed class StillScene
{
    public readonly StillPart[] Parts;

    /// <summary>The rooms and a strip of land around them.</summary>
    public readonly Box Near;

    // The keys under which the rooms are saved. Each build of the game works them out only once and saves them, too,
    // so that later starts needn't build any furniture.
    readonly string listName,
        listSources;
    readonly Lazy<RoomKeys[]> keys;

    public StillScene(string name, IReadOnlyList<SceneObject> roots)
    {
        var models = roots.SelectMany(r => r.AllInChildren<Model>()).Where(m => m.IsStill && m.Mesh != null && IsOn(m.Object)).ToList();
        var sky = roots.SelectMany(r => r.AllInChildren<Sky>()).FirstOrDefault() ?? Sky.Current;
        var openings = roots.SelectMany(r => r.AllInChildren<Opening>()).ToList();
        var lamps = roots.SelectMany(r => r.AllInChildren<Lamp>()).ToList();
        Parts =
        [
            .. models
                .GroupBy(m => m.Object.InParents<Room>())
                .Select(g => new StillPart(
                    this,
                    g.Key,
                    [.. g],
                    LightSources.Of(g.Key, sky, openings, lamps),
                    [.. lamps.Where(l => l.Home == g.Key)]
                )),
        ];
        Near = Around([.. Parts.Where(p => p.Room != null).Select(p => p.Room!.WorldSpace)]);
        listName = $"rooms of {name}";
        listSources = $"{Preparation.Program} {RoomKeys.AtAGlance(Parts)}";
        keys = new(() => Prepared.Get(listName, listSources, () => RoomKeys.Of(Parts, Near), RoomKeys.Write, RoomKeys.Read));
    }

    /// <summary>True if all rooms have been made and only need to be read from disk. This is quick to find out.</summary>
    public bool IsPrepared => Parts.Length == 0 || Prepared.Has(listName, listSources) && Parts.All(p => p.IsPrepared);

    public RoomKeys KeysOf(StillPart part) => keys.Value[Array.IndexOf(Parts, part)];

    /// <summary>
    /// Makes the missing rooms. After each, calls `told` with how many are done, how many there are to make, and the name of the room.
    /// </summary>
    public void Prepare(Action<int, int, string>? told)
    {
        var missing = Parts.Where(p => !p.IsPrepared).ToArray();
        foreach (var (index, part) in missing.Index())
        {
            part.Load();
            told?.Invoke(index + 1, missing.Length, part.Name);
        }
    }

    static bool IsOn(SceneObject at) => at.Active && (at.Parent == null || IsOn(at.Parent));

    static Box Around(Box[] rooms)
    {
        const float Further = 22;
        if (rooms.Length == 0)
            return new(new(-1000), new(1000));
        var box = Box.Around([.. rooms.Select(r => r.Min), .. rooms.Select(r => r.Max)]);
        return new(box.Min - new Vector3(Further), box.Max + new Vector3(Further));
    }
}
