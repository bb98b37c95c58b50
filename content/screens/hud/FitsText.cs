namespace Content.Screens;

/// <summary>
/// Makes the instruction's strip of paper, or the hint's below it, as long as the text on it.
/// Where the stars and her picture leave too little room, the text takes a second line, or the letters shrink.
/// </summary>
sealed class FitsText : Component
{
    public float Letters = 36,
        Shortest = 380;

    /// <summary>How much higher the strip is with a second line. If 0, there is no room for one.</summary>
    public float SecondLine;

    const float Longest = 1000,
        LongestEnlarged = 680,
        Ends = 130;

    string measured = "";
    float wanted;
    bool hasTwoLines;

    protected override void OnLateFrame()
    {
        var label = Get<Label>()!;
        if (label.Text != measured)
        {
            measured = label.Text;
            label.Size = Letters;
            wanted = label.TextWidth;
        }
        // The width available to the strip changes in steps, so that a shrinking strip isn't painted again for every frame.
        var room = Object.LocalScale.X > 1.05f ? LongestEnlarged : Longest;
        if (SecondLine > 0 && hasTwoLines != wanted + Ends > room)
        {
            hasTwoLines = label.Wraps = !hasTwoLines;
            Get<Strip>()!.Sides = hasTwoLines ? Ends / 2 : 0;
            // The strip grows downwards.
            var more = hasTwoLines ? SecondLine : -SecondLine;
            Get<Rect>()!.SizeDelta += new Vector2(0, more);
            Get<Rect>()!.AnchoredPosition -= new Vector2(0, more / 2);
        }
        label.Size = wanted + Ends > room && !hasTwoLines ? Letters * (room - Ends) / wanted : Letters;
        Get<Rect>()!.SizeDelta = Get<Rect>()!.SizeDelta with { X = hasTwoLines ? room - Ends : Math.Clamp(wanted + Ends, Shortest, room) };
    }
}
