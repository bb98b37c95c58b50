namespace Whiskrun;

/// <summary>Outlines the cord of the attic's hatch, or its ladder, so that it isn't mistaken for part of the room.</summary>
public class EnvelopCutSceneWorking : Component
{
    [Required]
    public Model effect = null!;

    protected override void OnEnabled() => effect.Highlight = PickableItem.Hinted;

    protected override void OnDisabled() => effect.Highlight = Color.Clear;
}
