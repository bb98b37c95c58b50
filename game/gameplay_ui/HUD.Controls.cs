using Gloomhall_5;
using static InLevel;

/// What the player presses and sees while he plays: the one button that uses whatever he looks at, the tray, the crosshair.
public partial class HUD
{
    /// <summary>Whether the jump button is held down, and whether its jump has begun.</summary>
    public static bool IsJump,
        isJumped;

    /// <summary>Raised when the throw button is pressed.</summary>
    public static event Action? ThrowObjectByForce;

    /// <summary>Seconds that the tray with the player's pockets takes to slide in or out.</summary>
    const float TraySeconds = 1.5f;

    // -- the buttons

    [Required]
    public Button interactButton = null!,
        dropItemBtn = null!,
        crouchBtn = null!,
        jumpBtn = null!,
        runBtn = null!,
        hintsBtn = null!;

    /// <summary>Brings the player out of a hiding place. He gets in with the interact button.</summary>
    [Required]
    public Button unhideButton = null!;

    public HUDSprites hudSprites = new();

    /// <summary>Raised by the interact button when the player carries nothing that fits what he is looking at.</summary>
    public event Action? buttonEvent;

    // -- the tray

    [Required]
    public SceneObject InventoryTrayCanvas = null!,
        InventoryTray = null!,
        InstructionText = null!,
        InventoryTrayToggleButtonUp = null!,
        InventoryTrayToggleButtonDown = null!;

    /// <summary>One button for each pocket.</summary>
    public Button?[] inventoryTrayButtons = [];

    /// <summary>The positions of the tray and of the instruction line while they are shown, and while they are hidden.</summary>
    public Vector3 InventoryTrayOldPosition,
        InstructionTextOldPosition,
        InventoryTrayMovePosition,
        InstructionMovePosition;

    // -- moving and looking

    [Required]
    public LookPad touchControls = null!;

    [Required]
    public Joystick joystickControl = null!;

    [Required]
    public SceneObject JoyStick = null!;

    public JoyStickNew.CameraFollowExample? playerCam;
    public ControlsAdapter? multiplayerControlAdapter;
    public Label? playerSpeed;

    // -- what he looks at

    [Required]
    public Image crosshairImage = null!,
        crosshairChild1 = null!;

    public Image? crosshairChild2;
    public Color normalCrosshairColor = Color.White,
        focusedCrosshairColor = new(1, 0, 0);
    public float normalSize = 1,
        focusedSize = 1.5f,
        crosshairTransitionTime = 0.5f;
    public bool isCrossHairFocused;

    [Required]
    public SceneObject descriptionBox = null!;

    public SceneObject? doorOpenButton,
        doorCloseButton;

    [Required]
    public Label descriptionText = null!;

    [Fresh]
    public Routine? routine;
    public DoorManual? currentDoor;

    // -- items that are offered on the screen, and the first message of a flag hunt

    [Required]
    public SceneObject flyingInventory = null!,
        flyingInventoryTutorial = null!;

    public SceneObject? FirstFlagPicked;
    public FlyingInventory? _flyingInventory;

    static bool PlacerMatches => Player?.interactionWithView is { IsPlacerMatched: true };

    // -- the interact button

    /// <summary>Uses what the player is looking at, in whatever way his <see cref="Eyes"/> have chosen.</summary>
    public void ButtonEvent()
    {
        if (!PlacerMatches)
            buttonEvent?.Invoke();
        Eyes?.Press();
    }

    /// <summary>The player's eyes, whether he plays alone or in a match.</summary>
    public static InteractionWithView? Eyes => Player?.interactionWithView ?? Hub.multiplayerControlerAdpter?.view;

    static void DummyEvent() => Logger.Log("Dummy Event");

    public void Toggle_Interact_Btn(bool on) => interactButton.IsUsable = on;

    // -- the thing in his hands

    public void Applyitem() => Player?.itemsHolder.ApplyItem();

    public void DropItem()
    {
        if (PlacerMatches)
            Applyitem();
        else
            Player?.itemsHolder.DropCurrentItem(false, 0.2f);
    }

    public void ThrowObject() => ThrowObjectByForce?.Invoke();

    public void Toggle_DropBtn(bool on) => dropItemBtn.IsUsable = on;

    /// <summary>Does nothing; kept for its callers.</summary>
    public void Toggle_PlacementBtn(bool on) { }

    // -- the tray

    public void AddItemToHud(int index, Picture? picture, bool isRemoving)
    {
        if (inventoryTrayButtons.ElementAtOrDefault(index) is not { } pocket || !pocket.Exists())
            return;
        pocket.IsUsable = !isRemoving;
        if (pocket.Get<Image>() is { } image)
            image.Picture = (isRemoving ? null : picture) ?? hudSprites.inventoryPrimitiveSprite;
    }

    public void RemoveItemFromHud(int index) => AddItemToHud(index, null, true);

    public void SelectItemAtIndex(int index) => Hub.inventoryManager.SelectItem(index);

