/*
 * Builds the laptop puzzle, whose screen leads from a password page to a shop page, together with
 * its pictures and price list. `Laptop` first makes one LaptopUIController, then lets it be the
 * panel of the screen and passes it to the page builders, so that their keys and buttons can call
 * back into it. The five pages share one pane of glass, and only the password page starts active;
 * the controller gets a reference to each. A typed password goes from the PasswordPad to the
 * controller, and the shop's button reports the payment. The controller's events add the sounds
 * and finally switch off the collider in the house.
 */
using Content.HouseParts;

namespace Content.Puzzles;

sealed partial class Puzzle
{
    /// <summary>The laptop on her desk: first a password, then a toy shop that has saved her bank card.</summary>
    /// <param name="password">Capital letters, at most twelve different ones.</param>
    /// <param name="paid">Switched on when he has bought the toys and the laptop is shut.</param>
    /// <param name="stepAfterLogin">The step of the level that is shown once he has logged in, if above 0.</param>
    public static Puzzle Laptop(string password, SceneObject paid, int stepAfterLogin = 0)
    {
        var puzzle = new Puzzle("Laptop");
        // The controller must exist before the pages, because their calls are bound to this very
        // object. `puzzle.Outcome` hides `paid` at once, and moves it into the puzzle's group if
        // it has no parent. The point's 5.1 is kept just above the 5 for hiding the laptop.
        var laptop = new LaptopUIController
        {
            sucessPoint = puzzle.Outcome(paid),
            timeToHideLaptop = 5,
            timeToShowPoint = 5.1f,
            hintIndexToUpdate = stepAfterLogin,
        };
        var screen = puzzle.Screen(laptop);
        var opener = Opens(puzzle.Stand("Her laptop", "study/laptop"), screen, new(0.4f, 0.3f, 0.34f), center: new(0, 0.14f, 0));

        // The base reaches from -560 to -380 and the lid's lower edge lies at 56 - 430 = -374, so
        // the two halves nearly touch. Move or resize them together.
        screen.Show("Keyboard", LaptopArt.Base, 0, -470, 1760, 180);
        var lid = Casing(screen, Tone.Plum, 1460, 860, y: 56, corner: 54);
        lid.Show("Lens", DialArt.Socket, 0, 408, 26, 26);
        var glass = Pane(lid, "Glass", 0, -8, 1360, 770, "8FD6D0", "3E9FB0");
        glass.Show("Wallpaper", LaptopArt.Wallpaper, 0, 0, 1340, 750);

        // Each builder returns a page that is already a child of the glass. `Message` also fills
        // the matching text field through its `out` argument, so page and label can't get mixed
        // up.
        laptop.passwordScreen = PasswordPage(puzzle, glass, laptop, password);
        laptop.shoppingScreen = ShopPage(glass, laptop);
        laptop.welcomeScreen = Message(glass, "Welcome", LaptopArt.Her, out laptop.welcomeScreenText);
        laptop.lockScreen = Message(glass, "Locked", Stickers.Lock, out laptop.lockScreenText);
        laptop.successfulPayment = Message(glass, "Paid", Stickers.Gift, out laptop.successfulPaymentText);
        laptop.onWrongPassword = new(puzzle.Sounds("computer_error"));
        laptop.onCorrectPassword = new(puzzle.Sounds("dial_right"), Call.To(laptop, l => l.InstructionsChangeOnEvent()));
        // Without its collider the laptop can't be used again after the payment. `Opens` has just
        // set `objectCollider`, hence the `!`.
        laptop.onPaymentSuccessful = new(puzzle.Sounds("coins"), Call.Set(opener.objectCollider!, c => c.Enabled, false));
        return puzzle;
    }

