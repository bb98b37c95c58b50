using System.Numerics;

namespace Engine;

/// <summary>Makes all random choices in the game. The same seed always leads to the same game.</summary>
public static class Chance
{
    static Random random = new(1);

    public static void Seed(int seed) => random = new(seed);

    /// <summary>A random number from 0 up to, but not including, 1.</summary>
    public static float Value => random.NextSingle();

    public static float Between(float from, float to) => from + (to - from) * random.NextSingle();

    /// <summary>A random whole number from <paramref name="from"/> up to, but not including, <paramref name="to"/>.</summary>
    public static int Between(int from, int to) => to <= from ? from : random.Next(from, to);

    public static T Of<T>(IReadOnlyList<T> things) => things[random.Next(things.Count)];

    /// <summary>Returns a random index below <paramref name="count"/>, avoiding <paramref name="last"/> if there is any other.</summary>
    public static int Other(int last, int count) =>
        last < 0 || last >= count || count == 1 ? random.Next(count) : (last + random.Next(1, count)) % count;

    public static bool Is(float share) => random.NextSingle() < share;

    public static Vector3 InSphere(float radius)
    {
        while (true)
        {
            var point = new Vector3(Between(-1f, 1f), Between(-1f, 1f), Between(-1f, 1f));
            if (point.LengthSquared() <= 1)
                return point * radius;
        }
    }

    public static void Shuffle<T>(IList<T> things)
    {
        for (var i = things.Count - 1; i > 0; i--)
        {
            var j = random.Next(i + 1);
            (things[i], things[j]) = (things[j], things[i]);
        }
    }
}
