/*
 * Builds the menus' clay pictures from SVG path data and registers them as resources. While the
 * type is being initialised, each picture field goes through Clay, which adds the finished picture
 * to one shared list and hands it back. Table then turns that list into entries whose factories
 * return those same instances. Disc, Egg and Slices generate the shapes that would be tedious to
 * write by hand. As in SVG, y grows downwards.
 */
namespace Content.Menus;

/// <summary>Clay pictures for the menus, each of which stands for a mode, a gift or a shop.</summary>
static class MenuStickers
{
    const float Edge = 4.5f;

    /// <summary>
    /// Must stay above the pictures: static fields are initialised from top to bottom, and Clay
    /// adds to this list while the fields below are being set.
    /// </summary>
    static readonly List<Picture> all = [];

    /// <summary>
    /// These too must precede the pictures. A colour moved below them would still compile, but
    /// would be read before it had its value.
    /// </summary>
    static readonly Color gold = Tone.Gold,
        red = Tone.Tomato.Face,
        mint = Tone.Mint.Face,
        plum = Tone.Plum.Face,
        sky = Tone.Sky.Face,
        cream = "FFF3DC",
        wood = Tone.Wood.Face;

    // csharpier-ignore
    public static readonly Picture
        Bell = Clay("bell", new(wood, "M0-20V-40", Line: 13), new("C97F18", Disc(5, 36, 9)),
            new(gold, "M-36 28Q-24 18-24-2Q-22-24 0-24T24-2Q24 18 36 28z", Soft: 8), new("FFD95E", "M-36 28H36", Line: 10)),
        Pin = Clay("pin", new(red, Disc(-24, -24, 15)), new(mint, Disc(16, 32, 11)), new(sky, Disc(-10, 36, 8)),
            new(gold, "M-40 18 14-8", Line: 10), new(gold, Disc(28, -15, 14), Line: 9)),
        Chair = Clay("chair", new(wood, "M-24 24-28 42M24 24 28 42", Line: 9), new("A866B8", "M-22-38H22L26 10H-26z", Soft: 12, Thick: 14),
            new("B97CC8", "M-28 10H28V24H-28z", Soft: 10), new(plum, "M-34-4V20M34-4V20", Line: 15), new(red, "M-14 6Q0-12 14 6Q0 12-14 6z", Soft: 6)),
        Mallet = Clay("mallet", new(wood, "M-30 38 8-8", Line: 12), new(gold, "M-12-28 0-43 45-7 33 8z", Soft: 8),
            new(red, "M-6-20 8-39 38-15 24 4z", Soft: 12)),
        Flag = Clay("flag", new(red, "M-22-36Q-6-46 8-34T40-32V4Q22 12 8 0T-22 0z", Soft: 5, Thick: 10), new(cream, Disc(8, -17, 8), Thick: 4),
            new(wood, "M-27-36V42", Line: 9), new(gold, Disc(-27, -40, 8))),
        Wheel = Clay("wheel", [new(wood, Disc(0, 4, 43), Thick: 9), .. Slices(), new(gold, Disc(0, 4, 8)), new(red, "M-8-46H8L0-28z", Soft: 6)]),
        Bag = Clay("bag", new(gold, "M-15-12Q-16-42 0-42T15-12", Line: 7), new(red, "M-31-14H31L35 38H-35z", Soft: 8, Thick: 14),
            new(cream, "M-31-14H31V-8H-31z", Soft: 8), new(gold, "M0-1 5 9 16 10 8 18 10 29 0 24-10 29-8 18-16 10-5 9z", Soft: 4)),
        Masks = Clay("masks", new(plum, Disc(17, -8, 27)), new(cream, Disc(10, -10, 6) + Disc(29, -10, 6), Thick: 3),
            new(Tone.Plum.Deep, "M3-21 16-16M36-21 23-16M13 8Q20 2 27 8", Line: 4), new("FFB070", Disc(-17, 14, 27)),
            new(Tone.Plum.Deep, "M-42 4Q-17-4 8 4V14Q-17 18-42 14z", Soft: 3, Thick: 4), new(cream, Disc(-26, 8, 5) + Disc(-8, 8, 5), Thick: 3),
            new(Tone.Tomato.Deep, "M-27 26Q-17 34-7 26", Line: 4)),
        Clock = Clay("clock", new(gold, Disc(-26, -28, 14) + Disc(26, -28, 14)), new(mint, Disc(0, 6, 38)), new(cream, Disc(0, 6, 28), Thick: 4),
            new(plum, "M0-12V6L13 14", Line: 6)),
        Hub = Clay("hub", new("F2A01E", Disc(0, 0, 40)), new(red, Disc(0, 0, 24))),
        Needle = Clay("needle", new(red, "M-22-18A22 22 0 1 1 22-18L0 42z", Soft: 5), new(gold, Disc(0, -20, 9))),
        Chest = Clay("chest", new(wood, "M-38-4Q-38-32-16-32H16Q38-32 38-4V34H-38z", Soft: 6, Thick: 14), new(Tone.Wood.Lip, "M-38-2H38", Line: 4),
            new(gold, "M-22-31V34M22-31V34", Line: 8), new(gold, "M-6-8H6V10H-6z", Soft: 6)),
        HensEggs = Clay("hen's eggs", new("F6D2A8", "M10-42C24-42 36-16 36 0A26 26 0 0 1-16 0C-16-16-4-42 10-42z"),
            new(Tone.Chalk, "M-21-32C-7-32 5-6 5 10A26 26 0 0 1-47 10C-47-6-35-32-21-32z"),
            new(Tone.Plum.Deep, "M-44 4-35-3-27 6-19-3", Line: 2.5f),
            new("FFFFFF", "M-12 30Q-14 16 4 15Q14 6 30 12Q48 14 46 29Q46 43 26 42Q12 48 2 42Q-11 41-12 30z", Thick: 4), new("FFB81E", Disc(18, 27, 11))),
        UpperShell = Clay("upper shell", new Puff("F8B8D0", "M-31 0Q-24-42 0-42T31 0L20-9 10 2 0-9-10 2-20-9z", Soft: 3)),
        LowerShell = Clay("lower shell", new Puff("F8B8D0", "M-32 4Q-34 42 0 42T32 4L20-5 10 6 0-5-10 6-20-5z", Soft: 3));

