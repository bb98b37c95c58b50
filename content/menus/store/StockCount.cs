namespace Content.Menus;

/// <summary>Makes a label say how many of a thing the player owns.</summary>
sealed class StockCount : WalletWatcher
{
    public ItemName Item;

    protected override void ShowWallet(LocalInventory wallet) => Get<Label>()!.Text = $"You have {wallet.GetItemCount(Item)}";
}
