using Content.People;
using SkiaSharp;

namespace Content.Teaser;

/// <summary>What is painted on her skin. Positions are in millimetres from the centre of her face, y downwards.</summary>
static class FacePaints
{
    /// <summary>Each coat of paint includes those before it.</summary>
    public static readonly Material[] Clown = [Painted("cheeks", Cheeks), Painted("nose", Cheeks), Painted("clown", Eyes, Cheeks)];

    /// <summary>Soot all over, except where her glasses were.</summary>
    public static readonly Material Soot = Painted(
        "soot",
        canvas =>
        {
            // The soot is smudged, so that it looks like dirt, and bluish, because it would look brown on her skin otherwise.
            Mirrored(canvas, "M0-120 34-170 44-100 120-130 92-50 150-20 96 20 130 90 60 70 50 170 22 120 0 200z", Brush.Soft("BCD2EE", 4));
            Mirrored(canvas, "M0 10 14-130 26-20 130 30 44 44 90 96 20 60 0 70z", Brush.Soft("5A6C8C", 4));
            Mirrored(canvas, "M10-14a42 44 0 1 0 84 0a42 44 0 1 0-84 0", Brush.Soft(Color.White, 3));
        }
    );

    public static readonly Material SootyClothes = new("Sooty clothes") { Picture = Vorla.Dyes.Cloth.Picture, Tint = "B0B8C8" };

    static void Cheeks(SKCanvas canvas) => Mirrored(canvas, "M52 46a25 24 0 1 0 50 0a25 24 0 1 0-50 0", Brush.Fill("FF4FA8"));

    static void Eyes(SKCanvas canvas)
    {
        Mirrored(canvas, "M54-128Q64-70 92-46 56-62 18-46 46-70 54-128z", Brush.Fill("3AA8FF"));
    }

    static void Mirrored(SKCanvas canvas, string outline, SKPaint paint)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        canvas.DrawPath(path, paint);
        canvas.Scale(-1, 1);
        canvas.DrawPath(path, paint);
        paint.Dispose();
    }

    static Material Painted(string name, params Action<SKCanvas>[] coats) =>
        new("Face with " + name)
        {
            Roughness = Cast.FaceMaterial.Roughness,
            Picture = new(
                "face with " + name,
                280,
                440,
                canvas =>
                {
                    canvas.Clear(SKColors.White);
                    canvas.Translate(140, 220);
                    foreach (var coat in coats)
                        coat(canvas);
                }
            ),
        };
}
