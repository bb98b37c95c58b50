/// <summary>Something that shows what the player owns, and so follows the wallet while it is shown.</summary>
public abstract class WalletWatcher : Component
{
    protected abstract void ShowWallet(LocalInventory wallet);

    protected override void OnEnabled()
    {
        LocalInventory.Changed += Refresh;
        Refresh();
    }

    protected override void OnDisabled() => LocalInventory.Changed -= Refresh;

    protected void Refresh()
    {
        if (Gloomhall_5.InventoryList.instance?.localInventory is { } wallet)
            ShowWallet(wallet);
    }
}
