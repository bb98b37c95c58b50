/// <summary>The clock of the sky: what hangs on it (sun, moon, stars) goes round once a day.</summary>
[Spare("The sun stands still, since the light of each room is added up for it; GoesWithTheDay colours the day")]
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
