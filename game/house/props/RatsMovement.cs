/// <summary>A rat that never stays put.</summary>
public class RatsMovement : Component
{
    [Required]
    public RatManager ratManager = null!;

    protected override void OnStart() => Run(Scurry());

    IEnumerator<Wait> Scurry()
    {
        // If the list is empty when this is checked, the coroutine ends and the rat doesn't move
        // again.
        while (ratManager is { pointsForMovement.Count: > 0 } rats)
        {
            // A run takes 4 to 6 seconds but a new one starts after 3, so the old tween must be
            // stopped or both would pull at the rat. At normal game speed it covers half to three
            // quarters of the way before it turns off.
            Tween.Stop(Object);
            if (Chance.Of(rats.pointsForMovement) is { } point)
            {
                // Only the yaw is kept, so the rat stays level even if the point lies higher or
                // lower.
                Rotation = Turn.Yaw(Turn.PitchYaw(point.Position - Position).Yaw);
                Tween.Move(
                    Object,
                    point.Position,
                    new()
                    {
                        Time = Chance.Between(4, 6),
                        Ease = Ease.Linear,
                        RealTime = true,
                    }
                );
            }
            yield return Wait.Seconds(3);
        }
    }
}
