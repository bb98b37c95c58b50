using static InLevel;

/// <summary>A guard dog. It runs at the player when he comes near, trots back to its post or bowl when he leaves,
/// and falls asleep after a cup of milky coffee.</summary>
public class DogManager : Component
{
    const float Reaction = 0.5f,
        BitingDistance = 2,
        Arrived = 1,
        Trot = 1;

    public SceneObject? CurrentTarget,
        FoodPoint;

    [Required]
    public SceneObject GuardPoint = null!;

    public SceneObject? Dog;

    [Required]
    public Agent agent = null!;

    [Required]
    public ClipPlayer anim = null!;

    public float speed;

    /// <summary>The names of the dog's clips. The one called "Death" shows it asleep.</summary>
    public string Walk = "Walk",
        Death = "Death",
        Attack = "Attack",
        Stay = "Stay",
        Eating = "Eating";
    public new string Run = "Run";
    public bool AgressiveAnimal,
        isMoving,
        foodFinding;

    /// <summary>True if the dog will fall asleep when it gets to the cup of coffee.</summary>
    public bool isSleep;
    public float AttackSpeed = 7;
    public bool Detected;
    public SceneObject? Player;
    public SceneEvent? OncollisionEvent,
        OnSleepEvent;

    float awakeFrom;

    protected override void OnStart()
    {
        Dog = Object;
        CurrentTarget = GuardPoint;
        speed = agent.Speed;
        awakeFrom = Time.Now + Reaction;
        anim.Play(Stay);
    }

    protected override void OnFrame()
    {
        if (Time.Now >= awakeFrom)
            CheckDetect();
    }

    public void CheckDetect()
    {
        if (AgressiveAnimal && Detected && Player.Exists())
        {
            agent.Destination = Player.Position;
            if (agent.Remaining < BitingDistance)
                Go(Attack, Trot);
            else if (agent.Remaining > BitingDistance)
                Go(Run, AttackSpeed);
        }
        if (!isMoving || Detected || agent.Remaining >= Arrived)
            return;
        isMoving = false;
        anim.Play(foodFinding ? Eating : Stay);
        if (foodFinding)
            TurnLike(FoodPoint);
        else
            Later(nameof(resetPos), Reaction);
    }

    // -- people who come near or leave

    protected override void ContactBegan(Collider other)
    {
        if (!AgressiveAnimal)
            return;
        if (other.Tag == Constant.TAG.PLAYER)
        {
            Detected = true;
            Player = other.Object;
            Go(Run, AttackSpeed);
            Get<AudioSource>()?.Play();
        }
        else if (other.Tag == "coffee" && isSleep)
            sleep();
        else if (other.Tag == "coffee")
            MoveTowardsGuardPos();
    }

    protected override void ContactEnded(Collider other)
    {
        if (!AgressiveAnimal || other.Tag != Constant.TAG.PLAYER)
            return;
        Detected = false;
        if (foodFinding)
            MoveTowardsFood();
        else
            MoveTowardsGuardPos();
    }

    protected override void Collided(Collision collision)
    {
        if (AgressiveAnimal && collision.Other.Tag == Constant.TAG.PLAYER)
            OncollisionEvent?.Invoke();
    }

    // -- the dog's moves

    public void MoveTowardsFood() => HeadFor(FoodPoint ?? GuardPoint);

    public void MoveTowardsGuardPos() => HeadFor(GuardPoint);

    public void Walking()
    {
        isMoving = true;
        Go(Walk, Trot);
    }

    public void resetPos() => TurnLike(GuardPoint);

    public void IsSleepCheck() => isSleep = true;

    public void sleep()
    {
        // Cancels any walk that is about to begin, or the dog would walk in its sleep.
        CancelAll();
        isMoving = false;
        Go(Death, 0);
        OnSleepEvent?.Invoke();
    }

    public void DeathDestroy()
    {
        Hub.shouldReleaseMemory = true;
        Object.Destroy();
    }

    void HeadFor(SceneObject place)
    {
        Later(nameof(Walking), Reaction);
        CurrentTarget = place;
        agent.Destination = place.Position;
    }

    void Go(string clip, float pace)
    {
        agent.Speed = pace;
        anim.Play(clip);
    }

    /// <summary>Turns the dog to face the same way as the given place.
    /// It stops first, because its last steps would turn it away again.</summary>
    void TurnLike(SceneObject? place)
    {
        if (Detected || place == null)
            return;
        agent.ClearPath();
        Tween.Rotate(Object, place.Angles, new() { Time = Reaction });
    }
}
