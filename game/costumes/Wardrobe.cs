/// <summary>The costumes that the player owns, for the teacher to wear in the cat game and at school.</summary>
public static class Wardrobe
{
    public const float PerLevel = 0.5f;

    /// <summary>The costumes' numbers. Anything in the saved list that isn't a number is skipped.</summary>
    public static List<int> Owned
    {
        get
        {
            var owned = new List<int>();
            foreach (var word in SharedProgress.PurchaseCostumeNumber.Split(','))
                if (int.TryParse(word, out var number))
                    owned.Add(number);
            return owned;
        }
        set
        {
            if (value.Count == Enum.GetValues<CoustumeTypes>().Length)
                SharedProgress.IsAllCostumePurchased = true;
            SharedProgress.PurchaseCostumeNumber = string.Join(',', value);
        }
    }

    public static bool Has(int costume) => Owned.Contains(costume);

    public static void Add(int costume)
    {
        if (!Has(costume))
            Owned = [.. Owned, costume];
    }

    /// <summary>Called when a level is won. Gives the player half of the next costume
    /// at once, because he may quit before the game shows it to him.</summary>
    public static void Earn(CostumeData[] all)
    {
        if (SharedProgress.IsAllCostumePurchased)
            return;
        var costume = NextToFill(all);
        costume.fillAmount = MathF.Min(costume.fillAmount + PerLevel, 1);
        costume.isUnlocked |= costume.fillAmount == 1;
        SharedProgress.FilledCostumeNumber = costume.costumeNumber;
    }

    /// <summary>Whether the last win has completed a costume.</summary>
    public static bool HasFilled(CostumeData[] all) =>
        !SharedProgress.IsAllCostumePurchased && all[SharedProgress.FilledCostumeNumber].fillAmount == 1;

    /// <summary>
    /// Returns the costume that the next win counts towards. If the player has completed all the
    /// costumes that he doesn't own, but claimed none, he has to earn them again from the beginning.
    /// </summary>
    public static CostumeData NextToFill(CostumeData[] all)
    {
        var missing = all.Where((_, number) => !Has(number)).ToList();
        if (missing.Count == 0)
            return all[^1];
        if (missing.Find(costume => costume.fillAmount < 1) is { } unfinished)
            return unfinished;
        foreach (var costume in missing)
        {
            if (costume.isPurchased)
                return costume;
            costume.fillAmount = 0;
        }
        return missing[0];
    }
}
