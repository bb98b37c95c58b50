using System.Globalization;

namespace Engine;

/// <summary>What comes up although nobody asked for it.</summary>
public enum Unasked
{
    Ad,
    Offer,
}

/// <summary>How much of it a player gets; the settings file may change each number. All are minutes of play, counted over all modes and starts.</summary>
public sealed class RhythmSettings
{
    /// <summary>Nothing comes to a new player before this.</summary>
    public int QuietStart = 15;

    /// <summary>From one to the next.</summary>
    public int AdsApart = 10,
        OffersApart = 5;

    /// <summary>Ads and offers together.</summary>
    public int MostInAnHour = 4;

    /// <summary>Switched off, everything comes whenever its own rules let it.</summary>
    public bool IsKept = true;
}

/// <summary>Every ad and offer that comes by itself passes here, whatever mode it belongs to. So an hour holds only a few of them, and none comes while the player has the game in hand.</summary>
public static class Rhythm
{
    public const string PlayedKey = "SecondsPlayed";

    const string AdKey = "LastUnaskedAd",
        TimesKey = "UnaskedInLastHour";

    /// <summary>What it remembers from one start to the next.</summary>
    public static readonly string[] SavedKeys = [PlayedKey, AdKey, TimesKey];
    const int Hour = 60;

    /// A page that follows a film by a step or two takes nothing out of his hand.
    const float JustBegun = 0.1f;

    static float playedBefore;
    static List<float> times = [];

    public static RhythmSettings Settings { get; set; } = new();

    /// <summary>How long this player has played, in minutes.</summary>
    public static float Played => (playedBefore + Time.RealNow) / 60;

    /// <summary>Whether it could come now.</summary>
    public static bool HasRoomFor(Unasked what)
    {
        if (!Settings.IsKept)
            return true;
        if (LookPad.SecondsInHand > JustBegun || Played < Settings.QuietStart)
            return false;
        // An offer that was declined shall not be followed by an ad, so the gap between offers holds for both.
        if (times.Count > 0 && Played - times[^1] < Settings.OffersApart)
            return false;
        if (what == Unasked.Ad && Preferences.Has(AdKey) && Played - Preferences.GetFloat(AdKey) < Settings.AdsApart)
            return false;
        return times.Count(time => Played - time < Hour) < Settings.MostInAnHour;
    }

    /// <summary>Takes the turn of one that comes now. False when there is no room for it, and then it stays away.</summary>
    public static bool Begin(Unasked what)
    {
        if (!HasRoomFor(what))
            return false;
        if (what == Unasked.Ad)
            Preferences.SetFloat(AdKey, Played);
        times.RemoveAll(time => Played - time >= Hour);
        times.Add(Played);
        Preferences.SetText(TimesKey, string.Join(' ', times.Select(time => time.ToString(CultureInfo.InvariantCulture))));
        SavePlayed();
        return true;
    }

    /// <summary>He said no to an offer, whoever made it. For the next ad that counts like one that he has just seen.</summary>
    public static void Decline() => Preferences.SetFloat(AdKey, Played);

    /// Once a minute is enough: whoever is killed has played a little less.
    internal static void Step()
    {
        if (playedBefore + Time.RealNow - Preferences.GetFloat(PlayedKey) >= 60)
            SavePlayed();
    }

    static void SavePlayed() => Preferences.SetFloat(PlayedKey, playedBefore + Time.RealNow);

    internal static void Open()
    {
        Settings = new();
        playedBefore = Preferences.GetFloat(PlayedKey);
        times = [.. Preferences.GetText(TimesKey).Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Number)];

        // What can't be read counts as long ago.
        static float Number(string text) =>
            float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : -Hour;
    }
}
