using static CentralVariables;

/// <summary>Shows both players the catch. The neighbour lunges, and lifts the thief by the collar.</summary>
public class CinematicLevelEnd : Component
{
    [Required]
    public MultiplayerUIController mMultiplayerUIController = null!;

    protected override void OnEnabled() => Run(Film(GameManagerMultiplayer.Thief!, GameManagerMultiplayer.Neighbour!));

    IEnumerator<Wait> Film(ControlsAdapter thief, ControlsAdapter she)
    {
        var isThief = thief.mPhotnoView.IsMine;
        // Stops the other player's copy from following him.
        // He has moved a little since the catch, and the film must show the two as they were.
        (isThief ? she : thief)
            .Get<PoseSync>()!
            .Enabled = false;
        she.Rotation = Turn.Towards((thief.Position - she.Position) with { Y = 0 });
        she.ShowBody(true);
        // The thief is hidden, because the attack animation starts a film that has its own model of the child.
        she.mAnimController.setAnim((int)AnimController.AnimState.ATTACK);
        thief.DisableMesh();
        thief.mAnimController.ChangeHandAnimation(false);
        yield return Wait.Seconds(isThief ? 2.5f : 2.3f);
        mMultiplayerUIController.ShowResult(MP_MODE.Neighbor, Mission_State.Caught);
    }
}
