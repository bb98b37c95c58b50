namespace Content.Teaser;

/// <summary>Subtitles for her words, shown for as long as she is speaking and a little longer.</summary>
sealed class SaysAloud : Component
{
    const float Lingers = 0.5f;

    [Required]
    public Speech speech = null!;

    [Required]
    public Label words = null!;

    [Required]
    public FadeGroup seen = null!;

    float until;

    protected override void OnLateFrame()
    {
        if (speech.IsSpeaking && speech.Current!.Caption is { Length: > 0 } caption)
        {
            words.Text = caption;
            until = Time.Now + Lingers;
        }
        else if (speech.IsSpeaking)
            until = 0;
        seen.Alpha = Math.Clamp(seen.Alpha + (Time.Now < until ? 0.34f : -0.34f), 0, 1);
    }
}
