/// <summary>Plays a sound now and then, such as a creaking board or a crow, but not while the `Target` is near.</summary>
public class RandomSounds : Component
{
    const float Near = 2.5f;

    public List<AudioClip?> duringPatroling = [];
    public SceneObject? Target;

    /// <summary>The index of the last clip picked.</summary>
    public int randomMusic;

    public float randomTime = 12,
        timeCounter;

    protected override void OnFrame()
    {
        if (Target.Exists() && Vector3.Distance(Position, Target.Position) <= Near)
            return;
        if (timeCounter > randomTime)
        {
            randomTime = Chance.Between(6f, 18f);
            timeCounter = 0;
            randomMusic = Chance.Between(0, 3);
            Sound.PlayAt(duringPatroling.ElementAtOrDefault(randomMusic), Position);
        }
        timeCounter += Time.Delta;
    }
}
