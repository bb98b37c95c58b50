using static PullTheString.FateProps;
using static PullTheString.FateSets;

namespace PullTheString;

/// <summary>What becomes of somebody who lost a puzzle. Each puzzle has its own joke for the way in which it is mostly lost.</summary>
/// <param name="Puzzle">The one that it was made for; others borrow it.</param>
/// <param name="After">Nothing where only the goal was lost, and in the older levels.</param>
/// <param name="Title">Heads the popup.</param>
sealed record Fate(int Puzzle, Mishap? After, string Title, Picture Set, Action<FateStage> Plays)
{
    static readonly Fate[] all =
    [
        new(2, Mishap.Stung, "Long live the queen!", Gallery, Queen),
        new(3, Mishap.Burnt, "Toasty!", Garden, Marshmallow),
        new(4, Mishap.Caught, "Detention!", School, Detention),
        new(5, Mishap.Burnt, "Ssssss ...", Bathroom, HotSeat),
        new(6, Mishap.Caked, "Many happy returns!", Parlour, BirthdayBoy),
        new(7, Mishap.Pecked, "Room to let!", Garden, Nest),
        new(8, Mishap.Punched, "Dinner is served!", Kitchen, Dinner),
        new(9, Mishap.Slimed, "He's a monument!", Garden, Monument),
        new(10, null, "Moving day!", Parlour, Mover),
        new(11, null, "Just what she wanted!", Parlour, Wrapped),
        new(12, null, "Close enough!", Night, BananaSuit),
        new(13, Mishap.Soaked, "Hung out to dry!", Garden, WashingLine),
        new(14, Mishap.Burnt, "He's so bright!", Parlour, ReadingLamp),
        new(15, Mishap.Blasted, "Pardon?", School, Deaf),
        new(16, Mishap.Caught, "All wound up!", Parlour, Wool),
        new(17, null, "Any minute now ...", Bathroom, DryBath),
        new(18, null, "Flat broke!", Kitchen, Broke),
        new(19, Mishap.Caught, "Her best side!", Gallery, Painter),
        new(20, Mishap.Soaked, "She loved it!", Bathroom, Shower),
        new(21, Mishap.Pecked, "Some scarecrow!", Garden, Scarecrow),
        new(22, null, "Priceless!", Gallery, ModernArt),
        new(23, Mishap.Blasted, "You missed a bit!", Kitchen, Sweepers),
        new(24, Mishap.Stung, "Breakfast!", Kitchen, HoneyToast),
        new(25, Mishap.Punched, "Mummy's boy!", Parlour, Baby),
        new(26, Mishap.Burnt, "Sunny side up!", Kitchen, FriedEgg),
        new(27, Mishap.Bonked, "Cut short!", Garden, Shorter),
        new(28, Mishap.Caught, "Open wide!", Bathroom, Dentist),
        new(29, Mishap.Stung, "They can wait!", Bathroom, Snorkel),
        new(30, Mishap.Caught, "One more plate!", Kitchen, Plates),
    ];

    /// <summary>The puzzle's own joke if it was lost in that way; else one about the same mishap, or detention, which fits all.</summary>
    public static Fate Of(int puzzle, Verdict verdict) =>
        Array.Find(all, fate => fate.Puzzle == puzzle && fate.After == verdict.Mishap)
        ?? (verdict.IsHers ? MadeFor(20) : Array.Find(all, fate => fate.After != null && fate.After == verdict.Mishap))
        ?? MadeFor(4)!;

    public static Fate? MadeFor(int puzzle) => Array.Find(all, fate => fate.Puzzle == puzzle);

    // -- bees

    static void Queen(FateStage s) =>
        s.CloseUp()
            .Loser("pin_after_royal", size: 2)
            .Wears(GoldCrown, 1, y: 0.72f)
            .Many(Toys.Bee, 0.45f, (-1.1f, 2.9f), (1.1f, 3), (-1.25f, 2.1f), (1.25f, 2), (-1.1f, 0.9f), (1.1f, 0.8f))
            .Then()
            .Many(Toys.Heart, 0.3f, (-0.8f, 3.3f), (1.2f, 2.5f), (-1.25f, 1.5f));

