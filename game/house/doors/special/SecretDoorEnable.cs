/// <summary>The panel over the teacher's secret. In the fifth level of each episode somebody has left it open.</summary>
public class SecretDoorEnable : Component
{
    protected override void OnStart()
    {
        if (Constant.CurrLevel == 5)
            Object.Active = false;
    }
}
