using static InLevel;

/// <summary>Calls the teacher during the hair-dye prank. The small picture on the HUD shows her only once she has arrived.</summary>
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
