namespace Engine.Synthesis;

/// <summary>A note to play: its start and length in seconds, its key in semitones (60 is middle C), and its strength, 0 to 1.</summary>
/// <param name="Voice">Notes of one voice follow each other. The notes of a chord belong to different voices.</param>
readonly record struct Note(double At, double Seconds, double Key, double Strength, int Voice = 0)
{
    public double Hertz => HertzOf(Key);

    public static double HertzOf(double key) => 440 * Math.Pow(2, (key - 69) / 12);
}
