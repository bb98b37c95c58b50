using badStundent;

namespace Content.School;

/// <summary>Tells the player how to get out of her way while she is coming for him.
/// It names only keys that lead somewhere, because a desk or a classmate may be right beside him.</summary>
sealed class SlapWarning : Component
{
    public const string EitherSide = "She is coming! Step aside with A or D";

    const float StepBack = 1.2f;

    [Required]
    public SceneObject Card = null!;

    Label Text => field ??= Card.InChildren<Label>()!;

    protected override void OnFrame()
    {
        Card.Active = InSchool.Teacher.fieldOfView.IsComing && !PrefManagerVovAvuMode.IsMiniGameTutorial;
        if (Card.Active)
            Text.Text = WayOut();
    }

    /// <summary>Whether he can step back. The camera needs room behind him, so he can't back right up to a wall.</summary>
    static bool HasRoomBehind => InSchool.Hub.playerController.rig.Get<ShoulderCamera>()!.RoomBehind(StepBack) >= StepBack;

    static string WayOut()
    {
        var view = Turn.Yaw(InSchool.Hub.playerCam.Angles.Y);
        return (IsFree(-Vector3.UnitX), IsFree(Vector3.UnitX)) switch
        {
            (true, true) => EitherSide,
            (true, false) => "She is coming! Step aside with A",
            (false, true) => "She is coming! Step aside with D",
            _ when IsFree(-Vector3.UnitZ) && HasRoomBehind => "She is coming! Step back with S",
            _ => "She is coming! Run on with W",
        };

        bool IsFree(Vector3 side) => InSchool.Teacher.fieldOfView.CanStepAside(Vector3.Transform(side, view));
    }
}
