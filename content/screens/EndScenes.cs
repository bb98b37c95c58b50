/*
 * Builds the scene "LevelCompleteFail": one sheet with a hidden screen for each ending, and a
 * LevelFailCompleteUIHandler that holds them. Celebration and Defeat both start with Begin, which
 * makes the screen, sets its stage and adds its end script. Won, Lost and the flag hunt then add
 * results and buttons, and fill in the fields of that script. The curtain and the ad announcement
 * in Ways are made once and shared by all the endings, so they must exist before the first one is
 * built.
 */
using Content.Menus;

namespace Content.Screens;

/// <summary>The screens at the end of a level: the winner beside a speechless Dame Vorla, or Dame Vorla alone, larger than life.</summary>
static partial class EndScenes
{
    /// <summary>
    /// Celebration uses the first and Defeat the second, so the ordinary endings and those of a
    /// flag hunt share them, and a change here shows in both.
    /// </summary>
    static readonly Picture winLight = Rays.Of("win", "FFD575", "E8823A", from: 0.445f),
        loseLight = Rays.Of("lose", "D6402C", "4E0F20", across: 0.66f, from: 0.465f);

    /// <summary>What covers the screen when the player leaves: a plain curtain, or the announcement of an ad.</summary>
    sealed record Ways(SceneObject Curtain, Commercialbreak Break);

    [Scene("LevelCompleteFail")]
    static IEnumerable<SceneObject> Scene()
    {
        var sheet = Sheets.Sheet("End");
        var ways = new Ways(sheet.Curtain(), Services.Promotion.Break(sheet));
        var decides = sheet.Add<LevelFailCompleteUIHandler>();
        // The fields with and without a category get the same object, so there is one winning
        // screen to maintain, and likewise one losing screen below.
        decides.levelComplete = decides.levelCompleteWithCategory = Won(sheet, ways);
        decides.levelFail = decides.levelFailWithCategory = Lost(sheet, ways);
        AddFlagHunt(sheet, decides, ways);
        decides.rateUsPanel = Copy("Popups/RateUs").Hidden().Under(sheet);
        var cat = CatOffer.Add(sheet, Call.To(decides, d => d.CloseCatPopUp()));
        Scenes.Backdrop.Add(cat.Screen);
        // The backdrop has just joined the same screen, so the page moves to the end of the
        // children again, to stay in front of it. The count has to be read after the backdrop is
        // added: with three children the page gets index 2.
        cat.Page.SiblingIndex = cat.Screen.ChildCount - 1;
        decides.CatPopUp = cat.Screen;
        return [.. Scenes.Lasting.Things(), Scenes.LevelSounds.Effects(), sheet, StoreScreen.Build(), Services.ChapterFilms.AtTheEnd()];
    }

    // -- won

