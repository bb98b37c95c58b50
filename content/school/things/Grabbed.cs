namespace Content.School;

/// <summary>A plunger on a face:
/// its wearer tugs with both hands until it pops off, leaves a ring on his face, and lands on top of his head.</summary>
sealed class Grabbed : Component
{
    const float PopsAfter = 1.6f,
        Flies = 0.6f;

    public Vector3 OnTop;

    [Required]
    public SceneObject Ring = null!;

    Figure? wearer;
    Vector3 onFace;
    float began;

    protected override void OnWake() => onFace = Object.LocalPosition;

    protected override void OnEnabled()
    {
        began = Time.Now;
        wearer = InParents<Figure>()!;
        wearer.Reaches(Bone.LeftHand, Object, new(-0.04f, 0.17f, 0.02f), seconds: 0.6f);
        wearer.Reaches(Bone.RightHand, Object, new(0.04f, 0.23f, 0.02f), seconds: 0.6f);
    }

    protected override void OnLateFrame()
    {
        var share = Math.Clamp((Time.Now - began - PopsAfter) / Flies, 0, 1);
        if (share > 0 && !Ring.Active)
        {
            wearer!.LetsGo(0.1f);
            Ring.Active = true;
        }
        Object.LocalPosition = Vector3.Lerp(onFace, OnTop, share) + new Vector3(0, 1, 0.8f) * share * (1 - share);
        Object.LocalRotation = Turn.Of(90 - 450 * share, 0);
    }

    protected override void OnDisabled()
    {
        wearer?.LetsGo();
        Ring.Active = false;
    }
}
