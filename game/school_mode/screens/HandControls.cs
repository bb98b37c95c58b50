/*
 * Switches the player's buttons on and off, gives them their actions, and shows short messages one
 * at a time. Other classes decide when: FlyingInventoryManager fills and binds the button for an
 * offered item, and HintManager shows and withdraws messages about hints. A message goes through
 * ShowToast, which clears the previous one with HideToast and then runs FadeToast as a routine.
 * The fields shownToast and toastFade remember that message and its routine, so that the next call
 * can end both.
 */
using static badStundent.InSchool;

namespace badStundent;

/// <summary>The buttons that appear and disappear depending on what the player can do, and the short messages.</summary>
public class HandControls : Component
{
    [Required]
    public SceneObject slapBtn = null!,
        throwBtn = null!,
        pickBtn = null!;

    [Required]
    public Image crosshair = null!;

    public SceneObject? interactionButton,
        environmentInteractionButton,
        hurtOverlay,
        flyingInventory,
        oneEternityLater;
    public Image? flyingInventoryIcon;
    public Button? flyingInventoryButton,
        AbilityButton;

    /// <summary>The word on the button for a door: "Open" or "Close".</summary>
    public Label? environmentInteractionText;

    /// <summary>Names the thing that the player can take or use now.</summary>
    [Required]
    public Label offerText = null!;

    /// <summary>
    /// Each of these needs a FadeGroup, through which FadeToast changes its alpha. One that is left
    /// empty shows nothing, but asking for it still clears the message before it.
    /// </summary>
    public SceneObject? sandPitToast,
        microwaveToast,
        vendingMachineToast,
        waterSlideToast,
        rockingHorseToast,
        confettiLauncherToast,
        keyApplicationToast,
        customHintToast,
        customItemApplyToast,
        customAdNotLoadedToast;

    /// <summary>
    /// Set at the first offer to pick something up during the swipe tutorial, so that the report
    /// and the call of Controls.Take happen only once for this component.
    /// </summary>
    bool once;
    /// <summary>
    /// Stays set after the message has faded out by itself; hiding it again then changes nothing.
    /// </summary>
    SceneObject? shownToast;
    Routine? toastFade;

    public void EnableSlapButton() => slapBtn.Active = true;

    public void DisableSlapButton() => slapBtn.Active = false;

    public void ThrowBtn(bool state) => throwBtn.Active = state;

    /// <summary>
    /// Until the swipe tutorial counts as shown, the first appearance of this button also ends that
    /// tutorial step. PickBtnMiniGame switches the same button without touching the tutorial.
    /// </summary>
    public void PickBtn(bool state)
    {
        if (state && !PrefManagerVovAvuMode.isSwipeTutorialShown)
        {
            if (!once)
            {
                Report("Bonkfest:Tutorial1:Step2:End");
                Controls.Take(Ui.lessons, Control.Pockets);
                once = true;
            }
            // Outside the check of `once`, so both tutorial objects are switched off again at
            // every offer until the preference is set.
            Ui.lessons.cameraSwipeTutorial.Switch(false);
            Ui.lessons.JoystickHandTutorial.Switch(false);
        }
        PickBtnMiniGame(state);
    }

    public void PickBtnMiniGame(bool state) => pickBtn.Active = state;

    public void InteractionBtn(bool state) => interactionButton.Switch(state);

    public void EnvironmentInteractionBtn(bool state) => environmentInteractionButton.Switch(state);

    public void EnableHurtOverlay() => hurtOverlay.Switch(true);

    public void ToggleFlyingInventory(Picture? icon, bool state)
    {
        flyingInventory.Switch(state);
        // A null icon clears the picture, as when FlyingInventoryManager withdraws its offer.
        flyingInventoryIcon?.Picture = icon;
    }

    public void SetPickButtonListener(Action? action) => Bind(pickBtn.Get<Button>(), action);

    public void SetInteractButtonListener(Action? action) => Bind(interactionButton?.Get<Button>(), action);

