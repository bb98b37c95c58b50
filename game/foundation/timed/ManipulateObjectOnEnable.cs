/// <summary>Switches objects on and off, each after a delay that begins when this component is switched on.</summary>
public class ManipulateObjectOnEnable : TimedSwitches
{
    protected override void OnEnabled() => BeginWaits();
}
