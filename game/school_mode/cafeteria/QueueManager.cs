using static badStundent.InSchool;

namespace badStundent;

/// <summary>In levels with a lunch break, makes classmates queue at the food counter or vending machine every few seconds.</summary>
public class QueueManager : Component
{
    [Required]
    public AreaFetcherScript areaFetcherScript = null!;

    public float time = 2,
        repeatRate = 5;

    protected override void OnStart()
    {
        if (PrefManagerVovAvuMode.LevelNumber is > 2 and < 8)
            Every(nameof(TryToCallForQueue), time, repeatRate);
    }

    public void TryToCallForQueue()
    {
        if (!Hub.isFoodFight && IsRunning)
            Run(CallTheKids(Chance.Is(0.5f) ? areaFetcherScript.foodCounterOne : areaFetcherScript.vendingMachine));
    }

    public IEnumerator<Wait> CallTheKids(FoodCounterQueueManager queue)
    {
        for (var i = 0; i < queue.NoOfPoint; i++)
        {
            queue.AssignPointToKid();
            yield return Wait.Seconds(0.1f);
        }
    }
}
