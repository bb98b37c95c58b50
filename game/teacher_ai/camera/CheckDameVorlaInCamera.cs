using static InLevel;

/// <summary>
/// If the player can see the teacher when this is switched on, ends her chase
/// and moves a <see cref="RedirectToMe"/> to where she stands, which keeps her there for a while.
/// </summary>
public class CheckDameVorlaInCamera : Component
{
    /// <summary>The greatest distance at which she can be seen, in metres.</summary>
    public int rangeOffset = 100;

    public int layerContainingObjects = Layers.Everything;

    [Required]
    public SceneObject RedirectPointsDetect = null!;

    protected override void OnEnabled()
    {
        if (IsDameVorlaInRange())
            CheckDameVorlaIsVisible();
    }

    public bool IsDameVorlaInRange() => Vector3.Distance(Player.Position, Hub.neighbourController.Position) < rangeOffset;

    public void CheckDameVorlaIsVisible()
    {
        var she = Hub.neighbourController;
        var eye = Player.playerPointForRaycasrFromEnemy.Position;
        var way = she.alert.lineOfSight.pointForRaycast.Position - eye;
        if (Physics.Ray(eye, way, rangeOffset, layerContainingObjects)?.Object.Tag != Constant.TAG.ENEMY)
            return;
        she.StopContinuousChase();
        RedirectPointsDetect.Position = she.Position;
        RedirectPointsDetect.Active = true;
    }
}
