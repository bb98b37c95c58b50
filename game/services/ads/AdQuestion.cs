/// <summary>Asks the player before showing an ad in return for help, so that a key pressed in play never starts an ad.</summary>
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
