using static InLevel;

/// <summary>Hides the HUD while this object is shown.</summary>
public class ToggleHUD : Component
{
    const Control Hidden = Control.Hud | Control.Walk;

    /// <summary>If true, the HUD is shown only while this object is shown.</summary>
    public bool Invert;

    protected override void OnEnabled()
    {
        if (Invert)
            Controls.Change(Hub.mhud, Hidden, isTaken: false);
        else
            Controls.Take(this, Hidden);
    }

    protected override void OnDisabled()
    {
        if (Invert)
            Controls.Change(Hub.mhud, Hidden, isTaken: true);
    }
}
