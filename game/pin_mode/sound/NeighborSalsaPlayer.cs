namespace PullTheString;

/// <summary>Makes the teacher speak her lines, with moving lips, until she has walked into the prank.</summary>
public class NeighborSalsaPlayer : Component
{
    public record struct ClipDelay(AudioClip clip, float delay = 0);

    public ClipDelay[] clipsData = [];

    [Required]
    public Speech lips = null!;

    [Required]
    public Teacher mainCharacter = null!;

    protected override void OnStart() => Run(PlaySalsaSounds());

    public virtual IEnumerator<Wait> PlaySalsaSounds()
    {
        while (!mainCharacter.isEnemyDown)
        {
            var line = clipsData[0].clip;
            if (GameStateManager.Instance?.GetCurrentGameState() == GameState.GAMEPLAY)
                lips.Say(line = Chance.Of(clipsData).clip);
            yield return Wait.Seconds(line.Seconds + Chance.Between(3f, 9f));
        }
    }
}
