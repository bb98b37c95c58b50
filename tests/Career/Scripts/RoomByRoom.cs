/*
 * Plays the searching levels through a Pilot. Where the thing is hidden can vary, so most scripts
 * here ask the World for the chests, blankets, cupboards or tables and try them in turn, instead
 * of walking to fixed spots. FindsTheDoll is shared by both doll runs and ends with the doll in
 * his hands. Childhood works backwards from the key to the cupboard around it and to the item that
 * opens that cupboard.
 */
using Gloomhall_5;
using static ItemName;

namespace Tests;

/// The levels in which he searches for something: his prank box, the doll, the key to her sweets, her picture.
static class RoomByRoom
{
    [Wins("Ep1Lvl12Party")]
    static void Party(Pilot pilot)
    {
        pilot.Waits(22).WalksTo(8, 0, 23).WalksTo(12.6, 3.2, 21.9).Shows();
        // Sorted by X, so that he walks along the row of chests once instead of back and forth.
        foreach (var chest in World.FindAll<EnvironmentInteractable>().Where(c => c.Name == "A chest").OrderBy(c => c.Position.X))
            pilot.WalksTo(chest.Position.X, 3.2, 22.1).Uses(chest.Object).Waits(0.8f);
        pilot.Takes(GIFTBOX).WalksTo(14, 0, 16.9).Uses(GIFTBOX, on: "The party table").WalksTo(14.8, 0, 13.4);
    }

    const string Doll = "Ep2Lvl1Doll";

    [Wins(Doll)]
    static void WithTheDoll(Pilot pilot) => FindsTheDoll(pilot).WalksTo(8, 0, 37);

    /// He first goes to the gate without the doll, and nothing happens there.
    [Wins(Doll, "dropped")]
    static void DropsTheDoll(Pilot pilot)
    {
        // The gate must not let him win without the doll. It asks him to pick it up again, and the
        // run is won on the second visit with the doll in hand.
        FindsTheDoll(pilot).WalksTo(8, 0, 33).Drops().WalksTo(8, 0, 37).Sees("Pick up the rag doll again").Waits(2);
        pilot.Takes(DRESS).WalksTo(8, 0, 34).WalksTo(8, 0, 37);
    }

    static Pilot FindsTheDoll(Pilot pilot)
    {
        pilot.WalksTo(8, 0, 36).Waits(25);
        // The list is fixed before the search begins. As soon as the offer to take the doll can be
        // read, the remaining blankets are skipped.
        foreach (var blanket in World.FindAll<FixedItemsInteractable>().Where(b => b.Name == "A blanket").ToList())
            if (!pilot.Reads.Contains("Take the doll"))
                pilot.WalksTo(blanket.Object).LooksAt(blanket.Object).Uses(blanket.Object).Waits(2.5f);
        return pilot.Takes(DRESS);
    }

    [Wins("Ep2Lvl2Sweets")]
    internal static void Sweets(Pilot pilot) =>
        pilot
            .WalksTo(-2, 0, 12)
            .WalksTo("back garden")
            .WalksTo(8, 0, 7.5)
            .WalksTo(8, 0, 10.5)
            .Takes(GOLDENKEY)
            .WalksTo(9.2, 3.2, 10.8)
            .Taps("Unlock the door")
            .Waits(2)
            .Taps("Grab the chocolates");

    [Wins("Ep2Lvl4Childhood")]
    static void Childhood(Pilot pilot)
    {
        var key = World.FindAll<ItemCollection>().Single(item => item.itemName == GOLDENKEY);
        // The cupboard nearest to the key is the one that holds it.
        var cupboard = World.FindAll<ClosetDoorsOpen>().MinBy(c => Vector3.Distance(c.Position, key.Position))!;
        // A lockpick would open the lock too, so it is passed over and the script goes for the
        // lock's other item.
        var opener = cupboard.LockOnChockey!.dependencyItems.First(item => item != LOCKPICK);
        pilot.GoesRoundTheHouse(World.FindAll<ItemCollection>().Single(item => item.itemName == opener).Position).Takes(opener);
        pilot.GoesRoundTheHouse(new(8, 0, 30)).WalksTo("front path").WalksTo(cupboard.Position + cupboard.Object.Forward * 1.6f);
        // He can't reach the key through the shut doors.
        pilot.LooksAt(key.Object).Waits(0.4f);
        // He is looking straight at the key here, so this fails if the key can be reached through
        // closed doors.
        Assert.False(key.isDetected);
        pilot.Chooses(opener).Uses(cupboard.LockOnChockey.Object).Waits(2);
        // Unlocking may already have opened the doors. E is pressed only if they are still shut.
        if (!cupboard.isDoorOpen)
            pilot.LooksAt(cupboard.Object).Waits(0.3f).Presses(Key.E).Waits(1.5f);
        pilot.Takes(GOLDENKEY).Sees("Open the guest room").WalksTo(9.2, 3.2, 22).Taps("Unlock the door").Waits(2);
        // Tries the tables until the picture turns up. A table that doesn't reveal it has to
        // answer "Locked!", or the run fails.
        foreach (var table in World.FindAll<sideTable>().ToList())
            if (!IsFound())
            {
                pilot.WalksTo(table.Object).Taps("Try the bedside table").Waits(0.6f);
                if (!IsFound())
                    pilot.Sees("Locked!");
            }
        pilot.Takes(PICTURE).WalksTo(8.6, 0, 19.2).Uses(PICTURE, on: "A place for all to see").WalksTo("Living");

        // The picture counts as found once it exists in the world as an item that can be
        // collected.
        static bool IsFound() => World.FindAll<ItemCollection>().Exists(item => item.itemName == PICTURE);
    }
}
