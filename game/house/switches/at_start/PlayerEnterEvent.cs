/// <summary>Marks a place that he walks into; <see cref="PlayerEnterEvents"/> is the one that acts.</summary>
public class PlayerEnterEvent : Component;
