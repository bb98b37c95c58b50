/*
 * Builds the costumes from one table, in which a row joins dyes for her clothes, a method that
 * models accessories, a price and a level. A row's index is its costume number, and the portraits,
 * the "Costumes" records and the list in the handler all follow that order, so moving a row
 * renumbers all of them. `Records` publishes the rows as data, and `Dress` hangs one hidden object
 * per row on a copy of her for the handler to switch between. Accessories pass through the private
 * `Add`, which separates what sits on her hair from the rest so that hats can be removed alone.
 */
using Content.People;
using Content.Pictures;
using static Content.People.Forms;

namespace Content;

/// <summary>The teacher's costumes in the cat game and the school: different colours for her clothes, and a few accessories.</summary>
static class Costumes
{
    /// <summary>
    /// Accessories on her head are placed relative to this height and follow it if it changes.
    /// Those on her chest use absolute heights such as 1.41 and don't.
    /// </summary>
    const double Face = Vorla.FaceHeight;

    /// The part of a costume that is on her hair, which films can take off.
    const string Hat = "Hat";

    /// <summary>
    /// `HasHat` must be true when `Extras` adds anything to `Bone.Hair`: those shapes go into the
    /// "Hat" model, for which a mesh is made only then.
    /// </summary>
    sealed record Costume(string Says, Dyes Dyes, Action<Sculpture> Extras, int Price, int FromLevel, bool HasHat = false)
    {
        readonly Mesh things = Made($"Costume {Says}", Extras, "");
        /// <summary>
        /// Made from the same `Extras` as `things`, but asking for the other model, so `Extras`
        /// must give the same result whenever it runs.
        /// </summary>
        readonly Mesh? hat = HasHat ? Made($"Costume {Says} hat", Extras, Hat) : null;

        static Mesh Made(string name, Action<Sculpture> extras, string part) => Sculpture.Later(name, new(() => Modelled(extras)), part);

        /// <summary>
        /// The hat goes on a child of its own, whose name is how `HatsOf` finds it. Returns `worn`
        /// itself, so that the caller can go on placing it.
        /// </summary>
        public SceneObject PutOn(SceneObject worn)
        {
            worn.Add(new SkinnedModel { Mesh = things, Materials = [Cast.FaceMaterial] });
            if (hat != null)
                worn.Part(Hat).Add(new SkinnedModel { Mesh = hat, Materials = [Cast.FaceMaterial] });
            return worn;
        }
    }

    // csharpier-ignore
    static readonly Costume[] all =
    [
        new("Teacher", Vorla.Dyes, Pointer, 0, 0),
        new("Bunny", Vorla.Dyes.With("Bunny's clothes", "wool: 8fcdf5", "edge: ffffff", "red: f0709a", "stocking: f7a8c0, ffffff",
            "skirt: f9c3d3 76, ffffff 24", "boot: fdf3f0", "lining: e88aa8"), Bunny, 300, 2, HasHat: true),
        new("Cowgirl", Vorla.Dyes.With("Cowgirl's clothes", "wool: b5703a", "edge: 6e4030", "cream: f6d9c8", "frill: f6d9c8", "stocking: 8f5836",
            "skirt: 4a74a8 76, f2d9a0 3, 4a74a8 5, 8f5836 16", "boot: 8f4a26", "lining: 34507a"), Cowgirl, 600, 4, HasHat: true),
        new("Video star", Vorla.Dyes.With("Video star's clothes", "wool: f0409a", "edge: 2fe0d8", "cream: 2f2a34", "frill: 2f2a34", "stocking: 2fe0d8, 2f2a34",
            "skirt: 2f2a34 70, 2fe0d8 6, 2f2a34 6, f0409a 18", "boot: ffffff", "lining: f0409a"), VideoStar, 900, 6),
    ];

    /// <summary>The name of a costume, as shown to the player.</summary>
    public static string Says(int number) => all[number].Says;

    /// <summary>
    /// Has to stay below `all`, because static fields are initialised in textual order and this one
    /// reads the table at once.
    /// </summary>
    static readonly Picture[] portraits =
    [
        .. all.Select(costume => ModelPicture.Of($"costume {costume.Says}", () => Portrait(costume), pitch: 4, yaw: 10, size: 384)),
    ];

    /// <summary>The portraits are drawn in advance, so that none has to be drawn during a level's final joke.</summary>
    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> MadeAhead() =>
        portraits.Select(picture => ($"Snapshots/{picture.Name}", (Func<object?>)(() => picture)));

