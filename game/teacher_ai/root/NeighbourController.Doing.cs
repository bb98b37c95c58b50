/// What she is doing, and the only way from one thing to the next.
public partial class NeighbourController
{
    public Doing Doing { get; private set; }

    public bool isAlert => Doing == Doing.Chasing;

    /// <summary>She can't catch him again, and nothing calls her away.</summary>
    public bool HoldsHim => Doing == Doing.Holding;

    /// <summary>She turns to something else, and what she had planned is off. False while something stronger has her.</summary>
    public bool Begin(Doing next)
    {
        if (Doing >= Doing.Chasing && next < Doing)
            return false;
        Doing = next;
        wayPointMovement.DropPlans();
        return true;
    }

    /// <summary>This is over, if it is still what she does. Until something else begins she is back at what she was about.</summary>
    public void End(Doing done)
    {
        if (Doing == done)
            Doing = wayPointMovement.isDistracted ? Doing.Answering : Doing.Working;
    }
}
