/*
 * Plays a sample ad as a timeline driven by `Shown`, the seconds that it has been on. `OnWake`
 * picks the product and fills in the sheet that `Build` laid out, and must run before `Play`,
 * which needs the product and the resting places noted there. `Play` then works out sizes, places
 * and visibility afresh from the time, and ends with `CountDown`, which updates the clock and
 * chooses the button that leads out. Wide and upright windows have their own templates, both made
 * by `Build`.
 */
namespace Content.Services;

/// <summary>
/// An ad in four beats: a question, the product, what Dame Vorla made of it, and the small print.
/// The products take turns.
/// </summary>
sealed class SampleAd : AdScreen
{
    /// <summary>
    /// Seconds on the scale of `Shown` at which each beat begins.
    /// </summary>
    const float ProductAt = 0.9f,
        PromiseAt = 1.4f,
        VerdictAt = 2.5f,
        SmallPrintAt = 3.6f;

    [Required]
    public Image Ground = null!,
        Thing = null!,
        Witness = null!,
        Startled = null!,
        Ring = null!;

    [Required]
    public Label Question = null!,
        Brand = null!,
        Promise = null!,
        Verdict = null!,
        SmallPrint = null!,
        Seconds = null!;

    /// <summary>
    /// The buttons that end the ad early, without and with a reward at stake, and the two that replace them once the ad is over.
    /// </summary>
    [Required]
    public SceneObject Skip = null!,
        Forfeit = null!,
        Done = null!,
        Collect = null!;

    Ware product = null!;
    /// <summary>
    /// Resting places as laid out for this window. `Play` adds its swings to these rather than to
    /// the current position, so the pictures can't drift away.
    /// </summary>
    Vector2 thingAt,
        witnessAt;
    /// <summary>
    /// The number now on the clock. It starts at -1, which no countdown shows, so the first call of
    /// `CountDown` writes the text.
    /// </summary>
    int secondsShown = -1;

    protected override void OnWake()
    {
        var turn = new SavedNumber("SampleAdsShown");
        // With seven products, counts 0 to 6 take them in order and 7 starts again at the first.
        // The cast to `uint` keeps the index from being negative.
        product = Ware.All[(uint)turn.Value % Ware.All.Length];
        // Counted only after the choice, so that the next ad gets the next product.
        turn.Add(1);

        Ground.Picture = Screen.IsPortrait ? product.UprightGround : product.Ground;
        Thing.Picture = product.Picture;
        Question.Text = product.Question;
        Brand.Text = product.Name;
        Promise.Text = product.Promise;
        Verdict.Text = product.Verdict;
        SmallPrint.Text = "* " + product.SmallPrint;
        Question.Outline = Brand.Outline = Promise.Outline = product.Tone.Deep;
        thingAt = Thing.Get<Rect>()!.AnchoredPosition;
        witnessAt = Witness.Get<Rect>()!.AnchoredPosition;
        Witness.Picture = Ware.Witness(product.Before);
        Startled.Picture = Ware.Witness(product.After);
    }

    protected override void Play(float seconds)
    {
        base.Play(seconds);
        Pop(Question.Object, 0);
        Pop(Thing.Object, ProductAt);
        Pop(Brand.Object, ProductAt + 0.15f);
        Pop(Promise.Object, PromiseAt);
        // The parent is the whole strip, so her words and her name pop up together, a quarter of a
        // second after she jumps.
        Pop(Verdict.Object.Parent!, VerdictAt + 0.25f);
        Pop(SmallPrint.Object, SmallPrintAt);
        Thing.Get<Rect>()!.AnchoredPosition = thingAt + new Vector2(0, 14 * MathF.Sin(Shown * 4));

        // She jumps when the product reaches her, and trembles for a moment.
        var since = Shown - VerdictAt;
        // Strength of the jump: 0 before the verdict, 1 at its start, and about 0.05 a second
        // later, so it dies away without a visible end.
        var start = since < 0 ? 0 : MathF.Exp(-since * 3);
        if (since >= 0)
            Witness.Picture = Startled.Picture;
        // She trembles about seven times a second. `Abs` keeps the hops above her resting place;
        // the first peaks after 0.22 seconds at about 36 units, because the strength has already
        // halved.
        Witness.Get<Rect>()!.AnchoredPosition =
            witnessAt + start * new Vector2(16 * MathF.Sin(since * 45), 70 * MathF.Abs(MathF.Sin(since * 7)));
        CountDown();
    }

    void CountDown()
    {
        var isOver = Left == 0;
        var isRewarded = Kind == AdKind.Rewarded;
        Ring.Object.Parent!.Active = !isOver;
        // The share of time that is left: after 2 seconds with 6 to go, the ring is 6 / 8 = 0.75
        // full.
        Ring.FillAmount = Left / (Shown + Left);
        // The old number is read before the new one is assigned, so the text is written only when
        // the whole second changes. Rounding up shows 5 for 4.2 seconds, and 0 only when no time
        // is left.
        if (secondsShown != (secondsShown = (int)MathF.Ceiling(Left)))
            Seconds.Text = secondsShown.ToString();
        // At most one of the four is active. This matters because they share keys; before
        // `CanClose` allows it, there is none.
        Skip.Active = !isOver && CanClose && !isRewarded;
        Forfeit.Active = !isOver && CanClose && isRewarded;
        Done.Active = isOver && !isRewarded;
        Collect.Active = isOver && isRewarded;
    }

