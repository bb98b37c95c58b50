using static CentralVariables;

/// <summary>The catch, for both to see: she lunges at him, and then her face fills the picture.</summary>
public class CinematicLevelEnd : Component
{
    [Required] public MultiplayerUIController mMultiplayerUIController = null!;

    protected override void OnEnabled() => Run(Film(GameManagerMultiplayer.Thief!, GameManagerMultiplayer.Neighbour!));

    IEnumerator<Wait> Film(ControlsAdapter thief, ControlsAdapter she)
    {
        var isThief = thief.mPhotnoView.IsMine;
        // The other's copy stays where the catch was seen here, though he is a step further by now.
        (isThief ? she : thief).Get<PoseSync>()!.Enabled = false;
        var between = (thief.Position - she.Position) with { Y = 0 };
        she.Rotation = Turn.Towards(between);
        thief.Rotation = Turn.Towards(-between);
        thief.mAnimController.ChangeAnimation((int)AnimController.AnimState.DIE);
        she.mAnimController.setAnim((int)AnimController.AnimState.ATTACK);
        she.ShowBody(true);

        var camera = (isThief ? thief : she).catchCamera;
        camera.Enabled = true;
        if (isThief) camera.Rotation = Turn.Towards(she.Position + Vector3.UnitY * 1.3f - camera.Position);
        yield return Wait.Seconds(0.8f);
        // By now her clip has cut to her face, before which he would stand.
        thief.DisableMesh();
        yield return Wait.Seconds(isThief ? 1.7f : 1.5f);
        mMultiplayerUIController.ShowResult(MP_MODE.Neighbor, Mission_State.Caught);
    }
}