    /// <summary>
    /// Builds the login page and fills `laptop.buttons` with its letter keys. The pad does the
    /// checking: it holds the password and the label for the typed text, and reports to the laptop
    /// through `Right` and `Wrong`.
    /// </summary>
    static SceneObject PasswordPage(Puzzle puzzle, SceneObject glass, LaptopUIController laptop, string password)
    {
        const int Keys = 12;
        var page = Page(glass, "Password", isShown: true);
        page.Show("Her", LaptopArt.Her, -330, 190, 300, 300);
        page.Heading("Dame Vorla", 76, 150, 262, 600, 100, Tone.Mint);
        var field = Pane(page, "Field", 150, 140, 560, 104, Tone.Chalk, Tone.Cream.Face);
        var pad = page.Add(
            new PasswordPad
            {
                Password = password,
                Shown = field.Text("", 64, 0, 0, 530, 96),
                Right = new(Call.To(laptop, l => l.OnLoginSuccessful())),
                Wrong = new(Call.To(laptop, l => l.OnWrongPassword())),
            }
        );
        page.Word($"Password: {password.Length} letters", Tone.Mint, 36, 150, 42, 600, 50);

        // Made once and shared by all the keys, because each call of `Sounds` adds another audio
        // source to the puzzle.
        var tap = puzzle.Sounds("keypad");
        // The password goes first so that `Take` can't cut off its letters; a thirteenth different
        // letter would get no key. The fourteen different letters behind it guarantee twelve keys.
        // "CABBAGE" gives C, A, B, G, E and then V, O, R, L, M, D, S.
        laptop.buttons =
        [
            .. (password + "VORLAMEDSTINCK")
                .Distinct()
                .Take(Keys)
                .Select(
                    (letter, i) =>
                    {
                        var text = letter.ToString();
                        // Two rows of six, by whole-number division. Key 7 is in column 1 of row
                        // 1, so x = (1 - 2.5) * 156 = -234 and y = -90 - 156 = -246. `Keycap`
                        // works out the keyboard key from the distance to 'A', which is why the
                        // password needs capital letters.
                        return Keycap(
                            page,
                            letter,
                            Tone.Cream,
                            (i % 6 - 2.5f) * 156,
                            -90 - i / 6 * 156,
                            126,
                            tap,
                            Call.To(pad, p => p.Type(text))
                        );
                    }
                ),
        ];
        RubOut(page, 510, 144, 96, tap, Call.To(pad, p => p.RubOut()));
        return page;
    }

    /// <summary>
    /// Builds the shop from `LaptopArt.Toys`: one card for each toy, then the order and a single
    /// button that buys the lot.
    /// </summary>
    static SceneObject ShopPage(SceneObject glass, LaptopUIController laptop)
    {
        var page = Page(glass, "Shop");
        page.Heading("Toys by the Ton", 80, 0, 300, 1000, 110);
        // The 1.5 centres exactly four cards, at -474, -158, 158 and 474. With another number of
        // toys the row would sit off centre until it is changed.
        foreach (var (i, (name, picture, price)) in LaptopArt.Toys.Index())
        {
            var card = page.Area(name, (i - 1.5f) * 316, 56, 280, 330);
            card.Add(
                new Tile
                {
                    Tone = Tone.Cream,
                    Corner = 34,
                    Lip = 8,
                }
            );
            // Each card waits 0.07 longer than the one before, from 0.05 to 0.26, so they pop up
            // from left to right.
            card.Add(new Pops { After = 0.05f + i * 0.07f });
            card.Show("Toy", picture, 0, 46, 220, 220);
            card.Text(name, 30, 0, -82, 260, 40);
            card.Show("Coin", Stickers.Coin, -66, -128, 48, 48);
            card.Text($"{price:N0}", 36, 24, -128, 140, 46).Color = Tone.Honey.Deep;
        }
        var order = page.Strip("Order", -280, -256, 640, 150);
        order.Text("To: <b>the children's home</b>\nPaid by: <b>Dame Vorla</b>", 38, 0, 0, 560, 130);
        // The total is summed from the same list as the cards, so they always agree: 4000 + 3000 +
        // 2990 + 9 = 9,999.
        page.Button(
            $"Buy all: {LaptopArt.Toys.Sum(t => t.Price):N0}",
            Tone.Honey,
            350,
            -250,
            500,
            130,
            Key.Enter,
            Call.To(laptop, l => l.OnPaymentSucessful())
        );
        return page;
    }

    /// <summary>
    /// A hidden page with a picture above one wrapping label. The label is handed out so that the
    /// controller can hold it apart from the page.
    /// </summary>
    static SceneObject Message(SceneObject glass, string name, Picture picture, out Label text)
    {
        var page = Page(glass, name);
        page.Show("Picture", picture, 0, 130, 340, 340).Object.Add<Pops>();
        text = page.Word("", Tone.Mint, 66, 0, -170, 1140, 200);
        text.Wraps = true;
        return page;
    }
}

