namespace Engine;

/// <summary>Marks solid things that the walkable mesh is baked without: doors that she opens, things that come and go.</summary>
public sealed class Passable : Component;
