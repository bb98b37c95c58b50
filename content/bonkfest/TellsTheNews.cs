/*
 * Puts one line of news into the label beside it, chosen by level.
 */
namespace Content.Bonkfest;

/// <summary>Announces what's new in a level before the round starts.</summary>
sealed class TellsTheNews : Component
{
    static readonly string[] news =
    [
        "Five hits to pass, thirty for all three stars.",
        "Careful, the cat has borrowed her bun!",
        "And now Jory is wearing one too!",
        "Now half the town is wearing her bun!",
        "Even the dog is wearing her bun. Look at the faces!",
    ];

    /// <summary>
    /// Levels count from 1, so level 1 reads news[0]; a level needs its own line here, or the index
    /// throws.
    /// </summary>
    protected override void OnStart() => Get<Label>()!.Text = news[MiniGameControllers.Level - 1];
}
