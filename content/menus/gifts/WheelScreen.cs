/*
 * Builds the wheel of fortune, both as a scene of its own and as a sheet for other scenes. Build
 * makes the FortuneWheel component with its prizes and chances, then AddWheel, AddButtons and
 * AddPrize create the visible parts and store them in its fields. The spinning itself is left to
 * that component, which the buttons call. The disc and the winner's slice are drawn in code, and
 * both use Wedge, so the golden slice has the same shape as the painted ones.
 */
using Content.Pictures;
using Content.Scenes;
using SkiaSharp;

namespace Content.Menus;

/// <summary>The wheel of fortune. The child stands beside it and hopes for the best.</summary>
static class WheelScreen
{
    const int Size = 800;
    /// <summary>
    /// The slices reach 356 from the centre; the other 44 of the disc's 400 are for the rim with
    /// its pegs.
    /// </summary>
    const float Radius = Size / 2f - 44,
        Right = 480;

    /// <summary>
    /// Eight slices take these four tones in turn, so each tone comes twice, on opposite sides.
    /// Eight is a multiple of four, so the last slice also differs from the first.
    /// </summary>
    static readonly Tone[] tones = [Tone.Tomato, Tone.Plum, Tone.Mint, Tone.Sky];
    static readonly Picture disc = new("wheel's disc", Size, Size, DrawDisc),
        winner = new("wheel's winner", Size, Size, DrawWinner);

    [Scene("FortuneWheel")]
    static IEnumerable<SceneObject> Scene()
    {
        // Each pair leads from one state to the one behind it: from the wheel to the main menu,
        // and from the store to the wheel.
        var back = Screens.BackKey.For(
            MenuStates.MAIN_MENU,
            (MenuStates.FORTUNE_WHEEL, MenuStates.MAIN_MENU),
            (MenuStates.IAP_STORE, MenuStates.FORTUNE_WHEEL)
        );
        return [.. Lasting.Things(), LevelSounds.Effects(), back, Build().Object, StoreScreen.Build()];
    }

    /// <summary>The wheel's sheet, for any scene that has a wheel. Outside the wheel's own scene it is hidden at first.</summary>
    public static FortuneWheel Build()
    {
        var sheet = Sheets.Sheet("Wheel of fortune");
        var panel = sheet.Shade("Panel", state: MenuStates.FORTUNE_WHEEL);
        // The rewards have to be set here, before AddWheel runs, because it makes one slot for
        // each of them.
        var wheel = sheet.Add(
            new FortuneWheel
            {
                fortuneWheelPopup = panel,
                inventory = Rewards.AddInventory(sheet),
                rewards = Rewards.Wheel(),
                wheelSpinProbability = [.. Rewards.Luck.Select(slots => new Probabilty { indexesForResults = [.. slots] })],
                bundlesWithCharacter = [.. Snapshots.Cheering.Select(s => s.Sticker(0.016f))],
                kidsOnTheCorner = [.. Snapshots.Faces.Select(s => s.Sticker())],
            }
        );
        Backdrop.Add(panel);
        wheel.backBtn = panel.Title("Lucky wheel", Call.To(wheel, w => w.HideFortuneWheel())).Object;
        panel.Purse();
        AddWheel(panel, wheel);
        AddButtons(panel, wheel);
        AddPrize(panel, wheel);
        return wheel;
    }

    static void AddWheel(SceneObject panel, FortuneWheel wheel)
    {
        // An area without size, used as the axle: everything on the stand is measured from the
        // centre of the disc.
        var stand = panel.Area("Stand", -360, -50, 0, 0);
        stand.Card("Post", 0, -330, 130, 240, Tone.Wood);
        stand.Card("Foot", 0, -440, 480, 54, Tone.Wood);
        wheel.fortuneWheel = stand.Show("Disc", disc, 0, 0, Size, Size).Object;
        // The slots are children of the disc and turn with it. The hub and the needle belong to
        // the stand, so they stay still.
        wheel.fortuneWheelSlots = [.. wheel.rewards.Select((_, index) => Slot(wheel.fortuneWheel, index))];
        stand.Show("Hub", MenuStickers.Hub, 0, 0, 170, 170);

        // The needle's own origin lies 414 above the axle, just outside the disc's edge at 400,
        // and its tip picture hangs 26 below that. Turning the area swings the tip about this
        // point.
        var needle = stand.Area("Needle", 0, Size / 2f + 14, 0, 0);
        needle.Show("Tip", MenuStickers.Needle, 0, -26, 130, 130);
        needle.Add(new NeedleFortuneWheel { fortuneWheel = wheel, wheelNeedleCollision = needle.Source("wheel_tick") });
    }

