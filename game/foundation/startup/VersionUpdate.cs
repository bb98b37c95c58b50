/// <summary>Shows the game's version on its label.</summary>
public class VersionUpdate : Component
{
    protected override void OnStart()
    {
        if (Get<Label>() is { } label)
            label.Text = "V" + Device.Version;
    }
}
