/// <summary>A china figure that bursts into pieces. A tap alone does nothing to it.</summary>
public class destruction : Interactable
{
    /// <summary>The pieces, which are hidden until the figure bursts. Those that aren't its children remain afterwards.</summary>
    public SceneObject[] Chunks = [];
    public SceneObject?[] HidingObjs = [];
    public float ExplosionForce = 200,
        ChunksRotation = 20;

    /// <summary>Seconds from the moment the china figure bursts until its object is removed.</summary>
    public float time_ = 0.2f;
    public SceneObject? FX;

    public override void OnInteraction() { }

    public void Crushing()
    {
        HidingObjs.Switch(false);
        FX.Switch(true);
        // Played with PlayOnce, so that the sound continues after the china figure is gone.
        if (Get<AudioSource>() is { } crash)
            crash.PlayOnce(crash.Clip);
        foreach (var part in (Component?[])[Get<Model>(), Get<Collider>()])
            part?.Enabled = false;
        Get<Body>()?.IsFixed = true;

        foreach (var chunk in Chunks)
        {
            chunk.Active = true;
            chunk.Get<Body>()?.Push(chunk.Forward * -ExplosionForce);
            chunk.Get<Body>()?.Twist((chunk.Forward * Chance.Between(-5f, 5f) + chunk.Right * Chance.Between(-5f, 5f)) * -ChunksRotation);
        }
        Later(nameof(DestructObject), time_);
    }

    public void DestructObject() => Object.Destroy();

    public void LevelComplete() => gameManager?.mhud.ShowLevelWin();
}
