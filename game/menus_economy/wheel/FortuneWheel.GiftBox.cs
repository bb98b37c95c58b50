using static Constant;

/// In the teaser mode, a gift box drops into the room when an ad is ready that can pay for a spin.
public partial class FortuneWheel
{
    /// <summary>The gift box appears this many metres above its place, and falls down from there.</summary>
    const float DropHeight = 10;

    public SceneObject? giftBoxInTeaserMode;

    /// <summary>True if the gift box has been shown, and no ad has been watched since then.</summary>
    [Fresh]
    public bool isGiftBoxShown;

    public void CheckFortuneWheelInTeaserMode()
    {
        if (!IsInTeaser)
            return;
        if (Economy.IsAdReady)
        {
            LogDesignEvent("TeaserMode:FortuneWheel:rAdAvailable");
            LogDesignEvent("TeaserMode:FortuneWheel:ShowGiftBox");
            Later(nameof(EnableGiftBoxInTeasermode), 4);
            return;
        }
        LogDesignEvent("TeaserMode:FortuneWheel:rAdNotAvailable");
        LogDesignEvent("TeaserMode:FortuneWheel:loadRAD");
        MediationHandler.Instance?.LoaddAllRad();
    }

    public void EnableGiftBoxInTeasermode()
    {
        if (giftBoxInTeaserMode is not { Active: false } box)
            return;
        box.Position += new Vector3(0, DropHeight, 0);
        box.Active = true;
    }

    IEnumerator<Wait> WatchForGiftBox()
    {
        yield return Wait.Seconds(0.1f);
        var screen = Engine.World.Find<TeaserModeUIController>();
        while (true)
        {
            if (!isGiftBoxShown && Economy.IsAdReady && screen?.PauseScreen_ is not { Active: true })
            {
                isGiftBoxShown = true;
                LogDesignEvent("TeaserMode:FortuneWheel:rAdLoaded:ShowGiftBox");
                EnableGiftBoxInTeasermode();
            }
            yield return Wait.Seconds(1);
        }
    }
}
