/// <summary>Switches objects on and off each time this component is switched on.</summary>
public class ManipulateObjectsOnEnable : ManipulateObjectOnEnable;
