using JoyStickNew;

/// <summary>Water to get into: it splashes, and it carries a child who jumps up past the edge.</summary>
public class PoolWater : Component
{
    /// From the floor of the pool onto the lawn; on land he jumps not quite so high as the water is deep.
    const float JumpInWater = 17,
        SplashLasts = 3,
        BeforeHisEyes = 1;

    /// <summary>Hidden; each that gets in has a copy of it on the surface above him.</summary>
    [Required]
    public SceneObject splashOfBody = null!,
        splashOfThing = null!;

    /// <summary>The child in it, and how he jumps on land.</summary>
    (Controller3DExample Legs, float Jump)? swimmer;

    protected override void ContactBegan(Collider other)
    {
        if (other.IsTrigger)
            return;
        var legs = other.Get<Controller3DExample>();
        var isBody = other is Walker or CapsuleCollider;
        // His own he sees only before him.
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
