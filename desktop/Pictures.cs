using SkiaSharp;

namespace Desktop;

/// <summary>Draws a fixed set of pictures into a folder, so that a change can be looked at before and after.</summary>
static class Pictures
{
    static readonly string[] screens = ["Menu", "LoadingScene", "Screens/Gameplay", "LevelCompleteFail"];

    public static int Draw(string folder, string only)
    {
        try
        {
            Launch.Begin();
            Directory.CreateDirectory(folder);
            Preparation.IsLazy = true;
            using var window = GameWindow.Open("pictures", 1280, 720, isHidden: true);
            House(window, folder, only);
            foreach (var name in Resources.Paths.Where(p => p.StartsWith("People/") && Resources.Get<SceneObject>(p) != null).Append("WidgetGallery").ToList())
                if (Matches(name)) View.Draw(window, new(name) { File = File(name) });
            foreach (var screen in screens)
                if (Matches(screen)) View.Draw(window, new(screen) { File = File(screen), Seconds = 4 });
            Things(folder, only);
            Console.WriteLine($"The pictures are in {folder}");
            return 0;
        }
        catch (NoWindowException e)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }

        bool Matches(string name) => name.Contains(only, StringComparison.OrdinalIgnoreCase);
        string File(string name) => Path.Combine(folder, name.Replace('/', '-') + ".png");
    }

    /// <summary>The rooms, and the house from outside.</summary>
    static void House(GameWindow window, string folder, string only)
    {
        Scenes.Load("HouseOnly");
        GameLoop.Step();
        var eye = new SceneObject("Eye") { Tag = "MainCamera" };
        eye.Add<Camera>();
        World.Place(eye);
        foreach (var view in Viewpoint.InRooms().Concat(Viewpoint.Outside()).Where(v => v.Name.Contains(only, StringComparison.OrdinalIgnoreCase)))
        {
            eye.Position = view.From;
            eye.LookAt(view.At);
            GameLoop.Step();
            window.Draw();
            using var picture = View.Picture();
            Write(picture, Path.Combine(folder, view.Name + ".png"));
        }
    }

    /// <summary>All things that can be carried, as the tray shows them.</summary>
    static void Things(string folder, string only)
    {
        const int Size = 128, Across = 10;
        var things = Resources.Paths.Where(p => p.StartsWith("ItemPictures/")).ToList();
        if (things.Count == 0 || !"items".Contains(only, StringComparison.OrdinalIgnoreCase)) return;
        using var sheet = new SKBitmap(Size * Across, Size * ((things.Count + Across - 1) / Across));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(new(0xD9, 0x9A, 0x5B));
        for (var i = 0; i < things.Count; i++)
        {
            var picture = Resources.Get<Engine.Picture>(things[i])!;
            using var pixels = SKImage.FromPixelCopy(new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul), picture.Pixels);
            canvas.DrawImage(pixels, SKRect.Create(i % Across * Size, i / Across * Size, Size, Size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        Write(sheet, Path.Combine(folder, "items.png"));
    }

    static void Write(SKBitmap picture, string path)
    {
        using var file = File.Create(path);
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }
}
