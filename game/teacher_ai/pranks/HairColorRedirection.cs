using static InLevel;

/// <summary>She comes with a new hair colour; the small camera shows her only once she is there.</summary>
public class HairColorRedirection : RedirectToMe
{
    protected override void OnEnabled()
    {
        ShowSmallCamera(false);
        base.OnEnabled();
    }

    public override void ActionOnReach()
    {
        ShowSmallCamera(true);
        base.ActionOnReach();
    }

    static void ShowSmallCamera(bool on)
    {
        Hub.neighbourController.secondaryCamera.Active = on;
    }
}
