namespace PullTheString;

/// <summary>When shown, sends the boy on his way.</summary>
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
