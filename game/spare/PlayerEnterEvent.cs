/// <summary>Marks a place that he walks into; <see cref="PlayerEnterEvents"/> is the one that acts.</summary>
[Spare("By its own rules it does nothing")]
public class PlayerEnterEvent : Component;