    static void HoneyToast(FateStage s) =>
        s.Dame("pin_after_serves", 0.95f, 1.5f, 205)
            .Holds(Bread, 0.85f, 26, 26, -12)
            .Loser("pin_after_glum", -0.85f, 1.75f, 165)
            .Wears(Toys.Hive, 1.25f, y: 0.72f)
            .Then()
            .Many(Toys.Bee, 0.34f, (-1.6f, 3.1f), (-0.1f, 3.3f), (-1.7f, 2.2f));

    static void Snorkel(FateStage s) =>
        s.Loser("pin_after_soaks", size: 2.15f, y: -0.5f)
            .Wears(Straw, 1, 0.5f, 0.1f)
            .Front(BigTub, 3.3f, 0, 0.75f)
            .Back(AlarmClock, 0.9f, 1.1f, 3.3f)
            .Many(Toys.Bee, 0.55f, (-1.3f, 1.42f), (-0.85f, 1.42f), (1.3f, 1.42f))
            .Then()
            .Many(Toys.Bubble, 0.2f, (0.1f, 1.35f), (-0.15f, 1.4f));

    // -- fire

    static void Marshmallow(FateStage s) =>
        s.Loser("pin_after_glum", -0.75f, 1.85f, 170)
            .Sooty()
            .Wears(Toys.Flame, 0.95f, y: 0.85f)
            .Friend("pin_after_roasts", 1.05f, 1.65f, 200)
            .Then()
            .Holds(Marshmallows, 2, 42, 28, -31);

    static void HotSeat(FateStage s) =>
        s.Loser("pin_after_bliss", size: 2.1f, y: -0.5f)
            .Sooty()
            .Front(BigTub, 3.2f, 0, 0.75f)
            .Rises(Steam, -1.15f, 1.5f, 0.7f)
            .Rises(Steam, 1.15f, 1.5f, 0.7f)
            .Then()
            .Wears(Duck, 0.8f, 0, 0.85f);

    static void ReadingLamp(FateStage s) =>
        s.Loser("pin_after_glum", -0.95f, 1.75f, 170)
            .Sooty()
            .Wears(Toys.Flame, 0.9f, y: 0.85f)
            .Wears(Glow, 3, y: 0.8f, behind: true)
            .Back(Toys.Armchair, 2.1f, 0.85f, 0.9f)
            .Dame("read", 0.85f, 1.5f, 190)
            .Holds(Newspaper, 1.05f, -40, 8);

    static void FriedEgg(FateStage s) =>
        s.Loser("pin_after_glum", -0.7f, 1.8f, 172)
            .Sooty()
            .Wears(Pan, 1.5f, 0.12f, 0.72f)
            .Rises(Steam, -0.7f, 3, 0.4f)
            .Dame("pin_after_serves", 1.05f, 1.5f, 205)
            .Then()
            .Holds(Fork, 0.85f, 0, 32, 20);

    // -- detention has many forms

    static void Detention(FateStage s) =>
        s.Back(Blackboard, 3.7f, 0, 2.95f)
            .Chalks("I will look before I pull", 3.5f)
            .Chalks("I will look before I pull", 3.2f)
            .Loser("pin_after_raises", -0.75f, 1.5f, 165)
            .Holds(Chalk, 0.24f, -20, 20)
            .Dame("pin_after_points", 1.1f, 1.3f, 205)
            .Then()
            .Chalks("I will pull before I look", 2.9f);

    static void Mover(FateStage s) =>
        s.Loser("pin_after_lifts", -0.7f, 1.5f).Front(Toys.Fridge, 1.75f, -0.7f, 2.85f, 5).Dame("pin_after_points", 1.05f, 1.45f, 205);

    static void Wrapped(FateStage s) =>
        s.Loser("pin_after_glum", -0.75f, 1.75f, 175)
            .Front(GiftBox, 1.75f, -0.75f, 0.7f)
            .Then()
            .Wears(Bow, 1, y: 0.62f)
            .Dame("delight", 0.95f, 1.5f, 200);

    static void Wool(FateStage s) =>
        s.Loser("pin_after_scared", -0.8f, 1.75f, 175)
            .Front(YarnBall, 1.9f, -0.8f, 0.85f)
            .Dame("pin_after_knits", 0.95f, 1.5f, 200)
            .Holds(Knitting, 0.95f, -26, -14)
            .Front(LooseWool, 0.9f, 0.15f, 1.05f);

