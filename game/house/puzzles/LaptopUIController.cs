using Gloomhall_5;
using static InLevel;

/// <summary>The teacher's laptop: first a password, typed on shuffled keys, then a shop.
/// A wrong password locks it for a while.</summary>
public class LaptopUIController : LevelBasedUI
{
    /// <summary>The keys on which the password is typed.</summary>
    public Button[] buttons = [];

    [Required]
    public SceneObject passwordScreen = null!,
        welcomeScreen = null!,
        shoppingScreen = null!,
        lockScreen = null!,
        successfulPayment = null!;

    /// <summary>What the level switches on some time after the player has paid.</summary>
    public SceneObject? sucessPoint;

    [Required]
    public Label lockScreenText = null!,
        welcomeScreenText = null!,
        successfulPaymentText = null!;

    /// <summary>How many seconds a wrong password locks the laptop for, and how many of them are left.</summary>
    public int lockScreenWait = 30,
        lockRemainingTime;
    public bool isScreenLocked,
        alterContextUpdation;
    public string sucessfulPaymentTxt = "The toys are paid for, and on their way to the children's home",
        loginSucessTxt = "Welcome...",
        wrongPasswordTxt = "Wrong Password";
    public int hintIndexToUpdate = -100;
    public float waitBeforeInstructionUpdate = 3,
        timeToHideLaptop,
        timeToShowPoint;
    public SceneEvent? onWrongPassword,
        onCorrectPassword,
        onPaymentSuccessful;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // If the player closes the laptop early and opens it again, the old timer must not close it.
        Cancel(nameof(HideLaptop));
        if (passwordScreen.Active)
            RandomizeButtons();
        if (isScreenLocked && lockScreenWait > 3)
            Later(nameof(HideLaptop), 2);
    }

    public void HideLaptop() => Object.Active = false;

    // -- the password

    public void TogglePasswordScreen(bool b)
    {
        if (b)
            RandomizeButtons();
        passwordScreen.Active = b;
    }

    public void RandomizeButtons()
    {
        var places = Array.ConvertAll(buttons, key => key.Object.LocalPosition with { Z = 0 });
        Chance.Shuffle(places);
        for (var i = 0; i < places.Length; i++)
            buttons[i].Object.LocalPosition = places[i];
    }

    public void OnLoginSuccessful()
    {
        Show(welcomeScreen, inPlaceOf: passwordScreen);
        onCorrectPassword?.Invoke();
        Type(welcomeScreenText, loginSucessTxt, 1);
        Later(nameof(ShowShoppingScreen), 2);
    }

    public void OnWrongPassword()
    {
        Show(lockScreen, inPlaceOf: passwordScreen);
        isScreenLocked = true;
        lockRemainingTime = lockScreenWait;
        Type(lockScreenText, wrongPasswordTxt, 1.5f);
        onWrongPassword?.Invoke();
        Later(nameof(HideLaptop), 4);
        Every(nameof(LockScreenWait), 2, 1);
    }

    public void LockScreenWait()
    {
        lockScreenText.Text = $"Try again in {lockRemainingTime} seconds";
        if (lockRemainingTime-- > 0)
            return;
        lockScreen.Active = isScreenLocked = false;
        TogglePasswordScreen(true);
        Cancel(nameof(LockScreenWait));
    }

    // -- the shop

    public void ShowShoppingScreen() => Show(shoppingScreen, inPlaceOf: welcomeScreen);

    public void OnPaymentSucessful()
    {
        Show(successfulPayment, inPlaceOf: shoppingScreen);
        Type(successfulPaymentText, sucessfulPaymentTxt, 4);
        Later(nameof(ShowPoint), timeToShowPoint);
        Later(nameof(HideLaptop), timeToHideLaptop);
        onPaymentSuccessful?.Invoke();
    }

    public void ShowPoint() => sucessPoint.Switch(true);

    public void InstructionsChangeOnEvent() => Later(nameof(_instructionsChangeOnEvent), waitBeforeInstructionUpdate);

    public void _instructionsChangeOnEvent()
    {
        if (hintIndexToUpdate > 0)
            Hub.mhud.instructionManager.ShowNextInstruction(hintIndexToUpdate);
        Hub.canUpdateContext = !alterContextUpdation;
    }

    static void Show(SceneObject screen, SceneObject inPlaceOf)
    {
        inPlaceOf.Active = false;
        screen.Active = true;
    }

    void Type(Label label, string text, float seconds)
    {
        label.Text = "";
        Run(UtilityMethods.TypeProceduralText(label, text, seconds));
    }
}
