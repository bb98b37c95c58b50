using badStundent;

namespace Content.School;

/// <summary>Hides the controls while a prank is shown.</summary>
sealed class Cinema : Component
{
    /// <summary>Adds two dark bars, one at the top and one at the bottom of the picture.</summary>
    public static void Bars(SceneObject sheet)
    {
        foreach (var edge in BothSides)
            sheet.Show("Bar", null, 0, edge * 540, 6000, 150).Object.Keeps(0, edge).Get<Image>()!.Color = Tone.Night;
    }

    protected override void OnEnabled() => ShowControls(false);

    protected override void OnDisabled() => ShowControls(World.FindAll<Cinema>().All(other => other == this));

    static void ShowControls(bool shown)
    {
        UIManager.instance?.hud.Get<Canvas>()!.Enabled = shown;
        UIManager.instance?.objectiveOverlay.Get<Canvas>()!.Enabled = shown;
    }
}
