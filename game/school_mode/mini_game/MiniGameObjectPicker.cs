using static badStundent.InSchool;

namespace badStundent;

/// <summary>In the mini game, colours the aiming line green if the throw will hit the teacher, and continues the lesson
/// as soon as it does.</summary>
public class MiniGameObjectPicker : Component
{
    static readonly Color onHer = "50E060",
        beside = "F04A3A";

    [Required]
    public Ribbon lineRenderer = null!;

    protected override void OnFrame()
    {
        if (!Thrower.IsHolding)
            return;

        lineRenderer.EndColor = Thrower.IsAimingAtHer ? onHer : beside;
        if (Thrower.IsAimingAtHer && Ui.miniGame.cameraSwipeTutorialUp is { Active: true })
            Ui.miniGame.TeachThrowing();
    }
}
