namespace Content.Widgets;

/// <summary>Adds to the question whether he really wants to leave what it will cost him to come back, unless that is free.</summary>
sealed class PriceOfReturn : Component
{
    public SceneNames Mode;
    public string Question = "";

    protected override void OnEnabled()
    {
        var price = WaysIn.PriceOfReturn(Mode) switch
        {
            EntryPrice.Coins => $"{WaysIn.Fee} coins",
            EntryPrice.Ad => "an ad",
            _ => null,
        };
        Get<Label>()!.Text = price == null ? Question : $"{Question}\nComing back costs {price}.";
    }
}
