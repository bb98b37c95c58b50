/// <summary>One prop of the teaser mode. Saved as JSON, so the members keep their names and order.</summary>
public class ObjectInfo
{
    /// <summary>The name of the reward that gives this prop.</summary>
    public string Name = "";

    public int index_,
        quantity,
        price;
}
