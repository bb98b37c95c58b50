/*
 * Runs the rematch offer from the moment the result screen is enabled until it is taken up or runs
 * out. The bar and a delayed call to DisableRematchBtn start together, and EndOffer stops both. A
 * press passes the coin check, ends the offer, and then either hands over to
 * GameManagerMultiplayer.ReplayClicked or opens the error panel.
 */
using static CentralVariables;

/// <summary>The offer of a rematch on a result screen, with a bar below it that shows the time left.</summary>
public class LevelCompleteFailMultiplayer : Component
{
    /// <summary>How many seconds the player has to ask for a rematch.</summary>
    public float disableTimer;

    [Required]
    public SceneObject RematchBtn = null!,
        disabledFormRematchBtn = null!,
        SendingInviteText = null!;

    [Required]
    public Image Filler = null!;

    [Required]
    public SceneObject NotEnoughCoinsPopup = null!,
        Cinematic = null!,
        ErrorPanel = null!;

    [Required]
    public Label errorText = null!;

    [Fresh]
    public bool isInternetAvailable;

    public string errorMessage
    {
        get => errorText.Text;
        set => errorText.Text = value;
    }

    protected override void OnEnabled()
    {
        Cinematic.Active = disabledFormRematchBtn.Active = SendingInviteText.Active = false;
        RematchBtn.Active = true;
        Tween.Value(Filler.Object, 1, 0, left => Filler.FillAmount = left, new() { Time = disableTimer, Ease = Ease.Linear });
        // There is no rematch with somebody who has left.
        Later(nameof(DisableRematchBtn), Curr_Mission_State == Mission_State.Left && !isLocalMultiplayer ? 0 : disableTimer);
    }

    /// <summary>
    /// Drops the pending withdrawal, so that a timer from this showing can't cut the next offer
    /// short.
    /// </summary>
    protected override void OnDisabled() => CancelAll();

    /// <summary>
    /// Runs when the time is up, but MultiplayerUIController.ShowResponsePopup also calls it
    /// earlier. EndOffer therefore cancels the pending call.
    /// </summary>
    public void DisableRematchBtn()
    {
        EndOffer();
        SendingInviteText.Active = false;
        disabledFormRematchBtn.Active = true;
    }

    void EndOffer()
    {
        // The tween must stop before the bar is set to 0, or its next step would fill the bar
        // again.
        Cancel(nameof(DisableRematchBtn));
        Tween.Stop(Filler.Object);
        Filler.FillAmount = 0;
        RematchBtn.Active = false;
    }

    public void OnRematchPressed()
    {
        Constant.LogDesignEvent(isLocalMultiplayer ? "Multiplayer:Bot:Rematch:Tap" : "Multiplayer:Rematch:Tap");
        // Returns before EndOffer, so the time goes on running behind the popup and the button
        // still works until it ends.
        if (!EntryFee.CanBePaid)
        {
            Constant.LogDesignEvent("Multiplayer:Rematch:NotEnoughCoins");
            NotEnoughCoinsPopup.Active = true;
            return;
        }
        if (!isLocalMultiplayer)
            Constant.LogDesignEvent("Multiplayer:Rematch:SendingInvite");
        // Hides the button before the request goes out, so one offer can't send two.
        EndOffer();
        InternetConnectionDoubleCheck();
    }

    public void InternetConnectionDoubleCheck()
    {
        isInternetAvailable = Constant.IsInternetReacheable;
        if (isInternetAvailable)
        {
            SendingInviteText.Active = !isLocalMultiplayer;
            GameManagerMultiplayer.Instance!.ReplayClicked();
            return;
        }
        errorMessage = "Internet Not Available";
        ErrorPanel.Active = true;
    }
}