    static void Painter(FateStage s) =>
        s.Front(Easel, 2, -0.05f, 1)
            .Loser("pin_after_paints", -1.25f, 1.55f, 150)
            .Dirty(Clinging.Splashes, "F2569A", 0.45f)
            .Holds(Paintbrush, 0.75f, -34, 14)
            .Dame("pin_after_poses", 1.15f, 1.4f, 195);

    static void Dentist(FateStage s) =>
        s.Ape("pin_ape_opens", 0.66f, 1.8f, 195)
            .Loser("pin_after_scrubs", -1.05f, 1.65f, 150)
            .Holds(Toothbrush, 1.68f, -42, 18, -23)
            .Then()
            .Many(Steam, 0.36f, (0.68f, 1.8f), (0.88f, 1.74f), (1.08f, 1.8f));

    static void Plates(FateStage s) =>
        s.Loser("pin_after_lifts", -0.65f, 1.55f)
            .Front(PlatePile, 1.6f, -0.65f, 2.85f, -5)
            .Dame("pin_after_serves", 1.1f, 1.5f, 205)
            .Then()
            .Holds(Plate, 0.85f, 34, 4);

    // -- cake, crow, gorilla

    static void BirthdayBoy(FateStage s) =>
        s.Loser("pin_after_glum", -0.6f, 1.85f, 175)
            .Front(Toys.Cake, 2.2f, -0.6f, 0.62f)
            .Then()
            .Wears(Candles, 0.9f, y: 0.9f)
            .Friend("pin_after_serves", 1.2f, 1.6f, 205)
            .Holds(Fork, 0.85f, 0, 32, 25);

    static void Nest(FateStage s) =>
        s.CloseUp()
            .Loser("pin_after_suspects", size: 2)
            .Wears(Toys.Crow, 1.1f, y: 1, behind: true)
            .Wears(Twigs, 1.5f, y: 0.62f)
            .Many(Toys.Feather, 0.3f, (-1.3f, 2.6f), (1.35f, 1.6f), (-1.2f, 0.5f))
            .Then()
            .Many(Toys.Heart, 0.38f, (1, 3.3f));

    static void Scarecrow(FateStage s) =>
        s.Back(Post, 3.4f, 0, 1.55f)
            .Loser("pin_after_spread", size: 1.9f, y: 0.35f)
            .Wears(StrawHat, 1.5f, y: 0.62f)
            .Front(Toys.Crow, 0.95f, -1.3f, 2.05f)
            .Front(Toys.Crow, 0.95f, 1.25f, 2.05f)
            .Then()
            .Wears(Toys.Crow, 0.9f, 0, 1.15f);

    static void Dinner(FateStage s) =>
        s.Ape("ape_roar", 0.75f, 1.65f, 190)
            .Holds(Fork, 0.95f, 0, 30)
            .Loser("pin_after_scared", -0.95f, 1.75f, 175, 0.1f)
            .Front(Platter, 2.1f, -0.9f, 0.45f)
            .Then()
            .Wears(Apple, 0.3f, 0.02f, -0.27f);

    static void BananaSuit(FateStage s) =>
        s.Ape("ape_stand_in_love", 0.8f, 1.65f, 205)
            .Loser("pin_after_glum", -0.8f, 1.75f, 175)
            .Front(Peel, 1.9f, -0.8f, 0.95f)
            .Wears(PeelTop, 0.95f, y: 0.6f)
            .Then()
            .Many(Toys.Heart, 0.42f, (0.5f, 2.75f), (1.2f, 3), (0.1f, 3.1f));

    static void Baby(FateStage s) =>
        s.Ape("ape_stand_in_love", 0.7f, 1.7f, 200)
            .Loser("pin_after_raises", -0.85f, 1.6f, 170)
            .Wears(Bonnet, 1.3f, y: 0.06f)
            .Then()
            .Wears(Dummy, 0.36f, 0.02f, -0.22f)
            .Holds(Rattle, 0.7f, 0, 36, 20)
            .Many(Toys.Heart, 0.4f, (0.3f, 2.8f), (1.4f, 3));

    // -- water and slime

