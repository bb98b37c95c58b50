/*
 * Puts bubbles beside heads and registers the wishes with the referee. Add picks the hero and
 * makes the bubbles for a level's goals, Over does the same for a single person without the
 * referee, and both build them with Thought. Speech is separate: it sizes a sign to fit its words.
 */
namespace PullTheString;

/// <summary>Thought and speech bubbles beside people's heads. They show the player the goal without words.</summary>
static class Bubbles
{
    /// <summary>
    /// Each mishap that a level uses as a prank needs an entry here, or the lookup in Add throws.
    /// </summary>
    static readonly Dictionary<Mishap, Picture> pranks = new()
    {
        [Mishap.Soaked] = Toys.Water,
        [Mishap.Slimed] = Toys.Slime,
        [Mishap.Burnt] = Toys.Flame,
        [Mishap.Bonked] = Toys.Rock,
        [Mishap.Stung] = Toys.Hive,
        [Mishap.Caked] = Toys.Cake,
        [Mishap.Blasted] = Toys.Bomb,
        [Mishap.Spiked] = Toys.Spikes,
        [Mishap.Pecked] = Toys.Crow,
        [Mishap.Punched] = Toys.Fist,
    };

    public static void Add(SceneObject level, Referee referee, IEnumerable<Characters> cast, bool hasBanana)
    {
        var hero = referee.Hero = cast.Contains(Characters.JORY) ? Characters.JORY : Characters.PARRIN;
        // Only the first goal that applies is shown: coins, then Welna, then the door.
        var wish =
            referee.CoinsWanted > 0 ? Stickers.Coin
            : referee.WantsWelna ? Toys.Heart
            : referee.Door != null ? Toys.Door
            : null;
        if (wish != null)
            referee.Wishes.Add(new(hero, null, Thought(level, new() { Who = hero }, wish, isTarget: false)));
        // The gorilla's banana is left out if the first prank is a punch; an empty list of pranks
        // allows it.
        if (hasBanana && referee.Pranks is [not Mishap.Punched, ..] or [] && cast.Contains(Characters.GORILLA))
            referee.Wishes.Add(
                new(Characters.GORILLA, null, Thought(level, new() { Who = Characters.GORILLA }, Toys.Banana, isTarget: false))
            );
        // The index moves each further bubble 0.66 down, to 0.12, -0.54, -1.2 and so on.
        foreach (var (index, prank) in referee.Pranks.Index())
            referee.Wishes.Add(
                new(Characters.TEACHER, prank, Thought(level, new() { Who = Characters.TEACHER }, pranks[prank], isTarget: true, index))
            );
    }

    /// <summary>Adds a thought bubble over somebody in an <see cref="OlderLevel"/>, until the object `until` is shown.</summary>
    public static void Over(SceneObject person, SceneObject level, Picture picture, bool isTarget, SceneObject until) =>
        until.WhenShown(Call.Switch(Thought(level, new() { Target = PinPeople.FaceOf(person) }, picture, isTarget), false));

    /// <param name="isTarget">True if the picture shows what has to hit her, instead of what she wishes for.</param>
    static SceneObject Thought(SceneObject level, Follows head, Picture picture, bool isTarget, int below = 0)
    {
        var thought = level.Part(CloseUp.Thought);
        head.Aside = 0.66f;
        thought.Add(head);
        var bubble = thought.Part("Bubble", new(0, 0.12f - below * 0.66f));
        bubble.Add(new Sways { Stretch = 0.03f, Pace = 3 });
        bubble.Cutout(isTarget ? Toys.Target : Toys.Cloud, 0.82f, Depth.Bubble + 0.02f);
        // Is 0.01 nearer to the camera than the backdrop, so it is drawn in front.
        bubble.Cutout(picture, 0.52f, Depth.Bubble + 0.01f);
        return thought;
    }

    public static void Speech(SceneObject at, string says)
    {
        var sign = at.Part("Speech").Sign("Words");
        // Measures the words first, then adds 8 % and 70 for the margins: 400 becomes 502.
        var wide = new Label { Text = says, Size = 54 }.TextWidth * 1.08f + 70;
        var bubble = sign.Area("Bubble", 0, 250, wide, 96);
        bubble.Add(
            new Tile
            {
                Tone = Tone.Cream,
                Lip = 8,
                Rim = 0,
                TakesPointer = false,
            }
        );
        bubble.Add(new Pops { After = 0.25f });
        bubble.Add<SpeechBubble>();
        bubble.Text(says, 54, 0, 0, wide - 20, 90).Wraps = false;
    }
}
