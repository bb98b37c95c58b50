/// <summary>Decides whether an offer may appear without being asked for, in any mode.
/// Each offer asks here before it shows its page, and reports here if the player says no.</summary>
public static class UnaskedOffers
{
    static readonly HashSet<(string Offer, string Level)> declined = [];

    static string ThisLevel =>
        $"{Scenes.Active} {Constant.currentEpisode} {Constant.CurrLevel} {PrefManagerVovAvuMode.LevelNumber} {PrefManager.LevelNumber}";

    /// <summary>Returns whether the offer may appear now.</summary>
    public static bool MayCome(string offer) => !declined.Contains((offer, ThisLevel)) && Rhythm.HasRoomFor(Unasked.Offer);

    /// <summary>Claims the turn for an offer. If this returns false, the offer must not appear.</summary>
    public static bool Begin(string offer) => MayCome(offer) && Rhythm.Begin(Unasked.Offer);

    /// <summary>Keeps the offer from appearing again in this level, and an ad from appearing in its place.</summary>
    public static void Decline(string offer)
    {
        declined.Add((offer, ThisLevel));
        Rhythm.Decline();
    }
}
