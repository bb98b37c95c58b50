using static InLevel;

/// How the player pays for a trail: with a ticket, or by watching an ad.
/// Without tickets, he is sent to the store the first few times; after that, he can earn a ticket by watching an ad.
/// A trail that he has paid for is his until it has led him to what he was looking for, however often he begins again.
public partial class FootstepsGuideManager
{
    public enum currentUserType
    {
        rAdUser,
        innAppUser,
    }

    /// <summary>The marks on the button: a ticket, an ad that earns a ticket, an ad that pays for the trail.</summary>
    [Required]
    public SceneObject ticketPrice = null!,
        WatchVideoImage = null!,
        watchVideAd_2 = null!;

    [Required]
    public Label ticketText_Store = null!;

    /// <summary>The ticket that flies away; at the end of its flight it calls <see cref="DecrementTicket"/>.</summary>
    [Required]
    public SceneObject coinCollectParticles = null!;

    /// <summary>Asks the player before the ad for a ticket or a trail begins.</summary>
    [Required]
    public AdQuestion adQuestion = null!;

    /// <summary>How many tickets the player gets for one ad.</summary>
    public int ticketToGrant = 1;

    /// <summary>How many times a player without tickets is sent to the store before he is offered an ad instead.</summary>
    public int maximumLimitofnoVideoCountForInnappUser = 3;

    public currentUserType currentTypeUser = currentUserType.innAppUser;

    /// <summary>True while the footsteps button offers the ad that earns a ticket.</summary>
    [Fresh]
    public bool videoActive;

    /// How often the store has been opened since his tickets last changed.
    int no_VideoCounter;

    bool oneTimeToasterShow;

    /// <summary>The name of an unused trail in the <see cref="Till"/>.</summary>
    public const string Debt = "Footprints";

    /// What the till calls the free trail that he gets because the bought one faded before he had set out.
    const string Replacement = "replacement";

    /// <summary>Whether he has bought a trail for this step, so that he needn't pay for a hint about the same place.</summary>
    public bool IsBought { get; private set; }

    bool hasFollowed;

    static LocalInventory Wallet => Economy.Wallet;
    static bool CostsAnAd => Constant.FootStepRadNew;

    public void InitCheckRewardType() => Update_Tickets();

    /// <summary>Called when he has earned or spent something. The button then returns to the usual payment.</summary>
    public void Update_Tickets()
    {
        ticketText_Store.Text = Wallet.currentTickets.ToString();
        no_VideoCounter = 0;
        oneTimeToasterShow = false;
        SwitchFootStepGetType(false);
    }

    /// <summary>Called when the footsteps button is pressed.</summary>
    public void showvideoAd()
    {
        if (!IsLearnt)
            GiveFreeTrail();
        else if (!activePath && !coinCollectParticles.Active)
        {
            Constant.LogDesignEvent("Footsteps:Tap");
            updatePath();
        }
    }

    /// <summary>Whether the next trail costs nothing: he has paid for one that he hasn't used, or a hint would bring it for free.</summary>
    static bool IsFree => Hub.hintManager.ShowsTheWayForFree || Till.Owes(Debt) != null;

    /// <summary>Keeps the trail in the till before it appears, because it may not: while the ad ran, she may have got in his way.</summary>
    void LayBoughtTrail()
    {
        Till.Keep(Debt);
        footstepsAsReward();
    }

    /// <summary>He has come to what the trail was to lead him to. If he never followed it, the next one is free,
    /// but only once. Otherwise one ticket would do for every step of someone who just looks at the trail until it fades.</summary>
    void EndPaidTrail()
    {
        if (hasFollowed || activePath || Till.Owes(Debt) == Replacement)
            Till.Used(Debt);
        else
            Till.Keep(Debt, Replacement);
        IsBought = hasFollowed = false;
    }

    // -- with a ticket

    public void StartFootPrintWorking()
    {
        if (Wallet.currentTickets > 0)
        {
            Constant.LogDesignEvent("Footsteps:Tickets:Available");
            ActiveParticles();
        }
        else if (!videoActive)
        {
            Constant.LogDesignEvent("Footsteps:Tickets:NotAvailable");
            OpenStore(false);
        }
        else
            TypeofrAdUser();
    }

    public void ActiveParticles() => coinCollectParticles.Active = true;

