namespace Tests;

/// How the pilot gets to places that navigation has no path to.
public sealed partial class Pilot
{
    /// <summary>Goes straight to a point on the floor plan: up a ladder, over a roof, through a window.</summary>
    public Pilot Clambers(double x, double z)
    {
        var place = new Vector3((float)x, 0, (float)z);
        bool IsThere() => Flat(place - Feet).Length() <= CornerReached || IsOver;
        for (var tries = 0; tries < 3 && !IsThere(); tries++)
            GoesStraight(place);
        return IsThere() ? this : throw Fails($"Stuck at {Feet:0.0} while clambering to {x}, {z}");
    }
}
