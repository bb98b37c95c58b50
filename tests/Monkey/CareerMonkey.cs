/*
 * Plays levels of the main game at random and watches for states that should not last. Begin
 * prepares wallet and lessons and opens a level or the flag hunt, Plays presses keys and picks
 * goals to walk to, and Watches hands each suspicious condition to the monkey with the seconds it
 * may last. Watches compares the present with what it saw the last time, so it relies on being
 * called once a second, and on the fields that keep energy, booster and bargains between calls.
 */
using Gloomhall_5;

namespace Tests;

/// <summary>The levels of the main game.</summary>
public sealed class CareerMonkey : MonkeyMode
{
    // Seconds after which a state counts as a fault.
    const int NoHud = 90,
        TeacherStands = 60;

    const string FlagHunt = "flag-hunt";

    /// The keys for a booster, footprints, hints, the bag and whatever flutters in.
    static readonly Key[] costly = [Key.B, Key.F, Key.H, Key.I, Key.G, Key.R];

    /// <summary>
    /// Use this only where IsOn holds, since it takes for granted that there is a GameManager.
    /// </summary>
    static GameManager Hub => GameManager.Instance!;

    public override string Name => "career";
    public override int Weight => 6;
    /// <summary>
    /// The names of the level templates without their folder, in order, so "Levels/Ep1Lvl4Cat"
    /// would become "Ep1Lvl4Cat". The flag hunt has no template here and is added at the end.
    /// </summary>
    public override IEnumerable<string> Starts =>
        Resources.Templates.Where(p => p.StartsWith("Levels/")).Select(p => p["Levels/".Length..]).Order().Append(FlagHunt);
    public override bool IsOn =>
        GameManager.Instance is { player: not null, neighbor: not null } && CentralVariables.GAME_TYPE != CentralVariables.gType.multi;
    public override bool IsPlayed => Time.Scale > 0 && Input.IsCaptured;

    public override void Begin(string start)
    {
        SceneNames.Menu.Load();
        GameLoop.Step();
        GameLoop.Step();
        (Economy.Wallet.currentCoins, Economy.Wallet.currentStars, Economy.Wallet.currentTickets) = (500, 10, 10);
        // In the real game, the splash screen sets this from the remote configuration.
        Constant.FootStepRadNew = false;
        // The first episode keeps its lessons. The flag hunt doesn't start with "Ep1" either, so
        // it's treated like a later level.
        if (!start.StartsWith("Ep1"))
        {
            // The first footprints and the first hint are free.
            PreferenceManager.FootstepsTutotialShown = true;
            PreferenceManager.SetGivenTutorialPerformed(TutorialType.REVEAL_HINT_TUTORIAL);
        }
        // Set for each start, also to false, because it's static and would otherwise carry over
        // from a flag hunt into the next level.
        Constant.isEventsBasedGame = start == FlagHunt;
        if (Constant.isEventsBasedGame)
            SceneNames.IntermediateToMenu.Load();
        else
            Pilot.Choose(start);
    }

    public override void Plays(Monkey monkey)
    {
        // In about one call of a hundred he spends something, and he goes on walking in the same
        // call.
        if (monkey.Is(0.01))
            monkey.Presses(monkey.Of(costly));
        monkey.Walks(
            Hub.player!,
            () =>
            {
                if (monkey.Is(0.1))
                    return [Hub.neighbor];
                // One goal in ten is the teacher. The others come half from the active parts of
                // the current level and half from the whole world, which also serves when there is
                // no level object.
                var things =
                    monkey.Is(0.5) && Hub.levelSpawner.currentLevelObject is { } level
                        ? level.Object.AllInChildren<Component>(activeOnly: true)
                        : World.FindAll<Component>();
                return things.Where(c => c is InteractableItem or Interactable).Select(c => c.Object);
            }
        );
    }

    RedirectToMe? heldHer;

    /// <summary>
    /// The texts are only compared with their last state, so any change in them counts as something
    /// received. These functions stand in a field initializer and can use only static members,
    /// which is why Trail, Belongings and drinks are static.
    /// </summary>
    readonly Bargain[] bargains =
    [
        new("a ticket", () => Economy.Wallet.currentTickets, () => $"{Till.Owes(FootstepsGuideManager.Debt)} {Trail}"),
        new(
            "a star",
            () => Economy.Wallet.currentStars,
            () => $"{Saved.RevealedHints(Constant.currentEpisode, Constant.CurrLevel).Value} {Economy.Wallet.currentCoins} {Belongings}"
        ),
        new("some coins", () => Economy.Wallet.currentCoins, () => $"{Economy.Wallet.currentStars} {Belongings}"),
    ];

    float energy;
    static int drinks;

    static bool Trail => FootstepsGuideManager.instance is { activePath: true };