    static SceneObject Won(SceneObject sheet, Ways ways)
    {
        // The heading starts empty. Its label goes to the Grade on the emblem below, together with
        // the label that counts how often he was caught.
        var (screen, end, page, title) = Celebration(sheet, "Won", "", Grade.Best, ways);
        var header = screen.Purse();
        var name = page.Text("", 44, 0, 112, 620, 70);
        name.Color = Tone.Plum.Face;
        name.Object.Add<LevelTitle>();
        Result(page, "Time", 54).Object.Add<PlayTime>();
        // The emblem is found by the name that Celebration gives it, so the two names have to
        // change together.
        page.Child("Emblem")!.Add(new Grade { Title = title, Catches = Result(page, "Times caught", 8) });
        end.starsTxt = Result(page, "Stars found", -38);
        page.Show("Star", Stickers.Star, 186, -38, 50, 50);

        // The rows above are only 46 apart, because this page has more to hold. The last one ends
        // at -38 - 28 = -66, and this card begins at -122 + 55 = -67.
        var purse = Prizes(page, -122);
        purse.Text("Pocket money", 36, -120, 2, 320, 80).Left();
        var coin = purse.Show("Coin", Stickers.Coin, 70, 4, 100, 100);
        end.rewardTxt = purse.Word("0", Tone.Honey, 64, 190, 4, 170, 90);
        end.payout = Payout(screen, coin, header.coinsText);
        end.FreeCoinButton = page.AdButton("Double it", 0, -238, 360, 84, Key.V, Call.To(end, e => e.DoubleReward())).Object.Hidden();
        // The ad button is shown only together with the buttons that lead on from the page.
        end.FreeCoinButton.Add<FadeGroup>();
        end.FreeCoinButton.Add(new SeenWith { Other = end.lowerBtns });

        var opened = page.Strip("New chapter", 0, -312, 620, 74).Turned(-2);
        opened.Add(new Pops { After = 1 });
        page.Add(new NewChapterNote { Says = opened.Text("", 36, 0, 0, 580, 60) });

        var on = end.lowerBtns;
        on.Sign("Home", "home", Tone.Plum, -270, 0, 132, Key.H, Call.To(end, e => e.OnHomePressed()));
        on.Sign("Again", "again", Tone.Sky, -110, 0, 132, Key.R, Call.To(end, e => e.OnRetryPressed()));
        // "Chapters" and "Next" share one place and the Enter key, so only one of them may be seen
        // at a time. "Chapters" starts hidden, and DisbaleNext on the other button holds a
        // reference to it.
        var chapters = on.Button("Chapters", Tone.Honey, 150, 0, 310, 132, Key.Enter, Call.To(end, e => e.OnChaptersPressed())).Object;
        on.Button("Next", Tone.Honey, 150, 0, 310, 132, Key.Enter, Call.To(end, e => e.OnNextPressed()))
            .Object.Add(new DisbaleNext { chapters = chapters.Hidden() });
        return screen;
    }

    /// <summary>After a while some coins fly from the page to the player's purse, and the sum appears below the purse.</summary>
    static CoinMoveEffect Payout(SceneObject screen, Image from, Label coins)
    {
        // The label lies inside the purse, so its parent is the purse. The goal of the coins and
        // the place for the sum are both children of it, and stay with it wherever it is put.
        var purse = coins.Object.Parent!;
        var air = screen.Area("Payout", 0, 0, 0, 0).On(SheetLayer.Effects);
        // This coin and the sum below are hidden, and the CoinMoveEffect gets them as its
        // patterns. InQuad lets a coin start slowly and speed up, while OutCubic lets the sum
        // start fast and come gently to rest.
        var coin = air.Show("Flying coin", Stickers.Coin, 0, 0, 0, 0).Object.Hidden();
        coin.Add(new CoinMovement { moveDuration = 0.5f, easeType = (int)Ease.InQuad });
        var sum = air.Word("", Tone.Honey, 64, 0, 0, 200, 90).Object.Hidden();
        sum.Add(new CoinMovement { moveDuration = 0.8f, easeType = (int)Ease.OutCubic });
        return air.Add(
            new CoinMoveEffect
            {
                startPosition = from.Get<Rect>()!,
                endPosition = purse.Child("Picture")!.Get<Rect>()!,
                textEndPosition = purse.Area("Below", 0, -90, 0, 0).Get<Rect>()!,
                coinPrefeb = coin,
                minusText = sum,
                parentOfCoin = air,
                scaleOfImage = new(0.34f),
                totalCoinsToInstantiate = 7,
                waitBetweenCoins = 0.02f,
            }
        );
    }

