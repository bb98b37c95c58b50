using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>What a won level leaves: the next level, a share of a costume, and coins. All is saved at once, since the player may be gone before the pages come.</summary>
static class LevelReward
{
    const int Coins = 50;

    /// <returns>The coins.</returns>
    public static int Earn()
    {
        PrefManager.SetCurrentLevelForProgression(PrefManager.GetCurrentLevelForProgression() + 1);
        PrefManager.CompletedLevels++;
        Wardrobe.Earn(Teacher.characterCostumeHandler.costumeData);
        MoveOn();

        var divider = Constant.LevelCompleteCoinsDivider;
        var coins = ConstantCat.REWARDS.LEVELCOMPLETECOINS = divider == 0 ? 0 : Coins / divider;
        Economy.Wallet.currentCoins += coins;
        Constant.LogResourceEvent(ResourceFlow.Source, "Coins", coins, "LevelComplete", "LevelComplete");
        return coins;
    }

    /// After the last level any of them may follow.
    static void MoveOn()
    {
        var next = PrefManager.IsTutorialLevel ? Math.Max(PrefManager.LevelNumber, 1) + 1 : 1;
        if (!PrefManager.IsTutorialLevel)
            Report("Tutorial1:End");
        PrefManager.IsTutorialLevel = true;
        PrefManager.LevelNumber = next > ConstantCat.totalLevels ? Chance.Between(1, ConstantCat.totalLevels + 1) : next;
    }
}
