namespace Engine;

/// <summary>Named layers, by which rays choose what they can hit, and cameras what they show. The game sets the names.</summary>
public static class Layers
{
    public const int Everything = ~0;

    /// <summary>The layer for walk-in volumes that no ray should hit.</summary>
    public const int IgnoresRays = 2;

    static string[] names = [];
    static readonly int[] passedBy = new int[32];

    public static void Set(params string[] layerNames)
    {
        names = layerNames;
        Array.Clear(passedBy);
    }

    /// <summary>Lets the solid things of two layers pass through each other. Their triggers still notice them.</summary>
    public static void Part(string first, string second)
    {
        int one = Number(first),
            other = Number(second);
        if (one < 0 || other < 0)
            throw new ArgumentException($"There is no layer \"{(one < 0 ? first : second)}\"");
        passedBy[one] |= 1 << other;
        passedBy[other] |= 1 << one;
    }

    /// <summary>Returns a mask of the layers whose solid things stop those of this layer.</summary>
    public static int SolidTo(int layer) => ~passedBy[layer];

    internal static bool Collide(int first, int second) => (passedBy[first] >> second & 1) == 0;

    public static int Number(string name) => Array.IndexOf(names, name);

    /// <summary>Returns a mask of the named layers. Unknown names are logged and left out.</summary>
    public static int Mask(params ReadOnlySpan<string> wanted)
    {
        var mask = 0;
        foreach (var name in wanted)
        {
            var number = Number(name);
            if (number >= 0)
                mask |= 1 << number;
            else
                Log.Once($"There is no layer \"{name}\"");
        }
        return mask;
    }
}
