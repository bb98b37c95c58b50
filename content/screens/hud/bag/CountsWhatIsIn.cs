using Gloomhall_5;

namespace Content.Screens;

/// <summary>
/// The number on the school bag: how many of the player's things are still in it. The number hops for a few seconds when he begins to play.
/// Cans don't count here, because their number is beside his energy.
/// </summary>
sealed class CountsWhatIsIn : WalletWatcher
{
    const float Hops = 5,
        Seconds = 5;

    [Required]
    public Label Number = null!;

    float hoppedFor;

    protected override void OnFrame()
    {
        if (hoppedFor >= Seconds || HUD.Instance is not { IsQuiet: true })
            return;
        hoppedFor = MathF.Min(Seconds, hoppedFor + Time.Delta);
        Number.Object.Parent!.LocalScale = new(1 + 0.5f * MathF.Abs(MathF.Sin(hoppedFor / Seconds * Hops * MathF.PI)));
    }

    protected override void ShowWallet(LocalInventory wallet)
    {
        var count = 0;
        foreach (var each in wallet.itemsTupleList)
            if (each.itemName != ItemName.ENERGY_DRINK)
                count += each.itemsCount;
        Number.Text = $"{count}";
        Number.Object.Parent!.Active = count > 0;
    }
}
