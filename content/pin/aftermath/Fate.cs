/*
 * Holds the table of jokes for lost puzzles, the rule that picks one, and many of the scripts that
 * set them up. Aftermath asks MadeFor for a likely joke in advance and Of for the final one, then
 * shows the stage and switches things on and off beat by beat. A script is one chain of calls on a
 * FateStage, and its order matters. Wears, Holds and Tucks go to the person added last, Then moves
 * on to the next picture, and For(n) keeps what was just added for n pictures. Without For, a
 * thing stays to the end.
 */
using Content.Gags;
using Content.People;
using static PullTheString.FateAnimals;
using static PullTheString.FateBath;
using static PullTheString.FateClothes;
using static PullTheString.FateFire;
using static PullTheString.FateFood;
using static PullTheString.FateMoney;
using static PullTheString.FatePlates;
using static PullTheString.FateSets;
using static PullTheString.FateThings;
using static PullTheString.FateWool;

namespace PullTheString;

/// <summary>What happens to somebody who has lost a puzzle.
/// Each puzzle has its own joke for the most common way of losing it.</summary>
/// <param name="Puzzle">The puzzle that this joke was made for. Other puzzles borrow it.</param>
/// <param name="After">The mishap that lost the puzzle; null if nobody had one, because there were too few coins left, for example,
/// or if the level is one of the older ones.</param>
/// <param name="Title">The heading of the popup.</param>
sealed partial record Fate(int Puzzle, Mishap? After, string Title, Picture Set, Action<FateStage> Plays)
{
    /// <summary>
    /// The order counts, because Of takes the first entry with a matching mishap when the puzzle's
    /// own joke doesn't fit. Stung therefore falls back to puzzle 2, Burnt to 3, Caught to 4,
    /// Pecked to 7, Punched to 8, Soaked to 13 and Blasted to 15; later entries with the same
    /// mishap are seen only for their own puzzle. A new entry placed above one of these takes over
    /// its role. Entries without a mishap are never borrowed. Puzzle 4 has to stay in the table,
    /// since Of relies on finding it as the last resort.
    /// </summary>
    static readonly Fate[] all =
    [
        new(2, Mishap.Stung, "Long live the queen!", Gallery, Queen),
        new(3, Mishap.Burnt, "Toasty!", Garden, Marshmallow),
        new(4, Mishap.Caught, "Going down!", School, LiftBoy),
        new(5, Mishap.Burnt, "Up and away!", Garden, HotAir),
        new(6, Mishap.Caked, "Many happy returns!", Parlour, BirthdayBoy),
        new(7, Mishap.Pecked, "Fully booked!", Garden, Nest),
        new(8, Mishap.Punched, "Dinner is served!", Kitchen, Dinner),
        new(9, Mishap.Slimed, "He's a monument!", Garden, Monument),
        new(10, null, "Well guarded!", Kitchen, FridgeGuard),
        new(11, null, "Just what she wanted!", Parlour, Wrapped),
        new(12, null, "Close enough!", Garden, BananaPhone),
        new(13, Mishap.Soaked, "Pocket size!", Garden, WashingLine),
        new(14, Mishap.Burnt, "He's so bright!", Evening, ReadingLamp),
        new(15, Mishap.Blasted, "Pardon?", School, Deaf),
        new(16, Mishap.Caught, "All wound up!", Parlour, Wool),
        new(17, null, "Any minute now ...", Bathroom, DryBath),
        new(18, null, "Hush money!", Gallery, HushMoney),
        new(19, Mishap.Caught, "Her best side!", Gallery, Painter),
        new(20, Mishap.Soaked, "She's blooming!", Bathroom, Shower),
        new(21, Mishap.Pecked, "Some scarecrow!", Sunset, Scarecrow),
        new(22, null, "Swimming in it!", Gallery, RichBath),
        new(23, Mishap.Blasted, "Blown away!", Garden, LeafBlower),
        new(24, Mishap.Stung, "Breakfast!", Kitchen, HoneyToast),
        new(25, Mishap.Punched, "Mummy's boy!", Parlour, Baby),
        new(26, Mishap.Burnt, "Sunny side up!", Kitchen, FriedEgg),
        new(27, Mishap.Bonked, "Cut short!", Garden, Shorter),
        new(28, Mishap.Caught, "Say aaah!", Parlour, Feeding),
        new(29, Mishap.Stung, "Bubble wrap!", Bathroom, Snorkel),
        new(30, Mishap.Caught, "One more plate!", Kitchen, Plates),
    ];

