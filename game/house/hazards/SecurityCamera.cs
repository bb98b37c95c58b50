using static InLevel;

/// <summary>A camera that tells her where he is: once it has seen him, she is after him until he hides.</summary>
public class SecurityCamera : PlayerDetection
{
    /// <summary>Switched on when he has hidden; it ends the chase.</summary>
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
