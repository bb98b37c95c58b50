/*
 * Plays the level with the blanket up to the open window and checks what can be done there. One
 * test moves the player through a grid of places and directions and looks for the button at each;
 * the other throws a tomato out and then tries to jump after it. Both first need the crowbar, the
 * board prised off and the window pushed open, in that order.
 */
namespace Tests;

/// The buttons to open a window and to throw something out of it are offered anywhere in front of it.
public class AtTheWindowTests
{
    static readonly (float X, float Z)[] stands =
    [
        (4.2f, 24.8f),
        (3.65f, 24.85f),
        (4.75f, 24.85f),
        (3.4f, 24.1f),
        (5, 24.1f),
        (4.2f, 23.5f),
    ];

    /// <summary>
    /// Offsets from the point (4.2, 4.1) in X and Y. With the six stands they make 30 cases.
    /// </summary>
    static readonly (float Aside, float Up)[] looks = [(0, 0.2f), (0, 0.45f), (-0.6f, 0.45f), (0.6f, 0.45f), (0.5f, 0.2f)];

    [Fact]
    public void The_blanket_can_be_thrown_from_wherever_he_looks_out_of_the_open_window()
    {
        var pilot = Pilot.Plays("Ep1Lvl3Blanket").Taps("Take the crowbar").WalksTo(8, 0, 7);
        pilot.Taps("Prise off the board").Taps("Push the window open").Taps("Take the blanket").Sees("Throw it out", within: 40);
        var seen = new SceneObject("A point of the window");
        List<string> missed = [];
        foreach (var (x, z) in stands)
        foreach (var (aside, up) in looks)
        {
            GameManager.Instance!.player!.Position = new(x, 3.2f, z);
            seen.Position = new(4.2f + aside, 4.1f + up, 25.3f);
            // The waits give the game time to notice the new place and then the new direction
            // before the button is looked for.
            pilot.Waits(0.1f).LooksAt(seen).Waits(0.3f);
            if (Hand.Find("Let the blanket fly") == null)
                missed.Add($"from {x} {z} to {seen.Position}");
        }
        // Misses are collected first, so that a failure names all the bad places at once.
        Assert.Empty(missed);
    }

    [Fact, Film("out-of-the-jammed-window")]
    public void His_things_fly_out_of_the_open_window_and_he_does_not()
    {
        const float Wall = 25.4f;
        var pilot = Pilot.Plays("Ep1Lvl3Blanket").IsOverlooked().Taps("Take the crowbar").WalksTo(8, 0, 7);
        pilot.Taps("Prise off the board").Taps("Push the window open").Waits(1).BeginsFilm();
        var pockets = GameManager.Instance!.inventoryManager;
        pockets.GetItemFromStock(ItemName.TOMATO);
        pilot.Stands(new(4.2f, 3.2f, 24.2f)).LooksAt(World.Place(new SceneObject("The sky"), new(4.2f, 4.8f, 27))).Waits(0.5f).Shows();
        // Kept before the throw, so that the tomato can still be found once it has left his hand.
        var tomato = pockets.currentItem!;
        pilot.Presses(Key.Q).Waits(0.5f).Shows().Waits(2);
        Assert.True(tomato.Position.Z > Wall, $"The tomato is at {tomato.Position}");

        Hand.Hold(Key.W);
        pilot.Presses(Key.Space).Waits(1).Presses(Key.Space).Waits(1);
        Hand.LetGo(Key.W);
        // He began at 24.2, so the lower bound proves that he did move towards the window, and the
        // upper one that the wall held him.
        Assert.InRange(GameManager.Instance.player!.Position.Z, 24.3f, Wall);
    }
}