    /// <summary>
    /// Shows something from the given time on and lets it spring to full size in 0.38 seconds.
    /// Progress starts at 0.2, so it never begins as a dot: the product, due at 0.9, grows until
    /// 1.28.
    /// </summary>
    void Pop(SceneObject what, float at)
    {
        what.Active = Shown >= at;
        what.LocalScale = new(Eases.At(Ease.OutBack, Math.Clamp((Shown - at) / 0.38f, 0.2f, 1)));
    }

    public void TellMore() => Follow(product.Page);

    // -- the screen

    [Template(Lying)]
    static SceneObject LyingAd() => Build(Sheets.Sheet("Ad", SheetLayer.Outside), upright: false);

    [Template(Upright)]
    static SceneObject UprightAd() => Build(Sheets.Portrait("Ad", SheetLayer.Outside), upright: true);

    static SceneObject Build(SceneObject sheet, bool upright)
    {
        // Half the sheet's width and height. Positions count from the centre, so the clock's
        // `right - 96` is 864 in a wide window.
        var (right, top) = upright ? (540, 960) : (960, 540);
        var ad = sheet.Add<SampleAd>();
        sheet.Add<Modal>();
        var size = Either(1500, 1300);
        // The startled picture is painted in advance, hidden behind the background, so that the ad doesn't stall when she jumps.
        ad.Startled = sheet.Show("Startled", null, 0, 0, size, size);
        ad.Ground = sheet.Whole("Ground").Add(new Image { Stretches = true });

        // Pictures and texts stay empty here, because one template serves every product; `OnWake`
        // fills them in.
        ad.Witness = sheet.Show("Witness", null, Either(620, 290), Either(-270, -700), size, size);
        ad.Thing = sheet.Show("Product", null, Either(-400, 0), Either(55, 395), 540, 540);
        ad.Question = sheet.Heading("", Either(84, 68), Either(-250, 0), Either(365, 720), Either(1300, 1020), 130);
        ad.Brand = sheet.Heading("", Either(128, 112), Either(-380, 0), Either(-260, 90), 1020, 170);
        ad.Promise = sheet.Word("", Tone.Plum, 50, Either(-380, 0), Either(-370, -15), 1020, 80);
        ad.SmallPrint = sheet.Word("", Tone.Plum, Either(32, 44), Either(-130, -240), Either(-468, -520), 560, 60);

        var said = sheet.Strip("Verdict", Either(150, -240), Either(110, -290), 480, 210);
        said.Get<Strip>()!.HasTapes = false;
        said.LocalAngles = new(0, 0, 4);
        ad.Verdict = said.Text("", 46, 0, 24, 450, 130);
        said.Text("Dame Vorla, customer", 28, 0, -68, 450, 44).Color = Tone.Tomato.Lip;

        // The tag is larger in an upright window, which is so narrow that small print couldn't be read.
        var tag = sheet.Area("Sample", Either(370, 400) - right, top - Either(66, 76), Either(660, 740), Either(60, 96)).Keeps(-1, 1);
        tag.Add<Capsule>();
        const string Sample = "<color=#FFE07A>SAMPLE AD</color>  Nothing here is for sale";
        tag.Text(Sample, Either(32, 42), 0, 0, Either(630, 720), 60).Color = Tone.Edge;

        // `CountDown` finds this disc as the parent of `Ring` and hides it when the ad is over.
        // Whatever belongs to the clock must therefore be its child.
        var clock = sheet.Show("Countdown", Round.Disc, right - 96, top - 90, 140, 140).Object.Keeps(1, 1);
        clock.Show("Track", Round.Track, 0, 0, 112, 112);
        ad.Ring = clock.Show("Ring", Round.Arc, 0, 0, 112, 112);
        ad.Ring.Fill = FillKind.Round;
        ad.Seconds = clock.Text("", 54, 0, 0, 80, 80);

        var low = Either(88, 132);
        var more = Either(330, 440);
        sheet
            .Button("Tell me more", Tone.Plum, 45 + more / 2 - right, 40 + low / 2 - top, more, low, Key.M, Call.To(ad, a => a.TellMore()))
            .Object.Keeps(-1, -1);
        ad.Skip = WayOut("Skip", Tone.Plum, 240, Key.Escape).Object;
        ad.Forfeit = WayOut("Skip, no reward", Tone.Plum, 400, Key.Escape).Object;
        ad.Done = WayOut("Close ad", Tone.Honey, 400, Key.Enter).OnEscape().Object;
        ad.Collect = WayOut("Take reward", Tone.Honey, 400, Key.Enter).OnEscape().Object;
        return sheet;

        float Either(float lying, float standing) => upright ? standing : lying;

        Button WayOut(string text, Tone tone, float width, Key key)
        {
            // Buttons for Enter are at least 120 high: in a wide window they grow from 88, in an
            // upright one they keep their 132.
            var height = key == Key.Enter ? MathF.Max(120, low) : low;
            // Half the size is added to the margin, so buttons of any width end 50 units from the
            // right edge and 44 above the bottom, and replace each other in place.
            var button = sheet.Button(
                text,
                tone,
                right - 50 - width / 2,
                44 + height / 2 - top,
                width,
                height,
                key,
                Call.To(ad, a => a.Leave())
            );
            button.Object.Keeps(1, -1);
            return button;
        }
    }
}
