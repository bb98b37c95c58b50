namespace Content.Widgets;

/// <summary>Flashes over the whole window when the player is hit: strong at the edges, clear in the middle.</summary>
static class Flashes
{
    public static readonly Picture Hurt = Picture("hurt", (edge, _) => ((Color)"C4203A").WithAlpha(edge * edge * 0.85f)),
        Shock = Picture(
            "shock",
            (edge, angle) =>
                ((Color)"E4F7FF").WithAlpha(Math.Clamp(edge * 1.1f + 0.35f * MathF.Sin(angle * 23) * MathF.Sin(angle * 7 + 2), 0, 0.95f))
        ),
        Explosion = Picture(
            "explosion",
            (edge, angle) =>
                ((Color)"FFE9A0").Towards("F2701E", edge).WithAlpha(Math.Clamp(0.75f + 0.25f * MathF.Sin(angle * 11), 0, 0.95f))
        );

    /// <param name="color">The colour at a given distance from the centre (1 is the edge) and angle around it.</param>
    static Picture Picture(string name, Func<float, float, Color> color) =>
        Pictures.Drawn.Single(
            $"flash {name}",
            160,
            90,
            (u, v) =>
            {
                var from = new Vector2((float)u * 2 - 1, (float)v * 2 - 1);
                return color(Math.Clamp(from.Length() / 1.25f, 0, 1), MathF.Atan2(from.Y, from.X));
            },
            samples: 1
        );
}
