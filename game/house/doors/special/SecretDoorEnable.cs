/// <summary>The panel over her secret; in each fifth level somebody has left it open.</summary>
public class SecretDoorEnable : Component
{
    protected override void OnStart()
    {
        if (Constant.CurrLevel == 5)
            Object.Active = false;
    }
}
