namespace Tests.School;

public class CostumeTests : Playing
{
    [Fact]
    public void A_damaged_list_keeps_its_numbers_and_a_costume_is_owned_once()
    {
        PrefManagerVovAvuMode.PurchaseCostumeNumber = "0,,hat,2";
        Wardrobe.Add(2);
        Wardrobe.Add(1);
        Assert.Equal([0, 2, 1], Wardrobe.Owned);
        Assert.False(PrefManagerVovAvuMode.IsAllCostumePurchased);

        Wardrobe.Add(3);
        Assert.True(PrefManagerVovAvuMode.IsAllCostumePurchased);
    }

    [Theory]
    [InlineData("0", 0.5f, 1, 0.5f)]
    [InlineData("0", 1, 2, 0)]
    [InlineData("0,2,3", 1, 1, 0)]
    [InlineData("0,1,2,3", 1, 3, 0)]
    public void Levels_fill_the_first_costume_that_is_neither_owned_nor_full(string owned, float bunnyFill, int next, float itsFill)
    {
        var all = Resources.Get<CostumeData[]>("Costumes")!;
        PrefManagerVovAvuMode.PurchaseCostumeNumber = owned;
        all[1].fillAmount = bunnyFill;

        var chosen = Wardrobe.NextToFill(all);
        Assert.Equal((next, itsFill), (chosen.costumeNumber, chosen.fillAmount));
    }
}
