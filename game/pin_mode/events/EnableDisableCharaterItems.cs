namespace PullTheString;

/// <param name="delay">In seconds.</param>
public record struct DependentItems(Characters name, GeneralItemname item, bool ShouldActive = true, float delay = 0);

/// <summary>Shows or hides the clothes and props of characters, each after its own delay.</summary>
public class EnableDisableCharaterItems : Component
{
    public List<DependentItems> characterItemInfo = [];

    protected override void OnStart()
    {
        foreach (var (who, item, isShown, delay) in characterItemInfo)
            if (References.Person(who).Get<CharacterItems>()?.GetGameObectWithName(item) is { } prop)
                this.After(delay, () => prop.Active = isShown);
    }
}
