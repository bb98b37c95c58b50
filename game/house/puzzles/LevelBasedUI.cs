using static InLevel;

/// <summary>A panel of a level, such as a laptop. While it is open, the player can't move and the HUD is hidden.</summary>
public class LevelBasedUI : Component
{
    /// <summary>If false, the player keeps his controls and the HUD while the panel is open.</summary>
    public bool isTrivialLevelBasedUI = true;

    /// <summary>If true, the panel opens again for a player who was caught and revived.</summary>
    public bool enableAgainOnRevive;

    public void ToggleUI(bool b) => Object.Active = b;

    protected override void OnEnabled()
    {
        Hub.currentLevelBasedUI = this;
        if (isTrivialLevelBasedUI)
            Controls.Take(this, Control.All);
    }
}
