/*
 * Marks usable things in two steps. Between `Begin` and `Draw`, things are collected in two lists;
 * `Draw` paints them as flat shapes into a separate surface and records the rectangle that they
 * cover. `Show` then runs the ring shader over that rectangle of the window, so it must come after
 * `Draw` and after the finished picture is in place.
 */
using System.Numerics;

namespace Engine;

/// <summary>Draws an outline and a glow around the things that the player can use.</summary>
sealed unsafe class Highlights
{
    readonly ShaderProgram mark = new("thing", "FLAT", "MARK"),
        ring = new("ring");
    readonly List<(Model Model, Matrix4x4 Pose, GpuMesh Mesh)> marked = [],
        before = [];
    /// <summary>
    /// Left, bottom, right and top of all marked things, from -1 to 1 across the picture.
    /// </summary>
    Vector4 area;
    Texture? drawn;

    public void Begin()
    {
        // `drawn` must be reset too: `Draw` returns early when nothing is marked, and `Show` would
        // otherwise lay old outlines over the new picture.
        marked.Clear();
        before.Clear();
        drawn = null;
    }

    public void Add(Model model, Matrix4x4 pose, GpuMesh mesh) => marked.Add((model, pose, mesh));

    /// <summary>Adds a thing that is held in front of the others, so that no outline shows through it.</summary>
    public void AddBefore(Model model, Matrix4x4 pose, GpuMesh mesh) => before.Add((model, pose, mesh));

    /// <summary>
    /// Fills the shapes of the things with their highlight colours, and everything that is held in front of them with black.
    /// </summary>
    public void Draw(in Eye eye, RenderTarget picture, RenderTargets targets)
    {
        if (marked.Count == 0)
            return;
        // Starts inside out, so that the first frame replaces it entirely: with -0.2 as its left
        // edge, Min(1, -0.2) gives -0.2.
        area = new(1, 1, -1, -1);
        var target = targets.Get(picture.Width, picture.Height, "marked");
        target.Use();
        Gl.ClearColor(0, 0, 0, 0);
        Gl.Clear(Gl.ColorBit);
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.Blend);
        Gl.Disable(Gl.CullFaces);
        mark.Use();
        mark.Set("toClip", eye.ToClip);
        foreach (var (model, pose, mesh) in marked)
        {
            var color = model.Highlight;
            Fill(model, pose, mesh, new(color.R, color.G, color.B, color.A));
            var bounds = model.WorldBounds;
            // The two faces at the least and greatest Z together hold all eight corners of the
            // box.
            for (var side = 0; side < 2; side++)
            {
                var z = side == 0 ? bounds.Min.Z : bounds.Max.Z;
                var frame = eye.Frame(
                    (
                        bounds.Min with
                        {
                            Z = z,
                        },
                        new(bounds.Max.X, bounds.Min.Y, z),
                        bounds.Max with
                        {
                            Z = z,
                        },
                        new(bounds.Min.X, bounds.Max.Y, z)
                    )
                );
                area = new(MathF.Min(area.X, frame.X), MathF.Min(area.Y, frame.Y), MathF.Max(area.Z, frame.Z), MathF.Max(area.W, frame.W));
            }
        }
        // These must come last: without depth test or blending, whatever is drawn later overwrites
        // the highlight colours.
        foreach (var (model, pose, mesh) in before)
            Fill(model, pose, mesh, new(0, 0, 0, 1));
        drawn = target.Texture;
    }

    void Fill(Model model, Matrix4x4 pose, GpuMesh mesh, Vector4 color)
    {
        mark.Set("toWorld", pose);
        mark.Set("tint", color);
        foreach (var part in model.Parts)
            mesh.Draw(part.Start, part.Count);
    }

    /// <summary>Lays the outlines over the part of the window that shows the picture.</summary>
    public void Show(int left, int bottom, int width, int height)
    {
        if (drawn == null)
            return;
        // In pixels. Leaves room for the outline, which lies outside the shapes.
        const int Margin = 14;
        int from = Pixel(area.X, width) - Margin,
            low = Pixel(area.Y, height) - Margin,
            to = Pixel(area.Z, width) + Margin,
            high = Pixel(area.W, height) + Margin;
        if (to <= from || high <= low)
            return;
        Gl.Enable(Gl.ScissorTest);
        // The scissor counts in window pixels, so the view's own corner is added.
        Gl.Scissor(left + from, bottom + low, to - from, high - low);
        Gl.Enable(Gl.Blend);
        Gl.BlendFunc(Gl.SourceAlpha, Gl.OneMinusSourceAlpha);
        ring.Use();
        drawn.Use(0);
        ring.Set("marked", 0);
        // Steps grow with the height, so outlines keep their proportion: at 1440 rows, one step is
        // two pixels.
        ring.Set("texel", new Vector2(1f / width, 1f / height) * (height / 720f));
        Gl.BindVertexArray(Finish.NoPoints);
        Gl.DrawArrays(Gl.Triangles, 0, 3);
        Gl.Disable(Gl.ScissorTest);

        // Maps -1 to 1 onto 0 to `size`: 0.5 in a width of 800 gives 600.
        static int Pixel(float place, int size) => (int)((Math.Clamp(place, -1, 1) + 1) / 2 * size);
    }
}
