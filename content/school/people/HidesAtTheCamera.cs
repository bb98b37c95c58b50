using static badStundent.InSchool;

namespace Content.School;

/// <summary>Hides people who come up behind the child and walk right through the camera,
/// so that the player sees where he is going and not the inside of a head.</summary>
/// <remarks>They don't fade, because a head that can be seen through shows its eyeballs.</remarks>
sealed class HidesAtTheCamera : Component
{
    const float TooNear = 1.25f,
        Behind = 0.4f;

    /// <summary>How many metres further away they have to be to appear again, so that nobody flickers.</summary>
    const float Further = 0.15f;

    List<Model> Parts => field ??= Object.AllInChildren<Model>();
    List<OffscreenMarker> Marks => field ??= Object.AllInChildren<OffscreenMarker>();
    bool isHidden;

    bool IsInTheWay(float further) =>
        Camera.Main is { IsCovered: false } eye
        && eye == Thrower.eye
        && Vector3.Distance(Position with { Y = 0 }, eye.Position with { Y = 0 }) < TooNear + further
        && Vector3.Dot(Position - Hub.player.Position, eye.Object.Forward with { Y = 0 }) < further - Behind;

    protected override void OnLateFrame()
    {
        var hides = IsInTheWay(isHidden ? Further : 0);
        if (hides == isHidden)
            return;
        isHidden = hides;
        foreach (var part in Parts)
            part.Opacity = hides ? 0 : 1;
        foreach (var mark in Marks)
            mark.IsFaded = hides;
    }
}
