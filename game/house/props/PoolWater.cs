using JoyStickNew;

/// <summary>Water that people and things can get into. It splashes, and a child in it can jump out over the edge.</summary>
public class PoolWater : Component
{
    /// In the water, a child jumps high enough to get from the bottom of the pool onto the lawn. An ordinary jump is too low for that.
    const float JumpInWater = 17,
        SplashLasts = 3,
        BeforeHisEyes = 1;

    /// <summary>Hidden splashes. When somebody or something gets into the water, a copy of one is shown on the surface above.</summary>
    [Required]
    public SceneObject splashOfBody = null!,
        splashOfThing = null!;

    /// <summary>The child in the water, and the force of his jump on land, which he gets back when he leaves the water.</summary>
    (Controller3DExample Legs, float Jump)? swimmer;

    protected override void ContactBegan(Collider other)
    {
        if (other.IsTrigger)
            return;
        var legs = other.Get<Controller3DExample>();
        var isBody = other is Walker or CapsuleCollider;
        // The player sees his own splash only if it is in front of him.
        var at = other.Position + (legs?.mainCamera.Forward * BeforeHisEyes ?? default);
        var splash = (isBody ? splashOfBody : splashOfThing).Clone(Object);
        splash.Position = at with { Y = splash.Position.Y };
        splash.Active = true;
        splash.Destroy(SplashLasts);
        if (legs == null)
            return;
        swimmer = (legs, legs.jumpForce);
        legs.jumpForce = JumpInWater;
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Get<Controller3DExample>() != null)
            GetsOut();
    }

    protected override void OnDisabled() => GetsOut();

    void GetsOut()
    {
        if (swimmer is var (legs, jump) && legs.Exists())
            legs.jumpForce = jump;
        swimmer = null;
    }
}
