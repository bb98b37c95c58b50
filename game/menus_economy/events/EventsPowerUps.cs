/// <summary>The power-up buttons of the flag-capture game.</summary>
public class EventsPowerUps : Component;
