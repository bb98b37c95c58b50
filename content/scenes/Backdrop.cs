using SkiaSharp;

namespace Content.Scenes;

/// <summary>Her hall out of focus, behind the pages of the menus.</summary>
static class Backdrop
{
    const int Width = 1920,
        Height = 1080,
        Rail = 640,
        Floor = 900;

    static readonly Picture day = new("backdrop", Width, Height, canvas => Draw(canvas, "3FB8AC", "2A958F", "F0D3A4", "C77B45"));
    static readonly Picture night = new("night backdrop", Width, Height, canvas => Draw(canvas, "5B3A66", "3B2440", "7D5A78", "4A2A3C"));

    public static void Add(SceneObject sheet, bool isNight = false)
    {
        var wall = sheet.Cover("Wall", Color.White);
        wall.Get<Image>()!.Picture = isNight ? night : day;
        wall.Get<Image>()!.Stretches = true;
    }

    static void Draw(SKCanvas canvas, Color wall, Color stripe, Color panel, Color floor)
    {
        using var blur = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(11, 11, SKShaderTileMode.Clamp) };
        canvas.SaveLayer(blur);
        Area(0, Rail, wall, stripe);
        using (var line = Brush.Fill(stripe.WithAlpha(0.55f)))
            for (var x = -20; x < Width; x += 120)
                canvas.DrawRect(x, 0, 56, Rail, line);
        Area(Rail, Floor, panel, (panel * 0.86f) with { A = 1 });
        Area(Rail - 14, Rail + 16, (panel * 1.06f) with { A = 1 }, (panel * 0.7f) with { A = 1 });
        using (var board = Brush.Line((panel * 0.78f) with { A = 1 }, 10))
            for (var x = 60; x < Width; x += 300)
                canvas.DrawRoundRect(x, Rail + 60, 240, Floor - Rail - 110, 12, 12, board);
        Area(Floor, Height, floor, (floor * 0.72f) with { A = 1 });
        Frame(330, 120, 240, 300, "F7C64A", "7E4F8A");
        Frame(1330, 170, 320, 220, "B5723A", "F2762B");
        canvas.Restore();

        // The corners lie in the shade, so that the eye stays on the page.
        using var shade = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(
                new(Width / 2f, Height * 0.45f),
                Width * 0.68f,
                [SKColors.Transparent, Tone.Night.WithAlpha(0.5f).ToSkia()],
                [0.45f, 1],
                SKShaderTileMode.Clamp
            ),
        };
        canvas.DrawRect(0, 0, Width, Height, shade);

        void Area(float top, float bottom, Color above, Color below)
        {
            using var fill = Brush.Fall(top, bottom, above, below);
            canvas.DrawRect(-40, top == 0 ? -40 : top, Width + 80, bottom - top + (bottom == Height || top == 0 ? 40 : 0), fill);
        }

        void Frame(float x, float y, float width, float height, Color wood, Color picture)
        {
            using (var fill = Brush.Fill(wood))
                canvas.DrawRect(x, y, width, height, fill);
            using (var fill = Brush.Fill(picture))
                canvas.DrawRect(x + 26, y + 26, width - 52, height - 52, fill);
        }
    }
}
