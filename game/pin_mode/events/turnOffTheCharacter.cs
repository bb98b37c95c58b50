namespace PullTheString;

/// <summary>Takes people out of the picture after a while.</summary>
public class turnOffTheCharacter : Component
{
    public List<Characters> character = [];
    public float delayToTurnOff;

    protected override void OnStart() => this.After(delayToTurnOff, () => character.Select(References.Person).ToArray().Switch(false));
}
