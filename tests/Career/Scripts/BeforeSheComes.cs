/*
 * Scripts that win or lose the levels of one chapter by steering a Pilot through the house. Each
 * Wins or Loses attribute names the level and, for a variant, a label; the method then performs
 * the steps in order. Steps that several scripts share are extension methods on Pilot, so they
 * chain like the built-in ones. Many losing scripts follow a winning one and change a single
 * choice, which shows what that level turns on.
 */
using Content;
using static ItemName;

namespace Tests;

/// The levels of the fourth chapter, except the one with her bath.
static class BeforeSheComes
{
    [Wins("Ep4Lvl1Ghost")]
    static void Ghost(Pilot pilot) => pilot.HangsTheGhost().ThrowsTheBomb().Waits(0.3f).Shows().Waits(0.8f).Watches(2.2f, frames: 2);

    /// <summary>
    /// The reverse order of Ghost: neither the ghost nor the bomb has to wait for the other.
    /// </summary>
    [Wins("Ep4Lvl1Ghost", "bomb-first")]
    static void BombFirst(Pilot pilot) => pilot.ThrowsTheBomb().HangsTheGhost();

    internal static Pilot HangsTheGhost(this Pilot pilot) => pilot.Taps("Cut the sheet").Taps("Take the ghost").Taps("Hang up the ghost");

    internal static Pilot ThrowsTheBomb(this Pilot pilot) =>
        pilot.Taps("Take the stink bomb").WalksTo(18, 0, -2).Taps("Throw it into the sauna");

    [Wins("Ep4Lvl3Necklace")]
    static void Necklace(Pilot pilot) => pilot.Takes(SLEEPING_PILLS).PutsHerToSleep().Taps("Take the key");

    /// <summary>
    /// Lets her sleep pass without taking the key, then drugs her a second time. The pills are
    /// taken once but used twice, so one pick-up has to last for both cups.
    /// </summary>
    [Wins("Ep4Lvl3Necklace", "second-cup")]
    static void SecondCup(Pilot pilot)
    {
        pilot.Takes(SLEEPING_PILLS).PutsHerToSleep().WalksTo(22, 0, 11);
        var she = GameManager.Instance!.neighbourController;
        // Her waking line marks the end of her sleep. Only after it should the hint go back to the
        // drink, which the next step checks.
        pilot.WaitsUntil(() => she.lipSyncReference.Current?.Name == "vorla_alert", 60, "a word from her as she wakes");
        pilot.Sees("Mix one into her drink");
        Assert.False(she.enemyAnimationEvents.isSleeping);
        pilot.WaitsTillSheIsAway("dining/table", metres: 6).PutsHerToSleep().Taps("Take the key");
    }

    [Loses("Ep4Lvl3Necklace", "salt")]
    static void Salt(Pilot pilot) => pilot.WaitsTillSheIsAway("dining/table").Takes(SALT).Uses(SALT, on: "Her drink").WalksTo(22, 0, 5);

    /// <summary>
    /// Needs the pills in his bag and leaves the choice of moment to the caller. It returns only
    /// once the hint about the key is showing, so the caller can take the key straight away.
    /// </summary>
    static Pilot PutsHerToSleep(this Pilot pilot)
    {
        pilot.Uses(SLEEPING_PILLS, on: "Her drink").WalksTo(22, 0, 5).WaitsTillSheIsLured();
        return pilot.Waits(0.3f).Watches(6.4f, frames: 6).Sees("Take the key from her necklace");
    }

    [Wins("Ep4_FireHazard")]
    static void Fire(Pilot pilot) => pilot.CreepsIn().Taps("Light the essays").Taps("Light the sums").Taps("Light the dictations");

    /// <summary>
    /// Lights one of the three piles and walks out again, which is not enough.
    /// </summary>
    [Loses("Ep4_FireHazard", "one-pile", IsSlow = true)]
    static void OnePile(Pilot pilot) =>
        pilot.CreepsIn().Taps("Light the essays").LooksAt("Pudrick").Watches(6, frames: 3).WalksTo(8, 0, 6).WalksTo(1, 0, 7);

    /// <summary>
    /// Leaves out the press of C that CreepsIn makes before the door is unlocked, and goes as far
    /// as x = 11.2. Warned comes in the same way but stops at 10.8, where he only stirs.
    /// </summary>
    [Loses("Ep4_FireHazard", "upright")]
    static void Upright(Pilot pilot) =>
        pilot.WalksTo(9.2, 0, 10.8).Taps("Unlock the door").Waits(1.2f).WalksTo(11.2, 0, 10.6).LooksAt("Pudrick").Waits(0.5f).Shows();

    [Wins("Ep4_FireHazard", "warned")]
    static void Warned(Pilot pilot)
    {
        pilot.Taps("Take the matches").WalksTo(9.2, 0, 10.8).Taps("Unlock the door").Waits(1.2f).WalksTo(10.8, 0, 10.6);
        pilot.LooksAt("Pudrick").Waits(0.4f).Shows().Finds("Stirs");
        // Once he has unlocked the door, he can open and shut it like any other.
        Assert.True(GameManager.Instance!.doorLockManager.At(Door.Grading).isInteractable);
        // The piles are lit in the opposite order to Fire, so the order doesn't matter. The 5 s
        // after C come before the first match.
        pilot.Presses(Key.C).Waits(5).Taps("Light the dictations").Taps("Light the sums").Taps("Light the essays");
    }

