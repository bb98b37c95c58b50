using static badStundent.InSchool;

namespace badStundent;

/// <summary>In the mini game, colours the aiming line green if the throw will hit the teacher, and continues the lesson
/// once the crosshair is on its target.</summary>
public class MiniGameObjectPicker : Component
{
    public const string TargetTag = "Fire";
    const float RayLength = 10;
    static readonly Color onHer = "50E060",
        beside = "F04A3A";

    [Required]
    public Camera playerCamera = null!;

    [Required]
    public Ribbon lineRenderer = null!;
    public int hitLayers;

    protected override void OnFrame()
    {
        if (!Thrower.IsHolding)
            return;

        lineRenderer.EndColor = Thrower.IsAimingAtHer ? onHer : beside;
        if (Ui.miniGame.cameraSwipeTutorialUp is not { Active: true })
            return;

        var seen = Physics.Ray(playerCamera.Position, playerCamera.Object.Forward, RayLength, hitLayers, triggers: true)?.Object;
        if (seen?.Tag != TargetTag)
            return;
        seen.Active = false;
        Ui.miniGame.TeachThrowing();
    }
}
