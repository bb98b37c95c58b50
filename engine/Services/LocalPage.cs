namespace Engine;

/// <summary>A page that the game shows by itself where a phone would open its browser.</summary>
public sealed class LocalPage : Interruption
{
    /// <summary>
    /// Each page is at this resource path, followed by its name. The page for all other names says where the real page would be.
    /// </summary>
    public const string Folder = "Pages/",
        Elsewhere = "elsewhere";

    /// <summary>The label for the address, on the page for all other names.</summary>
    public Label? Address;

    internal static void Open(string name, string address)
    {
        var page = Open<LocalPage>(Folder + (Resources.Has(Folder + name) ? name : Elsewhere));
        page.Address?.Text = address;
    }

    public void Leave() => Close(null);
}
