/*
 * Draws the school's own pictures as vector shapes. Each picture is a name, an edge width and one
 * or more puffs, and each puff pairs a colour with a path around the origin, in which y grows
 * downwards. They are static fields, so a picture is built once and then shared by whatever shows
 * it.
 */
namespace Content.School;

/// <summary>Clay pictures unique to the school.</summary>
static class SchoolPictures
{
    /// <summary>
    /// The scratch marks and the flying ball pass 0 instead.
    /// </summary>
    const float Edge = 4.5f;
    /// <summary>
    /// Two arcs of radius 42, out from x = -42 to 42 and back, close into a circle around the
    /// origin. Both faces are laid out on it.
    /// </summary>
    const string Head = "M-42 0a42 42 0 1 0 84 0a42 42 0 1 0-84 0";
    /// <summary>
    /// Has to stay above the pictures: static fields are set in the order they are written, so
    /// further down it would still hold its default when the faces read it.
    /// </summary>
    static readonly Color ink = "3B2036";

    /// <summary>
    /// In the alert the bar ends at y = 12 and the dot runs from 24 to 40, which leaves a gap of
    /// 12. The arrow has its tip at y = 40, so it points down at whatever it hangs over.
    /// </summary>
    public static readonly Picture Alert = Puffed.Picture(
            "school alert",
            Edge,
            new Puff("EE3A30", "M-10-40H10L5 12H-5zM-8 32a8 8 0 1 0 16 0a8 8 0 1 0-16 0", Soft: 8)
        ),
        Arrow = Puffed.Picture("school arrow", Edge, new Puff("FFC531", "M-13-40H13V0H32L0 40-32 0H-13z", Soft: 8)),
        Heart = Puffed.Picture("heart", Edge, new Puff("EE3A4A", "M0 38C-56 0-36-48 0-18C36-48 56 0 0 38z", Soft: 5)),
        Angry = Puffed.Picture(
            "angry face",
            Edge,
            new Puff("EE5A4F", Head),
            new Puff(ink, "M-26-18-7-8M26-18 7-8M-16-2V2M16-2V2M-16 24Q0 10 16 24", Line: 7)
        ),
        Laughing = Puffed.Picture(
            "laughing face",
            Edge,
            new Puff("FFC531", Head),
            new Puff(ink, "M-26-10Q-16-22-7-10M26-10Q16-22 7-10", Line: 6),
            new Puff("8A2433", "M-24 5H24Q20 30 0 30T-24 5z", Soft: 4, Thick: 3)
        ),
        Scratch = Puffed.Picture("scratch marks", 0, new Puff("FFF8E4", "M-12-32Q-28-6-30 22M10-34Q-4 0-8 34M32-24Q18 2 14 30", Line: 11)),
        Throw = Puffed.Picture(
            "flying ball",
            0,
            new Puff("FFF8E4", "M-38 32Q-30-4-6-14M-14 34Q-8 16 6 8", Line: 8),
            new Puff("FFF8E4", "M2-20a19 19 0 1 0 38 0a19 19 0 1 0-38 0")
        ),
        Bulldog = Puffed.Picture(
            "bulldog",
            Edge,
            new Puff("7A4A2B", "M-20-36-46-30-42-4-26-16zM20-36 46-30 42-4 26-16z", Soft: 8),
            new Puff("D9A066", "M-30-28Q0-44 30-28L36 14Q30 38 0 38T-36 14z", Soft: 6),
            new Puff("FFF3DC", "M0-4Q-26-4-30 24Q-20 34-8 20L0 14 8 20Q20 34 30 24Q26-4 0-4z", Soft: 4),
            new Puff(ink, "M-16-17V-13M16-17V-13M-5 1H5", Line: 9),
            new Puff("F47A8C", "M-6 22H6V34Q0 40-6 34z", Soft: 3)
        );
}
