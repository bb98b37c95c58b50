/*
 * Plays one script in two processes at once, with a real room server between them. Play starts the
 * server and a second copy of the test assembly, whose PlaySecond ends up in the same Run as the
 * thief's side. The game's own packets go through the server, but the two scripts keep in step
 * over the child's standard input and output: after a step, KeepPace swaps one byte, the number of
 * meetings reached. Meets raises that number and waits until the other side has caught up.
 */
using System.Diagnostics;
using System.Net;
using System.Reflection;

namespace Tests;

/// <summary>Two processes, each with a pilot, play one script through a real server:
/// this one is the thief, the other the neighbour.</summary>
public sealed class Duel
{
    public const int Jory = 0,
        Welna = 1;

    /// <summary>
    /// The thief's ends are the child's redirected input and output; the neighbour's are its own
    /// output and input.
    /// </summary>
    readonly Stream toOther,
        fromOther;
    readonly Stopwatch sinceStep = Stopwatch.StartNew();
    /// <summary>
    /// The count travels as a single byte, so a script may reach at most 255 meetings, including
    /// the one in Run.
    /// </summary>
    int meetings,
        othersMeetings;
    bool isAlone;

    public Pilot Pilot { get; }
    public bool IsThief { get; }

    /// <summary>How many times faster than real time the game runs.</summary>
    public float Pace { get; set; } = 8;

    /// <summary>The connection to the server, which a script can make worse.</summary>
    public BadLine Line { get; }

    Duel(bool isThief, int port, Stream toOther, Stream fromOther)
    {
        IsThief = isThief;
        this.toOther = toOther;
        this.fromOther = fromOther;
        Line = new(port);
        Pilot = Pilot.Starts("Menu", seed: isThief ? 1 : 2);
        PreferenceManager.CurrentCharacterIndex = isThief ? Welna : Jory;
        // Set last, so the steps that bring up the menu are neither slowed down nor answered by
        // the other side.
        Pilot.AfterStep = KeepPace;
    }

    /// <param name="script">A static method of <see cref="DuelTests"/>.</param>
    public static void Play(Action<Duel> script)
    {
        // Port 0 lets the system pick a free port; the child is told the real one.
        using var server = RoomServer.Start(IPAddress.Loopback, 0)!;
        string[] words = [typeof(Duel).Assembly.Location, "rival", script.Method.Name, $"{server.Port}"];
        using var other = Process.Start(
            new ProcessStartInfo("dotnet", words)
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            }
        )!;
        // Reading begins at once, because a child that fills the error pipe would otherwise stop
        // and wait.
        var complaint = other.StandardError.ReadToEndAsync();
        try
        {
            new Duel(true, server.Port, other.StandardInput.BaseStream, other.StandardOutput.BaseStream).Run(script);
        }
        catch (Exception e) when (other.WaitForExit(TimeSpan.FromSeconds(1)) && other.ExitCode != 0)
        {
            // When the child breaks down, the script here usually fails too, at its next meeting.
            // The filter gives the child a second to end, and if its exit code isn't 0, its own
            // complaint goes on top.
            throw new AggregateException($"The neighbour failed first: {complaint.Result}", e);
        }
        finally
        {
            if (!other.WaitForExit(TimeSpan.FromSeconds(60)))
                other.Kill();
        }
        Assert.True(other.ExitCode == 0, $"The neighbour failed: {complaint.Result}");
    }

    internal static int PlaySecond(string script, int port)
    {
        var duel = new Duel(false, port, Console.OpenStandardOutput(), Console.OpenStandardInput());
        // The raw output stream carries the meeting bytes, so whatever the game prints must go to
        // the error stream instead.
        Console.SetOut(Console.Error);
        // Finds the script by name, which works for non-public static methods.
        duel.Run(typeof(DuelTests).GetMethod(script, BindingFlags.Static | BindingFlags.NonPublic)!.CreateDelegate<Action<Duel>>());
        return 0;
    }

    void Run(Action<Duel> script)
    {
        try
        {
            // The neighbour waits here until the thief is in a room, so the thief's search comes
            // first and hers finds his room. Both have met once when the script begins.
            if (!IsThief)
                Meets();
            Pilot.Searches(coins: 400, Line.Port);
            if (IsThief)
                Pilot.WaitsUntil(() => Network.IsInRoom, within: 30);
            if (IsThief)
                Meets();
            script(this);
        }
        finally
        {
            Session.End();
            // Ends the other side's stream, so its ReadByte returns -1 and it doesn't wait for a
            // meeting that can't come.
            toOther.Dispose();
            Line.Dispose();
        }
    }

    /// <summary>Waits until the other player has reached the same point in the script.</summary>
    public void Meets()
    {
        meetings++;
        // The short wait makes sure that the new count is sent even if the other is already here
        // or the script ends next. Being alone ends the waiting, but passes only if the other got
        // this far first.
        Pilot.Waits(0.1f).WaitsUntil(() => othersMeetings >= meetings || isAlone, within: 200);
        Assert.True(othersMeetings >= meetings, "The other player has ended");
    }

    void KeepPace()
    {
        while (sinceStep.Elapsed.TotalSeconds < Time.RealDelta / Pace)
            Thread.Sleep(1);
        sinceStep.Restart();
        if (isAlone)
            return;
        // Both write before they read, so neither blocks the other, and reading holds the faster
        // game back. At the end of the stream told is -1, and Max keeps the last real count.
        try
        {
            toOther.WriteByte((byte)meetings);
            toOther.Flush();
            var told = fromOther.ReadByte();
            isAlone = told < 0;
            othersMeetings = Math.Max(told, othersMeetings);
        }
        catch (IOException)
        {
            isAlone = true;
        }
    }
}
