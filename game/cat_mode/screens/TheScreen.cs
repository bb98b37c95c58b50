namespace Whiskrun;

/// <summary>Who has taken the screen from the cat: a film, a page, the teacher who has caught it. The buttons come back, and the cat
/// can move, once nobody has the screen any more, whatever has ended first.</summary>
public static class TheScreen
{
    static readonly Holds<bool> holds = new(() => UIManager.instance?.HideButtons());

    public static bool IsFilmed => Has(film: true);

    public static bool IsCovered => Has(film: false);

    /// <summary>Takes the screen until <see cref="GiveBack"/>, or until the component is switched off or destroyed.</summary>
    public static void Take(Component by, bool isFilm = false) => holds.Take(by, isFilm);

    public static void GiveBack(Component by) => holds.GiveBack(by);

    /// <summary>Whether anybody besides this component has taken the screen.</summary>
    public static bool IsTakenFrom(Component component)
    {
        foreach (var (holder, _) in holds.All)
            if (holder != component)
                return true;
        return false;
    }

    static bool Has(bool film)
    {
        foreach (var (_, isFilm) in holds.All)
            if (isFilm == film)
                return true;
        return false;
    }
}
