namespace Content.Match;

/// <summary>Shows his opponent's face on the thief's radar, with a word below it, while she could reach him in a few seconds.</summary>
sealed class WarnsOfHer : Component
{
    const float Near = 15,
        LooksEvery = 0.25f;

    static readonly List<Vector3> corners = [];

    /// <summary>Metres to walk from one place to the other; infinite if there is no way.</summary>
    public static float Way(Vector3 from, Vector3 to) => Way(from, to, corners);

    /// <param name="corners">Receives the corners of the way.</param>
    public static float Way(Vector3 from, Vector3 to, List<Vector3> corners)
    {
        corners.Clear();
        if (
            Navigation.Nearest(from, 2) is not { } start
            || Navigation.Nearest(to, 2) is not { } end
            || !Navigation.Path(start, end, corners)
        )
            return float.PositiveInfinity;
        var length = 0f;
        for (var i = 1; i < corners.Count; i++)
            length += Vector3.Distance(corners[i - 1], corners[i]);
        return length;
    }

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
        var isNear = match.IsInPlay && she.Exists() && Way(match.mControlsAdapter!.Position, she.Position) < Near;
        radar.radarBlip3Active = isNear;
        Word.Active = isNear;
    }

    protected override void OnDisabled()
    {
        Cancel(nameof(Look));
        Word.Active = false;
    }
}
