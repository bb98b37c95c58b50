/// <summary>Icons at the edge of the screen and signs that hang in the world make room for this widget while it can be seen.</summary>
public class StaysUncovered : Component
{
    public static readonly List<StaysUncovered> Running = [];

    protected override void OnEnabled() => Running.Add(this);

    protected override void OnDisabled() => Running.Remove(this);
}
