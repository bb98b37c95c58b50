using Gloomhall_5;

/// <summary>A list that items may enter themselves in.</summary>
[Spare("It notes down what nobody reads")]
public class ItemRefs : Component
{
    public static ItemRefs? instance
    {
        get => field.IfExists();
        private set;
    }

    public List<Item> items = [];

    protected override void OnWake() => instance = this;

    public void Report(Item item) => items.Add(item);
}