    /// <summary>Returns the puzzle's own joke if it is about this mishap;
    /// otherwise another joke about the same mishap, or detention, which always fits.</summary>
    public static Fate Of(int puzzle, Verdict verdict) =>
        Array.Find(all, fate => fate.Puzzle == puzzle && fate.After == verdict.Mishap)
        ?? (verdict.IsHers ? MadeFor(20) : Array.Find(all, fate => fate.After != null && fate.After == verdict.Mishap))
        ?? MadeFor(4)!;

    /// <summary>
    /// Null if the puzzle has no entry, as with puzzle 1; Aftermath then builds nothing in advance
    /// and waits for Of. This ignores the mishap, so it is only a guess at the ending. If puzzle 5
    /// is lost by being caught, MadeFor(5) prepares HotAir, but Of finds no entry for 5 with Caught
    /// and takes LiftBoy, so the stage is built again. Of also uses this method for its fixed
    /// choices: 20 if the verdict is hers and the puzzle's own joke doesn't fit, and 4 if nothing
    /// else does. A missing mishap matches only the puzzle's own entry.
    /// </summary>
    public static Fate? MadeFor(int puzzle) => Array.Find(all, fate => fate.Puzzle == puzzle);

    // -- bees

    static void Queen(FateStage s) =>
        s.Back(Throne, 2.35f, -0.68f, 1.05f)
            .Loser("pin_after_royal", -0.68f, 1.62f, y: 0.1f)
            .Wears(Toys.Hive, 1.15f, y: 0.66f)
            .Wears(GoldCrown, 0.6f, y: 1.12f)
            .Wears(Wings, 1.75f, y: -0.5f, behind: true)
            .Holds(Dipper, 0.85f, 0, 20, 8)
            .Many(Toys.Bee, 0.5f, (-1.3f, 2.95f), (-1.25f, 3.45f), (-0.02f, 3.5f))
            .For(1)
            .Dame("pin_after_revolts", 0.73f, 1.45f, 195)
            .Then()
            .Says("Take her away!", -0.35f, 3.95f)
            .For(1)
            .Wears(Toys.Bee, 0.55f, 0, 0.87f)
            .Wears(Toys.Bee, 0.55f, -0.5f, 0.62f)
            .Wears(Toys.Bee, 0.55f, 0.5f, 0.62f)
            .Then();

    /// <summary>
    /// The bread is hers because Holds comes before Loser, and the hive and the drip are his
    /// because they come after. No call to For appears, so each picture only adds to the one
    /// before: the honey after one beat, three bees after two, and a last, smaller bee on her side
    /// of the stage after three. With 1.05 seconds to a beat, that one turns up after about 3.15
    /// seconds. Only puzzle 24 gets here, since Queen comes first for other stings.
    /// </summary>
    static void HoneyToast(FateStage s) =>
        s.Dame("pin_after_serves", 0.85f, 1.7f, 196)
            .Holds(Bread, 0.95f, 20, 12)
            .Loser("pin_after_glum", -0.86f, 1.85f, 170)
            .Wears(HiveWithTap, 1.7f, y: 0.8f)
            .Then()
            .Tucks(HoneyDrip, 0.9f, 0.73f, 0.2f, -1.2f)
            .Then()
            .Many(Toys.Bee, 0.52f, (-1.18f, 3.45f), (0.02f, 3.55f), (-1.2f, 1.75f))
            .Then()
            .Many(Toys.Bee, 0.42f, (0.5f, 2.74f));

