/// <summary>Puts an item for throwing on each of two desks, and swaps them every twenty seconds.</summary>
public class DeskManagerMiniGame : Component
{
    [Required]
    public SceneObject deskPositionOne = null!,
        deskPositionTwo = null!;

    /// <summary>At least three items: one for each desk, and one that the player may be holding.</summary>
    public List<PickableItemNew> itemsForRad = [];

    protected override void OnStart() => Run(Changing());

    IEnumerator<Wait> Changing()
    {
        while (true)
        {
            RandomizeItemsAtStart();
            yield return Wait.Seconds(20);
        }
    }

    public void RandomizeItemsAtStart()
    {
        var free = itemsForRad.FindAll(item => !item.IsInUse);
        free.ForEach(item => item.Thing.Active = false);
        var first = Chance.Between(0, free.Count);
        free[first].LieAt(deskPositionOne);
        free[(first + Chance.Between(1, free.Count)) % free.Count].LieAt(deskPositionTwo);
    }
}
