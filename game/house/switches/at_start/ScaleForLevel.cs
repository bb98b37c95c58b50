/// <summary>A thing that has a different position and size in one level of one episode.</summary>
public class ScaleForLevel : Component
{
    public int levelNum,
        episodeNum;
    public Vector3 updatedPos,
        updatedAngle,
        updatedScale;

    protected override void OnStart()
    {
        if (Constant.currentEpisode != episodeNum || Constant.CurrLevel != levelNum)
            return;
        Object.LocalPosition = updatedPos;
        Object.LocalAngles = updatedAngle;
        Object.LocalScale = updatedScale;
    }
}
