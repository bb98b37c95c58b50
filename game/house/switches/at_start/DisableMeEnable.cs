/// <summary>A thing that disappears some time after it is shown, in one level of one episode.</summary>
public class DisableMeEnable : Component
{
    public int epNum,
        levelNum;
    public float waitTime;

    protected override void OnEnabled() => Later(nameof(DisableThis), waitTime);

    public void DisableThis()
    {
        if (Constant.currentEpisode == epNum && Constant.CurrLevel == levelNum)
            Object.Active = false;
    }
}
