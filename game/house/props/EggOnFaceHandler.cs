/// <summary>An egg that lands on a face, sticks for a moment and slides off.</summary>
public class EggOnFaceHandler : Component
{
    public Animator? tween;
    public float startDelay = 1;

    protected override void OnStart()
    {
        Later(nameof(StartTween), startDelay);
        Object.LocalRotation = Quaternion.Identity;
        Object.LocalScale = Vector3.One;
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.EGGSPLAT);
    }

    public void StartTween()
    {
        tween?.Enabled = true;
        Object.Destroy(afterSeconds: 2);
    }
}
