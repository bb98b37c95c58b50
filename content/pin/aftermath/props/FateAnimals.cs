/*
 * Builds a set of fixed pictures, each from a name and a list of coloured outlines that are
 * painted in list order, so that later layers cover earlier ones. The outlines share one
 * coordinate system whose centre is 0 0 and whose y grows downwards. Shapes with many points come
 * from helpers that return path text or whole layers, and the fields splice these into their own
 * lists. The four hedgehogs all contain the same spines, so a change there alters all of them. The
 * helpers read none of the fields, so the order of the fields does not matter.
 */
using static Content.Widgets.Puffed;
using static PullTheString.FateClay;

namespace PullTheString;

/// <summary>The animals that settle on somebody in the jokes after a lost pin puzzle, and what they leave there.</summary>
static class FateAnimals
{
    /// <summary>
    /// The order of the layers matters: the white of the eye has radius 7.5 and the pupil 3.4, so
    /// the pupil would vanish if it came first. In the same way, hairpins are listed before the
    /// spines, which cover their inner ends. The cobweb's spider hangs on a thread that starts at
    /// 14 22, which is also one of the ends given for the web; move both together.
    /// </summary>
    public static readonly Picture Rook = Of(
            "rook",
            new Puff("F2A01E", "M2 26V44M-8 46H12M14 26V44M6 46H24", Line: 4),
            new("3B3050", "M-10 6-52 20-46 26-54 33-44 37-46 44-8 28z", Soft: 4, Thick: 8),
            new("4A3D66", "M32-20Q42 16 12 30-16 36-24 16-16-8 8-18z", Soft: 6),
            new("4A3D66", "M12-34 2-48 17-43 18-56 28-40z", Soft: 3, Thick: 6),
            new("4A3D66", Ball(24, -24, 18)),
            new("7A68A6", "M14-4Q18 20-8 24L-38 26-30 19-40 14-29 9-36 2Q-10-12 14-4z", Soft: 4, Thick: 9),
            new("C9781A", "M38-18 52-13 37-9z", Soft: 3, Thick: 5),
            new(Tone.Honey.Face, "M37-33Q54-30 57-17L37-15z", Soft: 3, Thick: 8),
            new("FFFFFF", Ball(27, -28, 7.5f)),
            new(Tone.Night, Ball(29.5f, -27, 3.4f)),
            new("3B3050", "M18-37 35-33", Line: 4)
        ),
        // The droppings are on top of a head, and run down from there.
        Droppings = Of(
            "droppings",
            new Puff(
                "FFFDF6",
                "M-36 0Q-34-20-14-24-4-32 8-25 32-24 37-2 42 10 36 24 30 32 26 20 24 8 18 8 12 9 12 17 8 24 4 16 2 6-6 7-14 8-15 18-16 27-22 27-28 26-28 18-28 10-34 12-40 8-36 0z",
                Soft: 6,
                Thick: 12
            )
        ),
        Twigs = Of(
            "nest",
            new Puff("8A5A34", "M-46-14Q-36 26 0 26T46-14Q0 6-46-14z", Soft: 6),
            new("C08A50", "M-40-8-10 20M-24-2 14 22M40-8 10 20M24-2-14 22M-44-12 44-4M44-12-44-4", Line: 4)
        ),
        Eggs = Of(
            "eggs",
            new Puff("DDEBD8", "M-26-24Q-8-10-8 8T-26 30-44 8-26-24z", Soft: 4),
            new("CFE3E8", "M18-28Q38-12 38 8T18 32-2 8 18-28z", Soft: 4)
        ),
        Chicks = Of(
            "chicks",
            new Puff("6A5A86", "M-30-4-34-18-26-8-20-18-18-4zM14-8 10-22 18-12 24-22 26-8z", Soft: 2),
            new("6A5A86", Ball(-25, 14, 19, 20)),
            new("6A5A86", Ball(20, 10, 20, 22)),
            new("FF9A24", "M-38 14-25 4-12 14-25 32z", Soft: 3, Thick: 5),
            new("B0243A", "M-33 15-25 10-17 15-25 26z", Soft: 2, Thick: 2),
            new("FF9A24", "M6 11 20 0 34 11 20 30z", Soft: 3, Thick: 5),
            new("B0243A", "M12 12 20 6 28 12 20 24z", Soft: 2, Thick: 2),
            new("FFFFFF", "M-33 3V4M-17 3V4M11-1V0M29-1V0", Line: 9),
            new(Tone.Ink, "M-33 3V4M-17 3V4M11-1V0M29-1V0", Line: 5)
        ),
        Cobweb = Of(
            "cobweb",
            new Puff("FFFFFF", WebBetween((-52, 0), (-4, -18), (46, -27), (28, 8), (14, 22), (-19, 27)), Line: 2.2f),
            new(Tone.Ink, "M14 22V40", Line: 1.6f),
            new(Tone.Ink, "M2 38Q6 42 14 46 22 42 26 38M1 48 14 47 27 48M4 56 14 50 24 56", Line: 2),
            new("4A3D66", Ball(14, 47, 8)),
            new("FFFFFF", Ball(11, 45, 2.6f) + Ball(17, 45, 2.6f), Thick: 1),
            new(Tone.Ink, "M11.5 45.5V46M17.5 45.5V46", Line: 2.2f, Thick: 1)
        ),
        Hedgehog = Of("curled hedgehog", Spines()),
        HedgehogAsBun = Of("hedgehog with her hairpins", [.. Hairpins(), .. Spines()]),
        SleepingHedgehog = Of(
            "sleeping hedgehog",
            [.. HedgehogsFace(), new(Tone.Ink, "M-16 8Q-10 14-4 8M4 8Q10 14 16 8M-7 26Q0 31 7 26", Line: 2.4f, Thick: 2)]
        ),
        WakingHedgehog = Of(
            "waking hedgehog",
            [
                .. Hairpins(),
                .. HedgehogsFace(),
                new("FFFFFF", Ball(-10, 8, 7.5f, 8.5f) + Ball(10, 8, 7.5f, 8.5f), Thick: 4),
                new(Tone.Ink, Ball(-8.5f, 9.5f, 4.2f) + Ball(8.5f, 9.5f, 4.2f), Thick: 2),
                new("8A3A34", "M-12 24Q0 40 12 24Q0 28-12 24z", Thick: 2),
            ]
        );

