/// <summary>The clock of the sky: what hangs on it (sun, moon, stars) goes round once a day.</summary>
public class SkyClock : Component
{
    float hours;

    /// <summary>0 to 24.</summary>
    public float Hours
    {
        get => hours;
        set
        {
            hours = value;
            Object.LocalAngles = new(hours * 360 / 24, 0, 0);
        }
    }
}
