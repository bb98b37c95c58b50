namespace Engine;

/// <summary>Marks solid things that the walkable mesh ignores: doors that people open, things that come and go.</summary>
/// <remarks>If this component is switched off, the things become obstacles at the next <see cref="Navigation.Prepare"/>.</remarks>
public sealed class Passable : Component;