    /// <summary>Takes the ticket only if a trail appears. While the ticket was flying, the player may have found the last thing.</summary>
    public void DecrementTicket()
    {
        coinCollectParticles.Active = false;
        if (!HasTarget)
        {
            Economy.Say("Footsteps not available in this area!");
            return;
        }
        LayBoughtTrail();
        Wallet.currentTickets--;
        Constant.LogResourceEvent(ResourceFlow.Sink, "Tickets", 1, "RewardedVid", "RewardedVid");
        Update_Tickets();
    }

    // -- without a ticket

    public void OpenStore(bool fromStoreBtn)
    {
        if (Wallet.currentTickets > 0 || videoActive)
            OpenTicketStore();
        else if (isNoVideoLimitReached(fromStoreBtn))
        {
            ShowOneTimeToaster();
            SwitchFootStepGetType(true);
        }
    }

    /// <summary>Opens the store, and counts the visit. The footsteps button opens it only a limited number of times.</summary>
    public bool isNoVideoLimitReached(bool fromStore)
    {
        if (fromStore)
            OpenTicketStore();
        else if (no_VideoCounter < maximumLimitofnoVideoCountForInnappUser)
        {
            Constant.LogDesignEvent("Footsteps:Offers:StoreShow");
            OpenTicketStore();
        }
        return ++no_VideoCounter >= maximumLimitofnoVideoCountForInnappUser;
    }

    public void OpenTicketStore() => StoreMenu.Instance?.ShowStoreMenu(MenuTab.TICKETS);

    public void ShowOneTimeToaster()
    {
        if (!oneTimeToasterShow)
            Run(grantTicketToasterWithwait(0.5f, "Watch a reward video to get more tickets"));
        oneTimeToasterShow = true;
    }

    /// <summary>Makes the footsteps button offer the ad that earns a ticket, or return to the usual payment.</summary>
    public void SwitchFootStepGetType(bool value)
    {
        videoActive = value && Wallet.currentTickets < 1;
        if (videoActive && !Economy.IsAdReady)
            LoadrAd();
        ShowPrice();
    }

    protected override void OnStart() => Every(nameof(ShowPrice), 0.2f, 0.2f);

    void ShowPrice()
    {
        var costs = !IsFree;
        watchVideAd_2.Active = costs && CostsAnAd;
        WatchVideoImage.Active = costs && !CostsAnAd && videoActive;
        ticketPrice.Active = costs && !CostsAnAd && !videoActive;
    }

    /// <summary>Offers the ad that earns a ticket, or says that none is ready yet.</summary>
    public void TypeofrAdUser()
    {
        SwitchFootStepGetType(true);
        if (Economy.IsAdReady)
            adQuestion.Ask(Show_RewardedVideo);
        else
            Economy.Say("No rewarded Ad Available");
    }

    public void Show_RewardedVideo() => ShowAd(GrantTicket);

    public void GrantTicket()
    {
        Constant.LogDesignEvent("Footsteps:rAd:RewardGiven");
        Wallet.currentTickets += ticketToGrant;
        Constant.LogResourceEvent(ResourceFlow.Source, "Tickets", 1, "FootSteps", "FootSteps");
        Update_Tickets();
        Run(grantTicketToasterWithwait(0.6f, ticketToGrant + " ticket has been granted"));
    }

    public IEnumerator<Wait> grantTicketToasterWithwait(float wait, string text)
    {
        yield return Wait.Seconds(wait);
        Economy.Say(text);
    }

    // -- ads

    void ShowAd(Action reward)
    {
        if (Economy.IsAdReady)
        {
            Constant.LogDesignEvent("Footsteps:rAd:Loaded");
            Constant.LogDesignEvent("Footsteps:rAd:Show");
        }
        else
            Constant.LogDesignEvent("Footsteps:rAd:NotLoaded");
        Economy.ShowAd("FootSteps", reward, onAdShown, rewardNotGiven);
    }

    public void onAdShown() => Constant.LogDesignEvent("Footsteps:rAd:RewardGiven");

    public void rewardNotGiven()
    {
        if (!Economy.IsAdReady)
            LoadrAd();
        Economy.Say("Ad not available. Try again");
    }

    public void LoadrAd()
    {
        Constant.LogDesignEvent("Footsteps:rAd:LoadCall");
        Constant.LogDesignEvent("Footsteps:rAdBackfill:LoadCall");
        MediationHandler.Instance?.LoaddAllRad();
    }

    /// <summary>Does nothing; kept for its callers.</summary>
    public void PlayAnimFootStepButton() { }

    public void StopAnimFootStepButton() => footstepsButton.Get<Animator>()?.Enabled = false;
}
