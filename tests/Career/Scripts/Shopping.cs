namespace Tests;

/// The level with her treadmill, her phone and her laptop.
static class Shopping
{
    const string Level = "Ep11Lvl1Laptop";

    [Wins(Level)]
    static void ByHerPhone(Pilot pilot) => AsksHerPhone(SpeedsUp(pilot), thinks: 0.5f);

    /// She turns up while he is still answering the questions on her phone, so he hides until she has left.
    [Wins(Level, "slow-reader")]
    static void Slowly(Pilot pilot)
    {
        SpeedsUp(pilot).Sees("Search her phone").Uses("Her phone").Sees("She is coming round", 45).Waits(0.3f).Shows();
        var message = Toast.current!.canvasGroup!.Object;
        Assert.DoesNotContain(Hand.InReach(), button => IsOver(message, button.Object));
        pilot.Presses(Key.Escape).TakesCover();
        pilot.WaitsTillSheIsAway("Her phone").ComesOut();
        AsksHerPhone(pilot, thinks: 0.5f);
    }

    static bool IsOver(SceneObject upper, SceneObject lower)
    {
        var apart = upper.Position - lower.Position;
        var reach = (upper.Get<Rect>()!.Size + lower.Get<Rect>()!.Size) / 2;
        return MathF.Abs(apart.X) < reach.X && MathF.Abs(apart.Y) < reach.Y;
    }

    internal static Pilot SpeedsUp(Pilot pilot)
    {
        pilot.WalksTo(15.4, 3.2, 14.8).Uses("Treadmill panel").Waits(0.6f);
        return pilot.Presses(Key.Enter).Waits(0.4f).Presses(Key.Enter).Waits(0.4f).Presses(Key.Enter).WaitsTillSheIsLured();
    }

    static void AsksHerPhone(Pilot pilot, float thinks)
    {
        pilot.Waits(2.3f).Shows().Waits(2.4f).Sees("Search her phone");
        pilot.Uses("Her phone").Waits(0.6f).Presses(Key.D).Waits(0.4f).Presses(Key.D3).Sees("Are you really").Waits(thinks);
        for (var i = 0; i < 3; i++)
            pilot.Presses(new[] { "Plum", "Cabbages", "Detention" }.First(pilot.Reads.Contains)).Waits(1.5f);
        pilot.Sees("CABBAGE").Presses(Key.Enter).Waits(0.5f);
        // Goes round the open door, which blocks the shortest path whichever side it has swung to.
        pilot
            .WalksTo(11.4, 3.2, 17.5)
            .WalksTo(11.05, 3.2, 18.45)
            .WalksTo(8.2, 3.2, 18.6)
            .WalksTo(8.4, 2.7, 16.8)
            .WalksTo("Study")
            .Sees("Shop on her laptop");
        Orders(Types(pilot, "CABBAGE"));
    }

    /// He can guess her password without her phone, but each wrong guess costs him half a minute.
    [Wins(Level, "wrong-password")]
    static void ByGuessing(Pilot pilot)
    {
        Types(pilot, "CABBAGO").Sees("Wrong Password").Waits(20).Uses("Her laptop").Sees("Try again in").Waits(14);
        Orders(Types(pilot, "CABBAGE"));
    }

    static Pilot Types(Pilot pilot, string password)
    {
        pilot.Uses("Her laptop").Sees("7 letters").Waits(0.6f);
        foreach (var letter in password)
            pilot.Presses(Key.A + (letter - 'A')).Waits(0.1f);
        return pilot;
    }

    static void Orders(Pilot pilot) =>
        pilot.Sees("Buy all").Waits(0.6f).Shows().Presses("Buy all: 9,999").Sees("Watch the bill", within: 12).WalksTo("back garden");
}