    /// <summary>The loser hides from the bees under water, and they settle on his snorkel.
    /// He has enough breath to blow them all into bubbles.</summary>
    static void Snorkel(FateStage s) =>
        s.Back(Water, 3.1f, 0, 1.35f)
            .Loser("pin_after_dives", -0.35f, 1.9f, 176, 0.1f)
            .Front(Tank, 3.1f, 0, 1.35f)
            .Wears(Straw, 2, 0.46f, 0.6f)
            .Many(Toys.Fish, 0.62f, (0.85f, 1.5f))
            .Many(Toys.Bee, 0.6f, (-1.15f, 3.25f), (-0.45f, 3.4f))
            .For(3)
            .Many(Toys.Bee, 0.7f, (1.15f, 3.75f))
            .For(1)
            .Then()
            .Wears(Toys.Bee, 0.7f, 0.88f, 1.66f)
            .For(1)
            .Then()
            .Wears(Toys.Bee, 0.6f, 0.86f, 1.92f)
            .For(1)
            .Wears(SoapBubble, 0.95f, 0.86f, 1.92f)
            .For(1)
            .Then()
            .Many(Toys.Bee, 0.55f, (-1.06f, 3.12f), (-0.34f, 3.36f), (1.12f, 3.24f))
            .Many(SoapBubble, 0.85f, (-1.06f, 3.12f), (-0.34f, 3.36f), (1.12f, 3.24f));

    // -- forms of detention

    static void LiftBoy(FateStage s) =>
        s.Back(Hoist, 3.3f, -0.2f, 2.6f)
            .For(2)
            .Dame("pin_after_rides", 0.6f, 1.6f, 190, 0.8f)
            .Dangling()
            .Holds(Cup, 0.42f, 30, 0)
            .For(2)
            .Loser("pin_after_pulls", -0.68f, 1.55f, 190)
            .Holds(Rope, 3.7f, 0, 18)
            .For(2)
            .Front(PaperBin, 2, 0.6f, 0.86f)
            .Then()
            .Says("Higher!", -0.5f, 3.5f)
            .For(1)
            .Then()
            .Back(DroppedHoist, 3.3f, -0.2f, 2.6f);

    /// <summary>
    /// The full fridge lasts for one picture, and the eaten one replaces it in the same beat. Both
    /// have size 3.5 and stand at 0, 1.75, so that only the contents seem to change; move or resize
    /// them together. The belly depends on who lost: WelnasBelly if the loser's likeness is
    /// "Welna", JorysBelly for anybody else. The loser must therefore be known while the stage is
    /// being built, which is one reason why Aftermath builds a new stage if the loser has changed.
    /// Her warning goes away together with the food.
    /// </summary>
    static void FridgeGuard(FateStage s) =>
        s.Back(FullFridge, 3.5f, 0, 1.75f)
            .For(1)
            .Dame("pin_after_forbids", 0.86f, 1.56f, 205)
            .Says("Not one bite!", 0.35f, 3.85f)
            .For(1)
            .Loser("pin_after_guards", -0.7f, 1.65f)
            .Then()
            .Back(EatenFridge, 3.5f, 0, 1.75f)
            .Tucks(PinPeople.LikeOf(s.Loses) == "Welna" ? WelnasBelly : JorysBelly, 1.42f, 0.06f, -0.84f, -0.9f)
            .Holds(EmptySpoon, 0.9f, -30, 4, 80)
            .Then()
            .Says("Pudding?", -0.75f, 3.2f);

    /// <summary>
    /// The lid is tucked onto the loser, with an offset of 0 from his middle, but the box stands on
    /// the stage at -0.62, which repeats his own position. If he is moved, the box has to be moved
    /// by the same amount. Lid and box share the size 1.95 so that they fit each other. The two
    /// calls to Then at the end add and remove nothing here: they only make two more beats, and
    /// whatever happens in them comes from the clips of the two people.
    /// </summary>
    static void Wrapped(FateStage s) =>
        s.Dame("pin_after_unwraps", 0.78f, 1.7f, 200)
            .Loser("pin_after_surprises", -0.62f, 1.85f, 178, depth: 1.7f)
            .Tucks(GiftLid, 1.95f, 0, 0.62f, 1.1f)
            .Front(GiftBox, 1.95f, -0.62f, 0.8f)
            .Then()
            .Then();

