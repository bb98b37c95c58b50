namespace Content.Teacher;

/// <summary>Her clothes differ from play to play. Where a level's jokes dress or dye her, she comes in the ones that they were made for.</summary>
sealed class HerWardrobe : Component
{
    /// <summary>All her likenesses are made of it, those in films too.</summary>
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
