namespace Engine;

/// <summary>Draws what the cameras see.</summary>
sealed unsafe class Renderer
{
    readonly Sight sight = new();
    readonly StillWorld still = new();
    readonly Things things;
    readonly SpeckRenderer specks = new();
    readonly Backdrop sky = new();
    readonly Finish finish = new();
    readonly RenderTargets targets = new();
    readonly Dictionary<RenderPicture, RenderTarget> shownOn = [];
    readonly List<Camera> order = [];
    Texture? shade;
    int picture;

    /// True while the first frame of a scene is being drawn. It includes every kind of surface and speck, shrunk to nothing,
    /// because the graphics card needs longer than a frame to get ready for a new kind, and no joke should have to wait for that.
    bool rehearses;

    public Renderer() => things = new(still);

    /// <summary>Takes over the objects of a scene that is about to begin.</summary>
    public void Take(IReadOnlyList<SceneObject> roots)
    {
        things.LetGo();
        still.Take(roots);
    }

    /// <summary>Draws all cameras into the window, <paramref name="share"/> of the way
    /// from the previous game step to the latest.</summary>
    public void Draw(float share)
    {
        picture++;
        if (Foresight.IsDue)
        {
            // The rooms come first, so that things can reuse what the rooms have loaded.
            if (!Preparation.IsLazy)
                still.ReadyAll();
            rehearses = still.HasRooms;
            Foresight.LookAround();
            Memory.StageIsSet();
        }
        Foresight.GoOn();
        targets.NextPicture();
        still.NextPicture();
        order.Clear();
        order.AddRange(Camera.Running);
        order.Sort(static (a, b) => a.Order.CompareTo(b.Order));

        foreach (var camera in order)
            if (
                camera is { Target: { } target, Far: > 1 }
                && (!camera.HasDrawn || target.Drawn == null || Photographer.IsWatching || picture % camera.DrawsEvery == 0)
            )
            {
                DrawInto(target, camera, share);
                camera.HasDrawn = true;
            }

        RenderTarget.UseWindow(Screen.Width, Screen.Height);
        Gl.ClearColor(0.11f, 0.08f, 0.13f, 1);
        Gl.Clear(Gl.ColorBit);
        foreach (var camera in order)
            if (camera is { Target: null, Far: > 1 })
            {
                DrawInWindow(camera, share);
                rehearses = false;
            }
        RenderTarget.UseWindow(Screen.Width, Screen.Height);
    }

    void DrawInWindow(Camera camera, float share)
    {
        var view = camera.Viewport;
        int width = (int)MathF.Round(view.Z * Screen.Width),
            height = (int)MathF.Round(view.W * Screen.Height);
        int left = Screen.Left + (int)MathF.Round(view.X * Screen.Width),
            bottom = Screen.Height - height - (int)MathF.Round(view.Y * Screen.Height);
        if (width < 1 || height < 1)
            return;
        // A view without perspective is cheap and needs clean lines, so four pixels are drawn for each pixel of the window.
        var size = Quality.Share * (camera.IsFine || camera.FlatHeight > 0 ? 2 : 1);
        var surface = targets.Get((int)(width * size), (int)(height * size), "picture", hasDepth: true);
        Draw(camera, surface, share);
        if (rehearses)
            finish.Rehearse(surface, shade, targets, new(camera));
        finish.Take(surface, shade, targets, isRich: width > 500 && camera.FlatHeight == 0, camera.Stages > 0 ? new(camera) : null);
        RenderTarget.UseWindow(Screen.Width, Screen.Height);
        Gl.Viewport(left, bottom, width, height);
        finish.Show(motionBlur: camera.MotionBlur, punch: camera.Stages);
        things.Highlights.Show(left, bottom, width, height);
    }

    void DrawInto(RenderPicture target, Camera camera, float share)
    {
        if (camera.SeesDrops)
        {
            DrawDrops(target, camera, share);
            return;
        }
        if (!shownOn.TryGetValue(target, out var shown))
            shownOn[target] = shown = new(target.Width, target.Height);
        target.Drawn = shown.Texture;
        if (camera.CutsOut)
        {
            var fine = targets.Get(target.Width * 2, target.Height * 2, "picture", hasDepth: true);
            things.DrawSolid(Begin(camera, fine, share), sight, isCutOut: true);
            finish.Halve(fine, shown);
            return;
        }
        var surface = targets.Get(target.Width, target.Height, "picture", hasDepth: true);
        Draw(camera, surface, share);
        finish.Take(surface, shade, targets, isRich: false);
        shown.Use();
        finish.Show(isUpsideDown: true);
    }

    void DrawDrops(RenderPicture target, Camera camera, float share)
    {
        var surface = targets.Get(target.Width, target.Height, "drops");
        surface.Use();
        Gl.ClearColor(0, 0, 0, 0);
        Gl.Clear(Gl.ColorBit);
        specks.DrawDrops(new(camera.DrawnPose(share), camera, Screen.Width / (float)Screen.Height), share);
        target.Drawn = surface.Texture;
    }

    /// <summary>Clears the surface and finds what the camera sees.</summary>
    Eye Begin(Camera camera, RenderTarget surface, float share)
    {
        surface.Use();
        Gl.Enable(Gl.DepthTest);
        Gl.Disable(Gl.Blend);
        Gl.DepthFunc(Gl.Less);
        Gl.CullFace(Gl.Front);
        Gl.ClearColor(0, 0, 0, 0);
        Gl.Clear(Gl.ColorBit | Gl.DepthBit);

        var eye = new Eye(camera.DrawnPose(share), camera, surface.Width / (float)surface.Height);
        sight.Look(eye, camera.Adaptation, Time.ExactReal - (1 - share) * Time.RealDelta);
        still.Ready(sight);
        things.Gather(camera, eye, sight, share);
        return eye;
    }

    void Draw(Camera camera, RenderTarget surface, float share)
    {
        var eye = Begin(camera, surface, share);
        // People's shadows are added to the finished picture. Its alpha channel says how much of the light on a still thing
        // comes from the sun, and so can be taken away by a shadow. On people and items it is almost 0, and no shadow falls.
        things.DrawSolid(eye, sight);
        Gl.ColorMask(1, 1, 1, 1);
        still.Draw(camera, eye, sight, new(surface.Width, surface.Height), isClear: false);
        if (rehearses)
        {
            still.Rehearse(eye, isClear: false);
            things.Rehearse(eye, sight, isClear: false);
        }
        if (sight.Sees(null, out _))
            sky.Draw(eye, sight.Exposure(null));
        Gl.ColorMask(1, 1, 1, 0);
        Gl.Enable(Gl.Blend);
        things.DrawStamps(eye);
        still.Draw(camera, eye, sight, new(surface.Width, surface.Height), isClear: true);
        if (rehearses)
            still.Rehearse(eye, isClear: true);
        Gl.ColorMask(1, 1, 1, 1);
        things.DrawClear(eye, sight);
        if (rehearses)
            things.Rehearse(eye, sight, isClear: true);
        specks.Draw(camera, eye, sight, share);
        if (rehearses)
            specks.Rehearse(eye);
        shade = camera.FlatHeight > 0 ? null : things.BodyShadows.Draw(eye, surface, targets, isRehearsal: rehearses);
        things.Highlights.Draw(eye, surface, targets);
    }
}
