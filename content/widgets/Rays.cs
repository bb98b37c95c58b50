using SkiaSharp;

namespace Content.Widgets;

/// <summary>Pictures of light rays that spread from one point, to go behind a winner or a culprit.</summary>
static class Rays
{
    /// <param name="from">How far down the picture the rays begin, from 0 at the top to 1 at the bottom.</param>
    public static Picture Of(string name, Color light, Color dark, float across = 0.5f, float from = 0.5f) =>
        new(
            "rays " + name,
            640,
            360,
            canvas =>
            {
                const int Count = 18;
                const float Far = 760;
                var middle = new SKPoint(640 * across, 360 * from);
                using var ground = Brush.Fill(Color.White);
                ground.Shade(SKShader.CreateRadialGradient(middle, 420, [light.ToSkia(), dark.ToSkia()], SKShaderTileMode.Clamp));
                canvas.DrawRect(0, 0, 640, 360, ground);
                using var ray = Brush.Fill(Color.White);
                ray.Shade(
                    SKShader.CreateRadialGradient(
                        middle,
                        400,
                        [SKColors.White.WithAlpha(70), SKColors.White.WithAlpha(12)],
                        SKShaderTileMode.Clamp
                    )
                );
                for (var i = 0; i < Count; i++)
                {
                    using var path = new SKPath();
                    path.MoveTo(middle);
                    foreach (var edge in (ReadOnlySpan<float>)[0.1f, 0.58f])
                    {
                        var (sin, cos) = MathF.SinCos((i + edge) * MathF.Tau / Count);
                        path.LineTo(middle.X + cos * Far, middle.Y + sin * Far);
                    }
                    path.Close();
                    canvas.DrawPath(path, ray);
                }
            }
        );
}