    /// <summary>
    /// The number is cast to `CoustumeTypes`, so the order of that enum must match the table. Only
    /// costume 0 starts out as purchased.
    /// </summary>
    [Resource("Costumes")]
    static CostumeData[] Records() =>
        [
            .. all.Select(
                (costume, number) =>
                {
                    // `MadeAhead` hands out this same object, so a portrait drawn in advance
                    // serves here too.
                    var picture = portraits[number];
                    return new CostumeData
                    {
                        Name = costume.Says,
                        coustumeType = (CoustumeTypes)number,
                        costumeName = ((CoustumeTypes)number).ToString(),
                        costumeNumber = number,
                        animatorOverride = CatMode.CatTeacher.RulesFor(number),
                        costumeFillImage = picture,
                        costumeFillImageBG = picture,
                        PurchaseValue = costume.Price,
                        UnlockOnLevel = costume.FromLevel,
                        isPurchased = number == 0,
                    };
                }
            ),
        ];

    /// <summary>Adds all four costumes to a copy of "People/Vorla"; she wears the one in the saved game.</summary>
    public static CharacterCostumeHandler Dress(SceneObject vorla)
    {
        // Needs a `Model` and an `Animator` on `vorla`.
        var handler = new CharacterCostumeHandler
        {
            costumeData = Resources.Get<CostumeData[]>("Costumes")!,
            costumeAnimator = vorla.Get<Animator>(),
        };
        // Follows the table's order, so that one number fits both `costumeData` and `Costumes`.
        foreach (var costume in all)
        {
            var worn = new SceneObject(costume.Says) { Active = false };
            worn.Add(new CostumeCloth { body = vorla.Get<Model>()!, cloth = costume.Dyes.Cloth });
            costume.PutOn(worn).Under(vorla);
            handler.Costumes.Add(worn);
        }
        // Attached last, when its list of costumes is complete.
        return vorla.Add(handler);
    }

    /// <summary>The hats and ears of all the costumes on this copy of her, whichever she is wearing.</summary>
    public static IEnumerable<SceneObject> HatsOf(SceneObject she) =>
        she.AllInChildren<SkinnedModel>().Select(model => model.Object).Where(thing => thing.Name == Hat);

    /// <summary>Dame Vorla in a costume, from the hips up.</summary>
    static SceneObject Portrait(Costume costume)
    {
        // Dyes the copy directly instead of calling `Dress`, so the portrait doesn't depend on the
        // costume in the saved game.
        var she = Copy("People/Vorla");
        she.Get<Model>()!.Material = costume.Dyes.Cloth;
        costume.PutOn(she.Part("Costume"));
        var face = she.Get<Figure>()!.Strike(Cast.Moves.Pose("smug"));
        // Placed after the pose is struck, because the pose decides where her face is.
        she.Part(ModelPicture.Focus, face + new Vector3(0, 0.1f, 0)).LocalScale = new(0.7f);
        return she;
    }

    static Sculpture Modelled(Action<Sculpture> extras)
    {
        var things = new Sculpture();
        extras(things);
        return things;
    }

    /// <summary>
    /// Files a shape by its bone: the cowgirl's brim, on `Bone.Hair`, goes into "Hat", and her
    /// neckerchief, on `Bone.Chest`, into the unnamed model. The model is set anew on each call, so
    /// the order of calls doesn't matter.
    /// </summary>
    static void Add(this Sculpture things, Bone bone, Color color, Action<MeshBuilder> make)
    {
        things.Model = bone == Bone.Hair ? Hat : "";
        things.Add(bone, new Coat(default) { Tone = _ => color }, make);
    }

    /// A spare piece of chalk behind her ear.
    static void Pointer(Sculpture things) =>
        things.Add(Bone.Head, "ffffff", m => m.Bar((0.135, Face + 0.03, 0.04), (0.14, Face + 0.045, -0.05), 0.009));

    static void Bunny(Sculpture things)
    {
        Both(
            (_, sign) =>
            {
                things.Add(Bone.Hair, "fffaf5", m => Ear(m, sign, 0.13, 0.42, 0));
                // As deep as the white ear but smaller, so it would vanish inside it without the
                // shift of 0.017 forward.
                things.Add(Bone.Hair, Palette.Pink, m => Ear(m, sign, 0.075, 0.31, 0.017));
                things.Add(Bone.Chest, "f0709a", m => m.Puff(sign * 0.05, 1.4, 0.075, 0.09, 0.07, 0.035, 2.5, 3));
            }
        );

        static void Ear(MeshBuilder m, int sign, double width, double length, double ahead)
        {
            // With signs 1 and -1 the first angle is 14 and -2, so the ears aren't exact mirror
            // images. The tilt lasts until the method ends and covers the puff below.
            using var _ = m.Tipped(sign * 0.09, Face + 0.27, -0.01, sign * 8 + 6, 0, sign * -20);
            m.Puff(0, 0.2, ahead, width, length, 0.045, 2, 4);
        }
    }

