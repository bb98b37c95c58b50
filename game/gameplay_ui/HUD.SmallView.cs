/// The small picture that follows the teacher, and its button.
public partial class HUD
{
    public SceneObject?[] secondaryCameraElements = [];

    /// <summary>The player wants the picture; it is there.</summary>
    public bool isSecondaryCamActive = true, isSecondaryCameraEnabled = true;

    public Button? toggleCamBtn;
    public Vector2 toggleEnableBtnPos, toggleDisableBtnPos;
    public Picture? toggleCamSimpleEnableSprite, toggleCamSimpleDisableSprite;
    public SceneObject? secondaryPerformance;

    /// <summary>
    /// Shows or hides the picture without touching `isSecondaryCamActive`, so hiding it for a while
    /// doesn't lose the player's choice.
    /// </summary>
    public void ToggleSecondaryCameraFromHud(bool on)
    {
        isSecondaryCameraEnabled = on;
        DelayedSwitch.Now(secondaryCameraElements, on);
    }

    public void EnlargeSecondaryCamera(bool on) => ToggleSecondaryCameraFromHud(on);

    /// <summary>
    /// Sets the choice to a given state and swaps the button's picture, but unlike `ToggleCam` it
    /// doesn't slide the button.
    /// </summary>
    public void ToggleSecondaryCameraExplicit(bool on)
    {
        ShowChoice(on);
        GameManager.Instance?.Toggle_SecondaryCamera(on);
    }

    public void ToggleCam()
    {
        ShowChoice(!isSecondaryCamActive);
        // `ShowChoice` has already flipped `isSecondaryCamActive`, so this reads the new state:
        // switching from off to on slides the button to `toggleEnableBtnPos`.
        if (toggleCamBtn?.Get<Rect>() is { } place)
            Tween.Value(toggleCamBtn.Object, place.AnchoredPosition, isSecondaryCamActive ? toggleEnableBtnPos : toggleDisableBtnPos, MoveUiElement, new() { Time = 0.5f, Ease = Ease.Linear });
        GameManager.Instance?.Toggle_SecondaryCamera();
    }

    /// <summary>
    /// The tween in `ToggleCam` calls this with each step between the two places; the button is
    /// looked up again each time, and nothing moves if it is missing.
    /// </summary>
    public void MoveUiElement(Vector2 place)
    {
        if (toggleCamBtn?.Get<Rect>() is { } button) button.AnchoredPosition = place;
    }

    public void GoToNextScreen() { }

    public void TurnOffSecondarySmallCam()
    {
        isSecondaryCamActive = false;
        ToggleSecondaryCameraFromHud(false);
        GameManager.Instance?.Toggle_SecondaryCamera(false);
    }

    public void ToggleSecondaryPerformance(bool on) => Show(secondaryPerformance, on);

    /// <summary>
    /// Keeps the player's choice, the picture and the button's look in step; a missing sprite or
    /// button leaves the look as it was.
    /// </summary>
    void ShowChoice(bool on)
    {
        isSecondaryCamActive = on;
        ToggleSecondaryCameraFromHud(on);
        if ((on ? toggleCamSimpleEnableSprite : toggleCamSimpleDisableSprite) is { } look && toggleCamBtn?.Get<Image>() is { } face) face.Picture = look;
    }
}
