using Content.Gags;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;
using static CustomBodyParts;
using static EnemyHoldingItems;

namespace Content.People;

/// <summary>
/// Things that Dame Vorla holds and wears, and effects that she suffers from.
/// Each row is a template "EnemyHandsItems/NAME".
/// </summary>
/// <remarks>
/// In a hand, +z runs along the fingers, +y out of the fist past the thumb, +x out of the back of the right hand.
/// On the head, +z is where she looks.
/// </remarks>
static partial class HeldThings
{
    /// <param name="On">The part of her body that the thing is attached to.</param>
    sealed record Held(string Name, CustomBodyParts On, Action<MeshBuilder>? Look = null)
    {
        public Held(EnemyHoldingItems name, CustomBodyParts on, Action<MeshBuilder>? look = null)
            : this(name.ToString(), on, look) { }

        public Vector3 At { get; init; }
        public Vector3 Turn { get; init; }

        /// <summary>
        /// How much larger than life the thing is.
        /// Her fists are large and she is often small on the screen, so the thing must stand out.
        /// </summary>
        public float Size { get; init; } = 1;

        /// <summary>How fast the thing spins about its own upright axis, in degrees per second.</summary>
        public float Spins { get; init; }

        /// <summary>The effect that comes out of the thing. Effects on the head find their own place.</summary>
        public Trace? Gives { get; init; }
    }

    const CustomBodyParts OnFace = CustomBodyParts.Face;

    static readonly Held[] all =
    [
        // -- in her right hand
        new(newsPaper, RightHand, Paper) { At = new(-0.24f, -0.06f, 0.06f), Turn = new(12, 0, 0) },
        new(OpenBook, RightHand, Book) { At = new(-0.125f, -0.02f, 0.07f), Turn = new(28, 0, 0) },
        new(CupInHand, RightHand, m => Cup(m, Porcelain, Plum)) { Size = 1.7f, At = new(-0.02f, 0.025f, 0.085f) },
        new(CellPhone, RightHand, Phone)
        {
            Size = 1.7f,
            At = new(-0.015f, 0.02f, 0.01f),
            Turn = new(0, 90, 0),
        },
        new(Spoon, RightHand, WoodenSpoon) { Size = 1.5f },
        new(HairBrush, RightHand, Brush) { Size = 1.5f },
        new(MakeUpStick, RightHand, Lipstick) { Size = 1.8f },
        new(
            pin,
            RightHand,
            m =>
            {
                m.Use(Metal, Steel);
                m.Tube([new(0, -0.02f, 0.06f), new(0, 0.05f, 0.06f)], 0.0025, 5);
                m.Use(Gloss, Tomato);
                m.Ball(0, 0.055, 0.06, 0.02, 2);
            }
        ),
        new(EnemyHoldingItems.DustingCloth, RightHand, Cloth) { Size = 1.5f, At = new(-0.02f, 0, 0.05f) },
        new(bowlWithCereals, RightHand, Cereals) { At = new(-0.12f, 0, 0.08f) },
        new(CakePiece, RightHand, Cake) { Size = 1.6f, At = new(-0.03f, 0.03f, 0.05f) },
        new(mouseTrap, RightHand, MouseTrapLook) { At = new(-0.02f, 0, 0.1f), Turn = new(0, 0, 80) },
        new(EnemyHoldingItems.FireExtinguisher, RightHand, Extinguisher) { At = new(-0.06f, -0.2f, 0.04f) },
        new(IceBucket, RightHand, Bucket) { At = new(-0.08f, -0.2f, 0.04f) },
        new(BeeHive, RightHand, Hive) { At = new(-0.08f, -0.1f, 0.06f), Gives = Trace.Bees },
        new(Champaign, RightHand, m => Bottle(m, corked: false)),
        new(ChampaignCorkWithCover, RightHand, m => Bottle(m, corked: true)),
        new(
            BottleCover,
            RightHand,
            m =>
            {
                m.Use(Metal, Gold);
                m.Lathe(0, 0.19, 0, [(0.016, 0), (0.018, 0.03), (0, 0.034)], 10);
            }
        ),
        new(
            ProjecileCork,
            RightHand,
            m =>
            {
                m.Use(Matt, Pine);
                m.Lathe(0, 0.2, 0, [(0.012, 0), (0.012, 0.022), (0.017, 0.026), (0.015, 0.04), (0, 0.042)], 10);
            }
        ),
        new(Gun, RightHand, Blaster),
        // -- on her head
        new(StarsOnHead, Head) { Gives = Trace.Stars },
        new(TearsInEyes, Head) { Gives = Trace.Tears },
        new(SmokeFromEars, Head) { Gives = Trace.EarSteam },
        new(SmokeFromMouth, OnFace) { At = new(0, -0.1f, 0.04f), Gives = Trace.Steam },
        new(SnoringParticles, Head) { Gives = Trace.Snores },
        new(spiderOnFace, OnFace, Spider) { At = new(0.01f, 0.03f, 0.07f) },
        new(spider, RightHand, Spider) { At = new(0.03f, 0, 0.05f), Turn = new(0, 90, 0) },
        new(BeesAroundFace, Head, Bees) { At = new(0, 0.16f, 0), Spins = 260 },
        new(Sweat, Head) { Gives = Trace.Sweat },
        new(FaceMask, OnFace, m => Mask(m, "a9d8a0", 1)),
        new(FaceMaskForSmoothPeel, OnFace, m => Mask(m, "a9d8a0", 0.6)),
        new(FaceMaskForRoughPeel, OnFace, m => Mask(m, "a9d8a0", 0.35)),
        new("CakeOnFace", OnFace, Splats.OnFace),
        // -- in her left hand, and on her body and feet
        new("GlassInHand", LeftHand, Tumbler) { Size = 1.5f, At = new(0.03f, -0.04f, 0.08f) },
        new("Jacket", Torso, QuiltedJacket),
        new("CakeOnBody", Torso, Splats.OnBody),
        new(ElectricEffectOnBody, Torso, Sparks) { Spins = 900 },
        new(IceCubeEffect, Torso, Ice),
        new(BearTrapInFoot, FootRight, Items.PrankLooks.BearTrapShut),
        new(LeftShoeIceSki, FootLeft, Skate),
        new(RightShoeIceSki, FootRight, Skate),
    ];

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Templates() =>
        all.Select(held => ($"EnemyHandsItems/{held.Name}", new Func<object?>(() => Make(held))));

    static SceneObject Make(Held held)
    {
        var thing = new SceneObject(held.Name);
        if (held.Look is { } look)
            thing.Add(new Model { Mesh = MeshBuilder.Later($"Held {held.Name}", look), CastsShadow = false });
        thing.Add(
            new EnemyHandObject
            {
                bodyPartToAttachWith = held.On,
                localPosition = held.At,
                localEulerAngles = held.Turn,
                localScale = new(held.Size),
            }
        );
        if (held.Spins != 0)
            thing.Add(new Rotate { rotateAngle = new(0, held.Spins, 0), speed = 1 });
        if (held.Gives is { } trace)
            thing.With(GagWords.Effect(trace, held.On == Head ? TraceLooks.PlaceOf(trace).At : default).Shown());
        return thing;
    }
}
