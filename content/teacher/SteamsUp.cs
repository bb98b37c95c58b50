using static InLevel;

namespace Content.Teacher;

/// <summary>Her glasses are white with steam whenever she is up and about and yet sees nobody: over her pots, or in a rage. He is told once what that means.</summary>
sealed class SteamsUp : Component
{
    const string Learnt = "SteamedGlassesShown";

    /// Metres from which he wonders why she doesn't see him.
    const float Near = 6;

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
        Steam.Active =
            Mind.alert.lineOfSight.SeesNobody
            && Mind.Doing < Doing.Chasing
            && !Mind.wayPointMovement.HasScreen
            && !Mind.enemyAnimationEvents.isSleeping;
        if (!Steam.Active || PreferenceManager.GetFunctionStatus(Learnt) != 0 || !IsBeforeHim())
            return;
        PreferenceManager.SetFunctionPerformed(Learnt, 1);
        Economy.Say("Her glasses are steamed up: she can't see you!");
    }

    bool IsBeforeHim() =>
        Hub.player is { } he
        && HUD.Instance is { IsShown: true }
        && Toast.current is { IsShown: false }
        && Vector3.Distance(he.Position, Position) < Near
        && Room.At(he.Position + Vector3.UnitY) == Room.At(Position + Vector3.UnitY);
}
