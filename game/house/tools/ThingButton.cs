using Gloomhall_5;

/// <summary>A thing's own button. It is not seen in films, and leaves the key to the hands while the player looks at something to take or to use his item on.</summary>
public class ThingButton : Component
{
    protected override void OnFrame()
    {
        InParents<Canvas>()!.Enabled = Camera.Main is not { Far: <= 1 };
        var eyes = GameManager.Instance?.playerController?.interactionWithView;
        Get<Button>()!.Key = eyes is { IsPlacerMatched: true } or { interactableItem: ItemCollection } ? Key.None : Key.E;
    }
}
