/*
 * Checks how pictures of models are computed, how they are painted with Skia, and how Prepared
 * keeps finished things in a folder. The constructor points Prepared.Folder at a new temporary
 * folder and Dispose puts the former one back, so the tests leave the usual folder alone. As the
 * folder is static, it is shared by whatever uses Prepared during a test.
 */
using SkiaSharp;

namespace Tests;

/// Pictures of things, which are computed in advance, and the folder that keeps them.
public sealed class PictureTests : IDisposable
{
    /// <summary>
    /// A field initializer runs before the constructor's body, so this still gets the former
    /// folder.
    /// </summary>
    readonly string before = Prepared.Folder;

    public PictureTests() => Prepared.Folder = Directory.CreateTempSubdirectory("prepared").FullName;

    public void Dispose()
    {
        // Must come before the folder is put back, or the recursive deletion would hit the former
        // folder instead of the temporary one.
        Directory.Delete(Prepared.Folder, recursive: true);
        Prepared.Folder = before;
    }

    [Fact]
    public void A_picture_of_a_thing_shows_it_in_its_colours_on_clear_ground()
    {
        var picture = ModelPicture.Of(
            "ball",
            static () =>
            {
                var ball = new SceneObject("ball");
                ball.Add(
                    new Model
                    {
                        Mesh = MeshBuilder.Later(
                            "ball",
                            static b =>
                            {
                                b.Use(new("red"), "E03020");
                                b.Lathe(0, 0, 0, [(0, 0), (0.35, 0.15), (0.5, 0.5), (0.35, 0.85), (0, 1)], 24);
                            }
                        ),
                    }
                );
                return ball;
            },
            size: 64
        );

        var (red, green, _, alpha) = At(32, 32);
        Assert.Equal(255, alpha);
        // The colour is E0 = 224 red and 30 = 48 green. Shading may darken it, so only a clear
        // lead of red is asked for.
        Assert.True(red > 100 && red > green * 2, $"its middle is {red} red and {green} green");
        Assert.Equal(0, At(1, 1).Alpha);
        Assert.True(At(32, 14).Red > At(32, 50).Red, "the light comes from above");

        (byte Red, byte Green, byte Blue, byte Alpha) At(int x, int y)
        {
            // Four bytes for a pixel, row by row from the top: (32, 32) starts at (32 * 64 + 32) *
            // 4 = 8320.
            var at = (y * 64 + x) * 4;
            return (picture.Pixels[at], picture.Pixels[at + 1], picture.Pixels[at + 2], picture.Pixels[at + 3]);
        }
    }

    [Fact]
    public void A_picture_drawn_smaller_keeps_the_colour_of_its_edge()
    {
        const int Size = 64;
        var half = new byte[Size * Size * 4];
        // Columns 0 to 30 are opaque white, the rest is transparent black. Drawn at a quarter of
        // the size, column 7 covers 28 to 31 and so mixes three white columns with a clear one.
        for (var i = 0; i < half.Length; i++)
            half[i] = i / 4 % Size < Size / 2 - 1 ? byte.MaxValue : byte.MinValue;
        using var painted = new SKBitmap(Size / 4, Size / 4, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(painted))
            Painting.Picture(canvas, new("half white", Size, Size, () => half), new(0, 0, Size / 4, Size / 4));
        var mixed = Enumerable.Range(0, Size / 4).Select(x => painted.GetPixel(x, 8)).Where(c => c.Alpha is > 20 and < 235).ToList();
        // Assert.All passes on an empty list, so there must be a half-clear pixel for the next
        // check to mean anything. Such a pixel may lose alpha but not turn grey.
        Assert.NotEmpty(mixed);
        Assert.All(mixed, c => Assert.InRange(c.Red, 245, 255));
    }

    [Fact]
    public void Pictures_are_given_up_while_others_still_paint_with_them()
    {
        const int Size = 64;
        var white = Enumerable.Repeat(byte.MaxValue, Size * Size * 4).ToArray();
        var pictures = Enumerable.Range(0, 8).Select(i => new Picture($"white {i}", Size, Size, () => white)).ToArray();
        var until = DateTime.UtcNow.AddSeconds(2);
        Parallel.For(
            0,
            4,
            painter =>
            {
                using var painted = new SKBitmap(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul);
                using var canvas = new SKCanvas(painted);
                // Painter 0 keeps giving up the images while the others paint. They start at
                // different pictures, and each has its own canvas, so only the pictures are
                // shared.
                for (var i = painter; DateTime.UtcNow < until; i++)
                {
                    if (painter == 0)
                    {
                        Painting.GiveUpImages();
                        continue;
                    }
                    // Without clearing, the white of the round before would hide a picture that
                    // was not painted.
                    canvas.Clear();
                    Painting.Picture(canvas, pictures[i % pictures.Length], new(0, 0, Size, Size));
                    Assert.Equal(SKColors.White, painted.GetPixel(Size / 2, Size / 2));
                }
            }
        );
    }

    [Fact]
    public void A_kept_thing_is_made_again_only_when_its_sources_changed_or_it_is_damaged()
    {
        var made = 0;
        Assert.Equal("one", Ask("a"));
        Assert.Equal("one", Ask("a"));
        Assert.Equal(1, made);
        Ask("b");
        Assert.Equal(2, made);

        // Overwrites what was kept with two bytes that are no valid entry. The next request must
        // make the word again and keep it, so that the one after that makes nothing.
        foreach (var file in Directory.GetFiles(Prepared.Folder))
            File.WriteAllBytes(file, [200, 1]);
        Assert.Equal("one", Ask("a"));
        Assert.Equal(3, made);
        Assert.Equal("one", Ask("a"));
        Assert.Equal(3, made);

        string Ask(string sources) =>
            Prepared.Get(
                "word",
                sources,
                () =>
                {
                    made++;
                    return "one";
                },
                static (to, word) => to.Write(word),
                static from => from.ReadString()
            );
    }
}
