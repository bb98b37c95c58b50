using System.Net;

namespace Tests;

/// How the pilot plays a match.
public sealed partial class Pilot
{
    static GameManagerMultiplayer Match => GameManagerMultiplayer.Instance!;

    /// <summary>Starts looking for an opponent from the menu. Without the port of a server, only the bot will come.</summary>
    public Pilot Searches(int coins = 200, int? port = null)
    {
        Economy.Wallet.currentCoins = coins;
        Network.Server = port == null ? null : new DnsEndPoint(IPAddress.Loopback.ToString(), port.Value);
        EntryFee.Enter();
        return Sees("Looking for somebody");
    }

    /// <summary>Slows the game down to real time, because its countdowns must not run out while packets are on their way.</summary>
    public Pilot WaitsUnhurried(Func<bool> until)
    {
        AfterStep = () => Thread.Sleep(30);
        Shoot.Current?.IsWaiting = true;
        WaitsUntil(until, within: 20).AfterStep = null;
        Shoot.Current?.IsWaiting = false;
        return this;
    }

    public Pilot WaitsForTheLaunch() => WaitsUntil(() => Match.IsInPlay, within: 60).Steers(Match.mControlsAdapter!.Object);

    public Pilot Steals(int box) => Takes($"Gift box {box}").Sees("Now escape from the house.");

    /// <summary>Runs to the target until the match is over, or until the given condition is true.</summary>
    public Pilot RunsInto(SceneObject target, Func<bool>? until = null)
    {
        until ??= () => Match.isLevelComplete;
        var before = AfterStep;
        AfterStep += () =>
        {
            if (until())
                throw new OperationCanceledException();
        };
        try
        {
            WalksTo(target.Position).Waits(2);
            throw Fails($"Nothing happened at {target.Path}");
        }
        catch (OperationCanceledException)
        {
            Halts();
        }
        finally
        {
            AfterStep = before;
        }
        return this;
    }
}
