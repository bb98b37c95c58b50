namespace Content.People;

/// <summary>A part of her. While it is shown, so is her skeleton.</summary>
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
