namespace Content;

/// <summary>One computed sound: how long it is, how to make it, and what it is made from, so that it can be kept on disk.</summary>
/// <param name="Source">The text that decides how it sounds.</param>
sealed record Recording(string Name, string Source, double Seconds, Func<short[]> Make)
{
    /// <summary>Increased when the synthesis changes, so that kept sounds are made again.</summary>
    const int Synthesis = 3;

    public int Channels { get; init; } = 1;
    public int Rank { get; init; }
    public float Echo { get; init; }
    public LipShape[] Lips { get; init; } = [];
    public string Caption { get; init; } = "";

    string Key => $"{Synthesis} {Source}";
    string File => "sounds/" + Name;

    public bool IsPrepared => Prepared.Has(File, Key);

    public short[] Load() => Prepared.Get(File, Key, Make, (to, samples) => PackedSamples.Write(to, samples, Channels), PackedSamples.Read);

    public AudioClip Clip =>
        new(Name, (float)Seconds, Load, Channels)
        {
            Rank = Rank,
            Echo = Echo,
            Lips = Lips,
            Caption = Caption,
        };
}