    static void Cowgirl(Sculpture things)
    {
        things.Add(
            Bone.Hair,
            "d9a860",
            m =>
            {
                m.Puff(0, Face + 0.28, -0.05, 0.33, 0.32, 0.35, 3, 4);
                // The brim curls up towards the sides by 1.1 times X squared: nothing in the
                // middle, about 0.1 at X = 0.3.
                m.Puff(0, Face + 0.16, -0.03, 0.64, 0.035, 0.6, 2, 6, p => p with { Y = p.Y + p.X * p.X * 1.1f });
            }
        );
        // The radius of 0.168 is just over half the crown's width of 0.33, so the band lies on its
        // surface.
        things.Add(Bone.Hair, "8f3a26", m => m.Tube(Curve.Ring(0, Face + 0.2, -0.05, 0.168, 18), 0.02, 6, closed: true));
        things.Add(
            Bone.Chest,
            Palette.Tomato,
            m =>
            {
                m.Tube(Curve.Ring(0, 1.41, -0.005, 0.064, 14), 0.024, 6, closed: true);
                m.Plate([(-0.08, 1.41), (0, 1.26), (0.08, 1.41)], 0.07, 0.108, 0.008);
            }
        );
        (double, double)[] star =
        [
            .. Enumerable
                .Range(0, 10)
                .Select(i => (Angle: (i + 0.5) * Math.Tau / 10, Reach: i % 2 == 0 ? 0.055 : 0.024))
                .Select(p => (Math.Cos(p.Angle) * p.Reach, Face + 0.3 + Math.Sin(p.Angle) * p.Reach)),
        ];
        // Ten corners alternate between reaches of 0.055 and 0.024, which makes five tips. The
        // half step turns one upright: corner 2 is at 2.5 * 36 = 90 degrees.
        things.Add(Bone.Hair, Palette.Sun, m => m.Plate(star, 0.11, 0.135, 0.004));
    }

    /// <summary>
    /// Nothing here is on `Bone.Hair`, so this costume has no hat, and headphones and glasses stay
    /// on when hats are taken off.
    /// </summary>
    static void VideoStar(Sculpture things)
    {
        Both(
            (_, sign) =>
            {
                things.Add(Bone.Head, "2fe0d8", m => m.Puff(sign * 0.15, Face - 0.005, -0.01, 0.07, 0.14, 0.12, 2.6, 3));
                things.Add(Bone.Glasses, "241a30", m => m.Puff(sign * 0.056, Face + 0.012, 0.142, 0.112, 0.09, 0.018, 4, 3));
            }
        );
        // A half ellipse from one ear cup over her head to the other: it ends at X = ±0.155,
        // inside the cups, and peaks at `Face` + 0.21.
        var band = Line(12, t => V(Math.Cos(t * Math.PI) * 0.155, Face + 0.02 + Math.Sin(t * Math.PI) * 0.19, 0.035));
        things.Add(Bone.Head, "f0409a", m => m.Tube(band, 0.017, 6));
        things.Add(
            Bone.Chest,
            Palette.Sun,
            m =>
            {
                // The ring tilts forward, so its lowest point is at about Y = 1.263, Z = 0.117,
                // where the top of the pendant meets it.
                m.Tube(RingAcross(V(0, 1.335, 0.04), V(0, 0.75, 0.7), 0.105, 16), 0.012, 6, closed: true);
                m.Puff(0, 1.225, 0.118, 0.09, 0.09, 0.022, 2, 3);
            }
        );
    }

    /// <summary>All four costumes side by side, to check how they look.</summary>
    [Scene("CostumesOnly")]
    static IEnumerable<SceneObject> Alone() =>
        all.Select(
            (_, number) =>
            {
                var she = Copy("People/Vorla");
                she.Position = new(-number, 0, 0);
                var handler = Dress(she);
                // Switched off before the costume is chosen by number, so that each copy keeps its
                // own instead of the one in the saved game.
                handler.Enabled = false;
                handler.ActivateCostumeForTutorial(number);
                return she;
            }
        );
}
