using static InLevel;

/// <summary>Stops the teacher in her tracks where a booster hits her, so that she can't run away from it.</summary>
public class EnableCollider : Component
{
    public float timer = 1;

    protected override void OnStart()
    {
        foreach (var source in World.WithName("MakeMindForIceSki1(Clone)")?.AllInChildren<AudioSource>() ?? [])
            source.Stop();
        Hold(true);
        Later(nameof(LetGo), timer);
    }

    protected override void OnDisabled()
    {
        if (IsPending(nameof(LetGo)))
            LetGo();
    }

    void LetGo() => Hold(false);

    static void Hold(bool on)
    {
        Hub.neighbourController.NavAgent.IsStopped = on;
        Hub.neighbourController.boosterCollider.Switch(on);
    }
}
