/*
 * Builds what flies about when she is angry: two tools, drawer clutter and an egg splat drawn over
 * the screen. The builders are registered under "Teacher/..." names, by an attribute or by the
 * table in AllClutter, and InHerHand and OutOfADrawer look them up by those same strings. A name
 * changed at one end must be changed at the other.
 */
using SkiaSharp;

namespace Content.Teacher;

/// <summary>Things that she throws at the player, or over her shoulder.</summary>
static class Missiles
{
    /// <summary>Things that he may have thrown at her, and that she throws back.</summary>
    public static ThrowableItem[] InHerHand() =>
        [
            new() { itemType = ThrowableItemType.Hammer, item = Template("Teacher/Hammer") },
            new() { itemType = ThrowableItemType.Crowbar, item = Template("Teacher/Crowbar") },
        ];

    [Template("Teacher/Hammer")]
    static SceneObject Hammer() => Back("Hammer", ItemName.HAMMER, 0.48f);

    [Template("Teacher/Crowbar")]
    static SceneObject Crowbar() => Back("Crowbar", ItemName.CROWBAR, 0.59f);

    /// <summary>She holds the thing the way the player does, but it is larger, because the player's copy is made for small hands.</summary>
    static SceneObject Back(string name, ItemName item, float length)
    {
        var thing = Copy($"PlayerHandItems/{item}");
        thing.Layer = Layers.Number(Constant.LAYER.ITEMS);
        thing.Name = name;
        // The height is measured before the new scale is set. A copy 0.24 high with a length of
        // 0.48 gets scale 2.
        var scale = length / Items.Things.Bounds(thing).Size.Y;
        thing.LocalScale = new(scale);
        // The size is divided by the scale because the object's scale multiplies it again: at
        // scale 2, 0.17 becomes 0.085 here and 0.17 in the world.
        thing.Add(new BoxCollider { Size = new Vector3(0.17f, 0.42f, 0.17f) / scale });
        thing.Add(new Body { IsFixed = true });
        thing.Add(
            new AudioSource
            {
                Clip = Clip("whoosh"),
                InSpace = true,
                PlaysOnWake = true,
            }
        );
        return thing;
    }

    /// <summary>Things that are in her way when she rummages in a drawer. They clatter over the floor and soon disappear.</summary>
    public static SceneObject?[] OutOfADrawer() => [.. clutter.Select(item => Template($"Teacher/Clutter/{item}"))];

    /// <summary>
    /// Both the lookup and the table read this list, so an item added here is registered and thrown
    /// without further changes.
    /// </summary>
    static readonly ItemName[] clutter = [ItemName.SAUCE_PAN, ItemName.COFFECUP, ItemName.SALT];

    /// <summary>
    /// Each entry pairs a name with a function, so an object is built only when its function is
    /// called.
    /// </summary>
    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> AllClutter() =>
        clutter.Select(item => ($"Teacher/Clutter/{item}", new Func<object?>(() => Clutter(item))));

    static SceneObject Clutter(ItemName item)
    {
        var thing = Prop(item, default, 1.3).Named(item.ToString());
        thing.Layer = Layers.Number(Constant.LAYER.ITEMS);
        // Half of 0.12 is 0.06, so the box's underside lies level with the object's origin.
        thing.Add(new BoxCollider { Center = new(0, 0.06f, 0), Size = new(0.12f) });
        thing.Add(new Body { Mass = 1.3f });
        thing.Add(
            new AudioSource
            {
                Clip = Clip("whoosh"),
                InSpace = true,
                PlaysOnWake = true,
            }
        );
        thing.Add<AutoDestroy>();
        return thing;
    }

    /// <summary>An egg that hits the player between the eyes, and runs down.</summary>
    [Template("Teacher/Egg")]
    static SceneObject Egg()
    {
        var sheet = Sheets.Sheet("Egg", SheetLayer.Overlay);
        var egg = sheet.Area("Yolk", 120, 90, 900, 900);
        egg.Show("Splat", splat, 0, 0, 900, 900);
        // The start repeats the area's offset, so the splat doesn't jump. InQuad begins slowly:
        // halfway through the 3 seconds it has covered a quarter of the 1190 units.
        egg.Add(
            new MoveTween
            {
                StartPos = new(120, 90, 0),
                EndPos = new(120, -1100, 0),
                shouldResetStartPos = true,
                time = 3,
                waitForNextLoop = 0.7f,
                EaseType = Ease.InQuad,
            }
        );
        sheet.Add(new AudioSource { Clip = Clip("egg_splat"), PlaysOnWake = true });
        sheet.Add<AutoDestroy>();
        return sheet;
    }

    static readonly Picture splat = new(
        "egg splat",
        450,
        450,
        static canvas =>
        {
            using var white = Brush.Fill(((Color)"FFFFF8").WithAlpha(0.86f));
            using var path = new SKPath();
            for (var i = 0; i <= 18; i++)
            {
                // Even points are long spikes and odd ones short, varied by fixed arithmetic, so
                // the shape is the same each time: 190, 117, 176 for the first three.
                var reach = i % 2 == 0 ? 190 - i * 37 % 60 : 88 + i * 29 % 34;
                var (s, c) = MathF.SinCos(i % 18 * MathF.Tau / 18);
                // The curve's control point lies half a step back and only 90 out, which draws the
                // edge inwards between points.
                var (s2, c2) = MathF.SinCos((i - 0.5f) * MathF.Tau / 18);
                var at = new SKPoint(225 + c * reach, 200 + s * reach);
                if (i == 0)
                    path.MoveTo(at);
                else
                    path.QuadTo(225 + c2 * 90, 200 + s2 * 90, at.X, at.Y);
                canvas.DrawCircle(at, 17, white);
            }
            canvas.DrawPath(path, white);
            canvas.DrawCircle(225, 200, 100, white);
            using var yolk = Brush.Fall(130, 290, "FFD24A", "F59A1E");
            canvas.DrawOval(218, 212, 62, 70, yolk);
            using var glint = Brush.Fill(Color.White.WithAlpha(0.8f));
            canvas.DrawOval(196, 180, 14, 9, glint);
        }
    );
}
