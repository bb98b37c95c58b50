/// <summary>What the player can use at the moment.</summary>
[Flags]
public enum Control
{
    None = 0,
    Walk = 1,
    Look = 2,

    /// The buttons round the screen's edge, with his energy and his tickets.
    Buttons = 4,

    Pockets = 8,

    /// The crosshair and his stars, which stay on the screen unless a film needs it.
    Aim = 16,

    Legs = Walk | Look,
    Hud = Buttons | Pockets,
    All = Legs | Hud,
    Screen = All | Aim,
}

/// <summary>Who has taken the player's controls: a film, a page, a lesson, the teacher who holds him.
/// He gets each of them back once nobody has it any more, whatever has ended first, so nothing needs to know what else is going on.</summary>
public static class Controls
{
    static readonly Holds<Control> holds = new(Settle);

    static Control taken;

    /// <summary>Takes these controls until <see cref="GiveBack"/>, or until the component is switched off or destroyed.
    /// If it calls this again, only its last call counts.</summary>
    public static void Take(Component by, Control what)
    {
        if (what == Control.None)
            holds.GiveBack(by);
        else
            holds.Take(by, what);
    }

    public static void GiveBack(Component by) => holds.GiveBack(by);

    /// <summary>Takes or gives back some controls, and leaves the component's hold on others as it is.</summary>
    public static void Change(Component by, Control what, bool isTaken) => Take(by, isTaken ? HeldBy(by) | what : HeldBy(by) & ~what);

    /// <summary>Whether he has all of these controls.</summary>
    public static bool Has(Control what) => (taken & what) == 0;

    /// <summary>Who has which of his controls now, for a failed test.</summary>
    public static string Holders
    {
        get
        {
            var told = new List<string>();
            foreach (var (holder, what) in holds.All)
                told.Add($"{holder}: {what}");
            return string.Join(", ", told);
        }
    }

    static Control HeldBy(Component by)
    {
        foreach (var (holder, what) in holds.All)
            if (holder == by)
                return what;
        return Control.None;
    }

    static void Settle()
    {
        var before = taken;
        taken = Control.None;
        foreach (var (_, what) in holds.All)
            taken |= what;
        if (taken == before || GameManager.Instance is not { } hub)
            return;
        if (GameManagerMultiplayer.Instance is { } match)
        {
            match.mUIControllerMultiplayer.ControlsChanged();
            return;
        }
        hub.playerController.IfExists()?.ControlsChanged();
        hub.mhud.IfExists()?.ControlsChanged(taken);
    }
}
