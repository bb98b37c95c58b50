using SkiaSharp;

namespace Content.Widgets;

/// <summary>Cuts a picture out with a paper edge and a soft shadow around it.</summary>
static class Sticker
{
    /// <summary>One of the people in a pose: <c>Sticker.Of("Vorla", "shout", 512)</c>.</summary>
    public static Picture Of(string who, string pose, int size, float yaw = 16) =>
        Of(
            ModelPicture.Of(
                $"{who} {pose} {size}",
                () => Statue.Of(Resources.Get<SceneObject>("People/" + who)!, People.Cast.Moves.Pose(pose)),
                pitch: 5,
                yaw,
                size
            )
        );

    public static Picture Of(Picture picture) => new("sticker " + picture.Name, picture.Width, picture.Height, () => Cut(picture));

    static byte[] Cut(Picture picture)
    {
        // The edge is a blur of the outline, cut off hard where it is still faint.
        const float Steep = 14;
        var width = picture.Width / 110f;
        Color paper = Tone.Edge;
        using var blur = SKImageFilter.CreateBlur(width, width);
        using var hard = SKColorFilter.CreateColorMatrix([
            0,
            0,
            0,
            0,
            paper.R,
            0,
            0,
            0,
            0,
            paper.G,
            0,
            0,
            0,
            0,
            paper.B,
            0,
            0,
            0,
            Steep,
            -0.5f,
        ]);
        using var edge = SKImageFilter.CreateColorFilter(hard, blur);
        using var shadowed = SKImageFilter.CreateDropShadow(0, width, width, width, Tone.Ink.WithAlpha(0.4f).ToSkia(), edge);
        using var paint = new SKPaint { ImageFilter = shadowed };
        var image = Painting.Image(picture);
        return new Picture(
            picture.Name,
            picture.Width,
            picture.Height,
            canvas =>
            {
                canvas.DrawImage(image, 0, 0, paint);
                canvas.DrawImage(image, 0, 0);
            }
        ).Pixels;
    }
}