    /// <summary>
    /// The spaces keep counts apart: without them, 1 and 12 would read the same as 11 and 2. Drinks
    /// are counted here because they are used up at once and leave no trace in the wallet.
    /// </summary>
    static string Belongings =>
        string.Join(
            ' ',
            InventoryList
                .instance!.inventoryItems.Select(good => Economy.Wallet.GetItemCount(good.itemName))
                .Append(Hub.inventoryManager.Borrowed.Count())
                .Append(Economy.Wallet.currentTickets)
                .Append(drinks)
        );

    /// A drink restores more than this at once; rest restores less.
    const float OneDrink = 15;

    public override void Watches(Monkey monkey)
    {
        // Nothing is timed or remembered while the game is slowed or paused, or while the clock of
        // a flag hunt stands.
        if (Time.Scale < 1 || Hub.levelTimer is { isRunning: false } && Constant.isEventsBasedGame)
            return;
        var (player, teacher) = (Hub.player!, Hub.neighbor);
        // A task of more than 30 seconds whose collider is switched off excuses her from moving.
        var isAtLongTask =
            Hub.wayPointMovement.nextTask is { timeForDoingTask: > TeacherStands / 2 } task && task.Get<Collider>() is { Enabled: false };
        var hadEnergy = energy;
        // Has to come before the bargains, which look at the number of drinks. A rise from 40 to
        // 56 counts as a drink, one from 40 to 55 doesn't.
        energy = EnergyManager.Instance?.currentEnergy ?? 0;
        if (energy > hadEnergy + OneDrink)
            drinks++;
        // Each bargain is asked in each pass, because it compares with the pass before. A new Hub
        // makes it start afresh.
        foreach (var bargain in bargains)
            monkey.Lasts($"{bargain.Price} bought him nothing", bargain.IsWaiting(Hub), seconds: 60);
        monkey.Lasts("two offers to wriggle free are open", World.FindAll<ReviveScreen>().Count > 1, seconds: 1);
        monkey.Lasts("the HUD is hidden", !Hub.mhud.HUDITems.ActiveInScene, NoHud);
        monkey.Lasts("the player left the world", !IsInWorld(player), seconds: 1);
        // While she is filmed, she may stand outside the bounds.
        monkey.Lasts("the teacher left the world", !IsInWorld(teacher) && Hub.wayPointMovement is { IsFilmed: false }, seconds: 1);
        monkey.Lasts("a thing left the world", Lost.Any(), seconds: 10);
        var isSpellbound = Hub.wayPointMovement.distractPoint is { myRedirectType: RedirectType.BoosterRedirect };
        // One booster can follow another, so each is timed separately.
        monkey.Lasts("a booster doesn't wear off", isSpellbound && Hub.wayPointMovement.distractPoint == heldHer, TeacherStands);
        // Must stay below the comparison. When one booster follows another, the two differ for one
        // pass, and the time starts anew.
        heldHer = Hub.wayPointMovement.distractPoint;
        monkey.Lasts("the teacher stands still", !monkey.HasMoved(teacher) && !isAtLongTask && !isSpellbound, TeacherStands);
        if (!IsHeldByTheFirstLesson)
            monkey.Moves(player);
    }

    /// In the very first level, a lesson stops the player until he has taken a pin out of a coat,
    /// and then until he has turned to an arrow behind him.
    static bool IsHeldByTheFirstLesson =>
        World.Find<ToolCollectionTutorial>() != null
        || World.Find<ActionAfterRotateTutorial>() is { logSent: false } turns && turns.Get<Model>()!.Enabled;

    public override string State =>
        $"{Hub.levelSpawner.currentLevelObject?.Name}: player at {Hub.player?.Position:0.0}, teacher at {Hub.neighbor.Position:0.0}, "
        + $"task {Hub.wayPointMovement.nextTask?.Name}, speed {Hub.wayPointMovement.navAgent.Speed}, route {Hub.wayPointMovement.Enabled}, "
        + $"{Hub.neighbourController.Doing}, called by {Hub.wayPointMovement.distractPoint?.Object.Path}, "
        + $"lost [{string.Join(", ", Lost.Select(i => $"{i.Name} {i.Position:0.0}"))}]";

    static IEnumerable<ItemCollection> Lost => World.FindAll<ItemCollection>().Where(i => !IsInWorld(i.Object));

    /// <summary>
    /// The bounds themselves are already outside. Whoever falls through the floor fails as soon as
    /// Y reaches -4, and a position that is not a number fails too.
    /// </summary>
    static bool IsInWorld(SceneObject who) => who.Position is { X: > -10.3f and < 24.3f, Y: > -4 and < 12, Z: > -12.3f and < 46.3f };
}
