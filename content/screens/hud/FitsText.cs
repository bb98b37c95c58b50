namespace Content.Screens;

/// <summary>
/// Makes the instruction's strip of paper, or the hint's below it, as long as the text on it.
/// Where the stars and her picture leave too little room, the letters shrink.
/// </summary>
sealed class FitsText : Component
{
    public float Letters = 36,
        Shortest = 380;

    const float Longest = 1000,
        LongestEnlarged = 680,
        Ends = 130;

    string measured = "";
    float wanted;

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
        label.Size = wanted + Ends > room ? Letters * (room - Ends) / wanted : Letters;
        Get<Rect>()!.SizeDelta = Get<Rect>()!.SizeDelta with { X = Math.Clamp(wanted + Ends, Shortest, room) };
    }
}