    /// <summary>The cheering child, Dame Vorla, and between them the page with the results, under an emblem.</summary>
    static (SceneObject Screen, LevelComplete End, SceneObject Page, Label Title) Celebration(
        SceneObject sheet,
        string name,
        string title,
        Picture emblem,
        Ways ways
    )
    {
        // The page and the row of buttons are returned or stored while still hidden, so the
        // callers can fill them before the end script, which holds both, has them shown.
        var (screen, end) = Begin<LevelComplete>(sheet, name, winLight, ways);
        // Both children stand on the same spot, so showing both would put one inside the other.
        // The end script gets them in this order, Jory at index 0 and Welna at index 1.
        end.playerCharacter =
        [
            Actor(screen, "Jory", "child_cheer", new(-1.42f, 0.06f, 4.1f), 160).Hidden(),
            Actor(screen, "Welna", "child_cheer", new(-1.42f, 0.06f, 4.1f), 160).Hidden(),
        ];
        // She stands far enough away that her arm doesn't end behind the page when she points at the child.
        end.enemyCharacter = Actor(screen, "Vorla", "outrage", new(2.08f, -0.3f, 5.9f), 202).Hidden();
        screen.Whole("Confetti").Add<Confetti>();

        var heading = screen.Heading(title, 104, -80, 456, 740, 150);
        heading.Object.Add<Pops>();
        var page = screen.Panel("Page", 0, -40, 700, 540, Tone.Plum).Hidden();
        page.Add(new Pops { FromBelow = 60 });
        // The page reaches up to 270 from its centre, so an emblem at 278 stands half above its
        // edge. It pops 0.3 later than the page, which has no delay.
        page.Show("Emblem", emblem, 0, 278, 290, 290).Object.Turned(-6).Add(new Pops { After = 0.3f });
        end.innerPopup = page;
        end.lowerBtns = screen.Area("Ways on", 0, -440, 0, 0).Hidden();
        end.lowerBtns.Add(new Pops { FromBelow = 60 });
        return (screen, end, page, heading);
    }

    /// <summary>A line of the page, with its number on the right.</summary>
    static Label Result(SceneObject page, string of, float y)
    {
        // The name takes the space from -290 to 150 and the number that from 150 to 290, so they
        // meet without overlapping. The number's label is returned, because a script has to
        // replace the 0.
        page.Text(of, 38, -70, y, 440, 56).Left();
        var number = page.Text("0", 42, 220, y, 140, 56);
        number.Align = TextAlign.Right;
        return number;
    }

    /// <summary>
    /// Returns the card itself, and the callers place things relative to its centre, so these have
    /// to stay between -300 and 300. The sum of an ordinary win reaches 190 + 85 = 275.
    /// </summary>
    static SceneObject Prizes(SceneObject page, float y)
    {
        var patch = page.Card("Prizes", 0, y, 600, 110);
        patch.Get<Tile>()!.Rim = 0;
        return patch;
    }

    // -- lost

    static SceneObject Lost(SceneObject sheet, Ways ways)
    {
        var (screen, end) = Defeat(sheet, "Lost", ways);
        // Both reasons lie on the same spot, so only one can be read at a time. This one starts
        // hidden, and "Busted!" is on view unless the end script changes that.
        end.prankDetectedPopup = Reason(screen, "She knew!", "She noticed the prank before it went off.").Hidden();
        end.prankFailPopup = Reason(screen, "Busted!", "This prank has gone thoroughly wrong.");
        screen.Button("Try again", Tone.Honey, -370, -384, 560, 136, Key.Enter, Call.To(end, e => e.OnRetryPressed()));
        return screen;
    }

    /// <summary>
    /// Makes what both defeats have in common. The button for another try is left to the caller,
    /// because an ordinary level and a flag hunt call different methods of LevelFail.
    /// </summary>
    static (SceneObject Screen, LevelFail End) Defeat(SceneObject sheet, string name, Ways ways)
    {
        var (screen, end) = Begin<LevelFail>(sheet, name, loseLight, ways);
        Actor(screen, "Vorla", "yell", new(0.62f, -0.52f, 2.75f), 192);
        screen.Sign("Home", "home", Tone.Plum, -770, -384, 136, Key.H, Call.To(end, e => e.OnHomePressed()));
        return (screen, end);
    }

    /// <param name="of">The name of the game that was lost; null for an ordinary level, which has a title of its own.</param>
    static SceneObject Reason(SceneObject screen, string title, string says, string? of = null)
    {
        var reason = screen.Area(title, -450, 0, 0, 0);
        var heading = reason.Heading(title, 190, 0, 350, 900, 260);
        heading.Foot = "FFC9B0";
        heading.Outline = Tone.Tomato.Deep;
        heading.Object.Add<Pops>();
        var page = reason.Panel("Page", 0, -36, 760, 420, Tone.Tomato);
        page.Add(new Pops { FromBelow = 60 });
        var name = page.Text(of ?? "", 40, 0, 130, 680, 60);
        name.Color = Tone.Tomato.Lip;
        // Only an ordinary level starts with an empty name and needs LevelTitle. The name of a
        // game is written at once and stays.
        if (of == null)
            name.Object.Add<LevelTitle>();
        var what = page.Text(says, 46, 0, 26, 640, 140);
        var advice = page.Note("Wait until her back is turned, and sneak in again!", 34, 0, -110, 640, 90);
        page.Add(new TellsWhy { What = of == null ? what : null, Advice = advice });
        return reason;
    }

