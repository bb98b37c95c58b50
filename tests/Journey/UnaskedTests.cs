namespace Tests;

/// What interrupts a player who goes through the career and all other modes.
public class UnaskedTests
{
    /// Pages that don't count as interruptions, because they follow from what he does.
    static readonly string[] belongs =
    [
        "Player selection",
        "Waiting",
        "Caught",
        // the pages that lead into the other modes, and their results
        "Welcome",
        "Chapter",
        "Start",
        "Overlay",
        "Power-up choice",
        "Search",
        "Role",
        "Popup",
        "You lose",
        "You win",
        "A draw",
        "Task done",
        "Much later",
        "Level complete",
    ];

    readonly List<string> came = [];
    readonly HashSet<object> shown = [];
    HashSet<Modal> open = [];
    string rhythm = "";
    int clickedInStep;
    float inHand;
    bool movesMeanwhile;

    [Fact]
    public void An_hour_brings_at_most_four_things_that_nobody_asked_for_and_none_while_he_can_move()
    {
        var he = new Traveller();
        he.AgreesAndReadsTheStory();
        Rhythm.Settings.IsKept = true;
        Ads.Settings.Instant = false;
        Ads.Settings.ShowSeconds = 1;
        he.Pilot.AfterStep += Looks;
        Button.Clicked += NoteClick;
        he.WinsChapter(1);
        // The puzzles are visited only in the first round.
        for (var modes = SideMode.All; Rhythm.Played < 60; modes = [.. modes.Where(mode => mode.Name != "Pins")])
            foreach (var mode in modes)
            {
                mode.Visit(he.Pilot);
                he.ComesToTheMenu();
            }

        Button.Clicked -= NoteClick;
        Assert.True(came.Count <= Rhythm.Settings.MostInAnHour && !movesMeanwhile, string.Join("\n", came));
    }

    void Looks()
    {
        // A page that comes up as he presses something was asked for, unless the game counted it as unasked.
        var pages = World.FindAll<Modal>();
        var isUnasked = !IsPressing || rhythm != Preferences.GetText("UnaskedInLastHour");
        List<object> now =
        [
            .. pages
                .Where(page => isUnasked && !open.Contains(page) || shown.Contains(page))
                .Where(page => !belongs.Contains(page.Object.Name)),
            .. Flying().Where(thing => thing is { ActiveInScene: true }).Select(thing => (object)thing!),
        ];
        foreach (var thing in now.Where(thing => !shown.Contains(thing)))
        {
            var name = thing is Modal page ? page.Object.Path : ((SceneObject)thing).Path;
            came.Add($"{Rhythm.Played:0.0} min, {Scenes.Active}: {name}, in hand for {inHand:0.0} s");
            movesMeanwhile |= inHand > 0.2f;
        }
        open = [.. pages];
        rhythm = Preferences.GetText("UnaskedInLastHour");
        shown.Clear();
        shown.UnionWith(now);
        inHand = LookPad.SecondsInHand;
        if (GameLoop.Halted && (Hand.Find("Take reward") ?? Hand.Find("Close ad")) is { } closes && !Hand.IsBusy)
            Hand.Press(closes.Object);
    }

    void NoteClick(Button _) => clickedInStep = Time.Step;

    bool IsPressing =>
        clickedInStep == Time.Step
        || Input.PointerPressed
        || Input.PointerReleased
        || Enum.GetValues<Key>().Any(key => Input.WasPressed(key) || Input.WasReleased(key));

    static IEnumerable<SceneObject?> Flying() =>
        [
            MediationHandler.Instance?.smallCP,
            HUD.Instance?.flyingInventory,
            HUD.Instance?.flyingInventoryTutorial,
            HUD.Instance?.EnergyCanFlyAnimation,
        ];
}
