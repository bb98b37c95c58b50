/// <summary>What the screens say about one power-up.</summary>
public class PowerUpData : Asset
{
    public PowerUpType type;
    public string displayName = "",
        description = "";
    public Picture? icon;
}

public class PowerUpDatabase : Asset
{
    public List<PowerUpData> powerUps = [];

    /// <summary>
    /// Returns the first entry of that type in list order, or null if the list has none.
    /// </summary>
    public PowerUpData? GetData(PowerUpType type) => powerUps.Find(powerUp => powerUp.type == type);
}
