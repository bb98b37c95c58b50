/// <summary>A thing, such as a pumpkin hat, that sits on a head until it is thrown off.</summary>
public class PickObject : Component
{
    public HUD? mHud;

    /// <summary>1 once the thing has landed on a head.</summary>
    public int val;

    protected override void OnStart() => mHud = HUD.Instance;

    protected override void OnEnabled() => HUD.ThrowObjectByForce += ThrowObject;

    protected override void OnDisabled() => HUD.ThrowObjectByForce -= ThrowObject;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != "Head")
            return;
        val = 1;
        Object.SetParent(other.Object);
        Object.LocalRotation = other.Object.LocalRotation;
        if (other.Object.ChildCount > 0)
            Position = other.Object.Child(0).Position;
    }

    public void ThrowObject()
    {
        if (val != 1)
            return;
        Object.Detach();
        Get<BoxCollider>()?.Enabled = false;
        Get<SteadyPush>()?.Enabled = true;
        if (Get<Body>() is { } body)
        {
            body.IsFixed = false;
            body.HasGravity = true;
        }
        Later(nameof(DisableObject), 2);
    }

    public void DisableObject() => Object.Destroy();
}