    /// <summary>The loser is wrapped in wool, and she knits with it. In the end she is the one wrapped in wool, and he knits.</summary>
    static void Wool(FateStage s) =>
        s.Dame("pin_after_knits", 0.72f, 1.7f, 195)
            .Holds(Knitting, 1.1f, -26, -14)
            .For(1)
            .Loser("pin_after_unwinds", -0.72f, 1.9f, 178)
            .Front(YarnBall, 2.1f, -0.72f, 0.98f)
            .For(1)
            .Front(LooseWool, 0.9f, 0.22f, 1.35f, 15)
            .For(1)
            .Then()
            .Front(Loops, 1.7f, 0.7f, 1.75f)
            .For(1)
            .Front(TautWool, 1.55f, -0.37f, 1.73f)
            .For(1)
            .Then()
            .Front(Wound, 1.22f, 0.74f, 1.8f)
            .Front(LooseWool, 0.9f, -0.1f, 1.4f, 15)
            .For(1)
            .Holds(Knitting, 1.1f, -26, -14)
            .For(1)
            .Then()
            .Front(LooseWool, 1, -0.1f, 1.64f, 10)
            .Holds(Scarf, 1.9f, -26, -40);

    /// <summary>The loser's portrait of her looks nothing like her, until she sees it.</summary>
    static void Painter(FateStage s) =>
        s.Back(Plinth, 1.3f, 0.3f, 0.12f)
            .Dame("pin_after_sees", 0.3f, 1.65f, 188, 0.35f)
            .Loser("pin_after_paints", -0.95f, 1.75f, 125, depth: -4)
            .Dirty(Clinging.Splashes, "9ED36A", 0.4f)
            .Holds(Paintbrush, 0.8f, -34, 14)
            .Front(Sketch, 2.2f, 0.28f, 1.12f)
            .For(1)
            .Then()
            .Front(Caricature, 2.2f, 0.28f, 1.12f)
            .Then()
            .Then()
            .Says("Perfect!", -0.85f, 3.2f);

    /// <summary>The loser feeds her a spoonful of chilli, and toasts his marshmallows on her breath.</summary>
    static void Feeding(FateStage s) =>
        s.Back(Toys.Armchair, 2.4f, 0.5f, 1.05f)
            .Dame("pin_after_dines", 0.5f, 1.7f, 195)
            .Wears(Bib, 0.78f, 0, -0.7f)
            .Loser("pin_after_offers", -0.88f, 1.75f, 155)
            .Front(Marshmallows, 1.1f, -0.22f, 0.86f, 117, depth: 0.1f)
            .For(2)
            .Holds(ChilliSpoon, 1.3f, -40, 0, 5)
            .For(1)
            .Then()
            .Holds(EmptySpoon, 1.3f, -40, 0, 5)
            .For(1)
            .Then()
            .Front(Breath, 1.9f, -0.25f, 2.74f, depth: -0.3f)
            .Holds(Marshmallows, 1.4f, 44, 0, -112)
            .For(1)
            .Then()
            .Holds(ToastedMarshmallows, 1.4f, 44, 0, -112)
            .Says("Mmmh!", -1, 3.45f);

    /// <summary>She adds one more plate to the pile on the loser's head. The pile comes down on her, and now he has one to add.</summary>
    static void Plates(FateStage s) =>
        s.Dame("pin_after_adds", 0.68f, 1.6f, 200)
            .Holds(Plate, 0.85f, 40, 4)
            .For(1)
            .Loser("pin_after_drops", -0.76f, 1.7f, 165)
            .Totters(PlatePile, 1.7f, -0.72f, 2.75f)
            .For(1)
            .Then()
            .Totters(BentPile, 2.9f, -0.05f, 3.25f)
            .For(1)
            .Then()
            .Front(PlateHeap, 2.1f, 0.5f, 0.74f)
            .Holds(Plate, 0.95f, -42, 2)
            .Then();

    // -- cake, crow, gorilla

    static void BirthdayBoy(FateStage s) =>
        s.Friend("pin_after_gobbles", 0.82f, 2, 205)
            .Loser("pin_after_glum", -0.65f, 1.5f, 175, depth: 2)
            .Dirty(Clinging.Splashes, "FF9CC4", 0.3f)
            .Tucks(CakeHat, 1.75f, 0, 0.69f, 1.4f)
            .For(2)
            .Then()
            .Front(Crumbs, 0.8f, 0.12f, 2.05f)
            .For(1)
            .Then()
            .Tucks(CakeRest, 1.75f, 0, 0.69f, 1.4f)
            .Then()
            .Says("Burp!", 0.95f, 3.35f);

