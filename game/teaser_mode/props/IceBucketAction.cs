/// <summary>A bucket of ice water, tipped over her head.</summary>
public class IceBucketAction : PlacedProp
{
    [Required]
    public SceneObject WaterParticle = null!,
        WaterSplatter = null!;

    protected override int PropIndex => 7;
    protected override int? ListIndex => 5;

    protected override void Use()
    {
        Tween.Rotate(Object.Child(0), new(-250, 0, 0), new() { Time = 1.5f });
        SayLine();
        React();
        // The water starts 0.3 seconds into the tilt of 1.5 seconds. Both timers count from here,
        // so destroyTimeForFaceHit must be longer than 0.3, or the bucket is gone before any water
        // shows.
        Later(nameof(ParticleEnable), 0.3f);
        Later(nameof(DestroyObject), destroyTimeForFaceHit);
    }

    public void ParticleEnable()
    {
        hitSource.Play();
        WaterParticle.Active = WaterSplatter.Active = true;
    }
}
