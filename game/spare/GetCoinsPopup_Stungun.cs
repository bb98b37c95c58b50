/// <summary>Tells the player that he has too few coins for a pack.</summary>
[Spare("The store and the pages that ask for a price sell the same")]
public class GetCoinsPopup_Stungun : Component
{
    protected override void OnEnabled() => Constant.LogDesignEvent("Menu:Multiplayer:NotEnoughCoins_StorePanel:Show");

    public void OnOkPressed()
    {
        Constant.LogDesignEvent("Menu:Multiplayer:NotEnoughCoins_StorePanel:Ok");
        Object.Active = false;
    }
}