    /// <summary>
    /// The crow, the eggs and the chicks are worn behind, so that the twigs cover their lower parts
    /// and they seem to sit in the nest. The crow keeps to one side, at 0.3, which leaves room for
    /// the brood at -0.34. The first of the two calls to Then changes nothing, so the chicks appear
    /// two beats in, after about 2.1 seconds. The eggs have no For and remain when the chicks
    /// arrive. This is also the joke that other puzzles borrow for a loser who was pecked.
    /// </summary>
    static void Nest(FateStage s) =>
        s.Friend("pin_after_points", 0.88f, 1.75f, 205)
            .Loser("pin_after_suspects", -0.6f, 1.75f, 175)
            .Wears(Rook, 1.05f, 0.3f, 1.02f, behind: true)
            .Wears(Twigs, 1.7f, y: 0.62f)
            .Many(Toys.Feather, 0.36f, (-1.35f, 2.2f), (0.2f, 0.5f), (-1.3f, 0.7f))
            .Wears(Eggs, 0.7f, -0.34f, 0.86f, behind: true)
            .Then()
            .Then()
            .Wears(Chicks, 1.3f, -0.34f, 1.04f, behind: true);

    /// <summary>
    /// The first two birds are placed on the stage, to the left and right of the post. The third is
    /// worn, so its position counts from the loser: at 1.05 it is above the hat at 0.55 and appears
    /// to perch on it. No bird has a For, so all three are there when he says his "Boo?" in the
    /// third picture. The loser gets no x of his own, while the post is at 0; keep the two in line
    /// if either moves.
    /// </summary>
    static void Scarecrow(FateStage s) =>
        s.Back(Post, 2.9f, 0, 1.2f)
            .Loser("pin_after_spread", size: 1.6f, y: 0.1f)
            .Wears(StrawHat, 1.5f, y: 0.55f)
            .Many(Rook, 0.85f, (-1, 2.1f), (1, 1.5f))
            .Then()
            .Wears(Rook, 0.85f, 0, 1.05f)
            .Then()
            .Says("Boo?", 0.95f, 2.95f);

    /// <summary>The gorilla is having the loser for dinner. When it adds pepper, its dinner sneezes.</summary>
    static void Dinner(FateStage s) =>
        s.Front(Table, 3.3f, 0, 0.05f, depth: -1.2f)
            .Front(Platter, 2.1f, -0.7f, 0.5f, depth: -1.3f)
            .Loser("pin_after_served", -0.7f, 1.75f, 178, 0.45f, depth: -2.4f)
            .Tucks(Apple, 0.4f, 0, -0.25f, -3.5f)
            .For(3)
            .Front(Salad, 2, -0.7f, 0.5f, depth: -3.6f)
            .Ape("pin_ape_dines", 0.55f, 2.25f, 190)
            .Wears(Bib, 1.25f, -0.05f, -0.93f)
            .Holds(Fork, 1.2f, 0, 30)
            .For(1)
            .Then()
            .Holds(Pepper, 1.2f, 4, -10)
            .For(2)
            .Then()
            .Then()
            .Says("Achoo!", -0.85f, 3.2f)
            .Wears(Apple, 0.5f, -0.1f, -0.36f);

