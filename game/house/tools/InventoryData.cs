/// <summary>How a tool lies in the pockets.</summary>
public class InventoryData
{
    public Picture? itemTrayImage;
    public bool isReusable,
        isPersistent;
    public int reusabilityCount;
}
