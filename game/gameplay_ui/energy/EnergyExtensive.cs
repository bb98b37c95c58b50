namespace Gloomhall_5;

/// <summary>An energy meter. If the player is tired when it appears, it offers him an ad for more energy.</summary>
public class EnergyExtensive : EnergyMeter
{
    protected override void OnEnabled()
    {
        RefillEnergyBtn.Switch(MayOfferAd(upTo: 30));
        base.OnEnabled();
    }
}
