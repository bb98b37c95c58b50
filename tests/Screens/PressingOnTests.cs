/*
 * Brings the game to a named situation and checks what stray presses do there. Two dictionaries
 * map a name to a function that starts the game and returns a Pilot on that page; the theories get
 * the names, look up the function and run it. The first theory starts afresh for each way of
 * pressing a button, presses twice without a pause and listens to Button.Clicked for a button that
 * has only just come up. The second goes through the playing keys in one run and watches the scene
 * and the game loop.
 */
namespace Tests;

/// A player who clicks twice, or goes on pressing the keys of the game, hasn't yet seen a page that has just come up or come back.
/// His presses must not reach it.
public class PressingOnTests
{
    /// The keys that some mode is played with. Y and V aren't among them, because Y leaves the game and V starts an ad.
    // csharpier-ignore
    static readonly Key[] playing =
    [
        Key.W, Key.A, Key.S, Key.D, Key.E, Key.Q, Key.F, Key.H, Key.I, Key.B, Key.C, Key.Space, Key.D1, Key.D2, Key.D3, Key.D4, Key.P, Key.K,
    ];

    // csharpier-ignore
    static readonly Dictionary<string, Func<Pilot>> menus = new()
    {
        ["the menu"]               = () => Pilot.InTheMenu(() => PreferenceManager.levelCountForMinigames = 99).WaitsForAnAd(),
        ["settings"]               = () => Pilot.InTheMenu().Presses("Settings"),
        ["the keys in settings"]   = () => Pilot.InTheMenu().Presses("Settings").Presses("Keys"),
        ["the pantry"]             = () => Pilot.InTheMenu().Presses("Pantry"),
        ["too few coins"]          = () => Pilot.InTheMenu().Presses("Pantry").Presses("Buy").Sees("Too few coins"),
        ["the flag hunt"]          = () => FlagHuntTests.AtTheChoice(),
        ["a power-up"]             = () => FlagHuntTests.AtTheChoice().Presses(Key.D1),
        ["the shop"]               = () => Pilot.InTheMenu().WaitsForAnAd().Presses("More Coins").Presses("Energy"),
        ["the chapters"]           = () => Pilot.Starts("Menu").OpensTheCareer(),
        ["the page before a level"] = () => Pilot.Starts("Menu").Picks("Mouse trap").Sees("Sneak in", within: 30),
    };

    // csharpier-ignore
    static readonly Dictionary<string, Func<Pilot>> inPlay = new()
    {
        ["the drive"]              = () => Helps.OnTheDrive(tickets: 0),
        ["the career's pause"]     = () => Helps.OnTheDrive().Presses(Key.Escape),
        ["hints"]                  = () => Helps.OnTheDrive().Presses(Key.H),
        ["the school bag"]         = () => Helps.OnTheDrive(coins: 100).Presses(Key.I),
        ["school"]                 = () => Pupil.Attends(4),
        ["boosters"] = () => BoosterTests.Offered(isFirst: false),
        ["school's detention card"] = IsCaughtAtSchool,
        ["school's pause"]         = () => Pupil.Attends(4).Presses(Key.Escape),
        ["the mini game's pause"]  = () => Pupil.EntersTheMiniGame().Presses(Key.Escape),
        ["the cat's house"]        = () => Kitten.Plays(1),
        ["the cat's pause"]        = () => Kitten.Plays(1).Presses(Key.Escape),
        ["the chair's pause"]      = () => Pilot.Teases().Presses(Key.Escape),
        ["the hammer's pause"]     = () => Pilot.Starts("Bonkfest").Presses("Play").Waits(1).Presses(Key.Escape),
        ["the pins' pause"]        = () => Pilot.Puzzles(3).Presses(Key.Escape),
        ["a duel's pause"]         = () => Pilot.Starts("Menu").Searches().WaitsForTheLaunch().Presses(Key.Escape),
    };

