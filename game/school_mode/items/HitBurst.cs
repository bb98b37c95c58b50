namespace badStundent;

/// <summary>The blot, cloud or stars that appear where a thrown item hits somebody.</summary>
public class HitBurst : Component
{
    [Required]
    public SceneObject effect = null!;

    public void GoOff(SceneObject victim, Vector3 at)
    {
        // The victim's collider is a good deal stouter than the victim, so the effect moves inwards.
        GoOff(Vector3.Lerp(victim.Position with { Y = at.Y }, at, 0.6f), victim);
    }

    /// <param name="on">The victim, who carries the effect along.</param>
    public void GoOff(Vector3 at, SceneObject? on = null)
    {
        var burst = effect.Clone(on, at, Quaternion.Identity);
        burst.Active = true;
        burst.Destroy(2);
    }
}
