namespace Whiskrun;

/// <summary>Outlines a thing while this is switched on, so that the thing isn't mistaken for part of the room.</summary>
public class EnvelopCutSceneWorking : Component
{
    [Required]
    public Model effect = null!;

    protected override void OnEnabled() => effect.Highlight = PickableItem.Hinted;

    protected override void OnDisabled() => effect.Highlight = Color.Clear;
}
