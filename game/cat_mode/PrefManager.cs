/// <summary>What the cat game saves.</summary>
public static class PrefManager
{
    /// <summary>The main game's end screens advertise the cat game from time to time.</summary>
    public static bool StartPopUpIteration
    {
        get => Saved.CatOffers.IsOn;
        set
        {
            var saved = Saved.CatOffers;
            saved.IsOn = value;
        }
    }
}
