/// <summary>A whole cream cake, icing first.</summary>
public class CakeAction : ThrownProp
{
    protected override int PropIndex => 3;
    protected override int? ListIndex => 1;

    protected override Vector3 Target(RayHit hit) =>
        hit.Object.Tag == Constant.TAG.FACE ? hit.Object.Position : Events.GetCakeOnBodyPosition(hit.Point);

    public override void Throw(Vector3 at, float force)
    {
        Tween.Rotate(Object.Child(0), new(90, 0, 0), new() { Time = 0.1f });
        base.Throw(at, force);
    }

    protected override void Hits(string zone)
    {
        base.Hits(zone);
        // Hides only the child, 0.2 seconds after the hit. The prop itself stays until the
        // DestroyObject call that ApplyObject scheduled at the throw, and that call also clears
        // the choice on the bar.
        Later(nameof(DisableMesh), 0.2f);
    }

    public void DisableMesh() => Object.Child(0).Active = false;
}
