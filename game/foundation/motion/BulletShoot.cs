/// <summary>Something that has been fired, such as a stray firework rocket. It flies west, faster and faster.</summary>
public class BulletShoot : Component
{
    public Body? rigidbody;
    public float BulletSpeed = 2;

    protected override void OnStart() => rigidbody = Get<Body>();

    protected override void OnFrame()
    {
        if (rigidbody.Exists())
            rigidbody.Push(-Vector3.UnitX * (BulletSpeed * Time.Delta), PushKind.Speed);
    }
}
