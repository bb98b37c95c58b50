namespace Engine;

/// <summary>Draws what the cameras see.</summary>
sealed unsafe class Renderer
{
    readonly Things things = new();
    readonly StillWorld still = new();
    readonly Sight sight = new();

    public Renderer() => Scenes.Built += still.Take;

    /// <summary>Draws all cameras into the window, <paramref name="share"/> of the way from the game step before to the last one.</summary>
    public void Draw(float share)
    {
        Sheet.UseWindow(Screen.Width, Screen.Height);
        Gl.ClearColor(0.11f, 0.08f, 0.13f, 1);
        Gl.Clear(Gl.ColorBit | Gl.DepthBit);
        var order = Camera.Running.OrderBy(c => c.Order);
        foreach (var camera in order)
            if (camera.Far > 1) Draw(camera, share);
    }

    void Draw(Camera camera, float share)
    {
        var view = camera.Viewport;
        int width = (int)(view.Z * Screen.Width), height = (int)(view.W * Screen.Height);
        int left = (int)(view.X * Screen.Width), bottom = Screen.Height - height - (int)(view.Y * Screen.Height);
        Gl.Viewport(left, bottom, width, height);
        Gl.Enable(Gl.ScissorTest);
        Gl.Scissor(left, bottom, width, height);
        Gl.ClearColor(0.66f, 0.82f, 0.93f, 1);
        Gl.Clear(Gl.ColorBit | Gl.DepthBit);

        var eye = new Eye(camera.Object.DrawnPose(share), camera, width / (float)height);
        Gl.Enable(Gl.DepthTest);
        Gl.Enable(Gl.Blend);
        Gl.CullFace(Gl.Front);
        sight.Look(eye);
        things.Gather(camera, eye, sight, share);
        things.DrawSolid(eye, share);
        still.Draw(camera, eye, sight);
        things.DrawClear(eye, share);
        Gl.Disable(Gl.ScissorTest);
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.CullFaces);
    }
}
