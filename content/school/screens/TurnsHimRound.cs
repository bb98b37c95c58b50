using static badStundent.InSchool;
using static Content.Levels.LevelWords;

namespace Content.School;

/// <summary>While the thing under an arrow lies behind the child, the mark at the left or right edge of the screen shows
/// which way he should turn.</summary>
/// <remarks>The camera is a few steps behind him. For a thing between the two, the mark would otherwise be
/// at the bottom of the screen, and would seem to point at a button there.</remarks>
sealed class TurnsHimRound : Component
{
    OffscreenMarker Mark => field ??= Get<OffscreenMarker>()!;

    public static SceneObject Marks(SceneObject arrow) => arrow.Marked(Screens.HudStickers.Arrow).With(new TurnsHimRound());

    protected override void OnFrame()
    {
        var eye = Thrower.eye.Object;
        var way = Position - Hub.player.Position;
        var ahead = Vector3.Dot(way, Vector3.Normalize(eye.Forward with { Y = 0 }));
        // At eye level the mark is halfway up the screen, far from the buttons.
        Mark.Place = ahead < 0 ? eye.Position + eye.Right * Vector3.Dot(way, eye.Right) + eye.Forward * ahead : null;
    }
}
