/*
 * Paints a message and a progress bar into a bitmap with Skia, uploads it as a texture and fills
 * the window with it through the "finish" shader. Draw leaves the result in the window's back
 * buffer, so the caller still has to swap buffers.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Shown while rooms and other things are being made for the first time. Says how much is done, and that the next start will be faster.
/// </summary>
sealed unsafe class WaitingPicture
{
    readonly ShaderProgram program = new("finish");

    /// <param name="all">How many things there are to make, or 0 if that isn't known.</param>
    public void Draw(int done, int all)
    {
        using var painted = new SKBitmap(new SKImageInfo(Screen.Width, Screen.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        // With all at 0 the share is null, which avoids dividing by zero and selects the moving
        // bar.
        using (var canvas = new SKCanvas(painted))
            Paint(canvas, Screen.Width, Screen.Height, all == 0 ? null : done / (float)all);
        using var texture = new Texture(Screen.Width, Screen.Height);
        texture.Write<byte>(painted.GetPixelSpan());

        RenderTarget.UseWindow(Screen.Width, Screen.Height);
        Gl.ClearColor(0, 0, 0, 1);
        Gl.Clear(Gl.ColorBit);
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.Blend);
        program.Use();
        Textures.Black.Use(1);
        program.Set("halo", 1);
        program.Set("haloStrength", 0f);
        program.Set("vignette", 0.4f);
        Finish.Fill(program, texture, new Vector4(0, 1, 1, -1));
    }

    static void Paint(SKCanvas canvas, int width, int height, float? known)
    {
        // The smaller ratio keeps text and bar inside both dimensions. At 405 by 720 it is about
        // 0.21, so the bar is about 148 pixels wide.
        var unit = MathF.Min(width / 1920f, height / 1080f);
        canvas.Clear(new(0x4E, 0x2B, 0x4B));
        using var ink = new SKPaint { IsAntialias = true, Color = new(0xFF, 0xF0, 0xD8) };
        Write(known == null ? Product.WhileMaking : Product.WhileLighting, 72, height * 0.44f);
        ink.Color = new(0xB8, 0x88, 0xC4);
        Write("The next start is much faster.", 36, height * 0.50f);

        float wide = 700 * unit,
            high = 30 * unit,
            left = (width - wide) / 2,
            top = height * 0.56f;
        ink.Color = new(0x2E, 0x18, 0x2E);
        canvas.DrawRoundRect(left, top, wide, high, high / 2, high / 2, ink);
        ink.Color = new(0xFF, 0xBE, 0x2E);
        // The filled part is never narrower than its height, so its round ends stay intact: below
        // about 4% (30 / 700) it remains a circle.
        if (known is { } share)
            canvas.DrawRoundRect(left, top, MathF.Max(high, wide * share), high, high / 2, high / 2, ink);
        else
        {
            // Swings from 0 to 1 and back every 4 seconds, slowing at both ends: 0.5 after 1000
            // ms, 1 after 2000 ms. Taking it from the clock needs no state between calls.
            var to = (1 - MathF.Cos(Environment.TickCount64 % 4000 / 4000f * MathF.Tau)) / 2;
            canvas.DrawRoundRect(left + to * (wide - 4 * high), top, 4 * high, high, high / 2, high / 2, ink);
        }

        // Centres the text on the window's width, in whatever colour ink has at the time of the
        // call.
        void Write(string text, float size, float line)
        {
            var glyphs = text.Select(sign => Glyph.Of(sign)).ToArray();
            var at = width / 2f - glyphs.Sum(g => g.Advance) * size * unit / 2;
            foreach (var glyph in glyphs)
            {
                using var outline = glyph.Outline(size * unit);
                // A glyph without an outline draws nothing but still moves the position on.
                if (outline != null)
                {
                    outline.Transform(SKMatrix.CreateTranslation(at, line));
                    canvas.DrawPath(outline, ink);
                }
                at += glyph.Advance * size * unit;
            }
        }
    }
}
