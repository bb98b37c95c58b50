namespace Whiskrun;

/// <summary>Detaches a thing one second after the scene starts, so that it stays behind when its parent moves on.</summary>
[Spare("In the cat's house, nothing is attached to a thing that moves away")]
public class CatRepositioning : Component
{
    [Required]
    public SceneObject ObjectToUnParent = null!;

    public bool ShouldUnParentObject;

    protected override void OnStart()
    {
        if (ShouldUnParentObject)
            Later(nameof(UnparentObject), 1);
    }

    void UnparentObject() => ObjectToUnParent.Detach();
}