    [Loses("Ep4_FireHazard", "too-late", Within = 200)]
    static void NoFire(Pilot pilot) => pilot.WalksTo(22, 0, 34);

    /// <summary>
    /// C comes before the unlocking, so he is already creeping when the door opens. The 1.2 s give
    /// the door time before the next step.
    /// </summary>
    static Pilot CreepsIn(this Pilot pilot) =>
        pilot
            .Taps("Take the matches")
            .WalksTo(9.2, 0, 10.8)
            .LooksAt(Door.Grading.InHouse())
            .Presses(Key.C)
            .Taps("Unlock the door")
            .Waits(1.2f);

    [Wins("Ep4Lvl5Chilli")]
    static void Chilli(Pilot pilot)
    {
        // The grinding and spicing happen where she has been, so he waits for her to leave the
        // kitchen table before he sets off.
        pilot.Taps("Pick the chilli").WaitsTillSheIsAway("kitchen/table").GoesRoundTheHouse(new(17, 0, 21));
        pilot.Taps("Grind the chilli").Taps("Spice the pizza").WalksTo(17.5, 0, 19);
    }

    /// <summary>
    /// Walking to this one spot is enough to lose.
    /// </summary>
    [Loses("Ep4Lvl5Chilli", "ants")]
    static void Ants(Pilot pilot) => pilot.WalksTo(-4.95, 0, 13.5);

    [Wins("Ep4Lvl6Piano")]
    static void Piano(Pilot pilot) =>
        pilot
            .HidesTheBoombox()
            .WalksTo(nameof(RIGHTCD))
            .LooksAt(nameof(RIGHTCD))
            .Waits(1.5f)
            .Shows()
            .Uses(nameof(RIGHTCD))
            .WalksTo(-2, 0, 18.5);

    /// <summary>
    /// Same hiding place and same last position as Piano; only the disc differs.
    /// </summary>
    [Loses("Ep4Lvl6Piano", "polka")]
    static void Polka(Pilot pilot) => pilot.HidesTheBoombox().Takes(nameof(WRONGCD)).WalksTo(-2, 0, 18.5);

    /// <summary>
    /// Using the disc too early only brings a hint and doesn't spend it, because the whole of Piano
    /// still works afterwards.
    /// </summary>
    [Wins("Ep4Lvl6Piano", "disc-first")]
    static void DiscFirst(Pilot pilot) => Piano(pilot.Uses(nameof(RIGHTCD)).Sees("beside the piano first"));

    /// <summary>
    /// A radio dropped in the wrong place lures her but must stay usable: Piano then takes it again
    /// and carries on as usual.
    /// </summary>
    [Wins("Ep4Lvl6Piano", "dropped")]
    static void Dropped(Pilot pilot)
    {
        pilot.Takes(RADIO).Chooses(RADIO).Drops().WaitsTillSheIsLured().Waits(14);
        Piano(pilot);
    }

    /// Most of her routes use the stairs, so he takes them only while she is busy.
    static Pilot HidesTheBoombox(this Pilot pilot) =>
        pilot.WaitsTillSheSettles().Takes(RADIO).WaitsTillSheSettles().Uses(RADIO, on: "Beside the piano").Waits(0.5f);

    [Wins("Ep4Lvl7Glitter")]
    static void Glitter(Pilot pilot)
    {
        // The stick has to be in his hand before he touches the beehive. BareHands skips that and
        // loses.
        pilot.Takes(STICK).Chooses(STICK).Uses("Beehive").Taps("Take the glitter paint");
        pilot.GoesRoundTheHouse(new(8, 0, 28)).WalksTo(8, 0, 28).Taps("Decorate the door").WalksTo(-3, 0, 24);
    }

    [Loses("Ep4Lvl7Glitter", "bare-hands")]
    static void BareHands(Pilot pilot) => pilot.Uses("Beehive");

    /// <summary>
    /// Wax and Red take the same steps and end at the same spot, so the colour of the bucket alone
    /// decides.
    /// </summary>
    [Wins("Ep4Lvl8Wax")]
    static void Wax(Pilot pilot) => pilot.Takes(GREEN_PAINTBUCKET).Uses(GREEN_PAINTBUCKET, on: "Her car").WalksTo(21, 0, 5);

    [Loses("Ep4Lvl8Wax", "red")]
    static void Red(Pilot pilot) => pilot.Takes(RED_PAINT_BUCKET).Uses(RED_PAINT_BUCKET, on: "Her car").WalksTo(21, 0, 5);

    [Loses("Ep4Lvl8Wax", "too-late", Within = 200)]
    static void NoWax(Pilot pilot) => pilot.WalksTo(-6, 0, 30);
}
