/*
 * Loads a scene, or a template wrapped in a scene of its own, steps the game, chooses a camera and
 * writes the result as a PNG. The outer Draw opens a hidden window and turns the outcome into 0 or
 * 1; the inner one does the work in a window that is already open. There, Show must come first,
 * because Eye measures the models and cameras that it loads, and the picture is read back only
 * after the window has drawn.
 */
using System.Diagnostics;
using System.Numerics;
using SkiaSharp;

namespace Desktop;

/// <summary>Draws a scene or a template into a picture, so that levels can be authored without an editor.</summary>
static class View
{
    public static int Draw(ViewOptions view)
    {
        try
        {
            Log.Written += Console.Error.WriteLine;
            Launch.Begin();
            using var window = GameWindow.Open("view", view.Size.Width, view.Size.Height, isHidden: true);
            Preparation.IsLazy = true;
            if (!Draw(window, view))
                return 1;
            if (view.TellsTimes)
                TellTimes(window);
            Console.WriteLine($"{view.Name} is drawn in {view.File}");
            return 0;
        }
        catch (NoWindowException e)
        {
            // Only a missing window is reported this way; other exceptions pass on to the caller.
            Console.Error.WriteLine(e.Message);
            return 1;
        }
    }

    /// <summary>
    /// Returns false, with nothing written, if the name is neither a scene nor a template.
    /// </summary>
    public static bool Draw(GameWindow window, ViewOptions view)
    {
        if (!Show(view))
            return false;
        var camera = Eye(view);
        window.Draw();
        using var picture = view.Moves.Length > 0 ? Film.Draw(window, view, view.Moves) : Picture();
        if (view.HasMarks)
            Marks.Draw(picture, camera);
        Png.Write(picture, view.File);
        return true;
    }

    static void TellTimes(GameWindow window)
    {
        var times = new double[40];
        var worked = Process.GetCurrentProcess().TotalProcessorTime;
        // The loop goes by reference over a span, so that each time lands in the array itself.
        foreach (ref var time in times.AsSpan())
        {
            var clock = Stopwatch.StartNew();
            window.Draw();
            window.Show();
            time = clock.Elapsed.TotalMilliseconds;
        }
        // After sorting, index 0 is the quickest picture and index 20 of the 40 is the median,
        // which a few slow pictures hardly move.
        Array.Sort(times);
        worked = Process.GetCurrentProcess().TotalProcessorTime - worked;
        Console.WriteLine(
            $"A picture takes {times[times.Length / 2]:0.0} ms, at best {times[0]:0.0} ms; all cores together work {worked.TotalMilliseconds / times.Length:0} ms"
        );
    }

