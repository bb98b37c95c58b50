/// <summary>Loads the slingshot with one of its berries, and lets the berry go when the rubber snaps back.</summary>
public class ThrowItemFromSling : Component
{
    public SceneObject[] items = [];

    [Required]
    public SlingShotAction slingShotAction = null!;

    [Fresh]
    public int itemIndex;

    public SceneObject EnableBerry => items[itemIndex];

    protected override void OnEnabled()
    {
        itemIndex = Chance.Between(0, items.Length);
        EnableBerry.Active = true;
    }

    public void ThrowItemToTeacher()
    {
        EnableBerry.Detach();
        var body = EnableBerry.Get<Body>()!;
        body.IsFixed = false;
        body.Push((slingShotAction.pointToThrow - EnableBerry.Position) * slingShotAction.forceToHit);
    }
}
