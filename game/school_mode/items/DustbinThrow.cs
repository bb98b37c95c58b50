/// <summary>A thrown dustbin spills what was in it.</summary>
public class DustbinThrow : Component
{
    public List<SceneObject> itemsInside = [];

    public void ShowTrash()
    {
        foreach (var trash in itemsInside)
        {
            var spilt = trash.Clone(position: Position + Vector3.UnitY * 0.2f);
            spilt.Active = true;
            spilt.Get<Body>()!.Velocity = Chance.InSphere(1.5f) + Vector3.UnitY;
            spilt.Destroy(30);
        }
    }
}
