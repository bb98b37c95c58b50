namespace Whiskrun;

/// <summary>Outlines the cord of the attic's hatch from the start, so that it isn't mistaken for part of the room.</summary>
public class EnvelopCutSceneWorking : Component
{
    [Required]
    public Model effect = null!;

    protected override void OnStart() => effect.Highlight = PickableItem.Hinted;
}
