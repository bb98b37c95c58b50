using static InLevel;

/// <summary>Changes the player's state. He gets a shock, for example, or is bitten, or falls.</summary>
public class PlayerStateChange : Component
{
    public PlayerState state;
    public float delay;

    protected override void OnEnabled() => Later(nameof(ChangeState), delay);

    public void ChangeState() => Player.ChangePlayerState(state);
}
