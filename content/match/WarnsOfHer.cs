namespace Content.Match;

/// <summary>Warns the thief while she could reach him in a few seconds: his radar shows her face, with a word below it.</summary>
sealed class WarnsOfHer : Component
{
    const float Near = 15,
        LooksEvery = 0.25f;

    [Required]
    public SceneObject Word = null!;

    Radar radar = null!;

    protected override void OnWake()
    {
        radar = Get<Radar>()!;
        radar.radarBlip3Tag = Constant.TAG.ENEMY;
        radar.radarBlip3Texture = Pictures.Snapshots.HerGlare;
    }

    protected override void OnEnabled() => Every(nameof(Look), 0, LooksEvery);

    void Look()
    {
        var match = GameManagerMultiplayer.Instance!;
        var she = match.BotClone ?? GameManagerMultiplayer.Neighbour?.Object;
        var isNear = match.IsInPlay && she.Exists() && Navigation.Metres(match.mControlsAdapter!.Position, she.Position) < Near;
        radar.radarBlip3Active = isNear;
        Word.Active = isNear;
    }

    protected override void OnDisabled()
    {
        Cancel(nameof(Look));
        Word.Active = false;
    }
}
