/// <summary>When the teacher steps up to the bedroom window, it flies open and sets off the bear trap tied to it.</summary>
public class OpenWindow : Component
{
    public SceneObject? Window,
        Trap;

    protected override void OnStart() => Window = World.WithTag("Trap_window");

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY)
            Later(nameof(TrapOn), 0.5f);
    }

    public void TrapOn()
    {
        if (Window.Exists())
            Tween.Rotate(Window, new(0, -90, 0), new() { Local = true });
        Trap?.Get<Animator>()?.Enabled = true;
    }
}
