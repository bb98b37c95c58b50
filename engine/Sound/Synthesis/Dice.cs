namespace Engine.Synthesis;

/// <summary>The random numbers of one sound. The same name and variation always give the same sound.</summary>
public sealed class Dice
{
    ulong state;

    public Dice(string name, int variation = 0)
    {
        state = 14695981039346656037;
        foreach (var letter in name)
            state = (state ^ letter) * 1099511628211;
        state ^= (ulong)(variation + 1) * 0x9E3779B97F4A7C15;
        Next();
    }

    Dice(ulong state) => this.state = state;

    /// <summary>Returns dice for a part of the sound, so that changing one part leaves the others as they are.</summary>
    public Dice Split() => new(Next());

    /// <summary>Returns a number from 0 to 1.</summary>
    public double Share() => (Next() >> 11) * (1.0 / (1UL << 53));

    /// <summary>Returns a number from -1 to 1.</summary>
    public double Swing() => (long)Next() * (1.0 / 9223372036854775808.0);

    /// <summary>Returns a random number that is usually near 0, and rarely below -1.5 or above 1.5.</summary>
    public double Bell() => (Swing() + Swing() + Swing()) * 0.64;

    public double Between(double from, double to) => from + (to - from) * Share();

    public int Below(int count) => (int)(Share() * count);

    ulong Next()
    {
        state += 0x9E3779B97F4A7C15;
        var mixed = state;
        mixed = (mixed ^ (mixed >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        return mixed ^ (mixed >> 31);
    }
}
