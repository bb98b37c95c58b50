using Content.Widgets;
using Gloomhall_5;
using static Tests.Helps;

namespace Tests;

/// While the mouse turns the view, a click throws what he holds, so a button on the HUD can only be pressed by its key.
public class HudKeyTests
{
    [Fact, Film("hud-keys")]
    public void Every_button_that_he_sees_while_the_mouse_turns_the_view_shows_its_key()
    {
        var pilot = TiredAfterAFilm();
        Hud.flyingInventory.Active = Hud.EnergyCanFlyAnimation.Active = true;
        pilot.Waits(0.5f).Shows();
        Assert.Equal("", Keyless());
        Assert.Superset(
            new HashSet<string> { "More energy", "More Tickets", "Fill up", "Bag", "Hint" },
            Seen().Select(b => b.Name).ToHashSet()
        );

        pilot.Presses(Key.Tab).Waits(0.5f).Presses("Put the tray away").Presses(Key.Tab).Waits(2).Shows();
        Assert.Equal("", Keyless());
        pilot.Presses(Key.Tab).Presses("Bring the tray back");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void So_do_the_flag_hunt_and_the_duel(bool isHunt)
    {
        if (isHunt)
            FlagHuntTests.AtTheChoice().Presses(Key.Enter).WatchesTheOpening();
        else
            Pilot.Starts("Menu").Searches().WaitsForTheLaunch().Waits(1);
        Assert.Equal("", Keyless());
    }

    /// The glue is in the first pocket, but it would spoil the prank.
    [Fact, Film("key-of-the-pocket")]
    public void A_place_shows_the_key_of_the_pocket_with_the_thing_that_it_waits_for()
    {
        var pilot = Pilot.Plays("Ep1Lvl5Shampoo").WatchesTheOpening().IsOverlooked().Takes(ItemName.GLUE);
        foreach (var item in (ItemName[])[ItemName.HAIR_COLOR, ItemName.TOMATO])
        {
            Wallet.SaveItem(item, 1);
            Hub.inventoryManager.GetItemFromStock(item);
        }
        pilot.Waits(1).WalksTo("Her shampoo").LooksAt("Her shampoo").BeginsFilm().Sees("Pink hair dye").Waits(1).Shows();
        Assert.Equal("2", pilot.Finds("Take out").AllInChildren<KeyCap>().Single().Says);
        pilot.Presses(Key.D2).Sees("Use it").Waits(0.5f).Shows();
        Assert.DoesNotContain("Pink hair dye", pilot.Reads);
    }

    /// Only somebody this tired is offered energy for an ad, as soon as the film gives the HUD back.
    static Pilot TiredAfterAFilm()
    {
        var pilot = OnTheDrive(tickets: 3);
        PreferenceManager.IsEnergyTutorialPlayed = true;
        EnergyManager.Instance!.currentEnergy = 15;
        Hud.ToggleHudItems(false);
        pilot.Waits(0.1f);
        Hud.ToggleHudItems(true);
        return pilot.Waits(0.5f);
    }

    static List<Button> Seen()
    {
        Assert.True(Input.IsCaptured, Controls.Holders);
        // A strip of paper that goes away when it is clicked doesn't look like a button.
        return Hand.InReach().FindAll(button => button.Get<Strip>() == null);
    }

    static string Keyless() => string.Join(", ", Seen().Where(button => !ShowsItsKey(button)).Select(button => button.Name));

    /// Escape presses the pause button by way of the back key.
    static bool ShowsItsKey(Button button) =>
        button
            .Object.AllInChildren<KeyCap>(activeOnly: true)
            .Exists(cap => (cap.Says ?? button.Key.Cap()) is { Length: > 0 } says && (says == button.Key.Cap() || button.Name == "Pause"));

    [Theory]
    [InlineData(Key.M, "Fizzy pop")]
    [InlineData(Key.T, "Tickets")]
    [InlineData(Key.V, "Out of puff?")]
    public void The_key_on_a_button_opens_its_page(Key key, string sees)
    {
        TiredAfterAFilm().Presses(key).Sees(sees, within: 1).Presses(Key.Escape).HasHisControls();
    }
}
