using System.Numerics;
using SkiaSharp;

namespace Desktop;

/// <summary>Draws a fixed set of pictures into a folder, so that a change can be looked at before and after.</summary>
static class Pictures
{
    // Points outside the house and where they look (pitch, yaw).
    static readonly (string Name, Vector3 From, Vector2 Look)[] outside =
    [
        ("front", new(9, 1.5f, 36), new(0, 190)),
        ("street", new(2, 1.6f, 44), new(0, 155)),
        ("back", new(6, 1.5f, -3), new(0, 10)),
        ("west", new(-8.6f, 1.5f, 18.2f), new(0, 95)),
        ("east", new(22.6f, 1.5f, 26), new(0, 215)),
    ];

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

    /// <summary>Each room from two of its corners, at a child's height, and the house from outside.</summary>
    static void House(GameWindow window, string folder, string only)
    {
        Scenes.Load("HouseOnly");
        GameLoop.Step();
        var eye = new SceneObject("Eye") { Tag = "MainCamera" };
        eye.Add<Camera>();
        World.Place(eye);
        foreach (var room in World.FindAll<Room>())
        {
            var space = room.Space.Moved(room.Object.ToWorld);
            Vector3 one = space.Min, other = space.Max with { Y = space.Min.Y };
            Take($"{room.Name}-a", Standing(one, other), other + Vector3.UnitY);
            Take($"{room.Name}-b", Standing(other, one), one + Vector3.UnitY);
        }
        foreach (var (name, from, look) in outside) Take($"outside-{name}", from, from + Vector3.Transform(Vector3.UnitZ, Turn.Of(look.X, look.Y)));

        // A child's eyes, near the corner where it has room to stand.
        static Vector3 Standing(Vector3 corner, Vector3 opposite)
        {
            for (var share = 0.11f; share < 0.5f; share += 0.02f)
                if (Navigation.Nearest(Vector3.Lerp(corner, opposite, share), 0.2f) is { } place) return place + new Vector3(0, 1.1f, 0);
            return Vector3.Lerp(corner, opposite, 0.1f) + new Vector3(0, 1.1f, 0);
        }

        void Take(string name, Vector3 from, Vector3 at)
        {
            if (!name.Contains(only, StringComparison.OrdinalIgnoreCase)) return;
            eye.Position = from;
            eye.LookAt(at);
            GameLoop.Step();
            window.Draw();
            using var picture = View.Picture();
            Write(picture, Path.Combine(folder, name + ".png"));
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
