/// <summary>A product that the game advertises.</summary>
public class GameCP
{
    public string name = "",
        DEFAULT_ANDROID_URL = "",
        DEFAULT_IOS_URL = "";
    public Picture? SMALL_CP,
        LARGE_CP;
}

/// <summary>Lets the remote configuration choose which product the <see cref="MediationHandler"/> on this object promotes.</summary>
public class ABTesting : Component
{
    /// The index of the product that is advertised. It is static, so that later scenes advertise the same one.
    static int chosen;

    public GameCP[] products = [];

    protected override void OnWake() => ChangeCPData(products[chosen]);

    /// <param name="abTestingVariantId">The product's number; any other text means the first product.</param>
    public void ChangeCP(string abTestingVariantId)
    {
        Logger.Log("KX >> A/B Testing Change CP call :: " + abTestingVariantId);
        Constant.LogDesignEvent("abTesting:ReceivedValue:" + abTestingVariantId);
        chosen = Enumerable.Range(0, products.Length).FirstOrDefault(number => abTestingVariantId == number.ToString());
        Logger.Log("KX >> A/B Testing promotes " + products[chosen].name);
        Constant.LogDesignEvent("abTesting:Chosen:" + products[chosen].name);
        ChangeCPData(products[chosen]);
    }

    public void ChangeCPData(GameCP CP_Detail)
    {
        var facade = Get<MediationHandler>()!;
        facade.DefaultAndroidCPURL = CP_Detail.DEFAULT_ANDROID_URL;
        facade.DefaultIOSCPURL = CP_Detail.DEFAULT_IOS_URL;
        facade.smallCPImage.Picture = CP_Detail.SMALL_CP;
        facade.FarvaleCPImage.Picture = CP_Detail.LARGE_CP;
    }
}
