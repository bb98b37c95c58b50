using Gloomhall_5;

/// What the player presses and sees while he plays: the one button for everything he looks at, the tray, the crosshair.
public partial class HUD
{
    public static bool IsJump, isJumped;

    public Button? interactButton, dropItemBtn, crouchBtn, jumpBtn, hintsBtn;
    public Button?[] inventoryTrayButtons = [];

    /// <summary>Shown at hiding places and in them.</summary>
    public Button? hideButton, unhideButton;

    /// <summary>What an empty pocket shows.</summary>
    public Picture? emptyPocket;

    public Image? crosshairImage, crosshairChild1, crosshairChild2;
    public Color normalCrosshairColor = Color.White, focusedCrosshairColor = new(1, 0, 0);
    public float normalSize = 1, focusedSize = 1.5f;
    public bool isCrossHairFocused;

    public LookPad? touchControls;
    public Joystick? joystickControl;
    public JoyStickNew.CameraFollowExample? playerCam;

    public SceneObject? descriptionBox;
    public Label? descriptionText;
    Routine? routine;

    public SceneObject? flyingInventory, flyingInventoryTutorial, FirstFlagPicked, forwardJoystickTutorial, RunTutorial;
    public FlyingInventory? _flyingInventory;

    public event Action? buttonEvent;

    static PlayerController? Player => GameManager.Instance?.playerController;
    static bool PlacerMatches => Player?.interactionWithView is { IsPlacerMatched: true };

    protected override void OnStart() => interactButton?.OnClick.AddListener(ButtonEvent);

    // -- the interact button

    public void ButtonEvent()
    {
        if (PlacerMatches) Applyitem();
        else buttonEvent?.Invoke();
    }

    public void ButtonForPlacer()
    {
        interactButton?.OnClick.RemoveAllListeners();
        interactButton?.OnClick.AddListener(ButtonEvent);
    }

    public void Toggle_Interact_Btn(bool on)
    {
        if (interactButton.Exists()) interactButton.IsUsable = on;
    }

    // -- the thing in the hands

    public void Applyitem() => Player?.itemsHolder?.ApplyItem();

    public void DropItem()
    {
        if (PlacerMatches) Applyitem();
        else Player?.itemsHolder?.DropCurrentItem(false, 0.2f);
    }

    public void Toggle_DropBtn(bool on)
    {
        if (dropItemBtn.Exists()) dropItemBtn.IsUsable = on;
    }

    /// <summary>Kept for its callers.</summary>
    public void Toggle_PlacementBtn(bool on) { }

    public void AddItemToHud(int index, Picture? picture, bool isRemoving)
    {
        if (index < 0 || index >= inventoryTrayButtons.Length || inventoryTrayButtons[index] is not { } pocket || !pocket.Exists()) return;
        pocket.IsUsable = !isRemoving;
        if (pocket.Get<Image>() is { } image) image.Picture = isRemoving ? emptyPocket : picture;
    }

    public void RemoveItemFromHud(int index) => AddItemToHud(index, null, true);
    public void SelectItemAtIndex(int index) => GameManager.Instance?.inventoryManager?.SelectItem(index);

    // -- moving

    public void Toggle_Crouch() => Player?.ToggleCrouchMode();
    public void ChangeSitButtonState(bool isCrouch) { }
    public void ToggleJump(bool on) => IsJump = on;
    public void ToggleIsJumped(bool on) => isJumped = on;

    public void Toggle_MovementControls(bool on)
    {
        Show(touchControls?.Object, on);
        Show(joystickControl?.Object, on);
    }

    public void ShowForwardTutorialScreen() => Show(forwardJoystickTutorial, true);
    public void HideForwardTutorialScreen() => Show(forwardJoystickTutorial, false);
    public void HideRunTutorial() => Show(RunTutorial, false);

    // -- what he looks at

    public void ChangeCrossHairToHighlightedMode(bool b)
    {
        if (b == isCrossHairFocused) return;
        isCrossHairFocused = b;
        if (!crosshairImage.Exists()) return;
        crosshairImage.Object.LocalScale = new(b ? focusedSize : normalSize);
        foreach (var part in new[] { crosshairImage, crosshairChild1, crosshairChild2 })
            if (part.Exists()) part.Color = b ? focusedCrosshairColor : normalCrosshairColor;
    }

    public void ShowObjectInstruction(string message, float time)
    {
        Stop(routine);
        if (!descriptionText.Exists()) return;
        descriptionText.Text = "";
        Show(descriptionBox, true);
        routine = Run(UtilityMethods.TypeProceduralText(descriptionText, message, 1));
    }

    public void HideObjectInstruction()
    {
        Stop(routine);
        Show(descriptionBox, false);
    }
}
