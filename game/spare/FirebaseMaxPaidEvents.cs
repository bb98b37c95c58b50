/// <summary>Logs when an ad from another network has earned money. No ad manager uses it at the moment.</summary>
[Spare("It reports what ads earn, and no ad here earns anything")]
public class FirebaseMaxPaidEvents : Component
{
    public void InterstitialAd_OnPaidEvent(string mediation, AdValue e) => Tell(mediation, "KX >> AppLovin:iad:OnPaidEvent");

    public void RewardedAd_OnPaidEvent(string mediation, AdValue e) => Tell(mediation, "KX >> Applovin:rad:OnPaidEvent");

    static void Tell(string mediation, string line)
    {
        Log.Write("KX >> " + mediation);
        Log.Write(line);
    }
}
