namespace Content.Screens;

/// <summary>What a level ends with: the winner beside a speechless Dame Vorla, or she alone, larger than life.</summary>
static class EndScenes
{
    static readonly Picture winLight = Rays.Of("win", "FFB43F", "C8501F", from: 0.445f),
        loseLight = Rays.Of("lose", "D6402C", "4E0F20", across: 0.66f, from: 0.465f);

    [Scene("LevelCompleteFail")]
    static IEnumerable<SceneObject> Scene()
    {
        var sheet = Sheets.Sheet("End");
        SceneObject won = Won(sheet),
            lost = Lost(sheet);
        sheet.Add(
            new LevelFailCompleteUIHandler
            {
                levelComplete = won,
                levelCompleteWithCategory = won,
                levelFail = lost,
                levelFailWithCategory = lost,
            }
        );
        return [.. Scenes.Lasting.Things(), Scenes.LevelSounds.Effects(), sheet, Services.ChapterFilms.AtTheEnd()];
    }

    // -- won

    static SceneObject Won(SceneObject sheet)
    {
        var screen = sheet.Whole("Won");
        screen.Active = false;
        var end = screen.Add<LevelComplete>();
        Stage(screen, winLight);
        end.playerCharacter =
        [
            Actor(screen, "Jory", "child_cheer", new(-1.42f, 0.06f, 4.1f), 160),
            Actor(screen, "Welna", "child_cheer", new(-1.42f, 0.06f, 4.1f), 160),
        ];
        end.enemyCharacter = Actor(screen, "Vorla", "outrage", new(1.62f, -0.05f, 5.1f), 202);
        foreach (var actor in end.playerCharacter.Append(end.enemyCharacter))
            actor!.Active = false;
        screen.Whole("Confetti").Add<Confetti>();

        screen.Heading("Perfect prank!", 118, 0, 440, 1100, 170).Object.Add<Pops>();
        var page = screen.Panel("Page", 0, -6, 700, 500, Tone.Plum);
        page.Add(new Pops { FromBelow = 60 });
        page.Active = false;
        end.innerPopup = page;
        Star(-190, 214, 200, 14, 0.25f);
        Star(190, 214, 200, -14, 0.69f);
        Star(0, 262, 260, 0, 0.47f);

        var name = page.Text("", 44, 0, 82, 620, 70);
        name.Color = Tone.Plum.Face;
        name.Object.Add<LevelTitle>();
        page.Text("Stars found", 38, -130, 10, 340, 60).Align = TextAlign.Left;
        end.starsTxt = page.Text("0", 42, 190, 10, 160, 60);
        end.starsTxt.Align = TextAlign.Right;

        var purse = page.Area("Pocket money", 0, -110, 600, 110);
        purse.Add(
            new Tile
            {
                Tone = Tone.Cream,
                Lip = 6,
                Rim = 0,
                Corner = 34,
            }
        );
        purse.Text("Pocket money", 36, -130, 2, 320, 80).Align = TextAlign.Left;
        purse.Show("Coin", Stickers.Coin, 70, 4, 100, 100);
        end.rewardTxt = purse.Word("0", Tone.Honey, 64, 190, 4, 170, 90);

        var twice = page.Button("Double it", Tone.Mint, 0, -212, 330, 84, Key.D, Call.To(end, e => e.DoubleReward()));
        twice.Object.Active = false;
        end.FreeCoinButton = twice.Object;

        var ways = screen.Area("Ways on", 0, -424, 0, 0);
        ways.Active = false;
        ways.Add(new Pops { FromBelow = 60 });
        end.lowerBtns = ways;
        ways.Sign("Home", "home", Tone.Plum, -270, 0, 132, Key.H, Call.To(end, e => e.OnHomePressed()));
        ways.Sign("Again", "again", Tone.Sky, -110, 0, 132, Key.R, Call.To(end, e => e.OnRetryPressed()));
        ways.Button("Next", Tone.Honey, 150, 0, 310, 132, Key.Enter, Call.To(end, e => e.OnNextPressed())).Object.Add<DisbaleNext>();
        end.waitBG = end.waitBGSimple = screen.Curtain();
        return screen;

        void Star(float x, float y, float size, float turn, float after)
        {
            var star = page.Show("Star", Stickers.Star, x, y, size, size).Object;
            star.LocalAngles = new(0, 0, turn);
            star.Add(new Pops { After = after });
        }
    }

