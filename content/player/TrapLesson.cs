using Content.Screens;
using Gloomhall_5;

namespace Content.Player;

/// <summary>
/// The first time that the player sees one of the teacher's bear traps ahead of him, the game waits while a card says what it is
/// and how to get past it.
/// </summary>
sealed class TrapLesson : Component
{
    const string Learnt = "TrapTutorialShown";

    const float Metres = 5,
        EverySeconds = 0.1f;

    [Required]
    public SceneObject Card = null!;

    public static void AddTo(SceneObject player)
    {
        var card = Lessons.Warning("She laid a bear trap! Go round it, or take it with E.", onceAs: Learnt);
        card.Under(player);
        player.Add(new TrapLesson { Card = card });
    }

    protected override void OnStart()
    {
        if (!Saved.Told(Learnt).IsOn)
            Every(nameof(Look), EverySeconds, EverySeconds);
    }

    void Look()
    {
        if (HUD.Instance is not { IsShown: true } || Time.Scale != 1 || !World.FindAll<TrapPlacement>().Exists(IsAhead))
            return;
        Card.Active = true;
        Cancel(nameof(Look));
    }

    /// <summary>Whether the player can see this trap of hers, a few steps away.</summary>
    static bool IsAhead(TrapPlacement trap)
    {
        const float AboveTheTeeth = 0.2f;
        if (trap is not { isHers: true, CanDamage: true } || Camera.Main is not { } eye)
            return false;
        var seen = trap.Position + new Vector3(0, AboveTheTeeth, 0);
        var metres = Vector3.Distance(eye.Position, seen);
        var walls = Layers.Mask(Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR);
        return metres < Metres && eye.Sees(new(seen, seen)) && Physics.Ray(eye.Position, seen - eye.Position, metres, walls) == null;
    }
}
