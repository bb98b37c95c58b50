namespace Content.Screens;

/// <summary>Shows the remark that goes with the film in which she catches the player.</summary>
sealed class SaysWhatSheDoes : Component
{
    protected override void OnEnabled() => Get<Label>()!.Text = CatchFilms.Remark;
}
