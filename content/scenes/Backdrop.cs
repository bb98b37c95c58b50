using Content.Menus;

namespace Content.Scenes;

/// <summary>The teacher's hall, out of focus, behind the menu pages.</summary>
static class Backdrop
{
    public static void Add(SceneObject sheet, bool isNight = false) =>
        sheet.Whole("Wall").Add(new Image { Picture = isNight ? Hall.AtNight : Hall.Blurred, Stretches = true });
}
