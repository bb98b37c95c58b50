namespace Content.Teacher;

/// <summary>
/// Her clothes are different each time. But in a level whose jokes dress or dye her, she wears the clothes they were made for.
/// </summary>
sealed class HerWardrobe : Component
{
    /// <summary>The material of all her figures, even those in films.</summary>
    public Material cloth = null!;

    public Picture usual = null!;

    protected override void OnWake()
    {
        if (GameManager.Instance?.levelSpawner.currentLevelObject is { } level && DressesHer(level.Object))
            cloth.Picture = usual;
    }

    protected override void OnDestroyed() => cloth.Picture = usual;

    static bool DressesHer(SceneObject level) =>
        level
            .AllInChildren<Punchline>()
            .Exists(film => film.beats.Exists(beat => beat is StainBeat { material: not null, who.IsActor: true }));
}
