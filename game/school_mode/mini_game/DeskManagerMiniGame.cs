/// <summary>Two desks show something to throw, and every twenty seconds something else.</summary>
public class DeskManagerMiniGame : Component
{
    [Required]
    public SceneObject deskPositionOne = null!,
        deskPositionTwo = null!;

    /// <summary>At least two.</summary>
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
        itemsForRad.ForEach(item => item.Thing.Active = false);
        var first = Chance.Between(0, itemsForRad.Count);
        itemsForRad[first].LieAt(deskPositionOne);
        itemsForRad[(first + Chance.Between(1, itemsForRad.Count)) % itemsForRad.Count].LieAt(deskPositionTwo);
    }
}
