namespace Content.School;

/// <summary>A handle at which its wearer tugs with both hands.</summary>
sealed class Grabbed : Component
{
    Figure? wearer;

    protected override void OnEnabled()
    {
        wearer = InParents<Figure>()!;
        wearer.Reaches(Bone.LeftHand, Object, new(-0.03f, 0.19f, 0), seconds: 0.6f);
        wearer.Reaches(Bone.RightHand, Object, new(0.03f, 0.27f, 0), seconds: 0.6f);
    }

    protected override void OnDisabled() => wearer?.LetsGo();
}
