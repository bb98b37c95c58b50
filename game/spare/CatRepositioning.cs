namespace Whiskrun;

/// <summary>Lets a thing go a second after the start, so that it stays behind when what carried it moves on.</summary>
[Spare("Nothing in the cat's house hangs on what moves away")]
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
