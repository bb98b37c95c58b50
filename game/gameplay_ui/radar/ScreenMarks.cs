/// <summary>Small pictures at pixel positions in the window, below the HUD. They are placed again every frame.</summary>
sealed class ScreenMarks(string name)
{
    readonly List<Image> images = [];
    Canvas? sheet;
    int used;

    /// <summary>Adds a picture to this frame, or a plain rectangle if <paramref name="picture"/> is null.</summary>
    public Image Put(Picture? picture, Vector2 middle, Vector2 size, Color color, float turn = 0)
    {
        sheet ??= World.Place(new SceneObject(name)).Add(new Canvas { Order = (int)SheetLayer.Markers });
        if (used == images.Count)
        {
            var made = new SceneObject("Mark");
            made.Add<Rect>();
            made.SetParent(sheet.Object, keepWorldPose: false);
            images.Add(made.Add(new Image { Stretches = true, TakesPointer = false }));
        }
        var image = images[used++];
        image.Object.Active = true;
        image.Picture = picture;
        image.Color = color;
        image.Object.LocalPosition = sheet.FromPixel(middle);
        image.Object.LocalAngles = new(0, 0, turn);
        image.Get<Rect>()!.SizeDelta = size / sheet.Scale;
        return image;
    }

    /// <summary>Ends the frame, and hides the pictures that it didn't use.</summary>
    public void End()
    {
        for (var i = used; i < images.Count; i++)
            images[i].Object.Switch(false);
        used = 0;
    }

    public void Clear()
    {
        used = 0;
        End();
    }

    public void Destroy() => sheet?.Object.Destroy();
}
