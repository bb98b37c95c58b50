/// <summary>The teaser mode's working stock.</summary>
public class TeaserInventoryManager : Component
{
    /// <summary>In the order of the saved props.</summary>
    public static List<int> itemQuantities = [];
}
