namespace Content.Screens;

/// <summary>Writes the remark that goes with the film of the catch.</summary>
sealed class SaysWhatSheDoes : Component
{
    protected override void OnEnabled() => Get<Label>()!.Text = CatchFilms.Remark;
}
