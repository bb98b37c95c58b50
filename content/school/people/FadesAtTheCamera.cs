using static badStundent.InSchool;

namespace Content.School;

/// <summary>Fades people who come up behind the child and walk right through the camera,
/// so that the player sees where he is going and not the inside of a head.</summary>
sealed class FadesAtTheCamera : Component
{
    const float TooNear = 1.25f,
        Seconds = 0.15f;

    List<Model> Parts => field ??= Object.AllInChildren<Model>();
    List<OffscreenMarker> Marks => field ??= Object.AllInChildren<OffscreenMarker>();
    float opacity = 1;

    bool IsInTheWay =>
        Camera.Main is { IsCovered: false } eye
        && eye == Thrower.eye
        && Vector3.Distance(Position with { Y = 0 }, eye.Position with { Y = 0 }) < TooNear
        && Vector3.Dot(Position - Hub.player.Position, eye.Object.Forward with { Y = 0 }) < -0.4f;

    protected override void OnLateFrame()
    {
        var now = Math.Clamp(opacity + (IsInTheWay ? -1 : 1) * Time.RealDelta / Seconds, 0, 1);
        if (now == opacity)
            return;
        opacity = now;
        foreach (var part in Parts)
            part.Opacity = now;
        foreach (var mark in Marks)
            mark.IsFaded = now < 0.5f;
    }
}
