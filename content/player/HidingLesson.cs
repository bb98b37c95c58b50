using Content.Screens;
using Gloomhall_5;

namespace Content.Player;

/// <summary>
/// The first time that the player needs a hiding place and looks at one, the game waits while a card explains how to hide.
/// If she is right behind him, he just hides, without the card.
/// </summary>
sealed class HidingLesson : Component
{
    public const string Learnt = "HidingTutorialShown";

    const float AtHisHeels = 10;

    [Required]
    public PlayerCheck Lesson = null!;

    public static void AddTo(SceneObject player)
    {
        var lesson = player.Add<PlayerCheck>();
        var card = Lessons.Warning(
            "Press E to hide here, but don't let her see you go in. Press E again to come out.",
            Call.To(lesson, l => l.HideTutorialPanel())
        );
        card.Under(player);
        lesson.TutorialPanel = card;
        player.Add(new HidingLesson { Lesson = lesson });
    }

    /// A player who has already hidden by himself needs no lesson.
    protected override void OnDisabled()
    {
        if (HideSystem.instance is { isHidden: true })
            PreferenceManager.SetFunctionPerformed(Learnt, 1);
    }

    protected override void OnFrame()
    {
        if (
            HUD.Eyes is not { Use: Use.Hide }
            || HUD.Instance is not { IsQuiet: true }
            || PreferenceManager.GetFunctionStatus(Learnt) != 0
            || Vector3.Distance(GameManager.Instance!.neighbor.Position, Position) < AtHisHeels
            || World.Find<LevelSteps>() is not { IsToHide: true }
        )
            return;
        PreferenceManager.SetFunctionPerformed(Learnt, 1);
        Lesson.ShowTutorialPanel();
    }
}
