/// <summary>Reports what the player does in the consent popups while the main menu is up.</summary>
public class ConsentEvents : ConsentPopupListener
{
    protected override void Hear(Step step) => Constant.LogDesignEvent("MainMenu:" + step.Event);
}
