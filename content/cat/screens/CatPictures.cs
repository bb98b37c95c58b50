/*
 * Draws the cat game's icons, valentines and jam blobs from vector paths, and takes three more
 * pictures as snapshots of the models. They are made once, as static fields set from top to
 * bottom. OnDisc and InAHeart put a sign or an animal on a shared background, and MadeAhead hands
 * the snapshots and the power-ups' pictures to the resource table. Jam is stored by count minus
 * one: Jam[2] has three blobs, at x -24, 0 and 24.
 */
using Content.Pictures;

namespace Content.CatMode;

/// <summary>Pictures unique to the cat game.</summary>
static class CatPictures
{
    /// <summary>
    /// Given to the box and the disc signs; the other small pictures pass 0. As a const it is ready
    /// before static fields are set, so its place in the class doesn't matter.
    /// </summary>
    const float Edge = 4.5f;

    /// <summary>
    /// Paths use SVG letters with y growing downwards, so the middle toes at y -22 to -30 sit above
    /// the pad. A puff with Line is a stroke of that width; one without is a filled shape. Later
    /// puffs lie over earlier ones, which is why the box comes before the paw mark on it.
    /// </summary>
    public static readonly Picture Paw = Puffed.Picture(
            "paw",
            0,
            new Puff("FFF8E4", "M0 0C16 0 30 22 26 32S8 34 0 34-22 42-26 32-16 0 0 0z", Soft: 3),
            new Puff("FFF8E4", "M-34-2-36-8M-13-22-14-30M13-22 14-30M34-2 36-8", Line: 19)
        ),
        Landing = OnDisc(Tone.Sky, "landing place", new Puff("FFF8E4", "M0 14V-22M-15-8 0-23 15-8M-20 24H20", Line: 11)),
        Tracks = OnDisc(
            Tone.Mint,
            "paw prints",
            new Puff("FFF8E4", "M0 0C10 0 18 13 16 19S5 20 0 20-13 25-16 19-10 0 0 0z", Soft: 2),
            new Puff("FFF8E4", "M-20-1-21-5M-8-13-8-18M8-13 8-18M20-1 21-5", Line: 11)
        ),
        Box = Puffed.Picture(
            "cardboard box",
            Edge,
            new Puff("C08E4E", "M-36-18-47-32-12-32-4-18zM36-18 47-32 12-32 4-18z", Soft: 3, Thick: 3),
            new Puff("DDAE6E", "M-37-18H37V40H-37z", Soft: 5, Thick: 6),
            new Puff(Palette.Plum, "M0 12C8 12 14 22 12 27S4 27 0 27-10 32-12 27-8 12 0 12z", Thick: 2),
            new Puff(Palette.Plum, "M-16 9V7M-6 0V-2M6 0V-2M16 9V7", Line: 8, Thick: 2)
        ),
        Gust = Puffed.Picture(
            "gust",
            0,
            new Puff("FFF8E4", "M-42-14H14C36-14 36-42 16-42C6-42 2-34 6-28", Line: 9),
            new Puff("FFF8E4", "M-42 4H30C48 4 48 30 30 30C22 30 18 24 20 18", Line: 9),
            new Puff("FFF8E4", "M-42 22H0C14 22 14 42 0 42", Line: 9)
        ),
        Clothes = Puffed.Picture("shirt", 0, new Puff("FFF8E4", "M-15-34Q0-20 15-34L42-18 32 4 20-2V36H-20V-2L-32 4-42-18z", Soft: 5)),
        Sly = Snapshots.Of("Cat", "b_walk", 640, 35),
        Pouncing = Snapshots.Of("Cat", "b_pounce", 640, 50),
        Dog = Snapshots.Of("Dog", "b_sitdog", 320, 20);

    /// <summary>
    /// Has to stay above the two heart pictures. Static fields are set in the order they are
    /// written, and InAHeart reads this colour while CatInAHeart is being made; moved below, it
    /// would still hold its default value then.
    /// </summary>
    public static readonly Color HeartRed = "EE2F5B";

