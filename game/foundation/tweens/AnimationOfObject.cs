/// <summary>Turns another object out and back when switched on, like a lid that opens for a moment.</summary>
public class AnimationOfObject : Component
{
    public SceneObject? ObjectToAnimate;
    public Vector3 AnimationAngle,
        PreviousAngle;

    protected override void OnEnabled() => Run(OutAndBack());

    IEnumerator<Wait> OutAndBack()
    {
        yield return Wait.Seconds(0.01f);
        TurnTo(AnimationAngle, 0.2f);
        yield return Wait.Seconds(0.5f);
        TurnTo(PreviousAngle, 0.5f);
    }

    void TurnTo(Vector3 angles, float seconds)
    {
        if (ObjectToAnimate.Exists())
            Tween.Rotate(ObjectToAnimate, angles, new() { Time = seconds, Local = true });
    }
}
