/// <summary>One of the bedside tables that the player searches for a hidden picture. Only the one that holds it opens.</summary>
public class sideTable : Chokey
{
    protected override bool Opens => targetChokey;

    public override void OnInteraction()
    {
        base.OnInteraction();
        if (!Opens)
            Economy.Say(LockedDoor.InVain);
    }
}
