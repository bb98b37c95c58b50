/// <summary>The panel that usually hides the secret door in the cellar. In the fifth level of each episode, it is missing.</summary>
public class SecretDoorEnable : Component
{
    protected override void OnStart()
    {
        if (Constant.CurrLevel == 5)
            Object.Active = false;
    }
}
