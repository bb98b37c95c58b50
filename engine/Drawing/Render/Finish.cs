using System.Numerics;

namespace Engine;

/// <summary>Gives a camera's picture smooth edges, a glow around bright things, and darker corners.</summary>
sealed unsafe class Finish
{
    readonly ShaderProgram smooth = new("finish", "SMOOTH_EDGES"),
        smoothShaded = new("finish", "SMOOTH_EDGES", "SHADED"),
        smoothStaged = new("finish", "SMOOTH_EDGES", "SHADED", "STAGED"),
        behind = new("finish", "BEHIND"),
        bright = new("finish", "BRIGHT"),
        blur = new("finish", "BLUR"),
        plain = new("finish", "PLAIN"),
        streaked = new("finish", "STREAKED"),
        punchy = new("finish", "PUNCHY"),
        last = new("finish");

    Texture picture = Textures.Black,
        halo = Textures.Black;

    /// <summary>Smooths what was drawn, and finds what glows.</summary>
    /// <param name="shade">How much people darken each pixel, or null if nobody is near.</param>
    /// <param name="stage">If given, the room behind the person in focus is blurred and darkened.</param>
    public void Take(RenderTarget drawn, Texture? shade, RenderTargets targets, bool isRich, Stage? stage = null)
    {
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.Blend);
        Gl.Disable(Gl.CullFaces);
        var smoothed = targets.Get(drawn.Width, drawn.Height, "smoothed");
        if (stage is { } lit)
            PassStaged(drawn, shade ?? Textures.Black, smoothed, targets, lit);
        else if (shade == null)
            Pass(smooth, drawn.Texture, smoothed);
        else
        {
            shade.Use(1);
            smoothShaded.Use();
            smoothShaded.Set("shade", 1);
            Pass(smoothShaded, drawn.Texture, smoothed);
        }
        picture = smoothed.Texture;
        halo = Textures.Black;
        if (!isRich)
            return;

        int width = drawn.Width / 4,
            height = drawn.Height / 4;
        RenderTarget one = targets.Get(width, height, "one halo"),
            other = targets.Get(width, height, "other halo");
        RenderTarget small = targets.Get(width / 4, height / 4, "small halo"),
            smallOther = targets.Get(width / 4, height / 4, "other small halo");
        Pass(bright, smoothed.Texture, one);
        Pass(bright, one.Texture, small);
        Blur(small, smallOther);
        Blur(one, other);
        // The wide glow is laid over the narrow one.
        Gl.Enable(Gl.Blend);
        Gl.BlendFunc(Gl.One, Gl.One);
        one.Use();
        last.Use();
        last.Set("vignette", 0f);
        last.Set("haloStrength", 0f);
        Fill(last, small.Texture);
        Gl.Disable(Gl.Blend);
        halo = one.Texture;
    }

    /// <summary>Finishes a picture once in every style that a film can use, so that the graphics card is ready for each.</summary>
    public void Rehearse(RenderTarget drawn, Texture? shade, RenderTargets targets, in Stage stage)
    {
        Take(drawn, shade, targets, isRich: true);
        Take(drawn, null, targets, isRich: true);
        Take(drawn, null, targets, isRich: true, stage);
        Take(drawn, shade, targets, isRich: true, stage);
        RenderTarget.UseWindow(Screen.Width, Screen.Height);
        Show(motionBlur: 1);
        Show(punch: 1);
        Show();
    }

    void PassStaged(RenderTarget drawn, Texture shade, RenderTarget smoothed, RenderTargets targets, in Stage stage)
    {
        var columns = stage.Rows * drawn.Width / drawn.Height;
        RenderTarget soft = targets.Get(columns, stage.Rows, "behind"),
            other = targets.Get(columns, stage.Rows, "other behind");
        drawn.Depth!.Use(3);
        behind.Use();
        stage.Set(behind);
        Pass(behind, drawn.Texture, soft);
        Blur(soft, other);
        shade.Use(1);
        soft.Texture.Use(2);
        smoothStaged.Use();
        smoothStaged.Set("shade", 1);
        smoothStaged.Set("soft", 2);
        stage.Set(smoothStaged);
        Pass(smoothStaged, drawn.Texture, smoothed);
    }

    /// <summary>Draws the result onto the current surface.</summary>
    /// <param name="isUpsideDown">True for a picture, which begins with its top row; a render target begins with its bottom row.</param>
    /// <param name="punch">From 0 to 1: how much contrast and colour to add, as in a film.</param>
    public void Show(bool isUpsideDown = false, float motionBlur = 0, float punch = 0)
    {
        var program =
            motionBlur > 0 ? streaked
            : punch > 0 ? punchy
            : last;
        program.Use();
        halo.Use(1);
        program.Set("halo", 1);
        program.Set("haloStrength", 0.42f);
        program.Set("vignette", halo == Textures.Black ? 0 : 0.42f + motionBlur);
        if (motionBlur > 0)
            program.Set("streak", motionBlur * 0.045f);
        else if (punch > 0)
            program.Set("punch", punch);
        Fill(program, picture, isUpsideDown ? new(0, 1, 1, -1) : new(0, 0, 1, 1));
    }

    /// <summary>Halves a picture that was drawn at twice the resolution. Its transparent parts stay transparent.</summary>
    public void Halve(RenderTarget drawn, RenderTarget picture)
    {
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.CullFaces);
        picture.Use();
        plain.Use();
        Fill(plain, drawn.Texture, new(0, 1, 1, -1));
    }

    void Blur(RenderTarget target, RenderTarget other)
    {
        blur.Use();
        blur.Set("along", new Vector2(1f / target.Width, 0));
        Pass(blur, target.Texture, other);
        blur.Set("along", new Vector2(0, 1f / target.Height));
        Pass(blur, other.Texture, target);
    }

    static void Pass(ShaderProgram program, Texture from, RenderTarget into)
    {
        into.Use();
        program.Use();
        Fill(program, from);
    }

    static void Fill(ShaderProgram program, Texture from) => Fill(program, from, new(0, 0, 1, 1));

    /// <summary>Fills the current surface with a part of a picture.</summary>
    public static void Fill(ShaderProgram program, Texture from, Vector4 area)
    {
        from.Use(0);
        program.Set("picture", 0);
        program.Set("area", area);
        program.Set("texel", new Vector2(1f / from.Width, 1f / from.Height));
        Gl.BindVertexArray(NoPoints);
        Gl.DrawArrays(Gl.Triangles, 0, 3);
    }

    /// <summary>An empty vertex array, for triangles whose corners the shader works out from their index.</summary>
    public static uint NoPoints => noPoints != 0 ? noPoints : noPoints = Gl.NewVertexArray();

    /// <summary>Forgets the vertex array, because it was lost when the window closed.</summary>
    public static void Forget() => noPoints = 0;

    static uint noPoints;
}

