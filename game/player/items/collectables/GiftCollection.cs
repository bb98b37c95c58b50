namespace Gloomhall_5;

/// <summary>A present. It only flies towards the player; the level decides what happens then.</summary>
public class GiftCollection : ItemCollection
{
    public override void OnInteraction() => Run(Fly());

    IEnumerator<Wait> Fly()
    {
        LeaveItsPlace();
        if (IsSingleGame)
            for (var flight = FlyToPlayer(); flight.MoveNext(); )
                yield return flight.Current;
    }
}
