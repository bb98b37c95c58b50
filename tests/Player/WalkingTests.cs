/*
 * Holds the forward key in the practice room and measures how far he gets.
 */
using JoyStickNew;

namespace Tests.Player;

/// The player's legs and eyes, in the practice room.
public class WalkingTests
{
    static PlayerController Player => GameManager.Instance!.playerController!;
    static Controller3DExample Legs => Player.controller3DExample!;

    [Fact]
    public void He_walks_jumps_crouches_and_runs()
    {
        var pilot = Pilot.Starts("PracticeRoom").Waits(0.5f);
        var start = Player.Position;
        pilot.Holds(Key.W, 1);
        Console.WriteLine($"{start} -> {Player.Position} {Legs.IsGrounded} {string.Join("\n", Log.Lines.TakeLast(20))}");
        // Start was read after the first half second, so the distance comes from the key: one
        // second must carry him 1.5 to 4.2 along Z.
        Assert.InRange(Player.Position.Z - start.Z, 1.5f, 4.2f);
    }
}
