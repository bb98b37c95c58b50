namespace Whiskrun;

/// <summary>Outlines a thing from the start, so that it isn't mistaken for part of the room.</summary>
public class EnvelopCutSceneWorking : Component
{
    [Required]
    public Model effect = null!;

    protected override void OnStart() => effect.Highlight = PickableItem.Hinted;
}
