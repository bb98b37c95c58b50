/// <summary>Decides whether an offer may come without being asked for, in any mode.
/// Each offer asks here before it shows its page, and reports here if the player says no.</summary>
public static class UnaskedOffers
{
    static readonly HashSet<(string Offer, string Level)> declined = [];

    static string ThisLevel =>
        $"{Scenes.Active} {Constant.currentEpisode} {Constant.CurrLevel} {PrefManagerVovAvuMode.LevelNumber} {PrefManager.LevelNumber}";

    /// <summary>Whether the offer could come now.</summary>
    public static bool MayCome(string offer) => !declined.Contains((offer, ThisLevel)) && Rhythm.HasRoomFor(Unasked.Offer);

    /// <summary>Takes the offer's turn. If this returns false, the offer must stay away.</summary>
    public static bool Begin(string offer) => MayCome(offer) && Rhythm.Begin(Unasked.Offer);

    /// <summary>Keeps the offer from coming again in this level, and an ad from coming in its place.</summary>
    public static void Decline(string offer)
    {
        declined.Add((offer, ThisLevel));
        Rhythm.Decline();
    }
}
