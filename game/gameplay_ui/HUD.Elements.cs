using Gloomhall_5;
using static InLevel;

/// <summary>The parts of the HUD that a lesson can leave on the screen, or make pulse.</summary>
// csharpier-ignore
public enum HUDElementsID
{
    NONE, INTERACTION_BTN, DROP_BTN, CROUCH_BTN, JUMP_BTN, INVENTORY_TRAY, HINTS_BTN, JOYSTICK, STORE_BUTTON, TOUCH_PAD, ALL_ELEMENTS,
    REVEAL_HINT, CLOSE_HINTS, PAUSE_BTN, ENENRGYBAR, STARPANEL, ENERGYREFILLBUTTON, CROSSHAIR, STORE_ENERGY_PACAKGE, Tickets_BTN,
}

/// How other parts of the game change the HUD: lessons show only a few controls,
/// pranks flash over the screen, films hide the small picture of the teacher.
public partial class HUD
{
    /// <summary>The first of the elements that `ShowUIElements` was last asked to show.</summary>
    public HUDElementsID hudMode;

    /// <summary>Things that no lesson can ask for: footsteps, booster, offers. They come back only with `ALL_ELEMENTS`.</summary>
    public SceneObject?[] extras = [];

    public SceneObject? economystarspanel;

    [Required]
    public EnergyMeter hudEnergyMeter = null!;

    [Required]
    public ScaleAnim interactionButtonScale = null!,
        hintsBtnScale = null!;

    /// <summary>One panel for each <see cref="InstructionMode"/> except the first, in the same order.</summary>
    public InstructionBox[] instructionPanels = [];

    Routine? panelTyping;

    [Required]
    public InstructionsManager instructionManager = null!;

    [Required]
    public SceneObject screenElectricEffect = null!,
        screenHurtEffect = null!,
        screenExplosionEffect = null!,
        BombExplosionEffect = null!;

    public SceneObject? secondaryPerformance;

    [Required]
    public SceneObject rotateTutorialScreen = null!,
        forwardJoystickTutorial = null!,
        RunTutorial = null!;

    public SceneObject? StunGunTutorial;

    // -- the small picture of the teacher

    public SceneObject?[] secondaryCameraElements = [];

    /// <summary>Whether the player wants to see the teacher's picture, and whether it is shown now.</summary>
    public bool isSecondaryCamActive = true,
        isSecondaryCameraEnabled = true;

    [Required]
    public Button toggleCamBtn = null!;

    public Vector2 toggleEnableBtnPos,
        toggleDisableBtnPos;

    // -- stars

    [Required]
    public Image starImage = null!;

    public Animator? animS;

    [Required]
    public Label starCountText = null!;

    // -- which controls are shown

    /// <summary>Hides all controls except <paramref name="elements"/>.</summary>
    public void ShowUIElements(params List<HUDElementsID> elements)
    {
        HideElements();
        var hasAll = elements.Contains(HUDElementsID.ALL_ELEMENTS);
        foreach (var (shownBy, show) in Elements)
            if (hasAll || elements.Contains(shownBy))
                show(this);
        foreach (var (shownBy, control) in lessonControls)
            Controls.Change(this, control, isTaken: !hasAll && !elements.Contains(shownBy));
        if (elements.Count > 0)
            hudMode = elements[0];
    }

    /// The controls that a lesson takes unless it shows their element.
    static readonly (HUDElementsID, Control)[] lessonControls =
    [
        (HUDElementsID.JOYSTICK, Control.Walk),
        (HUDElementsID.TOUCH_PAD, Control.Look),
        (HUDElementsID.INVENTORY_TRAY, Control.Pockets),
    ];

    void HideElements()
    {
        foreach (var button in new[] { interactButton, dropItemBtn, crouchBtn, jumpBtn, runBtn, hintsBtn, hudEnergyMeter.refillBtn })
            Switch(button, false);
        new[] { StockButton.Object, Hints.revealHintBtn, Hints.closeBtnComp.Object }.Switch(false);
        // The ticket counter needn't be hidden here: it disappears with the footsteps button, which is one of the extras.
        new[] { pauseBtn, energyPanel, economystarspanel }.Switch(false);
        extras.Switch(false);
    }

    static ScaleAnim StockButton => Hub.inventoryTrayCanvas.openStoreButton;
    static HintManager Hints => Hub.hintManager;

