namespace Content.Teacher;

/// <summary>
/// She wears a different costume each time a level begins. But if the level's films dress or dye her,
/// she wears her usual clothes, because the films were made for those.
/// </summary>
sealed class HerWardrobe : Component
{
    /// <summary>The material of her clothes, which she shares with her doubles in the films.</summary>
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
