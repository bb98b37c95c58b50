namespace Content.Widgets;

/// <summary>Colours a tab honey while its page is shown, however it was opened.</summary>
sealed class TabFace : Component
{
    [Required]
    public SceneObject Page = null!;

    [Required]
    public Label Word = null!;

    protected override void OnEnabled() => OnLateFrame();

    protected override void OnLateFrame()
    {
        var tone = Page.Active ? Tone.Honey : Tone.Plum;
        Get<Tile>()!.Tone = tone;
        Word.Outline = tone.Deep;
    }
}
