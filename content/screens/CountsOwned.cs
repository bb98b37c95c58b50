using Gloomhall_5;

namespace Content.Screens;

/// <summary>The number on a card of the objective page: how many of the thing on sale the player already has.</summary>
sealed class CountsOwned : WalletWatcher
{
    [Required]
    public LoadingScreen Screen = null!;

    public int Slot;

    // Shows the number again, because the screen only chooses what it sells when it starts.
    protected override void OnStart() => Refresh();

    protected override void ShowWallet(LocalInventory wallet)
    {
        var count = wallet.GetItemCount(Screen.itemsToBuy[Slot]);
        Get<Label>()!.Text = count > 0 ? $"{count}" : "";
        Get<Label>()!.Object.Parent!.Get<Tile>()!.Enabled = count > 0;
    }
}
