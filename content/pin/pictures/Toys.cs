/*
 * Builds the puzzle's figures, objects and signs from lists of puffs, each a colour with an
 * outline in SVG path notation or a Ball, plus optional softness, thickness or line width. The
 * outlines are drawn around the point (0, 0), with y pointing down, and mostly stay within about
 * 50 units of it. The lists go through Of or Bare, which differ only in the edge they pass to
 * Puffed.Picture, and the results are kept in static fields, so everybody who shows a toy shares
 * one picture. Constants hold the outlines that several toys use, while HiveOf and Whirl build
 * parts or pictures that come in variants.
 */
using static Content.Widgets.Puffed;

namespace PullTheString;

/// <summary>The clay things of the puzzles.</summary>
// csharpier-ignore
static class Toys
{
    /// <summary>
    /// Only toys made with Of get this edge; those made with Bare pass 0 in its place. A change
    /// here therefore alters the rock, the water and the heart, but not the crate, the door or the
    /// flame. To give a single toy an edge or take it away, switch it between Of and Bare and leave
    /// this value alone.
    /// </summary>
    const float Edge = 3.5f;
    const string Droplet = "M0-42Q30 0 30 14A30 28 0 1 1-30 14Q-30 0 0-42z",
        Blaze = "M2-46Q8-22 22-30Q38-4 34 16Q28 42 0 42T-34 16Q-38-6-24-22Q-20-8-12-12Q-16-30 2-46z",
        Heartwood = "M0-8Q20 12 17 24Q13 39 0 39T-17 24Q-19 10 0-8z";

    /// <summary>
    /// Parts are listed from back to front, so their order matters. The crow's white eye has a
    /// radius of 6.5 around (22, -15), and its pupil has a radius of 3 around (24, -14). The pupil
    /// lies wholly inside the white and would vanish if it came first. The names in this class all
    /// differ, and a new toy should keep to that. The parts may also come as one ready list, as for
    /// the hive, which adds its door after the puffs from HiveOf so that the door ends up in front.
    /// </summary>
    static Picture Of(string name, params Puff[] parts) => Puffed.Picture("pin " + name, Edge, parts);

    /// <summary>A toy without a paper edge, because it appears in large numbers or is built into the board.</summary>
    static Picture Bare(string name, params Puff[] parts) => Puffed.Picture("pin " + name, 0, parts);

    // -- things that fall

    public static readonly Picture Rock = Of(
            "rock",
            new Puff("9A93A8", "M-38 8-28-26-2-38 30-26 40 4 26 34-20 36z", Soft: 8, Thick: 18),
            new("B9B3C4", "M-24-18-2-28 14-20-6-6z", Soft: 4, Thick: 4),
            new("6E667E", "M10 6 18 14 12 26", Line: 3)
        ),
        Hive = Of("hive", [.. HiveOf(), new(Tone.Wood.Deep, Ball(0, 10, 9, 10), Thick: 2)]),
        Banana = Of(
            "banana",
            new Puff("FFD83A", "M-38-22Q-22 14 38-2Q34 30 0 32Q-42 26-38-22z", Soft: 6),
            new(Tone.Wood.Lip, "M-38-22-36-34", Line: 8),
            new("E9A81E", "M-28 4Q-8 28 28 10", Line: 2.5f)
        ),
        Bomb = Of(
            "bomb",
            new Puff("E9C89A", "M12-30Q18-46 34-40", Line: 6),
            new("8B7F9A", "M0-34 20-26 14-14-6-22z", Soft: 4),
            new("4A3D5E", Ball(0, 4, 31)),
            new("FF7A2E", Ball(36, -40, 6))
        ),
        Cake = Of(
            "cake",
            new Puff("C9793F", "M-36-4H36V30Q0 42-36 30z", Soft: 6, Thick: 12),
            new("FFF3DC", "M-35 16Q0 26 35 16", Line: 6),
            new("FF9CC4", "M-38-12Q0-28 38-12V2Q30 14 22 2Q12 16 2 4Q-8 16-18 2Q-30 14-38 2z", Soft: 5),
            new("E5303C", Ball(0, -28, 10))
        ),
        Fridge = Of(
            "fridge",
            new Puff("8FDCCF", "M-27-40H27V40H-27z", Soft: 14, Thick: 12),
            new("3E9A90", "M-32-12H32", Line: 2.5f),
            new(Tone.Chalk, "M-21-32V-21M-21-2V16", Line: 5),
            new(Tone.Tomato.Face, Ball(14, 6, 5)),
            new(Tone.Honey.Face, Ball(6, 20, 4))
        ),
        Crow = Of(
            "crow",
            new Puff("3B3050", "M-18-2-46-12-42 2-46 14-16 14z", Soft: 4),
            new(Tone.Honey.Face, "M28-18 49-8 28-2z", Soft: 3),
            new("4A3D66", Ball(-2, 8, 26, 18)),
            new("4A3D66", Ball(19, -12, 16)),
            new("FFFFFF", Ball(22, -15, 6.5f)),
            new(Tone.Night, Ball(24, -14, 3)),
            new(Tone.Tomato.Face, "M14-25 30-19", Line: 3)
        ),
        Wing = Bare("wing", new Puff("65558A", "M12 2Q14-30-10-46L-12-34-24-40-22-26-32-26Q-26-6-14 4z", Soft: 4));

