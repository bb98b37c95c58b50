using static InLevel;

/// <summary>A camera that tells the teacher where the player is. Once it has seen him, she chases him until he hides.</summary>
public class SecurityCamera : PlayerDetection
{
    /// <summary>Switched on when the player has hidden; it ends the chase.</summary>
    [Required]
    public SceneObject lostHim = null!;

    public override void OnPlayerDetected()
    {
        base.OnPlayerDetected();
        Run(Hunt(Hub.neighbourController));
    }

    IEnumerator<Wait> Hunt(NeighbourController she)
    {
        she.Alert(player!, continuous: true, Giveaway.Camera);
        while (she.isAlert && HideSystem.instance is not { isHidden: true })
            yield return Wait.NextFrame;
        if (!she.isAlert)
            yield break;
        lostHim.Active = true;
        she.OnPlayerEscapeTheRange();
    }
}
