/*
 * Supplies the data and drawings of a flag hunt: its ticket, the five power-ups and the badges.
 * PowerUps is built once, whereas Badges makes a new list with new records at each read. Those
 * records still share their pictures, because Badge keeps in rosettes what Rosette has drawn for
 * each type. The screens of the hunt turn these lists into buttons, cards and slots one by one, so
 * the order of the entries here is also their order there.
 */
using static BadgeType;
using static Content.Menus.MenuStickers;

namespace Content.FlagHunt;

/// <summary>The power-ups and the badges: their names, what they do, and their pictures.</summary>
static class FlagHuntLooks
{
    /// <summary>The ticket for a flag hunt. It is blue, so that nobody mistakes it for the ticket that buys footsteps.</summary>
    public static readonly Picture Ticket = Clay(
        "hunt ticket",
        new(Tone.Sky.Face, "M-42-14 34-30 42 10-34 28z", Soft: 6, Thick: 7),
        new("FFF3DC", "M-25-13 26-24 32 7-20 18z", Soft: 3, Thick: 3),
        new(Tone.Tomato.Face, "M-7-15 18-11-3 0z", Soft: 3),
        new(Tone.Wood.Face, "M-7-15-2 11", Line: 3.5f)
    );

    /// <summary>
    /// The position in this list also decides the key: both the cards before the hunt and the
    /// buttons during it use Key.D1 + index, so the sheet is on 1 and the specs are on 5. An entry
    /// inserted in the middle moves the keys of all that follow. The sheet, the shoes and the
    /// magnet promise to last for the rest of the hunt, which holds only while FlagHuntScreens sets
    /// their durations to the length of the hunt.
    /// </summary>
    public static readonly PowerUpDatabase PowerUps = new()
    {
        powerUps =
        [
            PowerUp(
                PowerUpType.Stealth,
                "Ghost sheet",
                "Put it on, and she looks right through you for the rest of the hunt.",
                Clay(
                    "ghost sheet",
                    new("F2F0FF", "M-32 38V-8Q-32-42 0-42T32-8V38L21 28 11 38 0 28-11 38-21 28z", Soft: 5),
                    new(Tone.Ink, Disc(-12, -10, 6) + Disc(12, -10, 6) + Disc(0, 8, 5), Thick: 3)
                )
            ),
            PowerUp(
                PowerUpType.Sprint,
                "Fast shoes",
                "You walk as fast as others run, for the rest of the hunt.",
                Boosters.BoosterScreens.WingedShoe
            ),
            PowerUp(
                PowerUpType.Magnet,
                "Magnet",
                "For the rest of the hunt, a flag comes flying to you as soon as you enter its room.",
                Clay(
                    "magnet",
                    new(Tone.Tomato.Face, "M-24 22V-8A24 24 0 0 1 24-8V22", Line: 22),
                    new("D9DDE6", "M-34 18H-14V38H-34z M14 18H34V38H14z", Soft: 3, Thick: 8)
                )
            ),
            PowerUp(
                PowerUpType.CheckpointWarp,
                "Short cut",
                "Poof! You are back at the base, with every flag you were carrying.",
                Clay(
                    "short cut",
                    new(Tone.Plum.Face, Disc(0, 0, 42), Thick: 10),
                    new(Tone.Honey.Light, "M2 2Q10-4 2-10T-14 0 2 19 23-2 0-28-30-2", Line: 7)
                )
            ),
            PowerUp(
                PowerUpType.SeeThrough,
                "X-ray specs",
                "You see every flag through walls and floors, for the rest of the hunt.",
                Clay(
                    "specs",
                    new(Tone.Mint.Face, Disc(-22, 0, 22) + Disc(22.5f, 0, 22)),
                    new(Tone.Chalk, Disc(-22, 0, 15) + Disc(22, 0, 15), Thick: 4),
                    new(Tone.Tomato.Face, "M-22 0q4-3 0-6t-8 4 6 11M22 0q4-3 0-6t-8 4 6 11", Line: 3.5f)
                )
            ),
        ],
    };

