/// <summary>Joins the online player to the screen's controls.</summary>
public class ControlsAdapter : Component;
