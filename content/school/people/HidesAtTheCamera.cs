using static badStundent.InSchool;

namespace Content.School;

/// <summary>Hides people who come up behind the child and walk right through the camera,
/// so that the player sees where he is going and not the inside of a head.
/// Dame Vorla is tall enough to hide the whole child. In the mini game, in which she often walks close behind him,
/// she is therefore hidden all the way from the camera to him.</summary>
/// <remarks>They don't fade, because a head that can be seen through shows its eyeballs.</remarks>
sealed class HidesAtTheCamera : Component
{
    const float TooNear = 1.25f,
        Behind = 0.4f,
        HalfHerWidth = 0.6f;

    /// <summary>How many metres further away they have to be to appear again, so that nobody flickers.</summary>
    const float Further = 0.15f;

    List<Model> Parts => field ??= Object.AllInChildren<Model>();
    List<OffscreenMarker> Marks => field ??= Object.AllInChildren<OffscreenMarker>();
    bool isHidden;

    bool IsInTheWay(float further) =>
        Camera.Main is { IsCovered: false } eye
        && eye == Thrower.eye
        && (Metres(eye.Position) < TooNear + further || IsMiniGame && Object == Hub.teacher && HidesHim(eye.Position, further))
        && Vector3.Dot(Position - Hub.player.Position, eye.Object.Forward with { Y = 0 }) < further - Behind;

    bool HidesHim(Vector3 eye, float further) =>
        Metres(Geometry.NearestOfSegment(Position, eye with { Y = Position.Y }, Hub.player.Position)) < HalfHerWidth + further;

    float Metres(Vector3 place) => Vector3.Distance(Position with { Y = 0 }, place with { Y = 0 });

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