/// <summary>How the room behind the person in focus is darkened and blurred.</summary>
readonly struct Stage
{
    /// <summary>The room is blurred in a copy of the picture that is this many pixels high. A smaller copy makes it softer.</summary>
    public readonly int Rows;

    readonly Vector2 range;
    readonly Vector2 limits;
    readonly float strength;

    /// From 0 to 1: how much of their own colour the walls behind the person in focus lose.
    readonly float cool;

    /// How much stronger the colours behind the person in focus get.
    readonly float vivid;

    /// From 0 to 1: how close dark and pale walls behind the person in focus come to a medium brightness.
    readonly float lift;
    readonly Vector3 light;

    /// The tint that white things get in the room behind the person in focus.
    readonly Vector3 pale;

    public Stage(Camera camera)
    {
        var eye = camera.Eye;
        range = eye.Range;
        limits = new(camera.SharpUntil, camera.Focus);
        strength = camera.Stages;
        // Fire and spells light the room in their colour.
        var gleam = Gleam.AllAt(eye.Position + eye.Forward * camera.Focus);
        var most = MathF.Max(gleam.X, MathF.Max(gleam.Y, gleam.Z));
        // Outdoors the background is darkened with other values, because those for rooms would turn a garden grey.
        // At night it is darkened less, because there is little left to darken.
        var isInside = Room.At(eye.Position) != null;
        // Outdoors the background gets softer, because leaves and fences would distract from a face. A room
        // should still be recognisable, and its warm wood must not glow.
        Rows = isInside ? 320 : 180;
        vivid = isInside ? 0.03f : 0.2f;
        // The walls only lose their colour when `strength` is close to 1, because a slight loss would just look dull.
        cool = isInside ? 0.12f * MathF.Pow(strength, 4) * Sky.Current.Daylight.X : 0;
        lift = isInside ? 0.32f : 0.12f;
        // Snow and a pale sky are darkened; otherwise the picture would look washed out. Indoors, a lamp must stay white.
        pale = isInside ? new(1) : new(0.68f, 0.77f, 0.93f);
        var dark = isInside ? new Vector3(0.9f, 0.93f, 1.12f) : new Vector3(0.96f, 0.97f, 1);
        dark = Vector3.Lerp(new(1), dark, Sky.Current.Daylight);
        light = Vector3.Lerp(dark, Vector3.SquareRoot(gleam / MathF.Max(most, 1e-4f)) * 0.85f, MathF.Min(0.55f, most));
    }

    public void Set(ShaderProgram program)
    {
        program.Set("depth", 3);
        program.Set("range", range);
        program.Set("limits", limits);
        program.Set("strength", strength);
        program.Set("cool", cool);
        program.Set("vivid", vivid);
        program.Set("lift", lift);
        program.Set("light", light);
        program.Set("pale", pale);
    }
}

/// <summary>The surfaces on which a picture is processed between being drawn and being shown, by size and use.</summary>
sealed class RenderTargets
{
    const int GivenUpAfter = 300;

    readonly Dictionary<(int Width, int Height, string Use), (RenderTarget Target, int UsedAt)> known = [];
    int picture;

    public RenderTarget Get(int width, int height, string use, bool hasDepth = false)
    {
        width = Math.Max(width, 1);
        height = Math.Max(height, 1);
        var target = known.TryGetValue((width, height, use), out var found) ? found.Target : new(width, height, hasDepth);
        known[(width, height, use)] = (target, picture);
        return target;
    }

    /// <summary>Frees the surfaces that are no longer used, such as those for an earlier size of the window.</summary>
    public void NextPicture()
    {
        if (++picture % GivenUpAfter != 0)
            return;
        foreach (var (key, (target, usedAt)) in known)
        {
            if (usedAt > picture - GivenUpAfter)
                continue;
            target.Dispose();
            known.Remove(key);
        }
    }
}
