/*
 * Draws the HUD's pictures from code instead of loading images. Each field is made once, from
 * puffs whose outlines are SVG path data around the point 0,0, with y growing downwards. Feet,
 * Arrow, Home and Tired begin with the same disc of radius 44, so a sign drawn on it has to stay
 * within that. Patch is different: it makes a new picture at each call, in the tone it is given,
 * and measures from the corner of a 60 by 60 canvas.
 */
namespace Content.Screens;

/// <summary>Clay pictures that are used only on the HUD.</summary>
static class HudStickers
{
    /// <summary>
    /// Shared by the pictures here except Wings, which pass 2, and Tired, which passes 0; a change
    /// here doesn't reach those two.
    /// </summary>
    const float Edge = 4.5f;

    /// <summary>
    /// Puffs are listed from back to front. Here the flap covers the top of the body, and its hem
    /// sags from 4 at the sides to 10 in the middle, so the buckles, from 2 to 18, lie across it.
    /// </summary>
    public static readonly Picture Bag = Puffed.Picture(
            "school bag",
            Edge,
            new Puff(Tone.Wood.Lip, "M-13-28Q-13-43 0-43T13-28", Line: 7),
            new Puff(Tone.Tomato.Face, "M-33-20H33V36H-33z", Soft: 16),
            new Puff("F47A6C", "M-33-22H33V4Q0 16-33 4z", Soft: 12, Thick: 9),
            new Puff(Tone.Gold, "M-22 2H-14V18H-22z M14 2H22V18H14z", Soft: 6, Thick: 5)
        ),
        Finger = Puffed.Picture(
            "finger",
            Edge,
            new Puff(
                "FFD9B8",
                "M-9 42Q-15 42-15 34V4L-25-8Q-28-16-20-24L-12-33H20Q30-24 29-8V6Q24 14 17 8Q12 15 6 9L-2 12V34Q-2 42-9 42z",
                Soft: 4
            ),
            new Puff(Tone.Sky.Face, "M-15-42H23V-32H-15z", Soft: 7)
        ),
        Wings = Puffed.Picture(
            "wings",
            2,
            new Puff(
                Tone.Chalk,
                "M-18 4Q-26-26-52-24Q-54-14-45-10Q-50-2-39 1Q-40 10-18 12z M18 4Q26-26 52-24Q54-14 45-10Q50-2 39 1Q40 10 18 12z",
                Soft: 3
            )
        ),
        Endless = Puffed.Picture("endless", Edge, new Puff(Tone.Gold, "M0 0C-14-24-38-18-38 0S-14 24 0 0 38-18 38 0 14 24 0 0z", Line: 12)),
        Feet = Puffed.Picture(
            "feet",
            Edge,
            new Puff(Tone.Sky.Face, "M-44 0a44 44 0 1 0 88 0a44 44 0 1 0-88 0", Thick: 10),
            new Puff(
                "FFF8E4",
                "M-23 0a9 14 0 1 0 18 0a9 14 0 1 0-18 0M-20 23a6 6 0 1 0 12 0a6 6 0 1 0-12 0M5-14a9 14 0 1 0 18 0a9 14 0 1 0-18 0M8 9a6 6 0 1 0 12 0a6 6 0 1 0-12 0",
                Thick: 5
            )
        ),
        /// The arrow that bobs over the thing that the player should use.
        Arrow = Puffed.Picture(
            "arrow over a thing",
            Edge,
            new Puff("FFF8E4", "M-44 0a44 44 0 1 0 88 0a44 44 0 1 0-88 0", Thick: 10),
            new Puff("FF5A1F", "M-11-30H11V0H27L0 31-27 0H-11z", Soft: 5, Thick: 8)
        ),
        Home = Puffed.Picture(
            "way home",
            Edge,
            new Puff("FFF8E4", "M-44 0a44 44 0 1 0 88 0a44 44 0 1 0-88 0", Thick: 10),
            new Puff("12907E", "M-28-2 0-29 28-2H20V26H8V9H-8V26H-20V-2z", Soft: 5, Thick: 8)
        ),
        Tired = Puffed.Picture(
            "tired bolt",
            0,
            new Puff(Tone.Tomato.Face, "M-44 0a44 44 0 1 0 88 0a44 44 0 1 0-88 0", Thick: 10),
            new Puff("FFF8E4", "M7-29-18 5H-3L-7 29 19-7H4z", Soft: 5, Thick: 6)
        ),
        Bun = Puffed.Picture(
            "her bun",
            Edge,
            new Puff("6E3F63", "M-15-29a15 15 0 1 0 30 0a15 15 0 1 0-30 0"),
            new Puff(Tone.Tomato.Face, "M-11-20Q0-15 11-20", Line: 5),
            new Puff("6E3F63", "M-32 8a32 30 0 1 0 64 0a32 30 0 1 0-64 0"),
            new Puff("FFD9B8", "M-26 17a26 26 0 1 0 52 0a26 26 0 1 0-52 0"),
            new Puff(Tone.Tomato.Lip, "M-21 13a8 8 0 1 0 16 0a8 8 0 1 0-16 0M5 13a8 8 0 1 0 16 0a8 8 0 1 0-16 0M-8 33Q0 27 8 33", Line: 4)
        );

    /// <summary>A round patch behind a number.</summary>
    public static Picture Patch(Tone tone) =>
        new(
            "patch",
            60,
            60,
            canvas =>
            {
                // A corner radius of 29 is half of 58, which turns the box into a circle.
                canvas.Pillow(Brush.Fill(Tone.Edge), 1, 1, 58, 58, 29, 0);
                // Painted second, or the larger disc would hide it. It starts 4 further in (5 -
                // 1), and so leaves a rim 4 wide all round.
                canvas.Pillow(Brush.Fall(0, 60, tone.Light, tone.Face, 0.6f), 5, 5, 50, 50, 25, 0);
            }
        );
}
