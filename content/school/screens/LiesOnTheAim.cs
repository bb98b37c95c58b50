using static badStundent.InSchool;

namespace Content.School;

/// <summary>A ring that shows where the throw will land while the player is aiming:
/// on whatever is in the way, or on a person, even one who is walking or would only just be missed.</summary>
sealed class LiesOnTheAim : Component
{
    const float SamePlace = 0.8f,
        Pull = 0.5f;

    protected override void OnLateFrame()
    {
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
