using Content.Screens;
using Gloomhall_5;

namespace Content.Player;

/// <summary>The first time that he looks at a place to hide in and needs one, he reads how, and nothing happens meanwhile.</summary>
sealed class HidingLesson : Component
{
    public const string Learnt = "HidingTutorialShown";

    [Required]
    public PlayerCheck Lesson = null!;

    public static void AddTo(SceneObject player)
    {
        var lesson = player.Add<PlayerCheck>();
        var card = Lessons.Warning(
            "You can hide here with E, and nobody finds you. E brings you out again.",
            Call.To(lesson, l => l.HideTutorialPanel())
        );
        card.SetParent(player, keepWorldPose: false);
        lesson.TutorialPanel = card;
        player.Add(new HidingLesson { Lesson = lesson });
    }

    static bool IsOfUse => GameManager.Instance is { neighbourController.isAlert: true } || World.Find<LevelSteps>() is { IsToHide: true };

    protected override void OnFrame()
    {
        if (
            HUD.Eyes is not { Use: Use.Hide }
            || Time.Scale != 1
            || HUD.Instance is not { IsShown: true }
            || PreferenceManager.GetFunctionStatus(Learnt) != 0
            || !IsOfUse
        )
            return;
        PreferenceManager.SetFunctionPerformed(Learnt, 1);
        Lesson.ShowTutorialPanel();
    }
}