    static void Switch(Button? button, bool on)
    {
        if (button.Exists())
            button.Object.Active = on;
    }

    /// How to show each element again. `Tickets_BTN` shows the energy, and `STORE_BUTTON` brings the stars as well.
    static readonly (HUDElementsID, Action<HUD>)[] Elements =
    [
        (HUDElementsID.INTERACTION_BTN, h => Switch(h.interactButton, true)),
        (HUDElementsID.DROP_BTN, h => Switch(h.dropItemBtn, true)),
        (HUDElementsID.PAUSE_BTN, h => h.pauseBtn.Switch(true)),
        (
            HUDElementsID.ENERGYREFILLBUTTON,
            h => Switch(h.hudEnergyMeter.refillBtn, EnergyManager.Instance is not { isUnlimitedEnergyMode: true })
        ),
        (HUDElementsID.STORE_BUTTON, h => StockButton.Object.Switch(true)),
        (HUDElementsID.ENENRGYBAR, h => h.energyPanel.Switch(true)),
        (HUDElementsID.Tickets_BTN, h => h.energyPanel.Switch(true)),
        (HUDElementsID.STORE_BUTTON, h => h.economystarspanel.Switch(true)),
        (HUDElementsID.JOYSTICK, h => Switch(h.runBtn, true)),
        (HUDElementsID.CROUCH_BTN, h => Switch(h.crouchBtn, true)),
        (HUDElementsID.JUMP_BTN, h => Switch(h.jumpBtn, true)),
        (HUDElementsID.CLOSE_HINTS, h => Hints.closeBtnComp.Object.Switch(true)),
        (
            HUDElementsID.HINTS_BTN,
            h =>
            {
                Switch(h.hintsBtn, true);
                // A player who can open the hint page must be able to use it and to close it.
                Hints.revealHintBtn.Switch(true);
                Hints.closeBtnComp.Object.Switch(true);
            }
        ),
        (HUDElementsID.REVEAL_HINT, h => Hints.revealHintBtn.Switch(true)),
        (HUDElementsID.ALL_ELEMENTS, h => h.extras.Switch(true)),
    ];

    /// <summary>Makes only these elements pulse.</summary>
    public void FocusElements(params List<HUDElementsID> elements)
    {
        (HUDElementsID Element, ScaleAnim? Pulse)[] all =
        [
            (HUDElementsID.INTERACTION_BTN, interactionButtonScale),
            (HUDElementsID.STORE_BUTTON, StockButton),
            (HUDElementsID.REVEAL_HINT, Hints.revealHintBtnComp),
            (HUDElementsID.CLOSE_HINTS, Hints.closeBtnComp),
            (HUDElementsID.ENERGYREFILLBUTTON, hudEnergyMeter.refillScale),
            (HUDElementsID.HINTS_BTN, hintsBtnScale),
            (HUDElementsID.STORE_ENERGY_PACAKGE, StoreMenu.Instance?.storePackageScale),
        ];
        foreach (var (element, pulse) in all)
        {
            if (!pulse.Exists())
                continue;
            pulse.Enabled = elements.Contains(element);
            pulse.Object.LocalScale = Vector3.One;
        }
    }

    // -- texts

    public void ShowInstruction(string text, InstructionMode mode)
    {
        if (mode == InstructionMode.STORE_ENERGY_MESSAGE)
            StoreMenu.Instance?.ShowStoreMessage(text);
        else if (mode == InstructionMode.INSTRUCTION_MESSAGE)
            instructionManager.ShowTextAtInstruction(text);
        else
            ShowInstructionBy((int)mode, text);
    }

    public void ShowInstructionInstant(string text, InstructionMode mode)
    {
        if (mode == InstructionMode.STORE_ENERGY_MESSAGE)
            StoreMenu.Instance?.ShowStoreMessageInstant(text);
        else if (mode == InstructionMode.INSTRUCTION_MESSAGE)
            instructionManager.ShowTextInstant(text);
        else
            ShowInstructionByInstant((int)mode, text);
    }

    public void ShowInstructionBy(int panel, string text)
    {
        if (OpenPanel(panel, "") is { } label)
            panelTyping = Run(UtilityMethods.TypeProceduralText(label, text, 2));
    }

