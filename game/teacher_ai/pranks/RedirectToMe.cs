/// <summary>A place that draws the teacher when it is switched on.</summary>
public class RedirectToMe : Component;
