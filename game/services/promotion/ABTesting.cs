/// <summary>Chooses which other game is advertised.</summary>
public class ABTesting : Component
{
    public void ChangeCP(string abTestingVariantId) => Constant.LogDesignEvent("abTesting:ReceivedValue:" + abTestingVariantId);
}