    /// <summary>Eggs for one, two and three ads still to be watched. The fewer ads are left, the more cracks the egg has.</summary>
    public static readonly Picture[] Eggs =
    [
        Egg(1, new Puff("6B3450", "M-30 0-20-9-10 2 0-9 10 2 20-9 30 0M0-9-5-22 3-30", Line: 3.5f)),
        Egg(2, new Puff("6B3450", "M-30 0-20-9-10 2 0-9", Line: 3.5f)),
        Egg(3),
    ];

    /// <summary>
    /// Reading the list here makes the type initialise first, so the pictures in the fields are
    /// already in it. The picture's name becomes part of the key, as in "Stickers/bell", so
    /// renaming one changes where it is found.
    /// </summary>
    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Table() =>
        all.Select(picture => ($"Stickers/{picture.Name}", (Func<object?>)(() => picture)));

    public static Picture Item(ItemName item) => Resources.Get<Picture>($"ItemPictures/{item}")!;

    /// <summary>
    /// Parts are listed from back to front, as in the clock: bells, body, dial, hands.
    /// </summary>
    public static Picture Clay(string name, params Puff[] parts)
    {
        all.Add(Puffed.Picture(name, Edge, parts));
        return all[^1];
    }

    /// <summary>
    /// Two half circles, because an SVG arc that ends where it starts draws nothing. Disc(5, 36, 9)
    /// gives "M-4 36a9 9 0 1 0 18 0a9 9 0 1 0 -18 0". Each disc begins with its own M, so several
    /// can be joined with + into one part. The invariant culture keeps a decimal comma out of the
    /// path.
    /// </summary>
    public static string Disc(float x, float y, float radius) =>
        FormattableString.Invariant($"M{x - radius} {y}a{radius} {radius} 0 1 0 {radius * 2} 0a{radius} {radius} 0 1 0 {-radius * 2} 0");

    /// <summary>
    /// The cracks come last so that they lie on top of the shell, its band and its spots. Egg(3)
    /// passes none and stays whole.
    /// </summary>
    static Picture Egg(int ads, params Puff[] cracks) =>
        Clay(
            $"egg {ads}",
            [
                new("F8B8D0", "M-32 8Q-26-42 0-42T32 8Q32 42 0 42T-32 8z"),
                new(mint, "M-28 18Q-14 8 0 18T28 18", Line: 7, Thick: 2),
                new(gold, Disc(-11, -22, 5) + Disc(11, -22, 5), Thick: 2),
                .. cracks,
            ]
        );

    static IEnumerable<Puff> Slices()
    {
        // The number of colours must match the 8 that Rim divides the circle by, or the slices
        // would overlap or leave a gap. No two neighbours share a colour, the last and the first
        // included.
        Color[] colors = [red, cream, mint, gold, plum, cream, sky, gold];
        for (var i = 0; i < colors.Length; i++)
        {
            // Slice 0 runs from (0, -31) to (24.7, -20.7), and the last slice ends at Rim(8),
            // which is Rim(0) again after a full turn.
            var (from, to) = (Rim(i), Rim(i + 1));
            yield return new(
                colors[i],
                FormattableString.Invariant($"M0 4L{from.X:0.#} {from.Y:0.#}A35 35 0 0 1 {to.X:0.#} {to.Y:0.#}z"),
                Thick: 2
            );
        }

        // Measures clockwise from the top around (0, 4), the centre of the wheel's wooden disc.
        // The radius of 35 leaves 8 of that disc's 43 showing as a rim, and must equal the radius
        // in the arc above.
        static Vector2 Rim(int slice) => new(35 * MathF.Sin(slice * MathF.Tau / 8), 4 - 35 * MathF.Cos(slice * MathF.Tau / 8));
    }
}
