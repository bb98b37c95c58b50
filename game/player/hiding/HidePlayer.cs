/*
 * Finds the model by its exact name among the player's descendants and deactivates it; disabling
 * this component doesn't bring it back.
 */
using static InLevel;

/// <summary>Hides the player's own body when switched on.</summary>
public class HidePlayer : Component
{
    protected override void OnEnabled()
    {
        if (Hub.player is { } player && FindBelow(player, "CharacterModel") is { } model)
            model.Active = false;
    }

    static SceneObject? FindBelow(SceneObject at, string name)
    {
        // Each child's whole subtree is searched before its next sibling, so a deeper match can
        // win over a shallower one.
        foreach (var child in at.Children)
            if ((child.Name == name ? child : FindBelow(child, name)) is { } found)
                return found;
        return null;
    }
}