    // -- things that stay in place

    public static readonly Picture Spikes = Bare(
            "spikes",
            new Puff("DDE3EE", "M-42 28-28-34-14 28z", Soft: 3),
            new("DDE3EE", "M14 28 28-34 42 28z", Soft: 3),
            new("F2F5FA", "M-15 28 0-46 15 28z", Soft: 3),
            new(Tone.Tomato.Face, "M-42 32H42", Line: 10)
        ),
        Flame = Bare("flame", new Puff("FF5A24", Blaze, Soft: 3), new("FFD23E", Heartwood, Soft: 3)),
        Logs = Bare("logs", new Puff(Tone.Wood.Lip, "M-38 8 38-6", Line: 13), new("A5622F", "M-38-6 38 8", Line: 13)),
        Tub = Of(
            "tub",
            new Puff("62CBFF", Ball(0, -14, 42, 6), Thick: 3),
            new("AEB8CC", "M-45-12H45L39 12H-39z", Soft: 4, Thick: 6),
            new("DDE3EE", "M-46-11H46", Line: 5),
            new("8793AD", "M-41 3H41", Line: 2)
        ),
        Ice = Bare(
            "ice",
            new Puff("B4E8FF", "M-40-40H40V40H-40z", Soft: 12, Thick: 10),
            new("FFFFFF", "M-28-6-6-28M-26 12 12-26", Line: 5)
        ),
        Crate = Bare(
            "crate",
            new Puff("9C5A2B", "M-42-42H42V42H-42z", Soft: 6, Thick: 5),
            new("E0A060", "M-34-34 34 34M34-34-34 34", Line: 11),
            new("F0B878", "M-38-38H38V38H-38z", Line: 12)
        ),
        Door = Bare(
            "door",
            new Puff(Tone.Cream.Face, "M-26 46V-22A26 24 0 0 1 26-22V46z", Soft: 3, Thick: 5),
            new(Tone.Tomato.Face, "M-21 46V-22A21 19 0 0 1 21-22V46z", Thick: 5),
            new("FFE9A0", Ball(0, -18, 10), Thick: 3),
            new("C9443F", "M-12 8H12V36H-12z", Line: 2),
            new(Tone.Gold, Ball(14, 2, 3.5f))
        ),
        Window = Bare(
            "window",
            new Puff(Tone.Cream.Face, "M-34 40V-14A34 30 0 0 1 34-14V40z", Soft: 4, Thick: 5),
            new("A9E2FA", "M-27 34V-14A27 23 0 0 1 27-14V34z", Thick: 1),
            new("FFFFFF", "M-20 24Q-20 14-11 17Q-4 6 4 17Q14 14 14 24z", Thick: 3),
            new(Tone.Cream.Face, "M0-38V36M-28 0H28", Line: 4),
            new(Tone.Cream.Lip, "M-39 42H39", Line: 7)
        ),
        Portrait = Bare(
            "portrait",
            new Puff("F2B23A", Ball(0, 0, 36, 44), Thick: 6),
            new("6A3B72", Ball(0, 0, 28, 36), Thick: 1),
            new("F29A4A", "M-17-22-15-6H15L17-22 6-14H-6z", Soft: 3),
            new("F29A4A", Ball(0, 22, 14, 11)),
            new("F9AE5E", Ball(0, -1, 18, 15)),
            new(Tone.Ink, "M-8-4V-1M8-4V-1M-3 6 0 8 3 6", Line: 2.5f)
        ),
        Armchair = Bare(
            "armchair",
            new Puff("C9443F", "M-26-34H26V24H-26z", Soft: 18),
            new(Tone.Tomato.Face, "M-36 2V30M36 2V30", Line: 17),
            new("F47A6C", "M-24 22H24", Line: 18),
            new(Tone.Wood.Lip, "M-32 40V43M32 40V43", Line: 6)
        ),
        PortalIn = Whirl("portal in", "7B3FD0", "D9A8FF"),
        PortalOut = Whirl("portal out", "E8761E", "FFE08A"),
        Screw = Of("screw", new Puff(Tone.Gold, Ball(0, 0, 38)), new(Tone.Honey.Deep, "M-18-18 18 18", Line: 9)),
        Knob = Of(
            "knob",
            new Puff(Tone.Mint.Face, Ball(0, 0, 42), Thick: 14),
            new(Tone.Chalk, "M-16-10 0-28 16-10zM-16 10 0 28 16 10z", Soft: 7, Thick: 5)
        );

