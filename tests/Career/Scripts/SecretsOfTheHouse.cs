/*
 * Plays the clown, cellar and safe levels through a Pilot. The safe scripts share a route: wait
 * until she has left the study desk, go through the lab with InTheLab, and enter a code with
 * Types. AtTheDial joins the walk to the opening of the dial, so digits must follow it directly.
 * The losing runs leave that route at one point, with a wrong code, the wrong stick or the red
 * button.
 */
using Content;
using Gloomhall_5;
using static ItemName;

namespace Tests;

/// The levels with her clown, her cellar and her safe.
static class SecretsOfTheHouse
{
    [Wins("Ep1Lvl9Haunted")]
    static void Haunted(Pilot pilot) =>
        Smashes(pilot.Takes(HAMMER).WalksTo(8.2, 0, 19.2).Taps("Swap the paintings").Waits(0.5f)).WalksTo("west garden");

    /// <summary>
    /// Does the two pranks in the opposite order and with the hammer from the shelf by the drive,
    /// so neither order nor hammer may matter.
    /// </summary>
    [Wins("Ep1Lvl9Haunted", "clown-first")]
    static void ClownFirst(Pilot pilot) =>
        Smashes(pilot.WalksTo("drive/shelf").Takes(HAMMER)).Taps("Swap the paintings").WalksTo("Kitchen");

    static Pilot Smashes(Pilot pilot) => pilot.Uses(HAMMER, on: "Her china clown").Waits(0.6f).Shows();

    [Wins("Ep1Lvl10Secret")]
    internal static void Secret(Pilot pilot)
    {
        // She has to leave the cellar before the slab can be lifted, which can take up to 90
        // seconds.
        pilot.Takes(GREENDOORKEY).WalksTo("front path").Sees("Lift the slab", within: 90).WalksTo(9.3, 0, 18.8);
        // In a test that sends him ahead of the script, he is already in the cellar.
        if (
            Pilot.Feet.Y > -1
            && GameManager.Instance!.doorLockManager.At(Door.Basement).InChildren<DoorLocked>(activeOnly: true) is { } padlock
        )
            pilot.Chooses(GREENDOORKEY).Uses(padlock.Object).Waits(1.5f);
        pilot.Taps("Lift the slab").Waits(0.6f).Taps("Pull the lever").Waits(2).Shows().Waits(1);
        // Pulling the lever must have removed the secret door altogether, or he couldn't walk
        // through to her secret.
        Assert.Empty(World.FindAll<SecretDoor>());
        pilot.WalksTo(11.1, -3.2, 10.9).Holds(Key.W, 0.3f).Waits(2).Sees("Photograph her secret").Shows().Taps("Take a picture");
    }

    const string Safe = "Ep1Lvl11Safe";

    [Wins(Safe)]
    static void ByHerPictures(Pilot pilot)
    {
        pilot
            .WalksTo("front path")
            .WaitsTillSheIsAway("study/desk", 11)
            .WalksTo(7.3, 0, 15)
            .Uses("Look closer")
            .Waits(1.2f)
            .Presses(Key.D)
            .Waits(1.2f)
            .Presses(Key.D)
            .Waits(1.2f)
            .Shows();
        pilot.Presses(Key.Escape).Waits(1).WalksTo("Study").Uses("SafePicture").Waits(1).Uses("Her safe").Waits(0.6f);
        // The code opens the safe, where the stick and the note lie. The note gives the digits for
        // the dial in the lab and has to be closed before he can walk on.
        Types(pilot, "4719").Waits(3).Takes(VIRUS_USB).Uses("Her note").Sees("3 8 1 6 2").Waits(0.5f).Presses(Key.Enter).Waits(0.5f);
        Types(AtTheDial(pilot), "38162").Waits(3).Uses(VIRUS_USB, on: "Her computer").WalksTo(13.4, -3.2, 15);
    }

    [Wins(Safe, "seen-by-the-camera")]
    static void SeenByTheCamera(Pilot pilot)
    {
        pilot.WalksTo("front path").WaitsTillSheIsAway("study/desk", 11).WalksTo("Study").Uses("SafePicture").Waits(1).Uses("Her safe");
        InTheLab(Types(pilot.Waits(0.6f), "4719").Waits(3).Takes(VIRUS_USB)).WalksTo(13.3, -3.2, 17.75).Sees("Hide in the big box");
        var she = GameManager.Instance!.neighbourController;
        // Passing the camera must have alerted her before he hides, or the rest would prove
        // nothing.
        Assert.True(she.isAlert);
        // The cellar floor is at -3.2, so a height above -0.5 means that she has gone back
        // upstairs and he can come out.
        pilot.LooksAt("BoxWithEyeholes").Shows().TakesCover().Waits(12).Shows().WaitsUntil(() => she.Position.Y > -0.5f, 90).ComesOut();
        Types(pilot.WalksTo(14.2, -3.2, 16.5).Uses("Dial lock").Waits(0.6f), "38162").Waits(3);
        pilot.Uses(VIRUS_USB, on: "Her computer").WalksTo(13.4, -3.2, 15);
    }

    /// <summary>
    /// Two wrong digits are enough to set off the alarm.
    /// </summary>
    [Loses(Safe, "alarm")]
    static void Alarm(Pilot pilot) => Types(AtTheDial(pilot.WalksTo("front path").WaitsTillSheIsAway("study/desk", 11)), "00");

    /// <summary>
    /// Enters the right code without opening the safe first, then uses the other stick. The stick
    /// alone makes the difference.
    /// </summary>
    [Loses(Safe, "blue-stick")]
    static void BlueStick(Pilot pilot)
    {
        pilot.WalksTo("front path").WaitsTillSheIsAway("study/desk", 11).Takes(USB);
        Types(AtTheDial(pilot), "38162").Waits(3).Uses(USB, on: "Her computer").WalksTo(13.4, -3.2, 15);
    }

    [Loses(Safe, "bomb")]
    static void Bomb(Pilot pilot) =>
        InTheLab(pilot.WalksTo("front path").WaitsTillSheIsAway("study/desk", 11)).WalksTo(13.2, -3.2, 15).Taps("Press the red button");

    static Pilot InTheLab(Pilot pilot) =>
        pilot
            .WalksTo(7.6, -3.2, 16.3)
            .WalksTo(9, -3.2, 18.2)
            .WalksTo(11.2, -3.2, 17.6)
            .Shows()
            .WalksTo(12.3, -3.2, 17)
            .WalksTo(13.1, -3.2, 16.5);

    static Pilot AtTheDial(Pilot pilot) => InTheLab(pilot).Uses("Dial lock").Waits(0.6f);

    /// <summary>
    /// Adds the digit's value to the key for zero: '4' - '0' is 4, which gives Key.D4. It works for
    /// the characters 0 to 9. The short wait separates the presses.
    /// </summary>
    static Pilot Types(Pilot pilot, string digits)
    {
        foreach (var digit in digits)
            pilot.Presses(Key.D0 + (digit - '0')).Waits(0.1f);
        return pilot;
    }
}
