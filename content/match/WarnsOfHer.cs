namespace Content.Match;

/// <summary>On the thief's radar: while his opponent is near, her face is shown there, and a word below it.</summary>
sealed class WarnsOfHer : Component
{
    public const float Near = 15;

    /// <summary>What is on the next floor is a long way off.</summary>
    public static float Way(Vector3 from, Vector3 to) => ((to - from) * new Vector3(1, 3, 1)).Length();

    [Required]
    public SceneObject Word = null!;

    Radar radar = null!;

    protected override void OnWake()
    {
        radar = Get<Radar>()!;
        radar.radarBlip3Tag = Constant.TAG.ENEMY;
        radar.radarBlip3Texture = Pictures.Snapshots.HerGlare;
    }

    protected override void OnFrame()
    {
        var match = GameManagerMultiplayer.Instance!;
        var she = match.BotClone ?? GameManagerMultiplayer.Neighbour?.Object;
        var isNear = match.IsInPlay && she.Exists() && Way(match.mControlsAdapter!.Position, she.Position) < Near;
        radar.radarBlip3Active = isNear;
        Word.Active = isNear;
    }

    protected override void OnDisabled() => Word.Active = false;
}
