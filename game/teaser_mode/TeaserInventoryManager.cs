/// <summary>The teaser mode's working stock: how many of each counted prop the player has, and what one costs.</summary>
/// <remarks>A prop that is missing from a short or damaged saved list counts as none, and isn't for sale.</remarks>
public class TeaserInventoryManager : Component
{
    /// <summary>Chalk and paper, which come before the counted props on the bar.</summary>
    public const int FreeProps = 2;

    /// <summary>How many of each prop the player has and what one costs, in the order of the saved props.</summary>
    public static List<int> itemQuantities = [],
        itemPrices = [];

    /// <summary>Indexed by position on the bar.</summary>
    [Fresh]
    public List<string> itemNames = [];

    public static int Owned(int index) => itemQuantities.ElementAtOrDefault(index);

    public static int? PriceOf(int index) => index < itemPrices.Count && itemPrices[index] >= 0 ? itemPrices[index] : null;

    // The list of props isn't read in OnWake, because a new player's list is only written when `GlobalInventory` starts.
    protected override void OnStart() => FetchQuantitiesFromJson();

    public void FetchQuantitiesFromJson()
    {
        var props = GetDataFromJson();
        itemQuantities = props.ConvertAll(prop => prop.quantity);
        itemPrices = props.ConvertAll(prop => prop.price);
        itemNames = ["Chalk", "Paper", .. props.Select(prop => prop.Name)];
    }

    public List<ObjectInfo> GetDataFromJson() => Saved.TeaserProps.ReadList<ObjectInfo>();

    public string GetItemName(int place) => itemNames.ElementAtOrDefault(place) ?? "Unknown";

    /// <summary>Called when a piece was bought or used up. The count is saved at once, like the coins.</summary>
    public void Add(int index, int pieces)
    {
        itemQuantities[index] += pieces;
        FillQuantitiesInJson();
    }

    public void FillQuantitiesInJson()
    {
        var props = GetDataFromJson();
        if (props.Count == 0)
            return;
        foreach (var (prop, count) in props.Zip(itemQuantities))
            prop.quantity = count;
        Saved.TeaserProps.WriteList(props);
    }
}
