/*
 * Makes 70 coloured snippets once at the start, then moves, turns and squeezes them in each frame.
 * The array holds each piece with its own random speed, sway and phase, so OnStart must have
 * filled it before OnFrame runs.
 */
namespace Content.Widgets;

/// <summary>Paper snippets that fall over a widget for as long as the widget is shown.</summary>
sealed class Confetti : Component
{
    const int Count = 70;

    static readonly Color[] colors = [Tone.Honey.Face, Tone.Tomato.Face, Tone.Mint.Face, Tone.Sky.Face, Tone.Plum.Light, Tone.Chalk];

    readonly (SceneObject Piece, float Speed, float Sway, float Phase)[] pieces = new (SceneObject, float, float, float)[Count];

    protected override void OnStart()
    {
        // Starting heights range from 540 to 1640, so the snippets arrive one after another and
        // not as one sheet.
        for (var i = 0; i < Count; i++)
        {
            var piece = Object.Area(
                "Snippet",
                Chance.Between(-960f, 960f),
                Chance.Between(0f, 1100f) + 540,
                Chance.Between(9f, 16f),
                Chance.Between(18f, 30f)
            );
            piece.Add(new Image { Color = colors[i % colors.Length], TakesPointer = false });
            pieces[i] = (piece, Chance.Between(5f, 11f), Chance.Between(1f, 4f), Chance.Between(0f, 6f));
        }
    }

    protected override void OnFrame()
    {
        foreach (var (piece, speed, sway, phase) in pieces)
        {
            var swing = MathF.Sin(Time.RealNow * sway + phase);
            var at = piece.LocalPosition + new Vector3(swing * 2.5f, -speed, 0);
            // Below -580 a piece goes back up to 580 and keeps its x, so the same 70 fall without
            // end.
            piece.LocalPosition = at.Y < -580 ? at with { Y = 580 } : at;
            piece.LocalAngles = new(0, 0, Time.RealNow * speed * 20 + phase * 60);
            // The height swings between 0.35 and 1, as if the paper were tumbling, and never
            // shrinks to nothing.
            piece.LocalScale = new(1, 0.35f + 0.65f * MathF.Abs(swing), 1);
        }
    }
}