    /// <summary>A spider's web: threads from the centre to each of these ends, and two rings that sag between the threads.</summary>
    static string WebBetween(params (float X, float Y)[] ends)
    {
        // Each thread starts with its own move to the centre, which keeps the threads separate.
        // Invariant formatting keeps the decimal point; a decimal comma would split one coordinate
        // into two.
        var web = string.Concat(ends.Select(end => FormattableString.Invariant($"M0 0L{end.X} {end.Y}")));
        // The rings cross every thread at 42% and 78% of its length.
        foreach (var round in (float[])[0.42f, 0.78f])
            for (var i = 0; i < ends.Length; i++)
            {
                // The remainder closes the ring: with six ends, the last is joined to the first.
                // The ends must be listed in order around the centre, or the rings would cross
                // themselves.
                var (from, to) = (ends[i], ends[(i + 1) % ends.Length]);
                // A factor of 0.5 would put the control point on the middle of a straight line;
                // 0.36 pulls it towards the centre. Between -52 0 and -4 -18 on the inner ring, it
                // is at about -8.5 -2.7 instead of -11.8 -3.8.
                var sag = 0.36f * round;
                web += FormattableString.Invariant(
                    $"M{from.X * round} {from.Y * round}Q{(from.X + to.X) * sag} {(from.Y + to.Y) * sag} {to.X * round} {to.Y * round}"
                );
            }
        return web;
    }

    /// <summary>The spines of a curled-up hedgehog, drawn as overlapping rings.</summary>
    static Puff[] Spines()
    {
        // The largest ring comes first, because each ring is filled and would hide any smaller one
        // beneath it.
        return [Ring("5A3A2A", 49, 24), Ring("7C5236", 41, 20), Ring("A06E48", 32, 17), Ring("C08C5E", 22, 12), Ring("DDB080", 12, 8)];

        static Puff Ring(Color color, float reach, int count)
        {
            var outline = "";
            // Every spine takes two points, a tip and a notch, so 24 spines make 48 points.
            for (var i = 0; i < 2 * count; i++)
            {
                // The steps of half a spine add up to one full turn. Adding the reach only turns
                // the ring, so that the spines of different rings do not line up: the ring of 12
                // and 8 starts at 270 degrees, the one of 22 and 12 at 330.
                var (sin, cos) = MathF.SinCos((i + reach) * MathF.PI / count);
                // Even points are tips and odd ones notches: 49 and about 36 for the outermost
                // ring. The next ring reaches 41 and so covers those notches.
                var far = i % 2 == 0 ? reach : reach * 0.74f;
                // The factor 0.92 flattens the ball a little, to about 45 in height for 49 in
                // width.
                outline += FormattableString.Invariant($"{(i == 0 ? 'M' : 'L')}{far * cos} {far * sin * 0.92f}");
            }
            return new(color, outline + "z", Soft: 1, Thick: 9);
        }
    }

    /// <summary>Hairpins that stick out of whatever serves as her bun.</summary>
    static Puff[] Hairpins() =>
        [
            new("F2C22E", "M-30-20-54-38M36 20 54 32", Line: 4.5f),
            new("2F9A8E", "M30-24 50-46M-36 18-55 28", Line: 4.5f),
            new("E5506A", Ball(-54, -38, 3.5f) + Ball(51, -46, 3.5f)),
        ];

    /// <summary>A hedgehog without its eyes and mouth. These differ, because it sleeps in one picture and wakes in the other.</summary>
    static Puff[] HedgehogsFace() =>
        [
            .. Spines(),
            new("B07A4C", Ball(-21, -8, 8) + Ball(21, -8, 8)),
            new("FBDDB2", "M0 4Q8-12 20-6 32 2 27 18 20 34 0 35-20 34-27 18-32 2-20-6-8-12 0 4z", Soft: 5, Thick: 12),
            new("F59A8A", Ball(-19, 20, 5, 4) + Ball(19, 20, 5, 4), Thick: 2),
            new(Tone.Ink, Ball(0, 18, 6, 5)),
            new("FBDDB2", Ball(-17, 38, 7, 6) + Ball(17, 38, 7, 6)),
        ];
}