    static FortuneWheelSlot Slot(SceneObject disc, int index)
    {
        // The seams are drawn at multiples of 45 degrees, so the half step back puts a slot in the
        // middle of a slice: -22.5, 22.5, 67.5 and so on. The pictures in the slot are placed
        // straight up from the centre and get their direction from this turn.
        var slot = disc.Area($"Slot {index + 1}", 0, 0, 0, 0).Turned(index * 45 - 22.5f);
        return slot.Add(
            new FortuneWheelSlot
            {
                selectedImage = slot.Show("Won", winner, 0, 0, Size, Size).Object.Hidden(),
                rewardThumbnail = slot.Show("Prize", null, 0, Radius - 84, 136, 136),
                rewardQuantity = slot.Word("", Tone.Plum, 46, 0, Radius - 180, 126, 60),
            }
        );
    }

    static void AddButtons(SceneObject panel, FortuneWheel wheel)
    {
        // The three spin buttons share this place and size, so no more than one should be visible
        // at a time. Two of them also share the Enter key.
        const float Y = -390;
        wheel.bundleWithCharacterImg = panel.Show("Child", null, Right, 40, 680, 680);
        wheel.bundleWithCharacterImg.Object.Add(new Bobs { By = 10, TimesASecond = 0.71f });
        wheel.freeSpinBtn = panel.Button("Free spin", Tone.Honey, Right, Y, 520, 136, Key.Enter, Call.To(wheel, w => w.Spin())).Object;
        wheel.watchVideoAndSpinBtn = panel
            .AdButton("Spin again", Right, Y, 520, 136, Key.V, Call.To(wheel, w => w.WatchVideoForSpin()))
            .Offers("FortuneWheel")
            .Object;

        // The wheel and the gift spins need each other: this component gets the wheel now, and the
        // wheel gets it back at the end, once its button and badge exist.
        var gifts = wheel.Object.Add(new FreeSpinReward { freespinfortunewheel = wheel });
        gifts.freespinbutton = panel.Button("Gift spin", Tone.Honey, Right, Y, 520, 136, Key.Enter, Call.To(gifts, g => g.Spin())).Object;
        gifts.RewardText = gifts.freespinbutton.Badge("", Tone.Tomato, 244, 62, 72, 64);
        wheel.freeSpins = gifts;
    }

    static void AddPrize(SceneObject panel, FortuneWheel wheel)
    {
        var card = panel.Panel("Prize", Right, -50, 620, 760, Tone.Honey);
        card.Get<Page>()!.Ruled = 0;
        card.Add(new Pops { FromBelow = 60 });
        wheel.rewardRecievedPopup = card;
        wheel.rewardThumbnail = card.Showpiece(null, 0, 140, 560, 420);
        wheel.congratulationText = card.Heading("You won!", 80, 0, 360, 560, 110).Object;
        wheel.congratulationText.Add<Pops>();
        wheel.rewardQuantity = card.Heading("", 84, 0, -140, 560, 110, Tone.Honey);
        wheel.rewardRecievedClaimBtn = card.Button(
            "Claim",
            Tone.Honey,
            0,
            -280,
            400,
            116,
            Key.Enter,
            Call.To(wheel, w => w.ClaimReward())
        ).Object;
        wheel.kidOnTheCornerImg = card.Show("Child", null, 310, 10, 240, 240);
        // These words and the stop button lie where the prize's quantity and the claim button are,
        // so they belong to the time before the prize is shown.
        var suspense = card.Area("Turning", 0, 0, 0, 0);
        suspense.Text("Round and round\nit goes ...", 54, 0, -168, 540, 150).Object.Add(new Sways { Degrees = 3, Seconds = 1.2f });
        // Enter has only just begun the spin, so the same press mustn't stop it.
        suspense.Button("Stop it", Tone.Plum, 0, -316, 300, 92, Key.Enter, Call.To(wheel, w => w.Rest())).MustBeSeen = true;
        var use = card.Strip("Use", 0, -34, 400, 64);
        use.Text("For her chair!", 34, 0, 0, 360, 56);
        // After a spin, 3 eggs bring up the strip about her chair, while 50 coins or 2 stars leave
        // it hidden. Without a prize it is hidden as well.
        card.Add(
            new PrizeNote
            {
                Wheel = wheel,
                WhileItTurns = suspense,
                ForAProp = use,
            }
        );
        wheel.visualBgEffect = panel.Whole("Confetti");
        wheel.visualBgEffect.Add<Confetti>();
    }

