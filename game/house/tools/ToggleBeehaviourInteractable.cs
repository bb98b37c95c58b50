using Gloomhall_5;

/// <summary>A switch, a tap or a lid. Each use turns it on or off, and each state has its own events.</summary>
public class ToggleBeehaviourInteractable : EnvironmentInteractable
{
    public bool isToggle;
    public Animator? anim;

    /// <summary>Triggers of the animator.</summary>
    public string toggleOnString = "",
        toggleOffString = "";

    public List<UEventsClass> eventsOnToggledOn = [],
        eventsOnToggledOff = [];

    public override void OnInteraction()
    {
        base.OnInteraction();
        isToggle = !isToggle;
        CallEventsFromSceneEvents(isToggle ? eventsOnToggledOn : eventsOnToggledOff);
        anim?.Trigger(isToggle ? toggleOnString : toggleOffString);
    }

    public void CallEventsFromSceneEvents(List<UEventsClass> eventsListClass)
    {
        foreach (var each in eventsListClass)
            Run(each.CallSceneEventProceed());
    }
}
