/// <summary>A crate that hovers over her until she has settled down to tea, and then lets a hive fall.</summary>
public class HoneyBeeAction : PlacedProp
{
    /// <summary>The crate's two flaps, and their angles when they are open.</summary>
    [Required]
    public SceneObject RightHand = null!,
        LeftHand = null!;

    public Vector3 rightHandAngle,
        leftHandAngle;

    protected override int PropIndex => 14;
    protected override int? ListIndex => 10;

    protected override void Use()
    {
        Say(propHitOnFaceDialogue[0]);
        Run(OpenLid());
        Later(nameof(DestroyObject), destroyTimeForFaceHit);
    }

    IEnumerator<Wait> OpenLid()
    {
        yield return Wait.Seconds(2.5f);
        React();
        SayLine();
        yield return Wait.Seconds(1);
        hitSource.Play();
        var opening = new TweenOptions { Time = 0.5f, Local = true };
        Tween.Rotate(RightHand, rightHandAngle, opening);
        Tween.Rotate(LeftHand, leftHandAngle, opening);
    }
}
