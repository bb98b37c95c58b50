using static InLevel;

/// <summary>While a booster affects the teacher, moves the camera of the small picture until it has a clear view of her.</summary>
public class SecondaryCamPositionsUpdater : Component
{
    const int MostTries = 30;

    public SceneObject[] CameraPositions = [];

    /// <summary>What the camera looks at.</summary>
    [Required]
    public SceneObject RaycastPos = null!;

    public int layerContainingObjects;

    static Camera Eye => Hub.secondaryCamera;

    protected override void OnEnabled()
    {
        var isHeld = Hub.wayPointMovement.GetCurrentRedirectPoint().myRedirectType == RedirectType.BoosterRedirect;
        if (isHeld && CentralVariables.GAME_TYPE == CentralVariables.gType.single)
            Run(Check());
    }

    IEnumerator<Wait> Check()
    {
        while (true)
        {
            for (var tries = 0; tries < MostTries; tries++)
            {
                // The ray goes from her to the camera, because a ray that begins inside a wall doesn't hit that wall.
                var way = Eye.Position - RaycastPos.Position;
                if (
                    Physics.Ray(RaycastPos.Position, way, way.Length(), layerContainingObjects)
                    is null
                        or { Object.Tag: Constant.TAG.ENEMY }
                )
                    yield break;
                var place = Chance.Of(CameraPositions).Position;
                Eye.Object.MoveTo(place, Turn.Towards(RaycastPos.Position - place));
            }
            yield return Wait.Seconds(0.5f);
        }
    }
}
