/// <summary>A magnifying glass that glides over a picture from one detail to the next.</summary>
public class MagnifierCameraTween : Component
{
    public Vector3[] Positions = [];
    public int PosIndex;

    [Required]
    public SceneObject CameraForTween = null!;

    public void MoveTweenNext() => GlideTo(PosIndex + 1);

    public void MoveTweenBack() => GlideTo(PosIndex - 1);

    void GlideTo(int index)
    {
        if (index < 0 || index >= Positions.Length)
            return;
        PosIndex = index;
        Tween.Move(CameraForTween, Positions[index], new() { Ease = Ease.InQuad, Local = true });
    }
}
