namespace Content.Screens;

/// <summary>The remark that belongs to the film of the catch.</summary>
sealed class SaysWhatSheDoes : Component
{
    protected override void OnEnabled() => Get<Label>()!.Text = CatchFilms.Remark;
}
