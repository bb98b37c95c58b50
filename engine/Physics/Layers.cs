namespace Engine;

/// <summary>Names of layers, by which rays and cameras choose what they meet. The game sets the names.</summary>
public static class Layers
{
    public const int Everything = ~0;

    /// <summary>Walk-in volumes that no ray should meet lie here.</summary>
    public const int IgnoresRays = 2;

    static string[] names = [];

    public static void Set(params string[] layerNames) => names = layerNames;

    public static int Number(string name) => Array.IndexOf(names, name);

    /// <summary>A mask of the named layers; unknown names are logged and left out.</summary>
    public static int Mask(params ReadOnlySpan<string> wanted)
    {
        var mask = 0;
        foreach (var name in wanted)
        {
            var number = Number(name);
            if (number >= 0) mask |= 1 << number;
            else Log.Once($"There is no layer \"{name}\"");
        }
        return mask;
    }
}