    static void DrawDisc(SKCanvas canvas)
    {
        canvas.Translate(Size / 2f, Size / 2f);
        // Each circle covers the middle of the one before, so only rings remain: their outer edges
        // lie at 398, 390, 385, 376 and 361. Drawn in another order, the larger ones would hide
        // the smaller.
        Circle(Tone.Edge, Size / 2f - 2);
        Circle(Tone.Wood.Lip, Size / 2f - 10);
        Circle(Tone.Wood.Light, Size / 2f - 15);
        Circle(Tone.Wood.Face, Size / 2f - 24);
        Circle(Tone.Wood.Deep, Radius + 5);
        using var seam = Brush.Line(Tone.Edge, 6);
        for (var i = 0; i < 8; i++)
        {
            var tone = tones[i % tones.Length];
            // The colours come from the gradient; the white paint only makes it opaque.
            using var clay = Brush.Fill(Color.White);
            clay.Shade(
                SKShader.CreateRadialGradient(
                    default,
                    Radius,
                    [tone.Lip.ToSkia(), tone.Face.ToSkia(), tone.Light.ToSkia(), tone.Face.ToSkia()],
                    [0.1f, 0.45f, 0.92f, 1],
                    SKShaderTileMode.Clamp
                )
            );
            // The clay covers half of the seam it shares with the slice before, and the seam drawn
            // after it makes that line whole again. Painting all seams first would leave them
            // thin.
            Wedge(canvas, clay);
            Wedge(canvas, seam);
            // Eight turns of 45 degrees make a full circle, so the pegs below start from the top
            // again.
            canvas.RotateDegrees(45);
        }
        // The pegs round the wheel, with a bulb between each pair.
        for (var i = 0; i < 16; i++)
        {
            // Even steps fall on the seams and get the larger discs, odd ones the middle of a
            // slice. The bright disc is smaller and sits 1 farther out than the dark one, which
            // leaves a darker rim, thicker towards the centre.
            Circle(Tone.Wood.Deep, i % 2 == 0 ? 16 : 11, -Radius - 18);
            Circle(i % 2 == 0 ? Tone.Honey.Face : "FFF6CE", i % 2 == 0 ? 13 : 9, -Radius - 19);
            canvas.RotateDegrees(22.5f);
        }

        // Draws in the canvas's current turn, so a negative y means outwards in whatever direction
        // the loop has reached.
        void Circle(Color color, float radius, float y = 0)
        {
            using var paint = Brush.Fill(color);
            canvas.DrawCircle(0, y, radius, paint);
        }
    }

    static void DrawWinner(SKCanvas canvas)
    {
        canvas.Translate(Size / 2f, Size / 2f);
        // Wedge starts at the top and goes 45 degrees round; turning back by half of that centres
        // the slice on the top, where an unturned slot has its prize.
        canvas.RotateDegrees(-22.5f);
        using SKPaint gold = Brush.Fall(-Radius, 0, "FFF3B8", Tone.Honey.Face),
            edge = Brush.Line(Color.White, 12);
        Wedge(canvas, gold);
        Wedge(canvas, edge);
    }

    /// <summary>A slice from the top to an eighth of the way round.</summary>
    static void Wedge(SKCanvas canvas, SKPaint paint) => canvas.DrawArc(new(-Radius, -Radius, Radius, Radius), -90, 45, true, paint);
}
