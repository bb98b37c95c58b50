using static PullTheString.FateProps;

namespace PullTheString;

/// <summary>What becomes of somebody who lost a puzzle. Each puzzle has its own joke for the way in which it is mostly lost.</summary>
/// <param name="Puzzle">The one that it was made for; others borrow it.</param>
/// <param name="After">Nothing where only the goal was lost, and in the older levels.</param>
/// <param name="Title">Heads the popup.</param>
sealed record Fate(int Puzzle, Mishap? After, string Title, Color Backdrop, Action<FateStage> Plays)
{
    static readonly Color honey = "FFCB55",
        sky = "86CCEE",
        mint = "93DDB8",
        rose = "F7A79A",
        lilac = "C6A6E0";

    static readonly Fate[] all =
    [
        new(2, Mishap.Stung, "Long live the queen!", sky, Queen),
        new(3, Mishap.Burnt, "Toasty!", sky, Marshmallow),
        new(4, Mishap.Caught, "Detention!", honey, Detention),
        new(5, Mishap.Burnt, "Ssssss ...", rose, HotSeat),
        new(6, Mishap.Caked, "Many happy returns!", sky, BirthdayBoy),
        new(7, Mishap.Pecked, "Room to let!", mint, Nest),
        new(8, Mishap.Punched, "Dinner is served!", honey, Dinner),
        new(9, Mishap.Slimed, "He's a monument!", rose, Monument),
        new(10, null, "Moving day!", rose, Mover),
        new(11, null, "Just what she wanted!", sky, Wrapped),
        new(12, null, "Close enough!", mint, BananaSuit),
        new(13, Mishap.Soaked, "Hung out to dry!", honey, WashingLine),
        new(14, Mishap.Burnt, "He's so bright!", lilac, ReadingLamp),
        new(15, Mishap.Blasted, "Pardon?", honey, Deaf),
        new(16, Mishap.Caught, "All wound up!", honey, Wool),
        new(17, null, "Any minute now ...", lilac, DryBath),
        new(18, null, "Flat broke!", lilac, Broke),
        new(19, Mishap.Caught, "Her best side!", sky, Painter),
        new(20, Mishap.Soaked, "She loved it!", rose, Shower),
        new(21, Mishap.Pecked, "Some scarecrow!", honey, Scarecrow),
        new(22, null, "Priceless!", sky, ModernArt),
        new(23, Mishap.Blasted, "Who sweeps up?", honey, Sweepers),
        new(24, Mishap.Stung, "Breakfast!", sky, HoneyToast),
        new(25, Mishap.Punched, "Mummy's boy!", mint, Baby),
        new(26, Mishap.Burnt, "Sunny side up!", sky, FriedEgg),
        new(27, Mishap.Bonked, "Cut short!", sky, Shorter),
        new(28, Mishap.Caught, "Open wide!", mint, Dentist),
        new(29, Mishap.Stung, "They can wait!", honey, Snorkel),
        new(30, Mishap.Caught, "One more plate!", lilac, Plates),
    ];

    /// <summary>The puzzle's own joke if it was lost in that way; else one about the same mishap, or detention, which fits all.</summary>
    public static Fate Of(int puzzle, Verdict verdict) =>
        Array.Find(all, fate => fate.Puzzle == puzzle && fate.After == verdict.Mishap)
        ?? (verdict.IsHers ? MadeFor(20) : Array.Find(all, fate => fate.After != null && fate.After == verdict.Mishap))
        ?? MadeFor(4)!;

    public static Fate? MadeFor(int puzzle) => Array.Find(all, fate => fate.Puzzle == puzzle);

    // -- bees

    static void Queen(FateStage s) =>
        s.Loser("pin_after_royal", size: 2.1f)
            .Wears(GoldCrown, 1, y: 0.72f)
            .Many(Toys.Bee, 0.5f, (-1.5f, 2.9f), (1.5f, 3), (-1.65f, 1.9f), (1.6f, 1.8f), (-1.45f, 0.9f), (1.45f, 0.8f))
            .Then()
            .Many(Toys.Heart, 0.3f, (-1.2f, 3.3f), (1.25f, 2.45f), (-1.3f, 1.45f));

    static void HoneyToast(FateStage s) =>
        s.Dame("pin_after_serves", 0.95f, 1.5f, 205)
            .Front(Bread, 0.8f, 0.2f, 1.25f, -12)
            .Loser("pin_after_glum", -0.85f, 1.75f, 165)
            .Wears(Toys.Hive, 1.25f, y: 0.72f)
            .Then()
            .Many(Toys.Bee, 0.34f, (-1.6f, 3.1f), (-0.1f, 3.3f), (-1.7f, 2.2f));