    // -- shared by both endings

    static (SceneObject Screen, T End) Begin<T>(SceneObject sheet, string name, Picture light, Ways ways)
        where T : EndScreen, new()
    {
        // The screen is hidden before anything is put on it, so its camera, people and script all
        // wait with it until the ending is shown.
        var screen = sheet.Whole(name).Hidden();
        Stage(screen, light);
        return (
            screen,
            screen.Add(
                new T
                {
                    waitBG = ways.Curtain,
                    waitBGSimple = ways.Curtain,
                    commercialbreak = ways.Break,
                }
            )
        );
    }

    // -- the people, and the bright background behind them

    const float Distance = 12,
        View = 28;

    /// The bright background is larger than a window of the usual shape, so that it fills wider and narrower windows, too.
    const float Spare = 1.45f;

    /// <summary>
    /// Each ending gets a camera, a light and a wall of its own as children of its screen, so they
    /// come and go with that screen. The camera carries the tag MainCamera, so two endings
    /// shouldn't be shown together.
    /// </summary>
    static void Stage(SceneObject screen, Picture light)
    {
        var eye = screen.Part("Eye", new(0, 1, 0));
        eye.Tag = "MainCamera";
        eye.Add(new Camera { FieldOfView = View, IsFine = true });
        eye.Add<KeepsWidth>();
        // The light comes from behind the viewer, and falls on the people's faces.
        eye.Add(
            new Sky
            {
                Sun = new(30, 38),
                SunTint = new(1, 0.8f, 0.58f),
                SunStrength = 2.4f,
                Exposure = 2,
                FogDensity = 0,
            }
        );

        // The height that the camera sees at the wall, times the spare. Dividing by 360 instead of
        // 180 gives half the angle of view in radians: 2 * 12 * tan(14°) is about 5.98, and 1.45
        // times that is about 8.68.
        var height = 2 * Distance * MathF.Tan(View * MathF.PI / 360) * Spare;
        var wall = new Material("light")
        {
            Picture = light,
            Kind = SurfaceKind.Painted,
            TwoSided = true,
        };
        screen
            .Part("Light", new(0, 1, Distance))
            .Add(
                new Model
                {
                    CastsShadow = false,
                    Mesh = MeshBuilder.Later(
                        "light of " + light.Name,
                        b =>
                        {
                            b.Use(wall);
                            // Subtracting 0.5 puts the middle of the sheet on the position of its
                            // part, straight ahead of the camera. The width is 16/9 of the height,
                            // so the sheet reaches about 7.71 to each side and 4.34 up and down.
                            b.Sheet(1, 1, (u, v) => new((float)(u - 0.5) * height * 16 / 9, (float)(v - 0.5) * height, 0), 1, 1);
                        }
                    ),
                }
            );
    }

    /// <summary>
    /// The position is relative to the screen, where the camera is at (0, 1, 0) and the wall at z =
    /// 12, so z has to lie between them. Dame Vorla is at 2.75 when she yells and at 5.9 after a
    /// win, which is what makes her larger in a defeat.
    /// </summary>
    static SceneObject Actor(SceneObject screen, string name, string clip, Vector3 at, float yaw)
    {
        var actor = Copy("People/" + name).Under(screen);
        actor.LocalPosition = at;
        actor.LocalAngles = new(0, yaw, 0);
        // The copy may bring an Animator along, which would compete with the ClipPlayer for the
        // same body. A person without one is fine, too.
        actor.Get<Animator>()?.Destroy();
        actor.Add(new ClipPlayer { Clips = [People.Cast.Moves.Clip(clip)], PlayOnStart = clip });
        foreach (var model in actor.AllInChildren<Model>())
            model.Highlight = Tone.Edge;
        return actor;
    }
}
