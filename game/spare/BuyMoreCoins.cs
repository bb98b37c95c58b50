/// <summary>A small popup that leads to the store's coin page.</summary>
[Spare("The store and the pages that ask for a price sell the same")]
public class BuyMoreCoins : Component
{
    public void Ok_Btn() => Object.Destroy();

    public void ShowStore()
    {
        StoreMenu.Instance!.ShowStoreMenu(MenuTab.COINS_MENU);
        Ok_Btn();
    }
}
