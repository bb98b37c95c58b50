namespace PullTheString;

/// <summary>When this camera is shown, the view glides to its position and size.</summary>
public class LevelEndCamTransition : Component
{
    /// <summary>The camera that draws the liquids. It has to follow the main camera.</summary>
    public Camera? FireWaterCam;
    public float orthographicCamOffset;
    public float speed = 1;

    /// <summary>Half the height of the view.</summary>
    float targetOrthographicSize;
    Vector3 targetPos;

    protected override void OnStart()
    {
        targetOrthographicSize = Get<Camera>()!.FlatHeight / 2 + orthographicCamOffset;
        targetPos = Position;
        Run(Glide(References.Instance!.mainCamera));
    }

    IEnumerator<Wait> Glide(Camera main)
    {
        while (MathF.Abs(main.FlatHeight / 2 - targetOrthographicSize) > 0.1f || Vector3.Distance(main.Position, targetPos) > 0.1f)
        {
            var step = speed * Time.Delta;
            var size = main.FlatHeight / 2;
            Show(main, size + Math.Clamp(targetOrthographicSize - size, -step, step), main.Position.Towards(targetPos, 2 * step));
            yield return Wait.EndOfFrame;
        }
        Show(main, targetOrthographicSize, targetPos);
    }

    void Show(Camera main, float size, Vector3 place)
    {
        main.FlatHeight = 2 * size;
        main.Position = place;
        FireWaterCam?.FlatHeight = 2 * size;
        FireWaterCam?.Position = place;
    }
}
