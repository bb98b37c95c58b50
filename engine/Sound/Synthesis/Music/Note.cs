namespace Engine.Synthesis;

/// <summary>A note as a player gets it: when and how long, which key (60 is middle c, 1 a semitone), and how strong from 0 to 1.</summary>
/// <param name="Voice">Notes of one voice follow each other. The notes of a chord belong to several voices.</param>
readonly record struct Note(double At, double Seconds, double Key, double Strength, int Voice = 0)
{
    public double Hertz => HertzOf(Key);

    public static double HertzOf(double key) => 440 * Math.Pow(2, (key - 69) / 12);
}