    /// <summary>A hive without its door, which the caller adds.</summary>
    public static Puff[] HiveOf() =>
        [
            new("E9961E", Ball(0, 26, 28, 14)),
            new(Tone.Honey.Face, Ball(0, 9, 40, 16)),
            new("FFCB45", Ball(0, -11, 36, 15)),
            new("FFD966", Ball(0, -28, 22, 12)),
        ];

    /// <summary>
    /// Both portals share this shape and differ only in name and colours. The spiral is a chain of
    /// arcs that all turn the same way, with radii growing from 7 to 36. An arc's radius must be at
    /// least half the distance between its ends, or SVG rules enlarge it: the first one spans about
    /// 13.4 units, so 7 is just enough. The last point lies about 37.5 from the centre, and half
    /// the line's width adds 3.5, which keeps the end within the disc's radius of 45. The disc is
    /// centred on the origin, so turning the picture leaves its rim in place.
    /// </summary>
    static Picture Whirl(string name, Color dark, Color light) =>
        Bare(
            name,
            new Puff(dark, Ball(0, 0, 45), Thick: 6),
            new(light, "M0 0A7 7 0 0 1 12-6A16 16 0 0 1-4 18A24 24 0 0 1-20-18A32 32 0 0 1 34-12A36 36 0 0 1 6 37", Line: 7)
        );

    // -- things that fly and stick

