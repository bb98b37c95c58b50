using static badStundent.InSchool;

namespace badStundent;

/// <summary>The page, the buttons and the objects that offer one power-up.</summary>
public class PowerUpOffer
{
    [Required]
    public SceneObject panel = null!;

    /// <summary>The power-up itself, with the camera that shows it.</summary>
    [Required]
    public SceneObject stage = null!;

    /// <summary>The button that offers the power-up when the player is near it.</summary>
    [Required]
    public SceneObject nearButton = null!;

    [Required]
    public Button noThanks = null!;
}

/// <summary>From time to time, after a page or a film, offers the player a disco ball or a beehive for watching an ad.</summary>
public class PowerUpOffers : Component
{
    const string PowerUps = "power-up in school";

    public PowerUpOffer? discoVgp,
        beehiveVgp;
    public float vgpCooldown = 60;
    public bool vgpPanelEnabled,
        VGPUsed,
        isVGPCounterRunning;

    /// <summary>The items that the offers hand over. They aren't part of any level.</summary>
    public IEnumerable<PickableItemNew> PowerUpItems =>
        new[] { Hub.disco, Hub.beeHive }.OfType<SceneObject>().Select(powerUp => powerUp.InChildren<PickableItemNew>()!);

    public void StartVGPCounter()
    {
        if (isVGPCounterRunning)
            return;
        isVGPCounterRunning = true;
        Run(OfferLater());
    }

    IEnumerator<Wait> OfferLater()
    {
        yield return Wait.Seconds(vgpCooldown);
        // The offer waits for a rigged device to go off, but no longer than 40 seconds, because its victim may never come.
        for (var waited = 0; IsPrankOn || waited < 40 && World.FindAll<PrankDevice>().Exists(device => device.isTampered); waited += 2)
            yield return Wait.Seconds(2);
        while (IsPrankOn || PaidItem.IsInHand || !UnaskedOffers.MayCome(PowerUps))
            yield return Wait.NextFrame;
        EnableVGP();
        isVGPCounterRunning = false;
    }

    public void EnableVGP()
    {
        if (Ui.isGamePaused || Hub.isPlayerCaught || Hub.isFoodFight || ThisLevel.allTasksCompleted || !Ui.hud.ActiveInScene)
            return;
        if (!UnaskedOffers.Begin(PowerUps))
            return;
        Hub.playerController.LetGo();
        var isBeehive = Chance.Between(0, 2) == 1;
        Report(isBeehive ? "Bonkfest:Gameplay:VGP:Beehive:Show" : "Bonkfest:Gameplay:VGP:Discoball:Show");
        ToggleOffer(isBeehive ? beehiveVgp! : discoVgp!, open: true);
    }

    void ToggleOffer(PowerUpOffer offer, bool open)
    {
        offer.panel.Active = offer.stage.Active = offer.noThanks.IsUsable = vgpPanelEnabled = open;
        Controls.Take(this, open ? Control.Screen : Control.None);
        Hub.ToggleCam(!open);
        HideOfferButtons();
        if (!open)
            StartVGPCounter();
    }

    public void HideOfferButtons()
    {
        discoVgp?.nearButton.Active = false;
        beehiveVgp?.nearButton.Active = false;
    }

    // -- accepting an offer

    public void GetDiscoBallAfterRad() => Claim("Bonkfest:Gameplay:VGP:DiscoBall", ":rAd:Tap", "DiscoBall", RewardUserDiscoBall);

    public void GetBeehiveAfterRad() => Claim("Bonkfest:Gameplay:VGP:Beehive", ":rAdButton:Tap", "Beehive", RewardUserBeehive);

    public void GetDiscoBallAfterRadInGame() =>
        Claim("Bonkfest:Gameplay:PowerUp:DiscoBall", ":rAdButton:Tap", "DiscoBall", RewardUserDiscoBallIngame);

    void Claim(string button, string tap, string placement, Action reward)
    {
        Report(button + tap);
        if (PaidItem.IsOwed)
            reward();
        else if (vgpPanelEnabled)
            Watch();
        else
            Ui.adQuestion.Ask(Watch, Ui.controls.offerText.Text);

        void Watch() => SchoolAds.Ask(button, placement, reward);
    }

    public void RewardUserDiscoBall()
    {
        ToggleOffer(discoVgp!, open: false);
        RewardUserDiscoBallIngame();
    }

    public void RewardUserBeehive()
    {
        ToggleOffer(beehiveVgp!, open: false);
        RewardUserBeehiveInGame();
    }

    public void RewardUserDiscoBallIngame() => HandOver(Hub.disco!);

    public void RewardUserBeehiveInGame() => HandOver(Hub.beeHive!);

    void HandOver(SceneObject powerUp)
    {
        VGPUsed = true;
        PaidItem.Give(powerUp.InChildren<PickableItemNew>()!);
    }

    // -- declining an offer

    public void CloseVGPDiscoBall() => Decline(discoVgp!, "Bonkfest:Gameplay:VGP:DiscoBall:Close");

    public void CloseVGPBeehive() => Decline(beehiveVgp!, "Bonkfest:Gameplay:VGP:Beehive:Close");

    void Decline(PowerUpOffer offer, string button)
    {
        Report(button + ":Tap");
        UnaskedOffers.Decline(PowerUps);
        ToggleOffer(offer, open: false);
    }
}
