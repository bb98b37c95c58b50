/// <summary>Disappears when the player skips the film.</summary>
public class DisableMeOnSkipCinematic : Component
{
    public Assistant? assistant;

    /// <summary>
    /// Gives null once the assistant no longer exists, so OnDisabled can run after it has been
    /// destroyed.
    /// </summary>
    Button? Skip => assistant.Exists() ? assistant.skipBtn.Get<Button>() : null;

    protected override void OnEnabled()
    {
        // Skip depends on this field, so the search comes first.
        assistant = World.Find<Assistant>();
        Skip?.OnClick.AddListener(Disable);
    }

    protected override void OnDisabled() => Skip?.OnClick.RemoveListener(Disable);

    public void Disable() => Object.Active = false;
}