    public static readonly Picture Pebble = Bare(
            "pebble",
            new Puff("C4BCC9", "M-38 4-26-30 8-38 36-18 38 16 12 38-24 32z", Soft: 12, Thick: 22)
        ),
        Ember = Bare("ember", new Puff("FF6A24", Blaze, Soft: 8), new("FFE04A", Heartwood, Soft: 12)),
        Spark = Bare("spark", new Puff("FFF0B0", "M0-46 11-11 46 0 11 11 0 46-11 11-46 0-11-11z", Soft: 5)),
        Bubble = Bare("bubble", new Puff("F0FAFF", Ball(0, 0, 36), Line: 12)),
        Smoke = Bare("smoke", new Puff("8B8096", Ball(-16, 8, 26)), new("9A90A4", Ball(16, 10, 26)), new("A9A0B2", Ball(0, -14, 26))),
        Bang = Bare(
            "bang",
            new Puff(
                "FF6A24",
                "M0-48 12-22 36-36 26-10 48 2 24 12 34 38 8 24-2 48-12 24-38 34-24 10-48-2-24-12-34-36-10-22z",
                Soft: 3,
                Thick: 5
            ),
            new("FFE04A", "M2-30 10-10 30-2 12 10 6 30-8 12-28 6-12-8z", Soft: 4, Thick: 5)
        ),
        Water = Of("water", new Puff("45B6F7", Droplet)),
        Slime = Of("slime", new Puff("8CDB3A", Droplet)),
        SlimeCap = Bare(
            "slime cap",
            new Puff(
                "8CDB3A",
                "M-36 16Q-34-18 0-18T36 16V34Q30 44 25 32V22Q18 16 12 24Q6 34 0 22Q-8 14-14 24V40Q-22 50-26 36V24Q-34 28-36 16z",
                Soft: 3
            )
        ),
        Cream = Bare(
            "cream",
            new Puff("FF9CC4", "M-34 4Q-38-28 0-30T34 4Q32 20 24 4Q18-8 10 0Q2 16-4-2Q-14-10-20 8Q-28 30-34 4z", Soft: 6),
            new("FFF3DC", Ball(0, -28, 20, 10)),
            new("E5303C", Ball(2, -40, 8))
        ),
        Fish = Of(
            "fish",
            new Puff("F2762B", "M-18 4-42-14V22z", Soft: 5),
            new("FF9A3A", Ball(8, 4, 32, 20)),
            new("FFFFFF", Ball(22, -1, 7)),
            new(Tone.Night, Ball(23, -1, 3))
        ),
        Bee = Bare(
            "bee",
            new Puff("E8F6FF", "M-6-8Q-42-22-38-40-26-56-8-34 0-22-6-8zM0-8Q-6-34 8-46 28-52 26-34 20-16 0-8z", Soft: 3),
            new("FFCB2E", Ball(0, 8, 42, 28)),
            new(Tone.Ink, "M-22-10V26M0-15V31", Line: 11),
            new("FFFFFF", Ball(24, 4, 9), Thick: 4),
            new(Tone.Ink, Ball(27, 6, 4), Thick: 2),
            new(Tone.Ink, "M13-10 34-3M33 22 38 19", Line: 4)
        ),
        Feather = Bare("feather", new Puff("4A3D66", "M-36 38Q-30-24 38-40Q30 24-36 38z")),
        Cage = Bare(
            "cage",
            new Puff("B9A9C9", "M-30 44V-16A30 28 0 0 1 30-16V44M-11 44V-20Q-11-38 0-44Q11-38 11-20V44", Line: 2.6f),
            new(Tone.Plum.Face, "M-32 44H32M-31-20H31", Line: 4),
            new(Tone.Gold, Ball(0, -46, 4))
        ),
        Stars = Bare(
            "stars",
            new Puff(
                "FFD23E",
                "M-34-12-30-2-20 0-30 5-34 14-39 5-48 0-39-2zM34-12 39-2 48 0 39 5 34 14 30 5 20 0 30-2zM0-30 5-19 15-16 5-12 0-2-5-12-15-16-5-19z",
                Soft: 4
            )
        );

    // -- signs that tell the player something

    public static readonly Picture Heart = Of("heart", new Puff("F2506E", "M0 38Q-44 8-40-16Q-32-42 0-18Q32-42 40-16Q44 8 0 38z", Soft: 4)),
        Fist = Of(
            "fist",
            new Puff("574A66", "M-44-14H-8V22H-44z", Soft: 6),
            new("8D7C98", "M-14-22H28V28H-14z", Soft: 20),
            new("4A3D5E", "M16-12H36M16 3H37M16 17H36", Line: 3)
        ),
        Snowflake = Bare("snowflake", new Puff("FFFFFF", "M0-40V40M-35-20 35 20M-35 20 35-20", Line: 13)),
        Cloud = Bare("cloud", new Puff(Tone.Chalk, Ball(0, 0, 46), Thick: 5)),
        Target = Bare(
            "target",
            new Puff(Tone.Tomato.Face, Ball(0, 0, 46), Thick: 5),
            new(Tone.Chalk, Ball(0, 0, 38), Thick: 3),
            new(Tone.Tomato.Face, "M0-52V-38M0 52V38M-52 0H-38M52 0H38", Line: 7)
        ),
        Hand = Of(
            "hand",
            new Puff(Tone.Chalk, "M-8-40Q0-50 7-40V-10Q34-12 34 6Q34 30 22 40H-6Q-16 28-32 8Q-28-4-8 10z", Soft: 4),
            new(Tone.Plum.Face, "M-8 42H24", Line: 10)
        );
}
