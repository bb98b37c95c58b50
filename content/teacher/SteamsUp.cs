using static InLevel;

namespace Content.Teacher;

/// <summary>
/// Steams up her glasses while she is up and about but can't see anybody:
/// over her pots, or in a rage. The first time, a message tells him what that means.
/// </summary>
sealed class SteamsUp : Component
{
    const string Learnt = "SteamedGlassesShown",
        Says = "Her glasses are steamed up: she can't see you till they clear!";

    /// He is told about her steamed-up glasses only within this many metres, where he might wonder why she doesn't see him.
    const float Near = 10;

    [Required]
    public NeighbourController Mind = null!;

    [Required]
    public SceneObject Steam = null!;

    public static void AddTo(SceneObject she, NeighbourController mind)
    {
        var glasses = People.Cast.Mount(mind.EnemyAnimator.Object, "Glasses", Bone.Glasses);
        var steam = Prop(People.Vorla.Steam).Under(glasses).Hidden();
        she.Add(new SteamsUp { Mind = mind, Steam = steam });
    }

    protected override void OnFrame()
    {
        var wasSteamed = Steam.Active;
        Steam.Active =
            Mind.alert.lineOfSight.SeesNobody
            && Mind.Doing < Doing.Chasing
            && !Mind.wayPointMovement.HasScreen
            && !Mind.enemyAnimationEvents.isSleeping
            && !IsSleepwalking;
        if (wasSteamed && !Steam.Active)
            Toast.current?.Withdraw(Says);
        if (!Steam.Active || PreferenceManager.GetFunctionStatus(Learnt) != 0 || !CanBeRead() || !IsSeen())
            return;
        PreferenceManager.SetFunctionPerformed(Learnt, 1);
        Economy.Say(Says);
    }

    /// A match has no level.
    static bool IsSleepwalking => Hub.levelSpawner is { currentLevelObject.isBotMode: true };

    static bool CanBeRead() => Input.IsCaptured && HUD.Instance is { IsShown: true } && Toast.current is { IsShown: false };

    /// Whether he sees the steam. From behind her, he doesn't.
    bool IsSeen()
    {
        if (Camera.Main is not { } eye)
            return false;
        var way = Steam.Position - eye.Position;
        return way.Length() < Near
            && Vector3.Dot(way, Steam.Forward) < 0
            && eye.Sees(new(Steam.Position, Steam.Position))
            && Physics.Ray(eye.Position, way, way.Length(), Layers.Mask(Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR)) == null;
    }
}
