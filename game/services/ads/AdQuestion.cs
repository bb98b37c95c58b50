/// <summary>A key that helps in play never starts an ad: where the help costs one, this page asks first.</summary>
public class AdQuestion : Component
{
    Action? watch;

    public void Ask(Action watch)
    {
        this.watch = watch;
        Object.Active = true;
    }

    public void Watch() => watch?.Invoke();
}
