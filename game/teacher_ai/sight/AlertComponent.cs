/// <summary>Turns what the teacher sees into a chase, with the sounds that tell the player of it.</summary>
public class AlertComponent : Component
{
    public SceneObject? target;

    [Required]
    public NeighbourController NController = null!;

    [Required]
    public AudioSource chaseSound = null!;

    [Required]
    public LineOfSight lineOfSight = null!;

    /// <summary>Shown for the moment in which she notices him.</summary>
    [Required]
    public SceneObject detectionSound = null!;

    protected override void OnStart() => target = World.WithTag(Constant.TAG.PLAYER);

    public void Alert(SceneObject target)
    {
        // She turns to whom she has caught, and sees him anew.
        if (NController.Doing > Doing.Chasing)
            return;
        Logger.Log("Enemy is alert 1");
        Later(nameof(PlayChaseSound), 0.7f);
        detectionSound.Active = true;
        NController.Alert(target, false);
    }

    public void PlayChaseSound() => chaseSound.Play();

    /// <summary>She may notice him again.</summary>
    public void StartLookingForTarget()
    {
        lineOfSight.foundPlayer = false;
        EndChaseSound();
    }

    /// <summary>A chase may be over before its sound has begun.</summary>
    public void EndChaseSound()
    {
        Cancel(nameof(PlayChaseSound));
        chaseSound.Stop();
    }

    public void StopLookingForTarget()
    {
        chaseSound.Stop();
        detectionSound.Active = false;
    }
}