    public void SetEnvironmentInteractionButtonListener(Action? action) => Bind(environmentInteractionButton?.Get<Button>(), action);

    public void SetFlyingInventoryButtonListener(Action? action) => Bind(flyingInventoryButton, action);

    public void SetAbilityButtonListener(Action? action) => Bind(AbilityButton, action);

    /// <summary>
    /// Replaces whatever the button did before. Without the removal, repeated binding would make
    /// one press run several actions. A null action leaves the button with no listener, and a null
    /// button is skipped.
    /// </summary>
    static void Bind(Button? button, Action? action)
    {
        button?.OnClick.RemoveAllListeners();
        if (action != null)
            button?.OnClick.AddListener(action);
    }

    public void ChangeCrosshairColor(float red, float green, float blue, float alpha) => crosshair.Color = new(red, green, blue, alpha);

    /// <summary>
    /// Starts from the card's present alpha, so the same method fades in or out, depending on the
    /// target. The card must be assigned and have a FadeGroup.
    /// </summary>
    public void FadeInOutOneEternityLater(float alpha, float seconds)
    {
        var card = oneEternityLater!.Get<FadeGroup>()!;
        Tween.On(oneEternityLater).Value(card.Alpha, alpha, now => card.Alpha = now, seconds);
    }

    public void PlayslapSound() => Board.PlayAudioClip(Board.slapSound);

    public void OnAdShownHint() => Report("Bonkfest:GamePlay:HintButton:rAdDisplayed");

    // -- messages

    public void ShowToastSandpit() => ShowToast(sandPitToast);

    public void ShowToastMicrowave() => ShowToast(microwaveToast);

    public void ShowToastVendingMachine() => ShowToast(vendingMachineToast);

    public void ShowToastWaterSlide() => ShowToast(waterSlideToast);

    public void ShowToastGlue() => ShowToast(rockingHorseToast);

    public void ShowToastConfettiLauncher() => ShowToast(confettiLauncherToast);

    public void ShowToastKeyApplication() => ShowToast(keyApplicationToast);

    public void ShowToastCustomHint() => ShowToast(customHintToast);

    public void ShowToastCustomItemApplication() => ShowToast(customItemApplyToast);

    public void ShowToastAdNotLoaded() => ShowToast(customAdNotLoadedToast);

    /// <summary>Hides the message about following the arrow, because there is nothing left to follow.</summary>
    public void WithdrawCustomHint()
    {
        // Checked first because HideToast would clear any other message too.
        if (customHintToast is { Active: true })
            HideToast();
    }

    void ShowToast(SceneObject? toast)
    {
        // Must come before shownToast is overwritten, or the old message would lose its routine
        // and stay on screen.
        HideToast();
        shownToast = toast;
        if (toast != null)
            toastFade = Run(FadeToast(toast));
    }

    /// <summary>Hides any message. A film does so when it begins, because nothing may cover it.</summary>
    public void HideToast()
    {
        Toast.current?.Hide();
        // Stopping the routine skips its last line, so the message is switched off here. If it ran
        // on, it would cut short the same message shown again.
        Stop(toastFade);
        shownToast.Switch(false);
    }

    static IEnumerator<Wait> FadeToast(SceneObject toast)
    {
        const float Fade = 0.3f,
            Whole = Fade + 3 + Fade;
        var group = toast.Get<FadeGroup>()!;
        toast.Active = true;
        for (var time = 0f; time < Whole; time += Time.Delta)
        {
            // Rises for 0.3 seconds, stays at 1 for 3, and falls for 0.3, so Whole is 3.6. At 0.15
            // and at 3.45 seconds the alpha is 0.5; at 1 second the quotient is above 3 and is
            // capped at 1.
            group.Alpha = MathF.Min(1, MathF.Min(time, Whole - time) / Fade);
            yield return Wait.NextFrame;
        }
        toast.Active = false;
    }
}
