namespace Content.Screens;

/// <summary>The strip of the instruction is as long as what it says, within the room between the stars and her picture.</summary>
sealed class FitsText : Component
{
    const float Shortest = 380,
        Longest = 1000,
        Ends = 130;

    string measured = "";
    float wanted = Shortest;

    protected override void OnLateFrame()
    {
        var label = Get<Label>()!;
        if (label.Text != measured)
        {
            measured = label.Text;
            wanted = label.TextWidth + Ends;
        }
        // In steps, so that a shrinking strip is not painted anew for every picture.
        var room = Object.LocalScale.X > 1.05f ? Longest * 0.66f : Longest;
        Get<Rect>()!.SizeDelta = Get<Rect>()!.SizeDelta with { X = Math.Clamp(wanted, Shortest, room) };
    }
}