    /// <summary>Returns the picture that was drawn last.</summary>
    public static SKBitmap Picture()
    {
        var pixels = GameWindow.Pixels();
        var picture = new SKBitmap(new SKImageInfo(Screen.Width, Screen.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        // Copies four bytes for each pixel, so the window's pixels must have exactly the size of
        // the screen. The caller disposes of the picture.
        System.Runtime.InteropServices.Marshal.Copy(pixels, 0, picture.GetPixels(), pixels.Length);
        return picture;
    }

    static bool Show(ViewOptions view)
    {
        // A scene wins over a template of the same name.
        var isScene = Scenes.Names.Contains(view.Name);
        var template = !isScene && Resources.Has(view.Name) ? Resources.Get<SceneObject>(view.Name) : null;
        if (!isScene && template == null)
        {
            Console.Error.WriteLine(
                $"There is no scene or template \"{view.Name}\". Scenes: {string.Join(", ", Scenes.Names)}. Templates: {string.Join(", ", Resources.Templates)}"
            );
            return false;
        }

        // Has to be hooked up before the scene is loaded, or the scripts would still be there in
        // the first step.
        if (view.Seconds <= 0)
            Scenes.Built += OnlyLooks;
        var scene = isScene ? view.Name : "One template";
        if (!isScene)
            Scenes.Register(scene, () => [template!]);
        Scenes.Load(scene);
        // The test comes after the step, so even with zero seconds the scene is stepped once
        // before it is drawn.
        do GameLoop.Step();
        while (Time.RealNow < view.Seconds);
        return true;
    }

    /// <summary>Removes the game's scripts; otherwise the game would begin.</summary>
    static void OnlyLooks(IReadOnlyList<SceneObject> roots)
    {
        foreach (var component in roots.SelectMany(r => r.AllInChildren<Component>()))
            if (component is not Widget && component.GetType().Assembly != typeof(Component).Assembly)
                component.Destroy();
    }

    static Camera Eye(ViewOptions view)
    {
        // With --play the scene is shown as the player sees it.
        if (view is { Seconds: > 0, From: null, PlanFrom: null } && Camera.Main is { } own)
            return own;
        // With --play, cameras that draw a small picture within the picture stay on.
        foreach (var other in World.FindAll<Camera>())
            if (view.Seconds <= 0 || other.Target == null && other.Viewport is { Z: 1, W: 1 })
                other.Enabled = false;
        // Chooses what must fit into the picture. A plan around a given point covers 16 by 16
        // metres; a plan without one covers the walkable ground, or all models if there is no such
        // ground.
        var all =
            view.PlanFrom == null ? Bounds()
            : view.From is { } middle ? new(middle - new Vector3(8, 100, 8), middle + new Vector3(8, 100, 8))
            : Navigation.Mesh.IsEmpty ? Bounds()
            : Ground();
        var eye = new SceneObject("Eye") { Tag = "MainCamera" };
        var camera = eye.Add(new Camera { Far = 1000 });
        if (view.PlanFrom is { } height)
        {
            var aspect = Screen.Width / (float)Screen.Height;
            // The larger need wins, plus a margin of 5%. Ground 30 wide and 10 deep at an aspect
            // of 2 needs max(10, 15), so 15.75.
            camera.FlatHeight = MathF.Max(all.Size.Z, all.Size.X / aspect) * 1.05f;
            // A low height cuts off what is above it, such as a roof. A height over everything is
            // brought down to one metre above the top.
            eye.Position = all.Center with { Y = MathF.Min(height, all.Max.Y + 1) };
            eye.Angles = new(90, 0, 0);
        }
        else
        {
            // Looks from the front, a little from the side and from above, far enough away to see everything.
            var away = Vector3.Normalize(new Vector3(0.5f, 0.45f, 1)) * MathF.Max(all.Size.Length() * 0.95f, 0.3f);
            // Without a given place, the distance is 95% of the box's diagonal, but at least 0.3,
            // so that tiny things don't end up around the camera.
            eye.Position = view.From ?? all.Center + away;
            if (view.Look is { } look)
                eye.Angles = new(look.X, look.Y, 0);
            else if (view.From == null)
                eye.LookAt(all.Center);
        }
        World.Place(eye);
        return camera;
    }

    /// <summary>A plan shows all the ground that can be walked on, but not the hills behind it.</summary>
    static Box Ground()
    {
        // Aggregate throws on an empty list, so Eye asks for the ground only if the mesh isn't
        // empty.
        var corners = Navigation.Mesh.Outlines.SelectMany(static o => o).ToArray();
        return new(corners.Aggregate(Vector3.Min), corners.Aggregate(Vector3.Max));
    }

    static Box Bounds()
    {
        // Starts inside out, so that the first model replaces both corners. If there is none, min
        // stays above max and a box of two metres around the origin is returned.
        Vector3 min = new(float.MaxValue),
            max = new(float.MinValue);
        foreach (var model in World.FindAll<Model>())
        {
            min = Vector3.Min(min, model.WorldBounds.Min);
            max = Vector3.Max(max, model.WorldBounds.Max);
        }
        return min.X > max.X ? new(-Vector3.One, Vector3.One) : new(min, max);
    }
}
