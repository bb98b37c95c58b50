/// <summary>A vehicle, such as a delivery van, that drives straight ahead and waits for a while at each stop.</summary>
public class ObjectMovementStraight : Component
{
    public float movementSpeed = 5;
    public AudioClip? movementSound;
    public bool canMove;
    public float waitBeforeMovement = 1,
        interWait = 1;
    public RotateTween?[] tyres = [];
    public AudioSource? audioSou;

    protected override void OnStart()
    {
        audioSou = Get<AudioSource>();
        if (audioSou != null && movementSound != null)
        {
            audioSou.Clip = movementSound;
            audioSou.Play();
        }
        // The vehicle stands until this routine sets canMove, even if the sound is already
        // playing.
        Run(StartMovement(waitBeforeMovement));
    }

    /// <summary>
    /// Used for the first start and after each stop; only the length of the wait differs.
    /// </summary>
    public IEnumerator<Wait> StartMovement(float seconds)
    {
        yield return Wait.Seconds(seconds);
        ToggleTyres(true);
        canMove = true;
    }

    protected override void OnFrame()
    {
        if (canMove)
            Position += Object.Forward * (movementSpeed * Time.Delta);
    }

    protected override void ContactBegan(Collider other)
    {
        // Any other collider is ignored; only the object's name marks a stop.
        if (other.Name != "StopPoint")
            return;
        // Switched off so that the vehicle, still standing in it, isn't halted by it again. It
        // stays off, so a second pass wouldn't stop here.
        other.Object.Active = false;
        canMove = false;
        ToggleTyres(false);
        Run(StartMovement(interWait));
    }

    public void ToggleTyres(bool on)
    {
        // Skips empty places and wheels that have been destroyed.
        foreach (var tyre in tyres)
            if (tyre.Exists())
                tyre.Enabled = on;
    }
}
