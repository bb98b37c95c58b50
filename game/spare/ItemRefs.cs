using Gloomhall_5;

/// <summary>A list to which items can add themselves.</summary>
[Spare("Nothing reads what it stores")]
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
