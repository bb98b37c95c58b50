namespace Gloomhall_5;

/// <summary>A present: it only flies towards the player; what then happens, the level decides.</summary>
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