    /// <summary>In his banana suit, the loser is yellow and bent. The gorilla can't eat him, but it can use him as a phone.</summary>
    static void BananaPhone(FateStage s) =>
        s.Ape("pin_ape_phones", 0.42f, 2.2f, 190)
            .Loser("pin_after_connects", 0.16f, 1.5f, 180, 1.68f, depth: 0.25f)
            .Tipped(38)
            .Enters()
            .For(2)
            .Tucks(BananaSuit, 1.7f, 0, -1, -0.1f)
            .For(2)
            .Wears(BananaTop, 0.81f, y: 0.47f)
            .For(2)
            .Front(Telephone, 0.8f, -1.13f, 0.4f, depth: 1.2f)
            .Front(Cord, 1.25f, -0.42f, 1.1f)
            .For(2)
            .Says("Hello?", 0.05f, 3.9f)
            .For(1)
            .Then()
            .Says("Ooh! Ooh!", 0.85f, 3.6f)
            .For(1)
            .Then()
            .Loser("pin_after_is_handed_over", -0.6f, 1.9f, 180, 0.3f, depth: 0.3f)
            .Dangling()
            .Enters()
            .Tucks(BananaSuit, 2.15f, 0, -1.27f, -0.1f)
            .Wears(BananaTop, 1.02f, y: 0.6f)
            .Front(Cord, 0.8f, -0.7f, 0.86f, depth: 1)
            .Says("For you!", 0.8f, 3.5f);

    /// <summary>
    /// The loser is tipped by 72 so that he lies across the gorilla's arms. That is why his x of
    /// 1.46 is so far from the gorilla's 0.3: his head is at the side, and his body reaches back
    /// towards the middle. The sizes and offsets of his things don't adapt to his size and must be
    /// scaled by hand. If he shrank from 1.95 to 1.5, for example, the bonnet would have to go from
    /// 1.45 to about 1.12. The dummy comes after one beat, and the notes after two.
    /// </summary>
    static void Baby(FateStage s) =>
        s.Ape("pin_ape_cradles", 0.3f, 2.45f, 190)
            .Loser("pin_after_scared", 1.46f, 1.95f, 180, 1.1f)
            .Tipped(72)
            .Tucks(Swaddle, 2.5f, -0.1f, -1.24f, -0.36f)
            .Wears(Bonnet, 1.45f, y: 0.06f)
            .Then()
            .Wears(Dummy, 0.4f, 0, -0.24f)
            .Then()
            .Many(Note, 0.5f, (-1.1f, 3.2f), (1.25f, 3.3f));

    // -- bombs and rocks

    static void Deaf(FateStage s) =>
        s.CloseUp()
            .Friend("pin_after_shouts", 0.92f, 2, 215)
            .Tucks(Megaphone, 1.15f, -0.62f, -0.16f, -2.6f)
            .Loser("pin_after_deaf", -0.72f, 1.9f, 172)
            .Sooty()
            .Wears(Frizz, 1.75f, y: 0.2f, behind: true)
            .Wears(FrizzFront, 1.75f, y: 0.2f)
            .Then()
            .Then()
            .Says("Eh?", -1.14f, 3.34f);

    /// <summary>The loser blows leaves all over her. A hedgehog was asleep in them, and makes her a fine bun.</summary>
    static void LeafBlower(FateStage s) =>
        s.Loser("pin_after_tidies", -0.95f, 1.7f, 140)
            .Sooty()
            .Holds(Blower, 1.35f, -16, -26, -14)
            .Dame("pin_after_is_nested_on", 0.54f, 1.5f, 200)
            .Front(FallenLeaves.Heap, 1.5f, 0.12f, 0.36f)
            .For(1)
            .Front(SleepingHedgehog, 0.95f, 0.14f, 1.05f)
            .For(1)
            .Then()
            .Front(FallenLeaves.Blown, 2.1f, 0.55f, 1.5f)
            .For(1)
            .Front(Hedgehog, 0.95f, 0.3f, 3.68f, 40)
            .For(1)
            .Then()
            .Front(FallenLeaves.Heap, 1.2f, 0.85f, 0.1f)
            .Wears(HedgehogAsBun, 1.15f, 0, 0.52f)
            .For(1)
            .Then()
            .Wears(WakingHedgehog, 1.25f, 0, 0.6f);

    /// <summary>
    /// One boulder seems to travel from head to head, but it is made of three, each seen in its own
    /// picture. The first is worn by the loser for one picture, the second is in the air at a tilt
    /// of -35 for the next, and the third is worn by the friend, because Friend was the last person
    /// added. If Friend were called before Loser, the boulder would land on the loser again. All
    /// three have the size 1.5, so that they pass for the same rock. It is the only joke about
    /// being bonked, so every puzzle shares it.
    /// </summary>
    static void Shorter(FateStage s) =>
        s.Loser("pin_after_tips", -0.72f, 2.05f, 175)
            .Wears(Boulder, 1.5f, y: 0.92f)
            .For(1)
            .Friend("pin_after_shrinks", 0.7f, 2, 195)
            .Then()
            .Front(Boulder, 1.5f, -0.4f, 2.65f, -35)
            .For(1)
            .Then()
            .Wears(Boulder, 1.5f, y: 0.88f);

