/// <summary>Switches objects on and off each time it is switched on itself.</summary>
public class ManipulateObjectsOnEnable : ManipulateObjectOnEnable;
