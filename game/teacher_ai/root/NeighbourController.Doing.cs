/// What the teacher is doing, and the only methods that change it.
public partial class NeighbourController
{
    public Doing Doing { get; private set; }

    public bool isAlert => Doing == Doing.Chasing;

    /// <summary>She has caught him. She can't catch him again, and nothing can call her away.</summary>
    public bool HoldsHim => Doing == Doing.Holding;

    /// <summary>Makes her start something else and drop her plans.
    /// Returns false if she is busy with something more important.</summary>
    public bool Begin(Doing next)
    {
        if (Doing >= Doing.Chasing && next < Doing)
            return false;
        Doing = next;
        wayPointMovement.DropPlans();
        return true;
    }

    /// <summary>
    /// Ends what she was doing, if she is still doing it. Until something else begins she goes back to her task or to what called her.
    /// </summary>
    public void End(Doing done)
    {
        if (Doing == done)
            Doing = wayPointMovement.isDistracted ? Doing.Answering : Doing.Working;
    }
}
