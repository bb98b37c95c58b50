using Content.Pictures;

namespace Content.CatMode;

/// <summary>The pictures that only the cat game shows.</summary>
static class CatPictures
{
    const float Edge = 4.5f;

    public static readonly Picture Paw = Puffed.Picture(
            "paw",
            0,
            new Puff("FFF8E4", "M0 0C16 0 30 22 26 32S8 34 0 34-22 42-26 32-16 0 0 0z", Soft: 3),
            new Puff("FFF8E4", "M-34-2-36-8M-13-22-14-30M13-22 14-30M34-2 36-8", Line: 19)
        ),
        Box = Puffed.Picture(
            "cardboard box",
            Edge,
            new Puff("C08E4E", "M-36-18-47-32-12-32-4-18zM36-18 47-32 12-32 4-18z", Soft: 3, Thick: 3),
            new Puff("DDAE6E", "M-37-18H37V40H-37z", Soft: 5, Thick: 6),
            new Puff(Palette.Plum, "M0 12C8 12 14 22 12 27S4 27 0 27-10 32-12 27-8 12 0 12z", Thick: 2),
            new Puff(Palette.Plum, "M-16 9V7M-6 0V-2M6 0V-2M16 9V7", Line: 8, Thick: 2)
        ),
        Clothes = Puffed.Picture("shirt", 0, new Puff("FFF8E4", "M-15-34Q0-20 15-34L42-18 32 4 20-2V36H-20V-2L-32 4-42-18z", Soft: 5)),
        Sly = Snapshots.Of("Cat", "b_walk", 640, 35),
        Pouncing = Snapshots.Of("Cat", "b_pounce", 640, 50),
        Dog = Snapshots.Of("Dog", "b_sitdog", 320, 20);

    /// <summary>From her diary.</summary>
    public static readonly Picture LovePage = InAHeart(
            "love page",
            // Everybody knows these ears.
            new("8E78B8", "M-22 8Q-24-4-21-24L-10-13Q0-16 10-13L21-24Q24-4 22 8Q14 22 0 22T-22 8z"),
            new("FFD23E", "M-14-1a5 6 0 1 0 10 0a5 6 0 1 0-10 0zM4-1a5 6 0 1 0 10 0a5 6 0 1 0-10 0z"),
            new("3B2036", "M-9-3v4M9-3v4M-6 12q3 3 6-1q3 4 6 1", Line: 2.6f)
        ),
        CatsPage = InAHeart(
            "cat's page",
            new("2F9BE8", "M-34 1Q-14-25 14-3L33-17Q27 1 33 19L14 5Q-14 27-34 1z"),
            new("FFFFFF", "M-25-4a5 5 0 1 0 10 0a5 5 0 1 0-10 0z"),
            new("3B2036", "M-20-5v2M-8-8q6 9 0 17", Line: 2.6f)
        );

    static Picture InAHeart(string name, params Puff[] beloved) =>
        new(
            name,
            240,
            312,
            canvas =>
            {
                canvas.Clear(((Color)"FFF8E4").ToSkia());
                canvas.Translate(120, 150);
                canvas.Scale(2.3f);
                new Puff("F0508C", "M0 42C-62 0-40-52 0-20C40-52 62 0 0 42z").Draw(canvas, "F0508C");
                foreach (var part in beloved)
                    part.Draw(canvas, part.Color);
                new Puff(Color.White, "M-38-52q6-7 12 0t12 0t12 0t12 0t12 0t12 0M-38 56q6-7 12 0t12 0t12 0t12 0", Line: 2).Draw(
                    canvas,
                    "3B2036"
                );
            }
        );

    /// <summary>One to four blobs.</summary>
    public static readonly Picture[] Jam =
    [
        .. Enumerable
            .Range(1, 4)
            .Select(count =>
                Puffed.Picture(
                    $"{count} blobs of jam",
                    0,
                    new Puff(
                        "8E3FA8",
                        string.Concat(Enumerable.Range(0, count).Select(i => $"M{i * 24 - (count - 1) * 12} -3v6")),
                        Line: 18
                    )
                )
            ),
    ];

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> MadeAhead() =>
        new[] { Sly, Pouncing, Dog }
            .Concat(PowerUps.All.Select(each => each.Picture))
            .Select(picture => ($"Snapshots/{picture.Name}", (Func<object?>)(() => picture)));
}
