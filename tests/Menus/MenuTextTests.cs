/*
 * Loads four scenes in windows of three shapes and looks at the labels in each. The faults are
 * gathered as lines of text and the test fails once at the end, so one run names them all.
 */
namespace Tests;

/// No text in any menu is cut off or spills over, whatever the shape of the window and however rich the player.
public class MenuTextTests
{
    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1280, 720)]
    [InlineData(2520, 1080)]
    public void All_texts_fit_their_place_and_the_window(int width, int height)
    {
        var pilot = Pilot.InTheMenu();
        Assert.Null(Settings.Take("window", $"{width}x{height}"));
        var slips = new List<string>();
        foreach (var scene in new[] { SceneNames.Menu, SceneNames.MenuStore, SceneNames.FortuneWheel, SceneNames.LevelSelectionScreen })
        {
            // Set before the scene loads, so that its labels are already built with the longest
            // numbers the wallet lets through.
            Economy.Wallet.currentCoins = Economy.Wallet.currentStars = Economy.Wallet.currentTickets = int.MaxValue;
            scene.Load();
            pilot.Waits(seconds: 1);
            foreach (var label in World.Roots.SelectMany(root => root.AllInChildren<Label>()))
            {
                if (!label.Fits)
                    slips.Add($"{label.Object.Path}: \"{label.Text}\" spills");
                // Only the middle of a label has to lie in the window, edges included. What sits
                // in a ScrollView may be scrolled out of sight, so its place isn't checked.
                if (
                    label.InParents<ScrollView>() == null
                    && WidgetLayer.MiddleOf(label.Object) is { } at
                    && (at.X < 0 || at.Y < 0 || at.X > width || at.Y > height)
                )
                    slips.Add($"{label.Object.Path} is outside the window");
            }
        }
        Assert.True(slips.Count == 0, string.Join('\n', slips));
    }
}
