namespace Engine;

/// <summary>
/// The named poses and clips of a cast. Suffixes on a name change the
/// pose: they mirror it, exaggerate it, or take parts from another pose.
/// </summary>
/// <remarks>
/// Both are read from text, one to a line, with the name first.
/// A pose: <c>shout: from stand m_shout; hip .04 -.09 .06; arml .34 -.44 -.16</c>; <see cref="Channels"/> says what its numbers mean.
/// A clip: <c>nod: loop | 0 idle | .2 idle+head:look out | .5 idle</c>. Suffixes: <c>walk~</c> is the mirror image of <c>walk</c>,
/// <c>walk*1.3</c> is stronger, and <c>walk+arms:carry+face:m_scared</c> takes the arms and the face from other poses.
/// A pose that begins with <c>young</c>, as in <c>young m_pain: ...</c>, replaces the pose of that name on a child's face.
/// </remarks>
public sealed class Moves
{
    readonly Dictionary<string, string> poseLines,
        clipLines;
    readonly Dictionary<string, Pose> poses = [];
    readonly Dictionary<string, PoseClip> clips = [];
    readonly HashSet<string> underWay = [];

    /// The same poses and clips, as young faces show them.
    readonly Moves? young;

    /// <param name="more">Texts that mix poses and clips: a line with a "|" in it is a clip.</param>
    public Moves(string poses, string clips, IEnumerable<string>? more = null)
    {
        poseLines = Lines(poses);
        clipLines = Lines(clips);
        foreach (var (name, line) in (more ?? []).SelectMany(Lines))
            if (!(line.Contains('|') ? clipLines : poseLines).TryAdd(name, line))
                throw new FormatException($"Two poses or clips are named \"{name}\". Give one of them another name.");
        young = new(poseLines, clipLines);
    }

    Moves(Dictionary<string, string> poses, Dictionary<string, string> clips)
    {
        const string Young = "young ";
        poseLines = new(poses);
        clipLines = clips;
        foreach (var (name, line) in poses)
            if (name.StartsWith(Young))
                poseLines[name[Young.Length..]] = line;
    }

    public Pose Pose(string name)
    {
        if (poses.TryGetValue(name, out var known))
            return known;
        if (!underWay.Add(name))
            throw new FormatException($"The pose \"{name}\" is made from itself");
        try
        {
            var pose = poseLines.TryGetValue(name, out var line) ? Read(name, line) : Changed(name);
            if (young != null)
                pose.Young = young.Pose(name);
            return poses[name] = pose;
        }
        finally
        {
            underWay.Remove(name);
        }
    }

    /// <summary>The clip of this name. If there is none, a clip that simply holds the pose of this name.</summary>
    public PoseClip Clip(string name)
    {
        if (clips.TryGetValue(name, out var known))
            return known;
        return clips[name] = PoseClip.Read(name, clipLines.GetValueOrDefault(name) ?? "0 " + name, this);
    }

    Pose Read(string name, string line)
    {
        var pose = new Pose();
        foreach (var part in line.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var words = part.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words[0] == "from")
                foreach (var other in words[1..])
                    pose.LayOver(Pose(other));
            else if (!pose.Set(words[0], words[1..].Select(w => Script.Number(w, line)).ToArray()))
                throw new FormatException(
                    $"The pose \"{name}\" can't set \"{part}\"; the class Channels tells which parts there are and what numbers each takes"
                );
        }
        return pose;
    }

    Pose Changed(string name)
    {
        var mirrored = name.EndsWith('~');
        var parts = name.TrimEnd('~').Split('+');
        var (start, strength) = parts[0].Split('*') is [var plain, var factor] ? (plain, Script.Number(factor, name)) : (parts[0], 1);
        if (start == name)
            throw new FormatException(
                $"There is no pose or clip \"{name}\"; most like it are {WrongName.Like(name, clipLines.Keys.Concat(poseLines.Keys))}"
            );

        var pose = new Pose();
        pose.LayOver(Pose(start));
        if (strength != 1)
            pose.Exaggerate(Pose("stand"), strength);
        foreach (var part in parts[1..])
        {
            if (part.Split(':') is not [var which, var other])
                throw new FormatException($"\"{part}\" should be like arms:carry in \"{name}\"");
            pose.Take(Pose(other), Channels.Mask(which));
        }
        return mirrored ? pose.Mirrored() : pose;
    }

    /// An indented line continues the line above it.
    static Dictionary<string, string> Lines(string text)
    {
        var lines = new Dictionary<string, string>();
        var last = "";
        foreach (var line in text.Split('\n'))
        {
            if (line.Trim() == "" || line.TrimStart().StartsWith('#'))
                continue;
            if (char.IsWhiteSpace(line[0]))
                lines[last] += " " + line.Trim();
            else if (line.IndexOf(':') is > 0 and var colon)
                lines[last = line[..colon].Trim()] = line[(colon + 1)..].Trim();
            else
                throw new FormatException($"\"{line}\" has no name in front (name: ...)");
        }
        return lines;
    }
}
