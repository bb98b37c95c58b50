/// <summary>The teacher is mute while this is on.</summary>
public class DameVorlaVoiceManipulation : Component
{
    Speech? lipSync;

    protected override void OnWake() => lipSync = World.Find<Speech>();

    protected override void OnEnabled() => SwitchVoice(false);

    protected override void OnDisabled() => SwitchVoice(true);

    /// <summary>
    /// Mutes her through the first child of the object that holds the Speech, leaving the Speech
    /// itself on; without a child, nothing changes.
    /// </summary>
    void SwitchVoice(bool on)
    {
        if (lipSync.Exists() && lipSync.Object.ChildCount > 0)
            lipSync.Object.Child(0).Active = on;
    }
}
