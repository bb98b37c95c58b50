/// <summary>Marks a trap of a match while it goes off.</summary>
public class BlinkInRadar : Component
{
    public Picture? One,
        two;
    public float speed = 0.2f;
}
