/*
 * Lists the products of the sample ads and makes their pictures. `Pictures` registers a sticker
 * for each product and for each of the witness's poses under a path built from the product's name
 * or the pose, and `Picture` and `Witness` fetch them by the same paths. The backgrounds aren't
 * registered; they are made at first use and kept in the product. `SampleAd` shows the products in
 * the order of `All`, and `Pages` makes a page for each.
 */
using Content.Pictures;
using static ItemName;

namespace Content.Services;

/// <summary>One of the things that the sample ads sell, none of which exists. Dame Vorla has tried each, and says so.</summary>
/// <param name="Before">Her pose until she has tried it.</param>
sealed record Ware(
    string Name,
    ItemName Looks,
    Tone Tone,
    string Question,
    string Promise,
    string Before,
    string After,
    string Verdict,
    string SmallPrint
)
{
    // csharpier-ignore
    public static readonly Ware[] All =
    [
        new("Eau de Gym Bag", STINKBOMB,  Tone.Plum,   "Want a bus seat all to yourself?", "The scent that enters the room first.",
            "smell",  "stink",   "Unforgettable. I have tried.",          "Do not open. Not even a little."),
        new("Boom-Boom Junior", DRUM,     Tone.Sky,    "Is Sunday morning too quiet?",     "No volume knob. No regrets.",
            "yawn2",  "despair", "WHAT? SPEAK UP, CHILD!",                "Neighbours sold separately."),
        new("Stay-Put", GLUE,             Tone.Mint,   "Guests leaving too early?",        "The glue for people you would miss.",
            "wave",   "fume",    "I have stood here since Tuesday.",      "The lid does not come off either."),
        new("Rocky the Pet", ROCK,        Tone.Honey,  "Not allowed to have a dog?",       "Already knows \"sit\" and \"stay\".",
            "think",  "admire",  "The best pupil I have ever had.",       "Do not teach it \"fetch\" indoors."),
        new("Jitterbug", ITCHPOWDER,      Tone.Tomato, "Two left feet?",                   "One pinch, and you have got the moves.",
            "smug",   "itch",    "I simply cannot stop!",                 "Lasts through four weddings."),
        new("Air Mail Cake", CAKE,        Tone.Sky,    "Can't make it to the party?",      "Delivered straight to the face.",
            "skygaze", "fright", "It arrived very promptly.",             "No plate needed. Towel advised."),
        new("Vanish-o-Box", BOXCARTON,    Tone.Mint,   "Tired of being seen?",             "Nobody ever suspects a box.",
            "nails",  "suspect", "Did that box just sneeze?",             "Box may be visible."),
    ];

    /// <summary>
    /// Must stay the path under which `Pages` registers the product's page, after
    /// `LocalPage.Folder`. The name is part of it and of the sticker's path, so no two products may
    /// share a name.
    /// </summary>
    public string Page => "product/" + Name;
    public Picture Picture => Resources.Get<Picture>($"Stickers/{Name}")!;
    /// <summary>
    /// Made at first use, then kept, so later ads for the product don't paint it again.
    /// </summary>
    public Picture Ground => field ??= Rays.Of(Name, Tone.Light, Tone.Lip, across: 0.32f, from: 0.45f);

    /// <summary>The background for an upright window: just the centre of `Ground`, so that its rays aren't squeezed.</summary>
    public Picture UprightGround => field ??= new(Name, 162, 288, canvas => Painting.Picture(canvas, Ground, new(-124, -72, 516, 288)));

    /// <summary>Registers the pictures, so that they are made in advance.</summary>
    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Pictures()
    {
        foreach (var product in All)
        {
            // Only the path is settled here. The model is built and photographed when the function
            // is called.
            yield return (
                $"Stickers/{product.Name}",
                () => ModelPicture.Of(product.Name, product.Model, yaw: 12, size: 640).Sticker(0.014f)
            );
            // The path holds just the pose, not the product. No pose occurs twice in `All`; a
            // repeated one would register the same path again.
            foreach (var pose in (string[])[product.Before, product.After])
                yield return ($"Stickers/Witness {pose}", () => Snapshots.Of("Vorla", pose, 1100, yaw: -18).Sticker(0.014f));
        }
    }

    /// <summary>
    /// Builds what the sticker shows. Only the stone gets eyes, placed by the bounds of its mesh,
    /// so that item must have a model with a mesh.
    /// </summary>
    SceneObject Model()
    {
        var thing = Copy($"Items/{Looks}");
        if (Looks == ROCK)
            thing.Add(new Model { Mesh = StuckOnEyes(thing.Get<Model>()!.Mesh!.Bounds) });
        return thing;
    }

    /// <summary>Stuck-on eyes, which turn a stone into a pet.</summary>
    static Mesh StuckOnEyes(Box stone) =>
        MeshBuilder.Later(
            "Stuck-on eyes",
            eyes =>
            {
                // Everything about the eyes scales with the stone's width. If it is 1 wide, `size`
                // is 0.24 and the eyes sit 0.132 to either side of the middle.
                var size = stone.Size.X * 0.24;
                foreach (var side in BothSides)
                {
                    // The centre lies slightly behind the stone's foremost point, so the eyes look
                    // stuck on and don't float in front.
                    var (x, y, z) = (side * size * 0.55, stone.Center.Y + size * 0.6, stone.Max.Z - size * 0.15);
                    eyes.Use(Content.Pictures.Surfaces.Gloss, "FFFFFF");
                    eyes.Ball(x, y, z, size, 8);
                    eyes.Use(Content.Pictures.Surfaces.Gloss, Tone.Ink);
                    // The pupil sits further forward than the white, or it would be hidden inside.
                    // `side` in the height raises one pupil more than the other, by 0.24 against
                    // 0.08 of the size, which makes the stone squint.
                    eyes.Ball(x + side * size * 0.1, y + size * (0.16 + side * 0.08), z + size * 0.3, size * 0.45, 6);
                }
            }
        );

    /// <summary>
    /// The pose must be some product's `Before` or `After`, since `Pictures` registers no others.
    /// </summary>
    public static Picture Witness(string pose) => Resources.Get<Picture>($"Stickers/Witness {pose}")!;
}
