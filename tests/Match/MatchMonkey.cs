/*
 * Lets a monkey play matches against the bot and watches for signs that one has got stuck. Begin
 * leads from the menu through the search, Plays gives the monkey things to walk to, and Watches
 * reports conditions that last too long. State describes the bot's route, to help explain such a
 * report.
 */
namespace Tests;

/// <summary>Matches against the bot.</summary>
public sealed class MatchMonkey : MonkeyMode
{
    static GameManagerMultiplayer Match => GameManagerMultiplayer.Instance!;

    public override string Name => "match";
    public override bool IsOn => GameManagerMultiplayer.Instance != null;
    /// <summary>
    /// He needs a body and a captured pointer, so a menu on the screen doesn't count as play.
    /// </summary>
    public override bool IsPlayed => Match.mControlsAdapter != null && Input.IsCaptured;

    public override void Begin(string start)
    {
        SceneNames.Menu.Load();
        GameLoop.Step();
        GameLoop.Step();
        // Set before the entry fee is taken, so that the monkey can afford the match.
        Economy.Wallet.currentCoins = 1000;
        EntryFee.Enter();
        // Left to itself, the monkey would cancel the search for an opponent.
        for (var i = 0; i < 33 * Time.StepsPerSecond; i++)
            GameLoop.Step();
    }

    /// <summary>
    /// Interactables of the match and exits are on offer whenever they exist. The &amp;&amp; binds
    /// more tightly than the ||, so the roll of 0.1 applies just to the other two kinds, and is
    /// made anew for each component.
    /// </summary>
    public override void Plays(Monkey monkey) =>
        monkey.Walks(
            Match.mControlsAdapter!.Object,
            () =>
                World
                    .FindAll<Component>()
                    .Where(c =>
                        c is InteractableMultiplayer or ExitColliders || monkey.Is(0.1) && c is Gloomhall_5.InteractableItem or Interactable
                    )
                    .Select(c => c.Object)
        );

    public override string State =>
        Match.BotClone?.Get<WayPointMovement>() is { navAgent: { } agent } route
            ? $"the bot at {route.Position:0.0} goes to {agent.Destination:0.0} at {agent.Speed}, {agent.Remaining:0.0} m left; its point is at {route.wayPointsData[0]?.Position:0.0}"
            : "no bot";

    public override void Watches(Monkey monkey)
    {
        var isRunning = Match.Now == GameManagerMultiplayer.Stage.Running;
        // Standing still counts only while the match is running, as the bot has no reason to walk
        // before.
        monkey.Lasts("the bot stands still", isRunning && Match.BotClone is { } bot && !monkey.HasMoved(bot), seconds: 45);
        monkey.Lasts("the match doesn't begin", Match.Now == GameManagerMultiplayer.Stage.Preparing, seconds: 30);
        if (isRunning)
            monkey.Moves(Match.mControlsAdapter!.Object);
    }
}
