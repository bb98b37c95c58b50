/*
 * Lets a character's props be looked up by an enum value instead of by a direct reference.
 */
namespace PullTheString;

public enum GeneralItemname
{
    Beehive,
    Jory,
    Welna,
    HumanCage,
    Bouquet,
    Banana,
    StunnedStarsParticles,
    Crow,
    BeehiveinHand,
    ToyGun,
    SlingShot,
}

/// <summary>The things that a character can wear or hold.</summary>
public class CharacterItems : Component
{
    public record Items(GeneralItemname name, SceneObject prop);

    public List<Items> items = [];

    /// <summary>
    /// Returns the first match if a name is listed twice, and null if it is not listed.
    /// </summary>
    public SceneObject? GetGameObectWithName(GeneralItemname name) => items.Find(item => item.name == name)?.prop;
}
