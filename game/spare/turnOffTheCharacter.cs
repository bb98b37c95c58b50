/*
 * Waits for delayToTurnOff after the start, then looks up each listed character's person and
 * switches them off together.
 */
namespace PullTheString;

/// <summary>Hides people after a while.</summary>
[Spare("Boards end in films, which hide people themselves")]
public class turnOffTheCharacter : Component
{
    public List<Characters> character = [];
    public float delayToTurnOff;

    protected override void OnStart() => this.After(delayToTurnOff, () => character.Select(References.Person).ToArray().Switch(false));
}
