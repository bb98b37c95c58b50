namespace Engine;

/// <summary>A movement with its events. Some clips move the pose of a body, others the parts of a thing.</summary>
public abstract class Clip : Asset
{
    public Script Script { get; protected init; } = new();
    public float Length => Script.Length;

    /// <summary>True for a clip that goes on until another clip replaces it.</summary>
    public bool Loops => Script.LoopsFrom != null;
}
