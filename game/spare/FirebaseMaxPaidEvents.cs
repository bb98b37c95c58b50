/// <summary>Writes to the log that an ad of another network paid, for a manager that wants to. None does at present.</summary>
[Spare("It only reports what no ad here earns")]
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