    static void Snorkel(FateStage s) =>
        s.Loser("pin_after_peeks", size: 2.1f, y: -0.6f)
            .Front(BigTub, 3.2f, 0, 0.75f)
            .Wears(Straw, 0.8f, 0.55f, 0.3f)
            .Many(Toys.Bee, 0.6f, (-1.35f, 2.6f), (-0.6f, 3.2f), (0.5f, 3.3f))
            .Then()
            .Front(AlarmClock, 0.8f, 1.4f, 2.5f);

    // -- fire

    static void Marshmallow(FateStage s) =>
        s.Loser("pin_after_glum", -0.75f, 1.85f, 170)
            .Sooty()
            .Wears(Toys.Flame, 0.95f, y: 0.85f)
            .Friend("pin_after_roasts", 1.05f, 1.65f, 200)
            .Then()
            .Front(Marshmallows, 1.35f, 0.28f, 2.45f);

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
            .Front(Newspaper, 1, 0.8f, 1.05f);

    static void FriedEgg(FateStage s) =>
        s.Loser("pin_after_glum", -0.7f, 1.8f, 172)
            .Sooty()
            .Wears(Pan, 1.5f, 0.12f, 0.72f)
            .Rises(Steam, -0.7f, 3, 0.4f)
            .Dame("pin_after_serves", 1.05f, 1.5f, 205)
            .Then()
            .Front(Fork, 0.75f, 0.35f, 1.5f, 20);

    // -- detention has many forms

    static void Detention(FateStage s) =>
        s.Back(Blackboard, 3.9f, 0, 2.75f)
            .Chalks("I will look before I pull", 3.42f)
            .Chalks("I will look before I pull", 3.1f)
            .Loser("pin_after_chalk", -0.75f, 1.5f, 165)
            .Front(Chalk, 0.22f, -0.2f, 1.62f)
            .Dame("pin_after_points", 1.05f, 1.4f, 205)
            .Then()
            .Chalks("I will look bef", 2.78f, -0.62f);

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
            .Front(Knitting, 0.95f, 0.82f, 1.35f)
            .Front(LooseWool, 0.9f, 0.15f, 1.05f);

    static void Painter(FateStage s) =>
        s.Front(Easel, 2.1f, 0.1f, 1.2f)
            .Loser("pin_after_paints", -1.3f, 1.55f, 150)
            .Dirty(Clinging.Splashes, "F2569A", 0.45f)
            .Front(Paintbrush, 0.6f, -0.75f, 1.45f)
            .Dame("pin_after_poses", 1.35f, 1.45f, 195);

    static void Dentist(FateStage s) =>
        s.Ape("ape_roar", 0.75f, 1.85f, 190)
            .Then()
            .Many(Toys.Bubble, 0.3f, (0.35f, 1.9f), (1.1f, 1.85f), (0.6f, 1.6f), (0.95f, 1.6f))
            .Loser("pin_after_scrubs", -1.05f, 1.6f, 150)
            .Front(Toothbrush, 1.5f, -0.2f, 1.7f);

    static void Plates(FateStage s) =>
        s.Loser("pin_after_lifts", -0.65f, 1.55f)
            .Front(PlatePile, 1.6f, -0.65f, 2.85f, -5)
            .Dame("pin_after_serves", 1.1f, 1.5f, 205)
            .Then()
            .Front(Plate, 0.8f, 0.45f, 1.45f);

    // -- cake, crow, gorilla

    static void BirthdayBoy(FateStage s) =>
        s.Loser("pin_after_glum", -0.6f, 1.85f, 175)
            .Front(Toys.Cake, 2.2f, -0.6f, 0.62f)
            .Wears(Toys.Cream, 1.05f, y: 0.42f)
            .Then()
            .Wears(Candles, 0.9f, y: 0.9f)
            .Friend("pin_after_serves", 1.2f, 1.6f, 205)
            .Front(Fork, 0.7f, 0.72f, 1.45f, 25);

    static void Nest(FateStage s) =>
        s.Loser("pin_after_suspects", size: 2)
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
            .Front(Fork, 0.85f, 1.62f, 1.85f)
            .Loser("pin_after_scared", -0.95f, 1.7f, 175, -0.3f)
            .Front(Platter, 2.1f, -0.9f, 0.45f)
            .Then()
            .Wears(Apple, 0.36f, 0.02f, -0.2f);

    static void BananaSuit(FateStage s) =>
        s.Ape("ape_stand_in_love", 0.95f, 1.75f, 205)
            .Loser("pin_after_glum", -0.8f, 1.75f, 175)
            .Front(Peel, 1.9f, -0.8f, 0.95f)
            .Wears(PeelTop, 0.9f, y: 0.7f)
            .Then()
            .Many(Toys.Heart, 0.42f, (0.5f, 2.75f), (1.2f, 3), (0.1f, 3.1f));

