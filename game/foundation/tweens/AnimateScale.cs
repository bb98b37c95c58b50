/// <summary>Pops from one size to another when switched on.</summary>
public class AnimateScale : Component
{
    public Vector3 StartScale,
        ScaleToAnimate;

    Vector3 originalScale;

    protected override void OnEnabled()
    {
        originalScale = Object.LocalScale;
        Pop(StartScale, ScaleToAnimate);
    }

    /// <summary>Returns to the size it had before it was switched on.</summary>
    public void MoveToOriginalTransform() => Pop(ScaleToAnimate, originalScale);

    void Pop(Vector3 from, Vector3 to)
    {
        Object.LocalScale = from;
        Tween.Scale(Object, to, new() { Time = 0.5f, Ease = Ease.OutBounce });
    }
}
