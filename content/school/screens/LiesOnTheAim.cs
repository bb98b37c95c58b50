using static badStundent.InSchool;

namespace Content.School;

/// <summary>A ring that shows the player where his throw will land: on whatever is in the way, or on the person at whom he is aiming.
/// The aim is corrected if that person is walking, or would only just be missed.
/// The ring has the colour of the dots while that tells whether the throw will hit the right person.</summary>
sealed class LiesOnTheAim : Component
{
    const float SamePlace = 0.8f,
        Pull = 0.5f;

    bool isColoured;

    protected override void OnLateFrame()
    {
        var promise = Hub.player.Get<DrawProjection>()?.Promise;
        if (promise != null || isColoured)
            Get<Image>()!.Color = promise ?? Color.White;
        isColoured = promise != null;

        var arc = Hub.player.Get<ThrowArc>()!;
        var place = Vector3.Zero;
        if (arc.isAiming)
        {
            var lands = arc.Touches is { } thing && Vector3.Distance(thing, Thrower.Target) > SamePlace ? thing : Thrower.Target;
            var seen = Thrower.eye.ToScreen(lands);
            place = Object.InParents<Canvas>()!.FromPixel(new(seen.X, seen.Y));
        }
        var ring = Get<Rect>()!;
        ring.AnchoredPosition = Vector2.Lerp(ring.AnchoredPosition, place.AsVector2(), Pull);
    }
}
