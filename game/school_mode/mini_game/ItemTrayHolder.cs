using static badStundent.InSchool;

namespace badStundent;

/// <summary>The mini game's tray. The first few throws are free from every slot; after that, most slots cost an ad.</summary>
public class ItemTrayHolder : Component
{
    static readonly int[] alwaysFree = [0, 2, 4],
        freeAtFirst = [.. alwaysFree, 7];

    public static ItemTrayHolder? instance
    {
        get => field.IfExists();
        private set;
    }

    public List<SpawnedItem> spawnedObjects = [];

    /// <summary>How many free throws are left.</summary>
    public int usageCount = 1;

    protected override void OnWake() => instance = this;

    protected override void OnStart()
    {
        usageCount = Math.Max(PrefManagerVovAvuMode.IsMiniGameTutorial ? 5 : 0, ConstantDivadizediGame.miniGameUsageSecondTime);
        foreach (var (number, slot) in spawnedObjects.Index())
        {
            slot.SetOnRad(usageCount <= 0 && !freeAtFirst.Contains(number));
            slot.Restore();
        }
    }

    public void DepleteUse()
    {
        if (usageCount <= 0 || --usageCount > 0)
            return;
        foreach (var (number, slot) in spawnedObjects.Index())
            slot.SetOnRad(!alwaysFree.Contains(number) && slot.count == 0);
        // Waits until the last throw has landed, because it may trigger a film, during which no message is shown.
        this.After(1.5f, () => this.AfterFilm(TellOfAds));
    }

    /// <summary>Tells the player that some toys now cost an ad, but not in the boss fight, which has no tray of toys.</summary>
    static void TellOfAds()
    {
        if (!IsBossFight)
            Toast.current?.Show("From now on, toys marked with a TV cost an ad", 1.2f);
    }

    public void GetCurretnSpawnedItem(PickableTypes kind) => Thrower.currentItem = spawnedObjects.Find(slot => slot.itemType == kind);
}
