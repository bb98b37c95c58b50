using Gloomhall_5;

/// <summary>A thing's own button leaves the key to the hands while the player looks at something to take, or to use his item on.</summary>
public class YieldsUseKey : Component
{
    protected override void OnFrame()
    {
        var eyes = GameManager.Instance?.playerController?.interactionWithView;
        Get<Button>()!.Key = eyes is { IsPlacerMatched: true } or { interactableItem: ItemCollection } ? Key.None : Key.E;
    }
}
