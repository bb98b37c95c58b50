namespace badStundent;

/// <summary>The blot, cloud or stars with which a thrown thing arrives on somebody.</summary>
public class HitBurst : Component
{
    [Required]
    public SceneObject effect = null!;

    public void GoOff(SceneObject victim, Vector3 at)
    {
        // What is hit is a good deal stouter than what is seen of him.
        GoOff(Vector3.Lerp(victim.Position with { Y = at.Y }, at, 0.6f), victim);
    }

    /// <param name="on">Whom it moves with.</param>
    public void GoOff(Vector3 at, SceneObject? on = null)
    {
        var burst = effect.Clone(on, at, Quaternion.Identity);
        burst.Active = true;
        burst.Destroy(2);
    }
}
