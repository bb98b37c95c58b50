using Gloomhall_5;
using JoyStickNew;
using static InLevel;

/// <summary>What gave the player away when she set out after him. The page after the catch tells him about it.</summary>
/// <param name="Says">What happened.</param>
/// <param name="Advice">What to do differently next time.</param>
/// <param name="IsIt">Checks whether this is the reason. Null if whatever sends her after him names the reason itself.</param>
public sealed record Giveaway(string Says, string Advice, Func<NeighbourController, Controller3DExample, bool>? IsIt = null)
{
    public static readonly Giveaway Camera =
            new("Her camera saw you.", "It watches one spot. Walk round it, or be quick into a hiding place!"),
        SlippedIn = new("She was right behind you when you hid.", "Run first, and hide when she is a few steps behind!"),
        Spell = new("She came to, and you were the first thing she saw.", "When a spell wears off, be in another room!");

    /// The first row that fits counts.
    static readonly Giveaway[] seen =
    [
        new("She was still looking for you.", "Stay hidden until she has gone back to her day!", (she, _) => she.Doing == Doing.Pausing),
        new(
            "She came to see what you were up to.",
            "She does that now and then. Keep an eye on her small picture!",
            (she, _) => she.Doing == Doing.Visiting
        ),
        new(
            "You stood beside what she came to look at.",
            "Things that ring or lie around draw her. Be somewhere else by then!",
            (she, _) => she.Doing == Doing.Investigating
        ),
        new(
            "Your own prank had called her.",
            "Set it off, and be out of her way before she comes!",
            (she, _) => she.Doing == Doing.Answering
        ),
        new(
            "You crouched, but in plain sight.",
            "Crouching only helps behind something: a sofa, a table, a hedge!",
            (_, legs) => legs.isCrouch
        ),
        new(
            "She saw you in the doorway.",
            "Shut doors hide you. Find out where she is before you open one!",
            (_, legs) => IsInDoorway(legs.Position)
        ),
        new(
            "You ran straight into her view.",
            "Her small picture shows where she is. Look at it before you run!",
            (_, legs) => legs.IsRunningAhead
        ),
        new(
            "You were too tired to get away.",
            "Get a fizzy pop before you go near her again!",
            (_, _) => EnergyManager.Instance is { IsLowEnergy: true }
        ),
        new("She saw you walk past.", "Wait until her back is turned, and sneak in again!", (_, legs) => legs.Velocity.Length() > 0.3f),
        new("You stood where she could see you.", "When she gasps you still have time: run, and hide!", (_, _) => true),
    ];

    /// <summary>Returns what gave him away, judging by what he and she were doing when she saw him.</summary>
    public static Giveaway Seen(NeighbourController she) => seen.First(row => row.IsIt!(she, Hub.playerController!.controller3DExample));

    static bool IsInDoorway(Vector3 feet) =>
        World.FindAll<DoorManual>().Any(door => door.isOpen && Vector3.Distance(door.Position, feet) < 1);
}
