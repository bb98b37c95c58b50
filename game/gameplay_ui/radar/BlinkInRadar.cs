/// <summary>Blinks between two pictures, to mark a trap that is going off in an online match.</summary>
public class BlinkInRadar : Component
{
    public Picture? One,
        two;
    public float speed = 0.2f;
}
