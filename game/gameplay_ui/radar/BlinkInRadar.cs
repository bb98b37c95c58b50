/// <summary>While this is on, its trap flashes on the neighbour's radar, because the thief has stepped into it.</summary>
public class BlinkInRadar : Component
{
    public Picture? One,
        two;
    public float speed = 0.2f;
}
