namespace PullTheString;

/// <summary>Sends the boy on his way when it is shown.</summary>
public class MovePlayer : Component
{
    [Required]
    public Jory jory = null!;
    public bool moveRight;

    protected override void OnStart()
    {
        jory.CanMove = true;
        jory.isRight = moveRight;
    }
}
