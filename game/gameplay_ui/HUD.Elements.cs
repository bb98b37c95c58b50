public enum HUDElementsID
{
    NONE, INTERACTION_BTN, DROP_BTN, CROUCH_BTN, JUMP_BTN, INVENTORY_TRAY, HINTS_BTN, JOYSTICK, STORE_BUTTON, TOUCH_PAD,
    ALL_ELEMENTS, REVEAL_HINT, CLOSE_HINTS, PAUSE_BTN, ENENRGYBAR, STARPANEL, ENERGYREFILLBUTTON, CROSSHAIR,
    STORE_ENERGY_PACAKGE, Tickets_BTN,
}

/// Lessons show only what they are about.
public partial class HUD
{
    /// <summary>The first element asked for last.</summary>
    public HUDElementsID hudMode;

    public SceneObject? energyPanel, TicketBar, economystarspanel, pauseBtn;

    /// <summary>What belongs to each element; the order matters where two elements share a thing.</summary>
    static readonly (HUDElementsID Element, Action<HUD, bool> Show)[] elements =
    [
        (HUDElementsID.INVENTORY_TRAY, (h, on) => h.ToggleInventoryTrayCanvas(on)),
        (HUDElementsID.INTERACTION_BTN, (h, on) => Show(h.interactButton?.Object, on)),
        (HUDElementsID.DROP_BTN, (h, on) => Show(h.dropItemBtn?.Object, on)),
        (HUDElementsID.TOUCH_PAD, ShowLookPad),
        (HUDElementsID.PAUSE_BTN, (h, on) => Show(h.pauseBtn, on)),
        (HUDElementsID.ENENRGYBAR, (h, on) => Show(h.energyPanel, on)),
        (HUDElementsID.Tickets_BTN, (h, on) => Show(h.energyPanel, on)),
        (HUDElementsID.STORE_BUTTON, (h, on) => Show(h.economystarspanel, on)),
        (HUDElementsID.JOYSTICK, ShowJoystick),
        (HUDElementsID.CROUCH_BTN, (h, on) => Show(h.crouchBtn?.Object, on)),
        (HUDElementsID.JUMP_BTN, (h, on) => Show(h.jumpBtn?.Object, on)),
        (HUDElementsID.HINTS_BTN, (h, on) => Show(h.hintsBtn?.Object, on)),
    ];

    /// <summary>Hides all, then shows the listed ones.</summary>
    public void ShowUIElements(List<HUDElementsID> wanted)
    {
        foreach (var (_, show) in elements) show(this, false);
        Show(TicketBar, false);
        foreach (var each in wanted)
        {
            foreach (var (element, show) in elements)
                if (each == element || each == HUDElementsID.ALL_ELEMENTS) show(this, true);
            if (each == HUDElementsID.ALL_ELEMENTS) break;
        }
        hudMode = wanted.FirstOrDefault();
    }

    static void ShowLookPad(HUD hud, bool on)
    {
        if (on) Player?.ResumePlayerRotation();
        else Player?.StopPlayerRotation();
        Show(hud.touchControls?.Object, on);
    }

    static void ShowJoystick(HUD hud, bool on)
    {
        if (on) Player?.ResumePlayerMovement();
        else Player?.StopPlayerMovement();
        Show(hud.JoyStick, on);
    }
}
