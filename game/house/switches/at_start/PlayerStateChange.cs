using static InLevel;

/// <summary>Does something to the player: a shock, a bite, a fall.</summary>
public class PlayerStateChange : Component
{
    public PlayerState state;
    public float delay;

    protected override void OnEnabled() => Later(nameof(ChangeState), delay);

    public void ChangeState() => Player.ChangePlayerState(state);
}
