/*
 * Opens a dialog with a scrolling list in a gallery scene and checks that Escape takes away one
 * layer at a time and that the list can be scrolled to its end. A last test presses Escape while a
 * paused level is being left.
 */
namespace Tests;

/// Dialogs and lists, in a scene that has no <see cref="BackButtonHandler"/>.
public class DialogTests : Playing
{
    static Pilot Gallery() => Pilot.Starts("WidgetGallery").Presses("Dialog").Waits(seconds: 0.5f);

    [Fact]
    public void One_escape_closes_exactly_the_top_dialog()
    {
        var pilot = Gallery().Presses("Double it").Sees("Sure?").Waits(seconds: 0.5f);
        // With two dialogs open, the buttons of the lower one must be out of reach.
        Assert.Equal(["No"], Hand.InReach().Select(b => b.Name));

        pilot.Presses(Key.Escape);
        Assert.DoesNotContain("Sure?", pilot.Reads);
        Assert.Contains("A dialog", pilot.Reads);
        Assert.DoesNotContain("A dialog", pilot.Presses(Key.Escape).Reads);
    }

    [Theory]
    [InlineData("wheel")]
    [InlineData("drag")]
    [InlineData("bar")]
    public void The_end_of_a_list_is_reached(string by)
    {
        var pilot = Gallery();
        // The entry can't be found at first, so pressing it at the end proves that the list has
        // moved.
        Assert.Null(Hand.Find("14"));
        var list = WidgetLayer.MiddleOf(World.Find<ScrollView>()!.Object)!.Value;
        var bar = WidgetLayer.MiddleOf(World.Find<ScrollView>()!.Object.Parent!.Child("Bar")!)!.Value;
        // The list and its bar are dragged in opposite directions: pulling the content back and
        // pushing the bar forward both lead to the end.
        if (by == "wheel")
        {
            Input.Feed(InputKind.PointerTo, list);
            Input.Feed(InputKind.Wheel, new Vector2(0, -9));
        }
        else if (by == "drag")
            Hand.Drag(list, list - new Vector2(0, 350));
        else
            Hand.Drag(bar, bar + new Vector2(0, 200));
        pilot.Waits(seconds: 1).Presses("14");
    }

    [Fact]
    public void Escape_does_nothing_on_the_way_home_from_the_pause()
    {
        // The two presses come after he has confirmed leaving. If either reached the pause page,
        // the level would run on, and the time scale would no longer be 0.
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").Waits(seconds: 8).Presses(Key.Escape).Presses("Home").Presses("Leave");
        pilot.Presses(Key.Escape).Presses(Key.Escape);
        // Nothing moves in the house until the menu appears.
        Assert.Equal(0, Time.Scale);
        pilot.WaitsUntil(() => Scenes.Active == "IntermediateToMenu", 3, "the way to the menu");
    }
}
