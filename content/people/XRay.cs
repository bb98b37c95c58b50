namespace Content.People;

/// <summary>Shows her skeleton for as long as this object, which is attached to her, is shown.</summary>
sealed class XRay : Component
{
    SceneObject? bones;

    protected override void OnEnabled()
    {
        bones = InParents<Figure>()!.Object.Child(HerSkeleton.Name)!;
        bones.Active = true;
    }

    protected override void OnDisabled()
    {
        if (bones.Exists())
            bones.Active = false;
    }
}