    // csharpier-ignore
    public static List<BadgeData> Badges =>
    [
        Badge(FlagCapturer,   "Flag catcher",  $"Bring {Constant.FlagCapturer} flags home in all",     Tone.Tomato, "M-10 18V-18L16-9-10 0"),
        Badge(GadgetChampion, "Gadget champ",  $"Take the short cut {Constant.GadgetChamp} times",    Tone.Mint,   "M-1 1a5 5 0 0 1 10 0 12 12 0 0 1-24 0 17 17 0 0 1 26-15"),
        Badge(Speedster,      "Speedster",     "Put on the fast shoes 15 times",                      Tone.Honey,  "M5-18-9 2H8L-5 18"),
        Badge(FlagVeteran,    "Flag veteran",  $"Bring {Constant.FlagVeteran} flags home in one hunt", Tone.Wood,   "M-14 0 0-12 14 0M-14 14 0 2 14 14"),
        Badge(Collector,      "Collector",     "Try each of the five power-ups",                      Tone.Sky,    "M-12-12h.1M12-12h.1M0 0h.1M-12 12h.1M12 12h.1"),
        Badge(SilentShadow,   "Silent shadow", "Bring all flags home uncaught",                       Tone.Plum,   "M6-16A16 16 0 1 0 16 6 14 14 0 0 1 6-16"),
        Badge(PerfectRun,     "Perfect run",   "Bring 5 flags home uncaught, no power-ups",           Tone.Mint,   "M-14 1-4 12 15-12"),
        Badge(ComebackKid,    "Comeback kid",  "Bring a flag home in a hunt where she catches you", Tone.Tomato, "M-6-16-15-7-6 2M-14-7H4A11 11 0 0 1 4 15H-8"),
        Badge(Everywhere,     "Everywhere",    "A legend: nobody has ever earned it",                 Tone.Locked, "M-9-9Q-8-18 2-17T8-5Q0 0 0 6M0 17h.1"),
    ];

    static PowerUpData PowerUp(PowerUpType type, string name, string does, Picture icon) =>
        new()
        {
            type = type,
            displayName = name,
            description = does,
            icon = icon,
        };

    /// <summary>
    /// Static fields are filled from top to bottom, so this is still null while Ticket and PowerUps
    /// are built. Badges gets by because it is a property, read later. As an initialised field
    /// above this line, it would call Badge before the dictionary exists.
    /// </summary>
    static readonly Dictionary<BadgeType, Picture> rosettes = [];

    /// <summary>
    /// On the first request for a type, the assignment at the end both stores the new rosette and
    /// returns it. Later requests find it by type alone, so a different tone or sign for the same
    /// type has no effect once its picture has been made.
    /// </summary>
    static BadgeData Badge(BadgeType type, string title, string description, Tone tone, string sign) =>
        new()
        {
            type = type,
            title = title,
            description = description,
            icon = rosettes.TryGetValue(type, out var made) ? made : rosettes[type] = Rosette($"badge {type}", tone, sign),
        };

    /// <param name="sign">The strokes of the sign, as an SVG path around the centre of the rosette.</param>
    public static Picture Rosette(string name, Tone tone, string sign)
    {
        // Has to stay even: points alternate between tip and notch, and the last one, a notch,
        // must meet the first one, a tip. 28 points give 14 teeth.
        const int Points = 28;
        // Each point starts straight on the y axis, 38 from the centre for a tip or 33 for a
        // notch, and is then turned by its share of a full circle, about 12.9 degrees a step.
        // Point 0 is therefore (0, 38), and point 1 is about (-7.3, 32.2).
        var rim = Enumerable
            .Range(0, Points)
            .Select(i => Vector2.Transform(new(0, i % 2 == 0 ? 38 : 33), Matrix3x2.CreateRotation(i * MathF.Tau / Points)));
        // The parts are the two ribbon tails, the golden rim, the coloured disc and the sign. The
        // disc has a radius of 27, so even at a notch 6 units of gold remain around it. The rim is
        // formatted with the invariant culture, because a decimal comma would break the numbers of
        // the path.
        return Puffed.Picture(
            name,
            4.5f,
            new(tone.Lip, "M-24 14-34 46-19 42-10 50-2 20z M24 14 34 46 19 42 10 50 2 20z", Soft: 3, Thick: 5),
            new(
                Tone.Gold,
                $"M{string.Join(' ', rim.Select(p => FormattableString.Invariant($"{p.X:0.0} {p.Y:0.0}")))}z",
                Soft: 4,
                Thick: 8
            ),
            new(tone.Face, Disc(0, 0, 27), Thick: 6),
            new(Tone.Chalk, sign, Line: 7)
        );
    }
}