    static void WashingLine(FateStage s) =>
        s.Back(Line, 4.6f, 0, 3.2f)
            .Loser("pin_after_hangs", size: 1.8f, y: 0.45f)
            .Dirty(Clinging.Splashes, "BFE6FF", 0.4f)
            .Front(Peg, 0.3f, -0.42f, 3.18f)
            .Front(Peg, 0.3f, 0.42f, 3.18f)
            .Front(Sock, 0.7f, -1.45f, 2.92f)
            .Front(Peg, 0.26f, -1.45f, 3.18f)
            .Front(Peg, 0.26f, 1.4f, 3.18f)
            .Then()
            .Front(Toys.Fish, 0.8f, 1.4f, 2.85f, -80)
            .Many(Toys.Water, 0.2f, (-0.3f, 0.25f), (0.25f, 0.1f), (-1.4f, 2.1f), (1.4f, 2));

    static void Shower(FateStage s) =>
        s.Back(ShowerHead, 1.6f, 0.55f, 3.3f)
            .Dame("shower", 0.55f, 1.55f)
            .Wears(ShowerCap, 0.9f, y: 0.42f)
            .Many(Steam, 0.45f, (0.3f, 1.9f), (0.78f, 1.88f), (0.1f, 0.12f), (0.4f, 0.05f), (0.72f, 0.06f), (1, 0.14f))
            .Loser("pin_after_carries", -1.1f, 1.6f, 165)
            .Holds(Towel, 0.85f, -14, -32)
            .Then()
            .Front(Duck, 0.6f, 1.55f, 0.25f);

    static void Monument(FateStage s) =>
        s.Front(Plinth, 2.3f, 0, 0.35f)
            .Loser("pin_after_hero", size: 1.7f, y: 0.75f)
            .Dirty(Clinging.Splashes, "8CDB3A", 0.85f)
            .Wears(Toys.SlimeCap, 1, y: 0.35f)
            .Then()
            .Wears(Toys.Crow, 0.9f, y: 0.66f);

    // -- bombs and rocks

    static void Deaf(FateStage s) =>
        s.Loser("pin_after_deaf", -0.75f, 1.75f, 172)
            .Sooty()
            .Wears(Frizz, 1.9f, y: 0.2f, behind: true)
            .Rises(Toys.Smoke, -0.75f, 3, 0.4f)
            .Friend("pin_after_shouts", 1.1f, 1.65f, 215)
            .Wears(Megaphone, 1, -0.52f, -0.14f);

    static void Sweepers(FateStage s) =>
        s.Loser("pin_after_sweeps", -0.8f, 1.85f, 170)
            .Sooty()
            .Wears(Frizz, 1.8f, y: 0.2f, behind: true)
            .Holds(Broom, 2, 4, -14)
            .Dame("pin_after_points", 1, 1.5f, 205)
            .Sooty()
            .Wears(Frizz, 1.5f, y: 0.2f, behind: true)
            .Then()
            .Front(Soot, 0.9f, 0.25f, 0.1f);

    static void Shorter(FateStage s) =>
        s.Loser("pin_after_dizzy", -0.75f, 1.95f, 175)
            .Flattened()
            .Wears(Toys.Rock, 1.3f, y: 0.62f)
            .Friend("pin_after_points", 1.05f, 1.75f, 205)
            .Then()
            .Many(Stickers.Star, 0.4f, (-1.65f, 2), (0.1f, 2.15f), (-1.2f, 2.6f), (-0.3f, 2.7f));

    // -- nothing befell anybody

    static void DryBath(FateStage s) =>
        s.Dame("pin_after_waits", 0.2f, 1.75f, 180, -0.5f)
            .Wears(ShowerCap, 1.05f, y: 0.42f)
            .Back(Drip, 1.1f, -1.2f, 2.1f)
            .Front(EmptyTub, 3.2f, 0.2f, 0.75f)
            .Then()
            .Wears(Cobweb, 1.1f, -0.62f, 0.2f)
            .Front(Duck, 0.7f, 1.2f, 1.45f, 180);

    static void Broke(FateStage s) =>
        s.CloseUp()
            .Loser("pin_after_carries", 0, 2)
            .Holds(PiggyBank, 1.35f, -36, 18)
            .Then()
            .Many(Moth, 0.45f, (0.75f, 1.85f), (1.05f, 2.3f), (1.25f, 2.85f));

    static void ModernArt(FateStage s) =>
        s.Back(ModernPainting, 2.5f, 0, 3)
            .Loser("pin_cry", -0.85f, 1.45f, 170)
            .Dame("pin_after_admires", 0.85f, 1.35f, 190)
            .Then()
            .Front(Sold, 0.45f, 1, 3.65f);
}
