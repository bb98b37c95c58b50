using Gloomhall_5;
using Xunit.Sdk;
using static Tests.Helps;

namespace Tests;

/// He begins to obey at a random moment of a random level, and not only at its start.
sealed partial class Obedient
{
    public enum Outcome
    {
        /// The level was over, or she had caught him, before the help could say anything.
        Skipped,
        LedOn,
        Seen,
        Misled,

        /// The pilot couldn't walk or use something.
        Stuck,
    }

    /// Levels in which he can be led. The others are the same as in <see cref="ObedienceTests"/>.
    static readonly LevelScripts.Script[] levels = Array.FindAll(
        LevelScripts.All,
        script =>
            script.Mark is WinsAttribute { Template: var level, Name: var name }
            && name == level
            && !level.EndsWith("Tutorial")
            && level != PaidHelpTests.RingOfToys
    );

    /// <summary>He plays a while unseen. Then he makes a noise, or she chases him, or neither. From there he does what the help says,
    /// until it has led him to the next thing.</summary>
    public static (string Level, Outcome Outcome, string Diary) PlaysFromAnywhere(int seed)
    {
        const float SetsOutWithin = 60,
            Plays = 25;
        var dice = new Random(seed);
        var (mark, script) = levels[dice.Next(levels.Length)];
        var pilot = Pilot.Plays(mark.Template, seed).WatchesTheOpening();
        Constant.FootStepRadNew = false;
        (Wallet.currentStars, Wallet.currentTickets) = (99, 99);
        FootstepsGuideManager.instance!.InitCheckRewardType();
        pilot.IsLed = true;
        if (Hand.Find("Footsteps") != null)
            pilot.Presses("Footsteps").Waits(0.6f);
        var he = new Obedient(pilot, dawdles: 1, reads: Reads);
        he.eyes.layerContainingObjects = 0;
        pilot.Waits(dice.NextSingle() * SetsOutWithin).GoesOnFor(dice.NextSingle() * Plays, script);
        var outcome = IsPlaying ? he.IsLedFromHere(dice.Next(3)) : Outcome.Skipped;
        pilot.AfterStep = null;
        return (mark.Name, outcome, string.Join('\n', he.diary));
    }

    static bool IsPlaying =>
        GameManager.Instance != null && !IsOver && Hub.neighbourController.Doing < Doing.Chasing && !FootstepsGuideManager.IsTooEarly;

    Outcome IsLedFromHere(int after)
    {
        const float Settles = 12,
            Chased = 60;
        try
        {
            if (IsHidden)
                pilot.ComesOut();
            // He may have been reading a note.
            if (Pilot.IsHeld)
                pilot.Presses(Key.Escape).Waits(0.6f);
            if (after == 0)
            {
                // Anyone who has been led for a while isn't standing in her way.
                pilot.AfterStep = NoticesWhatIsNew;
                ObeysFor(Settles, () => true);
            }
            else if (after == 1)
                MakesANoise();
            else
            {
                eyes.layerContainingObjects = sees;
                pilot.IsSeen();
                ObeysFor(Chased, () => Hub.neighbourController.isAlert);
            }
            if (!IsPlaying)
                return Outcome.Skipped;
        }
        catch (XunitException)
        {
            return Outcome.Skipped;
        }

        Notes($"begins after {(after == 0 ? "nothing" : after == 1 ? "a noise" : "a chase")}");
        eyes.layerContainingObjects = sees;
        pilot.Waits(0.5f);
        // No help is to blame if he has made a noise right in front of her eyes.
        if (!IsPlaying)
            return Outcome.Skipped;
        var begun = waitsSince = contradictedSince = Time.Now;
        if (after > 0)
            newSince = begun;
        pilot.AfterStep = Watches;
        try
        {
            AsksTheWay(His);
        }
        catch (IsToldToHide)
        {
            isAtTheEnd = true;
            return Hides();
        }
        // She saw him before he could read anything.
        catch (Misled) when (Hub.neighbourController.isAlert && Time.Now < begun + reads)
        {
            return Outcome.Skipped;
        }
        catch (Exception failure)
        {
            return Failed(failure);
        }
        return Outcome.LedOn;
    }

    Outcome Hides()
    {
        const float Longest = 60;
        try
        {
            ObeysFor(Longest, () => !IsHidden);
            return Outcome.LedOn;
        }
        catch (Exception failure)
        {
            return Failed(failure);
        }
    }

    Outcome Failed(Exception failure)
    {
        diary.Add(failure.Message);
        return failure switch
        {
            HasWokenHer => Outcome.Skipped,
            Misled => Hub.neighbourController.isAlert ? Outcome.Seen : Outcome.Misled,
            XunitException => IsOver ? Outcome.LedOn : Outcome.Stuck,
            _ => throw failure,
        };
    }

    void ObeysFor(float seconds, Func<bool> goesOn)
    {
        for (var until = Time.RealNow + seconds; Time.RealNow < until && GameManager.Instance != null && !IsOver && goesOn(); )
            Obeys();
    }

    /// He knocks, rings or strikes whatever is nearest while she is busy somewhere and nothing is about to call her.
    void MakesANoise()
    {
        var toy = World.FindAll<Plaything>().MinBy(thing => Vector3.Distance(His, thing.Position))!;
        pilot
            .WalksTo(toy.Object)
            .WaitsUntil(() => GameManager.Instance == null || Hub.wayPointMovement.IsAtATask && WayPointMovement.Call == null, within: 60)
            .Uses(toy.Object);
    }
}
