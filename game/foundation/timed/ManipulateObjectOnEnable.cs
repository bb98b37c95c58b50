/// <summary>Switches objects on and off some time after each time it is switched on itself.</summary>
public class ManipulateObjectOnEnable : TimedSwitches
{
    protected override void OnEnabled() => BeginWaits();
}
