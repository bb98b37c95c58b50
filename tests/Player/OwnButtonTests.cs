/*
 * Checks that the button of a thing is offered from a list of standing places, in levels played up
 * to the moment when the thing is due. Each test brings its level to that point, hands places and
 * points of view to OffersFrom, and then presses E to show that the button also does its work.
 * OffersFrom goes through the list upright and again crouched, and reports the places without a
 * button together.
 */
using static Tests.Helps;

namespace Tests;

/// A thing that has its own button offers it wherever he can stand in front of the thing.
public class OwnButtonTests
{
    [Fact]
    public void E_hangs_up_the_ghost_in_the_corner_where_the_footprints_end()
    {
        var pilot = Pilot.Plays("Ep4Lvl1Ghost").WatchesTheOpening().IsOverlooked();
        pilot.Taps("Cut the sheet").Taps("Take the ghost").Waits(2.5f);
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        var guide = FootstepsGuideManager.instance!;
        // The last footprint is known only when the path is active and its coroutine has ended, so
        // reading it earlier could give a print halfway along.
        pilot.WaitsUntil(() => guide is { activePath: true, isCoroutineRunning: false }, 9, "the footprints");
        // The height is set to 0 because the print serves as a place to stand.
        var end = guide.footStepsAll.Last(print => print.Active).Position with { Y = 0 };
        Vector3 wall = new(9.5f, 0.9f, 25.2f),
            skirting = new(9.3f, 0.5f, 25.2f);
        OffersFrom(
            pilot,
            "Hang up the ghost",
            [
                (end, wall),
                (end, skirting),
                (new(9, 0, 22.9f), wall),
                (new(9, 0, 23.6f), wall),
                (new(9.3f, 0, 24.4f), wall),
                (new(9.3f, 0, 24.6f), skirting),
            ]
        );
        pilot.Presses(Key.E).Sees("Fetch the stink bomb");
    }

    [Fact]
    public void E_uncorks_the_potion_from_every_side_of_the_table()
    {
        var pilot = Pilot.Plays("Ep1Lvl13Booster").WatchesTheOpening().IsOverlooked();
        pilot.WalksTo(3, 0, 20.2).Takes(ItemName.CAT);
        Economy.Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses("Reveal").Sees("Uncork the potion").Waits(1).Presses(Key.Escape);
        Vector3 potion = new(12.55f, 0.95f, 19.8f);
        OffersFrom(
            pilot,
            "Uncork the dancing potion",
            [
                (new(13.2f, 0, 20), potion),
                (new(12, 0, 19.1f), potion),
                (new(12, 0, 20.9f), potion),
                (new(11.1f, 0, 20.8f), potion),
                (new(10.8f, 0, 20), potion),
                (new(11.1f, 0, 19.2f), potion),
            ]
        );
        pilot.Presses(Key.E).Sees("Put the cat into her bed");
    }

    [Fact]
    public void E_unlocks_a_door_from_wherever_he_stands_in_front_of_it()
    {
        var pilot = Pilot.Plays("Ep4_FireHazard").WatchesTheOpening().IsOverlooked();
        Vector3 leaf = new(10, 1, 10.8f);
        OffersFrom(
            pilot,
            "Unlock the door",
            [
                (new(9.4f, 0, 10.8f), leaf),
                (new(8.8f, 0, 10.8f), leaf),
                (new(8.3f, 0, 10.8f), leaf),
                (new(8.3f, 0, 10.8f), leaf + new Vector3(0, 0, 0.3f)),
                (new(9.4f, 0, 11.8f), leaf),
                (new(9.4f, 0, 9.8f), leaf),
                (new(9, 0, 12), leaf),
            ]
        );
        pilot.Presses(Key.E).Sees("Close");
    }

    /// Stands at each place and looks at each point, first upright and then crouched.
    static void OffersFrom(Pilot pilot, string button, (Vector3 Stands, Vector3 Looks)[] places)
    {
        List<string> missing = [];
        foreach (var how in new[] { "upright", "crouched" })
        {
            // Misses are collected, so one run shows the whole area where the button is lacking.
            foreach (var (stands, looks) in places)
            {
                // The object isn't placed in the world; it merely gives LooksAt a position.
                pilot.Stands(stands).LooksAt(new SceneObject("Ahead") { LocalPosition = looks }).Waits(0.4f);
                // The message also gives where he really is, since he may have been moved from the
                // place he was put on.
                if (Hand.Find(button) == null)
                    missing.Add($"{how} at {stands:0.0} (now {Hub.player!.Position:0.0}), looking at {looks:0.0}");
            }
            // C switches between the two postures. After the first round he goes down, and after
            // the second he is up again for the caller's next key.
            pilot.Presses(Key.C).Waits(0.4f);
        }
        Assert.True(missing.Count == 0, $"No button \"{button}\": {string.Join("; ", missing)}");
    }
}
