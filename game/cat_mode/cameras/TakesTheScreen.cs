namespace Whiskrun;

/// <summary>For the cameras of the cat game's films: while one is on, the buttons are hidden and the cat can't move.</summary>
public class TakesTheScreen : Component
{
    protected override void OnEnabled() => Film(true);

    /// If another such camera is still on, the buttons stay hidden.
    protected override void OnDisabled() => Film(World.FindAll<TakesTheScreen>().Exists(other => other != this));

    static void Film(bool isOn)
    {
        if (UIManager.instance is not { } ui)
            return;
        ui.IsFilming = isOn;
        ui.canvas.Get<Canvas>()!.Enabled = !isOn;
        if (isOn)
            ui.toast.Hide();
    }
}