    /// <summary>The picture on her valentine.</summary>
    public static readonly Picture CatInAHeart = InAHeart(
            "cat in a heart",
            [
                new("9A7FC8", "M-27-4Q-31-30-25-36Q-14-32-6-16zM27-4Q31-30 25-36Q14-32 6-16z", Soft: 3),
                new("9A7FC8", Puffed.Ball(0, 1, 28, 19), Thick: 16),
            ],
            new("FFA6B8", "M-22-17Q-25-26-23-30Q-17-27-13-20zM22-17Q25-26 23-30Q17-27 13-20z", Thick: 3),
            new("62468E", "M0-16V-9M-8-15L-6-9M8-15L6-9M-26-1H-21M-25 6L-20 5M26-1H21M25 6L20 5", Line: 3.4f, Thick: 3),
            new("FFF6E4", "M-12 11Q-12 4 0 6Q12 4 12 11Q10 18 0 16Q-10 18-12 11z", Thick: 5),
            new("FFE04A", Puffed.Ball(-11, -1, 7, 8) + Puffed.Ball(11, -1, 7, 8), Thick: 4),
            new("2E1A36", Puffed.Ball(-10, -0.5f, 4.2f, 6) + Puffed.Ball(10, -0.5f, 4.2f, 6), Thick: 2),
            new("FFFFFF", "M-11.5-3.5v.1M8.5-3.5v.1", Line: 3.6f, Thick: 1),
            new("FF7F9A", "M-3 6H3L0 9z", Soft: 2),
            new("2E1A36", "M-6 12Q-3 15.5 0 11.5Q3 15.5 6 12", Line: 1.8f, Thick: 1),
            new("FFFFFF", "M-14 9L-36 5M-14 12L-34 14M14 9L36 5M14 12L34 14", Line: 1.7f, Thick: 1)
        ),
        FishInAHeart = InAHeart(
            "fish in a heart",
            [
                new("FFC62E", "M14 1Q28-16 37-14Q33 1 37 16Q28 18 14 1zM-12-12Q0-31 15-23Q12-14 10-6z", Soft: 3),
                new("2FA0F0", Puffed.Ball(-6, 1, 26, 19), Thick: 16),
            ],
            new("1C74C4", "M3-9q6 5 0 10M11-6q5 4 0 8", Line: 2.6f, Thick: 2),
            new("FFC62E", "M-1 6Q10 3 13 12Q5 17-1 6z", Soft: 2),
            new("FF8FA6", Puffed.Ball(-15, 9, 4.5f, 3), Thick: 1),
            new("FFFFFF", Puffed.Ball(-17, -3, 8, 9), Thick: 4),
            new("2E1A36", Puffed.Ball(-18.5f, -2, 4.6f, 6), Thick: 2),
            new("FFFFFF", "M-20.5-5v.1", Line: 4, Thick: 1),
            new("2E1A36", "M-24-11L-28-15M-18-13L-19-19M-12-11L-9-16", Line: 2.2f, Thick: 1),
            new("FF5A4E", "M-30 4Q-37 1-35 6Q-37 11-30 9z", Soft: 4)
        );

    /// <summary>
    /// Puts a circle of radius 40 in the tone's face colour under the sign, so a sign's paths have
    /// to stay within 40 units of the centre to lie on the disc. The sign is spread in after the
    /// disc because it would be covered otherwise.
    /// </summary>
    static Picture OnDisc(Tone tone, string name, params Puff[] sign) =>
        Puffed.Picture(
            name,
            Edge,
            [new(tone.Face, "M-40 0C-40-22-22-40 0-40S40-22 40 0 22 40 0 40-40 22-40 0z", Soft: 6, Thick: 5), .. sign]
        );

    /// <param name="body">The part that gets a white edge, as if it had been cut out and stuck on.</param>
    static Picture InAHeart(string name, Puff[] body, params Puff[] face)
    {
        // Turns the outline into path numbers. y is negated because paths count downwards, and the
        // invariant culture keeps a decimal comma out of the path. A point (12.34, 5) becomes
        // "12.3 -5". Joined after a single M, the further pairs count as straight lines in SVG, so
        // the heart is a polygon that z closes.
        var outline = HeartShape.Whole(103).Select(at => FormattableString.Invariant($"{at.X:0.#} {-at.Y:0.#}"));
        // Laid from back to front: a red square, the raised heart in the same red, the cream
        // edges, the body, the face. The edges are recoloured copies of the body parts, and they
        // come before the whole body so that one part's edge can't cover another part. The cat's
        // two body parts give 1 + 1 + 2 + 2 puffs, and its face adds nine, 15 in all.
        return Puffed.Large(
            name,
            [
                new(HeartRed, "M-58-58H58V58H-58z", Thick: 1),
                new(HeartRed, $"M{string.Join(' ', outline)}z", Soft: 3, Thick: 22),
                .. body.Select(part => part with { Color = "FFF6E4", Soft = 8, Thick = 3 }),
                .. body,
                .. face,
            ]
        );
    }

    /// <summary>One to four blobs of jam, which her fingers have left on the keys of her strongbox.</summary>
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

    /// <summary>
    /// The key is "Snapshots/" plus the picture's name, so two pictures of the same name would
    /// claim the same key. The cast is needed: without it the lambda would return Picture, and a
    /// tuple holding that isn't the tuple type promised here.
    /// </summary>
    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> MadeAhead() =>
        new[] { Sly, Pouncing, Dog }
            .Concat(PowerUps.All.Select(each => each.Picture))
            .Select(picture => ($"Snapshots/{picture.Name}", (Func<object?>)(() => picture)));
}
