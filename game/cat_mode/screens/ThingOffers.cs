using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>A special thing to throw, which the player can get by watching an ad, and the page that offers it.</summary>
public class VGPs
{
    [Required]
    public SceneObject VGPPanel = null!,
        VGPObjects = null!,
        NoThanks = null!;

    public string Event => "OneTimeVGP:" + VGPObjects.Name;
}

/// <summary>After a minute or more of undisturbed play, offers the player something
/// special to throw. If he accepts, the cat gets the thing straight into its mouth.</summary>
public class ThingOffers : Component
{
    const float FirstOfferAfter = 90;
    const string ThrownThing = "thing for the cat to throw";

    public List<VGPs> vgps = [];

    [Fresh]
    public VGPs? activeVGPItem;

    /// <summary>True once the player has accepted an offer in this level. After that there are no more.</summary>
    public bool VGPUsed;

    public bool vgpPanelEnabled => activeVGPItem != null;

    bool IsUndisturbed =>
        ConstantCat.ShowVGP && Ui.IsPlayed && Teaching.Now == Lesson.None && !Teacher.hitByAbility && !ThisLevel.allTasksCompleted;

    /// Whether the cat has something special that was paid for. Another one would take its place.
    static bool HasOne => Till.Owes(PowerupTrigger.Debt) != null;

    public void Begin()
    {
        if (Till.Owes<AbilityType>(PowerupTrigger.Debt) is { } owed)
            Run(GiveBack(owed));
        Run(Offers());
    }

    /// <summary>What the player paid for and hasn't thrown yet comes along into the next level, and out of the arcade machine.</summary>
    IEnumerator<Wait> GiveBack(AbilityType owed)
    {
        while (!Ui.IsPlayed || Teaching.Now != Lesson.None || Picker.m_Pick || !Hub.player.Active)
            yield return Wait.NextFrame;
        Give(vgps.Find(offer => offer.VGPObjects.Get<PowerupTrigger>()!.abilityType == owed)!);
    }

    IEnumerator<Wait> Offers()
    {
        while (!VGPUsed)
        {
            for (var left = PrefManager.IsTutorialLevel ? ConstantCat.VGPTime : FirstOfferAfter; left > 0; )
            {
                yield return Wait.NextFrame;
                left -= IsUndisturbed ? Time.Delta : 0;
            }
            // The page with the offer mustn't interrupt a joke, a jump or a cat in hiding.
            while (
                !IsUndisturbed
                || Teacher.IsPranked
                || !Hub.player.Active
                || Cat.m_Jumping
                || Picker.IsThrowing
                || ThisLevel.Current == null
                || HasOne
                || !UnaskedOffers.Begin(ThrownThing)
            )
                yield return Wait.NextFrame;
            Offer(Chance.Of(vgps));
            while (vgpPanelEnabled)
                yield return Wait.NextFrame;
        }
    }

    void Offer(VGPs offer)
    {
        activeVGPItem = offer;
        offer.VGPPanel.Active = offer.NoThanks.Active = true;
        TheScreen.Take(this);
        Report(offer.Event + ":Show");
        Teacher.StopAI();
    }

    public void ActiveVGPItem() => OnVGPButtonPressed(activeVGPItem!);

    public void OnVGPButtonPressed(VGPs offer)
    {
        Report(offer.Event + ":rAd:Tap");
        Board.Click();
        CatAds.Rewarded(offer.Event + ":rAd", CatAds.Full, "TimeBaseVGP", RewardUser);
    }

    public void RewardUser()
    {
        if (activeVGPItem is not { } offer)
            return;
        VGPUsed = true;
        CloseOffer();
        Picker.ThrowItem();
        Give(offer);
    }

    static void Give(VGPs offer)
    {
        var given = offer.VGPObjects.Clone(position: Picker.GetHandPosition().Position);
        given.Active = true;
        given.Get<PowerupTrigger>()!.RewardUser();
    }

    public void NoThanksFirstTime() => OnNoThanksButtonPressed(activeVGPItem!);

    public void OnNoThanksButtonPressed(VGPs offer)
    {
        Report(offer.Event + ":NoThanks:Tap");
        UnaskedOffers.Decline(ThrownThing);
        CloseOffer();
    }

    void CloseOffer()
    {
        activeVGPItem!.VGPPanel.Active = false;
        activeVGPItem = null;
        TheScreen.GiveBack(this);
        Teacher.StartDameVorla();
    }
}
