using Gloomhall_5;

namespace Content.Menus;

/// <summary>The card in the pantry, the shop for the school bag: it shows the chosen thing enlarged, and buys it.</summary>
sealed class PantryCard : Component
{
    public List<InventoryMenuCell> Cells = [];

    [Beside(nameof(Cells))]
    public List<string> Texts = [];

    [Required]
    public Image Picture = null!;

    [Required]
    public Label Title = null!,
        Says = null!,
        Price = null!;

    int shown = -1;

    public void Buy() => Cells[shown].BtnEvent();

    /// <summary>Shows a thing on the card. The next Enter buys it, instead of choosing it again.</summary>
    public void Choose(int index)
    {
        Economy.Click();
        Show(index);
        WidgetLayer.ForgetChoice();
    }

    protected override void OnFrame()
    {
        if (shown < 0)
            Show(Cells.FindIndex(static cell => !cell.isItemInfinite));
    }

    void Show(int index)
    {
        shown = index;
        var item = Cells[index].inventoryItem!;
        Picture.Picture = item.itemTrayImage!.Sticker();
        Title.Text = item.inventoryName;
        Says.Text = Texts[index];
        Price.Text = item.price.ToString();
    }
}
