/*
 * Lays line drawings and names over a finished picture by projecting world positions through the
 * same camera that the picture is seen with. Draw is the way in: it makes one short-lived
 * instance, runs the passes one after the other, and disposes of the Skia objects. Each pass picks
 * its objects and sets the colour of the shared pen or ink, and the stroke methods at the end then
 * use whatever colour was set last. Later passes paint over earlier ones, so the order in Draw
 * decides what stays readable.
 */
using System.Numerics;
using Content;
using SkiaSharp;

namespace Desktop;

/// <summary>
/// Draws over a picture what can't be seen in it: solid shapes, volumes, walkable ground, and the names that levels use for the furniture.
/// </summary>
sealed class Marks : IDisposable
{
    /// <summary>
    /// Height of the slice below the camera that counts as its storey. With the camera at height 5,
    /// a thing counts if its bottom is below 5 and its top is above 1.9.
    /// </summary>
    const float Storey = 3.1f;

    static readonly SKColor solid = new(60, 140, 255),
        volume = new(255, 150, 30),
        opening = new(60, 200, 120),
        place = SKColors.White,
        ground = new(40, 170, 60, 130);

    readonly Camera camera;
    readonly SKCanvas canvas;
    /// <summary>
    /// The pen only draws outlines, while the ink keeps the default fill style, which text needs.
    /// </summary>
    readonly SKPaint pen =
            new()
            {
                IsAntialias = true,
                StrokeWidth = 1.5f,
                Style = SKPaintStyle.Stroke,
            },
        ink = new() { IsAntialias = true };
    readonly SKFont font = new(SKTypeface.Default, 12);

    Marks(SKBitmap picture, Camera camera)
    {
        canvas = new(picture);
        this.camera = camera;
    }

    public void Dispose()
    {
        // Only what this class made is released; the bitmap under the canvas stays with the
        // caller.
        canvas.Dispose();
        pen.Dispose();
        ink.Dispose();
        font.Dispose();
    }

    public static void Draw(SKBitmap picture, Camera camera)
    {
        using var marks = new Marks(picture, camera);
        marks.DrawGround();
        marks.DrawColliders();
        marks.DrawOpenings();
        marks.DrawPlaces();
        marks.DrawSparedScenery();
    }

    void DrawGround()
    {
        pen.Color = ground;
        // The first corner's height stands for the whole field, and each field is drawn as a
        // closed loop of four corners: the modulo joins corner 3 back to corner 0.
        foreach (var field in Navigation.Mesh.Outlines.Where(field => IsOnStorey(field[0].Y, field[0].Y)))
            for (var i = 0; i < 4; i++)
                Line(field[i], field[(i + 1) % 4]);
    }

    void DrawColliders()
    {
        foreach (var collider in World.FindAll<Collider>())
        {
            var bounds = collider.WorldBounds;
            // Storeys are sorted out only when FlatHeight is above zero; otherwise colliders at
            // every height are framed.
            if (camera.FlatHeight > 0 && !IsOnStorey(bounds.Min.Y, bounds.Max.Y))
                continue;
            // Frame uses the pen and Name uses the ink, so both need the colour.
            pen.Color = ink.Color = collider.IsTrigger ? volume : solid;
            Frame(bounds);
            if (collider.IsTrigger || collider.Tag != "Untagged")
                Name(collider.Name, bounds.Center);
        }
    }

    void DrawOpenings()
    {
        pen.Color = ink.Color = opening;
        foreach (var hole in World.FindAll<Opening>())
        {
            if (camera.FlatHeight > 0 && !IsOnStorey(hole.Position.Y, hole.Position.Y))
                continue;
            // The position is the middle of the lower edge, so the width is halved to each side
            // but the height is used whole: a size of 1 by 2 reaches 0.5 left and right, and 2 up.
            Vector3 aside = hole.Object.Right * hole.Size.X / 2,
                up = hole.Object.Up * hole.Size.Y,
                foot = hole.Position;
            Line(foot - aside, foot + aside);
            Line(foot + aside, foot + aside + up);
            Line(foot + aside + up, foot - aside + up);
            Line(foot - aside + up, foot - aside);
            Name(hole.Name, foot);
        }
    }

