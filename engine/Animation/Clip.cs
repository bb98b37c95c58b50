namespace Engine;

/// <summary>A movement with its events. What it moves differs: the pose of a body, or the parts of a thing.</summary>
public abstract class Clip : Asset
{
    public Script Script { get; protected init; } = new();
    public float Length => Script.Length;

    /// <summary>True for a clip that goes on until another takes its place.</summary>
    public bool Loops => Script.LoopsFrom != null;
}
