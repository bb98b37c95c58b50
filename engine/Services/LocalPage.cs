namespace Engine;

/// <summary>A page shown by the game itself, where a phone would open its browser.</summary>
public sealed class LocalPage : Interruption
{
    /// <summary>
    /// Each page is at this resource path plus its name. Names without a page share `Elsewhere`, which shows the real page's address.
    /// </summary>
    public const string Folder = "Pages/",
        Elsewhere = "elsewhere";

    /// <summary>Shows the real page's address. Only the `Elsewhere` page has this label.</summary>
    public Label? Address;

    internal static void Open(string name, string address)
    {
        var page = Open<LocalPage>(Folder + (Resources.Has(Folder + name) ? name : Elsewhere));
        page.Address?.Text = address;
    }

    public void Leave() => Close(null);
}