    // -- lost

    static SceneObject Lost(SceneObject sheet)
    {
        var screen = sheet.Whole("Lost");
        screen.Active = false;
        var end = screen.Add<LevelFail>();
        Stage(screen, loseLight);
        Actor(screen, "Vorla", "yell", new(0.62f, -0.52f, 2.75f), 192);

        end.prankDetectedPopup = Reason("She knew!", "She noticed the prank before it went off.");
        end.prankFailPopup = Reason("Busted!", "This prank has gone thoroughly wrong.");
        end.prankDetectedPopup.Active = false;

        screen.Button("Try again", Tone.Honey, -370, -384, 560, 136, Key.Enter, Call.To(end, e => e.OnRetryPressed()));
        screen.Sign("Home", "home", Tone.Plum, -770, -384, 136, Key.H, Call.To(end, e => e.OnHomePressed()));
        end.waitBG = end.waitBGSimple = screen.Curtain();
        return screen;

        SceneObject Reason(string title, string says)
        {
            var reason = screen.Area(title, -450, 0, 0, 0);
            var heading = reason.Heading(title, 190, 0, 350, 900, 260);
            heading.Foot = "FFC9B0";
            heading.Outline = Tone.Tomato.Deep;
            heading.Object.Add<Pops>();
            var page = reason.Panel("Page", 0, -36, 760, 420, Tone.Tomato);
            page.Add(new Pops { FromBelow = 60 });
            var name = page.Text("", 40, 0, 130, 680, 60);
            name.Color = Tone.Tomato.Lip;
            name.Object.Add<LevelTitle>();
            page.Text(says, 46, 0, 26, 640, 140);
            page.Text("She forgets quickly. Sneak in again?", 34, 0, -110, 640, 90).Color = Tone.Cream.Deep;
            return reason;
        }
    }

    // -- the people, between the light behind them and the paper in front

    const float Distance = 12,
        View = 28;

    /// The light is larger than the usual window, for wide and for narrow ones.
    const float Spare = 1.45f;

    static void Stage(SceneObject screen, Picture light)
    {
        var eye = Thing(screen, "Eye", new(0, 1, 0));
        eye.Tag = "MainCamera";
        eye.Add(new Camera { FieldOfView = View });
        eye.Add<KeepsWidth>();
        // The light falls from behind the viewer onto their faces.
        eye.Add(
            new Sky
            {
                Sun = new(28, 22),
                SunStrength = 1.7f,
                Exposure = 1.5f,
                FogDensity = 0,
            }
        );

        var height = 2 * Distance * MathF.Tan(View * MathF.PI / 360) * Spare;
        var wall = new Material("light")
        {
            Picture = light,
            Kind = SurfaceKind.Flat,
            TwoSided = true,
        };
        Thing(screen, "Light", new(0, 1, Distance))
            .Add(
                new Model
                {
                    CastsShadow = false,
                    Mesh = MeshBuilder.Later(
                        "light of " + light.Name,
                        b =>
                        {
                            b.Use(wall);
                            b.Sheet(1, 1, (u, v) => new((float)(u - 0.5) * height * 16 / 9, (float)(v - 0.5) * height, 0), 1, 1);
                        }
                    ),
                }
            );
    }

    static SceneObject Actor(SceneObject screen, string name, string clip, Vector3 at, float yaw)
    {
        var actor = Resources.Get<SceneObject>("People/" + name)!.Copy();
        actor.SetParent(screen, keepWorldPose: false);
        actor.LocalPosition = at;
        actor.LocalAngles = new(0, yaw, 0);
        actor.Get<Animator>()?.Destroy();
        actor.Add(new ClipPlayer { Clips = [People.Cast.Moves.Clip(clip)], PlayOnStart = clip });
        foreach (var model in actor.AllInChildren<Model>())
            model.Highlight = Tone.Edge;
        return actor;
    }

    static SceneObject Thing(SceneObject screen, string name, Vector3 at)
    {
        var thing = new SceneObject(name) { LocalPosition = at };
        thing.SetParent(screen, keepWorldPose: false);
        return thing;
    }
}
