using Gloomhall_5;

namespace Content.Menus;

/// <summary>Shows large the thing that the pointer was last over, and buys it.</summary>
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

    /// Seconds that the pointer has to rest on a thing; what it only crosses on its way to the card doesn't count.
    const float Rest = 0.2f;

    int shown = -1,
        pointed;
    float pointedSince;

    public void Buy() => Cells[shown].cellBtn.Click();

    protected override void OnFrame()
    {
        var now = Cells.FindIndex(static cell => cell.cellBtn.IsPointedAt);
        if (now != pointed)
            pointedSince = Time.RealNow;
        pointed = now;
        if (shown < 0)
            Show(Cells.FindIndex(static cell => !cell.isItemInfinite));
        else if (now >= 0 && now != shown && (Time.RealNow - pointedSince >= Rest || Cells[now].cellBtn.IsHeld))
            Show(now);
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
