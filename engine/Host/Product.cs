namespace Engine;

/// <summary>What the program tells the engine about itself before a run begins.</summary>
public static class Product
{
    /// <summary>The name of the program's folder in the user's data.</summary>
    public static string Folder { get; set; } = "game";

    /// <summary>What the player reads while models, pictures and sounds are made for the first time.</summary>
    public static string WhileMaking { get; set; } = "Getting ready";

    /// <summary>What the player reads while light is traced.</summary>
    public static string WhileLighting { get; set; } = "Getting ready";
}
