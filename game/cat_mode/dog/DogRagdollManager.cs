namespace Whiskrun;

/// <summary>Lets the dog's head, legs and tail flop about while it tumbles.</summary>
public class DogRagdollManager : Component
{
    /// <summary>The dog's trunk first, then the limbs joined to it.</summary>
    public List<Body> DogBodytoFreeze = [];

    bool ragdollActive;

    public bool IsRagdollActive() => ragdollActive;

    public void ActivateRagdoll() => Loosen(true);

    /// <summary>Makes the bones follow the animation again.</summary>
    public void DeactivateRagdoll() => Loosen(false);

    void Loosen(bool isLoose)
    {
        ragdollActive = isLoose;
        foreach (var limb in DogBodytoFreeze.Skip(1))
        {
            limb.Velocity = limb.Spin = default;
            limb.IsFixed = !isLoose;
            limb.Get<Collider>()!.Enabled = isLoose;
        }
    }

    /// <summary>The dog flies off as a whole, but each limb kicks in its own way.</summary>
    public void Fling(Vector3 speed, Vector3 spin)
    {
        ActivateRagdoll();
        foreach (var body in DogBodytoFreeze)
        {
            body.Velocity = speed;
            body.Spin = spin + Chance.InSphere(body == DogBodytoFreeze[0] ? 2 : 25);
        }
    }
}
