namespace Gloomhall_5;

/// <summary>Something the player can look at and use.</summary>
public class InteractableItem : Item
{
    /// <summary>An invisible copy in a level's template that carries the level's settings for an object of the house.</summary>
    public bool isLevelObject;

    /// <summary>For such a copy: the object of the house that took its settings.</summary>
    public SceneObject? referringGameObject;
}
