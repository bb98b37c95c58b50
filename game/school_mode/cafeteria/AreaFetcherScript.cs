/// <summary>The two queues of a cafeteria.</summary>
public class AreaFetcherScript : Component
{
    [Required]
    public FoodCounterQueueManager foodCounterOne = null!,
        vendingMachine = null!;
}
