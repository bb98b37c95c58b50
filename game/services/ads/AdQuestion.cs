/// <summary>Asks the player before showing an ad in return for help, so that a key pressed in play never starts an ad.</summary>
public class AdQuestion : Component
{
    /// <summary>What he gets for the ad.</summary>
    [Required]
    public Label promise = null!;

    Action? watch;

    /// <param name="thing">What the ad pays for, if the question's own text doesn't say it.</param>
    public void Ask(Action watch, string? thing = null)
    {
        this.watch = watch;
        if (thing != null)
            promise.Text = $"Then you get the {thing.ToLowerInvariant()}.";
        Object.Active = true;
    }

    public void Watch() => watch?.Invoke();
}