    // -- nobody had a mishap, but the puzzle was lost all the same

    static void DryBath(FateStage s) =>
        s.Dame("pin_after_waits", 0, 1.95f, 180, -1.15f)
            .Dressed(Vorla.Bathing)
            .Wears(ShowerCap, 1.12f, y: 0.42f)
            .Back(Drip, 1.5f, -1.15f, 2.3f)
            .Front(EmptyTub, 2.9f, 0, 0.6f)
            .Many(Duck, 1.1f, (0.82f, 1.4f))
            .For(2)
            .Then()
            .Front(Cobweb, 1.45f, -0.72f, 2.7f)
            .Then()
            .Front(LeavingDuck, 1.25f, 0.74f, 1.46f)
            .Then()
            .Says("Bye!", 0.95f, 2.4f);

    /// <summary>She pays the loser to keep quiet, and he spends the money on a tuba.</summary>
    static void HushMoney(FateStage s) =>
        s.Dame("pin_after_pays", 0.8f, 1.5f, 205)
            .Loser("pin_after_toots", -1.02f, 1.62f, 150)
            .Wears(Trumpet, 0.95f, 0.5f, -0.1f)
            .For(1)
            .Many(Note, 0.55f, (-0.4f, 3.05f), (0.02f, 3.45f), (-0.15f, 2.55f))
            .For(1)
            .Front(EmptyHat, 0.95f, 0, 0.42f)
            .For(1)
            .Then()
            .Holds(Trumpet, 0.9f, 0, 10, -60)
            .For(1)
            .Front(PouringPurse, 0.9f, -0.02f, 1.56f, depth: 0.85f)
            .For(1)
            .Front(RichHat, 0.95f, 0, 0.42f)
            .For(1)
            .Says("Stop!", 0.3f, 3.5f)
            .For(1)
            .Then()
            .Front(EmptyHat, 0.95f, 0, 0.42f)
            .Tucks(Tuba, 1.75f, 0.68f, -0.42f, -0.3f)
            .Says("Encore?", -0.85f, 3.4f)
            .For(1)
            .Then()
            .Many(Note, 0.75f, (-0.8f, 3.25f), (-0.1f, 3.05f))
            .Front(Windswept, 0.98f, 1.09f, 3.05f);

    /// <summary>
    /// Her y of -1 sinks her into the bath, whose front hides the rest of her. Her crown, the coins
    /// and the first magnet all last for two pictures, so two calls to Then are needed before the
    /// theft. In the third picture, the bare bath takes the exact place of the full one, while
    /// coins and crown are in the air for one beat. In the fourth, the crown is worn again, now by
    /// the loser, because he was added after her. Change these counts together, or there will be
    /// two crowns at once, or none.
    /// </summary>
    static void RichBath(FateStage s) =>
        s.Dame("pin_after_wallows", 0.6f, 1.85f, 185, -1)
            .Dressed(Vorla.Bathing)
            .Wears(GoldCrown, 0.9f, y: 0.55f)
            .For(2)
            .Front(CoinBath, 2.05f, 0.56f, 0.96f)
            .For(2)
            .Loser("pin_after_attracts", -0.92f, 1.8f, 150)
            .Holds(Magnet, 0.8f, 0, 30, -20)
            .For(2)
            .Then()
            .Then()
            .Front(BareBath, 2.05f, 0.56f, 0.96f)
            .Holds(Magnet, 0.95f, 0, 30, -90)
            .Front(FlyingCoins, 1.1f, -0.05f, 1.82f)
            .For(1)
            .Front(GoldCrown, 0.7f, -0.15f, 3, 24)
            .For(1)
            .Then()
            .Front(CaughtCoins, 0.75f, -0.38f, 1.7f)
            .Wears(GoldCrown, 0.85f, 0.04f, 0.62f);
}
