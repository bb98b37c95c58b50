/// <summary>Ends a chase when the player shows himself where the level wants her to see him.</summary>
public class CheckDameVorlaInCamera : Component
{
    /// <summary>In metres.</summary>
    public int rangeOffset = 100;

    public int layerContainingObjects = Layers.Everything;
    public SceneObject? RedirectPointsDetect;

    static GameManager? Hub => GameManager.Instance;

    protected override void OnEnabled()
    {
        if (IsDameVorlaInRange())
            CheckDameVorlaIsVisible();
    }

    public bool IsDameVorlaInRange() =>
        Hub is { playerController: { } player, neighbourController: { } she }
        && Vector3.Distance(player.Position, she.Position) < rangeOffset;

    public void CheckDameVorlaIsVisible()
    {
        if (
            Hub?.neighbourController is not { } she
            || Hub.playerController?.playerPointForRaycasrFromEnemy is not { } eye
            || she.alert?.lineOfSight?.pointForRaycast is not { } hers
        )
            return;
        if (
            Physics.Ray(eye.Position, hers.Position - eye.Position, rangeOffset, layerContainingObjects) is not { } hit
            || hit.Object.Tag != Constant.TAG.ENEMY
        )
            return;
        she.StopContinuousChase();
        if (!RedirectPointsDetect.Exists())
            return;
        RedirectPointsDetect.Position = she.Position;
        RedirectPointsDetect.Active = true;
    }
}
