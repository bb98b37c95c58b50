/// <summary>Credits what gifts and the wheel give: coins and stars to the wallet, props to the teaser mode.</summary>
public class GlobalInventory : Component
{
    /// <summary>The props that a new player starts with.</summary>
    public List<ObjectInfo> Objects = [];

    protected override void OnStart()
    {
        if (Saved.TeaserProps.Value == "")
            Saved.TeaserProps.WriteList(Objects);
    }

    /// <summary>Returns the saved props, or a new player's if the saved ones were damaged and set aside.</summary>
    public List<ObjectInfo> GetDataFromJson()
    {
        if (Saved.TeaserProps.ReadList<ObjectInfo>().Count == 0)
            Saved.TeaserProps.WriteList(Objects);
        return Saved.TeaserProps.ReadList<ObjectInfo>();
    }

    public void MergeRewardInInventory(RewardItem reward, string source)
    {
        var amount = reward.rewardQuantity;
        if (reward.name == RewardItemNames.Coin)
        {
            Report(Constant.Currency);
            Economy.Wallet.currentCoins += amount;
        }
        else if (reward.name == RewardItemNames.Star)
        {
            Report(Constant.Currency_Star);
            Economy.Wallet.currentStars += amount;
        }
        else if (reward.name != RewardItemNames.Stungun)
            AddProps(reward.name.ToString(), amount);

        void Report(string currency)
        {
            Constant.LogResourceEvent(ResourceFlow.Source, currency, amount, source, source);
            Economy.ReportEarned(currency, amount, source, "Free");
        }
    }

    void AddProps(string name, int amount)
    {
        var props = GetDataFromJson();
        foreach (var prop in props)
            if (prop.Name == name)
                prop.quantity += amount;
        Saved.TeaserProps.WriteList(props);
        if (World.Find<TeaserModeUIController>() is not { } teaser)
            return;
        TeaserInventoryManager.itemQuantities = props.ConvertAll(prop => prop.quantity);
        teaser.FillQuantities();
    }
}