    static void Baby(FateStage s) =>
        s.Ape("ape_stand_in_love", 0.9f, 1.85f, 200)
            .Loser("pin_after_glum", -0.85f, 1.6f, 170)
            .Wears(Bonnet, 1.3f, y: 0.06f)
            .Then()
            .Wears(Dummy, 0.36f, 0.02f, -0.22f)
            .Front(Rattle, 0.6f, -0.15f, 0.85f, 20)
            .Many(Toys.Heart, 0.4f, (0.3f, 2.8f), (1.4f, 3));

    // -- water and slime

    static void WashingLine(FateStage s) =>
        s.Back(Line, 4.6f, 0, 3.2f)
            .Loser("pin_after_hangs", size: 1.8f, y: 0.45f)
            .Dirty(Clinging.Splashes, "BFE6FF", 0.4f)
            .Front(Peg, 0.3f, -0.42f, 3.18f)
            .Front(Peg, 0.3f, 0.42f, 3.18f)
            .Front(Sock, 0.7f, -1.45f, 2.8f)
            .Then()
            .Front(Toys.Fish, 0.8f, 1.45f, 2.75f, -80)
            .Many(Toys.Water, 0.2f, (-0.3f, 0.25f), (0.25f, 0.1f), (-1.4f, 2.1f), (1.4f, 2));

    static void Shower(FateStage s) =>
        s.Back(ShowerHead, 1.9f, 0.55f, 3.4f)
            .Dame("shower", 0.55f, 1.55f)
            .Wears(ShowerCap, 0.9f, y: 0.42f)
            .Many(Toys.Bubble, 0.4f, (0.1f, 1.2f), (1, 1.1f), (0.5f, 0.6f), (1.35f, 1.9f), (-0.1f, 2.2f), (1.2f, 0.4f), (0, 0.3f))
            .Loser("pin_after_glum", -1.15f, 1.5f, 165)
            .Front(Towel, 0.75f, -1.1f, 0.75f)
            .Then()
            .Front(Duck, 0.6f, 1.55f, 0.25f);

    static void Monument(FateStage s) =>
        s.Front(Plinth, 2.3f, 0, 0.35f)
            .Loser("pin_after_hero", size: 1.7f, y: 0.75f)
            .Dirty(Clinging.Splashes, "8CDB3A", 0.85f)
            .Wears(Toys.SlimeCap, 1, y: 0.35f)
            .Then()
            .Wears(Toys.Crow, 0.9f, y: 0.82f);

    // -- bombs and rocks

    static void Deaf(FateStage s) =>
        s.Loser("pin_after_deaf", -0.75f, 1.75f, 172)
            .Sooty()
            .Wears(Frizz, 1.9f, y: 0.2f, behind: true)
            .Rises(Toys.Smoke, -0.75f, 3, 0.4f)
            .Friend("pin_after_shouts", 1.1f, 1.65f, 215)
            .Front(Megaphone, 1.1f, 0.42f, 1.62f);

    static void Sweepers(FateStage s) =>
        s.Loser("pin_after_sweeps", -0.85f, 1.7f, 165)
            .Sooty()
            .Wears(Frizz, 1.7f, y: 0.2f, behind: true)
            .Front(Broom, 2, -0.3f, 0.95f)
            .Dame("pin_after_sweeps", 0.85f, 1.5f, 195)
            .Sooty()
            .Front(Broom, 2, 1.45f, 0.95f)
            .Rises(Toys.Smoke, 0.85f, 2.8f, 0.4f);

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
            .Front(EmptyTub, 3.2f, 0.2f, 0.75f)
            .Then()
            .Front(Cobweb, 1.1f, 1.2f, 0.95f)
            .Front(Duck, 0.7f, -0.95f, 1.5f)
            .Front(Toys.Snowflake, 0.5f, -1.6f, 2.3f)
            .Front(Drip, 1.1f, -1.4f, 2.95f);

    static void Broke(FateStage s) =>
        s.Loser("pin_after_carries", 0, 2)
            .Front(PiggyBank, 1.45f, 0, 0.95f)
            .Then()
            .Front(Moth, 0.75f, 1, 1.75f)
            .Front(Moth, 0.5f, 1.5f, 2.4f, 30);

    static void ModernArt(FateStage s) =>
        s.Front(Plinth, 1.7f, -0.05f, 0.3f)
            .Front(MeltedCoins, 1.35f, -0.05f, 1.15f)
            .Then()
            .Front(PriceTag, 0.75f, 0.35f, 0.4f, 8)
            .Loser("pin_cry", -1.3f, 1.45f, 165)
            .Dame("pin_after_admires", 1.25f, 1.5f, 200);
}
