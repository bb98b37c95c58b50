/// <summary>Turns what the teacher sees into a chase, with the sounds that warn the player.</summary>
public class AlertComponent : Component
{
    public SceneObject? target;

    [Required]
    public NeighbourController NController = null!;

    [Required]
    public AudioSource chaseSound = null!;

    [Required]
    public LineOfSight lineOfSight = null!;

    /// <summary>Switched on at the moment she notices him.</summary>
    [Required]
    public SceneObject detectionSound = null!;

    protected override void OnStart() => target = World.WithTag(Constant.TAG.PLAYER);

    public void Alert(SceneObject target)
    {
        // She has just caught him and is turning to him, which would alert her again.
        if (NController.Doing > Doing.Chasing)
            return;
        Logger.Log("Enemy is alert 1");
        Later(nameof(PlayChaseSound), 0.7f);
        detectionSound.Active = true;
        NController.Alert(target, false);
    }

    public void PlayChaseSound() => chaseSound.Play();

    /// <summary>Lets her notice him again.</summary>
    public void StartLookingForTarget()
    {
        lineOfSight.foundPlayer = false;
        EndChaseSound();
    }

    /// <summary>Stops the sound of the chase, or cancels it if it hasn't started yet.</summary>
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
