/// <summary>Shows its object only once: when the level is played again, the object stays hidden.</summary>
public class ToldOnce : Component
{
    /// <summary>The name under which this is remembered.</summary>
    public string key = "";

    protected override void OnEnabled()
    {
        var told = Saved.Told(key);
        // Earlier versions saved it under the bare name.
        if (told.IsOn || PreferenceManager.GetFunctionStatus(key) != 0)
            Object.Active = false;
        told.IsOn = true;
    }
}
