/// <summary>What the game offers by itself, in every mode. Each offer asks here before it shows its page, and tells here when the player said no.</summary>
public static class UnaskedOffers
{
    static readonly HashSet<(string Offer, string Level)> declined = [];

    static string ThisLevel =>
        $"{Scenes.Active} {Constant.currentEpisode} {Constant.CurrLevel} {PrefManagerVovAvuMode.LevelNumber} {PrefManager.LevelNumber}";

    /// <summary>Whether it could come now.</summary>
    public static bool MayCome(string offer) => !declined.Contains((offer, ThisLevel)) && Rhythm.HasRoomFor(Unasked.Offer);

    /// <summary>Takes its turn; when this is false, the offer stays away.</summary>
    public static bool Begin(string offer) => MayCome(offer) && Rhythm.Begin(Unasked.Offer);

    /// <summary>It doesn't come again in this level, nor an ad in its place.</summary>
    public static void Decline(string offer)
    {
        declined.Add((offer, ThisLevel));
        Rhythm.Decline();
    }
}
