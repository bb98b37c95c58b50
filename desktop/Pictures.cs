/*
 * Renders the rooms, the people, the screens and a sheet of items through one hidden window and
 * writes them as PNG files into one folder. Draw runs these groups in turn: the rooms and the
 * sheet have methods of their own, while people and screens become ViewOptions that go through
 * View.Draw. The text in only filters by name throughout, ignoring case. The result is an exit
 * code, 1 if no window can be had.
 */
using SkiaSharp;

namespace Desktop;

/// <summary>Draws a fixed set of pictures into a folder, so that the game can be compared before and after a change.</summary>
static class Pictures
{
    // The actors, the distance at which the whole actor fits into the picture, and the moves that show him best.
    static readonly (string Name, float Away, string[] Moves)[] people =
    [
        ("Vorla", 2.5f, ["idle", "march@0.2", "chase@0.1", "yell@2.4", "laugh@0.7", "slip@0.8", "caked@0.5", "sit@1", "busted@1"]),
        ("Jory", 1.45f, ["child_idle", "child_sneak@0.2", "child_caught@0.5"]),
        ("Welna", 1.45f, ["child_idle", "child_run@0.1", "child_cheer@0.3"]),
        ("Pudrick", 1.65f, ["pudrick_idle", "pudrick_walk@0.1", "pudrick_alert@0.5"]),
        ("Cat", 0.8f, ["cat_idle", "cat_fright@0.2", "cat_sleep@0.5"]),
        ("Dog", 1.05f, ["dog_idle@0.2", "dog_bark@0.1", "dog_beg@0.2"]),
    ];

    /// <summary>
    /// Resource names, which also give the files their names.
    /// </summary>
    static readonly string[] screens = ["WidgetGallery", "Menu", "LoadingScene", "Screens/Gameplay", "LevelCompleteFail"];

    public static int Draw(string folder, string only)
    {
        try
        {
            Launch.Begin();
            Directory.CreateDirectory(folder);
            Preparation.IsLazy = true;
            using var window = GameWindow.Open("pictures", 1280, 720, isHidden: true);
            House(window, folder, only);
            // The camera's place is a multiple of the distance, so all actors are seen from the
            // same angle: 2.5 puts it at 0.5, 0.95, 2.5.
            foreach (var (who, away, moves) in people)
                Draw(
                    new("People/" + who)
                    {
                        Moves = moves,
                        Columns = 3,
                        From = new(away * 0.2f, away * 0.38f, away),
                        Look = new(3, 191),
                    }
                );
            foreach (var screen in screens)
                Draw(new(screen) { Seconds = 4 });
            Things(folder, only);
            Console.WriteLine($"The pictures are in {folder}");
            return 0;

            void Draw(ViewOptions view)
            {
                // Tested before the fresh game begins, so skipped pictures cost next to nothing.
                // The name includes its path, so "people" selects all the actors.
                if (!view.Name.Contains(only, StringComparison.OrdinalIgnoreCase))
                    return;
                // Starts a fresh game, so that the last picture leaves no traces in this one.
                Launch.Begin();
                // A slash would ask for a subfolder, so "Screens/Gameplay" becomes
                // Screens-Gameplay.png.
                view.File = Path.Combine(folder, view.Name.Replace('/', '-') + ".png");
                View.Draw(window, view);
            }
        }
        catch (NoWindowException e)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
    }

    /// <summary>Draws the rooms, and the house from outside.</summary>
    static void House(GameWindow window, string folder, string only)
    {
        Scenes.Load("HouseOnly");
        GameLoop.Step();
        // One camera serves all the viewpoints and is moved from one to the next.
        var eye = new SceneObject("Eye") { Tag = "MainCamera" };
        eye.Add<Camera>();
        World.Place(eye);
        foreach (
            var view in Viewpoint
                .InRooms()
                .Concat(Viewpoint.Outside())
                .Where(v => v.Name.Contains(only, StringComparison.OrdinalIgnoreCase))
        )
        {
            // The order matters: the camera moves, the game takes a step, the window draws, and
            // only then is the picture read back. The scene isn't reloaded in between, so the game
            // is one step older in each picture.
            eye.Position = view.From;
            eye.LookAt(view.At);
            GameLoop.Step();
            window.Draw();
            using var picture = View.Picture();
            Png.Write(picture, Path.Combine(folder, view.Name + ".png"));
        }
    }

    /// <summary>Draws all the things that can be carried, as they appear in the tray.</summary>
    static void Things(string folder, string only)
    {
        const int Size = 128,
            Across = 10;
        var things = Resources.Paths.Where(p => p.StartsWith("ItemPictures/")).ToList();
        // The sheet counts as a single picture called "items", so the filter is compared with that
        // word and not with the things on it. Without any things the bitmap would have no height.
        if (things.Count == 0 || !"items".Contains(only, StringComparison.OrdinalIgnoreCase))
            return;
        // Rounds the number of rows up: 23 things need (23 + 9) / 10 = 3 rows, so the sheet is
        // 1280 by 384.
        using var sheet = new SKBitmap(Size * Across, Size * ((things.Count + Across - 1) / Across));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(new(0xD9, 0x9A, 0x5B));
        for (var i = 0; i < things.Count; i++)
        {
            var picture = Resources.Get<Engine.Picture>(things[i])!;
            // The layout named here must match the bytes in Pixels: four channels, with colours
            // not yet multiplied by alpha.
            using var pixels = SKImage.FromPixelCopy(
                new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul),
                picture.Pixels
            );
            // Fills the sheet row by row: number 23 lands in column 3 of row 2, at 384, 256. Each
            // picture is stretched to the square tile.
            canvas.DrawImage(
                pixels,
                SKRect.Create(i % Across * Size, i / Across * Size, Size, Size),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
            );
        }
        Png.Write(sheet, Path.Combine(folder, "items.png"));
    }
}
