/// <summary>The picture and settings of a tool in the pockets.</summary>
public class InventoryData
{
    public Picture? itemTrayImage;
    public bool isReusable,
        isPersistent;
    public int reusabilityCount;
}
