/*
 * Checks on each page that offers an ad that Enter doesn't start it. A table maps the name of a
 * page to the steps that lead there; xUnit runs the test once per name, which looks up the steps,
 * waits for an ad and presses Enter.
 */
namespace Tests;

/// Players press Enter for everything, so on a page that offers an ad, that key does something harmless and never starts the ad.
public class EnterTests
{
    /// <summary>
    /// Holds functions, so a game starts only when its case runs. A new entry becomes a new case by
    /// itself.
    /// </summary>
    static readonly Dictionary<string, Func<Pilot>> pages = new()
    {
        ["the shop"] = () => Pilot.InTheMenu().Presses("More Coins"),
        ["its energy"] = () => Pilot.InTheMenu().Presses("More Coins").Presses("Energy"),
        ["too few coins"] = () => Pilot.InTheMenu().Presses("More Coins").Presses("Energy").Presses("1 for coins").Sees("Too few coins"),
        ["a chapter on offer"] = () => Pilot.InTheMenu().Waits(3).Presses("Offers").Presses("Show me").Sees("Open it"),
        ["the wheel"] = () => Pilot.InTheMenu(() => Preferences.SetInt("SpinCount", 4)).WaitsForAnAd().Presses("Wheel").Sees("Spin again"),
        ["the gifts"] = () => Pilot.InTheMenu().Presses("Daily gift").Presses("Claim").Sees("Tomorrow's gift now"),
        ["a match for a poor player"] = () => Pilot.InTheMenu().Presses("Duel").Sees("A match for free"),
        ["hints"] = () => Helps.OnTheDrive().Presses(Key.H).Sees("Free star"),
        ["hints without a star"] = () => Helps.OnTheDrive().Presses(Key.H).Presses("Reveal"),
        ["pocket money"] = () => Helps.OnTheDrive().Presses(Key.I).Presses("More coins").Sees("Pocket money"),
        ["the question whether he means it"] = () =>
            Helps.OnTheDrive().WaitsForAnAd().Presses(Key.I).Presses("More coins").Presses("Watch").Sees("Watch an ad?"),
    };

    public static TheoryData<string> Pages => [.. pages.Keys];

    [Theory]
    [MemberData(nameof(Pages))]
    public void Enter_never_starts_an_ad(string page)
    {
        // An ad has to be ready, or Enter would seem harmless only because there was nothing to
        // start.
        var pilot = pages[page]().WaitsForAnAd();
        // Makes an ad stay long enough for its text to be read.
        Ads.Settings.Instant = false;
        // A press may lead to another page, so the next ones test that too.
        for (var press = 0; press < 3; press++)
        {
            pilot.Presses(Key.Enter).Waits(1);
            Assert.DoesNotContain("SAMPLE AD", pilot.Reads);
        }
    }
}
