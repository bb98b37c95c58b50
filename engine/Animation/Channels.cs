namespace Engine;

/// <summary>The numbers that make up a pose, in groups. Poses name these groups in text;
/// a name without l or r at its end sets both sides.</summary>
/// <remarks>
/// Turns are pitch, yaw, roll in degrees, as everywhere. Positions of hips, hands and feet are in arm or leg lengths,
/// so that a pose fits every body. The position of a hand or foot is given as outwards, up and forward.
/// </remarks>
public static class Channels
{
    static readonly List<(string Name, int Start, int Count)> groups = [];
    static readonly Dictionary<string, int> byName = [];
    static readonly List<float> delays = [],
        mirror = [];

    // Each sign stands for one number; a minus means that the number is reversed in a mirrored pose.
    // The delay makes loose parts arrive later. The face moves before the body, as it does in life, so its delay is negative.
    public static readonly int
        // Shift of the pelvis, its turn, and the turns up the spine.
        Hip = Add("hip", "-++"),
        Pelvis = Add("pelvis", "+--"),
        Spine = Add("spine", "+--", 0.02f),
        Chest = Add("chest", "+--", 0.035f),
        Neck = Add("neck", "+--", 0.055f),
        Head = Add("head", "+--", 0.075f),
        // Where the wrist is, relative to the shoulder; how far the elbow swings out; the hand's bend towards the
        // palm, its bend to the side, and its roll (+ is palm down); how much the fingers curl and spread, the thumb
        // and the index finger curl, and the thumb sticks out; how far the shoulder is lifted and pushed forward.
        Arm = AddSides("arm", 3, 0.045f),
        Elbow = AddSides("elbow", 1, 0.045f),
        Hand = AddSides("hand", 3, 0.085f),
        Grip = AddSides("grip", 5, 0.085f),
        Shoulder = AddSides("shoulder", 2, 0.045f),
        // How far the foot is from where it stands at rest; how far the knee swings out; heel up, toes out, tilt.
        Leg = AddSides("leg", 3),
        Knee = AddSides("knee", 1),
        Foot = AddSides("foot", 3),
        // 1: the feet hang from the hips instead of standing on the floor.
        Air = Add("air", "+"),
        // Above 0 taller and thinner, below 0 squashed.
        Squash = Add("squash", "+"),
        HeadSquash = Add("headsquash", "+"),
        Hair = Add("hair", "+--", 0.13f),
        Skirt = Add("skirt", "++-", 0.1f),
        Glasses = Add("glasses", "-+-", 0.11f),
        Hat = Add("hat", "++-", 0.12f),
        // Shift and turn of the whole body.
        Root = Add("root", "-++"),
        Turn = Add("turn", "-"),
        Tail = Add("tail", "++-", 0.12f),
        Ears = Add("ears", "+", 0.1f),
        // Brows: inner end, outer end, arch. Lids: shut (0 open, 1 closed), tilt, lower lid.
        Brow = AddSides("brow", 3, -0.05f),
        Lid = AddSides("lid", 3, -0.05f),
        Gaze = Add("gaze", "-+", -0.05f),
        // 1: both eyes look at the tip of the nose.
        Cross = Add("cross", "+", -0.05f),
        Pupil = Add("pupil", "+", -0.05f),
        Eye = Add("eye", "+", -0.05f),
        // Width, opening, smile, squareness; skew, shift, upper and lower teeth.
        Mouth = Add("mouth", "++++", -0.05f),
        MouthMore = Add("mouthmore", "--++", -0.05f),
        Jaw = Add("jaw", "+", -0.05f),
        Tongue = Add("tongue", "+", -0.05f),
        // How far the tongue hangs out, puffed cheeks, a trembling lip, and eyes that glisten.
        TongueOut = Add("tongueout", "+", -0.05f),
        Cheeks = Add("cheeks", "+", -0.05f),
        Tremble = Add("tremble", "+", -0.05f),
        Gloss = Add("gloss", "+", -0.05f);

    public static readonly int Count = delays.Count;

    /// <summary>A pose's numbers, in runs of neighbours that have the same delay.</summary>
    internal static readonly (int Start, int End, float Delay)[] Runs = DelayRuns();

    static int Add(string name, string signs, float delay = 0)
    {
        var start = delays.Count;
        groups.Add((name, start, signs.Length));
        byName[name] = groups.Count - 1;
        foreach (var sign in signs)
        {
            delays.Add(delay);
            mirror.Add(sign == '-' ? -1 : 1);
        }
        return start;
    }

    /// Adds a group for the left side, then one for the right.
    static int AddSides(string name, int count, float delay = 0)
    {
        var start = Add(name + "l", new('+', count), delay);
        Add(name + "r", new('+', count), delay);
        return start;
    }

    static (int, int, float)[] DelayRuns()
    {
        var runs = new List<(int, int, float)>();
        for (int start = 0, i = 1; i <= delays.Count; i++)
        {
            if (i < delays.Count && delays[i] == delays[start])
                continue;
            runs.Add((start, i, delays[start]));
            start = i;
        }
        return [.. runs];
    }

    /// <summary>Returns the groups that a name in a pose stands for: a single group, or those of both sides.</summary>
    internal static IEnumerable<(int Start, int Count)> Named(string name)
    {
        if (byName.TryGetValue(name, out var one))
            return [(groups[one].Start, groups[one].Count)];
        if (byName.TryGetValue(name + "l", out var left))
            return [(groups[left].Start, groups[left].Count), (groups[left + 1].Start, groups[left + 1].Count)];
        return [];
    }

    internal static void Mirror(float[] from, float[] to)
    {
        for (var i = 0; i < Count; i++)
            to[i] = from[i] * mirror[i];
        foreach (var (name, start, count) in groups)
        {
            if (!name.EndsWith('l') || !byName.ContainsKey(name[..^1] + "r"))
                continue;
            for (var i = 0; i < count; i++)
            {
                to[start + i] = from[start + count + i];
                to[start + count + i] = from[start + i];
            }
        }
    }

    /// <summary>Names for the parts of a body, for layers and pose expressions that affect only a part.</summary>
    static readonly Dictionary<string, string[]> parts = new()
    {
        ["arms"] = ["arm", "elbow", "hand", "grip", "shoulder"],
        ["leftarm"] = ["arml", "elbowl", "handl", "gripl", "shoulderl"],
        ["rightarm"] = ["armr", "elbowr", "handr", "gripr", "shoulderr"],
        ["legs"] = ["leg", "knee", "foot", "air"],
        ["head"] = ["neck", "head"],
        ["still"] = ["air", "turn", "grip"],
        ["face"] =
        [
            "brow",
            "lid",
            "gaze",
            "cross",
            "pupil",
            "eye",
            "mouth",
            "mouthmore",
            "jaw",
            "tongue",
            "tongueout",
            "cheeks",
            "tremble",
            "gloss",
        ],
        ["trunk"] = ["spine", "chest", "headsquash", "hair", "glasses"],
    };

    /// <summary>Returns which numbers belong to a part, or to several parts with commas between them; "all" means every number.</summary>
    internal static bool[] Mask(string part)
    {
        var mask = new bool[Count];
        foreach (var each in part.Split(','))
            if (each == "all")
                Array.Fill(mask, true);
            else if (parts.TryGetValue(each, out var names))
                foreach (var (start, count) in names.SelectMany(Named))
                    Array.Fill(mask, true, start, count);
            else
                throw new FormatException($"A body has no part \"{each}\". There are all, {string.Join(", ", parts.Keys)}");
        return mask;
    }
}
