namespace Engine;

/// <summary>Marks solid things that the walkable mesh ignores: doors that people open, things that come and go.</summary>
/// <remarks>If this is switched off, they are obstacles from the next <see cref="Navigation.Prepare"/> on.</remarks>
public sealed class Passable : Component;
