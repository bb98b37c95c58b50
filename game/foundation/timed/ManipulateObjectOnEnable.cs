/// <summary>Switches objects on and off, each time counted from when it is switched on itself.</summary>
public class ManipulateObjectOnEnable : TimedSwitches
{
    protected override void OnEnabled() => BeginWaits();
}