    public void ToggleInventoryTrayCanvas(bool on) => Controls.Change(this, Control.Pockets, !on);

    public void EnableInventoryTray() => SlideTray(InventoryTrayOldPosition, InstructionTextOldPosition, isShown: true);

    public void DisableInventoryTray() => SlideTray(InventoryTrayMovePosition, InstructionMovePosition, isShown: false);

    void SlideTray(Vector3 tray, Vector3 line, bool isShown)
    {
        var slide = new TweenOptions { Time = TraySeconds, Local = true };
        Tween.Move(InventoryTray, tray, slide);
        Tween.Move(InstructionText, line, slide);
        InventoryTrayToggleButtonDown.Switch(isShown);
        InventoryTrayToggleButtonUp.Switch(!isShown);
    }

    // -- moving

    public void Toggle_Crouch() => Player?.ToggleCrouchMode();

    public void ChangeSitButtonState(bool isCrouch)
    {
        if (crouchBtn.Get<Image>() is { } image)
            image.Picture = isCrouch ? hudSprites.standStateSprite : hudSprites.crouchStateSprite;
    }

    public void ToggleJump(bool on) => IsJump = on;

    public void ToggleIsJumped(bool on) => isJumped = on;

    public void Toggle_MovementControls(bool on) => Controls.Change(this, Control.Legs, !on);

    public void HidJoystickControl(bool shown) => Controls.Change(this, Control.Walk, !shown);

    /// <summary>For tuning: makes the player faster or slower.</summary>
    public void ChangePlayerSpeed(float more)
    {
        if (Player?.controller3DExample is not { } walk)
            return;
        walk.movementSpeed += more;
        walk.originalSpeed += more;
        if (playerSpeed.Exists())
            playerSpeed.Text = $"PlayerSpeed: {walk.originalSpeed:0.00}";
    }

    // -- what he looks at

    public void ChangeCrossHairToHighlightedMode(bool b)
    {
        if (b == isCrossHairFocused)
            return;
        isCrossHairFocused = b;
        var color = b ? focusedCrosshairColor : normalCrosshairColor;
        crosshairImage.Object.LocalScale = new(b ? focusedSize : normalSize);
        crosshairImage.Color = color;
        crosshairChild1.Color = color;
        if (crosshairChild2.Exists())
            crosshairChild2.Color = color;
    }

    /// <summary>Does nothing but wait for <paramref name="waitTime"/> seconds.</summary>
    public IEnumerator<Wait> LerpCrosshairValues(Vector3 targetValues, float waitTime)
    {
        yield return Wait.Seconds(waitTime);
    }

    public void ShowObjectInstruction(string message, float time)
    {
        Stop(routine);
        descriptionText.Text = "";
        descriptionBox.Switch(true);
        routine = Run(UtilityMethods.TypeProceduralText(descriptionText, message, 1));
    }

    public void HideObjectInstruction()
    {
        Stop(routine);
        descriptionBox.Switch(false);
    }

    // -- door buttons, and the lesson about doors in the first level

    static bool IsDoorLesson => Constant.CurrLevel == 1 && PreferenceManager.getDoorUnlockTutorial() == 0;

    public void showDoorOpenButton(DoorManual door)
    {
        ShowDoorButton(door, opens: true);
        if (!IsDoorLesson)
            return;
        Constant.LogDesignEvent("ForwardTutorial:End");
        Constant.LogDesignEvent("DoorTutorial:Start");
        HideForwardTutorialScreen();
        Hub.hintManager.UpdateHint();
        PointAtDoorButton(true);
        Time.Hold(this, 0);
    }

    public void showDoorCloseButton(DoorManual door) => ShowDoorButton(door, opens: false);

    public void hideDoorButton(DoorManual door)
    {
        if (door == currentDoor)
        {
            currentDoor = null;
            doorOpenButton.Switch(false);
            doorCloseButton.Switch(false);
        }
        else if (Constant.CurrLevel == 1)
            doorCloseButton.Switch(false);
    }

    public void DoorOpenPressed()
    {
        if (!currentDoor.Exists())
            return;
        doorOpenButton.Switch(false);
        doorCloseButton.Switch(false);
        currentDoor.InterActDoor();
        multiplayerControlAdapter?.interactWithDoorLocal(currentDoor.Name);
        if (!IsDoorLesson)
            return;
        Constant.LogDesignEvent("DoorTutorial:End");
        Hub.hintManager.UpdateHint();
        PointAtDoorButton(false);
        Time.Release(this);
        PreferenceManager.setDoorUnlockTutorial(1);
    }

    void ShowDoorButton(DoorManual door, bool opens)
    {
        currentDoor = door;
        doorOpenButton.Switch(opens);
        doorCloseButton.Switch(!opens);
    }

    /// <summary>Shows or hides the hand that points at the button in a lesson. It is the button's first child.</summary>
    void PointAtDoorButton(bool on)
    {
        if (doorOpenButton is { ChildCount: > 0 } button && button.Exists())
            button.Child(0).Active = on;
    }
}
