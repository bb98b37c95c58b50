using static CentralVariables;

/// <summary>The catch, for both to see: she lunges, and lifts him by the collar.</summary>
public class CinematicLevelEnd : Component
{
    [Required]
    public MultiplayerUIController mMultiplayerUIController = null!;

    protected override void OnEnabled() => Run(Film(GameManagerMultiplayer.Thief!, GameManagerMultiplayer.Neighbour!));

    IEnumerator<Wait> Film(ControlsAdapter thief, ControlsAdapter she)
    {
        var isThief = thief.mPhotnoView.IsMine;
        // The other player's copy stays where the catch was seen here, though he himself has moved on a step by now.
        (isThief ? she : thief)
            .Get<PoseSync>()!
            .Enabled = false;
        she.Rotation = Turn.Towards((thief.Position - she.Position) with { Y = 0 });
        she.ShowBody(true);
        // The thief is hidden, because her clip begins a film with its own model of the child.
        she.mAnimController.setAnim((int)AnimController.AnimState.ATTACK);
        thief.DisableMesh();
        thief.mAnimController.ChangeHandAnimation(false);
        yield return Wait.Seconds(isThief ? 2.5f : 2.3f);
        mMultiplayerUIController.ShowResult(MP_MODE.Neighbor, Mission_State.Caught);
    }
}