static class LaptopArt
{
    public static readonly Picture Base = new(
        "laptop base",
        1760,
        180,
        static canvas =>
        {
            // Drawn twice: first as a thick light line, then filled, which leaves the outer half
            // of that line as a rim.
            const string Top = "M170 20H1590L1730 130H30z";
            canvas.Pillow(Brush.Fill(Tone.Plum.Lip), 14, 120, 1732, 44, 20, 0);
            canvas.Svg(Brush.Line(Tone.Plum.Light, 28), Top);
            canvas.Svg(Brush.Fall(20, 130, Tone.Plum.Face, Tone.Plum.Light), Top);
            // Two rows of fifteen keys around the middle at 880. The nearer row has wider keys and
            // a step of 97 instead of 90, to follow the slanting sides.
            for (var row = 0; row < 2; row++)
            for (var i = -7; i <= 7; i++)
                canvas.Pillow(Brush.Fill(Tone.Plum.Deep), 880 + i * (90 + row * 7) - 38, 54 + row * 36, 76 + row * 4, 26, 8, 0);
        }
    );

    /// <summary>The background of her laptop's screen: her initial, over and over.</summary>
    public static readonly Picture Wallpaper = new(
        "laptop wallpaper",
        1340,
        750,
        static canvas =>
        {
            // Odd rows are shifted by 67, half a step, and have one letter fewer, so the pattern
            // is staggered and stays inside the picture.
            for (var row = 0; row < 6; row++)
            for (var i = 0; i < 10 - row % 2; i++)
                canvas.Svg(Brush.Line(Color.White with { A = 0.10f }, 10), $"M{48 + i * 134 + row % 2 * 67} {42 + row * 124}l19 44 19-44");
        }
    );

    /// <summary>
    /// The paths are centred on x = 0, with left and right in one string: the eyes are at -13 and
    /// 13. The phone shows this picture too.
    /// </summary>
    public static readonly Picture Her = Puffed.Picture(
        "her face on a screen",
        4.5f,
        new Puff("5A2450", "M-15-33a15 14 0 1 0 30 0a15 14 0 1 0-30 0"),
        new Puff("6E2C60", "M-34 4a34 31 0 1 0 68 0a34 31 0 1 0-68 0"),
        new Puff("F6C39C", "M-27 10Q-26-8 0-16Q26-8 27 10Q27 44 0 45Q-27 44-27 10z"),
        new Puff(Tone.Chalk, "M-23 10a10 9 0 1 0 20 0a10 9 0 1 0-20 0M3 10a10 9 0 1 0 20 0a10 9 0 1 0-20 0", Thick: 3),
        new Puff(Tone.Ink, "M-11 11v1M11 11v1", Line: 7),
        new Puff("D8443C", "M-24 10a11 10 0 1 0 22 0a11 10 0 1 0-22 0M2 10a11 10 0 1 0 22 0a11 10 0 1 0-22 0M-22-5-5 1M22-5 5 1", Line: 3),
        new Puff("EFA583", "M0 16V24", Line: 9),
        new Puff("C8324A", "M-9 36Q0 31 9 36", Line: 4.5f)
    );

    /// <summary>
    /// Prices are plain numbers, because the shop both prints them and adds them up.
    /// </summary>
    public static readonly (string Name, Picture Picture, int Price)[] Toys =
    [
        ("100 horses", Of(HouseParts.Toys.Horse, yaw: 65), 4000),
        ("200 bears", Of(HouseParts.Toys.Bear), 3000),
        ("500 cars", Of(HouseParts.Toys.Car, yaw: 50), 2990),
        ("1 duck", Of(Sanitary.Duck, yaw: 50), 9),
    ];

    /// <summary>
    /// Pictures a house part from a bare object that has nothing but its mesh. `yaw` turns each toy
    /// to a view of its own; the bear keeps the 24.
    /// </summary>
    static Picture Of(Piece piece, float yaw = 24) =>
        ModelPicture.Of(
            piece.Name + " for sale",
            () =>
            {
                var thing = new SceneObject(piece.Name);
                thing.Add(new Model { Mesh = piece.Mesh });
                return thing;
            },
            pitch: 14,
            yaw
        );
}