    void DrawPlaces()
    {
        if (World.WithName("House") == null)
            return;
        ink.Color = place;
        foreach (var name in House.Spots)
            if (House.Spot(name).Position is var at && IsOnStorey(at.Y, at.Y))
                Name(name, at);
    }

    /// <summary>Marks the scenery that is left out on weak machines.</summary>
    void DrawSparedScenery()
    {
        foreach (var scenery in World.FindAll<SceneOptimizer>().Where(s => s.checkDisablingObjects))
        {
            // Scales channels from 0–1 to bytes and cuts off the fraction, so 0.5 becomes 127.
            pen.Color = new((byte)(scenery.color.R * 255), (byte)(scenery.color.G * 255), (byte)(scenery.color.B * 255));
            foreach (var left in scenery.objectsToDisableForLowEndDevices.Where(l => l.Exists()))
                Ball(left!.Position + Vector3.UnitY * scenery.gizmoOffset, scenery.gizmoRadius);
        }
    }

    /// <summary>Whether something is on the storey that the camera looks at, and not on one below it.</summary>
    bool IsOnStorey(float bottom, float top) => bottom < camera.Position.Y && top > camera.Position.Y - Storey;

    // -- strokes

    void Ball(Vector3 center, float radius)
    {
        if (Ahead(center) < 0)
            return;
        // Finds the radius on screen by projecting a second point, one radius to the camera's
        // right, so the circle shrinks with distance as the picture does.
        Vector3 middle = camera.ToScreen(center),
            edge = camera.ToScreen(center + camera.Object.Right * radius);
        canvas.DrawCircle(middle.X, middle.Y, MathF.Abs(edge.X - middle.X), pen);
    }

    void Frame(Box box)
    {
        // The bits of a corner's number choose the minimum or maximum on X, Y and Z. Joining a
        // corner only to those with one more bit set draws each of the 12 edges once: corner 0
        // goes to 1, 2 and 4, and corner 5 only to 7.
        for (var corner = 0; corner < 8; corner++)
        for (var axis = 0; axis < 3; axis++)
            if ((corner & 1 << axis) == 0)
                Line(Corner(corner), Corner(corner | 1 << axis));

        Vector3 Corner(int index) =>
            new(
                (index & 1) == 0 ? box.Min.X : box.Max.X,
                (index & 2) == 0 ? box.Min.Y : box.Max.Y,
                (index & 4) == 0 ? box.Min.Z : box.Max.Z
            );
    }

    /// <summary>
    /// Cuts the line where it passes behind the camera, because points there can't be projected
    /// sensibly. With distances of -1 and 3, the start moves by -1 / (-1 - 3), a quarter of the way
    /// to the end.
    /// </summary>
    void Line(Vector3 from, Vector3 to)
    {
        float before = Ahead(from),
            after = Ahead(to);
        if (before < 0 && after < 0)
            return;
        if (before < 0)
            from = Vector3.Lerp(from, to, before / (before - after));
        if (after < 0)
            to = Vector3.Lerp(to, from, after / (after - before));
        Vector3 a = camera.ToScreen(from),
            b = camera.ToScreen(to);
        canvas.DrawLine(a.X, a.Y, b.X, b.Y, pen);
    }

    /// <summary>
    /// Distance in front of the camera along its forward direction, less a small margin that keeps
    /// projected points off the camera's own plane. Negative means too near or behind.
    /// </summary>
    float Ahead(Vector3 point) => Vector3.Dot(point - camera.Position, camera.Object.Forward) - 0.05f;

    void Name(string name, Vector3 at)
    {
        if (Ahead(at) < 0)
            return;
        var shown = camera.ToScreen(at);
        canvas.DrawText(name, shown.X, shown.Y, SKTextAlign.Center, font, ink);
    }
}
