using System.Globalization;

namespace Engine;

/// <summary>Things that come up without the player asking for them.</summary>
public enum Unasked
{
    Ad,
    Offer,
}

/// <summary>
/// How many ads and offers a player gets. Each number can be changed in the
/// settings file. All times are minutes of play, counted across all modes and sessions.
/// </summary>
public sealed class RhythmSettings
{
    /// <summary>For how long a new player is spared ads and offers.</summary>
    public int QuietStart = 15;

    /// <summary>The shortest time between two ads, and between any two ads or offers.</summary>
    public int AdsApart = 10,
        OffersApart = 5;

    /// <summary>How many ads and offers can come up in an hour, counted together.</summary>
    public int MostInAnHour = 4;

    /// <summary>If false, ads and offers come up whenever their own rules allow it.</summary>
    public bool IsKept = true;
}

/// <summary>
/// Decides whether an ad or offer that the player didn't ask for may come up, in all modes.
/// Only a few come up in an hour, and none while the player is in control.
/// </summary>
public static class Rhythm
{
    public const string PlayedKey = "SecondsPlayed";

    const string AdKey = "LastUnaskedAd",
        TimesKey = "UnaskedInLastHour";

    /// <summary>All preferences that this class saves.</summary>
    public static readonly string[] SavedKeys = [PlayedKey, AdKey, TimesKey];
    const int Hour = 60;

    /// Ads and offers must not interrupt play, so none comes up once the player has been in control for this many seconds.
    /// It isn't 0, because a step or two can pass between the end of a film and the page that follows it.
    const float JustBegun = 0.1f;

    static float playedBefore;
    static List<float> times = [];

    public static RhythmSettings Settings { get; set; } = new();

    /// <summary>How many minutes this player has played.</summary>
    public static float Played => (playedBefore + Time.RealNow) / 60;

    /// <summary>Returns whether an ad or offer may come up now.</summary>
    public static bool HasRoomFor(Unasked what)
    {
        if (!Settings.IsKept)
            return true;
        if (LookPad.SecondsInHand > JustBegun || Played < Settings.QuietStart)
            return false;
        // An offer that was declined shouldn't be followed by an ad, so the gap between offers counts for both.
        if (times.Count > 0 && Played - times[^1] < Settings.OffersApart)
            return false;
        if (what == Unasked.Ad && Preferences.Has(AdKey) && Played - Preferences.GetFloat(AdKey) < Settings.AdsApart)
            return false;
        return times.Count(time => Played - time < Hour) < Settings.MostInAnHour;
    }

    /// <summary>
    /// Call this when an ad or offer is about to come up. If this returns false, don't show it.
    /// </summary>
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

    /// <summary>
    /// Call this when the player has said no to an offer of any kind. The next ad then waits as long as if he had just seen one.
    /// </summary>
    public static void Decline() => Preferences.SetFloat(AdKey, Played);

    /// Saves the time played once a minute. If the program is killed, less than a minute is lost.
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

        // A time that can't be read counts as being long ago.
        static float Number(string text) =>
            float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : -Hour;
    }
}