    /// <summary>
    /// Puts the teacher one unit from the player before she is told to notice, then waits up to 25
    /// seconds for the revive screen, so the page under test is really up when the Pilot is
    /// returned.
    /// </summary>
    static Pilot IsCaughtAtSchool()
    {
        var pilot = Pupil.Attends(4);
        badStundent.InSchool.Hub.teacher.Position = badStundent.InSchool.Hub.player.Position + Vector3.UnitX;
        badStundent.InSchool.Teacher.Notice();
        return pilot.WaitsUntil(() => badStundent.InSchool.Ui.reviveScreen!.Active, within: 25);
    }

    /// <summary>
    /// The names in the two dictionaries must differ: the lookup tries menus first, so a name in
    /// both would run the menu twice and the other page not at all.
    /// </summary>
    public static TheoryData<string> Pages => [.. menus.Keys, .. inPlay.Keys];
    public static TheoryData<string> InPlay => [.. inPlay.Keys];

    [Theory]
    [MemberData(nameof(Pages))]
    public void A_page_that_a_press_opens_or_uncovers_ignores_the_next_press(string page)
    {
        var begins = menus.GetValueOrDefault(page) ?? inPlay[page];
        // How many ways there are is known once the page is up, so count begins at 1 to let the
        // first round run. A page without any button fails at ways[0].
        for (var (number, count) = (0, 1); number < count; number++)
        {
            var pilot = begins().WaitsUntil(() => !Hand.IsTooEarly);
            Ads.Settings.Instant = false;
            var known = Hand.InReach();
            // A captured pointer can't click a button.
            (Button Button, bool ByKey)[] ways =
            [
                .. known.Where(_ => !Input.IsCaptured).Select(button => (button, false)),
                .. known.Where(button => button.Key != Key.None).Select(button => (button, true)),
            ];
            // With three buttons, two of them with keys, and a free pointer, there are 3 + 2 = 5
            // rounds; with a captured pointer, 2. The page must list its buttons in the same order
            // at every start.
            count = ways.Length;
            var (pressed, byKey) = ways[number];
            var scene = Scenes.Active;
            var hadPage = WidgetLayer.HasModal;
            // Measured before the first press, so the second click lands on the same spot whatever
            // lies there by then.
            var at = WidgetLayer.MiddleOf(pressed.Object)!.Value;
            List<Button> heard = [];
            // The event is static, so the finally block must take the listener off again even when
            // a press throws.
            Button.Clicked += heard.Add;
            try
            {
                for (var press = 0; press < 2; press++)
                    if (byKey)
                        Hand.Press(pressed.Key);
                    else
                        Hand.Drag(at, at, steps: 0);
                pilot.Waits(0.4f);
            }
            finally
            {
                Button.Clicked -= heard.Add;
            }
            // If no page was open or has opened, he is simply playing on, and may press the game's own buttons.
            heard.RemoveAll(button => known.Contains(button) || !hadPage && Scenes.Active == scene && button.InParents<Modal>() == null);
            // A button that was there from the start is excused. A new one is excused if there was
            // no page before, the scene is the same and it isn't on a page now.
            Assert.True(heard.Count == 0, $"The second press of {pressed.Name} also pressed {heard.FirstOrDefault()?.Object.Path}");
        }
    }

    /// <summary>
    /// The keys share one run, so a page that one key opens is still there for the next, and their
    /// order matters.
    /// </summary>
    [Theory]
    [MemberData(nameof(InPlay))]
    public void No_key_of_the_game_leaves_it_or_starts_an_ad(string page)
    {
        var pilot = inPlay[page]();
        pilot.Waits(3);
        Ads.Settings.Instant = false;
        var scene = Scenes.Active;
        foreach (var key in playing)
        {
            pilot.Presses(key).Waits(0.7f);
            Assert.True(!GameLoop.Halted && Scenes.Active == scene, $"{key} led to {Scenes.Active}: {string.Join(" | ", pilot.Reads)}");
        }
    }
}
