/// <summary>The clock of the sky. Its children, such as the sun, the moon and the stars, go round once a day.</summary>
[Spare("The sun stands still, because the light in each room is worked out for it; GoesWithTheDay colours the day")]
public class SkyClock : Component
{
    float hours;

    /// <summary>The hour, 0 to 24.</summary>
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
