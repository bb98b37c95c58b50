namespace Gloomhall_5;

/// <summary>A meter that offers a tired player energy for watching an ad each time it is shown.</summary>
public class EnergyExtensive : EnergyMeter
{
    protected override void OnEnabled()
    {
        RefillEnergyBtn.Switch(MayOfferAd(upTo: 30));
        base.OnEnabled();
    }
}
