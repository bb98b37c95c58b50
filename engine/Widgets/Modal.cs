namespace Engine;

/// <summary>Marks what lies over the game and wants an answer. While one is shown, Escape presses a button in reach or does nothing at all.</summary>
public sealed class Modal : Component;
