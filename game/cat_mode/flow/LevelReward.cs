using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>
/// What the player gets for a level: the next level, part of a costume, and
/// coins. All of it is saved at once, because he may quit before the pages appear.
/// </summary>
static class LevelReward
{
    const int Coins = 50;

    /// <returns>The coins earned.</returns>
    public static int Earn()
    {
        PrefManager.SetCurrentLevelForProgression(PrefManager.GetCurrentLevelForProgression() + 1);
        PrefManager.CompletedLevels++;
        PrefManager.HintedTasks = 0;
        Wardrobe.Earn(Teacher.characterCostumeHandler.costumeData);
        MoveOn();

        var divider = Constant.LevelCompleteCoinsDivider;
        var coins = ConstantCat.REWARDS.LEVELCOMPLETECOINS = divider == 0 ? 0 : Coins / divider;
        Economy.Wallet.currentCoins += coins;
        Constant.LogResourceEvent(ResourceFlow.Source, "Coins", coins, "LevelComplete", "LevelComplete");
        return coins;
    }

    /// After the last level, the next one is chosen at random.
    static void MoveOn()
    {
        var next = PrefManager.IsTutorialLevel ? Math.Max(PrefManager.LevelNumber, 1) + 1 : 1;
        if (!PrefManager.IsTutorialLevel)
            Report("Tutorial1:End");
        PrefManager.IsTutorialLevel = true;
        PrefManager.LevelNumber = next > ConstantCat.totalLevels ? Chance.Between(1, ConstantCat.totalLevels + 1) : next;
    }
}
