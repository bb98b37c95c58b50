/// <summary>A thing that is hidden in one level of one episode.</summary>
public class DisableMe : Component
{
    public int epNum,
        levelNum;

    protected override void OnStart()
    {
        if (Constant.currentEpisode == epNum && Constant.CurrLevel == levelNum)
            Object.Active = false;
    }
}