    public void ShowInstructionByInstant(int panel, string text) => OpenPanel(panel, text);

    Label? OpenPanel(int number, string text)
    {
        if (instructionPanels.ElementAtOrDefault(number - 1) is not { instructionText: { } label } panel)
            return null;
        // Otherwise the previous text would keep typing over this one.
        Stop(panelTyping);
        label.Text = text;
        panel.instructionBox.Switch(true);
        instructionManager.ShowCurrentInstruction();
        return label;
    }

    public void HideInstructionPanels()
    {
        foreach (var panel in instructionPanels)
            panel.instructionBox.Switch(false);
    }

    // -- effects over the whole screen

    public void Toggle_ScreenEffect(bool on) => screenElectricEffect.Switch(on);

    public void Toggle_ScreenExplosion(bool on) => screenExplosionEffect.Switch(on);

    public void Toggle_ScreenDamage(bool on) => screenHurtEffect.Switch(on);

    public void ExplodeBomb() => BombExplosionEffect.Switch(true);

    public void ToggleSecondaryPerformance(bool on) => secondaryPerformance.Switch(on);

    // -- the small picture of the teacher

    public void EnlargeSecondaryCamera(bool on) => ToggleSecondaryCameraFromHud(on);

    public void ToggleSecondaryCameraFromHud(bool on)
    {
        isSecondaryCameraEnabled = on;
        foreach (var element in secondaryCameraElements)
            element.Switch(on);
    }

    /// <summary>Called when the player presses the switch for the teacher's picture.</summary>
    public void ToggleCam() => ToggleSecondaryCameraExplicit(!isSecondaryCamActive);

    /// <summary>Turns the teacher's picture, its camera and its switch on or off together, so that they always agree.</summary>
    public void ToggleSecondaryCameraExplicit(bool on)
    {
        isSecondaryCamActive = on;
        ToggleSecondaryCameraFromHud(on);
        Hub.Toggle_SecondaryCamera(on);
        toggleCamBtn.HeldPicture = on ? hudSprites.ptoggleCamSimpleEnableSprite : hudSprites.ptoggleCamSimpleDisableSprite;
        toggleCamBtn.Get<Image>()?.Picture = on ? hudSprites.toggleCamSimpleEnableSprite : hudSprites.toggleCamSimpleDisableSprite;
        var slide = new TweenOptions { Time = 0.5f, Ease = Ease.Linear };
        var from = toggleCamBtn.Get<Rect>()!.AnchoredPosition;
        Tween.Value(Object, from, on ? toggleEnableBtnPos : toggleDisableBtnPos, MoveUiElement, slide);
    }

    public void MoveUiElement(Vector2 to)
    {
        if (toggleCamBtn.Get<Rect>() is { } place)
            place.AnchoredPosition = to;
    }

    public void TurnOffSecondarySmallCam() => ToggleSecondaryCameraExplicit(false);

    // -- small lessons

    public void ShowRotateTutorialScreen() => rotateTutorialScreen.Switch(true);

    public void HideRotateTutorialScreen() => rotateTutorialScreen.Switch(false);

    public void ShowForwardTutorialScreen() => forwardJoystickTutorial.Switch(true);

    public void HideForwardTutorialScreen() => forwardJoystickTutorial.Switch(false);

    public void HideRunTutorial() => RunTutorial.Switch(false);

    /// <summary>Does nothing; kept for its callers.</summary>
    public void showStunGunTutorial() { }

    public void hideStunGunTutorial()
    {
        StunGunTutorial.Switch(false);
        RunTutorial.Switch(true);
    }

    // -- stars and hints

    public void UpdateStarsText() => starCountText.Text = (InventoryList.instance?.localInventory.currentStars ?? 0).ToString();

    public void ShowStarFromPosition(float x, float y, float z)
    {
        animS ??= starImage.Get<Animator>();
        starImage.Object.Active = false;
        starImage.Object.Active = true;
        if (Constant.bonusHintsMultiplier > 1 && starImage.Object.ChildCount > 0)
            starImage.Object.Child(0).Active = true;
        animS?.Trigger("anim");
    }

    public void ShowHintPopUp()
    {
        BackButtonHandler.Instance?.ChangeState(MenuStates.HINTS);
        Hub.hintManager.ShowHintPanel();
    }
}
