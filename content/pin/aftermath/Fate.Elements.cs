using Content.People;
using static PullTheString.FateAnimals;
using static PullTheString.FateBath;
using static PullTheString.FateClothes;
using static PullTheString.FateFire;
using static PullTheString.FateFood;
using static PullTheString.FateThings;

namespace PullTheString;

/// <summary>The jokes about fire, water and slime that follow a lost pin puzzle.</summary>
sealed partial record Fate
{
    // -- fire

    static void Marshmallow(FateStage s) =>
        s.CloseUp()
            .Loser("pin_after_glum", -0.68f, 1.8f, 170)
            .Sooty()
            .Tucks(OnHair, 1.4f, 0, 0.78f, 1)
            .Friend("pin_after_roasts", 0.8f, 1.85f, 205)
            .Holds(Marshmallows, 1.65f, 44, 0, -60)
            .For(2)
            .Then()
            .Then()
            .Holds(ToastedMarshmallows, 1.65f, 44, 0, -60);

    /// <summary>She dries her bloomers over the loser's burning hair, until the hot air turns them into a balloon and carries her off.
    /// Then a bird with a sharp beak lands on the balloon.</summary>
    static void HotAir(FateStage s) =>
        s.Loser("pin_after_heats", -0.85f, 1.38f, 165)
            .Sooty()
            .Tucks(OnHair, 0.75f, 0, 0.52f, 0.3f)
            .Dame("pin_after_lifts_off", 0.64f, 1.24f, 200)
            .Holds(DampBloomers, 1.6f, 50, 2)
            .For(1)
            .Then()
            .Holds(WarmBloomers, 1.75f, 50, 2)
            .For(1)
            .Then()
            .Wears(BloomersAloft, 1.5f, 0, 0.5f, behind: true)
            .Then()
            .Wears(Rook, 0.66f, -0.36f, 1.14f)
            .Says("Uh-oh!", -0.95f, 3.35f);

    static void ReadingLamp(FateStage s) =>
        s.Back(Toys.Armchair, 2.4f, 0.68f, 1.05f)
            .Loser("pin_after_shines", -0.85f, 1.95f, 170, depth: 1.9f)
            .Sooty()
            .Tucks(OnHair, 1.25f, 0, 0.82f, 2.35f)
            .Tucks(Glow, 3.4f, 0, 0.8f, 2.45f)
            .Dame("pin_after_reads", 0.68f, 1.75f, 190)
            .Holds(Newspaper, 1.2f, -40, -14)
            .For(1)
            .Then()
            .Holds(LampShade, 1.75f, 36, 22, -8)
            .For(1)
            .Then()
            .Front(LampShade, 1.75f, -0.4f, 3.1f, -8)
            .Holds(Newspaper, 1.2f, -40, -14)
            .Then()
            .Says("Better!", 0.92f, 3.42f);

    /// <summary>She fries an egg over the loser's burning hair, until the pepper makes him sneeze.</summary>
    static void FriedEgg(FateStage s) =>
        s.Dame("pin_after_fries", 0.7f, 1.6f, 205)
            .Holds(Pepper, 1.2f, 12, -10)
            .For(2)
            .Loser("pin_after_sneezes", -0.74f, 1.7f, 165)
            .Wears(Pan, 1.55f, 0.06f, 0.92f)
            .For(2)
            .Tucks(UnderPan, 1.4f, -0.02f, 0.6f, -2.3f)
            .For(2)
            .Then()
            .Says("Ah ... ah ...", -0.6f, 3.85f)
            .For(1)
            .Then()
            .Says("Choo!", -1.05f, 3.3f)
            .For(1)
            .Front(Sneeze, 1.1f, 0.36f, 1.48f, -14)
            .For(1)
            .Front(EmptyPan, 1.4f, -0.75f, 2.75f, 60)
            .For(1)
            .Front(SlidingEgg, 1.1f, 0.62f, 3.1f)
            .Then()
            .Holds(Fork, 1.1f, 0, 30);

    // -- water and slime

    /// <summary>The loser shrinks on the washing line, until she can't be angry with him any more.</summary>
    static void WashingLine(FateStage s)
    {
        s.Back(Line, 4.2f, 0, 3.35f).Front(Sock, 0.85f, -1.25f, 3).Front(Peg, 0.3f, -1.25f, 3.33f).Dame("pin_after_airs", 0.84f, 1.6f, 200);
        Hangs("pin_after_hangs", 1.75f).Many(Toys.Water, 0.22f, (-0.65f, 0.6f), (-0.1f, 0.45f), (-1.25f, 2.1f)).For(1).Then();
        Hangs("pin_after_dwindles", 1.25f).Then();
        Hangs("pin_after_dwindles", 0.8f).Then();
        s.Loser("pin_after_is_small", -0.2f, 0.95f, y: 1.92f)
            .Dangling()
            .Enters()
            .Many(Toys.Heart, 0.5f, (0.2f, 3.5f))
            .Many(Toys.Heart, 0.36f, (1.35f, 3.2f));

        FateStage Hangs(string clip, float size) =>
            s.Loser(clip, -0.4f, size, y: 3.2f - 1.29f * size)
                .Dangling()
                .Enters()
                .For(1)
                .Front(Peg, 0.27f * size, -0.4f - 0.285f * size, 3.2f, 6)
                .For(1)
                .Front(Peg, 0.27f * size, -0.4f + 0.285f * size, 3.2f, -6)
                .For(1);
    }

    /// <summary>The loser waters her in her bath until she grows a flower. Flowers have visitors.</summary>
    static void Shower(FateStage s) =>
        s.Loser("pin_after_pours", -0.82f, 1.6f, 136, 0.92f)
            .Holds(WateringCan, 1.1f, -40, -10, -25)
            .Holds(Sprinkle, 0.8f, -159, -51)
            .For(3)
            .Dame("pin_after_bathes", 0.58f, 1.75f, 190, -1.11f)
            .Dressed(Vorla.Bathing)
            .Wears(ShowerCap, 1, y: 0.42f)
            .Front(BathTub, 2.7f, 0.46f, 0.6f)
            .Front(Foam, 1.45f, 0.5f, 0.88f, depth: -2.4f)
            .Front(Stool, 1.2f, -0.86f, 0.54f, depth: -2.3f)
            .Then()
            .Wears(Sprout, 0.6f, 0.06f, 0.96f)
            .For(1)
            .Then()
            .Wears(Bloom, 1, 0.08f, 1.05f)
            .Then()
            .Tucks(Toys.Bee, 0.66f, -0.4f, 1.5f, -2.4f)
            .Many(Toys.Bee, 0.5f, (1.2f, 2.9f), (0.95f, 3.45f));

    /// <summary>The slime has turned the loser into a monument. She laughs at what birds do to monuments, but not for long.</summary>
    static void Monument(FateStage s) =>
        s.Front(Plinth, 1.6f, -0.6f, 0.47f)
            .Loser("pin_after_hero", -0.6f, 1.38f, 180, 0.8f)
            .Cast("5FC24A")
            .Then()
            .Wears(Rook, 0.95f, -0.04f, 0.68f)
            .For(2)
            .Then()
            .Tucks(Droppings, 0.8f, 0.02f, 0.36f, -1.9f)
            .Then()
            .Dame("pin_after_admires", 0.82f, 1.42f, 205)
            .Tucks(Droppings, 0.85f, 0.07f, 0.52f, -1.9f)
            .Wears(Rook, 0.85f, 0.07f, 0.93f);
}
