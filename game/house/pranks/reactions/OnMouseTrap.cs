/// <summary>A mouse trap that snaps shut on the teacher's hand.</summary>
public class OnMouseTrap : Component
{
    public static event Action? OnMouseTrapEnable;

    public SceneObject? hand;
    public HUD? mHud;

    protected override void OnStart()
    {
        hand = World.WithTag("RightHand");
        mHud = HUD.Instance;
    }

    protected override void ContactBegan(Collider other)
    {
        // The contact is checked by the object's name, whereas OnStart finds the hand by its tag.
        if (other.Name != "RightHand")
            return;
        OnMouseTrapEnable?.Invoke();
        // The trap's first child is hidden and the hand's first child is shown in its place, so
        // the order of the children matters on both objects.
        if (Object.ChildCount > 0)
            Object.Child(0).Active = false;
        if (other.Object.ChildCount > 0)
            other.Object.Child(0).Active = true;
        Later(nameof(levelWinSituation), 5);
    }

    public void levelWinSituation() => mHud?.ShowLevelWin();
}
