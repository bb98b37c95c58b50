/// <summary>The card of one power-up before a flag hunt.
/// The player takes the power-up along or leaves it at home, and can get more if he has none.</summary>
public class PowerUpSelectionUI : Component
{
    static readonly Color some = new(1, 0.9019608f, 0),
        none = new(0.49019608f, 0.4862745f, 0.45882353f);

    public PowerUpType type;

    /// <summary>On if the player takes the power-up along.</summary>
    [Required]
    public Toggle slider = null!;

    [Required]
    public PowerUpInfoPopupHandler powerUpInfoPopupPrefab = null!;

    [Required]
    public Label powerupCount = null!;

    /// <summary>Shown while the player owns at least one.</summary>
    [Required]
    public SceneObject powerUpUnlockImage = null!;

    /// <summary>A line shared by all cards. It says what was chosen last.</summary>
    [Required]
    public Label news = null!;

    int count => PreferenceManager.GetPowerUp(type);

    protected override void OnEnabled() => ChangeTextColor();

    public void ChangeTextColor()
    {
        powerupCount.Text = "x" + count;
        powerupCount.Color = count > 0 ? some : none;
        powerUpUnlockImage.Active = count > 0;
        ResetSliderFromPopup();
    }

    /// <summary>Sets the switch back to what is really chosen.</summary>
    public void ResetSliderFromPopup() => slider.IsOn = HUD.IsPowerUpSelected(type);

    /// <summary>Also called when the switch merely follows a choice that was made elsewhere.</summary>
    public void OnSliderChanged()
    {
        if (slider.IsOn != HUD.IsPowerUpSelected(type))
            Flip();
    }

    /// <summary>Called when the card is pressed.</summary>
    public void OpenInfoPopupOnCount0()
    {
        Report("Tap");
        Report(count == 0 ? "CountNotAvailable" : "Count:" + count);
        Flip();
    }

    void Flip()
    {
        var data = powerUpInfoPopupPrefab.database.GetData(type)!;
        if (HUD.IsPowerUpSelected(type))
        {
            HUD.UnselectPowerUp(type);
            news.Text = $"{data.displayName}: left at home.";
        }
        else if (count > 0)
        {
            HUD.SelectPowerUp(type);
            news.Text = $"{data.displayName}: {data.description}";
        }
        else
            OpenInfoPopup();
        ChangeTextColor();
    }

    public void InfoPopupShowLog()
    {
        Report("PowerUpInfo:Tap");
        OpenInfoPopup();
    }

    void OpenInfoPopup()
    {
        Report("PowerUpInfoPopup:Show");
        powerUpInfoPopupPrefab.Setup(type, this);
    }

    public void OnPowerUpGrantedFromPopup() => HUD.SelectPowerUp(type);

    void Report(string what) => Constant.LogDesignEvent($"RuriviRedu:PowerUpScreen:{type}:{what}");
}
