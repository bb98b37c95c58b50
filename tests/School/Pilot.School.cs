namespace Tests;

/// Short moves, for games in which something may interrupt at any moment.
public sealed partial class Pilot
{
    /// <summary>Walks straight towards a place, for `seconds` at most.</summary>
    public Pilot StepsTowards(Vector3 place, float seconds)
    {
        for (var left = seconds * Time.StepsPerSecond; left > 0 && Flat(place - Feet).Length() > 0.15f; left--)
        {
            HeadsFor(place);
            Step();
        }
        Halts();
        return Finishes();
    }

    /// <summary>Turns the view to a thing. Returns false if the thing got away, or if something held the view.</summary>
    public bool Aims(SceneObject thing, bool upAndDown) => Aims(() => Middle(thing), upAndDown, within: 3);

    /// <summary>Turns the view to a point. Returns false if something held the view.</summary>
    public bool Aims(Vector3 place) => Aims(() => place, upAndDown: true, within: 1);

    bool Aims(Func<Vector3> place, bool upAndDown, float within)
    {
        for (var i = 0; i < 30; i++)
        {
            if (TurnsTowards(place(), upAndDown) < within)
                return true;
            Step();
        }
        return false;
    }

    public Pilot LooksAtTheFloor()
    {
        var floor = Feet + Eye.Object.Forward with { Y = 0 };
        for (var i = 0; i < 30 && TurnsTowards(floor) > 3; i++)
            Step();
        return this;
    }
}
