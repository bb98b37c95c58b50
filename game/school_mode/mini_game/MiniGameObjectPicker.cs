using static badStundent.InSchool;

namespace badStundent;

/// <summary>Looks where the crosshair points in the mini game: the aim line is green on the teacher, and the lesson waits for its target.</summary>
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

        var seen = Physics.Ray(playerCamera.Position, playerCamera.Object.Forward, RayLength, hitLayers, triggers: true)?.Object;
        lineRenderer.EndColor = seen?.Tag is TeacherTag or TargetTag ? onHer : beside;
        if (seen?.Tag != TargetTag || Ui.miniGame.cameraSwipeTutorialUp is not { Active: true })
            return;

        seen.Active = false;
        Ui.miniGame.TeachThrowing();
    }
}
