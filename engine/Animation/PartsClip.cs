using System.Numerics;

namespace Engine;

/// <summary>Moves the parts of a thing: doors, lids, jaws of a trap, props, cameras.</summary>
/// <remarks>
/// A key has the path of a part below the animated object ("." is the object itself), what changes, the new value, and perhaps an ease:
/// <c>0 Lid turn 0 0 0 | 0.6 Lid turn -70 0 0 back | 0.6 Smoke show 1 | 0.5 @Creak</c>.
/// "at" is a local position, "turn" sets local angles, "size" is a local scale, and "show" switches the part on or off.
/// </remarks>
public sealed class PartsClip : Clip
{
    enum Change
    {
        at,
        turn,
        size,
        show,
    }

    sealed record Key(float Time, Vector3 Value, Ease Ease);

    sealed record Track(string Part, Change Change)
    {
        public readonly List<Key> Keys = [];
    }

    readonly List<Track> tracks = [];

    PartsClip() { }

    public static PartsClip Read(string name, string text)
    {
        var tracks = new List<Track>();
        var script = Script.Read(
            text,
            (time, key) =>
            {
                var words = key.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                if (words.Length < 3 || !Enum.TryParse<Change>(words[1], out var change))
                    throw new FormatException($"\"{key}\" should be like \"Lid turn 0 90 0\" in the clip \"{name}\"");
                var last = Pace.Read(words[^1], out var ease) ? words.Length - 1 : words.Length;
                var numbers = words[2..last].Select(w => Script.Number(w, text)).ToArray();
                var value = numbers.Length == 3 ? new Vector3(numbers[0], numbers[1], numbers[2]) : new Vector3(numbers[0]);
                var track = tracks.Find(t => t.Part == words[0] && t.Change == change);
                if (track == null)
                    tracks.Add(track = new(words[0], change));
                track.Keys.Add(new(time, value, ease));
            }
        );
        foreach (var track in tracks)
            track.Keys.Sort((a, b) => a.Time.CompareTo(b.Time));
        var clip = new PartsClip { Name = name, Script = script };
        clip.tracks.AddRange(tracks);
        return clip;
    }

    /// <summary>Finds the parts below an object, one for each track. A missing part is logged once and left out.</summary>
    internal SceneObject?[] Bind(SceneObject root)
    {
        var parts = new SceneObject?[tracks.Count];
        for (var i = 0; i < parts.Length; i++)
        {
            parts[i] = tracks[i].Part == "." ? root : root.Below(tracks[i].Part);
            if (parts[i] == null)
                Log.Once($"The clip \"{Name}\" moves \"{tracks[i].Part}\", which {root.Path} doesn't have");
        }
        return parts;
    }

    internal void Apply(SceneObject?[] parts, float time)
    {
        for (var i = 0; i < parts.Length; i++)
        {
            if (parts[i] is not { IsDestroyed: false } part)
                continue;
            var value = At(tracks[i].Keys, time);
            switch (tracks[i].Change)
            {
                case Change.at:
                    part.LocalPosition = value;
                    break;
                case Change.turn:
                    part.LocalAngles = value;
                    break;
                case Change.size:
                    part.LocalScale = value;
                    break;
                case Change.show:
                    part.Active = value.X >= 1;
                    break;
            }
        }
    }

    static Vector3 At(List<Key> keys, float time)
    {
        var next = 0;
        while (next < keys.Count && keys[next].Time <= time)
            next++;
        if (next == 0)
            return keys[0].Value;
        if (next == keys.Count)
            return keys[^1].Value;
        Key from = keys[next - 1],
            to = keys[next];
        return Vector3.Lerp(from.Value, to.Value, Eases.At(to.Ease, (time - from.Time) / (to.Time - from.Time)));
    }
}
