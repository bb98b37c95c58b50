using badStundent;

namespace Content.School;

/// <summary>While a prank is shown, two dark bars frame it and the controls are out of the way.</summary>
sealed class Cinema : Component
{
    public static void Frame(SceneObject shot) => Bars(Sheets.Sheet("Bars", SheetLayer.Markers).Under(shot.With(new Cinema())));

    public static void Bars(SceneObject sheet)
    {
        foreach (var edge in (int[])[-1, 1])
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
